import { join } from 'node:path';
import { operations, Refusal } from '../operations';
import { servePictures } from '../pictures';
import { printedLabel, qrPicture } from './labels';
import type { Shop } from './shop';

/** Serves what the app loads or opens below the URL in `LINK_ENV`. None of it needs a sign-in. */
export function webShopOperations(shop: Shop) {
  return operations()
    .get('/pictures/:name', servePictures(join(__dirname, 'pictures')))
    .get('/labels/:name', (context) => {
      const [number = '', kind] = context.req.param('name').split('.');
      const sent = shop.findReturn(number);
      if (sent?.label === 'BOX_LESS' && kind === 'png') {
        return context.body(new Uint8Array(qrPicture(sent)), 200, { 'Content-Type': 'image/png' });
      }
      if (sent?.label === 'PREPAID_LABEL' && kind === 'pdf') {
        const label = new Uint8Array(printedLabel(sent));
        return context.body(label, 200, { 'Content-Type': 'application/pdf' });
      }
      throw new Refusal(404, 'No such label');
    })
    .get('*', (context) => context.text(`The web shop would show its page ${context.req.path}.`));
}
