import { useNavigation } from 'expo-router';

import { formatUnitName } from '@/services/format';
import type { Rental } from '@/services/records';

/**
 * Returns a function for the titles of toasts. If the rider has opened another screen meanwhile, it
 * turns "Lock closed" into "Kayak 12: Lock closed". It also works after the calling screen has unmounted.
 */
export function useUnitNamePrefix({ hardware }: Rental) {
  const navigation = useNavigation();
  const { hardware_product_name, number } = hardware ?? {};
  return (title: string) =>
    navigation.isFocused() ? title : `${formatUnitName(hardware_product_name, number)}: ${title}`;
}
