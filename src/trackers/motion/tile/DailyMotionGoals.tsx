/*
 * Draws the daily goals under a shared heading, either as rows to tick or as a hint with a button
 * to the settings. The goals are sorted here, so the `index` a row gets is its place by ascending
 * ID, whatever the order of `items`. What a tap does is left to the rows: the properties of
 * `GoalChecking` are handed on to them unchanged. The caller chooses between the two components,
 * as an empty `items` leaves just the heading.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import type { MotionChallengeItem } from '@/trackers/motion/api';
import { sortById } from '@/trackers/motion/sortById';
import { TileDescription } from '@/trackers/tile/tileParts';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { type GoalChecking, MotionGoalItem } from './MotionGoalItem';

const ids = testIDs.motionTracker.trackerTile.dailyGoalsTile.detailsScreen;

const Title = styled(Text).attrs({ role: 'heading' })`
  margin-top: 24px;
`;

/**
 * A minimum height rather than a fixed one lets the button grow when a translation or a large font
 * needs a second line.
 */
const AddButton = styled(FadingButton)`
  justify-content: center;
  min-height: 48px;
  margin-top: ${({ theme }) => theme.spacer}px;
  padding: 8px 16px;
  border: 1px solid ${colors.lightGray};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.white};
`;

const AddText = styled(SmallBodyText).attrs({ color: 'blueDenim' })`
  text-align: center;
`;

/**
 * Used by both variants, so that the heading keeps its text and test ID when the first goal is
 * added.
 */
function GoalsTitle() {
  const { t } = i18nService.useTranslation();
  return <Title {...accessibilityProps(ids.title)}>{t('trackers.motion.daily')}</Title>;
}

interface DailyMotionGoalsProps extends GoalChecking {
  items: readonly MotionChallengeItem[];
}

/** A day's goals, each with a box to tick. */
export function DailyMotionGoals({ items, ...checking }: DailyMotionGoalsProps) {
  // Goals with the IDs 12, 3 and 7 get the places 2, 0 and 1. As the place is also the key, a
  // row's own state stays with the place and not with the goal's ID.
  return (
    <>
      <GoalsTitle />
      {sortById(items).map((goal, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the first tick changes the IDs, and a remount loses the focus
        <MotionGoalItem key={index} {...goal} {...checking} index={index} />
      ))}
    </>
  );
}

/** Leads a member without goals to the settings, where they are added. */
export function EmptyMotionDailyGoals() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation(true);
  return (
    <>
      <GoalsTitle />
      <TileDescription {...accessibilityProps(ids.description)}>
        {t('trackers.motion.haveYouTalked')}
      </TileDescription>
      <AddButton
        onPress={withSingleTap(() => navigate(screens.MotionSettings))}
        {...accessibilityProps(ids.addGoalBtn)}
      >
        <AddText>{t('trackers.motion.addGoal')}</AddText>
      </AddButton>
    </>
  );
}
