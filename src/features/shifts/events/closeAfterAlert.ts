const DELAY = 500;

/** Closes a screen that has nothing to show, unless somebody has left it already. The alert is there first. */
export function closeAfterAlert(navigation: { isFocused: () => boolean; goBack: () => void }) {
  setTimeout(() => navigation.isFocused() && navigation.goBack(), DELAY);
}
