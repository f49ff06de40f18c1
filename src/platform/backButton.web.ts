import type { BackLayer } from './backButton';

/**
 * The browser's Back button does what a phone's does: it closes what was opened last, and leaves the app
 * from its first screen. For each step back the history holds an entry, added as screens open, since
 * browsers pass over entries that come without a press. The address never changes.
 */

const layers: BackLayer[] = [];
const countSteps = () => layers.reduce((steps, layer) => steps + layer.countSteps(), 0);

/** The entries between the page's first one and the one that is open. */
const countEntries = (): number => window.history.state?.backSteps ?? 0;

/** The browser is on its way to the entry that it was sent to. */
let isSent = false;
/** What Back has just closed is still being taken away. */
let isClosing = false;

function go(entries: number) {
  isSent = true;
  window.history.go(entries);
}

export function updateBackSteps(): void {
  if (isSent || isClosing) return;
  const steps = countSteps();
  if (steps < countEntries()) go(steps - countEntries());
  while (steps > countEntries()) window.history.pushState({ backSteps: countEntries() + 1 }, '');
}

export function addBackLayer(layer: BackLayer): () => void {
  layers.push(layer);
  updateBackSteps();
  return () => {
    layers.splice(layers.indexOf(layer), 1);
    updateBackSteps();
  };
}

export const addBackStep = (goBack: () => void): (() => void) =>
  addBackLayer({ countSteps: () => 1, goBack });

function goBack() {
  const steps = countSteps();
  isClosing = true;
  layers.findLast((layer) => layer.countSteps() > 0)?.goBack();
  setTimeout(() => {
    isClosing = false;
    const isClosed = countSteps() < steps;
    // Some dialogs stay until they are answered.
    if (!isClosed) go(steps - countEntries());
    else if (countSteps() > countEntries()) goBack();
    else updateBackSteps();
  });
}

window.addEventListener('popstate', () => {
  if (isClosing) return;
  const isOurs = isSent || countSteps() <= countEntries();
  isSent = false;
  if (isOurs) updateBackSteps();
  else goBack();
});
