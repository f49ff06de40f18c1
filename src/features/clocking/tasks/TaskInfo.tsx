import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { Task } from '@/model/scheduling/task/Task';
import { Chip } from '@/ui/display/Chip';
import { LinkifiedText } from '@/ui/display/LinkifiedText';
import { useStoredFile } from '@/ui/files/useStoredFile';
import { FormLabel } from '@/ui/layout/FormLabel';
import { FormSection } from '@/ui/layout/FormSection';
import { FormValue } from '@/ui/layout/FormValue';
import { Screen } from '@/ui/Screen';
import { theme } from '@/ui/theme';

interface Props {
  task: Task;
  /** The name of whoever wrote the task, once it is known. */
  author: string | undefined;
  /** What is to be said about the task in one shift. */
  children?: ReactNode;
}

/** The page of one task. */
export function TaskInfo({ task, author, children }: Props) {
  const { t } = useTranslation();
  const { formatDate, getLocalizedValue } = useLocalization();
  const nameOf = useNameOf();
  const { run: openFile, isRunning: isOpening } = useStoredFile();
  const { descriptions, attachments = [], createdByMemberId } = task;
  const description = getLocalizedValue(descriptions);
  return (
    <Screen scroll backgroundColor={theme.colors.grey[100]} style={styles.page}>
      <FormSection>
        <View style={styles.rows}>
          <View>
            <FormLabel>{t('name')}</FormLabel>
            <FormValue>{nameOf(task)}</FormValue>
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
      {children}
      <FormSection title={t('clocking:taskInfo.informationTitle')}>
        <View style={styles.rows}>
          <View>
            <FormLabel>{t('createdBy')}</FormLabel>
            <FormValue>{createdByMemberId ? author : 'ND'}</FormValue>
          </View>
          <View>
            <FormLabel>{t('createdAt')}</FormLabel>
            <FormValue>{formatDate(task.createdAtDateTime, dateFormats.full)}</FormValue>
          </View>
        </View>
      </FormSection>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16 },
  rows: { gap: 16 },
  files: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 8 },
});
