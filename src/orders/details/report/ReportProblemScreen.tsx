/*
 * Puts the steps of a problem report into a sheet with a stack navigator of its own. A report
 * normally starts with the choice of a problem, and each step then navigates to the next by route
 * name. For a package reported earlier, a route parameter opens the sheet directly at the step
 * with the result, and also changes the sheet's title.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useSelector } from 'react-redux';
import { getOrderDetails } from '@/app/member/profile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { reflow } from '@/orders/details/narrowPhone';
import { OrderSheet } from '@/orders/details/sheets/OrderSheet';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { sheetStepOptions } from '@/ui/sheets/StepSheet';
import { AreaCheck } from './AreaCheck';
import { CheckAddress } from './CheckAddress';
import { ContactSupport, ErrorScreen, FoundPackage, OtherProblem } from './closingSteps';
import { PhoneNumber } from './PhoneNumber';
import { RefundRequest } from './RefundRequest';
import { RefundState, ReplacementState } from './resultSteps';
import { SelectProblem } from './SelectProblem';

const Stack = createStackNavigator();
const steps = structuredScreens.main.reportProblem;
const { missingPackage } = steps;

/**
 * The keys also define which values `initialRouteName` may have. A further step that is to be
 * opened directly needs a title here and a screen in the navigator below.
 */
const caseTitles = {
  [missingPackage.refundState]: 'reportProblem.refundRequested',
  [missingPackage.replacementState]: 'reportProblem.replacementRequested',
} as const;

interface ReportProblemParams {
  /** For a package that was reported earlier: the step that tells how its case stands. */
  initialRouteName?: keyof typeof caseTitles;
}

/**
 * Merges this screen's parameters into the shared map of screens, which lets `ScreenProps<'Report
 * Problem'>` type the route. `undefined` is allowed because a new report is opened without
 * parameters.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Report Problem': ReportProblemParams | undefined;
  }
}

/**
 * Without `initialRouteName` React Navigation starts at the first screen listed, so
 * `SelectProblem` has to stay on top. The name is read when the navigator mounts; a later change
 * of it does not move the member to another step.
 */
function ReportProblemNavigator({ initialRouteName }: ReportProblemParams) {
  return (
    <Stack.Navigator initialRouteName={initialRouteName} screenOptions={sheetStepOptions}>
      <Stack.Screen name={steps.main} component={SelectProblem} />
      <Stack.Screen name={missingPackage.checkAddress} component={CheckAddress} />
      <Stack.Screen name={missingPackage.contactSupport} component={ContactSupport} />
      <Stack.Screen name={missingPackage.areaCheck} component={AreaCheck} />
      <Stack.Screen name={missingPackage.foundPackage} component={FoundPackage} />
      <Stack.Screen name={missingPackage.phoneNumber} component={PhoneNumber} />
      <Stack.Screen name={missingPackage.refundRequest} component={RefundRequest} />
      <Stack.Screen name={missingPackage.replacementState} component={ReplacementState} />
      <Stack.Screen name={missingPackage.refundState} component={RefundState} />
      <Stack.Screen name={steps.other} component={OtherProblem} />
      <Stack.Screen name={steps.error} component={ErrorScreen} />
    </Stack.Navigator>
  );
}

export function ReportProblemScreen({ route }: ScreenProps<'Report Problem'>) {
  const { t } = i18nService.useTranslation();
  const number = useSelector(getOrderDetails)?.orderNumber ?? '';
  const initialRouteName = route.params?.initialRouteName;
  // Depends on how the sheet was opened, not on the step now shown: a report that starts at the
  // first step keeps the title with the order number even when it reaches a result step.
  const title = initialRouteName
    ? t(caseTitles[initialRouteName])
    : reflow(t('reportProblem.reportProblemForOrder', { number }));

  return (
    <OrderSheet title={title}>
      <ReportProblemNavigator initialRouteName={initialRouteName} />
    </OrderSheet>
  );
}
