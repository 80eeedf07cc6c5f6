import { StackActions } from '@react-navigation/native';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { navigationService } from '@/ui/navigation/navigationService';
import type { Navigator } from '@/ui/navigation/openRoute';
import type { Navigate } from '@/ui/navigation/ScreenParameters';

function stackWith(step: string, navigator: Navigator | undefined): Navigator | undefined {
  if (navigator?.routeNames?.includes(step)) return navigator;
  for (const route of navigator?.routes ?? []) {
    const stack = stackWith(step, route.state);
    if (stack) return stack;
  }
  return undefined;
}

/**
 * Pushes a step inside the open sheet, without bringing the sheet to the front: a deep link may have covered it with
 * another screen, where the member may be typing.
 */
export const showStep: Navigate = (step, ...[params]) => {
  if (isSwitchOn('QA_AUTOMATION_BUILD')) {
    // In a QA build, the previous step is a screen above the sheet, and has to close.
    navigationService.open(step, params);
    return;
  }
  const navigation = navigationService.getNavigationRef();
  const sheet = stackWith(step, navigation?.getRootState());
  const next = StackActions.push(step, params as object | undefined);
  if (sheet) navigation?.dispatch({ ...next, target: sheet.key });
};
