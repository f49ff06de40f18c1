import type { ScreenProps } from '@/routes/main';
import type { ChatParams, ChatScreenRoute } from '@/routes/messaging';

export type ChatScreenProps<Name extends ChatScreenRoute> = ScreenProps<ChatParams, Name>;

/** What every screen of the chat can do. */
export type ChatNavigation = Pick<
  ChatScreenProps<ChatScreenRoute.Room>['navigation'],
  'navigate' | 'goBack'
>;
