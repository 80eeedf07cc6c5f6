/*
 * Holds the picture of each product as SVG text, put together from a few helpers that return one
 * element each. A scene lays its parts over a coloured wall and a faint shadow, and later parts
 * cover earlier ones. The caller supplies the surrounding svg element with its 64 × 64 viewBox.
 */
import type { products } from '../../backend/shop/products';

const PAPER = '#fffdf8';
const NAVY = '#27345c';

/**
 * Corners are rounded by 2 unless told otherwise; the wall passes 0 so that its colour reaches
 * into the corners of the picture.
 */
const rect = (x: number, y: number, width: number, height: number, fill: string, radius = 2) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;
const circle = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
const path = (outline: string, fill: string) => `<path d="${outline}" fill="${fill}"/>`;

/** The parts are drawn on a square of 64 × 64, and stand on the line y = 54. */
const scene = (wall: string, ...parts: string[]) =>
  `${rect(0, 0, 64, 64, wall, 0)}<ellipse cx="32" cy="54" rx="23" ry="2.5" opacity="0.1"/>${parts.join('')}`;

/**
 * The body goes from y 11 to 54 and so ends on the line where things stand. A darker strip over
 * its right edge, from x 44 to 49, gives it depth. The pale disc around (30, 28) is left for the
 * product's own motif, which therefore has to come after the carton in a scene.
 */
const carton = (color: string) =>
  rect(15, 11, 34, 43, color) +
  rect(44, 11, 5, 43, '#00000018') +
  circle(30, 28, 11, PAPER) +
  rect(21, 43, 18, 2.4, PAPER, 1.2) +
  rect(24, 47.5, 12, 1.8, '#ffffffa0', 0.9);

/**
 * The type asks for an entry under each product's key, so a new product without a drawing fails
 * the type check. In the kit, the packs start 9.7 apart at y 13 and 17 by turns; they are 20 high,
 * and the box drawn after them from y 27 hides their lower ends.
 */
export const DRAWINGS: Record<keyof typeof products, string> = {
  lemonBars: scene(
    '#fdf6d8',
    carton('#eebc2b'),
    path('M22 29q3-8 11-6l4 1 1 4q-4 8-12 6l-3-1z', '#f5cb33'),
    path('M31 23q1-5 6-4-1 5-6 4z', '#5f9e58'),
  ),
  cocoaShake: scene(
    '#f3e9e1',
    carton('#7d5140'),
    rect(31, 19, 1.4, 7, '#d9604c', 0.7),
    path('M25 24h10l-1.4 12h-7.2z', '#9a6850'),
  ),
  tomatoSoup: scene(
    '#fce9e3',
    carton('#d9604c'),
    '<ellipse cx="30" cy="27" rx="7.5" ry="3" fill="#d9604c"/>',
    path('M22 27h16a8 8 0 0 1-16 0z', NAVY),
    circle(31, 24, 1.3, '#5f9e58'),
  ),
  berryOats: scene(
    '#efe9f7',
    carton('#7c62b3'),
    circle(26, 30.5, 3.8, '#4b4f9e'),
    circle(34, 30.5, 3.8, '#c2456b'),
    circle(30, 24, 3.8, '#7c62b3'),
  ),
  shaker: scene(
    '#e3f1f5',
    path('M21 20h22l-2.5 34h-17z', '#a9d4e0'),
    path('M22 34h20l-1.5 20h-17z', '#5aa7bd'),
    rect(34, 9, 6, 7, '#eebc2b', 1.5),
    rect(19.5, 14, 25, 7, NAVY),
    ...[27, 33, 39, 45].map((y) => rect(26, y, 5, 1.2, PAPER, 0.6)),
  ),
  booklet: scene(
    '#e7f3e4',
    rect(19, 13, 30, 41, PAPER),
    rect(16, 11, 31, 43, '#5f9e58'),
    rect(16, 11, 4, 43, '#00000020'),
    path('M27 35q-1-14 14-14 1 14-14 14z', PAPER),
    rect(26, 42, 15, 2.4, PAPER, 1.2),
  ),
  vitamins: scene(
    '#fdeedd',
    rect(20, 20, 24, 34, '#e8913a', 5),
    rect(22.5, 13, 19, 8, NAVY),
    rect(20, 29, 24, 17, PAPER, 0),
    rect(25, 34.5, 14, 6, '#eebc2b', 3),
    path('M32 34.5h4a3 3 0 0 1 0 6h-4z', '#5f9e58'),
  ),
  kit: scene(
    '#e6ebf7',
    ...['#7d5140', '#eebc2b', '#d9604c', '#7c62b3'].map((color, index) =>
      rect(13 + index * 9.7, 13 + (index % 2) * 4, 9, 20, color, 1.5),
    ),
    rect(10, 27, 44, 27, NAVY),
    `<path d="M28 34v13m9-13-8 6.5 8 6.5" fill="none" stroke="${PAPER}" stroke-width="2.5" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
};
