import { StyleSheet } from 'react-native';
import { useDeviceInfo } from '@/session/useDeviceInfo';
import { Text } from '../Text';
import { theme } from '../theme';

export function VersionFooter() {
  const { versionReadable } = useDeviceInfo();
  return (
    <Text color={theme.colors.grey[700]} style={styles.line}>
      Version {versionReadable}
    </Text>
  );
}

const styles = StyleSheet.create({ line: { textAlign: 'center' } });
