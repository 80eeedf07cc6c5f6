import { type ReactNode, useMemo, useRef, useState } from 'react';
import { useReloadOrder } from '@/orders/details/useReloadOrder';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import type { BottomSheetHandle } from '@/ui/overlays/BottomSheetContainer';
import { StepSheet } from '@/ui/sheets/StepSheet';
import { OrderSheetContext, type OrderSheetControls } from './orderSheetContext';
import { SheetHeader } from './SheetHeader';

interface OrderSheetProps {
  title: string;
  /** The part of the window's height, from 0 to 1, that the sheet takes at most. */
  maxShare: number;
  /** A stack with `sheetStepOptions`, whose screens each draw a `ScreenWrapper`. */
  children: ReactNode;
}

/** A screen over the order, in which the member opens a case about it step by step. */
export function OrderSheet({ title, maxShare, children }: OrderSheetProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  const isOrderChanged = useRef(false);
  const [isLoading, setShowLoadingIndicator] = useState(false);
  const reloadOrder = useReloadOrder();

  const closeBottomSheet = useLatestHandler(() => {
    sheet.current?.dismiss();
    if (isOrderChanged.current) reloadOrder();
    isOrderChanged.current = false;
  });

  const controls = useMemo<OrderSheetControls>(
    () => ({
      closeBottomSheet,
      setShowLoadingIndicator,
      setIsCaseAccepted: (isAccepted) => {
        isOrderChanged.current = isAccepted;
      },
    }),
    [],
  );

  return (
    <StepSheet
      ref={sheet}
      maxShare={maxShare}
      isLoading={isLoading}
      header={<SheetHeader title={title} onClose={closeBottomSheet} />}
    >
      <OrderSheetContext value={controls}>{children}</OrderSheetContext>
    </StepSheet>
  );
}
