/*
 * Asks for confirmation before a synced entry is deleted. It keeps no state: the parent controls
 * visible, and each button reports through the two callbacks.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { IconButton } from '@/ui/buttons/IconButton';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { CloseIcon } from '@/ui/headers/CloseIcon';
import { DialogCard, DialogModal } from '@/ui/sheets/DialogModal';
import { Text } from '@/ui/text/Text';
import { TextH2 } from '@/ui/text/textVariants';
import { screenWidth } from '@/ui/theme/screenMetrics';
import { margins, spacers } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/**
 * Leaves the screen margin on both sides; max-width keeps the card inside a narrower container.
 */
const Card = styled(DialogCard)`
  row-gap: ${spacers.small}px;
  width: ${screenWidth - 2 * margins.screen}px;
  max-width: 100%;
`;

const CloseButton = styled(IconButton)`
  align-self: flex-end;
`;

const Title = styled(TextH2).attrs({ role: 'heading' })`
  text-align: center;
`;

const Explanation = styled(Text).attrs({ weight: 'regular' })`
  margin-bottom: ${spacers.medium}px;
  text-align: center;
`;

const CancelButton = styled(OutlinedButton)`
  min-height: 40px;
`;

interface DeleteSyncedEntryDialogProps {
  visible: boolean;
  /**
   * Called on confirmation only, just before onClose.
   */
  onDelete: () => void;
  /**
   * Called on every way out, confirmation included. The parent has to set visible to false here,
   * or the dialog stays open.
   */
  onClose: () => void;
}

export function DeleteSyncedEntryDialog({
  visible,
  onDelete,
  onClose,
}: DeleteSyncedEntryDialogProps) {
  const { t } = i18nService.useTranslation();
  // Starts the deletion and closes without waiting for its outcome, so a failure has to be shown
  // elsewhere. The single-tap wrapper on the button keeps a quick second tap from deleting twice.
  const confirm = () => {
    onDelete();
    onClose();
  };
  return (
    <DialogModal visible={visible} onClose={onClose}>
      <Card>
        <CloseButton accessibilityLabel={t('common.close')} onPress={onClose}>
          <CloseIcon />
        </CloseButton>
        <Title>{t('bodyComposition.deleteSyncedEntry')}</Title>
        <Explanation>{t('bodyComposition.thisNotDeleteAppleHealth')}</Explanation>
        <GenericButton title={t('trackers.motion.deleteEntry')} onPress={withSingleTap(confirm)} />
        <CancelButton onPress={onClose}>
          <Text.Button color="blueDenim">{t('common.cancel')}</Text.Button>
        </CancelButton>
      </Card>
    </DialogModal>
  );
}
