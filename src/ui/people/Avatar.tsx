import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { theme } from '../theme';
import { Chip } from '../display/Chip';
import { usePicture } from './usePicture';

const { white, grey } = theme.colors;

interface Props {
  size?: number;
  showCircle?: boolean;
  borderColor?: string;
  sourceURL?: string;
  /** Shown while there is no picture. */
  memberInitials?: string;
  /** A short text such as a count, or a drawing. */
  children?: ReactNode;
  /** Lies over all the rest. */
  icon?: ReactNode;
  /** Overlaps the bottom, unless there are initials. */
  badgeText?: string;
  badgeColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A round picture, or what stands for one. */
export function Avatar({
  size = 64,
  showCircle = true,
  borderColor = grey[300],
  sourceURL,
  memberInitials,
  children,
  icon,
  badgeText,
  badgeColor,
  style,
}: Props) {
  const picture = usePicture(sourceURL);
  const ring = size > 32 ? 2 : 1;
  const inner = showCircle ? size - 4 * ring : size;
  const round = (width: number) => ({ width, height: width, borderRadius: width / 2 });
  const text = (content: string, isPicture = false) => (
    <Text weight="medium" size={size / 3} allowFontScaling={false} aria-hidden={isPicture}>
      {content}
    </Text>
  );

  let content: ReactNode;
  if (picture) content = <Image {...picture} alt="" style={round(inner)} />;
  else if (typeof children === 'string') content = text(children);
  else
    content = (
      <View
        style={[
          styles.centred,
          round(inner),
          { backgroundColor: showCircle ? borderColor : grey[100] },
        ]}
      >
        {!!memberInitials && text(memberInitials.toUpperCase(), true)}
        {children}
      </View>
    );
  return (
    <View
      style={[
        styles.centred,
        styles.disc,
        round(size),
        showCircle && { borderWidth: ring, borderColor },
        style,
      ]}
    >
      {content}
      {icon && <View style={[StyleSheet.absoluteFill, styles.centred]}>{icon}</View>}
      {!!badgeText && !memberInitials && (
        <View style={styles.badge}>
          <Chip
            customColor={badgeColor}
            size={size > 50 ? 'small' : 'x-small'}
            style={size > 50 ? styles.largeBadge : styles.smallBadge}
          >
            {badgeText}
          </Chip>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  disc: { backgroundColor: white },
  // Wider than the avatar where its text is, and still in the middle.
  badge: { position: 'absolute', bottom: 1, left: -80, right: -80, alignItems: 'center' },
  smallBadge: { paddingVertical: 0, paddingHorizontal: 4, borderRadius: 8 },
  largeBadge: { paddingVertical: 2, paddingHorizontal: 6, borderRadius: 12 },
});
