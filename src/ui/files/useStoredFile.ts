import { filesService } from '@/model/organisation/filesService';
import { openFile } from '@/platform/openFile';
import { useWrite } from '@/http/useWrite';

/** Opens a file that the service keeps, by its path there. */
export const useStoredFile = () =>
  useWrite({
    mayRepeat: true,
    write: async (fullPath: string) => openFile(await filesService.getDownloadPath({ fullPath })),
  });
