import { type ComponentType, createElement, type Ref, useSyncExternalStore } from 'react';
import { en } from '@/core/i18n/translations/en';
import { es } from '@/core/i18n/translations/es';
import { preferredLanguages } from '@/platform/device/device';
import { setPageLanguage } from '@/platform/pageLanguage/pageLanguage';
import { Language } from './Language';
import type { TranslationKey } from './TranslationKey';

/** Values for the placeholders of a text. A numeric `count` also chooses between singular and plural. */
type TextValues = Record<string, unknown>;

type GroupOf<Key extends string> = Key extends `${infer Head}.${infer Rest}`
  ? Head | `${Head}.${GroupOf<Rest>}`
  : never;

/** The path of a group of texts, such as 'country.name'. */
type TranslationGroup = GroupOf<TranslationKey>;

export interface Translation {
  t: (key: TranslationKey, values?: TextValues) => string;
  tDynamic: (group: TranslationGroup, value: string, values?: TextValues) => string;
  i18n: { language: string };
}

/** The first of the phone's languages that the app speaks. */
export function phoneLanguage(): string {
  const known: string[] = Object.values(Language);
  const spoken = preferredLanguages().map((tag) => tag.toLowerCase().split(/[-_]/, 1)[0] ?? '');
  return spoken.find((language) => known.includes(language)) ?? Language.EN;
}

interface Texts {
  readonly [key: string]: string | Texts | undefined;
}

function findText(language: string, path: string): string | undefined {
  // Don't keep the tables in a constant: each is evaluated on first use, so start-up needn't evaluate both.
  let place: string | Texts | undefined = language === Language.ES ? es : en;
  for (const key of path.split('.')) place = typeof place === 'object' ? place[key] : undefined;
  return typeof place === 'string' ? place : undefined;
}

class I18nService {
  private language = phoneLanguage();
  private translation = this.currentTranslation();
  private readonly listeners = new Set<() => void>();

  constructor() {
    setPageLanguage(this.language);
  }

  t = (key: TranslationKey, values?: TextValues): string => this.textFor(key, values);

  /** For texts whose last key is a value of a back end or the phone. A value without a text shows the key path. */
  tDynamic = (group: TranslationGroup, value: string, values?: TextValues): string =>
    this.textFor(`${group}.${value}`, values);

  /** Re-renders the calling component when the language changes. */
  useTranslation = (): Translation => useSyncExternalStore(this.subscribe, () => this.translation);

  /** Like `useTranslation`, for a class component: it gets `t` as a prop. A `ref` reaches the component itself. */
  withTranslation<Props extends Pick<Translation, 't'>>(component: ComponentType<Props>) {
    const Translated = (props: Omit<Props, 't'> & { ref?: Ref<unknown> }) => {
      const { t } = this.useTranslation();
      return createElement(component, { ...props, t } as Props & { ref?: Ref<unknown> });
    };
    return Translated;
  }

  getCurrentLanguage = (): string => this.language;

  getHeaderRequestLanguage = (): 'en-us' | 'es-es' =>
    this.language === Language.EN ? 'en-us' : 'es-es';

  /** Without a code, changes to the phone's own language. */
  changeLanguage = async (code = phoneLanguage()): Promise<void> => {
    this.language = code;
    this.translation = this.currentTranslation();
    setPageLanguage(code);
    for (const listener of this.listeners) listener();
  };

  private subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  /** Falls back to the English text, and then to the key path. */
  private textFor(path: string, values: TextValues = {}): string {
    const { count } = values;
    const isPlural = typeof count === 'number' && Math.abs(count) !== 1;
    const textIn = (language: string) =>
      (isPlural ? findText(language, `${path}_plural`) : undefined) ?? findText(language, path);
    const text = textIn(this.language) ?? textIn(Language.EN) ?? path;
    return text.replace(/{{(.+?)}}/g, (_, name: string) => String(values[name] ?? ''));
  }

  /** New functions for each language, so that memoised texts are looked up again. */
  private currentTranslation(): Translation {
    return {
      t: (key, values) => this.t(key, values),
      tDynamic: (group, value, values) => this.tDynamic(group, value, values),
      i18n: { language: this.language },
    };
  }
}

export const i18nService = new I18nService();
