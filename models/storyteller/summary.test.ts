/*
 * Plays stories with scripted player messages and checks the recap that `summarise` makes of them:
 * which names and decisions it keeps, and which small talk and secrets it drops.
 */
import { completeSampleStories as stories } from '../../world/stories/completeStories';
import { summarise } from './summary';
import { playAnyStory, playSampleStory, type TestPlayerMessage } from './testing/playthrough';
import type { Turn } from './turn';

// Hands each story back as it came, so that the recaps don't depend on prewritten reactions.
jest.mock('../../world/stories/moves', () => ({ addPrewrittenReactions: <Kind>(story: Kind) => story }));

async function recapOf(slug: string, moves: TestPlayerMessage[], change: Partial<Turn> = {}) {
  const story = stories.find(story => story.slug === slug)!;
  const { play, turn } = playSampleStory(story);
  for (const move of moves) await play(move);
  // The change is laid over the finished turn, so it affects the summary but not the moves played
  // before.
  const now = { ...turn(), ...change };
  return summarise(now, { of: 'recap', messages: now.messages });
}

const moves = ['I wave back', '2', '3', 'I go and help him', 'We bake a cake', '1'];

it('summarises events and decisions with the names of the characters', async () => {
  const { title, summary } = await recapOf('wrong-window', moves);
  expect(title).toBe('Theo & Mrs Abara');
  expect(summary).toMatch(/^Across the courtyard Theo Lindqvist tapes letters to his window/);
  expect(summary).toContain('You decided to write: HOW DID THE CAKE CATCH FIRE?');
  expect(summary).toContain('You and Theo baked the cake again');
});

it('summarises a user’s story without small talk', async () => {
  const { summary } = await recapOf('wrong-window', moves, { storylineId: 'own' });
  expect(summary).toMatch(/Theo|Mrs Abara/);
  // A sentence that begins with a pronoun is unclear once the one before it has been dropped.
  expect(summary).not.toMatch(/[“”"]|(?:^|[.!?] )(?:He|She|It|They) /);
});

it('leaves the author’s secrets out of a summary at the start of the story', () => {
  const { turn } = playAnyStory({
    _id: 'will',
    title: 'House',
    plot: 'A dark house.',
    promptPlot: 'The hidden will lies under the piano.',
    secretMode: true,
    firstMessages: ['You enter the house. It rains.'],
  });
  const now = turn();
  // No move has been played, and the exact match rules out the first message as well as
  // `promptPlot`.
  expect(summarise(now, { of: 'recap', messages: now.messages }).summary).toBe('A dark house.');
});
