import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { type AppConfig, DEFAULT_CONFIG } from './config';

type AppConfigContextValue = AppConfig & {
  /** Lays settings over the build's own until the app ends. */
  overrideConfig: (changes: Partial<AppConfig>) => void;
};

export const AppConfigContext = createContext<AppConfigContextValue>({
  ...DEFAULT_CONFIG,
  overrideConfig: () => undefined,
});

export function AppConfigProvider({ children }: PropsWithChildren) {
  const [config, setConfig] = useState(DEFAULT_CONFIG);
  const overrideConfig = (changes: Partial<AppConfig>) =>
    setConfig((current) => ({ ...current, ...changes }));
  return <AppConfigContext value={{ ...config, overrideConfig }}>{children}</AppConfigContext>;
}

export const useAppConfigContext = () => useContext(AppConfigContext);
