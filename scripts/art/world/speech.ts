/*
 * Turns a text into MP3 bytes by having ffmpeg speak it with flite and shape the sound.
 */
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { removeUnspeakableText } from '../../../models/voices/speech';
import type { SpeechEngineVoice } from '../../../world/voices';

export function synthesizeSampleSpeech(says: string, { voice, pitch, pace }: SpeechEngineVoice): Buffer {
  const folder = mkdtempSync(join(tmpdir(), 'speech-'));
  const file = join(folder, 'text.txt');
  writeFileSync(file, removeUnspeakableText(says));
  // The changed sample rate multiplies both pitch and speed by pitch, and atempo then corrects the
  // speed to pace: pitch 1.25 and pace 1 give 0.800. The filter must contain no spaces, as the
  // arguments are split at them.
  const filter = `asetrate=16000*${pitch},aresample=24000,atempo=${(pace / pitch).toFixed(3)},highpass=70,aecho=0.8:0.5:28|41:0.12|0.08,loudnorm=I=-18`;
  const source = `-f lavfi -i flite=textfile=${file}:voice=${voice}`;
  const sound = `-af ${filter} -ar 24000 -ac 1 -b:a 40k -f mp3 -`;
  const { status, stdout, stderr } = spawnSync('ffmpeg', `-loglevel error ${source} ${sound}`.split(' '), {
    maxBuffer: 2 ** 25,
  });
  rmSync(folder, { recursive: true });
  if (status) throw new Error(String(stderr));
  return stdout;
}
