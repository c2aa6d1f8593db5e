/*
 * Checks what createStorytellerInput puts into a turn. Each test opens a store without a folder
 * and adds just the records that the call reads, many of them incomplete and cast to `never`, so a
 * field that the code starts to read has to be added here as well. The tests cover the tracks a
 * player gets, the size of the prompt built from the turn, and the secrecy flag.
 */
import { warmTokenizer } from '@/helpers/text/tokens';
import { buildPromptForTurn } from '../../models/storyteller/promptBuilder';
import { openStore } from '../collections';
import { estimateStorylineTokens } from '../writing/estimates';
import { createStorytellerInput } from './storytellerInput';
import type { Branch } from './types';

// bo is the author of the story and cy is another player. `his` is private but belongs to the
// author, so cy gets it too; `linked` is unlisted and reaches only the author; `secret` is private
// to ada, so neither of them gets it.
it.each([
  ['bo', ['his', 'open', 'linked']],
  ['cy', ['his', 'open']],
])('gives the player %s only the songs of the story’s playlist that this player may hear', async (player, heard) => {
  const store = openStore(null);
  const songs = {
    his: ['bo', 'private'],
    open: ['ada', 'public'],
    linked: ['ada', 'unlisted'],
    secret: ['ada', 'private'],
  };
  for (const [_id, [_userId, visibility]] of Object.entries(songs))
    store.tracks.add({ _id, _userId, visibility } as never);
  // The result has to keep the order of `_trackIds`, because `toEqual` compares the order as well.
  store.playlists.add({ _id: 'list', _userId: 'bo', visibility: 'private', _trackIds: Object.keys(songs) } as never);
  const { _id: _chatId } = store.chats.add({ _userId: player, _storylineId: 'story', _chatHistoryId: '' });
  const play = { settings: {}, storylineSnapshot: { _userId: 'bo', _musicPlaylistIds: ['list'] } };
  const branch = store.branches.add({ _chatId, _userId: player, play, chapters: [], arcs: [] } as never) as Branch;
  expect((await createStorytellerInput(store, branch)).tracks?.map(({ _id }) => _id)).toEqual(heard);
});

/**
 * 34 characters repeated 1000 times make 34,000 characters, far more than the fixed allowance of
 * 1500 tokens could hide.
 */
const page = 'Nobody goes to the mill at night. '.repeat(1000);
it.each([
  ['unused instructions from the advanced mode', { promptGuideline: page, reminder: page, aiOutputReminder: page }],
  ['thousands of spaces', { advancedMode: true, promptPlot: `A mill.${' '.repeat(30_000)}` }],
  [
    'thousands of line breaks and hyphens',
    { advancedMode: true, promptPlot: `A mill.${'\n'.repeat(30_000)}`, reminder: '-'.repeat(10_000) },
  ],
  ['a long text', { advancedMode: true, promptPlot: page }],
])('keeps the prompt close to the token estimate shown on the story’s page: %s', async (_what, written) => {
  await warmTokenizer();
  const store = openStore(null);
  const storylineSnapshot = { title: 'The Mill', plot: 'A mill.', ...written };
  const { _id: _chatId } = store.chats.add({ _userId: 'cy', _storylineId: 'story', _chatHistoryId: '' });
  const play = { settings: {}, storylineSnapshot };
  const branch = store.branches.add({ _chatId, _userId: 'cy', play, chapters: [], arcs: [] } as never) as Branch;
  const { estimatedTotalTokens } = estimateStorylineTokens(store, storylineSnapshot);
  // An estimate of 1000 tokens allows a prompt of fewer than 2800. Only the upper side is checked,
  // so a prompt much smaller than the estimate passes.
  expect(buildPromptForTurn(await createStorytellerInput(store, branch)).tokens).toBeLessThan(
    1.3 * estimatedTotalTokens + 1500,
  );
});

it('treats a running chat as secret once the author makes the story or a character secret', async () => {
  const store = openStore(null);
  const [story, mo] = [
    { _id: 'story', _userId: 'ada' },
    { _id: 'mo', _userId: 'bo' },
  ];
  store.storylines.add(story as never);
  store.characters.add(mo as never);
  const { _id: _chatId } = store.chats.add({ _userId: 'cy', _storylineId: 'story', _chatHistoryId: '' });
  // The copies in the branch have no `secretMode`, so the changes made below can be noticed only
  // through the store's own records.
  const play = { settings: {}, storylineSnapshot: { ...story, characterSnapshots: [mo] } };
  const begun = { _chatId, _userId: 'cy', play, chapters: [], arcs: [] };
  const branch = store.branches.add(begun as never) as Branch;
  const isSecretTo = async (_userId: string) => (await createStorytellerInput(store, { ...branch, _userId })).isSecret;
  expect(await isSecretTo('cy')).toBe(false);
  store.characters.change('mo', { secretMode: true });
  expect([await isSecretTo('cy'), await isSecretTo('bo')]).toEqual([true, false]);
  // The character is opened again first, so that the next result depends on the story alone.
  store.characters.change('mo', { secretMode: false });
  store.storylines.change('story', { secretMode: true });
  expect([await isSecretTo('cy'), await isSecretTo('ada')]).toEqual([true, false]);
});
