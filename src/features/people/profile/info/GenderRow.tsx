import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { MemberGender } from '@/model/organisation/Member';
import { RadioOption } from '@/ui/controls/RadioOption';
import { EditDialog, EditForm, type Editing } from '@/ui/overlay/EditDialog';
import { ProfileFieldRow } from '../../fields/ProfileFieldRow';
import { useMemberField } from '../../fields/useEditInPlace';
import { useMemberContext } from '../../MemberContext';

export function GenderRow({ disabled }: { disabled: boolean }) {
  const { t } = useTranslation();
  const { gender } = useMemberContext().member;
  const { open, dialog } = useMemberField('gender');
  return (
    <>
      <ProfileFieldRow
        title={t('settings:gender')}
        value={gender && t(`settings:genderType.${gender}`)}
        placeholder={t('notDefined')}
        disabled={disabled}
        onPress={open}
      />
      <EditGenderDialog {...dialog} title={t('settings:gender')} />
    </>
  );
}

interface Props extends Editing<MemberGender> {
  title: string;
}

export const EditGenderDialog = (props: Props) => (
  <EditDialog {...props}>
    <GenderForm {...props} />
  </EditDialog>
);

function GenderForm({ title, initialValue, isBusy, onEditValue, onDismiss }: Props) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<MemberGender>();
  const gender = chosen ?? initialValue;
  return (
    <EditForm
      isBusy={isBusy}
      canSave={!!gender}
      onSave={() => gender && onEditValue(gender)}
      onDismiss={onDismiss}
    >
      <View role="radiogroup" aria-label={title}>
        {Object.values(MemberGender).map((value) => (
          <RadioOption
            key={value}
            value={value}
            checked={value === gender}
            disabled={isBusy}
            onPress={setChosen}
          >
            {t(`settings:genderType.${value}`)}
          </RadioOption>
        ))}
      </View>
    </EditForm>
  );
}
