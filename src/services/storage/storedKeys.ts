import type { SessionUser } from '@/services/auth/SessionUser';
import type { StoredReport } from '@/services/rental-reports/rentalReport.types';

import {
  parseRecord,
  stored,
  storedCounter,
  storedFlag,
  storedRecord,
  storedSet,
  storedText,
  storedTime,
} from './storage';
import { storedSecret } from './storedSecret';

/** A kayak's hull check that the rider still owes. */
export type PendingHullCheck = {
  rentalId: string;
  rentalGid: string;
  type: 'start';
  hardwareProductName: string;
  hardwareId: string;
  /** Milliseconds since the epoch. */
  timestamp: number;
  userId: string;
  systemId: string;
  hardwareNumber: string;
};

/**
 * The card that was chosen last on this phone, perhaps by an earlier rider. Without an `id` it can be
 * shown but not charged.
 */
export type PaymentOption = {
  image: string;
  label: string;
  id?: string;
  brand?: string;
};

type LatestRental = {
  id: string;
  hardware: { id: string; number: string; hardware_product_name: string };
  system: { id: string };
  status: 'active';
  isNew: true;
};

/**
 * Everything the app keeps on the phone. `user`, `userToken` and `rentalReports` go when the rider
 * signs out.
 */
export const storedKeys = {
  /**
   * The empty text once the rider has signed out. The token is here only where the key store does not
   * have it: `storedUser.ts` joins the two.
   */
  user: stored<Partial<SessionUser> | ''>('user', {
    parse: text => text && parseRecord<Partial<SessionUser>>(text),
    format: user => user && JSON.stringify(user),
  }),
  /** Without `user` it counts as nothing: iPhones keep it when the app is removed. */
  userToken: storedSecret('userToken'),
  /** The push service's token for this phone. */
  deviceToken: storedText('deviceToken'),
  /** The id of the push message whose tap started the app last. */
  startingMessage: storedText('starting_message'),
  /** The id of the rider whom support's chat knows on this phone. */
  supportChatRider: storedText('support_chat_rider'),
  /** The id sent with the last sign-in. */
  deviceId: storedText('deviceId'),

  forceUpdateRequired: storedFlag('@app_force_update_required'),
  /** The version that `forceUpdateRequired` is about: any newer one may run. */
  refusedVersion: storedText('@app_force_update_version'),
  versionCheckDismissed: storedTime('@app_version_check_dismissed', 'milliseconds'),

  lastSelectedPaymentMethod: storedRecord<PaymentOption>('lastSelectedPaymentMethod'),
  /** Reading a text that makes no sense rejects: a hull check that got lost is worth reporting. */
  pendingHullCheck: stored<PendingHullCheck>('pending_damage_report', {
    parse: JSON.parse,
    format: JSON.stringify,
  }),
  /** By the rental's gid. */
  rentalReports: storedRecord<Record<string, StoredReport>>('rental_reports'),
  latestRental: storedRecord<LatestRental>('latest_rental'),

  /** Gids of the systems whose tutorial or terms this phone's riders have been through. */
  viewedTutorials: storedSet('viewedTutorials'),
  agreedTos: storedSet('agreedTos'),
  /** Set while a rental waits for the rider to go through that system's tutorial or terms. */
  rentalPending: (systemGid: string) => storedFlag(`system_${systemGid}`, 'pending'),

  scanMapHintDismissed: storedFlag('scan_screen_map_hint_dismissed_v1'),

  appOpenedCount: storedCounter('app_opened_count'),
  lastReviewRequest: storedTime('last_review_request', 'ISO'),
  reviewCompleted: storedFlag('review_completed'),

  /** The component gallery's place. */
  lastOpenedStory: storedText('lastOpenedStory'),
};
