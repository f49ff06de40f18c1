import { useQuery } from '@tanstack/react-query';
import { settingsService } from '@/session/company/settingsService';

const unknown = { canCreateChat: false, hideChat: true };

/** What the company allows in the chat; until that is known there is none. */
export function useChatPrivacySettings() {
  const { data } = useQuery({
    queryKey: ['chat-privacy-settings'],
    queryFn: () => settingsService.getChatPrivacySettings(),
  });
  return { chatPrivacySettings: { ...unknown, ...data } };
}
