import type { ComponentType } from 'react';
import type { AccessibilityProps } from 'react-native';
import styled from 'styled-components/native';
import { Icon } from '@/ui/icons/Icon';
import type { TextProps } from '@/ui/text/Text';
import { BodyText, SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';

export const DefaultText = styled(SmallBodyText).attrs({ weight: 'regular' })``;
export const BlueBoldText = styled(SmallBodyText).attrs({ color: 'blueDenim' })``;

const DefaultWrapper = styled.View<{ $isCentred?: boolean }>`
  width: 100%;
  flex-direction: ${({ $isCentred }) => ($isCentred ? 'row-reverse' : 'row')};
  align-items: center;
  justify-content: ${({ $isCentred }) => ($isCentred ? 'center' : 'space-between')};
  column-gap: 10px;
  margin-top: ${({ theme }) => theme.spacer}px;
`;

interface DefaultMethodProps extends AccessibilityProps {
  text: string;
  TextComponent?: ComponentType<TextProps>;
  /** As in the form: in the middle, the check first. */
  editMode?: boolean;
  /** Lands on the check. */
  testID?: string;
}

/** The badge of the default address. */
export function DefaultMethod({
  text,
  TextComponent = BodyText,
  editMode = false,
  ...rest
}: DefaultMethodProps) {
  return (
    <DefaultWrapper $isCentred={editMode}>
      <TextComponent>{text}</TextComponent>
      <Icon name="Check" size={12} color={colors.darkGray} aria-hidden {...rest} />
    </DefaultWrapper>
  );
}
