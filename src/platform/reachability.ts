import { addEventListener } from '@react-native-community/netinfo';

export type Reachability = { isConnected: boolean | null; isInternetReachable: boolean | null };

export const onReachabilityChange = (listener: (state: Reachability) => void): (() => void) =>
  addEventListener(listener);
