import styled from 'styled-components/native';
import { DoneIndicator, RestIndicator, RowView } from '@/orders/membership/progressParts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Spacing } from '@/ui/theme/spacing';

const IndicatorWrapper = styled(RowView)`
  margin-bottom: ${Spacing.Eight}px;
`;

export function StepBar({ done, rest }: { done: number; rest: number }) {
  return (
    <IndicatorWrapper
      {...accessibilityProdOrQA({ testId: testIDs.initiateReturn.progressIndicator })}
    >
      <DoneIndicator $proportion={done} />
      {rest > 0 && <RestIndicator $proportion={rest} />}
    </IndicatorWrapper>
  );
}
