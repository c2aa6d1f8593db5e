/*
 * Turns a text into MP3 bytes by running ffmpeg once and waiting for it, with the sound piped back
 * instead of written to a file.
 */
import { spawnSync } from 'node:child_process';
import type { Speaker } from '../../../server/speech/speech';

/** A spoken sample, by the small speech engine inside ffmpeg. */
export function speak(says: string, { voice, pitch, pace }: Speaker): Buffer {
  // These marks have a meaning of their own in a filter description. A curly apostrophe vanishes,
  // the others become spaces.
  const text = says.replace(/['’:,\\]/g, mark => (mark === '’' ? '' : ' '));
  // Changing the sample rate alters pitch and speed together, and atempo then corrects the speed:
  // pitch 1.25 at pace 1 needs 0.800.
  const filter = `asetrate=16000*${pitch},aresample=24000,atempo=${(pace / pitch).toFixed(3)},highpass=70,aecho=0.8:0.5:28|41:0.12|0.08,loudnorm=I=-18`;
  const { status, stdout, stderr } = spawnSync(
    'ffmpeg',
    [
      '-loglevel',
      'error',
      '-f',
      'lavfi',
      '-i',
      `flite=text='${text}':voice=${voice}`,
      '-af',
      filter,
      '-ar',
      '24000',
      '-ac',
      '1',
      '-b:a',
      '40k',
      '-f',
      'mp3',
      '-',
    ],
    { maxBuffer: 2 ** 25 },
  );
  if (status) throw new Error(String(stderr));
  return stdout;
}
