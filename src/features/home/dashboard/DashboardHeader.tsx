/*
 * Draws the dark bar above the dashboard: the group's avatar and name, then the buttons for
 * filters and settings. The avatar leads to the settings tab, whereas the button at the end is
 * given the dashboard's own settings sheet. The safe area covers the top and the sides only,
 * because the content follows directly below.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { shrinkToFit } from '@/platform/shrinkToFit';
import { MainNavigatorRoute, MainTabBarRoute } from '@/routes/main';
import { GroupAvatar } from '@/ui/group/GroupAvatar';
import { SettingsButton } from '@/ui/header/SettingsButton';
import { Heading } from '@/ui/Heading';
import { REACH, Reach } from '@/ui/Reach';
import { theme } from '@/ui/theme';
import { FiltersButton } from '../filters/FiltersButton';
import { DashboardSettingsSheet } from '../scope/DashboardSettingsSheet';

const { tintedGrey, white } = theme.colors;

export function DashboardHeader() {
  const { t, i18n } = useTranslation();
  const navigation = useNavigation();
  // May be absent. The heading is then empty but still takes up the free width, so the two buttons
  // stay at the end of the row.
  const group = useCurrentGroup();
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.bar}>
      <View style={styles.row}>
        <Pressable
          role="button"
          aria-label={t('settings:title')}
          hitSlop={REACH}
          onPress={() =>
            navigation.navigate(MainNavigatorRoute.Main, { screen: MainTabBarRoute.Settings })
          }
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Reach />
          <GroupAvatar group={group} size={36} />
        </Pressable>
        <Heading {...shrinkToFit} size={18} color={white} style={styles.name}>
          {group?.getLocalizedName(i18n.language)}
        </Heading>
        <FiltersButton context="dashboard" />
        <SettingsButton Sheet={DashboardSettingsSheet} />
      </View>
    </SafeAreaView>
  );
}

/**
 * The 64 of the row come on top of the safe area. A name at its full 44 leaves 10 above and 10
 * below, and `flex: 1` makes it give way before the avatar or the buttons do.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: tintedGrey[700] },
  // As high as the bars of the other tabs.
  row: { flexDirection: 'row', alignItems: 'center', height: 64, paddingStart: 16, paddingEnd: 8 },
  pressed: { opacity: 0.6 },
  name: { flex: 1, maxHeight: 44, marginHorizontal: 10 },
});
