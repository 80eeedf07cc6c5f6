import { i18nService } from '@/core/i18n/i18nService';
import type { TranslationKey } from '@/core/i18n/TranslationKey';

/** What a meal log's `types` hold. */
export enum MealEntryType {
  Verdalo,
  Zestlet,
  Snack,
  /** Only in older logs. */
  OtherMeal,
  EAA,
  WheyProtein,
  Electrolytes,
  Other,
}

/** Older logs have one `type` instead of the list, and some have neither. */
export function getMealTypes(log: { types?: MealEntryType[]; type?: MealEntryType }) {
  return log.types ?? (log.type === undefined ? undefined : [log.type]);
}

/** The lean protein of a Verdalo meal. */
export enum LeanType {
  Lean,
  Leaner,
  Leanest,
  Unselected,
}

interface Option<Value> {
  title: string;
  value: Value;
}

interface OfferedType {
  value: MealEntryType;
  title: TranslationKey;
  shortTitle?: TranslationKey;
}

/** In the order in which every screen shows them. */
const offered: readonly OfferedType[] = [
  { value: MealEntryType.Zestlet, title: 'trackers.meal.zestlet' },
  { value: MealEntryType.Verdalo, title: 'trackers.meal.verdalo' },
  {
    value: MealEntryType.EAA,
    title: 'trackers.meal.EAA',
    shortTitle: 'trackers.meal.EAAShort',
  },
  { value: MealEntryType.Snack, title: 'trackers.meal.snack' },
  {
    value: MealEntryType.WheyProtein,
    title: 'trackers.meal.wheyProtein',
    shortTitle: 'trackers.meal.whey',
  },
  { value: MealEntryType.Other, title: 'trackers.meal.other' },
];

// Functions, so that the titles follow the language.

export function types(): Option<MealEntryType>[] {
  return offered.map(({ value, title }) => ({ value, title: i18nService.t(title) }));
}

export function shortTypes(): Option<MealEntryType>[] {
  return offered.map(({ value, title, shortTitle = title }) => ({
    value,
    title: i18nService.t(shortTitle),
  }));
}

/** Undefined for a type that is no longer offered. */
export function getShortTypeTitle(type: MealEntryType): string | undefined {
  return shortTypes().find(({ value }) => value === type)?.title;
}

export function getLeanTypes(): Option<LeanType>[] {
  return [
    { value: LeanType.Lean, title: i18nService.t('trackers.meal.lean') },
    { value: LeanType.Leaner, title: i18nService.t('trackers.meal.leaner') },
    { value: LeanType.Leanest, title: i18nService.t('trackers.meal.leanest') },
  ];
}
