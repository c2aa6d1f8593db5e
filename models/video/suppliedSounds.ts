import type { openAudioDecoder } from '../voices/ear';
import { RATE } from '../voices/wav';
import type { SoundtrackRequest } from './noises';

/** A sound that the user added to a video: it begins at `from`, or when the previous one ends. */
export interface GivenSound {
  file: string;
  from: number;
}

interface Wish {
  given: readonly GivenSound[];
  /** Maximum seconds of each sound, and the length of the video. */
  mostSeconds: number;
  seconds: number;
}

/** Decodes the sounds and places them on the timeline. */
export async function decodeSuppliedSounds(
  { given, mostSeconds: maxSeconds, seconds }: Wish,
  open: typeof openAudioDecoder,
) {
  const heard: SoundtrackRequest['voices'][number][] = [];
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
