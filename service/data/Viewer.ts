import type { Json } from '@/http/Json';
import type { Member } from '@/model/organisation/Member';
import type { Language } from '../frame/languages';
import type { World } from '../frame/World';
import type { Company } from './companies';
import type { Workplace } from './perCompany';

type Asker = Workplace & { member: Json<Member>; language: Language };

/** The member who asks, with the rights that decide on what an answer holds. */
export class Viewer implements Workplace {
  readonly world: World;
  readonly company: Company;
  readonly member: Json<Member>;
  readonly language: Language;
  readonly id: string;
  readonly now: number;
  private readonly ledTeamIds: Set<string>;

  constructor({ world, company, member, language }: Asker) {
    this.world = world;
    this.company = company;
    this.member = member;
    this.language = language;
    this.id = member._id;
    this.now = world.now();
    this.ledTeamIds = new Set([
      ...(member.managedTeamIds ?? []),
      ...(member.supervisedTeamIds ?? []),
    ]);
  }

  /** Whether this is an administrator, or a manager or supervisor of the team. */
  leads(teamId: string | undefined): boolean {
    return this.member.isAdmin || (!!teamId && this.ledTeamIds.has(teamId));
  }

  /** Whether what is confidential about the member is open to the one who asks. */
  mayKnow({ _id, teamIds = [] }: Json<Member>): boolean {
    return _id === this.id || this.member.isAdmin || teamIds.some((id) => this.leads(id));
  }

  /** The member, if what is confidential about him or her is open to the one who asks. */
  findKnown(memberId: string | null | undefined): Json<Member> | undefined {
    const member = this.company.members.find(({ _id }) => _id === memberId);
    return member && this.mayKnow(member) ? member : undefined;
  }

  /** Whether this is an administrator, or leads one of the member's teams. */
  answersFor(memberId: string): boolean {
    const { isAdmin } = this.member;
    return isAdmin || !!this.findKnown(memberId)?.teamIds?.some((teamId) => this.leads(teamId));
  }

  /** Whether this is an administrator, or a supervisor of one of the member's teams. */
  keepsFileOf({ teamIds = [] }: Json<Member>): boolean {
    const { isAdmin, supervisedTeamIds = [] } = this.member;
    return isAdmin || supervisedTeamIds.some((id) => teamIds.includes(id));
  }

  belongsTo(teamId: string): boolean {
    return !!this.member.teamIds?.includes(teamId);
  }
}
