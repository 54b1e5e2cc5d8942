import { html } from './html';

/**
 * A captcha that everybody passes at once. It sends its token to the app: as `{ captchaToken }` to
 * a page that embeds it in the browser, as plain text to a web view.
 */
export function captchaPage() {
  return html`<!doctype html>
    <title>Captcha</title>
    <p id="state">Checking that you are not a robot…</p>
    <script>
      fetch('/captcha', { method: 'POST' })
        .then(response => response.json())
        .then(({ token, message }) => {
          if (!token) throw new Error(message);
          document.getElementById('state').textContent = 'You are not a robot.';
          window.ReactNativeWebView?.postMessage(token);
          if (parent !== window) parent.postMessage({ captchaToken: token }, '*');
        })
        .catch(error => {
          document.getElementById('state').textContent = error.message;
          if (parent !== window) parent.postMessage({ captchaError: error.message }, '*');
        });
    </script>`;
}
