import { DateTime } from 'luxon';
import { httpClient } from '@/http/httpClients';
import { queryClient } from '@/http/queryClient';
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
jest.mock('@/http/tokenStore', () => ({
  ...jest.requireActual<object>('@/http/tokenStore'),
  currentGroupId: async () => 'g',
}));
jest.mock('../publish/invitationPreview', () => ({
  ...jest.requireActual<object>('../publish/invitationPreview'),
  findRecommendedIds: async ({ skillId }: { skillId: string }) =>
    skillId === 'skill' ? ['ann', 'bob'] : ['dan'],
}));

afterEach(() => queryClient.clear());

/** The form of a shift that repeats on its own weekday, a Tuesday. */
function open(more: Partial<EventManageFormValues> = {}, event?: { _id: string }) {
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
    ...more,
  } as Partial<EventManageFormValues> as EventManageFormValues;
  const form = createFormStore({ initialValues: values, onSubmit: () => undefined });
  const lookups = createEventLookups(form, {
    start: { event, values, skills: [], invitationRules: [] } as object as EventFormStart,
    hasPortal: false,
    showTasks: !!event,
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
  return { form, values, change };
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

it('asks for the tasks of a stored shift once it moves, and gives it its own back', async () => {
  const request = jest.spyOn(httpClient.transport, 'request');
  request.mockImplementation(async ({ data }) => ({
    tasks: [{ _id: (data as { skillId: string }).skillId === 'skill' ? 'milk' : 'bread' }],
    tasksLists: [],
  }));
  const tasks = [{ _id: 'own' }, { _id: 'milk' }] as EventManageFormValues['tasks'];
  const { change } = open({ locationId: 'place', tasks, taskLists: [] }, { _id: 'shift' });
  expect(await change({ note: 'New' })).toMatchObject({ tasks });
  expect(request).not.toHaveBeenCalled();
  const moved = await change({ skillId: 'other' });
  expect(moved.tasks.map(({ _id }) => _id)).toEqual(['own', 'bread']);
  expect((await change({ locationId: undefined })).tasks).toEqual([{ _id: 'own' }]);
  expect(await change({ skillId: 'skill', locationId: 'place' })).toMatchObject({ tasks });
});

it('publishes a shift otherwise at another place, and as before once that is set back', async () => {
  jest.spyOn(httpClient.transport, 'request').mockResolvedValue({ tasks: [] });
  const published = { external: true, invitationRuleId: 'own', extraMemberIds: ['ann'] };
  const { form, change } = open({ ...published, tasks: [] }, { _id: 'shift' });
  expect(await change({ skillId: 'other' })).toMatchObject({
    external: false,
    invitationRuleId: undefined,
    extraMemberIds: [],
  });
  expect(await change({ skillId: 'skill' })).toMatchObject(published);

  await change({ skillId: 'other' });
  form.setFieldValues({ skillId: 'skill' });
  // While the answer is on its way.
  const chosen = { invitationRuleId: 'chosen', inviteeIds: ['ann'] };
  expect(await change(chosen)).toMatchObject({ ...chosen, external: true });
});
