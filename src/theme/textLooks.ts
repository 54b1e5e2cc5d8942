import { brand } from './brand';
import type { TextStyleProps } from './styleProps';
import { getResponsiveFontSize } from './textScaling';

/** Named text styles, as in `<Text look="note">`. Other props override what the look sets. */
export const textLooks = {
  headline: { color: brand.text, fontWeight: 700, fontSize: getResponsiveFontSize('h3') },
  title: { color: brand.text, fontWeight: 700, fontSize: getResponsiveFontSize('h4') },
  heading: { color: brand.text, fontWeight: 700, fontSize: getResponsiveFontSize('h5') },
  name: { color: brand.text, fontWeight: 600, fontSize: getResponsiveFontSize('medium') },
  label: { color: brand.text, fontWeight: 600, fontSize: getResponsiveFontSize('regular') },
  body: { color: brand.secondaryText, fontSize: getResponsiveFontSize('regular') },
  note: { color: brand.secondaryText, fontSize: getResponsiveFontSize('small') },

  // Fixed sizes, for cards with drawings that have the same size on every phone.
  cardTitle: { color: brand.text, fontWeight: 700, fontSize: 20 },
  cardHeading: { color: brand.text, fontWeight: 700, fontSize: 16 },
  cardLabel: { color: brand.text, fontWeight: 600, fontSize: 14 },
  cardText: { color: brand.text, fontSize: 14 },
} as const satisfies Record<string, TextStyleProps>;
