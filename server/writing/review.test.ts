/*
 * Tests the path of a story from saving through review to publication, and what authors and other
 * users see at each stage. Reviews are held back before each test and triggered one at a time, so
 * a test can look at the state before and after a decision. Most tests share one server and create
 * members of their own where quotas, notifications or copied summaries would otherwise interfere.
 * A few start separate servers for restarts and for disabled publishing.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Storyline } from '@/types/storyline';
import { openTestServer, startTestServer, type TestServer, type TestUser } from '../testing';

const server = openTestServer();
let ada: TestUser;
let bo: TestUser;

/**
 * Takes the server as a parameter, because some tests start their own and need the same helper
 * there.
 */
const callOf = (on: TestServer) => async (who: TestUser, path: string, body?: object, method?: 'PUT' | 'DELETE') => {
  const answer = await on.call(path, { token: who.token, body, method });
  return { ...answer, data: answer.body?.data };
};
const call: ReturnType<typeof callOf> = (...args) => callOf(server)(...args);
const read = async (who: TestUser, id: string): Promise<Storyline> => (await call(who, `storylines/${id}`)).data;
/**
 * Without a verdict, the built-in checks decide about the waiting story. A test passes isAccepted
 * to force the result.
 */
const decide = (storylineId: string, verdict: object = {}) =>
  server.call('/control/reviews', { body: { storylineId, ...verdict } });
/** Reviews wait until the test triggers them. */
const hold = (held: boolean) => server.call('/control/speed', { body: { full: true, held } });

/**
 * Long enough to pass the check for short plots, which rejects a plot such as "A mill.".
 */
const plot =
  'The mill grinds at night, and nobody in the village has brought any wheat to it for eleven years. '.repeat(8);
/**
 * Builds a body that passes the review unless the test changes something. The values in more come
 * last and override the defaults. A new picture record is created for the user on each call, since
 * media must belong to the author.
 */
async function story(who: TestUser, more: object = {}) {
  const { _id: _userId } = (await call(who, 'auth/profile')).data;
  const row = { _userId, type: 'image', url: 'media://covers/ferrywoman.webp' };
  const { body: picture } = await server.call('/control/records', { body: { collection: 'media', row } });
  const [tag] = (await call(who, 'tags/list')).data;
  return {
    title: 'The Night Mill',
    plotSummary: 'Somebody is grinding flour. Nobody has brought wheat.',
    plot,
    category: 'mystery',
    firstMessages: ['The wheel turns.'],
    tags: [tag],
    media: [{ _id: picture._id }],
    visibility: 'public',
    ...more,
  };
}

beforeAll(async () => {
  ada = await server.member('ada');
  bo = await server.member('bo');
});
// Without this, a review could finish before the test has checked the waiting state. Tests that
// want reviews to run by themselves release the hold.
beforeEach(() => hold(true));
afterEach(() => hold(false));

it('publishes a story together with its characters after the review', async () => {
  const { data: ned } = await call(ada, 'characters', { name: 'Ned', visibility: 'hidden' });
  const characterSnapshots = [{ _id: ned._id, update: true }];
  const { _id } = (await call(ada, 'storylines', await story(ada, { characterSnapshots }))).data;
  expect(await read(ada, _id)).toMatchObject({ status: 'reviewing' });
  // Until the decision, other users get the same answer as for a story that doesn't exist.
  expect((await call(bo, `storylines/${_id}`)).status).toBe(404);
  expect((await call(ada, `storylines/${_id}/queue-position`)).data).toEqual({ inQueue: true, position: 1, total: 1 });
  expect((await call(bo, 'storylines/queue/count')).data).toEqual({ count: 1 });
  // A story in review already uses up the quota, so 4 of 5 remain before anything is published.
  expect((await call(ada, 'storylines/publish-quota')).data).toMatchObject({ remaining: 4, max: 5 });

  await call(bo, 'userFollowers', { _targetUserId: (await read(ada, _id))._userId });
  await decide(_id);
  expect(await read(bo, _id)).toMatchObject({ status: 'approved', monetized: true, version: 1 });
  // The character was hidden and becomes public together with the story that contains it.
  expect((await call(bo, `characters/${ned._id}`)).data).toMatchObject({ name: 'Ned', visibility: 'public' });
  const { data: notices } = await call(ada, 'notifications');
  expect(JSON.stringify(notices)).toContain('storyline-edit-approved');
});

it('hides a character’s secrets after its secret story is published, unless the author reveals them', async () => {
  const ines = await server.member('ines');
  const person = { name: 'Ivo', description: 'Quiet.', promptDescription: 'BURIED', advancedMode: true };
  const { data: ivo } = await call(ines, 'characters', { ...person, visibility: 'hidden' });
  const words = { title: 'The Quiet Man', plotSummary: 'He counts the boats, and one is missing every morning.' };
  const secret = { secretMode: true, promptPlot: 'He sinks them.', advancedMode: true };
  const body = await story(ines, { ...words, ...secret, characterSnapshots: [{ _id: ivo._id, update: true }] });
  const { _id } = (await call(ines, 'storylines', body)).data;
  await decide(_id);
  const told = async (who: TestUser) => (await call(who, `characters/${ivo._id}`)).data.promptDescription;
  // After publication the secret description is missing for others, while its author still gets
  // it.
  expect([await told(bo), await told(ines)]).toEqual([undefined, 'BURIED']);

  // Sets secretMode to false directly in the record, which stands for the author's choice to
  // reveal this character.
  const row = { ...(await call(ines, `characters/${ivo._id}`)).data, secretMode: false };
  await server.call('/control/records', { body: { collection: 'characters', row } });
  await call(ines, 'storylines', { _id, changeLog: 'A word.', title: 'The Quiet Man of Saltmere' });
  await decide(_id);
  expect(await read(bo, _id)).toMatchObject({ title: 'The Quiet Man of Saltmere' });
  // The update of the secret story is accepted as well, but it must not hide the character again.
  expect(await told(bo)).toBe('BURIED');
});

it('hides the secrets of characters when a story in secret mode is shared by link', async () => {
  const ona = await server.member('ona');
  const person = { description: 'Quiet.', promptDescription: 'BURIED', advancedMode: true, visibility: 'unlisted' };
  // The three characters stand for the three ways into a story: as a character, as a persona and
  // through a codex entry.
  const [lead, persona, guest] = await Promise.all(
    ['Ivo', 'Una', 'Odd'].map(async name => (await call(ona, 'characters', { ...person, name })).data._id as string),
  );
  const told = (who: TestUser) =>
    Promise.all([lead, persona, guest].map(async id => (await call(who, `characters/${id}`)).data.promptDescription));
  const cast = {
    characterSnapshots: [{ _id: lead }],
    personaSnapshots: [{ _id: persona }],
    codex: [{ title: 'Odd', assets: [{ type: 'character', _characterId: guest }] }],
  };
  const body = await story(ona, { title: 'The Quiet Pier', secretMode: true, advancedMode: true, ...cast });
  const { _id } = (await call(ona, 'storylines', { ...body, visibility: 'private' })).data;
  // A private story changes nothing. The secrets disappear only when the story becomes reachable
  // by link, and that needs no review.
  expect(await told(bo)).toEqual(['BURIED', 'BURIED', 'BURIED']);
  await call(ona, 'storylines', { _id, visibility: 'unlisted' });
  expect(await told(bo)).toEqual([undefined, undefined, undefined]);
  expect(await told(ona)).toEqual(['BURIED', 'BURIED', 'BURIED']);

  await call(ona, 'characters', { _id: lead, secretMode: false });
  await call(ona, 'storylines', { _id, changeLog: 'A word.' });
  // Revealing one character is respected by later saves of the story, and the other two stay
  // protected.
  expect(await told(bo)).toEqual(['BURIED', undefined, undefined]);
});

it('treats a summary as a copy only if it is newer than the original', async () => {
  const plotSummary = 'Two sisters inherit a lighthouse, and only one of them wants it.';
  // New members replace the shared ada and bo inside this test, so that summaries from other tests
  // don't belong to the same authors.
  const [ada, bo, eve] = [await server.member('first'), await server.member('copier'), await server.member('third')];
  const write = async (who: TestUser, more: object = {}) =>
    (await call(who, 'storylines', await story(who, { plotSummary, ...more }))).data._id as string;
  // Saved first but unlisted, so this summary is older than the copy although it is published
  // later.
  const hers = await write(ada, { visibility: 'unlisted' });
  const copied = await write(bo);
  await decide(copied);
  await call(ada, 'storylines', { _id: hers, visibility: 'public' });
  await decide(hers);
  // Differs only by a doubled space and a letter that looks the same but is another character. The
  // comparison has to see through both, as it does with the punctuation in the title.
  const nearly = plotSummary.replace('inherit a lighthouse', 'inherit  a lighthоuse');
  const third = await write(eve, { plotSummary: nearly, title: 'The Night-Mill.' });
  await decide(third);
  await call(eve, `storylines/${third}/appeal`, { message: 'It is mine.' });
  // An appeal doesn't help against a copied summary, so the third story stays rejected.
  await decide(third);
  const statuses = [await read(bo, copied), await read(ada, hers), await read(eve, third)].map(({ status }) => status);
  expect(statuses).toEqual(['approved', 'approved', 'rejected']);
});

// The draft records when the author first wrote the new summary. The other story is saved after
// it, so the author's later submission is still accepted.
it('accepts an updated summary if its draft is older than another author’s copy', async () => {
  const [author, copier] = [await server.member('updater'), await server.member('quick')];
  const plotSummary = 'Three cousins find a bell below the ice, and it rings whenever one of them lies.';
  const { _id } = (await call(author, 'storylines', await story(author))).data;
  await decide(_id);
  const update = (more: object) => call(author, 'storylines', { _id, plotSummary, visibility: 'public', ...more });
  await update({ saveAsDraft: true });
  const copied = (await call(copier, 'storylines', await story(copier, { plotSummary, title: 'Bell' }))).data._id;
  await decide(copied);
  // Submits the draft together with a new title, so the review sees the summary from the earlier
  // draft.
  await update({ title: 'Below the Ice' });
  await decide(_id);
  expect(await read(copier, _id)).toMatchObject({ title: 'Below the Ice', plotSummary });
});

it('doesn’t treat a summary as a copy of an older list of the same words', async () => {
  const [list, author] = [await server.member('lister'), await server.member('later')];
  const plotSummary = 'A young man comes home to the old house by the sea and finds that his father has a secret.';
  // The older text has the same words in reverse order. A comparison that ignored word order would
  // wrongly reject the later story.
  const words = plotSummary.replace('.', '').split(' ').reverse().join(' ');
  const written = [];
  for (const [who, text] of [[list, words] as const, [author, plotSummary] as const]) {
    const { _id } = (await call(who, 'storylines', await story(who, { plotSummary: text, title: text.slice(0, 9) })))
      .data;
    await decide(_id);
    written.push((await read(who, _id)).status);
  }
  expect(written).toEqual(['approved', 'approved']);
});

it('rejects an older story that takes over the summary of a newer one', async () => {
  const theirs = {
    title: 'The Keeper of Saltmere',
    plotSummary: 'A keeper lights a lamp for a ship that sank last year.',
  };
  const [thief, author] = [await server.member('thief'), await server.member('author')];
  const write = async (who: TestUser, more: object) => {
    const { _id } = (await call(who, 'storylines', await story(who, more))).data;
    await decide(_id);
    return _id as string;
  };
  // Both stories are older than the other author's, but they had different summaries at first. One
  // is already public and the other private, which covers an update as well as a first
  // publication.
  const [open, hidden] = [
    await write(thief, {
      title: 'Shell',
      plotSummary: 'It tells whoever listens what it has heard, and to whom it belongs.',
    }),
    await write(thief, { visibility: 'private' }),
  ];
  const hers = await write(author, theirs);
  for (const _id of [open, hidden]) {
    await call(thief, 'storylines', { _id, ...theirs, visibility: 'public' });
    await decide(_id);
  }
  // The rightful author can still publish changes while the other two stories are around.
  await call(author, 'storylines', { _id: hers, plot: `${'She trims the wick and waits for them. '.repeat(5)}` });
  await decide(hers);
  // The public story still shows its old title, because a rejected update leaves the published
  // version in place. The private one had no published version and is rejected itself.
  expect([await read(author, open), await read(thief, hidden), await read(author, hers)]).toMatchObject([
    { title: 'Shell' },
    { status: 'rejected' },
    { status: 'approved', plot: expect.stringContaining('wick') },
  ]);
});

it('rejects a summary that was copied into an older story in several steps', async () => {
  const [thief, author] = [await server.member('stepper'), await server.member('robbed')];
  const theirs =
    'Every autumn the orchard lends its oldest tree to the drowned, and Maren must choose who climbs down.';
  // The 18 words match the 18 words of the other author's summary, so both can be exchanged word
  // by word.
  const own = Array.from({ length: 18 }, (_, i) => `word${i}x`);
  const notes = Array.from({ length: 300 }, (_, i) => `note${i}x`).join(' ');
  const [slow, quick] = await Promise.all(
    [own.join(' '), notes].map(
      async plotSummary =>
        (await call(thief, 'storylines', await story(thief, { plotSummary, visibility: 'private' }))).data
          ._id as string,
    ),
  );
  const title = 'The Lending Tree';
  const long = notes.slice(0, 1500);
  const open = (await call(thief, 'storylines', await story(thief, { plotSummary: long }))).data._id as string;
  await decide(open);
  const { _id } = (await call(author, 'storylines', await story(author, { title, plotSummary: theirs }))).data;
  await decide(_id);
  const taken = theirs.split(' ');
  // Nine saves replace two more words each time: with i = 2 the first two are taken over, and with
  // i = 18 the whole text is. No single step looks like a new summary, yet the result must not
  // count as old.
  for (let i = 2; i <= taken.length; i += 2)
    await call(thief, 'storylines', { _id: slow, plotSummary: [...taken.slice(0, i), ...own.slice(i)].join(' ') });
  // The second way is to append the summary to a long text of one's own and to cut that text away
  // later.
  await call(thief, 'storylines', { _id: quick, plotSummary: `${notes} ${theirs}` });
  for (const copy of [slow!, quick!]) {
    await call(thief, 'storylines', { _id: copy, title, plotSummary: theirs, visibility: 'public' });
    await decide(copy);
    expect(await read(thief, copy)).toMatchObject({ plotSummary: theirs, status: 'rejected' });
  }
  await call(thief, 'storylines', { _id: open, title, plotSummary: `${long} ${theirs}` });
  await decide(open);
  // Here the long text stays in place, so the story's summary as a whole is not a copy and the
  // update is accepted.
  expect(await read(author, open)).toMatchObject({ title });
  await call(author, 'storylines', { _id, plotSummary: theirs.replace('must choose', 'chooses') });
  await decide(_id);
  // Although a public story now contains the author's summary, a small change to the original is
  // still accepted.
  expect((await read(thief, _id)).plotSummary).toContain('chooses');
});

it('doesn’t review a published title and summary again because of later texts', async () => {
  const [older, author] = [await server.member('elder'), await server.member('settled')];
  const words = {
    title: 'The Boat',
    plotSummary: 'A boat that nobody may keep comes back each dawn with a new owner.',
  };
  const { data: person } = await call(author, 'characters', { name: 'Una', descriptionSummary: words.plotSummary });
  const cast = { ...words, characterSnapshots: [{ _id: person._id }] };
  const { _id } = (await call(author, 'storylines', await story(author, cast))).data;
  await decide(_id);
  const { _id: _userId } = (await call(older, 'auth/profile')).data;
  // The early date makes these records older than the author's story, although they are added
  // after its approval.
  const open = { _userId, visibility: 'public', status: 'approved', createdAt: '2020-01-01T00:00:00.000Z' };
  for (const [collection, row] of [
    ['storylines', { ...words, ...open }],
    ['characters', { name: 'Una', descriptionSummary: words.plotSummary, ...open }],
  ])
    await server.call('/control/records', { body: { collection, row } });
  // Title and summary are unchanged, so the matching older texts must not matter for this update.
  await call(author, 'storylines', { _id, plot: `${plot} And once more.` });
  await decide(_id);
  expect((await read(older, _id)).plot).toContain('once more');
  await hold(false);
  await call(author, 'characters', { _id: person._id, description: 'She has a dog.' });
  // With the hold released, the character is reviewed in the background, so the test waits briefly
  // for the result.
  await new Promise(resolve => setTimeout(resolve, 50));
  expect((await call(older, `characters/${person._id}`)).data.description).toBe('She has a dog.');
});

it('rejects a story with reasons that its author can fix or appeal against', async () => {
  const short = await story(ada, { plot: 'A mill.', title: 'Short', tags: [] });
  const { _id } = (await call(ada, 'storylines', short)).data;
  // An appeal is possible only after a rejection, and this story is still waiting for its review.
  expect((await call(ada, `storylines/${_id}/appeal`, { message: 'Why?' })).status).toBe(400);
  await decide(_id);
  const { status, reason } = await read(ada, _id);
  // The reasons arrive in one text, with the missing tags before the short plot.
  expect([status, reason]).toEqual(['rejected', expect.stringMatching(/tags[\s\S]*short/)]);

  await call(ada, 'storylines', { _id, tags: (await story(ada)).tags });
  await decide(_id);
  // After the tags are added, the short plot remains as a reason, so fixing one problem doesn't
  // hide another.
  expect((await read(ada, _id)).reason).toMatch(/short/);
  expect((await call(ada, `storylines/${_id}/appeal`, { message: ' ' })).status).toBe(400);
  await call(ada, `storylines/${_id}/appeal`, { message: 'It is short on purpose.' });
  expect(await read(ada, _id)).toMatchObject({ status: 'appealing', appealReason: 'It is short on purpose.' });
  await decide(_id);
  expect(await read(bo, _id)).toMatchObject({ title: 'Short' });
  const { data } = await call(ada, `storylines/${_id}/reviewHistory?page=1&pageSize=2`);
  // The history has two rejections, the appeal and the approval, which makes 4. A page of two
  // starts with the newest.
  expect([data.total, data.history.map(({ type }: { type: string }) => type)]).toEqual([4, ['approved', 'appealed']]);
  expect((await call(bo, `storylines/${_id}/reviewHistory`)).status).toBe(403);

  await call(ada, 'storylines', { _id, title: 'Short and sweet' });
  await decide(_id);
  // The appeal settled the short plot, so a change of the title alone isn't rejected for it again.
  expect(await read(bo, _id)).toMatchObject({ title: 'Short and sweet' });
  await call(ada, 'storylines', { _id, plot: 'Two mills.' });
  await decide(_id);
  // A new short plot is judged afresh. The reason is stored on the revision, since the published
  // version remains approved.
  expect((await read(ada, _id)).revision?.reason).toMatch(/short/);
});

it('limits appeals to the number of stories that a user may publish', async () => {
  const cy = await server.member('stubborn');
  const { _id: _userId } = (await call(cy, 'auth/profile')).data;
  const answers: number[] = [];
  for (let i = 0; i < 6; i++) {
    // The rejected stories are written directly to the store, which avoids six separate reviews.
    const row = { _userId, title: `Refused ${i}`, plot, visibility: 'public', status: 'rejected', reason: 'Short.' };
    const { body } = await server.call('/control/records', { body: { collection: 'storylines', row } });
    answers.push((await call(cy, `storylines/${body._id}/appeal`, { message: 'No.' })).status);
  }
  // The first five appeals use up the weekly limit of 5, so the sixth is refused.
  expect(answers).toEqual([200, 200, 200, 200, 200, 403]);
});

it('hides an update until it is accepted, and keeps the old version in existing chats', async () => {
  const first = await story(ada, {
    title: 'One',
    reminder: 'Dust.',
    codex: [{ title: 'Key', unlockable: true, assets: [{ type: 'text', content: 'Iron.' }] }],
  });
  const { _id } = (await call(ada, 'storylines', first)).data;
  await decide(_id);
  const { data: chat } = await call(bo, 'chats', { _storylineId: _id });
  await call(bo, `chats/${chat._id}/start`, { personaName: 'Bo' });

  // Null removes the reminder. The draft has to record that in bodyUnset, since a missing field
  // would look like one that wasn't changed.
  await call(ada, 'storylines', { _id, title: 'Two', reminder: null, saveAsDraft: true });
  const { data: own } = await call(ada, `storylines/${_id}`);
  const revision = { status: 'draft', targetVersion: 2, revisionVersion: 1, bodyUnset: ['reminder'] };
  expect(own).toMatchObject({ title: 'One', draft: true, revision, pendingRevision: { status: 'draft' } });
  // Other users must find no trace of the draft, neither its title nor any revision field.
  expect(JSON.stringify(await read(bo, _id))).not.toMatch(/Two|revision/i);
  expect((await call(ada, `storylines/${_id}?draft=true`)).data.title).toBe('Two');
  const preview = { _storylineId: _id, draft: true };
  expect((await call(ada, 'chats', preview)).data).toMatchObject({
    isRevisionPreview: true,
    storylineSnapshot: { title: 'Two' },
  });
  // Bo's request for the draft is ignored rather than refused, and he gets a chat with the
  // published version.
  expect((await call(bo, 'chats', preview)).data.storylineSnapshot.title).toBe('One');

  // Saving without changes or saveAsDraft submits the existing draft for review.
  await call(ada, 'storylines', { _id });
  expect((await read(ada, _id)).revision).toMatchObject({ status: 'reviewing', revisionVersion: 1 });
  await decide(_id, { isAccepted: false, reason: 'Too loud.' });
  // The rejection concerns only the update, so the story stays approved under its old title.
  expect(await read(ada, _id)).toMatchObject({ title: 'One', status: 'approved', revision: { reason: 'Too loud.' } });
  await call(ada, 'storylines', { _id, title: 'Three', notifyCollectors: true });
  await decide(_id);
  const published = await read(ada, _id);
  // Only accepted updates raise the version: the rejected attempt in between didn't, so the number
  // is 2. The codex wasn't sent again and is carried over.
  expect(published).toMatchObject({ title: 'Three', version: 2, codex: [{ assets: [{ content: 'Iron.' }] }] });
  for (const name of ['revision', 'draft', 'reminder', 'notifyCollectors']) expect(published).not.toHaveProperty(name);
  const { data: playing } = await call(bo, `chats/${chat._id}`);
  expect(playing).toMatchObject({ updateStatus: 'outdated' });
  // The running chat still plays version 1 and is merely told that a newer one exists.
  expect(playing.storylineSnapshot.version).toBe(1);
  const { data: tried } = await call(ada, `chats/storyline/${_id}`);
  expect((await call(ada, `chats/${tried._id}`)).data).toMatchObject({
    updateStatus: 'outdated',
    isRevisionPreview: true,
  });
  // Moving the author's preview chat to the latest version turns it into an ordinary chat, without
  // the preview and outdated marks.
  const { data: latest } = await call(ada, `chats/${tried._id}/latest`, {}, 'PUT');
  expect([latest.storylineSnapshot.title, latest.isRevisionPreview, latest.updateStatus]).toEqual([
    'Three',
    undefined,
    undefined,
  ]);
  await call(ada, 'storylines', { _id, visibility: 'private' });
  // Once the story is private, the player's chat continues but no longer refers to the story or to
  // updates.
  for (const news of ['updateStatus', 'storyline'])
    expect((await call(bo, `chats/${chat._id}`)).data).not.toHaveProperty(news);
});

it('hides a draft from other users, even if they have the link to the story', async () => {
  const eli = await server.member('drafter');
  const { _id } = (await call(eli, 'storylines', await story(eli, { title: 'One', visibility: 'unlisted' }))).data;
  const draft = { _id, title: 'Two', saveAsDraft: true };
  const titles = async () => [
    (await read(bo, _id)).title,
    (await call(eli, `storylines/${_id}?draft=true`)).data.title,
  ];
  // The second round also asks for public visibility, which must not publish the text of a draft
  // either.
  for (const more of [{}, { visibility: 'public' }]) {
    await call(eli, 'storylines', { ...draft, ...more });
    expect(await titles()).toEqual(['One', 'Two']);
  }
  await call(eli, 'storylines', { _id, title: 'One' });
  // The saved title equals the published one again, so no difference is left and the revision
  // disappears.
  expect(await read(eli, _id)).not.toHaveProperty('revision');
  await call(eli, 'storylines', draft);
  await call(eli, 'storylines', { _id });
  // An unlisted story isn't reviewed, so submitting the draft changes the text at once.
  expect(await titles()).toEqual(['Two', 'Two']);

  await call(eli, 'storylines', { _id, visibility: 'public' });
  await decide(_id, { isAccepted: true });
  // Changing the visibility takes effect immediately, while the new title remains a draft.
  await call(eli, 'storylines', { ...draft, title: 'Three', visibility: 'unlisted' });
  expect(await titles()).toEqual(['Two', 'Three']);
  expect(await read(eli, _id)).toMatchObject({ visibility: 'unlisted' });

  for (const visibility of ['unlisted', 'public']) {
    const { data } = await call(
      eli,
      'storylines',
      await story(eli, { title: visibility, visibility, saveAsDraft: true }),
    );
    // The forced approval must have no effect, because a story that was only saved as a draft
    // isn't waiting for review.
    await decide(data._id, { isAccepted: true });
    expect([data.title, (await call(bo, `storylines/${data._id}`)).status]).toEqual([visibility, 404]);
  }
});

it('withdraws an update on request, and unpublishes the story when it becomes private', async () => {
  const { _id } = (await call(ada, 'storylines', await story(ada, { title: 'Back' }))).data;
  await decide(_id);
  await call(ada, 'storylines', { _id, title: 'Forth' });
  // Only the author may withdraw an update, and withdrawing it brings back the published title for
  // the author too.
  expect((await call(bo, `storylines/${_id}/revision`, undefined, 'DELETE')).status).toBe(403);
  await call(ada, `storylines/${_id}/revision`, undefined, 'DELETE');
  expect(await read(ada, _id)).not.toHaveProperty('revision');
  expect(await read(ada, _id)).toMatchObject({ title: 'Back' });
  await call(ada, 'storylines', { _id, title: 'Forth' });
  // Private stories need no review, so the waiting title is applied directly and the review status
  // disappears.
  await call(ada, 'storylines', { _id, visibility: 'private' });
  const taken = await read(ada, _id);
  expect(taken).not.toHaveProperty('status');
  // The version number increases, because existing playthroughs still have the old text.
  expect(taken).toMatchObject({ title: 'Forth', version: 2 });
  expect((await call(bo, `storylines/${_id}`)).status).toBe(404);
});

it('counts a publication in the weekly quota even after the story was deleted', async () => {
  const gil = await server.member('gil');
  const { _id } = (await call(gil, 'storylines', await story(gil, { plotSummary: 'Gone.' }))).data;
  await decide(_id);
  // The second approval is an update and doesn't count, so together with the deleted story 5 − 1 =
  // 4 remain.
  await call(gil, 'storylines', { _id, title: 'Again' });
  await decide(_id);
  await call(gil, `storylines/${_id}`, undefined, 'DELETE');
  expect((await call(gil, 'storylines/publish-quota')).data).toMatchObject({ remaining: 4 });
});

it('unpublishes characters with their story, unless another story uses them', async () => {
  const hal = await server.member('hal');
  // The two characters start with different visibilities, so the test can tell whether each gets
  // its own one back.
  const cast = await Promise.all(
    [
      { name: 'Only Here', visibility: 'hidden' },
      { name: 'Everywhere', visibility: 'unlisted' },
    ].map(async one => (await call(hal, 'characters', one)).data),
  );
  const characterSnapshots = cast.map(({ _id }) => ({ _id, update: true }));
  const seen = () =>
    Promise.all(cast.map(async ({ _id }) => (await call(hal, `characters/${_id}`)).data.visibility as string));
  const [first, second] = [
    (await call(hal, 'storylines', await story(hal, { plotSummary: 'Two at a mill.', characterSnapshots }))).data,
    (
      await call(
        hal,
        'storylines',
        await story(hal, { title: 'Again', plotSummary: 'The same two.', characterSnapshots }),
      )
    ).data,
  ];
  await decide(first._id);
  await decide(second._id);
  expect(await seen()).toEqual(['public', 'public']);
  await call(hal, 'storylines', { _id: first._id, visibility: 'private' });
  // The second story is still public and contains both characters, so they stay public as well.
  expect(await seen()).toEqual(['public', 'public']);
  await call(hal, 'storylines', { _id: second._id, visibility: 'private' });
  // With the last public story gone, each character returns to the visibility it had before
  // publication.
  expect(await seen()).toEqual(['hidden', 'unlisted']);
  expect((await call(bo, `characters/${cast[0]._id}`)).status).toBe(404);
  await call(hal, 'storylines', { _id: first._id, visibility: 'public' });
  await decide(first._id);
  await call(hal, `storylines/${second._id}`, undefined, 'DELETE');
  await call(hal, `storylines/${first._id}`, undefined, 'DELETE');
  // Deleting the stories differs from making them private: the character that was hidden ends up
  // private, and the unlisted one returns to unlisted.
  expect(await seen()).toEqual(['private', 'unlisted']);
});

it('reviews a change to a published character before other users see it', async () => {
  const { data: ned } = await call(ada, 'characters', { name: 'Ned', visibility: 'private' });
  // A character can't be made public directly. The request is lowered to unlisted, and the review
  // of a story does the rest.
  expect((await call(ada, 'characters', { _id: ned._id, visibility: 'public' })).data.visibility).toBe('unlisted');
  const cast = { characterSnapshots: [{ _id: ned._id, version: 1, update: true }], title: 'Three men' };
  const { _id } = (await call(ada, 'storylines', await story(ada, cast))).data;
  await decide(_id);
  await call(ada, 'characters', { _id: ned._id, name: 'Edward' });
  // The author sees the published name with the change beside it as a draft; other users don't get
  // the draft field.
  expect((await call(ada, `characters/${ned._id}`)).data).toMatchObject({
    name: 'Ned',
    draft: { body: { name: 'Edward' } },
  });
  expect((await call(bo, `characters/${ned._id}`)).data).not.toHaveProperty('draft');
  await hold(false);
  // The change is reviewed in the background after the hold ends, so the test allows it a moment.
  await new Promise(resolve => setTimeout(resolve, 50));
  expect((await call(bo, `characters/${ned._id}`)).data).toMatchObject({ name: 'Edward', status: 'approved' });
});

it('reviews the characters of a story before they are public', async () => {
  const fay = await server.member('fay');
  const person = async (more: object) =>
    (await call(fay, 'characters', { name: 'Mo', visibility: 'hidden', ...more })).data._id as string;
  const publish = async (_id: string) => {
    // The character's id serves as the summary, which keeps the summaries of these stories
    // different from each other.
    const { data } = await call(
      fay,
      'storylines',
      await story(fay, { plotSummary: _id, characterSnapshots: [{ _id }] }),
    );
    await decide(data._id);
    return read(fay, data._id);
  };
  const advert = await publish(await person({ descriptionSummary: 'See www.example.com' }));
  // A link in a character's summary is enough to reject the whole story.
  expect([advert.status, advert.reason]).toEqual(['rejected', expect.stringContaining('links')]);
  // Older records may contain texts that can't be saved any more.
  const kept = (await call(fay, `characters/${await person({})}`)).data;
  // Sixty combining accents on one letter distort the text around it. The record is written
  // directly, so the check during review is what gets tested.
  const row = { ...kept, descriptionSummary: `Mo${'\u0301'.repeat(60)}` };
  await server.call('/control/records', { body: { collection: 'characters', row } });
  expect((await publish(kept._id)).reason).toContain('distort');
  const adult = await person({ description: 'Writes porn.' });
  expect(await publish(adult)).toMatchObject({ status: 'approved' });
  // The story is accepted, but this character isn't published with it and other users can't open
  // it.
  expect((await call(bo, `characters/${adult}`)).status).toBe(404);
});

it('shows the public only reviewed content, and characters that their authors have published', async () => {
  const [ivy, jon] = [await server.member('ivy'), await server.member('jon')];
  const { data: mo } = await call(ivy, 'characters', { name: 'Mo', visibility: 'hidden' });
  const publish = async (who: TestUser, id: string) => {
    // The author's name in the summary keeps the two members' stories from being taken for copies
    // of each other.
    const words = { plotSummary: `By ${who.username}`, characterSnapshots: [{ _id: id }] };
    const body = await story(who, { ...words, defaultCharacterVisibility: 'unlisted' });
    const { _id } = (await call(who, 'storylines', body)).data;
    await decide(_id);
    return read(who, _id);
  };
  const { _id, status } = await publish(ivy, mo._id);
  expect(status).toBe('approved');
  await call(ivy, 'characters', { _id: mo._id, name: 'www.example.com' });
  const nameFor = async (who: TestUser) => (await read(who, _id!)).characters?.[0]?.name;
  // The author sees the new name at once. Others still see the reviewed one, although the story
  // was approved before the change.
  expect([await nameFor(ivy), await nameFor(jon)]).toEqual(['www.example.com', 'Mo']);

  // The character became visible through its author's story, but that doesn't allow another author
  // to publish it.
  const lent = await publish(jon, mo._id);
  expect([lent.status, lent.reason]).toEqual(['rejected', expect.stringContaining('another author')]);
  await server.call('/control/records', {
    body: { collection: 'characters', row: { _id: 'open', visibility: 'public' } },
  });
  // A character that is public in its own right may be used by another author, so the same steps
  // now succeed.
  expect(await publish(jon, 'open')).toMatchObject({ status: 'approved' });
});

it('notifies readers of story updates, except those who blocked the author, and limits the number', async () => {
  const [cy, di, ed] = [await server.member('cy'), await server.member('di'), await server.member('ed')];
  const { _id, _userId } = (await call(cy, 'storylines', await story(cy, { plotSummary: 'Parts.' }))).data;
  await decide(_id);
  for (const reader of [di, ed]) await call(reader, 'userActivities', { type: 'collects', _storylineId: _id });
  // Ed collects the story before blocking its author, so the missing notices can only come from
  // the block.
  await call(ed, `users/${_userId}/block`, {});
  for (let n = 0; n < 12; n++) {
    await call(cy, 'storylines', { _id, title: `Part ${n}`, notifyCollectors: true });
    await decide(_id);
  }
  // Splitting at the phrase gives one part more than there are matches, so subtracting 1 counts
  // the notices.
  const told = async (who: TestUser) =>
    JSON.stringify((await call(who, 'notifications?pageSize=100')).data).split('has a new version').length - 1;
  expect(await told(ed)).toBe(0);
  expect(await told(di)).toBeGreaterThan(5);
  // Twelve updates were announced. The bounds show that several arrive but not all, without fixing
  // the exact limit.
  expect(await told(di)).toBeLessThan(12);
});

it('finishes a pending review when the server restarts', async () => {
  // Both servers use this directory, so the second one finds the story that the first one left in
  // review.
  const dataDir = mkdtempSync(join(tmpdir(), 'review-'));
  const before = await startTestServer({ dataDir });
  const cy = await before.member('cy');
  // The hold belongs to the first server. The second starts without one and can finish the review.
  await before.call('/control/speed', { body: { full: true, held: true } });
  const { data } = await callOf(before)(cy, 'storylines', { title: 'Bare', visibility: 'public' });
  expect(data.status).toBe('reviewing');
  await before.close();
  const after = await startTestServer({ dataDir });
  // The story has little more than a title, so the finished review must reject it.
  expect((await callOf(after)(cy, `storylines/${data._id}`)).data.status).toBe('rejected');
  await after.close();
  rmSync(dataDir, { recursive: true });
});

it('rejects a story whose characters have become too long since they were added', async () => {
  const dora = await server.member('dora');
  const ids: string[] = [];
  for (let i = 0; i < 6; i++) {
    const { data } = await call(dora, 'characters', {
      name: `Miller ${i}`,
      description: 'Dusty.',
      visibility: 'unlisted',
    });
    ids.push(data._id);
  }
  const characterSnapshots = ids.map(id => ({ _id: id }));
  const { _id } = (await call(dora, 'storylines', await story(dora, { characterSnapshots }))).data;
  // The text has 7 × 14,000 = 98,000 characters. Three fields in six characters bring the story to
  // about 1,764,000.
  const long = 'Flour. '.repeat(14_000);
  // The characters change after the story was submitted, so the review has to measure them as they
  // are at the time of the decision.
  for (const id of ids) {
    const words = { description: long, promptDescription: `${long}!`, exampleDialogue: long };
    await call(dora, 'characters', { _id: id, advancedMode: true, ...words });
  }
  await decide(_id);
  expect((await read(dora, _id)).reason).toMatch(/too long for a story/);
});

it('rejects new publications while publishing is disabled, but accepts changes to public stories', async () => {
  const closed = await startTestServer({ isPublishingOpen: false });
  const eve = await closed.member('eve');
  const save = (body: object) => callOf(closed)(eve, 'storylines', { title: 'Mine', ...body });
  expect((await save({ visibility: 'public' })).status).toBe(403);
  const { data } = await save({ visibility: 'unlisted' });
  expect((await save({ _id: data._id, visibility: 'public' })).body.message).toMatch(/not available yet/);
  // The refused request must leave the story as it was, still unlisted.
  expect((await callOf(closed)(eve, `storylines/${data._id}`)).data.visibility).toBe('unlisted');
  // Makes the story public directly in the store, as if it had been published before publishing
  // was disabled.
  const row = { ...data, visibility: 'public', status: 'approved', publishedAt: new Date().toISOString() };
  await closed.call('/control/records', { body: { collection: 'storylines', row } });
  expect((await save({ _id: data._id, visibility: 'public', title: 'Ours' })).status).toBe(200);
  await closed.close();
});
