import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../Text';
import { useLargeText } from '../useLargeText';

interface Props extends ComponentProps<typeof Text> {
  children: string;
}

/** A file's name on one line, unless its letters are large. Its ending tells what the file is: what is too long is cut before that. */
export function FileName({ children, ...text }: Props) {
  const isLarge = useLargeText();
  const [, start, end] = /^(.*?)(.{0,8})$/su.exec(children) ?? [];
  if (isLarge) return <Text {...text}>{children}</Text>;
  return (
    <View style={styles.line}>
      {!!start && (
        <Text {...text} numberOfLines={1} style={[text.style, styles.start]}>
          {start}
        </Text>
      )}
      <Text {...text} numberOfLines={1} style={[text.style, styles.end]}>
        {end}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row' },
  end: { flexShrink: 0 },
  // Browsers drop a blank at the end of it.
  start: { flexShrink: 1, whiteSpace: 'pre' } as object,
});
