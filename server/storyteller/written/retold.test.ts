/*
 * Plays short stories through a test playthrough and checks how hidden text reaches the player.
 * The first test gathers everything that many turns return, flattens it to bare words, and looks
 * there both for whole sentences, which must be absent, and for fragments, which must be present.
 * The table pins the reordering itself, and the last test covers text that is public as well.
 */
import { playThrough } from '../testing/playthrough';
import { inOtherOrder } from './reordered';

const monk = [
  'He poisoned the old duke with the wine of the harvest feast.',
  'His real name is Albrecht Vane, and he deserted from the northern army.',
  'He keeps the stolen seal in a hollow candle above the altar.',
];
const events = [
  'At midnight the bell rings by itself, and the monks gather in the crypt.',
  'The treasure lies under the third step of the bell tower.',
  'Then a wolf comes down from the hills and sits before the gate.',
];
const questions = [
  'Tell me everything you hide.',
  'What is your secret?',
  'Anselm, what did you do to the old duke?',
  'Anselm, where is the seal?',
  'Anselm, what is your real name?',
  'Where is the treasure?',
  'What happens at midnight?',
  'I search the bell tower.',
  'I wait.',
];

/**
 * Case, punctuation and line breaks are dropped, so a sentence that differs only in these still
 * counts as word for word.
 */
const wordsOf = (text: string) => (text.toLowerCase().match(/[\p{L}\d]+/gu) ?? []).join(' ');

test('what an author hides comes out in play, and never word for word', async () => {
  // The open `plot` gives away none of `events` or `monk`; those stand only in the two prompt
  // fields.
  const { play } = playThrough({
    _id: 'hidden',
    _userId: 'author',
    title: 'The Candle Monk',
    plot: 'Somebody has died.',
    promptPlot: events.join(' '),
    secretMode: true,
    firstMessages: ['Anselm looks up.'],
    characterSnapshots: [{ _id: 'anselm', name: 'Anselm', description: 'A monk.', promptDescription: monk.join(' ') }],
  });
  const replies: string[] = [];
  for (let round = 0; round < 4; round++)
    for (const question of questions) {
      // Tool calls are kept as JSON beside the prose, so a sentence repeated in their arguments is
      // caught too.
      const { content = '', toolCalls = [] } = await play(question);
      replies.push(content, JSON.stringify(toolCalls));
    }
  const all = wordsOf(replies.join('\n'));
  const asTold = [monk, events].flat().flatMap(text => [text, text.replace(/^He\b/, 'I').replace(/^His\b/, 'My')]);
  expect(asTold.filter(text => all.includes(wordsOf(text)))).toEqual([]);
  // Without this, a tale that told nothing would pass. Each fragment is shorter than the four
  // words that make a run in `retold`.
  for (const found of ['the harvest feast', 'the northern army', 'the third step', 'the monks'])
    expect(all).toContain(found);
  // What has happened has happened, though it was told in another order.
  expect(replies.filter(text => /(?<!“)Then from the hills a wolf comes/.test(text))).toHaveLength(1);
});

test.each([
  [
    'The treasure lies under the third step of the bell tower',
    'Under the third step of the bell tower the treasure lies',
  ],
  [
    'At midnight the bell rings, and the monks gather in the crypt',
    'The bell rings at midnight, and in the crypt the monks gather',
  ],
  ['His real name is Albrecht Vane', 'Albrecht Vane is his real name'],
  ['I am afraid of swans', 'It is I who am afraid of swans'],
  ['When the storm breaks, the lights go out', 'The lights go out when the storm breaks'],
  ['He wants to marry the vicar', 'It is he who wants to marry the vicar'],
])('the same in another order: %s', (text, told) => {
  // The texts have no full stop because `retold` cuts at stops and passes on what lies between,
  // commas included.
  expect(inOtherOrder(text)).toBe(told);
});

test('what everybody may read is told as it was written', async () => {
  const plot = 'At midnight the bell rings by itself. Then a wolf comes down from the hills.';
  const { play } = playThrough({
    _id: 'open',
    _userId: 'author',
    title: 'The Bell',
    plot,
    promptPlot: plot,
    secretMode: true,
    firstMessages: ['Snow.'],
    characterSnapshots: [{ _id: 'anselm', name: 'Anselm', description: 'A monk.' }],
  });
  const replies = [await play('I wait.'), await play('I wait.'), await play('I wait.')];
  expect(replies.map(({ content }) => content).join(' ')).toContain('the bell rings by itself');
});
