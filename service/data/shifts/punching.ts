/*
 * Records the punches of the person who works a shift: in, breaks and out, with the safety form
 * before and the unplanned shift that begins with a punch. Each step first gets the clocking
 * through ownClocking, which refuses everybody but the shift's member and stores what it read on
 * the shift, so later changes land there. A form comes before clockIn, and breaks and clockOut
 * need a clocking that is running. Entries for in and out are made in one place, where the punched
 * time is weighed against the planned one.
 */
import { randomUUID } from 'node:crypto';
import type { CustomForm, CustomFormAnswer } from '@/features/clocking/questionnaire/endpoints';
import type { Json } from '@/http/Json';
import type { ClockingCorrection } from '@/model/scheduling/clocking/ClockingProblem';
import type {
  ClockingBreakBody,
  ClockingDryRunBody,
  ClockInBody,
  ClockOutBody,
  CreateFromPunchBody,
} from '@/model/scheduling/clocking/endpoints';
import {
  EntryUpdate,
  type EventClockingEntry,
  FormResponseStatus,
} from '@/model/scheduling/clocking/EventClockingEntry';
import { HOUR, MINUTE } from '../../frame/durations';
import { Refusal } from '../../frame/Refusal';
import { settingsOf } from '../groupSettings';
import type { Viewer } from '../Viewer';
import { isAway } from './clockingProblems';
import { TOLERANCE } from './punches';
import { minutesOfBreaks, readClocking } from './readClocking';
import { createShift, type Shift } from './Shift';
import { shiftsOf } from './shifts';

type Clocking = NonNullable<Shift['clocking']>;

/**
 * These are made once and thrown again and again as the same objects, so whoever catches one must
 * not change it.
 */
const refusals = {
  notOwn: new Refusal(403, {
    en: 'Only its member clocks a shift.',
    fr: 'Seul son membre pointe un quart.',
    es: 'Solo su miembro registra un turno.',
  }),
  notAllowed: new Refusal(403, {
    en: 'In this team, shifts have to be planned.',
    fr: 'Dans cette équipe, les quarts doivent être planifiés.',
    es: 'En este equipo, los turnos deben planificarse.',
  }),
  started: new Refusal(400, {
    en: 'You have started this shift already.',
    fr: 'Vous avez déjà commencé ce quart.',
    es: 'Ya ha comenzado este turno.',
  }),
  notWorking: new Refusal(400, {
    en: 'You are not working on this shift.',
    fr: 'Vous ne travaillez pas sur ce quart.',
    es: 'No está trabajando en este turno.',
  }),
  unanswered: new Refusal(400, {
    en: 'Answer the safety questions first.',
    fr: 'Répondez d’abord aux questions de sécurité.',
    es: 'Responda primero a las preguntas de seguridad.',
  }),
};

function ownClocking(shift: Shift, viewer: Viewer): Clocking {
  // The check comes first, so a refused viewer does not cause the clocking to be written.
  if (shift.memberId !== viewer.id) throw refusals.notOwn;
  // The demo's people clock as planned, until they do it themselves.
  return (shift.clocking = readClocking(shift, viewer.now));
}

function runningClocking(shift: Shift, viewer: Viewer): Clocking {
  const clocking = ownClocking(shift, viewer);
  // Running means that there is a time in and none out; a clocking that has ended cannot be
  // reopened from here.
  if (!clocking.in?.at || clocking.out?.at) throw refusals.notWorking;
  return clocking;
}

/** A device whose clock is ahead punches now all the same. */
const punchedAt = ({ at }: { at: number }, { now }: Viewer) => Math.min(at, now);

/** The punch with the time that counts: the planned one for a few minutes, or if nobody had asked for more. */
function createEntry(
  shift: Shift,
  planned: number,
  punch: ClockingDryRunBody,
  corrections: ClockingCorrection[],
  viewer: Viewer,
): Json<EventClockingEntry> {
  const originalAt = punchedAt(punch, viewer);
  // With a plan for 9:00, punches from 8:53 to 9:07 count as 9:00, while 9:08 counts as 9:08. The
  // punched time is kept in originalAt either way.
  const isNear = Math.abs(originalAt - planned) <= TOLERANCE;
  // Only an explicit false counts; a correction that says nothing about overtime leaves the time
  // alone.
  const isUnasked = corrections.some(({ value }) => value.isOvertime === false);
  // Corrections without a reason add nothing, and several reasons become one note with a line
  // each.
  const note = corrections.flatMap(({ value }) => value.reason || []).join('\n');
  // The order of the two updatedBy spreads matters: if both apply, rounding wins.
  return {
    at: isNear || isUnasked ? planned : originalAt,
    originalAt,
    ...(isUnasked && { updatedBy: EntryUpdate.AUTO_ADJUSTMENT }),
    ...(isNear && { updatedBy: EntryUpdate.ROUNDING }),
    latitude: punch.latitude,
    longitude: punch.longitude,
    inZone: !isAway(shift, punch, viewer),
    ...(note && { note }),
  };
}

export function clockIn(shift: Shift, body: ClockInBody, viewer: Viewer): void {
  const clocking = ownClocking(shift, viewer);
  if (clocking.in?.at) throw refusals.started;
  // A shift without a form passes. With one, a FAILED result from answerForm keeps the person out
  // until a new set of answers passes.
  if (clocking.in?.formId && clocking.in.formStatus !== FormResponseStatus.COMPLETED)
    throw refusals.unanswered;
  const { corrections = [] } = body;
  // The former entry is spread first, so the form's id, response and status survive the punch.
  clocking.in = {
    ...clocking.in,
    ...createEntry(shift, shift.startsAt, body, corrections, viewer),
  };
}

/** Starts a break, or ends the one that runs. */
export function switchBreak(shift: Shift, body: ClockingBreakBody, viewer: Viewer): void {
  const clocking = runningClocking(shift, viewer);
  const at = punchedAt(body, viewer);
  const punch = { at, originalAt: at };
  const breaks = (clocking.breaks ??= []);
  // A break runs as long as its out has no time. The body's isPaying matters only for a new break;
  // one that ends keeps the kind it began with.
  const running = breaks.find(({ out }) => !out?.at);
  if (running) running.out = punch;
  else breaks.push({ in: punch, out: {}, isPaying: body.isPaying });
}

export function clockOut(shift: Shift, body: ClockOutBody, viewer: Viewer): void {
  const clocking = runningClocking(shift, viewer);
  // The body may hold corrections for several shifts, and only those for this one are used.
  const corrections =
    body.issuesCorrections?.find(({ eventId }) => eventId === shift._id)?.corrections ?? [];
  const at = punchedAt(body, viewer);
  // A shift that nobody has planned ends with the work, and has the break that was taken.
  if (shift.fromPunch) Object.assign(shift, { endsAt: at, hideEndsAt: false });
  // A break still running ends with the shift. This has to happen before clocking.out is set,
  // since switchBreak refuses a clocking that has ended.
  if (clocking.breaks?.some(({ out }) => !out?.at))
    switchBreak(shift, { at, isPaying: false }, viewer);

  // Looks for a correction that answers the question of the break, be it with yes or no; without
  // one the breaks stay as punched.
  const pause = corrections.find(({ value }) => value.hasTakenBreak !== undefined)?.value;
  // A duration given by the person comes first, even 0, then the planned break. With 30 minutes
  // and an end at 17:00, the break is entered from 16:30 to 17:00.
  const minutes = pause?.customDuration ?? shift.settings?.breakPeriodInM ?? 0;
  if (pause?.hasTakenBreak)
    (clocking.breaks ??= []).push({
      in: { at: at - minutes * MINUTE },
      out: { at },
      isPaying: false,
    });
  else if (pause)
    Object.assign(clocking, { unpaidBreakNotTaken: true, unpaidBreakNotTakenReason: pause.reason });
  // This waits until the running break is closed and the corrected one added, so that both are in
  // the sum.
  if (shift.fromPunch)
    shift.settings = { ...shift.settings, breakPeriodInM: minutesOfBreaks(clocking.breaks, false) };
  // An unplanned shift got its endsAt from this same punch above, so the two agree and the punched
  // time stands. For a planned shift the tolerance applies.
  clocking.out = createEntry(shift, shift.endsAt, body, corrections, viewer);
}

/** The usual length of a day, until the work has ended. */
const LONGEST = 8 * HOUR;

/** A shift that begins now, without a plan. */
export function createFromPunch(body: CreateFromPunchBody, viewer: Viewer): Shift {
  const { note, startsAt, ...place } = body;
  // All three must hold: the shift is the viewer's own, in a team the viewer belongs to, and that
  // team allows it.
  const isAllowed =
    body.memberId === viewer.id &&
    viewer.belongsTo(body.teamId) &&
    settingsOf(viewer.company).employeesTeamIds.emplCanCreateFromPunchEvent.includes(body.teamId);
  if (!isAllowed) throw refusals.notAllowed;
  // The end is only assumed and therefore hidden: a start at 9:00 gives 17:00 until clockOut puts
  // in the real time and shows it.
  const shift = createShift({
    _id: randomUUID(),
    ...place,
    startsAt,
    endsAt: startsAt + LONGEST,
    hideEndsAt: true,
    fromPunch: true,
    timeZone: viewer.company.group.timeZone,
    createdAt: viewer.now,
    createdByMemberId: viewer.id,
    seenAt: viewer.now,
    ...(note && { note, noteMemberId: viewer.id }),
  });
  // The caller gets the very object that is stored. No punch is entered here; that is left to
  // clockIn.
  shiftsOf(viewer).push(shift);
  return shift;
}

/** Whether the answers let the person start. */
export function answerForm(
  form: CustomForm,
  answers: CustomFormAnswer[],
  shift: Shift,
  viewer: Viewer,
): boolean {
  const clocking = ownClocking(shift, viewer);
  const isPassed = form.questions.every(({ _id, mandatory, metaAnswers }) => {
    const given = answers.find(({ questionId }) => questionId === _id)?.answer;
    // If several choices are marked as expected, only the last of them passes.
    const expected = metaAnswers.findLast((choice) => choice.expected);
    // A given answer passes if it is the expected one or if none is expected; a missing one passes
    // only where the question is not mandatory.
    return given ? !expected || given === expected._id : !mandatory;
  });
  // The result is stored even when it failed, since clockIn reads it from here. No time is set, so
  // the shift has not started yet.
  clocking.in = {
    ...clocking.in,
    formId: form._id,
    formResponseId: randomUUID(),
    formStatus: isPassed ? FormResponseStatus.COMPLETED : FormResponseStatus.FAILED,
  };
  return isPassed;
}
