import { filesService } from '@/model/organisation/filesService';
import { openFile } from '@/platform/openFile';
import { useWrite } from '@/http/useWrite';

/** Opens a file that the service keeps, by its path there. */
export const useStoredFile = () =>
  useWrite({
    mayRepeat: true,
    write: (fullPath: string) => openFile(filesService.getDownloadPath({ fullPath })),
  });
