import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { isIos } from '@/core/configuration/operatingSystem';
import { i18nService } from '@/core/i18n/i18nService';
import { NewEntryWrapper } from '@/trackers/entry/NewEntryWrapper';
import { getNewMealTrackerDeleteIsLoading } from '@/trackers/meal/selectors';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { setStatusBar } from '@/ui/screen/useBaseViewSetup';
import { DeleteEntryButton } from '@/ui/trackerForm/DeleteEntryButton';
import { EditMealEntryForm } from './EditMealEntryForm';

/**
 * Makes the status bar's text light where it stands on black, above the editor's card. Android has such a card for new
 * meals only.
 */
function useClockOnBlack() {
  const { name } = useRoute();
  const isOnBlack = isIos() || name === screens.NewMealEntry;
  useFocusEffect(
    useCallback(() => {
      if (!isOnBlack) return;
      setStatusBar({ darkHeader: true });
      return () => setStatusBar();
    }, [isOnBlack]),
  );
}

/** Composes a new meal, or shows a logged one to change or delete it. */
export function MealDetails({ route: { params } }: ScreenProps<'Meal Details'>) {
  const { t } = i18nService.useTranslation();
  const isDeleting = useSelector(getNewMealTrackerDeleteIsLoading);
  const { entryDetails, handleDeletePress } = params;
  useClockOnBlack();

  return (
    <NewEntryWrapper>
      <EditMealEntryForm {...params} />
      {entryDetails && (
        <DeleteEntryButton
          title={t('trackers.meal.deleteMeal')}
          disabled={isDeleting}
          onPress={() => handleDeletePress?.(entryDetails)}
        />
      )}
    </NewEntryWrapper>
  );
}
