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
