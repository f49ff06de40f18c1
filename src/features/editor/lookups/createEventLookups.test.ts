import { DateTime } from 'luxon';
import { settingsService } from '@/session/company/settingsService';
import { createFormStore } from '@/ui/form/formStore';
import type { EventFormStart } from '../loadEventForm';
import { createRule, Repetition } from '../recurrence/repetitions';
import type { EventManageFormValues } from '../values/EventManageFormValues';
import { createEventLookups } from './createEventLookups';

jest.mock('@/session/company/settingsService', () => {
  // Later than any preview.
  const answer = jest.fn(() => new Promise((resolve) => setImmediate(resolve, {})));
  return {
    settingsService: {
      getInvitationSettings: answer,
      getPermissionsSettings: answer,
      getRecruitmentSettings: answer,
      getScheduleSettings: answer,
    },
  };
});
jest.mock('../publish/invitationPreview', () => ({
  ...jest.requireActual<object>('../publish/invitationPreview'),
  findRecommendedIds: async ({ skillId }: { skillId: string }) =>
    skillId === 'skill' ? ['ann', 'bob'] : ['dan'],
}));

/** The form of a shift that repeats on its own weekday, a Tuesday. */
function open() {
  const startsAt = DateTime.fromISO('2025-06-03T09:00', { zone: 'America/Toronto' });
  const values = {
    startsAt,
    endsAt: startsAt.plus({ hours: 8 }),
    timeZone: 'America/Toronto',
    teamId: 'team',
    skillId: 'skill',
    rrule: createRule(Repetition.Monthly, startsAt, null),
    assignedMembers: [],
    qualifications: [],
    invitationSettings: { minimumRating: 0, subsApproval: true },
    excludedMemberIds: [],
    extraMemberIds: [],
    favoriteMemberIds: [],
  } as Partial<EventManageFormValues> as EventManageFormValues;
  const form = createFormStore({ initialValues: values, onSubmit: () => undefined });
  const lookups = createEventLookups(form, {
    start: { values, skills: [], invitationRules: [] } as Partial<EventFormStart> as EventFormStart,
    hasPortal: false,
    showTasks: false,
    showQualifications: false,
    onScheduleSettings: () => undefined,
    onState: () => undefined,
  });
  form.subscribe(() => lookups.forEach((lookup) => lookup.follow()));
  async function change(changes: Partial<EventManageFormValues>) {
    form.setFieldValues(changes);
    await Promise.all(lookups.map((lookup) => lookup.settle()));
    return form.getState().values;
  }
  return { values, change };
}

it('keeps who was chosen when the shift moves to another day, not when it repeats otherwise', async () => {
  const { values, change } = open();
  const { startsAt, rrule } = values;
  await change({ inviteeIds: ['ann'] });

  const friday = startsAt.plus({ days: 10 });
  const moved = { startsAt: friday, rrule: rrule?.startOn(friday, startsAt) };
  expect(await change(moved)).toMatchObject({ excludedMemberIds: ['bob'] });
  expect(settingsService.getInvitationSettings).not.toHaveBeenCalled();

  const daily = createRule(Repetition.Daily, friday, null);
  expect(await change({ rrule: daily })).toMatchObject({ excludedMemberIds: [] });
});

it('invites whom another position asks for, though a preview has come before its settings', async () => {
  const { change } = open();
  await change({ inviteeIds: ['ann'] });
  expect(await change({ skillId: 'other' })).toMatchObject({
    inviteeIds: undefined,
    excludedMemberIds: [],
    extraMemberIds: [],
  });
});

it('hears the same choice again after another rule has dropped it', async () => {
  const { change } = open();
  await change({ inviteeIds: ['ann'] });
  await change({ inviteeIds: undefined, excludedMemberIds: [] });
  expect(await change({ inviteeIds: ['ann'] })).toMatchObject({ excludedMemberIds: ['bob'] });
});
