import { StyleSheet, View } from 'react-native';
import type { Policy } from '@/model/account/systemEndpoints';
import { RichText } from '@/i18n/RichText';
import { useTranslation } from '@/i18n/useTranslation';
import { useLocalization } from '@/model/formatting/useLocalization';
import { openOutside } from '@/platform/openOutside';
import { Choice } from '@/ui/controls/Choice';
import { useField } from '@/ui/form/FieldContext';
import { Text } from '@/ui/Text';
import { TextLink } from '@/ui/TextLink';

/** Beside its words, not around them: a screen reader finds no link inside a check box. */
export function PolicyCheckbox({ type, urls }: Pick<Policy, 'type' | 'urls'>) {
  const { value: checked, onSelect } = useField<boolean>();
  const onPress = () => onSelect(!checked);
  const { t } = useTranslation();
  const { getLocalizedValue } = useLocalization();
  const label = `updateTerms.checkboxLabel.${type}` as const;
  const link = (
    <TextLink
      weight="regular"
      style={styles.link}
      onPress={() => void openOutside(getLocalizedValue(urls))}
    />
  );
  return (
    <View style={styles.row}>
      <Choice
        kind="checkbox"
        status={checked ? 'checked' : 'unchecked'}
        iconSize={22}
        label={t(label).replace(/<.*?>/g, '')}
        onPress={onPress}
      />
      <Text style={styles.label} onPress={onPress}>
        <RichText i18nKey={label} tags={{ Link: link }} />
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1, paddingVertical: 12, paddingLeft: 4 },
  link: { textDecorationLine: 'underline' },
});
