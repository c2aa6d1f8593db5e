export { DiceRollerRoute as default } from '@/components/developer/registry';
