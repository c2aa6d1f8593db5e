/*
 * Claims an uploaded song for its user and measures it before it may become a track. Size, format
 * and length are checked in this order, and each refusal carries an error code for the client.
 */
import { readFile, stat } from 'node:fs/promises';
import { BYTES_PER_MB, MAX_MUSIC_MINUTES, MAX_MUSIC_SIZE_MB } from '@/constants/media';
import type { Call } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { getMp3DurationSeconds } from '../../kit/mp3';

const refusal = (errorCode: string, message: string) => badRequest(message, { data: { errorCode } });

export const songTooLargeError = () => refusal('AUDIO_TOO_LARGE', `A song can have at most ${MAX_MUSIC_SIZE_MB} MB.`);
export const isSongTooLarge = (bytes: number) => bytes > MAX_MUSIC_SIZE_MB * BYTES_PER_MB;

export async function markUploadedSongAsUsed({ files, user }: Pick<Call, 'files' | 'user'>, tempPath: string) {
  const url = await files.claimOne(user, tempPath);
  const { file } = files.locate(tempPath)!;
  // Checked on the stored file, before it is read into memory whole.
  if (isSongTooLarge((await stat(file)).size)) throw songTooLargeError();
  const max = MAX_MUSIC_MINUTES * 60;
  const seconds = getMp3DurationSeconds(await readFile(file), max);
  // A duration of 0 also ends here, as for an empty file.
  if (!seconds) throw refusal('AUDIO_UNSUPPORTED_FORMAT', 'This file is not an MP3.');
  if (seconds > max) throw refusal('AUDIO_TOO_LONG', `A song can last at most ${MAX_MUSIC_MINUTES} minutes.`);
  return { url, duration: Math.round(seconds * 10) / 10 };
}
