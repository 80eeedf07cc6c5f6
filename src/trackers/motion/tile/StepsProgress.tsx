/*
 * Shows a total against a goal as figures, a bar and a percentage, all worked out from its
 * properties without any state. One percentage feeds both the text and the bar, but just the bar
 * stops at 100. The pencil appears if `onEdit` is given, and what it opens is up to the caller.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { formatNumber } from '@/ui/format/numbers';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';

/**
 * Exported because `MotionTracker` gives its banner the same height.
 */
export const AMOUNT_ROW_HEIGHT = 75;

const ids = testIDs.motionTracker.trackerTile;

const AmountRow = styled.View`
  flex-direction: row;
  align-items: flex-end;
  column-gap: 8px;
  height: ${AMOUNT_ROW_HEIGHT}px;
  padding-bottom: 12px;
`;

const Total = styled(Text).attrs({ weight: 'bold' })`
  font-size: 32px;
  line-height: 44px;
`;

/** The margins put the pencil and the goal on the total's baseline. */
const EditButton = styled(IconButton)`
  margin-bottom: 8px;
`;

/**
 * React Native doesn't shrink items by default: without `flex-shrink`, a long goal beside a large
 * total would run out of the row.
 */
const Goal = styled(Text).attrs({ weight: 'regular', color: 'charcoal' })`
  flex-shrink: 1;
  margin-bottom: 4px;
`;

const Track = styled.View`
  height: 3px;
  background-color: ${colors.lightGray};
`;

/**
 * The width is set inline where the line is used, since it changes with the steps.
 */
const Line = styled.View`
  height: 100%;
  background-color: ${colors.darkOrange};
`;

const PercentRow = styled.View`
  flex-direction: row;
  column-gap: 4px;
  margin-top: 8px;
`;

const PercentText = styled(SmallBodyText).attrs({ color: 'darkOrange' })``;

interface StepsProgressProps {
  /**
   * May exceed the goal: 1,500 of 1,000 reads 150%, while the bar is simply full.
   */
  total: number;
  /**
   * With 0 the percentage is 0, as dividing by it would give Infinity, or NaN when there are no
   * steps either.
   */
  goal: number;
  /** Absent while a health app counts the steps: they can't be typed then. */
  onEdit?: () => void;
}

/** The day's steps against the goal, in figures and as a bar. */
export function StepsProgress({ total, goal, onEdit }: StepsProgressProps) {
  const { t } = i18nService.useTranslation();
  // Multiplied first: 0.58 times 100 is a little less than 58.
  const percent = goal > 0 ? Math.floor((total * 100) / goal) : 0;
  // `percent` is a whole number, rounded down, so 100% appears once the goal is really reached:
  // 3,999 of 4,000 still reads 99%.
  return (
    <>
      <AmountRow>
        <Total {...accessibilityProps(ids.stepsQuantity)}>{formatNumber(total)}</Total>
        {onEdit && (
          <EditButton
            accessibilityLabel={t('trackers.motion.editSteps')}
            hitSlopSize={14}
            onPress={onEdit}
            {...accessibilityProps(ids.editStepsQuantity)}
          >
            <Icon name="Edit" size={18} color={colors.darkOrange} />
          </EditButton>
        )}
        <Goal {...accessibilityProps(ids.stepsGoal)}>
          {`/${formatNumber(goal)} ${t('trackers.motion.step', { count: goal })}`}
        </Goal>
      </AmountRow>
      <Track {...accessibilityProps(ids.progressBar)}>
        <Line style={{ width: `${Math.min(percent, 100)}%` }} />
      </Track>
      <PercentRow>
        <PercentText {...accessibilityProps(ids.percentOfGoal)}>{`${percent}%`}</PercentText>
        <PercentText weight="regular">{t('trackers.motion.ofGoal')}</PercentText>
      </PercentRow>
    </>
  );
}
