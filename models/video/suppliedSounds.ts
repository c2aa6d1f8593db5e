import type { openAudioDecoder } from '../voices/ear';
import { WAV_SAMPLE_RATE_HZ } from '../voices/wav';
import type { SoundtrackRequest } from './noises';

/** Sound that the user has added to a video. It begins at `from` (in seconds), or after the previous sound. */
export interface SoundAddedByUser {
  file: string;
  from: number;
}

interface Wish {
  given: readonly SoundAddedByUser[];
  /** Maximum length of each sound, in seconds. */
  mostSeconds: number;
  /** Length of the video, in seconds. */
  seconds: number;
}

export async function decodeSoundsAddedByUser(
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
    free = begins + sound.length / WAV_SAMPLE_RATE_HZ;
  }
  return heard;
}
