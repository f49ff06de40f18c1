/** What can be gone back from: open screens, a dialog, a sheet. */
export interface BackLayer {
  countSteps: () => number;
  goBack: () => void;
}

/** Phones send their back button to the open screens and dialogs by themselves. */
export function addBackLayer(_layer: BackLayer): () => void {
  return () => undefined;
}

/** To be called when a layer's steps may have changed. */
export function updateBackSteps(): void {}
