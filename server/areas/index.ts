import type { Area } from '../kit/area';
import { auth } from './auth';
import { upload } from './upload';

/** Every area of the application's calls, in the order of the alphabet. */
export const areas: Area[] = [auth, upload];
