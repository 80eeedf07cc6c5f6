import { startBackend } from '../backend/server';
import { backendHost, backendPort } from './settings';

startBackend({ port: backendPort, host: backendHost }).then(
  ({ port }) => console.log(`The back ends listen on http://localhost:${port}`),
  (error: Error) => {
    console.error(error.message);
    process.exit(1);
  },
);
