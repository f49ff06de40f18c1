import { DateTime } from 'luxon';
import { createContext, type PropsWithChildren, use, useState } from 'react';

type CustomRange = { customFromDate: DateTime; customToDate: DateTime };

type DashboardContextValue = CustomRange & {
  isCustomChosen: boolean;
  update: (changes: Partial<CustomRange>) => void;
};

const today = DateTime.local().startOf('day');
const initial = {
  customFromDate: today,
  customToDate: today.plus({ months: 1 }),
  isCustomChosen: false,
};

export const DashboardContext = createContext<DashboardContextValue>({
  ...initial,
  update: () => undefined,
});

/** Holds the days that somebody has chosen for the dashboard, until the app ends. */
export function DashboardContextProvider({ children }: PropsWithChildren) {
  const [range, setRange] = useState<CustomRange & { isCustomChosen: boolean }>(initial);
  const update = (changes: Partial<CustomRange>) =>
    setRange((current) => ({ ...current, ...changes, isCustomChosen: true }));
  return <DashboardContext value={{ ...range, update }}>{children}</DashboardContext>;
}

export const useDashboardContext = () => use(DashboardContext);
