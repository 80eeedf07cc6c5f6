/*
 * Hands the route to `entryHeader`, which reads the form's handlers from its parameters, and adds
 * the title and the sizes for a stored entry.
 */
import type { ParamListBase, RouteProp } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { entryHeader } from './entryHeader';

export function entryDetailsNavigationOptions({
  route,
}: {
  route: RouteProp<ParamListBase>;
}): StackNavigationOptions {
  return entryHeader(route, {
    title: i18nService.t('trackers.motion.entryDetails'),
    height: 54,
    closeSize: 28,
  });
}
