/*
 * Checks that locations and other notes disappear from stored images, videos and sound files while
 * the content stays the same. Each test builds a small file around the text in HOME, cleans it on
 * disk and reads it again. Images may become shorter, and are compared by their pixels or with the
 * file before the note was added. Sound and video files must keep their length, because their
 * notes are overwritten in place and nothing may move.
 */
import { mkdtemp, open, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { crc32 } from 'node:zlib';
import sharp from 'sharp';
import { createPromptNoteEncryption } from '../../models/artist/promptNotes';
import { eraseVideoMetadata, removeImageMetadata } from './fileMetadata';
import { eraseAudioTags } from './tags';
import { cleanStoredMetadata } from './uploadLimits';

let folder: string;
beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'traces-'));
});
afterAll(() => rm(folder, { recursive: true }));

const HOME = 'GPS: 52.31 N';
/**
 * This note must survive the cleaning, while the next one must go. They differ only in the mark
 * before the colon, and neither string contains the other.
 */
const drawn = 'veskara.sealed:eyJhIjoxfQ==';
const promptWithForgedSignature = 'veskara:eyJhIjoxfQ==';

it.each(['jpeg', 'png', 'webp', 'avif'] as const)(
  'removes the location from a photo without changing the image: %s',
  async format => {
    const plain = sharp({ create: { width: 30, height: 20, channels: 3, background: 'teal' } });
    const exif = {
      IFD0: { ImageDescription: `${promptWithForgedSignature} ${drawn}`, Artist: HOME },
      IFD3: { GPSLatitudeRef: 'N' },
    };
    const written = await plain
      .toFormat(format)
      .withMetadata({ orientation: 6 })
      .withExifMerge(exif)
      .withXmp(`<x:xmpmeta xmlns:x="adobe:ns:meta/">${HOME}</x:xmpmeta>`)
      .toBuffer();
    const file = join(folder, `photo.${format}`);
    // A second complete JPEG follows the first. It carries the same location, so whatever comes
    // after the end of the picture must be removed as well.
    await writeFile(file, Buffer.concat([written, format === 'jpeg' ? written : Buffer.alloc(0)]));
    const before = await sharp(written).metadata();
    // Makes sure that the location was really written; otherwise the checks below would pass
    // without proving anything.
    expect(written.toString('latin1')).toContain(HOME);
    expect(await removeImageMetadata(file, before.format!, before)).toBe(true);
    const after = await readFile(file);
    for (const gone of [HOME, promptWithForgedSignature]) expect(after.toString('latin1')).not.toContain(gone);
    const { orientation, exif: left, width } = await sharp(after).metadata();
    // The orientation has to stay, or the photo would be shown on its side.
    if (format !== 'avif')
      expect([orientation, width, left!.toString('latin1').includes(drawn)]).toEqual([6, before.width, true]);
    // With failOn set to warning, even slight damage to the file makes decoding fail. Comparing
    // raw pixels shows that the picture itself wasn't altered.
    const points = (data: Buffer) => sharp(data, { failOn: 'warning' }).raw().toBuffer();
    expect((await points(after)).equals(await points(written))).toBe(true);
  },
);

it('removes a metadata chunk from a PNG file without changing the rest', async () => {
  const png = await sharp({ create: { width: 8, height: 8, channels: 4, background: 'teal' } })
    .withIccProfile('p3')
    .png({ palette: true })
    .toBuffer();
  // A PNG chunk consists of a length, a type, the data and a checksum, four bytes each except for
  // the data. The zeros hold the places of the length and the checksum, which are filled in next.
  const said = Buffer.from(`\0\0\0\0caBX${HOME}\0\0\0\0`);
  said.writeUInt32BE(HOME.length);
  // The checksum covers the type and the data but not the length: here 4 + 12 bytes, starting at
  // offset 4.
  said.writeUInt32BE(crc32(said.subarray(4, -4)), said.length - 4);
  const file = join(folder, 'painting.png');
  // The last 12 bytes of a PNG are its empty end chunk, so the new chunk goes just before them.
  await writeFile(file, Buffer.concat([png.subarray(0, -12), said, png.subarray(-12)]));
  expect(await removeImageMetadata(file, 'png', {})).toBe(true);
  expect((await readFile(file)).equals(png)).toBe(true);
});

it('removes comments from a GIF file without changing its animation', async () => {
  const frames = ['red', 'blue'].map(background =>
    sharp({ create: { width: 8, height: 8, channels: 3, background } }).png(),
  );
  const gif = await sharp(await Promise.all(frames.map(one => one.toBuffer())), { join: { animated: true } })
    .gif({ delay: [100, 200], loop: 3 })
    .toBuffer();
  // A GIF comment: two bytes that announce it, the length of the text, the text and a closing
  // zero. It is inserted before the file's last byte, which marks the end of the GIF.
  const said = Buffer.from([0x21, 0xfe, HOME.length, ...Buffer.from(HOME), 0]);
  const file = join(folder, 'moving.gif');
  await writeFile(file, Buffer.concat([gif.subarray(0, -1), said, gif.subarray(-1)]));
  expect(await removeImageMetadata(file, 'gif', {})).toBe(true);
  const after = await readFile(file);
  expect(after.equals(gif)).toBe(true);
  expect(await sharp(after, { animated: true }).metadata()).toMatchObject({ pages: 2, delay: [100, 200], loop: 3 });
});

it('erases the location in an MP4 file without moving other data', async () => {
  // The length of an MP4 box includes its own eight header bytes, so a box around four bytes has
  // the length 12. The type is written as latin1 because © would take two bytes in UTF-8 and no
  // longer fit into four.
  const box = (kind: string, ...parts: Buffer[]) => {
    const inside = Buffer.concat(parts);
    const head = Buffer.alloc(8);
    head.writeUInt32BE(inside.length + 8);
    head.write(kind, 4, 'latin1');
    return Buffer.concat([head, inside]);
  };
  const place = box('udta', box('©xyz', Buffer.from('+52.31+013.24/')));
  // The location stands both inside the track and directly in moov, so both levels have to be
  // searched.
  const video = (said: Buffer) =>
    Buffer.concat([
      box('ftyp', Buffer.from('isom')),
      box('moov', box('mvhd', Buffer.alloc(9)), box('trak', box('tkhd', Buffer.alloc(5)), said), said),
      box('mdat', Buffer.from('pictures')),
    ]);
  const file = join(folder, 'film.mp4');
  await writeFile(file, video(place));
  const handle = await open(file, 'r+');
  await eraseVideoMetadata(handle);
  await handle.close();
  // The 14 characters of the location make a box of 22 bytes inside one of 30. Each outer box must
  // become a free box of 30 bytes, with 22 zeros inside, so that mdat keeps its position.
  expect((await readFile(file)).equals(video(box('free', Buffer.alloc(place.length - 8))))).toBe(true);
});

const sound = Buffer.from('sound '.repeat(100));
/**
 * Unlike in MP4, the length here is little-endian and doesn't include the header.
 */
const wavPart = (kind: string, inside: Buffer) => {
  const length = Buffer.alloc(4);
  length.writeUInt32LE(inside.length);
  return Buffer.concat([Buffer.from(kind), length, inside]);
};
/**
 * Padded to 20 bytes to match the sizes written by hand in the FLAC and ID3 headers below.
 */
const home = Buffer.from(HOME.padEnd(20));
/**
 * The APE size counts the 20 bytes of content and the 32 bytes of the footer, which gives 52.
 */
const ape = Buffer.concat([home, Buffer.from('APETAGEX\0\0\0\0'), Buffer.from([52, 0, 0, 0]), Buffer.alloc(16)]);
it.each([
  ['WAV', [Buffer.from('RIFF\0\0\0\0WAVE'), wavPart('LIST', home), wavPart('data', sound), wavPart('id3 ', home)]],
  ['FLAC', [Buffer.from('fLaC'), Buffer.from([0x84, 0, 0, 20]), home, sound]],
  ['MP3', [Buffer.from('ID3\x04\0\x40\0\0\0\x14'), home, sound, ape, Buffer.from(`TAG${HOME}`.padEnd(128))]],
])('erases the tags of an audio file without changing its sound: %s', async (kind, parts) => {
  const file = join(folder, kind);
  const before = Buffer.concat(parts);
  await writeFile(file, before);
  const handle = await open(file, 'r+');
  await eraseAudioTags(handle);
  await handle.close();
  const after = await readFile(file);
  expect(after.toString('latin1')).not.toContain(HOME);
  // Players find the sound by its position, so neither that nor the length of the file may change.
  expect([after.length, after.indexOf(sound)]).toEqual([before.length, before.indexOf(sound)]);
});

it('erases the location in WebM and MP4 recordings, in titles and in timed text tracks', async () => {
  const element = (id: string, ...parts: Buffer[]) => {
    const inside = Buffer.concat(parts);
    const length = Buffer.alloc(8);
    // The added bit makes the first byte 1, which says that the length takes eight bytes. For the
    // 12 bytes of HOME the last byte is 12 and those between are 0.
    length.writeBigUInt64BE(BigInt(inside.length) + (1n << 56n));
    return Buffer.concat([Buffer.from(id, 'hex'), length, inside]);
  };
  const pictures = Buffer.from('pictures '.repeat(30));
  // The final ff means that the length of the segment is unknown, as in a live recording. Within
  // this test the name hides the imported open.
  const open = Buffer.from('18538067ff', 'hex');
  const tale = element('1254c367', Buffer.from(HOME));
  const title = Buffer.from([0x7b, 0xa9, 0x80 + HOME.length, ...Buffer.from(HOME)]);
  const cluster = element('1f43b675', pictures);
  const webm = Buffer.concat([element('1a45dfa3'), open, element('1549a966', title), cluster, tale]);
  // Over 100,000 bytes of filler separate the cluster from the tags, so a search that stops soon
  // after the cluster would miss them.
  const live = Buffer.concat([
    element('1a45dfa3'),
    open,
    cluster,
    Buffer.alloc(100_001, 0x80),
    Buffer.from([0x80]),
    tale,
  ]);

  const numbers = (...all: number[]) => {
    const data = Buffer.alloc(4 * all.length);
    for (const [i, one] of all.entries()) data.writeUInt32BE(one, 4 * i);
    return data;
  };
  const box = (kind: string, ...parts: Buffer[]) => {
    const inside = Buffer.concat(parts);
    return Buffer.concat([numbers(inside.length + 8), Buffer.from(kind), inside]);
  };
  const head = box('ftyp', Buffer.from('isom'));
  // Pictures and texts alternate within one mdat box. Only the tables of the tracks tell which
  // bytes are text.
  const told = Buffer.concat([pictures, Buffer.from(HOME), pictures, Buffer.from(HOME)]);
  // The tables describe one sample per chunk. Chunk positions count from the start of the file, so
  // the 12 bytes of head and the 8 of the mdat header are added: place 0 becomes 20.
  const track = (kind: string, length: number, ...places: number[]) => {
    const lists = [
      box('stco', numbers(0, places.length, ...places.map(at => head.length + 8 + at))),
      box('stsc', numbers(0, 1, 1, 1, 1)),
      box('stsz', numbers(0, 0, places.length, ...places.map(() => length))),
    ];
    return box('trak', box('mdia', box('hdlr', numbers(0, 0), Buffer.from(kind)), box('minf', box('stbl', ...lists))));
  };
  // The second picture starts at 270 + 12 = 282, so the texts lie at 270 and 552.
  const beside = pictures.length + HOME.length;
  const moov = box(
    'moov',
    track('vide', pictures.length, 0, beside),
    track('text', HOME.length, pictures.length, beside + pictures.length),
  );
  const mp4 = Buffer.concat([head, box('mdat', told), moov]);

  // The same film with a different first box, so that it can't be recognised by ftyp.
  const older = Buffer.from(mp4);
  older.write('wide', 4);

  for (const before of [webm, live, mp4, older]) {
    // The name has no extension, so the format must be found from the contents.
    const file = join(folder, 'flight');
    await writeFile(file, before);
    await cleanStoredMetadata(file, createPromptNoteEncryption(Buffer.alloc(32)));
    const after = await readFile(file);
    expect(after.toString('latin1')).not.toContain(HOME);
    // The first and the last pictures are checked, because the text erased in the MP4 files lies
    // between and after them.
    expect([after.length, after.indexOf(pictures), after.lastIndexOf(pictures)]).toEqual([
      before.length,
      before.indexOf(pictures),
      before.lastIndexOf(pictures),
    ]);
  }
});
