import { useDialogsContext } from './DialogsContext';
import { getErrorMessage } from './getErrorMessage';

/** The alert of every failure. */
export function useShowError(): (error: unknown) => void {
  const { alert } = useDialogsContext();
  return (error) => alert(undefined, { message: getErrorMessage(error), variant: 'error' });
}
