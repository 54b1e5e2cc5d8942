import { toTitleCase } from './toTitleCase';

/** As riders know it: "Kayak 12". */
export const unitName = (product: string | null | undefined, number?: string | number | null) =>
  [toTitleCase(product), number].filter(Boolean).join(' ');
