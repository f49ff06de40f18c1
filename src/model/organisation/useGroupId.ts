import { useCurrentGroup } from '@/model/account/SessionContext';

/** The open company's id, for the paths and cache keys of its clients. */
export const useGroupId = (): string => useCurrentGroup()?._id ?? '';
