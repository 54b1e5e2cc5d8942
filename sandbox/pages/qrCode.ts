import { toQR } from 'toqr';

import { html } from './html';

/** The width of the white border that scanners need. A module is one square of the code. */
const BORDER_MODULES = 4;

export function qrCode(text: string) {
  const modules = toQR(text);
  const side = Math.sqrt(modules.length);
  const rows = Array.from({ length: side }, (_, y) =>
    modules.subarray(y * side, (y + 1) * side).join(''),
  );
  // Adjacent dark modules are drawn as one horizontal line.
  const strokes = rows.flatMap((row, y) =>
    Array.from(row.matchAll(/1+/g), run => `M${run.index} ${y + 0.5}h${run[0].length}`),
  );

  const size = side + 2 * BORDER_MODULES;
  const viewBox = [-BORDER_MODULES, -BORDER_MODULES, size, size];
  return html`<svg class="qr" viewBox="${viewBox.join(' ')}" role="img" aria-label="QR code">
    <path d="${strokes.join('')}" />
  </svg>`;
}
