import * as StoreReview from 'expo-store-review';

/** Asks for a review inside the app; tells whether the phone could show the question. */
export async function askForReview(): Promise<boolean> {
  if (!(await StoreReview.isAvailableAsync())) return false;
  await StoreReview.requestReview();
  return true;
}
