import type { AlertButton, SystemAlert } from './types';

const styles = {
  // Its own shadow darkens the page: the backdrop can't be reached from here.
  dialog:
    'width:min(320px,calc(100vw - 48px));margin:auto;padding:0;border:0;border-radius:12px;background:#fff;' +
    'color:#0e0220;font:400 16px/24px "Open Sans",sans-serif;box-shadow:0 0 0 100vmax rgba(0,0,0,0.4)',
  content: 'padding:24px',
  title: 'margin:0;font-size:18px;font-weight:600',
  message: 'margin:8px 0 0;color:#4f4d67;font-size:14px;line-height:20px;white-space:pre-line',
  buttons: 'display:flex;flex-wrap:wrap;justify-content:flex-end;gap:8px;margin-top:24px',
  button:
    'min-width:72px;min-height:44px;padding:0 16px;border:0;border-radius:8px;font:600 14px "Open Sans",sans-serif;' +
    'cursor:pointer;',
};

const buttonColors = {
  default: 'background:#1D5BBF;color:#fff',
  cancel: 'background:#fff;color:#1D5BBF',
  destructive: 'background:#a22027;color:#fff',
};

function element<Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  style: string,
  text = '',
): HTMLElementTagNameMap[Name] {
  const made = document.createElement(name);
  made.style.cssText = style;
  made.textContent = text;
  return made;
}

/** A browser's stand-in for the phone's own dialog. As a modal one it lies over every sheet that is open. */
export const Alert: SystemAlert = {
  alert(title, message, buttons = [{ text: 'OK' }], { cancelable = false, onDismiss } = {}) {
    const dialog = element('dialog', styles.dialog);
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title);

    const finish = (pressed?: AlertButton) => {
      if (!dialog.isConnected) return;
      // Closing gives the focus back to where it was.
      dialog.close();
      dialog.remove();
      if (pressed) pressed.onPress?.();
      else onDismiss?.();
    };
    const leave = () => {
      const cancel = buttons.find(({ style }) => style === 'cancel');
      if (cancel || cancelable) finish(cancel);
    };

    const row = element('div', styles.buttons);
    for (const choice of buttons) {
      const style = styles.button + buttonColors[choice.style ?? 'default'];
      const button = element('button', style, choice.text);
      button.onclick = () => finish(choice);
      row.append(button);
    }
    const content = element('div', styles.content);
    content.append(element('h2', styles.title, title));
    if (message) content.append(element('p', styles.message, message));
    content.append(row);
    dialog.append(content);

    dialog.onkeydown = (event) => {
      if (event.key !== 'Escape') return;
      event.preventDefault();
      leave();
    };
    dialog.onclick = ({ target }) => {
      if (target === dialog && cancelable) finish();
    };
    // A browser may close it all the same, at the back gesture for example.
    dialog.onclose = () => finish();

    document.body.append(dialog);
    dialog.showModal();
    // So that Enter takes the choice that the question is about.
    const main = buttons.findLastIndex(({ style }) => style !== 'cancel');
    (row.children[main] as HTMLElement | undefined)?.focus();
  },
};
