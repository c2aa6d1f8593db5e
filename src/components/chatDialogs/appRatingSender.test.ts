/*
 * Checks with a mocked API that a rating is created once and then changed by its id, and that an
 * explanation can make up for a rating request that failed. Each test builds its own sender,
 * because a sender remembers the rating's id between calls.
 */
import { createAppRatingSender } from './appRatingSender';

function setUp() {
  const api = { post: jest.fn(async () => ({ data: { _id: 'r1' } })), put: jest.fn(async () => ({ data: null })) };
  return { api, rating: createAppRatingSender({ api: api as never, _chatId: 'c1' }) };
}

it('updates the existing rating when the user changes it', async () => {
  const { api, rating } = setUp();
  await rating.rate('dislike');
  await rating.rate('like');
  expect(api.post.mock.calls).toEqual([['app-rating', { rating: 'dislike', _chatId: 'c1' }]]);
  expect(api.put.mock.calls).toEqual([['app-rating', { _appRatingId: 'r1', rating: 'like' }]]);
});

it('resends a lost rating when the user adds an explanation, and rejects if that fails too', async () => {
  const { api, rating } = setUp();
  const offline = new Error('offline');
  // One failure is for `rate`, the other for the retry inside the first `explain`. The third post
  // succeeds, which gives the count of 3 below.
  api.post.mockRejectedValueOnce(offline).mockRejectedValueOnce(offline);
  await expect(rating.rate('dislike')).rejects.toBe(offline);
  await expect(rating.explain('Too many owls')).rejects.toBe(offline);
  expect(api.put).not.toHaveBeenCalled();
  await rating.explain(' Too many owls ');
  expect(api.post).toHaveBeenCalledTimes(3);
  expect(api.put.mock.calls).toEqual([['app-rating', { _appRatingId: 'r1', text: 'Too many owls' }]]);
});
