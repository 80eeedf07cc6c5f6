import { createContext, use, useEffect } from 'react';

const COVER_MS = 400;

export interface OrderSheetControls {
  /** The only way out of the sheet. */
  closeBottomSheet: () => void;
  /** Covers the sheet, its close button too, while a request is on its way. */
  setShowLoadingIndicator: (isShown: boolean) => void;
  /** Closing then loads the order again, also after a failure: the order may have moved on, or only the answer was lost. */
  setIsCaseSent: (isSent: boolean) => void;
}

/** A step that is shown as a whole screen has no sheet to control. */
export const OrderSheetContext = createContext<OrderSheetControls>({
  closeBottomSheet: () => {},
  setShowLoadingIndicator: () => {},
  setIsCaseSent: () => {},
});

/** For the step that follows a request. The cover stays until the step has faded in and the sheet has its height. */
export function useCaseOutcome({ isSent }: { isSent: boolean }): void {
  const { setIsCaseSent, setShowLoadingIndicator } = use(OrderSheetContext);
  useEffect(() => {
    setIsCaseSent(isSent);
    const timer = setTimeout(() => setShowLoadingIndicator(false), COVER_MS);
    return () => clearTimeout(timer);
  }, [isSent, setIsCaseSent, setShowLoadingIndicator]);
}
