/*
 * Nests the app's providers around the navigation, from configuration on the outside to the
 * session on the inside. The order is a dependency: SessionContextProvider calls useAppContext,
 * for instance, so it must stay within AppContextProvider. It also holds back everything inside
 * it, showing the overlay until the stored session has been tried.
 */
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppNetworkingProvider } from '@/core/http/AppNetworkingProvider';
import { AppContextProvider } from '@/core/session/AppContext';
import { SessionContextProvider } from '@/core/session/SessionContextProvider';
import { AppConfigProvider } from '@/core/startup/AppConfigContext';
import { AppLocalizationContextProvider } from '@/model/organisation/formatting/LocalizationContext';
import { LoadingOverlay } from '@/ui/display/LoadingOverlay';
import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { DialogsProvider } from '@/ui/overlay/DialogsProvider';
import { RootNavigation } from './RootNavigation';

export { prepareFirstScreens } from './RootNavigation';

/** Each provider relies on all those around it. */
export function App() {
  // The error boundary stands inside the providers, so it catches what fails while the navigation
  // renders, but not an error thrown by a provider around it.
  return (
    <AppConfigProvider>
      <AppLocalizationContextProvider>
        <SafeAreaProvider>
          <AppNetworkingProvider>
            <AppContextProvider>
              <DialogsProvider>
                <SessionContextProvider loading={<LoadingOverlay />}>
                  <ErrorBoundary>
                    <RootNavigation />
                  </ErrorBoundary>
                </SessionContextProvider>
              </DialogsProvider>
            </AppContextProvider>
          </AppNetworkingProvider>
        </SafeAreaProvider>
      </AppLocalizationContextProvider>
    </AppConfigProvider>
  );
}
