import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { operations, Refusal } from '../operations';
import { pictureName, products } from './products';

/** What the app finds below `LINK_ENV`. None of it needs a sign-in. */
export function webShopOperations() {
  return operations()
    .get('/pictures/:name', async (context) => {
      const name = context.req.param('name');
      if (!Object.values(products).some((product) => pictureName(product) === name)) {
        throw new Refusal(404, `There is no picture ${name}`);
      }
      const picture = await readFile(join(__dirname, 'pictures', name));
      return context.body(new Uint8Array(picture), 200, {
        'Content-Type': 'image/png',
        'Cache-Control': 'public, max-age=86400',
      });
    })
    .get('*', (context) => context.text(`The web shop would show its page ${context.req.path}.`));
}
