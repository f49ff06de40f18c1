/*
 * Describes three POST calls that fetch a group's dashboard figures for a period, tying each typed
 * body to the shape of its answer. The keys are derived from the same object, so an endpoint added
 * there gets its key too.
 */
import { endpoint, type } from '@/http/endpoint';
import { keyOf } from '@/http/reading';
import type { FilterPayload } from '@/model/scheduling/FilterPayload';
import { DashboardData, DashboardEmployeeData, type PastDashboardData } from './DashboardData';

/**
 * Filter and period travel in the body, not the address; `getData` requires one flag more.
 */
export type DashboardQueryBody = FilterPayload & { fromDate: number; toDate: number };

/** The figures; the lists behind them are those of `eventEndpoints`. */
export const dashboardEndpoints = {
  getData: endpoint('POST v1/groups/{groupId}/dashboard/get', {
    body: type<DashboardQueryBody & { excludeIgnoredCandidates: boolean }>(),
    answer: DashboardData,
  }),
  getEmployeeData: endpoint('POST v1/groups/{groupId}/dashboard/employee/get', {
    body: type<DashboardQueryBody>(),
    answer: DashboardEmployeeData,
  }),
  getPastData: endpoint('POST v1/groups/{groupId}/dashboard/past/get', {
    body: type<DashboardQueryBody>(),
    answer: type<PastDashboardData>(),
  }),
};

/** The figures count much that is done elsewhere. */
export const dashboardKeys = Object.values(dashboardEndpoints).map((one) => keyOf(one));
