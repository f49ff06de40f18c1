type Screen = { isFocused: () => boolean; goBack: () => void };

/** Closes a screen that is done, unless somebody has left it already: it would close what lies beneath. */
export function closeScreen(navigation: Screen): void {
  if (navigation.isFocused()) navigation.goBack();
}
