export interface QueuedModal {
  isOpen: boolean;
  /** To be called once the closed window has slid away. */
  onGone: () => void;
}

/** Whether a modal window may open already. Only an iPhone has it wait. */
export function useModalQueue(isVisible: boolean): QueuedModal {
  return { isOpen: isVisible, onGone() {} };
}
