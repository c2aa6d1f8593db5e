/*
 * Draws three scenes of people as SVG: a couple turning around each other, a row of onlookers, and
 * two who walk up to each other and kiss. In both couple scenes the places come first, because
 * reach aims a hand from a figure's own place at a point in the picture. The waltz then stacks the
 * layers from partsOf itself, while the onlookers go to standing one by one and the kissing pair
 * go to company together.
 */
import { place } from '../../../assets/src/lib/svg';
import { done, mix, type Point, sway, times } from './kit';
import type { One } from './pair';
import { company, lipsOf, type Place, type Pose, partsOf, reach, standing, strides } from './whole';

/** Two who have gone once around each other when `phase` is 1: whoever is nearer to us shows their back. */
export function waltz(
  he: One,
  she: One,
  phase: number,
  { x, y, scale = 0.8 }: Place,
  garbs: readonly [Pose['garb'], Pose['garb']] = ['suit', 'gown'],
) {
  const [across, near] = [Math.cos(phase * 6.283), Math.sin(phase * 6.283)];
  const apart = 92 * scale;
  // They stand opposite each other on a flat ellipse, and a larger y is nearer to us. At phase 0
  // he is on the left; at 0.25 both are at x, he 16 lower and so in front.
  const places: readonly [Place, Place] = [
    { x: x - apart * across, y: y + 16 * near, scale, flip: false },
    { x: x + apart * across, y: y - 16 * near, scale: scale * 0.95, flip: false },
  ];
  const swing = 1.6 * Math.cos(phase * 6.283 + 1);
  // With 0.42 as the limit they are seen from the side for about 72 percent of the turn, and from
  // the front and back only while one nearly covers the other.
  const isAside = Math.abs(across) > 0.42;
  const joined: Point = isAside ? [x, y - 690 * scale] : [x + 170 * scale, y - 740 * scale];
  const folk = ([he, she] as const).map((one, i) => {
    const isNearer = i ? near < 0 : near > 0;
    // Seen from the side, the one on the right is flipped so that they face each other. The hands
    // must be reached from this place and not from places[i], or they would be aimed without the
    // flip.
    const own: Place = isAside ? { ...places[i]!, flip: i ? across > 0 : across < 0 } : places[i]!;
    const other = places[1 - i]!;
    const rests: Point = i
      ? [other.x, other.y - 775 * scale]
      : [other.x + (isAside ? 16 * Math.sign(across) : 0), other.y - 625 * scale];
    const pose: Pose = {
      garb: garbs[i],
      swing: i ? swing : 0.4 * swing,
      isGlad: true,
      nod: isAside ? (i ? -4 : 6) : 0,
      view: isAside ? 'aside' : isNearer ? 'behind' : 'front',
      hands: isAside
        ? [reach(own, joined), reach(own, rests)]
        : [reach(own, [x - 30 * scale, y - (isNearer ? 640 : 570) * scale]), reach(own, joined)],
    };
    return { isNearer, own, parts: partsOf(one, pose) };
  });
  // Whoever is further away is drawn first. When he is in front he therefore comes last; seen from
  // the side the order stays he, then she.
  const [first, last] = folk[0]!.isNearer && !isAside ? [folk[1]!, folk[0]!] : [folk[0]!, folk[1]!];
  const part = ({ own, parts }: (typeof folk)[number], i: number) => place(parts[i]!, own);
  // Seen from the side, both have an arm around the other; else the one in front hides that.
  return isAside
    ? part(first, 0) + part(last, 0) + part(first, 1) + part(last, 1) + part(first, 2) + part(last, 2)
    : part(first, 0) + part(first, 1) + part(first, 2) + part(last, 0) + part(last, 1) + part(last, 2);
}

const GUESTS: readonly One[] = (
  [
    ['#D89E78', '#3A2A34', '#3E6A8A'],
    ['#F0C8A8', '#B8743A', '#B85A7A'],
    ['#8A5A40', '#221C2C', '#5A4A8A'],
    ['#E8B490', '#6E3A2A', '#4E8A72'],
    ['#C88A62', '#2A2030', '#8A3E4A'],
    ['#F0D0B4', '#E0B860', '#4A5A9A'],
  ] as const
).map(([skin, hair, coat], i) => ({ skin, hair, coat, isMan: i % 2 === 0, isLong: i % 2 === 1 }));

/** Everybody in a hall, who look at whoever is in the middle. */
export const guests = (
  time: number,
  { y = 280, scale = 0.5, count = 9, garbs = ['suit', 'gown'] as readonly [Pose['garb'], Pose['garb']], gape = 0 } = {},
) =>
  times(count, i => {
    const x = (i - (count - 1) / 2) * 205;
    // Steps of 5 through six guests meet all six before one returns: 1, 0, 5, 4, 3, 2, then 1
    // again. Odd and even alternate, so women and men do too.
    const one = GUESTS[(i * 5 + 1) % GUESTS.length]!;
    return standing(
      one,
      {
        view: 'front',
        garb: garbs[one.isMan ? 0 : 1],
        isGlad: i % 3 > 0 && !gape,
        gape: i % 2 ? gape : gape * 0.6,
        gaze: [x < 0 ? 1 : -1, 0.5],
        nod: (x < 0 ? 4 : -4) + 1.5 * sway(time, 1, i / 7),
      },
      { x, y: y - (i % 2) * 14, scale },
    );
  });

/** They come from both sides, and at 0.6 they kiss; he is tall, if that is told. */
export function kissing(
  he: One,
  she: One,
  t: number,
  time: number,
  told: string,
  garbs: readonly [Pose['garb'], Pose['garb']] = [undefined, undefined],
) {
  const [nears, touches, kisses] = [done(t, 0, 0.34), done(t, 0.34, 0.46), done(t, 0.46, 0.6)];
  const isTall = /\btall/.test(told);
  const [hisSize, herSize] = isTall ? [0.8, 0.68] : [0.78, 0.73];
  // Where their lips meet is known; who has to bend for it, too.
  const down: Pose = { nod: mix(5, isTall ? 20 : 12, kisses), lean: mix(0, isTall ? 8 : 4, kisses) };
  const up: Pose = { nod: mix(-3, -12, kisses), lean: 2 * kisses };
  const [[hisX, hisY], [herX, herY]] = [lipsOf(down), lipsOf(up)];
  // How much higher his bent lips are than hers, in picture units. If they were at -700 for him at
  // 0.8 and -720 for her at 0.68, that is 560 - 489.6 = 70.4: she rises by 24, and his hips sink
  // by 46.4 / 0.8 = 58 of his own units.
  const higher = hisSize * -hisY - herSize * -herY;
  // In the kiss his lips end at x = 2 and hers, being flipped, at -2, so they overlap by 4 around
  // the middle.
  const his: Place = { x: mix(-360, mix(-110, 2 - hisX * hisSize, kisses), nears), y: 424, scale: hisSize };
  const hers: Place = {
    x: mix(340, mix(100, herX * herSize - 2, kisses), nears),
    y: 424 - Math.min(24, higher) * kisses,
    scale: herSize,
    flip: true,
  };
  const bends = (Math.max(0, higher - 24) / hisSize) * kisses;
  const step = (1 - nears) * time * 9;
  // Once they have arrived the feet stand still. Hers are given by hand, since one of them lifts
  // by 86 during the kiss.
  const walks = nears < 0.98;
  const breath = 2 * sway(time, 2);
  return company([
    [
      he,
      {
        garb: garbs[0],
        isGlad: true,
        shut: kisses,
        feet: walks ? strides(step, 70) : undefined,
        ...down,
        hips: [0, bends],
        hands: [
          touches > 0
            ? reach(his, [mix(his.x + 20, hers.x + 20, touches), mix(20, 424 - 600 * herSize, touches)])
            : undefined,
          touches > 0
            ? reach(his, [mix(his.x + 30, hers.x - 24, touches), mix(20, 424 - 800 * herSize, touches)])
            : undefined,
        ],
      },
      his,
    ],
    [
      she,
      {
        garb: garbs[1],
        isGlad: true,
        shut: kisses,
        feet: walks
          ? strides(step + 0.3, 60)
          : [
              [18, 0],
              [mix(-14, -76, kisses), -86 * kisses],
            ],
        ...up,
        hands: [
          touches > 0
            ? reach(hers, [mix(hers.x - 20, his.x + 10, touches), mix(20, 424 - 780 * hisSize, touches)])
            : undefined,
          touches > 0
            ? reach(hers, [mix(hers.x - 20, his.x + 12, touches), mix(20, 424 - 690 * hisSize, touches)])
            : undefined,
        ],
        swing: 0.4 * sway(time, 1),
      },
      { ...hers, y: hers.y + breath },
    ],
  ]);
}
