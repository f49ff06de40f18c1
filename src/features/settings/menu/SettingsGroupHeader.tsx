import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentGroup } from '@/model/account/SessionContext';
import type { Group } from '@/model/organisation/Group';
import { useSessionActions } from '@/session/useSessionActions';
import { useWrite } from '@/http/useWrite';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/ui/Icon';
import { Spinner } from '@/ui/display/Spinner';
import { GroupAvatar } from '@/ui/group/GroupAvatar';
import { Dialog } from '@/ui/overlay/Dialog';
import { PressableRow } from '@/ui/PressableRow';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { GroupSwitcherSheet } from './GroupSwitcherSheet';

/** The open company; a press on its name offers the person's others. */
export function SettingsGroupHeader() {
  const { t, i18n } = useTranslation();
  const group = useCurrentGroup();
  const { switchGroup, stopSwitching } = useSessionActions();
  const { run } = useWrite({
    mayRepeat: true,
    write: (other: Group) => switchGroup(other),
  });
  const [isChoosing, setIsChoosing] = useState(false);
  /** The company that takes the place of this one, in which nothing can be begun meanwhile. */
  const [opening, setOpening] = useState<Group>();
  const stay = () => setOpening(undefined);
  return (
    <View style={styles.header}>
      {group && (
        <>
          <GroupAvatar group={group} size={80} />
          <PressableRow
            aria-haspopup="dialog"
            onPress={() => setIsChoosing(true)}
            style={styles.name}
          >
            <Text weight="bold" size={20} style={styles.text}>
              {group.getLocalizedName(i18n.language)}
            </Text>
            <Icon name="material-community/chevron-down" size={20} />
          </PressableRow>
        </>
      )}
      <GroupSwitcherSheet
        visible={isChoosing}
        onChoose={(other) => {
          setOpening(other);
          void run(other).then(stay);
        }}
        onDismiss={() => setIsChoosing(false)}
      />
      <Dialog
        visible={!!opening}
        customImage={opening && <GroupAvatar group={opening} size={80} />}
        title={opening?.getLocalizedName(i18n.language)}
        secondaryButtonText={t('cancel')}
        onDismiss={() => {
          stopSwitching();
          stay();
        }}
      >
        <Spinner />
      </Dialog>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', padding: 20, gap: 6, backgroundColor: theme.colors.white },
  name: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 12,
  },
  text: { flexShrink: 1, textAlign: 'center' },
});
