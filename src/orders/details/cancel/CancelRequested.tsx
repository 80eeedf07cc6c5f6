/*
 * Confirms an accepted cancel request, with one body shared by two screens. In the sheet, the step
 * records the outcome and its button closes the sheet. When QA_AUTOMATION_BUILD is on, the step
 * also opens a separate QA screen and hands it the sheet's close function, so that leaving the QA
 * screen takes the sheet away too.
 */
import { use, useEffect } from 'react';
import styled from 'styled-components/native';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { i18nService } from '@/core/i18n/i18nService';
import { OrderSheetContext, useCaseOutcome } from '@/orders/details/sheets/orderSheetContext';
import { QAScreen } from '@/orders/details/sheets/QAScreen';
import { SmallButton } from '@/orders/details/sheets/stepButtons';
import { RegularText, ScreenWrapper, StepTitle } from '@/orders/details/sheets/stepParts';
import { Icon } from '@/ui/icons/Icon';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

/**
 * Merges this route into the shared parameter interface, which lets the compiler check `onClose`
 * both where the screen is opened and where it reads its route.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    /** Closes the sheet beneath. */
    'QA Cancel Requested': { onClose: () => void };
  }
}

const { qaAutomation } = structuredScreens.main.tabs;
const ids = testIDs.cancelOrder;

const TitleRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: ${Spacing.Two}px;
  margin-bottom: ${Spacing.Four}px;
`;

/**
 * Shrinking lets a long title wrap beside the icon instead of running out of the row. The margin
 * is dropped because TitleRow already sets the space below.
 */
const Title = styled(StepTitle)`
  flex-shrink: 1;
  margin-bottom: 0;
`;

function Confirmation({ onDone }: { onDone: () => void }) {
  const { t } = i18nService.useTranslation();
  return (
    <>
      <TitleRow {...accessibilityProdOrQA({ testId: ids.infoText })}>
        <Icon name="InProcess" size={24} color={colors.lightGrey} aria-hidden />
        <Title>{t('cancelOrder.cancelRequested.cancelationRequested')}</Title>
      </TitleRow>
      <RegularText {...accessibilityProdOrQA({ testId: ids.errorMessage })}>
        {t('cancelOrder.cancelRequested.weDoOurBest')}
      </RegularText>
      <SmallButton
        title={t('common.done')}
        onPress={onDone}
        {...accessibilityProdOrQA({ testId: ids.doneButton })}
      />
    </>
  );
}

export function CancelRequested() {
  const { navigate } = useNavigation();
  const { closeBottomSheet } = use(OrderSheetContext);
  // The outcome is recorded by showing this step, not by pressing the button, so it also holds
  // when the member leaves in another way.
  useCaseOutcome({ isSent: true });

  // Navigation has to wait for an effect, as it must not happen during rendering. The step stays
  // mounted beneath the QA screen, and a changed closeBottomSheet would navigate again with the
  // new function.
  useEffect(() => {
    if (isSwitchOn('QA_AUTOMATION_BUILD')) {
      navigate(qaAutomation.cancelRequested, { onClose: closeBottomSheet });
    }
  }, [navigate, closeBottomSheet]);

  return (
    <ScreenWrapper>
      <Confirmation onDone={closeBottomSheet} />
    </ScreenWrapper>
  );
}

export function QACancelRequested({ route }: ScreenProps<'QA Cancel Requested'>) {
  const { t } = i18nService.useTranslation();
  const closeScreen = useCloseScreen();

  // Both the close control and the Done button come here. Without the first call the sheet would
  // still be open once this screen is gone.
  const close = () => {
    route.params.onClose();
    closeScreen();
  };

  return (
    <QAScreen title={t('cancelOrder.cancelOrderRequest')} top={100} onClose={close}>
      <Confirmation onDone={close} />
    </QAScreen>
  );
}
