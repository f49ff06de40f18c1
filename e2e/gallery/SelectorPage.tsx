/*
 * Keeps a team selection in state, hands it to TSLSelector, and shows a required-field error for
 * as long as nothing is selected.
 */
import { useState } from 'react';
import { Screen } from '@/ui/Screen';
import { NOBODY } from '@/ui/selection/tslEntities';
import { TSLSelector } from '@/ui/selection/TSLSelector';
import { SignedIn } from './SignedIn';

export function SelectorPage() {
  const [selection, setSelection] = useState(NOBODY);
  // One non-empty id list is enough to clear the error; it returns when the last id is removed.
  const isEmpty = !Object.values(selection).some((ids) => ids.length);
  return (
    <SignedIn>
      <Screen>
        <TSLSelector
          selection={selection}
          onChangeSelection={setSelection}
          error={isEmpty ? 'Ce champ est obligatoire.' : undefined}
        />
      </Screen>
    </SignedIn>
  );
}
