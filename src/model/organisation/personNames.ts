type Named = { fName?: string | null; lName?: string | null };

/** Services may know only one of a person's names. */
export const fullNameOf = ({ fName, lName }: Named): string =>
  `${fName ?? ''} ${lName ?? ''}`.trim();

/** The first sign as people see it: an emoji is two characters long. */
const firstOf = (name: string | null | undefined) => Array.from(name ?? '')[0] ?? '';

export const initialsOf = ({ fName, lName }: Named): string =>
  (firstOf(fName) + firstOf(lName)).toUpperCase();
