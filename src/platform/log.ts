type Details = Record<string, string | number | undefined>;

// Details are plain values, never an error object: those carry bearers and request bodies. They join
// the text, which is all that a crash report takes along.
const writeWith = (level: 'info' | 'warn' | 'error') => (message: string, details?: Details) =>
  console[level](details ? `${message} ${JSON.stringify(details)}` : message);

/** The only place that writes to the console, whose lines travel with crash reports. */
export const log = { info: writeWith('info'), warn: writeWith('warn'), error: writeWith('error') };
