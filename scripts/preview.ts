/*
 * Starts the services, then serves the web build, then prints the welcome.
 */
import { printWelcome, startServices } from './services';
import { serveWebBuild } from './webSite';

startServices().then(serveWebBuild).then(printWelcome);
