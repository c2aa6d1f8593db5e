import { type Heard, soundOf } from './noises';
import { drawReel, type Footage, type Reel } from './reel';

export interface Task extends Omit<Reel, 'sound'> {
  /** Silent without it. */
  heard?: Pick<Heard, 'steps' | 'voices'>;
}

/** Runs in a thread of its own. */
export function make({ heard, ...reel }: Task, end: AbortSignal): Promise<Footage> {
  const { seconds, seed } = reel;
  return drawReel({ ...reel, sound: heard && soundOf({ ...heard, seconds, seed }) }, end);
}
