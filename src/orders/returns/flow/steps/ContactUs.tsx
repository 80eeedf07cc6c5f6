/*
 * Shows a support page that asks the member to get in touch, with the phone line between two texts
 * and no closing handler of its own.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { ContactUsText, Passage, SupportPage, SupportPhoneLine } from './SupportPage';

export function ContactUs() {
  const { t } = i18nService.useTranslation();
  return (
    <SupportPage title={t('initiateReturn.contactUs.header')}>
      <Passage>
        <ContactUsText>{t('initiateReturn.contactUs.needYou')}</ContactUsText>
        <SupportPhoneLine />
      </Passage>
      <ContactUsText>{t('initiateReturn.contactUs.happyToHelp')}</ContactUsText>
    </SupportPage>
  );
}
