export { NotBuiltYet as default } from '@/components/layout/NotBuiltYet';
