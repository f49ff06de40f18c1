type Named = { fName?: string | null; lName?: string | null };

/** Services may know only one of a person's names. */
export const fullNameOf = ({ fName, lName }: Named): string =>
  `${fName ?? ''} ${lName ?? ''}`.trim();

export const initialsOf = ({ fName, lName }: Named): string =>
  ((fName?.charAt(0) ?? '') + (lName?.charAt(0) ?? '')).toUpperCase();
