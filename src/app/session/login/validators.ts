import { i18nService } from '@/core/i18n/i18nService';
import { form } from '@/ui/forms/form';

/**
 * True for a valid text, or the error to show. False for an invalid e-mail address: `EmailInput` shows that error
 * itself, on blur.
 */
type Verdict = boolean | string;

type FieldText = string | null | undefined;

const MAX_LENGTH = 40;

const tooLong = () => i18nService.t('validationErrors.shouldBeLessThan', { number: MAX_LENGTH });
const required = () => i18nService.t('validationErrors.required');

/** Accepts spaces around the e-mail address: the forms trim it before they send it. */
export function validateEmailWithRestrictedSymbols(value: unknown): boolean {
  return form.validateEmail(String(value).trim());
}

export function validateEmail(value: FieldText): Verdict {
  if (!value) return required();
  return value.length > MAX_LENGTH ? tooLong() : validateEmailWithRestrictedSymbols(value);
}

export function validateResetPasswordEmail(value: FieldText): Verdict {
  return value ? validateEmail(value) : i18nService.t('validationErrors.enterValidEmail');
}

export function validateString(value: FieldText): Verdict {
  if (!value) return required();
  return value.length > MAX_LENGTH ? tooLong() : true;
}
