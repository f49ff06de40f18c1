import type { DateTime } from 'luxon';
import { createContext, type PropsWithChildren, use, useState } from 'react';

/** Absent until somebody has chosen days. */
export type CustomRange = { customFromDate?: DateTime; customToDate?: DateTime };

const DashboardContext = createContext<CustomRange & { update: (changes: CustomRange) => void }>({
  update: () => undefined,
});

/** Holds the days that somebody has chosen for the dashboard, until the app ends. */
export function DashboardContextProvider({ children }: PropsWithChildren) {
  const [range, setRange] = useState<CustomRange>({});
  const update = (changes: CustomRange) => setRange((current) => ({ ...current, ...changes }));
  return <DashboardContext value={{ ...range, update }}>{children}</DashboardContext>;
}

export const useDashboardContext = () => use(DashboardContext);
