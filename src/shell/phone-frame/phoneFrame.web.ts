import { InteractionManager } from 'react-native';

/** In a wide window the app stands in the middle, as large as on a phone. */
const WIDE = '(min-width: 600px)';

const style = document.createElement('style');
style.textContent = `@media ${WIDE} {
  html {
    display: grid;
    place-items: center;
    overflow: hidden;
    background: linear-gradient(160deg, #eef5f7, #d5e3ea);
  }
  body {
    width: 390px;
    height: min(844px, 100vh - 48px);
    border-radius: 36px;
    box-shadow: 0 24px 60px rgba(24, 47, 89, 0.25);
    /* Sheets and prompts are fixed to the window, and with this to the frame. */
    transform: translateZ(0);
  }
}`;
document.head.append(style);

// Screens measure the window, which must be the frame then.
const { visualViewport } = window;
const isWide = window.matchMedia(WIDE);
Object.defineProperty(window, 'visualViewport', {
  configurable: true,
  get: () =>
    isWide.matches
      ? {
          width: document.body.clientWidth,
          height: document.body.clientHeight,
          scale: 1,
          addEventListener: window.addEventListener.bind(window),
          removeEventListener: window.removeEventListener.bind(window),
        }
      : visualViewport,
});
visualViewport?.dispatchEvent(new Event('resize'));

// Long lists draw their later rows in the browser's idle time. While something moves on the screen
// there may be none.
InteractionManager.setDeadline(16);
