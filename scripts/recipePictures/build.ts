/*
 * Draws every recipe as SVG, shows it in Chromium and saves a screenshot, one recipe after another
 * on a single page.
 */
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { RECIPES } from '../../backend/cookbook/catalogue';
import { pictureName } from '../../backend/cookbook/Recipe';
import { findChromium } from '../chromium';
import { seedChance } from './chance';
import { drawRecipe } from './dishes';
import { DEFINITIONS } from './shapes';

const FOLDER = 'backend/cookbook/pictures';
const width = 640;
const height = 400;

async function build() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const page = await browser.newPage({ viewport: { width, height } });
  rmSync(FOLDER, { recursive: true, force: true });
  for (const recipe of RECIPES) {
    // Seeding must come before drawing: it makes a picture depend on the recipe's own id and not
    // on how many pictures were drawn before it.
    seedChance(recipe.id);
    // The group moves (0, 0) to the middle, at (320, 200), because the dishes are drawn around
    // that point.
    await page.setContent(`<body style="margin: 0">
      <svg width="${width}" height="${height}" style="display: block">${DEFINITIONS}
        <g transform="translate(${width / 2} ${height / 2})">${drawRecipe(recipe)}</g>
      </svg>`);
    // A quality applies to JPEG and not to PNG, so the name has to end accordingly.
    await page.screenshot({ path: join(FOLDER, pictureName(recipe)), quality: 42 });
  }
  await browser.close();
  console.log(`${RECIPES.length} pictures are in ${FOLDER}.`);
}

void build();
