import { LocalizedEntity } from '../LocalizedEntity';

export enum MemberTypeStatus {
  ACTIVE = 'ACTIVE',
  INACTIVE = 'INACTIVE',
}

/** A category of employment, such as full time. */
export class MemberType extends LocalizedEntity {
  _id!: string;
  status!: MemberTypeStatus;
}

export class GetMemberTypesResponse {
  static nested = { memberTypes: MemberType };

  memberTypes: MemberType[] = [];
}
