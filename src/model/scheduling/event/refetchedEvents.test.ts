import { QueryObserver } from '@tanstack/react-query';
import { deserialize } from '@/http/deserialize';
import { queryClient } from '@/http/queryClient';
import { eventsRelationsMapper } from './eventsRelationsMapper';
import { GetEventResponse } from './GetEventResponse';
import type { ScheduleEventWithRelations } from './ScheduleEventWithRelations';

const json = {
  events: [
    { _id: 'morning', memberId: 'ann', teamId: 'floor' },
    { _id: 'evening', memberId: 'bob', teamId: 'floor', clocking: { noteMemberId: 'cem' } },
    { _id: 'open', request: { answers: [{ memberId: 'dan', eventId: 'offered' }] } },
  ],
  linkedEvents: [
    { _id: 'offered', memberId: 'eva' },
    { _id: 'another', memberId: 'joe' },
  ],
  members: ['ann', 'bob', 'cem', 'dan', 'eva', 'joe'].map((_id) => ({ _id, fName: _id })),
  teams: [{ _id: 'floor' }],
};

type Events = ScheduleEventWithRelations[];

const read = (answer: object) => deserialize(GetEventResponse, answer);
const join = (answer: GetEventResponse): Events =>
  eventsRelationsMapper.mapEventsWithRelations(answer, {
    linkedEvents: answer.linkedEvents,
    mapRequestRelations: true,
    mapClockingRelations: true,
  });

/** Every name that the shifts show. */
const namesIn = (events: Events) =>
  events.map(({ member, clockingWithRelations, requestWithRelations, linkedEvents }) =>
    [
      member,
      clockingWithRelations?.noteMember,
      requestWithRelations?.answersWithRelations[0]?.member,
      ...(linkedEvents ?? []).map((event) => event.member),
    ].map((one) => one?.fName),
  );

afterEach(() => queryClient.clear());

describe.each([
  ['by the query', (answer: object) => ({ queryFn: () => join(read(answer)) })],
  ['by who reads it', (answer: object) => ({ queryFn: () => read(answer), select: join })],
])('shifts joined %s', (_, query) => {
  async function answerTwice(first: object, second: object): Promise<[Events, Events]> {
    const observer = new QueryObserver<GetEventResponse | Events, Error, Events>(queryClient, {
      queryKey: ['shifts'],
    });
    const ask = async (answer: object) => {
      observer.setOptions({ queryKey: ['shifts'], ...query(answer) } as never);
      return (await observer.refetch()).data ?? [];
    };
    const known = await ask(first);
    namesIn(known);
    return [known, await ask(second)];
  }

  it('stay the same while they and their people say the same', async () => {
    const [known, next] = await answerTwice(json, json);
    expect(next).toBe(known);
  });

  it.each([
    ['ann', ['morning']],
    ['bob', ['evening']],
    ['cem', ['evening']],
    ['dan', ['open']],
    ['eva', ['open']],
    ['joe', []],
  ])('are new where %s has another name', async (renamed, expected) => {
    const members = json.members.map(({ _id }) => ({ _id, fName: _id === renamed ? 'new' : _id }));
    const answer = { ...json, members };
    const [known, next] = await answerTwice(json, answer);
    expect(next.filter((event, i) => event !== known[i]).map(({ _id }) => _id)).toEqual(expected);
    expect(namesIn(next)).toEqual(namesIn(join(read(answer))));
    expect(next[0]?.team).toBe(known[0]?.team);
  });
});
