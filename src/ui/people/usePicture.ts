import { useState } from 'react';

/** What an `Image` needs to show an address as a small picture; nothing once that cannot be loaded. */
export function usePicture(uri: string | undefined) {
  const [broken, setBroken] = useState<string>();
  if (!uri || uri === broken) return undefined;
  return {
    source: { uri },
    onError: () => setBroken(uri),
    // Android would keep a photo in its full size for each.
    resizeMethod: 'resize' as const,
  };
}
