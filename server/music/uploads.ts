import { readFile, stat } from 'node:fs/promises';
import { BYTES_PER_MB, MAX_MUSIC_MINUTES, MAX_MUSIC_SIZE_MB } from '@/constants/media';
import type { Call } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { secondsOfMp3 } from '../../kit/mp3';

const refusal = (errorCode: string, message: string) => badRequest(message, { data: { errorCode } });

export const tooLarge = () => refusal('AUDIO_TOO_LARGE', `A song has up to ${MAX_MUSIC_SIZE_MB} MB.`);
export const isTooLarge = (bytes: number) => bytes > MAX_MUSIC_SIZE_MB * BYTES_PER_MB;

/** The reference and duration in seconds of an uploaded song. Rejects the call if the file isn't a valid song. */
export async function claimSong({ files, user }: Pick<Call, 'files' | 'user'>, tempPath: string) {
  const url = await files.claimOne(user, tempPath);
  const { file } = files.locate(tempPath)!;
  if (isTooLarge((await stat(file)).size)) throw tooLarge();
  const max = MAX_MUSIC_MINUTES * 60;
  const seconds = secondsOfMp3(await readFile(file), max);
  if (!seconds) throw refusal('AUDIO_UNSUPPORTED_FORMAT', 'This file is no MP3.');
  if (seconds > max) throw refusal('AUDIO_TOO_LONG', `A song lasts up to ${MAX_MUSIC_MINUTES} minutes.`);
  return { url, duration: Math.round(seconds * 10) / 10 };
}
