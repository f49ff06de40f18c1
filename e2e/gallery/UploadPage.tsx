import { useState } from 'react';
import { httpClient } from '@/http/httpClients';
import { useCurrentGroup, useCurrentMember } from '@/model/account/SessionContext';
import { useWrite } from '@/http/useWrite';
import { memberEndpoints } from '@/model/organisation/members/endpoints';
import { appendFile } from '@/platform/appendFile';
import type { PickedFile } from '@/platform/filePicker';
import { Button } from '@/ui/Button';
import { useFilePicker } from '@/ui/files/useFilePicker';
import { DialogsProvider } from '@/ui/overlay/DialogsProvider';
import { MemberAvatar } from '@/ui/people/MemberAvatar';
import { Screen } from '@/ui/Screen';
import { SignedIn } from './SignedIn';

export const UploadPage = () => (
  <SignedIn>
    <DialogsProvider>
      <Upload />
    </DialogsProvider>
  </SignedIn>
);

function Upload() {
  const groupId = useCurrentGroup()?._id ?? '';
  const member = useCurrentMember();
  const [avatarVersion, setAvatarVersion] = useState<string>();
  const { openFilePicker } = useFilePicker();
  const { run: upload, isRunning } = useWrite({
    mayRepeat: true,
    write: async (file: PickedFile) => {
      const body = new FormData();
      appendFile(body, 'file', file);
      const params = { groupId, memberId: member?._id ?? '' };
      await httpClient.send(memberEndpoints.uploadAvatar, { params, body });
    },
    onDone: () => setAvatarVersion('new'),
  });
  return (
    <Screen style={{ padding: 16, gap: 12 }}>
      <Button loading={isRunning} onPress={() => void openFilePicker(upload, { maxSize: 1 })}>
        Picture
      </Button>
      {member && <MemberAvatar member={{ _id: member._id, avatarVersion }} size={96} />}
    </Screen>
  );
}
