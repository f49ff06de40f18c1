import { addEventListener, configure } from '@react-native-community/netinfo';

// It would ask an outside address every minute whether there is more than a connection.
configure({ reachabilityShouldRun: () => false });

/** Tells whether there is a network: at once, and whenever that may have changed; null while it is unknown. */
export const onReachabilityChange = (
  listener: (isConnected: boolean | null) => void,
): (() => void) => addEventListener(({ isConnected }) => listener(isConnected));
