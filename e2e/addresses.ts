const { PORT = '4110', SITE_PORT = '4210' } = process.env;

/** The journeys have a service and a site of their own, so that the app may run meanwhile. */
export const ports = { PORT, SITE_PORT };
export const serviceUrl = `http://localhost:${PORT}`;
export const siteUrl = `http://localhost:${SITE_PORT}`;
