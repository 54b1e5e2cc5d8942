import type { FromServer, LatLng } from './fromServer';

/** The rider's record, stored on the phone while the rider is signed in. */
export type UserMetadata = FromServer<
  LatLng & {
    id: string;
    /** The rider's customer id at the card-payment service. */
    stripeCustomerId: string;
    firstName: string;
    lastName: string;
    fullName: string;
  }
>;

/** The profile that riders can edit. */
export type UserInfo = FromServer<{
  id: string;
  fullName: string;
  email: string;
  firstName: string;
  lastName: string;
  /** The rider agrees to receive e-mails. */
  sendEmails: boolean;
}>;

export type DeviceDescription = {
  deviceType: 1;
  brand?: string;
  model?: string;
  os?: string;
  osVersion?: string;
  manufacturer?: string;
  /** The mobile carrier. */
  carrier?: string;
  appVersion?: string;
  /** The partner whose app it is, or 0 if the rider asks for the sign-in code once more. */
  whiteLabelId: number;
};

/** Sent to get a sign-in code by text message. */
export type SignInDeviceRecord = DeviceDescription & {
  phone: string;
  /** The calling code without "+". */
  countryCode: string;
  /** The push token, or a random id while there is none. */
  deviceId: string;
  language: string;
  /** Missing if the rider asks for the code once more. */
  captchaToken?: string;
};

export type NewUserDeviceRecord = SignInDeviceRecord & {
  firstName: string;
  lastName: string;
  email: string;
};

export type PushDeviceRecord = DeviceDescription & {
  /** The push token. */
  deviceToken: string;
};

export type DeviceRecord = SignInDeviceRecord | NewUserDeviceRecord | PushDeviceRecord;

/** If both are false, no update is needed. */
export type VersionCheck = FromServer<{ forceUpgrade: boolean; recommendUpgrade: boolean }>;
