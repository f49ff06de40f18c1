import type { TextKey } from '@/i18n/TextKey';
import { type MainParams, MainNavigatorRoute } from './main';
import { EventDetailModalRoute, type EventDetailParams } from './shifts';

/** The screens above the tabs whose features are still to be built, with their titles. */
export const comingScreens: Partial<Record<keyof MainParams, TextKey>> = {
  [MainNavigatorRoute.ExpensesCreate]: 'expenses:create.addTitle',
  [MainNavigatorRoute.TipsAndTricks]: 'settings:tipsAndTricks',
  [MainNavigatorRoute.Support]: 'settings:contactSupport',
  [MainNavigatorRoute.Deactivation]: 'settings:deactivation',
};

/** The same of the screens above a shift. */
export const comingShiftScreens: Partial<Record<keyof EventDetailParams, TextKey>> = {
  [EventDetailModalRoute.Member]: 'members:title',
};

/** Nothing leads to a screen that is still to be built but what the service itself offers. */
export const isComing = (name: keyof MainParams | keyof EventDetailParams): boolean =>
  name in comingScreens || name in comingShiftScreens;
