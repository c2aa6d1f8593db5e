/*
 * Drives the comment routes from outside: the tests send requests to one test server and judge the
 * status and body that come back. `as` ties a token to short helpers for writing, answering,
 * listing and reading notifications, and `story` stores a new story through a control route, owned
 * by Ada unless told otherwise. The server, Ada, Bo and the story in `tale` are shared between
 * tests, so totals on `tale` are compared before and after, while exact totals and orders need a
 * story of their own.
 */
import type { UserComment, UserCommentThread } from '@/types/comment';
import type { Notification } from '@/types/notification';
import { createSampleId } from '../../world/ids';
import { openTestServer } from '../testing';

const server = openTestServer();
let ada: Person;
let bo: Person;
const tale = createSampleId('storyline', 'flat-nine');

/**
 * Without a token the calls go out with `token` undefined, which is how the tests read as a
 * visitor. The helpers below unwrap `body.data` and don't look at the status, so a test that
 * expects a refusal uses `call` instead.
 */
const as = (token?: string) => {
  const call = (path: string, body?: object, method?: 'PUT' | 'DELETE') => server.call(path, { token, body, method });
  return {
    call,
    // `more` replaces the default as a whole, so whoever passes it has to name the story again.
    say: async (content: string, more: object = { _storylineId: tale }): Promise<UserComment> =>
      (await call('userComments', { content, ...more })).body.data,
    // Sends no story, only the id of the parent in the path.
    answer: async ({ _id }: UserComment, content: string): Promise<UserComment> =>
      (await call(`userComments/${_id}/reply`, { content })).body.data,
    table: async (query = `_storylineId=${tale}`): Promise<{ data: UserComment[]; totalCount: number }> =>
      (await call(`userComments/table?${query}`)).body.data,
    thread: async ({ _id }: UserComment): Promise<UserCommentThread> =>
      (await call(`userComments/${_id}/thread`)).body.data,
    notices: async (): Promise<Notification[]> => (await call('notifications')).body.data.notifications,
  };
};
type Person = ReturnType<typeof as>;

beforeAll(async () => {
  ada = as((await server.member('ada')).token);
  bo = as((await server.member('bo')).token);
  // Both have to finish playing before the first test, because many tests let them write more than
  // a new account may.
  await Promise.all([ada, bo].map(play));
});

/** New accounts have a low limit for comments until they have played. */
async function play({ call }: Person) {
  const { _id } = (await call('chats', { _storylineId: tale })).body.data;
  await call(`chats/${_id}/start`, { personaName: 'Eve' });
  await call(`chats/${_id}/messages`, { type: 'normal', content: 'I look around.' });
}

/**
 * `more` is spread last, so it can replace the owner, the visibility or even the `_id`; with the
 * `_id` of an earlier story, the row is about that story again.
 */
async function story(more: object = {}) {
  const _userId = (await ada.call('auth/profile')).body.data._id;
  const row = { _userId, title: 'The Mill', plotSummary: 'A mill.', visibility: 'public', ...more };
  return (await server.call('/control/records', { body: { collection: 'storylines', row } })).body._id as string;
}

// The second request by Ada must return the first comment's id, while the same words from Bo are a
// comment of his own. Three requests therefore raise the total by 2.
it('stores a comment only once if it is sent again after a lost response', async () => {
  const before = await ada.table();
  const { _id } = await ada.say('Twice?');
  expect((await ada.say('Twice?'))._id).toBe(_id);
  expect((await bo.say('Twice?'))._id).not.toBe(_id);
  // Sorting by newest keeps both comments on the first page, however many other tests have written
  // to this story.
  const after = await ada.table(`_storylineId=${tale}&sort=new`);
  expect(after.totalCount).toBe(before.totalCount + 2);
  expect(after.data.map(({ content }) => content).filter(content => content === 'Twice?')).toHaveLength(2);
});

it('shortens a comment that repeats an extremely wide character, but keeps a single one', async () => {
  const { content } = await bo.say('\ufdfd'.repeat(900));
  expect(content.length).toBeLessThan(50);
  expect((await bo.say('\ufdfd Peace')).content).toBe('\ufdfd Peace');
});

// The total includes replies: 25 comments and 12 replies make 37. Only the 25 are spread over the
// pages, as 10, 10 and 5, and the set of ids proves that none appears twice.
it('returns comments page by page in every sort order, with the first replies of each comment', async () => {
  const _storylineId = await story();
  await server.call('/control/talk', { body: { storylineId: _storylineId, comments: 25, replies: 12 } });
  const page = (page: number, sort = 'best') => as().table(`_storylineId=${_storylineId}&page=${page}&sort=${sort}`);
  const pages = [await page(0), await page(1), await page(2)];
  expect(pages.map(({ data }) => data.length)).toEqual([10, 10, 5]);
  expect(pages[0]!.totalCount).toBe(37);
  expect(new Set(pages.flatMap(({ data }) => data.map(({ _id }) => _id))).size).toBe(25);
  const first = pages[0]!.data.find(({ replyCount }) => replyCount === 12)!;
  // Pages count from zero, so page 1 is the second one. With five replies already included in the
  // table, it must continue after them without repeating any.
  const replies = await as().call(`userComments/${first._id}/replies?page=1&pageSize=5&sort=best`);
  expect(replies.body.data).toMatchObject({ page: 1, totalCount: 12 });
  const known = first.replies!.map(({ _id }) => _id);
  expect(known).toHaveLength(5);
  expect(replies.body.data.data.filter(({ _id }: UserComment) => known.includes(_id))).toEqual([]);
  const [newest] = (await page(0, 'new')).data;
  const [oldest] = (await page(0, 'old')).data;
  // ISO timestamps in the same format sort as text in the order of time, so comparing the strings
  // is enough.
  expect(newest!.createdAt > oldest!.createdAt).toBe(true);
});

// A different vote replaces the earlier one, so the counts go from 1 and 0 to 0 and 1. The same
// vote sent again withdraws it, and both end at 0.
it('counts one vote per user, who can change or withdraw it', async () => {
  const { _id } = await ada.say('Vote for me.');
  const vote = async (vote: string) => {
    const { upVoteCount, downVoteCount, userVote } = (await bo.call('userComments/vote', { _id, vote })).body.data;
    // `userVote` is a list; after a withdrawal it has no first entry, and `?.` turns that into
    // undefined.
    return [upVoteCount, downVoteCount, userVote[0]?.type];
  };
  expect(await vote('up-vote')).toEqual([1, 0, 'up-vote']);
  expect(await vote('down-vote')).toEqual([0, 1, 'down-vote']);
  expect(await vote('down-vote')).toEqual([0, 0, undefined]);
});

it('lets guests reply to comments, but requires an account to comment or vote', async () => {
  const guest = as(await server.guest());
  const comment = await ada.say('Come in.');
  const signUp = { status: 403, body: { data: { signUpRequired: true } } };
  expect(await guest.call('userComments', { content: 'Hi', _storylineId: tale })).toMatchObject(signUp);
  expect(await guest.call('userComments/vote', { _id: comment._id, vote: 'up-vote' })).toMatchObject(signUp);
  // The guest picks a name that could pass for the author's. The guest's own answer shows it, but
  // Ada must see only "Guest" in the thread.
  await guest.call('auth/profile', { username: 'The author' }, 'PUT');
  const answer = await guest.answer(comment, 'Thank you.');
  expect(answer).toMatchObject({ depth: 1, _parentCommentId: comment._id, user: { username: 'The author' } });
  expect((await ada.thread(comment)).replies).toMatchObject([{ user: { username: 'Guest' } }]);
});

it('replaces a deleted comment with a placeholder until its last reply is deleted', async () => {
  const comment = await ada.say('Delete me.');
  const reply = await bo.answer(comment, 'Why?');
  // Taken after the reply was added, so that the later difference of 1 comes from the deletion
  // alone.
  const { totalCount } = await ada.table();
  const remove = async (who: Person, { _id }: UserComment) =>
    (await who.call(`userComments/${_id}`, undefined, 'DELETE')).body.data?.data;
  // Bo didn't write the comment. The refused request has no inner `data`, so the helper gives
  // undefined.
  expect(await remove(bo, comment)).toBeUndefined();
  expect(await remove(ada, comment)).toEqual({ totalDeletedCount: 1, contentReplaced: true });
  const { comment: left, replies } = await ada.thread(comment);
  expect(left).toMatchObject({ content: '[deleted]', contentDeleted: true, user: { username: '[deleted]' } });
  expect(replies!.map(({ content }) => content)).toEqual(['Why?']);
  // The placeholder still exists but no longer counts, so the total falls by one although no row
  // has gone.
  expect((await ada.table()).totalCount).toBe(totalCount - 1);
  expect(await remove(bo, reply)).toEqual({ totalDeletedCount: 1, contentReplaced: false });
  // Deleting the only reply also takes away the placeholder above it, so its thread can't be found
  // any more.
  expect((await ada.call(`userComments/${comment._id}/thread`)).status).toBe(404);
});

it('lets users delete their comments on a story that is no longer public', async () => {
  const _id = await story();
  const [first, second] = [await bo.say('First', { _storylineId: _id }), await bo.say('Second', { _storylineId: _id })];
  const remove = async (who: Person, { _id }: UserComment) =>
    (await who.call(`userComments/${_id}`, undefined, 'DELETE')).status;
  await server.call('/control/records', { body: { collection: 'storylines', row: { _id, visibility: 'private' } } });
  const cy = as((await server.member('cy')).token);
  // The requests run one after another in this order. Cy has to try first, while the comment still
  // exists; after Bo's deletion, a 404 would prove nothing about her rights.
  expect([await remove(cy, first), await remove(bo, first), await remove(bo, second)]).toEqual([404, 200, 200]);
});

// The limits on text are checked first, and the three comments they leave behind then serve as
// targets for the rapid replies.
it('removes invisible characters from comments, and limits rapid replies and repeated notifications', async () => {
  // A long run of line breaks shrinks to two, which is one blank line. The next check has a letter
  // on each line, so there is no run to shrink, and the text is cut to 40 lines instead.
  const far = await ada.say(`One${'\n'.repeat(900)}two`);
  expect(far.content).toBe('One\n\ntwo');
  const high = await ada.say('a\n'.repeat(400));
  expect(high.content.split('\n')).toHaveLength(40);
  // U+202E makes the text after it run from right to left, so a reader would see other words than
  // those stored. It is removed, while the closing U+202C may stay.
  const mirrored = await ada.say('See \u202emoc.live\u202c');
  expect(mirrored.content).toBe('See moc.live\u202c');
  // These characters take up space or none but show nothing, so a comment made only of them counts
  // as empty, both when it is added and when it is edited.
  const unseen = { content: '\u200b\u3164\n\u2800', _storylineId: tale };
  for (const content of [unseen.content, '\u061c\u200c', '\u{1d159}'])
    expect([content, (await ada.call('userComments', { ...unseen, content })).status]).toEqual([content, 400]);
  // The 300 repetitions hold 600 combining marks, which would pile up over neighbouring lines; 8
  // remain. The joiner between them isn't a mark, so the pattern doesn't count it.
  expect((await ada.say(`Z${'\u0301\u200d\u0316'.repeat(300)}!`)).content.match(/\p{M}/gu)).toHaveLength(8);
  expect((await ada.call(`userComments/${far._id}/edit`, unseen, 'PUT')).status).toBe(400);
  // Persian, Hindi and joined emoji need these invisible joiners. Removing all of them would
  // change how the words and the picture look, so this text must come back unchanged.
  expect((await ada.say('می\u200cخواهم 👩‍🚀 क्\u200dष')).content).toBe('می\u200cخواهم 👩‍🚀 क्\u200dष');

  const dina = as((await server.member('dina')).token);
  const eve = as((await server.member('eve')).token);
  await play(eve);
  const places = [far, high, mirrored];
  // The replies take turns between three comments, and the number makes each text different, so
  // none of them is taken for a repeated request.
  const send = (n: number) => eve.call(`userComments/${places[n % 3]!._id}/reply`, { content: `@dina ${n}` });
  const start = Date.now();
  const sent = await Promise.all(Array.from({ length: 30 }, (_, n) => send(n)));
  const said = sent.filter(({ status }) => status === 200).length;
  // A burst of 20 passes at once. The upper bound grows with the time the requests take: after 7
  // seconds it is 20 + 2 = 22.
  expect(said).toBeGreaterThanOrEqual(20);
  // The rate limit allows one more comment every three seconds.
  expect(said).toBeLessThanOrEqual(20 + Math.floor((Date.now() - start) / 3000));
  expect(sent.find(({ status }) => status !== 200)).toMatchObject({ status: 429, body: { data: 'TOO_FAST' } });
  await ada.say('@dina Hello');
  const notices = (await dina.notices()).map(({ title }) => title);
  // At least 20 replies mention Dina, but they add up to one notification for Eve. Ada's mention
  // must still get its own.
  expect(notices.filter(title => title?.startsWith('@eve'))).toHaveLength(1);
  expect(notices.filter(title => title?.startsWith('@ada'))).toHaveLength(1);
});

it('hides comments by users whom the reader has blocked, and doesn’t reveal anonymous authors', async () => {
  const [eve, finn] = [await server.member('eva'), await server.member('finn')];
  const reader = as((await server.member('gil')).token);
  const _storylineId = await story({ status: 'approved', monetized: true });
  // Gives an anonymous tip with a message. The message then appears among the comments of the
  // story, as the lists below show.
  const give = async (message: string) => {
    const [tea] = (await server.call('tips')).body.data;
    const tips = [{ _tipId: tea._id, quantity: 1 }];
    const gift = { tips, contextType: 'storyline', _storylineId, anonymous: true, message };
    expect((await as(eve.token).call('tips/batch', gift)).status).toBe(200);
  };
  const first = await as(eve.token).say('First', { _storylineId });
  const second = await as(finn.token).answer(first, 'Second');
  await give('Before');
  const { _id } = (await as(eve.token).call('auth/profile')).body.data;
  await reader.call(`users/${_id}/block`, {});
  // One gift comes before the block and one after it, so that both old and new messages are
  // covered.
  await give('After');
  for (const [way, body] of [['thread'], ['replies'], ['translate', { lang: 'de' }]] as const)
    expect((await reader.call(`userComments/${first._id}/${way}`, body)).status).toBe(404);
  // Finn's reply stays readable for someone who blocked only Eve, but her comment above it is left
  // out of the context.
  expect((await reader.thread(second)).parentContext).toEqual([]);
  const wordsFor = async (who: Person) =>
    (await who.table(`_storylineId=${_storylineId}&sort=new`)).data.map(({ content }) => content);
  // Hal blocks Finn, who gave nothing, and yet both gifts vanish for him as well. Their absence
  // thus tells a reader nothing about who gave them.
  const other = as((await server.member('hal')).token);
  await other.call(`users/${(await as(finn.token).call('auth/profile')).body.data._id}/block`, {});
  // If only comments by blocked users were hidden, a reader could find out the author of an anonymous comment by
  // blocking users one after another.
  expect([await wordsFor(reader), await wordsFor(other), await wordsFor(ada), await wordsFor(as())]).toEqual([
    [],
    ['First'],
    ['After', 'Before', 'First'],
    ['After', 'Before', 'First'],
  ]);
  // Splitting gives one piece more than there are matches, so Eve's id occurs exactly twice. A
  // gift that carried her id would raise the number.
  expect(JSON.stringify(await as().table(`_storylineId=${_storylineId}`)).split(_id)).toHaveLength(3);
});

it('lets the author of a story pin comments and mark spoilers, but not edit comments', async () => {
  const _storylineId = await story();
  const [first, second] = [await bo.say('First', { _storylineId }), await bo.say('Second', { _storylineId })];
  const put = async (who: Person, { _id }: UserComment, what: string, body: object) =>
    (await who.call(`userComments/${_id}/${what}`, body, 'PUT')).status;
  expect(await put(bo, first, 'pin', { pinned: true })).toBe(403);
  expect(await put(ada, first, 'pin', { pinned: true })).toBe(200);
  // A story has one pinned comment at most, so pinning the second releases the first. The list
  // below is sorted by oldest and still starts with "Second", which shows that the pin outranks
  // the order.
  expect(await put(ada, second, 'pin', { pinned: true })).toBe(200);
  const { data } = await ada.table(`_storylineId=${_storylineId}&sort=old`);
  expect(data.map(({ content, pinned }) => [content, pinned])).toEqual([
    ['Second', true],
    ['First', false],
  ]);
  expect(await put(ada, first, 'spoiler', { spoiler: true })).toBe(200);
  // Bo wrote the comment, but he can't take back a spoiler mark set by the author of the story.
  expect(await put(bo, first, 'spoiler', { spoiler: false })).toBe(403);
  expect(await put(ada, first, 'edit', { content: 'Other words' })).toBe(403);
  expect(await put(bo, second, 'edit', { content: 'Buy this' })).toBe(200);
  // Editing removes the pin. Otherwise Bo could have his words pinned and then swap them for an
  // advertisement under Ada's pin.
  expect((await ada.table(`_storylineId=${_storylineId}`)).data.map(({ pinned }) => pinned)).toEqual([false, false]);
});

it('rejects comments if they are disabled, the story is private or an image comes from another site', async () => {
  // `body` comes after the default content, so the last two checks can replace "Hi" with text that
  // is too long or blank.
  const status = async (body: object) => (await bo.call('userComments', { content: 'Hi', ...body })).status;
  expect(await status({ _storylineId: await story({ commentsDisabled: true }) })).toBe(403);
  // Ada owns the story, so to Bo a private one looks as if it didn't exist: 404 instead of 403.
  expect(await status({ _storylineId: await story({ visibility: 'private' }) })).toBe(404);
  const gif = { id: 'x', url: 'https://elsewhere.example/track.gif' };
  expect(await status({ _storylineId: tale, gif })).toBe(400);
  expect(await status({ _storylineId: tale, content: 'x'.repeat(1001) })).toBe(400);
  expect(await status({ _storylineId: tale, content: ' ' })).toBe(400);
});

it('sends one notification about mentions in a story, with a link to the newest comment', async () => {
  const _storylineId = await story();
  const comment = await bo.say('Hello @Ada, and @nobody', { _storylineId });
  expect(comment.mentions).toMatchObject([{ username: 'ada' }]);
  const [notice, ...others] = (await ada.notices()).filter(({ data }) => data?.link?.includes(comment._id));
  expect(others).toEqual([]);
  expect(notice).toMatchObject({
    category: 'mention',
    type: 'comment',
    data: { link: `/storylines/${_storylineId}?focusComments=true&focusCommentId=${comment._id}` },
  });
  const again = await bo.say('@ada, are you there?', { _storylineId });
  const about = (await ada.notices()).filter(({ data }) => data?.link?.includes(_storylineId));
  // The second mention takes the place of the first: one notification is left for the story, and
  // its link leads to the newer comment.
  expect(about.map(({ data }) => data?.link)).toEqual([expect.stringContaining(again._id)]);
});

it('notifies users only of comments on stories that they may read', async () => {
  // Bo has to own these stories, because Ada could read her own even if they were private.
  const _userId = (await bo.call('auth/profile')).body.data._id;
  const told = async (text: string) => JSON.stringify(await ada.notices()).includes(text);
  const hidden = await story({ _userId, visibility: 'private' });
  await bo.say('@ada in the dark', { _storylineId: hidden });
  expect(await told('in the dark')).toBe(false);
  const open = await story({ _userId, visibility: 'unlisted' });
  await bo.say('@ada in the light', { _storylineId: open });
  expect(await told('in the light')).toBe(true);
  // Uses the same `_id` to make the open story private. A notification that was already delivered
  // must disappear too, so access matters when notifications are read and not just when they are
  // sent.
  await story({ _id: open, _userId, visibility: 'private' });
  expect(await told('in the light')).toBe(false);
});

it('returns a comment together with all its parent comments and its replies', async () => {
  const top = await ada.say('One');
  const middle = await bo.answer(top, 'Two');
  const low = await ada.answer(middle, 'Three');
  await bo.answer(low, 'Four');
  const { comment, parentContext, replies } = await as().thread(low);
  // The parents come first, from the top down, so joining the three parts gives the thread in
  // reading order.
  expect([...parentContext!, comment, ...replies!].map(({ content }) => content)).toEqual([
    'One',
    'Two',
    'Three',
    'Four',
  ]);
  expect(comment.storyline).toMatchObject({ _id: tale });
  const own = (await ada.call('userComments/own?pageSize=1')).body.data;
  // Ada wrote at least "One" and "Three" here, so a page size of 1 must give more than one page.
  expect(own.totalPages).toBeGreaterThan(1);
});

it('stops blocked users from replying anywhere below comments of the user who blocked them', async () => {
  const [vera, abel, cleo] = await Promise.all(
    ['vera', 'abel', 'cleo'].map(async name => as((await server.member(name)).token)),
  );
  const first = await vera!.say('Who has been to the mill?');
  const his = await abel!.answer(first, 'I have.');
  const hers = await cleo!.answer(his, 'So have I.');
  await vera!.call(`users/${his._userId}/block`, {});
  // Abel is refused below Vera's comment at every depth, even under his own reply and under
  // Cleo's, who never blocked him. The id in the text keeps the three answers different.
  const answers = await Promise.all(
    [first, his, hers].map(({ _id }) => abel!.call(`userComments/${_id}/reply`, { content: `And again ${_id}.` })),
  );
  const changed = await abel!.call(`userComments/${his._id}`, { content: 'You again.' }, 'PUT');
  expect([...answers, changed].map(({ status }) => status)).toEqual([403, 403, 403, 403]);
  // The block concerns Abel alone: Cleo may still answer in the same thread, even below his
  // comment.
  expect(await cleo!.answer(his, 'He is gone.')).toMatchObject({ content: 'He is gone.' });
});

it('hides comments of blocked users, and prevents replies, votes and follows between both users', async () => {
  const theirs = await bo.say('You again.');
  const cy = as(await server.guest());
  const ids = async (reader: Person) => (await reader.table()).data.map(({ _id }) => _id);
  expect(await ids(cy)).toContain(theirs._id);
  await cy.call(`users/${theirs._userId}/block`, {});
  expect(await ids(cy)).not.toContain(theirs._id);
  // The block by Cy changes only what Cy sees; Ada's list still has the comment.
  expect(await ids(ada)).toContain(theirs._id);

  const mine = await ada.say('Leave me alone.');
  // Bo has to answer before Ada blocks him, so that there is a comment of his whose editing can be
  // refused afterwards.
  const answer = await bo.answer(mine, 'Why?');
  await ada.call(`users/${theirs._userId}/block`, {});
  expect((await bo.call(`userComments/${mine._id}/reply`, { content: 'No.' })).status).toBe(403);
  expect((await bo.call(`userComments/${answer._id}/edit`, { content: 'No.' }, 'PUT')).status).toBe(403);
  expect((await bo.call('userFollowers', { _targetUserId: mine._userId })).status).toBe(403);
  // The block works in both directions, but with different answers: the blocked user gets 403, and
  // the one who blocked gets 400.
  expect((await ada.call(`userComments/${theirs._id}/reply`, { content: 'No.' })).status).toBe(400);
  expect((await ada.call('userComments/vote', { _id: theirs._id, vote: 'down-vote' })).status).toBe(400);
  // Ada and Bo are shared by the whole suite, so the block must not outlast this test.
  await ada.call(`users/${theirs._userId}/unblock`, {}, 'PUT');
});

it('returns a prepared translation of a comment on request, and includes it from then on', async () => {
  const about = `_storylineId=${createSampleId('storyline', 'lindenau')}`;
  const german = async () => (await ada.table(about)).data.find(({ detectedLang }) => detectedLang === 'de')!;
  const { _id, translations } = await german();
  expect(translations).toBeUndefined();
  const into = (lang: string) => ada.call(`userComments/${_id}/translate`, { lang });
  expect((await into('de')).body.data).toEqual({ sameLanguage: true });
  // French is a valid request without a prepared translation, hence 501, while the other code is
  // rejected as input with 400.
  expect([(await into('fr')).status, (await into('en-x-a1')).status]).toEqual([501, 400]);
  const { content } = (await into('en')).body.data;
  // `toEqual` allows no other language, so the refused requests must not have left an entry
  // behind.
  expect((await ada.table(about)).data.find(comment => comment._id === _id)!.translations).toEqual({ en: { content } });
});

it('finds users by the beginning of their names, and GIFs by keyword', async () => {
  const { data } = (await ada.call('search/users?searchTerm=SO&pageSize=8')).body.data;
  // The search is in capitals and the name in small letters, so this also checks that case doesn't
  // matter.
  expect(data[0]).toMatchObject({ username: 'softowl' });
  const gifs = async (query: string) => (await ada.call(`klipy/gifs?perPage=24&${query}`)).body.data;
  // Unlike the comment table, the GIF pages count from 1.
  expect((await gifs('page=1')).hasNextPage).toBe(true);
  expect((await gifs('page=2')).data.length).toBeGreaterThan(0);
  expect((await gifs('q=goose')).data.map(({ id }: { id: string }) => id)).toEqual(['goose']);
});

it('limits how many comments a user can add in a row, and keeps others visible', async () => {
  const bill = as((await server.member('bill')).token);
  const about = { _storylineId: await story() };
  const begin = async (n: number) => (await bill.call('userComments', { content: `Buy ${n}`, ...about })).status;
  const statuses: number[] = [];
  for (let n = 0; n < 11; n++) statuses.push(await begin(n));
  // Ten comments in a row are accepted and the eleventh is refused. Ada's comment then breaks the
  // row, and Bill may write again.
  expect(statuses).toEqual([...Array<number>(10).fill(200), 400]);
  await ada.say('Is this about the story?', about);
  expect(await begin(12)).toBe(200);

  const _storylineId = await story();
  const honest = await ada.say('I liked the miller.', { _storylineId });
  // Nine stay below the limit of ten in a row, so none is refused and all of them compete with
  // Ada's older comment.
  for (let n = 0; n < 9; n++) await bill.say(`Buy ${n}`, { _storylineId });
  const { data } = await as().table(`_storylineId=${_storylineId}`);
  // Index 2 means that just two of Bill's nine comments stand before Ada's, so one busy user can't
  // push the others out of sight.
  expect(data.findIndex(({ _id }) => _id === honest._id)).toBe(2);
});
