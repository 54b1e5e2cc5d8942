import { request } from '@/services/request';

/** A photo over a weak network. */
const LONGEST_UPLOAD_MS = 120_000;

/** Sends a local file to storage. The caller decides which answers count as stored. */
export async function putFile(signedAddress: string, fileUri: string, type: string) {
  const file = await fetch(fileUri);
  // A file that is gone reads as a page saying so, and that must not be stored in its place.
  if (!file.ok) throw new Error('The file to upload cannot be read');

  const options = {
    method: 'PUT',
    headers: { 'Content-Type': type },
    body: await file.arrayBuffer(),
  };
  return request(signedAddress, options, LONGEST_UPLOAD_MS);
}
