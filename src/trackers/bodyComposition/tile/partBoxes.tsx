/*
 * Draws the three boxes of the tile, one for each part of body composition. Each exported
 * component gets its own value from a hook or the store and hands it to `PartBox`, which does the
 * layout, the spoken label and the single-tap guard. On a press, the component adds its part to
 * the call, so the tile can pass one handler to all boxes.
 */
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getWeightUnit } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { BodyCompositionModel } from '@/trackers/bodyComposition/parts';
import { useNewBMIGraphData } from '@/trackers/bodyComposition/scales/bmiScale';
import { useFatPercentageGraphData } from '@/trackers/bodyComposition/scales/fatPercentageScale';
import { getLeanMass } from '@/trackers/bodyComposition/selectors';
import { Text } from '@/ui/text/Text';
import { CaptionText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { screenWidth } from '@/ui/theme/screenMetrics';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/**
 * `flex: 1` gives the visible boxes equal widths, so they widen when one is hidden.
 */
const Box = styled(FadingButton).attrs({ role: 'link' })`
  flex: 1;
  justify-content: center;
  min-height: ${Spacing.Seventeen}px;
  padding: 0 ${Spacing.Half}px;
  border: 1px solid ${colors.lightGray};
  border-radius: ${Radius.s}px;
`;

/** On the narrowest phones, "122.47 lbs" has to fit into a third of the width without wrapping. */
const Value = styled(Text).attrs({ size: screenWidth < 360 ? 'small' : 'regular' })`
  text-align: center;
`;

const Caption = styled(CaptionText).attrs({ weight: 'regular', color: 'blackMineShaft' })`
  text-align: center;
`;

interface PartBoxProps {
  value: string | number;
  /**
   * Chosen by the caller, because `value` is display text and may be dashes. It affects nothing
   * but the colour.
   */
  isSet: boolean;
  caption: string;
  onPress: () => void;
}

/**
 * The label joins the caption and the value, so that a screen reader speaks the box as one link
 * with the caption first, though the value is drawn on top.
 */
function PartBox({ value, isSet, caption, onPress }: PartBoxProps) {
  return (
    <Box accessibilityLabel={`${caption}: ${value}`} onPress={withSingleTap(onPress)}>
      <Value color={isSet ? 'blueDenim' : 'charcoal'}>{value}</Value>
      <Caption>{caption}</Caption>
    </Box>
  );
}

interface PartProps {
  onPress: (part: BodyCompositionModel) => void;
}

/**
 * A current BMI of 0 counts as not set, as a missing one does.
 */
export function BmiBodyCompositionPart({ onPress }: PartProps) {
  const { t } = i18nService.useTranslation();
  const { transformedBMIValue, currentBMIValue } = useNewBMIGraphData();
  return (
    <PartBox
      value={transformedBMIValue}
      isSet={Boolean(currentBMIValue)}
      caption={t('journey.bodyComposition.bmi')}
      onPress={() => onPress(BodyCompositionModel.bmi)}
    />
  );
}

/**
 * Compares with undefined, unlike the other two boxes, so 0 percent counts as set and gets the
 * blue colour.
 */
export function FatPercentageBodyCompositionPart({ onPress }: PartProps) {
  const { t } = i18nService.useTranslation();
  const { transformedFatPercentageValue, currentFatPercentage } = useFatPercentageGraphData();
  return (
    <PartBox
      value={transformedFatPercentageValue}
      isSet={currentFatPercentage !== undefined}
      caption={t('journey.bodyComposition.bodyFat')}
      onPress={() => onPress(BodyCompositionModel['fat-percentage'])}
    />
  );
}

/**
 * The unit stays when there is no value: with pounds the box reads "-- lbs". A lean mass of 0 is
 * shown as dashes too, in line with `isSet`.
 */
export function LeanMassBodyCompositionPart({ onPress }: PartProps) {
  const { t } = i18nService.useTranslation();
  const leanMass = useSelector(getLeanMass);
  const unit = useSelector(getWeightUnit);
  return (
    <PartBox
      value={`${leanMass || '--'} ${unit}`}
      isSet={Boolean(leanMass)}
      caption={t('journey.bodyComposition.leanMass')}
      onPress={() => onPress(BodyCompositionModel['lean-mass'])}
    />
  );
}
