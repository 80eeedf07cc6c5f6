import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import loadCanvasKit from 'canvaskit-wasm';
import { GRID, glyphLayers } from './glyphOutlines';
import { picture } from './picture';
import { readSvg } from './readSvg';
import { type SelectionEntry, selectionTable } from './selectionTable';
import { trueTypeFont } from './trueTypeFont';

const ASSETS = 'src/assets';
const TABLE = 'src/assets/fonts/selection.json';
/** The part of the table that the app itself needs: each icon's code point. */
const CODE_POINTS = 'src/ui/icons/codePoints.json';

/** Pictures that a phone wants as PNG: the file, its drawing and its width in pixels. */
const PICTURES = [
  ['app/icon', 'app/icon', 1024],
  ['app/favicon', 'app/icon', 48],
  ['app/adaptive-icon', 'app/adaptive-icon', 1024],
  ['app/splash', 'app/splash', 1024],
  ['app/notification', 'app/notification', 96],
  ['avatars/default_avatar_sm', 'avatars/faces', 6 * 120],
  ['avatars/default_avatar_rg', 'avatars/faces', 6 * 300],
  ['avatars/default_avatar_lg', 'avatars/faces', 6 * 210],
] as const;

async function build() {
  const canvasKit = await loadCanvasKit();

  const draw = (file: string) => {
    try {
      return readSvg(canvasKit, readFileSync(file, 'utf8'));
    } catch (error) {
      throw new Error(`${file}: ${error instanceof Error ? error.message : error}`);
    }
  };

  const glyphs = readdirSync(join(ASSETS, 'icons'))
    .filter((file) => file.endsWith('.svg'))
    .map((file) => {
      const drawing = draw(join(ASSETS, 'icons', file));
      return {
        name: basename(file, '.svg'),
        width: Math.round((drawing.width / drawing.height) * GRID),
        layers: glyphLayers(canvasKit, drawing),
      };
    });
  const former: { icons: SelectionEntry[] } = JSON.parse(readFileSync(TABLE, 'utf8'));
  const table = selectionTable(glyphs, former.icons);

  writeFileSync(TABLE, JSON.stringify(table, null, 2));
  const codePoints = table.icons.map(({ properties }) => [properties.name, properties.code]);
  writeFileSync(CODE_POINTS, JSON.stringify(Object.fromEntries(codePoints), null, 2));
  writeFileSync(join(ASSETS, 'fonts/Kelvora.ttf'), trueTypeFont(table));
  for (const [file, source, width] of PICTURES) {
    const drawing = draw(join(ASSETS, `${source}.svg`));
    writeFileSync(join(ASSETS, `${file}.png`), picture(canvasKit, drawing, width));
  }
  console.log(`${glyphs.length} glyphs, ${PICTURES.length} pictures`);
}

build();
