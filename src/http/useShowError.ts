import { useDialogsContext } from './DialogsContext';
import { getErrorMessage } from './getErrorMessage';
import { LoggedOutError } from './HttpError';
import { QuestionError } from './QuestionError';

/** The alert of every failure, or the question that has to be answered first. */
export function useShowError(): (error: unknown) => void {
  const { alert } = useDialogsContext();
  return (error) => {
    if (error instanceof QuestionError) error.ask();
    else if (!(error instanceof LoggedOutError))
      alert(undefined, { message: getErrorMessage(error), variant: 'error' });
  };
}
