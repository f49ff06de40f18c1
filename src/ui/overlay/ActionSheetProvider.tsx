import { type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '../Icon';
import { PressableRow } from '../PressableRow';
import { Text } from '../Text';
import { theme } from '../theme';
import { BottomSheet } from './BottomSheet';
import {
  ActionSheetContext,
  type ActionSheetOption,
  type ActionSheetSettings,
} from './useActionSheet';
import { useWithdrawal } from './withdrawQuestions';

const { colors } = theme;

/** Draws what any screen offers through `useActionSheet`. */
export function ActionSheetProvider({ children }: PropsWithChildren) {
  const { t } = useTranslation();
  const [visible, setVisible] = useState(false);
  const [{ options, title }, setSettings] = useState<ActionSheetSettings>({ options: [] });
  useWithdrawal(() => setVisible(false));
  const showActionSheet = (settings: ActionSheetSettings) => {
    setSettings(settings);
    setVisible(true);
  };
  const choose = ({ handler }: ActionSheetOption) => {
    setVisible(false);
    handler?.();
  };
  return (
    <ActionSheetContext value={{ showActionSheet }}>
      {children}
      <BottomSheet
        visible={visible}
        title={title}
        label={title ?? t('shared:actions.actions')}
        onDismiss={() => setVisible(false)}
      >
        {options.map((option, index) => (
          <PressableRow
            key={`${index} ${option.text}`}
            onPress={() => choose(option)}
            style={[styles.option, option.cancelOption && styles.cancel]}
          >
            {option.icon && <Icon name={option.icon} size={24} color={ink(option)} />}
            <Text
              size={16}
              weight={option.cancelOption ? 'medium' : 'regular'}
              color={ink(option)}
              style={styles.text}
            >
              {option.text}
            </Text>
          </PressableRow>
        ))}
      </BottomSheet>
    </ActionSheetContext>
  );
}

const ink = ({ deleteOption }: ActionSheetOption) =>
  deleteOption ? colors.highlight.high : colors.grey[800];

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 12,
  },
  text: { flexShrink: 1 },
  cancel: { borderTopWidth: 1, borderColor: colors.grey[200] },
});
