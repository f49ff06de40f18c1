import type { Json } from '@/http/Json';
import type { Member } from '@/model/organisation/Member';
import { Refusal } from '../frame/Refusal';
import type { World } from '../frame/World';
import { companiesOf, type Company } from './companies';

type Invitation = { company: Company; member: Json<Member> };

/** The company that an access code leads to, and the member who is awaited there. */
export function findInvitation(world: World, accessCode: string | undefined): Invitation {
  for (const company of companiesOf(world)) {
    const invitation = company.invitations.find((one) => one.accessCode === accessCode);
    const member = company.members.find(({ _id }) => _id === invitation?.memberId);
    if (member) return { company, member };
  }
  throw new Refusal(404, {
    en: 'This invitation code is not valid.',
    fr: 'Ce code d’invitation n’est pas valide.',
    es: 'Este código de invitación no es válido.',
  });
}
