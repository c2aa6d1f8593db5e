/*
 * Runs the draft routes against one shared test server and one member, from the quote to the
 * finished video. Drafts are written straight into the store through the control route, so no
 * draft has to be rendered first. The first test follows a successful finalization and its
 * payment, and the second goes through reasons for a refusal.
 */
import type { MediaRecord } from '@/types/media';
import { videoModels } from '../seed';
import { openTestServer, type TestUser } from '../testing';

const server = openTestServer();
let ada: TestUser;
beforeAll(async () => {
  ada = await server.member('ada');
});

const call = (path: string, body?: object) => server.call(path, { token: ada.token, body });
const data = async (path: string) => (await call(path)).body.data;
const quoteFor = async (id: string) => (await call(`video-generation/draft/${id}/finalize-quote`)).body.quote;

/**
 * The given fields are spread last, so a test can override any default, even with undefined, to
 * break a single condition of the quote.
 */
async function draft(row: Partial<MediaRecord>): Promise<string> {
  const { _id: _userId } = await data('auth/profile');
  // The model must support drafts, or else every quote would be refused with
  // draftModelUnavailable.
  const videoGenUsageSnapshot = { _videoGenModelId: videoModels.find(({ supportsDraft }) => supportsDraft)!._id };
  const video = { type: 'video', url: 'media://films/a.webm', isDraft: true, imagePrompt: 'a harbour at night' };
  const body = { collection: 'media', row: { _userId, ...video, aspectRatio: '16:9', videoGenUsageSnapshot, ...row } };
  return (await server.call('/control/records', { body })).body._id;
}

test('a video draft is rendered only once, for the quoted price, even if it is requested twice', async () => {
  const id = await draft({ duration: 2 });
  const { canFinalize, estimatedCost } = await quoteFor(id);
  expect(canFinalize).toBe(true);
  const before = (await data('auth/profile')).availableFreeBalance;

  const asked = await Promise.all([1, 2].map(() => call('video-generation/draft/finalize', { _mediaId: id })));
  // Two requests at the same time must start only one video.
  const made = asked.flatMap(({ status, body }) => (status === 200 ? [body.data.mediaId] : []));
  // The second request may get a 409 or the same video again. Both are fine, as long as the
  // successful answers name one id between them.
  expect([new Set(made).size, asked.every(({ status }) => status === 200 || status === 409)]).toEqual([1, true]);
  const [mediaId] = made;
  // The video may or may not be finished by now, so either reason is accepted here. After the loop
  // below, only draftAlreadyFinalized is right.
  expect((await quoteFor(id)).blocked).toMatch(/draftFinalInProgress|draftAlreadyFinalized/);
  let final: MediaRecord;
  do {
    await new Promise(resolve => setTimeout(resolve, 200));
    ({ media: final } = await data(`media/${mediaId}`));
  } while (final.streaming);
  expect(final).toMatchObject({ type: 'video', status: 'completed', width: 1924, height: 1082 });
  expect((await quoteFor(id)).blocked).toBe('draftAlreadyFinalized');
  // One price is gone although two requests were sent; a second charge would lower the balance by
  // twice the estimate.
  expect((await data('auth/profile')).availableFreeBalance).toBeCloseTo(before - estimatedCost);
  expect((await data('notifications')).notifications).toMatchObject([
    { category: 'video-generation', data: { link: `/creation/video-gallery?openMediaId=${mediaId}` } },
  ]);
});

// Each row spoils one field of a draft that could otherwise be finalized, so the reason can come
// from that field alone.
test.each([
  ['draftNotFound', { isDraft: false }],
  ['draftNotReady', { streaming: true, url: undefined }],
  ['draftExpired', { draftExpiresAt: '2020-01-01' }],
  ['draftModelUnavailable', { videoGenUsageSnapshot: {} }],
])('a video draft that can’t be finalized is rejected with a reason: %s', async (blocked, row) => {
  const id = await draft(row);
  expect(await quoteFor(id)).toMatchObject({ canFinalize: false, blocked });
  expect((await call('video-generation/draft/finalize', { _mediaId: id })).status).toBe(409);
});
