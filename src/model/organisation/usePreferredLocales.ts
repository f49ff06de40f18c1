import { useCurrentGroup } from '@/model/account/SessionContext';

const none: string[] = [];

/** The languages in which the open company's names fall back. */
export const usePreferredLocales = (): string[] => useCurrentGroup()?.preferredLocales ?? none;
