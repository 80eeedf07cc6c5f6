import { settingText } from './environmentConfig';

/** The phone number of Client Support, as it is shown and as it is dialled. */
export const clientSupportPhone = {
  text: settingText('SUPPORT_PHONE_TEXT'),
  number: settingText('SUPPORT_PHONE_NUMBER'),
};
