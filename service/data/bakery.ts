import type { Company } from './companies';

/** The company in which something happens; the small ones are there to be chosen. */
export const isBakery = ({ group }: Company): boolean => group._id === 'lafleur';

export const memberIdOf = (person: string): string => `lafleur-${person}`;
