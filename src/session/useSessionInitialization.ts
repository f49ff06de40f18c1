import { useEffect, useEffectEvent } from 'react';
import { permissionService } from '@/session/company/permissionService';
import { currentLanguage } from '@/http/locale';
import { useRead } from '@/http/useRead';
import { setCrashReportTags } from '@/platform/crashReports';
import { log } from '@/platform/log';
import {
  getPushToken,
  onPushTokenChange,
  requestNotificationPermission,
} from '@/platform/notifications';
import { useSessionContext } from '@/model/account/SessionContext';
import { useDeviceRegistration } from './useDeviceRegistration';

/** Until the member's roles can be had they count as none, and the service is asked again. */
function usePermissionRoles(): void {
  const { updateSession } = useSessionContext();
  const { data: permissions, error } = useRead({
    ...permissionService.get.query(),
  });
  const hasFailed = !!error;
  const keep = useEffectEvent((roles: typeof permissions) =>
    updateSession?.({ permissions: roles ?? [] }),
  );
  useEffect(() => {
    if (permissions || hasFailed) keep(permissions);
  }, [permissions, hasFailed]);
}

/** What happens once when a company's screens open: its roles are loaded, its messages find the device. */
export function useSessionInitialization(): void {
  const { currentGroup, currentMember } = useSessionContext();
  const { registerDevice } = useDeviceRegistration();
  usePermissionRoles();

  const start = useEffectEvent(() => {
    if (!currentGroup || !currentMember) return;
    let isOpen = true;
    let stopListening = () => {};

    async function registerForMessages() {
      if (!(await requestNotificationPermission())) return;
      const token = await getPushToken();
      if (token && isOpen) await registerDevice(token);
      if (isOpen)
        stopListening = onPushTokenChange((next) => void registerDevice(next).catch(logFailure));
    }

    setCrashReportTags({
      groupId: currentGroup._id,
      memberId: currentMember._id,
      group: currentGroup.getLocalizedName(currentLanguage),
    });
    registerForMessages().catch(logFailure);

    return () => {
      isOpen = false;
      stopListening();
    };
  });
  useEffect(() => start(), []);
}

const logFailure = () => log.warn('The device could not be registered for messages');
