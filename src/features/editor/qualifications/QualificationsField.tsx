import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import { useFormValue } from '@/ui/form/useForm';
import { FramedRows } from '@/ui/layout/FramedRows';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { EventForm } from '../values/EventManageFormValues';
import { groupQualifications } from './groupQualifications';

/** What the shift's place requires of whoever works it; on phones it is only shown. */
export function QualificationsField({ form }: { form: EventForm }) {
  const { t, i18n } = useTranslation();
  const { getLocalizedValue } = useLocalization();
  const isEmployee = useCurrentMember()?.isEmployee;
  const qualifications = useFormValue(form, 'qualifications');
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
                {getLocalizedValue(one.names)}
              </Text>
            ))}
          </FramedRows>
        ),
      )}
      {(!qualifications.length || !isEmployee) && (
        <Text size={12} color={theme.colors.grey[600]} style={styles.hint}>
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
