import type { DeepLink } from './DeepLink';
import { setTitleBadge } from './pageTitle.web';

// A browser has no push messages of ours. A build for the journeys names a token.
const TOKEN = process.env.EXPO_PUBLIC_PUSH_TOKEN;

export const receivesMessages = TOKEN !== undefined;

export const requestNotificationPermission = async (_isWanted?: boolean): Promise<boolean> =>
  receivesMessages;

export const stopMessages = async (): Promise<void> => undefined;

export const getPushToken = async (): Promise<string | undefined> => TOKEN;

export const onPushTokenChange = (_listener: (token: string) => void) => () => undefined;

export const showMessages = (_isLookingAt: (link: DeepLink | undefined) => boolean): void =>
  undefined;

export const setBadgeCount = async (count: number): Promise<void> => setTitleBadge(count);
