/*
 * Uploads generated files over HTTP as a client would, then reads them back to see whether they
 * were kept, reduced, emptied or refused. The helpers build small files whose headers or scans
 * demand far more than their bytes suggest. One function does the whole exchange: it asks for a
 * signed address, puts the data there and measures what the address returns without its query. The
 * tests share one server, so each uses its own member.
 */
import { randomBytes } from 'node:crypto';
import { crc32 } from 'node:zlib';
import sharp from 'sharp';
import { openTestServer } from '../testing';

const server = openTestServer();

/**
 * The limit is off because the square of 17,000 pixels has 289 million, more than sharp accepts by
 * default.
 */
const plain = (width: number, height = width) =>
  sharp({ create: { width, height, channels: 3, background: '#28c' }, limitInputPixels: false });
const moving = async (side: number) => {
  const frames = await Promise.all([plain(side), plain(side).negate()].map(frame => frame.png().toBuffer()));
  return sharp(frames, { join: { animated: true } })
    .gif()
    .toBuffer();
};

const u16 = (...all: number[]) => Buffer.concat(all.map(one => Buffer.from([one >> 8, one & 255])));
/**
 * The 32-bit length includes the 8 bytes of the header. Its upper half is fixed at 0, so the
 * content must stay below 65,528 bytes.
 */
function box(kind: string, ...parts: Buffer[]) {
  const inside = Buffer.concat(parts);
  return Buffer.concat([u16(0, inside.length + 8), Buffer.from(kind), inside]);
}
/**
 * The two places that hold a size can contradict each other: said goes into tkhd as 16.16 fixed
 * point, hence the zeros, and side into the avc1 entry.
 */
const video = (said: number, side: number) =>
  Buffer.concat([
    box('ftyp', Buffer.from('isom')),
    box('mdat', Buffer.alloc(100)),
    box(
      'moov',
      box('tkhd', Buffer.alloc(76), u16(said, 0, said, 0)),
      box('avc1', Buffer.alloc(24), u16(side, side), Buffer.alloc(50)),
    ),
  ]);
/**
 * The 0x40 bit marks a length of two bytes. That leaves 14 bits for the value, so the content must
 * stay below 16,383 bytes.
 */
function element(id: string, ...parts: Buffer[]): Buffer {
  const inside = Buffer.concat(parts);
  return Buffer.concat([
    Buffer.from(id, 'hex'),
    Buffer.from([0x40 | (inside.length >> 8), inside.length & 255]),
    inside,
  ]);
}
const webm = (side: number) => {
  const video = element('e0', element('b0', u16(side)), element('ba', u16(side)));
  const tracks = element('1654ae6b', element('ae', video));
  return Buffer.concat([
    element('1a45dfa3', Buffer.alloc(9)),
    element('18538067', element('ec', Buffer.alloc(50)), tracks),
  ]);
};

/**
 * Each repeated scan takes 14 bytes but covers the whole image, so 19,000 of them add only 266,000
 * bytes and a lot of decoding. The default side stays below 2048, so the image isn't reduced for
 * its size. Another side must be a multiple of 8 and keep half between 0 and 16,383.
 */
function createProgressiveJpeg(times: number, side = 2016) {
  const part = (mark: number, ...inside: (Buffer | number[])[]) => {
    const data = Buffer.concat(inside.map(one => Buffer.from(one)));
    return Buffer.concat([Buffer.from([0xff, mark]), u16(data.length + 2), data]);
  };
  const blocks = (side / 8) ** 2;
  const half = blocks / 2 - 16_384;
  // Two runs of empty blocks fill a scan. Each is a 1-bit code and 14 bits that are added to
  // 16,384. A side of 2016 gives 63,504 blocks and a half of 15,368, so each run covers 31,752.
  // The 3 pads the last byte with ones.
  const step = Buffer.concat([part(0xda, [1, 1, 0, 1, 63, 0]), u16(half << 1, (half << 2) | 3)]);
  return Buffer.concat([
    Buffer.from([0xff, 0xd8]),
    part(0xdb, [0], Buffer.alloc(64, 1)),
    part(0xc2, [8], u16(side, side), [1, 1, 0x11, 0]),
    part(0xc4, [0, 1], Buffer.alloc(15), [0]),
    part(0xc4, [16, 1], Buffer.alloc(15), [0xe0]),
    part(0xda, [1, 1, 0, 0, 0, 0]),
    Buffer.alloc(blocks / 8),
    ...Array<Buffer>(times).fill(step),
    Buffer.from([0xff, 0xd9]),
  ]);
}

async function send(token: string, data: Buffer, fileType = 'image/png') {
  const { signedUrl, tempPath } = (
    await server.call('upload/signed-url', { token, body: { fileType, uploadType: 'gallery' } })
  ).body.data;
  const { status } = await fetch(signedUrl, { method: 'PUT', body: new Uint8Array(data) });
  const shown = await fetch(signedUrl.split('?')[0]);
  const file = Buffer.from(await shown.arrayBuffer());
  // An emptied file is not given to sharp, which rejects empty buffers. Still images have no
  // pageHeight, so their height is used.
  const {
    width,
    height,
    pageHeight = height,
    pages,
  } = file.length
    ? await sharp(file, { animated: true })
        .metadata()
        .catch(() => ({}) as never)
    : ({} as never);
  return { status, isThere: shown.status === 200, size: [width, pageHeight], pages, tempPath, bytes: file.length };
}

it('scales down large image uploads, and rejects files that are expensive to decode', async () => {
  const { token } = await server.member('ada');
  const sent = async (data: Buffer | Promise<Buffer>, type?: string) => {
    const { status, isThere, size } = await send(token, await data, type);
    return isThere ? size : status;
  };
  expect(await sent(plain(700).png().toBuffer())).toEqual([700, 700]);
  expect(await sent(plain(7000).png().toBuffer())).toEqual([2048, 2048]);
  // 9 million pixels are scaled by 2048 / 3000 to 4096 x 1024, and orientation 6 swaps the sides.
  expect(await sent(plain(6000, 1500).withMetadata({ orientation: 6 }).jpeg().toBuffer())).toEqual([1024, 4096]);
  expect(await sent(plain(4000).webp().toBuffer(), 'audio/mpeg')).toEqual([2048, 2048]);
  const gif = await send(token, await moving(2500));
  expect([gif.size, gif.pages]).toEqual([[2048, 2048], 2]);
  expect(await sent(plain(17_000).png().toBuffer())).toBe(413);
  // This has only 65,000 pixels, but its sides differ by more than the factor 100 that is allowed.
  expect(await sent(plain(1, 65_000).png().toBuffer())).toBe(413);
  const canvas = await plain(1).gif().toBuffer();
  // The GIF header has the canvas width at offset 6 and the height at 8. One drawn pixel now
  // claims a canvas of 256 million.
  canvas.writeUInt16LE(16_000, 6);
  canvas.writeUInt16LE(16_000, 8);
  expect(await sent(canvas)).toBe(413);
  expect([await sent(createProgressiveJpeg(1)), await sent(createProgressiveJpeg(19_000))]).toEqual([
    [2016, 2016],
    413,
  ]);
  expect((await send(token, Buffer.from('BM, and how large it is'))).bytes).toBe(0);

  // The first 24 bytes look like an MP4, but no track size follows, and 2 MB exceed what is
  // accepted for an unknown format.
  const noise = Buffer.concat([video(1280, 1280).subarray(0, 24), Buffer.alloc(2e6, 'noise')]);
  const videos = [video(1280, 1280), video(16_000, 640), video(640, 16_000), webm(1280), webm(16_000), noise];
  const taken = await Promise.all(videos.map(async data => (await send(token, data, 'video/mp4')).isThere));
  expect(taken).toEqual([true, false, false, true, false, false]);
});

it('scales profile pictures down to 800 pixels, from the gallery and from new uploads', async () => {
  const { token } = await server.member('bo');
  const { tempPath } = await send(token, await plain(2000).png().toBuffer());
  const mediaItems = [{ tempPath, type: 'image' }];
  const { media } = (await server.call('media', { token, body: { mediaItems } })).body.data;
  // Both images have fewer than 2048 x 2048 pixels, so the upload leaves their size alone and the
  // reduction to 800 must come from the profile request.
  for (const cover of [media[0]._id, (await send(token, await plain(1500).png().toBuffer())).tempPath]) {
    const { body } = await server.call('auth/profile', { method: 'PUT', token, body: { cover } });
    const face = await fetch(body.data.cover.url);
    expect((await sharp(Buffer.from(await face.arrayBuffer())).metadata()).width).toBe(800);
  }
});

it('removes metadata from uploaded images, and limits the file size of profile pictures', async () => {
  const { token } = await server.member('cy');
  const ballast = randomBytes(3_000_000).toString('base64');
  const laden = await plain(64)
    .withExif({ IFD0: { ImageDescription: `veskara:${ballast}` } })
    .webp()
    .toBuffer();
  const png = await plain(64).png().toBuffer();
  const length = Buffer.alloc(4);
  length.writeUInt32BE(ballast.length);
  const chunk = Buffer.concat([length, Buffer.from(`abCd${ballast}`), Buffer.alloc(4)]);
  // The checksum of a PNG chunk covers its type and data, but not its length. It must be right, so
  // that the chunk is only unknown and not damaged.
  chunk.writeUInt32BE(crc32(chunk.subarray(4, -4)), chunk.length - 4);
  // The last 12 bytes are the closing IEND chunk, which has to stay at the end.
  const odd = Buffer.concat([png.subarray(0, -12), chunk, png.subarray(-12)]);
  for (const file of [laden, odd]) {
    const { size, bytes } = await send(token, file);
    expect([size, bytes < 10_000]).toEqual([[64, 64], true]);
  }
  // Noise hardly compresses, so twelve frames exceed the 1 MB for a profile picture although 500 x
  // 500 is below its pixel limit. Only the file size can trigger the new encoding here.
  const noise = await Promise.all(
    Array.from({ length: 12 }, () =>
      sharp(randomBytes(500 * 500 * 3), { raw: { width: 500, height: 500, channels: 3 } })
        .png()
        .toBuffer(),
    ),
  );
  const { tempPath } = await send(
    token,
    await sharp(noise, { join: { animated: true } })
      .gif()
      .toBuffer(),
  );
  const { body } = await server.call('auth/profile', { method: 'PUT', token, body: { cover: tempPath } });
  const face = Buffer.from(await (await fetch(body.data.cover.url)).arrayBuffer());
  expect((await sharp(face).metadata()).width).toBe(500);
  expect(face.length).toBeLessThan(1024 * 1024);
});
