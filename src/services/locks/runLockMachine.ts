import type { BluetoothKeys } from '@/services/records';

import type {
  LockCall,
  LockEffect,
  LockMachine,
  LockMachineEvent,
  LockTransition,
} from './lockMachine';
import { LockModule } from './LockModule';
import { parseLockState } from './lockState';
import { requestBluetoothPermission } from './requestBluetoothPermission';

const DISCONNECT_DELAY_MS = 10_000;

export type LockRunOptions<State, Outcome> = {
  /** Needed by state machines with the effect "fetchKeys". */
  fetchKeys?: () => Promise<BluetoothKeys | null>;
  onOutcome: (outcome: Outcome) => void;
  /** Called with the first state and after each change. */
  onState?: (state: State) => void;
};

/**
 * Runs a state machine with the phone's lock module until `stop` is called. Only a disconnect that was
 * already scheduled happens after that.
 */
export function runLockMachine<State, Outcome>(
  machine: LockMachine<State, Outcome>,
  { fetchKeys, onOutcome, onState }: LockRunOptions<State, Outcome>,
) {
  const timers = new Map<string, ReturnType<typeof setTimeout>>();
  let state: State;
  let latestRequest = 0;
  let isStopped = false;

  function handle(event: LockMachineEvent) {
    if (!isStopped) apply(machine.next(state, event));
  }

  function apply([newState, ...effects]: LockTransition<State, Outcome>) {
    if (newState !== state) onState?.(newState);
    state = newState;
    for (const effect of effects) if (effect && !isStopped) carryOut(effect);
  }

  function carryOut(effect: LockEffect<Outcome>) {
    switch (effect.do) {
      case 'askForBluetooth':
        void request(async () => ({ type: 'bluetooth', isOn: await requestBluetoothPermission() }));
        break;
      case 'fetchKeys':
        void request(async () => ({ type: 'keys', keys: (await fetchKeys?.()) ?? null }));
        break;
      case 'send':
        void request(async () => {
          await send(effect.call);
          return { type: 'taken' };
        });
        break;
      case 'check':
        send(effect.call).catch((error: unknown) => handle(requestFailed(error)));
        break;
      case 'disconnect':
        void disconnectLock();
        break;
      case 'disconnectLater':
        setTimeout(() => void disconnectLock(), DISCONNECT_DELAY_MS);
        break;
      case 'startTimer':
        startTimer(effect.timer, effect.ms);
        break;
      case 'stopTimer':
        clearTimeout(timers.get(effect.timer));
        break;
      case 'stopAllTimers':
        stopAllTimers();
        break;
      case 'emit':
        onOutcome(effect.outcome);
    }
  }

  /** Handles the event that a request leads to, unless the next request has begun meanwhile. */
  async function request(ask: () => Promise<LockMachineEvent | void>) {
    const requestNumber = ++latestRequest;
    const event = await ask().catch(requestFailed);
    if (event && requestNumber === latestRequest) handle(event);
  }

  function startTimer(timer: string, ms: number) {
    clearTimeout(timers.get(timer));
    timers.set(
      timer,
      setTimeout(() => handle({ type: 'timeUp', timer }), ms),
    );
  }

  function stopAllTimers() {
    for (const timer of timers.values()) clearTimeout(timer);
  }

  const listeners = [
    LockModule.addListener('onLockStateChange', ({ value }) =>
      handle({ type: 'report', state: parseLockState(value) }),
    ),
    LockModule.addListener('onBleTimeout', () => handle({ type: 'lockNotFound' })),
  ];
  apply(machine.start);

  function stop() {
    isStopped = true;
    stopAllTimers();
    listeners.forEach(listener => listener.remove());
  }
  return { stop };
}

const requestFailed = (error: unknown): LockMachineEvent => ({ type: 'requestFailed', error });

async function send([command, ...args]: LockCall) {
  await (LockModule[command] as (...values: unknown[]) => Promise<unknown>)(...args);
}

export async function disconnectLock() {
  // There may be nothing to disconnect from.
  await LockModule.disconnect().catch(() => {});
}
