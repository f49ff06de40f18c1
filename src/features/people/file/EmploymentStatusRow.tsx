import { useState } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { useMemberTypes } from '@/model/organisation/members/useMemberTypes';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import type { Editing } from '@/ui/overlay/EditDialog';
import { useIsHeld } from '@/ui/overlay/useIsHeld';
import { OptionList } from '@/ui/selection/OptionList';
import { ProfileFieldRow } from '../fields/ProfileFieldRow';
import { useMemberField } from '../fields/useEditInPlace';
import { useMemberContext } from '../MemberContext';
import { FutureTypeNotice } from './FutureTypeNotice';

/** The category of somebody's employment, such as full time. */
export function EmploymentStatusRow({ disabled }: { disabled: boolean }) {
  const { t } = useTranslation();
  const { typeId = '' } = useMemberContext().member;
  const { memberTypes, memberTypeOptionsMap } = useMemberTypes();
  const { open, dialog } = useMemberField('typeId');
  const isUnknown = !!typeId && !memberTypes;
  return (
    <>
      <ProfileFieldRow
        title={t('members:status')}
        value={isUnknown ? '…' : memberTypeOptionsMap.get(typeId)?.label}
        placeholder="-"
        icon="material-community/chevron-down"
        disabled={disabled}
        onPress={open}
      />
      <FutureTypeNotice />
      <MemberTypeSheet {...dialog} />
    </>
  );
}

const MemberTypeSheet = ({ visible, onDismiss, ...types }: Editing<string>) => (
  <BottomSheet
    visible={visible}
    title={useTranslation().t('members:status')}
    onDismiss={useIsHeld(types.isBusy) ? undefined : onDismiss}
    hasList
  >
    <MemberTypes {...types} />
  </BottomSheet>
);

function MemberTypes({
  initialValue,
  isBusy,
  onEditValue,
}: Omit<Editing<string>, 'visible' | 'onDismiss'>) {
  const { memberTypeOptions, ...read } = useMemberTypes();
  const [chosen, setChosen] = useState<string>();
  if (!memberTypeOptions) return <NotLoaded {...read} />;
  return (
    <OptionList
      kind="radio"
      options={memberTypeOptions}
      label={({ label }) => label}
      isMarked={({ value }) => value === (isBusy ? chosen : initialValue)}
      isDisabled={() => isBusy}
      onPress={({ value }) => {
        setChosen(value);
        onEditValue(value);
      }}
    />
  );
}
