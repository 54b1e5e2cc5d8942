import { useState } from 'react';

import { useAppTranslation } from '@/localisation';
import { Analytics, failureDetails } from '@/services/analytics';
import type { AttachedDocument } from '@/services/records';
import { hideToast, showErrorToast } from '@/shell/toast';

import { addDocument, prepareDocument } from './prepareDocument';

/** The files that the rider has picked for a membership's documents. */
export function usePickedDocuments(membershipId: string) {
  const { t } = useAppTranslation();
  const [documents, setDocuments] = useState<readonly AttachedDocument[]>([]);

  async function pickDocument(name: string) {
    // An open toast may still say that this document is missing.
    hideToast();
    try {
      const file = await pickFile(name);
      if (file) setDocuments(current => addDocument(current, prepareDocument(name, file)));
    } catch (error) {
      void Analytics.track('Membership Document Pick Error', {
        membership_id: membershipId,
        ...failureDetails(error),
      });
      showErrorToast(t('errorpickingdocument'));
    }
  }

  function removeDocument(name: string) {
    setDocuments(current => current.filter(({ documentName }) => documentName !== name));
  }

  return { documents, pickDocument, removeDocument };
}

/** Undefined when the rider closes the picker without choosing a file. */
async function pickFile(documentName: string) {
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
