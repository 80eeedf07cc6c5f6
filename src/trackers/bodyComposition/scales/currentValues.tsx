/*
 * Shows the member's latest BMI and body-fat percentage, each as a line of text above its scale. A
 * hook reads the store and prepares the colours, labels and pointer location, which the component
 * passes on to the graph. Without a value the two differ: the BMI scale stays, with no text or
 * pointer, while the body-fat block disappears.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Text } from '@/ui/text/Text';
import { spacers } from '@/ui/theme/spacing';
import { useNewBMIGraphData } from './bmiScale';
import { useFatPercentageGraphData } from './fatPercentageScale';
import { TileBMIGraph, TileFatPercentageGraph } from './statusGraphs';

const Block = styled.View`
  margin-bottom: ${spacers.medium}px;
`;

const Line = styled(Text).attrs({ weight: 'regular' })`
  margin-bottom: ${spacers.small}px;
  text-align: center;
`;

function CurrentValue({ name, children }: { name: string; children: ReactNode }) {
  // The space after the colon is inside the string because JSX drops white space at the end of a
  // line.
  return (
    <Line>
      {`${name}: `}
      <Text color="vdoGreen">{children}</Text>
    </Line>
  );
}

export function CurrentBmi() {
  const { t } = i18nService.useTranslation();
  const data = useNewBMIGraphData();
  // A BMI of 0 counts as no value, just as undefined does.
  const hasValue = Boolean(data.currentBMIValue);
  return (
    <Block>
      {hasValue && (
        <CurrentValue name={t('bodyComposition.currentBmi')}>
          {data.transformedBMIValue}
        </CurrentValue>
      )}
      <TileBMIGraph
        colorScale={data.BMIColorScale}
        labels={data.BMILabels}
        pointerLocation={data.BMIPointerLocation}
        hidePointer={!hasValue}
        currentValueColor={data.currentBMIValueColor}
        descriptions={data.BMIDescriptions}
        currentStatus={data.currentBMIStatus}
      />
    </Block>
  );
}

export function CurrentFatPercentage() {
  const { t } = i18nService.useTranslation();
  const data = useFatPercentageGraphData();
  // Zero passes this check: it is shown as "0%" with the pointer hidden. If the member's sex or
  // age is unknown, the percentage still appears, but the labels and status are undefined.
  if (data.currentFatPercentage === undefined) return null;
  return (
    <Block>
      <CurrentValue name={t('bodyComposition.currentFatPercentage')}>
        {data.transformedFatPercentageValue}
      </CurrentValue>
      <TileFatPercentageGraph
        colorScale={data.FatPercentageColorScale}
        labels={data.FatPercentageLabels}
        pointerLocation={data.FatPercentagePointerLocation}
        hidePointer={data.currentFatPercentage === 0}
        currentValueColor={data.currentFatPercentageValueColor}
        descriptions={data.FatPercentageDescriptions}
        currentStatus={data.currentFatPercentageStatus}
      />
    </Block>
  );
}
