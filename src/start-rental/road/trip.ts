import type { SessionUser } from '@/services/auth';
import type { PermissionResult } from '@/services/permissions';
import type { Mutations } from '@/services/procedures';
import type { BluetoothKeys, PaymentCard, UserMembership } from '@/services/records';
import type { PaymentOption } from '@/services/storage/storedKeys';

import type { UnitForRent } from '../choices/useUnit';

/** What is known of a rental before it starts: the unit, and what the rider has chosen. */
export type Trip = Pick<UnitForRent, 'unit' | 'system' | 'rates' | 'tutorial' | 'network'> & {
  rider: SessionUser;

  rateId?: string;
  membershipId?: string;
  holdsNetwork: boolean;
  /** The gid of the applied voucher. */
  voucherId?: string;
  card?: PaymentOption;
  /** What pays unless the rider has picked another. */
  usualCard: (cards: readonly PaymentCard[]) => PaymentOption | undefined;
  /** When the rider wants to be back. */
  returnAt?: Date;
  /** For a lock that opens with keys, if they have come. */
  keys?: BluetoothKeys;

  hasSeenTutorial: boolean;
  hasAgreedToTerms: boolean;
  /** Where the phone is, in systems that ask for it. */
  position?: Place;
};

type Place = { latitude: number; longitude: number };
type Purchase = Mutations['membershipActions'];

/** What the road asks of the rider, the phone and the platform. */
export type Surroundings = {
  /** False once the rider has called the start off, gone on to another screen or waited too long. */
  isWanted: () => boolean;
  allowLocation: () => Promise<{ success: boolean; result: PermissionResult }>;
  startTracking: () => Promise<unknown>;
  findPosition: () => Promise<Place>;
  allowBluetooth: () => Promise<boolean>;
  /** What the rider has chosen, with the card and the voucher that were still on their way. */
  loadChoices: () => Promise<Partial<Trip>>;
  /** The rider's cards as they are now. */
  fetchCards: () => Promise<readonly PaymentCard[]>;
  /** HTML; empty where a system has none. */
  fetchTerms: () => Promise<string | null>;
  /** Whether somebody has taken the unit by now. */
  isUnitTaken: () => Promise<boolean>;
  /** The rider's own record of the network's membership, as it is now. */
  fetchHeldNetwork: () => Promise<UserMembership | undefined>;
  buyMembership: (purchase: Purchase['input']['body']) => Promise<Purchase['output']>;
};
