import { LocalizedEntity } from '@/model/organisation/LocalizedEntity';

export class StructureData extends LocalizedEntity {}

/** A part of the company, with the parts below it. */
export class Structure {
  static nested = { data: StructureData, teams: Structure };

  data!: StructureData;
  teams!: Structure[];
}
