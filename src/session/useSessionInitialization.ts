import { useEffect, useEffectEvent } from 'react';
import { permissionService } from '@/session/company/permissionService';
import { later } from '@/http/later';
import { currentLanguage } from '@/http/locale';
import { useRead } from '@/http/useRead';
import { writeQuietly } from '@/http/writeQuietly';
import { setCrashReportTags } from '@/platform/crashReports';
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

/** Lets messages find the device. What fails is tried again when the person or the network comes back. */
function usePushRegistration(): void {
  const { registerDevice } = useDeviceRegistration();
  const { data: isRegistered } = useRead({
    queryKey: ['push-registration'],
    // Nothing else waits for the person's answer, or for a network that lets no messages through.
    queryFn: (context) =>
      later(async () => {
        const token = (await requestNotificationPermission()) && (await getPushToken());
        if (!token || context.signal.aborted) return false;
        await registerDevice(token);
        return true;
      })(context),
    retry: false,
    // Whoever has refused may allow them in the phone's settings.
    staleTime: ({ state }) => (state.data ? Infinity : 0),
  });
  const register = useEffectEvent((token: string) => void writeQuietly(registerDevice(token)));
  useEffect(() => {
    if (isRegistered) return onPushTokenChange((token) => register(token));
  }, [isRegistered]);
}

/** What happens once when a company's screens open: its roles are loaded, its messages find the device. */
export function useSessionInitialization(): void {
  const { currentGroup, currentMember } = useSessionContext();
  usePermissionRoles();
  usePushRegistration();

  const tagReports = useEffectEvent(() => {
    if (!currentGroup || !currentMember) return;
    setCrashReportTags({
      groupId: currentGroup._id,
      memberId: currentMember._id,
      group: currentGroup.getLocalizedName(currentLanguage),
    });
  });
  useEffect(() => tagReports(), []);
}
