import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { getShortMeasurementForWater, getValueWithMeasurement } from '@/trackers/water/waterObject';
import { IconButton } from '@/ui/buttons/IconButton';
import { roundHundredth } from '@/ui/format/numbers';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { LiveText } from '@/ui/text/LiveText';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { Wave } from './Wave';

const WAVE_SIZE = 90;

const ids = testIDs.waterTracker;

const AmountRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  column-gap: 6px;
`;

const Amount = styled(LiveText).attrs({ color: 'darkSky' })`
  font-size: 40px;
  line-height: 52px;
`;

/** Shows the button above the unit but renders it after, so that a screen reader reads number and unit together. */
const UnitColumn = styled.View`
  flex-direction: column-reverse;
`;

const Unit = styled(Text).attrs({ weight: 'regular', color: 'darkSky', lineHeight: 'small' })``;

const RemainingRow = styled.View`
  flex-direction: row;
  justify-content: space-between;
  column-gap: 8px;
  padding: 2px 10px 0;
`;

const Detail = styled(Text).attrs(({ weight }) => ({
  weight: weight ?? 'regular',
  size: 'small',
  lineHeight: 'small',
  color: 'sky',
}))``;

interface WaterLevelProps {
  total: number;
  goal: number;
  isImperial: boolean;
  onEdit: () => void;
}

/** The day's total against the goal, in figures and as water. */
export function WaterLevel({ total, goal, isImperial, onEdit }: WaterLevelProps) {
  const { t } = i18nService.useTranslation();
  // 1892.7 - 1500 is 392.70000000000005.
  const remaining = Math.max(0, roundHundredth(goal - total));
  // Round first: 36.8 * 100 is 3679.9999999999995, so 57.5% of a goal of 64 would show as 57% instead of 58%.
  const percent = goal > 0 ? Math.round(roundHundredth(total * 100) / goal) : 0;

  return (
    <Wave size={WAVE_SIZE} fill={Math.min(percent / 100, 1)} waveColor={colors.lightSky}>
      <AmountRow>
        <Amount {...accessibilityProps(ids.amountOfWater)}>
          {getValueWithMeasurement(total, isImperial)}
        </Amount>
        <UnitColumn>
          <Unit {...accessibilityProps(ids.measures)}>
            {getShortMeasurementForWater(total, isImperial)}
          </Unit>
          <IconButton
            accessibilityLabel={t('trackers.hydration.editWater')}
            hitSlopSize={14}
            onPress={onEdit}
            {...accessibilityProps(ids.editAmountButton)}
          >
            <Icon name="Edit" size={18} color={colors.sky} />
          </IconButton>
        </UnitColumn>
      </AmountRow>
      <RemainingRow>
        <Detail {...accessibilityProps(ids.remainingWater)}>
          {[
            getValueWithMeasurement(remaining, isImperial),
            getShortMeasurementForWater(remaining, isImperial),
            t('trackers.hydration.remaining'),
          ].join(' ')}
        </Detail>
        <Detail {...accessibilityProps(ids.percentOfGoal)}>
          <Detail weight="semiBold">{percent}%</Detail> {t('trackers.hydration.ofGoal')}
        </Detail>
      </RemainingRow>
    </Wave>
  );
}
