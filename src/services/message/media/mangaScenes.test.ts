/*
 * Checks redrawing, reverting, display and cost of manga pages against a mocked API. The start
 * function builds a reply with one page and a small chat whose updateChoice changes a local list,
 * so a test can read the page before and after the server has answered. Error messages are read
 * from the real store.
 */
import { api } from '@/helpers/net/api';
import { store } from '@/redux/store';
import type { Chat } from '@/services/chat/chat';
import { updateChoiceInList } from '@/services/chat/messages/messages';
import type { MangaPage, MangaScene, Message } from '@/types/message';
import { getMangaPageDisplayState, redrawMangaPage, revertMangaPage, sumMangaSceneCredits } from './mangaScenes';

jest.mock('@/helpers/net/api', () => ({ api: { get: jest.fn(), post: jest.fn() } }));
const { get, post } = jest.mocked(api);

/**
 * Two versions of the same page. The second is also the current one, so 'b' is the media ID before
 * a test changes anything.
 */
const first = { _mediaId: 'a', mediaSnapshot: { _id: 'a', url: 'a.webp' } };
const second = { _mediaId: 'b', mediaSnapshot: { _id: 'b', url: 'b.webp' } };
const drawn: MangaPage = { pageNumber: 1, status: 'completed', ...second, editHistory: [first, second] };

/**
 * The parameter is the page as the server knows it, which may differ from the one shown in the
 * chat; null makes every reload fail.
 */
function start(known: MangaPage | null = drawn) {
  let list: readonly Message[] = [
    {
      _id: 'm',
      role: 'assistant',
      choices: [{ _id: 'c', mangaScenes: [{ _id: 's', status: 'completed', pages: [drawn] }] }],
    },
  ];
  const chat = {
    chatId: 'chat',
    // Uses the real list update, so the tests also cover how a change finds its message and
    // choice.
    updateChoice: (...change: Parameters<Chat['updateChoice']>) => {
      list = updateChoiceInList(list, ...change);
    },
  };
  // The error has no status, which the code under test takes for a lost response rather than a
  // refusal.
  get.mockImplementation(async () => {
    if (!known) throw { message: 'No connection.' };
    return { data: { _id: 's', status: 'completed', pages: [known] } } as never;
  });
  // Drops the calls and answers of the previous test, since the mock is shared.
  post.mockReset();
  store.dispatch({ type: 'app/closeSnackbar' });
  // Looks the page up anew on each call, because an update replaces the list instead of changing
  // it in place.
  const page = () => list[0]!.choices[0]!.mangaScenes![0]!.pages![0]!;
  return { place: { chat, messageId: 'm', choiceId: 'c' }, page };
}
const said = () => store.getState().app.snackbar.message;

test('redrawing a manga page twice at the same time sends one request', async () => {
  const { place, page } = start({ ...drawn, _mediaId: 'c' });
  post.mockResolvedValue({} as never);
  // Both calls start before either is awaited. The second finds the page already noted as asked
  // for and returns without a request.
  const both = [redrawMangaPage(place, 's', drawn, { prompt: '', images: [] }), redrawMangaPage(place, 's', drawn)];
  expect(page().status).toBe('generating');
  await Promise.all(both);
  // The body is that of the first call: an empty prompt is left out, but an empty list of images
  // is sent.
  expect(post.mock.calls.map(([, body]) => body)).toEqual([{ images: [] }]);
  expect(page()).toMatchObject({ status: 'completed', _mediaId: 'c' });
});

// Each row gives the error of the request, the page on the server, the page expected in the chat,
// and whether the user sees the error. Only errors with a status count as refused. Without one,
// the user is told nothing if the server shows a new media ID or a page still being drawn.
test.each<[string, object, MangaPage | null, Partial<MangaPage>, boolean]>([
  ['the request is rejected', { status: 500, message: 'refused' }, drawn, { status: 'completed', _mediaId: 'b' }, true],
  [
    'the request is rejected and the scene can’t be reloaded',
    { status: 500, message: 'gone' },
    null,
    { status: 'completed', _mediaId: 'b' },
    true,
  ],
  [
    'the response was lost but the page was redrawn',
    { message: 'lost' },
    { ...drawn, _mediaId: 'c' },
    { _mediaId: 'c' },
    false,
  ],
  [
    'the response was lost and the page is still being drawn',
    { message: 'still' },
    { ...drawn, status: 'generating' },
    { status: 'generating' },
    false,
  ],
  [
    'the response was lost and the scene can’t be reloaded',
    { message: 'offline' },
    null,
    { status: 'generating', _mediaId: 'b' },
    true,
  ],
])('state of a redrawn manga page: %s', async (_, reason, known, expected, isTold) => {
  const { place, page } = start(known);
  post.mockRejectedValueOnce(reason);
  await redrawMangaPage(place, 's', drawn);
  expect(page()).toMatchObject(expected);
  expect(said() === (reason as Error).message).toBe(isTold);
});

// The reload fails as well, so 'b' can only come back from the page that was passed in, not from
// the server.
test('a manga page returns to its current version if restoring an earlier one fails', async () => {
  const { place, page } = start(null);
  post.mockRejectedValueOnce({ status: 500, message: 'Not now.' });
  const done = revertMangaPage(place, 's', drawn, 0);
  expect(page()._mediaId).toBe('a');
  await done;
  expect([page()._mediaId, said()]).toEqual(['b', 'Not now.']);
});

// The clock stands at 00:06 and the limit is five minutes: a page from 00:00 is late, one from
// 00:05 isn't. A running generation keeps even the older page waiting.
test.each<[Partial<MangaPage>, boolean, string]>([
  [{ status: 'generating', updatedAt: '2026-01-01T00:00:00Z' }, false, 'late'],
  [{ status: 'generating', updatedAt: '2026-01-01T00:00:00Z' }, true, 'waiting'],
  [{ status: 'generating', updatedAt: '2026-01-01T00:05:00Z', ...first }, false, 'waiting'],
  [{ status: 'generating', updatedAt: '2026-01-01T00:00:00Z', ...first }, false, 'picture'],
  [{ status: 'failed' }, false, 'failed'],
  [{ status: 'completed' }, false, 'waiting'],
])('manga page %j (generation running: %s) is displayed as %s', (page, isGenerating, look) =>
  expect(getMangaPageDisplayState({ pageNumber: 1, ...page }, isGenerating, Date.parse('2026-01-01T00:06:00Z'))).toBe(
    look,
  ),
);

test('a manga scene’s cost includes its text and its pages', () => {
  const priced = { mediaSnapshot: { _id: 'a', imageGenUsageSnapshot: { totalCost: 0.01 } } };
  const scene = { _id: 's', llmUsages: [{ totalCost: 0.002345 }], pages: [{ pageNumber: 1, ...priced }] };
  expect(sumMangaSceneCredits([scene as MangaScene])).toBe(1.2345);
});
