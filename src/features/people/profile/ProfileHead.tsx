import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Spinner } from '@/ui/display/Spinner';
import { useFilePicker } from '@/ui/files/useFilePicker';
import { Heading } from '@/ui/Heading';
import { useActionSheet } from '@/ui/overlay/useActionSheet';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { useMemberContext } from '../MemberContext';
import { useProfileRights } from './useProfileRights';
import { useUpdateAvatar } from './useUpdateAvatar';

const { grey, white } = theme.colors;

/** The picture, which people change themselves, the name, and what the time clock asks for. */
export function ProfileHead() {
  const { t } = useTranslation();
  const { member } = useMemberContext();
  const { isOwn, leads } = useProfileRights();
  const { showActionSheet } = useActionSheet();
  const { openCamera, openImageLibrary } = useFilePicker();
  const { updateAvatar, updateAvatarIsLoading } = useUpdateAvatar(member._id);

  const changePicture = () =>
    showActionSheet({
      options: [
        { text: t('filepicker.addPicture'), handler: () => void openCamera(updateAvatar) },
        { text: t('filepicker.selectPicture'), handler: () => void openImageLibrary(updateAvatar) },
        { text: t('actionsheet.cancel'), cancelOption: true },
      ],
    });

  const avatar = <MemberAvatar member={member} size={SIZE} />;
  const fact = (name: string, value?: string) =>
    (isOwn || leads) &&
    !!value && (
      <Text color={grey[700]} style={styles.fact}>
        {name}: {value}
      </Text>
    );
  return (
    <View style={styles.head}>
      {updateAvatarIsLoading ? (
        <Spinner size="large" style={styles.picture} />
      ) : isOwn ? (
        <Pressable
          role="button"
          aria-label={t('filepicker.selectPicture')}
          onPress={changePicture}
          style={({ pressed }) => pressed && styles.pressed}
        >
          {avatar}
        </Pressable>
      ) : (
        avatar
      )}
      <Heading aria-level={2} size={20} style={styles.name}>
        {member.fullName}
      </Heading>
      {fact(t('settings:timeClockPin'), member.pin)}
      {fact(t('fields.employeeCode'), member.code)}
    </View>
  );
}

const SIZE = 75;

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 4, padding: 16, backgroundColor: white },
  picture: { width: SIZE, height: SIZE },
  pressed: { opacity: 0.6 },
  name: { marginTop: 8, textAlign: 'center' },
  fact: { textAlign: 'center' },
});
