import { setTimeout as wait } from 'node:timers/promises';

import { SandboxError } from './context';
import type { Delay, Outcome, Plan, ReceivedRequest, TrackedEvent } from './control';
import { createWorld, type World } from './world';

const MOST_WORLDS = 100;
const UNUSED_AFTER_MS = 60 * 60_000;
const MOST_REQUESTS = 5_000;

export type StoredFile = { contentType: string; content: Uint8Array<ArrayBuffer> };

/** One world with its own clock, and everything that was received and planned for it. */
export class RunningWorld {
  readonly id: string;
  usedAt = Date.now();
  world!: World;
  requests: ReceivedRequest[] = [];
  events: TrackedEvent[] = [];
  files = new Map<string, StoredFile>();
  private delays: Delay[] = [];
  private outcomes: Outcome[] = [];
  private clockAheadMs = 0;

  constructor(id: string) {
    this.id = id;
    this.reset();
  }

  reset(now = new Date()) {
    this.setClock(now);
    this.world = createWorld(now);
    this.requests = [];
    this.events = [];
    this.files = new Map();
    this.delays = [];
    this.outcomes = [];
  }

  get now() {
    return new Date(Date.now() + this.clockAheadMs);
  }

  setClock(now: Date) {
    this.clockAheadMs = now.getTime() - Date.now();
  }

  receive(request: ReceivedRequest) {
    this.requests.push(request);
    if (this.requests.length > MOST_REQUESTS) this.requests.shift();
  }

  plan(plan: Plan) {
    if (plan.kind === 'delay') this.delays.push(plan);
    else this.outcomes.push(plan);
  }

  /** Answers one call as it was planned, or plainly when nothing was. */
  async carryOut(endpoint: string, answer: () => Promise<unknown>): Promise<unknown> {
    const delay = takeNext(this.delays, endpoint);
    const outcome = takeNext(this.outcomes, endpoint);
    if (delay) await wait(delay.ms);

    switch (outcome?.kind) {
      case 'refuse':
        throw new SandboxError(outcome.message, outcome.code, outcome.status);
      case 'answer':
        return outcome.value;
      case 'hang':
        return new Promise(() => {});
      case 'answerTwice':
        await answer().catch(() => {});
        return answer();
      case undefined:
        return answer();
    }
  }
}

function takeNext<Planned extends Plan>(plans: Planned[], endpoint: string) {
  const index = plans.findIndex(plan => plan.endpoint === endpoint);
  const plan = plans[index];
  if (plan && --plan.times < 1) plans.splice(index, 1);
  return plan;
}

/** A world for each id, made on first use and forgotten when nobody uses it any more. */
export class Worlds {
  private readonly running = new Map<string, RunningWorld>();

  get(id: string) {
    const found = this.running.get(id) ?? new RunningWorld(id);
    found.usedAt = Date.now();
    // Put last again, so that the map stays in order of use.
    this.running.delete(id);
    this.running.set(id, found);
    this.forgetUnused();
    return found;
  }

  private forgetUnused() {
    for (const [id, { usedAt }] of this.running) {
      const isOld = Date.now() - usedAt > UNUSED_AFTER_MS;
      if (!isOld && this.running.size <= MOST_WORLDS) return;
      this.running.delete(id);
    }
  }
}
