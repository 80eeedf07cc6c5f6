export type MessageType = 'red' | 'green';
export type MessagePosition = 'top' | 'bottom';

interface MessageTarget {
  show(
    text: string,
    animated: boolean | undefined,
    position: MessagePosition | undefined,
    type: MessageType,
  ): void;
}

/** Raises the one global banner from code that knows no screen; until the banner is mounted, calls are dropped. */
export const Message = {
  /** The banner puts itself here when it is made. */
  myComponentInstance: undefined as MessageTarget | undefined,

  // Both name `Message` and not `this`, so that workers can hand them on as plain functions.
  showAlert(text: string, animated?: boolean, position?: MessagePosition): void {
    Message.myComponentInstance?.show(text, animated, position, 'red');
  },

  showInfo(text: string, animated?: boolean, position?: MessagePosition): void {
    Message.myComponentInstance?.show(text, animated, position, 'green');
  },
};
