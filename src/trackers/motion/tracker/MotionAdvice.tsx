/*
 * Lays out fixed advice on daily movement: a list of recommendations, a heading with a paragraph,
 * and a list of examples. Nothing is loaded or kept in state. The two key arrays are turned into
 * translated texts on each render, so a change of language needs no further work here.
 */
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { InformationBoxList } from '@/ui/lists/InformationBoxList';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { mediumFont } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { fontSizes } from '@/ui/theme/typeScale';
import {
  BoldDescription,
  Description,
  InformationWrapper,
} from '@/ui/trackerForm/trackerDetailsParts';

/**
 * Each key completes a translation key, as 'check' becomes 'trackers.motion.check', so a new one
 * needs a text under that name. The order here is the order on the screen.
 */
const RECOMMENDATIONS = ['moderate', 'noMore', 'check'] as const;
const EXAMPLES = ['shaker', 'walk', 'park', 'takeCalls'] as const;

const Advice = styled(InformationWrapper)`
  margin-top: ${({ theme }) => theme.spacer}px;
`;

/**
 * The role lets a screen reader announce this text as a heading.
 */
const Heading = styled(BoldDescription).attrs({ role: 'heading' })`
  margin-top: ${({ theme }) => theme.spacer / 2}px;
`;

const Paragraph = styled(Description)`
  margin: ${({ theme }) => theme.spacer / 2}px 0 ${({ theme }) => theme.spacer}px;
`;

/** How much to move, and how. */
export function MotionAdvice() {
  const { t } = i18nService.useTranslation();
  return (
    <Advice>
      <InformationBoxList
        header={t('trackers.motion.while')}
        items={RECOMMENDATIONS.map((key) => t(`trackers.motion.${key}`))}
        boxStyle={styles.plainBox}
        headerStyle={styles.header}
        itemsStyle={styles.recommendation}
      />
      <Heading
        {...accessibilityProps(
          testIDs.motionTracker.trackerDetailsScreen.neatDailyActivityDescription,
        )}
      >
        {t('trackers.motion.neat')}
      </Heading>
      <Paragraph>{t('trackers.motion.nonExerciseActivity')}</Paragraph>
      <InformationBoxList
        header={t('trackers.motion.examples')}
        items={EXAMPLES.map((key) => t(`trackers.motion.${key}`))}
        boxStyle={styles.tintedBox}
        headerStyle={styles.header}
        itemsStyle={styles.example}
      />
    </Advice>
  );
}

/**
 * Read only when the component renders, so it may stand below it. In recommendation the font is
 * spread first, so that the size and color after it win.
 */
const styles = StyleSheet.create({
  plainBox: { paddingVertical: 0, paddingHorizontal: 0, backgroundColor: colors.white },
  tintedBox: { backgroundColor: colors.lightPeach },
  header: { marginBottom: 8, fontSize: fontSizes.regular },
  recommendation: { ...mediumFont, fontSize: fontSizes.regular, color: colors.blackLogo },
  example: { fontSize: fontSizes.regular, color: colors.brownOrange },
});
