import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useNameOf } from '@/model/organisation/useNameOf';
import type { ScheduleEventWithRelations } from '@/model/scheduling/event/ScheduleEventWithRelations';
import { readLastDay } from '@/model/time/recurrence/getLastDay';
import { openOutside } from '@/platform/openOutside';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { TextLink } from '@/ui/TextLink';
import { theme } from '@/ui/theme';
import { useMarketShiftUtils } from '../market/useMarketShiftUtils';
import { PublishParameterSection } from './PublishParameterSection';
import { useInvitationRule } from './useInvitationRule';
import { useQuestionnaire } from './useQuestionnaire';

const { grey } = theme.colors;

interface Props {
  event: ScheduleEventWithRelations;
  showInternalPublish: boolean;
  showExternalPublish: boolean;
}

/** How a shift is offered: to the company's own people, and on the job portal. */
export const PublishParameters = ({ event, showInternalPublish, showExternalPublish }: Props) => (
  <View style={styles.box}>
    {showInternalPublish && <InternalParameters event={event} />}
    {showInternalPublish && showExternalPublish && <View style={styles.line} />}
    {showExternalPublish && <ExternalParameters event={event} />}
  </View>
);

type OfEvent = Pick<Props, 'event'>;

function InternalParameters({ event }: OfEvent) {
  const { t, i18n } = useTranslation();
  const nameOf = useNameOf();
  const [isOpen, setIsOpen] = useState(false);
  const { request, settings } = event;
  const { invitationRule } = useInvitationRule(settings?.invitationRuleId);
  const yesOrNo = (value: unknown) => t(value ? 'yes' : 'no');
  return (
    <PublishParameterSection
      title={t('event:detail.publishParameters.openShiftTitle')}
      showContent={event.hasDraftInternalPublishRequest || event.isPublishedInternally}
      isOpen={isOpen}
      onClick={() => setIsOpen(!isOpen)}
    >
      <Line label={t('fields.invitationRule')}>{nameOf(invitationRule) || t('notDefined')}</Line>
      <Line label={t('fields.minimumScore')}>
        {i18n.writeNumber((settings?.subsMinRating ?? 0) / 2)}
      </Line>
      <Line label={t('fields.needsApproval')}>{yesOrNo(settings?.subsApproval)}</Line>
      <Line label={t('fields.favoriteEmployees')}>{request?.prefMemberIds?.length ?? 0}</Line>
      <Line label={t('fields.autoAssign')}>{yesOrNo(request?.automaticAssignations?.length)}</Line>
    </PublishParameterSection>
  );
}

function ExternalParameters({ event }: OfEvent) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const { getFormattedHourlyWages, getMarketplaceUrl } = useMarketShiftUtils();
  const [isOpen, setIsOpen] = useState(false);
  const { isDraft, marketEvent, marketRequest } = event;
  const { questionnaire } = useQuestionnaire(
    marketEvent?.preselectionQuestionnaire?.questionnaireId,
  );
  const endsAt = marketRequest?.recurrenceEndsAt;
  const url = marketRequest && !isDraft ? getMarketplaceUrl(marketRequest._id) : undefined;
  return (
    <PublishParameterSection
      title={t('event:detail.publishParameters.marketShiftTitle')}
      showContent={event.hasDraftExternalPublishRequest || event.isPublishedExternally}
      isOpen={isOpen}
      onClick={() => setIsOpen(!isOpen)}
    >
      <Line label={t('fields.salary')}>{getFormattedHourlyWages(marketRequest?.hourlyWages)}</Line>
      <Line label={t('fields.employmentEndDate')}>
        {endsAt ? formatDate(readLastDay(endsAt)) : t('notDefined')}
      </Line>
      {questionnaire && (
        <View style={styles.questions}>
          <Text color={grey[700]}>{t('event:candidateDetail.screeningQuestions.title')}: </Text>
          <Icon inText name="custom/must-have" size={16} color={grey[700]} />
          <Text>{questionnaire.mustHaves.length}</Text>
          <Icon inText name="custom/thumbs-up" size={16} color={grey[700]} style={styles.apart} />
          <Text>{questionnaire.niceToHaves.length}</Text>
        </View>
      )}
      {url && (
        <TextLink weight="semiBold" onPress={() => void openOutside(url)}>
          {t('event:detail.publishParameters.seePost')}
        </TextLink>
      )}
    </PublishParameterSection>
  );
}

const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <Text>
    <Text color={grey[700]}>{label}: </Text>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  box: { marginTop: 8, paddingHorizontal: 12, borderRadius: 8, backgroundColor: grey[100] },
  line: { height: 1, backgroundColor: grey[300] },
  questions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 },
  apart: { marginStart: 10 },
});
