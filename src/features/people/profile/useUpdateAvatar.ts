import { queryClient } from '@/http/queryClient';
import { keyOf } from '@/http/reading';
import { fileUploadService } from '@/model/organisation/fileUploadService';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import type { PickedFile } from '@/platform/filePicker';
import { useWrite } from '@/http/useWrite';

/** Gives a member another picture. */
export function useUpdateAvatar(memberId: string) {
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
    mayRepeat: true,
    invalidates: [keyOf(memberEndpoints.get, memberId), keyOf(memberEndpoints.getAll)],
  });
  return { updateAvatar: run, updateAvatarIsLoading: isRunning };
}
