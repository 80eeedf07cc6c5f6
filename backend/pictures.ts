import { basename } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Refusal } from './operations';

/** Serves the pictures in one folder. Of the requested path, only the file name counts. */
export const servePictures = (folder: string) =>
  serveStatic({
    root: folder,
    rewriteRequestPath: (path) => basename(path),
    onFound: (_, context) => context.header('Cache-Control', 'public, max-age=86400'),
    onNotFound: () => {
      throw new Refusal(404, 'There is no such picture');
    },
  });
