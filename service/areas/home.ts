import { dashboardEndpoints } from '@/model/scheduling/dashboard/endpoints';
import { fileEndpoints } from '@/model/organisation/endpoints';
import { dayNoteEndpoints } from '@/features/home/dayNotes/endpoints';
import { AvailabilityType } from '@/model/scheduling/availability/AvailabilityType';
import { makeSearchable } from '@/model/collections/makeSearchable';
import { fullNameOf } from '@/model/organisation/personNames';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { availabilitiesOf, showException, showWeekly } from '../data/availabilities';
import { atCompany } from '../data/calendar';
import { requestEndpoints } from '@/features/availability/approval/endpoints';
import { countForEmployee, countForManager, countPast } from '../data/dashboard';
import { dayNotesOf } from '../data/dayNotes';
import { isAskedFor } from '../data/isAskedFor';
import { showMember } from '../data/sideLists';
import type { Viewer } from '../data/Viewer';
import { oneOf } from '../frame/fields';
import { handle } from '../frame/handle';
import { pictureUrl } from '../frame/pictureUrl';
import { filterFields, periodFields } from './filterFields';

const counted = { body: { ...periodFields, ...filterFields } } as const;
const day = { year: 'number', month: 'number', day: 'number' } as const;

function findAuthor(viewer: Viewer, memberId: string) {
  const member = viewer.company.members.find(({ _id }) => _id === memberId);
  return member && showMember(member, viewer);
}

/** What a person sees first. */
export const home = [
  handle(
    dashboardEndpoints.getData,
    { body: { ...counted.body, excludeIgnoredCandidates: 'boolean' } },
    (call) => countForManager(call.viewer, call.body, call.origin),
  ),
  handle(dashboardEndpoints.getEmployeeData, counted, (call) =>
    countForEmployee(call.viewer, call.body, call.origin),
  ),
  handle(dashboardEndpoints.getPastData, counted, (call) => countPast(call.viewer, call.body)),

  handle(dayNoteEndpoints.getNotes, { query: { ...day, timeZone: 'string' } }, (call) =>
    dayNotesOf(call)
      .notes.filter(isOn(call))
      .map(({ _id, note, memberId, dateTime }) => ({
        _id,
        note,
        dateTime,
        createdByMember: findAuthor(call.viewer, memberId),
      })),
  ),
  handle(dayNoteEndpoints.getAttachments, { query: day }, (call) =>
    dayNotesOf(call)
      .attachments.filter(isOn(call))
      .map(({ memberId, ...file }) => ({
        ...file,
        addedByMember: findAuthor(call.viewer, memberId),
      })),
  ),
  handle(fileEndpoints.getAttachmentUrl, { query: { fullPath: 'string' } }, ({ origin, query }) =>
    query.fullPath.startsWith('files/')
      ? `${origin}/${query.fullPath}`
      : pictureUrl(origin, query.fullPath.split('/').at(-1) ?? ''),
  ),

  handle(
    requestEndpoints.getAvailability,
    {
      body: {
        approvalStatus: oneOf(...Object.values(ApprovalStatus)),
        q: 'string',
        skip: 'number',
        take: 'number',
        sort: { createdAt: oneOf(-1) },
        ...filterFields,
      },
    },
    (call) => {
      const { viewer } = call;
      const { approvalStatus, q, skip, take } = call.body;
      const { weekly, exceptions } = availabilitiesOf(call);
      const known = [
        ...weekly.map((one) => ({
          ...showWeekly(one, viewer),
          objectType: AvailabilityType.DayAvailability,
        })),
        ...exceptions.map((one) => ({
          ...showException(one, viewer),
          objectType: AvailabilityType.DateAvailability,
        })),
      ].filter(({ memberId }) => {
        const member = viewer.findKnown(memberId);
        return (
          member &&
          makeSearchable(fullNameOf(member)).includes(makeSearchable(q)) &&
          isAskedFor(member, call.body)
        );
      });
      const like = (status: ApprovalStatus) =>
        known.filter(({ approval }) => approval?.status === status);
      return {
        data: like(approvalStatus)
          .sort((a, b) => b.createdAt - a.createdAt)
          .slice(skip, skip + take),
        pendingTotal: like(ApprovalStatus.NEEDS_APPROVAL).length,
        approvedTotal: like(ApprovalStatus.APPROVED).length,
        declinedTotal: like(ApprovalStatus.REFUSED).length,
      };
    },
  ),
];

type Dated = {
  company: Parameters<typeof atCompany>[0];
  query: { year: number; month: number; day: number };
};

function isOn({ company, query }: Dated) {
  return ({ dateTime }: { dateTime: number }) => {
    const at = atCompany(company, dateTime);
    return at.year === query.year && at.month === query.month && at.day === query.day;
  };
}
