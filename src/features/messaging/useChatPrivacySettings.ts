import { later } from '@/http/later';
import { seldomChanges } from '@/http/queryClient';
import { useRead } from '@/http/useRead';
import { useCurrentMember } from '@/model/account/SessionContext';
import { settingsService } from '@/session/company/settingsService';
import { storage } from '@/startup/storage';

const unknown = { canCreateChat: false, hideChat: true };

/** By member, whether there was no chat when the company was last open. */
const readHidesChat = () => storage.getMap<Record<string, boolean>>('hidesChat') ?? {};

/** What the company allows in the chat; until that is known there is one only if there was one before. */
export function useChatPrivacySettings() {
  const memberId = useCurrentMember()?._id ?? '';
  const { data } = useRead({
    queryKey: settingsService.getChatPrivacySettings.key(),
    queryFn: later(async () => {
      const settings = await settingsService.getChatPrivacySettings();
      void storage.setMap('hidesChat', { ...readHidesChat(), [memberId]: settings.hideChat });
      return settings;
    }),
    placeholderData: () => {
      const hideChat = readHidesChat()[memberId];
      return hideChat === undefined ? undefined : { ...unknown, hideChat };
    },
    ...seldomChanges,
  });
  return { chatPrivacySettings: { ...unknown, ...data }, isChatUnknown: !data };
}
