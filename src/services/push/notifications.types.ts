export type Notice = {
  title: string;
  body: string;
  /** What a tap follows. */
  data?: Record<string, unknown>;
  /** A later notice of the same id takes its place. */
  id?: string;
  channelId?: string;
  /** The phone posts it that much later, also when it is locked by then and the app's timers rest. */
  afterMs?: number;
  /** Stays in the list, without a sound, until the app takes it down. */
  isLasting?: boolean;
};

/** A message from the server, or any notification that the rider tapped. */
export type PushMessage = {
  id: string;
  title?: string | null;
  body?: string | null;
  data: Record<string, unknown>;
};

export type NotificationChannel = { id: string; name: string; description?: string };

/** Push messages and the phone's own list of notifications. */
export type Notifications = {
  /** Never shows a prompt. */
  isAllowed(): Promise<boolean>;
  askPermission(): Promise<boolean>;
  /** Riders switch each channel on and off in the system settings. Only Android has them. */
  createChannel(channel: NotificationChannel & { isQuiet?: boolean }): Promise<void>;
  pushToken(): Promise<string>;

  /** Messages that arrive while the app is open. The phone does not show these by itself. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  onTap(listener: (tapped: PushMessage) => void): () => void;
  /** The notification whose tap started the app. It is told only once. */
  startingTap(): Promise<(PushMessage & { isFromServer: boolean }) | undefined>;

  show(notice: Notice): Promise<string>;
  /** Takes it down, or back if it has yet to come. */
  remove(id: string): Promise<void>;
  shownIds(): Promise<string[]>;
};
