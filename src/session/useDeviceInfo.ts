import { useQuery } from '@tanstack/react-query';
import { ofDevice } from '@/http/queryClient';
import { deviceFacts, type PowerState, readPowerState } from '@/platform/deviceFacts';
import { reduceVersion } from '@/startup/reduceVersion';

type DeviceInfo = typeof deviceFacts & PowerState & { version: string };

/** What the app knows of the phone it runs on; empty until it has been read. */
export function useDeviceInfo(): Partial<DeviceInfo> {
  const { data } = useQuery({
    queryKey: ['device-info'],
    queryFn: async (): Promise<DeviceInfo> => ({
      ...deviceFacts,
      ...(await readPowerState()),
      version: reduceVersion(deviceFacts.versionReadable),
    }),
    gcTime: 30_000,
    meta: ofDevice,
  });
  return data ?? {};
}
