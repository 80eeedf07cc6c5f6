/*
 * Writes the table as an SVG font and has svg2ttf convert it. A glyph's layers become separate
 * characters with consecutive codes, each as wide as the whole glyph.
 */
import svg2ttf from 'svg2ttf';
import { GRID } from './glyphOutlines';
import type { SelectionTable } from './selectionTable';

/** The font file of a selection table: one character for each layer of a glyph. */
export function trueTypeFont({ icons, preferences }: SelectionTable): Uint8Array {
  const { metadata, metrics } = preferences.fontPref;
  // The baseline is a percentage of the grid: on a grid of 1024 the descent is 64 and the ascent
  // 960.
  const descent = (GRID * metrics.baseline) / 100;
  const ascent = GRID - descent;
  // Fonts count y upwards from the baseline, so with an ascent of 960 the y values 0 and 1024
  // become 960 and -64. The pattern needs each x and y as a pair with one space between.
  const upwards = (path: string) =>
    path.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) => `${x} ${ascent - Number(y)}`);

  const characters = icons.flatMap(({ icon, properties }) =>
    icon.paths.map((path, layer) => {
      const name = layer === 0 ? properties.name : `${properties.name}_${layer}`;
      const code = (properties.code + layer).toString(16);
      return `<glyph glyph-name="${name}" unicode="&#x${code};" horiz-adv-x="${icon.width ?? GRID}" d="${upwards(path)}"/>`;
    }),
  );
  const space = (GRID * metrics.whitespace) / 100;
  const source = `<svg xmlns="http://www.w3.org/2000/svg"><defs>
<font id="${metadata.fontFamily}" horiz-adv-x="${GRID}">
<font-face font-family="${metadata.fontFamily}" units-per-em="${GRID}" ascent="${ascent}" descent="${-descent}"/>
<glyph unicode="&#x20;" horiz-adv-x="${space}" d=""/>
${characters.join('\n')}
</font></defs></svg>`;

  // A fixed date: the same drawings give the same file.
  return svg2ttf(source, { ts: 0, description: 'The icons of Kelvora' }).buffer;
}
