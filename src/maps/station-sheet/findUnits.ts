import { plainDigits } from '@/localisation/plainDigits';
import type { HardwareUnit } from '@/services/records';

/** What a rider may look for: the digits of a unit's number. */
export const toSearchText = (typed: string) => plainDigits(typed).replace(/\D/g, '').slice(0, 5);

/** The units whose number or product name contains the text. */
export const findUnits = (units: readonly HardwareUnit[], searchText: string) =>
  units.filter(
    ({ number, hardware_product }) =>
      String(number ?? '').includes(searchText) ||
      hardware_product?.name?.toLowerCase().includes(searchText),
  );
