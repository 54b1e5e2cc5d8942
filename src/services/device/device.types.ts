/** Facts about the phone. Unknown ones are undefined. */
export type Device = {
  readonly brand?: string;
  readonly model?: string;
  readonly manufacturer?: string;
  readonly os?: string;
  readonly osVersion?: string;
  /** Android only. */
  readonly apiLevel?: number;
  /** The version that the store shows for this app. */
  readonly appVersion?: string;

  carrier(): Promise<string | undefined>;
  /** Stays the same until the phone is reset or, on iOS, the app is removed. */
  id(): Promise<string | undefined>;
};
