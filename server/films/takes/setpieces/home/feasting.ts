/*
 * Seats a company at a laid table and lets one mood, read from the words told, decide how
 * everybody behaves. Each seat works out its own place, size, face and hands from its number and
 * the clock, with shifted phases so that they don't all move at once. Partway through the scene a
 * shared turn comes, at which glasses go up, tempers rise or laughter starts. People are painted
 * first, those in the back row before the others, then the table over their laps, then the food.
 * The camera is left to near.
 */
import type { MienName } from '../../../people/miens';
import { held } from '../../holding';
import { disc, fill, line, mix, type Point, place, shine } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, isUpright, passerby, seenAs } from '../kit';
import { candle, clothed, fairyLights, near, TOP } from './furnishings';

/** All of them at one table: one sees at once whether they like each other today. */

type Mood = 'merry' | 'silent' | 'cross' | 'toast' | 'grace';
/**
 * Asked in this order, and the first hit decides: a quiet dinner after a fight is silent, not
 * cross. Where nothing fits, an empty text included, the mood is merry.
 */
const moodOf = (told: string): Mood =>
  /\b(?:nobody (?:talks|speaks|says)|no one (?:talks|speaks|says)|silen\w*|quiet\w*|awkward\w*|on their phones?|without a word)\b/i.test(
    told,
  )
    ? 'silent'
    : /\b(?:fight\w*|argu\w*|shout\w*|yell\w*|angry|quarrel\w*)\b/i.test(told)
      ? 'cross'
      : /\b(?:toast\w*|cheers|clink\w*|raises? (?:his|her|their|a) glass\w*)\b/i.test(told)
        ? 'toast'
        : /\b(?:grace|pray\w*)\b/i.test(told)
          ? 'grace'
          : 'merry';

/**
 * The seat's number picks one of three meals, so neighbours have different plates.
 */
const dish = (x: number, i: number) =>
  disc(x, TOP - 8, 62, '#FFFFFF', 14) +
  (i % 3 === 0
    ? disc(x - 10, TOP - 18, 30, '#E8B04A', 14) + disc(x + 22, TOP - 16, 16, '#6ABF52', 10)
    : i % 3 === 1
      ? fill(`M${x - 36} ${TOP - 12}Q${x} ${TOP - 44} ${x + 36} ${TOP - 12}Z`, '#D8603C') +
        disc(x + 20, TOP - 14, 13, '#8ACB5A', 9)
      : disc(x, TOP - 16, 36, '#F4E0A8', 13) + disc(x, TOP - 24, 17, '#C8423A', 8));
/**
 * Made once, since nothing in it moves. It already stands at the height of the table, which
 * matters when it is scaled later.
 */
const roast = place(
  disc(0, 0, 150, '#D8DCE6', 22) +
    fill('M-100 -6Q-116 -80 -30 -96Q60 -104 96 -40Q110 -10 80 -6Z', '#C8793A') +
    fill('M20 -98Q100 -80 80 -6H30Q70 -50 20 -98Z', '#A85E28') +
    line('M84 -30L134 -62', '#E8B070', 22) +
    disc(138, -66, 15, '#FFF6E6') +
    [-120, -96, 112].map(x => disc(x, -8, 15, '#6ABF52')).join(''),
  { y: TOP - 12 },
);

export function feasting(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const named = [...by, ...to].slice(0, 5);
  // A single guest gets three passers-by for company; from two on nobody is added. More than five
  // are cut off above.
  const all: readonly Player[] = named.length > 1 ? named : [...named, ...[1, 4, 3].map(passerby)];
  const mood = moodOf(told);
  // Two people sit about 317 apart in a wide picture and five sit 152 apart, at -304, -152, 0, 152
  // and 304.
  const gap = (isUpright(scene) ? 470 : 760) / Math.max(2.4, all.length);
  const wide = isUpright(scene) ? 265 : 430;
  const turn = from(0.42, 0.54);
  const people = all.map((one, i) => {
    const x = (i - (all.length - 1) / 2) * gap;
    // Small people are enlarged until they count as 0.78 high: 0.52 becomes 1.5 times as large.
    // Nobody is made smaller here.
    const size = one.isPerson ? Math.max(1, 0.78 / one.high) : seenAs(one, 340, 480);
    const tall = one.tall * size;
    const isBack = i % 2 === 1 && all.length > 3;
    // Short ones are raised so that their heads clear the table. At tall 300 the seat goes up by
    // 140, and the head ends at -464, just as for somebody of 440. Those below 0.8 high are
    // measured against 395 and stay a little lower.
    const y = -24 - Math.max(0, (one.high < 0.8 ? 395 : 440) - tall) - (isBack ? 40 : 0);
    // Usually both halves turn towards the middle; in silence they alternate instead. The hands
    // use way, so they reach to the side the body faces.
    const flip = mood === 'silent' ? i % 2 === 1 : i >= all.length / 2;
    const way = flip ? -1 : 1;
    // They eat in turns; somebody says something, and the others laugh.
    const bite =
      Math.max(0, Math.sin(clock * 1.7 + i * 1.9)) *
      (mood === 'merry' || mood === 'silent' ? 1 : 0) *
      (mood === 'merry' ? 1 - turn * 0.6 : 1);
    const glance = mood === 'silent' && Math.sin(clock * 0.9 + i * 2.1) > 0.75;
    const face: MienName =
      mood === 'silent'
        ? glance
          ? 'worry'
          : 'bored'
        : mood === 'cross'
          ? i % 2
            ? 'shout'
            : turn > 0.4
              ? 'furious'
              : 'angry'
          : mood === 'grace'
            ? 'shut'
            : turn > 0.3
              ? 'laugh'
              : bite > 0.6
                ? 'shut'
                : 'glad';
    // At bite 0 the spoon is over the plate, at 1 it is by the mouth. The face shuts above 0.6,
    // when the hand is nearly there.
    const fork: Point = [x + way * mix(60, 26, bite), mix(TOP - 34, y - tall * 0.8, bite)];
    const glass: Point = [x + way * mix(70, 90, turn), mix(TOP - 60, y - tall * 0.94, turn)];
    return one.draw({
      x,
      y,
      scale: size,
      flip,
      isAloft: true,
      hands: !one.isPerson
        ? undefined
        : mood === 'toast'
          ? [undefined, glass]
          : mood === 'cross'
            ? [
                [x + way * 100, y - tall * (0.74 + 0.1 * Math.sin(clock * 7 + i))],
                [x - way * 40, TOP - 24],
              ]
            : mood === 'grace'
              ? [
                  [x + way * 26, TOP - 90],
                  [x + way * 14, TOP - 88],
                ]
              : [[x - way * 40, TOP - 22], fork],
      holds:
        mood === 'toast'
          ? [undefined, held({ name: 'wine' }, { size: 1.4 })]
          : mood === 'merry' || mood === 'silent'
            ? [undefined, held({ name: 'spoon' }, { size: 0.9 })]
            : undefined,
      pose: {
        face,
        gaze: mood === 'silent' ? (glance ? 1 : 0.2) : 0.8,
        nod:
          mood === 'silent' || mood === 'grace'
            ? 15 - (glance ? 9 : 0)
            : turn > 0.4 && mood === 'merry'
              ? -5 + 4 * Math.sin(clock * 6 + i)
              : 4 - 8 * bite,
        lean: mood === 'cross' ? 7 : turn > 0.4 ? 2.4 * Math.sin(clock * 5 + i) : 2,
      },
    });
  });
  // The row is noted before sorting, because afterwards the index no longer tells the seat. Only
  // the order of painting changes, as each drawing already contains its place.
  const order = people
    .map((drawing, i) => ({ drawing, isBack: i % 2 === 1 && all.length > 3 }))
    .sort((a, b) => Number(b.isBack) - Number(a.isBack));
  const lights =
    /\b(?:lights?|lanterns?|garden|outside|terrace|summer)\b/i.test(told) && mood !== 'silent'
      ? fairyLights(clock, -700)
      : '';
  // The cloth runs 40 past the box on both sides, so its ends lie outside the framing. Scaling the
  // roast by 0.72 would pull it down from the table top; the shift of TOP * 0.28 gives that height
  // back.
  return near(
    scene,
    lights +
      order.map(({ drawing }) => drawing).join('') +
      clothed(wide + 40, mood === 'silent' ? '#D8DCE4' : '#FFF4E0') +
      all.map((_, i) => dish((i - (all.length - 1) / 2) * gap, i)).join('') +
      (all.length !== 3 ? place(roast, { scale: 0.72, y: TOP * 0.28 }) : '') +
      [-1, 1].map(side => place(candle(clock, 74, side), { x: side * (wide - 40), y: TOP - 10 })).join(''),
    { left: -wide, right: wide, top: -640 - (lights ? 50 : 0), low: TOP + 120 },
    { glow: shine(0, TOP - 60, 460, mood === 'silent' ? '#B8C8E8' : '#FFC87A', 0.28) },
  );
}
