/*
 * Makes the clocking endpoints callable for a group, with `useClockingApi` as the way for
 * components to get them.
 */
import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { clockingEndpoints } from './endpoints';

export class ClockingApi extends Api<InGroup> {
  /**
   * Field initialisers run after the parent's constructor, so `operation` can already rely on what
   * that has set up. The dry runs find the problems to be explained before the real punch.
   */
  get = this.operation(clockingEndpoints.get);
  createFromPunch = this.operation(clockingEndpoints.createFromPunch);
  dryRunClockIn = this.operation(clockingEndpoints.dryRunClockIn);
  clockIn = this.operation(clockingEndpoints.clockIn);
  dryRunClockOut = this.operation(clockingEndpoints.dryRunClockOut);
  clockOut = this.operation(clockingEndpoints.clockOut);
  breakAt = this.operation(clockingEndpoints.breakAt);
  normalize = this.operation(clockingEndpoints.normalize);
  getStatus = this.operation(clockingEndpoints.getStatus);
  validate = this.operation(clockingEndpoints.validate);
}

export const useClockingApi = () => useGroupApi(ClockingApi);
