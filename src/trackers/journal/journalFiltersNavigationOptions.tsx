/*
 * Builds the options of the filters screen, whose header takes its count of filters and its two
 * callbacks from the route's params.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SaveButton } from '@/ui/trackerForm/SaveButton';
import { JournalBar } from './JournalBar';
import type { JournalFiltersParams } from './JournalFiltersScreen';

const { header, clearButton } = testIDs.journaling.filters;

/**
 * The count falls back to 0, and a press whose callback is missing does nothing.
 */
function JournalFiltersHeader({ filtersNumber = 0, onCancel, onClear }: JournalFiltersParams) {
  const { t } = i18nService.useTranslation();
  return (
    <JournalBar
      title={t('journaling.filters', { number: filtersNumber })}
      titleProps={accessibilityProdOrQA({ testId: header })}
      onBack={() => onCancel?.()}
    >
      <SaveButton
        title={t('common.clear')}
        onPress={() => onClear?.()}
        {...accessibilityProdOrQA({ testId: clearButton })}
      />
    </JournalBar>
  );
}

export function journalFiltersNavigationOptions({
  route,
}: {
  route: { params?: object };
}): StackNavigationOptions {
  return {
    headerShown: true,
    // Spreading undefined gives no props, so a route without params still gets a header, titled
    // with 0 filters.
    header: () => <JournalFiltersHeader {...(route.params as JournalFiltersParams)} />,
  };
}
