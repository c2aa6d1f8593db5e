import type { readerOf } from '../voices/ear';
import { RATE } from '../voices/wav';
import type { Heard } from './noises';

/** A sound that somebody wants in a film: it begins there, or where the one before it has ended. */
export interface GivenSound {
  file: string;
  from: number;
}

interface Wish {
  given: readonly GivenSound[];
  /** Of each; of the whole film. */
  mostSeconds: number;
  seconds: number;
}

/** What is used of them, each in its place. */
export async function givenIn({ given, mostSeconds: maxSeconds, seconds }: Wish, open: typeof readerOf) {
  const heard: Heard['voices'][number][] = [];
  let free = 0;
  for (const { file, from } of given) {
    const begins = Math.max(from, free);
    if (begins >= seconds) break;
    const read = await open(file);
    if (!read) continue;
    const sound = read(Math.min(maxSeconds, seconds - begins));
    heard.push({ from: begins, sound });
    free = begins + sound.length / RATE;
  }
  return heard;
}
