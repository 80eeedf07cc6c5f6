import { Dimensions, StyleSheet, View } from 'react-native';
import { phoneViews } from './phoneViews';
import { renderWithProviders } from './renderWithProviders';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

test('the surface of the water is drawn from one end of its place to the other', () => {
  const phone = { ...Dimensions.get('window'), width: 390 };
  Dimensions.set({ window: phone, screen: phone });
  // `Wave` reads the width of the screen on import, so import it only now.
  const {
    Wave,
  }: typeof import('@/trackers/water/tile/Wave') = require('@/trackers/water/tile/Wave');
  renderWithProviders(
    <Wave size={90} fill={0.5} waveColor="blue">
      <View />
    </Wave>,
  );
  const [surface] = phoneViews().filter(({ props }) => props.vbWidth);
  const { vbWidth, vbHeight, align, style } = surface?.props ?? {};
  const { width, height } = StyleSheet.flatten(style);
  const proportionalWidth = Math.min(width, (vbWidth * height) / vbHeight);
  expect(align === 'none' ? width : proportionalWidth).toBe(width);
});
