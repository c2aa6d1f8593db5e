/*
 * Draws two changes of the land: a walker who leaves flowers, ice or fire behind, and a bare tree
 * that turns green under a hand. In the first, everything hangs on the walker's x, which opens the
 * marks, stretches the ground cover and carries the glow. In the second, reach brings the hand to
 * the trunk and grows then drives leaves, face and light. The words told choose the look in both,
 * and each ends by handing its drawing, frame and glow to the same helper.
 */
import { disc, fill, flame, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, going, isUpright, shown } from '../kit';

/** What changes where somebody walks, or lays a hand on it. */

type Mark = (open: number, nth: number, clock: number) => string;
/**
 * The first match in this order wins, so red and white flowers come out white.
 */
const PETALS: readonly (readonly [RegExp, string])[] = [
  [/\bwhite\b/i, '#FFFFFF'],
  [/\bred\b/i, '#F0505A'],
  [/\bblue\b/i, '#6AA8F8'],
  [/\bgold\w*|yellow\b/i, '#FFD84A'],
  [/\bpurple|violet\b/i, '#A87AF0'],
  [/\bblack\b/i, '#3A3044'],
];
/**
 * Given a colour it makes a mark in that colour; without one, four colours take turns by nth. The
 * stem leads and the blossom follows: at half open the head is at about 0.34 of its size, not
 * 0.45. Golden petals get an orange heart, since the usual one would hardly show.
 */
const flower =
  (tone: string | undefined): Mark =>
  (open, nth) =>
    line(`M0 0Q${6 * Math.sin(nth)} -40 0 ${-84 * open}`, '#4A9A4A', 9) +
    fill(`M0 ${-26 * open}q34 -26 44 -4q-20 20 -44 4Z`, '#5AB05A') +
    place(
      times(6, i =>
        place(
          fill(
            'M0 0C-22 -18 -18 -56 0 -62C18 -56 22 -18 0 0Z',
            tone ?? ['#FF8AB4', '#FFFFFF', '#FFD84A', '#A88AF0'][nth % 4]!,
          ),
          { turn: i * 60 },
        ),
      ) + disc(0, 0, 15, tone === '#FFD84A' ? '#F08A3A' : '#FFC83A'),
      { y: -88 * open, scale: Math.max(0.01, 0.9 * open ** 1.4) },
    );
/**
 * Sizes vary between 0.7 and 1.1 by nth alone, so a crystal keeps its size as the clock runs.
 */
const crystal: Mark = (open, nth) =>
  place(
    fill('M-20 0L-8 -96L8 -120L22 -80L28 0Z', '#D8F4FF') +
      fill('M8 -120L22 -80L28 0H6Z', '#9AD4F0') +
      fill('M-50 0L-36 -54L-18 0ZM30 0L50 -66L62 0Z', '#BFE8FA'),
    {
      scale: Math.max(0.01, open * (0.7 + 0.4 * Math.sin(nth * 2) ** 2)),
    },
  );
/**
 * The 0.27 for each flame sets neighbours flickering at different stages.
 */
const fire: Mark = (open, nth, clock) =>
  place(flame((clock * 1.3 + nth * 0.27) % 1), { scale: Math.max(0.01, open * 1.2) });

/** Wherever their feet have been, it is another land. */
export function trail(scene: Scene): Shown {
  const { by, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const isIce = /\b(?:freez\w*|froze\w*|ice|frost|snow)\b/i.test(told);
  const isFire = /\b(?:fire|flames?|burn\w*)\b/i.test(told);
  // Ice is asked for first, then fire, and flowers are what remains. If no colour is told, the
  // find gives nothing and the flowers are mixed.
  const mark = isIce ? crystal : isFire ? fire : flower(PETALS.find(([word]) => word.test(told))?.[1]);
  const half = isUp ? 400 : 680;
  // The walk is over at 0.94, which leaves a moment of standing still at the end.
  const gone = from(0, 0.94);
  const x = mix(-half * 0.86, half * 0.6, gone);
  const size = 600 / one.tall;
  // Steps are counted from the distance covered, so the feet stop when x does.
  const body = going(one, { x, y: 60, scale: size }, (x + half) * 0.9, false, {
    face: 'tender',
    gaze: 0.5,
    nod: 6,
    wind: 0.3,
    wave: clock,
    arms: [
      [34 + 4 * Math.sin(clock * 2), 26],
      [-34, -26],
    ],
  });
  const count = isUp ? 22 : 34;
  const marks = times(count, i => {
    const at = -half + (i * (half * 1.9)) / count;
    const y = 30 + ((i * 53) % 130);
    // A mark begins 10 behind the walker and is fully open at 180. With x at 200, one at 105 is
    // (200 - 105 - 10) / 170, half open; those ahead are clamped to 0 and not drawn.
    const open = Math.min(1, Math.max(0, (x - at - 10) / 170));
    return open > 0
      ? place(mark(open, i, clock), { x: at + 18 * Math.sin(i * 3), y, scale: 0.9 + (y - 40) / 260 })
      : '';
  });
  // The cover reaches from beyond the left edge to the walker. Ice runs up to 130 ahead with a
  // jagged edge, and its cracks show once x has passed them.
  const sheet = isIce
    ? fill(`M${-half - 400} 0H${x + 60}L${x + 130} 60L${x + 40} 110L${x + 110} 190H${-half - 400}Z`, '#C8ECFA', {
        opacity: 0.92,
      }) +
      times(9, i => {
        const cx = -half + i * (half / 5);
        return cx < x ? line(`M${cx} 24l50 46l-26 50M${cx + 50} 70l70 14`, '#FFFFFF', 6, { opacity: 0.9 }) : '';
      })
    : isFire
      ? rect(-half - 400, 30, x + half + 400, 130, '#3A2228', 50, { opacity: 0.6 })
      : fill(
          `M${-half - 400} 40Q${-half} 16 ${x - 60} 40Q${x + 40} 60 ${x + 30} 110Q${x - 40} 170 ${-half - 400} 180Z`,
          '#6AC05A',
          { opacity: 0.8 },
        );
  const tone = isIce ? '#DDF6FF' : isFire ? '#FFB04A' : '#FFF0A8';
  return shown(
    scene,
    sheet + body.drawing + marks,
    { left: -half, right: half * 0.96, top: isUp ? -690 : -640, low: 190 },
    {
      glow:
        shine(x, 60, 300, tone, 0.4) +
        many(30, 6, ({ between }) => {
          const own = (clock * between(0.2, 0.4) + between(0, 1)) % 1;
          const px = x - between(0, 700);
          return disc(px, 90 - 460 * own, between(3, 7), tone, undefined, { opacity: Math.sin(Math.PI * own) });
        }),
    },
  );
}

/** A bare tree, a hand on it; and it is spring. */
export function greening(scene: Scene): Shown {
  const { by, from, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  // The hand has arrived at 0.24 and the green starts at 0.34, so it is the touch that does it.
  const [reach, grows] = [from(0.06, 0.24), from(0.34, 0.84)];
  const tx = isUp ? 110 : 170;
  const blooms = /\b(?:blossom\w*|bloom\w*|flowers?|pink)\b/i.test(told);
  const bark = '#7A5444';
  // Where each bough ends, and how long its leaves wait.
  const boughs: readonly (readonly [number, number, number])[] = [
    [-230, -560, 0],
    [-130, -690, 0.06],
    [0, -740, 0.1],
    [130, -680, 0.08],
    [230, -560, 0.04],
    [-290, -440, 0.02],
    [290, -430, 0.02],
    [60, -590, 0.14],
    [-70, -580, 0.14],
  ];
  const tree =
    fill('M-64 60C-40 -60 -44 -200 -52 -330L52 -330C44 -200 40 -60 76 60Z', bark) +
    fill('M10 60C20 -60 20 -200 20 -330H52C44 -200 40 -60 76 60Z', '#5A3C34') +
    boughs
      .map(([x, y], i) =>
        line(`M${x * 0.08} -300Q${x * 0.3} ${y * 0.62} ${x} ${y}`, i % 2 ? bark : '#6A483C', 24 - (i % 3) * 4),
      )
      .join('') +
    boughs
      .map(([x, y]) =>
        line(`M${x * 0.7} ${y * 0.86}l${x > 0 ? 60 : -60} -30M${x} ${y}l-24 -44M${x} ${y}l30 -36`, bark, 9),
      )
      .join('');
  const leaves = boughs
    .map(([x, y, late], i) => {
      // The delay counts three times. Boughs without one are full at about 0.59 of grows; the
      // latest, at 0.14, begin at 0.42 and are at 0.99 when grows is 1, so a longer delay would
      // leave them unfinished.
      const open = Math.min(1, Math.max(0, (grows - late * 3) * 1.7));
      return many(11, 4 + i, ({ between }, n) =>
        disc(
          x + between(-110, 110) * open,
          y + between(-80, 90) * open,
          between(34, 62) * open,
          blooms ? ['#FFB8D4', '#FF9AC0', '#FFD6E6'][n % 3]! : ['#5EB04A', '#7ECC5A', '#489A42'][n % 3]!,
        ),
      );
    })
    .join('');
  const size = 560 / one.tall;
  const px = tx - (isUp ? 205 : 215);
  // The hand ends 46 left of the trunk's middle at -330, where the trunk is 52 wide to each side,
  // so the palm lies on the bark.
  const person = one.draw({
    x: px,
    y: 60,
    scale: size,
    hands: one.isPerson ? [undefined, [mix(px + 100, tx - 46, reach), mix(-230, -330, reach)]] : undefined,
    pose: {
      gaze: 0.8,
      nod: -14 * grows,
      lean: 5 * reach,
      face: grows > 0.4 ? 'love' : 'shut',
      wind: 0.3 * grows,
      wave: clock,
    },
  });
  return shown(
    scene,
    place(tree + leaves, { x: tx }) +
      person +
      times(12, i => {
        // Petals or leaves fall from the crown to just under the ground line, over and over. They
        // are there from the start but take their opacity from grows, so none can be seen on the
        // bare tree.
        const own = (clock * 0.3 + i / 12) % 1;
        return place(fill('M-14 0Q0 -14 14 0Q0 14 -14 0Z', blooms ? '#FFB8D4' : '#7ECC5A', { opacity: grows }), {
          x: tx - 300 + i * 54 + 30 * Math.sin(own * 7),
          y: -560 + 640 * own,
          turn: own * 400,
        });
      }),
    isUp ? { left: -350, right: 390, top: -860, low: 110 } : { left: -520, right: 560, top: -840, low: 110 },
    {
      glow:
        shine(tx - 40, -330, 260, '#D8FF9A', 0.7 * reach * (1 - from(0.7, 0.9))) +
        shine(tx, -600, 460, '#F4FFC0', 0.35 * grows),
    },
  );
}
