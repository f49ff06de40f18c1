import { useState } from 'react';
import { GroupAnnouncementSheet } from './GroupAnnouncementSheet';
import { PolicyConsentDialog } from './PolicyConsentDialog';
import { SoftUpdateDialog } from './SoftUpdateDialog';
import { SystemAnnouncementModal } from './SystemAnnouncementModal';
import { TurnContext } from './useTurn';

/** What may ask for a person's attention once a company is open, one at a time and in this order. */
export function Prompts() {
  const turn = useState<string>();
  return (
    <TurnContext value={turn}>
      <PolicyConsentDialog />
      <SoftUpdateDialog />
      <SystemAnnouncementModal />
      <GroupAnnouncementSheet />
    </TurnContext>
  );
}
