/*
 * Shows an explanation on a dimmed sheet under a title given by the caller. Visibility belongs to
 * the caller as well: the close button, a press on the backdrop and the system's request to close
 * all go to the same `onClose`, which must set `visible` to false for the sheet to go.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { SmallText } from '@/home/journeyProfile/journeyParts';
import { CloseButton, CloseIcon, HeaderWrapper, TitleText } from '@/profile/settings/sheetParts';
import { ModalView } from '@/ui/forms/editModalParts';
import { SheetModal } from '@/ui/sheets/SheetModal';
import { accessibilityProps } from '@/ui/testIDs/testProps';

const Explanation = styled(SmallText)`
  margin: ${({ theme }) => theme.spacer / 2}px 0 77px;
`;

interface InfoModalProps {
  title: string;
  visible: boolean;
  onClose: () => void;
  /**
   * Goes into the accessibility props of the title, so each caller can give its sheet identifiers
   * of its own.
   */
  titleId: string;
  closeButtonId: string;
}

/** Says why the programme asks about medication. */
export function InfoModal({ title, visible, onClose, titleId, closeButtonId }: InfoModalProps) {
  const { t } = i18nService.useTranslation();
  return (
    <SheetModal isDimmed visible={visible} onBackdropPress={onClose} onRequestClose={onClose}>
      <ModalView>
        <HeaderWrapper>
          <CloseButton
            accessibilityLabel={t('common.close')}
            onPress={onClose}
            {...accessibilityProps(closeButtonId)}
          >
            <CloseIcon />
          </CloseButton>
          <TitleText {...accessibilityProps(titleId)}>{title}</TitleText>
        </HeaderWrapper>
        <Explanation>{t('journey.theNewest')}</Explanation>
      </ModalView>
    </SheetModal>
  );
}
