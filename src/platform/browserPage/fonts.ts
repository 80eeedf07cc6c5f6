import { Asset } from 'expo-asset';

const regular: number = require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf');
const semiBold: number = require('@expo-google-fonts/open-sans/600SemiBold/OpenSans_600SemiBold.ttf');
const icons: number = require('@/assets/fonts/Kelvora.ttf');
const materialIcons: number = require('@expo-google-fonts/material-icons/400Regular/MaterialIcons_400Regular.ttf');

/** The font families under their iOS names, where the weight selects the face, and under their Android names. */
const FACES = [
  { family: 'Open Sans', weight: 400, file: regular },
  { family: 'Open Sans', weight: 600, file: semiBold },
  { family: 'OpenSans-Regular', weight: 400, file: regular },
  { family: 'OpenSans-SemiBold', weight: 600, file: semiBold },
  { family: 'icomoon', weight: 400, file: icons },
  { family: 'Material Icons', weight: 400, file: materialIcons },
];

/** Texts stay hidden for the moment of loading instead of jumping from one typeface to another. */
export function installFonts(): void {
  const style = document.createElement('style');
  style.textContent = FACES.map(
    ({ family, weight, file }) =>
      `@font-face{font-family:"${family}";font-weight:${weight};font-display:block;src:url("${Asset.fromModule(file).uri}")}`,
  ).join('\n');
  document.head.append(style);
  // By itself, a browser requests a font only when a text on the page uses it.
  for (const { family, weight, file } of FACES) {
    if (file === materialIcons) continue;
    document.fonts.load(`${weight} 1em "${family}"`).catch(() => undefined);
  }
}
