export interface QueuedModal {
  isOpen: boolean;
  /** To be called once the closed window has slid away. */
  onGone: () => void;
}

/** Tells whether a modal window may open now. Only on an iPhone does it have to wait for another one to close. */
export function useModalQueue(isVisible: boolean): QueuedModal {
  return { isOpen: isVisible, onGone() {} };
}
