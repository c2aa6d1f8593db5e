/*
 * Draws somebody leaning back with a kite that climbs on its string, and offers this for
 * performing with a kite.
 */
import { line, mix, type Point, sway } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** High up in the wind, on a string that somebody has in their hand. */
function flown({ by, what, time, from }: Scene): Shown {
  const one = by[0]!;
  const k = one.high;
  const up = from(0, 0.5);
  // Arm, lean and kite share this one sway, so they tug together.
  const pull = sway(time, 2);
  const seen = one.act({
    x: -190,
    hands: [undefined, [-190 + 96 * k, (-400 - 16 * pull) * k]],
    pose: { gaze: 0.8, nod: -13, lean: -4 + 2 * pull, face: 'grin' },
  });
  const kite = what as Player;
  const size = 190 / kite.tall;
  const [x, y]: Point = [mix(180, 270, up) + 34 * sway(time, 1, 0.2), mix(-520, -640, up) + 22 * pull];
  const [hx, hy] = seen.near;
  // The string starts at the hand the figure reports, and its middle point is pulled low, which
  // makes it sag.
  const string = `M${hx} ${hy}Q${mix(hx, x, 0.6)} ${mix(hy, y, 0.3) + 30} ${x} ${y - 90}`;
  return {
    drawing:
      line(string, '#F4EEE2', 3) + seen.drawing + kite.draw({ x, y, scale: size, turn: 12 + 8 * pull, isAloft: true }),
    view: { x: 30, y: -400, zoom: 1 },
    isAlone: true,
  };
}

export const kites: Deeds = {
  perform: [{ when: ({ by, what }) => by[0]?.isPerson === true && what?.name === 'kite', play: flown }],
};
