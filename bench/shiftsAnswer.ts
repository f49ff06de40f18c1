/** Texts as long as the service's ids, the same ones in every run. */
const id = (kind: string, number: number) =>
  kind + number.toString(16).padStart(24 - kind.length, '0');
/**
 * Counts from 0: ids('t', 2) gives a t with 23 zeros, then a t with 22 zeros and a 1.
 */
const ids = (kind: string, count: number) => Array.from({ length: count }, (_, i) => id(kind, i));

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
/**
 * Months count from 0, so this is 2 June 2025 at 04:00 UTC, which is midnight in Toronto, the time
 * zone of the shifts.
 */
const FIRST_DAY = Date.UTC(2025, 5, 2, 4);

/**
 * A language left out takes the English text.
 */
const names = (en: string, fr = en, es = en) => ({ en, fr, es });

/**
 * Shifts, answers and members take their ids from these lists, so each id they pick has its record
 * in the answer.
 */
const [members, teams, skills, locations, subLocations] = [
  ids('m', 800),
  ids('t', 24),
  ids('5c', 30),
  ids('10c', 16),
  ids('5b', 40),
] as const;

/**
 * Starts again at the end of the list: with 800 members, number 805 picks the one at index 5. The
 * list must not be empty.
 */
const pick = <T>(list: readonly T[], number: number): T => list[number % list.length] as T;

/**
 * The fixed totals fit a shift of 8 hours: 480 minutes less the break of 30 leave 450. Another
 * length in shift() needs other totals here. A shift that is not done has empty entries, no breaks
 * taken and no totals.
 */
function clocking(startsAt: number, endsAt: number, done: boolean) {
  const entry = (at: number) =>
    done
      ? { at, originalAt: at - 2 * MINUTE, inZone: true, latitude: 45.5, longitude: -73.56 }
      : {};
  return {
    in: entry(startsAt),
    out: entry(endsAt),
    breaks: done
      ? [{ in: { at: startsAt + 4 * HOUR }, out: { at: startsAt + 4.5 * HOUR }, isPaying: false }]
      : [],
    paidBreaks: [{ duration: 15, isPaying: true }],
    status: done ? 'validated' : 'toValidate',
    ...(done && { durationInM: 480, paidDurationInM: 450, breakDurationInM: 30 }),
    uiState: { enabled: true },
  };
}

/**
 * Steps of 7 through 800 members meet nobody twice within 800 answers, so the four answers of one
 * shift come from four people.
 */
const answer = (i: number) => ({
  _id: id('a', i),
  memberId: pick(members, i * 7),
  status: pick(['waiting', 'needs_approval', 'refused'], i),
  createdAt: FIRST_DAY - DAY,
  inAppSeenAt: FIRST_DAY - DAY + i * MINUTE,
});

/** One of five is open, and one of ten of those taken is a replacement. */
function shift(i: number) {
  // Shift 5 starts on day 5 at 08:00 Toronto time. As 28 is a multiple of 4, shifts on the same
  // day share their starting hour; those that start at 22:00 end at 06:00 on the next day.
  const startsAt = FIRST_DAY + (i % 28) * DAY + pick([6, 8, 14, 22], i) * HOUR;
  const endsAt = startsAt + 8 * HOUR;
  // In each ten shifts, numbers 0 and 5 are open and number 1 is a replacement, so no shift is
  // both.
  const isOpen = i % 5 === 0;
  const isReplacement = i % 10 === 1;
  // Four numbers belong to each shift, so answer ids do not repeat: shift 2 has answers 8 to 11.
  const answers = Array.from({ length: 4 }, (_, n) => answer(i * 4 + n));
  // Spreading false adds nothing, so a field whose condition fails is absent from the record. An
  // open shift has no memberId but a request with the answers; a replacement carries them in
  // initialRequestInfo.
  return {
    _id: id('e', i),
    groupId: id('9', 1),
    type: isReplacement ? 2 : 1,
    startsAt,
    endsAt,
    timeZone: 'America/Toronto',
    hideEndsAt: false,
    ...(i % 3 === 0 && { rrule: 'FREQ=WEEKLY;INTERVAL=1;BYDAY=MO,TU,WE', code: `R-${i}` }),
    ...(!isOpen && { memberId: pick(members, i) }),
    teamId: pick(teams, i),
    skillId: pick(skills, i),
    locationId: pick(locations, i),
    ...(i % 4 === 0 && { subLocationId: pick(subLocations, i) }),
    isDraft: i % 12 === 0,
    isCancelled: false,
    isStandby: false,
    ...(i % 6 === 0 && {
      note: 'Bring the keys of the back door.',
      noteMemberId: pick(members, i),
    }),
    createdAt: FIRST_DAY - 20 * DAY,
    createdByMemberId: pick(members, 3),
    updatedAt: FIRST_DAY - 10 * DAY,
    updatedByMemberId: pick(members, 4),
    seenAt: FIRST_DAY - 9 * DAY,
    clocking: clocking(startsAt, endsAt, i % 2 === 0 && !isOpen),
    settings: {
      breakPeriodInM: 30,
      extraPaidTimeInM: 0,
      subsApproval: true,
      paidBreaks: [{ duration: 15, startInM: 120, type: 'BREAK', isPaying: true }],
    },
    ...(isOpen && { request: { type: 3, openShiftCount: 1, answers, properties: {} } }),
    ...(isReplacement && {
      initialRequestInfo: { type: 1, memberId: pick(members, i + 1), answers },
    }),
    uiProperties: {
      text: isOpen ? 'OPEN_SHIFT_LOOKING_MANAGER' : 'PAID_DURATION',
      textColor: 0x66ad5c,
      icon: 3,
      iconColor: 0x66ad5c,
      iconEffect: 0,
      border: 'NORMAL',
    },
    inlineActions: [{ code: 'EDIT_EVENT', actionText: 'Modify', displaySequence: 1 }],
  };
}

/**
 * The second team and skill are the next in their lists, and the last wraps round: member 23 is in
 * teams 23 and 0.
 */
const member = (_id: string, i: number) => ({
  _id,
  groupId: id('9', 1),
  fName: pick(['Maya', 'Hugo', 'Inés', 'Noah', 'Zoé'], i),
  lName: `Tremblay ${i}`,
  email: `person${i}@example.com`,
  accountId: id('ac', i),
  status: 'active',
  isAdmin: false,
  teamIds: [pick(teams, i), pick(teams, i + 1)],
  skillIds: [pick(skills, i), pick(skills, i + 1)],
  locationIds: [pick(locations, i)],
  hourlyWage: 21.5,
  hiringDate: FIRST_DAY - i * DAY,
  activity: { lastActiveAt: FIRST_DAY },
});

/** What the service answers when a large company opens its schedule. */
export const createShiftsAnswer = (count: number) => ({
  events: Array.from({ length: count }, (_, i) => shift(i)),
  linkedEvents: [],
  marketEvents: [],
  members: members.map(member),
  teams: teams.map((_id, i) => ({ _id, names: names(`Team ${i}`, `Équipe ${i}`, `Equipo ${i}`) })),
  skills: skills.map((_id, i) => ({ _id, names: names(`Cook ${i}`), color: 0x4b96ed })),
  locations: locations.map((_id, i) => ({
    _id,
    locData: { name: `Harbour ${i}`, address: `${i} Main Street` },
  })),
  subLocations: subLocations.map((_id, i) => ({ _id, names: names(`Area ${i}`) })),
});
