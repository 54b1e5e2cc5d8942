import type { SessionUser } from '@/services/auth';
import type { PermissionResult } from '@/services/permissions';
import type { Mutations } from '@/services/procedures';
import type { BluetoothKeys, LatLng, PaymentCard, UserMembership } from '@/services/records';
import type { PaymentOption } from '@/services/storage/storedKeys';

import type { UnitForRent } from '../choices/useUnitForRent';

/** A rental that has not started yet: the unit, and what the rider has chosen. */
export type RentalDraft = Pick<
  UnitForRent,
  'unit' | 'system' | 'rates' | 'tutorial' | 'vexoOffer'
> & {
  rider: SessionUser;

  rateId?: string;
  membershipId?: string;
  hasVexo: boolean;
  /** The gid of the applied voucher. */
  voucherId?: string;
  card?: PaymentOption;
  /** The card that pays unless the rider has picked another. */
  findDefaultCard: (cards: readonly PaymentCard[]) => PaymentOption | undefined;
  /** When the rider wants to be back. */
  returnAt?: Date;
  /** Only for locks that open with keys, and only once these are fetched. */
  lockKeys?: BluetoothKeys;

  hasSeenTutorial: boolean;
  hasAgreedToTerms: boolean;
  /** The phone's position, in systems that ask for it. */
  position?: LatLng;
};

type Purchase = Mutations['membershipActions'];

/** What the checks before a rental need from the phone and the server. */
export type CheckServices = {
  /** False once the rider has cancelled, gone on to another screen or waited too long. */
  isStillWanted: () => boolean;
  allowLocation: () => Promise<{ success: boolean; result: PermissionResult }>;
  startTracking: () => Promise<unknown>;
  findPosition: () => Promise<LatLng>;
  allowBluetooth: () => Promise<boolean>;
  /** The rider's choices, once the voucher and the last used card are known. */
  loadChoices: () => Promise<Partial<RentalDraft>>;
  /** The rider's cards, fetched anew. */
  fetchCards: () => Promise<readonly PaymentCard[]>;
  /** HTML; empty where a system has no terms. */
  fetchTerms: () => Promise<string | null>;
  /** Whether somebody has rented the unit since its screen loaded. */
  isUnitTaken: () => Promise<boolean>;
  /** The rider's own vexo membership, fetched anew. */
  fetchHeldVexo: () => Promise<UserMembership | undefined>;
  /** Buys nothing if the start is no longer wanted once an earlier purchase has ended. */
  buyMembership: (
    purchase: Purchase['input']['body'],
    isStillWanted: CheckServices['isStillWanted'],
  ) => Promise<Purchase['output']>;
};

/** What to show the rider when the rental cannot start. */
export type Blocker =
  | { show: 'error'; title?: string; message: string; position?: 'bottom' }
  | { show: 'rates' }
  | { show: 'location help'; permission: PermissionResult }
  | { show: 'bluetooth help' }
  | { show: 'invalid card'; reason: string }
  | { show: 'card sheet' }
  | { show: 'tutorial' }
  | { show: 'terms' }
  /** The rider has cancelled, or sees the reason already. */
  | { show: 'nothing' };

/**
 * What a check returns: a reason why the rental cannot start yet, or additions to the draft, or nothing.
 */
export type CheckAnswer = Blocker | Partial<RentalDraft> | undefined;

export type RentCheck = (
  draft: RentalDraft,
  services: CheckServices,
) => CheckAnswer | Promise<CheckAnswer>;
