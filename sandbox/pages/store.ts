import { html } from './html';

/** Takes the place of the app's page in the App Store or on Google Play. */
export function storePage(title: string, button: string) {
  return html`<!doctype html>
    <html lang="en">
      <meta name="viewport" content="width=device-width" />
      <title>Velkaro in the store</title>
      <style>
        body {
          font: 16px/1.5 system-ui;
          max-width: 26rem;
          margin: 4rem auto;
          padding: 0 1rem;
          color: #182f40;
        }
        span {
          display: inline-block;
          padding: 0.6rem 1.4rem;
          border-radius: 2rem;
          background: #182f40;
          color: white;
        }
      </style>
      <h1>Velkaro</h1>
      <p>${title}. On a phone this is the app's page in the store.</p>
      <span>${button}</span>
    </html>`;
}
