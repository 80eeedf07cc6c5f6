/*
 * Builds the header and transition options of the journal's entry, list, filters and sort screens.
 * Three are functions, because their options depend on the route or the screen; the sort options
 * are a constant, since their header needs only the navigation object that the stack passes in.
 * The filters and sort headers are components around JournalBar, so that they can call hooks.
 */
import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { entryHeader } from '@/trackers/entry/entryHeader';
import { JournalBar } from '@/trackers/journal/history/JournalBar';
import type { JournalFiltersParams } from '@/trackers/journal/history/JournalFiltersScreen';
import { leftTitleHeader, type StackScreen } from '@/ui/headers/backHeader';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { statusBarHeight } from '@/ui/theme/screenMetrics';
import { SaveButton } from '@/ui/trackerForm/SaveButton';

/** The header's height without a status bar above it, as in a browser. */
const LOWEST_ENTRY_HEADER = 48;

export function newJournalEntryNavigationOptions({
  route,
}: ScreenProps<'New Journal Entry'>): StackNavigationOptions {
  const { isNewEntry } = route.params;
  // The height makes up for the status bar: without one it is 48, with one of 20 it is 28, and
  // from 24 upwards it stays at the floor of 24. The transition preset comes last, so its settings
  // win over those of entryHeader.
  return {
    ...entryHeader(route, {
      title: i18nService.t(isNewEntry ? 'common.newEntry' : 'common.entryDetails'),
      height: Math.max(24, LOWEST_ENTRY_HEADER - statusBarHeight),
      closeSize: 28,
    }),
    presentation: 'modal',
    ...TransitionPresets.ModalSlideFromBottomIOS,
  };
}

export function journalEntriesNavigationOptions(screen: StackScreen): StackNavigationOptions {
  return leftTitleHeader(screen, i18nService.t('journaling.header'));
}

const { header, clearButton } = testIDs.journaling.filters;

/** The first render comes before the screen has set the header's parameters, so these need fallbacks. */
function JournalFiltersHeader({
  filtersArray,
  filtersNumber = filtersArray.length,
  onCancel,
  onClear,
}: JournalFiltersParams) {
  const { t } = i18nService.useTranslation();
  // Hooks must run on every render, so this one is called even when onCancel will be used instead.
  const close = useCloseScreen();
  return (
    <JournalBar
      title={t('journaling.filters', { number: filtersNumber })}
      titleProps={accessibilityProdOrQA({ testId: header })}
      onBack={onCancel ?? close}
    >
      <SaveButton
        title={t('common.clear')}
        onPress={() => onClear?.()}
        {...accessibilityProdOrQA({ testId: clearButton })}
      />
    </JournalBar>
  );
}

/**
 * The params must hold filtersArray whenever filtersNumber is missing, as the count is then its
 * length.
 */
export function journalFiltersNavigationOptions({
  route,
}: ScreenProps<'Journal Filters'>): StackNavigationOptions {
  return {
    headerShown: true,
    header: () => <JournalFiltersHeader {...route.params} />,
  };
}

function JournalSortHeader({ onBack }: { onBack: () => void }) {
  const { t } = i18nService.useTranslation();
  return <JournalBar title={t('journaling.sort')} onBack={onBack} />;
}

export const journalSortNavigationOptions: StackNavigationOptions = {
  headerShown: true,
  header: ({ navigation }) => <JournalSortHeader onBack={navigation.goBack} />,
};
