/*
 * Lets the member choose one reason and ask for the order to be canceled. A form hook keeps the
 * choice and whether it was sent, and the sheet step and the QA screen draw the same list and
 * button from it. Each screen calls the hook itself, so a choice made in one is unknown to the
 * other. Sending only dispatches CANCEL_ORDER.COMPLETED; the saga posts the request and shows the
 * next step.
 */
import { use, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getOrderDetails } from '@/app/member/profile/selectors';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { i18nService } from '@/core/i18n/i18nService';
import { OrderSheetContext } from '@/orders/details/sheets/orderSheetContext';
import { QAScreen } from '@/orders/details/sheets/QAScreen';
import { SelectableProblem } from '@/orders/details/sheets/SelectableProblem';
import { BlueButton } from '@/orders/details/sheets/stepButtons';
import { ScreenWrapper, StepTitle } from '@/orders/details/sheets/stepParts';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';
import { usePressAfterRender } from '@/ui/touch/usePressAfterRender';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { CANCEL_ORDER } from './actions';
import { type CancelReason, CancelReasons } from './cancelReasons';

const { main } = structuredScreens;
const ids = testIDs.cancelOrder;

/**
 * The options are drawn in this order. Each reason is also the React key and the last part of its
 * translation key, so rewording a sentence means changing the translations with it.
 */
const options = [
  { reason: CancelReasons.notReady, testId: ids.notReady },
  { reason: CancelReasons.notModify, testId: ids.notModify },
  { reason: CancelReasons.accidentalOrder, testId: ids.accidentalOrder },
  { reason: CancelReasons.leaving, testId: ids.leaving },
  { reason: CancelReasons.notAware, testId: ids.notAware },
  { reason: CancelReasons.tooExpensive, testId: ids.tooExpensive },
  { reason: CancelReasons.other, testId: ids.otherReason },
];

const Step = styled(ScreenWrapper)`
  padding-bottom: 0;
`;

const Footer = styled.View`
  padding: ${Spacing.Two}px ${Spacing.Four}px ${Spacing.Four}px;
`;

function useReasonForm() {
  const dispatch = useDispatch();
  const { setShowLoadingIndicator } = use(OrderSheetContext);
  const order = useSelector(getOrderDetails);
  const [selected, setSelected] = useState<CancelReason>();
  const [isSent, setIsSent] = useState(false);

  // Waits for pending state to be rendered, so the callback sees a reason pressed just before the
  // button. If "Other" follows an earlier choice at once, "Other" is sent and not the choice that
  // was last drawn.
  const send = usePressAfterRender(() => {
    // Without a reason or a loaded order nothing is sent, and the form stays usable because isSent
    // is not set yet.
    if (!selected || !order) return;
    // Nothing in the form sets this back, so one mounted form sends one request. A sheet opened
    // later starts with a new form.
    setIsSent(true);
    setShowLoadingIndicator(true);
    dispatch(CANCEL_ORDER.COMPLETED({ orderNumber: order.orderNumber, reason: selected }));
  });

  return { selected, setSelected, isSent, send };
}

interface FormProps {
  form: ReturnType<typeof useReasonForm>;
}

function Reasons({ form: { selected, setSelected } }: FormProps) {
  const { t } = i18nService.useTranslation();
  const question = t('cancelOrder.selectReason.letUsKnowWhy');
  return (
    <>
      <StepTitle {...accessibilityProdOrQA({ testId: ids.mainText })}>{question}</StepTitle>
      <View role="radiogroup" aria-label={question}>
        {options.map(({ reason, testId }) => (
          <SelectableProblem
            key={reason}
            title={t(`cancelOrder.selectReason.cancelReason.${reason}`)}
            isSelected={reason === selected}
            onPress={() => setSelected(reason)}
            {...accessibilityProdOrQA({ testId })}
          />
        ))}
      </View>
    </>
  );
}

/**
 * The button is off until a reason is chosen and again after sending, which keeps a second try
 * during a slow request from sending another.
 */
function RequestButton({ form: { selected, isSent, send } }: FormProps) {
  const { t } = i18nService.useTranslation();
  return (
    <BlueButton
      title={t('cancelOrder.selectReason.requestCancelation')}
      disabled={!selected || isSent}
      onPress={withSingleTap(send)}
      {...accessibilityProdOrQA({ testId: ids.selectReasonButton })}
    />
  );
}

export function SelectReason() {
  const { navigate } = useNavigation();
  const form = useReasonForm();

  // In an automation build the QA screen opens once this step has mounted. The step remains
  // beneath it with a form of its own.
  useEffect(() => {
    if (isSwitchOn('QA_AUTOMATION_BUILD')) navigate(main.tabs.qaAutomation.selectReason);
  }, [navigate]);

  return (
    <Step
      footer={
        <Footer>
          <RequestButton form={form} />
        </Footer>
      }
    >
      <Reasons form={form} />
    </Step>
  );
}

/**
 * Closing goes to the order itself and not one step back, since a single step would uncover the
 * sheet that opened this screen.
 */
export function QASelectReason() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const form = useReasonForm();
  return (
    <QAScreen
      title={t('cancelOrder.cancelOrderRequest')}
      onClose={() => navigate(main.orderDetails.main)}
    >
      <Reasons form={form} />
      <RequestButton form={form} />
    </QAScreen>
  );
}
