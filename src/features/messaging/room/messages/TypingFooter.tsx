import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { ChatRoomMember } from '@/model/scheduling/chat/ChatRoom';
import { nativeDriver } from '@/platform/nativeDriver';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { theme } from '@/ui/theme';

/** Who is writing just now. */
export const TypingFooter = ({ members }: { members: ChatRoomMember[] }) => (
  <View
    role="status"
    aria-label={`${members.map(({ fullName }) => fullName).join(', ')}…`}
    style={styles.row}
  >
    {members.map((member) => (
      <MemberAvatar key={member._id} member={member} size={25} />
    ))}
    <View style={styles.bubble}>
      {[0, 1, 2].map((place) => (
        <Dot key={place} delay={place * 150} />
      ))}
    </View>
  </View>
);

function Dot({ delay }: { delay: number }) {
  const [opacity] = useState(() => new Animated.Value(0.3));
  const isStill = useReducedMotion();
  useEffect(() => {
    if (isStill) return;
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: 300, useNativeDriver: nativeDriver });
    const pulse = Animated.sequence([
      Animated.delay(delay),
      Animated.loop(Animated.sequence([fade(1), fade(0.3), Animated.delay(300)])),
    ]);
    pulse.start();
    return () => pulse.stop();
  }, [opacity, delay, isStill]);
  return <Animated.View style={[styles.dot, { opacity }]} />;
}

const { grey } = theme.colors;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12, paddingTop: 0 },
  bubble: {
    flexDirection: 'row',
    gap: 4,
    paddingVertical: 10,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: grey[100],
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: grey[700] },
});
