import { api } from '@/helpers/net/api';
import { hideSnackbar } from '@/redux/appSlice';
import { store } from '@/redux/store';
import type { Chat } from '@/services/chat/chat';
import { updateChoiceInList } from '@/services/chat/messages/messages';
import type { Message } from '@/types/message';
import { regenerateChoiceMedia } from './replyPictureActions';

jest.mock('@/helpers/net/api', () => ({ api: { post: jest.fn(), get: jest.fn() } }));
const post = jest.mocked(api.post);
const get = jest.mocked(api.get);

function start() {
  const picture = (_id: string) => ({ _id, url: `${_id}.webp` });
  let list: readonly Message[] = [
    { _id: 'm', role: 'assistant', choices: [{ _id: 'c', mediaSnapshots: [picture('a'), picture('b')] }] },
  ];
  const chat = {
    chatId: 'chat',
    updateChoice: (...change: Parameters<Chat['updateChoice']>) => {
      list = updateChoiceInList(list, ...change);
    },
  };
  // pictures is a function because each update replaces list; a stored array would go stale.
  return { place: { chat, messageId: 'm', choiceId: 'c' }, pictures: () => list[0]!.choices[0]!.mediaSnapshots };
}

test('pictures regenerated at the same time don’t overwrite each other', async () => {
  const { place, pictures } = start();
  // '/regenerate' has 11 characters, so at(-12) is the last character of the media id. Picture 'a'
  // comes back as 'a2'.
  post.mockImplementation(
    async path => ({ data: { media: { _id: `${String(path).at(-12)}2`, url: 'new' } } }) as never,
  );
  const both = [regenerateChoiceMedia(place, 'a', 'Snow.', []), regenerateChoiceMedia(place, 'b')];
  // Both flags are set before the first await, so they are visible although no response has
  // arrived.
  expect(pictures()).toMatchObject([{ _isRegenerating: true }, { _isRegenerating: true }]);
  await Promise.all(both);
  expect(pictures()).toMatchObject([{ url: 'new' }, { url: 'new' }]);
  expect(pictures()!.some(({ _isRegenerating }) => _isRegenerating)).toBe(false);
  // An empty images array is still sent, whereas omitted arguments leave the body empty.
  expect(post.mock.calls.map(([, body]) => body)).toEqual([{ prompt: 'Snow.', images: [] }, {}]);
});

test('the old picture stays and the reason is shown if regenerating it fails', async () => {
  const { place, pictures } = start();
  // Status 402 is not one of the cases in which the new picture is searched for, so the error is
  // shown at once.
  post.mockRejectedValueOnce({
    message: 'Too little.',
    status: 402,
    data: { insufficientBalance: true, estimated: 1 },
  });
  await regenerateChoiceMedia(place, 'a');
  expect(store.getState().app.modal).toMatchObject({ name: 'balance-info', data: { estimated: 1 }, _chatId: 'chat' });
  post.mockRejectedValueOnce({ message: 'Broken.', status: 500 });
  await regenerateChoiceMedia(place, 'a');
  expect(store.getState().app.snackbar.message).toBe('Broken.');
  expect(pictures()).toMatchObject([{ url: 'a.webp', _isRegenerating: false }, { url: 'b.webp' }]);
});

test('a regenerated picture is loaded from the server if the response was lost', async () => {
  const { place, pictures } = start();
  post.mockRejectedValueOnce({ message: 'Network Error' });
  // The list no longer contains 'a', so the first look succeeds and the test doesn't wait for the
  // interval between looks.
  get.mockResolvedValueOnce({ data: { _id: 'c', mediaSnapshots: [{ _id: 'a2', url: 'new' }] } } as never);
  // The store is shared by these tests, and the preceding one leaves a visible snackbar.
  store.dispatch(hideSnackbar());
  await regenerateChoiceMedia(place, 'a');
  expect(pictures()).toEqual([{ _id: 'a2', url: 'new' }]);
  expect(store.getState().app.snackbar.visible).toBe(false);
});
