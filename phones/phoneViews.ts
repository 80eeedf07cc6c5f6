import { screen } from '@testing-library/react-native';

/** An element that React has rendered. */
export type Drawn = typeof screen.UNSAFE_root;

/** Returns the host elements, which the phone itself draws: its views, texts and fields. */
export function phoneViews(): Drawn[] {
  return screen.UNSAFE_root.findAll(({ type }) => typeof type === 'string');
}
