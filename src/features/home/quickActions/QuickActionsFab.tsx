import { useTabBarHeight } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { pageWidth } from '@/platform/pageWidth';
import { FAB_MARGIN, FAB_SIZE, FloatingButton } from '@/ui/FloatingButton';
import { Icon } from '@/ui/Icon';
import { Overlay } from '@/ui/overlay/Overlay';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { type QuickAction, useQuickActions } from './useQuickActions';

const { grey, white } = theme.colors;

/** A button in the corner of a tab that unfolds what one may create. */
export function QuickActionsFab() {
  const { t } = useTranslation();
  // What is under the thumb stays there: the bar goes when a screen opens by itself beneath the menu, and
  // rights that come late bring further actions, which stand above those that are there.
  const [opened, setOpened] = useState<{ barHeight: number; labels: readonly string[] }>();
  const actions = useQuickActions();
  const labels = actions.map(({ label }) => label);
  const late = opened ? labels.filter((label) => !opened.labels.includes(label)) : [];
  if (opened && late.length) setOpened({ ...opened, labels: [...late, ...opened.labels] });
  const fromTop = (opened?.labels ?? labels).flatMap(
    (label) => actions.find((action) => action.label === label) ?? [],
  );
  const barHeight = useTabBarHeight();
  const fold = () => setOpened(undefined);
  const choose = (action: QuickAction) => {
    fold();
    action.open();
  };
  return (
    <>
      <FloatingButton
        icon="material-community/plus"
        label={t('common:add')}
        isExpanded={!!opened}
        onPress={() => setOpened({ barHeight, labels })}
        style={styles.corner}
      />
      <Overlay visible={!!opened} onDismiss={fold} label={t('common:add')}>
        <View style={[styles.unfolded, { paddingBottom: (opened?.barHeight ?? 0) + FAB_MARGIN }]}>
          {/* Large letters, or a phone on its side, leave no room for all. */}
          <ScrollView style={styles.scroller} contentContainerStyle={styles.actions}>
            {fromTop.map((action) => (
              <Pressable
                key={action.label}
                role="button"
                onPress={() => choose(action)}
                style={({ pressed }) => [styles.action, pressed && styles.pressed]}
              >
                <View style={styles.label}>
                  <Text weight="medium" color={grey[800]}>
                    {t(action.label)}
                  </Text>
                </View>
                <View style={styles.disc}>
                  <Icon name={action.icon} size={22} color={grey[700]} />
                </View>
              </Pressable>
            ))}
          </ScrollView>
          <FloatingButton
            icon="material-community/close"
            label={t('common:close')}
            onPress={fold}
          />
        </View>
      </Overlay>
    </>
  );
}

const DISC = 44;

const styles = StyleSheet.create({
  corner: { position: 'absolute', bottom: FAB_MARGIN, end: FAB_MARGIN },
  unfolded: {
    flex: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: pageWidth,
    justifyContent: 'flex-end',
    alignItems: 'flex-end',
    gap: 12,
    padding: FAB_MARGIN,
    pointerEvents: 'box-none',
  },
  scroller: { flexGrow: 0, flexShrink: 1, maxWidth: '100%', pointerEvents: 'box-none' },
  actions: { alignItems: 'flex-end', gap: 12, pointerEvents: 'box-none' },
  action: { flexDirection: 'row', alignItems: 'center', gap: 12, maxWidth: '100%' },
  pressed: { opacity: 0.7 },
  label: {
    flexShrink: 1,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: white,
  },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    // In the middle above the round button.
    marginEnd: (FAB_SIZE - DISC) / 2,
    backgroundColor: white,
  },
});
