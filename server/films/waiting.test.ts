/*
 * Rolls six long films and one short one through a single camera, each for a different place, and
 * notes the order in which they settle.
 */
import { askedBy } from '../../kit/asker';
import { createPace } from '../../kit/pace';
import { createCamera } from './camera';
import type { Task } from './studio';

const BLANK = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="320" height="320"/>');
const film = (seconds: number, width: number, height: number): Task => ({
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

it('films something short at once, though people at many places wait for long films', async () => {
  const camera = createCamera(createPace());
  const order: string[] = [];
  // A film that fails is noted too, as "ended", so it can't pass unseen.
  const ask = (place: string, task: Task) =>
    askedBy(place, () => camera.roll(task)).then(
      () => order.push(place),
      () => order.push('ended'),
    );
  const long = Array.from({ length: 6 }, (_, n) => ask(`home ${n}`, film(12, 1920, 1080)));
  await ask('café', film(2, 320, 180));
  // Any long film that settled earlier, even by failing, would stand before the café here.
  expect(order).toEqual(['café']);
  await camera.close();
  await Promise.all(long);
  expect(order).toHaveLength(7);
});
