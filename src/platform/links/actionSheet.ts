/** Above the modal windows of the app, which stand at 9999. */
const backdropStyle =
  'position:fixed;inset:0;z-index:10000;display:flex;flex-direction:column;justify-content:flex-end;' +
  'align-items:center;padding:8px;background:rgba(0,0,0,0.4)';

const groupStyle =
  'display:grid;gap:1px;width:100%;max-width:420px;margin-top:8px;border-radius:12px;overflow:hidden;background:#ddd';

const optionStyle =
  'padding:16px;border:0;outline-offset:-4px;background:#fff;color:#007aff;font:400 20px system-ui;cursor:pointer';

/** A browser's stand-in for the iPhone's sheet of actions. */
export function askWithSheet<Option extends string>(
  options: readonly Option[],
): Promise<Option | undefined> {
  return new Promise((resolve) => {
    const backdrop = document.createElement('div');
    backdrop.style.cssText = backdropStyle;
    backdrop.role = 'dialog';
    backdrop.ariaModal = 'true';

    const finish = (option: Option | undefined) => {
      document.removeEventListener('keydown', cancelWithEscape);
      backdrop.remove();
      resolve(option);
    };
    const cancelWithEscape = ({ key }: KeyboardEvent) => {
      if (key === 'Escape') finish(options.at(-1));
    };

    // The last option cancels, and stands apart.
    for (const groupOptions of [options.slice(0, -1), options.slice(-1)]) {
      const group = document.createElement('div');
      group.style.cssText = groupStyle;
      for (const option of groupOptions) {
        const button = document.createElement('button');
        button.style.cssText = optionStyle;
        button.textContent = option;
        button.onclick = () => finish(option);
        group.append(button);
      }
      backdrop.append(group);
    }
    backdrop.onclick = ({ target }) => {
      if (target === backdrop) finish(options.at(-1));
    };
    document.addEventListener('keydown', cancelWithEscape);
    document.body.append(backdrop);
    backdrop.querySelector('button')?.focus();
  });
}
