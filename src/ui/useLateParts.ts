import { useState } from 'react';

/**
 * Which parts of a screen were still missing when it was first drawn for a `subject`. They wait below the
 * others: above, they would push what somebody is about to press away from under the thumb.
 */
export function useLateParts(
  isDrawn: boolean,
  areMissing: readonly boolean[],
  subject?: unknown,
): readonly boolean[] {
  const [first, setFirst] = useState<{ subject: unknown; areLate: readonly boolean[] }>();
  if (isDrawn && (!first || first.subject !== subject)) setFirst({ subject, areLate: areMissing });
  return first?.areLate ?? [];
}
