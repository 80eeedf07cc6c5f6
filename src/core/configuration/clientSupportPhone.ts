import { settingText } from './environmentConfig';

/** Where members reach Client Support: as it is written, and as it is dialled. */
export const clientSupportPhone = {
  text: settingText('SUPPORT_PHONE_TEXT'),
  number: settingText('SUPPORT_PHONE_NUMBER'),
};
