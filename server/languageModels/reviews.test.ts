import type { ChatInfo } from '@/types/chat';
import type { LlmModel, LlmReview, LlmReviewStats } from '@/types/llm';
import { createSampleId } from '../../world/ids';
import { openTestServer } from '../testing';

const server = openTestServer();

interface Page {
  stats: LlmReviewStats;
  pagination: { page: number; totalPages: number };
  reviews: LlmReview[];
}

const GROUP = 'wayfarer-2';
const as = (token?: string) => ({
  call: (path: string, body?: object, method?: 'DELETE' | 'PUT') => server.call(path, { token, body, method }),
  reviews: async (query = ''): Promise<Page> =>
    (await server.call(`llm-reviews/${GROUP}?limit=20${query}`, { token })).body.data,
});

async function player(name: string, messages: number) {
  const { token } = await server.member(name);
  const one = as(token);
  const chat: ChatInfo = (await one.call('chats', { _storylineId: createSampleId('storyline', 'ferrywoman') })).body
    .data;
  await server.call('/control/story', { body: { chatId: chat._id, messages: messages * 2 } });
  return one;
}

it('accepts one review of a model from each user, and counts it wherever the model is shown', async () => {
  const review = { modelGroup: GROUP, rating: 2, comment: '  Fine.\n\n\n\u200b\n' };
  const guest = as(await server.guest());
  expect((await guest.call('llm-reviews', review)).body).toMatchObject({ data: { signUpRequired: true } });
  const stranger = await player('stranger', 99);
  expect((await stranger.call('llm-reviews', review)).status).toBe(403);

  const ada = await player('ada', 100);
  const { stats } = await ada.reviews();
  expect((await ada.call('stats/me?subjectType=user-model')).body.data).toEqual([
    { modelType: 'llm', modelKey: GROUP, counts: { messages: 100 } },
  ]);
  expect((await ada.call('llm-reviews', { ...review, modelGroup: 'nobody' })).status).toBe(404);
  expect((await ada.call('llm-reviews', { ...review, rating: 6 })).status).toBe(400);
  await ada.call('llm-reviews', { ...review, rating: 5 });
  await ada.call('llm-reviews', review);
  expect((await ada.call(`llm-reviews/${GROUP}/me`)).body.data).toMatchObject({ rating: 2, comment: 'Fine.' });

  const after = await as().reviews('&sort=recent');
  expect(after.reviews[0]).toMatchObject({ comment: 'Fine.', user: { username: 'ada' }, userVote: null });
  expect(after.stats.totalRatings).toBe(stats.totalRatings + 1);
  expect((await as().reviews('&rating=2')).reviews.map(({ rating }) => rating)).toEqual([2]);
  const llms: LlmModel[] = (await as().call('llms')).body.data;
  expect(llms.find(({ modelGroup }) => modelGroup === GROUP)!.reviewStats).toEqual({
    averageRating: after.stats.averageRating,
    totalRatings: after.stats.totalRatings,
  });
  await ada.call(`llm-reviews/${GROUP}`, undefined, 'DELETE');
  expect((await ada.reviews()).stats).toEqual(stats);
});

it('counts a message for the leaderboard and for the right to review once it has a reply', async () => {
  const { token, username } = await server.member('dee');
  const dee = as(token);
  const counted = async () => {
    const { rankings } = (await dee.call('leaderboard/messages/daily')).body.data;
    const [use] = (await dee.call('stats/me?subjectType=user-model')).body.data;
    return [
      rankings.find(({ user }: { user: object }) => 'username' in user && user.username === username)?.messageCount,
      use?.counts.messages,
    ];
  };
  const { _id } = (await dee.call('chats', { _storylineId: createSampleId('storyline', 'ferrywoman') })).body.data;
  await dee.call(`chats/${_id}/start`, { personaName: 'Dee' });
  const send = async () => (await dee.call(`chats/${_id}/messages`, { type: 'normal', content: 'I wait.' })).body.data;
  await send();
  const [, reply] = await send();
  expect(await counted()).toEqual([undefined, undefined]);
  for (const mode of ['normal', 'retry'])
    await (await server.send(`chats/${_id}/messages/${reply._id}/stream/start`, { body: { mode }, token })).text();
  expect(await counted()).toEqual([1, 1]);
});

it('counts one vote per user, and removes it if the user gives the same vote again', async () => {
  const { token } = await server.member('bo');
  const bo = as(token);
  const [first] = (await bo.reviews()).reviews;
  const { _id, upVoteCount: up = 0, downVoteCount: down = 0 } = first!;
  const vote = async (vote: string) => (await bo.call('llm-reviews/vote', { _id, vote })).body.data;
  expect(await vote('up-vote')).toMatchObject({ _id, upVoteCount: up + 1, downVoteCount: down, userVote: 'up-vote' });
  expect(await vote('down-vote')).toMatchObject({ upVoteCount: up, downVoteCount: down + 1, userVote: 'down-vote' });
  expect((await bo.reviews()).reviews.find(review => review._id === _id)?.userVote).toBe('down-vote');
  expect(await vote('down-vote')).toMatchObject({ upVoteCount: up, downVoteCount: down, userVote: null });
});

it('returns the translation of a review on request, or an error if there is none', async () => {
  const { token } = await server.member('cy');
  const { reviews } = (await server.call('llm-reviews/nine-moons', { token })).body.data as Page;
  const german = reviews.find(({ detectedLang }) => detectedLang === 'de')!;
  const to = (lang: string) => server.call(`llm-reviews/${german._id}/translate`, { token, body: { lang } });
  expect(JSON.stringify(german)).not.toContain('theatre');
  expect((await to('en')).body.data).toEqual({ content: 'Expensive. So is the theatre.' });
  expect((await to('de')).body.data).toEqual({ sameLanguage: true });
  expect([(await to('fr')).status, (await to('constructor')).status]).toEqual([501, 400]);
});
