import { dashboardEndpoints } from '@/model/scheduling/dashboard/endpoints';
import { customFormEndpoints } from '@/features/clocking/questionnaire/endpoints';
import { dayNoteEndpoints } from '@/features/home/dayNotes/endpoints';
import { notificationEndpoints } from '@/features/home/notifications/endpoints';
import type { Call } from '@/http/Client';
import type { Endpoint } from '@/http/endpoint';
import { fileEndpoints, organisationEndpoints } from '@/model/organisation/endpoints';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import {
  memberQualificationEndpoints,
  qualificationEndpoints,
} from '@/model/organisation/qualifications/endpoints';
import {
  availabilityEndpoints,
  memberAvailabilityEndpoints,
} from '@/model/scheduling/availability/endpoints';
import { budgetEndpoints } from '@/model/scheduling/budget/endpoints';
import { applicationEndpoints, candidateEndpoints } from '@/model/scheduling/candidate/endpoints';
import { announcementEndpoints } from '@/model/scheduling/chat/announcementEndpoints';
import { chatEndpoints } from '@/model/scheduling/chat/endpoints';
import { clockingEndpoints } from '@/model/scheduling/clocking/endpoints';
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { eventEndpoints } from '@/model/scheduling/event/endpoints';
import { EventStats } from '@/model/scheduling/event/EventStats';
import { expenseEndpoints } from '@/model/scheduling/expense/endpoints';
import { invitationEndpoints, swapEndpoints } from '@/model/scheduling/invitation/endpoints';
import { leaveRequestEndpoints } from '@/model/scheduling/leave/endpoints';
import { premiumEndpoints } from '@/model/scheduling/premium/endpoints';
import { questionnaireEndpoints } from '@/model/scheduling/questionnaire/endpoints';
import { taskEndpoints } from '@/model/scheduling/task/endpoints';
import { timesheetEndpoints } from '@/model/scheduling/timesheet/endpoints';
import { requestEndpoints } from '@/features/availability/approval/endpoints';
import type { Shift } from './data/shifts/Shift';
import { DAY } from './frame/durations';

export type Reading = {
  endpoint: Endpoint;
  call: { params: Record<string, string>; query?: Record<string, unknown>; body?: unknown };
  /** Employees get no answer. */
  isConfidential?: boolean;
};

const read = <Params, Query, Body, Result>(
  endpoint: Endpoint<Params, Query, Body, Result>,
  call: Call<Omit<Params, 'groupId'>, Query, Body>,
  isConfidential?: boolean,
): Reading => ({
  endpoint: endpoint as Endpoint,
  call: { ...call, params: { ...call.params, groupId: 'lafleur' } } as Reading['call'],
  isConfidential,
});

const timeZone = 'America/Toronto';
const locale = 'en';
const memberId = 'lafleur-liam';
const forMemberIds = [memberId];
const includeRelationships = true;
const place = { teamId: 'team-old-port', skillId: 'barista', locationId: 'old-port' };

/** A call of each endpoint that reads, as the app sends it, about the employee Liam. */
export function createReadings(now: number, shifts: Shift[]): Reading[] {
  const period = { fromDate: now - 28 * DAY, toDate: now + 28 * DAY };
  const stats = { ...period, includeRelationships, includeInlineActions: true };
  const next = shifts.find((shift) => shift.memberId === memberId && shift.startsAt > now + DAY);
  const swap = shifts.find((shift) => shift.memberId === memberId && shift.request);
  const onMarket = shifts.find(({ marketRequest }) => marketRequest?._id === 'market-kiosk');
  const ofNext = { params: { eventId: next?._id ?? '' } };
  const ofSwap = { params: { eventId: swap?._id ?? '' } };
  const ofMarket = { params: { eventId: onMarket?._id ?? '' } };
  const ofMember = { params: { memberId } };
  const { startsAt = 0, endsAt = 0 } = next ?? {};
  const plan = { ...place, startsAt, endsAt, timeZone };
  const shiftOptions = { ...plan, locale };
  const day = { year: 2025, month: 5, day: 1 };

  return [
    read(organisationEndpoints.getTeams, {}),
    read(organisationEndpoints.getDivisions, {}),
    read(organisationEndpoints.getSkills, {}),
    read(organisationEndpoints.getLocations, {}),
    read(organisationEndpoints.getAllSubLocations, {}),
    read(organisationEndpoints.getSubLocations, { params: { locationId: 'saint-laurent' } }),

    read(eventEndpoints.getAll, { body: { ...stats, withCoworkers: true, withInvites: true } }),
    read(eventEndpoints.getById, {
      ...ofSwap,
      query: { includeRelationships, includeWorkflowData: true },
    }),
    read(eventEndpoints.getByStats, { body: { ...stats, stats: EventStats.UserAvailableShifts } }),
    read(eventEndpoints.getByStatsPast, { body: { ...stats, stats: EventStats.ClockingIssuesV2 } }),
    read(eventEndpoints.getMissingQualifications, {
      body: { ...period, stats: EventStats.MissingQualification },
    }),
    read(eventEndpoints.getExpireSoon, { body: period }),
    read(eventEndpoints.getDayStatuses, {
      body: { ...period, timeZoneOffset: -18_000_000, locale },
    }),
    read(eventEndpoints.getQueryConditions, {}),
    read(eventEndpoints.getActions, { ...ofSwap, query: { locale } }),
    read(eventEndpoints.getQualifications, ofNext),
    read(eventEndpoints.getTasks, { ...ofNext, query: {} }),
    read(eventEndpoints.getToReassign, {
      query: {
        memberId,
        ...period,
        splitRecurrence: true,
        optimizedRelations: false,
        optimizeRecurrence: false,
        timeZone,
      },
    }),
    read(eventEndpoints.getRecurrenceOptions, {
      ...ofNext,
      body: { action: 'CANCEL_EVENT', includeErrors: true },
    }),
    read(clockingEndpoints.getEventsToClock, { query: { memberId, timeZone, locale } }),
    read(clockingEndpoints.get, ofNext),
    read(clockingEndpoints.getStatus, ofNext),
    read(clockingEndpoints.dryRunClockIn, { ...ofNext, body: { at: startsAt } }),
    read(clockingEndpoints.dryRunClockOut, { ...ofNext, body: { at: endsAt } }),
    read(customFormEndpoints.get, { params: { formId: 'form-hygiene' } }),

    read(invitationEndpoints.getAllRules, {}),
    read(invitationEndpoints.getRule, { params: { ruleId: 'rule-phases' } }),
    read(invitationEndpoints.findAvailableMembers, { body: shiftOptions }),
    read(invitationEndpoints.getAffinities, { body: { ...shiftOptions, q: 'a' } }),
    read(invitationEndpoints.getAffinity, { ...ofNext, query: { memberId, locale } }),
    read(invitationEndpoints.getNextSubstitutes, { ...ofSwap, query: { withLimits: true } }),
    read(swapEndpoints.findAvailableEvents, { ...ofNext, query: { q: '' } }),
    read(premiumEndpoints.getApplicable, {
      body: { ...plan, isStandby: false, isReplacement: false },
    }),
    read(premiumEndpoints.get, { query: { includeRelationships } }),
    read(taskEndpoints.getAll, { query: { q: 'milk', skip: 0, take: 50 } }),
    read(taskEndpoints.getApplicable, { body: { ...plan, includeRelationships } }),
    read(qualificationEndpoints.getApplicable, { body: place }),
    read(budgetEndpoints.getImpacted, {
      body: {
        ...plan,
        memberIds: [],
        openSlotCount: 2,
        isDraft: false,
        breakPeriodInM: 30,
        extraPaidTimeInM: 0,
        premiums: [],
      },
    }),

    read(timesheetEndpoints.getPeriods, {}),
    read(timesheetEndpoints.getGrouped, {
      ...ofMember,
      body: {
        ...period,
        forMemberIds,
        withInvites: false,
        forTimesheets: true,
        includeClockingDescriptions: true,
        locale,
      },
    }),
    read(expenseEndpoints.getList, { body: { forMemberIds, sort: { date: -1 } } }),
    read(expenseEndpoints.get, { params: { expenseId: 'expense-1' } }),
    read(expenseEndpoints.getTypes, { query: {} }),

    read(availabilityEndpoints.getBanner, { query: { memberId } }),
    read(availabilityEndpoints.getScheduleAvailabilities, {
      body: { ...period, timeZone, includeRelationships: false },
    }),
    read(availabilityEndpoints.getWeekDays, {
      body: { from: now, forMemberIds, includeRelationships },
    }),
    read(availabilityEndpoints.getWeekDayAvailability, {
      params: { availabilityId: 'weekly-liam' },
      query: { includeRelationships },
    }),
    read(availabilityEndpoints.getWeekDayAvailabilityImpacted, {
      params: { availabilityId: 'weekly-liam-summer' },
    }),
    read(availabilityEndpoints.getDates, { body: { from: now, forMemberIds } }),
    read(availabilityEndpoints.getDateAvailability, {
      params: { availabilityId: 'exception-liam-10' },
      query: { includeRelationships },
    }),
    read(availabilityEndpoints.getDateAvailabilityImpacted, {
      params: { availabilityId: 'exception-liam-10' },
    }),
    read(memberAvailabilityEndpoints.getWeekDays, {
      ...ofMember,
      query: { includeRelationships },
    }),
    read(requestEndpoints.getAvailability, {
      body: {
        approvalStatus: ApprovalStatus.NEEDS_APPROVAL,
        q: '',
        skip: 0,
        take: 500,
        sort: { createdAt: -1 },
      },
    }),

    read(leaveRequestEndpoints.getAll, { body: { skip: 0, take: 2000 } }),
    read(leaveRequestEndpoints.get, { params: { leaveRequestId: 'leave-1' } }),
    read(leaveRequestEndpoints.getTypes, { query: { withDeleted: false } }),
    read(leaveRequestEndpoints.getImpacted, {
      body: { memberId, typeId: 'vacation', fromAllDay: true, toAllDay: true, timeZone },
    }),
    read(leaveRequestEndpoints.getBankWarning, { query: { memberId, typeId: 'vacation' } }),
    read(leaveRequestEndpoints.getHolidayEstimate, { params: { leaveRequestId: 'leave-7' } }, true),

    read(memberEndpoints.getAll, { body: { includeRelationships } }),
    read(memberEndpoints.get, {
      ...ofMember,
      query: { includeRelationships, includeFutureChanges: true },
    }),
    read(memberEndpoints.getTypes, { query: {} }),
    read(memberEndpoints.getInfo, ofMember),
    read(memberEndpoints.getFutureType, ofMember),
    read(memberEndpoints.getTeams, { params: { memberId, skillId: 'barista' } }),
    read(memberEndpoints.getLocations, ofMember),
    read(memberEndpoints.getManagers, ofMember),
    read(memberEndpoints.getTimeBanks, ofMember),
    read(memberEndpoints.getWorkingHours, {
      ...ofMember,
      query: { dateInWeek: now, timeZoneOffset: 0 },
    }),
    read(memberEndpoints.getAvatarUrl, { ...ofMember, query: { avatarVersion: '1' } }),
    read(memberEndpoints.getNotes, ofMember, true),
    read(memberEndpoints.getClockingNotes, ofMember),
    read(memberQualificationEndpoints.get, ofMember),

    read(candidateEndpoints.get, {
      body: { skip: 0, take: 25, q: '', includeRelationships, excludeIgnored: false },
    }),
    read(candidateEndpoints.getRecruitmentSteps, {}),
    read(candidateEndpoints.getById, { params: { candidateId: 'candidate-1' } }, true),
    read(applicationEndpoints.getCandidatesOfEvent, ofMarket, true),
    read(
      applicationEndpoints.getAttachmentUrl,
      {
        params: {
          candidateId: 'candidate-1',
          applicationId: 'application-1',
          attachmentId: 'cv-1',
        },
      },
      true,
    ),
    read(
      candidateEndpoints.getManagerAttachmentUrl,
      { params: { candidateId: 'candidate-3', attachmentId: 'trial-3' } },
      true,
    ),
    read(questionnaireEndpoints.getQuestions, { body: { take: 1000, skip: 0 } }),
    read(questionnaireEndpoints.getById, { params: { questionnaireId: 'questionnaire-kiosk' } }),

    read(chatEndpoints.getRooms, {
      query: { search: '', lang: locale, includeRelationships, take: 25, skip: 0 },
    }),
    read(chatEndpoints.getUnreadRooms, {}),
    read(chatEndpoints.getRoom, {
      params: { roomId: 'room-terrace' },
      query: { includeRelationships, includeAllMembers: true },
    }),
    read(chatEndpoints.getMessages, {
      params: { roomId: 'room-terrace' },
      query: { includeRelationships, skip: 0, limit: 50 },
    }),
    read(chatEndpoints.getPoll, {
      params: { roomId: 'announcement-party', messageId: 'announcement-party-2' },
    }),
    read(chatEndpoints.getFilters, {}),
    read(announcementEndpoints.getAll, { query: { includeRelationships } }),
    read(announcementEndpoints.getUnread, { query: { includeRelationships } }),
    read(announcementEndpoints.get, {
      params: { announcementId: 'announcement-party' },
      query: { includeRelationships, includeAllMembers: true },
    }),
    read(announcementEndpoints.getMessages, {
      params: { announcementId: 'announcement-machine' },
      query: { includeRelationships },
    }),
    read(announcementEndpoints.getAttachmentUrl, {
      params: { chatRoomId: 'announcement-machine' },
      query: { fileName: 'guide.pdf' },
    }),

    read(dashboardEndpoints.getData, { body: { ...period, excludeIgnoredCandidates: true } }),
    read(dashboardEndpoints.getEmployeeData, { body: period }),
    read(dashboardEndpoints.getPastData, { body: period }),
    read(dayNoteEndpoints.getNotes, { query: { ...day, timeZone } }),
    read(dayNoteEndpoints.getAttachments, { query: day }),
    read(notificationEndpoints.get, { query: { skip: 0, take: 200 } }),
    read(fileEndpoints.getAttachmentUrl, { query: { fullPath: 'days/menu.pdf' } }),
  ];
}
