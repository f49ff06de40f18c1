import { randomUUID } from 'node:crypto';
import type { Json } from '@/http/Json';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import type { MemberNote } from '@/model/organisation/members/MemberNote';
import { memberFilesOf } from '../data/memberFiles';
import { sideListsFor } from '../data/sideLists';
import type { Call } from '../frame/call';
import { handle } from '../frame/handle';
import { found, Refusal } from '../frame/Refusal';

/** What those who answer for a member have written about them; it is not for the member's eyes. */
function notesIn(call: Call<{ memberId: string }>): Json<MemberNote>[] {
  const { memberId } = call.params;
  if (!call.viewer.answersFor(memberId)) throw new Refusal(403, 'The file is closed');
  return memberFilesOf(call)(memberId).notes;
}

const noteIn = (call: Call<{ memberId: string; noteId: string }>) =>
  found(notesIn(call).find(({ _id }) => _id === call.params.noteId));

const body = { note: 'string' } as const;

export const memberNotes = [
  handle(memberEndpoints.getNotes, (call) => {
    const { viewer } = call;
    const notes = notesIn(call);
    return { memberNotes: notes, members: sideListsFor(notes, viewer).members };
  }),
  handle(memberEndpoints.createNote, { body }, (call) => {
    notesIn(call).unshift({
      _id: randomUUID(),
      note: call.body.note,
      createdAt: call.world.now(),
      createdByMemberId: call.member._id,
    });
  }),
  handle(memberEndpoints.updateNote, { body }, (call) => {
    Object.assign(noteIn(call), call.body, { updatedAt: call.world.now() });
  }),
  handle(memberEndpoints.deleteNote, (call) => {
    const notes = notesIn(call);
    notes.splice(notes.indexOf(noteIn(call)), 1);
  }),

  // Administrators read both in their mail, and none leaves this service.
  handle(memberEndpoints.requestData, { body: { contactEmail: 'string' } }, () => {}),
  handle(memberEndpoints.requestArchive, { body }, ({ member, params }) => {
    if (member._id !== params.memberId) throw new Refusal(403, 'People ask this for themselves');
  }),
];
