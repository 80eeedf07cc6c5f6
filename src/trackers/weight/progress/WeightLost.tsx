import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import type { UnitsSettingsSlice } from '@/app/member/units/reducer';
import { getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import { weightObject } from '@/trackers/weight/weightObject';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { getWeightLost, getWeightLostValueWithSign } from './weightProgress';

const Row = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: baseline;
  justify-content: center;
  column-gap: 4px;
  margin: ${({ theme }) => theme.spacer}px 0;
`;

interface WeightLostProps {
  /** True if the weight lost counts from the profile's starting weight, not from the first entry. */
  startingWeightIsOn: boolean;
}

export function WeightLost({ startingWeightIsOn }: WeightLostProps) {
  const { t } = i18nService.useTranslation();
  const { unit } = weightObject(useSelector(getUnitsOfMeasurement));
  const lost = useSelector((state: WeightLogSlice & UnitsSettingsSlice) =>
    getWeightLost(state, startingWeightIsOn),
  );
  return (
    <Row>
      <SmallBodyText weight="medium" {...unspokenTestProps(testIDs.weightTracker.netLossTitle)}>
        {t('trackers.weight.weightLostSinceStarting')}
      </SmallBodyText>
      <Text
        color={lost !== undefined && lost >= 0 ? 'vdoGreen' : 'charcoal'}
        {...unspokenTestProps(testIDs.weightTracker.netLoss)}
      >
        {`${lost === undefined ? '--' : getWeightLostValueWithSign(lost)} ${unit}`}
      </Text>
    </Row>
  );
}
