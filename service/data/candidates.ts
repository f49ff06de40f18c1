/*
 * Holds the people who ask a company for work and shapes them for the answers. Other functions
 * reach the list through candidatesOf, which may first apply a single timed change to it, so a
 * read can alter what later reads return. showCandidate starts from a candidate and looks up the
 * shift behind each application, while applicationsFor starts from a shift's market request and
 * gathers the candidates who applied for it.
 */
import type { Json } from '@/http/Json';
import type { CandidateDetail } from '@/model/scheduling/candidate/CandidateDetail';
import { type MarketEvent, MarketEventType } from '@/model/scheduling/candidate/MarketEvent';
import { HOUR, MINUTE } from '../frame/durations';
import {
  type Application,
  type Candidate,
  createCandidates,
  recruiterIn,
  writeNote,
} from './applicants';
import { atCompany } from './calendar';
import { perCompany, type Workplace } from './perCompany';
import { recruitmentSteps } from './recruitment';
import { shiftsOf } from './shifts/shifts';
import { toMarketEvent } from './shifts/showShifts';
import type { Viewer } from './Viewer';
import { withIds } from './withIds';

const [asNew, called] = recruitmentSteps;

/**
 * candidatesOf changes this record in place, so it counts on getting the same object back for a
 * company on each call. The three minutes run from the moment the record is created.
 */
const recruitmentOf = perCompany(({ world, company }) => {
  const now = world.now();
  const today = atCompany(company, now).startOf('day').toMillis();
  return { candidates: createCandidates(company, today), callsAt: now + 3 * MINUTE };
});

/** Who asks for work. While one looks on, a colleague calls the second of them. */
export function candidatesOf(place: Workplace): Candidate[] {
  const recruitment = recruitmentOf(place);
  const { candidates, callsAt } = recruitment;
  if (place.world.now() < callsAt) return candidates;
  // With Infinity the check above holds from now on, so the call is tried once, even if the second
  // candidate turns out to have moved on already.
  recruitment.callsAt = Infinity;
  const second = candidates[1];
  if (second?.recruitmentStep === asNew.recruitmentStep) {
    const recruiter = recruiterIn(place.company);
    second.recruitmentStep = called.recruitmentStep;
    second.updatedByMemberId = recruiter._id;
    // The note carries the time at which the call was due, not that of this read: a list first
    // read again after ten minutes still shows a call made at three.
    second.managerNotes.push(writeNote(recruiter, 'Rappelle demain matin.', callsAt));
  }
  return candidates;
}

const withoutRequest = ({ marketRequestId: _request, ...application }: Application) => application;

/** A candidate with what he or she applied for. */
export function showCandidate(candidate: Candidate, viewer: Viewer): Json<CandidateDetail> {
  const { company } = viewer;
  const applications = candidate.applications.map((application) => ({
    marketApplication: withoutRequest(application),
    marketEvent: findMarketEvent(application, viewer),
  }));
  // An event that lacks a start and an end counts for nothing, so an eight-hour shift plus an
  // unsolicited application gives 8.
  const hours = applications.map(
    ({ marketEvent: { startsAt = 0, endsAt = 0 } }) => (endsAt - startsAt) / HOUR,
  );
  return {
    ...candidate,
    applications,
    applicationsCount: applications.length,
    applicationsHours: hours.reduce((sum, one) => sum + one, 0),
    skills: withIds(company.skills, candidate.skillIds),
  };
}

function findMarketEvent(
  { _id, marketRequestId, createdAt }: Application,
  viewer: Viewer,
): Json<MarketEvent> {
  // Without the test for an id, undefined would equal the missing request of an ordinary shift and
  // the first such shift would be taken. An id that matches no shift ends in the unsolicited event
  // below as well.
  const shift = marketRequestId
    ? shiftsOf(viewer).find(({ marketRequest }) => marketRequest?._id === marketRequestId)
    : undefined;
  const { group } = viewer.company;
  return (
    (shift && toMarketEvent(shift, viewer)) ?? {
      _id: `market-${_id}`,
      type: MarketEventType.UNSOLICITED,
      timeZone: group.timeZone ?? 'utc',
      createdAt,
      locationName: group.names.en ?? '',
      companyNames: group.names,
    }
  );
}

/** Who applied for a shift. */
export const applicationsFor = (marketRequestId: string | undefined, viewer: Viewer) =>
  candidatesOf(viewer).flatMap((candidate) =>
    candidate.applications
      .filter((one) => marketRequestId && one.marketRequestId === marketRequestId)
      .map((application) => {
        // Only these fields go along, which leaves out the manager's notes. The count covers all
        // of the candidate's applications: someone with three, one of them for this shift, shows
        // 3.
        const { _id, name, memberId, skillIds, lastAppliedAt, recruitmentStep } = candidate;
        const applicationsCount = candidate.applications.length;
        return {
          ...withoutRequest(application),
          candidate: {
            _id,
            name,
            memberId,
            skillIds,
            lastAppliedAt,
            recruitmentStep,
            applicationsCount,
          },
        };
      }),
  );
