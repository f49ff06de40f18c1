const STEPS: Partial<Record<string, number>> = {
  ArrowDown: 1,
  ArrowRight: 1,
  ArrowUp: -1,
  ArrowLeft: -1,
};

/** The arrow keys go from one radio or tab to the next, and choose a radio. */
function follow(event: KeyboardEvent) {
  const { key, target } = event;
  const step = STEPS[key];
  if (!step || !(target instanceof HTMLElement) || !target.matches('[role=radio], [role=tab]'))
    return;
  event.preventDefault();

  const alike = `[role=${target.role}]:not([aria-disabled=true])`;
  let group = target.parentElement;
  while (group && group.querySelectorAll(alike).length < 2) group = group.parentElement;
  const all = Array.from(group?.querySelectorAll<HTMLElement>(alike) ?? []);
  const next = all.at((all.indexOf(target) + step) % all.length);
  next?.focus();
  // Whoever passes a tab has not seen what is there, and where one press ends the choice, the person wants
  // to look at all of it first.
  const isChosen = next?.role === 'radio' && !next.closest('[data-choice=final]');
  if (isChosen && document.activeElement === next) next.click();
}

/** The blank opens a tab as it presses a button. */
function openTab(event: KeyboardEvent) {
  const { key, target } = event;
  if (key !== ' ' || !(target instanceof HTMLElement) || target.role !== 'tab') return;
  event.preventDefault();
  target.click();
}

const isOn = '[aria-checked=true], [aria-selected=true]';

/** Tab stops once at a group of radios or tabs: where the focus is, at the chosen one, or at the first. */
export function passGroups(): void {
  for (const group of document.querySelectorAll('[role=radiogroup], [role=tablist]')) {
    const all = [...group.querySelectorAll<HTMLElement>('[role=radio], [role=tab]')].filter(
      (one) => one.ariaDisabled !== 'true',
    );
    const stop =
      all.find((one) => one === document.activeElement) ??
      all.find((one) => one.matches(isOn)) ??
      all[0];
    for (const one of all) one.tabIndex = one === stop ? 0 : -1;
  }
}

// Dialogs keep their events to themselves.
document.addEventListener('keydown', follow, true);
document.addEventListener('keydown', openTab, true);
document.addEventListener('keydown', ({ key }) => key === 'Tab' && passGroups(), true);
