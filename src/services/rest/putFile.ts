import { request } from '@/services/request';

import { readFile } from './readFile';

/** Enough for a photo over a weak network. */
const LONGEST_UPLOAD_MS = 120_000;

/** Uploads a local file. The caller checks the status: a refused upload does not throw. */
export async function putFile(signedUrl: string, fileUri: string, type: string) {
  const options = {
    method: 'PUT',
    headers: { 'Content-Type': type },
    body: await readFile(fileUri),
  };
  return request(signedUrl, options, LONGEST_UPLOAD_MS);
}
