import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import {
  type GroupAnnouncement,
  type GroupAnnouncementChanges,
  systemEndpoints,
} from '@/model/account/systemEndpoints';
import { later } from '@/http/later';
import { keyOf } from '@/http/reading';
import { useRead } from '@/http/useRead';
import { httpClient } from '@/http/httpClients';
import { useWrite } from '@/http/useWrite';
import { platform } from '@/startup/platform';
import { useDeviceInfo } from '@/session/useDeviceInfo';
import { getDeviceLocalizedValue } from '@/i18n/getDeviceLocalizedValue';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/Button';
import { BottomSheet } from '@/ui/overlay/BottomSheet';
import { Heading } from '@/ui/Heading';
import { Text } from '@/ui/Text';
import { useTurn } from './useTurn';

/** Tells the company's people something, one announcement after another. */
export function GroupAnnouncementSheet() {
  const { version } = useDeviceInfo();
  const { data } = useRead({
    queryKey: keyOf(systemEndpoints.getGroupAnnouncement, version),
    queryFn: later(() =>
      httpClient.send(systemEndpoints.getGroupAnnouncement, { query: { platform, version } }),
    ),
    retry: false,
    staleTime: Infinity,
  });
  const [closedIds, setClosedIds] = useState<string[]>([]);
  const announcements = data?.announcements ?? [];
  const current = announcements.find(({ _id }) => !closedIds.includes(_id));
  const isItsTurn = useTurn(!!current);
  return announcements.map((announcement) => (
    <Announcement
      key={announcement._id}
      announcement={announcement}
      isVisible={isItsTurn && announcement === current}
      onClose={() => setClosedIds((ids) => [...ids, announcement._id])}
    />
  ));
}

interface Props {
  announcement: GroupAnnouncement;
  isVisible: boolean;
  onClose: () => void;
}

function Announcement({ announcement, isVisible, onClose }: Props) {
  const { t } = useTranslation();
  const { _id: announcementId, headerImageURL, title, contentText } = announcement;
  const { run: report } = useWrite({
    mayRepeat: true,
    write: (body: GroupAnnouncementChanges) =>
      httpClient.send(systemEndpoints.updateGroupAnnouncement, {
        params: { announcementId },
        body,
      }),
  });
  // The next one does not wait for the report.
  const close = (changes: GroupAnnouncementChanges) => {
    onClose();
    void report(changes);
  };

  const [picture, heading, text] = [headerImageURL, title, contentText].map(
    getDeviceLocalizedValue,
  );
  return (
    <BottomSheet visible={isVisible} label={heading} onDismiss={() => close({ viewed: true })}>
      {!!picture && <Image source={{ uri: picture }} alt="" style={styles.picture} />}
      {!!heading && (
        <Heading size={20} style={styles.heading}>
          {heading}
        </Heading>
      )}
      {!!text && <Text numberOfLines={20}>{text}</Text>}
      <Button
        color="primary"
        fullWidth={false}
        style={styles.button}
        onPress={() => close({ acknowledged: true, acknowledgedAt: Date.now() })}
      >
        {t('understood')}
      </Button>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  picture: { height: 200, borderRadius: 8, marginBottom: 16 },
  heading: { marginBottom: 8 },
  button: { alignSelf: 'center', marginTop: 16 },
});
