import { type Html, html } from './html';

/** A whole page. Elements with `data-live` are updated every two seconds while it is visible. */
export function layout(title: string, content: Html) {
  return html`<!doctype html>
    <html lang="en">
      <head>
        <meta name="viewport" content="width=device-width" />
        <title>${title}</title>
        ${style}
      </head>
      <body>
        ${content}
        <script>
          const parts = page => page.querySelectorAll('[data-live]');
          async function refresh() {
            if (document.hidden || !parts(document).length) return;
            const response = await fetch(location.href);
            const page = new DOMParser().parseFromString(await response.text(), 'text/html');
            const shown = new Map(Array.from(parts(document), part => [part.dataset.live, part]));
            for (const part of parts(page)) {
              const old = shown.get(part.dataset.live);
              if (old && old.outerHTML !== part.outerHTML) old.replaceWith(part);
            }
          }
          setInterval(() => refresh().catch(() => {}), 2000);
        </script>
      </body>
    </html>`;
}

const style = html`<style>
  * {
    box-sizing: border-box;
  }
  html {
    scroll-padding-top: 3.5rem;
  }
  body {
    margin: 0;
    font:
      16px/1.5 system-ui,
      sans-serif;
    color: #182f40;
    background: #f3f7f6;
  }
  header {
    padding: 3rem max(1.25rem, 50vw - 34rem);
    color: white;
    background: #182f40;
  }
  header a {
    color: #b9e3a2;
  }
  h1 {
    margin: 0;
    font-size: 2rem;
    line-height: 1.2;
  }
  ol {
    display: grid;
    grid-template-columns: repeat(auto-fit, minmax(14rem, 1fr));
    gap: 1rem 1.5rem;
    margin: 1.75rem 0 0;
    padding: 0;
    list-style: none;
    counter-reset: step;
  }
  li {
    position: relative;
    padding-left: 2.4rem;
  }
  li::before {
    counter-increment: step;
    content: counter(step);
    position: absolute;
    left: 0;
    width: 1.6rem;
    border-radius: 1rem;
    text-align: center;
    font-weight: 700;
    color: #182f40;
    background: #95cc75;
  }
  nav {
    position: sticky;
    top: 0;
    z-index: 1;
    display: flex;
    gap: 1.5rem;
    padding: 0.75rem max(1.25rem, 50vw - 34rem);
    background: white;
    box-shadow: 0 1px 6px #182f4022;
  }
  nav a {
    color: inherit;
    font-weight: 600;
    text-decoration: none;
  }
  main {
    padding: 0 max(1.25rem, 50vw - 34rem) 4rem;
  }
  section {
    padding-top: 2rem;
  }
  h2 {
    margin: 0;
    font-size: 1.5rem;
  }
  h2 + p {
    margin: 0 0 1rem;
    color: #56707f;
  }
  h3 {
    margin: 1.75rem 0 0.75rem;
    font-size: 1.1rem;
  }
  small {
    margin-left: 0.25rem;
    color: #56707f;
  }
  .riders,
  .units {
    display: grid;
    gap: 0.75rem;
    grid-template-columns: repeat(auto-fill, minmax(15.5rem, 1fr));
  }
  .riders article,
  .unit,
  form,
  .requests {
    padding: 1rem;
    border-radius: 0.75rem;
    background: white;
    box-shadow: 0 1px 3px #182f4018;
  }
  .riders h3,
  .riders p {
    margin: 0;
  }
  .riders p {
    font-size: 0.9rem;
    color: #56707f;
  }
  .riders .phone {
    font-size: 1.35rem;
    font-weight: 600;
    color: #182f40;
    font-variant-numeric: tabular-nums;
  }
  .riders .sms {
    width: fit-content;
    margin: 0.35rem 0 0.6rem;
    padding: 0.1rem 0.7rem;
    border-radius: 2rem;
    color: #182f40;
    background: #c9ebb6;
  }
  .riders .sms.none {
    color: #56707f;
    background: #eef2f3;
  }
  .sms strong {
    font-size: 1.1rem;
    letter-spacing: 0.1em;
  }
  .units {
    grid-template-columns: repeat(auto-fill, minmax(9.5rem, 1fr));
  }
  .unit {
    display: flex;
    flex-direction: column;
    font-size: 0.85rem;
    color: inherit;
    text-decoration: none;
    overflow-wrap: anywhere;
  }
  a.unit:hover {
    box-shadow: 0 0 0 2px #95cc75;
  }
  .unit code {
    font-size: 0.9rem;
    font-weight: 600;
  }
  .unit span {
    color: #56707f;
  }
  .unit em {
    font-style: normal;
    color: #3c7a1c;
  }
  .unit em.rented {
    color: #b4542b;
  }
  .qr {
    width: 100%;
    background: white;
  }
  .qr path {
    stroke: black;
    shape-rendering: crispEdges;
  }
  .single {
    max-width: 34rem;
    margin: auto;
    padding: 2rem 1.25rem;
    text-align: center;
  }
  .single h1 {
    margin-top: 1.25rem;
  }
  .single .qr {
    max-height: 70vh;
    border-radius: 0.75rem;
  }
  form {
    display: flex;
    flex-wrap: wrap;
    align-items: center;
    gap: 0.5rem;
    margin-bottom: 0.5rem;
    padding: 0.6rem 1rem;
  }
  form b {
    flex: 1 1 min(100%, 20rem);
  }
  button,
  .button {
    padding: 0.45rem 0.9rem;
    border: 0;
    border-radius: 2rem;
    font: inherit;
    font-size: 0.9rem;
    color: #182f40;
    background: #e3ebee;
    cursor: pointer;
  }
  button:hover {
    background: #cfdce1;
  }
  .button,
  .reset {
    display: inline-block;
    font-weight: 600;
    text-decoration: none;
    color: #182f40;
    background: #95cc75;
  }
  .requests {
    font-size: 0.85rem;
    font-variant-numeric: tabular-nums;
  }
  .requests p {
    margin: 0;
    padding: 0.2rem 0;
    overflow-wrap: anywhere;
  }
  .requests .failed b:last-child {
    color: #c0392b;
  }
</style>`;
