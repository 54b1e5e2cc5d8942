import { putFile } from './putFile';

/** Uploads a PNG to an address that the server has signed for it. */
export async function uploadPhoto(signedAddress: string, photoUri: string) {
  const { ok, status, statusText } = await putFile(signedAddress, photoUri, 'image/png');
  if (!ok) throw new Error(`Upload failed: ${status} ${statusText}`);
}
