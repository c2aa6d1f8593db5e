/*
 * Draws children raising a sand castle on a beach, after which either a wave takes it or a guest
 * comes to see it. `washed` turns the scene's time into a few progress values and hands them to
 * `castle`, to the surf and to the children's poses, so these parts stay in step. Which story runs
 * depends on `to`: with nobody there the water values move, and with a guest they stay at 0. The
 * picture is a string of layers joined from back to front, so the order of the joins decides what
 * covers what.
 */
import { within } from '../../../easing';
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { extra, seenAs } from '../kit';
import { heaven } from '../lands/heavens';
import { type Land, water } from '../lands/kit';
import { landIn } from '../lands/setting';

/** What children build at the sea, and what becomes of it. */

const SAND = ['#F2CE86', '#D8A85A', '#C08E46'] as const;
/** So much of it stands; what has gone runs down its sides. */
const castle = (part: number, gone: number, now: number) => {
  // As `gone` grows the foot spreads to 1.7 times `w` and the top draws in to 0.8 of it, so an
  // upright tower slumps into a mound. The second fill reuses the right-hand corners of the first,
  // and the two must change together or the shaded side slips off the tower.
  const tower = (x: number, w: number, h: number) => {
    // The middle tower with `h` 330 is 165 high when half built, 330 when done and about 46 when
    // fully washed, so a stump is left standing.
    const up = h * part * (1 - gone * 0.86);
    return (
      fill(
        `M${x - w * (1 + gone * 0.7)} 0L${x - w * (1 - gone * 0.2)} ${-up}H${x + w * (1 - gone * 0.2)}L${x + w * (1 + gone * 0.7)} 0Z`,
        SAND[0],
      ) +
      fill(`M${x + w * 0.2} 0V${-up}H${x + w * (1 - gone * 0.2)}L${x + w * (1 + gone * 0.7)} 0Z`, SAND[1]) +
      (gone < 0.2
        ? times(3, i => rect(x - w + (i * 2 * w) / 2.6, -up - w * 0.4, w * 0.46, w * 0.46, SAND[0], 3)) +
          (part > 0.8 ? rect(x - w * 0.2, -up * 0.7, w * 0.4, w * 0.6, SAND[2], w * 0.2) : '')
        : '')
    );
  };
  // The wall between the towers loses its whole height with `gone`, while the towers keep 14
  // percent of theirs. The flag appears once `part` passes 0.9, then slides from the top at -340
  // down to 20 beside the heap, tipping to 64 degrees on the way.
  return (
    disc(0, 4, 300 + 60 * gone, SAND[1], 34) +
    tower(-170, 52, 220) +
    tower(170, 52, 220) +
    fill(`M-170 0V${-130 * part * (1 - gone)}H170V0Z`, SAND[0]) +
    tower(0, 74, 330) +
    (gone < 0.3 && part > 0.7 ? fill('M-30 0V-52Q0 -86 30 -52V0Z', SAND[2]) : '') +
    (part > 0.9
      ? place(line('M0 0V-120', '#7A4E32', 8) + fill(`M0 -118L${80 + 8 * Math.sin(now * 6)} -92L0 -64Z`, '#E8384A'), {
          x: 90 * gone,
          y: -340 * (1 - gone) + 20 * gone,
          turn: 64 * gone,
        })
      : '') +
    times(4, i => disc(-120 + i * 80, -16, 13, ['#FFFFFF', '#FFB0C0', '#F8E0B0'][i % 3]!, 10, { opacity: 1 - gone }))
  );
};

export function washed(scene: Scene): Shown {
  const { by, to, time, from } = scene;
  const own: Land & { ground: string } = landIn(scene, 'beach');
  const { wide, high, low, now, isTall, told } = own;
  // At most three children fit, since the places further down are worked out for indexes 0 to 2.
  // With nobody in `by`, two extras build instead.
  const kids: readonly Player[] = by.length ? by.slice(0, 3) : [extra('a boy'), extra('a little girl')];
  const guest = to[0];
  const isTaken = guest === undefined;
  const builds = from(0.02, 0.4);
  // The wave starts at 0.46, the castle gives way from 0.56 while the water is still rising, and
  // the retreat waits until 0.74. With a guest the three values are plain zeros, so the water
  // tests below need not ask about the guest again.
  const comes = isTaken ? from(0.46, 0.62) : 0;
  const back = isTaken ? from(0.74, 0.94) : 0;
  const gone = isTaken ? within(time, 0.56, 0.7) : 0;
  const size = (high * (isTall ? 0.82 : 0.94)) / 520;
  const sand = low + (high - low) * 0.24;
  const foot = high * (isTall ? 0.8 : 0.7);
  // The waterline runs down the picture with `comes` and goes most of the way back with `back`.
  // With `sand` 100 and `high * 0.92` at 500 it starts at 120, reaches 500 and ends at 500 - 310 *
  // 0.8 = 252, short of where it began.
  const edge = mix(sand + 20, high * 0.92, comes) - (high * 0.92 - sand - 90) * back * 0.8;
  // Twenty curves of 172 each run from -1700 to 1740, beyond the sides of the sand. The white foam
  // line in the result repeats this wobble with the same 22, and would leave the water's edge if
  // just one of them changed.
  const surf = (y: number, up: number, tone: string, opacity: number) =>
    fill(
      `M-1700 ${low}V${y}${times(20, i => `Q${-1700 + (i + 0.5) * 172} ${(y + up * (0.6 + Math.sin(i * 1.7 + now * 1.5))).toFixed(0)} ${-1700 + (i + 1) * 172} ${y}`)}V${low}Z`,
      tone,
      { opacity },
    );
  // The standing wave exists just while the water is on its way in. It hangs on `edge`, so it
  // travels with the surf drawn over its foot.
  const crest =
    comes > 0 && comes < 1
      ? fill(
          `M-1700 ${edge + 10}V${edge - high * 0.3}${times(10, i => `Q${-1700 + (i + 0.5) * 340} ${edge - high * 0.46} ${-1700 + (i + 1) * 340} ${edge - high * 0.3}`)}V${edge + 10}Z`,
          '#3E9EC4',
        ) +
        times(26, i =>
          disc(-wide * 1.1 + i * wide * 0.09, edge - high * 0.3 + 20 * Math.sin(now * 7 + i), 40, '#FFFFFF'),
        )
      : '';
  const people = kids.map((one, i) => {
    const side = i === 1 ? 1 : -1;
    // The first child stands left and the second right of the castle; a third is close to the
    // middle and higher up the picture, which puts it behind.
    const x = (i === 2 ? -0.12 : side * 0.68) * wide;
    const digs = 14 * Math.sin(now * 6 + i);
    // The order of these tests matters. `gone` and `comes` stay high after the wave, so the flood
    // poses hold to the end: screams until 0.76, then the second child laughs while the others
    // weep. Digging is the last resort, for when nothing else applies.
    const pose =
      gone > 0.3 || comes > 0.3
        ? time < 0.76
          ? {
              face: 'scream' as const,
              arms: [
                [120, 164],
                [-120, -164],
              ] as const,
            }
          : i % 2
            ? {
                face: 'laugh' as const,
                arms: [
                  [46, 80],
                  [-46, -80],
                ] as const,
              }
            : { ...postures.weep(now, 1), face: 'crying' as const, wept: 1 }
        : builds >= 1 && !guest
          ? postures.up(now + i * 0.3, from(0.38, 0.44))
          : guest && time > 0.6
            ? { ...postures.clap(now + i * 0.2), face: 'laugh' as const }
            : {
                legs: [
                  [84, 2],
                  [6, -84],
                ] as const,
                arms: [
                  [58 + digs, 84 + digs],
                  [30 - digs, 60 - digs],
                ] as const,
                lean: 16,
                nod: 12,
                face: 'glad' as const,
              };
    return one.draw({
      x,
      y: foot + (i === 2 ? -high * 0.1 : i * 16),
      scale: one.isPerson ? size : seenAs(one, high * 0.3, high * 0.5),
      flip: side > 0,
      pose,
    });
  });
  // The guest comes in from beyond the right edge and reaches the castle at 0.66; the children are
  // clapping from 0.6, while it is still on the way.
  const crab = guest
    ? guest.draw({
        x: mix(wide * 1.2, 0, from(0.46, 0.66)),
        y: foot - (time > 0.68 ? 0 : 0) + 30,
        scale: seenAs(guest, high * 0.2, high * 0.34),
        turn: 5 * Math.sin(now * 9),
      })
    : '';
  // A third child goes in before the castle and the first two after it, so they overlap it from
  // the proper side. The froth goes over the castle and shrinks with `back`, hiding the collapse
  // while the water is there.
  return {
    ...whole(
      heaven(own) +
        water(own, low) +
        rect(-1700, sand, 3400, 1600, '#F6DCA0') +
        many(40, 5, ({ between }) =>
          disc(between(-1.1, 1.1) * wide, mix(sand + 30, high, between(0, 1)), between(3, 8), '#DDB878', 4),
        ) +
        crest +
        surf(edge, 22, '#5AB8D4', 0.94) +
        surf(edge - 30, 22, '#3E9EC4', 1) +
        line(
          `M-1700 ${edge}${times(20, i => `Q${-1700 + (i + 0.5) * 172} ${(edge + 22 * (0.6 + Math.sin(i * 1.7 + now * 1.5))).toFixed(0)} ${-1700 + (i + 1) * 172} ${edge}`)}`,
          '#FFFFFF',
          17,
        ) +
        people.slice(2).join('') +
        place(castle(builds, gone, now), { x: 0, y: foot, scale: (wide / 620) * (isTall ? 1.05 : 0.9) }) +
        crab +
        (gone > 0 && back < 0.8
          ? times(14, i =>
              disc(
                -wide * 0.6 + i * wide * 0.09,
                foot - 20 + 14 * Math.sin(now * 8 + i),
                42 * (1 - back),
                '#FFFFFF',
                26,
                { opacity: 0.9 },
              ),
            )
          : '') +
        people.slice(0, 2).join('') +
        place(fill('M-40 -70H40L30 0H-30Z', '#E8483E') + line('M-38 -70Q0 -130 38 -70', '#F4F0EA', 7), {
          x: wide * 0.34,
          y: high * 0.93,
        }) +
        (/\bcrab\b/.test(told) ? '' : line(`M${-wide * 0.36} ${high * 0.92}l70 -60`, '#3E7AC8', 13)),
      time,
      0.06,
    ),
    isLit: true,
  };
}
