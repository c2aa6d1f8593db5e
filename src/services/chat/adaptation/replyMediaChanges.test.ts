/*
 * Checks that published media changes reach a subscribed session only for its own chat and only
 * until it unsubscribes. Two replies hold pictures and a manga page, four changes are published,
 * and the replies are compared at the end.
 */
import { removeMediaFromReply, replaceEditedMediaInReply } from '@/helpers/story/mediaOfReply';
import { createChatSession } from '../chatSession';
import { choice, createFakeChatServer, fakeAssistantMessage, fakeChatScreen } from '../fakeChatServer';
import { publishReplyMediaChange, subscribeToReplyMediaChanges } from './replyMediaChanges';

// Jest hoists this above the imports, so the real `api` module isn't loaded.
jest.mock('@/helpers/net/api', () => ({ api: {} }));

it('applies gallery changes and deletions only to the open chat', () => {
  const session = createChatSession({ chatId: 'chat', api: createFakeChatServer().client, screen: fakeChatScreen });
  const picture = (_id: string) => ({ _id, url: `${_id}.webp`, mediaType: 'light-novel' });
  const page = { pageNumber: 1, mediaSnapshot: picture('page') };
  session.messages.set([
    fakeAssistantMessage('m2', { ...choice('a'), mediaSnapshots: [picture('one'), picture('two')] }),
    fakeAssistantMessage('m1', { ...choice('b'), mangaScenes: [{ _id: 'scene', status: 'completed', pages: [page] }] }),
  ]);
  const stop = subscribeToReplyMediaChanges(session);
  const edited = { ...picture('one'), url: 'other.webp' };
  publishReplyMediaChange({ chatId: 'chat', mediaId: 'one', make: one => replaceEditedMediaInReply(one, edited) });
  publishReplyMediaChange({ chatId: 'chat', mediaId: 'page', make: one => removeMediaFromReply(one, 'page') });
  // Neither this change nor the one after `stop()` may have an effect: either would remove picture
  // `two`, which the first expectation still wants to find.
  publishReplyMediaChange({ chatId: 'another', mediaId: 'two', make: one => removeMediaFromReply(one, 'two') });
  stop();
  publishReplyMediaChange({ chatId: 'chat', mediaId: 'two', make: one => removeMediaFromReply(one, 'two') });

  const [newest, older] = session.messages.get().map(({ choices }) => choices[0]!);
  expect(newest!.mediaSnapshots).toMatchObject([{ url: 'other.webp' }, { url: 'two.webp' }]);
  // The scene's only page was removed, and the emptied scene has to go with it.
  expect(older!.mangaScenes).toEqual([]);
});
