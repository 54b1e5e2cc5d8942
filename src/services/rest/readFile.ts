export async function readFile(uri: string) {
  const file = await fetch(uri);
  // A missing file may read as an error page, which must not be uploaded.
  if (!file.ok) throw new Error('The file to upload cannot be read');
  return file.arrayBuffer();
}
