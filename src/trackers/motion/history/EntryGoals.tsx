import type { ComponentProps } from 'react';
import styled from 'styled-components/native';
import { DailyMotionGoals } from '@/trackers/motion/tile/DailyMotionGoals';

const Block = styled.View`
  margin: 0 ${({ theme }) => theme.spacer}px;
`;

/** The daily goals below an entry's form. Renders nothing if there are none. */
export function EntryGoals(props: Omit<ComponentProps<typeof DailyMotionGoals>, 'history'>) {
  if (props.items.length === 0) return null;
  return (
    <Block>
      <DailyMotionGoals {...props} history />
    </Block>
  );
}
