import { startBackEnds } from './services';
import { backendPort } from './settings';

startBackEnds().then(() => console.log(`The back ends listen on http://localhost:${backendPort}`));
