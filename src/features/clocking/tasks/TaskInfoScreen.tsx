import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/organisation/formatting/dateFormats';
import { useLocalization } from '@/model/organisation/formatting/useLocalization';
import type { OfTask } from '@/routes/shifts';
import { LinkifiedText } from '@/ui/display/LinkifiedText';
import { NotLoaded } from '@/ui/display/NotLoaded';
import { useStoredFile } from '@/ui/files/useStoredFile';
import { FormLabel } from '@/ui/layout/FormLabel';
import { FormSection } from '@/ui/layout/FormSection';
import { FormValue } from '@/ui/layout/FormValue';
import { Chip } from '@/ui/people/Chip';
import { Screen } from '@/ui/Screen';
import { theme } from '@/ui/theme';
import { TaskNote } from './TaskNote';
import { useEventTaskEntry } from './useEventTasks';

interface Props {
  route: { params: OfTask };
}

/** All that is known about one task of a shift. */
export default function TaskInfoScreen({ route }: Props) {
  const { eventId, taskEntryId } = route.params;
  const { t } = useTranslation();
  const { formatDate, getLocalizedValue } = useLocalization();
  const { read, taskEntry, membersMap } = useEventTaskEntry(eventId, taskEntryId);
  const { run: openFile, isRunning: isOpening } = useStoredFile();
  if (!taskEntry)
    return <Screen backgroundColor={GROUND}>{!read.data && <NotLoaded {...read} />}</Screen>;

  const { names, descriptions, attachments = [], createdByMemberId } = taskEntry;
  const description = getLocalizedValue(descriptions);
  return (
    <Screen scroll backgroundColor={GROUND} style={styles.page}>
      <FormSection>
        <View style={styles.rows}>
          <View>
            <FormLabel>{t('name')}</FormLabel>
            <FormValue>{getLocalizedValue(names)}</FormValue>
          </View>
          {!!description && (
            <View>
              <FormLabel>{t('description')}</FormLabel>
              <LinkifiedText>{description}</LinkifiedText>
            </View>
          )}
          <View>
            <FormLabel>{t('attachments', { count: attachments.length })}</FormLabel>
            {attachments.length ? (
              <View style={styles.files}>
                {attachments.map(({ path, name }) => (
                  <Chip
                    key={`${path} ${name}`}
                    startIcon="material-community/paperclip"
                    size="medium"
                    fullWidth
                    loading={isOpening}
                    disabled={isOpening}
                    onPress={() => void openFile(`${path}/${name}`)}
                  >
                    {name}
                  </Chip>
                ))}
              </View>
            ) : (
              <FormValue>{t('attachment_empty')}</FormValue>
            )}
          </View>
        </View>
      </FormSection>
      <TaskNote key={taskEntryId} {...{ eventId, taskEntry }} />
      <FormSection title={t('clocking:taskInfo.informationTitle')}>
        <View style={styles.rows}>
          <View>
            <FormLabel>{t('createdBy')}</FormLabel>
            <FormValue>
              {createdByMemberId ? membersMap[createdByMemberId]?.fullName : 'ND'}
            </FormValue>
          </View>
          <View>
            <FormLabel>{t('createdAt')}</FormLabel>
            <FormValue>{formatDate(taskEntry.createdAtDateTime, dateFormats.full)}</FormValue>
          </View>
        </View>
      </FormSection>
    </Screen>
  );
}

const GROUND = theme.colors.grey[100];

const styles = StyleSheet.create({
  page: { padding: 16 },
  rows: { gap: 16 },
  files: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 8 },
});
