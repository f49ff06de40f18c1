import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { makeLegible } from '@/model/organisation/colors';
import type { LeaveRequestApprobation } from '@/model/scheduling/leave/LeaveRequest';
import { Icon } from '@/ui/Icon';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { highlight, white } = theme.colors;

const looks = {
  APPROVED: { icon: 'material-community/check-circle', color: highlight.good },
  PENDING: { icon: 'material-community/timer-sand-empty', color: highlight.medium },
  DECLINED: { icon: 'material-community/cancel', color: highlight.high },
};

/** What became of a request, over the whole width. */
export function LeaveStatusBanner({ approbation }: { approbation: LeaveRequestApprobation }) {
  const { t } = useTranslation();
  const { icon, color } = looks[approbation];
  return (
    <View style={[styles.banner, { backgroundColor: makeLegible(color, white) }]}>
      <Icon name={icon} size={25} color={white} />
      <Text weight="bold" size={16} color={white}>
        {t(`leaveRequests:nav_${approbation}`)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 12,
  },
});
