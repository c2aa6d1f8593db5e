import { performance } from 'node:perf_hooks';
import { videoModels } from '../seed';
import { openTestServer } from '../testing';

const server = openTestServer();

const long = (words: string, max: number) => words.repeat(Math.ceil(max / words.length)).slice(0, max);
const video = { _videoGenModelId: videoModels[0]!._id, mode: 'custom', aspectRatio: '3:4', resolution: '480p' };

it.each<[string, (text: string) => object, string, string]>([
  ['video-generation/generate', prompt => ({ ...video, prompt }), 'A robot yodels.', long('No! a cat, a dog, ', 9900)],
  ['lyrics/edit', lyrics => ({ lyrics }), 'The sea is wide.', long('ﷺ', 5000)],
])('doesn’t block the server while it analyses a difficult text for %s', async (path, bodyFor, short, nasty) => {
  const { token } = await server.member(path.split('/')[0]!.slice(0, 6));
  const read = (text: string) => server.call(path, { token, body: bodyFor(text) });
  await read(short);
  const before = performance.eventLoopUtilization();
  const { status, body } = await read(nasty);
  // In milliseconds. Other processes analyse the text meanwhile.
  expect(performance.eventLoopUtilization(before).active).toBeLessThan(500);
  // Texts without usable content may be rejected, which must be quick too.
  expect([200, 422]).toContain(status);
  const isMade = async () =>
    !body.data.mediaId || !(await server.call(`media/${body.data.mediaId}`, { token })).body.data.media.streaming;
  while (!(await isMade())) await new Promise(resolve => setTimeout(resolve, 100));
});
