import styled from 'styled-components/native';
import { AlertDrawing } from '@/assets/drawings/AlertDrawing';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { lineHeights } from '@/ui/theme/typeScale';

/** The row with the date and the value or the time. Its padding and the fields' margins add up to 16 at the edges. */
export const Form = styled.View`
  flex-direction: row;
  padding: 16px 12px 0;
`;

/** Above a part of the form. */
export const FormTitle = styled(Text)`
  margin: 16px 16px 0;
`;

/** Reserves one line, so that typing causes no layout shift: the first digit of "181.4" alone is out of range. */
export const Warnings = styled.View`
  row-gap: 8px;
  min-height: ${lineHeights.small}px;
  margin: 4px 16px 0;
`;

export const WarningWrapper = styled.View.attrs({ role: 'alert' })`
  align-items: flex-end;
`;

/** Shows why the entry can't be saved, for example because its date is taken. */
export const ExistWarningWrapper = styled.View.attrs({ role: 'alert' })`
  flex-direction: row;
  align-items: center;
`;

export const WarningIcon = styled(AlertDrawing).attrs({ width: 16, height: 16 })`
  flex-shrink: 0;
  margin-right: 8px;
`;

export const WarningText = styled(SmallBodyText).attrs({ weight: 'regular', color: 'milanoRed' })`
  flex-shrink: 1;
`;
