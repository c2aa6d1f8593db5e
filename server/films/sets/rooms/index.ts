import type { Maker } from '../kit';
import { hall } from './hall';

/** All places indoors. */
export const rooms: readonly Maker[] = [hall];
