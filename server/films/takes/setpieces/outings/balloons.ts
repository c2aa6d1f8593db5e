/*
 * Floats hot air balloons over a land picked from the told words, with banks of mist between far
 * and near. The text also settles how many there are: a single one, or a shaped player in its
 * place, gets a few distant companions, and otherwise a fixed table of spots fills the sky. landIn
 * yields the frame, clock and tones that the painters share. When the view is from a basket, its
 * rim and burner are painted over everything.
 */
import { fill, flame, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { whole } from '../canvas';
import { scenery } from '../lands';
import { balloon } from '../lands/heavens';
import { blend, fogs, type Land } from '../lands/kit';
import { groundIn } from '../lands/reading';
import { landIn } from '../lands/setting';

/** Early in the morning, when the air is still: hot air balloons over a land, of any shape, or seen from one of them. */

/** Where people lived in the rocks. */
const chimneys = ({ wide, high, low, tones, hour }: Land) =>
  [0.1, 0.34, 0.62]
    .map((part, row) =>
      many(6 - row, 14 + row, ({ between }, i) => {
        // The rows take part from 0.1 to 0.62, and height, depth and colour all follow it, so
        // nearer rocks are on the whole taller, stand lower and take less of the sky's tone.
        const h = high * mix(0.16, 0.4, part) * between(0.7, 1.15);
        // Each rock strays within the middle 60 percent of its own slot, so neighbours in a row
        // stay at least 0.4 of a slot apart.
        const x = mix(-1.05, 1.05, (i + between(0.2, 0.8)) / (6 - row)) * wide;
        const y = low + (high - low) * mix(0.1, 0.74, part);
        const rock = blend(hour === 'night' ? '#5A6A9A' : '#F2C49A', tones.sky[2]!, 0.4 * (1 - part));
        const dark = blend(rock, '#8A4A5E', 0.34);
        return place(
          fill('M-26 0Q-20 -50 -10 -82H9Q20 -50 30 0Z', rock) +
            fill('M4 0Q8 -50 3 -82H9Q20 -50 30 0Z', dark) +
            fill('M-15 -78Q-4 -116 2 -118Q10 -112 15 -78Q0 -70 -15 -78Z', blend(dark, '#5A3040', 0.3)) +
            rect(-8, -44, 6, 10, '#5A3040', 2),
          { x, y, scale: h / 110 },
        );
      }),
    )
    .join('');

/** Across, up, as large, and how fast it rises: from far to near. */
const SPOTS = {
  tall: [
    [0.5, -0.62, 0.3, 0.06],
    [-0.16, -0.5, 0.42, 0.1],
    [-0.72, -0.28, 0.66, 0.14],
    [0.72, -0.12, 0.95, 0.2],
    [0.1, 0.34, 1.6, 0.3],
    [-0.56, 0.86, 2.15, 0.44],
  ],
  wide: [
    [0.32, -0.5, 0.32, 0.06],
    [-0.18, -0.4, 0.44, 0.1],
    [0.74, -0.1, 0.7, 0.16],
    [-0.74, 0.1, 0.95, 0.2],
    [0.2, 0.7, 1.5, 0.4],
  ],
} as const;

const basket = (w: number) =>
  rect(-w / 2, 0, w, w * 0.7, '#A86E3E', w * 0.12) +
  times(3, i => line(`M${-w * 0.44} ${w * (0.2 + i * 0.17)}H${w * 0.44}`, '#7E4C28', w * 0.035)) +
  rect(-w * 0.56, -w * 0.06, w * 1.12, w * 0.15, '#6E4226', w * 0.06);

/** A pig, a teapot or a heart, with a basket below and fire in its belly. */
function shaped(one: Player, { wide, high, now }: Land) {
  // Whichever limit is tighter decides: for a frame of 1000 by 600 and a player of 400 by 400, the
  // choice between 3.375 and 1.29 gives 1.29.
  const size = Math.min((wide * 1.35) / one.wide, (high * 0.86) / one.tall);
  const [half, tall] = [(one.wide * size) / 2, one.tall * size];
  // The basket stops growing at 150 and stays within a quarter of the figure's width.
  const w = Math.min(150, half * 0.5);
  const drop = tall * 0.16 + w * 0.9;
  const burn = 0.7 + 0.3 * Math.sin(now * 9);
  // Ropes go first so that the figure can cover their upper ends. The same drop places rope ends,
  // flame and basket, which keeps them joined.
  return place(
    line(
      `M${-half * 0.5} ${-tall * 0.12}L${-w * 0.42} ${drop}M${half * 0.5} ${-tall * 0.12}L${w * 0.42} ${drop}M${-half * 0.16} ${-tall * 0.06}L${-w * 0.2} ${drop}M${half * 0.16} ${-tall * 0.06}L${w * 0.2} ${drop}`,
      '#5A4238',
      5,
    ) +
      shine(0, drop * 0.3, w * 1.4, '#FFC86A', 0.8 * burn) +
      one.draw({ scale: size, isAloft: true, pose: { isAloft: false } }) +
      place(flame((now * 1.6) % 1), { y: drop * 0.78, scale: 0.5 * burn }) +
      place(basket(w), { y: drop }),
    { y: high * 0.2 - (drop - tall * 0.3) * 0.4 },
  );
}

/** The edge of the basket in which we stand, its ropes and its burner. */
const aboard = ({ wide, high, now }: Land) => {
  const top = high * 0.66;
  // The clamp matters because a negative base with the power 0.4 gives NaN, which would end up in
  // the markup. The power makes the flare sudden: a sine of 0.1 already yields about 0.4, and for
  // half of each cycle it is 0.
  const burn = Math.max(0, Math.sin(now * 2.2)) ** 0.4;
  return (
    line(
      `M${-wide * 0.86} ${top}L${-wide * 0.3} ${-high * 1.1}M${wide * 0.86} ${top}L${wide * 0.3} ${-high * 1.1}`,
      '#4A3228',
      13,
    ) +
    fill(`M${-wide * 0.6} ${-high * 1.2}H${wide * 0.6}L${wide * 0.34} ${-high * 0.86}H${-wide * 0.34}Z`, '#C8323E') +
    times(4, i =>
      fill(
        `M${(i * 2 - 4) * wide * 0.15} ${-high * 1.2}h${wide * 0.15}L${(i * 2 - 3) * wide * 0.085} ${-high * 0.86}h${-wide * 0.085}Z`,
        '#F8B84A',
      ),
    ) +
    shine(0, -high * 0.84, wide * 0.5, '#FFB04A', 0.7 * burn) +
    place(flame((now * 1.9) % 1), { y: -high * 0.66, scale: 0.5 + 1.2 * burn }) +
    rect(-wide * 0.12, -high * 0.67, wide * 0.24, 30, '#5A6070', 8) +
    line(
      `M${-wide * 0.12} ${-high * 0.65}L${-wide * 0.52} ${-high * 0.4}M${wide * 0.12} ${-high * 0.65}L${wide * 0.52} ${-high * 0.4}`,
      '#5A6070',
      9,
    ) +
    rect(-wide * 1.1, top + 20, wide * 2.2, high, '#9A6238') +
    times(9, row =>
      times(26, i => {
        // 26 strands of 0.085 make 2.21 of wide, just enough for the wall's 2.2.
        const [x, y] = [-wide * 1.1 + i * wide * 0.085, top + 44 + row * 34];
        // The sign flips with i + row, so strands bulge up and down in turn and neighbouring rows
        // oppose each other, as in weaving.
        return line(
          `M${x} ${y + 8}Q${x + wide * 0.042} ${y + (((i + row) % 2) * 2 - 1) * 13} ${x + wide * 0.085} ${y + 8}`,
          (i + row) % 2 ? '#C48A52' : '#84532E',
          15,
        );
      }),
    ) +
    rect(-wide * 1.1, top - 20, wide * 2.2, 62, '#6E4226', 30) +
    rect(-wide * 1.1, top - 14, wide * 2.2, 16, '#94603A', 8)
  );
};

export function ballooning(scene: Scene): Shown {
  const asked = (scene.beat.told ?? '').toLowerCase();
  const isRocky = /\bcappadocia\b/.test(asked);
  const { where } = scene;
  // That is when they fly, and when the mist is no grey.
  const isEarly = /\bmorning\b|\bmist|\bfog/.test(asked);
  // Made as a copy, so the scene's own where stays as it was; a missing one stays missing.
  const lit = isEarly && where ? { ...where, weather: undefined, hour: 'dawn' as const } : where;
  const own = landIn({ ...scene, where: lit }, isRocky ? 'desert' : (groundIn(asked) ?? 'mountains'));
  const { wide, high, now, time, isTall, hour } = own;
  const [shape] = scene.by;
  const isWithin = /\bfrom (?:\p{L}+ ){0,2}basket\b/u.test(asked);
  // A player in by makes it one whatever the text says. Otherwise the singular counts: "a red
  // airballoon" matches, "two airballoons" does not.
  const isOne = shape !== undefined || /\b(?:an?|one|the|single) (?:\p{L}+ ){0,2}airballoon\b/u.test(asked);
  const spots = isTall ? SPOTS.tall : SPOTS.wide;
  // Spots run from far to near. A single balloon keeps the three farthest as company, and a view
  // from a basket drops the nearest. Seen from there the others sink at half their rate, as if we
  // rose: an up of 0.4 moves one 0.2 of high downwards instead of 0.4 upwards.
  const all = (isOne ? spots.slice(0, 3) : isWithin ? spots.slice(0, -1) : spots).map(([x, y, size, up], i) =>
    place(balloon(i + 1, now), {
      x: x * wide + 14 * size * now,
      y: (y - up * time * (isWithin ? -0.5 : 1)) * high + 150 * size + 5 * Math.sin(now * 0.9 + i),
      scale: size,
      turn: 1.6 * Math.sin(now * 0.8 + i),
    }),
  );
  // What is nearest to us is before the mist.
  const [others, nearest] = [all.slice(0, isOne ? undefined : -1).join(''), isOne ? '' : all.at(-1)!];
  const mist = hour === 'day' ? 0.42 : 0.62;
  // A shaped player drifts sideways, while a plain balloon climbs from 1.02 to 0.42 of high.
  // Number 0 is left for it, since the company counts from 1.
  const lone = shape
    ? place(shaped(shape, own), {
        x: mix(-wide * 0.16, wide * 0.1, time),
        y: 18 * Math.sin(now * 1.1),
        turn: 2 * Math.sin(now * 0.9),
      })
    : isOne
      ? place(balloon(0, now), {
          y: mix(high * 1.02, high * 0.42, time ** 0.9),
          scale: high / 330,
          turn: 1.6 * Math.sin(now * 0.8),
        })
      : '';
  // The birds share one drift and stay 46 apart; the index in the sine lets them flap out of step.
  const birds = times(5, i => {
    const flap = 8 * Math.sin(now * 7 + i);
    return line(`M-20 ${-flap}Q-8 -6 0 0Q8 -6 20 ${-flap}`, own.tones.dark, 4, {
      opacity: 0.6,
      transform: `translate(${mix(-wide * 0.7, wide * 0.2, time) + i * 46} ${-high * 0.74 + (i % 3) * 30})`,
    });
  });
  // Order is depth here: the companions lie between the two banks of mist, the lone or nearest
  // balloon in front of both, and the basket's edge over all.
  return {
    ...whole(
      scenery(own) +
        (isRocky ? chimneys(own) : '') +
        fogs(own, 0.12, 0.5, mist, 7) +
        birds +
        others +
        fogs(own, 0.7, 1, mist, 6) +
        lone +
        nearest +
        (isWithin ? aboard(own) : ''),
      time,
      0.05,
    ),
    isLit: true,
  };
}
