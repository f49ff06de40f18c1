import { answeredWith } from '@/http/answeredWith';
import { send } from '@/http/service';
import { appendFile } from '@/platform/appendFile';
import type { PickedFile } from '@/platform/filePicker';
import { fileEndpoints } from './endpoints';
import { memberEndpoints } from './members/endpoints';

/** Sends files that were picked on the device. */
export const fileUploadService = {
  uploadChatAttachment(roomId: string, file: PickedFile) {
    const body = new FormData();
    appendFile(body, 'files', file);
    // The message would go out without its file.
    return answeredWith(0, send(fileEndpoints.uploadToChat, { params: { roomId }, body }));
  },

  updateAvatar(memberId: string, file: PickedFile) {
    const body = new FormData();
    appendFile(body, 'file', file);
    return send(memberEndpoints.uploadAvatar, { params: { memberId }, body });
  },
};
