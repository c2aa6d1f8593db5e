/*
 * Asks a running test server for images as a client would, and checks the frames of the answer,
 * the stored records, the pixels of the files and the balance. The tests up to the last share one
 * member, ada, so her gallery, credit and notices carry over from one to the next. Some
 * expectations lean on that order: a new test placed between them can upset a total, a filter or
 * an empty list of notices.
 */
import sharp from 'sharp';
import type { GenerationModel, MediaRecord } from '@/types/media';
import { openTestServer, type TestUser } from '../testing';

const server = openTestServer();
let ada: TestUser;
beforeAll(async () => {
  ada = await server.member('ada');
});

interface Frame {
  type?: string;
  mediaId: string;
  url: string;
  error?: boolean;
  message?: string;
  data?: object;
}

const data = async (path: string, body?: object) => (await server.call(path, { token: ada.token, body })).body.data;
const modelFor = async (action: string): Promise<string> =>
  (await data(`image-generation/models?actions=${action}`))[0]._id;
/**
 * Both numbers are read together, so that a test sees a price taken as well as a hold that was
 * left behind.
 */
const credit = async () => {
  const { freeBalance, reservedFreeBalance = 0 } = await data('auth/profile');
  return [freeBalance, reservedFreeBalance];
};
/**
 * Reads the answer to its end before it picks out the data lines that hold a JSON object. A
 * connection that breaks midway therefore rejects here, which the test of a disconnected client
 * needs.
 */
async function frames(path: string, body: object): Promise<Frame[]> {
  const answer = await server.send(`image-generation/${path}`, { token: ada.token, body });
  return [...(await answer.text()).matchAll(/^data: (\{.+\})$/gm)].map(([, json]) => JSON.parse(json!));
}
/**
 * A url from a record is absolute, so its path alone goes to the test server.
 */
const pixels = async (url: string) =>
  sharp(Buffer.from(await (await server.send(new URL(url).pathname)).arrayBuffer()));

test('draws an image, edits it and removes its background, and charges for each step', async () => {
  const [before = 0] = await credit();
  const prompt = 'a girl with red hair in a forest';
  const size = { width: 448, height: 576, compositionType: 'foreground' };
  const told = await frames('generate', { _imageGenModelId: await modelFor('generate'), prompt, ...size });
  // One progress frame comes before the drawing starts, the other with the draft.
  expect(told.map(({ type }) => type)).toEqual(['start', 'progress', 'progress', 'complete']);
  const { mediaId, url } = told.at(-1)!;
  expect(await (await pixels(url)).metadata()).toMatchObject({ format: 'webp', width: 448, height: 576 });
  const { media }: { media: MediaRecord } = await data(`media/${mediaId}`);
  // 448 and 576 share the divisor 64, which gives 7:9.
  expect(media).toMatchObject({ url, streaming: false, imagePrompt: prompt, aspectRatio: '7:9' });

  const edit = {
    _imageGenModelId: await modelFor('edit'),
    _referenceMediaIds: [mediaId],
    prompt: 'blue hair',
    ...size,
  };
  const edited = (await frames('edit', edit)).at(-1)!;
  expect(edited).toMatchObject({ type: 'complete' });
  const removal = { _imageGenModelId: await modelFor('remove-background'), mediaId: edited.mediaId };
  const free = (await frames('remove-background', removal)).at(-1)!;
  // One channel as raw data is one byte for each pixel, row by row: in an image 448 wide, 0 and
  // 447 are its two upper corners.
  const alpha = await (await pixels(free.url)).extractChannel('alpha').raw().toBuffer();
  // The share of nearly opaque pixels. Between 20 and 80 percent means that a subject was kept and
  // its surroundings were cleared; an empty or an untouched image would fail.
  const seen = alpha.filter(value => value > 200).length / alpha.length;
  expect([alpha[0], alpha[447], seen > 0.2 && seen < 0.8]).toEqual([0, 0, true]);

  // The image, its edit and the removal cost 0.024, 0.03 and 0.0048. The final 0 shows that no
  // hold on the balance outlives the work.
  expect(await credit()).toEqual([expect.closeTo(before - 0.024 - 0.03 - 0.0048, 6), 0]);
  // Each step leaves a record of its own, and the count includes whatever ada had before, so this
  // has to stay her first test that makes media.
  expect((await data('media')).pagination.totalCount).toBe(3);
});

test('adds to an image’s description what could not be drawn', async () => {
  const body = {
    _imageGenModelId: await modelFor('generate'),
    prompt: 'a cat sleeping on a sofa with a sousaphone',
    width: 448,
    height: 448,
  };
  const { mediaId } = (await frames('generate', body)).at(-1)!;
  // The description names what was left out, while `imagePrompt` keeps the words as typed, ready
  // to be used again.
  expect((await data(`media/${mediaId}`)).media).toMatchObject({
    description: 'a cat sleeping on a sofa with a sousaphone\n\nNot in the picture: the sousaphone',
    imagePrompt: body.prompt,
  });
});

test('rejects users who can’t pay before it checks their prompt', async () => {
  const token = await server.guest();
  const models = await data('image-generation/models?actions=generate');
  const { _id: _imageGenModelId } = models.find(({ premium }: { premium?: boolean }) => premium);
  // Nonsense that the artist can't draw. The guest must hear about the balance all the same, which
  // shows that credit is checked before the prompt is judged.
  const body = { _imageGenModelId, prompt: 'zxqv blorfing a frumious wug' };
  const asks = async (token: string) => (await server.send('image-generation/generate', { token, body })).text();
  expect(await asks(ada.token)).not.toContain('insufficientBalance');
  expect(await asks(token)).toContain('"insufficientBalance":true');
});

// Each row holds the model, the quality asked for, the quality recorded and the price. An unknown
// word falls to "low", no word gives "medium", and a model without such a choice records none and
// charges its one price.
test.each([
  ['Gouache Grand', 'splendid', 'low', 0.036],
  ['Gouache Grand', undefined, 'medium', 0.06],
  ['Inkwash', 'high', undefined, 0.024],
])(
  'charges for the quality that %s actually uses when "%s" is requested',
  async (called, asked, quality, totalCost) => {
    const models: GenerationModel[] = await data('image-generation/models?actions=generate');
    const _imageGenModelId = models.find(({ name }) => name === called)!._id;
    const body = { _imageGenModelId, prompt: 'a lighthouse', width: 128, height: 128, quality: asked };
    const { mediaId } = (await frames('generate', body)).at(-1)!;
    const { imageGenUsageSnapshot } = (await data(`media/${mediaId}`)).media;
    expect([imageGenUsageSnapshot.quality, imageGenUsageSnapshot.totalCost]).toEqual([quality, totalCost]);
  },
);

test('stores the requested aspect ratio if it fits the image’s size, and filters by it', async () => {
  const body = { _imageGenModelId: await modelFor('generate'), prompt: 'a lighthouse', width: 448, height: 256 };
  const { mediaId } = (await frames('generate', { ...body, aspectRatio: '16:9' })).at(-1)!;
  // 448 by 256 is 1.75 and 16:9 is about 1.78, less than 5 percent apart, so the requested words
  // are kept.
  expect((await data(`media/${mediaId}`)).media.aspectRatio).toBe('16:9');
  // Expects exactly one match, so no earlier test may leave ada another 16:9 image.
  expect((await data('media?aspectRatio=16:9')).media).toMatchObject([{ _id: mediaId }]);
  const { mediaId: other } = (await frames('generate', { ...body, aspectRatio: '1:1' })).at(-1)!;
  // 1:1 is far from 1.75, so the ratio is worked out from the size instead.
  expect((await data(`media/${other}`)).media.aspectRatio).toBe('7:4');
});

test('notifies a user about a finished image only if the client has disconnected', async () => {
  const notices = async () => (await data('notifications')).notifications;
  const body = { _imageGenModelId: await modelFor('generate'), prompt: 'a lighthouse', width: 448, height: 448 };
  await frames('generate', body);
  expect(await notices()).toEqual([]);
  // Breaks the connection of the next generation early, while the server goes on with the work.
  await server.call('/control/faults', { body: { path: 'image-generation/generate', cutAfter: 1 } });
  await expect(frames('generate', body)).rejects.toThrow();
  // The image is finished after the client has lost the answer, so there is nothing to await and
  // the notices are polled.
  while (!(await notices()).length) await new Promise(resolve => setTimeout(resolve, 50));
  const { _id, url } = (await data('media')).media[0];
  expect(await notices()).toMatchObject([
    { title: 'Your image is ready', richContent: { image: url }, data: { link: expect.stringContaining(_id) } },
  ]);
});

test('rejects images that it can’t or may not draw, and charges nothing', async () => {
  const before = await credit();
  const _imageGenModelId = await modelFor('generate');
  for (const [asked, message] of [
    [{ prompt: '  ' }, 'Please describe the image.'],
    [{ prompt: 'a naked man' }, 'Images like this are not allowed. Please change the description.'],
    [{ prompt: 'a sousaphone' }, "I can't draw a sousaphone yet. Try a person, a place or a creature."],
    [{ prompt: 'a cat', width: 9000 }, 'Each side can be at most 2048 pixels long.'],
    [{ prompt: 'a cat', height: 1 }, 'Each side must be at least 64 pixels long.'],
  ] as const) {
    // The error has to be the sole frame: a "start" before it would mean that work had begun on a
    // refused image.
    expect(await frames('generate', { _imageGenModelId, ...asked })).toMatchObject([{ error: true, message }]);
  }
  const [refused] = await frames('generate', { _imageGenModelId, prompt: 'a lighthouse keeper with a sousaphone' });
  // When part of a wish can be drawn, the refusal carries that part as an offer.
  expect(refused).toMatchObject({ data: { isWish: true, offer: 'a lighthouse keeper' } });
  const removing = { _imageGenModelId: await modelFor('remove-background'), mediaId: 'none' };
  expect((await server.call('image-generation/remove-background', { token: ada.token, body: removing })).status).toBe(
    404,
  );
  expect(await credit()).toEqual(before);
  const guest = await server.guest();
  const { data: profile } = (await server.call('auth/profile', { token: guest })).body;
  expect(profile.freeBalance).toBeGreaterThanOrEqual(0);
});

it('limits how often a user can have an image prompt improved', async () => {
  const { token } = await server.member('hasty');
  const ask = async (n: number) =>
    (await server.call('tools/image/enhance-prompt', { token, body: { prompt: `a boat ${n}` } })).status;
  // All twelve are sent at once, so the limit has to count a request when it arrives and not when
  // it is answered.
  const statuses = await Promise.all(Array.from({ length: 12 }, (_, n) => ask(n)));
  expect(statuses.filter(status => status === 200)).toHaveLength(10);
  expect(statuses).toContain(429);
}, 60_000);
