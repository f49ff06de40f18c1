import { fullNameOf } from '@/model/organisation/personNames';
import type { Company } from './companies';

/** Nothing for somebody who does not belong to the company. */
export const memberNameOf = ({ members }: Company, memberId: string | undefined): string =>
  fullNameOf(members.find(({ _id }) => _id === memberId) ?? {});
