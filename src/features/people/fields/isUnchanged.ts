type Parts = Record<string, unknown>;

/** Whether a value says what is known already. Nobody has filled in what is absent, null or empty. */
export function isUnchanged(value: unknown, known: unknown): boolean {
  const a = value ?? '';
  const b = known ?? '';
  if (typeof a !== 'object' && typeof b !== 'object') return a === b;
  return Object.keys({ ...(a as Parts), ...(b as Parts) }).every((name) =>
    isUnchanged((a as Parts)[name], (b as Parts)[name]),
  );
}
