/*
 * Draws one frame of a juggler whose things grow from three to seven while the face goes from glad
 * to panic. The things are taken in turn from what the scene names, or are plain balls if it names
 * none. Each runs the same loop of flight and catch, shifted by its share of the count, so they
 * are evenly spread in time.
 */
import { disc, line, type Point, place, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, isUpright, shown } from '../kit';

const RINGS = /phone|clock|watch|bell/;

/** More and more of them in the air, whatever they are; and at the end none has come down. */
export function juggler(scene: Scene): Shown {
  const { by, to, what, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const kinds = [...(what ? [what] : []), ...to.filter(each => !each.isPerson)].slice(0, 3);
  // With no kinds the remainder is taken by 1 and the lookup gives undefined, which leads to the
  // coloured balls below.
  const kind = (i: number): Player | undefined => kinds[i % Math.max(1, kinds.length)];
  const count = 3 + Math.round(4 * from(0.12, 0.6));
  const panic = from(0.45, 0.7);
  const tall = 690;
  const beat = clock * 1.15;
  const hands: [Point, Point] = [
    [150, -tall * 0.5 - 44 * Math.sin(beat * 9)],
    [-150, -tall * 0.5 + 44 * Math.sin(beat * 9)],
  ];
  const flying = times(count, n => {
    // Adding 1 before the second remainder keeps this between 0 and 1 even if the clock is below
    // zero.
    const at = (((beat * 0.7 + n / count) % 1) + 1) % 1;
    // Four fifths of the loop are flight and the last fifth is spent in the catching hand. In a
    // wide picture, at 0.4 a thing is halfway, at x 0 and at the top, 420 above the level of the
    // hands.
    const isOver = at < 0.8;
    const part = isOver ? at / 0.8 : (at - 0.8) / 0.2;
    const side = n % 2 ? 1 : -1;
    const x = isOver ? side * (170 - 340 * part) : -side * (170 - 40 * part);
    const y = -tall * 0.56 - (isOver ? (isTall ? 560 : 420) * Math.sin(part * Math.PI) : 0);
    const each = kind(n);
    const prop = each?.thing
      ? propOf(each.thing, each.wide > each.tall ? 88 : 128)
      : disc(0, -50, 50, ['#E8443A', '#F2C23A', '#3A9AE0'][n % 3]!);
    const rings =
      each && RINGS.test(each.noun) && Math.sin(clock * 5 + n * 2) > 0.1
        ? [-1, 1]
            .map(way => line(`M${way * 56} -34q${way * 16} 34 0 68M${way * 80} -50q${way * 24} 50 0 100`, '#FFE58A', 9))
            .join('')
        : '';
    return place(place(prop, { y: 60, turn: 0 }) + rings, { x, y, turn: 26 * Math.sin(clock * 6 + n * 2) });
  });
  const face = panic > 0.5 ? (Math.sin(clock * 4) > 0 ? 'scream' : 'fear') : time > 0.2 ? 'squeeze' : 'glad';
  // An animal that can't be drawn sitting is drawn plainly, without the hands; the things keep
  // flying on their own paths either way.
  const body =
    (one.isPerson
      ? one.draw({
          x: 0,
          y: 0,
          scale: tall / one.tall,
          hands,
          pose: { gaze: 0.15 * Math.sin(clock * 5), nod: -8, face, lean: 5 * Math.sin(clock * 4) * panic },
        })
      : sat(one, {
          x: 0,
          y: 0,
          high: tall * 0.86,
          clock,
          face,
          eyes: [Math.sin(clock * 5), -0.9],
          nod: -5,
          paws: [hands[1], hands[0]],
        })) ?? one.draw({ scale: 480 / one.tall });
  return shown(
    scene,
    body + flying,
    isTall ? { left: -360, right: 360, top: -1090, low: 50 } : { left: -600, right: 600, top: -960, low: 50 },
  );
}
