/*
 * Offers the report endpoints as three group-bound classes, each with its own hook: general
 * reports, stored custom reports, and the making of custom ones. Fields made with `operation` pass
 * on an endpoint as it is, while those using `send` shape the request or the answer.
 */
import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '../useGroupApi';
import { reportEndpoints } from './endpoints';

export class ReportsApi extends Api<InGroup> {
  generateReport = this.operation(reportEndpoints.generateReport);
  getReportName = this.operation(reportEndpoints.getReportName);
  downloadReport = this.operation(reportEndpoints.downloadReport);
  /**
   * The value of an option is the whole report type and not its id, so a choice needs no second
   * lookup; its `name` is the label.
   */
  getTimeSheetReportTypeOptions = async () => {
    const types = await this.send(reportEndpoints.getTimesheetReportTypes, {});
    return types.map((value) => ({ label: value.name, value }));
  };
  getReportEventTypes = this.operation(reportEndpoints.getEventReportTypes);
  /**
   * Takes plain arguments and puts both into the body.
   */
  generateInvitationsReport = (eventId: string, locale: string) =>
    this.send(reportEndpoints.generateInvitationsReport, { body: { eventId, locale } });
}

/** The reports that the company has put together itself. */
export class CustomReportsApi extends Api<InGroup> {
  getAll = this.operation(reportEndpoints.getCustomReports);
  getById = this.operation(reportEndpoints.getCustomReport);
  delete = this.operation(reportEndpoints.deleteCustomReport);
}

/** Those of them that are about shifts. */
export class CustomEventReportsApi extends Api<InGroup> {
  getOptions = this.operation(reportEndpoints.getCustomReportOptions);
  create = this.operation(reportEndpoints.createCustomReport);
  update = this.operation(reportEndpoints.updateCustomReport);
}

export const useReportsApi = () => useGroupApi(ReportsApi);
export const useCustomReportsApi = () => useGroupApi(CustomReportsApi);
export const useCustomEventReportsApi = () => useGroupApi(CustomEventReportsApi);
