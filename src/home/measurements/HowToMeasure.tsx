/*
 * Renders a scrolling guide to measuring the body, with one section for each name in a fixed list:
 * a tape-measure drawing beside a title and its steps. The same name picks the drawing, the React
 * key and the translation keys, so drawings and texts must both know it. Nothing is loaded or
 * stored here, and the only control is the close button in the header.
 */
import styled from 'styled-components/native';
import { TapeMeasureDrawing } from '@/assets/drawings/TapeMeasureDrawing';
import { i18nService } from '@/core/i18n/i18nService';
import {
  ContentContainer,
  ContentScroll,
  SectionTitle,
  XSmallText,
} from '@/home/journeyProfile/journeyParts';
import { IconButton } from '@/ui/buttons/IconButton';
import { CloseIcon } from '@/ui/headers/CloseIcon';
import { CenteredContainer, HeaderContainer, HeaderTitle } from '@/ui/headers/Header';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { spacers } from '@/ui/theme/spacing';

/**
 * Each name needs two texts, such as journey.measurements.waist and
 * journey.measurements.waistPoints. Both arms share one section, as do both thighs, which makes
 * five names against the seven of BodyParts.
 */
const places = ['chest', 'arms', 'waist', 'hips', 'thighs'] as const;

const Section = styled.View`
  flex-direction: row;
  align-items: flex-start;
  column-gap: ${spacers.medium}px;
  margin: ${spacers.small}px 0 ${spacers.medium}px;
`;

/**
 * Without the hidden overflow, the drawing would run over the rounded corners.
 */
const Picture = styled.View`
  overflow: hidden;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
`;

/**
 * Takes the width that the picture leaves, so that long steps wrap inside the row.
 */
const Instructions = styled.View`
  flex: 1;
  row-gap: ${spacers.small}px;
`;

const Title = styled(SectionTitle)`
  margin: 0;
`;

/**
 * A Points text holds one step per line. Its steps are keyed by their own words, so the lines of
 * one text have to differ.
 */
export function HowToMeasure() {
  const { t } = i18nService.useTranslation();
  const close = useCloseScreen();
  return (
    <SafeScreenContainer>
      <HeaderContainer>
        <CenteredContainer>
          <HeaderTitle>{t('journey.measurements.howToMeasure')}</HeaderTitle>
        </CenteredContainer>
        <IconButton
          accessibilityLabel={t('common.close')}
          onPress={close}
          {...unspokenTestProps(testIDs.navBarBackButton)}
        >
          <CloseIcon size={20} />
        </IconButton>
      </HeaderContainer>
      <ContentScroll>
        <ContentContainer>
          {places.map((place) => (
            <Section key={place}>
              <Picture>
                <TapeMeasureDrawing around={place} />
              </Picture>
              <Instructions>
                <Title>{t(`journey.measurements.${place}`)}</Title>
                {t(`journey.measurements.${place}Points`)
                  .split('\n')
                  .map((step) => (
                    <XSmallText key={step}>{step}</XSmallText>
                  ))}
              </Instructions>
            </Section>
          ))}
        </ContentContainer>
      </ContentScroll>
    </SafeScreenContainer>
  );
}
