import type { Mutations, Queries } from '@/services/procedures/contract';

import type { ErrorCode } from './context';

export type Procedures = Queries & Mutations;
export type ProcedureName = keyof Procedures;

/** The platform's three hosts: the app backend and the two REST sets. */
export type HostName = 'API' | 'A' | 'B';
export type Origins = Record<HostName, string>;

/** A REST endpoint by method, host and path: `GET A /user/v5/user/`. */
export type RestName = `${'GET' | 'POST' | 'PUT' | 'DELETE'} ${HostName} /${string}`;
export type EndpointName = ProcedureName | RestName;

export type ReceivedRequest = {
  at: string;
  host: HostName;
  method: string;
  /** The path with its query string. */
  path: string;
  headers: Record<string, string>;
  /** The procedures called by this request: tRPC sends several in a batch. */
  calls: { name: string; input: unknown }[];
  /** A JSON body. */
  body?: unknown;
  /** Any other body. */
  upload?: { contentType: string; size: number; firstBytes: string };
  /** The status of the response, once it was sent. */
  status?: number;
};

type PlanFor = { endpoint: EndpointName; times: number };
export type Delay = PlanFor & { kind: 'delay'; ms: number };
export type Outcome = PlanFor &
  (
    | { kind: 'refuse'; message: string; code: ErrorCode; status?: number }
    | { kind: 'answer'; value?: unknown }
    | { kind: 'hang' | 'answerTwice' }
  );
/** What will happen to the next calls of an endpoint instead of a normal answer. */
export type Plan = Delay | Outcome;

export type TrackedEvent = { name: string; properties: Record<string, unknown> };
