/*
 * Renders the tiles for mind, sleep and surroundings, each of which opens the page that explains
 * its habit. The exported tiles only choose texts, test IDs and a target screen; HabitPageTile
 * does the drawing and the navigating. The file also declares which parameters those three screens
 * accept.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { MediumText } from '@/home/journeyProfile/journeyParts';
import {
  TileCard,
  TileChevron,
  TileDescription,
  type TileHabit,
  TileHeaderRow,
  TileIcon,
} from '@/trackers/tile/tileParts';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';

interface HabitPageParams {
  title: string;
}

/**
 * Merges the three routes into the shared ScreenParameters interface, so their keys have to equal
 * the route names. Allowing undefined means that a screen can also be opened without a title.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Mind Tracker': HabitPageParams | undefined;
    'Sleep Tracker': HabitPageParams | undefined;
    'Surroundings Tracker': HabitPageParams | undefined;
  }
}

/**
 * Without "as const", justifyContent would widen to string and no longer fit the style type. Being
 * outside the component, the object stays the same from render to render.
 */
const cardStyle = { minHeight: 120, justifyContent: 'space-evenly' } as const;

interface HabitPageTileProps {
  habit: TileHabit;
  screen: (typeof screens)['MindTracker' | 'SleepTracker' | 'SurroundingsTracker'];
  title: string;
  description: string;
  testIds: { container: string; description: string };
}

/** Leads to a habit that is explained and not tracked. */
function HabitPageTile({ habit, screen, title, description, testIds }: HabitPageTileProps) {
  const { navigate } = useNavigation();
  // The card itself is rendered as a FadingButton, so a tap anywhere on it opens the page.
  return (
    <TileCard
      as={FadingButton}
      style={cardStyle}
      onPress={withSingleTap(() => navigate(screen, { title }))}
      {...unspokenTestProps(testIds.container)}
    >
      <TileHeaderRow>
        <TileIcon habit={habit} />
        <MediumText color="charcoal">{title}</MediumText>
        <TileChevron />
      </TileHeaderRow>
      <TileDescription {...unspokenTestProps(testIds.description)}>{description}</TileDescription>
    </TileCard>
  );
}

/**
 * The title uses the same translation key as the header of MindTracker, so the tile and its page
 * read alike. The other two tiles do the same.
 */
export function MindTile() {
  const { t } = i18nService.useTranslation();
  return (
    <HabitPageTile
      habit="mind"
      screen={screens.MindTracker}
      title={t('trackers.mind.mind')}
      description={t('trackers.mind.howYou')}
      testIds={testIDs.mind}
    />
  );
}

export function SleepTile() {
  const { t } = i18nService.useTranslation();
  return (
    <HabitPageTile
      habit="sleep"
      screen={screens.SleepTracker}
      title={t('trackers.sleep.sleep')}
      description={t('trackers.sleep.sleepIsPart')}
      testIds={testIDs.sleep}
    />
  );
}

/**
 * The test IDs are filed under "surrounding", in the singular, unlike the habit and the screen.
 */
export function SurroundingsTile() {
  const { t } = i18nService.useTranslation();
  return (
    <HabitPageTile
      habit="surroundings"
      screen={screens.SurroundingsTracker}
      title={t('trackers.surroundings.surroundings')}
      description={t('trackers.surroundings.yourSurroundings')}
      testIds={testIDs.surrounding}
    />
  );
}
