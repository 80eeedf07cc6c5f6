/*
 * Draws a gradient card with a title, a line of text and a button that is told it stands on the
 * 'today' screen.
 */
import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { EligibilityButton } from '@/home/journeyProfile/EligibilityButton';
import { ClinovelaText } from '@/home/journeyProfile/journeyParts';
import { TextH3 } from '@/ui/text/textVariants';
import { gradients } from '@/ui/theme/gradients';

const Card = styled(LinearGradient)`
  row-gap: ${({ theme }) => theme.spacer / 2}px;
  padding: ${({ theme }) => theme.spacer}px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

const Title = styled(TextH3).attrs({ role: 'heading' })`
  text-align: center;
`;

/** The offer of medically supported weight loss. */
export function PartnerCard() {
  const { t } = i18nService.useTranslation();
  // `start` and `end` are fractions of the card's size, not pixels: the colours run from the top
  // left corner (0, 0) to the bottom right corner (1, 1), whatever the card's height.
  return (
    <Card colors={gradients.lightPinkToBlue} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }}>
      <Title>{t('today.partnered')}</Title>
      <ClinovelaText>{t('today.see')}</ClinovelaText>
      <EligibilityButton screenName="today" />
    </Card>
  );
}
