import {
  CommonActions,
  type NavigationContainerRef,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { openRoute } from './openRoute';
import type { Navigate, ParametersOf, ResultOf, ScreenWithResult } from './ScreenParameters';
import { structuredScreens } from './structuredScreens';

type Container = NavigationContainerRef<ParamListBase>;
type Operation = 'navigate' | 'reset' | 'goBack' | 'setParams';

/** A container may lack these methods. `navigate`, `reset` and `goBack` then dispatch an action instead. */
type NavigationReference = Omit<Container, Operation> & Partial<Pick<Container, Operation>>;

/** Navigates for code outside the screens. Does nothing until the navigation container has mounted. */
class NavigationService {
  private reference?: NavigationReference;

  init = (reference?: NavigationReference | null): void => {
    this.reference = reference ?? undefined;
  };

  getNavigationRef = (): NavigationReference | undefined => this.reference;

  /** The foremost screen. Check it before a late response closes a screen: another one may be open by then. */
  getCurrentRoute = () => this.reference?.getCurrentRoute();

  navigate: Navigate = (name, ...[params]) => this.open(name, params);

  /** Like `navigate`, for the nested paths from `useNavigation`: no screen declares them as its parameters. */
  open = (routeName: string, params?: unknown): void => {
    if (this.reference) {
      openRoute(this.reference, routeName, params, this.reference.getRootState?.());
    }
  };

  /** Replaces all open screens with this one route. */
  reset = (name: string = structuredScreens.main.root): void => {
    const state = { index: 0, routes: [{ name }] };
    if (this.reference?.reset) this.reference.reset(state);
    else this.reference?.dispatch(CommonActions.reset(state));
  };

  /** The last of the routes becomes the screen shown, with the others beneath it. */
  redirect = (routes: { name: string }[]): void => {
    this.reference?.dispatch(CommonActions.reset({ index: routes.length - 1, routes }));
  };

  goBack = (): void => {
    if (this.reference?.goBack) this.reference.goBack();
    else this.reference?.dispatch(StackActions.pop());
  };

  setParams = (params: object): void => {
    this.reference?.setParams?.(params);
  };

  /** Settles with the first value that the opened screen hands to its parameter `onResult`. */
  navigateWithScreenResult = <Name extends ScreenWithResult>(
    name: Name,
    params: Omit<ParametersOf<Name>, 'onResult'>,
  ): Promise<ResultOf<Name>> =>
    new Promise((onResult) => {
      this.open(name, { onResult, ...params });
    });
}

export const navigationService = new NavigationService();
