import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { mixColors } from '@/model/organisation/colors';
import { dateFormats } from '@/model/formatting/dateFormats';
import { useLocalization } from '@/model/formatting/useLocalization';
import { useCompanyTime } from '@/model/organisation/useCompanyTime';
import type { WarningBanner } from '@/model/scheduling/availability/WarningBanner';
import { BannerBase } from '@/ui/display/BannerBase';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useAvailabilityRights } from './useAvailabilityRights';

const { highlight, white } = theme.colors;

interface Props {
  banner: WarningBanner;
  member: { _id: string; teamIds?: string[] };
}

/** Tells members until when they can change their availability, or that it is too late. */
export function AvailabilityWarningBanner({ banner, member }: Props) {
  const { t } = useTranslation();
  const { formatDate } = useLocalization();
  const { isOwn, canEditMember, canChangeAvailabilities } = useAvailabilityRights(member, banner);
  const readTime = useCompanyTime();
  const { changeDeadlineAt: deadline, deadlineNote } = banner;
  if (!isOwn || canEditMember || (!deadline && !deadlineNote)) return null;
  const lines = canChangeAvailabilities
    ? [
        deadline && t('availability:banner.deadline'),
        deadline && formatDate(readTime(deadline), dateFormats.fullWithWeekday),
        deadlineNote,
      ]
    : [t('availability:banner.deadlineInPast')];
  return (
    <BannerBase
      icon="material-community/alert-outline"
      iconColor={highlight.medium}
      style={styles.banner}
    >
      <Text weight="bold" color="#694a28" style={styles.text}>
        {lines.filter(Boolean).join('\n')}
      </Text>
    </BannerBase>
  );
}

const styles = StyleSheet.create({
  banner: {
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: highlight.medium,
    backgroundColor: mixColors(highlight.medium, white, 80),
  },
  text: { flex: 1 },
});
