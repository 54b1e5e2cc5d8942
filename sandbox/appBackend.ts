import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { giveCaptchaToken } from './captcha';
import { FileAnswer, SandboxError } from './context';
import type { FrameAnswers } from './frame.types';
import { riderOf } from './riderOf';
import { signedInRider } from './world';

const tutorialVideo = readFileSync(join(__dirname, 'pages/tutorial.mp4'));

/** What the app backend and the outside services get besides procedures and cards. */
export const appBackend: FrameAnswers = {
  // The location kit sends an Authorization header as well, the headless task only these two.
  'POST API /api/location'(request, context) {
    const { 'user-name': phone = '', 'user-token': token = '', authorization } = request.headers;
    const rider = signedInRider(context.world, phone, token);
    if (!rider || (authorization && riderOf(request, context) !== rider)) {
      throw new SandboxError('Please sign in again', 'UNAUTHORIZED');
    }
    return { success: true };
  },

  'GET API /videos/tutorial.mp4': () => new FileAnswer('video/mp4', tutorialVideo),

  'POST API /captcha': () => ({ token: giveCaptchaToken() }),

  'POST API /analytics'({ body, running }) {
    const events = body as { event: string; properties: Record<string, unknown> }[];
    running.events.push(...events.map(({ event, properties }) => ({ name: event, properties })));
    return { status: 'received' };
  },

  'POST API /crashes': () => ({ status: 'received' }),
  'POST API /crashes/sessions': () => ({ status: 'received' }),
};
