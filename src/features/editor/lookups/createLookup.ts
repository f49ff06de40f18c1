import type { Read } from '@/http/useRead';
import type { FormStore } from '@/ui/form/formStore';

/** How it stands with the answer about the present values. */
export type LookupState = Pick<Read<unknown>, 'isLoading' | 'error'>;

interface Options<Values, Question, Answer> {
  /** What has to be asked about the values; nothing while they do not say enough. */
  questionOf: (values: Values) => Question | undefined;
  ask: (question: Question) => Promise<Answer>;
  /** Gets the values as they were when it was asked, too. */
  apply: (answer: Answer, asked: Values) => void;
  /** What the form starts with was answered before. */
  isAnswered?: boolean;
  onState?: (state: LookupState) => void;
}

export interface Lookup {
  /** Asks if there is something new to ask. */
  follow: () => void;
  /** Asks again if there was no answer. */
  retry: () => void;
  /** Resolves once the form has the answer about its present values; rejects when there is none. */
  settle: () => Promise<void>;
  /** Asks nothing about what others have made of the shift: they have settled it. */
  accept: (theirs: object) => void;
}

/** Asks the service about a form's values. What it says about earlier ones changes nothing. */
export function createLookup<Values extends object, Question, Answer>(
  form: FormStore<Values>,
  { questionOf, ask, apply, isAnswered = false, onState }: Options<Values, Question, Answer>,
): Lookup {
  const read = (theirs?: object) => {
    const values = { ...form.getState().values, ...theirs };
    const question = questionOf(values);
    return { values, question, key: JSON.stringify(question) };
  };
  /** What the form shows the answer to. */
  let applied = isAnswered ? read().key : undefined;
  let current: { key?: string; answer: Promise<void>; hasFailed?: boolean } = {
    key: applied,
    answer: Promise.resolve(),
  };

  function look(again: boolean): Promise<void> {
    const { values, question, key } = read();
    if (key === current.key && !(again && current.hasFailed)) return current.answer;
    const asking: typeof current = { key, answer: Promise.resolve() };
    current = asking;
    const isNew = question !== undefined && key !== applied;
    onState?.({ isLoading: isNew, error: null });
    if (!isNew) return current.answer;
    asking.answer = ask(question).then(
      (answer) => {
        if (asking !== current) return;
        onState?.({ isLoading: false, error: null });
        applied = key;
        apply(answer, values);
      },
      (error: Error) => {
        asking.hasFailed = true;
        if (asking === current) onState?.({ isLoading: false, error });
        throw error;
      },
    );
    // Whoever saves hears of it.
    asking.answer.catch(() => undefined);
    return asking.answer;
  }

  return {
    follow: () => void look(false),
    retry: () => void look(true),
    async settle() {
      let answer;
      // What an answer changes, or a person meanwhile, may have to be asked about itself.
      do {
        answer = look(answer === undefined);
        await answer;
      } while (answer !== look(false));
    },
    accept(theirs) {
      applied = read(theirs).key;
    },
  };
}
