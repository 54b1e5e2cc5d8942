import type { Mutations, Queries } from '@/services/procedures/contract';

import type { ErrorCode } from './context';
import type { World } from './world';

type Procedures = Queries & Mutations;
export type ProcedureName = keyof Procedures;

/** The platform's three hosts: the app backend and the two REST sets. */
export type HostName = 'API' | 'A' | 'B';
export type Origins = Record<HostName, string>;

/** Anything but a procedure, by method, host and path: `GET A /user/v5/user/`. */
export type RestName = `${'GET' | 'POST' | 'PUT' | 'DELETE'} ${HostName} /${string}`;
export type EndpointName = ProcedureName | RestName;

/** One HTTP request as the platform got it. */
export type ReceivedRequest = {
  at: string;
  host: HostName;
  method: string;
  /** With its query text. */
  path: string;
  headers: Record<string, string>;
  /** The procedures that travelled in it, in order. */
  calls: { name: string; input: unknown }[];
  /** A JSON body. */
  body?: unknown;
  /** Any other body. */
  upload?: { contentType: string; size: number; firstBytes: string };
  /** Missing while no answer was sent. */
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
/** What will happen to the next calls of one endpoint. */
export type Plan = Delay | Outcome;

export type TrackedEvent = { name: string; properties: Record<string, unknown> };

type Tables = {
  [Name in keyof World as World[Name] extends object[] ? Name : never]: World[Name];
};
type RecordOf<Name extends keyof Tables> = Tables[Name] extends (infer Item)[] ? Item : never;

/**
 * Controls one world of a running sandbox. Requests belong to a world when they carry its id in
 * the header `sandbox-world`; without that header they belong to the world "default".
 */
export class Sandbox {
  private readonly url: string;
  private readonly world: string;

  constructor({ url = 'http://localhost:4600', world = 'default' } = {}) {
    this.url = url;
    this.world = world;
  }

  /** Starts again from the seed, as if it were `now`; forgets requests, plans and events. */
  reset(now?: string) {
    return this.send('reset', { now });
  }

  /** Every request since the start, in order. */
  requests() {
    return this.read<ReceivedRequest[]>('requests');
  }

  /** The inputs of all calls of one procedure, in order. */
  async calls<Name extends ProcedureName>(name: Name) {
    const requests = await this.requests();
    return requests
      .flatMap(({ calls }) => calls)
      .filter(call => call.name === name)
      .map(call => call.input as Procedures[Name]['input']);
  }

  /** The next calls fail; `status` is the REST status or a procedure's `cause.statusCode`. */
  refuse(
    endpoint: EndpointName,
    {
      message = 'The sandbox refuses this call',
      code = 'BAD_REQUEST',
      status,
      times = 1,
    }: { message?: string; code?: ErrorCode; status?: number; times?: number } = {},
  ) {
    return this.plan({ endpoint, times, kind: 'refuse', message, code, status });
  }

  /** The next calls are never answered. */
  hang(endpoint: EndpointName, times = 1) {
    return this.plan({ endpoint, times, kind: 'hang' });
  }

  /** The next calls take this much longer, whatever else is planned for them. */
  delay(endpoint: EndpointName, ms: number, times = 1) {
    return this.plan({ endpoint, times, kind: 'delay', ms });
  }

  /** The next calls change nothing and get this value; without one an empty answer. */
  answer<Name extends EndpointName>(
    endpoint: Name,
    value?: Name extends ProcedureName ? Procedures[Name]['output'] : unknown,
    times = 1,
  ) {
    return this.plan({ endpoint, times, kind: 'answer', value });
  }

  /**
   * The next calls reach the platform twice, as when a phone lost the first answer and its
   * network layer sent the request again. The caller gets the second answer.
   */
  answerTwice(endpoint: EndpointName, times = 1) {
    return this.plan({ endpoint, times, kind: 'answerTwice' });
  }

  /** The next uploads get this status. */
  storageAnswers(status: number, times = 1) {
    return this.refuse('PUT A /storage/*', { message: 'Storage refuses this file', status, times });
  }

  /** Changes fields of the record with this id or gid. */
  change<Name extends keyof Tables>(table: Name, id: string, fields: Partial<RecordOf<Name>>) {
    return this.send('change', { table, id, fields });
  }

  add<Name extends keyof Tables>(table: Name, record: RecordOf<Name>) {
    return this.send('add', { table, record });
  }

  /** Sets the world's clock, which goes on from there. */
  setClock(now: string) {
    return this.send('clock', { now });
  }

  /** The analytics events received, in order. */
  events() {
    return this.read<TrackedEvent[]>('events');
  }

  /** The code last sent to this e-mail address, or to this number without its country code. */
  async codeSentTo(receiver: string) {
    const codes = await this.read<Record<string, string>>('codes');
    return codes[receiver];
  }

  private plan(plan: Plan) {
    return this.send('plan', plan);
  }

  private async send(action: string, body: object) {
    await this.fetch(action, { method: 'POST', body: JSON.stringify(body) });
  }

  private async read<Answer>(action: string) {
    const response = await this.fetch(action);
    return (await response.json()) as Answer;
  }

  private async fetch(action: string, options?: RequestInit) {
    const response = await fetch(`${this.url}/control/${action}`, {
      ...options,
      headers: { 'content-type': 'application/json', 'sandbox-world': this.world },
    });
    if (!response.ok) throw new Error(`The sandbox refuses "${action}": ${await response.text()}`);
    return response;
  }
}
