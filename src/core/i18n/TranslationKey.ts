import type { en } from '@/core/i18n/translations/en';

type KeyPaths<Table> = {
  [Key in keyof Table & string]: Table[Key] extends string ? Key : `${Key}.${KeyPaths<Table[Key]>}`;
}[keyof Table & string];

/** The path of an English text, such as 'common.cancel': a misspelt key doesn't compile. */
export type TranslationKey = KeyPaths<typeof en>;
