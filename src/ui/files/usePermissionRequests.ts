import { requestCameraPermission } from '@/platform/filePicker';
import { requestNotificationPermission } from '@/platform/notifications';

/** Resolves when the permission is granted, and rejects without a reason when not. */
const demand = (request: () => Promise<boolean>) => async (): Promise<void> => {
  const granted = await request().catch(() => false);
  if (!granted) return Promise.reject();
};

const requests = {
  requestCamera: demand(requestCameraPermission),
  requestNotifications: demand(requestNotificationPermission),
};

export const usePermissionRequests = () => requests;
