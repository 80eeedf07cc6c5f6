import { i18nService } from '@/core/i18n/i18nService';
import { InformationBlock } from '@/ui/lists/InformationBlock';

/** The `stateProvince` of the addresses that get the notice. */
export const ALABAMA = 'AL';

export function AlabamaTaxNotice() {
  const { t } = i18nService.useTranslation();
  return <InformationBlock text={t('orderDetails.alabamaTax')} />;
}
