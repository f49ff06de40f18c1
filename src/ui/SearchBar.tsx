import { StyleSheet, TextInput, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from './Icon';
import { IconButton } from './IconButton';
import { searchBarStyle, theme } from './theme';

interface Props {
  value: string;
  onChangeText: (text: string) => void;
}

export function SearchBar({ value, onChangeText }: Props) {
  const { t } = useTranslation();
  return (
    <View style={[styles.bar, searchBarStyle]}>
      <Icon name="material-community/magnify" size={24} color={theme.colors.grey[600]} />
      <TextInput
        role="searchbox"
        aria-label={t('search')}
        placeholder={t('search')}
        placeholderTextColor={theme.colors.grey[600]}
        value={value}
        onChangeText={onChangeText}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        style={styles.input}
      />
      {value !== '' && (
        <IconButton
          icon="material-community/close"
          label={t('shared:actions.reset')}
          onPress={() => onChangeText('')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingLeft: 12, gap: 8 },
  input: {
    flex: 1,
    minHeight: 48,
    fontSize: 16,
    color: theme.colors.grey[800],
    ...theme.customFonts.inter.regular,
  },
});
