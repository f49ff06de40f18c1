import type { QueryKey } from '@tanstack/react-query';
import { useState } from 'react';
import { ChangedByOthersError } from '@/http/ChangedByOthersError';
import { queryClient } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { withChanges } from '@/http/withChanges';
import { memberService } from '@/model/organisation/members/memberService';
import { type MemberChanges, memberEndpoints } from '@/model/organisation/members/endpoints';
import { useMembersApi } from '@/model/organisation/members/MembersApi';
import type { MemberWithFutureChanges } from '@/model/organisation/members/MemberWithRelations';
import { useChange } from '@/ui/form/useChange';
import { useMemberContext } from '../MemberContext';
import { isUnchanged } from './isUnchanged';

interface Field<Entry extends object, Name extends keyof Entry> {
  /** As the cache holds it. */
  record: Entry | undefined;
  queryKey: QueryKey;
  /** Lists that tell it, too. */
  listKeys?: readonly QueryKey[];
  name: Name;
  /** For a value of several texts: its dialog is a form, which stays and shows what others have made of them. */
  lines?: readonly (keyof NonNullable<Entry[Name]>)[];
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
  lines,
  load,
  update,
}: Field<Entry, Name>) {
  const [isOpen, setIsOpen] = useState(false);
  /** The record as it was when the dialog opened: that is what the person changes. */
  const [shown, setShown] = useState(record);
  const close = () => setIsOpen(false);
  type Value = Entry[Name];
  /** What is compared, each by itself. */
  const split = (value: Value): Record<string, unknown> =>
    lines
      ? Object.fromEntries(lines.map((line) => [line, value?.[line] ?? '']))
      : { [name]: value };
  const { run, isRunning } = useChange<Record<string, unknown>, Entry, void>({
    seen: shown && split(shown[name]),
    load,
    read: (entry) => split(entry[name]),
    together: lines as readonly string[] | undefined,
    async send(parts, now) {
      const changes = (lines ? { [name]: parts } : parts) as Pick<Entry, Name>;
      const stored = (await update(changes)) as Partial<Entry> | undefined;
      // The row says so before the record comes anew, and whoever corrects it at once changes what is stored.
      const known = { [name]: stored?.[name] || changes[name] } as Pick<Entry, Name>;
      queryClient.setQueryData(queryKey, withChanges(now, known));
    },
    invalidates: [queryKey, ...listKeys],
    onDone: close,
  });
  async function save(value: Value): Promise<unknown> {
    if (isUnchanged(value, record?.[name])) return close();
    const failure = await run(split(value));
    // The row tells what others have made of it.
    if (failure instanceof ChangedByOthersError && !lines) close();
    return failure;
  }
  return {
    open() {
      setShown(record);
      setIsOpen(true);
    },
    isSaving: isRunning,
    dialog: {
      visible: isOpen,
      initialValue: shown?.[name],
      isBusy: isRunning,
      /** Resolves with the failure, if there was one. */
      onEditValue: save,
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
