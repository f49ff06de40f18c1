import { StyleSheet, View } from 'react-native';
import type { Read } from '@/http/useRead';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import { useFormValue } from '@/ui/form/useForm';
import { NotLoadedRow } from '@/ui/display/NotLoadedRow';
import { FramedRows } from '@/ui/layout/FramedRows';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { EventForm } from '../values/EventManageFormValues';
import { groupQualifications } from './groupQualifications';

interface Props {
  form: EventForm;
  /** Where those of another place come from. */
  read: Pick<Read<unknown>, 'error' | 'refresh'>;
}

/** What the shift's place requires of whoever works it; on phones it is only shown. */
export function QualificationsField({ form, read }: Props) {
  const { t, i18n } = useTranslation();
  const { getLocalizedValue } = useLocalization();
  const nameOf = useNameOf();
  const isEmployee = useCurrentMember()?.isEmployee;
  const qualifications = useFormValue(form, 'qualifications');
  const isUnknown = !qualifications.length && !!read.error;
  return (
    <View style={styles.field}>
      <Text role="heading" weight="bold">
        {t('event:detail.qualifications')}
      </Text>
      {groupQualifications(qualifications, getLocalizedValue, i18n.language).map(
        ({ category, items }) => (
          <FramedRows key={category} title={category}>
            {items.map((one) => (
              <Text key={one._id} style={styles.name}>
                {nameOf(one)}
              </Text>
            ))}
          </FramedRows>
        ),
      )}
      {isUnknown && <NotLoadedRow {...read} />}
      {!isUnknown && (!qualifications.length || !isEmployee) && (
        <Text size={12} color={theme.colors.grey[700]} style={styles.hint}>
          {t('event:detail.qualificationsEmpty')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 12 },
  name: { padding: 10 },
  hint: { marginTop: 8 },
});
