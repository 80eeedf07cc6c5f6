/** @jest-environment node */
import loadCanvasKit from 'canvaskit-wasm';
import { glyphLayers } from './glyphOutlines';
import { readSvg } from './readSvg';
import { type Glyph, selectionTable } from './selectionTable';

const LINES = 'fill="none" stroke="currentColor" stroke-width="2"';

// Points are in the drawing's own 24 × 24 units. In the first case (12, 6.5) is 5.5 from the
// centre, between the dot, which its stroke widens to radius 4, and the ring, whose inner edge is
// at 8.
test.each([
  {
    drawing: 'a dot within a ring',
    svg: `<g ${LINES}><circle cx="12" cy="12" r="9"/><circle cx="12" cy="12" r="3" fill="currentColor"/></g>`,
    filled: [
      [12, 12],
      [3, 12],
    ],
    empty: [
      [12, 6.5],
      [1, 1],
    ],
  },
  {
    drawing: 'a bow that closes on a box',
    svg: `<g ${LINES}><rect x="4" y="10" width="16" height="10"/><path d="M8 10V7a4 4 0 0 1 8 0v3"/></g>`,
    filled: [
      [8, 8],
      [4, 15],
    ],
    empty: [
      [12, 7],
      [12, 15],
    ],
  },
  {
    drawing: 'white over a disc, moved and turned',
    svg: '<circle cx="12" cy="12" r="10" fill="currentColor"/><path transform="translate(12 12) rotate(90)" d="M-8 -1h16v2h-16z" fill="white"/>',
    filled: [
      [5, 12],
      [19, 12],
    ],
    empty: [
      [12, 5],
      [12, 19],
    ],
  },
])('the font fills $drawing as the drawing does', async ({ svg, filled, empty }) => {
  const canvasKit = await loadCanvasKit();
  const layers = glyphLayers(
    canvasKit,
    readSvg(canvasKit, `<svg viewBox="0 0 24 24">${svg}</svg>`),
  );
  // A single layer is expected even where white lies over the disc: there the turned bar, upright
  // from y 4 to 20, has to be missing from the fill rather than become a second colour.
  expect(layers).toHaveLength(1);
  const outline = canvasKit.Path.MakeFromSVGString(layers[0]?.path ?? '');
  // The layer's path is in font units, so 12 of 24 becomes 512 of 1024. Without an outline the
  // answer is undefined, which equals neither true nor false, so the test fails.
  const isFilled = ([x = 0, y = 0]: number[]) =>
    outline?.contains((x * 1024) / 24, (y * 1024) / 24);
  expect(filled.map(isFilled)).toEqual(filled.map(() => true));
  expect(empty.map(isFilled)).toEqual(empty.map(() => false));
});

test('glyphs keep their code points when others come and go', () => {
  const glyph = (name: string, colours = 1): Glyph => ({
    name,
    width: 1024,
    layers: Array.from({ length: colours }, () => ({ colour: 'red', path: 'M0 0Z' })),
  });
  const codes = ({ icons }: ReturnType<typeof selectionTable>) =>
    Object.fromEntries(icons.map(({ properties }) => [properties.name, properties.code]));

  const first = selectionTable([glyph('Flag', 3), glyph('Lock'), glyph('Add')], []);
  expect(codes(first)).toEqual({ Add: 0xe900, Flag: 0xe901, Lock: 0xe904 });

  // Add has gone, so 0xe900 is free, but Back needs two codes in a row and 0xe901 belongs to Flag.
  // Back therefore gets 0xe905 and 0xe906, and Call fills the gap.
  const second = selectionTable(
    [glyph('Back', 2), glyph('Call'), glyph('Flag', 3), glyph('Lock')],
    first.icons,
  );
  expect(codes(second)).toEqual({ Flag: 0xe901, Lock: 0xe904, Back: 0xe905, Call: 0xe900 });
});
