/*
 * Plays moves in sample stories, then skips ahead and looks at how the next scene recalls the
 * thing handled last. This runs through the whole reply, so the wording of the story counts too.
 */
import { completeSampleStories as stories } from '../../world/stories/completeStories';
import { playSampleStory } from './testing/playthrough';

test.each([
  ['upper-marl', ['I put the lamp on the table'], 'The lamp is still on the table.'],
  ['upper-marl', ['I hide the cat under my coat', 'I put the cat in the basket'], 'The cat is still in the basket.'],
  ['house-count', ['I put the key under the mat'], 'The key is no longer under the mat.'],
  ['snow-line', ['I pull the knife out and put it in my pocket'], 'The knife is no longer in your pocket.'],
  ['tideglass', ['I put on my diving suit'], 'You are still wearing your diving suit.'],
  ['kestrel-bridge', ['I break the umbrella', 'I burn the umbrella'], undefined],
])('in %s, after %j, the next scene begins with: %s', async (slug, moves, expected) => {
  const { play } = playSampleStory(stories.find(story => story.slug === slug)!);
  for (const move of moves) await play(move);
  const { content = '' } = await play(['skip', '']);
  // Only a paragraph that opens like a reminder is picked; with none, `told` is undefined, as
  // expected for the burnt umbrella.
  const told = content
    .split('\n\n')
    .find(line => /^(?:You (?:still|are still)|The \w+ is (?:still|no longer)) /.test(line));
  expect(told).toBe(expected);
});
