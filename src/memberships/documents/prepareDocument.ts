import type { DocumentPickerAsset } from 'expo-document-picker';

import type { AttachedDocument } from '@/services/records';

export type PickedFile = Pick<DocumentPickerAsset, 'uri'> &
  Partial<Pick<DocumentPickerAsset, 'name' | 'mimeType'>>;

/** Describes a picked file for the upload. Phones do not always know its name and type. */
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

/** Adds a file, or puts it in place of an earlier one for the same document. */
export function addDocument(documents: readonly AttachedDocument[], added: AttachedDocument) {
  const isSame = ({ documentName }: AttachedDocument) => documentName === added.documentName;
  if (!documents.some(isSame)) return [...documents, added];
  return documents.map(document => (isSame(document) ? added : document));
}
