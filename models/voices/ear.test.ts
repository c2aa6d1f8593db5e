/*
 * Runs `listen` on sound files that are built in memory and written to new temporary folders, with
 * one synthesizer shared by all tests and closed after the last. The files in the table are costly
 * to decode, so a case also fails if its answer comes after Jest's timeout.
 */
import { randomBytes } from 'node:crypto';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createSpeechSynthesizer } from './speech';

const { listen, close } = createSpeechSynthesizer();
afterAll(close);

const many = (part: Buffer, count: number) => Buffer.concat(Array.from({ length: count }, () => part));
const frames = many(Buffer.concat([Buffer.from([0xff, 0xfb, 0x90, 0]), Buffer.alloc(413)]), 40);
const titled = (bytes: number, sound: Buffer) => {
  // An ID3 size holds 7 bits per byte, with the top bit clear. For 300,000 the bytes are 0, 18, 39
  // and 96, because 18 * 16,384 + 39 * 128 + 96 = 300,000.
  const size = [21, 14, 7, 0].map(by => (bytes >> by) & 0x7f);
  return Buffer.concat([Buffer.from('ID3\x04\0\0', 'latin1'), Buffer.from(size), Buffer.alloc(bytes), sound]);
};

const second = Buffer.from(
  'ZkxhQ4AAACIEgASAAAALAAALA+gA8AAAPoAiBUsPTuOrp+BUkP0J1Xmd//g1CAADAAAAakT/+DUIAQQAAAAGPP/4NQgCDQAAALK0//g1CAMKAAAA3sz/+DUIBB8AAABbof/4NQgFGAAAADfZ//g1CAYRAAAAg1H/+DUIBxYAAADvKf/4NQgIOwAAAAmO//g1CAk8AAAAZfb/+DUICjUAAADRfv/4NQgLMgAAAL0G//g1CAwnAAAAOGv/+KUIDYkAAAB5IA==',
  'base64',
);

// Files that would block other users' recordings for up to a minute if the decoder had no limits.
it.each([
  ['a song with a large embedded cover', titled(300_000, frames), { seconds: expect.any(Number) }],
  [
    'a second of sound followed by 60 MB of invalid data',
    Buffer.concat([second, Buffer.alloc(60_000_000, 0xff)]),
    { seconds: expect.any(Number) },
  ],
  [
    'an MP3 file with millions of empty frames',
    many(Buffer.from([0xff, 0xfb, 0, 0]), 2_000_000),
    { problem: 'broken' },
  ],
  [
    'a FLAC file with millions of empty metadata blocks',
    Buffer.concat([Buffer.from('fLaC'), many(Buffer.from([1, 0, 0, 0]), 2_000_000)]),
    { problem: 'broken' },
  ],
  [
    'a WAV file with a million empty chunks',
    Buffer.concat([Buffer.from('RIFF\0\0\0\0WAVE'), many(Buffer.from('LIST\0\0\0\0'), 1_000_000)]),
    { problem: 'broken' },
  ],
])('reports the length or the problem of %s within the time limit', async (_, file, heard) => {
  const name = join(mkdtempSync(join(tmpdir(), 'ear-')), 'sound');
  writeFileSync(name, file);
  expect(await listen({ file: name })).toMatchObject(heard);
});

it('writes nothing to the log when a recording contains broken data', async () => {
  const name = join(mkdtempSync(join(tmpdir(), 'ear-')), 'sound');
  // The valid frames in front make the file count as MP3, so the random bytes reach the decoder
  // instead of being rejected as an unknown format.
  const broken = randomBytes(100_000);
  writeFileSync(name, Buffer.concat([frames, broken]));
  const log = jest.spyOn(process.stderr, 'write').mockReturnValue(true);
  await listen({ file: name });
  expect(log).not.toHaveBeenCalled();
  log.mockRestore();
});

it('rejects M4A files with an error that names the format if no decoder is installed', async () => {
  const name = join(mkdtempSync(join(tmpdir(), 'ear-')), 'sound');
  writeFileSync(name, Buffer.from('\0\0\0\x18ftypM4A \0\0\0\0', 'latin1'));
  // `ftyp` at byte 4 is enough to choose the AAC decoder. Opening it happens outside the `try` in
  // `make`, so this error isn't turned into the result `broken`.
  await expect(listen({ file: name })).rejects.toThrow(/M4A and AAC/);
});
