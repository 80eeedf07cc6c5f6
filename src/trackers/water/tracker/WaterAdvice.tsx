/*
 * Shows fixed advice on drinking water, with the member's own goal set into the first sentence.
 * The texts come from the translations and the goal, with its unit written in full, from the store
 * by way of `useWaterGoal`.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { useWaterGoal } from '@/trackers/water/waterObject';
import { ListItem } from '@/ui/lists/ListItem';
import { SmallBodyText, TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { InformationWrapper } from '@/ui/trackerForm/trackerDetailsParts';

/**
 * The last parts of translation keys, in the order shown. A new one needs a text under
 * `trackers.hydration`.
 */
const BENEFITS = ['remove', 'support', 'curb'] as const;

/**
 * What `attrs` returns wins over the props, so a given weight has to be passed on here; a plain
 * 'regular' would undo the semiBold paragraph below.
 */
const Paragraph = styled(SmallBodyText).attrs(({ weight }) => ({ weight: weight ?? 'regular' }))`
  margin-top: ${({ theme }) => theme.spacer}px;
`;

/**
 * Padded only above and below, as the title brings its own side margins.
 */
const Card = styled.View`
  justify-content: center;
  min-height: 148px;
  margin-top: ${({ theme }) => theme.spacer}px;
  padding: ${({ theme }) => theme.spacer}px 0;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.lightSky};
`;

const CardTitle = styled(TextH3).attrs({ role: 'heading' })`
  margin: 0 ${({ theme }) => theme.spacer}px;
`;

/** Why water matters. */
export function WaterAdvice() {
  const { t } = i18nService.useTranslation();
  const { waterGoalWithFullName } = useWaterGoal();
  return (
    <InformationWrapper>
      <Paragraph>
        {t('trackers.hydration.waterPlays')} {waterGoalWithFullName}{' '}
        {t('trackers.hydration.ofWater')}
      </Paragraph>
      <Paragraph weight="semiBold">{t('trackers.hydration.try')}</Paragraph>
      <Card>
        <CardTitle>{t('trackers.hydration.drinking')}</CardTitle>
        {BENEFITS.map((benefit) => (
          <ListItem key={benefit} title={t(`trackers.hydration.${benefit}`)} color="darkSky" />
        ))}
      </Card>
      <Paragraph>{t('trackers.hydration.useHydration')}</Paragraph>
    </InformationWrapper>
  );
}
