import { i18nService } from '@/core/i18n/i18nService';
import { ContactUsText, Passage, PhoneLine, SupportPage } from './SupportPage';

export function ContactUs() {
  const { t } = i18nService.useTranslation();
  return (
    <SupportPage title={t('initiateReturn.contactUs.header')}>
      <Passage>
        <ContactUsText>{t('initiateReturn.contactUs.needYou')}</ContactUsText>
        <PhoneLine />
      </Passage>
      <ContactUsText>{t('initiateReturn.contactUs.happyToHelp')}</ContactUsText>
    </SupportPage>
  );
}
