import { useState } from 'react';

/**
 * What somebody is asked before they decide on a request. They answer for the request as it was then;
 * the question goes once there is nothing left to decide.
 */
export function useQuestion<Decision, Request>(
  request: Request,
  mayDecide: (decision: Decision) => boolean,
) {
  const [question, setQuestion] = useState<{ decision: Decision; shown: Request }>();
  if (question && !mayDecide(question.decision)) setQuestion(undefined);
  return {
    question,
    ask: (decision: Decision) => setQuestion({ decision, shown: request }),
    dismiss: () => setQuestion(undefined),
  };
}
