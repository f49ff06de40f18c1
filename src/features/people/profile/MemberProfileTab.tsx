export { NotBuiltYet as MemberProfileTab } from '@/ui/display/NotBuiltYet';
