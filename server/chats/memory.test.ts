import type { Message } from '@/types/message';
import type { Storyline } from '@/types/storyline';
import type { StorytellerService } from '../../models/storyteller';
import { openStore } from '../collections';
import { createUserNameFields } from '../users/names';
import { addArc, addChapter, findSummary } from './memory';
import { addMessages } from './records';
import { addOpeningScenes, startPlaythrough } from './startChat';

it('keeps a player’s edits of chapters and arcs that are made while a new one is written', async () => {
  const store = openStore(null);
  const user = store.users.add({ _id: 'player', uid: 'u', ...createUserNameFields('Player'), isAnonymous: false });
  const story = store.storylines.add({ title: 'A tale', visibility: 'public', _userId: 'somebody' } as Storyline);
  const { chat } = startPlaythrough(store, user, story._id);
  const branch = () => store.branches.need(chat._chatHistoryId);
  addOpeningScenes(store, branch(), user, { personaName: 'Mira' });
  const said = Array.from({ length: 22 }, (_, i): Message => {
    const _id = `m${i}`;
    return { _id, role: 'assistant', choices: [{ _id: `c${i}`, content: 'So it went.' }] };
  });
  addMessages(store, branch(), said);

  // Does nothing while the first chapters and the first arc are prepared, and is exchanged for the
  // edit afterwards.
  let meanwhile = () => {};
  const summarise: StorytellerService['summarise'] = async () => {
    meanwhile();
    return { result: { title: 'Written', summary: 'So it went.' } };
  };
  const writer = { store, teller: { summarise } as StorytellerService };
  const { _id } = branch();
  // Ten chapters of two messages use 20, which leaves enough of the 22 added above for the
  // eleventh. The arcs take five chapters each, so ten are enough for two.
  for (let i = 0; i < 10; i++) await addChapter(writer, _id, 2, {});
  await addArc(writer, _id, 5, {});
  for (const [list, add] of [
    ['chapters', () => addChapter(writer, _id, 2, {})],
    ['arcs', () => addArc(writer, _id, 5, {})],
  ] as const) {
    // Runs inside summarise, after the writing has begun and before its result is stored.
    meanwhile = () => findSummary(store, branch(), list, branch()[list][0]!._id).change({ title: 'Mine' });
    await add();
    expect(branch()[list].map(({ title }) => title)).toEqual([
      'Mine',
      ...branch()
        [list].slice(1)
        .map(() => 'Written'),
    ]);
  }
  expect([branch().chapters.length, branch().arcs.length]).toEqual([11, 2]);
});
