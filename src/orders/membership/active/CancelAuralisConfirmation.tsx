/*
 * Asks the member to confirm the end of the membership, in a modal dialog whose visibility the
 * parent owns. The close icon and the keep button only report `onClose`; the cancel button reports
 * it too, and then dispatches the trigger with the market. The dialog shows neither the progress
 * nor the failure of the request, as it has been told to close by then.
 */
import { useDispatch } from 'react-redux';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { AnswerRow, PrimaryAnswer, SecondaryAnswer } from '@/orders/answerParts';
import { CANCEL_AURALIS } from '@/orders/membership/actions';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { DialogCard, DialogModal } from '@/ui/sheets/DialogModal';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Spacing } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const CloseButton = styled(IconButton)`
  align-self: flex-end;
`;

const Title = styled(Text).attrs({ role: 'heading', size: 'preLarge' })`
  text-align: center;
`;

const Consequence = styled(SmallBodyText).attrs({ weight: 'regular' })`
  margin: ${Spacing.Eight}px 5%;
  text-align: center;
`;

const ids = testIDs.cancelAuralisConfirmation;

interface CancelAuralisConfirmationProps {
  /**
   * Controlled by the parent: after `onClose`, the dialog stays open until the parent sets this to
   * false.
   */
  isShow: boolean;
  /**
   * Required, so the parent must hold the dialog back until it knows the market.
   */
  market: string;
  onClose: () => void;
}

export function CancelAuralisConfirmation({
  isShow,
  market,
  onClose,
}: CancelAuralisConfirmationProps) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();

  // Closing comes first and doesn't depend on the outcome, so the dialog never waits for the
  // request.
  const cancelMembership = () => {
    onClose();
    dispatch(CANCEL_AURALIS.TRIGGER({ market }));
  };

  // Both answers are wrapped in `withSingleTap`. Without a guard, a second quick tap on the cancel
  // button could dispatch a second trigger.
  return (
    <DialogModal visible={isShow}>
      <DialogCard {...unspokenTestProps(ids.cancelAuralisConfirmationModal)}>
        <CloseButton
          accessibilityLabel={t('auralis.auralisUser.returnToAuralis')}
          onPress={onClose}
        >
          <Icon name="Close" />
        </CloseButton>
        <Title {...unspokenTestProps(ids.cancelAuralisConfirmationTitle)}>
          {t('auralis.auralisUser.areYouSure')}
        </Title>
        <Consequence {...unspokenTestProps(ids.cancelAuralisConfirmationDescription)}>
          {t('auralis.auralisUser.cancellingWillStop')}
        </Consequence>
        <AnswerRow>
          <SecondaryAnswer
            title={t('auralis.auralisUser.keepAuralis')}
            onPress={withSingleTap(onClose)}
            {...unspokenTestProps(ids.cancelAuralisConfirmationKeep)}
          />
          <PrimaryAnswer
            title={t('auralis.auralisUser.cancelAuralis')}
            onPress={withSingleTap(cancelMembership)}
            {...unspokenTestProps(ids.cancelAuralisConfirmationCancel)}
          />
        </AnswerRow>
      </DialogCard>
    </DialogModal>
  );
}
