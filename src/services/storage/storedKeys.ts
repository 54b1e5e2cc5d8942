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
  /** In milliseconds since 1970. */
  timestamp: number;
  userId: string;
  systemId: string;
  hardwareNumber: string;
};

/**
 * The card that was chosen last on this phone, perhaps by an earlier rider. Without an `id`, it is known by
 * the last digits in its `label`.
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
 * Everything the app keeps on the phone, except photos. Signing out deletes `user` and `userToken`; the
 * rest stays, also for the next rider.
 */
export const storedKeys = {
  /**
   * The signed-in rider, or an empty text after signing out. Contains the `userToken` only if the key
   * store has refused it: use `storedUser.ts`, which reads and writes both places.
   */
  user: stored<Partial<SessionUser> | ''>('user', {
    parse: text => text && parseRecord<Partial<SessionUser>>(text),
    format: user => user && JSON.stringify(user),
  }),
  /** Ignored without `user`: iPhones keep the token even when the app is removed. */
  userToken: storedSecret('userToken'),
  /** The push service's token for this phone. */
  deviceToken: storedText('deviceToken'),
  /** The id of the last push message that was tapped to start the app. */
  startingMessageId: storedText('starting_message'),
  /** The rider whose conversation the support chat's page remembers. */
  supportChatRiderId: storedText('support_chat_rider'),
  /** The id sent with the last sign-in. */
  deviceId: storedText('deviceId'),

  forceUpdateRequired: storedFlag('@app_force_update_required'),
  /** The only app version that `forceUpdateRequired` blocks. */
  refusedVersion: storedText('@app_force_update_version'),
  lastUpdateDismissal: storedTime('@app_version_check_dismissed', 'milliseconds'),

  lastSelectedPaymentMethod: storedRecord<PaymentOption>('lastSelectedPaymentMethod'),
  /** Reading rejects if the text cannot be parsed, so that analytics hear of the lost hull check. */
  pendingHullCheck: stored<PendingHullCheck>('pending_damage_report', {
    parse: JSON.parse,
    format: JSON.stringify,
  }),
  /** By the rental's gid. */
  rentalReports: storedRecord<Record<string, StoredReport>>('rental_reports'),
  latestRental: storedRecord<LatestRental>('latest_rental'),

  /** Gids of the systems whose tutorial a rider on this phone has been through. */
  viewedTutorials: storedSet('viewedTutorials'),
  /** Gids of the systems whose terms a rider on this phone has agreed to. */
  agreedTos: storedSet('agreedTos'),
  /** Set while a rental waits for the rider to go through that system's tutorial or terms. */
  rentalPending: (systemGid: string) => storedFlag(`system_${systemGid}`, 'pending'),

  scanMapHintDismissed: storedFlag('scan_screen_map_hint_dismissed_v1'),

  appOpenedCount: storedCounter('app_opened_count'),
  lastReviewRequest: storedTime('last_review_request', 'ISO'),
  reviewCompleted: storedFlag('review_completed'),

  /** The last component opened in the component gallery. */
  lastOpenedStory: storedText('lastOpenedStory'),
};
