import { StyleSheet, View } from 'react-native';
import { makeLegible } from '@/model/organisation/colors';
import { theme } from '@/ui/theme';
import { ApprobationIcon } from './ApprobationIcon';
import { type Approbation, getApprobationColor } from './approbations';
import { ApprovalStatusText } from './ApprovalStatusText';

const { white } = theme.colors;

/** What became of a request, over the whole width. */
export const ApprovalBanner = ({ status }: { status: Approbation }) => (
  <View
    style={[
      styles.banner,
      { backgroundColor: makeLegible(getApprobationColor({ status }), white) },
    ]}
  >
    <ApprobationIcon approbation={status} />
    <ApprovalStatusText status={status} weight="bold" size={16} color={white} />
  </View>
);

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 12,
  },
});
