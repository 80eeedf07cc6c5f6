/** Whether a modal window that is to be open may be. Only an iPhone has it wait. */
export function useModalTurn(isVisible: boolean): boolean {
  return isVisible;
}
