/*
 * Maps the root route of each tab to its icon, texts and analytics name, with a fallback for
 * routes that aren't in the table. Texts are kept as translation keys and not as translated
 * strings, so the table can be built once, when the module loads, whatever the language. The label
 * helpers work on translated text, and `hasPhrase` applies `isPhrase` to the whole table.
 */
import { i18nService } from '@/core/i18n/i18nService';
import type { TranslationKey } from '@/core/i18n/TranslationKey';
import { structuredScreens } from '@/ui/navigation/structuredScreens';

interface Tab {
  icon: string;
  /**
   * Optional because the fallback tab has none. Code that shows or translates it must handle its
   * absence.
   */
  label?: TranslationKey;
  accessibilityLabel: TranslationKey;
  /** The tab's name in analytics. */
  location: string;
}

/**
 * Destructured for their `root` names, which are the keys of the table below.
 */
const { clientHome, verdalo, orders, profile } = structuredScreens.main.tabs;

/**
 * `Partial` makes a lookup yield `Tab | undefined`, so the compiler demands a fallback for names
 * that aren't listed. The analytics name may differ from the label: the profile tab reports
 * `account`.
 */
const TABS: Readonly<Partial<Record<string, Tab>>> = {
  [clientHome.root]: {
    icon: 'Home',
    label: 'tabs.labels.today',
    accessibilityLabel: 'tabs.accessibility.today',
    location: 'today',
  },
  [verdalo.root]: {
    icon: 'Recipes',
    label: 'tabs.labels.verdalo',
    accessibilityLabel: 'tabs.accessibility.verdalo',
    location: 'vdo',
  },
  [orders.root]: {
    icon: 'Orders',
    label: 'tabs.labels.orders',
    accessibilityLabel: 'tabs.accessibility.orders',
    location: 'orders',
  },
  [profile.root]: {
    icon: 'Profile',
    label: 'tabs.labels.profile',
    accessibilityLabel: 'tabs.accessibility.profile',
    location: 'account',
  },
};

/**
 * Shares its accessibility text and analytics name with the home tab, so an unlisted route counts
 * as `today` in analytics.
 */
const UNKNOWN_TAB: Tab = {
  icon: 'Kelvora',
  accessibilityLabel: 'tabs.accessibility.today',
  location: 'today',
};

/**
 * Always returns a tab, even when the route name is undefined, so callers need no check of their
 * own.
 */
export function tabOf(routeName: string | undefined): Tab {
  return TABS[routeName ?? ''] ?? UNKNOWN_TAB;
}

/** In Spanish, the label of the recipes tab is a whole phrase, which takes two lines. */
export function isPhrase(label: string): boolean {
  return label.includes(' ');
}

/**
 * Translates on each call and keeps nothing, so the answer follows the language that `i18nService`
 * uses at that moment. One label with a space is enough for true.
 */
export function hasPhrase(): boolean {
  return Object.values(TABS).some((tab) => tab?.label && isPhrase(i18nService.t(tab.label)));
}
