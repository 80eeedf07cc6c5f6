import styled from 'styled-components/native';
import { AlertDrawing } from '@/assets/drawings/AlertDrawing';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { lineHeights } from '@/ui/theme/typeScale';

/** The row of the date and, beside it, the value or the time. With the fields' own margins it keeps 16 from the edges. */
export const Form = styled.View`
  flex-direction: row;
  padding: 16px 12px 0;
`;

/** Above a part of the form. */
export const FormTitle = styled(Text)`
  margin: 16px 16px 0;
`;

/** Keeps the place of one line: "181.4" is out of range at its first digit, and the form must not jump. */
export const Warnings = styled.View`
  row-gap: 8px;
  min-height: ${lineHeights.small}px;
  margin: 4px 16px 0;
`;

export const WarningWrapper = styled.View.attrs({ role: 'alert' })`
  align-items: flex-end;
`;

/** Why the date or the back end refuses the entry. */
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
