import type { DateTime } from 'luxon';
import { getLocalizedName } from '@/model/organisation/getLocalizedName';
import type { Company } from './companies';
import { createWriter, type Line, type Room } from './createWriter';

const texts = [
  'Who can open on Saturday?',
  'Je peux, si quelqu’un prend la fermeture.',
  'The new price list is on example.com/prices, please read it before noon.',
  'Merci!',
  'Falta gente en la caja 4.',
  '👍',
];

/** A room for each team of the large company, and one for all of its 2,000 people. */
export function createMarketRooms(company: Company, now: DateTime): Room[] {
  const { members, teams } = company;
  const { talk, room } = createWriter(company, now);
  const [owner] = members;
  const memberIds = owner ? [owner._id] : [];
  const lines = members
    .slice(0, 60)
    .map(({ _id }, i): Line => [_id, texts[i % texts.length] ?? '']);

  const ofAll = room('room-all', 'Boreal Markets', talk('room-all', lines, 5000), {
    teamIds: teams.map(({ _id }) => _id),
    memberIds,
  });
  // Each has read up to somewhere else.
  for (const [place, { _id }] of members.entries())
    ofAll.viewedAt[_id] = now.minus({ hours: place * 12 }).toMillis();
  return [
    ofAll,
    ...teams.map(({ _id, names }, i) =>
      room(`room-${_id}`, getLocalizedName(names, 'en'), talk(`room-${_id}`, lines.slice(i), 3), {
        teamIds: [_id],
        memberIds,
      }),
    ),
  ];
}
