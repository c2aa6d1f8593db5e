/*
 * Draws landmarks that are laid over a land, each as an SVG string that stands by itself. Those
 * that belong to the ground take their place from low, the height of the horizon, and high, the
 * lower edge of the picture. The wheel and the volcano are instead drawn about a foot near y = 0,
 * which leaves place and size to the caller. Colours follow the hour; steady motion comes from
 * now, and the growth of the lava from time.
 */
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { blend, type Land } from './kit';
import { house } from './towns';

/** Roads, graves, pyramids, glow-worms and cliffs. */

const n = (value: number) => value.toFixed(1);

/** It winds up to the horizon. */
export function road({ told, wide, high, low, tones, hour }: Land) {
  const isPaved = /\b(?:road|highway|street)\b/.test(told);
  const top = low + (high - low) * 0.15;
  // Middle of the road at a share of the way, from 0 at the horizon to 1 in front. The last factor
  // falls to 0 there, so whatever the bends do, the road ends in the middle of the picture.
  const at = (part: number) => wide * 0.3 * Math.sin(part * 4.4 + 0.4) * (1 - part) ** 0.8;
  // Half the width, which grows slowly at first as distance demands. With wide 500 it is 5 at the
  // horizon, about 59 halfway and 180 in front.
  const half = (part: number) => mix(5, wide * 0.36, part ** 1.7);
  const rows = Array.from({ length: 25 }, (_, i) => i / 24);
  // One side of the road as points from far to near. To close the shape, the other side is taken
  // in reverse; without that the outline would cross itself. A w of 1.12 gives the paler verge
  // that shows on both sides.
  const edge = (side: number, w = 1) =>
    rows.map(part => `${n(at(part) + side * half(part) * w)} ${n(mix(top, high * 1.12, part))}`);
  const tone = isPaved
    ? hour === 'night'
      ? '#2A3150'
      : '#5A5C6E'
    : blend('#D8B484', tones.dark, hour === 'night' ? 0.6 : hour === 'dusk' ? 0.3 : 0.05);
  return (
    fill(`M${edge(-1, 1.12).join('L')}L${edge(1, 1.12).reverse().join('L')}Z`, blend(tone, '#FFFFFF', 0.2)) +
    fill(`M${edge(-1).join('L')}L${edge(1).reverse().join('L')}Z`, tone) +
    (isPaved
      ? times(11, i => {
          // Each dash covers the first half of its step, and the power makes near dashes longer:
          // the first goes from 0 to about 0.02, the last from 0.88 to 0.94. Its width is 3
          // percent of the road's at either end, so it narrows with the road.
          const [a, b] = [(i / 11) ** 1.3, ((i + 0.5) / 11) ** 1.3];
          const y = (part: number) => mix(top, high * 1.12, part);
          return fill(
            `M${n(at(a) - half(a) * 0.03)} ${n(y(a))}H${n(at(a) + half(a) * 0.03)}L${n(at(b) + half(b) * 0.03)} ${n(y(b))}H${n(at(b) - half(b) * 0.03)}Z`,
            '#FFE9A0',
          );
        })
      : '')
  );
}

/** Taller than the trees, with a lamp at each cabin. */
export function wheel({ now, tones, hour, weather }: Land) {
  // Any weather at all lights the lamps, even by day.
  const isDark = hour !== 'day' || Boolean(weather);
  const frame = blend('#F4F0FA', tones.dark, hour === 'night' ? 0.3 : 0.12);
  const r = 300;
  const turn = now * 0.22;
  // Places of the cabins round the hub, 30 degrees apart. They are computed here rather than by
  // turning a group, so the cabins hang upright all the way round.
  const cabins = Array.from(
    { length: 12 },
    (_, i) => [Math.cos(turn + (i * Math.PI) / 6) * r, Math.sin(turn + (i * Math.PI) / 6) * r] as const,
  );
  const tone = (i: number) => ['#E8506A', '#F8C04A', '#5AC8E8', '#8AD06A'][i % 4]!;
  // The hub is 360 above the foot. A cabin at the lowest point hangs 300 + 56 below it and so
  // clears the ground by 4; a larger r needs a higher hub and longer legs. The glow comes last and
  // lies over frame and cabins.
  return (
    line('M-150 0L0 -360L150 0', frame, 20) +
    place(
      `<circle r="${r}" fill="none" stroke="${frame}" stroke-width="11"/><circle r="${r * 0.86}" fill="none" stroke="${frame}" stroke-width="5"/>` +
        line(cabins.map(([x, y]) => `M0 0L${n(x)} ${n(y)}`).join(''), frame, 5) +
        disc(0, 0, 30, '#E8506A') +
        cabins
          .map(([x, y], i) =>
            place(
              line('M0 0V14', frame, 5) +
                rect(-28, 12, 56, 44, tone(i), 12) +
                rect(-20, 18, 40, 16, isDark ? tones.lamp : '#DFF2FA', 4),
              { x, y },
            ),
          )
          .join('') +
        (isDark
          ? cabins
              .map(([x, y], i) => shine(x, y, 74, i % 2 ? '#FFE08A' : tone(i), 0.6 + 0.3 * Math.sin(now * 4 + i)))
              .join('')
          : ''),
      { y: -360 },
    )
  );
}

/**
 * All draws for one insect come in a fixed order. With the same seed they repeat in each frame,
 * and only now moves the insects.
 */
export const fireflies = ({ wide, high, now }: Land) =>
  many(60, 23, ({ between }, i) => {
    const [x, y] = [
      between(-1, 1) * wide + 40 * Math.sin(now * between(0.4, 1) + i),
      between(-0.2, 0.95) * high + 30 * Math.cos(now * between(0.5, 1.1) + i),
    ];
    // Cutting off the negative half of the sine leaves each one dark for half of its cycle. The
    // glow then has no size, while the small body stays faintly visible at 0.3.
    const own = Math.max(0, Math.sin(now * between(1.4, 3) + i * 2));
    return (
      shine(x, y, 46 * own, '#E8FF7A', 0.8 * own) +
      disc(x, y, 3 + 3 * own, '#FBFFC8', undefined, { opacity: 0.3 + 0.7 * own })
    );
  });

/** Crooked stones, bare trees, and a gate. */
export function graves(land: Land) {
  const { wide, high, low, tones, now } = land;
  const span = high - low;
  // One in three is a cross, the others are slabs with a shaded side and two lines of writing. The
  // flat ellipse of grass goes over the foot, so the stone seems to stand in the ground.
  const stone = (i: number) => {
    const [light, dark] = [blend('#A4AEC0', tones.dark, 0.3), blend('#6A7488', tones.dark, 0.45)];
    const body =
      i % 3 === 1
        ? 'M-12 0V-76H-40V-100H-12V-134H12V-100H40V-76H12V0Z'
        : 'M-38 0V-70Q-38 -112 0 -112Q38 -112 38 -70V0Z';
    return (
      fill(body, light) +
      (i % 3 === 1 ? '' : fill('M12 0V-108Q38 -104 38 -70V0Z', dark) + line('M-18 -72H14M-18 -54H8', dark, 5)) +
      disc(0, 2, 58, blend(tones.grass[1], tones.dark, 0.4), 11)
    );
  };
  // The argument changes just the thickness of the strokes, 13.5 for 0.9; the size of the tree
  // itself is set where it is placed.
  const bare = (size: number) =>
    line(
      'M0 0Q-10 -120 10 -220M6 -150Q60 -200 110 -210M70 -203Q96 -240 92 -280M2 -180Q-60 -230 -116 -236M-66 -226Q-90 -270 -80 -310M10 -220Q24 -290 -6 -350M14 -270Q50 -310 60 -356',
      blend(tones.dark, '#0A0614', 0.4),
      15 * size,
    );
  // Depth as a share of the ground, scale and number of stones, from far to near. The order lets
  // near stones cover far ones. The number must be above 1, as the places are divided by count -
  // 1.
  const rows = [
    [0.22, 0.5, 9],
    [0.46, 0.95, 7],
    [0.84, 1.75, 5],
  ] as const;
  // The middle row is moved sideways by 0.35 of a step, and i + r moves the crosses along by one
  // in each row, so that neither form columns.
  return (
    place(bare(0.9), { x: -wide * 0.72, y: low + span * 0.34, scale: 1.3, turn: 0.8 * Math.sin(now) }) +
    place(bare(0.9), { x: wide * 0.76, y: low + span * 0.4, scale: 1.5, flip: true }) +
    rows
      .map(([y, s, count], r) =>
        times(count, i =>
          place(stone(i + r), {
            x: mix(-0.95, 0.95, (i + 0.35 * (r % 2)) / (count - 1)) * wide,
            y: low + span * (y + 0.02 * Math.sin(i * 3)),
            scale: s,
            turn: 9 * Math.sin(i * 2.7 + r),
          }),
        ),
      )
      .join('')
  );
}

export function pyramids({ wide, high, low, hour, isTall }: Land) {
  const [sun, shade] =
    hour === 'night'
      ? ['#5A6CA0', '#26346A']
      : hour === 'dusk'
        ? ['#FFA868', '#7A3A5E']
        : hour === 'dawn'
          ? ['#FFCE96', '#A06A78']
          : ['#FBD88A', '#C08A4E'];
  // With up 100 the sunny face goes from -86 to 20 and the shaded one on to 90. The shade begins
  // at 19, so the two overlap a little at the foot and no gap shows. The lines follow both edges:
  // halfway up they run from -43 to 10.
  const one = (x: number, size: number) => {
    const foot = low + (high - low) * 0.14;
    const up = high * size;
    return (
      fill(`M${n(x - up * 0.86)} ${foot}L${x} ${n(foot - up)}L${n(x + up * 0.2)} ${foot}Z`, sun!) +
      fill(`M${x} ${n(foot - up)}L${n(x + up * 0.9)} ${foot}H${n(x + up * 0.19)}Z`, shade!) +
      times(9, i =>
        line(
          `M${n(x - up * 0.86 * ((i + 1) / 10))} ${n(foot - up * (1 - (i + 1) / 10))}L${n(x + up * 0.2 * ((i + 1) / 10))} ${n(foot - up * (1 - (i + 1) / 10))}`,
          shade!,
          2.5,
          { opacity: 0.35 },
        ),
      )
    );
  };
  // The largest comes last and stands in front of the other two.
  return (
    one(wide * 0.56, isTall ? 0.36 : 0.5) +
    one(-wide * 0.66, isTall ? 0.32 : 0.44) +
    one(-wide * 0.08, isTall ? 0.56 : 0.72)
  );
}

/** High above the sea, with a lamp in its window. */
export function cliff(land: Land) {
  const { wide, high, low, tones, isTall } = land;
  const top = low - high * (isTall ? 0.16 : 0.2);
  const [light, dark] = [blend(tones.rock[0], tones.dark, 0.12), blend(tones.rock[1], tones.dark, 0.35)];
  const grass = blend(tones.grass[0], tones.dark, 0.1);
  // The right edge of the cliff, from which rock, grass, house and foam are all measured; moving
  // it moves them together.
  const end = wide * (isTall ? 0.3 : 0.06);
  // The light face stops at least 60 short of the edge, which leaves the dark one as the side
  // turned away. The foam begins at the foot, just below 0.86 * high where the rock ends.
  return (
    fill(
      `M${-wide * 1.3} ${top}H${end}L${end - 20} ${top + high * 0.3}L${end + 34} ${top + high * 0.56}L${end} ${high * 0.72}L${end + 60} ${high * 0.86}H${-wide * 1.3}Z`,
      dark,
    ) +
    fill(
      `M${-wide * 1.3} ${top}H${end - 90}L${end - 130} ${top + high * 0.34}L${end - 60} ${top + high * 0.6}L${end - 150} ${high * 0.86}H${-wide * 1.3}Z`,
      light,
    ) +
    fill(
      `M${-wide * 1.3} ${top - 26}Q${-wide * 0.4} ${top - 50} ${end + 14} ${top - 4}Q${end - 40} ${top + 34} ${end - 110} ${top + 20}Q${-wide * 0.5} ${top + 56} ${-wide * 1.3} ${top + 24}Z`,
      grass,
    ) +
    place(house(2, land, 3), { x: end - wide * (isTall ? 0.46 : 0.3), y: top - 14, scale: isTall ? 2.7 : 2.2 }) +
    times(7, i =>
      disc(end + 40 + i * 26, high * 0.87 + 6 * Math.sin(land.now * 2 + i), 26, '#FFFFFF', 10, { opacity: 0.7 }),
    )
  );
}

/** An island that spits fire; what runs down from it boils the sea. */
export function volcano({ now, time, tones, hour }: Land) {
  const rock = blend('#4A3640', tones.dark, hour === 'day' ? 0.1 : 0.45);
  const lit = blend(rock, '#E8643A', 0.34);
  // Four x values for each stream: the start at the rim, a bend, a point halfway and the end at
  // the shore. The steam further down rises at the three ends, -300, 40 and 330, so both lists
  // must agree.
  const streams = [
    [-20, -70, -200, -300],
    [16, 40, 60, 40],
    [34, 110, 230, 330],
  ] as const;
  // Smoke and sparks come before the rock, which hides where they start behind the rim.
  return (
    shine(0, -430, 640, '#FF6A2A', 0.75 + 0.1 * Math.sin(now * 5)) +
    times(11, i => {
      const own = (now * 0.14 + i / 11) % 1;
      return disc(
        60 * own + 50 * Math.sin(i * 2.3 + now * 0.4),
        -470 - 520 * own,
        70 + 150 * own,
        blend('#5A4450', '#2A1E2E', own),
        undefined,
        { opacity: 0.85 * (1 - own * 0.7) },
      );
    }) +
    many(46, 9, ({ between }, i) => {
      // The height follows own * (1 - own * 0.82): it is greatest at about 0.61, some 170 above
      // the start before the random factor, and has sunk to about 100 at the end. A spark thus
      // flies in an arc.
      const own = (now * between(0.5, 0.8) + between(0, 1)) % 1;
      return disc(
        between(-1, 1) * 260 * own,
        -430 - 560 * own * (1 - own * 0.82) * between(0.6, 1.1),
        between(5, 14) * (1 - own * 0.5),
        i % 3 ? '#FFB03A' : '#FF6A2A',
      );
    }) +
    fill('M-470 30Q-250 -60 -84 -420L-40 -436L0 -418L44 -436L84 -420Q250 -60 470 30Z', rock) +
    fill('M-470 30Q-250 -60 -84 -420L-40 -436L-20 -426Q-150 -80 -250 30Z', lit) +
    streams
      .map(([a, b, c, e], i) => {
        const d = `M${a} -426Q${b} -280 ${c} -140T${e} 24`;
        // Length of lava shown, as one dash followed by a gap of 900, longer than any stream, so
        // no second dash appears. It begins at 124 and reaches 620 at a time of one third. At 0.3,
        // when the steam sets in, it is 570, enough to have come down to the shore.
        const long = 620 * Math.min(1, time * 2.4 + 0.2);
        return (
          line(d, '#E8401E', 30 - i * 3, { strokeDasharray: `${long} 900` }) +
          line(d, '#FFB84A', 13, { strokeDasharray: `${long} 900` })
        );
      })
      .join('') +
    (time > 0.3
      ? [-300, 40, 330]
          .map(
            x =>
              shine(x, 30, 170, '#FF7A3A', 0.7) +
              times(6, i => {
                const own = (now * 0.5 + i / 6) % 1;
                return disc(x + 30 * Math.sin(i * 2 + now), 20 - 190 * own, 24 + 50 * own, '#F4EEF0', undefined, {
                  opacity: 0.7 * (1 - own),
                });
              }),
          )
          .join('')
      : '')
  );
}
