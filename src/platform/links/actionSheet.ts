import { element, openDialog } from '@/platform/browserDialog/browserDialog';

const backdropStyle = 'justify-content:flex-end;padding:8px';

const groupStyle =
  'display:grid;gap:1px;width:100%;max-width:420px;margin-top:8px;border-radius:12px;overflow:hidden;background:#ddd';

const optionStyle =
  'padding:16px;border:0;outline-offset:-4px;background:#fff;color:#007aff;font:400 20px system-ui;cursor:pointer';

/** A browser's replacement for the iOS action sheet. */
export function askWithSheet<Option extends string>(
  options: readonly Option[],
): Promise<Option | undefined> {
  return new Promise((resolve) => {
    const choose = (option: Option | undefined) => {
      close();
      resolve(option);
    };
    const cancel = () => choose(options.at(-1));

    // The last option cancels, and stands apart.
    const groups = [options.slice(0, -1), options.slice(-1)].map((groupOptions) => {
      const group = element('div', groupStyle);
      for (const option of groupOptions) {
        const button = element('button', optionStyle, option);
        button.onclick = () => choose(option);
        group.append(button);
      }
      return group;
    });

    const close = openDialog({
      role: 'dialog',
      style: backdropStyle,
      content: groups,
      onBack: cancel,
      onPressOutside: cancel,
      onClosed: cancel,
    });
  });
}
