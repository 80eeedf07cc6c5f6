import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { ContentContainer, ContentScroll, SmallText } from '@/home/journeyProfile/journeyParts';
import { FeedbackCard } from '@/trackers/settings/FeedbackCard';
import { Header } from '@/ui/headers/Header';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { ListItem } from '@/ui/lists/ListItem';
import { type ColorName, colors } from '@/ui/theme/colors';

const Description = styled(SmallText).attrs({ color: 'black', lineHeight: 'medium' })``;

const BoldDescription = styled(Description).attrs({ weight: 'semiBold' })``;

const Paragraphs = styled(ContentContainer)`
  row-gap: ${({ theme }) => theme.spacer}px;
  padding-top: ${({ theme }) => theme.spacer / 2}px;
`;

const CardWrapper = styled.View<{ $color: ColorName }>`
  padding: ${({ theme }) => theme.spacer}px 0;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${({ $color }) => colors[$color]};
`;

const CardTitle = styled(BoldDescription).attrs({ role: 'heading' })`
  margin: 0 ${({ theme }) => theme.spacer}px;
`;

interface HabitPageProps {
  title: string;
  opening: string;
  emphasis?: string;
  card: { title: string; bullets: string[]; background: ColorName; color: ColorName };
  closing: string;
  /** The screen's name in analytics. */
  screenName: string;
  surveyId: string;
}

/** Explains a habit of the programme for which there is nothing to log. */
export function HabitPage({
  title,
  opening,
  emphasis,
  card,
  closing,
  screenName,
  surveyId,
}: HabitPageProps) {
  const { t } = i18nService.useTranslation();
  return (
    <SafeScreenContainer>
      <Header title={title} />
      <ContentScroll>
        <Paragraphs>
          <Description>{opening}</Description>
          {emphasis && <BoldDescription>{emphasis}</BoldDescription>}
          <CardWrapper $color={card.background}>
            <CardTitle>{card.title}</CardTitle>
            {card.bullets.map((bullet) => (
              <ListItem key={bullet} title={bullet} color={card.color} />
            ))}
          </CardWrapper>
          <Description>{closing}</Description>
        </Paragraphs>
        <FeedbackCard
          surveyId={surveyId}
          screenName={screenName}
          question={t('trackers.feedback.howAreYouLiking')}
        />
      </ContentScroll>
    </SafeScreenContainer>
  );
}
