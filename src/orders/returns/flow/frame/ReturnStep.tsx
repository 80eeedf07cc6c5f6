import { type ReactNode, useState } from 'react';
import { useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { getIsInitiateReturnLoading, getIsLabelOffered } from '@/orders/returns/flow/selectors';
import { CancelModal } from './CancelModal';
import { ScreenHeader } from './ScreenHeader';
import { ScreenWrapper } from './ScreenWrapper';
import { StepBar } from './StepBar';

const WITH_LABEL = ['selectItem', 'selectReason', 'selectMethod', 'returnSummary'] as const;
const WITHOUT_LABEL = WITH_LABEL.filter((step) => step !== 'selectMethod');

type Step = (typeof WITH_LABEL)[number];

interface ReturnStepProps {
  step: Step;
  children: ReactNode;
  footer?: ReactNode;
  /** Called when the confirmation dialog for cancelling the return opens, and when it closes. */
  onCancelQuestion?: (isOpen: boolean) => void;
}

/** The frame of every numbered step: its title, the buttons to go back and to cancel, and the progress bar. */
export function ReturnStep({ step, children, footer, onCancelQuestion }: ReturnStepProps) {
  const { t } = i18nService.useTranslation();
  const [isCancelShown, setIsCancelShown] = useState(false);
  const isLoading = useSelector(getIsInitiateReturnLoading);
  const steps: readonly Step[] = useSelector(getIsLabelOffered) ? WITH_LABEL : WITHOUT_LABEL;
  const number = steps.indexOf(step) + 1;

  const showCancel = (isShown: boolean) => {
    setIsCancelShown(isShown);
    onCancelQuestion?.(isShown);
  };

  return (
    <ScreenWrapper footer={footer}>
      <CancelModal isShown={isCancelShown} setIsShown={showCancel} />
      <ScreenHeader
        title={t(`initiateReturn.${step}.header`, { number })}
        onCancelPress={() => showCancel(true)}
      />
      {/* The bar's last part is filled on the `CreatedReturn` screen. */}
      {!isLoading && <StepBar done={number} rest={steps.length + 1 - number} />}
      {children}
    </ScreenWrapper>
  );
}
