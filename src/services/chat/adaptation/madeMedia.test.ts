/*
 * Checks that edits and deletions reported by the gallery reach the open chat through
 * `tellMadeMedia` and `followMadeMedia`.
 */
import { withEdited, withoutMade } from '@/helpers/story/madeMedia';
import { createChatSession } from '../chatSession';
import { choice, createFakeServer, noScreen, told } from '../fakeServer';
import { followMadeMedia, tellMadeMedia } from './madeMedia';

// The session below gets the client of the fake server, so the real one is replaced by an empty
// object.
jest.mock('@/helpers/net/api', () => ({ api: {} }));

it('shows in the open chat what the gallery has changed or deleted, and in no other', () => {
  const session = createChatSession({ chatId: 'chat', api: createFakeServer().client, screen: noScreen });
  const picture = (_id: string) => ({ _id, url: `${_id}.webp`, mediaType: 'light-novel' });
  const page = { pageNumber: 1, mediaSnapshot: picture('page') };
  session.messages.set([
    told('m2', { ...choice('a'), mediaSnapshots: [picture('one'), picture('two')] }),
    told('m1', { ...choice('b'), mangaScenes: [{ _id: 'scene', status: 'completed', pages: [page] }] }),
  ]);
  // Must come before the changes are told, because the subscriber reacts to each one as it is set.
  const stop = followMadeMedia(session);
  const edited = { ...picture('one'), url: 'other.webp' };
  tellMadeMedia({ chatId: 'chat', mediaId: 'one', make: one => withEdited(one, edited) });
  tellMadeMedia({ chatId: 'chat', mediaId: 'page', make: one => withoutMade(one, 'page') });
  tellMadeMedia({ chatId: 'another', mediaId: 'two', make: one => withoutMade(one, 'two') });
  stop();
  // Told after `stop`, so picture 'two' has to survive this change as well as the one for another
  // chat.
  tellMadeMedia({ chatId: 'chat', mediaId: 'two', make: one => withoutMade(one, 'two') });

  const [newest, older] = session.messages.get().map(({ choices }) => choices[0]!);
  expect(newest!.mediaSnapshots).toMatchObject([{ url: 'other.webp' }, { url: 'two.webp' }]);
  // The scene had a single page, so it disappears together with that page.
  expect(older!.mangaScenes).toEqual([]);
});
