/*
 * Gives ProviderButton a white key on a grey disc as its mark.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/Icon';
import { theme } from '@/ui/theme';
import { ProviderButton, type ProviderButtonProps } from './ProviderButton';

const EnterpriseKeyIcon = ({ color }: { color: string }) => (
  <View style={[styles.disc, { backgroundColor: color }]}>
    <Icon name="material-community/key-variant" size={16} color={theme.colors.white} />
  </View>
);

export const LoginWithEnterpriseButton = (props: ProviderButtonProps) => (
  <ProviderButton {...props} mark={<EnterpriseKeyIcon color={theme.colors.grey[500]} />} />
);

/**
 * A radius of 12 is half of 24 and rounds the square to a circle, which fills the mark's box in
 * ProviderButton.
 */
const styles = StyleSheet.create({
  disc: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
