/** The texts that the service's clients share. A row may come twice: as a pair of rows with the
 * endings `_one` and `_other`, and as one ICU message whose key ends in `_icu`. */
export interface BundleTable {
  [key: string]: string | BundleTable;
}

/** The form that the catalogue reads: without ICU messages. */
export function parseToSuffixPluralFormat(table: BundleTable): BundleTable {
  const rows = Object.entries(table).filter(([key]) => !key.endsWith('_icu'));
  return Object.fromEntries(
    rows.map(([key, row]) => [key, typeof row === 'string' ? row : parseToSuffixPluralFormat(row)]),
  );
}

/** The form for a formatter of ICU messages: without plural pairs, placeholders in single braces. */
export function parseToICUFormat(table: BundleTable): BundleTable {
  const rows = Object.entries(table).filter(([key]) => !/_(plural|other|one)$/.test(key));
  return Object.fromEntries(
    rows.map(([key, row]) => {
      if (typeof row !== 'string') return [key, parseToICUFormat(row)];
      if (key.endsWith('_icu')) return [key.replace('_icu', ''), row];
      return [key, row.replaceAll('{{', '{').replaceAll('}}', '}')];
    }),
  );
}
