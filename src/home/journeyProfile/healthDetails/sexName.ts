/*
 * Maps a sex to its translation key and returns the translated text for it.
 */
import { Sex } from '@/app/member/sexVocabulary';
import { i18nService } from '@/core/i18n/i18nService';

const keys = {
  [Sex.male]: 'male',
  [Sex.female]: 'female',
  [Sex.preferNotToSay]: 'preferNotToSay',
} as const;

export function sexName(sex: Sex): string {
  return i18nService.t(`journey.healthDetails.${keys[sex]}`);
}
