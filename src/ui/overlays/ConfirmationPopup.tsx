/*
 * Draws a confirmation strip: a coloured bar and icon, the message, an optional undo button and a
 * close button. It keeps no state and starts no timer, so the parent decides through the props
 * when the strip shows and what a press does. The parent also passes in `undoRef`, through which
 * it can reach the undo button, for example to move the screen reader there.
 */
import type { Ref } from 'react';
import type { ColorValue, StyleProp, View, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { CloseDrawing } from '@/assets/drawings/CloseDrawing';
import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';

/**
 * The bar's height of 40 and the vertical padding of 14 add up to 54, which fits in the minimum of
 * 56. The height isn't fixed, so a title that wraps can make the strip grow.
 */
const ConfirmationWrapper = styled.View`
  min-height: 56px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  margin: 0 10px;
  padding: 7px 0 7px 8px;
  border-radius: 4px;
  background-color: ${colors.whiteIce};
`;

/**
 * Takes the width that the buttons leave over, and `Title` does the same within it. A long message
 * therefore wraps instead of pushing the buttons out of the strip.
 */
const ConfirmationContentWrapper = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
`;

const Bar = styled.View`
  width: 4px;
  height: 40px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

const InfoIcon = styled(Icon)`
  margin: 0 ${({ theme }) => theme.spacer}px;
`;

const PopupText = styled(TextH3).attrs({ size: 'small', lineHeight: 'medium', letterSpacing: 0 })``;

const Title = styled(PopupText)`
  flex: 1;
  margin-right: 8px;
`;

const UndoText = styled(PopupText).attrs({ color: 'greenPea' })``;

const CloseButton = styled(IconButton)`
  margin: 0 ${({ theme }) => theme.spacer}px;
`;

interface ConfirmationPopupProps {
  title: string;
  isUndo: boolean;
  /**
   * Refers to a view only while `isUndo` is true, as the button isn't mounted otherwise.
   */
  undoRef: Ref<View>;
  onPressUndo: () => void;
  onPressClose: () => void;
  style?: StyleProp<ViewStyle>;
  activeColor?: ColorValue;
}

export function ConfirmationPopup({
  title,
  isUndo,
  undoRef,
  onPressUndo,
  onPressClose,
  style,
  activeColor = colors.greenPea,
}: ConfirmationPopupProps) {
  const { t } = i18nService.useTranslation();
  // Serves as the visible text and as the start of the spoken label, which adds the title to tell
  // what would be undone: "Undo" and "Card removed" give "Undo Card removed".
  const undo = t('profile.tiles.paymentMethods.undo');
  return (
    <ConfirmationWrapper style={style}>
      <ConfirmationContentWrapper>
        <Bar style={{ backgroundColor: activeColor }} />
        <InfoIcon name="Info" size={16} color={activeColor} />
        <Title role="alert">{title}</Title>
      </ConfirmationContentWrapper>
      {isUndo && (
        <InlineButton
          ref={undoRef}
          onPress={onPressUndo}
          {...accessibilityProdOrQA(
            { testId: testIDs.paymentMethod.undoButton, accessible: true },
            { accessible: true, accessibilityLabel: `${undo} ${title}` },
          )}
        >
          <UndoText>{undo}</UndoText>
        </InlineButton>
      )}
      <CloseButton accessibilityLabel={t('common.close')} onPress={onPressClose}>
        <CloseDrawing width={24} height={24} />
      </CloseButton>
    </ConfirmationWrapper>
  );
}
