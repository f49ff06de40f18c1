import { platform } from '@/platform/deviceFacts';

export { platform };
export const AndroidPlatform = platform === 'android';
export const iOSPlatform = platform === 'ios';
