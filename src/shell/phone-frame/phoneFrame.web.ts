import { InteractionManager } from 'react-native';

/** In a window as wide as this, the app is shown in a frame of a phone's size. */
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
    /* Keeps sheets and prompts, which have "position: fixed", inside the frame. */
    transform: translateZ(0);
  }
}`;
document.head.append(style);

// react-native-web reads the window's size from `visualViewport`: on wide screens, return the frame's size.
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

// Lists of react-native-web render further rows when the browser is idle, which may never happen during
// an animation. With a deadline, they render them anyway.
InteractionManager.setDeadline(16);
