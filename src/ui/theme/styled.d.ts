/*
 * Gives `theme` in style templates the type of `styledTheme`, so new theme entries are typed
 * without a change here.
 */
import 'styled-components/native';
import type { styledTheme } from './styledTheme';

type StyledTheme = typeof styledTheme;

/**
 * Extends the library's types only because the imports make this file a module; without them, it
 * would declare the module anew.
 */
declare module 'styled-components/native' {
  export interface DefaultTheme extends StyledTheme {}
}
