import styled from 'styled-components/native';
import { AlertDrawing } from '@/assets/drawings/AlertDrawing';
import { SmallBodyText } from '@/ui/text/textVariants';

/** The row of the date and, beside it, the value or the time. With the fields' own margins it keeps 16 from the edges. */
export const Form = styled.View`
  flex-direction: row;
  padding: 16px 12px 0;
`;

export const WarningWrapper = styled.View.attrs({ role: 'alert' })`
  align-items: flex-end;
  margin: 8px 16px 0;
`;

/** Why the date or the back end refuses the entry. */
export const ExistWarningWrapper = styled.View.attrs({ role: 'alert' })`
  flex-direction: row;
  align-items: center;
  margin: 8px 16px 0;
`;

export const WarningIcon = styled(AlertDrawing).attrs({ width: 16, height: 16 })`
  flex-shrink: 0;
  margin-right: 8px;
`;

export const WarningText = styled(SmallBodyText).attrs({ weight: 'regular', color: 'milanoRed' })`
  flex-shrink: 1;
`;
