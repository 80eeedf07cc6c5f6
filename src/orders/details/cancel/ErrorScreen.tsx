/*
 * Fills the shared error step with the texts and test IDs of the cancel flow; the saga shows it
 * when a request isn't accepted.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { ErrorStep } from '@/orders/details/sheets/ErrorStep';
import { testIDs } from '@/ui/testIDs/testIDs';

export function ErrorScreen() {
  const { t } = i18nService.useTranslation();
  return (
    <ErrorStep
      title={t('cancelOrder.errorScreen.wentWrong')}
      text={t('cancelOrder.errorScreen.tryAgain')}
      closeTitle={t('common.close')}
      ids={testIDs.cancelOrder}
    />
  );
}
