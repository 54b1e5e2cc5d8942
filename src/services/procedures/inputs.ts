import { settings } from '@/services/settings';

import type { Queries } from './contract';

/** Narrows a filter to this app's partner, if the app belongs to one. */
export function withPartner<Filter extends object>(
  filter: Filter,
): Filter & { partner_id?: string } {
  return settings.PARTNER_GID ? { ...filter, partner_id: settings.PARTNER_GID } : filter;
}

// An answer is found in the cache only by exactly the input that asked for it, so the dashboard, the
// edits of its lists and the screens of one rental all take their inputs from here.

export function activeRentalsInput(): Queries['rental']['input'] {
  return { query: withPartner({ limit: 100, status: 'active', order: 'desc' }) };
}

/** For the paged list. */
export function completedRentalsInput(): Queries['rental']['input'] {
  return { query: withPartner({ limit: 20, status: 'completed', order: 'desc' }) };
}

/** For one rental, by its gid. */
export function oneRentalInput(rental_id: string): Queries['rental']['input'] {
  return { query: { rental_id, limit: 1 } };
}

export function rentalStatsInput(language: string): Queries['getRentalStats']['input'] {
  return withPartner({ language });
}
