import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { AppNetworkingProvider } from '@/http/AppNetworkingProvider';
import { AppContextProvider } from '@/session/AppContext';
import { SessionContextProvider } from '@/session/SessionContextProvider';
import { GestureRoot } from '@/platform/GestureRoot';
import { KeyboardProvider } from '@/platform/keyboard';
import { AppConfigProvider } from '@/startup/AppConfigContext';
import { AppLocalizationContextProvider } from '@/model/formatting/LocalizationContext';
import { ErrorBoundary } from '@/ui/ErrorBoundary';
import { DialogsProvider } from '@/ui/overlay/DialogsProvider';
import { AppVersionGate } from './AppVersionGate';
import { RootNavigation } from './RootNavigation';
import { StartScreen } from './StartScreen';

export { prepareFirstScreens } from './RootNavigation';

/** Each provider relies on all those around it. */
export function App() {
  return (
    <AppConfigProvider>
      <AppLocalizationContextProvider>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <AppNetworkingProvider>
            <GestureRoot>
              <KeyboardProvider>
                <DialogsProvider>
                  <AppVersionGate>
                    <AppContextProvider>
                      <SessionContextProvider StartScreen={StartScreen}>
                        <ErrorBoundary>
                          <RootNavigation />
                        </ErrorBoundary>
                      </SessionContextProvider>
                    </AppContextProvider>
                  </AppVersionGate>
                </DialogsProvider>
              </KeyboardProvider>
            </GestureRoot>
          </AppNetworkingProvider>
        </SafeAreaProvider>
      </AppLocalizationContextProvider>
    </AppConfigProvider>
  );
}
