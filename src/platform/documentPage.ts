import type { ReactNode } from 'react';

/** A chosen file as it looks, as large as its parent; nothing where `openFile` shows it. */
export const documentPage = (_uri: string, _type: string): ReactNode => undefined;
