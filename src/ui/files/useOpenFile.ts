import { openFile } from '@/platform/openFile';

export const useOpenFile = () => ({ onOpenFile: openFile });
