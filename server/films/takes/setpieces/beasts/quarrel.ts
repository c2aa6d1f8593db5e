/*
 * Draws two who tug at one thing and shout in turns until it slips away, flies off and leaves them
 * both startled. The shared `tug` moves the thing, the grips and the bodies, so paws and prize
 * stay together. `slips` ends that stage: it stills the tugging, opens the paws, silences the
 * bubbles and brings stars and dust. If there is nothing to pull at, `slips` stays 0 and the
 * shouting goes on to the end.
 */
import { disc, fill, line, mix, type Point, place, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, isUpright, puffs, seenAs, shown, stars } from '../kit';
import { sat } from './sitter';

const BUBBLE = 'M-120 -60Q-120 -130 0 -130Q120 -130 120 -60Q120 4 20 6L-20 52L-30 4Q-120 0 -120 -60Z';
/** What is said there, so that anybody can read it. */
const curse = (clock: number, nth: number) =>
  times(3, i => {
    // The three signs in a bubble differ at any moment, as `i` runs through all remainders of 3.
    // They move on by one three times per unit of clock; at clock 0 the second speaker shows
    // exclamation mark, swirl, star.
    const kind = (i + nth + Math.floor(clock * 3)) % 3;
    const x = -62 + i * 62;
    return kind === 0
      ? fill(
          `M${x} -96L${x + 8} -72L${x + 32} -76L${x + 14} -58L${x + 22} -34L${x} -48L${x - 22} -34L${x - 14} -58L${x - 32} -76L${x - 8} -72Z`,
          '#E0503A',
        )
      : kind === 1
        ? line(`M${x} -98V-58`, '#2A2434', 14) + disc(x, -36, 8, '#2A2434')
        : line(`M${x - 18} -64a18 18 0 1 1 18 18a10 10 0 1 1 -8 -12`, '#7A4AA8', 9);
  });

/** Two who pull at the same thing, and shout; then it is gone, and both of them sit there. */
export function quarrel(scene: Scene): Shown {
  const { by, to, what, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  // Somebody alone quarrels with a second copy of themselves.
  const [one, other = one] = [...by, ...to];
  const gap = isTall ? 178 : 230;
  const high = isTall ? 500 : 520;
  const slips = what ? from(0.62, 0.7) : 0;
  // A slow pull with a quick tremble on it, at most 34 to either side, fading out as the thing
  // slips.
  const tug = (1 - slips) * (26 * Math.sin(clock * 6.4) + 8 * Math.sin(clock * 17));
  const middle: Point = [tug, -250];
  // Kept between 150 and 250 so that both can reach it, with the height following in proportion:
  // 400 by 200 becomes 250 by 125.
  const wide = what ? Math.min(250, Math.max(150, what.wide)) : 0;
  const tall = what ? (what.tall / what.wide) * wide : 0;
  const side = (i: number) => {
    const each = (i ? other : one)!;
    const way = i ? 1 : -1;
    // The turn changes with each step of `clock * 1.4`. `words` below repeats this test, and both
    // must agree or the bubble hangs over the one who is silent.
    const shouts = slips < 0.1 && Math.floor(clock * 1.4) % 2 === i;
    // Just inside its edge: 105 from the middle for a width of 250.
    const grip: Point = [middle[0] + way * wide * 0.42, middle[1]];
    const x = way * (gap + 40 * slips) + tug * 0.5;
    const free: Point = [
      way * (gap - 130) + 20 * Math.sin(clock * 9 + i),
      -330 - 40 * Math.abs(Math.sin(clock * 7 + i)),
    ];
    // While they pull, each leans according to whether it is shouting. Once it slips both are
    // thrown outwards by up to 14, and right themselves between 0.78 and 0.88.
    return (
      sat(each, {
        x,
        y: 30,
        high,
        clock: clock + i * 2,
        flip: i === 1,
        face: slips > 0.4 ? 'shocked' : shouts ? 'furious' : 'angry',
        lean: slips > 0.1 ? way * 14 * slips * (1 - from(0.78, 0.88)) : -way * (shouts ? 5 : -4),
        paws: slips > 0.1 ? undefined : i ? [what ? grip : free, undefined] : [undefined, what ? grip : free],
      }) ??
      each.draw({
        x,
        y: 30,
        scale: each.isPerson ? 1.05 : seenAs(each, 360, 520),
        flip: i === 1,
        hands: each.isPerson && slips < 0.1 ? [what ? grip : free, undefined] : undefined,
        pose: { face: slips > 0.4 ? 'shocked' : shouts ? 'furious' : 'angry', lean: shouts ? 8 : -4, gaze: 0.9 },
      })
    );
  };
  // It leaps out of their hands, and comes down somewhere else.
  const flight = what ? Math.min(1, Math.max(0, (time - 0.64) / 0.26)) : 0;
  // The flight lasts from 0.64 to 0.9 of the time. At 0.77 the thing is at the top of its arc, 520
  // above the straight way down. Shaking fades and spinning takes over with the same value, so
  // nothing jumps when it leaves the paws.
  const prize =
    what?.thing &&
    place(propOf(what.thing, tall), {
      x: mix(middle[0], isTall ? 30 : 60, flight),
      y: mix(middle[1] + tall * 0.5, 70, flight) - 520 * Math.sin(flight * Math.PI),
      turn: 7 * Math.sin(clock * 15) * (1 - flight) + 700 * flight,
    });
  // At most one of the two passes, so there is one bubble at a time and none after the slip.
  const words = [0, 1]
    .filter(i => slips < 0.1 && Math.floor(clock * 1.4) % 2 === i)
    .map(i => {
      const x = (i ? 1 : -1) * (isTall ? 150 : 210);
      return place(fill(BUBBLE, '#FFFFFF') + curse(clock, i), {
        x,
        y: -640,
        scale: 1.02 + 0.05 * Math.sin(clock * 18),
      });
    });
  return shown(
    scene,
    side(0) +
      side(1) +
      (prize ?? '') +
      (slips > 0.3
        ? stars(clock, -gap, -520, 0.8) +
          stars(clock + 1, gap, -520, 0.8) +
          puffs(clock, 0, -40, 1 - from(0.7, 0.86), { far: 90 })
        : '') +
      words.join(''),
    { left: isTall ? -320 : -460, right: isTall ? 320 : 460, top: -820, low: 70 },
  );
}
