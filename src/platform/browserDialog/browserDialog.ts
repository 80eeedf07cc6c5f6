interface DialogOptions {
  role: 'dialog' | 'alertdialog';
  label?: string;
  /** CSS of the dimmed area around the content. It says where in the window the content stands. */
  style: string;
  content: HTMLElement[];
  /** Escape, or the browser's Back button. */
  onBack: () => void;
  onPressOutside: () => void;
  /** Called when the browser closes the dialog by itself, at a phone's back gesture for example. */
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

/** Opens a stand-in for a phone's own dialog, above all windows of the app. Returns the function that closes it. */
export function openDialog(options: DialogOptions): () => void {
  const { role, label, style, content, onBack, onPressOutside, onClosed } = options;
  const dialog = element('dialog', backdropStyle + style);
  dialog.setAttribute('role', role);
  dialog.setAttribute('aria-modal', 'true');
  if (label) dialog.setAttribute('aria-label', label);
  // Makes the dialog focusable: a press on its texts then keeps the focus, and so the key events, inside.
  dialog.tabIndex = -1;
  dialog.append(...content);

  // The browser would close the dialog on Escape's keydown, and the window beneath would then react to the keyup.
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
