import { brand } from './brand';
import type { LetterProps } from './styleProps';
import { getResponsiveFontSize } from './textScaling';

/** The texts that many screens have: `<Text look="note">`. What else is given beside it wins. */
export const textLooks = {
  // Their size follows the phone's.
  headline: { color: brand.ink, fontWeight: 700, fontSize: getResponsiveFontSize('h3') },
  title: { color: brand.ink, fontWeight: 700, fontSize: getResponsiveFontSize('h4') },
  heading: { color: brand.ink, fontWeight: 700, fontSize: getResponsiveFontSize('h5') },
  name: { color: brand.ink, fontWeight: 600, fontSize: getResponsiveFontSize('medium') },
  label: { color: brand.ink, fontWeight: 600, fontSize: getResponsiveFontSize('regular') },
  body: { color: brand.muted, fontSize: getResponsiveFontSize('regular') },
  note: { color: brand.muted, fontSize: getResponsiveFontSize('small') },

  // On cards, beside drawings that are as large on every phone.
  cardTitle: { color: brand.ink, fontWeight: 700, fontSize: 20 },
  cardHeading: { color: brand.ink, fontWeight: 700, fontSize: 16 },
  cardLabel: { color: brand.ink, fontWeight: 600, fontSize: 14 },
  cardText: { color: brand.ink, fontSize: 14 },
} as const satisfies Record<string, LetterProps>;
