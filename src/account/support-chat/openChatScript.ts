import { brand } from '@/theme/brand';

/**
 * Turns the support page into a chat: covers the site, opens its HubSpot widget above the cover, and posts a
 * message when the chat has opened and when the rider closes it. The widget loads late and redraws itself, so
 * every step is repeated for a while and on each change of the page.
 *
 * HubSpot's cookie would show the last rider's chat to the next one: for `isOtherRider` it is cleared
 * before the widget opens.
 *
 * The script is a text because Hermes, the JavaScript engine on phones, keeps no source of functions.
 */
export const openChatScript = ({ isOtherRider }: { isOtherRider: boolean }) => `(() => {
  // SupportChat.tsx compares these messages with fixed texts: change both files together.
  const post = text => window.ReactNativeWebView.postMessage(text);
  const byTestId = (id, page = document) => page.querySelector('[data-test-id="' + id + '"]');
  const chatFrame = () => document.getElementById('hubspot-messages-iframe-container');

  // Whether the action worked: it throws while the widget, or a part of it, is missing.
  function succeeds(action) {
    try {
      action();
      return true;
    } catch {
      return false;
    }
  }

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

  function raiseAboveCover(element, zIndex = 10000) {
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

  const hideCloseButton = page => hide(byTestId('mobile-close-button', page));

  let mustClearChat = ${isOtherRider};

  function clearOtherRidersChat() {
    if (mustClearChat) {
      mustClearChat = !succeeds(() => window.HubSpotConversations.clear({ resetWidget: true }));
    }
    return !mustClearChat;
  }

  function openByLauncher() {
    const launcher = byTestId('chat-widget-launcher');
    if (!launcher) return false;
    raiseAboveCover(launcher);
    if (succeeds(() => launcher.click())) {
      post('Chat opened via launcher click');
      if (hideCloseButton()) {
        post('Chat opened via launcher click');
        return true;
      }
    }
    // Without a close button, the chat has probably not opened: try the launcher's inner button.
    if (!succeeds(() => launcher.querySelector('button').click())) return false;
    post('Chat opened via button click');
    return true;
  }

  function openByInterface() {
    if (!succeeds(() => window.HubSpotConversations.widget.open())) return false;
    post('Chat opened via API xd');
    raiseAboveCover(chatFrame(), 10000000);
    hideCloseButton();
    return true;
  }

  function openChat() {
    hideCloseButton();
    return clearOtherRidersChat() && (openByLauncher() || openByInterface());
  }

  const reportClosing = () => post('CLOSE_CHAT_VIEW');

  function watchCloseButtons() {
    const icons = document.querySelectorAll('.conversations-visitor-close-icon');
    const buttons = [...icons].map(icon => icon.closest('button'));
    for (const button of [byTestId('mobile-close-button'), ...buttons]) {
      if (!button) continue;
      if (button.dataset.testId === 'mobile-close-button') hide(button);
      button.addEventListener('click', reportClosing);
    }
  }

  function handleWidgetMessage({ data }) {
    if (typeof data === 'string' && data.includes('hubspot:messages:closeWidget')) reportClosing();
  }

  function handlePageChanges(changes) {
    // Until the last rider's chat is cleared, it must stay under the cover.
    if (!clearOtherRidersChat()) return;
    for (const { addedNodes } of changes) {
      if (addedNodes.length === 0) continue;
      raiseAboveCover(byTestId('chat-widget-launcher'));
      raiseAboveCover(chatFrame());
      // Fails, without harm, if the frame belongs to another site.
      succeeds(() => hideCloseButton(chatFrame().contentDocument));
      watchCloseButtons();
      if (openChat()) return;
    }
  }

  coverSite();
  new MutationObserver(handlePageChanges).observe(document.body, { childList: true, subtree: true });
  openChat();
  watchCloseButtons();
  window.addEventListener('message', handleWidgetMessage);

  window.addEventListener('load', () => {
    hideCloseButton();
    setTimeout(() => {
      openChat();
      watchCloseButtons();
    }, 1000);
  });
  const watching = setInterval(watchCloseButtons, 2000);
  setTimeout(() => clearInterval(watching), 30000);
  setTimeout(openChat, 3000);
  setTimeout(openChat, 5000);
  setTimeout(() => {
    post(openChat() ? 'Chat opened on final attempt' : 'Unable to open chat automatically');
  }, 8000);
})();
true;`;
