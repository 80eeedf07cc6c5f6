import type { RouteName } from './structuredScreens';

/**
 * The parameters that screens take, by route name. Each feature declares those of its screens next to them, with
 * `declare module`. `| undefined` makes the parameters optional. A screen that isn't listed takes none.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface ScreenParameters {}

export type ParametersOf<Name extends RouteName> = Name extends keyof ScreenParameters
  ? ScreenParameters[Name]
  : undefined;

/** The props of the screen that is registered under this name. A function for its options gets them too. */
export interface ScreenProps<Name extends RouteName> {
  route: undefined extends ParametersOf<Name>
    ? { params?: ParametersOf<Name> }
    : { params: ParametersOf<Name> };
}

/** If `Name` is a union of names, the parameters have to fit all of these screens. */
type Accepted<Name extends RouteName> = {
  [Each in Name]: (params: ParametersOf<Each>) => void;
}[Name] extends (params: infer Params) => void
  ? Params
  : never;

/** The arguments that follow the screen's name in a call that opens it. */
export type Given<Name extends RouteName> =
  undefined extends Accepted<Name> ? [params?: Accepted<Name>] : [params: Accepted<Name>];

export type Navigate = <Name extends RouteName>(name: Name, ...given: Given<Name>) => void;

/** What a screen hands to its parameter `onResult`. */
export type ResultOf<Name extends RouteName> =
  ParametersOf<Name> extends { onResult: (result: infer Result) => void } ? Result : never;

export type ScreenWithResult = {
  [Name in RouteName]: [ResultOf<Name>] extends [never] ? never : Name;
}[RouteName];
