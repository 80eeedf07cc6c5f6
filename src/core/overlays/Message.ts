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

/** Shows the app's one banner, also from code outside React. Until the banner is mounted, calls are dropped. */
export const Message = {
  /** Set by the banner when it mounts. */
  myComponentInstance: undefined as MessageTarget | undefined,

  // Both methods use `Message` instead of `this`, so that sagas can pass them on as plain functions.
  showAlert(text: string, animated?: boolean, position?: MessagePosition): void {
    Message.myComponentInstance?.show(text, animated, position, 'red');
  },

  showInfo(text: string, animated?: boolean, position?: MessagePosition): void {
    Message.myComponentInstance?.show(text, animated, position, 'green');
  },
};
