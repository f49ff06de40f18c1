/**
 * What has happened may close a dialog and lead to another screen, whose title is read first. Then a screen
 * reader notices that the line is there, and reads it.
 */
const [UNTIL_SETTLED, UNTIL_KNOWN, UNTIL_READ] = [350, 100, 5000];

/** Lets screen readers say what has happened, without a change of the focus. */
export function announce(text: string): void {
  const line = document.createElement('div');
  line.setAttribute('role', 'status');
  line.style.cssText =
    'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)';
  setTimeout(() => {
    // What lies beneath an open dialog is not read.
    const dialogs = document.querySelectorAll('dialog[open]:not([inert])');
    ([...dialogs].at(-1) ?? document.body).append(line);
    setTimeout(() => (line.textContent = text), UNTIL_KNOWN);
    setTimeout(() => line.remove(), UNTIL_READ);
  }, UNTIL_SETTLED);
}

/** Browsers read out what has the role of an alert or a status by themselves. */
export const useReadOut = (_text: string | undefined): void => undefined;
