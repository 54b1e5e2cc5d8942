type Span = { top: number; height: number };
type VisibleSpan = Span & {
  /** The height at the top that floating buttons cover. */
  coveredHeight: number;
};

const MARGIN = 16;

/** The scroll offset that shows a card, or undefined if it is in view. A tall card shows its top. */
export function findScrollOffset(card: Span, visible: VisibleSpan) {
  const bottom = card.top + card.height + MARGIN;
  const isAbove = card.top < visible.top + visible.coveredHeight;
  const isBelow = bottom > visible.top + visible.height;
  if (!isAbove && !isBelow) return undefined;
  return Math.max(0, Math.min(card.top - visible.coveredHeight, bottom - visible.height));
}
