/*
 * Orders videos through the API of a test server and checks the results by their pictures. The
 * helpers upload drawn images, wait for a job to end, download the files and measure how much two
 * pictures differ. One member makes the requests, so the tests share a balance and a gallery. That
 * is why they compare the credit before and after an order and expect no fixed amounts.
 */
import sharp from 'sharp';
import { videoPriceInCredits } from '@/helpers/media/videoRules';
import type { MediaRecord } from '@/types/media';
import { extractVideoFrames } from '../../models/video/testFrames';
import { createSampleId } from '../../world/ids';
import { speechModels, videoModels } from '../seed';
import { openTestServer, type TestUser } from '../testing';

const server = openTestServer();
let ada: TestUser;
beforeAll(async () => {
  ada = await server.member('ada');
});

/**
 * The order of the seeded models matters: the loop test needs a first model that can create loops,
 * and the table of invalid requests needs a second one that can't.
 */
const [flicker, matinee] = videoModels as [(typeof videoModels)[0], (typeof videoModels)[0]];
const call = (path: string, body?: object) => server.call(path, { token: ada.token, body });
const data = async (path: string) => (await call(path)).body.data;
const credit = async () => (await data('auth/profile')).availableFreeBalance;

/**
 * Asks for the media every 100 ms until it is no longer streaming. The loop has no limit of its
 * own, and a failed job is returned like a finished one, so callers have to check the status or
 * the content.
 */
async function ended(mediaId: string): Promise<MediaRecord> {
  for (;;) {
    const { media } = await data(`media/${mediaId}`);
    if (!media.streaming) return media;
    await new Promise(resolve => setTimeout(resolve, 100));
  }
}
/**
 * Only the path of the URL is used, so the file comes from the test server whatever host the URL
 * names.
 */
const bytes = async (url: string) => Buffer.from(await (await server.send(new URL(url).pathname)).arrayBuffer());
/**
 * Returns the mean difference per colour value: 0 for equal pictures, 255 for black against white.
 * Both pictures are stretched to 24 × 32 without alpha, because the values are compared index by
 * index and would otherwise belong to different pixels or channels.
 */
async function distance(a: Buffer, b: Buffer) {
  const [one, other] = await Promise.all(
    [a, b].map(picture =>
      sharp(picture, { failOn: 'none' }).resize(24, 32, { fit: 'fill' }).removeAlpha().raw().toBuffer(),
    ),
  );
  return one!.reduce((sum, value, i) => sum + Math.abs(value - other![i]!), 0) / one!.length;
}

/**
 * Goes through the same three steps as a real upload: get a signed URL, put the file there, then
 * register the temporary path as media. The size of 480 × 640 matches the 3:4 ratio of the
 * requests below, so the first and last frames can be compared with the image directly.
 */
async function picture(colours: [string, string]): Promise<string> {
  const { _id: _userId } = await data('auth/profile');
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="640"><rect width="480" height="640" fill="${colours[0]}"/><circle cx="150" cy="200" r="120" fill="${colours[1]}"/></svg>`;
  const { body } = await call('upload/signed-url', { fileName: 'a.png', fileType: 'image/png', uploadType: 'gallery' });
  await fetch(body.data.signedUrl, {
    method: 'PUT',
    body: new Uint8Array(await sharp(Buffer.from(svg)).png().toBuffer()),
  });
  const mediaItems = [{ tempPath: body.data.tempPath, type: 'image', description: `${_userId}` }];
  return (await call('media', { mediaItems })).body.data.media[0].url;
}

const base = { _videoGenModelId: flicker._id, prompt: 'Snow begins to fall.', aspectRatio: '3:4', resolution: '480p' };

test('a video leads from the first image to the last one, for the quoted price', async () => {
  const [first, last] = [await picture(['#203060', '#f0d080']), await picture(['#904020', '#208050'])];
  const before = await credit();
  const order = { mode: 'custom', imageRole: 'first_and_last', duration: 3, firstFrameImageUrl: first };
  const { mediaId } = (await call('video-generation/generate', { ...base, ...order, lastFrameImageUrl: last })).body
    .data;
  const video = await ended(mediaId);
  expect(video).toMatchObject({ type: 'video', status: 'completed', duration: 3, aspectRatio: '3:4' });
  const frames = extractVideoFrames(await bytes(video.url!));
  // Three seconds make 36 frames, so the videos have 12 frames per second. The 60 frames expected
  // for five seconds further down follow from the same rate.
  expect(frames).toHaveLength(36);
  expect(await distance(frames[0]!, await bytes(first))).toBeLessThan(6);
  expect(await distance(frames.at(-1)!, await bytes(last))).toBeLessThan(6);
  // The two ends must also differ clearly from each other. Otherwise a still picture between two
  // similar images could pass the checks above.
  expect(await distance(frames[0]!, frames.at(-1)!)).toBeGreaterThan(30);

  const price = videoPriceInCredits(flicker, {
    kind: 'custom',
    isReference: false,
    duration: 3,
    ratio: '3:4',
    resolution: '480p',
    inputSeconds: null,
  });
  // The price is in hundredths of the unit that the balance is shown in, so a price of 250 lowers
  // the balance by 2.5. The comparison allows for rounding in floating-point numbers.
  expect(await credit()).toBeCloseTo(before - price / 100, 6);
  expect((await data('notifications')).notifications[0]).toMatchObject({ category: 'video-generation' });

  const input = await data(`media/${mediaId}/video-generation-input`);
  expect(input).toMatchObject({ version: 1, imageRole: 'first_and_last', duration: 3, firstFrame: { url: first } });
});

test('a looping video ends without a jump, and has a small version for cards', async () => {
  const first = await picture(['#203060', '#f0d080']);
  const { mediaId } = (await call('video-generation/generate', { ...base, mode: 'loop', firstFrameImageUrl: first }))
    .body.data;
  const video = await ended(mediaId);
  expect(video).toMatchObject({ isLoop: true, duration: 5, videoCoverUrl: video.url });
  const [whole, small] = [await bytes(video.url!), await bytes(video.videoCoverThumbnailUrl!)];
  const frames = extractVideoFrames(whole);
  // The remainder makes the last frame's neighbour the first one: with 60 frames, frame 59 is
  // compared with frame 0. The last step is therefore the jump that a viewer would see when the
  // loop starts again.
  const steps = await Promise.all(frames.map((frame, i) => distance(frame, frames[(i + 1) % frames.length]!)));
  // The seam may be a little larger than the largest step within the video. If that step is 2, the
  // seam has to stay below 3.5.
  expect(steps.at(-1)!).toBeLessThan(Math.max(...steps.slice(0, -1)) * 1.5 + 0.5);
  expect(extractVideoFrames(small)).toHaveLength(frames.length);
});

test('a video made from text alone has the requested length and sound', async () => {
  const told = {
    ...base,
    prompt: 'A girl with red hair runs through a garden, low angle. She says “Come home.”',
    mode: 'custom',
  };
  const video = async (request: object) => {
    const { body } = await call('video-generation/generate', { ...told, duration: 5, ...request });
    const { url, description, missing } = await ended(body.data.mediaId);
    // The description keeps the whole prompt, while the part that the video doesn't show is listed
    // as missing.
    expect([description, missing]).toEqual([told.prompt, ['low angle']]);
    return bytes(url!);
  };
  const [loud, silent] = await Promise.all([video({ generateAudio: true }), video({ generateAudio: false })]);
  // A_OPUS is the codec name that WebM and Matroska files store as plain text for an Opus track,
  // so finding it in the bytes shows that there is sound without decoding the file.
  expect([loud, silent].map(clip => clip.includes('A_OPUS'))).toEqual([true, false]);
  const frames = extractVideoFrames(silent);
  expect(frames).toHaveLength(60);
  expect(await distance(frames[0]!, frames.at(-1)!)).toBeGreaterThan(5);
});

test('a video can use the user’s generated speech, but not an image, as its audio', async () => {
  const [{ _id: _ttsModelId }] = speechModels as [(typeof speechModels)[0]];
  const speech = {
    _ttsModelId,
    _ttsVoiceId: createSampleId('voice', 'hearthside'),
    script: 'Nobody saw the harbour so quiet.',
  };
  // Reading the response to its end makes sure that the speech is finished before the list of
  // generations is requested.
  await (await server.send('audio-generations/generate/voice', { token: ada.token, body: speech })).text();
  const [{ media }] = (await data('audio-generations/my')).generations;
  const order = { ...base, mode: 'custom', imageRole: 'reference', duration: 3 };
  const wish = { ...order, referenceImageUrls: [await picture(['#203060', '#f0d080'])] };
  const video = async (referenceAudioIds: string[]) =>
    (await call('video-generation/generate', { ...wish, referenceAudioIds })).body;
  const { mediaId } = (await video([media._id])).data;
  expect(await ended(mediaId)).toMatchObject({ status: 'completed', duration: 3 });
  const input = await data(`media/${mediaId}/video-generation-input`);
  expect(input.referenceAudios).toMatchObject([{ mediaId: media._id, duration: media.duration }]);
  // The id of an image is sent where audio is expected. The message has to mention audio, so that
  // a rejection for some other reason doesn't count.
  expect((await video([(await data('media?type=image')).media[0]._id])).message).toMatch('audio');
});

// Each row overrides fields of a request that is valid without it, so the rejection comes from the
// change in that row.
test.each<[string, object]>([
  ['no image for the first frame', { imageRole: 'first_frame' }],
  ['an image that doesn’t exist', { imageRole: 'first_frame', firstFrameImageUrl: 'media://uploads/gallery/none.png' }],
  ['an image from another website', { imageRole: 'first_frame', firstFrameImageUrl: 'http://example.com/a.png' }],
  [
    'a video file in place of an image',
    { imageRole: 'first_frame', firstFrameImageUrl: 'media://films/old-iron-intro.mp4' },
  ],
  ['a duration that is too long', { duration: 60 }],
  ['an unknown resolution', { resolution: '9000p' }],
  ['an unsupported aspect ratio', { aspectRatio: '7:1' }],
  ['a loop from a model that can’t create loops', { mode: 'loop', _videoGenModelId: matinee._id, resolution: '768p' }],
  ['a prompt with forbidden content', { prompt: 'naked people' }],
  ['a prompt that the model can’t draw', { prompt: 'An eye in which a galaxy spins' }],
  ['reference mode without any references', { imageRole: 'reference' }],
])('an invalid video request is rejected without charging the user: %s', async (_what, request) => {
  // The number of videos is compared as well as the credit, because a rejected request must not
  // leave a record in the gallery either.
  const [before, videos] = [await credit(), (await data('media?type=video')).pagination.totalCount];
  const { status, body } = await call('video-generation/generate', {
    ...base,
    mode: 'custom',
    duration: 5,
    ...request,
  });
  expect([status >= 400 && status < 500, typeof body.message]).toEqual([true, 'string']);
  expect([await credit(), (await data('media?type=video')).pagination.totalCount]).toEqual([before, videos]);
});
