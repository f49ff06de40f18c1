import { createContext } from 'react';

/** Text fields tell the dialog around them that something was typed. */
export const TypedContext = createContext<() => void>(() => undefined);
