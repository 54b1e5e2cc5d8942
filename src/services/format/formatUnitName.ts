import { toTitleCase } from './toTitleCase';

/** "Kayak 12": the product and the number painted on the unit. */
export const formatUnitName = (
  product: string | null | undefined,
  number?: string | number | null,
) => [toTitleCase(product), number].filter(Boolean).join(' ');
