import type { ReactNode } from 'react';
import styled, { type DefaultTheme } from 'styled-components/native';
import { AlertDrawing } from '@/assets/drawings/AlertDrawing';
import { descenderPadding } from '@/ui/text/descenderPadding';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';

// What text fields and dropdowns of a form have in common.

export const TitleText = styled(SmallBodyText).attrs(({ size }) => ({
  size: size ?? 'xSmall',
}))<{ $disabled?: boolean }>`
  margin-bottom: ${({ theme }) => theme.spacer / 4}px;
  color: ${({ theme, $disabled }) => ($disabled ? colors.charcoal : theme.colors.blackMineShaft)};
`;

/** "Email Address" gives "email-address-title". */
export function titleTestID(title: string): string {
  return `${title.replace(/\s/g, '-').toLowerCase()}-title`;
}

export interface FieldState {
  $isError: boolean;
  $isActive: boolean;
  $isDisabled: boolean;
}

/** A thicker border takes its room from the padding, so that the text stays in its place when the field is tapped. */
export function fieldFrame({
  theme,
  $isError,
  $isActive,
  $isDisabled,
}: FieldState & { theme: DefaultTheme }): string {
  const width = $isError || $isActive ? 2 : 1;
  let color: string = $isDisabled ? theme.colors.disabledOpal : theme.colors.primaryBorder;
  if ($isActive) color = colors.skyBlue;
  if ($isError) color = colors.geraldine;
  return `
    padding: ${theme.spacer / 2 + 1 - width}px ${theme.spacer + 1 - width}px;
    border: ${width}px solid ${color};
  `;
}

export const ErrorHolder = styled.View`
  flex-direction: row;
  align-items: center;
  margin: 4px 0 0 4px;
`;

export const AlertImage = styled(AlertDrawing).attrs({ width: 14, height: 14 })`
  flex-shrink: 0;
  margin-right: ${({ theme }) => theme.spacer / 2}px;
`;

export const ErrorText = styled(SmallBodyText).attrs({
  size: 'xSmall',
  weight: 'regular',
  numberOfLines: 2,
})`
  flex-shrink: 1;
  margin-top: ${({ theme }) => theme.spacer / 4}px;
  line-height: 14px;
  ${descenderPadding}
  color: ${colors.error};
`;

/** Each cell asks for `$share` times the line's width. All shrink by the same factor, so the shares set the widths. */
const Cell = styled.View<{ $share: number; $isRaised: boolean }>`
  z-index: ${({ $isRaised }) => ($isRaised ? 1 : 0)};
  width: ${({ $share }) => $share * 100}%;
  flex-shrink: 1;
`;

/** Links a field to its error for screen readers: on phones they read the hint, in browsers the text with `errorId`. */
export function errorAccessibility(error: string | null | undefined, errorId: string) {
  return error
    ? { accessibilityHint: error, 'aria-invalid': true, 'aria-describedby': errorId }
    : undefined;
}

interface FieldCellProps {
  share?: number;
  error?: string | null;
  errorId?: string;
  /** True while something in it, such as an open list, overlaps the fields that follow. */
  isRaised?: boolean;
  children: ReactNode;
}

/** Keeps a field with its title and its error in one column, alone or beside others in a line. */
export function FieldCell({
  share = 1,
  error,
  errorId,
  isRaised = false,
  children,
}: FieldCellProps) {
  return (
    <Cell $share={share} $isRaised={isRaised}>
      {children}
      {error ? (
        <ErrorHolder>
          <AlertImage />
          <ErrorText id={errorId}>{error}</ErrorText>
        </ErrorHolder>
      ) : null}
    </Cell>
  );
}
