/*
 * Checks on a test server that only the author of a rating can change it. Ada's change sends just
 * a text, and her 'dislike' must survive it.
 */
import { openTestServer } from '../testing';

const server = openTestServer();

it('lets players change and explain their own rating only', async () => {
  const [ada, ben] = [await server.guest(), await server.guest()];
  const { data } = (await server.call('app-rating', { token: ada, body: { rating: 'dislike' } })).body;
  const change = (token: string) =>
    server.call('app-rating', { method: 'PUT', token, body: { _appRatingId: data._id, text: 'Too many owls' } });
  expect((await change(ben)).status).toBe(403);
  expect((await change(ada)).body.data).toMatchObject({ rating: 'dislike', text: 'Too many owls' });
});
