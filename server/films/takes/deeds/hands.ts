import type { Deeds } from '.';
import { grasping } from './grasping';
import { openings } from './openings';
import { passing } from './passing';

/** What people do with things that fit into their hands, or that they stand before. */
export const hands: Deeds = { ...grasping, ...openings, ...passing };
