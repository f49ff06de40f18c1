import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { settingsService } from '@/session/company/settingsService';

const unknown = { canCreateChat: false, hideChat: true };

/** What the company allows in the chat; until that is known there is none. */
export function useChatPrivacySettings() {
  const { data } = useRead({
    queryKey: ['chat-privacy-settings'],
    queryFn: () => settingsService.getChatPrivacySettings(),
    ...seldomChanges,
  });
  return { chatPrivacySettings: { ...unknown, ...data } };
}
