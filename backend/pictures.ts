import { basename } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Refusal } from './operations';

/** The pictures of one folder, each by its name alone. */
export const servePictures = (folder: string) =>
  serveStatic({
    root: folder,
    rewriteRequestPath: (path) => basename(path),
    onFound: (_, context) => context.header('Cache-Control', 'public, max-age=86400'),
    onNotFound: () => {
      throw new Refusal(404, 'There is no such picture');
    },
  });
