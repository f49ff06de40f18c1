import { checkField, oneOf, orNull, parseQuery } from './fields';

const body = {
  note: 'string',
  memberIds: ['string'],
  endsAt: orNull('number'),
  'deviceOs?': oneOf('FCM', 'iOS'),
  'sort?': { from: 'number' },
} as const;
const right = { note: '', memberIds: ['a'], endsAt: null };

it.each([
  [{ ...right, deviceOs: 'iOS', sort: { from: -1 } }, undefined],
  [{ ...right, note: undefined }, 'body.note is missing'],
  [{ ...right, notes: 'a' }, 'body has an unknown field "notes"'],
  [{ ...right, toString: 'a' }, 'body has an unknown field "toString"'],
  [{ ...right, memberIds: ['a', null] }, 'body.memberIds[1] must be a string'],
  [{ ...right, memberIds: 'a' }, 'body.memberIds must be a list'],
  [{ ...right, endsAt: '5' }, 'body.endsAt must be a number'],
  [{ ...right, deviceOs: 'ios' }, 'body.deviceOs must be one of FCM, iOS'],
  [{ ...right, sort: { from: 1, to: 2 } }, 'body.sort has an unknown field "to"'],
  [[], 'body must be a record'],
])('judges %j', (value, fault) => {
  const check = () => checkField(body, value, 'body');
  if (fault) expect(check).toThrow(fault);
  else expect(check).not.toThrow();
});

it('reads the texts of a query as their fields say', () => {
  const fields = {
    take: 'number',
    'withDeleted?': 'boolean',
    'teamIds?': ['string'],
    q: 'string',
  } as const;
  const query = { take: '25', withDeleted: 'false', 'teamIds[]': 'a', q: '' };
  expect(parseQuery(fields, query)).toEqual({
    take: 25,
    withDeleted: false,
    teamIds: ['a'],
    q: '',
  });
  expect(() => checkField(fields, parseQuery(fields, { take: 'all', q: '' }), 'query')).toThrow(
    'query.take must be a number',
  );
});
