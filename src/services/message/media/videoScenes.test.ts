/*
 * Checks video scene polling and the recovery after a lost response, using a mocked api and fake
 * timers. The chat is reduced to one choice with one scene, and updateChoice applies the change
 * functions to it, so shown() is what the screen would show.
 */
import { api } from '@/helpers/net/api';
import { showRequestError } from '@/services/requestErrors';
import type { MessageChoice, VideoScene } from '@/types/message';
import { pollVideoScene, regenerateBeat } from './videoScenes';

jest.mock('@/helpers/net/api', () => ({ api: { get: jest.fn(), post: jest.fn(), put: jest.fn() } }));
jest.mock('@/services/requestErrors', () => ({ showRequestError: jest.fn() }));

const [get, post] = [jest.mocked(api.get), jest.mocked(api.post)];
/**
 * clip becomes the beat's _mediaId, by which the code tells a new video from the old one.
 */
const videoed = (clip: string, status = 'completed'): VideoScene => ({
  _id: 's1',
  status,
  beats: [{ beatNumber: 1, status: status === 'generating' ? 'queued' : 'completed', _mediaId: clip }],
});

function setUp(scene: VideoScene) {
  let choice = { _id: 'c1', videoScenes: [scene] } as MessageChoice;
  const updateChoice = (_: string, __: string, change: unknown) => {
    choice = { ...choice, ...(change as (one: MessageChoice) => Partial<MessageChoice>)(choice) };
  };
  const place = { chat: { chatId: 'chat', updateChoice }, messageId: 'm1', choiceId: 'c1' } as never;
  return { place, shown: () => choice.videoScenes![0]! };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.resetAllMocks();
});
afterEach(() => jest.useRealTimers());

it('polls a video scene until it is finished, also after a failed request', async () => {
  const { place, shown } = setUp(videoed('', 'generating'));
  get.mockRejectedValueOnce(new Error('Offline')).mockResolvedValue({ data: videoed('clip') } as never);
  pollVideoScene(place, 's1');
  // The first poll runs at 5 seconds and fails. The second, 5 seconds later, brings the finished
  // scene, so there is no third.
  await jest.advanceTimersByTimeAsync(5000);
  expect(shown().status).toBe('generating');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(shown().status).toBe('completed');
  expect(get).toHaveBeenCalledTimes(2);
});

// The last column is the expected number of error messages. Only a finished scene that still has
// the old clip shows that nothing came of the request.
it.each([
  ['is being processed', videoed('old', 'generating'), 0],
  ['has already been completed', videoed('new'), 0],
  ['never reached the server', videoed('old'), 1],
])('checks the scene before showing an error if the response was lost: the request %s', async (_, there, told) => {
  const scene = videoed('old');
  const { place, shown } = setUp(scene);
  post.mockRejectedValue(new Error('Network Error'));
  get.mockResolvedValue({ data: there } as never);
  const first = regenerateBeat(place, scene, scene.beats![0]!);
  // The beat is marked before the response, as no timer or promise has run yet.
  expect(shown().beats![0]!.status).toBe('queued');
  // The second call finds the same beat in progress and returns without a request.
  await Promise.all([first, regenerateBeat(place, scene, scene.beats![0]!)]);
  expect(post).toHaveBeenCalledTimes(1);
  expect(shown()).toMatchObject({ status: there.status, beats: there.beats });
  expect(showRequestError).toHaveBeenCalledTimes(told);
});
