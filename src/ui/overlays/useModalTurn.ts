export interface ModalTurn {
  isOpen: boolean;
  /** To be called once the closed window has slid away. */
  onGone: () => void;
}

/** Whether a modal window may open already. Only an iPhone has it wait. */
export function useModalTurn(isVisible: boolean): ModalTurn {
  return { isOpen: isVisible, onGone() {} };
}
