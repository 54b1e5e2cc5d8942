import { html } from './html';

/**
 * Imitates a help page with HubSpot's chat widget, as far as the app's script for it needs that
 * (`src/account/support-chat/openChatScript.ts`). The script sets the launcher and the chat frame
 * to `position: relative`, so both have their place in the page's layout.
 */
export function supportChatPage() {
  return html`<!doctype html>
    <html lang="en">
      <meta name="viewport" content="width=device-width" />
      <title>Help</title>
      <style>
        body {
          display: flex;
          flex-direction: column;
          height: 100vh;
          margin: 0;
          font: 16px/1.5 system-ui;
          color: #182f40;
        }
        h1 {
          margin: 0;
          padding: 0 1rem;
          font-size: 1.2rem;
          line-height: 56px;
        }
        p {
          margin: 0 1rem;
        }
        iframe {
          flex: 1;
          border: 0;
          background: #f3f7f6;
        }
        #launcher {
          padding: 0.75rem 1rem;
          text-align: right;
          background: white;
        }
        button {
          border: 0;
          border-radius: 2rem;
          padding: 0.7rem 1.2rem;
          font: inherit;
          color: white;
          background: #182f40;
        }
        [hidden] {
          display: none;
        }
      </style>
      <h1>Help</h1>
      <p id="site">Write to us with the button below. We answer at once.</p>
      <template id="chat">
        <iframe
          id="hubspot-messages-iframe-container"
          title="Chat"
          srcdoc="${conversation.text}"
        ></iframe>
      </template>
      <div id="launcher" data-test-id="chat-widget-launcher">
        <button id="open">Chat with us</button>
        <button id="close" hidden>
          <span class="conversations-visitor-close-icon">End chat</span>
        </button>
      </div>
      <script>
        const element = id => document.getElementById(id);
        function show(isOpen) {
          const frame = element('hubspot-messages-iframe-container');
          if (isOpen && !frame) element('launcher').before(element('chat').content.cloneNode(true));
          if (!isOpen) frame?.remove();
          element('site').hidden = isOpen;
          element('open').hidden = isOpen;
          element('close').hidden = !isOpen;
        }
        element('launcher').addEventListener('click', () => show(true));
        element('close').addEventListener('click', event => {
          event.stopPropagation();
          show(false);
          postMessage('hubspot:messages:closeWidget', '*');
        });
        window.HubSpotConversations = {
          widget: { open: () => show(true) },
          clear() {
            localStorage.removeItem('conversation');
            show(false);
          },
        };
        // A web view runs the app's script in this page. In the browser the app sends it as a
        // message.
        addEventListener('message', ({ source, data }) => {
          if (parent === window || source !== parent || !data.script) return;
          window.ReactNativeWebView = { postMessage: text => parent.postMessage(text, '*') };
          (0, eval)(data.script);
        });
      </script>
    </html>`;
}

const conversation = html`<!doctype html>
  <style>
    body {
      font: 16px/1.5 system-ui;
      color: #182f40;
    }
    p {
      width: fit-content;
      max-width: 80%;
      padding: 0.5rem 0.9rem;
      border-radius: 1rem;
      background: white;
    }
    .rider {
      margin-left: auto;
      color: white;
      background: #182f40;
    }
    form {
      display: flex;
      gap: 0.5rem;
    }
    input {
      flex: 1;
      min-width: 0;
      padding: 0.6rem;
      font: inherit;
    }
  </style>
  <div id="messages"><p>Hello! What happened?</p></div>
  <form>
    <input aria-label="Your message" placeholder="Your message" required />
    <button>Send</button>
  </form>
  <script>
    const input = document.querySelector('input');
    const said = JSON.parse(localStorage.getItem('conversation') ?? '[]');
    function show([text, speaker]) {
      const message = document.createElement('p');
      message.textContent = text;
      message.className = speaker;
      document.getElementById('messages').append(message);
    }
    function say(...message) {
      said.push(message);
      localStorage.setItem('conversation', JSON.stringify(said));
      show(message);
    }
    said.forEach(show);
    document.querySelector('form').addEventListener('submit', event => {
      event.preventDefault();
      say(input.value, 'rider');
      input.value = '';
      setTimeout(() => say('Thank you. Somebody will look into it right away.', 'support'), 800);
    });
  </script>`;
