let pressed: EventTarget | null = null;
let isMeantForText = true;
window.addEventListener(
  'mousedown',
  ({ detail, target }) => {
    const isButton = target instanceof Element && !!target.closest('button, [role="tab"]');
    isMeantForText = detail < 2 || (target === pressed && !isButton);
    pressed = target;
  },
  { capture: true },
);

// The second of two quick presses on a button would mark a word of what has opened meanwhile.
window.addEventListener('selectstart', (event) => {
  if (!isMeantForText) event.preventDefault();
});
