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
 * Replaces the phone in a browser: its locks, permissions, positions, push messages and so on. Tests
 * and the browser's console reach it as `window.simulatedPhone`, to make things fail for example.
 *
 * Its state survives a reload. To set it before the page's own code runs, put a `PhoneScript`
 * into `window.simulatedPhoneScript`.
 */

/** An event from a lock, and how long after the command it comes. */
export type LockReport = { afterMs: number; value: string; event?: LockModuleEvent };

/** How a lock reacts to a command. "silent" reports nothing at all, not even a timeout. */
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
  /** What the update service offers, or that it fails. */
  update: 'none' as 'none' | 'available' | 'failing',

  /** The outcomes of the next commands and readings, in this order; the last one repeats. */
  locks: {} as Partial<Record<LockCommand, LockOutcome[]>>,
  positions: [mapleSquare] as PositionOutcome[],
  lastKnownPosition: null as Position | null,

  permissions: {
    location: 'granted',
    backgroundLocation: 'granted',
    bluetoothConnect: 'granted',
    bluetoothScan: 'granted',
    notifications: 'granted',
    /** The app has not asked yet. */
    camera: 'denied',
  } as Record<PhonePermission, PermissionAnswer>,
  /** Shares an approximate position although `location` is not granted. */
  tellsAreaOnly: false,
  /** What the rider answers when asked for a permission that is "denied" so far. */
  answers: {} as Partial<Record<PhonePermission, PermissionAnswer>>,

  bluetooth: 'PoweredOn' as BluetoothState,
  locationServices: 'PoweredOn' as 'PoweredOn' | 'PoweredOff',
  /** Whether the rider agrees to switch Bluetooth or location services on. */
  switchesOn: true,

  /** Whether the app store offers ratings inside the app. */
  asksForReviews: true,

  pushToken: 'simulated-push-token' as string | null,
  /** The push message whose tap started the app. */
  startedBy: null as PushMessage | null,
  channels: [] as NotificationChannel[],
  notifications: [] as PostedNotification[],

  /** The background-geolocation library, which goes on while the app is closed. */
  tracking: { enabled: false, config: {} as Config, fixes: [] as Location[] },

  /** The last state that each lock has reported, by the lock's id. */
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

let state = loadState();
const listeners = new Map<string, Set<(payload: never) => void>>();
const backHandlers = new Set<() => boolean>();

export const simulatedPhone = {
  get state(): Readonly<PhoneState> {
    return state;
  },

  /** Changes the phone's state. */
  script(changes: PhoneScript) {
    state = applyChanges(state, changes);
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

  /** Adds a call to the log. */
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

  /** Sends a lock event that no command has caused. */
  reportLock(value: string, event: LockModuleEvent = 'onLockStateChange') {
    simulatedPhone.emit(event, { value });
  },

  async commandLock(command: LockCommand, lockId = '', ...args: unknown[]) {
    const outcome = takeNextOutcome(command, lockId);
    simulatedPhone.note(command, lockId, ...args);

    if (outcome === 'refused') throw new Error('The lock refused the command');
    for (const { afterMs, value, event } of reportsFor(outcome, command, lockId)) {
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

  /** Changes the phone's position, which also reaches running tracking. */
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

function loadState(): PhoneState {
  const stored = page.sessionStorage?.getItem(STORED_AS);
  const script = stored ? (JSON.parse(stored) as PhoneScript) : page.simulatedPhoneScript;
  return applyChanges(goodPhone, script);
}

function applyChanges(phone: PhoneState, changes: PhoneScript = {}): PhoneState {
  return {
    ...phone,
    ...changes,
    permissions: { ...phone.permissions, ...changes.permissions },
  };
}

function takeNextOutcome(command: LockCommand, lockId: string): LockOutcome {
  const [planned, ...later] = state.locks[command] ?? [];
  if (later.length) simulatedPhone.planLock(command, ...later);
  if (planned) return planned;

  // The sandbox has a few bad locks, whose ids end with how they fail.
  if (lockId.endsWith('-silent')) return 'silent';
  if (lockId.endsWith('-reject')) return 'refused';
  if (lockId.endsWith('-timeout')) return 'timeout';
  if (lockId.endsWith('-third')) {
    const earlier = simulatedPhone.calls(command).filter(({ args }) => args[0] === lockId);
    return earlier.length < 2 ? 'silent' : 'good';
  }
  return 'good';
}

function reportsFor(outcome: LockOutcome, command: LockCommand, lockId: string): LockReport[] {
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
        // Locks with a cable report separately that the rider has plugged it in.
        ...(lockId.endsWith('-cable')
          ? [{ afterMs: 4_000, value: 'locked_with_plugin_locked' }]
          : []),
      ];
    case 'connectAndGetState':
      return [{ afterMs: 500, value: state.lockStates[lockId] ?? 'locked' }];
    // Always locked: the app asks only while it waits for the rider to close the lock.
    case 'checkOmniLockState':
      return [{ afterMs: 500, value: 'Lock is locked' }];
    case 'checkNokeLockState':
      return [{ afterMs: 500, value: 'Noke Locked' }];
    case 'disconnect':
      return [];
  }
}
