import { useTranslation } from '@/i18n/useTranslation';
import { useCurrentMember } from '@/model/account/SessionContext';
import type { ScreenProps } from '@/routes/main';
import { type AnnouncementParams, AnnouncementRoute } from '@/routes/messaging';
import { useDialogsContext } from '@/http/DialogsContext';
import { EmptyState } from '@/ui/display/EmptyState';
import { NavigationOptions } from '@/ui/header/NavigationOptions';
import { IconButton } from '@/ui/IconButton';
import { LongList } from '@/ui/list/LongList';
import { Screen } from '@/ui/Screen';
import { AnnouncementListItem } from './AnnouncementListItem';
import { useAnnouncements } from './useAnnouncements';

type Props = ScreenProps<AnnouncementParams, AnnouncementRoute.List>;

export function AnnouncementListScreen({ navigation }: Props) {
  const { t } = useTranslation();
  const { confirm } = useDialogsContext();
  const canCreate = useCurrentMember()?.isEmployee === false;
  const { announcements, unreadAnnouncementIds, read, deleteAnnouncement } = useAnnouncements();

  const confirmArchive = (announcementId: string) =>
    confirm(() => void deleteAnnouncement(announcementId), {
      title: t('announcement:confirm_archive'),
      message: t('announcement:confirm_archive_explanation'),
      okLabel: t('shared:actions.confirm'),
      variant: 'error',
    });
  const rows = announcements?.map((announcement, index) => ({
    announcement,
    isFirst: index === 0,
    seen: !unreadAnnouncementIds.includes(announcement._id),
  }));
  return (
    <Screen>
      <NavigationOptions
        navigationOptions={{
          headerRight: ({ tintColor }) =>
            canCreate ? (
              <IconButton
                icon="material-community/plus"
                label={t('announcement:create.view_title')}
                color={tintColor}
                onPress={() => navigation.navigate(AnnouncementRoute.Create)}
              />
            ) : undefined,
        }}
      />
      <LongList
        data={rows}
        read={read}
        keyOf={({ announcement }) => announcement._id}
        renderRow={(row) => (
          <AnnouncementListItem
            {...row}
            onPress={() =>
              navigation.navigate(AnnouncementRoute.Detail, {
                announcementId: row.announcement._id,
              })
            }
            onDelete={confirmArchive}
          />
        )}
        empty={<EmptyState stats="announcements" subtitle={t('announcement:list.emptySubText')} />}
      />
    </Screen>
  );
}
