/** Starts the app anew: a page left open has lost its later files once another release is out. */
export const reloadApp = (): void => window.location.reload();
