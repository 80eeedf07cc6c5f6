import { around, between } from './chance';

export type Point = [x: number, y: number];

/** The gradients and the filter that the shapes refer to. The light comes from the upper left. */
export const DEFINITIONS = `<defs>
  <radialGradient id="bulge" cx=".42" cy=".38" r=".7">
    <stop stop-color="#fff" stop-opacity=".24"/>
    <stop offset=".55" stop-color="#fff" stop-opacity="0"/>
    <stop offset="1" stop-color="#3a1600" stop-opacity=".3"/>
  </radialGradient>
  <radialGradient id="hollow" cx=".53" cy=".54" r=".54">
    <stop offset=".76" stop-opacity="0"/><stop offset="1" stop-opacity=".24"/>
  </radialGradient>
  <filter id="soft" x="-1" y="-1" width="3" height="3"><feGaussianBlur stdDeviation="3"/></filter>
</defs>`;

export const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

export function polar(radius: number, degrees: number, [x, y]: Point = [0, 0]): Point {
  const angle = (degrees * Math.PI) / 180;
  return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
}

export const anywhere = (radius: number) =>
  polar(radius * Math.sqrt(between(0, 1)), between(0, 360));

export const placed = (svg: string, [x, y]: Point, degrees = 0, scale = 1) =>
  `<g transform="translate(${x} ${y}) rotate(${degrees}) scale(${scale})">${svg}</g>`;

export const raised = (svg: string, height = 2) =>
  `<g style="filter: drop-shadow(${height / 2}px ${height}px ${height}px #24100066)">${svg}</g>`;

export const blurred = (svg: string) => `<g filter="url(#soft)">${svg}</g>`;

export const disc = (radius: number, fill: string, [x, y]: Point = [0, 0]) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const box = (width: number, height: number, corner: number, fill: string) =>
  `<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" rx="${corner}" fill="${fill}"/>`;

export const line = (path: string, color: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round"/>`;

export const flat = (path: string, fill: string) => `<path d="${path}" fill="${fill}"/>`;

export const plump = (path: string, fill: string) => flat(path, fill) + flat(path, 'url(#bulge)');

function smoothOutline(points: Point[]) {
  const curves = points.map(([x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % points.length] as Point;
    return { corner: [x, y], end: [(x + nextX) / 2, (y + nextY) / 2] };
  });
  return `M${curves.at(-1)?.end}${curves.map(({ corner, end }) => `Q${corner} ${end}`).join('')}Z`;
}

/** An uneven oval with these half axes; a `squareness` towards 1 fills out its corners. */
export function lump(
  across: number,
  down = across,
  { rough = 0.1, corners = 9, squareness = 0 } = {},
) {
  const filledOut = (part: number) => Math.sign(part) * Math.abs(part) ** (1 - squareness);
  return smoothOutline(
    Array.from({ length: corners }, (_, index) => {
      const [x, y] = polar(1, (index * 360) / corners);
      const reach = 1 + around(rough);
      return [filledOut(x) * across * reach, filledOut(y) * down * reach];
    }),
  );
}

export const within = (path: string, svg: string) =>
  `<g style="clip-path: path('${path}') view-box">${svg}</g>`;

/** Small spots over a round area: pepper, seeds, a browned crust. */
export const specks = (count: number, area: number, size: number, color: string) =>
  times(count, () => disc(size * between(0.6, 1.3), color, anywhere(area)));
