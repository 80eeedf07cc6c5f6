/*
 * Frames the steps of a case about an order and gives them, through a context, the controls to
 * close the sheet, cover it while loading and mark the case as sent. Whether the order is reloaded
 * is decided when the sheet closes, by that mark.
 */
import { type ReactNode, useEffect, useMemo, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useReloadOrder } from '@/orders/details/useReloadOrder';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import type { BottomSheetHandle } from '@/ui/overlays/BottomSheetContainer';
import { StepSheet } from '@/ui/sheets/StepSheet';
import { ORDER_SHEET } from './actions';
import { OrderSheetContext, type OrderSheetControls } from './orderSheetContext';
import { SheetHeader } from './SheetHeader';

const MAX_SHARE = 0.9;

interface OrderSheetProps {
  title: string;
  /** A stack with `sheetStepOptions`, whose screens each render a `ScreenWrapper`. */
  children: ReactNode;
}

/** A screen over the order, in which the member opens a case about it step by step. */
export function OrderSheet({ title, children }: OrderSheetProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  const isCaseSent = useRef(false);
  const [isLoading, setShowLoadingIndicator] = useState(false);
  const reloadOrder = useReloadOrder();
  const dispatch = useDispatch();

  useEffect(
    () => () => {
      // `fileCase` waits for this action, so that an answer arriving after the sheet is gone
      // doesn't open a step.
      dispatch(ORDER_SHEET.REMOVED());
    },
    [dispatch],
  );

  // The mark is cleared after use, so closing twice reloads once.
  const closeBottomSheet = useLatestHandler(() => {
    sheet.current?.dismiss();
    if (isCaseSent.current) reloadOrder();
    isCaseSent.current = false;
  });

  // Built once: new setters would make the effect in `useCaseOutcome` run again and restart its
  // timer.
  const controls = useMemo<OrderSheetControls>(
    () => ({
      closeBottomSheet,
      setShowLoadingIndicator,
      setIsCaseSent: (isSent) => {
        isCaseSent.current = isSent;
      },
    }),
    [],
  );

  return (
    <StepSheet
      ref={sheet}
      maxShare={MAX_SHARE}
      isLoading={isLoading}
      header={<SheetHeader title={title} onClose={closeBottomSheet} />}
    >
      <OrderSheetContext value={controls}>{children}</OrderSheetContext>
    </StepSheet>
  );
}
