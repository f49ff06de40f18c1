/*
 * Draws a search field whose text belongs to the parent: typing and resetting both go through
 * onChangeText, and the new value comes back as a prop. Only the focus is kept here, to colour the
 * border. Children follow the field in the same row.
 */
import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from './Icon';
import { IconButton } from './IconButton';
import { inputStyle } from './inputStyle';
import { searchBarStyle, theme } from './theme';

interface Props {
  value: string;
  onChangeText: (text: string) => void;
  /** What is searched for, where that is not plain. */
  placeholder?: string;
  /** Further ways to narrow the list. */
  children?: ReactNode;
}

export function SearchBar({ value, onChangeText, placeholder, children }: Props) {
  const { t } = useTranslation();
  // Serves as both placeholder and accessible name, since the placeholder disappears once
  // something is typed.
  const name = placeholder ?? t('search');
  const [focused, setFocused] = useState(false);
  // Lets the reset button give the focus back to the field.
  const input = useRef<TextInput>(null);
  return (
    <View style={[styles.bar, searchBarStyle, focused && styles.focused]}>
      <Icon name="material-community/magnify" size={24} color={theme.colors.grey[600]} />
      <TextInput
        ref={input}
        role="searchbox"
        aria-label={name}
        placeholder={name}
        placeholderTextColor={theme.colors.grey[700]}
        value={value}
        onChangeText={onChangeText}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        style={styles.input}
      />
      {value !== '' && (
        <IconButton
          icon="material-community/close"
          label={t('shared:actions.reset')}
          onPress={() => {
            // Once the parent passes the empty value back, this button is gone, so the focus has
            // to move to the field.
            onChangeText('');
            // Whoever empties it looks for something else.
            input.current?.focus();
          }}
        />
      )}
      {children}
    </View>
  );
}

/**
 * inputStyle is spread first so that the sizes below win over its own. The focused style likewise
 * stands last in the bar's list, after searchBarStyle.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingLeft: 12, gap: 8 },
  focused: { borderColor: theme.colors.primary[400] },
  input: {
    ...inputStyle,
    flex: 1,
    // Else a browser's field is never narrower than some twenty letters.
    minWidth: 0,
    minHeight: 48,
  },
});
