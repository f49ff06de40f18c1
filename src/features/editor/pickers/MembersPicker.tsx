import { useState } from 'react';
import { MemberAffinityList } from '@/features/shifts/assign/MemberAffinityList';
import { useTranslation } from '@/i18n/useTranslation';
import type { Member } from '@/model/organisation/Member';
import type { ShiftOptions } from '@/model/scheduling/invitation/endpoints';
import { HeaderCheck } from '@/ui/header/HeaderCheck';
import { Screen } from '@/ui/Screen';

interface Props<Person> {
  multiple?: boolean;
  /** Without a shift there is nobody to propose. */
  shiftOptions?: ShiftOptions;
  selectedMembers: Person[];
  onConfirm: (members: (Person | Member)[]) => void;
}

/** Chooses among those who fit a shift; only the check mark hands the choice over. */
export function MembersPicker<Person extends { _id: string }>({
  multiple = true,
  shiftOptions,
  selectedMembers,
  onConfirm,
}: Props<Person>) {
  const { t } = useTranslation();
  const [members, setMembers] = useState<(Person | Member)[]>(selectedMembers);
  function press(member: Member) {
    const others = members.filter(({ _id }) => _id !== member._id);
    if (!multiple) setMembers([member]);
    else setMembers(others.length < members.length ? others : [...members, member]);
  }
  return (
    <Screen>
      <HeaderCheck label={t('select')} onPress={() => onConfirm(members)} />
      {shiftOptions && (
        <MemberAffinityList
          multiple={multiple}
          shiftOptions={shiftOptions}
          selectedMembers={members}
          onSelectMember={press}
          onSelectAllMembers={setMembers}
        />
      )}
    </Screen>
  );
}
