/** A press on a phone takes the focus from nothing before it has ended. */
export const afterPress = (action: () => void): void => action();
