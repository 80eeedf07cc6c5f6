import styled from 'styled-components/native';
import { AlertDrawing } from '@/assets/drawings/AlertDrawing';
import { Text } from '@/ui/text/Text';
import { lineHeights } from '@/ui/theme/typeScale';

/** Pushes a sheet to the bottom of the window. */
export const Wrapper = styled.View`
  flex: 1;
  justify-content: flex-end;
`;

export const TitleWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

export const Title = styled(Text)`
  max-width: 250px;
  margin: 2px 0 0 8px;
`;

export const AddText = styled(Text).attrs({ color: 'blueDenim' })<{ $disabled?: boolean }>`
  opacity: ${({ $disabled }) => ($disabled ? 0.5 : 1)};
`;

/** Has room for one line of warning even while empty, so that typing a number causes no layout shift in the sheet. */
export const AlertWrapper = styled.View.attrs({ 'aria-live': 'polite' })`
  flex-direction: row;
  align-items: center;
  min-height: ${lineHeights.xSmall}px;
  margin: 8px 0 0 4px;
`;

export const AlertIcon = styled(AlertDrawing).attrs({ width: 16, height: 16 })``;

export const AlertText = styled(Text).attrs(({ size = 'xSmall', lineHeight = 'xSmall' }) => ({
  weight: 'regular',
  size,
  lineHeight,
  color: 'milanoRed',
}))`
  flex-shrink: 1;
  margin-left: 8px;
`;
