import type { ErrorCode } from './context';
import type {
  EndpointName,
  Plan,
  ProcedureName,
  Procedures,
  ReceivedRequest,
  TrackedEvent,
} from './control.types';
import type { World } from './world';

type Tables = {
  [Name in keyof World as World[Name] extends object[] ? Name : never]: World[Name];
};
type RecordOf<Name extends keyof Tables> = Tables[Name] extends (infer Item)[] ? Item : never;

/**
 * Controls one world of a running sandbox: a platform with its own data, clock and plans. Requests
 * name their world in the header `sandbox-world` or as `?world=…`. Without either, it is "default".
 */
export class SandboxClient {
  private readonly url: string;
  private readonly world: string;

  constructor({ url = 'http://localhost:4600', world = 'default' } = {}) {
    this.url = url;
    this.world = world;
  }

  /** Restores the initial data, with the clock at `now`, and forgets requests, plans and events. */
  reset(now?: string) {
    return this.send('reset', { now });
  }

  /** All requests since the last reset, in order. */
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

  /** The next calls change nothing and are answered with this value, or with nothing. */
  answer<Name extends EndpointName>(
    endpoint: Name,
    value?: Name extends ProcedureName ? Procedures[Name]['output'] : unknown,
    times = 1,
  ) {
    return this.plan({ endpoint, times, kind: 'answer', value });
  }

  /**
   * The next calls are carried out twice, as when a phone loses the first answer and sends its
   * request again. The caller gets the second answer.
   */
  answerTwice(endpoint: EndpointName, times = 1) {
    return this.plan({ endpoint, times, kind: 'answerTwice' });
  }

  refuseUploads(status: number, times = 1) {
    return this.refuse('PUT A /storage/*', { message: 'Storage refuses this file', status, times });
  }

  /** Changes fields of the record with this id or gid. */
  change<Name extends keyof Tables>(table: Name, id: string, fields: Partial<RecordOf<Name>>) {
    return this.send('change', { table, id, fields });
  }

  add<Name extends keyof Tables>(table: Name, record: RecordOf<Name>) {
    return this.send('add', { table, record });
  }

  /** Sets the world's clock, which keeps running from there. */
  setClock(now: string) {
    return this.send('clock', { now });
  }

  events() {
    return this.read<TrackedEvent[]>('events');
  }

  /** The latest code sent to an e-mail address, or to a phone number without its country code. */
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
