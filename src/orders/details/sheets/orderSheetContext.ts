import { createContext, use, useEffect } from 'react';

const COVER_MS = 400;

export interface OrderSheetControls {
  /** Closes the sheet. Neither the back button nor a tap outside does. */
  closeBottomSheet: () => void;
  /** Covers the sheet, including its close button, during a request. */
  setShowLoadingIndicator: (isShown: boolean) => void;
  /**
   * If true, closing the sheet reloads the order. Also set after a failure: the order may have changed, or the back end
   * may have processed the request and only the response was lost.
   */
  setIsCaseSent: (isSent: boolean) => void;
}

/** The default is for steps that a QA build shows as full screens: they have no sheet to control. */
export const OrderSheetContext = createContext<OrderSheetControls>({
  closeBottomSheet: () => {},
  setShowLoadingIndicator: () => {},
  setIsCaseSent: () => {},
});

/**
 * For the step that follows a request. The loading indicator covers the sheet until the step has faded in and the sheet
 * has its new height.
 */
export function useCaseOutcome({ isSent }: { isSent: boolean }): void {
  const { setIsCaseSent, setShowLoadingIndicator } = use(OrderSheetContext);
  useEffect(() => {
    setIsCaseSent(isSent);
    const timer = setTimeout(() => setShowLoadingIndicator(false), COVER_MS);
    return () => clearTimeout(timer);
  }, [isSent, setIsCaseSent, setShowLoadingIndicator]);
}
