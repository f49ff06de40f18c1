type Entries = Record<string, unknown> & { toString: () => string };

const isObject = (value: unknown): value is Entries => typeof value === 'object' && value !== null;

/** Whether two form values mean the same, though a refetch made new objects of them. */
export function isSameValue(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (!isObject(a) || !isObject(b)) return false;
  if (Array.isArray(a) || Array.isArray(b)) {
    if (!Array.isArray(a) || !Array.isArray(b) || a.length !== b.length) return false;
  } else if (a.toString !== Object.prototype.toString) {
    // Date-times, durations and recurrence rules carry caches beside what they mean.
    return a.toString() === b.toString();
  }
  return Object.keys({ ...a, ...b }).every((key) => isSameValue(a[key], b[key]));
}
