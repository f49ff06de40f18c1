import type { DateTime } from 'luxon';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { DateBadge } from '../display/DateBadge';
import { previewOf } from '../display/previewOf';
import { PressableRow } from '../PressableRow';
import { Text } from '../Text';
import { theme } from '../theme';
import { SwipeRow } from './SwipeRow';

const { grey, white } = theme.colors;

interface Props {
  avatar: ReactNode;
  title: string;
  text?: string;
  date: DateTime;
  isFirst: boolean;
  /** Marks what the person has not seen, with a dot in this colour. */
  unreadColor?: string;
  onPress: () => void;
  /** Lets a swipe uncover the way to archive it. */
  onArchive?: () => void;
}

/**
 * A talk or an announcement in a list: who is behind it, how it begins or ends, and when. Give it the
 * record's id as its key: phones draw another one in its place, which would stand as this one was swiped.
 */
export function MessageRow({
  avatar,
  title,
  text,
  date,
  isFirst,
  unreadColor,
  onPress,
  onArchive,
}: Props) {
  const { t } = useTranslation();
  const row = (
    <PressableRow onPress={onPress} style={styles.row}>
      {avatar}
      <View style={[styles.content, !isFirst && styles.divided]}>
        <View style={styles.texts}>
          <Text weight="medium" size={16} numberOfLines={1}>
            {title}
          </Text>
          {!!text && (
            <Text
              weight={unreadColor ? 'medium' : 'regular'}
              color={unreadColor ? grey[800] : grey[700]}
              numberOfLines={2}
            >
              {previewOf(text)}
            </Text>
          )}
        </View>
        <View style={styles.side}>
          <DateBadge date={date} style={styles.date} />
          {unreadColor && (
            <View
              role="img"
              aria-label={t('event:text.NEW_EVENT')}
              style={[styles.unread, { backgroundColor: unreadColor }]}
            />
          )}
        </View>
      </View>
    </PressableRow>
  );
  if (!onArchive) return row;
  return (
    <SwipeRow
      icon="material-community/archive-outline"
      label={t('common:archive')}
      subject={title}
      onPress={onArchive}
    >
      {row}
    </SwipeRow>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 88,
    paddingStart: 16,
    backgroundColor: white,
  },
  content: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingEnd: 16,
  },
  divided: { borderTopWidth: 1, borderColor: grey[200] },
  texts: { flex: 1, gap: 2 },
  side: { flexDirection: 'row', alignItems: 'center' },
  date: { fontSize: 12, color: grey[700] },
  // In the margin, so that the dates stand below each other.
  unread: { position: 'absolute', end: -12, width: 8, height: 8, borderRadius: 4 },
});
