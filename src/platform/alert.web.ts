import type { AlertButton, AlertOptions } from 'react-native';

import { onCloseRequest } from './backButton';
import { uncoverings } from './uncoverings';

// The fonts are those of all other texts: a family of its own for each weight.
const STYLE = `
dialog.ovalix-alert { border: 0; border-radius: 14px; padding: 20px 20px 12px; width: min(300px, calc(100vw - 48px));
  font: 15px/1.4 SFProTextRegular, system-ui, sans-serif; background: light-dark(#fff, #1f222b); color: light-dark(#11131a, #f4f5f7);
  box-shadow: 0 12px 40px rgb(0 0 0 / 30%); box-sizing: border-box; overflow-wrap: anywhere; }
dialog.ovalix-alert::backdrop { background: rgb(0 0 0 / 45%); }
dialog.ovalix-alert h2 { margin: 0 0 6px; font: 17px/1.4 SFProTextSemibold, system-ui, sans-serif; }
dialog.ovalix-alert p { margin: 0; max-height: 50vh; overflow: auto; white-space: pre-line; opacity: .8; }
dialog.ovalix-alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; margin-top: 12px; }
dialog.ovalix-alert button { min-height: 44px; min-width: 44px; padding: 0 12px; border: 0; border-radius: 8px;
  background: none; font: 15px/1.4 SFProTextSemibold, system-ui, sans-serif; color: #0587ff; cursor: pointer; }
dialog.ovalix-alert button[data-kind='destructive'] { color: #ea3943; }
dialog.ovalix-alert button[data-kind='cancel'] { font-family: SFProTextRegular, system-ui, sans-serif; }`;

/** The toolkit's own alert does nothing in a browser, so this one draws a modal dialog with the same rules. */
export function showAlert(
  title: string,
  message = '',
  buttons: AlertButton[] = [{ text: 'OK' }],
  options: AlertOptions = {},
) {
  if (!document.getElementById('ovalix-alert-style')) {
    const style = document.createElement('style');
    style.id = 'ovalix-alert-style';
    style.textContent = STYLE;
    document.head.append(style);
  }

  const dialog = document.createElement('dialog');
  dialog.className = 'ovalix-alert';
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);

  const heading = document.createElement('h2');
  heading.textContent = title;
  const text = document.createElement('p');
  text.textContent = message;
  const row = document.createElement('div');
  const close = () => {
    stopListening();
    dialog.close();
    dialog.remove();
    uncoverings.notify();
  };

  for (const { text: label = 'OK', style = 'default', onPress } of buttons) {
    const button = document.createElement('button');
    button.type = 'button';
    button.textContent = label;
    button.dataset.kind = style;
    button.onclick = () => {
      close();
      onPress?.();
    };
    row.append(button);
  }

  const dismiss = () => {
    close();
    options.onDismiss?.();
  };
  const cancel = () => {
    if (options.cancelable !== false) dismiss();
  };
  const stopListening = onCloseRequest(cancel);
  dialog.addEventListener('cancel', (event) => {
    event.preventDefault();
    cancel();
  });
  dialog.addEventListener('click', (event) => {
    if (event.target === dialog && options.cancelable) dismiss();
  });
  dialog.append(heading, ...(message ? [text] : []), row);
  document.body.append(dialog);
  dialog.showModal();
}
