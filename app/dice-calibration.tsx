export { DiceCalibrationRoute as default } from '@/components/developer/registry';
