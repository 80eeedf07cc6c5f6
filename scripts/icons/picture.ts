/*
 * Paints a drawing's filled outlines onto a transparent surface and returns the encoded image.
 * Shapes are painted in their given order, so a later one covers an earlier one.
 */
import type { CanvasKit } from 'canvaskit-wasm';
import type { Drawing } from './readSvg';

/** A drawing as a PNG file of the given width in pixels. */
export function picture(canvasKit: CanvasKit, drawing: Drawing, width: number): Uint8Array {
  const scale = width / drawing.width;
  // The height follows from the drawing's proportions: 24 × 24 at a width of 96 gives a scale of 4
  // and 96 rows.
  const surface = canvasKit.MakeSurface(width, Math.round(drawing.height * scale));
  if (!surface) throw new Error(`no surface ${width} pixels wide`);
  const canvas = surface.getCanvas();
  canvas.clear(canvasKit.TRANSPARENT);
  canvas.scale(scale, scale);
  const paint = new canvasKit.Paint();
  paint.setAntiAlias(true);
  for (const { outline, colour } of drawing.shapes) {
    paint.setColor(canvasKit.parseColorString(colour));
    canvas.drawPath(outline, paint);
  }
  const bytes = surface.makeImageSnapshot().encodeToBytes();
  if (!bytes) throw new Error('the picture could not be encoded');
  return bytes;
}
