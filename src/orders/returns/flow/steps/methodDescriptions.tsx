/*
 * Describes the two return methods, each with a link to the carrier's page for finding a place to
 * hand over the parcel.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { Paragraph } from '@/orders/returns/blocks/blockParts';
import { carrierPages } from '@/orders/returns/carrierPages';
import { InlineLink } from './InlineLink';

export function QrReturnMethodDescription() {
  const { t } = i18nService.useTranslation();
  const texts = 'initiateReturn.selectMethod.qrMethod';
  // A space is put before the link but none after it, so the text of `storeWillPack` has to begin
  // with its own space or punctuation.
  return (
    <Paragraph color="blackMineShaft">
      {t(`${texts}.receiveQR`)}{' '}
      <InlineLink address={carrierPages.storeLocator} spoken={t(`${texts}.linkAccessibility`)}>
        {t(`${texts}.upsStore`)}
      </InlineLink>
      {t(`${texts}.storeWillPack`)}
    </Paragraph>
  );
}

export function LabelReturnMethodDescription() {
  const { t } = i18nService.useTranslation();
  const texts = 'initiateReturn.selectMethod.labelMethod';
  return (
    <Paragraph color="blackMineShaft">
      {t(`${texts}.printLabel`)}{' '}
      <InlineLink address={carrierPages.dropOffLocator} spoken={t(`${texts}.linkAccessibility`)}>
        {t(`${texts}.upsPoint`)}
      </InlineLink>
    </Paragraph>
  );
}
