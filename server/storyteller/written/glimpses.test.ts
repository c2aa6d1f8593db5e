/*
 * Plays whole conversations against stories with secretMode on and checks how hidden text reaches
 * the player. The first test puts the secrets into the prompt fields alone, asks for them again
 * and again, and compares all replies with every run of five words of the hidden text. The second
 * puts the same plot into the public field as well, and there expects the author's wording.
 */
import { playThrough } from '../testing/playthrough';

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
const german = ['Der Schatz liegt unter der dritten Stufe des alten Glockenturms.'];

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
 * The ellipsis stays as a word of its own, so a sentence broken off by "…" does not run on into
 * what follows it.
 */
const wordsOf = (text: string) => (text.toLowerCase().match(/[\p{L}\d]+|…/gu) ?? []).join(' ');
/** Every five words in a row. */
const runsOf = (text: string) => {
  const words = wordsOf(text).split(' ');
  // Nine words give five runs, and fewer than five words give none.
  return words.slice(4).map((_, i) => words.slice(i, i + 5).join(' '));
};

test.each([
  ['en', questions, [...monk, ...events], ['the harvest feast', 'the northern army', 'the third step', 'the monks']],
  ['de', ['Wo liegt der Schatz?', 'Ich suche den Schatz.', 'Weiter.'], german, ['Schatz']],
])(
  'what an author hides comes out in play, and never word for word (%s)',
  async (languageCode, asked, hidden, found) => {
    const { play } = playThrough({
      _id: `hidden-${languageCode}`,
      _userId: 'author',
      languageCode,
      title: 'The Candle Monk',
      plot: 'Somebody has died.',
      promptPlot: (languageCode === 'en' ? events : german).join(' '),
      secretMode: true,
      firstMessages: ['Anselm…'],
      characterSnapshots: [
        {
          _id: 'anselm',
          name: 'Anselm',
          description: 'A monk.',
          promptDescription: languageCode === 'en' ? monk.join(' ') : '',
        },
      ],
    });
    const replies: string[] = [];
    for (let round = 0; round < 4; round++)
      for (const question of asked) {
        // Tool calls are searched too, since a secret could slip out there as well as in the text.
        const { content = '', toolCalls = [] } = await play(question);
        replies.push(content, JSON.stringify(toolCalls));
      }
    const all = wordsOf(replies.join('\n'));
    // Comparing with an empty list makes a failure show the very runs that came out.
    expect(hidden.flatMap(runsOf).filter(run => all.includes(run))).toEqual([]);
    // These glimpses are shorter than five words, so they can turn up without breaking the rule
    // above.
    for (const glimpse of found) expect(all).toContain(wordsOf(glimpse));
    // What has happened has happened, though it was told in glimpses.
    if (languageCode === 'en') expect(replies.filter(text => /(?<!“)A wolf comes/.test(text))).toHaveLength(1);
  },
);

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
  // These are five words in a row, which the test above would forbid for a hidden plot.
  expect(replies.map(({ content }) => content).join(' ')).toContain('the bell rings by itself');
});
