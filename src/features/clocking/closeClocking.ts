type Navigation = { getParent: () => { isFocused: () => boolean; goBack: () => void } | undefined };

/** Closes all screens of the punch, once: a second time would close what lies beneath them. */
export function closeClocking(navigation: Navigation): void {
  const modal = navigation.getParent();
  if (modal?.isFocused()) modal.goBack();
}
