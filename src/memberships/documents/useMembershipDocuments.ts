import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import type { AttachedDocument, MembershipDocument } from '@/services/records';
import { hideToast, showErrorToast } from '@/shell/toast';

import { addDocument, prepareDocument } from './prepareDocument';

export type RequestedDocument = MembershipDocument & {
  name: string;
  /** Undefined until the rider has picked a file for the document. */
  fileName: string | undefined;
};

/** The documents that a membership asks for, and the files that the rider has picked for them. */
export function useMembershipDocuments(
  membershipId: string,
  documents: readonly MembershipDocument[],
) {
  const { t } = useAppTranslation();
  const [pickedFiles, setPickedFiles] = useState<readonly AttachedDocument[]>([]);
  const requested = documents.map((document): RequestedDocument => {
    const name = document.name ?? '';
    const file = pickedFiles.find(({ documentName }) => documentName === name);
    return { ...document, name, fileName: file?.fileName };
  });

  async function pickDocument(name: string) {
    // An open toast may still say that this document is missing.
    hideToast();
    try {
      const file = await openFilePicker(name);
      if (file) setPickedFiles(current => addDocument(current, prepareDocument(name, file)));
    } catch (error) {
      void Analytics.track('Membership Document Pick Error', {
        membership_id: membershipId,
        ...failureDetails(error),
      });
      showErrorToast(t('errorpickingdocument'));
    }
  }

  function removeDocument(name: string) {
    setPickedFiles(current => current.filter(({ documentName }) => documentName !== name));
  }

  return {
    requested,
    isRequiredMissing: requested.some(({ required, fileName }) => required && !fileName),
    pickedFiles,
    pickDocument,
    removeDocument,
  };
}

async function openFilePicker(documentName: string) {
  const { getDocumentAsync } = await import('expo-document-picker');
  const { canceled, assets } = await getDocumentAsync({
    type: ['image/*', 'application/pdf'],
    base64: false,
  });
  if (canceled) return undefined;
  const [file] = assets;
  if (!file) throw new Error(`No asset found for document ${documentName}`);
  return file;
}
