import type { QueryKey } from '@tanstack/react-query';
import { useState } from 'react';
import { queryClient } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { withChanges } from '@/http/withChanges';
import { memberService } from '@/model/organisation/members/memberService';
import { type MemberChanges, memberEndpoints } from '@/model/organisation/members/endpoints';
import { useMembersApi } from '@/model/organisation/members/MembersApi';
import type { MemberWithFutureChanges } from '@/model/organisation/members/MemberWithRelations';
import { useWrite } from '@/http/useWrite';
import { saveChanges } from '@/ui/form/saveChanges';
import { useMemberContext } from '../MemberContext';
import { isUnchanged } from './isUnchanged';

interface Field<Entry extends object, Name extends keyof Entry> {
  /** As the cache holds it. */
  record: Entry | undefined;
  queryKey: QueryKey;
  /** Lists that tell it, too. */
  listKeys?: readonly QueryKey[];
  name: Name;
  load: () => Promise<Entry>;
  /** May answer with the record, in which the service writes a value in its own way. */
  update: (changes: Pick<Entry, Name>) => Promise<unknown>;
}

/**
 * One field of a record, saved by itself: `open` is for its row, `dialog` for what changes it. The dialog
 * stays, busy, until the value is saved, and with what was typed when that fails. The row tells what is
 * stored, all the time.
 */
export function useEditInPlace<Entry extends object, Name extends keyof Entry>({
  record,
  queryKey,
  listKeys = [],
  name,
  load,
  update,
}: Field<Entry, Name>) {
  const [isOpen, setIsOpen] = useState(false);
  /** The record as it was when the dialog opened: that is what the person changes. */
  const [shown, setShown] = useState(record);
  const close = () => setIsOpen(false);
  const { run, isRunning } = useWrite({
    async write(value: Entry[Name]) {
      const changes = { [name]: value } as Pick<Entry, Name>;
      const stored: Partial<Entry> = {};
      const saved = await saveChanges({
        changes,
        shown,
        load,
        send: async (due) => Object.assign(stored, await update({ ...changes, ...due })),
      });
      // The row says so before the record comes anew, and whoever corrects it at once changes what is stored.
      queryClient.setQueryData(
        queryKey,
        withChanges(saved, { [name]: stored[name] ?? saved[name] } as Pick<Entry, Name>),
      );
    },
    invalidates: [queryKey, ...listKeys],
    onDone: close,
  });
  const initialValue = shown?.[name];
  return {
    open() {
      setShown(record);
      setIsOpen(true);
    },
    isSaving: isRunning,
    dialog: {
      visible: isOpen,
      initialValue,
      isBusy: isRunning,
      /** Resolves with the failure, if there was one. */
      onEditValue: async (value: Entry[Name]): Promise<unknown> =>
        isUnchanged(value, initialValue) ? close() : run(value),
      onDismiss: close,
    },
  };
}

type MemberField = (keyof MemberChanges & keyof MemberWithFutureChanges) | 'phoneE164';

/** The same for a field of the member whom the page is about. */
export function useMemberField<Name extends MemberField>(name: Name) {
  const { member } = useMemberContext();
  const { getById } = useMembersApi();
  // The service works out the international form of a number.
  const sentAs = name === 'phoneE164' ? 'phone' : name;
  return useEditInPlace({
    record: member,
    queryKey: keyOf(memberEndpoints.get, member._id),
    listKeys: [keyOf(memberEndpoints.getAll)],
    name,
    load: () => getById(member._id),
    update: (changes) => memberService.update(member._id, { [sentAs]: changes[name] }),
  });
}
