/*
 * Checks how a playthrough begins: who may start a story, when a waiting branch is reused, how the
 * settings of author and player are combined, and what the opening message contains. Most cases
 * follow the order that the code requires: add a user and a storyline to an empty store, call
 * `startPlaythrough`, then read the branch through the chat's `_chatHistoryId`. Cases about the
 * opening go on to `addOpeningScenes`, which fills in the player and writes the first message.
 */
import type { Storyline } from '@/types/storyline';
import type { AutoGenMode, ChatSettings } from '../../src/types/chatSettings';
import { createSampleId } from '../../world/ids';
import { mangaAndVideoOpenings } from '../../world/openings';
import { openStore } from '../collections';
import { removeReaderDataFromStoryCopies } from '../dataMigrations';
import { toggleLikeOrSave } from '../feeds/likesAndFollows';
import { loadSampleRecords } from '../seed';
import { createUserNameFields } from '../users/names';
import type { User } from '../users/types';
import { getMessagesOfBranch } from './records';
import { addOpeningScenes, startPlaythrough } from './startChat';

// The columns are the story's visibility, its owner and whether the user "player" may start it. A
// private story is open to its owner alone.
it.each([
  ['public', 'somebody', true],
  ['private', 'somebody', false],
  ['private', 'player', true],
  ['hidden', 'somebody', false],
] as const)('allows the user "player" to start a %s storyline owned by "%s": %s', (visibility, _userId, isPlayed) => {
  const store = openStore(null);
  const user = store.users.add({ _id: 'player', uid: 'u', ...createUserNameFields('Player'), isAnonymous: false });
  const { _id } = store.storylines.add({ title: 'A tale', visibility, _userId } as Storyline);
  // Wrapped in a function, so that `toThrow` can make the call itself and catch the error.
  const begin = () => startPlaythrough(store, user, _id);
  if (isPlayed) expect(begin().chat._userId).toBe('player');
  else expect(begin).toThrow(/could not be found/);
});

it('creates no second branch while the first playthrough is still being set up', () => {
  const store = openStore(null);
  const user = store.users.add({ _id: 'player', uid: 'u', ...createUserNameFields('Player'), isAnonymous: false });
  const { _id } = store.storylines.add({ title: 'A tale', visibility: 'public', _userId: 'somebody' } as Storyline);
  const begin = () => startPlaythrough(store, user, _id);
  begin();
  // The first branch still has no players, so the second call reuses it. `existing` stays false
  // because that one branch is the only one in the chat.
  const { chat, existing } = begin();
  const branches = store.branches.where({ _chatId: chat._id });
  expect([branches.length, existing]).toEqual([1, false]);
  // This fills in `players`, after which the branch counts as started. The next call must
  // therefore add a second branch and report `existing` as true.
  addOpeningScenes(store, branches[0]!, user, { personaName: 'Mira' });
  expect(begin().existing).toBe(true);
  expect(store.branches.where({ _chatId: chat._id })).toHaveLength(2);
});

it('uses default settings where the author’s settings are null', () => {
  const store = openStore(null);
  const user = store.users.add({ _id: 'player', uid: 'u', ...createUserNameFields('Player'), isAnonymous: false });
  // Null differs from a missing key: when spread over the base settings, it would overwrite them.
  // The value '1st' shows that real choices of the author survive.
  const defaultChatSettings = { enabledTools: null, temperature: null, perspective: '1st' } as object;
  const { _id } = store.storylines.add({ title: 'A tale', visibility: 'public', defaultChatSettings } as Storyline);
  const { play } = store.branches.need(startPlaythrough(store, user, _id).chat._chatHistoryId);
  expect(play.settings).toMatchObject({ enabledTools: [], temperature: 'medium', perspective: '1st' });
});

// For the player's default voice, `undefined` means never chosen and `null` means removed. Only
// the first may lead to a sample voice, and only if one speaks the story's language.
it.each([
  ['has a voice that speaks the story’s language', 'ferrywoman', undefined, createSampleId('voice', 'hearthside')],
  ['has none if the player removed the default voice', 'ferrywoman', null, null],
  ['has none in a language without voices', 'lindenau', undefined, null],
])('chooses the narrator voice: a new chat of a sample story %s', (_, slug, _narratorTTSVoiceId, expected) => {
  const store = openStore(null);
  const user = store.users.add({ uid: 'u', ...createUserNameFields('Player'), isAnonymous: false });
  store.users.change(user._id, { defaultChatSettings: { _narratorTTSVoiceId } });
  const _id = createSampleId('storyline', slug);
  const languageCode = slug === 'lindenau' ? 'de' : 'en';
  store.storylines.add({ _id, title: 'A tale', visibility: 'public', languageCode } as Storyline);
  // The user is read again, so that the settings changed above reach `startPlaythrough`.
  const { chat } = startPlaythrough(store, store.users.need(user._id), _id);
  expect(store.branches.need(chat._chatHistoryId).play._narratorTTSVoiceId).toBe(expected);
});

it('stores one copy of a story for all playthroughs, although its statistics change', async () => {
  const store = openStore(null);
  const { _id } = store.storylines.add({ title: 'A tale', visibility: 'public', _userId: 'somebody' } as Storyline);
  // Counts the rows in which the store keeps the story copies of branches, apart from the branches
  // themselves.
  const copies = () => store.database.all('SELECT record FROM "branches apart"').length;
  const begin = (name: string) => {
    const user = store.users.add({ uid: name, ...createUserNameFields(name), isAnonymous: false });
    // The like comes before the start, so each player begins with a different count: 1 for Ada and
    // 2 for Bo. If the count stayed in the snapshot, there would be two copies.
    toggleLikeOrSave(store, user._id, 'likes', { _storylineId: _id });
    return startPlaythrough(store, user, _id).chat._chatHistoryId;
  };
  const [first, second] = [begin('Ada'), begin('Bo')];
  expect([copies(), store.storylines.need(_id).engagement?.likeCount]).toEqual([1, 2]);

  // Simulates the data of older servers, which stored a separate copy of the story for each playthrough.
  for (const [likeCount, id] of [first, second].entries())
    store.branches.change(id, ({ play }) => ({
      updatedAt: '2026-01-01',
      play: { ...play, storylineSnapshot: { ...store.storylines.need(_id), engagement: { likeCount } } },
    }));
  // `entries()` yields the indexes 0 and 1 as like counts, so the two snapshots differ again. The
  // result must be exactly 2, which means that the earlier shared copy is gone as well.
  await store.branches.tidy();
  expect(copies()).toBe(2);
  await removeReaderDataFromStoryCopies(store);
  await store.branches.tidy();
  // The migration must join the copies without touching `updatedAt`, or old chats would seem to
  // have been changed just now.
  expect([copies(), store.branches.need(first).updatedAt]).toEqual([1, '2026-01-01']);
});

// The columns are the player's defaults, the expected automatic modes and the expected page limit.
// The author advises 3 pages, and the base setting is 2. A player's limit of 1 loses to this
// advice in the second row, but wins in the third, where automatic manga is on and advice that
// affects prices is dropped. In the fourth row, the player overrides the author without a limit of
// their own, so the base setting remains.
it.each([
  [{}, undefined, 3],
  [{ settings: { mangaMaxPages: 1 } }, undefined, 3],
  [{ settings: { autoGenModes: ['manga'], mangaMaxPages: 1 } }, ['manga'], 1],
  [{ settings: {}, overrideCreatorSettings: true }, undefined, 2],
  [{ settings: { autoGenModes: ['narration'], mangaMaxPages: 1 }, overrideCreatorSettings: true }, ['narration'], 1],
] satisfies [User['defaultChatSettings'], AutoGenMode[] | undefined, number][])(
  'uses the author’s chat settings, except for automatic media, which only the player can enable: %j',
  (defaultChatSettings, modes = [], pages) => {
    const store = openStore(null);
    const user = store.users.add({
      uid: 'u',
      ...createUserNameFields('Player'),
      isAnonymous: false,
      defaultChatSettings,
    } as User);
    const advice = { autoGenModes: ['manga', 'music'], mangaMaxPages: 3 };
    const story = { title: 'A tale', visibility: 'public', _userId: 'somebody', defaultChatSettings: advice };
    const { chat } = startPlaythrough(store, user, store.storylines.add(story as Storyline)._id);
    const { settings } = store.branches.need(chat._chatHistoryId).play;
    expect([settings.autoGenModes, settings.mangaMaxPages]).toEqual([modes, pages]);
  },
);

// Without `overrideCreatorSettings`, the author's settings are spread over the player's. The
// personal ones must be removed from the advice first, or its empty list of tools would replace
// "dice". `responseLength` isn't personal, so the author's value stays.
it('prefers the player’s own prompts and tools to the author’s default settings', () => {
  const store = openStore(null);
  const wishes: ChatSettings = {
    userPrompt: 'No spiders, ever.',
    userInputPrompt: 'I whisper.',
    enabledTools: ['dice'],
  };
  const defaults = { defaultChatSettings: { settings: wishes } };
  const user = store.users.add({
    uid: 'u',
    ...createUserNameFields('Player'),
    isAnonymous: false,
    ...defaults,
  } as User);
  const advice: ChatSettings = {
    userPrompt: 'Spiders, please.',
    userInputPrompt: '',
    enabledTools: [],
    responseLength: 'long',
  };
  const story = { title: 'A tale', visibility: 'public', _userId: 'somebody', defaultChatSettings: advice };
  const { chat } = startPlaythrough(store, user, store.storylines.add(story as Storyline)._id);
  expect(store.branches.need(chat._chatHistoryId).play.settings).toMatchObject({ ...wishes, responseLength: 'long' });
});

// The worst case for a search by name: 100 characters share the name "a", and 12 scenes contain
// 432,000 letters "a", each of which is a possible match.
it('starts a story quickly even if character names occur very often in its first messages', () => {
  const store = openStore(null);
  const user = store.users.add({ _id: 'player', uid: 'u', ...createUserNameFields('Player'), isAnonymous: false });
  const characterSnapshots = Array.from({ length: 100 }, (_, i) => ({ _id: `c${i}`, name: 'a' }));
  const firstMessages = Array(12).fill('a'.repeat(36_000));
  const story = { title: 'A tale', visibility: 'public', characterSnapshots, firstMessages } as Storyline;
  const { chat } = startPlaythrough(store, user, store.storylines.add(story)._id);
  // The clock starts after `startPlaythrough`, so only the writing of the opening is measured.
  const before = performance.now();
  addOpeningScenes(store, store.branches.need(chat._chatHistoryId), user, { personaName: 'Mira' });
  expect(performance.now() - before).toBeLessThan(3000);
});

it('adds the prepared manga and video to the opening of a sample story, but not to a custom opening', () => {
  const store = openStore(null);
  loadSampleRecords(store);
  const user = store.users.add({ _id: 'player', uid: 'u', ...createUserNameFields('Player'), isAnonymous: false });
  const open = (slug: string, firstMessage?: string) => {
    const { chat } = startPlaythrough(store, user, createSampleId('storyline', slug));
    const branch = store.branches.get(chat._chatHistoryId)!;
    addOpeningScenes(store, branch, user, { personaName: 'Mira', firstMessage });
    const { mangaScenes = [], videoScenes = [] } = getMessagesOfBranch(store, branch)[0]!.choices[0]!;
    // Counts the media in the first scene of each kind. Without a scene, `JSON.stringify` returns
    // undefined, and so does the whole chain.
    return [mangaScenes, videoScenes].map(([scene]) => JSON.stringify(scene)?.match(/"_mediaId"/g)?.length);
  };
  for (const { slug, pages, beats } of mangaAndVideoOpenings) {
    expect(open(slug)).toEqual([pages.length, beats.length]);
    // The first call has already started this story, so this one opens a second playthrough in the
    // same chat.
    expect(open(slug, 'It rains.')).toEqual([undefined, undefined]);
  }
});

// With the default player name, the text is turned into the second person, which also changes the
// verb: "wakes" becomes "wake". Any other name is simply inserted.
it.each([
  ['You', 'You wake. Orrin squints at you.'],
  ['Mira', 'Mira wakes. Orrin squints at Mira.'],
])('writes the opening for the player name "%s"', (personaName, told) => {
  const store = openStore(null);
  const user = store.users.add({ _id: 'player', uid: 'u', ...createUserNameFields('Player'), isAnonymous: false });
  const firstMessages = ['{{user}} wakes. Orrin squints at {{user}}.'];
  const story = { title: 'A tale', visibility: 'public', firstMessages } as Storyline;
  const { chat } = startPlaythrough(store, user, store.storylines.add(story)._id);
  const branch = store.branches.need(chat._chatHistoryId);
  addOpeningScenes(store, branch, user, { personaName });
  expect(getMessagesOfBranch(store, branch)[0]!.choices[0]!.content).toBe(told);
});
