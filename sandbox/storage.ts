import { createHmac, randomBytes } from 'node:crypto';

import { FileAnswer, SandboxError } from './context';
import type { FrameAnswers } from './frame.types';

const key = randomBytes(32);

function sign(...parts: string[]) {
  return createHmac('sha256', key).update(JSON.stringify(parts)).digest('hex');
}

function fileAddress(origin: string, fileName: string, parameters: Record<string, string>) {
  const path = fileName.split('/').map(encodeURIComponent).join('/');
  return `${origin}/storage/${path}?${new URLSearchParams(parameters)}`;
}

/** An address that takes a file of this name and type for one world, and nothing else. */
export function uploadUrl(origin: string, world: string, fileName: string, contentType: string) {
  const signature = sign(world, fileName, contentType);
  return fileAddress(origin, fileName, { world, signature });
}

export function fileUrl(origin: string, world: string, fileName: string) {
  return fileAddress(origin, fileName, { world });
}

export const storage: FrameAnswers = {
  'PUT A /storage/*'({ path: { rest: fileName = '' }, query, headers, content, running }) {
    const contentType = headers['content-type'] ?? '';
    if (query.get('signature') !== sign(running.id, fileName, contentType)) {
      throw new SandboxError(`Not signed for this file as "${contentType}"`, 'FORBIDDEN');
    }
    running.files.set(fileName, { contentType, content });
  },

  'GET A /storage/*'({ path: { rest: fileName = '' }, running }) {
    const file = running.files.get(fileName);
    if (!file) throw new SandboxError('No such file', 'NOT_FOUND');
    return new FileAnswer(file.contentType, file.content);
  },
};
