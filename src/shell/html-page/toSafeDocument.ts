import { brand } from '@/theme/brand';

type OwnScript = { nonce: string; script: string };

/** Turns a server's HTML into a page that is readable on phones and runs no script but `ownScript`. */
export const toSafeDocument = (html: string, ownScript?: OwnScript) => `<!doctype html>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="script-src ${ownScript ? `'nonce-${ownScript.nonce}'` : "'none'"}; frame-src 'none'; object-src 'none'; form-action 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0; font: 16px/1.5 system-ui, sans-serif; color: ${brand.night}; overflow-wrap: anywhere }
  h1 { font-size: 24px; line-height: 1.25 }
  h2 { font-size: 20px; line-height: 1.3 }
  a { color: ${brand.darkTeal} }
  img, table { max-width: 100% }
</style>
${ownScript ? `<script nonce="${ownScript.nonce}">${ownScript.script}</script>` : ''}
${withoutMeta(html)}`;

/** A meta element could load another page, so each becomes a `<wbr>`, which does nothing. */
const withoutMeta = (html: string) => html.replace(/<meta\b/gi, '<wbr');
