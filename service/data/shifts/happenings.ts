/*
 * Fills a book of shifts with examples of the states a shift can be in: asked to be replaced or
 * swapped, offered, on standby, made by an employee, cancelled or annotated. The shifts are either
 * taken from the book or added to it, and then changed in place, so the book is the one thing all
 * the steps share. Requests go through book.ask, while other fields are passed to book.add or
 * assigned directly. Days are counted from book.today, which keeps the examples around the
 * present.
 */
import { ApprovalStatus } from '@/model/scheduling/event/ApprovalStatus';
import { EventAnswerStatus } from '@/model/scheduling/event/EventAnswer';
import { MarketRequestStatus } from '@/model/scheduling/event/EventMarketRequest';
import { EventRequestType } from '@/model/scheduling/event/EventRequest';
import { EventType } from '@/model/scheduling/event/EventType';
import { InvitationPhaseMode } from '@/model/scheduling/invitation/InvitationRule';
import { memberIdOf } from '../bakery';
import { PremiumCalculationType } from '@/model/scheduling/clocking/EventPremium';
import { managerOf, type ShiftBook, weekdayOf } from './ShiftBook';

const {
  Accepted,
  Maybe,
  Needs_approval: Interested,
  Refused,
  Selected,
  Waiting,
} = EventAnswerStatus;
const { OpenShift, Replacement, Swap } = EventRequestType;
/**
 * Spreading this copies only the reference to approvalState, so a later decision has to put a new
 * object in its place, as decideSoon does, and not change the status inside it.
 */
const undecided = { approvalState: { status: ApprovalStatus.NEEDS_APPROVAL } };
const approved = { approvalState: { status: ApprovalStatus.APPROVED } };

/** All that can become of a shift happens to somebody in the days around today. */
export function addHappenings(book: ShiftBook): void {
  addReplacements(book);
  addSwaps(book);
  addOpenShifts(book);
  addStandbyShifts(book);
  addUnplannedShifts(book);
  addRemarks(book);
}

function addReplacements(book: ShiftBook): void {
  const reason = 'Cita con el dentista';
  // Nobody has been asked yet: the answers stay empty while the request itself is undecided.
  book.ask(book.next('diego', 0), Replacement, {}, { ...undecided, reason });
  book.ask(
    book.next('samira', 0),
    Replacement,
    { liam: Waiting, sofia: Interested, marcus: Refused },
    { ...approved, reason: 'Mariage de ma sœur' },
  );
  // The request is approved, but everybody who was asked has refused, so it stays without a taker.
  book.ask(
    book.next('chloe', 2),
    Replacement,
    { genevieve: Refused, ines: Refused },
    { ...approved, reason: 'Déménagement' },
  );

  const answers = { emma: Accepted, diego: Refused };
  // This one is played through to its end: it is asked first, so that there is a request to keep,
  // and the shift is then turned into what it is after somebody has accepted.
  const taken = book.ask(book.next('sofia', 0, 'MO,TU'), Replacement, answers);
  const decidedAt = book.today.minus({ hours: 8 }).toMillis();
  // The new values are put together before any is assigned, so taken.request can still be read
  // here although the same call clears it. The former request lives on in initialRequestInfo, now
  // approved, and the shift has the member who accepted.
  Object.assign(taken, {
    type: EventType.Replacement,
    memberId: memberIdOf('emma'),
    request: undefined,
    initialRequestInfo: { ...taken.request, ...approved, acceptedAt: decidedAt },
    requestApprovalMemberId: managerOf('kiosk'),
    requestApprovalAt: decidedAt,
  });
}

function addSwaps(book: ShiftBook): void {
  // Here the shift wanted in return is named by its id in the request itself, and there are no
  // answers.
  book.ask(
    book.next('ben', 0),
    Swap,
    {},
    { ...undecided, reason: 'Hockey practice', swapEventIds: [book.next('liam', 4)._id] },
  );
  // In a swap an answer is a list: the status first, then one or more shifts that go with it.
  book.ask(
    book.next('samira', 2),
    Swap,
    { liam: [Waiting, book.next('liam', 2), book.next('liam', 3)] },
    { ...approved, reason: 'Réunion à l’école' },
  );
  const atOnce = book.ask(
    book.next('sofia', 1, 'TH,FR'),
    Swap,
    { liam: [Waiting, book.next('liam', 5)] },
    { ...approved, reason: 'Clase de baile' },
  );
  // A new settings object changes the approval for this shift alone and keeps its other settings.
  atOnce.settings = { ...atOnce.settings, subsApproval: false };
  book.ask(
    book.next('liam', 1),
    Swap,
    {
      samira: [Interested, book.next('samira', 3)],
      sofia: [Refused, book.next('sofia', 0, 'TH,FR')],
    },
    { ...approved, reason: 'Concert in Ottawa' },
  );
  // A member has been selected already, yet the swap still waits for approval.
  book.ask(
    book.next('emma', 1),
    Swap,
    { diego: [Selected, book.next('diego', 3)] },
    { ...undecided, reason: 'Night class' },
  );
}

function addOpenShifts(book: ShiftBook): void {
  const on = (days: number) => book.today.plus({ days });

  // Two places for three people who were asked, none of whom has accepted. Both moments are
  // counted from the day before the shift, and more people are invited nine hours before the
  // automatic assignment.
  book.ask(
    book.add('bar', on(2), '07:00', '15:00'),
    OpenShift,
    { liam: Waiting, sofia: Interested, marcus: Waiting },
    {
      openShiftCount: 2,
      automaticAssignations: [{ at: on(1).plus({ hours: 18 }).toMillis() }],
      inviteMoreAt: on(1).plus({ hours: 9 }).toMillis(),
    },
  );
  book.ask(book.add('till', on(4), '16:00', '20:00'), OpenShift, { liam: Refused, ben: Refused });
  book.ask(book.add('oven', on(3), '04:00', '12:00'), OpenShift, {
    chloe: Waiting,
    ines: Interested,
    genevieve: Maybe,
  });
  // Drafts are inactive on the market, the same rule that publishToMarket keeps. Both drafts below
  // spread this object and so share its two arrays: replace these and do not push to them.
  const hidden = { status: MarketRequestStatus.inactive, hourlyWages: [18], applicationIds: [] };
  // A draft may hold a request for three people, but nobody is invited yet, just as offer in
  // planShift stops at drafts.
  book.ask(
    book.add('counter', on(6), '09:00', '13:00', {
      isDraft: true,
      marketRequest: { _id: 'market-counter', ...hidden },
    }),
    OpenShift,
    {},
    { openShiftCount: 3 },
  );
  book.add('kiosk', on(8), '13:00', '21:00', {
    isDraft: true,
    marketRequest: { _id: 'market-evening', ...hidden },
  });
  // Nobody has entered yet where the fair is, and the job portal asks for it.
  book.add('van', on(8), '14:00', '19:00', { locationId: undefined });

  // The four dates are on(3), on(10), on(17) and on(24). They fall on the same weekday, so the
  // rule made from on(3) is right for each of them, and all four have the same code.
  for (let week = 0; week < 4; week++)
    book.ask(
      book.add('bar', on(3 + 7 * week), '15:00', '19:00', {
        rrule: `FREQ=WEEKLY;INTERVAL=1;BYDAY=${weekdayOf(on(3))}`,
        code: 'LF-201',
        // Whoever comes first gets it.
        settings: { breakPeriodInM: 0, subsApproval: false },
      }),
      OpenShift,
      { liam: Waiting, sofia: Waiting, samira: Waiting },
    );

  const inPhases = book.add('bar', on(5), '08:00', '12:00');
  inPhases.settings = {
    ...inPhases.settings,
    phaseMode: InvitationPhaseMode.CUSTOM,
    invitationRuleId: 'rule-phases',
  };
  book.ask(inPhases, OpenShift, { liam: Waiting, samira: Refused }, { phaseIndex: 1 });
  const groupingNames = { en: 'Regular staff', fr: 'Personnel régulier', es: 'Personal fijo' };
  // This has to follow book.ask, because the shift was added without a request and has no answers
  // before.
  for (const answer of inPhases.request?.answers ?? []) answer.workflowData = { groupingNames };

  // An active request with four applications and two wages; the van below is active too, but
  // nobody has applied.
  book.add('kiosk', on(5), '13:00', '21:00', {
    marketRequest: {
      _id: 'market-kiosk',
      status: MarketRequestStatus.active,
      createdAt: on(-3).toMillis(),
      hourlyWages: [17, 19.5],
      applicationIds: ['application-1', 'application-2', 'application-3', 'application-6'],
    },
  });
  book.add('van', on(7), '13:30', '18:00', {
    marketRequest: {
      _id: 'market-van',
      status: MarketRequestStatus.active,
      createdAt: on(-1).toMillis(),
      hourlyWages: [21],
      applicationIds: [],
    },
  });
}

function addStandbyShifts(book: ShiftBook): void {
  const { today } = book;
  const memberId = memberIdOf('jean-philippe');
  // The period is in minutes, so 1440 is one day. The moment it ends is set by hand for each shift
  // below and is not worked out from the period.
  const standby = { memberId, isStandby: true, standbyExpireInM: 1440 };
  book.add('van', today.plus({ days: 2 }), '14:30', '18:30', {
    ...standby,
    standbyExpiresAt: today.plus({ days: 2, hours: 8 }).toMillis(),
  });
  // This standby ran out six hours before book.today, while the one above is still open.
  book.add('van', today.plus({ days: 3 }), '14:30', '18:30', {
    ...standby,
    standbyExpiresAt: today.minus({ hours: 6 }).toMillis(),
  });
}

/** Shifts that employees made themselves. */
function addUnplannedShifts(book: ShiftBook): void {
  const { today } = book;
  // The member and the creator are the same person, which is what tells these shifts from planned
  // ones.
  const madeBy = (person: string) => {
    const memberId = memberIdOf(person);
    return { memberId, createdByMemberId: memberId };
  };
  const morning = book.next('sofia', 0, 'MO,TU,WE');
  // The approval state lies on the shift itself here, not on a request, since it is the shift as
  // such that has to be approved. It is put on a day when the same person already works.
  book.add('kiosk', book.dayOf(morning.startsAt), '14:30', '18:30', {
    ...madeBy('sofia'),
    ...undecided,
    note: 'Puedo ayudar con el inventario.',
    noteMemberId: memberIdOf('sofia'),
  });
  book.add('counter', today.minus({ days: 1 }), '09:00', '11:30', {
    ...madeBy('diego'),
    ...undecided,
    fromPunch: true,
  });
  // For both time entries the decision comes a day after the shift: this one was approved, the
  // next one refused with a reason.
  book.add('till', today.minus({ days: 2 }), '08:00', '11:00', {
    ...madeBy('ben'),
    ...approved,
    fromTimeEntry: true,
    approvalUpdatedAt: today.minus({ days: 1 }).toMillis(),
    approvalUpdatedByMemberId: managerOf('till'),
  });
  book.add('till', today.minus({ days: 3 }), '08:00', '10:00', {
    ...madeBy('ben'),
    approvalState: { status: ApprovalStatus.REFUSED, refusalReason: 'Déjà compté lundi' },
    fromTimeEntry: true,
    approvalUpdatedAt: today.minus({ days: 2 }).toMillis(),
    approvalUpdatedByMemberId: managerOf('till'),
  });
}

function addRemarks(book: ShiftBook): void {
  const yesterday = book.today.minus({ days: 1 }).toMillis();
  // The shift keeps its member, so code that asks who works has to look at isCancelled as well, as
  // dayStatusesOf does.
  Object.assign(book.next('marcus', 3), {
    isCancelled: true,
    cancelledReason: 'Water cut in the whole street',
    updatedAt: yesterday,
    updatedByMemberId: memberIdOf('olivia'),
  });
  // Object.assign copies undefined too, so this wipes any seenAt and the shift counts as not seen.
  // For this person the numbers 0 to 5 are each used once across addSwaps and addRemarks, so none
  // has to bear two stories.
  Object.assign(book.next('liam', 0), {
    seenAt: undefined,
    createdAt: yesterday,
    note: 'The new espresso machine arrives at 9. Please let the technician in.',
    noteMemberId: memberIdOf('marcus'),
    internalNote: 'First shift alone at the bar.',
    internalNoteMemberId: memberIdOf('samira'),
  });
  Object.assign(book.next('ben', 1), { hideEndsAt: true });
  Object.assign(book.next('genevieve', 0), {
    employeeNote: 'J’apporte le levain.',
    employeeNoteAt: yesterday,
  });
  // Replaces all premiums of the shift. The first is known by an _id, while the two ad hoc ones
  // have only names and an amount of 40 each.
  book.last('samira', -1).premiums = [
    {
      _id: 'premium-training',
      names: { en: 'Training a new colleague', fr: 'Formation d’un collègue', es: 'Formación' },
      calculationType: PremiumCalculationType.AMOUNT,
      calculationAmount: 12.55,
    },
    ...[
      { en: 'Cold room', fr: 'Chambre froide', es: 'Cámara fría' },
      { en: 'Inventory', fr: 'Inventaire', es: 'Inventario' },
    ].map((names) => ({
      names,
      adHoc: true,
      calculationType: PremiumCalculationType.AMOUNT,
      calculationAmount: 40,
    })),
  ];
  // Without a clocking the remark goes to a throwaway object and the shift stays as it is.
  Object.assign(book.last('liam', -2).clocking ?? {}, {
    note: 'Est resté pour la fermeture.',
    noteMemberId: memberIdOf('samira'),
    updatedAt: yesterday,
    updatedByMemberId: memberIdOf('samira'),
  });
}
