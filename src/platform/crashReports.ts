import * as Sentry from '@sentry/react-native';

/** Addresses of all kinds, named values, and whatever is long enough for a code, a number or a token. */
const SECRETS = /\S*(?::\/\/|[@=])\S*|\b(?=[\w.-]*\d)[\w.-]{6,}/g;

const clean = (text: string | undefined) => text?.replace(SECRETS, '…');

/** Requests are left out: the log tells which ones failed, without their addresses. */
const cleanBreadcrumb = (breadcrumb: Sentry.Breadcrumb) =>
  breadcrumb.type === 'http'
    ? null
    : { ...breadcrumb, message: clean(breadcrumb.message), data: undefined };

function cleanReport(report: Sentry.ErrorEvent): Sentry.ErrorEvent {
  for (const exception of report.exception?.values ?? []) exception.value = clean(exception.value);
  const breadcrumbs = report.breadcrumbs?.flatMap((one) => cleanBreadcrumb(one) ?? []);
  return { ...report, message: clean(report.message), breadcrumbs, request: undefined };
}

export function startCrashReports(dsn: string | undefined, environment: string): void {
  const options = {
    dsn,
    environment,
    beforeSend: cleanReport,
    beforeBreadcrumb: cleanBreadcrumb,
    // An iPhone's own part would note every request with its query.
    enableNetworkBreadcrumbs: false,
  };
  Sentry.init(options);
}

export const setCrashReportTags = (tags: Record<string, string>): void => Sentry.setTags(tags);

/** For a fault that the app has caught and survives. */
export const reportCrash = (error: unknown): void => void Sentry.captureException(error);
