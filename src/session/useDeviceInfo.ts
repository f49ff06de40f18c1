import { useQuery } from '@tanstack/react-query';
import { ofDevice } from '@/http/queryClient';
import { deviceFacts, type PowerState, readPowerState } from '@/platform/deviceFacts';
import { reduceVersion } from '@/startup/reduceVersion';

const facts = { ...deviceFacts, version: reduceVersion(deviceFacts.versionReadable) };
type DeviceInfo = typeof facts & Partial<PowerState>;

/** What the app knows of the phone it runs on; its battery has to be read first. */
export function useDeviceInfo(): DeviceInfo {
  const { data } = useQuery({
    queryKey: ['device-info'],
    queryFn: async (): Promise<DeviceInfo> => ({ ...facts, ...(await readPowerState()) }),
    gcTime: 30_000,
    meta: ofDevice,
  });
  return data ?? facts;
}
