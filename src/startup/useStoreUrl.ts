import { useAppConfigContext } from './AppConfigContext';
import { iOSPlatform } from './platform';

/** The app's page in the phone's store. */
export function useStoreUrl(): string | undefined {
  const { store_url_android, store_url_ios } = useAppConfigContext();
  return iOSPlatform ? store_url_ios : store_url_android;
}
