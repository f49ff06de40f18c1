import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '../Text';
import { theme } from '../theme';
import { usePicture } from './usePicture';

const { white, grey } = theme.colors;

interface Props {
  size?: number;
  showCircle?: boolean;
  sourceURL?: string;
  /** Shown while there is no picture. */
  memberInitials?: string;
  /** A short text such as a count, or a drawing. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A round picture, or what stands for one. */
export function Avatar({
  size = 64,
  showCircle = true,
  sourceURL,
  memberInitials,
  children,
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
        style={[styles.centred, round(inner), { backgroundColor: grey[showCircle ? 300 : 100] }]}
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
        showCircle && { borderWidth: ring, borderColor: grey[300] },
        style,
      ]}
    >
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  disc: { backgroundColor: white },
});
