/*
 * Plays real stories through a test playthrough and checks the wording of the answer to moves that
 * the stories did not plan for. Each test names a story by slug, sends it one or more messages and
 * looks only at the last reply. The mock hands every story back as it came, and Jest hoists it
 * above the imports, so it is in place before the stories load.
 */
import { stories } from '../../world/stories';
import type { Story } from '../../world/story';
import { startPlaythrough } from '../testing/playthrough';

// How the teller manages where nothing was foreseen.
jest.mock('../../world/moves', () => ({ withMoves: (story: Story) => story }));

/**
 * Each move is awaited before the next, since all of them share one playthrough and later ones
 * build on earlier ones. Null content becomes an empty string.
 */
const reply = async (slug: string, ...moves: string[]) => {
  const { play } = startPlaythrough(stories.find(story => story.slug === slug)!);
  let told = '';
  for (const move of moves) told = (await play(move)).content ?? '';
  return told;
};

describe('what the player did', () => {
  test.each([
    ['wrong-window', 'I flash my torch three times', 'You flash your torch three times.'],
    ['upper-marl', "I burn Clara's letter", 'You burn Clara’s letter.'],
    ['tideglass', 'I show it how to juggle', 'You show it how to juggle.'],
    ['used-dragon', 'I set up a lemonade stand', 'You set up a lemonade stand.'],
    ['quiet-fist', 'I do ten press-ups', 'You do ten press-ups.'],
  ])('is said back whole, and somebody reacts to it: %s, %s', async (slug, typed, told) => {
    const [first = ''] = (await reply(slug, typed)).split('\n');
    // The margin of ten is what demands a reaction on the same line: “You do ten press-ups.” has
    // 21 characters, so that line needs at least 32.
    expect(first).toContain(told);
    expect(first.length).toBeGreaterThan(told.length + 10);
  });

  test('is not said back where it points at nothing', async () => {
    expect(await reply('last-horse', 'I light the thing')).not.toMatch(/You light|the thing/);
  });
});

describe('of several things in one message', () => {
  test.each([
    ['small-sun', 'It’s midnight, go away. Who even are you?', [/^“.*says Oru/, /“Oru Tem/]],
    ['plum-third', 'I put the spoon down and bow', [/^You put the spoon down/, /You bow/]],
    [
      'snow-line',
      'I polish my shoes and offer Bela ten pounds for the hat',
      [/^You polish/, /You offer Bela ten pounds/],
    ],
  ])('each is taken up, in its order: %s, %s', async (slug, typed, expected) => {
    const told = await reply(slug, typed);
    const places = expected.map(words => told.search(words));
    // A missing phrase gives -1, which would sort to the front and could pass as good order, so it
    // is ruled out first. The order check sorts a copy, because sort works in place and would
    // otherwise compare the list with itself.
    expect(places).not.toContain(-1);
    expect(places).toEqual([...places].sort((a, b) => a - b));
  });

  test('what comes after a way that was offered is told after it, and before the next scene', async () => {
    const told = await reply('small-sun', 'Come in', 'I make tea for everybody and polish the radiator');
    const places = ['nine kettles', 'You polish the radiator.', 'There is a key in the lock'].map(words =>
      told.indexOf(words),
    );
    expect(places).not.toContain(-1);
    expect(places).toEqual([...places].sort((a, b) => a - b));
  });

  test('nobody is taken home who is still here in the next line', async () => {
    expect(await reply('ferrywoman', 'I’d like to take Finn home to his mum')).toContain(
      'You promise to take Finn home to his mum.',
    );
  });
});

// The dot does not match a line break, so the name has to come up again in the same line as the
// hug.
test('whoever has given a name answers to it', async () => {
  const told = await reply(
    'ferrywoman',
    'I take Finn’s hand',
    'hi',
    'hi',
    'What’s your name, old man?',
    'I give Arthur a hug',
  );
  expect(told).toMatch(/^You give Arthur a hug\. .*\b(?:old man|Arthur)\b/);
});
