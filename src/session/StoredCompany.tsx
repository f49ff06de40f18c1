import { type PropsWithChildren, type ReactNode, useLayoutEffect, useState } from 'react';
import { useSessionContext } from '@/model/account/SessionContext';
import { storage } from '@/startup/storage';

/**
 * Opens a company's screens once the device has stored it, since requests go to the stored company. To
 * be mounted anew with each company: the screens of the last one have gone by then, and ask nothing more.
 */
export function StoredCompany({ loading, children }: PropsWithChildren<{ loading: ReactNode }>) {
  const { currentGroup, currentMember } = useSessionContext();
  const groupId = currentGroup?._id;
  const memberId = currentMember?._id;
  const [isStored, setIsStored] = useState(
    () =>
      !groupId ||
      !memberId ||
      (storage.getString('groupId') === groupId && storage.getString('memberId') === memberId),
  );
  useLayoutEffect(() => {
    if (isStored || !groupId || !memberId) return;
    void storage.setStrings({ groupId, memberId }).then(() => setIsStored(true));
  }, [isStored, groupId, memberId]);
  return isStored ? children : loading;
}
