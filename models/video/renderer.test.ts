/*
 * Checks that a short video overtakes long ones that other places asked for earlier.
 */
import { askedBy } from '../../kit/asker';
import { createRenderer } from './renderer';
import type { Task } from './renderThread';

const BLANK = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="320" height="320"/>');
const video = (seconds: number, width: number, height: number): Task => ({
  width,
  height,
  seconds,
  shots: [{ file: BLANK, stirs: [], isCut: true }],
  camera: 'still',
  isShaky: false,
  beginsWhole: true,
  isLoop: false,
  endsOnLast: false,
  seed: 1,
});

it('renders something short at once, though people at many places wait for long videos', async () => {
  const renderer = createRenderer();
  const order: string[] = [];
  // A rejected task is recorded too, so closing the renderer early can't make the wait for the
  // long videos fail.
  const ask = (place: string, task: Task) =>
    askedBy(place, () => renderer.render(task)).then(
      () => order.push(place),
      () => order.push('ended'),
    );
  const long = Array.from({ length: 6 }, (_, n) => ask(`home ${n}`, video(12, 1920, 1080)));
  await ask('café', video(2, 320, 180));
  expect(order).toEqual(['café']);
  await renderer.close();
  await Promise.all(long);
  // One entry is for the short video and six are for the long ones, finished or not.
  expect(order).toHaveLength(7);
});
