import { brand } from '@/theme/brand';

/**
 * Turns the support page into a chat: covers the site, opens its HubSpot widget and posts a message when
 * the chat has opened and when the rider closes it. The widget loads late and redraws itself, so every
 * step is repeated for a while and on each change of the page.
 *
 * HubSpot's cookie would show the last rider's chat to the next one: for `isOtherRider` it is cleared
 * before the widget opens.
 */
export const openChatScript = ({ isOtherRider }: { isOtherRider: boolean }) => `(() => {
  let mustClearChat = ${isOtherRider};
  const post = text => window.ReactNativeWebView.postMessage(text);
  const askToClose = () => post('CLOSE_CHAT_VIEW');
  const byTestId = id => document.querySelector('[data-test-id="' + id + '"]');
  const chatFrame = () => document.getElementById('hubspot-messages-iframe-container');

  function coverSite() {
    const cover = document.createElement('div');
    cover.style.cssText =
      'position: fixed; inset: 0; z-index: 9999; background: white; transition: opacity 0.3s';
    const title = document.createElement('div');
    title.textContent = 'Velkaro Support';
    title.style.cssText =
      'font: 600 18px/56px system-ui, sans-serif; text-align: center; color: ${brand.night}; ' +
      'border-bottom: 1px solid ${brand.faintLine}';
    cover.append(title);
    document.body.append(cover);
  }

  function setZIndex(element, zIndex) {
    if (!element) return;
    element.style.position = 'relative';
    element.style.zIndex = zIndex;
  }

  function hide(element) {
    if (!element) return false;
    element.style.display = 'none';
    element.style.visibility = 'hidden';
    return true;
  }

  const hideCloseButton = () => hide(byTestId('mobile-close-button'));

  function hideCloseButtonInFrame() {
    try {
      hide(chatFrame().contentDocument.querySelector('[data-test-id="mobile-close-button"]'));
    } catch {
      // The frame is missing, or belongs to another site.
    }
  }

  function openByLauncher() {
    const launcher = byTestId('chat-widget-launcher');
    if (!launcher) return false;
    try {
      setZIndex(launcher, 10000);
      launcher.click();
      post('Chat opened via launcher click');
      if (hideCloseButton()) {
        post('Chat opened via launcher click');
        return true;
      }
    } catch {
      // Try the button inside it instead.
    }
    try {
      launcher.querySelector('button').click();
      post('Chat opened via button click');
      return true;
    } catch {
      return false;
    }
  }

  function openByInterface() {
    try {
      window.HubSpotConversations.widget.open();
    } catch {
      return false;
    }
    post('Chat opened via API xd');
    setZIndex(chatFrame(), 10000000);
    hideCloseButton();
    return true;
  }

  function clearOtherRidersChat() {
    if (!mustClearChat) return true;
    try {
      window.HubSpotConversations.clear({ resetWidget: true });
    } catch {
      // The widget has not loaded yet.
      return false;
    }
    mustClearChat = false;
    return true;
  }

  const openChat = () => clearOtherRidersChat() && (openByLauncher() || openByInterface());

  function handleWidgetMessage({ data }) {
    if (typeof data === 'string' && data.includes('hubspot:messages:closeWidget')) askToClose();
  }

  function watchCloseButtons() {
    const icons = document.querySelectorAll('.conversations-visitor-close-icon');
    const buttons = [...icons].map(icon => icon.closest('button'));
    for (const button of [byTestId('mobile-close-button'), ...buttons]) {
      if (!button) continue;
      if (button.dataset.testId === 'mobile-close-button') hide(button);
      button.addEventListener('click', askToClose);
    }
    window.addEventListener('message', handleWidgetMessage);
  }

  function handleChanges(changes) {
    // Until the last rider's chat is cleared, the cover must hide it.
    if (!clearOtherRidersChat()) return;
    for (const { addedNodes } of changes) {
      if (addedNodes.length === 0) continue;
      setZIndex(byTestId('chat-widget-launcher'), 10000);
      setZIndex(chatFrame(), 10000);
      hideCloseButtonInFrame();
      hideCloseButton();
      watchCloseButtons();
      if (openChat()) return;
    }
  }

  function tryToOpen() {
    hideCloseButton();
    return openChat();
  }

  coverSite();
  new MutationObserver(handleChanges).observe(document.body, { childList: true, subtree: true });
  tryToOpen();
  watchCloseButtons();

  window.addEventListener('load', () => {
    hideCloseButton();
    setTimeout(() => {
      openChat();
      watchCloseButtons();
    }, 1000);
  });
  const repeatedHiding = setInterval(() => {
    hideCloseButton();
    watchCloseButtons();
  }, 2000);
  setTimeout(() => clearInterval(repeatedHiding), 30000);
  setTimeout(tryToOpen, 3000);
  setTimeout(tryToOpen, 5000);
  setTimeout(() => {
    post(tryToOpen() ? 'Chat opened on final attempt' : 'Unable to open chat automatically');
  }, 8000);
})();
true;`;
