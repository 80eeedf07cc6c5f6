import { i18nService } from '@/core/i18n/i18nService';
import type { TranslationKey } from '@/core/i18n/TranslationKey';

/** What the recipe back end filters by; it reads a tag with a comma as several. */
export interface CategoryFilter {
  protein?: string[];
  vegetables?: string[];
  /** Names what the recipes must be free of. */
  dietaryNeeds?: string[];
  /** Minutes; empty for any time. */
  cookingTime?: number[];
}

interface Chip {
  displayName: string;
  tagId?: string | number;
}

export interface CategorySection {
  group: keyof CategoryFilter;
  title: string;
  data: Chip[];
}

function chip(name: TranslationKey, tagId?: Chip['tagId']): Chip {
  return { displayName: i18nService.t(name), tagId };
}

const protein = () => [
  chip('verdalo.proteinCategory.poultry', 'poultry'),
  chip('verdalo.proteinCategory.beef', 'beef'),
  chip('verdalo.proteinCategory.pork', 'pork'),
  chip('verdalo.proteinCategory.seafood', 'fish, shellfish'),
  chip('verdalo.proteinCategory.tofu', 'tofu'),
  chip('verdalo.proteinCategory.eggs', 'eggs'),
  chip('verdalo.proteinCategory.cheese', 'cheese'),
];

const vegetables = () => [
  chip('verdalo.vegetablesCategory.leafyGreens', 'leafy greens'),
  chip('verdalo.vegetablesCategory.mushrooms', 'mushrooms'),
  chip('verdalo.vegetablesCategory.squash', 'squash'),
  chip('verdalo.vegetablesCategory.cauliflower', 'cauliflower'),
  chip('verdalo.vegetablesCategory.cabbage', 'cabbage'),
  chip('verdalo.vegetablesCategory.broccoli', 'broccoli'),
  chip('verdalo.vegetablesCategory.eggplant', 'eggplant'),
  chip('verdalo.vegetablesCategory.peppers', 'peppers'),
  chip('verdalo.vegetablesCategory.tomatoes', 'tomatoes'),
  chip('verdalo.vegetablesCategory.cucumbers', 'cucumbers'),
  chip('verdalo.vegetablesCategory.greenBeans', 'green beans'),
];

const dietary = () => [
  chip('verdalo.dietaryCategory.glutenFree', 'all gluten'),
  chip('verdalo.dietaryCategory.soyFree', 'soy'),
  chip('verdalo.dietaryCategory.dairyFree', 'all dairy'),
  chip('verdalo.dietaryCategory.nutFree', 'all tree nuts, peanuts'),
  chip('verdalo.dietaryCategory.shellfishFree', 'all shellfish'),
  chip('verdalo.dietaryCategory.eggFree', 'egg'),
  chip('verdalo.dietaryCategory.vegetarian', 'meat, fish'),
];

const cookingTime = () => [
  chip('verdalo.timeCategory.15min', 15),
  chip('verdalo.timeCategory.30min', 30),
  chip('verdalo.timeCategory.45min', 45),
  chip('verdalo.timeCategory.60min', 60),
  chip('verdalo.timeCategory.anyTime'),
];

/** Returns the chips in the current language. */
export function categoriesData(): CategorySection[] {
  const section = (group: CategorySection['group'], data: Chip[]) => ({
    group,
    title: i18nService.t(`verdalo.${group}`),
    data,
  });
  return [
    section('protein', protein()),
    section('vegetables', vegetables()),
    section('dietaryNeeds', dietary()),
    section('cookingTime', cookingTime()),
  ];
}

/** The name of the chip that sets this filter, in the current language. */
export function chipName(filter: CategoryFilter): string | undefined {
  const section = categoriesData().find(({ group }) => filter[group]);
  return section?.data.find(({ tagId }) => tagId === filter[section.group]?.[0])?.displayName;
}
