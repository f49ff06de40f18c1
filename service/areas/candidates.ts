import { makeSearchable } from '@/model/organisation/makeSearchable';
import { applicationEndpoints, candidateEndpoints } from '@/model/scheduling/candidate/endpoints';
import { questionnaireEndpoints } from '@/model/scheduling/questionnaire/endpoints';
import { QuestionPriority } from '@/model/scheduling/questionnaire/Question';
import {
  applicationsFor,
  candidatesOf,
  questions,
  recruitmentSteps,
  showCandidate,
} from '../data/candidates';
import { sideListsFor } from '../data/sideLists';
import { Viewer } from '../data/Viewer';
import type { Call } from '../frame/call';
import { handle } from '../frame/handle';
import { pictureUrl } from '../frame/pictureUrl';
import { found } from '../frame/Refusal';
import { shiftIn } from './shifts';

/** Candidates are for those who choose among them. */
const candidatesFor = (viewer: Viewer) =>
  viewer.member.isAdmin || viewer.member.managedTeamIds?.length ? candidatesOf(viewer) : [];

const candidateIn = ({ params }: Call<{ candidateId: string }>, viewer: Viewer) =>
  found(candidatesFor(viewer).find(({ _id }) => _id === params.candidateId));

/** The job portal, as the company sees it. */
export const candidates = [
  handle(
    candidateEndpoints.get,
    {
      body: {
        skip: 'number',
        take: 'number',
        q: 'string',
        includeRelationships: 'boolean',
        excludeIgnored: 'boolean',
      },
    },
    (call) => {
      const viewer = new Viewer(call);
      const { skip, take, q, excludeIgnored } = call.body;
      const matching = candidatesFor(viewer)
        .filter(({ isIgnored }) => !excludeIgnored || !isIgnored)
        .filter(({ name }) => makeSearchable(name).includes(makeSearchable(q)));
      const page = matching.slice(skip, skip + take).map((one) => showCandidate(one, viewer));
      const { locations, skills, members } = sideListsFor(page, viewer);
      return {
        candidates: page,
        included: { locations, skills, members },
        total: matching.length,
      };
    },
  ),
  handle(candidateEndpoints.getRecruitmentSteps, () => ({ steps: [...recruitmentSteps] })),
  handle(candidateEndpoints.getById, (call) => {
    const viewer = new Viewer(call);
    return { candidate: showCandidate(candidateIn(call, viewer), viewer) };
  }),
  handle(candidateEndpoints.getManagerAttachmentUrl, (call) => {
    const { managerAttachments = [] } = candidateIn(call, new Viewer(call));
    const file = managerAttachments.find(({ _id }) => _id === call.params.attachmentId);
    return pictureUrl(call.origin, found(file?.fileName));
  }),
  handle(applicationEndpoints.getAttachmentUrl, (call) => {
    const { applications } = candidateIn(call, new Viewer(call));
    const file = applications
      .find(({ _id }) => _id === call.params.applicationId)
      ?.attachments?.find(({ attachmentId }) => attachmentId === call.params.attachmentId);
    return pictureUrl(call.origin, found(file?.fileName));
  }),
  handle(applicationEndpoints.getCandidatesOfEvent, (call) => {
    const viewer = new Viewer(call);
    const { marketRequest, teamId } = shiftIn(call, viewer);
    const applications = viewer.leads(teamId) ? applicationsFor(marketRequest?._id, viewer) : [];
    return { applications, included: { skills: sideListsFor(applications, viewer).skills } };
  }),

  handle(
    questionnaireEndpoints.getQuestions,
    { body: { take: 'number', skip: 'number' } },
    ({ body }) => ({ questions: questions.slice(body.skip, body.skip + body.take) }),
  ),
  handle(questionnaireEndpoints.getById, () => {
    const like = (wanted: QuestionPriority) =>
      questions.filter(({ priority }) => priority === wanted);
    return {
      mustHaves: like(QuestionPriority.MUST_HAVE),
      niceToHaves: like(QuestionPriority.NICE_TO_HAVE),
    };
  }),
];
