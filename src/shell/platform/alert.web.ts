import { brand } from '@/theme/brand';

import type { ShowAlert } from './alert.types';

const look = {
  dialog: `border: 0; border-radius: 14px; padding: 20px; width: min(300px, 85vw);
    box-sizing: border-box; font: 15px/1.4 Montserrat, sans-serif; color: #171717;
    text-align: center; box-shadow: 0 8px 30px rgba(0, 0, 0, 0.3), 0 0 0 100vmax rgba(0, 0, 0, 0.4)`,
  title: 'margin: 0 0 8px; font: 17px/1.3 MontserratBold, sans-serif',
  message: 'margin: 0 0 8px; white-space: pre-line; overflow-wrap: anywhere',
  button: `display: block; width: 100%; min-height: 44px; margin-top: 8px; border: 0;
    border-radius: 9px; background: #f0f0f0; font: 15px MontserratSemiBold, sans-serif`,
};

const buttonColors = { default: brand.darkTeal, cancel: '#171717', destructive: '#c62828' };

export const showAlert: ShowAlert = (title, message, buttons = []) => {
  const dialog = element('dialog', look.dialog);
  dialog.role = 'alertdialog';
  dialog.ariaLabel = title;
  dialog.append(element('h2', look.title, title));
  if (message) dialog.append(element('p', look.message, message));

  for (const { text, style = 'default', onPress } of buttons.length ? buttons : [{ text: 'OK' }]) {
    const button = element('button', `${look.button}; color: ${buttonColors[style]}`, text);
    button.addEventListener('click', () => {
      dialog.remove();
      onPress?.();
    });
    dialog.append(button);
  }

  // As on a phone, only a button closes the dialog; the Escape key does not.
  dialog.addEventListener('cancel', event => event.preventDefault());
  document.body.append(dialog);
  dialog.showModal();
};

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, style: string, text = '') {
  const created = document.createElement(tag);
  created.style.cssText = style;
  created.textContent = text;
  return created;
}
