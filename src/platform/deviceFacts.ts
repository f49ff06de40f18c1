import * as Application from 'expo-application';
import * as Battery from 'expo-battery';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export const platform: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';

export const deviceFacts = {
  bundleId: Application.applicationId ?? '',
  brand: Device.brand ?? '',
  deviceId: Device.modelId ?? Device.modelName ?? '',
  manufacturer: Device.manufacturer ?? '',
  model: Device.modelName ?? '',
  /** The app's version with its build number. */
  versionReadable: `${Application.nativeApplicationVersion} (${Application.nativeBuildVersion})`,
  systemVersion: Device.osVersion ?? '',
};

export type PowerState = { batteryLevel: number; batteryState: number };

export const readPowerState = (): Promise<PowerState> => Battery.getPowerStateAsync();
