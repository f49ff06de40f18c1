/** A browser has no store to review the app in. */
export const askForReview = async (): Promise<boolean> => false;
