import { endpoint, file, type } from '@/http/endpoint';
import type { CustomReportStatus, CustomReportType } from './reportTypes';

/** A report of the company's own making. */
export class CustomReport {
  _id!: string;
  type!: CustomReportType;
  status!: CustomReportStatus;
}

/** What a report is about, as its form puts it together. */
type ReportRequest = Record<string, unknown>;
const body = type<ReportRequest>();

export const reportEndpoints = {
  generateReport: endpoint('POST v1/groups/{groupId}/reports/generate', { body }),
  getReportName: endpoint('POST v1/groups/{groupId}/reports/filename', {
    body,
    answer: type<string>(),
  }),
  downloadReport: endpoint('POST v1/groups/{groupId}/reports/download', { body, answer: file }),
  getTimesheetReportTypes: endpoint('GET v1/groups/{groupId}/reports/types/timesheet', {
    answer: [type<{ name: string }>()],
  }),
  getEventReportTypes: endpoint('GET v1/groups/{groupId}/reports/types/event'),
  generateInvitationsReport: endpoint('POST v1/groups/{groupId}/reports/invitations/generate', {
    body: type<{ eventId: string; locale: string }>(),
  }),

  getCustomReports: endpoint('GET v1/groups/{groupId}/reports/custom', {
    query: type<object>(),
    answer: [CustomReport],
  }),
  getCustomReport: endpoint('GET v1/groups/{groupId}/reports/custom/{reportId}'),
  deleteCustomReport: endpoint('DELETE v1/groups/{groupId}/reports/custom/{reportId}'),
  getCustomReportOptions: endpoint('GET v1/groups/{groupId}/reports/custom/events/options'),
  createCustomReport: endpoint('POST v1/groups/{groupId}/reports/custom/events', {
    body,
    answer: CustomReport,
  }),
  updateCustomReport: endpoint('PATCH v1/groups/{groupId}/reports/custom/events/{reportId}', {
    body,
    answer: CustomReport,
  }),
};
