/** What a text's placeholders stand for. `count` also chooses between singular and plural. */
export type TextValues = Record<string, string | number | null | undefined>;

/** Replaces "{{name}}" by the value of that name. Values are never read as text themselves, and a
 * placeholder whose value is not passed stays. */
export const fillPlaceholders = (
  text: string,
  values: TextValues,
  writeNumber: (value: number) => string,
): string =>
  text.replace(/{{-?\s*(\w+)\s*}}/g, (placeholder, name: string) => {
    if (!Object.hasOwn(values, name)) return placeholder;
    const value = values[name] ?? '';
    return typeof value === 'number' ? writeNumber(value) : value;
  });
