import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { useEditRight } from '../events/useEditRight';
import { InfoRow } from './InfoRow';
import { NoteBox } from './NoteBox';

/** What people have written to explain what became of the shift, and to whoever works it. */
export function ReasonRows({ event }: { event: ScheduleEventWithRelations }) {
  const { t } = useTranslation();
  const canEdit = useEditRight();
  const { approvalState, cancelledReason, internalNote, internalNoteMember, request } = event;
  const { note, noteMember } = event;
  // The shift's own refusal counts before that of its request.
  const refusalReason =
    (event.isRefused && approvalState?.refusalReason) || request?.approvalState?.refusalReason;
  const noReason = t('event:detail.noSpecifiedReason');
  return (
    <>
      {/* A manager refuses requests about shifts that have been approved themselves, too. */}
      {(event.isRefused || event.isRequestRefused) && (
        <InfoRow
          leftIcon="material-community/message-reply-text-outline"
          title={t('event:detail.requestRefusalReason')}
        >
          {refusalReason || noReason}
        </InfoRow>
      )}
      {(event.hasReplacementRequest || event.hasSwapRequest) && (
        <InfoRow
          leftIcon="material-community/message-reply-text-outline"
          title={t('event:detail.requestReason')}
        >
          {request?.reason || noReason}
        </InfoRow>
      )}
      {!!cancelledReason && (
        <InfoRow leftIcon="material/close" title={t('event:detail.cancelledReason')}>
          {cancelledReason}
        </InfoRow>
      )}
      {!!note && (
        <NoteRow
          icon="custom/note"
          note={note}
          caption={
            noteMember
              ? t('event:detail.noteFrom', { member: noteMember.fullName })
              : t('fields.note')
          }
        />
      )}
      {!!internalNote && canEdit(event) && (
        <NoteRow
          icon="custom/internal-note"
          note={internalNote}
          caption={
            internalNoteMember
              ? t('event:detail.internalNoteFrom', { member: internalNoteMember.fullName })
              : t('fields.internalNote')
          }
        />
      )}
    </>
  );
}

const NoteRow = ({ icon, ...note }: ComponentProps<typeof NoteBox> & { icon: string }) => (
  <InfoRow leftIcon={icon}>
    <NoteBox {...note} />
  </InfoRow>
);
