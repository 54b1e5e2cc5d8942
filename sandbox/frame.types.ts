import type { Context, RestRequest } from './context';
import type { RestName } from './control';
import type { RunningWorld } from './worlds';

/** What an endpoint of the sandbox's own frame gets besides the usual. */
export type FrameRequest = RestRequest & {
  content: Uint8Array<ArrayBuffer>;
  running: RunningWorld;
};
export type FrameAnswers = Record<RestName, (request: FrameRequest, context: Context) => unknown>;
