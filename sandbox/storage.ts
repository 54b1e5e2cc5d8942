import { createHmac, randomBytes } from 'node:crypto';

import { FileAnswer, SandboxError } from './context';
import type { RawRestAnswers } from './rawRest.types';

const signingKey = randomBytes(32);

function sign(...parts: string[]) {
  return createHmac('sha256', signingKey).update(JSON.stringify(parts)).digest('hex');
}

function fileAddress(origin: string, fileName: string, parameters: Record<string, string>) {
  const path = fileName.split('/').map(encodeURIComponent).join('/');
  return `${origin}/storage/${path}?${new URLSearchParams(parameters)}`;
}

/** A signed URL to which only a file with this name and type can be uploaded, in this world. */
export function uploadUrl(origin: string, world: string, fileName: string, contentType: string) {
  const signature = sign(world, fileName, contentType);
  return fileAddress(origin, fileName, { world, signature });
}

export function fileUrl(origin: string, world: string, fileName: string) {
  return fileAddress(origin, fileName, { world });
}

export const storage: RawRestAnswers = {
  'PUT A /storage/*'({ path: { rest: fileName = '' }, query, headers, content, runningWorld }) {
    const contentType = headers['content-type'] ?? '';
    if (query.get('signature') !== sign(runningWorld.id, fileName, contentType)) {
      throw new SandboxError(`Not signed for this file as "${contentType}"`, 'FORBIDDEN');
    }
    runningWorld.files.set(fileName, { contentType, content });
  },

  'GET A /storage/*'({ path: { rest: fileName = '' }, runningWorld }) {
    const file = runningWorld.files.get(fileName);
    if (!file) throw new SandboxError('No such file', 'NOT_FOUND');
    return new FileAnswer(file.contentType, file.content);
  },
};
