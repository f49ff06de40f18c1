import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { MemberGender } from '@/model/organisation/Member';
import { Button } from '@/ui/Button';
import { RadioOption } from '@/ui/controls/RadioOption';
import { FormDialog, FormDialogActions, FormDialogContent } from '@/ui/overlay/FormDialog';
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

interface Props {
  visible: boolean;
  title: string;
  initialValue?: MemberGender;
  isBusy: boolean;
  onEditValue: (gender: MemberGender) => unknown;
  onDismiss: () => void;
}

export const EditGenderDialog = ({ visible, title, ...form }: Props) => (
  <FormDialog
    isVisible={visible}
    title={title}
    onBackdropPress={form.isBusy ? undefined : form.onDismiss}
  >
    <GenderForm {...form} title={title} />
  </FormDialog>
);

function GenderForm({
  title,
  initialValue,
  isBusy,
  onEditValue,
  onDismiss,
}: Omit<Props, 'visible'>) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<MemberGender>();
  const gender = chosen ?? initialValue;
  return (
    <>
      <FormDialogContent>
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
      </FormDialogContent>
      <FormDialogActions>
        <Button variant="outlined" disabled={isBusy} onPress={onDismiss}>
          {t('cancel')}
        </Button>
        <Button
          color="primary"
          disabled={!gender}
          loading={isBusy}
          onPress={() => gender && void onEditValue(gender)}
        >
          {t('save')}
        </Button>
      </FormDialogActions>
    </>
  );
}
