/*
 * Builds the table that describes the icon font, one entry for each glyph with its paths, colours
 * and code points. Glyphs are first ordered by their place in the former table; then the codes of
 * the known ones are reserved, and only after that do new ones look for gaps. Each layer needs a
 * code of its own, and the codes of one glyph follow each other without a break.
 */
import { GRID, type Layer } from './glyphOutlines';

export interface Glyph {
  name: string;
  width: number;
  layers: Layer[];
}

export interface SelectionEntry {
  properties: { name: string; code: number };
}

/** The first code point of our glyphs, in Unicode's Private Use Area. */
const FIRST_CODE = 0xe900;

/**
 * The selection table in the format of the IcoMoon tool. A glyph keeps the place and the code
 * points that the former table gave it; a new one comes last and takes the first free ones.
 */
export function selectionTable(glyphs: Glyph[], former: SelectionEntry[]) {
  // New names get a place behind every former one, and among themselves they are sorted by name.
  const place = (name: string) => {
    const index = former.findIndex(({ properties }) => properties.name === name);
    return index < 0 ? former.length : index;
  };
  const ordered = [...glyphs].sort(
    (a, b) => place(a.name) - place(b.name) || (a.name < b.name ? -1 : 1),
  );

  const known = new Map(former.map(({ properties }) => [properties.name, properties.code]));
  // Filled in two rounds: all known glyphs must be entered before firstCode runs, or a new glyph
  // could be given a code that a known one still uses. Glyphs that are no longer drawn aren't
  // entered, so their codes are free again.
  const taken = new Set<number>();
  const codesFrom = (first: number, { layers }: Glyph) => layers.map((_, index) => first + index);
  for (const glyph of ordered) {
    const first = known.get(glyph.name);
    if (first) for (const code of codesFrom(first, glyph)) taken.add(code);
  }
  const firstCode = (glyph: Glyph): number => {
    const first = known.get(glyph.name);
    if (first) return first;
    let candidate = FIRST_CODE;
    // Tries one start after another until the whole run is free. If only 0xe902 is taken, a glyph
    // with three layers fails at 0xe900, 0xe901 and 0xe902 and gets 0xe903 to 0xe905.
    while (codesFrom(candidate, glyph).some((code) => taken.has(code))) candidate += 1;
    for (const code of codesFrom(candidate, glyph)) taken.add(code);
    return candidate;
  };

  return {
    IcoMoonType: 'selection',
    icons: ordered.map((glyph, index) => {
      const { name, width, layers } = glyph;
      // For a new glyph firstCode also reserves what it finds, so it is called just once for each
      // glyph.
      const codes = codesFrom(firstCode(glyph), glyph);
      const isMulticolor = layers.length > 1;
      // A glyph with one layer carries no colour.
      const attrs = isMulticolor ? layers.map(({ colour }) => ({ fill: colour })) : [];
      return {
        icon: {
          paths: layers.map(({ path }) => path),
          attrs,
          ...(width !== GRID && { width }),
          isMulticolor,
          isMulticolor2: false,
          grid: 0,
          tags: [name],
        },
        attrs,
        properties: {
          order: index + 1,
          id: index,
          name,
          prevSize: 24,
          code: codes[0] ?? 0,
          ...(isMulticolor && { codes }),
        },
        setIdx: 0,
        setId: 5,
        iconIdx: index,
      };
    }),
    height: GRID,
    metadata: { name: 'icomoon' },
    preferences: {
      showGlyphs: true,
      showQuickUse: true,
      showQuickUse2: true,
      showSVGs: true,
      fontPref: {
        prefix: 'icon-',
        metadata: { fontFamily: 'icomoon' },
        metrics: { emSize: GRID, baseline: 6.25, whitespace: 50 },
        embed: false,
      },
      imagePref: {},
      historySize: 50,
      showCodes: true,
      gridSize: 16,
    },
  };
}

export type SelectionTable = ReturnType<typeof selectionTable>;
