import { putFile } from './putFile';

export async function uploadPhoto(signedUrl: string, photoUri: string) {
  const { ok, status, statusText } = await putFile(signedUrl, photoUri, 'image/png');
  if (!ok) throw new Error(`Upload failed: ${status} ${statusText}`);
}
