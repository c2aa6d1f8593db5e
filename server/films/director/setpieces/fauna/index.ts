/*
 * Joins the tables of animal sceneries, made into readers, and the readers of roams into one list.
 */
import { roams } from '../afoot';
import type { Reader } from '../reading';
import { company } from './company';
import { indoors } from './indoors';
import { nature } from './nature';
import { outdoors } from './outdoors';
import { asReader } from './scenery';
import { waters } from './waters';

/**
 * Spread and map keep the order, so company's entries come first and roams last.
 */
export const fauna: readonly Reader[] = [
  ...[...company, ...nature, ...waters, ...indoors, ...outdoors].map(asReader),
  ...roams,
];
