export { NotBuiltYet as default } from '@/ui/display/NotBuiltYet';
