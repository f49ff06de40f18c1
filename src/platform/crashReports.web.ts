// The browser build reports no crashes: its console has them.
export const startCrashReports = (_dsn: string | undefined, _environment: string): void =>
  undefined;

export const setCrashReportTags = (_tags: Record<string, string>): void => undefined;

export const reportCrash = (_error: unknown): void => undefined;
