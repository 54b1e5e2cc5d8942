import { html } from './html';

/**
 * Asks for a token as soon as it is shown, and hands it to whoever embeds it: a page around it
 * gets the message `{ captchaToken }`, an app's web view the token's text.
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
