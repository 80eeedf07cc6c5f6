import type { CanvasKit, Path } from 'canvaskit-wasm';
import type { Drawing } from './readSvg';

export const GRID = 1024;

export interface Layer {
  colour: string;
  /** Path data on the font's grid, y downwards. */
  path: string;
}

/**
 * One outline for a drawing in `currentColor`, in which `white` rubs out what lies below it.
 * A drawing in other colours becomes one layer for each of its shapes.
 */
export function glyphLayers(canvasKit: CanvasKit, { height, shapes }: Drawing): Layer[] {
  const { Union, Difference } = canvasKit.PathOp;
  const toGrid = canvasKit.Matrix.scaled(GRID / height, GRID / height);
  const scaled = shapes.map(({ outline, colour }) => ({
    colour,
    outline: new canvasKit.PathBuilder(outline).transform(toGrid).detachAndDelete(),
  }));
  const nothing = new canvasKit.PathBuilder().detachAndDelete();
  const combine = (below: Path, above: Path, rubOut = false) => {
    const result = canvasKit.Path.MakeFromOp(below, above, rubOut ? Difference : Union);
    if (!result) throw new Error('two shapes could not be combined');
    return result;
  };

  if (!scaled.some(({ colour }) => colour === 'currentColor')) {
    return scaled.map(({ outline, colour }) => ({
      colour,
      path: pathData(canvasKit, combine(nothing, outline)),
    }));
  }
  const whole = scaled.reduce(
    (below, { outline, colour }) => combine(below, outline, colour === 'white'),
    nothing,
  );
  return [{ colour: 'currentColor', path: pathData(canvasKit, whole) }];
}

type Point = [x: number, y: number];

/** Points of one closed line: the start, then for each piece its control points and its end. */
interface Contour {
  start: Point;
  pieces: Point[][];
}

/**
 * Path data of an outline without overlaps. TrueType fills by direction, so a contour that lies
 * within an odd number of others, a hole, has to turn the other way.
 */
function pathData(canvasKit: CanvasKit, path: Path): string {
  const contours = readContours(canvasKit, path);
  const areas = contours.map((contour) => canvasKit.Path.MakeFromSVGString(writeContour(contour)));
  return contours
    .map((contour, index) => {
      const [x, y] = pointOn(contour);
      const around = areas.filter((area, other) => other !== index && area?.contains(x, y)).length;
      return writeContour(isClockwise(contour) === (around % 2 === 0) ? contour : reverse(contour));
    })
    .join('');
}

function readContours(canvasKit: CanvasKit, path: Path): Contour[] {
  const commands = path.toCmds();
  const contours: Contour[] = [];
  let pieces: Point[][] = [];
  let from: Point = [0, 0];
  let index = 0;
  const number = () => commands[index++] ?? 0;
  const point = (): Point => [number(), number()];
  const add = (...points: Point[]) => {
    pieces.push(points);
    from = points.at(-1) ?? from;
  };
  while (index < commands.length) {
    const verb = number();
    if (verb === canvasKit.MOVE_VERB) {
      from = point();
      pieces = [];
      contours.push({ start: from, pieces });
    } else if (verb === canvasKit.LINE_VERB) add(point());
    else if (verb === canvasKit.QUAD_VERB) add(point(), point());
    else if (verb === canvasKit.CUBIC_VERB) add(point(), point(), point());
    else if (verb === canvasKit.CONIC_VERB) {
      // Skia's arcs are conics, which a font lacks; two parabolas come close enough.
      const [control, end, weight] = [point(), point(), number()];
      const towards = ([x, y]: Point): Point => [
        (x + weight * control[0]) / (1 + weight),
        (y + weight * control[1]) / (1 + weight),
      ];
      const [first, last] = [towards(from), towards(end)];
      add(first, [(first[0] + last[0]) / 2, (first[1] + last[1]) / 2]);
      add(last, end);
    }
  }
  return contours;
}

const endOf = (piece: Point[] | undefined, otherwise: Point): Point => piece?.at(-1) ?? otherwise;

function writeContour({ start, pieces }: Contour): string {
  const write = (letter: string, points: Point[]) =>
    letter + points.map(([x, y]) => `${Math.round(x)} ${Math.round(y)}`).join(' ');
  const letters = ['', 'L', 'Q', 'C'];
  return `${write('M', [start])}${pieces.map((piece) => write(letters[piece.length] ?? '', piece)).join('')}Z`;
}

function reverse({ start, pieces }: Contour): Contour {
  const backwards = pieces.map((piece, index) => [
    ...piece.slice(0, -1).reverse(),
    endOf(pieces[index - 1], start),
  ]);
  return { start: endOf(pieces.at(-1), start), pieces: backwards.reverse() };
}

function isClockwise({ start, pieces }: Contour): boolean {
  const points = [start, ...pieces.flat()];
  const doubleArea = points.reduce((sum, [x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % points.length] ?? start;
    return sum + x * nextY - nextX * y;
  }, 0);
  return doubleArea > 0;
}

/** The middle of the first piece, as corners may touch another contour. */
function pointOn({ start, pieces }: Contour): Point {
  const controls = pieces[0]?.slice(0, -1) ?? [];
  const end = endOf(pieces[0], start);
  const weight = controls.length + 1;
  const middle = (axis: 0 | 1) =>
    controls.reduce((sum, control) => sum + weight * control[axis], start[axis] + end[axis]) /
    (2 + weight * controls.length);
  return [middle(0), middle(1)];
}
