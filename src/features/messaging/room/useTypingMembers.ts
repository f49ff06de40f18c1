import { useEffect, useRef, useState } from 'react';
import type { ChatTyping } from '@/model/scheduling/chat/socketEvents';

/** How long somebody counts as typing who does not say so again. */
const PAUSE = 5000;

/** The ids of the others who are typing. */
export function useTypingMembers(ownId: string | undefined) {
  const [typingIds, setTypingIds] = useState<string[]>([]);
  const timers = useRef(new Map<string, ReturnType<typeof setTimeout>>());
  useEffect(() => {
    const { current } = timers;
    return () => current.forEach((timer) => clearTimeout(timer));
  }, []);

  const stop = (memberId: string) => {
    clearTimeout(timers.current.get(memberId));
    timers.current.delete(memberId);
    setTypingIds([...timers.current.keys()]);
  };
  const onTyping = ({ memberId, isTyping }: ChatTyping) => {
    stop(memberId);
    if (!isTyping || memberId === ownId) return;
    timers.current.set(
      memberId,
      setTimeout(() => stop(memberId), PAUSE),
    );
    setTypingIds([...timers.current.keys()]);
  };
  return { typingIds, onTyping };
}
