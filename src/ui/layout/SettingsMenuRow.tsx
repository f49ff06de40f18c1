import { StyleSheet, View } from 'react-native';
import { theme } from '../theme';
import { ValueRow } from './ValueRow';

const { grey, primary } = theme.colors;

interface Props {
  icon: string;
  title: string;
  onPress: () => void;
  showSeparator?: boolean;
}

/** A row of a menu, which leads to a screen. */
export const SettingsMenuRow = ({ showSeparator = true, ...row }: Props) => (
  <View style={showSeparator && styles.separated}>
    <ValueRow {...row} size={17} arrowColor={primary[400]} />
  </View>
);

const styles = StyleSheet.create({ separated: { borderTopWidth: 1, borderColor: grey[200] } });
