import {
  createContext,
  type Dispatch,
  type SetStateAction,
  useContext,
  useEffect,
  useId,
} from 'react';

type Holder = string | undefined;

/** Which prompt has the person's attention. */
export const TurnContext = createContext<[Holder, Dispatch<SetStateAction<Holder>>]>([
  undefined,
  () => undefined,
]);

/**
 * Prompts show one at a time. This one's turn comes as soon as it is due and no other shows; of several
 * that wait, the first in the tree goes first. It lasts until the prompt is no longer due.
 */
export function useTurn(isDue: boolean): boolean {
  const id = useId();
  const [holder, setHolder] = useContext(TurnContext);
  useEffect(() => {
    if (isDue) setHolder((current) => current ?? id);
    else setHolder((current) => (current === id ? undefined : current));
  }, [isDue, holder, id, setHolder]);
  return isDue && holder === id;
}
