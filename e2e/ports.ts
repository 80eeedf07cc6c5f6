/** Away from those of `npm start`, which may be running. */
export const webPort = Number(process.env.E2E_PORT ?? 8181);
export const previewBackendPort = webPort + 1;

/** Where the tested build looks for its back ends; each worker answers there with its own. */
export const backEndsRoot = 'http://localhost:8090';
