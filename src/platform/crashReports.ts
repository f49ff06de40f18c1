import * as Sentry from '@sentry/react-native';

export function startCrashReports(dsn: string | undefined, environment: string): void {
  Sentry.init({ dsn, environment, tracesSampleRate: 0 });
}

export const setCrashReportTags = (tags: Record<string, string>): void => Sentry.setTags(tags);

/** For a fault that the app has caught and survives. */
export const reportCrash = (error: unknown): void => void Sentry.captureException(error);
