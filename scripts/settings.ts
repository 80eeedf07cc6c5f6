export const webPort = Number(process.env.WEB_PORT ?? 8081);
export const backendPort = Number(process.env.BACKEND_PORT ?? 8090);
/** A phone on the same network reaches the back ends only with 0.0.0.0 here. */
export const backendHost = process.env.BACKEND_HOST;
