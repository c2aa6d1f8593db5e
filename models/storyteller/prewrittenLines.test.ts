/*
 * Plays sample stories through `playSampleStory` and checks the text of the reply to a typed
 * action. One test follows a single playthrough across three messages, while the table plays one
 * message per case. Both look for fragments of the expected line, so rewording a story can break
 * them.
 */
import { completeSampleStories as stories } from '../../world/stories/completeStories';
import { playSampleStory } from './testing/playthrough';

const playing = (slug: string) => playSampleStory(stories.find(story => story.slug === slug)!).play;

test('a prewritten reaction is used once, for any wording, and only if the action happens now', async () => {
  const play = playing('ferrywoman');
  const told: boolean[] = [];
  // All three messages go to the same `play`, because the last result depends on the second having
  // used up the reaction.
  for (const typedText of ['I gave a boy my coat last year', 'oi kid, have my jacket', 'i put my coat round Finn'])
    told.push((await play(typedText)).content!.includes('wet through before'));
  expect(told).toEqual([false, true, false]);
});

test.each([
  ['quiet-between', 'play piano with Juno', 'missing key', 'chess'],
  ['broken-sky', 'I take the toad out of my pocket and kiss it', 'out of your pocket', 'Ruolan'],
  ['fallow-road', 'I flick the ball up and volley it at the man in the hi-vis', 'at the man', 'crossbar'],
  ['last-season', 'I sit down next to Vivian', 'sit down', 'You bring a chair'],
  ['second-shadow', 'I pull the curtain shut and lock the door, when nobody is looking', 'lock the door', 'know'],
  ['broken-sky', 'I pick the leaf off the stone and eat it', 'You eat the leaf.', 'You eat it'],
  ['last-season', 'I blow Vivian a kiss', 'blow Vivian a kiss', 'kiss her hand'],
  ['ninth-log', 'I look under the table and behind the stove', 'latch', 'You look under the table and'],
  ['saffron-clerk', 'Never mind figs. I look at the camels', 'camel', 'A no carries well'],
  ['wrong-window', 'I hold up a sign that says HELLO', 'says HELLO', '“Hello'],
])('in %s, the reply to "%s" describes exactly this action', async (slug, typedText, expected, other) => {
  // A new playthrough for each case, so that no line told in an earlier one is missing here.
  const { content } = await playing(slug)(typedText);
  expect(content).toContain(expected);
  expect(content).not.toContain(other);
});
