/*
 * Turns a scene of dancing into one drawn frame, with poses worked out afresh from the clock on
 * each call. `stamping` sets a single dancer before a clapping crowd; pose, stamp and skirt swing
 * hang on one count of beats, so they keep time with each other. `tangoing` ties two dancers
 * together through a shared hand point and a shared sway, until a dip takes over from both. The
 * words of the beat choose dress, cracks, lamp, fridge and rose. Both functions work out the
 * figures first and join the strings last, as later strings paint over earlier ones.
 */
import { within } from '../../../easing';
import { entwined } from '../../couples';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { towards } from '../../postures';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { fairyLights, notes, openFridge } from '../home/furnishings';
import { clockOf, extra, isUpright, onlookers, seenAs, shown } from '../kit';

/** Who dances in the square, and who claps. */

type Limbs = Parameters<typeof towards>[0];
/**
 * `stamping` walks through these in order, one per beat, with a remainder of 4 in two lookups.
 * That 4 has to change along with the length of the list.
 */
const PROUD: readonly { arms: Limbs; lean: number }[] = [
  {
    arms: [
      [150, 212],
      [-52, 58],
    ],
    lean: -7,
  },
  {
    arms: [
      [144, 206],
      [-144, -206],
    ],
    lean: 2,
  },
  {
    arms: [
      [52, -60],
      [-150, -212],
    ],
    lean: 8,
  },
  {
    arms: [
      [104, 130],
      [-128, -190],
    ],
    lean: -4,
  },
];

/** In red from head to foot, unless they are told to wear something else. */
function inRed(one: Player): Player {
  const face = one.look?.described;
  if (!face) return one;
  // The skirt gives way to the dress, and whatever else was worn stays on. These are new records,
  // so the player passed in keeps its own clothes.
  const described = {
    ...face,
    dress: 'dress' as const,
    colour: '#D0242E',
    trim: '#241A24',
    wear: (face.wear ?? []).filter(worn => worn !== 'skirt'),
  };
  return playerOf({ ...one, look: { ...one.look!, described } });
}

/** From a waist at 0, 0 down to the ground: flounce below flounce, and all of it swings. */
const flounces = (long: number, swing: number, clock: number) =>
  [3, 2, 1, 0]
    .map(i => {
      // With a length of 400 the top flounce runs from -8 to 116 and the second starts at 92, so
      // neighbours overlap by 24 and no gap shows. The lowest is drawn first, which lets each
      // upper hem hang over the one beneath.
      const [top, low] = [(long * i) / 4 - 8, (long * (i + 1)) / 4 + 16];
      const [a, b] = [40 + 42 * i, 70 + 50 * i];
      // The shift grows towards the ground and is 0 at the waist, so the skirt swings without
      // coming off the hip.
      const [s, t] = [swing * i * 0.3, swing * (i + 1) * 0.34];
      const wave = (k: number) => 12 * Math.sin(clock * 7 + k * 1.4 + i);
      return (
        fill(
          `M${s - a} ${top}Q${t - b - 10} ${mix(top, low, 0.6)} ${t - b} ${low}${times(8, k => `q${b / 8} ${16 + wave(k)} ${b / 4} 0`)}Q${t + b + 10} ${mix(top, low, 0.6)} ${s + a} ${top}Z`,
          i % 2 ? '#B81C28' : '#D8303A',
        ) + line(`M${t - b} ${low}${times(8, k => `q${b / 8} ${16 + wave(k)} ${b / 4} 0`)}`, '#241A24', 7)
      );
    })
    .join('');

/** Heels on stone, a skirt that flies, and hands that clap for it. */
export function stamping(scene: Scene): Shown {
  const { beat, from, to } = scene;
  const told = (beat.told ?? '').toLowerCase();
  const clock = clockOf(scene);
  const isFlamenco = /\bflamenco\b/.test(told);
  const one = isFlamenco ? inRed(scene.by[0]!) : scene.by[0]!;
  const beats = clock * 1.7;
  const [now, next] = [PROUD[Math.floor(beats) % 4]!, PROUD[Math.floor(beats + 1) % 4]!];
  // Holds a pose for the first half of a beat, then speeds into the next: at 3.4 beats this is 0,
  // at 3.75 it is 0.5 squared, or 0.25, and just before 4 it nears 1. The next beat starts from
  // the pose just reached, so nothing jumps.
  const part = Math.min(1, Math.max(0, ((beats % 1) - 0.5) * 2)) ** 2;
  // Odd beats stamp at full force and even ones at 0.3, so the sparks below, which need more than
  // 0.6, fly on odd beats alone.
  const stamp = Math.abs(Math.sin(clock * 11)) * (beats % 2 > 1 ? 1 : 0.3);
  const swing = 130 * Math.sin(beats * Math.PI * 0.5);
  const size = one.isPerson ? Math.min(1.16, 590 / one.tall) : seenAs(one, 420, 560);
  // Up is negative here. The skirt takes both its length and its hanging point from this value, so
  // waist and hem stay in place for any size.
  const hip = -254 * one.high * size;
  const breaks = /\b(?:breaks?|cracks?|breaking|cracking)\b/.test(told) ? from(0.52, 0.7) : 0;
  const legs: Limbs = isFlamenco
    ? [
        [10, 4],
        [-10, -4],
      ]
    : beats % 2 > 1
      ? [
          [46, -30],
          [-6, -4],
        ]
      : [
          [6, 2],
          [-42, -76],
        ];
  const figure = one.draw({
    x: swing * 0.2,
    y: 40 - (isFlamenco ? 8 : 26) * stamp,
    scale: size,
    flip: beats % 8 > 4,
    turn: one.isPerson ? 0 : 9 * Math.sin(beats * Math.PI),
    pose: {
      arms: towards(now.arms, next.arms, part),
      legs,
      lean: mix(now.lean, next.lean, part),
      face: isFlamenco ? 'proud' : 'laugh',
      nod: -6,
      wind: 0.3,
      wave: clock,
    },
  });
  // A person's skirt hangs from the hip. Anybody else has no known hip and gets 0.4 of the drawn
  // height: 500 tall at scale 1 gives a skirt of 200, hung at -170.
  const skirt =
    isFlamenco && one.isPerson
      ? place(flounces(-hip + 4, beats % 8 > 4 ? swing : swing, clock), { x: swing * 0.2, y: 40 + hip + 6 })
      : isFlamenco
        ? place(flounces(one.tall * size * 0.4, swing, clock), { x: 0, y: 30 - one.tall * size * 0.4 })
        : '';
  const head = one.isPerson ? one.act({ x: swing * 0.2, y: 40, scale: size }).head : undefined;
  const rose =
    isFlamenco && head
      ? place(disc(0, 0, 19, '#F2384A') + disc(0, 0, 11, '#B81C28') + disc(17, 9, 9, '#3E8A4A', 6), {
          x: head[0] - 50,
          y: head[1] - 34,
        })
      : '';
  // True for an upright picture, which takes the narrower layout: four onlookers instead of six,
  // and 370 to either side instead of 600.
  const wide = isUpright(scene);
  return shown(
    { ...scene, others: [] },
    fairyLights(clock, -740) +
      onlookers(
        { ...scene, others: to.length ? to : scene.others },
        {
          xs: wide ? [-350, -235, 235, 350] : [-560, -430, -300, 300, 430, 560],
          y: -50,
          scale: 0.92,
          how: 'clap',
          part: 1,
        },
      ) +
      (breaks > 0
        ? times(11, i =>
            line(
              `M0 50L${(i - 5) * 66} ${66 + 22 * (i % 2)}L${(i - 5) * 66 * (1 + breaks)} ${58 + 50 * breaks * ((i + 1) % 2)}`,
              '#1E1626',
              10,
            ),
          )
        : '') +
      disc(0, 48, 220, '#1E1626', 24, { opacity: 0.3 }) +
      figure +
      skirt +
      rose +
      notes(clock, [wide ? -230 : -330, -520], 4) +
      notes(clock + 1.4, [wide ? 230 : 330, -540], 4, '#FFB0A0') +
      (stamp > 0.6
        ? times(6, i => line(`M${(i - 2.5) * 90} 66l${(i - 2.5) * 22} -16`, '#FFE9C0', 7, { opacity: 0.8 }))
        : ''),
    { left: wide ? -370 : -600, right: wide ? 370 : 600, top: -720, low: 110 },
  );
}

/** Cheek to cheek in long steps, and in the end she lies in his arm. */
export function tangoing(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const told = (beat.told ?? '').toLowerCase();
  const clock = clockOf(scene);
  // "Tango under a street lamp, she has a rose": there are two.
  const all = [
    ...by,
    ...to,
    ...(by.length + to.length < 2 ? [extra(by[0]?.look?.isHer ? 'a man in a black suit' : 'a young woman')] : []),
  ].slice(0, 2);
  // The first one known as a woman is `her`, otherwise the second of the pair. Two women give the
  // first as `her` and the second as `him`; two men the other way round.
  const her = all.find(one => one.look?.isHer) ?? all[1]!;
  const him = all.find(one => one !== her) ?? all[0]!;
  const wide = isUpright(scene);
  const dips = from(0.62, 0.74);
  const step = Math.sin(clock * 2.4);
  // The sway fades out as the dip comes in. Before it, the pair drifts between -90 and 90; at the
  // full dip the clock no longer counts and this rests at -130.
  const drift = 90 * Math.sin(clock * 1.2) * (1 - dips) - 130 * dips;
  const tall = Math.min(him.tall, 540);
  // While they are in hold, one hand of each partner reaches for this point, so it must stay
  // common to both. The cap of 540 keeps it from rising above 432.
  const joint: Point = [drift + 150, -tall * 0.8];
  const stride: Limbs = [
    [14 + 34 * step, 2 + 10 * step],
    [-14 - 22 * step, -20 - 16 * step],
  ];
  // Past 0.2 the hold is dropped at a stroke, in his hands and legs here and in hers below, so
  // these thresholds belong together. Over the dip his offset goes from -58 to 12 and hers from 62
  // to 70, which brings them from 120 apart to 58.
  const lead = him.act({
    x: drift - 58 + 70 * dips,
    y: 40,
    hands:
      dips > 0.2
        ? [
            [drift + 190, -tall * 0.52],
            [drift + 150, -tall * 0.46],
          ]
        : [joint, [drift + 70, -tall * 0.56]],
    pose: {
      legs:
        dips > 0.2
          ? [
              [mix(14, 52, dips), 8],
              [-22, mix(-30, -40, dips)],
            ]
          : stride,
      lean: 3 + 22 * dips,
      nod: 4 + 10 * dips,
      face: dips > 0.5 ? 'tender' : 'stern',
      gaze: 0.8,
    },
  });
  // Red is the rule when no dress is spoken of. "A blue dress" leaves her as she is, "a red dress"
  // does not.
  const dress = /\bred (?:dress|gown)\b/.test(told) || !/\bdress\b/.test(told) ? inRed(her) : her;
  const lady = dress.act({
    x: drift + mix(62, 70, dips),
    y: 40,
    flip: true,
    turn: 40 * dips,
    isAloft: dips > 0,
    hands: dips > 0.2 ? undefined : [joint, [drift - 50, -tall * 0.72]],
    pose: {
      legs:
        dips > 0.2
          ? [
              [mix(0, 66, dips), mix(0, -10, dips)],
              [2, 2],
            ]
          : step > 0.4
            ? [
                [4, 2],
                [-30, -118],
              ]
            : stride,
      arms:
        dips > 0.2
          ? [
              [40, 70],
              [-150, -176],
            ]
          : undefined,
      lean: -3 - 6 * dips,
      nod: -4 - 16 * dips,
      face: dips > 0.5 ? 'love' : 'proud',
      gaze: 0.8,
      wind: 0.12,
      wave: clock,
    },
  });
  const lamp = /\b(?:street ?lamp|lamp ?post|street ?light|streetlamp)\b/.test(told);
  const fridge = /\bfridge|refrigerator\b/.test(told);
  const side = wide ? 290 : 430;
  const rose = fill('M0 0Q30 -6 62 0', '#3E8A4A') + line('M-30 0H50', '#3E8A4A', 6) + disc(58, 0, 15, '#E0283A');
  // `entwined` is used while they are in hold and both have layers; otherwise she is simply drawn
  // over him. Fridge and lamp stand at the same spot and share the dark veil, and if both are
  // told, the glow is the fridge's.
  return shown(
    { ...scene, others: [] },
    (fridge || lamp ? rect(-3000, -3000, 6000, 6000, '#0A0818', 0, { opacity: 0.55 }) : '') +
      (fridge ? place(openFridge(), { x: -side, y: 10 }) : '') +
      (lamp
        ? line(`M${-side} 30V-640Q${-side} -700 ${-side + 60} -700`, '#2A2C3C', 22) +
          disc(-side + 76, -684, 34, '#FFF0B8') +
          fill(`M${-side + 50} -670H${-side + 104}L${side + 90} 60H${-side - 60}Z`, '#FFE9A8', { opacity: 0.2 })
        : '') +
      disc(drift, 46, 250, '#0E0A18', 24, { opacity: 0.36 }) +
      (dips > 0.2 || !lead.layers || !lady.layers ? lead.drawing + lady.drawing : entwined(lead, lady)) +
      (/\brose\b/.test(told) ? place(rose, { x: lady.head[0] - 18, y: lady.head[1] + 24, turn: 14 + 47 * dips }) : '') +
      notes(clock, [-side + 120, -430], 4, '#FFC0B0') +
      notes(clock + 1.2, [side - 60, -480], 4) +
      (dips > 0.6
        ? many(18, 9, ({ between }, i) => {
            // Each petal has its own head start and begins again at the top after a full fall: at
            // clock 2 with a start of 0.6 it is 0.2 of the way down, at -616.
            const own = (clock * 0.3 + between(0, 1)) % 1;
            return place(fill('M0 -13Q13 -8 10 5Q0 14 -10 5Q-13 -8 0 -13Z', '#E0384A'), {
              x: between(-360, 360) + 30 * Math.sin(own * 8 + i),
              y: mix(-780, 40, own),
              turn: own * 300,
            });
          })
        : ''),
    { left: wide ? -340 : -540, right: wide ? 340 : 540, top: -680, low: 100 },
    fridge
      ? { glow: shine(-side + 60, -300, 620, '#FFF2C0', 0.5 + 0.02 * within(time, 0, 1)) }
      : lamp
        ? { glow: shine(-side + 76, -660, 560, '#FFE0A0', 0.45) }
        : {},
  );
}
