import type { BiometricPrompt } from './types';

const backdropStyle =
  'position:fixed;inset:0;z-index:1000;display:flex;align-items:center;justify-content:center;' +
  'padding:24px;background:rgba(0,0,0,0.4)';

const boxStyle =
  'max-width:300px;padding:24px 16px 8px;border-radius:16px;background:#fff;color:#000;' +
  'font:400 15px/1.4 system-ui;text-align:center';

const buttonStyle =
  'display:block;width:100%;padding:14px;border:0;border-top:1px solid #ddd;background:none;' +
  'color:#007aff;font:400 17px system-ui;cursor:pointer';

/** A browser's stand-in for the phone's question: whoever sits before it says how the check went. */
export function askForBiometry({ title, description, cancel }: BiometricPrompt): Promise<void> {
  return new Promise((resolve, reject) => {
    const backdrop = document.createElement('div');
    backdrop.style.cssText = backdropStyle;
    const box = document.createElement('div');
    box.style.cssText = boxStyle;
    box.setAttribute('role', 'alertdialog');
    box.setAttribute('aria-modal', 'true');
    box.setAttribute('aria-label', title);
    const heading = document.createElement('strong');
    heading.textContent = title;
    const text = document.createElement('p');
    text.textContent = description;
    box.append(heading, text);

    const answers: [label: string, finish: () => void][] = [
      ['Recognised', resolve],
      ['Not recognised', () => reject(new Error('Biometric check failed'))],
      [cancel, () => reject(new Error('Biometric check cancelled'))],
    ];
    for (const [label, finish] of answers) {
      const button = document.createElement('button');
      button.style.cssText = buttonStyle;
      button.textContent = label;
      button.onclick = () => {
        backdrop.remove();
        finish();
      };
      box.append(button);
    }
    backdrop.append(box);
    document.body.append(backdrop);
    box.querySelector('button')?.focus();
  });
}
