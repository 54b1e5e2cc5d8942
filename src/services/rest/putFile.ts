import { request } from '@/services/request';

/** Enough for a photo over a weak network. */
const LONGEST_UPLOAD_MS = 120_000;

/** Uploads a local file. The caller checks the status: a refused upload does not throw. */
export async function putFile(signedUrl: string, fileUri: string, type: string) {
  const file = await fetch(fileUri);
  // A missing file may read as an error page, which must not be uploaded.
  if (!file.ok) throw new Error('The file to upload cannot be read');

  const options = {
    method: 'PUT',
    headers: { 'Content-Type': type },
    body: await file.arrayBuffer(),
  };
  return request(signedUrl, options, LONGEST_UPLOAD_MS);
}
