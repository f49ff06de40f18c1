import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { refreshKeys } from '@/http/refreshQueries';
import type { ScheduleEvent } from '@/model/scheduling/event/ScheduleEvent';
import { NUMBER_OF_MILLISECONDS_PER_MINUTE } from '@/model/time/units';
import { keysOfDetail } from './eventKeys';

/** People answer while somebody looks on: as long as a shift asks for something, it is read anew each minute. */
export function useFollowRequest({ _id, isPublishedInternally }: ScheduleEvent): void {
  const navigation = useNavigation();
  const look = useEffectEvent(() => {
    if (AppState.currentState !== 'background' && navigation.isFocused())
      void refreshKeys(keysOfDetail(_id));
  });
  useEffect(() => {
    if (!isPublishedInternally) return undefined;
    const timer = setInterval(look, NUMBER_OF_MILLISECONDS_PER_MINUTE);
    return () => clearInterval(timer);
  }, [isPublishedInternally]);
}
