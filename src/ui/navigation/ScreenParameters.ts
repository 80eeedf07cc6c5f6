import type { RouteName } from './structuredScreens';

/**
 * What screens are given by whoever opens them, by route name. A feature adds its own beside them,
 * with `declare module`; `| undefined` lets them be left out. A screen that isn't here takes none.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface ScreenParameters {}

export type ParametersOf<Name extends RouteName> = Name extends keyof ScreenParameters
  ? ScreenParameters[Name]
  : undefined;

/** The inputs of the screen that is registered under this name, and of its options. */
export interface ScreenProps<Name extends RouteName> {
  route: undefined extends ParametersOf<Name>
    ? { params?: ParametersOf<Name> }
    : { params: ParametersOf<Name> };
}

/** Where the name is one of several, the parameters have to suit them all. */
type Accepted<Name extends RouteName> = {
  [Each in Name]: (params: ParametersOf<Each>) => void;
}[Name] extends (params: infer Params) => void
  ? Params
  : never;

/** What follows the name in a call that opens a screen. */
export type Given<Name extends RouteName> =
  undefined extends Accepted<Name> ? [params?: Accepted<Name>] : [params: Accepted<Name>];

export type Navigate = <Name extends RouteName>(name: Name, ...given: Given<Name>) => void;

/** What a screen hands to its parameter `onResult`. */
export type ResultOf<Name extends RouteName> =
  ParametersOf<Name> extends { onResult: (result: infer Result) => void } ? Result : never;

export type ScreenWithResult = {
  [Name in RouteName]: [ResultOf<Name>] extends [never] ? never : Name;
}[RouteName];
