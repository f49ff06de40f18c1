export { NotBuiltYet as MemberPreferencesTab } from '@/ui/display/NotBuiltYet';
