import { spawnSync } from 'node:child_process';
import { voices } from '../../../server/world/voices';

/** Which of the built-in speakers lends its voice, how high and how fast. */
const speakers: Record<string, [speaker: string, pitch: number, pace: number]> = {
  hearthside: ['slt', 0.92, 0.93],
  lampblack: ['rms', 0.9, 0.9],
  'first-frost': ['slt', 1.05, 0.95],
  'old-brass': ['awb', 0.88, 0.9],
  'quick-step': ['awb', 1.12, 1.16],
  saltlight: ['slt', 1.12, 0.92],
  undertow: ['rms', 0.97, 0.82],
  brisket: ['kal16', 0.78, 0.95],
};

/** A spoken sample, by the small speech engine inside ffmpeg. */
export function speak(key: string): Buffer {
  const [speaker, pitch, pace] = speakers[key]!;
  const text = voices.find(voice => voice.key === key)!.says.replace(/[':,\\]/g, ' ');
  const filter = `asetrate=16000*${pitch},aresample=24000,atempo=${(pace / pitch).toFixed(3)},highpass=70,aecho=0.8:0.5:28|41:0.12|0.08,loudnorm=I=-18`;
  const { status, stdout, stderr } = spawnSync(
    'ffmpeg',
    [
      '-loglevel',
      'error',
      '-f',
      'lavfi',
      '-i',
      `flite=text='${text}':voice=${speaker}`,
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
