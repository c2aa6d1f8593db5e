/*
 * Drives the storyline page controller with requests that the tests answer by hand, and checks the
 * parameters sent and the state shown. open() records each request and leaves it pending until its
 * answer() is called, so responses can come late, in the wrong order or as failures. The second
 * argument of page.open() is the user: undefined while unknown, null when signed out, otherwise an
 * id.
 */
import type { ApiClient, RequestOptions } from '@/helpers/net/apiTypes';
import type { Storyline, StorylineSnapshot } from '@/types/storyline';
import { createStorylinePageController, type StorylinePageParams } from './storylinePage';

/**
 * The cover gives each story an opening picture, which the tests recognise by the id "main-cover".
 */
const story = (_id: string, rest: Partial<Storyline> = {}): Storyline => ({ _id, cover: { url: 'cover' }, ...rest });

function open({ canGoBack = false, chatStoryline }: { canGoBack?: boolean; chatStoryline?: StorylineSnapshot } = {}) {
  const asked: {
    path: string;
    params: object;
    answer: (value: Storyline | Error | { message: string }) => Promise<void>;
  }[] = [];
  const get = (path: string, { params }: RequestOptions = {}) =>
    new Promise((resolve, reject) => {
      // The JSON round trip drops undefined values, so the tests compare only parameters that
      // carry a value.
      asked.push({
        path,
        params: JSON.parse(JSON.stringify(params)),
        async answer(value) {
          // A storyline has no `message`, which tells it from a failure. The `in` operator also
          // finds the inherited message of an Error created without one.
          if ('message' in value) reject(value);
          else resolve({ data: value });
          // The timer fires after the waiting promise callbacks, so the controller has processed
          // the answer when this resolves.
          await new Promise(done => setTimeout(done));
        },
      });
    });
  const learn = jest.fn();
  // The clock is fixed at 7, so a test can check the time that is passed to learn().
  const page = createStorylinePageController({
    globalApi: { get: get as ApiClient['get'] },
    reactions: { now: () => 7, learn },
    openChatStoryline: () => chatStoryline,
    canGoBack: () => canGoBack,
  });
  return { page, asked, learn };
}

// Each row holds a name, the route parameters, whether there is a page to go back to, and what the
// first request sends besides `excludeOwner`.
it.each<[string, StorylinePageParams, boolean, object]>([
  ['the page is opened directly', {}, false, { src: 'direct' }],
  ['the user comes from another page', {}, true, {}],
  ['the user comes from a section of the home page', { src: 'home_hero' }, true, { src: 'home_hero' }],
  ['the link names a campaign', { utm_source: 'news' }, false, { utm_source: 'news' }],
  ['the link opens a draft', { draft: 'true', preview: '1' }, true, { draft: true, preview: '1' }],
])('sends the source of the visit only with the first request: %s', async (_what, route, canGoBack, sent) => {
  const { page, asked } = open({ canGoBack });
  page.open({ _storylineId: 'a', ...route }, 'me');
  expect(asked[0]!.params).toEqual({ excludeOwner: true, ...sent });
  await asked[0]!.answer(story('a'));
  page.refresh();
  // Takes the source fields out of the expectation; `draft` and `preview` have to be repeated by
  // the refresh.
  const { src: _, utm_source: __, ...again } = sent as StorylinePageParams;
  expect(asked[1]!.params).toEqual({ excludeOwner: true, ...again });
});

it('shows the last opened storyline, even if an earlier one loads later', async () => {
  const { page, asked } = open();
  page.open({ _storylineId: 'a' }, null);
  page.open({ _storylineId: 'b' }, null);
  await asked[1]!.answer(story('b'));
  // The answer for "a" arrives last and must not replace "b", which was opened after it.
  await asked[0]!.answer(story('a'));
  expect(page.get()).toMatchObject({ record: { _id: 'b' }, isInitialLoading: false, loading: false });
});

it('doesn’t request the storyline again when the signed-in user becomes known', async () => {
  const { page, asked } = open();
  page.open({ _storylineId: 'a' }, undefined);
  page.open({ _storylineId: 'a' }, 'me');
  expect(asked).toHaveLength(1);
  // Going from a known user to signed out is a real change, so this time a second request is
  // expected.
  page.open({ _storylineId: 'a' }, null);
  await asked[1]!.answer(story('a'));
  expect(page.get().selectedImageUrl?._id).toBe('main-cover');
});

it('keeps the selected picture after a reload, and loads a preview only for signed-in users', async () => {
  const { page, asked, learn } = open();
  page.open({ _storylineId: 'a', preview: '1' }, null);
  // Nothing was requested for the signed-out user, so the first recorded request below belongs to
  // "me".
  expect(asked).toHaveLength(0);
  page.open({ _storylineId: 'a', preview: '1' }, 'me');
  await asked[0]!.answer(story('a'));
  expect(page.get().selectedImageUrl?._id).toBe('main-cover');
  // Acts as the user choosing another picture; the reload has to bring in the new record without
  // undoing this choice.
  page.update({ selectedImageUrl: { _id: 'other' } });
  page.open({ _storylineId: 'a', preview: '1' }, 'me');
  await asked[1]!.answer(story('a', { liked: true }));
  expect(page.get()).toMatchObject({ selectedImageUrl: { _id: 'other' }, record: { liked: true } });
  expect(learn).toHaveBeenLastCalledWith(expect.objectContaining({ liked: true }), 7);
});

it('shows the open chat’s storyline snapshot, or the live storyline if there is none', async () => {
  // The copy has an id of its own and names its storyline in `_storylineId`; the page must show it
  // under the id "a".
  const copy = open({ chatStoryline: { ...story('copy', { version: 1 }), _storylineId: 'a' } });
  copy.page.open({ _storylineId: 'a', snapshotType: 'chat-storyline' }, 'me');
  expect(copy.asked).toHaveLength(0);
  expect(copy.page.get()).toMatchObject({ snapshot: true, record: { _id: 'a', version: 1 } });
  // Without the snapshot type the same storyline is another view, so the live record is requested.
  copy.page.open({ _storylineId: 'a' }, 'me');
  await copy.asked[0]!.answer(story('a', { version: 2 }));
  expect(copy.page.get()).toMatchObject({ snapshot: false, record: { version: 2 } });

  // Three reasons to fall back to the live storyline: no copy, a copy of another storyline, and an
  // unknown type even though the copy would match.
  for (const [snapshotType, chatStoryline] of [
    ['chat-storyline', undefined],
    ['chat-storyline', story('b')],
    ['something-else', story('a')],
  ] as const) {
    const live = open({ chatStoryline });
    live.page.open({ _storylineId: 'a', snapshotType }, 'me');
    await live.asked[0]!.answer(story('a'));
    expect(live.page.get()).toMatchObject({ snapshot: false, isInitialLoading: false });
  }
});

it('shows why a storyline can’t be loaded, and can retry', async () => {
  const { page, asked } = open();
  // A missing id gives an error without a request, so the first recorded request is the one for
  // "a".
  page.open({}, null);
  expect(page.get().searchError).toBe('Storyline ID is missing.');
  page.open({ _storylineId: 'a' }, null);
  await asked[0]!.answer({ message: 'No such story' });
  expect(page.get()).toMatchObject({ record: null, searchError: 'No such story', isInitialLoading: false });
  page.retry();
  await asked[1]!.answer(story('a'));
  expect(page.get()).toMatchObject({ searchError: null, record: { _id: 'a' } });
});

it('keeps the storyline on the page if a background reload fails', async () => {
  const { page, asked } = open();
  page.open({ _storylineId: 'a' }, 'me');
  await asked[0]!.answer(story('a'));
  page.open({ _storylineId: 'a' }, null);
  // The record is already on the page, so this failure must neither remove it nor show an error.
  await asked[1]!.answer(new Error());
  expect(page.get()).toMatchObject({ record: { _id: 'a' }, searchError: null });
});
