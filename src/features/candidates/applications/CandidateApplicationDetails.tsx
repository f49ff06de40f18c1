/*
 * Lists what came with an application, one labelled detail per kind: experience, distance, note,
 * attachments and the answers to a questionnaire. Each appears only under its own condition.
 * Attachments are links that open through a write, and the answers are handed to a component of
 * their own.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useCandidateApplicationsApi } from '@/model/scheduling/candidate/ApplicationsApi';
import { MarketEventType } from '@/model/scheduling/candidate/MarketEvent';
import { useWrite } from '@/http/useWrite';
import { FileName } from '@/ui/files/FileName';
import { openFile } from '@/platform/openFile';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { ApplicationProps } from './ApplicationCard';
import { Detail } from './Detail';
import { QuestionnaireAnswers } from './QuestionnaireAnswers';

/** What the candidate has entered when applying. */
export function CandidateApplicationDetails({ application, candidateId }: ApplicationProps) {
  const { t, i18n } = useTranslation();
  const { formatDistance } = useLocalization();
  const { getAttachmentUrl } = useCandidateApplicationsApi(candidateId);
  // Despite its name this is compared as a value and not called, so taking it out of the
  // application here is enough.
  const { marketApplication, getApplicationType } = application;
  const { _id: applicationId, experience, distance, questionnaireResponse } = marketApplication;
  // With no experience given the key ends in "undefined", and an unknown value gives a key without
  // a text. The lookup before translating keeps such a raw key off the screen; the label then
  // stands alone.
  const experienceKey = `experienceOptions.${experience}`;
  const { run: open } = useWrite({
    mayRepeat: true,
    // The address is built at the moment of the press, from the application and the attachment
    // together, so drawing the list opens nothing.
    write: (attachmentId: string) => openFile(getAttachmentUrl(applicationId, attachmentId)),
  });
  // A distance of 0 counts as none and hides its row. Experience is shown for shifts only, and the
  // questionnaire needs both its flag and a response.
  return (
    <View style={styles.details}>
      {getApplicationType === MarketEventType.SHIFT && (
        <Detail
          icon="material-community/briefcase-outline"
          label={t('event:candidateDetail.application.workExperience')}
        >
          <Text>{i18n.has(experienceKey) && t(experienceKey)}</Text>
        </Detail>
      )}
      {!!distance && (
        <Detail
          icon="material-community/map-marker-outline"
          label={t('event:candidateDetail.application.workDistance')}
        >
          <Text>{formatDistance(distance)}</Text>
        </Detail>
      )}
      {marketApplication.hasNote && (
        <Detail icon="material-community/message-text-outline" label={t('note')}>
          <Text selectable>{marketApplication.note}</Text>
        </Detail>
      )}
      {marketApplication.hasAttachments && (
        <Detail
          icon="material-community/paperclip"
          label={t('event:candidateDetail.application.attachment')}
        >
          {marketApplication.attachments?.map(({ attachmentId, fileName }) => (
            <Pressable
              key={attachmentId}
              role="link"
              aria-label={fileName}
              onPress={() => void open(attachmentId)}
              style={({ pressed }) => [styles.file, pressed && styles.pressed]}
            >
              <FileName weight="medium" color={theme.colors.primary[500]}>
                {fileName}
              </FileName>
            </Pressable>
          ))}
        </Detail>
      )}
      {marketApplication.shouldShowQuestionnaire && questionnaireResponse && (
        <QuestionnaireAnswers response={questionnaireResponse} />
      )}
    </View>
  );
}

/**
 * The minimum height gives each file name a target that is easy to hit, even when the text is a
 * single short line.
 */
const styles = StyleSheet.create({
  details: { gap: 16, paddingVertical: 8 },
  file: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.6 },
});
