import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import { usePreferredLocales } from '@/model/organisation/usePreferredLocales';
import type { ChatRoomWithRelations } from '@/model/scheduling/chat/ChatRoom';
import { ChatScreenRoute } from '@/routes/messaging';
import { useDialogsContext } from '@/http/DialogsContext';
import { Heading } from '@/ui/Heading';
import { IconButton } from '@/ui/IconButton';
import { useActionSheet } from '@/ui/overlay/useActionSheet';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import type { ChatNavigation } from '../ChatNavigation';
import { findListedRoom } from '../rooms/useChatRooms';
import { useCanSeeMembers } from './useCanSeeMembers';

const { tintedGrey, white } = theme.colors;

interface Props {
  roomId: string;
  /** Absent until it is loaded. */
  room?: ChatRoomWithRelations;
  navigation: ChatNavigation;
  onDelete: () => void;
}

export function ChatRoomHeader({ roomId, room, navigation, onDelete }: Props) {
  const { t, i18n } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { showActionSheet } = useActionSheet();
  const { confirm } = useDialogsContext();
  const member = useCurrentMember();
  const canSeeMembers = useCanSeeMembers();
  const locales = usePreferredLocales();
  // The list knows the name already, but not everybody who takes part.
  const named = room ?? findListedRoom(roomId);
  const title = named?.customName || named?.getLocalizedName(i18n.language, locales);
  const description = named?.getLocalizedDescription(i18n.language, locales);

  const archive = () =>
    confirm(onDelete, {
      title: t('chat:confirm_archive'),
      message: t('chat:confirm_archive_explanation'),
      okLabel: t('shared:actions.confirm'),
      variant: 'error',
    });
  function showMenu() {
    if (!room) return;
    const isCreator = room.createdByMemberId === member?._id;
    showActionSheet({
      options: [
        ...(isCreator
          ? [
              {
                text: t('common:edit'),
                handler: () => navigation.navigate(ChatScreenRoute.Manage, { room }),
              },
            ]
          : []),
        ...(isCreator || member?.isAdmin ? [{ text: t('common:archive'), handler: archive }] : []),
        {
          text: t('chat:see_participants'),
          handler: () => navigation.navigate(ChatScreenRoute.MembersList, { room }),
        },
        {
          text: t('chat:viewInfo'),
          handler: () => navigation.navigate(ChatScreenRoute.RoomInfo, { room }),
        },
        { text: t('common:actionsheet.cancel'), cancelOption: true },
      ],
    });
  }
  const about = named && (
    <>
      <MemberAvatar member={named.avatarMember} size={24} />
      <View style={styles.texts}>
        <Heading size={16} color={white} numberOfLines={1}>
          {title}
        </Heading>
        {!!description && (
          <Text size={12} color={white} numberOfLines={1} maxFontSizeMultiplier={1.5}>
            {description}
          </Text>
        )}
      </View>
    </>
  );
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <IconButton
        icon="material-community/arrow-left"
        label={t('back')}
        color={white}
        onPress={() => navigation.goBack()}
      />
      {canSeeMembers && room ? (
        <Pressable
          role="button"
          onPress={() => navigation.navigate(ChatScreenRoute.MembersList, { room })}
          style={styles.about}
        >
          {about}
        </Pressable>
      ) : (
        <View style={styles.about}>{about}</View>
      )}
      {canSeeMembers && (
        <IconButton
          icon="material-community/dots-vertical"
          label={t('shared:actions.actions')}
          color={white}
          disabled={!room}
          onPress={showMenu}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 4,
    backgroundColor: tintedGrey[700],
  },
  about: {
    flex: 1,
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
  },
  texts: { flex: 1 },
});
