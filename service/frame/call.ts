import type { Json } from '@/http/Json';
import type { Member } from '@/model/organisation/Member';
import { companiesOf, type Company } from '../data/companies';
import { type Login, loginsOf } from '../data/logins';
import { type Session, sessionsOf } from '../data/sessions';
import { Viewer } from '../data/Viewer';
import { languageOf } from './languages';
import { found, Refusal } from './Refusal';
import type { World } from './World';

export type Request<
  Params = Record<string, string>,
  Query = Record<string, unknown>,
  Body = unknown,
> = {
  world: World;
  /** The address under which the caller reaches the service. */
  origin: string;
  headers: { authorization?: string; 'accept-language'?: string };
  params: Params;
  query: Query;
  body: Body;
};

export const sessionOver = {
  en: 'Your session has ended. Log in again.',
  fr: 'Votre session est terminée. Reconnectez-vous.',
  es: 'Su sesión ha terminado. Inicie sesión de nuevo.',
};

/** A request as its handler sees it. Who asks is read from it: the request is refused if nobody does. */
export function createCall<Params, Query, Body>(request: Request<Params, Query, Body>) {
  const { world, headers, params } = request;
  let viewer: Viewer | undefined;
  return {
    ...request,
    language: languageOf(headers['accept-language']),

    get isFromApplication() {
      return sessionsOf(world).identify(headers.authorization).kind === 'application';
    },

    get session(): Session {
      const bearer = sessionsOf(world).identify(headers.authorization);
      if (bearer.kind !== 'person') throw new Refusal(401, sessionOver);
      return bearer.session;
    },

    /** The signed-in person's account, with what belongs to signing in. */
    get login(): Login {
      const { accountId } = this.session;
      return found(loginsOf(world).find(({ account }) => account._id === accountId));
    },

    /** The company in the path. */
    get company(): Company {
      const { groupId } = params as { groupId?: string };
      return found(companiesOf(world).find(({ group }) => group._id === groupId));
    },

    /** The signed-in person's membership in that company. */
    get member(): Json<Member> {
      const { accountId } = this.session;
      const member = this.company.members.find((one) => one.accountId === accountId);
      if (!member)
        throw new Refusal(403, {
          en: 'You do not belong to this company.',
          fr: 'Vous ne faites pas partie de cette entreprise.',
          es: 'No pertenece a esta empresa.',
        });
      return member;
    },

    /** The same person, with the rights that decide on what an answer holds. */
    get viewer(): Viewer {
      return (viewer ??= new Viewer({
        world,
        company: this.company,
        member: this.member,
        language: this.language,
      }));
    },
  };
}

export type Call<Params = unknown, Query = unknown, Body = unknown> = ReturnType<
  typeof createCall<Params, Query, Body>
>;
