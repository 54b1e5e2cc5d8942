import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { authenticateRider } from './authenticateRider';
import { issueCaptchaToken } from './captcha';
import { FileAnswer, SandboxError } from './context';
import type { RawRestAnswers } from './rawRest.types';
import { findSignedInRider } from './world';

const tutorialVideo = readFileSync(join(__dirname, 'pages/tutorial.mp4'));

/** The app backend besides its procedures and cards, and the analytics and crash services. */
export const appBackend: RawRestAnswers = {
  // The recording of rides. Requests of Android's headless task have no Authorization header.
  'POST API /api/location'(request, context) {
    const { 'user-name': phone = '', 'user-token': token = '', authorization } = request.headers;
    const rider = findSignedInRider(context.world, phone, token);
    if (!rider || (authorization && authenticateRider(request, context) !== rider)) {
      throw new SandboxError('Please sign in again', 'UNAUTHORIZED');
    }
    return { success: true };
  },

  'GET API /videos/tutorial.mp4': () => new FileAnswer('video/mp4', tutorialVideo),

  'POST API /captcha': () => ({ token: issueCaptchaToken() }),

  'POST API /analytics'({ body, runningWorld }) {
    const events = body as { event: string; properties: Record<string, unknown> }[];
    runningWorld.events.push(
      ...events.map(({ event, properties }) => ({ name: event, properties })),
    );
    return { status: 'received' };
  },

  'POST API /crashes': () => ({ status: 'received' }),
  'POST API /crashes/sessions': () => ({ status: 'received' }),
};
