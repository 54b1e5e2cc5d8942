type Span = { top: number; height: number };
type Shown = Span & {
  /** The upper part, where buttons float over the list. */
  covered: number;
};

const MARGIN = 16;

/** Where to scroll so that a card can be seen, its beginning before its end. Nothing when it can. */
export function scrollToShow(card: Span, shown: Shown) {
  const bottom = card.top + card.height + MARGIN;
  const isAbove = card.top < shown.top + shown.covered;
  const isBelow = bottom > shown.top + shown.height;
  if (!isAbove && !isBelow) return undefined;
  return Math.max(0, Math.min(card.top - shown.covered, bottom - shown.height));
}
