import type { PowerState } from './deviceFacts';

// The browser build stands for the Android phone.
export const platform = 'android';

export const deviceFacts = {
  bundleId: 'com.tandro.app',
  brand: 'Browser',
  deviceId: 'browser',
  manufacturer: 'Browser',
  model: 'Browser',
  versionReadable: process.env.EXPO_PUBLIC_APP_VERSION ?? '',
  systemVersion: '1',
};

export const readPowerState = async (): Promise<PowerState> => ({
  batteryLevel: 1,
  batteryState: 0,
});
