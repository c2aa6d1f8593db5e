/*
 * Builds wide landscapes as strings of SVG, each from one Land that gives the size of the frame,
 * the time, the hour, the tones and the words that were told. Words pick the variants, and the
 * time drives sway, drift and bobbing through sines. What is joined later is painted over what
 * came before, so each scene runs from the sky or the hills to the plants, petals or ropes in
 * front, and moving a term changes what hides what. Small helpers inside each scene hold its
 * tones, so that near and far parts stay in one light.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import { lightOf } from './heavens';
import { blend, clouds, type Land, peaks, ridge, water } from './kit';
import { bridge, fall } from './marks';
import { boat } from './passing';
import { house } from './towns';

/** Places that one travels to see: jungles, temples, gardens, harbours, islands in the sky. */

const n = (value: number) => value.toFixed(1);

/**
 * It grows to the right from 0, 0. Only the tip moves, up and down by 8, and the pale rib uses the
 * same sine so that it stays within the leaf. At a length of 200 the tip goes from 12 to 28 below
 * the stem. A different late for each leaf keeps them from moving as one.
 */
const leafOf = (long: number, tone: string, now: number, late: number) =>
  fill(
    `M0 0Q${n(long * 0.3)} ${n(-long * 0.34)} ${n(long)} ${n(long * 0.1 + 8 * Math.sin(now * 1.1 + late))}Q${n(long * 0.36)} ${n(long * 0.12)} 0 0Z`,
    tone,
  ) +
  line(
    `M0 0Q${n(long * 0.4)} ${n(-long * 0.12)} ${n(long * 0.92)} ${n(long * 0.08 + 8 * Math.sin(now * 1.1 + late))}`,
    '#FFFFFF',
    2.5,
    { opacity: 0.16 },
  );
/**
 * Seven leaves fan out evenly between two angles in radians, turned to degrees for place. As y
 * grows downwards, the usual -3 to -0.14 is about -172 to -8 degrees, a fan that opens upwards.
 * The ferns in the upper corners pass other angles to hang down into the picture.
 */
const fern = (x: number, y: number, size: number, tone: string, now: number, from = -3, to = -0.14) =>
  place(
    times(7, i =>
      place(leafOf(200 + 40 * (i % 2), i % 2 ? tone : blend(tone, '#0A2A20', 0.3), now, i), {
        turn: (mix(from, to, i / 6) * 180) / Math.PI,
      }),
    ),
    { x, y, scale: size },
  );

/** Stone steps, a dark door, and roots over all of it. */
const shrine = ({ tones }: Land) => {
  const [stone, shade] = [blend('#B8B08A', tones.hills[2], 0.2), blend('#6A6E58', tones.hills[2], 0.3)];
  // The foot is at y 0. Each of the five tiers is 96 higher and 40 narrower on either side: the
  // lowest reaches from -230 to 230, the fifth from -70 to 70 with its top at -480. The block with
  // the door starts at -560 and is painted over that top. The remainders in the roots and the
  // leaves scatter them the same way in each frame.
  return (
    times(
      5,
      i =>
        rect(-230 + i * 40, -96 * (i + 1) + (i ? 8 : 0), 460 - i * 80, 98, i % 2 ? stone : blend(stone, shade, 0.24)) +
        rect(60 + (4 - i) * 6, -96 * (i + 1) + 8, 170 - i * 46, 90, shade, 0, { opacity: 0.45 }) +
        rect(-240 + i * 40, -96 * (i + 1), 480 - i * 80, 14, blend(stone, '#FFFFFF', 0.25)),
    ) +
    fill('M-54 0L-40 -470H40L54 0Z', blend(stone, shade, 0.12)) +
    times(15, i => line(`M${-52 + i * 0.9} ${-i * 30}H${52 - i * 0.9}`, shade, 5)) +
    rect(-70, -560, 140, 92, stone) +
    rect(-84, -574, 168, 18, blend(stone, '#FFFFFF', 0.2)) +
    rect(-26, -538, 52, 70, '#1A1A20', 5) +
    times(9, i =>
      line(
        `M${-200 + i * 50} ${-180 - ((i * 67) % 220)}q${i % 2 ? 16 : -14} 60 4 ${110 + (i % 3) * 30}`,
        '#3E8A4A',
        10,
      ),
    ) +
    times(12, i => disc(-210 + i * 38, -96 * ((i % 4) + 1), 22, i % 2 ? '#4A9A50' : '#3A7E48', 13))
  );
};

export function jungle(land: Land): string {
  const { told, wide, high, low, now, tones, isTall, hour } = land;
  // These patterns have no flag for case, so they match only words in small letters. The two flags
  // are independent, which gives four pictures: a fall, a shrine, both, or trunks when there is
  // neither.
  const hasFall = /\b(?:waterfalls?|cascades?)\b/.test(told);
  const hasShrine = /\b(?:temples?|ruins?|pyramids?|shrine|ancient city)\b/.test(told);
  const dim = hour === 'night' ? 0.6 : hour === 'dusk' ? 0.3 : 0;
  // First darker by the hour, then paler towards the sky by distance. In that order far plants
  // take on haze even at night, and with far at 0 only the hour counts. It needs a fourth tone in
  // the sky.
  const green = (tone: string, far = 0) =>
    blend(blend(tone, tones.dark, dim), blend(tones.sky[3]!, '#BFE8C0', 0.4), far);
  // Heights are given as low + span * share, where 0 is low and 1 is high. With low 100 and high
  // 500, a share of 0.3 is at 220. As y grows downwards, -high is up.
  const span = high - low;
  // A side of -1 or 1 is multiplied into each x, so one path serves for both cliffs. The bushes
  // run along the rim from 0.44 to 1.14 of the width, past the edge of the frame.
  const cliff = (side: number) =>
    fill(
      `M${side * wide * 1.3} ${-high * 0.78}L${side * wide * 0.5} ${-high * 0.62}L${side * wide * 0.34} ${low + span * 0.2}H${side * wide * 1.3}Z`,
      green('#7A8A7A', 0.4),
    ) +
    times(8, i =>
      disc(
        side * wide * (0.44 + i * 0.1),
        -high * (0.64 + (i % 3) * 0.04),
        74,
        green(i % 2 ? '#4AA05A' : '#3A8A50', 0.3),
      ),
    );
  // The row is spread evenly to 1.15 of the width on both sides, so that swaying by 4 does not
  // bare the edge. A row further back gets a larger far and is painted earlier.
  const crowns = (y: number, r: number, seed: number, far: number) =>
    many(13, seed, ({ between }, i) =>
      disc(
        mix(-1.15, 1.15, i / 12) * wide + 4 * Math.sin(now * 0.7 + i),
        y + between(-0.4, 0.4) * r,
        r * between(0.8, 1.3),
        green(i % 2 ? '#4FAE5C' : '#3C9452', far),
      ),
    );
  // A tall frame is narrow, so the fall takes a larger share of it. Beside a shrine it moves to
  // 0.44 of the width and shrinks to 0.62. The foam below repeats that 0.44 and has to move along
  // with it.
  const w = wide * (isTall ? 0.5 : 0.3);
  // The ground depends on the fall: water from a share of 0.3, or else grass from 0.2. The water
  // gets a copy of the land without weather, so the land itself is unchanged. With both fall and
  // shrine, a green bank is painted after the shrine, over its foot, as it would otherwise stand
  // in the water.
  return (
    rect(-wide * 1.2, -high * 1.2, wide * 2.4, high * 2.4, beam([...tones.sky], 0, -high, 0, low)) +
    clouds(land, 4, 5, -1, -0.7, 0.6) +
    crowns(low - span * 0.1, 92, 3, 0.62) +
    (hasFall
      ? cliff(-1) +
        cliff(1) +
        rect(-wide * 0.5, -high * 0.62, wide, high * 0.7, green('#6A7E70', 0.42)) +
        crowns(low + span * 0.16, 70, 7, 0.34) +
        fall(land, hasShrine ? wide * 0.44 : 0, -high * 0.62, low + span * 0.3, w * (hasShrine ? 0.62 : 1))
      : crowns(low + span * 0.14, 70, 7, 0.34)) +
    (hasFall
      ? water({ ...land, weather: undefined }, low + span * 0.3) +
        times(9, i =>
          disc(
            (hasShrine ? wide * 0.44 : 0) + mix(-1, 1, i / 8) * w * 0.6,
            low + span * 0.31,
            30 + 6 * Math.sin(now * 5 + i),
            '#FFFFFF',
            18,
            { opacity: 0.8 },
          ),
        )
      : rect(
          -wide * 1.2,
          low + span * 0.2,
          wide * 2.4,
          high * 2,
          beam([green('#5AAE54'), green('#2E6E44')], 0, low, 0, high),
        )) +
    (hasShrine
      ? place(shrine(land), { x: hasFall ? -wide * 0.22 : 0, y: low + span * 0.5, scale: isTall ? 1.3 : 0.95 })
      : '') +
    (hasShrine && hasFall
      ? fill(
          `M${-wide * 1.2} ${low + span * 0.46}Q${-wide * 0.2} ${low + span * 0.42} ${wide * 0.3} ${low + span * 0.62}Q${wide * 0.6} ${low + span * 0.9} ${wide * 0.5} ${high * 1.3}H${-wide * 1.2}Z`,
          green('#4A9A4E'),
        )
      : '') +
    (hasFall || hasShrine
      ? ''
      : many(9, 5, ({ between }, i) => {
          // Trunks are evenly spaced at the foot and only their bend and top are varied. They end
          // at 1.1 of the height, above the frame, so no top is seen.
          const x = mix(-1, 1, i / 8) * wide;
          return line(
            `M${n(x)} ${n(low + span * 0.4)}Q${n(x + between(-40, 40))} ${n(-high * 0.3)} ${n(x + between(-60, 60))} ${-high * 1.1}`,
            green('#5E4A38', 0.2),
            between(18, 40),
          );
        })) +
    fern(-wide * 0.98, high * 0.72, 1.2, green('#3E9A54'), now, -1.7, 0.3) +
    fern(wide, high * 0.66, 1.2, green('#368C50'), now, -3.4, -1.4) +
    times(4, i =>
      line(
        `M${n(mix(-0.9, 0.86, i / 3) * wide)} ${-high * 1.1}q${n(30 * Math.sin(now * 0.6 + i))} ${high * 0.3} 0 ${high * (0.4 + 0.2 * (i % 2))}`,
        green('#2E6A3E'),
        9,
      ),
    ) +
    fern(-wide * 0.7, high * 1.06, 1.7, green('#2A7A48'), now) +
    fern(wide * 0.66, high * 1.08, 1.8, green('#226A42'), now) +
    fern(-wide * 0.02, high * 1.14, 1.3, green('#1C5A3A'), now) +
    fern(-wide * 1.04, -high * 0.98, 1.5, green('#1E6040'), now, -0.3, 1.5) +
    fern(wide * 1.04, -high * 0.98, 1.5, green('#1A5638'), now, 1.6, 3.4)
  );
}

/** A red bridge over a pond, a mountain, and blossom that falls all the time. */
export function garden(land: Land): string {
  const { told, wide, high, low, now, tones, hour, isTall, isSnowy } = land;
  const span = high - low;
  // Blossom is pink unless autumn or maples are told of. The pair of tones chosen from this
  // colours the boughs, the shrubs and the petals, so the season is set in one place.
  const isPink = !/\bautumn|\bmaple/.test(told);
  const [a, b] = isPink ? ['#FFC8DC', '#F48AB4'] : ['#F8923A', '#D8462E'];
  const dim = (tone: string) => blend(tone, tones.hills[2], hour === 'night' ? 0.5 : hour === 'dusk' ? 0.2 : 0);
  // Drawn growing to the left from 0, 0, which is put just outside the frame; the left one is
  // flipped to grow inwards. The side is also added to the seeds, 7 and 17 against 5 and 15, so
  // the two are not mirror images.
  const bough = (side: number, y: number, size: number) =>
    place(
      line('M0 0Q-120 30 -250 -6T-480 40M-180 10Q-260 60 -320 66M-90 18Q-140 90 -210 104', dim('#5A3A3E'), 24) +
        many(44, 6 + side, ({ between }, i) =>
          disc(-between(20, 500), between(-50, 120) + 5 * Math.sin(now + i), between(24, 54), dim(i % 2 ? a : b)),
        ) +
        many(30, 16 + side, ({ between }) =>
          disc(-between(20, 480), between(-56, 100), between(10, 24), dim('#FFFFFF'), undefined, { opacity: 0.5 }),
        ),
      { x: side * wide * 1.1, y, scale: size, flip: side < 0 },
    );
  const isFuji = /\bjapan\w*|\bfuji|\bkyoto/.test(told);
  // Each storey is 62 above the last and smaller: the walls go from 88 wide to 46, the roofs from
  // 176 to 104.
  const pagoda =
    times(
      4,
      i =>
        rect(-44 + i * 7, -54 - i * 62, 88 - i * 14, 46, dim('#F4E4D0')) +
        fill(
          `M${-88 + i * 12} ${-52 - i * 62}Q0 ${-82 - i * 62} ${88 - i * 12} ${-52 - i * 62}L${50 - i * 7} ${-74 - i * 62}H${-50 + i * 7}Z`,
          dim('#B8323A'),
        ),
    ) + line('M0 -290V-350', dim('#B8323A'), 7);
  // Water is laid after the shrubs and covers their lower parts, which makes a shore. Falling
  // petals wrap round by remainders, 2.4 widths across and 2 heights down. With a width of 500, a
  // start of 100, a speed of 40 and a time of 10, x is 100 - 400 + 2500 = 2200, then 1000 after
  // the remainder, then 400 before the flutter. The added 5 widths offset the drift to the left.
  // Each petal needs the same start and speed from its seed in every frame, or it would jump.
  return (
    (isFuji
      ? fill(
          `M${-wide * 0.9} ${low + 10}Q${-wide * 0.3} ${low - high * 0.16} ${-wide * 0.1} ${low - high * 0.5}H${wide * 0.1}Q${wide * 0.3} ${low - high * 0.16} ${wide * 0.9} ${low + 10}Z`,
          blend(tones.rock[1], tones.sky[2]!, 0.4),
        ) +
        fill(
          `M${-wide * 0.225} ${low - high * 0.3}Q${-wide * 0.13} ${low - high * 0.42} ${-wide * 0.1} ${low - high * 0.5}H${wide * 0.1}Q${wide * 0.13} ${low - high * 0.42} ${wide * 0.225} ${low - high * 0.3}L${wide * 0.12} ${low - high * 0.36}L${wide * 0.04} ${low - high * 0.27}L${-wide * 0.06} ${low - high * 0.36}L${-wide * 0.12} ${low - high * 0.28}Z`,
          tones.cap,
        )
      : peaks(land, low + 10, high * 0.4, 4)) +
    ridge(land, low + span * 0.1, span * 0.2, 3, isSnowy ? tones.grass[0] : tones.hills[1]) +
    place(pagoda, { x: -wide * 0.56, y: low + span * 0.08, scale: isTall ? 1 : 0.9 }) +
    many(12, 9, ({ between }, i) =>
      disc(mix(-1.1, 1.1, i / 11) * wide, low + span * 0.12 + between(-20, 14), between(40, 70), dim(i % 2 ? a : b)),
    ) +
    water(land, low + span * 0.2, lightOf(land)?.x) +
    bridge(land, tones, !/\bstone|\bwooden/.test(told)) +
    many(46, 12, ({ between }) =>
      disc(
        between(-1.1, 1.1) * wide + 10 * Math.sin(now * 0.6),
        mix(low + span * 0.3, high, between(0, 1)),
        between(5, 11),
        a,
        4,
        { opacity: 0.8 },
      ),
    ) +
    bough(1, -high * 0.74, isTall ? 1.25 : 1.2) +
    bough(-1, -high * 0.92, isTall ? 0.9 : 1) +
    many(70, 4, ({ between }, i) =>
      place(fill('M0 9C-12 5 -13 -5 0 -13C13 -5 12 5 0 9Z', dim(i % 2 ? a : '#FFE4EE')), {
        x:
          ((between(0, 2.4) * wide - now * between(20, 60) + 5 * wide) % (2.4 * wide)) -
          1.2 * wide +
          24 * Math.sin(now * 1.4 + i),
        y: -high + ((between(0, 2) * high + now * between(50, 120)) % (2 * high)),
        turn: now * 90 + i * 40,
        scale: between(0.7, 1.7),
      }),
    )
  );
}

/** Boats at their moorings before a row of houses; gulls above all of it. */
export function harbour(land: Land): string {
  const { wide, high, low, now, tones, isTall } = land;
  const span = high - low;
  const quay = low + span * 0.16;
  const size = isTall ? 1 : 1.05;
  // Each is x as a share of the width, y as a share of the span, and size. They are sorted from
  // far to near, since later boats are painted over earlier ones and nearer ones are larger.
  const boats = [
    [-0.62, 0.3, 0.75],
    [0.42, 0.36, 0.95],
    [-0.3, 0.6, 1.35],
    [0.66, 0.82, 1.75],
  ] as const;
  // The divisor is one less than the number of houses, so that the first and the last stand at the
  // two edges; change both together. The quay wall reaches 26 below its line and the water starts
  // at 22, so no gap shows between them. Every second boat is told to be a fishing boat, and each
  // bobs at its own phase.
  return (
    ridge(land, low + 10, span * 0.3, 3, tones.hills[0]) +
    times(isTall ? 7 : 10, i =>
      place(house(i, land, 1.4), { x: mix(-1, 1, i / (isTall ? 6 : 9)) * wide, y: quay - 6, scale: 1.3 * size }),
    ) +
    rect(-wide * 1.2, quay - 8, wide * 2.4, 34, blend(tones.rock[1], tones.dark, 0.3)) +
    water(land, quay + 22, lightOf(land)?.x) +
    boats
      .map(([x, y, s], i) =>
        place(boat({ ...land, told: i % 2 ? 'fishing' : land.told }), {
          x: x * wide + 8 * Math.sin(now * 0.5 + i),
          y: low + y * span + 5 * Math.sin(now * 1.1 + i),
          scale: s * size,
          flip: i % 3 === 0,
        }),
      )
      .join('') +
    fill(`M${-wide * 1.2} ${high * 0.9}H${-wide * 0.4}V${high * 1.3}H${-wide * 1.2}Z`, tones.dark) +
    rect(-wide * 0.86, high * 0.72, 40, high * 0.3, tones.dark, 10) +
    line(`M${-wide * 0.82} ${high * 0.8}Q0 ${high * 1.06} ${wide * 0.5} ${high * 0.84}`, '#C8A878', 7)
  );
}
