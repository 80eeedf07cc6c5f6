/*
 * Renders the drawing of each product in Chromium and saves a screenshot of it, one after another
 * on a single page.
 */
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { pictureName, products } from '../../backend/shop/products';
import { findChromium } from '../chromium';
import { DRAWINGS } from './drawings';

const FOLDER = 'backend/shop/pictures';
/** Three pixels for each point of an order line's picture. */
const size = 192;

async function build() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage({ viewport: { width: size, height: size } });
  // The folder is emptied first, so pictures of products that no longer exist don't stay behind;
  // saving a screenshot creates it again.
  rmSync(FOLDER, { recursive: true, force: true });
  for (const [key, product] of Object.entries(products)) {
    const drawing = DRAWINGS[key as keyof typeof products];
    // Without a margin and as a block, the square SVG fills the viewport exactly.
    await page.setContent(`<body style="margin: 0">
      <svg viewBox="0 0 64 64" style="display: block">${drawing}</svg>`);
    await page.screenshot({ path: join(FOLDER, pictureName(product)) });
  }
  await browser.close();
  console.log(`The pictures are in ${FOLDER}.`);
}

void build();
