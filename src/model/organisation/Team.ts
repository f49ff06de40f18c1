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
