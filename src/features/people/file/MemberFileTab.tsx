export { NotBuiltYet as MemberFileTab } from '@/ui/display/NotBuiltYet';
