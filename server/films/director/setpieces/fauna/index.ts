import type { Reader } from '../reading';
import { indoors } from './indoors';
import { outdoors } from './outdoors';
import { asReader } from './scenery';
import { waters } from './waters';

export const fauna: readonly Reader[] = [...waters, ...indoors, ...outdoors].map(asReader);
