import type { SessionUser } from '@/services/auth/SessionUser';
import type { AttachedDocument, StoredDocument } from '@/services/records';
import { request } from '@/services/request';
import { settings } from '@/services/settings';

import { jsonOptions } from './jsonOptions';
import { putFile } from './putFile';
import { baseUrlV6, baseUserUrl } from './restA';

/**
 * Uploads the documents for joining a membership one by one, then sends the server their list. Stops
 * at the first failure.
 */
export async function uploadDocumentsAction(
  user: SessionUser,
  userMembershipId: string,
  documents: readonly AttachedDocument[],
) {
  if (documents.length === 0) return;
  const fileNames = toDistinctFileNames(documents.map(({ fileName }) => fileName));
  const folder = ['images', 'memberships', user.metadata.id ?? '', userMembershipId];
  const documents_url: StoredDocument[] = [];

  for (const [index, document] of documents.entries()) {
    const path = [...folder, fileNames[index] ?? ''];
    await uploadDocument(user, path.join('/'), document);
    documents_url.push({
      url: [settings.DOCUMENT_STORAGE_URL, ...path.map(encodeURIComponent)].join('/'),
      name: document.documentName,
    });
  }

  const listResponse = await request(
    `${baseUrlV6}/membership/user/${encodeURIComponent(userMembershipId)}/documents`,
    jsonOptions(user.phone, user.userToken, 'PUT', { documents_url }),
  );
  if (listResponse.status !== 200) throw new Error('Error while uploading documents');
}

async function uploadDocument(
  { phone, userToken }: SessionUser,
  path: string,
  { uri, type }: AttachedDocument,
) {
  const urlResponse = await request(
    `${baseUserUrl}/user/storage/upload/signed-url`,
    jsonOptions(phone, userToken, 'POST', { blob_name: path, content_type: type }),
  );
  if (urlResponse.status !== 200) throw new Error('Error getting signed url');
  const { message } = urlResponse.json<{ message: { url: string } }>();

  const uploadResponse = await putFile(message.url, uri, type);
  if (uploadResponse.status !== 200) throw new Error('Error while uploading images');
}

/** So that no document overwrites another one or ends up in another folder. */
function toDistinctFileNames(fileNames: readonly string[]) {
  const taken = new Set<string>();
  for (const fileName of fileNames) {
    const name = fileName.replace(/[/\\]/g, '').replace(/^\.+$/, '') || 'document';
    const [, stem = name, extension = ''] = /^(.+)(\.[^.]*)$/.exec(name) ?? [];
    let distinct = name;
    for (let copy = 2; taken.has(distinct); copy++) distinct = `${stem}-${copy}${extension}`;
    taken.add(distinct);
  }
  return [...taken];
}
