import { settings } from '@/services/settings';

import type { Queries } from './contract';

export function withPartner<Filter extends object>(
  filter: Filter,
): Filter & { partner_id?: string } {
  return settings.PARTNER_GID ? { ...filter, partner_id: settings.PARTNER_GID } : filter;
}

// The input is part of the cache key: screens that share a cached answer must use the same input.

export function activeRentalsInput(): Queries['rental']['input'] {
  return { query: withPartner({ limit: 100, status: 'active', order: 'desc' }) };
}

/** For the infinite query of the rental history. */
export function completedRentalsInput(): Queries['rental']['input'] {
  return { query: withPartner({ limit: 20, status: 'completed', order: 'desc' }) };
}

/** `rental_id`: the rental's gid. */
export function oneRentalInput(rental_id: string): Queries['rental']['input'] {
  return { query: { rental_id, limit: 1 } };
}

export function rentalStatsInput(language: string): Queries['getRentalStats']['input'] {
  return withPartner({ language });
}
