/*
 * Runs the picture and speech models against a local HTTP server and checks both the results and
 * the requests that arrive there. `start` opens a server, builds the two models on its address and
 * registers its shutdown. A test passes a `respond` function to override chosen replies, then
 * inspects `asked` for the requests and `log` for the lines written. Two further tests call the
 * text splitter and the address check directly, without a server.
 */
import sharp from 'sharp';
import { isPublicIpAddress } from './address';
import { createRemoteImageModel } from './pictures';
import { startTestMediaModels } from './testMedia';
import { createRemoteSpeechModel, splitTextForSpeech } from './voices';

type Respond = NonNullable<Parameters<typeof startTestMediaModels>[0]>;
const key = 'secret-key-of-somebody';
const open: (() => Promise<void>)[] = [];
const log: string[] = [];
// `splice(0)` hands over the closers and empties the list at once, so a server isn't closed a
// second time after the next test. The log is emptied in place because the writers hold this same
// array.
afterEach(async () => {
  for (const close of open.splice(0)) await close();
  log.length = 0;
});

/**
 * New models for every call matter, because a picture model remembers rejected fields and sizes,
 * and one test's refusals would change the requests of the next.
 */
async function start(respond?: Respond) {
  const media = await startTestMediaModels(respond);
  open.push(media.close);
  // The slash at the end is deliberate: the expected path `/v1/images/generations` appears only if
  // the model strips it.
  const settings = { url: `${media.url}/`, model: 'm', key };
  const print = (line: string) => void log.push(line);
  return {
    ...media,
    painter: createRemoteImageModel(settings, print),
    reader: createRemoteSpeechModel(settings, print),
  };
}
const wish = { prompt: 'A red field', width: 90, height: 160 };
/**
 * Reads format and size from the encoded bytes, so it shows what was really produced and not what
 * was requested.
 */
const sizeOf = async (picture: Buffer | null) => {
  const { width, height, format } = await sharp(picture!).metadata();
  return `${format} ${width}x${height}`;
};

test('a repeated image request uses only supported settings, and the image has the requested size', async () => {
  const { painter, asked } = await start(({ fields: { response_format, size } }) => {
    if (response_format) return { status: 400, body: { error: 'Unknown parameter: response_format' } };
    if (size === '90x160') return { status: 400, body: { error: `Invalid size ${size}` } };
  });
  // This takes three requests: the first loses `response_format`, the second has 90x160 refused,
  // and the third succeeds with 1024x1792, the common size with the closest ratio. The result is
  // then scaled back to 90x160.
  expect(await sizeOf(await painter.draw(wish))).toBe('webp 90x160');
  // The server keeps pushing to this array, so it must be emptied and not replaced. What follows
  // is then the second drawing alone, which has to succeed at the first attempt.
  asked.length = 0;
  await painter.draw(wish);
  expect(asked).toEqual([
    {
      path: '/v1/images/generations',
      key: `Bearer ${key}`,
      fields: { model: 'm', prompt: 'A red field', n: 1, size: '1024x1792' },
    },
  ]);
});

test.each<[string, Awaited<ReturnType<Respond>>, number, string]>([
  [
    'a prompt that moderation rejects',
    { status: 400, body: { error: { code: 'moderation_blocked' } } },
    422,
    'not allowed',
  ],
  ['a response without an image', { body: { data: [] } }, 422, 'not allowed'],
  ['a server error of the model', { status: 500, body: `Key ${key} is over its limit` }, 502, 'has failed'],
  ['data that isn’t an image', { body: { data: [{ b64_json: 'AAAA' }] } }, 502, 'no image'],
  ['a response that is too large for an image', { body: Buffer.alloc(32 * 1024 * 1024) }, 502, 'stopped early'],
  [
    'an image address in the local network',
    { body: { data: [{ url: 'http://10.0.0.1/x.png' }] } },
    502,
    'can’t be loaded',
  ],
  ['an image address on localhost', { body: { data: [{ url: 'https://localhost/x.png' }] } }, 502, 'can’t be loaded'],
])(
  '%s causes our own error message, without a retry or the API key in the log',
  async (_what, reply, status, message) => {
    // The same reply answers every request, so a retry would show up as a second entry in `asked`.
    // The moderation case has status 400, which would lead to a retry if the refusal pattern
    // weren't tested first.
    const { painter, asked } = await start(() => reply);
    await expect(painter.draw(wish)).rejects.toMatchObject({ status, message: expect.stringContaining(message) });
    expect(asked).toHaveLength(1);
    expect(log.join()).not.toContain(key);
  },
);

test('an image that the model returns as a URL is downloaded without the API key', async () => {
  // `media` can be used inside its own initializer because the function runs when a request
  // arrives, after the assignment.
  const media = await start(({ path }) =>
    path === '/v1/images/generations' ? { body: { data: [{ url: `${media.origin}/picture.png` }] } } : undefined,
  );
  expect(await sizeOf(await media.painter.draw(wish))).toBe('webp 90x160');
  expect(media.asked.at(-1)).toMatchObject({ path: '/picture.png', key: undefined });
});

test('source images are sent to the model for editing, but not again if it does not support this', async () => {
  const file = `${__dirname}/../../world/media/covers/tideglass-small.webp`;
  const able = await start();
  expect(await sizeOf(await able.painter.edit(wish, [file, file]))).toBe('webp 90x160');
  // Form values arrive as lists, and files as their type. The WebP sources show up as PNG because
  // `edit` converts them before sending.
  expect(able.asked[0]!.fields).toMatchObject({ prompt: ['A red field'], 'image[]': ['image/png', 'image/png'] });
  const unable = await start(() => ({ status: 404 }));
  // The two calls run one after the other, which the test needs: the 404 of the first sets
  // `canEdit` to false, and the second returns null before it sends anything.
  expect([await unable.painter.edit(wish, [file]), await unable.painter.edit(wish, [file])]).toEqual([null, null]);
  expect(unable.asked).toHaveLength(1);
});

test('speech is read in parts by the same voice, even if the WAV header has no length', async () => {
  const { reader, asked } = await start(({ path }) =>
    path === '/v1/audio/voices' ? { body: { voices: [{ id: 'ada' }, { id: 'bo' }] } } : undefined,
  );
  const [sound] = await reader.speak('ランプは嘘をついている。', 'somebody', 1);
  // The server's sound has 4800 stereo frames at 48 kHz, a tenth of a second. 1600 samples for the
  // same time mean 16 kHz and one channel.
  expect(sound).toHaveLength(1600);
  // The tone peaks near 12,000, so a value above 8000 shows that the samples were decoded at
  // roughly their full level.
  expect(Math.max(...sound!)).toBeGreaterThan(8000);
  expect(await reader.speak(`${'Word. '.repeat(1000)}`, 'somebody', 1)).toHaveLength(2);
  const voices = asked.filter(({ path }) => path.endsWith('speech')).map(({ fields }) => fields.voice);
  expect(new Set(voices).size).toBe(1);
});

test('a text is split for speech between words, without losing any', () => {
  const text = 'One two three. Four five six, seven eight nine ten eleven.';
  const parts = splitTextForSpeech(text, 20);
  // Joining with single spaces must give back the exact text, which fails if a word is lost,
  // repeated or cut in two.
  expect([parts.join(' '), Math.max(...parts.map(part => part.length)) <= 20]).toEqual([text, true]);
});

test.each([
  ['93.184.216.34', true],
  ['2606:2800:220:1::1', true],
  ['127.0.0.1', false],
  ['192.168.1.1', false],
  ['100.64.0.1', false],
  ['::1', false],
  ['::ffff:10.0.0.1', false],
  ['fd00::1', false],
  ['fe80::1', false],
  ['example', false],
])('the address %s is public: %s', (address, expected) => expect(isPublicIpAddress(address)).toBe(expected));
