/*
 * Asks whether a draft shift should be published, with a button beside the question. It holds no
 * state and knows nothing of the event: the parent decides when it shows and what the press does.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/Button';
import { BannerBase } from '@/ui/display/BannerBase';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';

const { highlight, warning } = theme.colors;

export function EventDetailDraftBanner({ onEventPublish }: { onEventPublish: () => void }) {
  const { t } = useTranslation();
  return (
    <BannerBase icon="material/warning" iconColor={highlight.medium} style={styles.banner}>
      <Text numberOfLines={2} style={styles.question}>
        {t('event:detail.questionPublish')}
      </Text>
      <Button variant="text" color="primary" fullWidth={false} onPress={onEventPublish}>
        {t('event:detail.publish')}
      </Button>
    </BannerBase>
  );
}

/**
 * The question takes the width that the button leaves, and its text is cut after two lines, so a
 * long translation does not push the button out of the banner.
 */
const styles = StyleSheet.create({
  banner: {
    gap: 10,
    paddingVertical: 6,
    paddingStart: 16,
    backgroundColor: warning[100],
  },
  question: { flex: 1 },
});
