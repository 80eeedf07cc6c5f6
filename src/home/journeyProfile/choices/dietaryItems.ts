/*
 * Turns the catalogue of dietary items into titled sections of active items, and lists of IDs into
 * the sorted, lower-case names that analytics gets. Preferences come before avoidances. An ID
 * without a matching item drops out of the reported names.
 */
import type { DietaryLists } from '@/app/member/journeyProfile/actions';
import type { DietaryCatalogue, DietaryItem } from '@/app/member/journeyProfile/records';
import type { Identifier } from '@/core/http/shapes';
import { i18nService } from '@/core/i18n/i18nService';

export interface DietarySection {
  /** The list to which this section's ticks are saved. */
  key: keyof DietaryLists;
  title: string;
  data: DietaryItem[];
}

function section(key: keyof DietaryLists, items: DietaryItem[] | undefined): DietarySection[] {
  // A missing list gives no section, while an empty one gives a section without rows.
  if (!items) return [];
  // The asterisk points to the note under the list.
  const title = `${i18nService.t(`journey.dietaryPreferences.${key}`)}*`;
  return [{ key, title, data: items.filter(({ active }) => active) }];
}

export function getDietaryPreferencesAndAvoidances(catalogue?: DietaryCatalogue): DietarySection[] {
  return [
    ...section('dietaryPreferences', catalogue?.dietary_preferences),
    ...section('avoidances', catalogue?.avoidances),
  ];
}

function reportedNames(ids: Identifier[], items: DietaryItem[]): string {
  return items
    .filter(({ id }) => ids.includes(id))
    .map(({ name }) => name.toLowerCase())
    .sort()
    .join(',');
}

export function getTealiumOriginalValue(
  savedIds: Identifier[],
  items: DietaryItem[],
): string | null {
  return savedIds.length > 0 ? reportedNames(savedIds, items) : null;
}

/** Names only the newly ticked items. */
export function getTealiumSetValue(
  tickedIds: Identifier[],
  savedIds: Identifier[],
  items: DietaryItem[],
): string | null {
  // With 22 saved and both 22 and 11 ticked, only the name of 11 is reported. If all ticked items
  // were saved before, the result is an empty string; null means that nothing is ticked.
  const newIds = tickedIds.filter((id) => !savedIds.includes(id));
  return tickedIds.length > 0 ? reportedNames(newIds, items) : null;
}
