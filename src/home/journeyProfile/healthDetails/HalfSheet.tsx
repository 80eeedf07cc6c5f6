/*
 * Wraps any content in a sheet with a close button and a heading. It holds no state: the parent
 * decides through visible whether the sheet is open, and has to change that in onClose, or the
 * sheet stays.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { ModalView, Title } from '@/ui/forms/editModalParts';
import { Icon } from '@/ui/icons/Icon';
import { SheetModal } from '@/ui/sheets/SheetModal';
import { colors } from '@/ui/theme/colors';

const Panel = styled(ModalView)`
  padding-bottom: ${({ theme }) => theme.spacer * 2.5}px;
`;

const Header = styled.View`
  flex-direction: row;
  align-items: center;
  margin-bottom: ${({ theme }) => theme.spacer}px;
`;

interface HalfSheetProps {
  visible: boolean;
  title: string;
  /**
   * Called for the close button, a tap on the backdrop and the system's request to close. It gets
   * no argument, so the parent can't tell these apart.
   */
  onClose: () => void;
  children: ReactNode;
}

/** A sheet with a close button, a title and its content, but without an action button. */
export function HalfSheet({ visible, title, onClose, children }: HalfSheetProps) {
  const { t } = i18nService.useTranslation();
  return (
    <SheetModal visible={visible} onBackdropPress={onClose} onRequestClose={onClose}>
      <Panel>
        <Header>
          <IconButton accessibilityLabel={t('common.close')} onPress={onClose}>
            <Icon name="close" useMaterialIcon color={colors.utilityGray} />
          </IconButton>
          <Title role="heading">{title}</Title>
        </Header>
        {children}
      </Panel>
    </SheetModal>
  );
}
