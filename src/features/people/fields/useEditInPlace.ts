import type { QueryKey } from '@tanstack/react-query';
import { useState } from 'react';
import { queryClient } from '@/http/queryClient';
import { withChanges } from '@/http/withChanges';
import { memberService } from '@/model/organisation/members/memberService';
import type { MemberChanges } from '@/model/organisation/members/endpoints';
import { useMembersApi } from '@/model/organisation/members/MembersApi';
import type { MemberWithFutureChanges } from '@/model/organisation/members/MemberWithRelations';
import { useWrite } from '@/http/useWrite';
import { directoryKey } from '../directory/useMembersInfinite';
import { useMemberContext } from '../MemberContext';
import { isUnchanged } from './isUnchanged';

interface Field<Entry extends object, Name extends keyof Entry> {
  /** As the cache holds it. */
  record: Entry | undefined;
  queryKey: QueryKey;
  /** Lists that tell it, too. */
  listKeys?: readonly QueryKey[];
  name: Name;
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
  update,
}: Field<Entry, Name>) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const { run, isRunning } = useWrite({
    async write(value: Entry[Name]) {
      const changes = { [name]: value } as Pick<Entry, Name>;
      await update(changes);
      // The row says so before the record comes anew.
      queryClient.setQueryData<Entry>(queryKey, (known) => known && withChanges(known, changes));
    },
    invalidates: [queryKey, ...listKeys],
    onDone: close,
  });
  const initialValue = record?.[name];
  return {
    open: () => setIsOpen(true),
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
  const { keys } = useMembersApi();
  // The service works out the international form of a number.
  const sentAs = name === 'phoneE164' ? 'phone' : name;
  return useEditInPlace({
    record: member,
    queryKey: [keys.getById(member._id)],
    listKeys: [directoryKey],
    name,
    update: (changes) => memberService.update(member._id, { [sentAs]: changes[name] }),
  });
}
