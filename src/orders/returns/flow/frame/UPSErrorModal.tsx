/*
 * Asks the member how to go on when no shipping label could be provided. Both answers first hide
 * the dialog through the caller's `setIsShown`; then the secondary one leaves the whole flow, and
 * the primary one runs the caller's `onContinue`. The dialog keeps no state of its own, so the
 * caller decides when it opens.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { AnswerRow, PrimaryAnswer, SecondaryAnswer } from '@/orders/answerParts';
import { AlertIcon } from '@/ui/forms/dialogParts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';
import { type ModalProps, ReturnDialog } from './ReturnDialog';
import { useLeaveFlow } from './useLeaveFlow';

const Mark = styled.View`
  align-items: center;
  margin: ${Spacing.Two}px 0;
`;

const ids = testIDs.initiateReturn;

/** The carrier gave no label: the member ships the return without one, or cancels it for now. */
export function UPSErrorModal({
  isShown,
  setIsShown,
  onContinue,
}: ModalProps & { onContinue: () => void }) {
  const { t } = i18nService.useTranslation();
  const leaveFlow = useLeaveFlow();

  // Builds the press handler for an answer. Hiding comes first because the flag belongs to the
  // caller, whose screen stays mounted beneath the next step: left true, the dialog would still be
  // open on coming back.
  const closeAnd = (goOn: () => void) => () => {
    setIsShown(false);
    goOn();
  };

  return (
    <ReturnDialog
      isShown={isShown}
      mark={
        <Mark>
          <AlertIcon />
        </Mark>
      }
      title={t('initiateReturn.upsError.uhOh')}
      bodyText={t('initiateReturn.upsError.unableProvideLabel')}
    >
      <AnswerRow>
        <SecondaryAnswer
          title={t('initiateReturn.upsError.cancelReturn')}
          onPress={closeAnd(leaveFlow)}
          {...unspokenTestProps(ids.modalCancelBtn)}
        />
        <PrimaryAnswer
          title={t('common.continue')}
          onPress={closeAnd(onContinue)}
          {...unspokenTestProps(ids.modalKeepWorkingBtn)}
        />
      </AnswerRow>
    </ReturnDialog>
  );
}
