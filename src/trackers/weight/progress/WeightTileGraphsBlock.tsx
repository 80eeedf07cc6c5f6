/*
 * Draws the top part of the weight tile: a row with the current weight as coloured text and a
 * chevron, and below it the banded scale. One hook supplies both, so the text colour, band
 * colours, labels and pointer come from the same weight and range. Without a weight the value is
 * 0, which hides the pointer while bands and labels stay.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Icon } from '@/ui/icons/Icon';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { useCurrentWeightGraphData } from './currentWeightScale';
import { WeightTileGraph } from './WeightTileGraph';

const ids = testIDs.weightTracker.trackerTile;

const TitleRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  margin-bottom: ${({ theme }) => theme.spacer / 2}px;
`;

/** The current weight and where it lies beside the healthy range. */
export function WeightTileGraphsBlock() {
  const { t } = i18nService.useTranslation();
  // For 180 lbs against a range of 120 to 160, this holds "180 lbs", dark orange, and the labels
  // "< 120", "120 - 160 lbs" and "> 160".
  const data = useCurrentWeightGraphData();
  return (
    <>
      <TitleRow>
        <SmallBodyText
          color="blackMineShaft"
          weight="regular"
          {...accessibilityProdOrQA({ testId: ids.currentWeightValue })}
        >
          {`${t('trackers.weight.currentWeight')}: `}
          <Text style={{ color: data.currentWeightColor }}>
            {data.transformedCurrentWeightValue}
          </Text>
        </SmallBodyText>
        <Icon
          name="Chevron-Right"
          color={colors.lightGrey}
          {...accessibilityProdOrQA({ testId: ids.chevronRight })}
        />
      </TitleRow>
      <WeightTileGraph
        colorScale={data.currentWeightColorScale}
        labels={data.currentWeightLabels}
        pointerLocation={data.currentWeightPointerLocation}
        hidePointer={!data.currentWeightValue}
      />
    </>
  );
}
