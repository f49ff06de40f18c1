import { getLocalizedName, type LocalizedNames } from './getLocalizedName';

/** The base of every record that has a name in each language. */
export class LocalizedEntity {
  names!: LocalizedNames;

  getLocalizedName(language: string, preferredLocales?: readonly string[]): string {
    return getLocalizedName(this.names, language, preferredLocales);
  }
}
