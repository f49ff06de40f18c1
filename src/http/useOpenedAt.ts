import { useState } from 'react';

/**
 * When the screen around was opened, for comparing with `answeredAt`: an earlier answer may not know of the last
 * change. A form that began with it would take one's own change for a colleague's.
 */
export const useOpenedAt = (): number => useState(Date.now)[0];
