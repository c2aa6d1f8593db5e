import { stories } from '../../world/stories';
import { startPlaythrough } from '../testing/playthrough';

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
    ['tideglass', 'I show it how to dance', 'You show it how to dance.'],
    ['used-dragon', 'I set up a lemonade stand', 'You set up a lemonade stand.'],
    ['quiet-fist', 'I do ten press-ups', 'You do ten press-ups.'],
  ])('is said back whole, and somebody reacts to it: %s, %s', async (slug, typed, told) => {
    const [first = ''] = (await reply(slug, typed)).split('\n');
    expect(first).toContain(told);
    expect(first.length).toBeGreaterThan(told.length + 10);
  });

  test('is not said back where it points at nothing', async () => {
    expect(await reply('last-horse', 'I light the thing')).not.toMatch(/You light|the thing/);
  });
});

describe('whoever is asked', () => {
  test('is asked on, whoever else knew the answer before', async () => {
    const told = await reply(
      'wrong-window',
      '2',
      'I run down to help him',
      'What’s Clara like? And why did she leave you?',
    );
    expect(told.split('\n').at(-1)).toMatch(/says Theo/);
  });

  test('answers to the name that they have given', async () => {
    const told = await reply(
      'ferrywoman',
      'I take Finn’s hand',
      'hi',
      'hi',
      'What’s your name, old man?',
      'Arthur, who sews your name in?',
    );
    expect(told).toMatch(/^“[^”]*” says the old man/);
  });
});

describe('of several things in one message', () => {
  test.each([
    ['small-sun', 'It’s midnight, go away. Who even are you?', /says Oru[\s\S]*“Oru Tem/],
    ['old-iron', 'MAGPIE, you’re not dying today. I climb out', /“Aren’t I\?” says MAGPIE[\s\S]*rungs/],
    ['quiet-fist', 'I put the broom down and bow', /You put the broom down[\s\S]*\n\n/],
  ])('each is taken up, in its order: %s, %s', async (slug, typed, expected) =>
    expect(await reply(slug, typed)).toMatch(expected),
  );

  test('what comes after a way that was offered is told after it, and before the next scene', async () => {
    const told = await reply('small-sun', 'Come in', 'I make tea for everybody and hug the smallest one');
    const places = ['nine kettles', 'You hug the smallest one.', 'There is a key in the lock'].map(words =>
      told.indexOf(words),
    );
    expect(places).toEqual([...places].sort((a, b) => a - b));
    expect(places).not.toContain(-1);
  });

  test('nobody is taken home who is still here in the next line', async () => {
    const told = await reply('ferrywoman', 'I take Finn’s hand', 'hi', 'I’d like to take Finn home to his mum');
    expect(told).toContain('You promise to take Finn home to his mum.');
  });
});
