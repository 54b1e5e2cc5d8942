import { plainDigits } from '@/localisation/plainDigits';
import type { HardwareUnit } from '@/services/records';

/** Keeps the first five digits that the rider has typed. Those of other scripts become 0 to 9. */
export const toSearchText = (typed: string) => plainDigits(typed).replace(/\D/g, '').slice(0, 5);

export const findUnits = (units: readonly HardwareUnit[], searchText: string) =>
  units.filter(
    ({ number, hardware_product }) =>
      String(number ?? '').includes(searchText) ||
      hardware_product?.name?.toLowerCase().includes(searchText),
  );
