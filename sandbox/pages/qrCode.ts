import { toQR } from 'toqr';

import { html } from './html';

const QUIET_MODULES = 4;

/** A QR code as a picture that fills its box. */
export function qrCode(text: string) {
  const modules = toQR(text);
  const side = Math.sqrt(modules.length);
  const rows = Array.from({ length: side }, (_, y) =>
    modules.subarray(y * side, (y + 1) * side).join(''),
  );
  // Each run of dark modules is a stroke through their middle.
  const strokes = rows.flatMap((row, y) =>
    Array.from(row.matchAll(/1+/g), run => `M${run.index} ${y + 0.5}h${run[0].length}`),
  );

  const box = [-QUIET_MODULES, -QUIET_MODULES, side + 2 * QUIET_MODULES, side + 2 * QUIET_MODULES];
  return html`<svg class="qr" viewBox="${box.join(' ')}" role="img" aria-label="QR code">
    <path d="${strokes.join('')}" />
  </svg>`;
}
