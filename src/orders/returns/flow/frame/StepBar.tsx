/*
 * Draws how far the member has come in the return as a done part beside a remaining part, passing
 * on the two proportions just as the caller gives them.
 */
import styled from 'styled-components/native';
import { DoneIndicator, RestIndicator, RowView } from '@/orders/progressParts';
import { Spacing } from '@/ui/theme/spacing';
import { automationId } from './frameParts';

const IndicatorWrapper = styled(RowView)`
  margin-bottom: ${Spacing.Eight}px;
`;

export function StepBar({ done, rest }: { done: number; rest: number }) {
  return (
    <IndicatorWrapper {...automationId('progressIndicator')}>
      <DoneIndicator $proportion={done} />
      <RestIndicator $proportion={rest} />
    </IndicatorWrapper>
  );
}
