import { TouchableOpacity } from 'react-native';
import styled from 'styled-components/native';
import { CloseDrawing } from '@/assets/drawings/CloseDrawing';
import { i18nService } from '@/core/i18n/i18nService';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { TitleWrapper } from './dialogParts';
import { ButtonText, Title } from './editModalParts';

interface SheetTitleRowProps {
  title: string;
  onClose: () => void;
  action: string;
  actionSize?: 'small' | 'regular';
  onAction: () => void;
  disabled: boolean;
  titleId?: string;
  closeButtonId?: string;
  actionButtonId?: string;
}

const CloseGroup = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
  column-gap: 4px;
  margin-left: -8px;
`;

const CloseButton = styled.TouchableOpacity`
  padding: 4px;
`;

/** The head of an entry sheet: a cross and the title at the left, the action at the right. */
export function SheetTitleRow({
  title,
  onClose,
  action,
  actionSize,
  onAction,
  disabled,
  titleId,
  closeButtonId,
  actionButtonId,
}: SheetTitleRowProps) {
  const { t } = i18nService.useTranslation();
  return (
    <TitleWrapper>
      <CloseGroup>
        <CloseButton
          role="button"
          onPress={onClose}
          {...accessibilityProps(closeButtonId, { accessibilityLabel: t('common.close') })}
        >
          <CloseDrawing />
        </CloseButton>
        <Title {...accessibilityProps(titleId)}>{title}</Title>
      </CloseGroup>
      <TouchableOpacity
        role="button"
        disabled={disabled}
        aria-disabled={disabled}
        hitSlop={8}
        onPress={onAction}
        {...accessibilityProps(actionButtonId)}
      >
        <ButtonText size={actionSize} $disabled={disabled}>
          {action}
        </ButtonText>
      </TouchableOpacity>
    </TitleWrapper>
  );
}
