import { useState } from 'react';
import styled from 'styled-components/native';
import type { MotionChallengeItem } from '@/trackers/motion/api';
import { Checkbox } from '@/ui/controls/Checkbox';
import { useResetAtMidnight } from '@/ui/hooks/useResetAtMidnight';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA, accessibilityProps } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';

const ids = testIDs.motionTracker.trackerTile.dailyGoalsTile.detailsScreen.goal;
const boxSize = { width: 20, height: 20 };

const Row = styled.View<{ $isChecked: boolean }>`
  flex-direction: row;
  align-items: center;
  column-gap: 12px;
  min-height: 48px;
  margin-top: 8px;
  padding: 8px 16px;
  border: 1px solid ${({ $isChecked }) => ($isChecked ? colors.lightGray : colors.white)};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${({ $isChecked }) => ($isChecked ? colors.light20 : colors.white)};
`;

/** In a browser, a pasted link would otherwise run out of the row. */
const Challenge = styled(SmallBodyText)`
  flex: 1;
  min-width: 0;
`;

/** The ticks that differ from the stored ones, by their goal's ID. */
export type ChangedGoals = Record<number, boolean>;

export interface GoalChecking {
  /** `completed` is the opposite of the goal's `is_completed`; `index` is its place as shown. */
  onCheck?: (completed: boolean, id: number, index: number) => void;
  /** True in an entry's form, where a checkbox changes on tap. Elsewhere it shows the stored state. */
  history?: boolean;
  setChangedGoals?: (change: (earlier: ChangedGoals) => ChangedGoals) => void;
}

export function MotionGoalItem({
  id,
  challenge,
  is_completed: isCompleted = false,
  index,
  onCheck,
  history = false,
  setChangedGoals,
}: MotionChallengeItem & GoalChecking & { index: number }) {
  const [isTicked, setIsTicked] = useState(isCompleted);
  const isChecked = history ? isTicked : isCompleted;
  useResetAtMidnight(() => setIsTicked(false));

  const check = (checked: boolean) => {
    setIsTicked(checked);
    setChangedGoals?.(({ [id]: _earlier, ...others }) =>
      checked === isCompleted ? others : { ...others, [id]: checked },
    );
    onCheck?.(!isCompleted, id, index);
  };

  return (
    <Row
      $isChecked={isChecked}
      {...accessibilityProdOrQA({ testId: ids.container, accessible: false })}
    >
      <Checkbox
        checked={isChecked}
        onChange={check}
        backgroundColor={colors.blueDenim}
        style={boxSize}
        checkboxStyleProp={boxSize}
        hitSlopSize={16}
        accessibilityLabel={challenge}
        {...accessibilityProps(isChecked ? ids.checkboxChecked : ids.checkbox)}
      />
      <Challenge
        color={isChecked ? 'charcoal' : 'blackLogo'}
        {...accessibilityProps(ids.description)}
      >
        {challenge}
      </Challenge>
    </Row>
  );
}
