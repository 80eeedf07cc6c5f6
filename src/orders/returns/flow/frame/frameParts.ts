import styled from 'styled-components/native';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { Text } from '@/ui/text/Text';
import { Spacing } from '@/ui/theme/spacing';

export const HeaderWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.Two}px;
  margin: ${Spacing.Four}px 0 ${Spacing.Six}px;
`;

/** Takes the room that the controls beside it leave. */
export const PageTitle = styled(HeaderTitle)`
  flex: 1;
`;

/** A word to press: Cancel, Close, Done, "Select all". */
export const BlueText = styled(Text.SmallBody).attrs({ color: 'blueDenim' })``;

export const BoldText = Text.SmallBody;

export const DescText = styled(Text.SmallBody).attrs({ weight: 'regular' })``;
