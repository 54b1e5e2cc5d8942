import type { BluetoothKeys } from '@/services/records';

import type { LockCall, LockMachine, LockNews, LockOrder, LockTurn } from './lockMachine';
import { LockModule } from './LockModule';
import { parseLockState } from './lockState';
import { requestBluetoothPermission } from './requestBluetoothPermission';

const DISCONNECT_DELAY_MS = 10_000;

export type LockRunOptions<State, Outcome> = {
  /** For machines that ask for keys. */
  fetchKeys?: () => Promise<BluetoothKeys | null>;
  onOutcome: (outcome: Outcome) => void;
  /** Hears of each change. */
  onState?: (state: State) => void;
};

/**
 * Runs one machine against the phone's locks until `stop` is called: after that it tells nothing,
 * waits for nothing and sends nothing but a disconnect that was already due.
 */
export function runLockMachine<State, Outcome>(
  machine: LockMachine<State, Outcome>,
  { fetchKeys, onOutcome, onState }: LockRunOptions<State, Outcome>,
) {
  const timers = new Map<string, ReturnType<typeof setTimeout>>();
  let [state] = machine.start;
  let requests = 0;
  let isStopped = false;

  function take([newState, ...orders]: LockTurn<State, Outcome>) {
    if (newState !== state) onState?.(newState);
    state = newState;
    for (const order of orders) if (!isStopped) carryOut(order);
  }

  function hear(news: LockNews) {
    if (!isStopped) take(machine.next(state, news));
  }

  function carryOut(order: LockOrder<Outcome>) {
    switch (order.do) {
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
        void request(() => send(order.call));
        break;
      case 'check':
        send(order.call).catch((error: unknown) => hear({ type: 'refused', error }));
        break;
      case 'disconnect':
        void disconnectLock();
        break;
      case 'disconnectLater':
        setTimeout(() => void disconnectLock(), DISCONNECT_DELAY_MS);
        break;
      case 'wait':
        wait(order.timer, order.ms);
        break;
      case 'stopWaiting':
        stopWaiting(order.timer);
        break;
      case 'tell':
        onOutcome(order.outcome);
    }
  }

  async function request<Answer>(ask: () => Promise<Answer>, news?: (answer: Answer) => LockNews) {
    const number = ++requests;
    const answer = await ask().then(
      result => news?.(result),
      (error: unknown) => ({ type: 'refused', error }) satisfies LockNews,
    );
    if (answer && number === requests) hear(answer);
  }

  function wait(timer: string, ms: number) {
    stopWaiting(timer);
    timers.set(
      timer,
      setTimeout(() => hear({ type: 'timeUp', timer }), ms),
    );
  }

  function stopWaiting(timer?: string) {
    for (const name of timer ? [timer] : timers.keys()) clearTimeout(timers.get(name));
  }

  const listeners = [
    LockModule.addListener('onLockStateChange', ({ value }) =>
      hear({ type: 'report', state: parseLockState(value) }),
    ),
    LockModule.addListener('onBleTimeout', () => hear({ type: 'lockNotFound' })),
  ];
  onState?.(state);
  take(machine.start);

  function stop() {
    isStopped = true;
    stopWaiting();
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
