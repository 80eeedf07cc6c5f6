import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';
import { FadingButton } from '@/ui/touch/FadingButton';
import { BlueText } from './frameParts';
import { type ModalProps, ReturnDialog } from './ReturnDialog';
import { useLeaveFlow } from './useLeaveFlow';

const CloseButton = styled(IconButton)`
  align-self: flex-start;
`;

const KeepWorkingButton = styled(FadingButton)`
  align-items: center;
  margin-top: ${Spacing.Two}px;
  padding: ${Spacing.Three}px 0;
`;

const ids = testIDs.initiateReturn;

export function CancelModal({ isShown, setIsShown }: ModalProps) {
  const { t } = i18nService.useTranslation();
  const leaveFlow = useLeaveFlow();
  const close = () => setIsShown(false);

  const cancelReturn = () => {
    close();
    leaveFlow();
  };

  return (
    <ReturnDialog
      isShown={isShown}
      onClose={close}
      mark={
        <CloseButton
          accessibilityLabel={t('initiateReturn.cancel.accessibility')}
          onPress={close}
          {...unspokenTestProps(testIDs.authBaseModal.modalBackButton)}
        >
          <Icon name="Close" />
        </CloseButton>
      }
      title={t('initiateReturn.cancel.cancelReturn')}
      bodyText={t('initiateReturn.cancel.areYouSure')}
    >
      <GenericButton
        title={t('initiateReturn.cancel.yesCancel')}
        onPress={cancelReturn}
        {...unspokenTestProps(ids.modalCancelBtn)}
      />
      <KeepWorkingButton onPress={close} {...unspokenTestProps(ids.modalKeepWorkingBtn)}>
        <BlueText>{t('initiateReturn.cancel.keepWorking')}</BlueText>
      </KeepWorkingButton>
    </ReturnDialog>
  );
}
