/*
 * Lets the member tick health conditions, which are read from and written to storage under the
 * user's id instead of going through a store action. Edits are laid over the stored ids in local
 * state. Save writes the whole selection and closes the page straight away, so there is no saving
 * state to show.
 */
import { useEffect, useState } from 'react';
import { FlatList } from 'react-native';
import { useSelector } from 'react-redux';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { TodayCtaFlags } from '@/app/member/todayCtaFlags';
import { i18nService } from '@/core/i18n/i18nService';
import { Logger } from '@/core/telemetry/Logger';
import { tealium } from '@/core/telemetry/tealium';
import { haveSameIds, toggled } from '@/ui/controls/ticks';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { ChecklistPage, Separator } from './ChecklistPage';
import {
  getHealthConditionsFromStorage,
  getHealthConditionsList,
  getTealiumHealthConditions,
  HEALTH_CONDITION_IDS,
  setHealthConditionsToStorage,
} from './conditions';
import { HealthCondition } from './HealthCondition';

export function HealthConditions() {
  const { t } = i18nService.useTranslation();
  const close = useCloseScreen();
  const userId = useSelector(getCurrentUser)?.userId;
  const [isLoading, setIsLoading] = useState(true);
  const [stored, setStored] = useState<string[]>([]);
  /** Undefined until the member presses a checkbox. */
  const [edited, setEdited] = useState<string[]>();
  // With ['a'] stored, ticking and unticking 'b' leaves the same ids, so Save is disabled again;
  // yet edited is now set, so going back reports 'abandon' and not 'dismiss'.
  const selection = edited ?? stored;

  useEffect(() => {
    if (!userId) return;
    getHealthConditionsFromStorage(userId).then((ids) => {
      // Nothing stored yet counts as an empty selection.
      setStored(ids ?? []);
      setIsLoading(false);
    });
    TodayCtaFlags.setHealthConditionsCTAIsActiveToStorage(userId, true).catch(Logger.error);
  }, [userId]);

  // An empty text is sent as the string 'null', not as a null value.
  const report = (action: string, ids: string[]) =>
    tealium.trackEvent('user_data', {
      original_value: getTealiumHealthConditions(stored) || 'null',
      set_value: getTealiumHealthConditions(ids) || 'null',
      data_type: 'health_conditions',
      action,
      screen_name: 'journey_profile',
    });

  const save = () => {
    if (!userId) return;
    // Unticking everything is still an 'edit', because the choice depends on what was stored
    // before.
    report(stored.length > 0 ? 'edit' : 'add', selection);
    setHealthConditionsToStorage(userId, selection);
    close();
  };

  // The updater starts from the stored ids on the first press and from the latest edit afterwards,
  // so quick presses build on each other.
  return (
    <ChecklistPage
      title={t('journey.healthConditions.healthConditions')}
      isLoading={isLoading}
      canSave={!haveSameIds(selection, stored)}
      onSave={save}
      onBackPress={() => report(edited ? 'abandon' : 'dismiss', [])}
    >
      <FlatList
        data={getHealthConditionsList(HEALTH_CONDITION_IDS)}
        renderItem={({ item: { id, title } }) => (
          <HealthCondition
            title={title}
            isSelected={selection.includes(id)}
            onPress={() => setEdited((now = stored) => toggled(now, id))}
          />
        )}
        ListHeaderComponent={Separator}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={Separator}
      />
    </ChecklistPage>
  );
}
