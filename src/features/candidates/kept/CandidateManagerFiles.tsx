/*
 * Lists the files that managers attached to a candidate, and lets them open, add and remove these.
 * The list comes from the candidate passed in, not from a state of its own. Adding and removing
 * both invalidate the candidate's key, so new contents arrive from above through that prop.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import type { CandidateDetail } from '@/model/scheduling/candidate/CandidateDetail';
import { useCandidatesApi } from '@/model/scheduling/candidate/CandidatesApi';
import { useWrite } from '@/http/useWrite';
import { FileName } from '@/ui/files/FileName';
import { useFileSources } from '@/ui/files/useFileSources';
import { openFile } from '@/platform/openFile';
import { LoadingIconButton } from '@/ui/header/LoadingIconButton';
import { Icon } from '@/ui/Icon';
import { PressableRow } from '@/ui/PressableRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { TabSection } from '../TabSection';
import { RemoveMenu } from './RemoveMenu';
import { useAddFile } from './useAddFile';

const { grey, primary } = theme.colors;

/** The files that managers have put to a candidate's own. */
export function CandidateManagerFiles({ candidate }: { candidate: CandidateDetail }) {
  const { t } = useTranslation();
  const { formatDateAndTime } = useLocalization();
  // Deleting is not called here but handed to RemoveMenu, which calls it with the candidate's id
  // and then the item's, and decides whether the person may delete at all.
  const { deleteManagerAttachment, getManagerAttachmentUrl } = useCandidatesApi();
  // The hook remembers a file until it has been added, so it lives here, beside the button, and
  // not in something that goes away after each choice. If a file fails and one of the same name
  // and size is chosen next, the first one is tried again.
  const { add, isRunning } = useAddFile(candidate._id);
  // Opening changes nothing about the candidate, so doing it twice does no harm.
  const { run: open } = useWrite({
    mayRepeat: true,
    write: (attachmentId: string) => openFile(getManagerAttachmentUrl(candidate._id, attachmentId)),
  });
  // A picked file is sent at once, without a further question.
  const chooseFile = useFileSources({ onPick: (file) => void add(file), ofAnySize: true });
  // A missing list counts as empty. The rows and the text for an empty tab both depend on this one
  // list, so they cannot contradict each other.
  const managerAttachments = candidate.managerAttachments ?? [];
  return (
    <TabSection
      title={t('event:candidateDetail.tabs.FILES')}
      beside={
        <LoadingIconButton
          icon="material-community/plus"
          label={t('shared:actions.attachFile')}
          color={primary[500]}
          loading={isRunning}
          onPress={chooseFile}
        />
      }
      emptyText={managerAttachments.length ? undefined : t('event:candidateDetail.emptyStateFiles')}
    >
      {managerAttachments.map((item) => (
        <View key={item._id} style={styles.row}>
          <PressableRow
            aria-label={item.fileName}
            onPress={() => void open(item._id)}
            style={styles.file}
          >
            <View style={styles.icon}>
              <Icon name="material-community/paperclip" color={grey[700]} />
            </View>
            <View style={styles.texts}>
              <FileName weight="medium">{item.fileName}</FileName>
              <Text size={12} color={grey[700]}>
                {formatDateAndTime(item.createdAtDateTime)}
              </Text>
            </View>
          </PressableRow>
          <RemoveMenu
            candidateId={candidate._id}
            item={item}
            subject={item.fileName}
            remove={deleteManagerAttachment}
          />
        </View>
      ))}
    </TabSection>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  file: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, borderRadius: 8 },
  icon: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: grey[300],
  },
  texts: { flex: 1, gap: 2 },
});
