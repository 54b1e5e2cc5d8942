import type { Config, Location } from 'react-native-background-geolocation';

import type { BluetoothState } from '@/services/bluetooth/bluetooth.types';
import type { LockCommand, LockModuleEvent } from '@/services/locks/LockModule.types';
import type { Permission, PermissionAnswer } from '@/services/permissions/phonePermissions.types';
import type { Position } from '@/services/position/position.types';
import type {
  NotificationChannel,
  NotificationContent,
  PushMessage,
} from '@/services/push/notifications.types';

/**
 * Everything a browser lacks and a phone has, as one object that a test or a curious person can
 * script: `window.simulatedPhone`. Unscripted it is a good phone near good locks.
 *
 * Its state survives a reload. To set it before the page's own code runs, put a `PhoneScript`
 * into `window.simulatedPhoneScript`.
 */

/** What a lock says, and how long after the command. */
export type LockReport = { afterMs: number; value: string; event?: LockModuleEvent };

export type LockOutcome = 'good' | 'silent' | 'refused' | 'timeout' | LockReport[];

export type PhonePosition = { latitude: number; longitude: number; accuracy?: number };

/** The browser's own position, a scripted one, a failure, or no answer at all. */
export type PositionOutcome =
  | 'browser'
  | 'silent'
  | (PhonePosition & { afterMs?: number })
  | { error: string; afterMs?: number };

export type PostedNotification = NotificationContent & PushMessage;

type PhonePermission = Permission | 'notifications' | 'camera';

/** In the middle of the sandbox's city, where bikes may be returned. */
const mapleSquare: PhonePosition = { latitude: 44.478847, longitude: -73.213612 };

const goodPhone = {
  apiLevel: 34,
  appVersion: '1.0.0',
  /** Offered by the update service: none, one, or an update service that fails. */
  update: 'none' as 'none' | 'available' | 'failing',

  /** Outcomes are used in order; the last one stays. */
  locks: {} as Partial<Record<LockCommand, LockOutcome[]>>,
  positions: [mapleSquare] as PositionOutcome[],
  lastKnownPosition: null as Position | null,

  permissions: {
    location: 'granted',
    backgroundLocation: 'granted',
    bluetoothConnect: 'granted',
    bluetoothScan: 'granted',
    notifications: 'granted',
    /** Asked for at its first use, unless the browser has allowed it already. */
    camera: 'denied',
  } as Record<PhonePermission, PermissionAnswer>,
  /** While precise location is not granted, the phone tells at least the area. */
  tellsAreaOnly: false,
  /** What the rider answers when asked for a permission that is "denied" so far. */
  answers: {} as Partial<Record<PhonePermission, PermissionAnswer>>,

  bluetooth: 'PoweredOn' as BluetoothState,
  locationServices: 'PoweredOn' as 'PoweredOn' | 'PoweredOff',
  /** Whether the rider agrees when asked to switch one of these two on. */
  switchesOn: true,

  /** Whether its app store takes ratings inside the app. */
  asksForReviews: true,

  pushToken: 'simulated-push-token' as string | null,
  /** The push message whose tap started the app. */
  startedBy: null as PushMessage | null,
  channels: [] as NotificationChannel[],
  notifications: [] as PostedNotification[],

  /** The background location kit: it runs on while the app is closed. */
  tracking: { enabled: false, config: {} as Config, fixes: [] as Location[] },

  /** How each lock was left by its last command. */
  lockStates: {} as Record<string, string>,
  log: [] as { at: number; name: string; args: unknown[] }[],
};

export type PhoneState = typeof goodPhone;
export type PhoneScript = Partial<Omit<PhoneState, 'permissions'>> & {
  permissions?: Partial<PhoneState['permissions']>;
};

export type PhoneEvents = Record<LockModuleEvent, { value: string }> & {
  pushReceived: PushMessage;
  notificationTapped: PushMessage;
  moved: Position;
  returnedToApp: void;
};

declare global {
  interface Window {
    simulatedPhone?: typeof simulatedPhone;
    simulatedPhoneScript?: PhoneScript;
  }
}

const STORED_AS = 'simulatedPhone';
const LOCK_TIMEOUT_MS = 3_000;

const page: Partial<Pick<Window, 'sessionStorage' | 'simulatedPhone' | 'simulatedPhoneScript'>> =
  globalThis;

let state = load();
const listeners = new Map<string, Set<(payload: never) => void>>();
const backHandlers = new Set<() => boolean>();

export const simulatedPhone = {
  get state(): Readonly<PhoneState> {
    return state;
  },

  script(changes: PhoneScript) {
    state = changed(state, changes);
    page.sessionStorage?.setItem(STORED_AS, JSON.stringify(state));
  },

  /** A good phone again, with an empty log. */
  reset() {
    simulatedPhone.script(goodPhone);
  },

  /** `planLock('unlock', 'silent', 'good')`: the first unlock gets no answer, all later ones work. */
  planLock(command: LockCommand, ...outcomes: LockOutcome[]) {
    simulatedPhone.script({ locks: { ...state.locks, [command]: outcomes } });
  },

  /** Everything that the app made the phone do, or only the calls of one name. */
  calls(name?: string) {
    return state.log.filter(call => !name || call.name === name);
  },

  note(name: string, ...args: unknown[]) {
    simulatedPhone.script({ log: [...state.log, { at: Date.now(), name, args }] });
  },

  on<Event extends keyof PhoneEvents>(
    event: Event,
    listener: (payload: PhoneEvents[Event]) => void,
  ) {
    const known = listeners.get(event) ?? new Set();
    listeners.set(event, known.add(listener));
    return () => void known.delete(listener);
  },

  emit<Event extends keyof PhoneEvents>(event: Event, payload: PhoneEvents[Event]) {
    listeners.get(event)?.forEach(listener => listener(payload as never));
  },

  /** A report that no command asked for. */
  reportLock(value: string, event: LockModuleEvent = 'onLockStateChange') {
    simulatedPhone.emit(event, { value });
  },

  async commandLock(command: LockCommand, lockId = '', ...args: unknown[]) {
    const outcome = outcomeOf(command, lockId);
    simulatedPhone.note(command, lockId, ...args);

    if (outcome === 'refused') throw new Error('The lock refused the command');
    for (const { afterMs, value, event } of reportsOf(outcome, command, lockId)) {
      setTimeout(() => {
        if (!event) simulatedPhone.script({ lockStates: { ...state.lockStates, [lockId]: value } });
        simulatedPhone.reportLock(value, event);
      }, afterMs);
    }
  },

  askPermission(permission: PhonePermission): PermissionAnswer {
    if (state.permissions[permission] === 'denied') {
      simulatedPhone.note('askPermission', permission);
      const answer = state.answers[permission] ?? 'granted';
      simulatedPhone.script({ permissions: { [permission]: answer } });
    }
    return state.permissions[permission];
  },

  switchOn(facility: 'bluetooth' | 'locationServices') {
    if (state[facility] !== 'PoweredOff') return;
    simulatedPhone.note('switchOn', facility);
    if (!state.switchesOn) throw new Error('The rider refused to switch it on');
    simulatedPhone.script({ [facility]: 'PoweredOn' });
  },

  nextPosition(): PositionOutcome {
    const [outcome = mapleSquare, ...later] = state.positions;
    if (later.length) simulatedPhone.script({ positions: later });
    return outcome;
  },

  /** The phone is somewhere else from now on; a running tracking hears of it. */
  moveTo(position: PhonePosition) {
    const here = { accuracy: 5, ...position };
    simulatedPhone.script({ positions: [here], lastKnownPosition: here });
    simulatedPhone.emit('moved', here);
  },

  /** The rider has been in another app, or in the system settings, and comes back. */
  returnToApp() {
    simulatedPhone.emit('returnedToApp', undefined);
  },

  /** A push message that arrives while the app is open. */
  receivePush(message: PushMessage) {
    simulatedPhone.emit('pushReceived', message);
  },

  /** A push message that arrived while the app was in the background and was tapped there. */
  openPush(message: PushMessage) {
    simulatedPhone.emit('notificationTapped', message);
  },

  postNotification(notification: PostedNotification) {
    simulatedPhone.note('postNotification', notification);
    const others = state.notifications.filter(({ id }) => id !== notification.id);
    simulatedPhone.script({ notifications: [...others, notification] });
  },

  removeNotification(id: string) {
    simulatedPhone.note('removeNotification', id);
    simulatedPhone.script({ notifications: state.notifications.filter(other => other.id !== id) });
  },

  tapNotification(id?: string) {
    const notification = state.notifications.find(other => other.id === id);
    if (notification) simulatedPhone.emit('notificationTapped', notification);
  },

  onHardwareBack(handler: () => boolean) {
    backHandlers.add(handler);
    return () => void backHandlers.delete(handler);
  },

  /** Asks the newest handler first, as a phone does; true when one of them took the press. */
  pressBack() {
    return [...backHandlers].reverse().some(handler => handler());
  },
};

page.simulatedPhone = simulatedPhone;

function load(): PhoneState {
  const stored = page.sessionStorage?.getItem(STORED_AS);
  const script = stored ? (JSON.parse(stored) as PhoneScript) : page.simulatedPhoneScript;
  return changed(goodPhone, script);
}

function changed(phone: PhoneState, changes: PhoneScript = {}): PhoneState {
  return {
    ...phone,
    ...changes,
    permissions: { ...phone.permissions, ...changes.permissions },
  };
}

function outcomeOf(command: LockCommand, lockId: string): LockOutcome {
  const [planned, ...later] = state.locks[command] ?? [];
  if (later.length) simulatedPhone.planLock(command, ...later);
  if (planned) return planned;

  if (lockId.endsWith('-silent')) return 'silent';
  if (lockId.endsWith('-reject')) return 'refused';
  if (lockId.endsWith('-timeout')) return 'timeout';
  if (lockId.endsWith('-third')) {
    const earlier = simulatedPhone.calls(command).filter(({ args }) => args[0] === lockId);
    return earlier.length < 2 ? 'silent' : 'good';
  }
  return 'good';
}

function reportsOf(outcome: LockOutcome, command: LockCommand, lockId: string): LockReport[] {
  if (outcome === 'timeout') {
    return [{ afterMs: LOCK_TIMEOUT_MS, value: '', event: 'onBleTimeout' }];
  }
  if (outcome !== 'good') return Array.isArray(outcome) ? outcome : [];

  switch (command) {
    case 'unlock':
    case 'unlockOmni':
    case 'unlockVelkaro':
      return [{ afterMs: 800, value: 'unlocked' }];
    case 'unlockNoke':
      return [{ afterMs: 800, value: 'Noke Unlocked' }];
    case 'lock':
      return [
        { afterMs: 800, value: 'locking' },
        { afterMs: 2_000, value: 'locked' },
        // Locks with a cable notice a little later that the rider has plugged it in.
        ...(lockId.endsWith('-cable')
          ? [{ afterMs: 4_000, value: 'locked_with_plugin_locked' }]
          : []),
      ];
    case 'connectAndGetState':
      return [{ afterMs: 500, value: state.lockStates[lockId] ?? 'locked' }];
    // The app only asks these two while it waits for the rider to close the lock.
    case 'checkOmniLockState':
      return [{ afterMs: 500, value: 'Lock is locked' }];
    case 'checkNokeLockState':
      return [{ afterMs: 500, value: 'Noke Locked' }];
    case 'disconnect':
      return [];
  }
}
