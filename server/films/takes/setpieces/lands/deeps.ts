/*
 * Draws two scenes as strings of SVG, a view under water and a cave, from the text, hour, size and
 * clock in a Land. The origin lies in the middle of the picture, wide and high are half its size,
 * and y grows downwards. What comes later in a string covers what came before, so both scenes are
 * put together from far to near. Words in told switch parts on and off; the patterns have no i
 * flag and match lower-case text. Motion comes from now, and random places hold still because many
 * is given fixed seeds.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { blend, type Land } from './kit';

/** Below the water and below the ground: reefs, sunken cities, and caves that shine. */

const n = (value: number) => value.toFixed(1);

/**
 * Skin and band of each fish. The index wraps, so the sixth fish looks like the first again.
 */
const FISH = [
  ['#FF8A3A', '#FFFFFF'],
  ['#FFD23E', '#3A5AC8'],
  ['#4AC8F0', '#F8F06A'],
  ['#F0527A', '#FFC8D8'],
  ['#9A6AF0', '#F0D8FF'],
] as const;
/** 100 long, swimming to the right. */
function fish(i: number, now: number) {
  const [skin, band] = FISH[i % FISH.length]!;
  // The tips and the notch of the tail move up and down by up to 12 while its root at -36 stays.
  // The term i * 2 puts each fish at another point of the beat, so the shoal does not wag as one.
  const tail = 12 * Math.sin(now * 8 + i * 2);
  return (
    fill(`M-36 0L-70 ${n(-24 + tail)}Q-60 ${n(tail)} -70 ${n(24 + tail)}Z`, band) +
    fill('M-44 0Q-6 -40 46 -4Q54 0 46 6Q-6 38 -44 0Z', skin) +
    fill('M-8 -24Q6 0 -8 22Q6 24 14 20Q26 0 14 -22Q4 -27 -8 -24Z', band) +
    fill(`M-6 -24Q4 -44 26 -20Z`, band) +
    disc(32, -5, 6, '#FFFFFF') +
    disc(34, -5, 3, '#10102A')
  );
}
const shoal = ({ wide, high, now }: Land, count: number, seed = 6) =>
  many(count, seed, ({ between }, i) => {
    // The draws are taken in a fixed order: speed, size, then start and height below. A new draw
    // put between them would shift the values of those that follow. Every third fish, beginning
    // with the first, swims to the left.
    const [fast, size, way] = [between(34, 90), between(0.5, 1.5), i % 3 ? 1 : -1];
    // The remainder keeps the fish on a loop of 2.8 * wide. With wide 500 the loop is 1400 long: a
    // sum of 1500 leaves 100, which gives x = -600, out of sight beyond the left side at -500. For
    // a fish swimming left, way mirrors the track, and flip turns the drawing, which faces right.
    const x = way * (((between(0, 2.8) * wide + now * fast) % (2.8 * wide)) - 1.4 * wide);
    return place(fish(i, now), {
      x,
      y: between(-0.62, 0.46) * high + 14 * Math.sin(now * 1.2 + i),
      scale: size,
      flip: way < 0,
    });
  });

/**
 * The origin is at the rim of the bell, with the arms hanging down from it. The argument late
 * shifts the beat, so that several drawn at the same now do not pulse together.
 */
export function jellyfish(now: number, tone: string, late: number) {
  const beat = Math.sin(now * 2.2 + late);
  // Half the width of the bell, from 53 to 71. The top follows the same beat: it stands at -72
  // when w is 71 and at -88 when w is 53, so the bell flattens as it spreads.
  const w = 62 + 9 * beat;
  return (
    shine(0, -20, 150, tone, 0.55) +
    times(7, i => {
      // The roots sit within 0.7 of the bell's half width and so move in and out with it. The
      // lengths go 190, 216, 242 and round again.
      const x = mix(-w * 0.7, w * 0.7, i / 6);
      return line(
        `M${n(x)} 0Q${n(x + 16 * Math.sin(now * 1.6 + i + late))} 60 ${n(x + 10 * Math.sin(now * 1.3 + i))} 120T${n(x + 14 * Math.sin(now + i))} ${190 + 26 * (i % 3)}`,
        tone,
        i % 2 ? 5 : 9,
        { opacity: 0.6 },
      );
    }) +
    fill(
      `M${n(-w)} 4Q${n(-w)} -76 0 ${n(-80 + 8 * beat)}Q${n(w)} -76 ${n(w)} 4Q${n(w * 0.6)} -10 ${n(w * 0.34)} 6Q0 -12 ${n(-w * 0.34)} 6Q${n(-w * 0.6)} -10 ${n(-w)} 4Z`,
      tone,
      { opacity: 0.86 },
    ) +
    fill(`M${n(-w * 0.7)} -20Q${n(-w * 0.6)} -62 0 -66Q-30 -50 ${n(-w * 0.7)} -20Z`, '#FFFFFF', { opacity: 0.5 })
  );
}

/**
 * Jellyfish take the place of the floor, the corals and the fish. A city keeps the floor but takes
 * the place of the far corals, and leaves 9 fish instead of 17.
 */
export function underwater(land: Land): string {
  const { told, wide, high, now, hour, isTall } = land;
  // Some words darken the water even by day. Besides the water's colours, isDark weakens the
  // shafts of light and mixes more water into the corals.
  const isDark = hour === 'night' || /\b(?:deep|dark|jellyfish|abyss|lights|glowing|lanterns)\b/.test(told);
  const hasCity = /\b(?:city|atlantis|town|palace|castle|temple|ruins|kingdom)\b/.test(told);
  const [top, middle, deep] = isDark ? ['#1E6AA8', '#123E7E', '#08163E'] : ['#7AE4E8', '#2AA0C8', '#125A94'];
  const isJelly = /\bjelly ?fish/.test(told);
  const floor = high * 0.6;
  // Kind 0 is a branching coral, 1 a heap of nine balls in three rows that shrink from 27 to 21,
  // and any other number gives five waving blades. The callers pass a remainder by 3. All have
  // their foot near 0, so a larger scale does not lift them off the ground.
  const coral = (x: number, y: number, size: number, kind: number, tone: string) =>
    place(
      kind === 0
        ? line(
            'M0 0V-60M0 -30L-34 -84M0 -44L34 -100M-34 -84L-52 -118M-34 -84L-20 -124M34 -100L20 -140M34 -100L58 -132M0 -60L-4 -128',
            tone,
            15,
          )
        : kind === 1
          ? times(9, i =>
              disc(
                mix(-46, 46, (i % 3) / 2),
                -22 - 26 * Math.floor(i / 3),
                27 - 3 * Math.floor(i / 3),
                i % 2 ? tone : blend(tone, '#FFFFFF', 0.2),
              ),
            )
          : times(5, i =>
              fill(
                `M${-34 + i * 15} 0Q${n(-44 + i * 15 + 22 * Math.sin(now * 1.1 + i * 0.5))} -80 ${n(-30 + i * 16 + 34 * Math.sin(now * 1.1 + i * 0.5))} ${-140 - 24 * (i % 2)}Q${n(-20 + i * 15 + 14 * Math.sin(now * 1.1 + i * 0.5))} -70 ${-22 + i * 15} 0Z`,
                tone,
              ),
            ),
      { x, y, scale: size },
    );
  // Both places that read this list take a remainder by 6, so its length and that number must
  // change together.
  const CORALS = ['#FF6A7A', '#FF9A4A', '#C86AE0', '#FFD05A', '#4AD0A8', '#F07AC0'];
  const city = hasCity
    ? times(3, k => {
        // The share goes 0, 0.5, 1 from the far row to the near one. The far row has 9 towers
        // mixed 0.7 into the water's colour, the near row 5 mixed only 0.1; that difference makes
        // the distance.
        const part = k / 2;
        const tone = blend(blend(deep, '#0A1A3A', 0.3), middle, 0.7 - part * 0.6);
        const count = 9 - k * 2;
        return many(count, 30 + k, ({ between }, i) => {
          const x = mix(-1.05, 1.05, (i + 0.5) / count) * wide;
          const [w, h] = [
            mix(46, 92, part) * between(0.8, 1.15),
            mix(0.42, 0.86, between(0, 1)) * high * (0.7 + part * 0.4),
          ];
          // Each nearer row stands 34 lower. The walls go on for 90 below y, so that the floor,
          // where one is drawn, covers their ends.
          const y = floor + 30 + k * 34;
          // One row of windows for each 34 of height, set 32 apart: a tower 340 high gets 10 rows,
          // and the last ends at 325. Where the sum divides by 4 the window is left out; in tower
          // 0 that happens at row 0, column 0 and at row 1, column 1.
          const windows = times(Math.floor(h / 34), r =>
            times(3, c =>
              (r * 5 + c * 3 + i) % 4
                ? rect(
                    x - w * 0.32 + c * w * 0.24,
                    y - h + 22 + r * 32,
                    w * 0.14,
                    15,
                    (r + c + i) % 5 ? '#FFE89A' : '#7AFFF0',
                    4,
                    { opacity: 0.6 + 0.4 * part },
                  )
                : '',
            ),
          );
          // The dome is one curve whose control point lies 1.3 * w above the walls. Such a curve
          // reaches half that height, 0.65 * w, which is why the ball at 0.66 * w sits on its tip.
          return (
            fill(
              `M${n(x - w / 2)} ${y + 90}V${n(y - h)}Q${n(x)} ${n(y - h - w * 1.3)} ${n(x + w / 2)} ${n(y - h)}V${y + 90}Z`,
              tone,
            ) +
            windows +
            shine(x, y - h * 0.5, h * 0.5, i % 2 ? '#7AFFF0' : '#FFE08A', 0.2 * (0.5 + part)) +
            disc(x, y - h - w * 0.66, 5, '#FFFFFF')
          );
        });
      })
    : '';
  // The fish swim between a far floor with corals and a near one. The far corals are mixed more
  // with the water than the near ones. Jellyfish are spread by remainders of i * 0.618 and i *
  // 0.37, which scatter a few of them without clumps; they all rise by 34 for each unit of now and
  // do not come round again.
  return (
    rect(-wide * 1.2, -high * 1.2, wide * 2.4, high * 2.4, beam([top, middle, deep], 0, -high, 0, high)) +
    times(6, i =>
      fill(
        `M${n((-0.7 + i * 0.28) * wide)} ${-high * 1.1}h${n(wide * 0.1)}L${n((-1.2 + i * 0.46 + 0.03 * Math.sin(now + i)) * wide)} ${high * 0.9}h${n(-wide * 0.22)}Z`,
        '#DFFFFF',
        { opacity: (isDark ? 0.05 : 0.15) + 0.03 * Math.sin(now * 1.2 + i * 2) },
      ),
    ) +
    city +
    (isJelly
      ? ''
      : fill(
          `M${-wide * 1.2} ${floor + 40}Q${-wide * 0.4} ${floor - 50} ${wide * 0.2} ${floor + 30}T${wide * 1.2} ${floor}V${high * 1.3}H${-wide * 1.2}Z`,
          blend(middle, deep, 0.6),
        )) +
    (isJelly || hasCity
      ? ''
      : many(15, 11, ({ between }, i) =>
          coral(
            mix(-1.05, 1.05, (i + between(0, 0.6)) / 14) * wide,
            floor + between(0, 60),
            between(0.8, 1.3),
            i % 3,
            blend(CORALS[i % 6]!, middle, isDark ? 0.6 : 0.42),
          ),
        )) +
    (isJelly
      ? many(isTall ? 9 : 11, 5, ({ between }, i) =>
          place(jellyfish(now, ['#8AE4FF', '#F0A0FF', '#A0B4FF'][i % 3]!, i * 1.7), {
            x: mix(-0.9, 0.9, (i * 0.618) % 1) * wide,
            y: mix(0.9, -0.8, (i * 0.37 + 0.05) % 1) * high - now * 34,
            scale: between(0.5, 1.7),
            turn: 6 * Math.sin(now + i),
          }),
        )
      : shoal(land, hasCity ? 9 : 17)) +
    (isJelly
      ? ''
      : fill(
          `M${-wide * 1.2} ${high * 0.86}Q${-wide * 0.5} ${high * 0.7} 0 ${high * 0.84}T${wide * 1.2} ${high * 0.78}V${high * 1.3}H${-wide * 1.2}Z`,
          isDark ? '#0E2450' : '#E8D8A0',
          { opacity: isDark ? 1 : 0.9 },
        ) +
        many(11, 17, ({ between }, i) =>
          coral(
            mix(-1.05, 1.05, (i + between(0, 0.6)) / 10) * wide,
            high * between(0.86, 1.02),
            between(1.1, 2.1),
            (i + 1) % 3,
            blend(CORALS[(i * 5) % 6]!, deep, isDark ? 0.35 : 0.02),
          ),
        )) +
    many(34, 8, ({ between }, i) => {
      // Each bubble has its own speed and start. The share goes from 0 at the bottom to just under
      // 1 at the top and begins again; at a speed of 0.1 one rise takes 10 units of now.
      const own = (now * between(0.08, 0.2) + between(0, 1)) % 1;
      return `<circle cx="${n(between(-1, 1) * wide + 12 * Math.sin(own * 20 + i))}" cy="${n(high - own * 2 * high)}" r="${n(between(3, 11))}" fill="#E8FFFF" fill-opacity="0.2" stroke="#E8FFFF" stroke-width="2" opacity="0.75"/>`;
    })
  );
}

/**
 * Pale, full and deep shade of one stone. The first triple also serves for ice.
 */
const GEMS = [
  ['#8AF0FF', '#3AA0E8', '#1E5AB0'],
  ['#F0A8FF', '#B45AE8', '#6A2EA8'],
  ['#A8FFD8', '#3AD0A0', '#1A8070'],
] as const;
/** A cave in which something shines: crystals, or only the way out. */
export function cave(land: Land): string {
  const { told, wide, high, now } = land;
  // Words for ice count here too, so a frozen cave gets crystals, and through pool also water,
  // without the text naming either.
  const hasGems = /\b(?:crystals?|gems?|diamonds?|ice|icy|frozen|glow\w*|magic\w*|jewels?)\b/.test(told);
  const isIce = /\b(?:ice|icy|frozen)\b/.test(told);
  // One jagged edge, closed beyond the top or bottom of the picture. Of its 16 points the odd ones
  // stand out by 0.5 to 1 of up, the even ones by 0.34 at most. The power term is near 0 in the
  // middle and 0.34 * high at both ends, so roof and floor close in at the sides. The call to many
  // runs once, just for its seeded draws: with other draws in each frame the rock would jump.
  const rough = (y: number, up: number, seed: number, isRoof: boolean) =>
    many(1, seed, ({ between }) => {
      let d = `M${-wide * 1.2} ${isRoof ? -high * 1.3 : high * 1.3}`;
      for (let i = 0; i <= 15; i++)
        d += `L${n(-wide * 1.2 + (i * wide * 2.4) / 15)} ${n(y + (isRoof ? 1 : -1) * up * (i % 2 ? between(0.5, 1) : between(0, 0.34)) + (isRoof ? 1 : -1) * high * 0.34 * Math.abs(i / 7.5 - 1) ** 2.2)}`;
      return `${d}L${wide * 1.2} ${isRoof ? -high * 1.3 : high * 1.3}Z`;
    });
  // Drawn upright on y with its tip 190 above. The number i picks the colour, unless all is ice,
  // and also the moment at which the lighter faces glint.
  const crystal = (x: number, y: number, size: number, turn: number, i: number) => {
    const [pale, full, deep] = GEMS[isIce ? 0 : i % 3]!;
    const own = 0.8 + 0.2 * Math.sin(now * 2 + i * 1.9);
    return place(
      fill('M-30 10L-36 -120L0 -190L36 -120L30 10Z', full) +
        fill('M-30 10L-36 -120L0 -190L-6 -110L-8 10Z', pale, { opacity: own }) +
        fill('M36 -120L0 -190L-6 -110L12 -104Z', '#FFFFFF', { opacity: 0.4 * own }) +
        fill('M12 -104L36 -120L30 10H8Z', deep),
      { x, y, scale: size, turn },
    );
  };
  // Each number in the list is both a step sideways and a tilt in degrees: -46 stands 41.4 * size
  // to the left and leans left by 46. The upright one comes last, so the largest covers the
  // others. On a roof the stones are turned by 180, and the tilt changes its sign: 180 + 46 still
  // points down and to the left, while 180 - 46 would cross over the middle.
  const cluster = (x: number, y: number, size: number, seed: number, isRoof = false) =>
    shine(
      x,
      y + (isRoof ? 60 : -70) * size,
      260 * size,
      GEMS[isIce ? 0 : seed % 3]![1],
      0.6 + 0.1 * Math.sin(now * 2 + seed),
    ) +
    [-46, 38, -20, 14, 0]
      .map((a, i) =>
        crystal(
          x + a * 0.9 * size,
          y,
          size * [0.6, 0.66, 0.86, 0.9, 1.15][i]!,
          (isRoof ? 180 : 0) + a * (isRoof ? -1 : 1),
          seed + (i === 1 ? 1 : 0),
        ),
      )
      .join('');
  const pool = /\b(?:lake|pool|water|river|underground)\b/.test(told) || hasGems;
  // Between the back rock and the darker front rock lie the far stones, or the bright way out, and
  // the water. Moved further up, the front rock would be covered by them and the depth lost.
  return (
    rect(-wide * 1.2, -high * 1.2, wide * 2.4, high * 2.4, beam(['#160E34', '#2E2260', '#1A1440'], 0, -high, 0, high)) +
    shine(0, 0, high * 0.9, hasGems ? '#7A8AF8' : '#FFE0B0', 0.5) +
    fill(rough(-high * 0.5, high * 0.3, 3, true), '#2A1E54') +
    fill(rough(high * 0.24, high * 0.2, 5, false), '#2E2260') +
    (hasGems
      ? cluster(-wide * 0.5, high * 0.2, 0.9, 0) +
        cluster(wide * 0.34, high * 0.16, 0.75, 1) +
        cluster(wide * 0.1, -high * 0.5, 0.7, 2, true) +
        cluster(-wide * 0.3, -high * 0.62, 0.55, 0, true)
      : fill(
          `M${-wide * 0.3} ${high * 0.24}Q${-wide * 0.3} ${-high * 0.34} 0 ${-high * 0.36}Q${wide * 0.34} ${-high * 0.3} ${wide * 0.3} ${high * 0.24}Z`,
          '#FFF0C8',
        )) +
    (pool
      ? fill(
          `M${-wide * 0.8} ${high * 0.5}Q0 ${high * 0.26} ${wide * 0.84} ${high * 0.5}Q0 ${high * 0.78} ${-wide * 0.8} ${high * 0.5}Z`,
          '#2A5AA8',
        ) +
        times(7, i =>
          line(
            `M${n(-wide * 0.5 + 30 * Math.sin(now + i))} ${n(high * (0.4 + i * 0.035))}h${n(wide * (0.3 + (i % 3) * 0.2))}`,
            GEMS[i % 3]![0],
            4,
            { opacity: 0.5 },
          ),
        )
      : '') +
    fill(rough(-high * 0.72, high * 0.26, 8, true), '#160E38') +
    fill(rough(high * 0.66, high * 0.14, 9, false), '#1A1240') +
    (hasGems
      ? cluster(wide * 0.74, high * 0.82, 1.7, 1) +
        cluster(-wide * 0.78, high * 0.9, 1.95, 2) +
        cluster(-wide * 0.08, high * 0.98, 1.1, 0)
      : '') +
    many(30, 7, ({ between }, i) =>
      disc(
        between(-1, 1) * wide + 24 * Math.sin(now * 0.6 + i),
        between(-0.8, 0.8) * high,
        between(2, 6),
        '#E8F4FF',
        undefined,
        { opacity: 0.3 + 0.5 * Math.abs(Math.sin(now * 1.4 + i)) },
      ),
    )
  );
}
