/*
 * Tags crash reports with the group and member, loads the permissions into the session and
 * registers the device for push messages. The two loads run side by side, and the failure of one
 * leaves the other alone. They share isOpen and stopListening, through which the cleanup ends
 * both. Group and member must be there at the first mount, as the effect has no dependencies and
 * does not run again when they change.
 */
import { useEffect } from 'react';
import { permissionService } from '@/core/group/permissionService';
import { currentLanguage } from '@/core/http/locale';
import { setCrashReportTags } from '@/platform/crashReports';
import { log } from '@/platform/log';
import {
  getPushToken,
  onPushTokenChange,
  requestNotificationPermission,
} from '@/platform/notifications';
import { useSessionContext } from './SessionContext';
import { useDeviceRegistration } from './useDeviceRegistration';

/** What happens once when a company's screens open: its roles are loaded, its messages find the device. */
export function useSessionInitialization(): void {
  const { currentGroup, currentMember, updateSession } = useSessionContext();
  const { registerDevice } = useDeviceRegistration();

  useEffect(() => {
    if (!currentGroup || !currentMember) return;
    let isOpen = true;
    let stopListening = () => {};

    async function loadPermissions() {
      // A failed load still ends in an update, with an empty list of permissions.
      const permissions = await permissionService.get().catch(() => {
        log.warn('The roles could not be loaded');
        return [];
      });
      if (isOpen) updateSession?.({ permissions });
    }

    async function registerForMessages() {
      if (!(await requestNotificationPermission())) return;
      const token = await getPushToken();
      if (token && isOpen) await registerDevice(token);
      // Asked again because the screens may close during registerDevice; a listener set after the
      // cleanup would not be stopped.
      if (isOpen)
        stopListening = onPushTokenChange((next) => void registerDevice(next).catch(logFailure));
    }

    setCrashReportTags({
      groupId: currentGroup._id,
      memberId: currentMember._id,
      member: currentMember.email ?? '',
      group: currentGroup.getLocalizedName(currentLanguage, currentGroup.preferredLocales ?? []),
    });
    void loadPermissions();
    registerForMessages().catch(logFailure);

    return () => {
      isOpen = false;
      stopListening();
    };
  }, []);
}

const logFailure = () => log.warn('The device could not be registered for messages');
