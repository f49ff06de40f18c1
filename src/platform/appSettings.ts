import { Linking } from 'react-native';

/** Opens what the phone lets people settle about this app; rejects where that cannot be. */
export const openAppSettings: (() => Promise<void>) | undefined = () => Linking.openSettings();
