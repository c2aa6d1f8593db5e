import { samplesOf } from '../speech/ear';
import { RATE } from '../speech/wav';
import { type Heard, soundOf } from './noises';
import { drawReel, type Footage, type Reel } from './reel';

/** A sound that somebody wants in a film: it begins there, or where the one before it has ended. */
export interface GivenSound {
  file: string;
  from: number;
}

export interface Task extends Omit<Reel, 'sound'> {
  /** Silent without it. */
  heard?: Pick<Heard, 'steps' | 'voices'> & { given: readonly GivenSound[]; mostSeconds: number };
}

/** Runs in a thread of its own. */
export async function make({ heard, ...reel }: Task, end: AbortSignal): Promise<Footage> {
  const { seconds, seed } = reel;
  const sound =
    heard && soundOf({ ...heard, voices: [...heard.voices, ...(await givenIn(heard, seconds))], seconds, seed });
  return drawReel({ ...reel, sound }, end);
}

/** What is used of them, each in its place. */
export async function givenIn(
  { given, mostSeconds }: Pick<NonNullable<Task['heard']>, 'given' | 'mostSeconds'>,
  seconds: number,
) {
  const heard: Heard['voices'][number][] = [];
  let free = 0;
  for (const { file, from } of given) {
    const begins = Math.max(from, free);
    if (begins >= seconds) break;
    const sound = await samplesOf(file, Math.min(mostSeconds, seconds - begins));
    if (!sound) continue;
    heard.push({ from: begins, sound });
    free = begins + sound.length / RATE;
  }
  return heard;
}
