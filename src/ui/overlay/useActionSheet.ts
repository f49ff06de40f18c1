import { createContext, useContext } from 'react';

export type ActionSheetOption = {
  text: string;
  icon?: string;
  handler?: () => void;
  cancelOption?: boolean;
  /** Marks what cannot be undone. */
  deleteOption?: boolean;
};

export type ActionSheetSettings = {
  options: ActionSheetOption[];
  title?: string;
};

type ActionSheets = {
  /** Offers the options; the one pressed runs its handler. */
  showActionSheet: (settings: ActionSheetSettings) => void;
};

export const ActionSheetContext = createContext<ActionSheets | undefined>(undefined);

export function useActionSheet(): ActionSheets {
  const actionSheets = useContext(ActionSheetContext);
  if (!actionSheets) throw new Error('useActionSheet needs an ActionSheetProvider around it.');
  return actionSheets;
}
