import { useNavigation } from 'expo-router';

import { formatUnitName } from '@/services/format';
import type { Rental } from '@/services/records';

/**
 * For the titles of toasts that may appear after the rider has left this screen: returns a function
 * that then makes "Lock closed" into "Kayak 12: Lock closed". It works also after the unmount.
 */
export function useUnitNamePrefix({ hardware }: Rental) {
  const navigation = useNavigation();
  const { hardware_product_name, number } = hardware ?? {};
  return (title: string) =>
    navigation.isFocused() ? title : `${formatUnitName(hardware_product_name, number)}: ${title}`;
}
