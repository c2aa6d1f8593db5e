import type { Maker } from '../kit';
import { forest } from './woods';

/** All places out of doors. */
export const lands: readonly Maker[] = [forest];
