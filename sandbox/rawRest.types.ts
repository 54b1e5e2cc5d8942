import type { Context, RestRequest } from './context';
import type { RestName } from './control.types';
import type { RunningWorld } from './worlds';

/** A REST request with its body as it was sent, and the world that it belongs to. */
export type RawRestRequest = RestRequest & {
  content: Uint8Array<ArrayBuffer>;
  runningWorld: RunningWorld;
};
/** Functions that answer REST calls, and check the caller's credentials themselves if needed. */
export type RawRestAnswers = Record<
  RestName,
  (request: RawRestRequest, context: Context) => unknown
>;
