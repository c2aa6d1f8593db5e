/*
 * Draws high and rocky places: mountain ranges, snow, a canyon, a cliff above the sea and the view
 * out of a cave. The helpers peaks, butte and verge build the rock shapes as SVG paths, and the
 * makers stack them in layers from the sky at far 1 to the ground at far 0. Negative y is up, and
 * what is joined later is painted on top. Light follows sunward in peaks and butte, which use its
 * sign to choose the lit side, so slopes and sun agree. Mist between the ranges is added after the
 * rock whose feet it covers.
 */
import {
  along,
  beam,
  blend,
  disc,
  FOOT,
  fill,
  floor,
  heavens,
  type Kit,
  type Maker,
  many,
  mist,
  place,
  pool,
  rect,
  ridge,
  times,
  WIDE,
} from '../kit';
import { fir, rock, sidesOf, sunward, tuft } from './plants';
import { sea } from './waters';

/** Mountains with a lit and a dark side, and snow on those that are high enough. */
export function peaks(
  kit: Kit,
  seed: number,
  y: number,
  high: number,
  count: number,
  far: number,
  { rock = '#5E6A8A', snow = 0.3 } = {},
) {
  // Inside this function rock is a colour, and it hides the imported rock that draws stones; that
  // one can't be called here.
  const [light, own] = sidesOf(kit, rock, far);
  const white = blend(kit.tone('#F4F8FF', far), kit.glow, 0.15);
  const shadow = kit.tone('#B4C6E4', far);
  // Used as a side for at and cap, so it has to be 1 or -1: way is the lit flank and -way the one
  // in shadow.
  const way = sunward(kit);
  return (
    rect(-WIDE, y - 4, 2 * WIDE, FOOT - y, own) +
    along(
      count,
      seed,
      (_, { between }) => {
        // The width counts from the middle to one foot, so a mountain is about twice as broad. For
        // high = 620 the summit rises 372 to 682, each flank reaches 384 to 558 sideways, and the
        // summit leans up to 62 to either side.
        const [up, wide, lean] = [high * between(0.6, 1.1), high * between(0.62, 0.9), high * between(-0.1, 0.1)];
        // Gives a point on one flank: part 0 is the summit, whichever the side, and part 1 is the
        // foot. With lean 0, wide 400, up 600 and y -230, at(1, 0.3) gives "120 -650", which is 30
        // percent of the way down.
        const at = (side: number, part: number) =>
          `${(lean + (side * wide - lean) * part).toFixed(0)} ${(y - up * (1 - part)).toFixed(0)}`;
        // The lower edge of the snow is ragged: it starts on the flank at the snow line, and its
        // longest tongue hangs to 1.5 times that depth. At 0.3 the tongue ends 45 percent of the
        // way down, at 0.62 it ends at 93 percent. A value above two thirds would push it below
        // the foot of the mountain.
        const cap = (side: number) =>
          `M${at(side, 0)}L${at(side, snow)}L${(lean + (side * wide - lean) * snow * 0.62).toFixed(0)} ${(y - up * (1 - snow * 1.05)).toFixed(0)}L${(lean + (side * wide - lean) * snow * 0.4).toFixed(0)} ${(y - up * (1 - snow * 1.5)).toFixed(0)}L${(lean + (side * wide - lean) * 0.06).toFixed(0)} ${(y - up * (1 - snow * 1.1)).toFixed(0)}Z`;
        // The whole triangle comes first in the shaded colour, then the lit flank over it with a
        // bent inner edge, then both halves of the snow. Snow is one share for the whole range,
        // whatever the height of a single peak, and 0 leaves the caps out.
        return (
          fill(`M${at(-1, 1)}L${at(-1, 0)}L${at(1, 1)}Z`, own) +
          fill(
            `M${at(way, 1)}L${at(way, 0)}L${(lean + way * wide * 0.1).toFixed(0)} ${(y - up * 0.6).toFixed(0)}L${(lean - way * wide * 0.04).toFixed(0)} ${(y - up * 0.36).toFixed(0)}L${(lean + way * wide * 0.2).toFixed(0)} ${y}Z`,
            light,
          ) +
          (snow ? fill(cap(-way), shadow) + fill(cap(way), white) : '')
        );
      },
      high,
    )
  );
}

export const mountains: Maker = {
  names:
    'mountain|mountains|mountain top|mountaintop|peak|summit|alps|himalayas|mountain pass|everest|ridge|hilltop|highlands|mountainside|moors',
  hour: 'dawn',
  // The two ranges have the fixed seeds 3 and 4, while the ridges in front follow where.seed, with
  // 2 added for the second so that their outlines differ. Snowy weather changes the colour of the
  // last ridge and of the ground below it; both need the same colour, or a seam shows at -18.
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: { y: -560 }, low: -260 }) },
      { far: 0.9, drawing: peaks(kit, 3, -230, 620, 6, 0.68) + mist(-240, 130, kit.air, 0.8) },
      { far: 0.7, drawing: peaks(kit, 4, -190, 380, 8, 0.42, { snow: 0.24 }) + mist(-200, 90, kit.air, 0.7) },
      { far: 0.3, drawing: ridge(kit.where.seed, -80, 120, kit.tone('#4A5670', 0.14), { points: 60 }) },
      {
        far: 0,
        drawing:
          ridge(kit.where.seed + 2, -16, 60, kit.tone(kit.weather === 'snow' ? '#E4EEFA' : '#5E6A6E', 0.04), {
            points: 50,
          }) +
          rect(
            -WIDE,
            -18,
            2 * WIDE,
            FOOT,
            beam([kit.tone(kit.weather === 'snow' ? '#E4EEFA' : '#5E6A6E', 0.04), kit.dark], 0, -18, 0, 420),
          ) +
          along(9, 6, (_, { between }) => place(rock(kit, between(80, 200), 0, '#6E7280'), { y: between(-20, 0) })) +
          along(24, 7, (_, { between }) =>
            place(tuft(kit.tone('#86946A'), between(20, 44), 5, 0.8), { y: between(0, 90) }),
          ),
      },
    ],
    light: kit.light,
  }),
};

export const snowfield: Maker = {
  names:
    'snowfield|snow|snowy field|arctic|antarctica|north pole|south pole|ice|glacier|frozen lake|ice rink|skating rink|ski slope|ski resort|piste|tundra|iceland|igloo|siberia|snowy mountain|frozen wasteland|snowman|sledge|winter landscape',
  hour: 'day',
  make: (_, kit) => {
    const white = kit.tone('#F2F7FF', 0.04);
    const blue = kit.tone('#A9C2E6', 0.06);
    // The coloured bands in the sky appear only at night with no weather set. Each is one closed
    // path that waves from left to right along its lower edge and back along the upper one. The
    // peaks have snow to 62 percent of their slope, close to the most that the caps can take.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        {
          far: 1,
          drawing:
            heavens(kit, { sun: {}, low: -220 }) +
            (kit.hour === 'night' && !kit.weather
              ? times(3, i =>
                  fill(
                    `M${-WIDE} ${-760 - i * 90}Q-900 ${-1040 + i * 60} -300 ${-800 - i * 70}T700 ${-860 - i * 40}T${WIDE} ${-900 + i * 40}V${-1180 - i * 80}Q900 ${-1240 + i * 30} 300 ${-1180 - i * 60}T${-WIDE} ${-1150 - i * 60}Z`,
                    beam(['#3EE0A0', '#5A6AE0'], 0, -800, 0, -1200),
                    { opacity: 0.26 },
                  ),
                )
              : ''),
        },
        {
          far: 0.85,
          drawing: peaks(kit, 6, -210, 440, 7, 0.6, { rock: '#8AA2CC', snow: 0.62 }) + mist(-210, 90, kit.air, 0.8),
        },
        {
          far: 0.5,
          drawing:
            ridge(kit.where.seed, -150, 70, kit.tone('#DCE8F8', 0.3)) +
            along(12, 8, (_, { between }) => place(fir(kit, between(170, 300), 0.34), { y: -158 })),
        },
        {
          far: 0,
          drawing:
            fill(
              `M${-WIDE} -70Q-1200 -120 -800 -84T0 -72T800 -90T${WIDE} -70V${FOOT}H${-WIDE}Z`,
              beam([white, blue, kit.tone('#5E7EB0')], 0, -90, 0, 420),
            ) +
            along(14, 9, (_, { between }) =>
              disc(0, between(-20, 200), between(90, 240), blue, between(7, 14), { opacity: 0.5 }),
            ),
        },
      ],
      light: kit.light,
    };
  },
};

/** Rock in layers, each of its own red, with light on one side. */
const butte = (kit: Kit, wide: number, high: number, far: number) => {
  const colours = ['#C8623E', '#A84A36', '#D8804E', '#94403A', '#BC5A3E'];
  const way = sunward(kit);
  // Layers are stacked from the ground up, each a seventh of the height, with a as the half width
  // at the bottom and b at the top, both as shares of wide. The top two lose 0.05 more, which cuts
  // a ledge: at wide = 400 the fifth layer ends at 148 and the sixth starts at 128. The 4 added to
  // y lets each layer overlap the one below, so no sky shows between them. The sixth and seventh
  // reuse the first two colours.
  return times(7, i => {
    const [a, b] = [0.5 - i * 0.026 - (i > 4 ? 0.05 : 0), 0.5 - (i + 1) * 0.026 - (i > 4 ? 0.05 : 0)];
    const [y, top] = [-(i * high) / 7, -((i + 1) * high) / 7];
    const [light, own] = sidesOf(kit, colours[i % 5]!, far);
    // The lit strip starts at the outer edge on the sun's side and is 0.2 of the width at the
    // bottom and 0.16 at the top. Even in the narrowest layer it ends before the middle.
    return (
      fill(`M${-wide * a} ${y + 4}L${-wide * b} ${top}H${wide * b}L${wide * a} ${y + 4}Z`, own) +
      fill(
        `M${way * wide * a} ${y + 4}L${way * wide * b} ${top}H${way * wide * (b - 0.16)}L${way * wide * (a - 0.2)} ${y + 4}Z`,
        light,
      )
    );
  });
};

export const canyon: Maker = {
  names: 'canyon|grand canyon|gorge|ravine|chasm|abyss|valley|quarry|rocks|rock formation|crater',
  hour: 'dusk',
  make: (_, kit) => {
    // There is always a gap where somebody stands, and others to both sides.
    const rocks = (far: number, y: number, all: readonly (readonly [x: number, wide: number, high: number])[]) =>
      all.map(([x, wide, high]) => place(butte(kit, wide, high, far), { x, y })).join('');
    // Each entry is the middle, full width and height of one rock. The near pair covers -1080 to
    // -560 and 580 to 1140, and the two inner rocks of the far row leave -250 to 230 free. The sun
    // at 90 to either side stands in that gap; wider rocks or other places would close it.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { x: sunward(kit) * 90, y: -480, r: 110 }, clouds: 3 }) },
        {
          far: 0.92,
          drawing:
            rocks(0.6, -170, [
              [-1330, 520, 330],
              [-480, 460, 400],
              [430, 400, 320],
              [1130, 560, 420],
            ]) + mist(-170, 100, kit.air, 0.8),
        },
        {
          far: 0.75,
          drawing:
            rect(-WIDE, -150, 2 * WIDE, FOOT, kit.tone('#C8704E', 0.36)) +
            rocks(0.26, -146, [
              [-820, 520, 760],
              [860, 560, 860],
            ]) +
            mist(-150, 60, kit.air, 0.5),
        },
        {
          far: 0,
          drawing:
            floor(kit, '#C8784E', -110, 0.24) +
            along(11, 5, (_x, { between }) =>
              place(rock(kit, between(60, 170), 0, '#A85A44'), { y: between(-90, -30) }),
            ),
        },
      ],
      light: kit.light,
    };
  },
};

/** Where a cliff ends, to the right of whoever stands on it: takes know that place. */
export const EDGE = 330;
/**
 * The ground is level at y = 0 and breaks off at EDGE. All points of the broken face are offsets
 * from EDGE, so the rock, its lit face and the grass move together: at 330 the upper corner is at
 * 356, 34. The grass is painted after the rock to cover its rim, and tufts stop 40 short of the
 * edge so that none of them grows in the air.
 */
function verge(kit: Kit) {
  const [light, own, dark] = sidesOf(kit, '#6E5E70', 0.04);
  const grass = kit.tone(kit.weather === 'snow' ? '#EEF4FF' : '#7E9E58');
  return (
    fill(
      `M${-WIDE} 0H${EDGE}L${EDGE + 26} 34L${EDGE - 14} 120L${EDGE + 18} 240L${EDGE - 46} 380L${EDGE - 6} ${FOOT}H${-WIDE}Z`,
      beam([own, dark, kit.dark], 0, 0, 0, 520),
    ) +
    fill(
      `M${EDGE - 90} 20L${EDGE + 26} 34L${EDGE - 14} 120L${EDGE + 18} 240L${EDGE - 46} 380L${EDGE - 120} 300L${EDGE - 60} 160Z`,
      light,
      {
        opacity: 0.6,
      },
    ) +
    fill(
      `M${-WIDE} -4H${EDGE + 4}L${EDGE + 26} 34Q${EDGE - 60} 22 ${EDGE - 130} 44T${EDGE - 420} 36T${EDGE - 800} 48T${-WIDE} 40Z`,
      grass,
    ) +
    many(30, 5, ({ between }) =>
      place(tuft(blend(grass, kit.glow, 0.2), between(20, 44), 5, 0.9), {
        x: between(-WIDE, EDGE - 40),
        y: between(-2, 26),
      }),
    )
  );
}

export const cliff: Maker = {
  names: 'cliff|cliffs|cliff edge|clifftop|precipice|sea cliff|headland|promontory|cape',
  hour: 'dusk',
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'cliff',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: { r: 120, y: -330 }, low: -100 }) },
      { far: 0.9, drawing: sea(kit, -120) },
      {
        // Others like it, as far along the coast as one sees.
        far: 0.7,
        drawing: times(3, i => {
          // Counts down so that the farthest cliff is painted first and the nearer ones cover it.
          const n = 2 - i;
          const [light, own, dark] = sidesOf(kit, '#E4D0BC', 0.16 + n * 0.16);
          // A farther cliff is lower and reaches further left, so that each shows past the next: n
          // = 2 starts at 260 and is 178 high, n = 0 starts at 760 and is 330 high.
          const [x, high] = [760 - n * 250, 330 - n * 76];
          const top = -130 - high;
          // Each cliff runs on to x = 1600, and only its left face is seen. That is why the narrow
          // strip is light when kit.side is 'left' and dark otherwise. The grass goes on last and
          // hangs a little over the upper edge.
          return (
            fill(`M${x} -110L${x + 22} ${top + 90}L${x + 60} ${top}H1600V-110Z`, own) +
            fill(
              `M${x} -110L${x + 22} ${top + 90}L${x + 60} ${top}H${x + 130}L${x + 96} -110Z`,
              kit.side === 'left' ? light : dark,
            ) +
            times(5, row => rect(x + 70, top + 40 + row * 52, 1600 - x, 8, dark, 0, { opacity: 0.3 })) +
            fill(
              `M${x + 52} ${top + 14}Q${x + 300} ${top - 34} 1600 ${top - 26}V${top + 26}Q${x + 240} ${top + 8} ${x + 52} ${top + 14}Z`,
              kit.tone('#7E9E58', 0.2 + n * 0.14),
            )
          );
        }),
      },
      { far: 0, drawing: verge(kit) },
    ],
    light: kit.light,
  }),
};

export const cave: Maker = {
  names: 'cave mouth|cave entrance|entrance of a cave|mine entrance|den|lair|dragon cave',
  hour: 'dusk',
  // The rock wall is one path with two outlines, a large rectangle and the mouth inside it. The
  // evenodd rule turns the inner one into a hole, whichever way it is drawn; without it the view
  // could be filled in. The spikes start at -1000, behind the top of the mouth, and their tips
  // follow its arch: -660 for the middle one, -462 for the outermost. The floor comes later and
  // hides the lower edge of the hole. Light is copied before edges is set, so the kit keeps its
  // own value.
  make: (_, kit) => ({
    isIndoors: false,
    ground: 'flat',
    layers: [
      { far: 1, drawing: heavens(kit, { sun: { x: 0, r: 130, y: -400 } }) },
      { far: 0.8, drawing: peaks(kit, 5, -200, 380, 6, 0.56) + mist(-200, 90, kit.air, 0.8) },
      {
        far: 0.5,
        drawing:
          rect(-WIDE, -186, 2 * WIDE, FOOT, kit.tone('#4E6A5A', 0.4)) +
          along(14, 4, (_, { between }) => place(fir(kit, between(160, 330), 0.36), { y: -170 })),
      },
      {
        far: 0,
        drawing:
          fill(
            `M${-WIDE} -1990H${WIDE}V${FOOT}H${-WIDE}ZM-640 -60L-690 -260L-600 -470L-470 -640L-250 -740L30 -770L290 -720L500 -600L620 -420L660 -220L610 -60Z`,
            beam([kit.dark, blend(kit.tone('#4A4050'), kit.dark, 0.5), kit.dark], 0, -900, 0, 400),
            { fillRule: 'evenodd' },
          ) +
          times(7, i =>
            fill(
              `M${-520 + i * 170} -1000L${-470 + i * 170} ${-600 + Math.abs(i - 3) * 46 - (i % 2) * 60}L${-420 + i * 170} -1000Z`,
              blend(kit.tone('#4A4050'), kit.dark, 0.6),
            ),
          ) +
          floor(kit, '#5A4E58', -64, 0.1) +
          pool(0, -10, 560, 60, kit.glow, 0.4) +
          along(9, 7, (_, { between }) => place(rock(kit, between(60, 150), 0, '#4E4656'), { y: -50 })),
      },
    ],
    light: { ...kit.light, edges: 0.6 },
  }),
};
