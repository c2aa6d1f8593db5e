export { DiceTestRoute as default } from '@/components/developer/registry';
