import { createContext, use, useEffect } from 'react';

const COVER_MS = 400;

export interface OrderSheetControls {
  /** The only way out of the sheet. */
  closeBottomSheet: () => void;
  /** Covers the sheet, its close button too, while a request is on its way. */
  setShowLoadingIndicator: (isShown: boolean) => void;
  /** The back end has taken the case, so that closing loads the order again. */
  setIsCaseAccepted: (isAccepted: boolean) => void;
}

/** A step that is shown as a whole screen has no sheet to control. */
export const OrderSheetContext = createContext<OrderSheetControls>({
  closeBottomSheet: () => {},
  setShowLoadingIndicator: () => {},
  setIsCaseAccepted: () => {},
});

/** For the step that follows a request. The cover stays until the step has faded in and the sheet has its height. */
export function useCaseOutcome({ isAccepted }: { isAccepted: boolean }): void {
  const { setIsCaseAccepted, setShowLoadingIndicator } = use(OrderSheetContext);
  useEffect(() => {
    setIsCaseAccepted(isAccepted);
    const timer = setTimeout(() => setShowLoadingIndicator(false), COVER_MS);
    return () => clearTimeout(timer);
  }, [isAccepted, setIsCaseAccepted, setShowLoadingIndicator]);
}
