import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getUserTEE } from '@/app/member/journeyProfile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { getCountsCalories } from '@/trackers/meal/getCountsCalories';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { Icon } from '@/ui/icons/Icon';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const Line = styled.View`
  flex-flow: row wrap;
  align-items: center;
  justify-content: space-between;
  row-gap: 4px;
  column-gap: 8px;
  margin: 0 8px;
  padding: 10px 0;
  border-top-width: 1px;
  border-top-color: ${colors.light20};
`;

const LineText = styled(Text).attrs({ size: 'small', lineHeight: 'medium' })``;

const CalculateButton = styled(InlineButton)`
  flex-direction: row;
  align-items: center;
  margin-right: -4px;
`;

/** The day's calories against the total energy expenditure, on the plans that maintain a weight. */
export function MealTileTeeBlock() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const countsCalories = useSelector(getCountsCalories);
  const tee = useSelector(getUserTEE);

  if (!countsCalories) return null;
  return (
    <Line>
      {/* Nothing counts calories yet. */}
      <LineText color="blackMineShaft">
        {tee ? `0/${tee} ` : '0 '}
        <LineText color="charcoal">{t('journey.tee.totalCalories')}</LineText>
      </LineText>
      {!tee && (
        <CalculateButton onPress={withSingleTap(() => navigate(screens.TeeDetails))}>
          <LineText color="blueDenim">{t('journey.tee.calculateYourTee')}</LineText>
          <Icon name="Chevron-Right" size={18} color={colors.blueDenim} />
        </CalculateButton>
      )}
    </Line>
  );
}
