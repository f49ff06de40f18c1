import { Api } from '@/http/Api';
import { type InGroup, useGroupApi } from '@/model/organisation/useGroupApi';
import { ApprovalStatus } from '../event/ApprovalStatus';
import { availabilityEndpoints } from './endpoints';

const withRelationships = { includeRelationships: true };
const approved = { status: ApprovalStatus.APPROVED } as const;
const refused = (reason: string) => ({ status: ApprovalStatus.REFUSED, reason }) as const;

export class AvailabilitiesApi extends Api<InGroup> {
  getBanner = (memberId: string) =>
    this.send(availabilityEndpoints.getBanner, { query: { memberId } });
  getScheduleAvailabilities = this.operation(availabilityEndpoints.getScheduleAvailabilities);

  getWeekDays = this.operation(availabilityEndpoints.getWeekDays);
  getWeekDayAvailability = (availabilityId: string) =>
    this.send(availabilityEndpoints.getWeekDayAvailability, {
      params: { availabilityId },
      query: withRelationships,
    });
  /** The answer tells whether the change took effect or waits for a manager. */
  updateWeekDayAvailability = this.operation(availabilityEndpoints.updateWeekDayAvailability);
  deleteWeekDayAvailability = this.operation(availabilityEndpoints.deleteWeekDayAvailability);
  /** The shifts at odds with it. */
  getWeekDayAvailabilityImpacted = this.operation(
    availabilityEndpoints.getWeekDayAvailabilityImpacted,
  );
  approveWeekDayAvailabilityRequest = (id: string) => this.decideWeekDay(id, approved);
  declineWeekDayAvailabilityRequest = (id: string, reason: string) =>
    this.decideWeekDay(id, refused(reason));

  getDates = this.operation(availabilityEndpoints.getDates);
  getDateAvailability = (availabilityId: string) =>
    this.send(availabilityEndpoints.getDateAvailability, {
      params: { availabilityId },
      query: withRelationships,
    });
  updateDateAvailability = this.operation(availabilityEndpoints.updateDateAvailability);
  deleteDateAvailability = this.operation(availabilityEndpoints.deleteDateAvailability);
  getDateAvailabilityImpacted = this.operation(availabilityEndpoints.getDateAvailabilityImpacted);
  approveDateAvailabilitiesRequest = (id: string) => this.decideDate(id, approved);
  declineDateAvailabilitiesRequest = (id: string, reason: string) =>
    this.decideDate(id, refused(reason));

  private decideWeekDay = this.operation(availabilityEndpoints.decideWeekDayAvailability);
  private decideDate = this.operation(availabilityEndpoints.decideDateAvailability);
}

export const useAvailabilitiesApi = () => useGroupApi(AvailabilitiesApi);
