interface DialogOptions {
  role: 'dialog' | 'alertdialog';
  label?: string;
  /** Of the dimmed area around the content: where in the window that stands. */
  style: string;
  content: HTMLElement[];
  /** Escape, or the browser's Back button. */
  onBack: () => void;
  onPressOutside: () => void;
  /** A browser may close it all the same, at a phone's back gesture for example. */
  onClosed: () => void;
}

const backdropStyle =
  'position:fixed;inset:0;box-sizing:border-box;width:auto;height:auto;max-width:none;max-height:none;margin:0;' +
  'border:0;display:flex;flex-direction:column;align-items:center;outline:0;background:rgba(0,0,0,0.4);';

export function element<Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  style: string,
  text = '',
): HTMLElementTagNameMap[Name] {
  const made = document.createElement(name);
  made.style.cssText = style;
  made.textContent = text;
  return made;
}

/** For what stands for a phone's own dialogs: lies over all windows of the app. Returns what closes it. */
export function openDialog(options: DialogOptions): () => void {
  const { role, label, style, content, onBack, onPressOutside, onClosed } = options;
  const dialog = element('dialog', backdropStyle + style);
  dialog.setAttribute('role', role);
  dialog.setAttribute('aria-modal', 'true');
  if (label) dialog.setAttribute('aria-label', label);
  // A press on its texts leaves the focus, and with it the keys, inside.
  dialog.tabIndex = -1;
  dialog.append(...content);

  // The browser itself would close it as Escape goes down. The window beneath would then answer to its coming up.
  dialog.onkeydown = (event) => {
    if (event.key === 'Escape') event.preventDefault();
  };
  dialog.onkeyup = (event) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    onBack();
  };
  dialog.onclick = ({ target }) => {
    if (target === dialog) onPressOutside();
  };
  dialog.onclose = () => {
    dialog.remove();
    onClosed();
  };

  document.body.append(dialog);
  dialog.showModal();
  return () => {
    dialog.onclose = null;
    // This gives the focus back to where it was.
    dialog.close();
    dialog.remove();
  };
}
