import { useNavigation } from 'expo-router';

import { unitName } from '@/services/format';
import type { Rental } from '@/services/records';

/**
 * For news that may come late: it names the unit to a rider who sees another screen by then. It works
 * also after its own screen has gone.
 */
export function useUnitTitle({ hardware }: Rental) {
  const navigation = useNavigation();
  const { hardware_product_name, number } = hardware ?? {};
  return (title: string) =>
    navigation.isFocused() ? title : `${unitName(hardware_product_name, number)}: ${title}`;
}
