/*
 * Shows somebody watering one spot until something has grown there: a flower, a vine with fruit,
 * or whatever other thing the scene names. A few overlapping ramps over the length of the scene
 * drive it, from tipping the can through pouring and growing to being glad. The positions form a
 * chain: the figure is posed first, the can hangs from its hand, the spout is worked out from the
 * hand and the tilt, and the water falls from the spout. The plant is drawn before the mound that
 * covers its foot.
 */
import { shade } from '../../../../../art/lib/colour';
import { framed } from '../../framing';
import { disc, fill, line, many, mix, place, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { isFruit, vine } from '../daily/vines';
import { isElsewhere, moonscape, soilOf } from '../legends/feats';

/** Day after day; and then it blooms. */

const HEART = 'M0 15C-22 0 -15 -17 -6 -15Q0 -14 0 -7Q0 -14 6 -15C15 -17 22 0 0 15Z';
export const can = (tone: string) =>
  fill('M-64 -80H58L70 56H-70Z', tone) +
  fill('M20 -80H58L70 56H34Z', shade(tone, 0.24)) +
  line('M-62 -60Q-130 -60 -110 20Q-100 50 -68 40', shade(tone, 0.2), 15) +
  fill('M60 20L150 -86L166 -72L72 50Z', tone) +
  fill('M138 -104L186 -64L176 -52L126 -92Z', shade(tone, 0.2));

/** A stem with two leaves, and what it has become: a bud, or as wide open as it gets. */
function flower(open: number, high: number, tone: string, now: number, kisses: number) {
  const sway = 9 * Math.sin(now * 2.1);
  const top = [sway, -high] as const;
  // Eleven petals stand about 33 degrees apart. They grow from 0.3 of their size to a little over
  // full as the flower opens.
  const petals = times(11, i =>
    place(fill('M0 0Q-34 -50 0 -104Q34 -50 0 0Z', i % 2 ? tone : shade(tone, 0.1)), {
      turn: (i * 360) / 11,
      scale: mix(0.3, 1.06, open),
    }),
  );
  // A kiss takes precedence over the smile, whatever the opening. Without one, the face appears
  // only past 0.7, when the middle is wide enough to carry it.
  const face =
    kisses > 0
      ? line('M-19 -8q7 8 14 0M7 -8q7 8 14 0', '#5A3226', 5) +
        disc(2, 15, 7, '#D8485A', 8 + 2 * kisses) +
        disc(-26, 8, 8, '#F0907A', 5, { opacity: 0.7 }) +
        disc(28, 8, 8, '#F0907A', 5, { opacity: 0.7 })
      : open > 0.7
        ? line('M-19 -6q7 -9 14 0M7 -6q7 -9 14 0M-14 10q16 16 32 0', '#5A3226', 5)
        : '';
  // The leaves spread with the same open value as the head. Below 0.08 the head is a closed bud,
  // and petals and face are not used.
  return (
    line(`M0 0Q${sway * 0.2} ${-high * 0.5} ${top[0]} ${top[1]}`, '#3E8A4A', 17) +
    fill(
      `M0 ${-high * 0.24}Q${-60 - 50 * open} ${-high * 0.44 - 20} ${-70 - 60 * open} ${-high * 0.3}Q-50 ${-high * 0.14} 0 ${-high * 0.2}Z`,
      '#4EA85A',
    ) +
    fill(
      `M0 ${-high * 0.36}Q${60 + 50 * open} ${-high * 0.58 - 20} ${70 + 60 * open} ${-high * 0.42}Q50 ${-high * 0.26} 0 ${-high * 0.32}Z`,
      '#3E9450',
    ) +
    place(
      open < 0.08
        ? fill('M-26 6Q-32 -50 0 -72Q32 -50 26 6Q0 20 -26 6Z', '#4EA85A') + fill('M-11 -50L0 -84L11 -50Z', tone)
        : petals + disc(0, 0, mix(20, 48, open), '#F2B83A') + face,
      { x: top[0], y: top[1], turn: kisses > 0 ? -16 * kisses : sway * 0.6 },
    )
  );
}

/**
 * The words have no end boundary, so "roses" and "reddish" match as well. The first match wins: a
 * red and blue flower becomes red.
 */
const TONES: readonly (readonly [RegExp, string])[] = [
  [/\b(?:red|rose)/i, '#E8404E'],
  [/\bblue/i, '#5A9AF0'],
  [/\b(?:yellow|sunflower)/i, '#FFC93A'],
  [/\b(?:white|daisy|daisies)/i, '#FFFFFF'],
  [/\b(?:purple|violet)/i, '#A86AE0'],
];

export function watering(scene: Scene): Shown {
  const { by, what, time, seconds, from, top, beat } = scene;
  const now = time * seconds;
  const told = beat.told ?? '';
  // The scene needs at least one figure, since everything from the grip to the view is measured
  // from it.
  const one = by[0]!;
  const isMoon = isElsewhere(scene);
  // "A tomato plant": there are tomatoes on it.
  const [, grown = ''] =
    /\b(tomato|strawberry|chili|pepper|potato|carrot|pumpkin|lemon|orange|cherry)\w* (?:plants?|trees?|bush)\b/i.exec(
      told,
    ) ?? [];
  // The pattern ignores case, so the word is lowered before the lookup. When nothing is found, the
  // choice falls through to isPlain and then to the flower.
  const fruit = grown ? thingFor(grown.toLowerCase())?.thing : undefined;
  const isPlain = what?.thing && !/flower|rose|tulip|daisy|sunflower|lily|poppy|plant|sprout|seedling/.test(what.name);
  // Growing begins at 0.3, while the water still runs, and goes on after the can is set upright.
  // Gladness starts at 0.66, shortly before the plant has its full height at 0.72.
  const [tips, pours, grows, glad] = [
    from(0.04, 0.14),
    from(0.12, 0.2) * (1 - from(0.56, 0.62)),
    from(0.3, 0.72),
    from(0.66, 0.78),
  ];
  const kisses = /\bkiss\w*\b/i.test(told) ? from(0.72, 0.82) : 0;
  const tone = TONES.find(([word]) => word.test(told))?.[1] ?? '#FF7A9A';
  // Brings figures towards 470 units, within limits: one of 300 stops at 1.5 and becomes 450, one
  // of 600 stops at 0.92 and becomes 552.
  const size = Math.max(0.92, Math.min(1.5, 470 / one.tall));
  const tall = one.tall * size;
  const spot = 150;
  const high = mix(120, Math.max(330, tall * 0.74), grows);
  const x = -170;
  // The hand lifts from half the body height to 0.74 for pouring, then sinks to 0.4 once the water
  // has stopped.
  const grip = [x + tall * 0.27, 30 - tall * mix(0.5, mix(0.74, 0.4, from(0.58, 0.68)), tips)] as const;
  const tilt = mix(0, 34, tips) * (1 - from(0.56, 0.64));
  const person = one.act({
    x,
    y: 34 - 20 * Math.abs(Math.sin(now * 5)) * glad * (kisses > 0 ? 0 : 1),
    scale: size,
    hands: one.isPerson ? [grip, undefined] : undefined,
    pose: {
      gaze: 0.9,
      face: kisses > 0.4 ? 'love' : glad > 0.3 ? 'cheer' : /\b(?:lonely|sad|alone)\b/i.test(told) ? 'worry' : 'tender',
      nod: mix(9, -3, glad),
      lean: 5 * tips * (1 - glad),
      arms: [
        [60, 90],
        [mix(-16, -146, glad), mix(-8, -170, glad) + 9 * Math.sin(now * 9)],
      ],
    },
  });
  // The can follows the hand that act returns, not the grip that was asked for. A figure that is
  // no person gets a point at 0.6 of its height instead.
  const hand = one.isPerson ? person.far : ([x + one.wide * size * 0.4, -tall * 0.6] as const);
  const rad = (tilt * Math.PI) / 180;
  // These offsets are fixed numbers, not read from can, so a new shape for the can needs new ones.
  // Level, the spout is 205 right of the hand and 40 above it; at 34 degrees it is about 182 right
  // and 45 below.
  const spout = [
    hand[0] + 70 + 150 * Math.cos(rad) * 0.9,
    hand[1] + 30 - 70 * Math.cos(rad) + 130 * Math.sin(rad),
  ] as const;
  // A drop's way down goes with the square of its age, so it speeds up as it falls. At age 1 the
  // spout's own height cancels out and the drop ends near 30, at the soil.
  const water = many(pours > 0.05 ? 34 : 0, 4, ({ between }) => {
    const own = (now * 1.7 + between(0, 1)) % 1;
    const [dx, dy] = [between(-6, 40), between(-10, 10)];
    return line(
      `M${spout[0] + dx * (0.4 + own)} ${spout[1] + dy + own * own * (30 - spout[1])}v${14 + 20 * own}`,
      '#8AD4F8',
      6,
      { opacity: 0.85 * pours },
    );
  });
  // The first two stand on the right at 330 and 420. The other two are moved back by 830, to -320
  // and -230, which leaves the middle free.
  const others = times(4, i =>
    place(flower(i % 2 ? 0.8 : 0.6, 110 + 30 * (i % 3), ['#FFC93A', '#FFFFFF', '#A86AE0', '#FF9A6A'][i]!, now + i, 0), {
      x: 330 + i * 90 - (i > 1 ? 830 : 0),
      y: 16 + (i % 2) * 14,
      scale: 0.62,
    }),
  );
  // Decides only whether the four other flowers are drawn. The isAlone in the result is true in
  // either case.
  const isAlone = /\b(?:one|only|single|lonely|last|a) (?:\w+ )?(?:plant|flower)\b|dump|moon|mars|empty/i.test(told);
  return {
    drawing:
      (isMoon ? moonscape(scene) : '') +
      (isAlone ? '' : others) +
      disc(spot, 38, 96, isMoon ? soilOf(scene)[1] : '#5E4232', 18) +
      (fruit
        ? place(vine(fruit, 400, grows, now), { x: spot, y: 36 })
        : isPlain
          ? place(isFruit(what.name) ? vine(what.thing!, 380, grows, now) : propOf(what.thing!, mix(150, 400, grows)), {
              x: spot,
              y: 36,
            })
          : place(flower(from(0.44, 0.76), high, tone, now, kisses), { x: spot, y: 36 })) +
      fill(`M${spot - 90} 46Q${spot - 50} 20 ${spot} 18T${spot + 90} 46Z`, isMoon ? soilOf(scene)[0] : '#7A5638') +
      person.drawing +
      place(can('#3E9AA8'), { x: hand[0] + 46, y: hand[1] + 66, scale: tall / 560, turn: tilt }) +
      water +
      (kisses > 0
        ? times(4, i =>
            place(fill(HEART, '#FF4A72'), {
              x: spot - 90 - i * 30 + 16 * Math.sin(now * 3 + i),
              y: 30 - high - ((now * 90 + i * 60) % 220),
              scale: (2.6 - i * 0.4) * kisses,
            }),
          )
        : ''),
    glow:
      shine(spot, 30 - high, 340 * grows, '#FFF0A8', 0.55 * glad) +
      many(glad > 0 ? 18 : 0, 6, ({ between }) => {
        // Sparks differ in speed and starting point, and fade to nothing at the top of their way,
        // so their return to the ground goes unseen.
        const own = (now * between(0.3, 0.6) + between(0, 1)) % 1;
        return disc(spot + between(-190, 190), 20 - high * 1.3 * own, between(4, 8), '#FFF6C8', undefined, {
          opacity: glad * (1 - own),
        });
      }),
    view: framed(scene, {
      left: top > 1000 ? -320 : -400,
      right: top > 1000 ? 320 : 400,
      high: Math.max(620, tall + 90),
      fill: 0.98,
      push: 0.07,
    }),
    hasGround: isMoon,
    isAlone: true,
  };
}
