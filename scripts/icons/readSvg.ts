/*
 * Turns SVG text into a flat list of filled outlines with their colours, in the units of the
 * viewBox. The tree is walked from the root down, and each group hands its paint attributes and
 * its combined matrix to its children. A shape's geometry is built first, then filled, stroked or
 * both, and only then moved into place. Whatever can't be read ends in an error, so that no part
 * of a drawing goes missing unnoticed.
 */
import type { CanvasKit, Path } from 'canvaskit-wasm';
import { DomUtils, parseDocument } from 'htmlparser2';

export interface Shape {
  /** The filled area: strokes have become outlines, as a font has no strokes. */
  outline: Path;
  colour: string;
}

export interface Drawing {
  width: number;
  height: number;
  shapes: Shape[];
}

type Element = ReturnType<typeof DomUtils.findAll>[number];
type Attributes = Record<string, string | undefined>;

/**
 * What holds at the root when nothing is set: a shape without any paint attributes is filled black
 * and has no stroke.
 */
const DEFAULTS: Attributes = { fill: 'black', stroke: 'none', 'stroke-width': '1' };

/**
 * Only these pass from a group to its children. Geometry such as x or r stays with the element
 * that carries it.
 */
const INHERITED = ['fill', 'stroke', 'stroke-width', 'stroke-linecap', 'stroke-linejoin'];

/** Reads the part of SVG that our drawings use. Throws an error that names any other element or transformation. */
export function readSvg(canvasKit: CanvasKit, source: string): Drawing {
  // XML mode keeps the case of names; otherwise viewBox would arrive as viewbox and not be found.
  const root = DomUtils.findOne(
    ({ name }) => name === 'svg',
    parseDocument(source, { xmlMode: true }).children,
  );
  // A missing viewBox gives an empty list, so left is undefined and the check below throws. A
  // width or height of 0 is refused too, since a scale is later divided by it.
  const [left, top, width, height] = numbers(root?.attribs.viewBox);
  if (!root || left !== 0 || top !== 0 || !width || !height) {
    throw new Error('an <svg> with a viewBox that starts at 0 0 is needed');
  }

  const shapes: Shape[] = [];
  const visit = (element: Element, handedDown: Attributes, handedMatrix: number[]) => {
    // The element's own attributes come last and so win over those handed down.
    const attributes = { ...handedDown, ...element.attribs };
    // The parent's matrix stands on the left, so a point goes through the element's own
    // transformation first and then through those of its groups.
    const matrix = canvasKit.Matrix.multiply(
      handedMatrix,
      transformation(canvasKit, element.attribs.transform),
    );
    // Text between the tags has no attribs and is dropped here, so white space never reaches
    // geometry.
    const children = element.children.filter((child): child is Element => 'attribs' in child);
    if (element.name === 'svg' || element.name === 'g') {
      const inherited = Object.fromEntries(INHERITED.map((name) => [name, attributes[name]]));
      for (const child of children) visit(child, inherited, matrix);
      return;
    }
    const path = geometry(canvasKit, element);
    // Placing comes after stroking, so a transformation also scales the width of the stroke, as
    // SVG demands.
    const place = (outline: Path) =>
      new canvasKit.PathBuilder(outline).transform(matrix).detachAndDelete();
    if (attributes.fill && attributes.fill !== 'none') {
      if (attributes['fill-rule'] === 'evenodd') path.setFillType(canvasKit.FillType.EvenOdd);
      shapes.push({ outline: place(path), colour: attributes.fill });
    }
    // The stroke is added after the fill and is therefore painted over it, covering the inner half
    // of its own width.
    if (attributes.stroke && attributes.stroke !== 'none') {
      shapes.push({
        outline: place(stroked(canvasKit, path, attributes)),
        colour: attributes.stroke,
      });
    }
  };
  visit(root, DEFAULTS, canvasKit.Matrix.identity());
  return { width, height, shapes };
}

function geometry(canvasKit: CanvasKit, { name, attribs }: Element): Path {
  const value = (attribute: string) => Number(attribs[attribute] ?? 0);
  const builder = new canvasKit.PathBuilder();
  switch (name) {
    case 'path': {
      const path = canvasKit.Path.MakeFromSVGString(attribs.d ?? '');
      if (!path) throw new Error(`this path can't be read: ${attribs.d}`);
      return path;
    }
    case 'circle':
      return builder.addCircle(value('cx'), value('cy'), value('r')).detachAndDelete();
    case 'rect': {
      const box = canvasKit.XYWHRect(value('x'), value('y'), value('width'), value('height'));
      // One radius serves both directions; without rx it is 0 and the corners are square.
      return builder.addRRect(canvasKit.RRectXY(box, value('rx'), value('rx'))).detachAndDelete();
    }
    default:
      throw new Error(`<${name}> is not drawn here; use path, circle, rect or g`);
  }
}

function stroked({ StrokeCap, StrokeJoin }: CanvasKit, path: Path, attributes: Attributes): Path {
  const outline = path.makeStroked({
    width: Number(attributes['stroke-width']),
    cap: attributes['stroke-linecap'] === 'round' ? StrokeCap.Round : StrokeCap.Butt,
    join: attributes['stroke-linejoin'] === 'round' ? StrokeJoin.Round : StrokeJoin.Miter,
    // Curves are refined as if the drawing were as large as the font's grid.
    precision: 50,
  });
  if (!outline) throw new Error('a stroke has no outline');
  return outline;
}

/**
 * Steps are multiplied from left to right, so the last one acts first: with "translate(12 12)
 * rotate(90)" the point (8, 0) turns to (0, 8) and then moves to (12, 20). Empty or absent text
 * gives the identity.
 */
function transformation({ Matrix }: CanvasKit, text = ''): number[] {
  let matrix = Matrix.identity();
  for (const [, name, list] of text.matchAll(/(\w+)\(([^)]*)\)/g)) {
    // Left-out values become 0, which suits translate and the turning point of rotate; scale takes
    // its first value again, so scale(2) is even in both directions.
    const [first = 0, second = 0, third = 0] = numbers(list);
    if (name === 'translate') matrix = Matrix.multiply(matrix, Matrix.translated(first, second));
    else if (name === 'scale')
      matrix = Matrix.multiply(matrix, Matrix.scaled(first, second || first));
    else if (name === 'rotate') {
      matrix = Matrix.multiply(matrix, Matrix.rotated((first * Math.PI) / 180, second, third));
    } else throw new Error(`the transformation ${name} is not known here`);
  }
  return matrix;
}

/**
 * Splits at commas and white space, so "0 0 24 24" and "0,0,24,24" give the same list, and absent
 * text gives an empty one.
 */
const numbers = (text = ''): number[] =>
  text
    .split(/[\s,]+/)
    .filter(Boolean)
    .map(Number);
