import { BackHandler } from 'react-native';

/** What can be gone back from: open screens, a dialog, a sheet. */
export interface BackLayer {
  countSteps: () => number;
  goBack: () => void;
}

/** Phones send their back button to the open screens and dialogs by themselves. */
export function addBackLayer(_layer: BackLayer): () => void {
  return () => undefined;
}

/** Takes the back button where there is nothing to go back to. */
export function addBackStep(goBack: () => void): () => void {
  const { remove } = BackHandler.addEventListener('hardwareBackPress', () => {
    goBack();
    return true;
  });
  return remove;
}

/** To be called when a layer's steps may have changed. */
export function updateBackSteps(): void {}
