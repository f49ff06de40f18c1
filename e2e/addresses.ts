const { PORT = '4110', SITE_PORT = '4210' } = process.env;

/** The journeys have a service and a site of their own, so that the app may run meanwhile. */
export const ports = { PORT, SITE_PORT };
/** What a journey asks by itself goes to the number: for a name the runner may wait seconds on the network. */
export const serviceUrl = `http://127.0.0.1:${PORT}`;
export const siteUrl = `http://localhost:${SITE_PORT}`;
