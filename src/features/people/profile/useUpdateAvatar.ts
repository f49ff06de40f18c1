import { queryClient } from '@/http/queryClient';
import { fileUploadService } from '@/model/organisation/fileUploadService';
import { useMembersApi } from '@/model/organisation/members/MembersApi';
import type { PickedFile } from '@/platform/filePicker';
import { useWrite } from '@/http/useWrite';
import { directoryKey } from '../directory/useMembersInfinite';

/** Gives a member another picture. */
export function useUpdateAvatar(memberId: string) {
  const { keys } = useMembersApi();
  const { run, isRunning } = useWrite({
    write: (file: PickedFile) =>
      // The tab bar sees by the key that another picture is on its way.
      queryClient
        .getMutationCache()
        .build(queryClient, {
          mutationKey: ['update-avatar'],
          mutationFn: () => fileUploadService.updateAvatar(memberId, file),
        })
        .execute(undefined),
    invalidates: [[keys.getById(memberId)], directoryKey],
  });
  return { updateAvatar: run, updateAvatarIsLoading: isRunning };
}
