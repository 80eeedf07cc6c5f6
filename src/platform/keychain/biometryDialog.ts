import { element, openDialog } from '@/platform/browserDialog/browserDialog';
import type { BiometricPrompt } from './types';

const backdropStyle = 'justify-content:center;padding:24px';

const boxStyle =
  'max-width:300px;padding:24px 16px 8px;border-radius:16px;background:#fff;color:#000;' +
  'font:400 15px/1.4 system-ui;text-align:center';

const buttonStyle =
  'display:block;width:100%;padding:14px;border:0;border-top:1px solid #ddd;background:none;' +
  'color:#007aff;font:400 17px system-ui;cursor:pointer';

/** A browser's stand-in for the phone's question: whoever sits before it says how the check went. */
export function askForBiometry({ title, description, cancel }: BiometricPrompt): Promise<void> {
  return new Promise((resolve, reject) => {
    const answer = (finish: () => void) => () => {
      close();
      finish();
    };
    const refuse = answer(() => reject(new Error('Biometric check cancelled')));

    const box = element('div', boxStyle);
    box.append(element('strong', '', title), element('p', '', description));
    for (const [label, press] of [
      ['Recognised', answer(resolve)],
      ['Not recognised', answer(() => reject(new Error('Biometric check failed')))],
      [cancel, refuse],
    ] as const) {
      const button = element('button', buttonStyle, label);
      button.onclick = press;
      box.append(button);
    }

    const close = openDialog({
      role: 'alertdialog',
      label: title,
      style: backdropStyle,
      content: [box],
      onBack: refuse,
      onClosed: refuse,
    });
  });
}
