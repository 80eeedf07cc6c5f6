/*
 * Holds the steps of a cancel request in one stack inside an order sheet. The stack starts at the
 * choice of a reason, because that screen is listed first and no initial route is named. The
 * confirmation and the error are reached from the saga, which shows one of them once the request
 * has an outcome.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { i18nService } from '@/core/i18n/i18nService';
import { OrderSheet } from '@/orders/details/sheets/OrderSheet';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { sheetStepOptions } from '@/ui/sheets/StepSheet';
import { CancelRequested } from './CancelRequested';
import { ErrorScreen } from './ErrorScreen';
import { SelectReason } from './SelectReason';

const Stack = createStackNavigator();
const steps = structuredScreens.main.cancelOrder;

function CancelOrderNavigator() {
  return (
    <Stack.Navigator screenOptions={sheetStepOptions}>
      <Stack.Screen name={steps.main} component={SelectReason} />
      <Stack.Screen name={steps.requested} component={CancelRequested} />
      <Stack.Screen name={steps.error} component={ErrorScreen} />
    </Stack.Navigator>
  );
}

export function CancelOrderScreen() {
  const { t } = i18nService.useTranslation();
  return (
    <OrderSheet title={t('cancelOrder.cancelOrderRequest')}>
      <CancelOrderNavigator />
    </OrderSheet>
  );
}
