type Details = Record<string, string | number | undefined>;

// Details are plain values, never an error object: those carry bearers and request bodies.
const writeWith = (level: 'info' | 'warn' | 'error') => (message: string, details?: Details) =>
  details ? console[level](message, details) : console[level](message);

/** The only place that writes to the console, whose lines travel with crash reports. */
export const log = { info: writeWith('info'), warn: writeWith('warn'), error: writeWith('error') };
