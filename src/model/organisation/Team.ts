import { LocalizedEntity } from './LocalizedEntity';

/** The light copy that other records carry. */
export class SimplifiedTeam extends LocalizedEntity {
  _id!: string;
}

export class Team extends SimplifiedTeam {
  skillIds!: string[];
  locationIds!: string[];
  divisionId?: string;
}

/** A part of the company, with teams of its own. */
export class Division extends LocalizedEntity {
  _id!: string;
}
