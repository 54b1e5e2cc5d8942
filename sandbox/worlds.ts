import { setTimeout as wait } from 'node:timers/promises';

import { SandboxError } from './context';
import type { Delay, Outcome, Plan, ReceivedRequest, TrackedEvent } from './control.types';
import { createWorld, type World } from './world';

const MAX_WORLDS = 100;
const FORGET_WORLD_AFTER_MS = 60 * 60_000;
const MAX_REQUESTS = 5_000;

export type StoredFile = { contentType: string; content: Uint8Array<ArrayBuffer> };

/** A platform with its own data and clock. Each test has one, so that no test affects another. */
export class RunningWorld {
  readonly id: string;
  usedAt = Date.now();
  world!: World;
  requests: ReceivedRequest[] = [];
  events: TrackedEvent[] = [];
  files = new Map<string, StoredFile>();
  private delays: Delay[] = [];
  private outcomes: Outcome[] = [];
  private clockOffsetMs = 0;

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
    return new Date(Date.now() + this.clockOffsetMs);
  }

  setClock(now: Date) {
    this.clockOffsetMs = now.getTime() - Date.now();
  }

  receive(request: ReceivedRequest) {
    this.requests.push(request);
    if (this.requests.length > MAX_REQUESTS) this.requests.shift();
  }

  plan(plan: Plan) {
    if (plan.kind === 'delay') this.delays.push(plan);
    else this.outcomes.push(plan);
  }

  /** Answers a call as a test has planned it, or else by `answer`. */
  async answerAsPlanned(endpoint: string, answer: () => Promise<unknown>): Promise<unknown> {
    const delay = takeNextPlan(this.delays, endpoint);
    const outcome = takeNextPlan(this.outcomes, endpoint);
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

function takeNextPlan<Planned extends Plan>(plans: Planned[], endpoint: string) {
  const index = plans.findIndex(plan => plan.endpoint === endpoint);
  const plan = plans[index];
  if (plan && --plan.times < 1) plans.splice(index, 1);
  return plan;
}

/** Creates each world on first use, and forgets it after an hour without any request. */
export class Worlds {
  private readonly byId = new Map<string, RunningWorld>();

  get(id: string) {
    const world = this.byId.get(id) ?? new RunningWorld(id);
    world.usedAt = Date.now();
    // Moves the world to the end of the map, so that `forgetUnused` finds the oldest ones first.
    this.byId.delete(id);
    this.byId.set(id, world);
    this.forgetUnused();
    return world;
  }

  private forgetUnused() {
    for (const [id, { usedAt }] of this.byId) {
      const isOld = Date.now() - usedAt > FORGET_WORLD_AFTER_MS;
      if (!isOld && this.byId.size <= MAX_WORLDS) return;
      this.byId.delete(id);
    }
  }
}
