import { screen } from '@testing-library/react-native';

/** A part of what React has drawn. */
export type Drawn = typeof screen.UNSAFE_root;

/** What the phone itself gets to draw: its views, texts and fields. */
export function phoneViews(): Drawn[] {
  return screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string');
}
