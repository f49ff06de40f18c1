import { currentGroupId } from '@/http/tokenStore';

/** The open company as the paths of the object services name it. */
export const groupPath = async (): Promise<{ groupId: string }> => ({
  groupId: (await currentGroupId()) ?? '',
});
