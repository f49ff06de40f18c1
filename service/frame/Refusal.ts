import type { Language, Texts } from './languages';

/** Ends a request with a status and a reason; what a person may read comes in each language. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly reason: string | Texts,
    readonly errorCode = status,
    /** What the app reads beside the message. */
    readonly details?: object,
  ) {
    super(typeof reason === 'string' ? reason : reason.en);
  }

  messageIn(language: Language): string {
    return typeof this.reason === 'string' ? this.reason : this.reason[language];
  }
}

export const alreadyDecided: Texts = {
  en: 'This request has been decided already.',
  fr: 'Cette demande a déjà été traitée.',
  es: 'Esta solicitud ya se ha resuelto.',
};

/** The record that an address names, or a 404. */
export function found<T>(record: T | undefined): T {
  if (record === undefined)
    throw new Refusal(404, {
      en: 'This no longer exists.',
      fr: 'Cet élément n’existe plus.',
      es: 'Este elemento ya no existe.',
    });
  return record;
}
