import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/ui/Icon';
import { Collapsible } from '@/ui/layout/Collapsible';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

interface Props {
  title: string;
  /** Whether the shift is published in this way; only then there is something to unfold. */
  showContent: boolean;
  isOpen: boolean;
  onClick: () => void;
  children: ReactNode;
}

export function PublishParameterSection({ title, showContent, isOpen, onClick, children }: Props) {
  const { t } = useTranslation();
  return (
    <View>
      <Pressable
        role={showContent ? 'button' : undefined}
        aria-expanded={showContent ? isOpen : undefined}
        disabled={!showContent}
        onPress={onClick}
        style={styles.header}
      >
        <Text weight="bold" style={styles.title}>
          {title}
        </Text>
        <Text>{t(showContent ? 'yes' : 'no')}</Text>
        {showContent && (
          <Icon
            name={isOpen ? 'material-community/chevron-up' : 'material-community/chevron-down'}
            size={24}
            color={theme.colors.grey[600]}
          />
        )}
      </Pressable>
      <Collapsible in={showContent && isOpen}>
        <View style={styles.content}>{children}</View>
      </Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  title: { flex: 1 },
  content: { gap: 4, paddingBottom: 12 },
});
