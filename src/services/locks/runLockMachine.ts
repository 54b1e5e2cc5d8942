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
  /** Needed by machines that ask for keys. */
  fetchKeys?: () => Promise<BluetoothKeys | null>;
  onOutcome: (outcome: Outcome) => void;
  /** Called with the first state and after each change. */
  onState?: (state: State) => void;
};

/**
 * Runs a machine with the phone's lock module. After `stop` it calls and sends nothing any more,
 * except for a delayed disconnect that was already scheduled.
 */
export function runLockMachine<State, Outcome>(
  machine: LockMachine<State, Outcome>,
  { fetchKeys, onOutcome, onState }: LockRunOptions<State, Outcome>,
) {
  const timers = new Map<string, ReturnType<typeof setTimeout>>();
  let [state] = machine.start;
  let latestRequest = 0;
  let isStopped = false;

  function apply([newState, ...effects]: LockTransition<State, Outcome>) {
    if (newState !== state) onState?.(newState);
    state = newState;
    for (const effect of effects) if (effect && !isStopped) carryOut(effect);
  }

  function handle(event: LockMachineEvent) {
    if (!isStopped) apply(machine.next(state, event));
  }

  function carryOut(effect: LockEffect<Outcome>) {
    switch (effect.do) {
      case 'askForBluetooth':
        void request(requestBluetoothPermission, isReady => ({ type: 'bluetooth', isReady }));
        break;
      case 'fetchKeys':
        void request(
          async () => fetchKeys?.() ?? null,
          keys => ({ type: 'keys', keys }),
        );
        break;
      case 'send':
        void request(() => send(effect.call));
        break;
      case 'check':
        send(effect.call).catch((error: unknown) => handle({ type: 'refused', error }));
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
        stopTimer(effect.timer);
        break;
      case 'emit':
        onOutcome(effect.outcome);
    }
  }

  /** Ignores the answer when another request has begun meanwhile. */
  async function request<Answer>(
    ask: () => Promise<Answer>,
    toEvent?: (answer: Answer) => LockMachineEvent,
  ) {
    const number = ++latestRequest;
    const event = await ask().then(
      answer => toEvent?.(answer),
      (error: unknown) => ({ type: 'refused', error }) satisfies LockMachineEvent,
    );
    if (event && number === latestRequest) handle(event);
  }

  function startTimer(timer: string, ms: number) {
    stopTimer(timer);
    timers.set(
      timer,
      setTimeout(() => handle({ type: 'timeUp', timer }), ms),
    );
  }

  function stopTimer(timer?: string) {
    for (const name of timer ? [timer] : timers.keys()) clearTimeout(timers.get(name));
  }

  const listeners = [
    LockModule.addListener('onLockStateChange', ({ value }) =>
      handle({ type: 'report', state: parseLockState(value) }),
    ),
    LockModule.addListener('onBleTimeout', () => handle({ type: 'lockNotFound' })),
  ];
  onState?.(state);
  apply(machine.start);

  function stop() {
    isStopped = true;
    stopTimer();
    listeners.forEach(listener => listener.remove());
  }
  return { stop };
}

async function send([command, ...args]: LockCall) {
  await (LockModule[command] as (...values: unknown[]) => Promise<unknown>)(...args);
}

export async function disconnectLock() {
  // There may be nothing to disconnect from.
  await LockModule.disconnect().catch(() => {});
}
