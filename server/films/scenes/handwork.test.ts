/*
 * Takes a wish through script, places and camera, and compares the zoom at the end with and
 * without ontoHands.
 */
import { scenesIn } from '.';
import { angleFor } from './angle';
import { ontoHands } from './handwork';
import { setOut } from './placing';

const SECONDS = 5;
const RATIO = 16 / 9;

/** How much nearer the camera is at the end than all that happens needs. */
function nearnessOf(wish: string) {
  const script = scenesIn(wish, 1)![0]!;
  const start = setOut(script, SECONDS);
  const angle = angleFor(script, start, RATIO, 0.88, SECONDS, 'drift', false);
  const near = ontoHands(angle, script, start, SECONDS, RATIO);
  // This is 1 where the zoom stays as it was, and 1.3 where it ends closer by three tenths.
  return near.path.at(-1)!.zoom / angle.path.at(-1)!.zoom;
}

test('the camera comes near what hands do, and keeps all of whoever runs', () => {
  expect(nearnessOf('a woman opens a letter')).toBeGreaterThan(1.3);
  expect(nearnessOf('a thief takes a crown in a museum')).toBeGreaterThan(1.2);
  // Running is neither for hands nor done on the spot, so no closer frame is made.
  expect(nearnessOf('a boy runs through a forest')).toBeCloseTo(1);
});
