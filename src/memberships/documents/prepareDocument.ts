import type { DocumentPickerAsset } from 'expo-document-picker';

import type { AttachedDocument } from '@/services/records';

export type PickedFile = Pick<DocumentPickerAsset, 'uri'> &
  Partial<Pick<DocumentPickerAsset, 'name' | 'mimeType'>>;

/** A picked file as it is sent. Phones do not always know its name and type. */
export function prepareDocument(
  documentName: string,
  { uri, name, mimeType }: PickedFile,
): AttachedDocument {
  const extension = mimeType?.split('/')[1] || 'png';
  return {
    uri,
    fileName: name || `${documentName}.${extension}`,
    documentName,
    type: mimeType || 'image/png',
  };
}

/** Another file for the same document takes the place of the first. */
export function addDocument(documents: readonly AttachedDocument[], added: AttachedDocument) {
  const isSame = ({ documentName }: AttachedDocument) => documentName === added.documentName;
  if (!documents.some(isSame)) return [...documents, added];
  return documents.map(document => (isSame(document) ? added : document));
}
