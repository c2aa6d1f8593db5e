/*
 * Draws a film, silent or with one soundtrack. For that, given sounds are read first and put
 * behind the voices, then `soundOf` makes everything into the `sound` that `drawReel` takes, as
 * long as the film itself.
 */
import { readerOf } from '../../models/voices/ear';
import { type GivenSound, givenIn } from './given';
import { type Heard, soundOf } from './noises';
import { drawReel, type Footage, type Reel } from './reel';

export interface Task extends Omit<Reel, 'sound'> {
  /** Silent without it. */
  heard?: Pick<Heard, 'steps' | 'voices'> & { given: readonly GivenSound[]; mostSeconds: number };
}

/** Runs in a thread of its own. */
export async function make({ heard, ...reel }: Task): Promise<Footage> {
  const { seconds, seed } = reel;
  if (!heard) return drawReel(reel);
  const voices = [...heard.voices, ...(await givenIn({ ...heard, seconds }, readerOf))];
  return drawReel({ ...reel, sound: soundOf({ ...heard, voices, seconds, seed }) });
}
