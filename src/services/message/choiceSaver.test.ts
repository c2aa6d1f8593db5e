/*
 * Checks that reply selections for one message are saved one at a time with the newest winning,
 * and that a failed save is shown without blocking later ones.
 */
import { api } from '@/helpers/net/api';
import { updateBranchFromResponse } from '@/helpers/net/chatBranches';
import { store } from '@/redux/store';
import { saveSelectedChoice, whenSelectedChoicesSaved } from './choiceSaver';

jest.mock('@/helpers/net/api', () => ({ api: { put: jest.fn() } }));
const put = jest.mocked(api.put);
/**
 * The selected indexes in the order in which they were sent.
 */
const saved = () => put.mock.calls.map(([, body]) => (body as { choiceIndex: number }).choiceIndex);

test('the last selected reply is saved last, even if the server responds slowly', async () => {
  // Each request stays open until the test calls its entry here.
  const answers: (() => void)[] = [];
  put.mockImplementation(() => new Promise(resolve => answers.push(() => resolve({} as never))));
  const done = saveSelectedChoice('chat', 'message', 1);
  void saveSelectedChoice('chat', 'message', 2);
  void saveSelectedChoice('chat', 'message', 0);
  expect(saved()).toEqual([1]);
  answers[0]!();
  // Lets the waiting promise callbacks run, so that the next request can start. Selection 2 is
  // never sent, because 0 replaced it while 1 was still on its way.
  await new Promise(setImmediate);
  expect(saved()).toEqual([1, 0]);
  answers[1]!();
  await done;
});

test('a rejected reply selection shows an error, and the next selection is still saved', async () => {
  // The reset also clears the calls of the test before, which saved would otherwise still list.
  put
    .mockReset()
    .mockRejectedValueOnce({ message: 'No.' })
    .mockResolvedValue({} as never);
  await saveSelectedChoice('chat', 'message', 1);
  expect(store.getState().app.snackbar).toMatchObject({ message: 'No.', severity: 'error' });
  await saveSelectedChoice('chat', 'message', 2);
  expect(saved()).toEqual([1, 2]);
});

test('selecting a reply fails if the story has continued elsewhere, and a turn can wait for the result', async () => {
  // Gives the chat a known branch and the parameters its server expects, so that the path can
  // carry the after value checked below.
  updateBranchFromResponse('GET', 'chats/chat', {
    data: { _id: 'chat', _chatHistoryId: 'main', expects: ['branch', 'after'] },
  });
  put.mockReset().mockRejectedValueOnce({ status: 409, data: 'STORY_WENT_ON', message: 'The story has gone on.' });
  const isTaken = saveSelectedChoice('chat', 'message', 0, { isLast: true });
  expect(put.mock.calls[0]![0]).toContain('after=message');
  expect(await whenSelectedChoicesSaved('chat')).toEqual([false]);
  // The finished request has been removed, so there is nothing left to wait for and the answer is
  // null.
  expect([await isTaken, whenSelectedChoicesSaved('chat')]).toEqual([false, null]);
});
