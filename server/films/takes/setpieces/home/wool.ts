/*
 * Draws someone knitting in a house that is open to view, with a scarf that grows over the floor,
 * out of the door and down the street. The scarf is a chain of short lines along one fixed curve,
 * and a single share, grown, says how much of it is there. Hands and needles move by one common
 * beat. At the end the view that comes back from near is replaced by one that starts close to the
 * hands and draws back.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, flame, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, extra, isUpright, seenAs } from '../kit';
import { near } from './furnishings';

/** It began as a scarf. By now it has gone out of the door, and nobody knows where it ends. */

const STRIPES = ['#D8443C', '#F2B43A', '#3A9AB0', '#F4EEE0'];
/**
 * More of them make the bends smoother and the stripes narrower, because a stripe is four segments
 * long.
 */
const SEGMENTS = 120;

/** From her needles to the floor, through the door, and down the street towards us. */
function along(t: number): Point {
  // Three pieces that must meet: the drop ends at 96, 8, the floor runs from there to 316, 34 in
  // the doorway, and the street begins at that same point. Change one end and the scarf tears
  // there.
  if (t < 0.12) return [mix(34, 96, t / 0.12), mix(-214, 8, (t / 0.12) ** 1.4)];
  if (t < 0.22) return [mix(96, 316, (t - 0.12) / 0.1), mix(8, 34, (t - 0.12) / 0.1)];
  const u = (t - 0.22) / 0.78;
  // Swings from side to side, wider as it comes nearer, and ends at about -251, 754 for t = 1.
  return [316 * Math.cos(u * 3.3 * Math.PI) * (1 + 0.35 * u), 34 + 720 * u ** 1.25];
}
/**
 * An even 44 indoors, and then wider towards us, up to nearly 99 at the end.
 */
const wideAt = (t: number) => 44 + 70 * Math.max(0, t - 0.22);

export function knitting(scene: Scene): Shown {
  const { by, to, from, isNight } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0] ?? extra('an old woman');
  // Animals are told apart by size alone: the first below 1.2 plays with the wool, and the first
  // from 1.2 upwards stands outside.
  const pet = to.find(each => !each.isPerson && each.high < 1.2);
  const wearer = to.find(each => !each.isPerson && each.high >= 1.2);
  // Starts at 0.2, so the scarf already lies on the floor, just short of the door at 0.22.
  const grown = mix(0.2, 1, from(0.06, 0.78));
  const scarf = times(SEGMENTS, i => {
    const t = i / SEGMENTS;
    if (t > grown) return '';
    const [ax, ay] = along(t);
    // Reaches 1.35 segments ahead so that neighbours overlap at the bends, and stops at grown so
    // that the tip doesn't run past the fringe. The tone's second remainder is for negative rows:
    // i = 0 at clock 1 gives -2, which becomes stripe 2.
    const [bx, by1] = along(Math.min(grown, (i + 1.35) / SEGMENTS));
    // It moves on with every row.
    const tone = STRIPES[((Math.floor((i - clock * 7) / 4) % 4) + 4) % 4]!;
    return line(`M${ax} ${ay}L${bx} ${by1}`, tone, wideAt(t));
  });
  const [endX, endY] = along(grown);
  const fringe = times(7, i =>
    line(`M${endX + (i - 3) * 14} ${endY}l${(i - 3) * 3} ${34 + 5 * Math.sin(clock * 5 + i)}`, STRIPES[i % 4]!, 8),
  );
  // Hands and needles both use this one value, which keeps the needles in the hands.
  const click = Math.sin(clock * 15);
  const lap: Point = [34, -244];
  const person = one.draw({
    x: -64,
    y: -132,
    isAloft: true,
    hands: [
      [lap[0] + 40 + 5 * click, lap[1] - 8 + 4 * click],
      [lap[0] - 34 - 5 * click, lap[1] + 6 - 4 * click],
    ],
    pose: {
      isAloft: true,
      legs: postures.sit().legs,
      nod: 9 + 3 * Math.sin(clock * 1.6),
      gaze: 0.5,
      face: from(0.6, 0.7) > 0.4 && Math.sin(clock * 1.4) > -0.3 ? 'laugh' : 'tender',
    },
  });
  const needles =
    line(`M${lap[0] - 44 - 5 * click} ${lap[1] + 20}L${lap[0] + 52} ${lap[1] - 52 + 8 * click}`, '#E8E0F0', 8) +
    line(`M${lap[0] + 48 + 5 * click} ${lap[1] + 14}L${lap[0] - 44} ${lap[1] - 50 - 8 * click}`, '#E8E0F0', 8) +
    disc(lap[0] + 52, lap[1] - 52 + 8 * click, 8, '#D8443C') +
    disc(lap[0] - 44, lap[1] - 50 - 8 * click, 8, '#D8443C');
  const wall = '#E8B870';
  const house =
    rect(-410, -640, 820, 690, '#8A4A3A', 6) +
    fill('M-470 -620L0 -900L470 -620Z', '#A8423A') +
    times(9, i => line(`M${-420 + i * 105} -640L${-210 + i * 52} -760`, '#8E342E', 6, { opacity: 0.5 })) +
    rect(-376, -600, 752, 640, wall) +
    times(9, i => rect(-360 + i * 84, -600, 26, 560, '#F0C684')) +
    rect(-376, -12, 752, 56, '#9A6440') +
    // Their chair, a lamp and a small fire.
    rect(-186, -440, 230, 330, '#4E7A78', 60) +
    rect(-204, -150, 290, 150, '#3E6664', 30) +
    rect(-330, -250, 110, 250, '#8A5040', 6) +
    rect(-312, -170, 74, 170, '#1E0E10', 24) +
    times(3, i => place(flame(clock * 0.7, i * 0.3), { x: -296 + i * 20, y: -4, scale: 0.5 })) +
    line('M-275 -250V-420', '#5A3A2C', 8) +
    fill('M-326 -400L-304 -480H-246L-224 -400Z', '#FFF0C0') +
    // The door stands open, for there is no other way.
    rect(236, -400, 150, 444, '#6E4A30', 6) +
    rect(250, -386, 122, 430, isNight ? '#2A3A6A' : '#A8DCF0') +
    fill('M386 -400L486 -430V76L386 44Z', '#3E7A58') +
    disc(470, -170, 9, '#F2C84A');
  const ground =
    rect(-3000, 40, 6000, 2400, isNight ? '#2E4A4A' : '#7AB05E') +
    fill('M-520 40H520L1000 1200H-1000Z', isNight ? '#5A6278' : '#D8CCB4') +
    times(6, i => line(`M${-540 - i * 66} ${90 + i * 130}H${540 + i * 66}`, isNight ? '#4A526A' : '#C4B698', 7));
  // Paw and ball swing on the same sine, so the ball seems to be pushed.
  const cat = pet
    ? (sat(pet, {
        x: -236,
        y: 60,
        high: 190,
        clock,
        gaze: 0.9,
        face: 'glad',
        nod: 8,
        paws: [undefined, [-140 + 12 * Math.sin(clock * 6), 20]],
      }) ?? '') +
      place(disc(0, 0, 36, '#D8443C') + line('M-30 -10Q0 -36 30 -8M-32 8Q0 -16 32 12M-20 26Q4 6 24 24', '#A82E34', 6), {
        x: -112 + 16 * Math.sin(clock * 6),
        y: 24,
        turn: 60 * Math.sin(clock * 6),
      })
    : '';
  const friend = wearer
    ? wearer.draw({ x: isTall ? 300 : 640, y: 250, scale: seenAs(wearer, 600, 760), flip: true, as: { gait: 'walk' } })
    : '';
  // The scarf is painted after the house, the cat and the friend, and so lies over them, with the
  // fringe on its end.
  const seen = near(
    scene,
    rect(-4000, -4000, 8000, 8000, beam(isNight ? ['#141C48', '#3A4478'] : ['#58B0E4', '#D8F0F4'], 0, -1300, 0, 40)) +
      ground +
      house +
      person +
      needles +
      cat +
      friend +
      scarf +
      fringe,
    { left: isTall ? -500 : -1000, right: isTall ? 500 : 1000, top: -900, low: 760 },
    { glow: shine(-120, -300, 460, '#FFD08A', 0.3) },
  );
  // First her hands, and then how far it has got.
  const { x, y, zoom } = seen.view!;
  // The view has drawn back by 0.62, before the scarf is finished at 0.78, so its last stretch is
  // seen whole.
  const back = from(0.12, 0.62);
  const close = 1 - back;
  // The power makes the zoom change by even ratios: on a wide picture it is 2.4 times at first,
  // about 1.55 times halfway, and then just what near gave.
  return {
    ...seen,
    view: { x: mix(x, 0, close), y: mix(y, -330, close), zoom: zoom * (isTall ? 2.1 : 2.4) ** close, isExact: true },
    hasGround: true,
    isWhole: true,
  };
}
