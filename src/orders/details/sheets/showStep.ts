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

/** Moves the open sheet on where it stands: a link may have covered it, and the member may be typing there. */
export const showStep: Navigate = (step, ...[params]) => {
  if (isSwitchOn('QA_AUTOMATION_BUILD')) {
    // There the step before it is a screen over the sheet, which has to go.
    navigationService.open(step, params);
    return;
  }
  const navigation = navigationService.getNavigationRef();
  const sheet = stackWith(step, navigation?.getRootState());
  const next = StackActions.push(step, params as object | undefined);
  if (sheet) navigation?.dispatch({ ...next, target: sheet.key });
};
