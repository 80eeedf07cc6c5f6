/*
 * Renders a row of two buttons around a heading and keeps no state. Both presses go straight to
 * the caller's callbacks, and the caller decides through `disabled` whether the action can be
 * pressed.
 */
import styled from 'styled-components/native';
import { CloseDrawing } from '@/assets/drawings/CloseDrawing';
import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { TitleWrapper } from './dialogParts';
import { ButtonText, Title } from './editModalParts';

interface SheetTitleRowProps {
  title: string;
  onClose: () => void;
  action: string;
  /**
   * Left out, it becomes 'regular' in `ButtonText`, whose line height is 'regular' for either
   * size.
   */
  actionSize?: 'small' | 'regular';
  onAction: () => void;
  /**
   * Blocks and dims the action only, so that the sheet can still be closed while its entry can't
   * be saved.
   */
  disabled: boolean;
  titleId?: string;
  closeButtonId?: string;
  actionButtonId?: string;
}

/**
 * Takes the width that the action leaves. The negative margin moves the cross 8px to the left,
 * against the 4px padding of its button.
 */
const CloseGroup = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
  column-gap: 4px;
  margin: 0 8px 0 -8px;
`;

const CloseButton = styled(IconButton)`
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
          accessibilityLabel={t('common.close')}
          onPress={onClose}
          {...accessibilityProps(closeButtonId)}
        >
          <CloseDrawing />
        </CloseButton>
        <Title role="heading" {...accessibilityProps(titleId)}>
          {title}
        </Title>
      </CloseGroup>
      <InlineButton
        disabled={disabled}
        aria-disabled={disabled}
        hitSlopSize={8}
        onPress={onAction}
        {...accessibilityProps(actionButtonId)}
      >
        <ButtonText size={actionSize} $disabled={disabled}>
          {action}
        </ButtonText>
      </InlineButton>
    </TitleWrapper>
  );
}
