import { randomUUID } from 'node:crypto';
import { isDeepStrictEqual } from 'node:util';
import { makeSearchable } from '@/model/collections/makeSearchable';
import { applicationEndpoints, candidateEndpoints } from '@/model/scheduling/candidate/endpoints';
import { questionnaireEndpoints } from '@/model/scheduling/questionnaire/endpoints';
import { QuestionPriority } from '@/model/scheduling/questionnaire/Question';
import { writeNote } from '../data/applicants';
import { applicationsFor, candidatesOf, showCandidate } from '../data/candidates';
import { questions, recruitmentSteps } from '../data/recruitment';
import { sideListsFor } from '../data/sideLists';
import { keepFile } from '../data/uploads';
import type { Viewer } from '../data/Viewer';
import type { Call } from '../frame/call';
import { handle } from '../frame/handle';
import { pictureUrl } from '../frame/pictureUrl';
import { found, Refusal } from '../frame/Refusal';
import { shiftIn } from './shifts';

/** Candidates are for those who choose among them. */
const candidatesFor = (viewer: Viewer) =>
  viewer.member.isAdmin || viewer.member.managedTeamIds?.length ? candidatesOf(viewer) : [];

const candidateIn = ({ params, viewer }: Call<{ candidateId: string }>) =>
  found(candidatesFor(viewer).find(({ _id }) => _id === params.candidateId));

/** Takes a note or file out of those that are kept, if the one who asks may. */
function removeFrom(
  items: { _id: string; createdByMemberId: string }[],
  itemId: string,
  { id, member }: Viewer,
) {
  const item = found(items.find(({ _id }) => _id === itemId));
  if (!member.isAdmin && item.createdByMemberId !== id)
    throw new Refusal(403, 'Somebody else has added this');
  items.splice(items.indexOf(item), 1);
}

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
      const { viewer } = call;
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
  handle(candidateEndpoints.getById, (call) => ({
    candidate: showCandidate(candidateIn(call), call.viewer),
  })),
  handle(
    candidateEndpoints.updateCandidate,
    { body: { 'isIgnored?': 'boolean', 'step?': 'unknown', 'skillIds?': ['string'] } },
    (call) => {
      const { viewer } = call;
      const { step, ...changes } = call.body;
      if (Object.keys(call.body).length !== 1) throw new Refusal(400, 'One change at a time');
      const candidate = candidateIn(call);
      if (step) {
        const option = recruitmentSteps.find(({ recruitmentStep }) =>
          isDeepStrictEqual(recruitmentStep, step),
        );
        if (!option) throw new Refusal(400, 'The company has no such step');
        candidate.recruitmentStep = option.recruitmentStep;
      }
      Object.assign(candidate, changes, { updatedByMemberId: viewer.id });
    },
  ),
  handle(candidateEndpoints.addManagerAttachment, { body: 'unknown' }, async (call) => {
    const { viewer } = call;
    const { managerAttachments } = candidateIn(call);
    const file = call.body.get('file');
    if (!(file instanceof File)) throw new Refusal(400, 'The form has no file');
    const { path, name } = await keepFile(call.world, file);
    managerAttachments.push({
      _id: randomUUID(),
      fileName: name,
      path,
      createdAt: viewer.now,
      createdByMemberId: viewer.id,
    });
  }),
  handle(candidateEndpoints.getManagerAttachmentUrl, (call) => {
    const { managerAttachments } = candidateIn(call);
    const file = found(managerAttachments.find(({ _id }) => _id === call.params.attachmentId));
    return file.path ? `${call.origin}/${file.path}` : pictureUrl(call.origin, file.fileName);
  }),
  handle(candidateEndpoints.deleteManagerAttachment, (call) => {
    const { viewer } = call;
    const { managerAttachments } = candidateIn(call);
    removeFrom(managerAttachments, call.params.attachmentId, viewer);
  }),
  handle(candidateEndpoints.addManagerNote, { body: { note: 'string' } }, (call) => {
    const { viewer } = call;
    const { managerNotes } = candidateIn(call);
    if (!call.body.note) throw new Refusal(400, 'The note is empty');
    managerNotes.push(writeNote(viewer.member, call.body.note, viewer.now));
  }),
  handle(candidateEndpoints.deleteManagerNote, (call) =>
    removeFrom(candidateIn(call).managerNotes, call.params.noteId, call.viewer),
  ),
  handle(applicationEndpoints.getAttachmentUrl, (call) => {
    const { applications } = candidateIn(call);
    const file = applications
      .find(({ _id }) => _id === call.params.applicationId)
      ?.attachments?.find(({ attachmentId }) => attachmentId === call.params.attachmentId);
    return pictureUrl(call.origin, found(file?.fileName));
  }),
  handle(applicationEndpoints.getCandidatesOfEvent, (call) => {
    const { viewer } = call;
    const { marketRequest, teamId } = shiftIn(call);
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
