import { element, openDialog } from '@/platform/browserDialog/browserDialog';
import type { AlertButton, SystemAlert } from './types';

const styles = {
  backdrop: 'justify-content:center;padding:24px',
  box:
    'box-sizing:border-box;width:100%;max-width:320px;padding:24px;border-radius:12px;background:#fff;' +
    'color:#0e0220;font:400 16px/24px "Open Sans",sans-serif',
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

/** A browser's stand-in for the phone's own dialog. */
export const Alert: SystemAlert = {
  alert(title, message, buttons = [{ text: 'OK' }], { cancelable = false, onDismiss } = {}) {
    const finish = (pressed?: AlertButton) => {
      close();
      if (pressed) pressed.onPress?.();
      else onDismiss?.();
    };

    const row = element('div', styles.buttons);
    for (const choice of buttons) {
      const style = styles.button + buttonColors[choice.style ?? 'default'];
      const button = element('button', style, choice.text);
      button.onclick = () => finish(choice);
      row.append(button);
    }
    const box = element('div', styles.box);
    box.append(element('h2', styles.title, title));
    if (message) box.append(element('p', styles.message, message));
    box.append(row);

    const close = openDialog({
      role: 'alertdialog',
      label: title,
      style: styles.backdrop,
      content: [box],
      onBack() {
        const cancel = buttons.find(({ style }) => style === 'cancel');
        if (cancel || cancelable) finish(cancel);
      },
      onPressOutside() {
        if (cancelable) finish();
      },
      onClosed: () => onDismiss?.(),
    });
    // So that Enter presses the main button, not "Cancel".
    const main = buttons.findLastIndex(({ style }) => style !== 'cancel');
    (row.children[main] as HTMLElement | undefined)?.focus();
  },
};
