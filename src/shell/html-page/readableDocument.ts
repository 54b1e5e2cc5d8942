import { brand } from '@/theme/brand';

type OwnScript = { nonce: string; script: string };

/**
 * A text that runs nothing and leads nowhere by itself. Without the viewport, a phone shows it as
 * wide and as small as a page made for desks. `own` is the one script of the app that may run in it.
 */
export const readableDocument = (html: string, own?: OwnScript) => `<!doctype html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="script-src ${own ? `'nonce-${own.nonce}'` : "'none'"}; frame-src 'none'; object-src 'none'; form-action 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: ${brand.night}; overflow-wrap: anywhere }
  h1 { font-size: 24px; line-height: 1.25 }
  h2 { font-size: 20px; line-height: 1.3 }
  a { color: ${brand.darkTeal} }
  img, table { max-width: 100% }
</style>
${own ? `<script nonce="${own.nonce}">${own.script}</script>` : ''}
${withoutMeta(html)}`;

/** A meta element could put another page in the text's place. What stands for it does nothing. */
const withoutMeta = (html: string) => html.replace(/<meta\b/gi, '<wbr');
