import { createContext } from 'react';

/** Whether the form around is being sent: what is typed now would be lost. */
export const FormBusyContext = createContext(false);
