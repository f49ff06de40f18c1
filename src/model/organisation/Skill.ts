/*
 * Models positions with their names, short forms and colours, in a light version and a full one
 * that adds descriptions and clocking settings. Texts go through the shared language fallback, and
 * colours are checked before they are formatted.
 */
import { numberToHexColor } from './colors';
import { getLocalizedName, type LocalizedNames } from './getLocalizedName';
import { LocalizedEntity } from './LocalizedEntity';

const LARGEST_COLOR = 2 ** 31 - 1;

/** The light copy that other records carry. */
export class SimplifiedSkill extends LocalizedEntity {
  _id!: string;
  abbrev?: string;
  /** 0xRRGGBB */
  color?: number;

  getAbbreviationOrName(language: string, preferredLocales?: readonly string[]): string {
    // An empty abbreviation counts as missing and gives way to the name.
    return this.abbrev || this.getLocalizedName(language, preferredLocales);
  }

  getColorToHex(): string {
    const color = this.color ?? 0;
    // Out-of-range values become black, #000000. Unchecked, -1 would be formatted as "#0000-1".
    return numberToHexColor(color < 0 || color > LARGEST_COLOR ? 0 : color);
  }
}

export class SkillClockingSettings {
  enabled!: boolean;
}

/** A position that people hold. */
export class Skill extends SimplifiedSkill {
  static nested = { clockingSettings: SkillClockingSettings };

  descriptions?: LocalizedNames;
  clockingSettings?: SkillClockingSettings;

  getLocalizedDescription(language: string, preferredLocales?: readonly string[]): string {
    // A skill without descriptions yields an empty string, not undefined.
    return getLocalizedName(this.descriptions, language, preferredLocales);
  }
}
