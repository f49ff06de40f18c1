import { createContext } from 'react';

/** What the return key does in a form's last text field. */
export const FormSubmitContext = createContext<(() => void) | undefined>(undefined);
