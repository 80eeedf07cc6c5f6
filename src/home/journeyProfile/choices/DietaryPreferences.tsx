/*
 * Lets the member tick dietary preferences and avoidances and saves both lists together. The saved
 * lists come from useDietaryChoices, and edits are laid over them in local state, so nothing
 * changes in the store before Save. Saving locks the checkboxes until the action calls back;
 * success closes the page, while a failure keeps it open with the ticks intact.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  ADD_USER_DIETARY_PREFERENCES_AND_AVOIDANCES,
  type DietaryLists,
} from '@/app/member/journeyProfile/actions';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { TodayCtaFlags } from '@/app/member/todayCtaFlags';
import type { Identifier } from '@/core/http/shapes';
import { i18nService } from '@/core/i18n/i18nService';
import { Logger } from '@/core/telemetry/Logger';
import { tealium } from '@/core/telemetry/tealium';
import { haveSameIds, toggled } from '@/ui/controls/ticks';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { ChecklistPage } from './ChecklistPage';
import { DietaryList } from './DietaryList';
import { getTealiumOriginalValue, getTealiumSetValue } from './dietaryItems';
import { useDietaryChoices } from './useDietaryChoices';

interface DietaryPreferencesParams {
  /** The name of the screen that opened this one, for analytics. */
  fromScreen?: string;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    DietaryPreferences: DietaryPreferencesParams | undefined;
  }
}

/**
 * Merges the lists for analytics only; which list an id came from is lost, so don't use it for
 * comparing or saving.
 */
const idsOf = (lists: DietaryLists) => [...lists.avoidances, ...lists.dietaryPreferences];

export function DietaryPreferences({ route }: ScreenProps<'DietaryPreferences'>) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const close = useCloseScreen();
  const userId = useSelector(getCurrentUser)?.userId;
  const { sections, saved, isLoading, isComplete, load } = useDietaryChoices();
  /** Undefined until the member presses a checkbox. */
  const [edited, setEdited] = useState<DietaryLists>();
  const [isSaving, setIsSaving] = useState(false);
  // The back end may have processed the failed save; only the response was lost.
  // So Save stays enabled, even if the member goes back to the old ticks.
  const [hasSaveFailed, setHasSaveFailed] = useState(false);

  // Set on opening the page, whether or not anything gets saved.
  useEffect(() => {
    if (!userId) return;
    TodayCtaFlags.setDietaryPreferencesCTAIsActiveToStorage(userId, true).catch(Logger.error);
  }, [userId]);

  // Until the first press the page follows the saved lists, even if they load late; after it, the
  // edits win.
  const ticked = edited ?? saved;
  const savedIds = idsOf(saved);
  const items = sections.flatMap(({ data }) => data);
  // Compared per list, since an id moved from one list to the other would go unnoticed in a merged
  // comparison.
  const isUnchanged =
    haveSameIds(ticked.avoidances, saved.avoidances) &&
    haveSameIds(ticked.dietaryPreferences, saved.dietaryPreferences);

  // The updater form makes two quick presses both count. On the first press the state is
  // undefined, so the default starts from the saved lists; the list that wasn't pressed is copied
  // unchanged.
  const toggle = (key: keyof DietaryLists, id: Identifier) => {
    // Ignore ticks during a save: they would be lost when the screen closes.
    if (!isSaving) setEdited((now = saved) => ({ ...now, [key]: toggled(now[key], id) }));
  };

  // Any origin other than Settings, including none, is reported as 'journey_profile'.
  const report = (action: string, setValue: string | null) =>
    tealium.trackEvent('user_data', {
      original_value: getTealiumOriginalValue(savedIds, items),
      set_value: setValue,
      data_type: 'dietary_preferences',
      action,
      screen_name: route.params?.fromScreen === screens.Settings ? 'settings' : 'journey_profile',
    });

  // The report goes out on the press, not on success, and 'edit' or 'add' depends on whether
  // anything was saved before.
  const save = () => {
    report(
      savedIds.length > 0 ? 'edit' : 'add',
      getTealiumSetValue(idsOf(ticked), savedIds, items),
    );
    setIsSaving(true);
    // Must run after a failure too: without it isSaving would stay true, and toggle would ignore
    // each further press.
    const onComplete = (error?: unknown) => {
      setIsSaving(false);
      if (error) setHasSaveFailed(true);
      else close();
    };
    // Sends both lists in full, even if only one has changed.
    dispatch(ADD_USER_DIETARY_PREFERENCES_AND_AVOIDANCES({ ...ticked, onComplete }));
  };

  return (
    <ChecklistPage
      title={t('journey.dietaryPreferences.dietaryPreferences')}
      isLoading={isLoading}
      canSave={!isUnchanged || hasSaveFailed}
      isSaving={isSaving}
      onSave={save}
      onBackPress={() => report(edited ? 'abandon' : 'dismiss', 'null')}
    >
      {isComplete ? (
        <DietaryList sections={sections} ticked={ticked} onPress={toggle} />
      ) : (
        <NotLoaded onRetry={load} />
      )}
    </ChecklistPage>
  );
}
