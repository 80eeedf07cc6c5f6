/*
 * Builds the options of the sort screen, whose header goes back through the navigation object that
 * the stack hands to it.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { JournalBar } from './JournalBar';

/**
 * A component rather than inline JSX, because useTranslation is a hook.
 */
function JournalSortHeader({ onBack }: { onBack: () => void }) {
  const { t } = i18nService.useTranslation();
  return <JournalBar title={t('journaling.sort')} onBack={onBack} />;
}

export const journalSortNavigationOptions: StackNavigationOptions = {
  headerShown: true,
  header: ({ navigation }) => <JournalSortHeader onBack={navigation.goBack} />,
};
