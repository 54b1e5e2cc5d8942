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

import { reactionOfLock, reportsFor, type LockReaction } from './simulatedLocks';

export type PhonePosition = { latitude: number; longitude: number; accuracy?: number };

/** The browser's own position, a scripted one, a failure, or no answer at all. */
export type PositionOutcome =
  | 'browser'
  | 'silent'
  | (PhonePosition & { afterMs?: number })
  | { error: string; afterMs?: number };

export type PostedNotification = NotificationContent & PushMessage;

type PhonePermission = Permission | 'notifications';

/** In the middle of the sandbox's city, where bikes may be returned. */
const mapleSquare: PhonePosition = { latitude: 44.478847, longitude: -73.213612 };

const goodPhone = {
  apiLevel: 34,
  appVersion: '1.0.0',
  /** What the update service offers, or that it fails. */
  update: 'none' as 'none' | 'available' | 'failing',

  /** What the next lock commands and position readings return. The last entry of each list repeats. */
  locks: {} as Partial<Record<LockCommand, LockReaction[]>>,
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
  /** Allows the app an approximate position even if `location` is not granted. */
  sharesApproximatePosition: false,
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

  /** The last state that each lock has reported after a command, by the lock's id. */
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

/** Unit tests run without a browser, and so without these. */
const browser: Partial<Pick<Window, 'sessionStorage' | 'simulatedPhone' | 'simulatedPhoneScript'>> =
  globalThis;

let state = loadState();
const listeners = new Map<string, Set<(payload: never) => void>>();
const backHandlers = new Set<() => boolean>();

/**
 * Replaces the phone in a browser: its locks, permissions, positions, push messages and so on. Tests
 * and the browser's console reach it as `window.simulatedPhone`, to make things fail for example.
 *
 * Its state survives a reload. To set it before the page's own code runs, put a `PhoneScript`
 * into `window.simulatedPhoneScript`.
 */
export const simulatedPhone = {
  get state(): Readonly<PhoneState> {
    return state;
  },

  script(changes: PhoneScript) {
    state = applyChanges(state, changes);
    browser.sessionStorage?.setItem(STORED_AS, JSON.stringify(state));
  },

  reset() {
    simulatedPhone.script(goodPhone);
  },

  /** `planLock('unlock', 'silent', 'good')`: the first unlock gets no answer, all later ones work. */
  planLock(command: LockCommand, ...reactions: LockReaction[]) {
    simulatedPhone.script({ locks: { ...state.locks, [command]: reactions } });
  },

  calls(name?: string) {
    return state.log.filter(call => !name || call.name === name);
  },

  logCall(name: string, ...args: unknown[]) {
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
    const earlierCommands = simulatedPhone.calls(command).filter(call => call.args[0] === lockId);
    simulatedPhone.logCall(command, lockId, ...args);

    const [planned, ...later] = state.locks[command] ?? [];
    if (later.length) simulatedPhone.planLock(command, ...later);
    const reaction = planned ?? reactionOfLock(lockId, earlierCommands.length);
    if (reaction === 'refused') throw new Error('The lock refused the command');

    const lastState = state.lockStates[lockId];
    for (const { afterMs, value, event } of reportsFor(reaction, command, lockId, lastState)) {
      setTimeout(() => {
        if (!event) simulatedPhone.script({ lockStates: { ...state.lockStates, [lockId]: value } });
        simulatedPhone.reportLock(value, event);
      }, afterMs);
    }
  },

  askPermission(permission: PhonePermission): PermissionAnswer {
    if (state.permissions[permission] === 'denied') {
      simulatedPhone.logCall('askPermission', permission);
      const answer = state.answers[permission] ?? 'granted';
      simulatedPhone.script({ permissions: { [permission]: answer } });
    }
    return state.permissions[permission];
  },

  switchOn(facility: 'bluetooth' | 'locationServices') {
    if (state[facility] !== 'PoweredOff') return;
    simulatedPhone.logCall('switchOn', facility);
    if (!state.switchesOn) throw new Error('The rider refused to switch it on');
    simulatedPhone.script({ [facility]: 'PoweredOn' });
  },

  takeNextPosition(): PositionOutcome {
    const [outcome = mapleSquare, ...later] = state.positions;
    if (later.length) simulatedPhone.script({ positions: later });
    return outcome;
  },

  /** Moves the phone. If tracking runs, it records the new position. */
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

  /** The rider taps a push message that arrived while the app was in the background. */
  openPush(message: PushMessage) {
    simulatedPhone.emit('notificationTapped', message);
  },

  postNotification(notification: PostedNotification) {
    simulatedPhone.logCall('postNotification', notification);
    const others = state.notifications.filter(({ id }) => id !== notification.id);
    simulatedPhone.script({ notifications: [...others, notification] });
  },

  removeNotification(id: string) {
    simulatedPhone.logCall('removeNotification', id);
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

browser.simulatedPhone = simulatedPhone;

function loadState(): PhoneState {
  const stored = browser.sessionStorage?.getItem(STORED_AS);
  const script = stored ? (JSON.parse(stored) as PhoneScript) : browser.simulatedPhoneScript;
  return applyChanges(goodPhone, script);
}

function applyChanges(phone: PhoneState, changes: PhoneScript = {}): PhoneState {
  return {
    ...phone,
    ...changes,
    permissions: { ...phone.permissions, ...changes.permissions },
  };
}
