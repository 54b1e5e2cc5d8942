export type NotificationContent = {
  title: string;
  body: string;
  /** Passed to the listener of `onTap`. */
  data?: Record<string, unknown>;
  /** A later notification with the same id replaces this one. */
  id?: string;
  channelId?: string;
  /** Delays the notification, even on a locked phone, where the app's own timers stop. */
  afterMs?: number;
  /** Makes no sound. On Android it stays when tapped and, before version 14, cannot be swiped away. */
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
  /** Android only. Riders can switch each channel off in the system settings. */
  createChannel(channel: NotificationChannel & { isQuiet?: boolean }): Promise<void>;
  pushToken(): Promise<string>;

  /** Messages that arrive while the app is open. The phone does not show these by itself. */
  onMessage(listener: (message: PushMessage) => void): () => void;
  onTap(listener: (tapped: PushMessage) => void): () => void;
  /** The notification whose tap launched the app. Later calls return undefined. */
  takeLaunchNotification(): Promise<(PushMessage & { isFromServer: boolean }) | undefined>;

  show(content: NotificationContent): Promise<string>;
  /** Removes a notification, or cancels one that is still delayed. */
  remove(id: string): Promise<void>;
  shownIds(): Promise<string[]>;
};
