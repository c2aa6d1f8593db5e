/*
 * Sends texts that are hard to analyse to two routes and checks that the server process itself
 * spends little CPU time on them. Each route first gets a short text, then the difficult one,
 * whose time is measured.
 */
import { measureCpuMs } from '../../scripts/cpuTime';
import { videoModels } from '../seed';
import { openTestServer } from '../testing';

const server = openTestServer();

/**
 * Repeats the words and cuts at exactly `max`: 18 characters are repeated 550 times to make 9900.
 */
const long = (words: string, max: number) => words.repeat(Math.ceil(max / words.length)).slice(0, max);
const video = { _videoGenModelId: videoModels[0]!._id, mode: 'custom', aspectRatio: '3:4', resolution: '480p' };

it.each<[string, (text: string) => object, string, string]>([
  ['video-generation/generate', prompt => ({ ...video, prompt }), 'A robot yodels.', long('No! a cat, a dog, ', 9900)],
  ['lyrics/edit', lyrics => ({ lyrics }), 'The sea is wide.', long('ﷺ', 5000)],
])('doesn’t block the server while it analyses a difficult text for %s', async (path, bodyFor, short, nasty) => {
  const { token } = await server.member(path.split('/')[0]!.slice(0, 6));
  const read = (text: string) => server.call(path, { token, body: bodyFor(text) });
  // Whatever the first request has to load or start is left out of the measurement.
  await read(short);
  let answer = { status: 0, body: { data: { mediaId: '' } } };
  const tookMs = await measureCpuMs(async () => {
    answer = await read(nasty);
  });
  // The text is analysed in other processes, whose time is not measured.
  expect(tookMs).toBeLessThan(500);
  const { status, body } = answer;
  // Texts without usable content may be rejected, which must be quick too.
  expect([200, 422]).toContain(status);
  // An answer without a media id leaves nothing to wait for.
  const isMade = async () =>
    !body.data.mediaId || !(await server.call(`media/${body.data.mediaId}`, { token })).body.data.media.streaming;
  // Waits for the video to be finished, so that its work doesn't run on after the test.
  while (!(await isMade())) await new Promise(resolve => setTimeout(resolve, 100));
});
