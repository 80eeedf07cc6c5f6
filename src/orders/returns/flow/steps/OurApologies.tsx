/*
 * Shows the apology that ends the flow when there is no created return to show. An unanswered
 * submission gets one short text, as its outcome is unknown; any other failure gets the full page
 * with the ways to reach support. Closing either page finishes the flow through the same handler.
 */
import { useSelector } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { useFinishReturn } from '@/orders/returns/flow/frame/useFinishReturn';
import { getIsSubmitReturnUnanswered } from '@/orders/returns/flow/selectors';
import { BrandWordmark } from '@/ui/text/BrandWordmark';
import { ContactUsText, Passage, SupportPage, SupportPhoneLine } from './SupportPage';

const TEXTS = 'initiateReturn.ourApologies';

export function OurApologies() {
  const { t } = i18nService.useTranslation();
  const finish = useFinishReturn();
  const title = t(`${TEXTS}.header`);

  // The hook may stand in this condition because it is called on each render, before any return.
  // Don't move it behind another condition.
  if (useSelector(getIsSubmitReturnUnanswered)) {
    return (
      <SupportPage title={title} onClose={finish}>
        <ContactUsText>{t(`${TEXTS}.noAnswer`)}</ContactUsText>
      </SupportPage>
    );
  }

  // Says that the return couldn't be processed, so it must not be reached while the outcome is
  // unknown.
  return (
    <SupportPage title={title} spokenTitle={t(`${TEXTS}.headerAccessibility`)} onClose={finish}>
      <Passage>
        <ContactUsText weight="semiBold">{t(`${TEXTS}.unableProcess`)}</ContactUsText>
        <ContactUsText weight="semiBold">{t(`${TEXTS}.canHelp`)}</ContactUsText>
      </Passage>
      <Passage>
        <ContactUsText>{t(`${TEXTS}.reachOut`)}</ContactUsText>
        <SupportPhoneLine />
      </Passage>
      <Passage>
        <ContactUsText>{t(`${TEXTS}.contactUs`)}</ContactUsText>
        <ContactUsText>
          {t(`${TEXTS}.supportTeam`)} <BrandWordmark /> {t(`${TEXTS}.clientExp`)}
        </ContactUsText>
      </Passage>
    </SupportPage>
  );
}
