import type { StyleProp, TextStyle } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { getWeightEntriesSortedData, getWeightGoalIsActive } from '@/trackers/weight/selectors';
import { weightObject } from '@/trackers/weight/weightObject';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText, TextH3 } from '@/ui/text/textVariants';

const ids = testIDs.weightTracker.trackerTile;

const Row = styled.View`
  flex-direction: row;
  justify-content: space-evenly;
`;

const Column = styled.View`
  align-items: center;
`;

interface WeightTileParameterProps {
  name: string;
  value: string;
  valueStyle?: StyleProp<TextStyle>;
  valueTestId?: string;
  nameTestId?: string;
}

export function WeightTileParameter({
  name,
  value,
  valueStyle,
  valueTestId = '',
  nameTestId = '',
}: WeightTileParameterProps) {
  return (
    <Column>
      <TextH3
        weight="bold"
        color="charcoal"
        style={valueStyle}
        {...accessibilityProdOrQA({ testId: valueTestId })}
      >
        {value}
      </TextH3>
      <SmallBodyText
        weight="regular"
        color="blackMineShaft"
        {...accessibilityProdOrQA({ testId: nameTestId })}
      >
        {name}
      </SmallBodyText>
    </Column>
  );
}

/** Current weight and goal, side by side. */
export function WeightTileContent() {
  const { t } = i18nService.useTranslation();
  const { unit, getGoal, getValue } = weightObject(useSelector(getUnitsOfMeasurement));
  const current = getValue(useSelector(getWeightEntriesSortedData)[0]?.weight) ?? 0;
  const goal = useSelector(getGoal);
  const isGoalOn = useSelector(getWeightGoalIsActive);
  return (
    <Row>
      <WeightTileParameter
        name={t('trackers.weight.currentWeight')}
        value={`${current} ${unit}`}
        valueTestId={ids.currentWeightValue}
      />
      <WeightTileParameter
        name={t('trackers.weight.goalWeight')}
        value={`${isGoalOn ? goal : 0} ${unit}`}
        valueTestId={ids.weightGoal}
      />
    </Row>
  );
}
