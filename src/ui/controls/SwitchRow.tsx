import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { IconButton } from '../IconButton';
import { Dialog } from '../overlay/Dialog';
import { Text } from '../Text';
import { theme } from '../theme';
import { LabeledSwitch } from './LabeledSwitch';

interface Props {
  value?: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  label?: string;
  description?: string;
  /** Explained in a dialog behind a help icon. */
  toolTip?: string;
}

export function SwitchRow({ label, description, toolTip, ...control }: Props) {
  const { t } = useTranslation();
  const [helping, setHelping] = useState(false);
  const close = () => setHelping(false);
  return (
    <View>
      <LabeledSwitch {...control} inverted label={label}>
        {!!label && (
          <View style={styles.line}>
            <Text aria-hidden weight="medium" style={styles.label}>
              {label}
            </Text>
            {!!toolTip && (
              <IconButton
                icon="material-community/help-circle-outline"
                label={t('informations')}
                color={theme.colors.grey[500]}
                onPress={() => setHelping(true)}
              />
            )}
          </View>
        )}
        {!!description && (
          <Text size={12} color={theme.colors.grey[700]}>
            {description}
          </Text>
        )}
      </LabeledSwitch>
      <Dialog
        visible={helping}
        iconName="material-community/help-circle-outline"
        iconVariant="info"
        title={t('informations')}
        contentText={toolTip}
        primaryActionText={t('close')}
        confirmAction={close}
        onDismiss={close}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  label: { flexShrink: 1 },
});
