import { createContext, useContext } from 'react';

export type DialogVariant = 'success' | 'info' | 'warning' | 'error';

export type DialogOptions = {
  title?: string;
  message?: string;
  /** Picks the icon and its colours. */
  variant?: DialogVariant;
  /** Takes the place of the variant's icon. */
  iconName?: string;
  okLabel?: string;
  cancelLabel?: string;
};

export type Dialogs = {
  /** One button. What it returns closes the alert, if that is still open. */
  alert: (successAction?: () => void, options?: DialogOptions) => () => void;
  /** Two buttons; the action runs on the main one. */
  confirm: (successAction?: () => void, options?: DialogOptions) => void;
  /** As `confirm`, with an optional note that the action receives. */
  prompt: (successAction?: (note: string) => void, options?: DialogOptions) => void;
};

const nothing = () => undefined;

export const DialogsContext = createContext<Dialogs>({
  alert: () => nothing,
  confirm: nothing,
  prompt: nothing,
});

export const useDialogsContext = () => useContext(DialogsContext);
