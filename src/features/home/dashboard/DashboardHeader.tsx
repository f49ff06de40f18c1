import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { FiltersButton } from '../filters/FiltersButton';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentGroup } from '@/model/account/SessionContext';
import { shrinkToFit } from '@/platform/shrinkToFit';
import { MainNavigatorRoute, MainTabBarRoute } from '@/routes/main';
import { GroupAvatar } from '@/ui/group/GroupAvatar';
import { Heading } from '@/ui/Heading';
import { IconButton } from '@/ui/IconButton';
import { theme } from '@/ui/theme';
import { DashboardSettingsSheet } from '../scope/DashboardSettingsSheet';

const { tintedGrey, white } = theme.colors;

export function DashboardHeader() {
  const { t, i18n } = useTranslation();
  const navigation = useNavigation();
  const group = useCurrentGroup();
  const [hasSettings, setHasSettings] = useState(false);
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.bar}>
      <View style={styles.row}>
        <Pressable
          role="button"
          aria-label={t('settings:title')}
          onPress={() =>
            navigation.navigate(MainNavigatorRoute.Main, { screen: MainTabBarRoute.Settings })
          }
          style={({ pressed }) => pressed && styles.pressed}
        >
          <GroupAvatar group={group} size={36} />
        </Pressable>
        <Heading {...shrinkToFit} size={18} color={white} numberOfLines={1} style={styles.name}>
          {group?.getLocalizedName(i18n.language, group.preferredLocales ?? [])}
        </Heading>
        <FiltersButton context="dashboard" />
        <IconButton
          icon="material-community/cog-outline"
          label={t('dashboard:settings.title')}
          color={white}
          onPress={() => setHasSettings(true)}
        />
      </View>
      <DashboardSettingsSheet visible={hasSettings} onDismiss={() => setHasSettings(false)} />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: tintedGrey[700] },
  // As high as the bars of the other tabs.
  row: { flexDirection: 'row', alignItems: 'center', height: 64, paddingStart: 16, paddingEnd: 8 },
  pressed: { opacity: 0.6 },
  name: { flex: 1, marginHorizontal: 10 },
});
