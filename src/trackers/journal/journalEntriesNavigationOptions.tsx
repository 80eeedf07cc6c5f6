/*
 * Builds a stack screen's options with a back header whose title is large and left-aligned.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { backHeader, type StackScreen } from '@/ui/headers/backHeader';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';

export function journalEntriesNavigationOptions(screen: StackScreen): StackNavigationOptions {
  const title = i18nService.t('journaling.header');
  // The options from backHeader come first, so that the title settings below override any of the
  // same name.
  return {
    ...backHeader(screen, title),
    headerTitleAlign: 'left',
    headerTitle: () => <HeaderTitle title={title} size="large" />,
  };
}
