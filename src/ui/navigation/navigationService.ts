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

/** A container that lacks one of the operations is sent the action instead. */
type NavigationReference = Omit<Container, Operation> & Partial<Pick<Container, Operation>>;

/** Moves between screens for code outside them. Before the container stands, it does nothing. */
class NavigationService {
  private reference?: NavigationReference;

  init = (reference?: NavigationReference | null): void => {
    this.reference = reference ?? undefined;
  };

  getNavigationRef = (): NavigationReference | undefined => this.reference;

  /** The foremost screen. A late answer asks for it, so as not to close another one than its own. */
  getCurrentRoute = () => this.reference?.getCurrentRoute();

  navigate: Navigate = (name, ...[params]) => this.open(name, params);

  /** For the facade's paths through the navigators, which no screen declares. */
  open = (routeName: string, params?: unknown): void => {
    if (this.reference) {
      openRoute(this.reference, routeName, params, this.reference.getRootState?.());
    }
  };

  /** Leaves one route alone in the whole app. */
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
