import { router } from 'expo-router';

import type { Rental } from '@/services/records';

const unitParams = ({ hardware, system }: Rental) => ({
  id: hardware?.id ?? '',
  systemGid: system?.id ?? '',
});

export const openTutorial = (rental: Rental) =>
  router.navigate({ pathname: '/tutorial/[id]', params: unitParams(rental) });

export const openTerms = (rental: Rental) =>
  router.navigate({
    pathname: '/tos/[id]',
    params: { ...unitParams(rental), systemOldId: String(rental.system?.old_id ?? '') },
  });
