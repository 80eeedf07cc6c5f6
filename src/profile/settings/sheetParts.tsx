/*
 * Lays out the inside of a choice sheet: the padding around it and a header with the close button
 * before the title.
 */
import styled from 'styled-components/native';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';

export const GroupContainer = styled.View`
  padding: ${({ theme }) => theme.spacer}px;
  padding-bottom: ${({ theme }) => theme.spacer * 2}px;
`;

export const HeaderWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: ${({ theme }) => theme.spacer / 2}px;
  margin-bottom: ${({ theme }) => theme.spacer / 2}px;
`;

export const TitleText = styled(TextH3).attrs({ role: 'heading', color: 'blackLogo' })``;

/**
 * The negative margin cancels the left padding, so the icon lines up with the content below.
 */
export const CloseButton = styled(IconButton).attrs({ hitSlopSize: 8 })`
  margin-left: -4px;
  padding: 4px;
`;

/**
 * Hidden from screen readers, as the button around it has a label.
 */
export function CloseIcon() {
  return <Icon useMaterialIcon name="close" size={24} color={colors.lightGrey} aria-hidden />;
}
