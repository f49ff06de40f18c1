/*
 * Models the areas of a workplace, labelled by abbreviation, by name in the reader's language, or
 * by code and name together.
 */
import { LocalizedEntity } from './LocalizedEntity';

/** The light copy that other records carry. */
export class SimplifiedSubLocation extends LocalizedEntity {
  _id!: string;
  abbrev?: string;

  getAbbreviationOrName(language: string, preferredLocales?: readonly string[]): string {
    return this.abbrev || this.getLocalizedName(language, preferredLocales);
  }
}

/** An area inside a location. */
export class SubLocation extends SimplifiedSubLocation {
  code?: string;

  getAbbreviation(): string | undefined {
    // Unlike getAbbreviationOrName, this does not fall back to the name, so the caller must handle
    // undefined.
    return this.abbrev;
  }

  getLocalizedNameWithCode(language: string, preferredLocales?: readonly string[]): string {
    const name = this.getLocalizedName(language, preferredLocales);
    // A code of K2 and the name Kitchen give "K2 - Kitchen"; an empty or missing code leaves the
    // name alone.
    return this.code ? `${this.code} - ${name}` : name;
  }
}
