import { endpoint, type } from '@/http/endpoint';

const body = type<object>();

export const reportEndpoints = {
  generateReport: endpoint('POST v1/groups/{groupId}/reports/generate', { body }),
  getReportName: endpoint('POST v1/groups/{groupId}/reports/filename', {
    body,
    answer: type<string>(),
  }),
  /** The answer is the file itself. */
  downloadReport: endpoint('POST v1/groups/{groupId}/reports/download', { body }),
  getTimesheetReportTypes: endpoint('GET v1/groups/{groupId}/reports/types/timesheet'),
  getEventReportTypes: endpoint('GET v1/groups/{groupId}/reports/types/event'),
  generateInvitationsReport: endpoint('POST v1/groups/{groupId}/reports/invitations/generate', {
    body: type<{ eventId: string; locale: string }>(),
  }),
  getCustomReports: endpoint('GET v1/groups/{groupId}/reports/custom', { query: type<object>() }),
  getCustomReport: endpoint('GET v1/groups/{groupId}/reports/custom/{reportId}'),
  deleteCustomReport: endpoint('DELETE v1/groups/{groupId}/reports/custom/{reportId}'),
  getCustomReportOptions: endpoint('GET v1/groups/{groupId}/reports/custom/events/options'),
  createCustomReport: endpoint('POST v1/groups/{groupId}/reports/custom/events', { body }),
  updateCustomReport: endpoint('PATCH v1/groups/{groupId}/reports/custom/events/{reportId}', {
    body,
  }),
};
