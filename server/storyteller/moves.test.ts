/*
 * Plays messages into a story and checks which replies carry a foreseen line.
 */
import { stories } from '../world/stories';
import { startPlaythrough } from './testing/playthrough';

test('tells what was foreseen, in whichever words it is done, once, and only when it is done', async () => {
  const { play } = startPlaythrough(stories.find(({ slug }) => slug === 'ferrywoman')!);
  const told: boolean[] = [];
  // Each message is awaited in one shared playthrough, so the third gets false because the second
  // has already told the line.
  for (const typed of ['I gave a boy my coat last year', 'oi kid, have my jacket', 'i put my coat round Finn'])
    told.push((await play(typed)).content!.includes('wet through before'));
  expect(told).toEqual([false, true, false]);
});
