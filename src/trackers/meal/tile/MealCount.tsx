/*
 * Shows the logged meals against the goal on one line, the first number in bold and the second in
 * regular weight after a slash. They are separate texts, so that each has its own test ID. Neither
 * is capped: 7 logged of 6 reads "7/6".
 */
import styled from 'styled-components/native';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { MainHeader, TextH1 } from '@/ui/text/textVariants';
import { fontWeight } from '@/ui/theme/typeScale';

const ids = testIDs.mealTracker.tile;

const CountBlock = styled.View`
  flex-direction: row;
  align-items: center;
`;

const CurrentCount = styled(TextH1).attrs({ color: 'seaGreen2', lineHeight: 'large' })`
  font-weight: ${fontWeight.bold};
`;

const SummaryCount = styled(MainHeader).attrs({ color: 'teal2', weight: 'regular' })``;

/** "2/6" */
export function MealCount({ logged, goal }: { logged: number; goal: number }) {
  return (
    <CountBlock>
      <CurrentCount {...accessibilityProps(ids.currentCount)}>{logged}</CurrentCount>
      <SummaryCount {...accessibilityProps(ids.summaryCount)}>/{goal}</SummaryCount>
    </CountBlock>
  );
}
