import { type BackendModule, createInstance, type LanguageDetectorAsyncModule } from 'i18next';
import { type ComponentType, createElement, type Ref, useSyncExternalStore } from 'react';
import { en } from '@/core/i18n/translations/en';
import { es } from '@/core/i18n/translations/es';
import { Logger } from '@/core/telemetry/Logger';
import { preferredLanguages } from '@/platform/device/device';
import { setPageLanguage } from '@/platform/pageLanguage/pageLanguage';
import { Language } from './Language';
import type { TranslationKey } from './TranslationKey';
import { withPluralForms } from './withPluralForms';

const NAMESPACE = 'kelvoraTest';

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

const languageDetector: LanguageDetectorAsyncModule = {
  type: 'languageDetector',
  async: true,
  callbackApi: true,
  detect: (answer) => answer(phoneLanguage()),
  /** The member's choice is kept by the back end, never on the phone. */
  cacheUserLanguage() {},
};

/** Asked once for each language, when it is first shown. */
const textTables: BackendModule = {
  type: 'backend',
  init() {},
  read: (language, _namespace, answer) =>
    answer(null, withPluralForms(language === Language.ES ? es : en)),
};

class I18nService {
  private readonly i18nInstance = createInstance().use(languageDetector).use(textTables);
  private translation: Translation;

  constructor() {
    this.i18nInstance.init(
      {
        initAsync: false,
        ns: NAMESPACE,
        defaultNS: NAMESPACE,
        fallbackLng: Language.EN,
        load: 'currentOnly',
        nsSeparator: false,
        // The default, but unless it is named, each key is searched for signs that it is a sentence.
        keySeparator: '.',
        interpolation: { escapeValue: false },
        missingInterpolationHandler: () => '',
        returnedObjectHandler: (key: string) => key,
      },
      (error) => {
        if (error) Logger.error(error);
      },
    );
    this.translation = this.currentTranslation();
    setPageLanguage(this.getCurrentLanguage());
    this.i18nInstance.on('languageChanged', (language) => {
      this.translation = this.currentTranslation();
      setPageLanguage(language);
    });
  }

  t = (key: TranslationKey, values?: TextValues): string => this.i18nInstance.t(key, values);

  /** For texts whose last key is a value of a back end or the phone. A value without a text shows the key path. */
  tDynamic = (group: TranslationGroup, value: string, values?: TextValues): string =>
    this.i18nInstance.t(`${group}.${value}`, values);

  /** Draws the calling component again when the language changes. */
  useTranslation = (): Translation => useSyncExternalStore(this.subscribe, () => this.translation);

  /** The same for a class component, which gets `t` as a prop. A `ref` reaches the component itself. */
  withTranslation<Props extends Pick<Translation, 't'>>(component: ComponentType<Props>) {
    const Translated = (props: Omit<Props, 't'> & { ref?: Ref<unknown> }) => {
      const { t } = this.useTranslation();
      return createElement(component, { ...props, t } as Props & { ref?: Ref<unknown> });
    };
    return Translated;
  }

  getCurrentLanguage = (): string => this.i18nInstance.language;

  getHeaderRequestLanguage = (): 'en-us' | 'es-es' =>
    this.getCurrentLanguage() === Language.EN ? 'en-us' : 'es-es';

  /** Without a code, the phone's own language. */
  changeLanguage = async (code?: string): Promise<void> => {
    await this.i18nInstance.changeLanguage(code);
  };

  private subscribe = (onChange: () => void) => {
    this.i18nInstance.on('languageChanged', onChange);
    return () => this.i18nInstance.off('languageChanged', onChange);
  };

  /** New functions for each language, so that memoised texts are looked up again. */
  private currentTranslation(): Translation {
    return {
      t: (key, values) => this.t(key, values),
      tDynamic: (group, value, values) => this.tDynamic(group, value, values),
      i18n: { language: this.getCurrentLanguage() },
    };
  }
}

export const i18nService = new I18nService();
