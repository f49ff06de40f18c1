import { LocalizedEntity } from './LocalizedEntity';

/** An area inside a location. */
export class SubLocation extends LocalizedEntity {
  _id!: string;
  code?: string;
  abbrev?: string;

  getAbbreviation(): string | undefined {
    return this.abbrev;
  }

  getAbbreviationOrName(language: string, preferredLocales?: readonly string[]): string {
    return this.abbrev || this.getLocalizedName(language, preferredLocales);
  }

  getLocalizedNameWithCode(language: string, preferredLocales?: readonly string[]): string {
    const name = this.getLocalizedName(language, preferredLocales);
    return this.code ? `${this.code} - ${name}` : name;
  }
}
