import { useRef, useState } from 'react';
import {
  ActivityIndicator,
  LayoutAnimation,
  PanResponder,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import type { Location } from '@/model/organisation/Location';
import { PositionError } from '@/platform/DevicePosition';
import { iOSPlatform } from '@/startup/platform';
import { Icon } from '@/ui/Icon';
import { LocationMap } from '@/ui/map/LocationMap';
import { Text } from '@/ui/Text';
import { theme } from '@/ui/theme';
import { usePlaceAlert } from '../punch/usePlaceAlert';
import { useGeolocationWatch } from '../useGeolocationWatch';
import { judgePlace, type Nearness } from './judgePlace';

const { grey, highlight, white } = theme.colors;

const looks: Record<Nearness, { text: TextKey; color: string }> = {
  searching: { text: 'locservice.gps_accuracy_bad', color: highlight.medium },
  inside: { text: 'locservice.gps_accuracy_good', color: highlight.good },
  outside: { text: 'locservice.outside_location', color: highlight.medium },
};

/**
 * Whether the person is at the workplace; a press or a swipe opens the map. It follows the device by itself,
 * so that a new position draws nothing else.
 */
export function ClockingLocationPanel({ eventLocation }: { eventLocation: Location }) {
  const { t } = useTranslation();
  const showPlaceAlert = usePlaceAlert();
  const wasLedToSettings = useRef(false);
  const watch = useGeolocationWatch((failure) => {
    // An iPhone asks only once.
    if (!iOSPlatform || failure.code !== PositionError.PERMISSION_DENIED) return;
    if (!wasLedToSettings.current) showPlaceAlert(failure);
    wasLedToSettings.current = true;
  });
  const nearness = judgePlace(eventLocation, watch);
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(false);
  const slide = (open: boolean) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(open);
  };
  const [swipes] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dy }) => Math.abs(dy) > LEAST_SWIPE,
      onPanResponderRelease: (_, { dy }) => slide(dy < 0),
    }),
  );
  const { text, color = grey[300] } = nearness ? looks[nearness] : {};
  const { latitude, longitude, accuracy } = watch.position?.coords ?? {};
  const open = Math.min(OPEN, height * 0.7);
  return (
    <View style={[styles.panel, { height: (isOpen ? open : CLOSED) + bottom }]}>
      <View {...swipes.panHandlers}>
        <Pressable
          role="button"
          aria-expanded={isOpen}
          aria-label={text ? t(text) : t('event:detail.location')}
          onPress={() => slide(!isOpen)}
          style={[styles.band, { backgroundColor: color }]}
        >
          <View style={styles.handle} />
          {text && (
            <View style={styles.line}>
              {nearness === 'searching' && <ActivityIndicator size={22} color={white} />}
              {nearness === 'inside' && <Icon name="material/done" size={22} color={white} />}
              <Text
                role="status"
                weight="semiBold"
                color={grey[900]}
                maxFontSizeMultiplier={1.3}
                numberOfLines={3}
                style={styles.text}
              >
                {t(text)}
              </Text>
            </View>
          )}
        </Pressable>
      </View>
      <View style={styles.window}>
        {/* Folded it keeps its height: what fits into a strip would be far too small in the open panel. */}
        <View style={isOpen ? styles.map : { height: open - BAND }}>
          <LocationMap
            location={eventLocation}
            position={{ latitude, longitude, accuracy: accuracy ?? undefined }}
          />
        </View>
      </View>
    </View>
  );
}

/** What stays free for the closed panel. */
export const CLOSED = 100;
const OPEN = 500;
const BAND = 52;
const LEAST_SWIPE = 8;

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: 0,
    overflow: 'hidden',
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: white,
  },
  band: { minHeight: BAND, alignItems: 'center', justifyContent: 'center', gap: 6, padding: 8 },
  handle: { width: 36, height: 4, borderRadius: 2, backgroundColor: `${white}B3` },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
  window: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  map: { flex: 1 },
});
