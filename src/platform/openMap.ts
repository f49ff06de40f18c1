import { Platform } from 'react-native';
import { openOwnAddress } from './openOutside';

export type Place = { address: string; latitude?: number; longitude?: number };

/** Shows a place in the phone's maps application, which looks for the address where no point is known. */
export function openMap({ address, latitude, longitude }: Place): Promise<void> {
  const label = encodeURIComponent(address);
  const point = latitude && longitude ? `${latitude},${longitude}` : undefined;
  if (Platform.OS === 'ios')
    return openOwnAddress(`maps:?q=${label}${point ? `&ll=${point}` : ''}`);
  return openOwnAddress(`geo:${point ?? '0,0'}?q=${point ? `${point}(${label})` : label}`);
}
