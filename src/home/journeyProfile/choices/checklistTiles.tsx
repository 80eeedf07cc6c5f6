/*
 * Provides the two tiles that lead from the journey tab to the checklist pages. Both share one
 * layout and differ in title and destination.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { MediumText } from '@/home/journeyProfile/journeyParts';
import { TileCard, TileChevron, TileHeaderRow } from '@/trackers/tile/tileParts';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/**
 * Rendering the card as a FadingButton makes its whole surface pressable while it keeps the card's
 * styling.
 */
function ChecklistTile({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <TileCard as={FadingButton} onPress={withSingleTap(onPress)}>
      <TileHeaderRow>
        <MediumText color="charcoal">{title}</MediumText>
        <TileChevron />
      </TileHeaderRow>
    </TileCard>
  );
}

/**
 * Passes no parameters, as the page it opens always reports 'journey_profile' as its screen.
 */
export function HealthConditionsTile() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation(true);
  return (
    <ChecklistTile
      title={t('journey.healthConditions.healthConditions')}
      onPress={() => navigate(screens.HealthConditions)}
    />
  );
}

/**
 * The origin is passed because this page can also be opened from Settings and reports the two
 * differently.
 */
export function DeitaryPreferencesTile() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation(true);
  return (
    <ChecklistTile
      title={t('journey.dietaryPreferences.dietaryPreferences')}
      onPress={() => navigate(screens.DietaryPreferences, { fromScreen: screens.JourneyProfile })}
    />
  );
}
