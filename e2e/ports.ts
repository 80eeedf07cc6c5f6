/** Differs from the ports of `npm start`, which may be running. */
export const webPort = Number(process.env.E2E_PORT ?? 8181);
export const previewBackendPort = webPort + 1;

/** The URL at which the tested build expects its back ends. Each worker redirects these requests to its own. */
export const backEndsRoot = 'http://localhost:8090';
