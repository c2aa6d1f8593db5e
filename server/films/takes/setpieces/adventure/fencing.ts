/*
 * Draws two fighters who trade blows and then one of six endings, chosen from the telling, the
 * weapon and whoever else is there. `blowAt` gives the rhythm of the blows until `over`; from
 * there `stops` and `later` lead both fighters from the last blow into the ending. Each fighter is
 * drawn by the same function, mirrored by `way`, and the weapon drawing is shared with the one
 * that flies off and the ones laid down. Bridge and wild ground bring their own scenery, and
 * without them the result is shifted for use on another background.
 */
import { katana, sword } from '../../../people/actor';
import type { Held, Posture } from '../../../people/figure';
import { isBeast } from '../../deeds/animals/bodies';
import { disc, fill, many, mix, type Point, place } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { weapon, weaponIn } from '../../weapons';
import { extra } from '../kit';
import { blowAt, petted, sparks } from './blows';
import { bridge } from './bridge';
import { flare, framedAs, frameOf, standing } from './frame';
import { isWild } from './standoff';
import { wildFor } from './wilds';

/** Two with swords, or with what they had at hand; and how that ends. */

const LOSES = /\b(?:los(?:e|es|ing|t)|drop(?:s|ped)?|disarm\w*|slips? out)\b/i;
const FALLS = /\b(?:falls?|fell|tumbles?|jumps?|lands?|splash\w*)\b/i;
/**
 * Held against the name of the weapon and not against the telling, so the food has to be what they
 * fight with.
 */
const EATEN = /baguette|bread|sausage|banana|carrot|cucumber|hotdog|pretzel|leek|fish|churro|salami|corn/;
const EASTERN = /\b(?:samurais?|ronins?|ninjas?|katanas?|japan\w*)\b/i;
const KNEELING: Posture['legs'] = [
  [84, 2],
  [6, -84],
];
export function fencing(scene: Scene): Shown {
  const { by, to, what, from, place: site, time } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  // Beasts cannot fence, so they are left out unless they count as persons. Missing fighters are
  // filled up in the next line, so there are two from here on.
  const pair = [...by, ...to].filter(one => one.isPerson || !isBeast(one)).slice(0, 2);
  while (pair.length < 2) pair.push(extra(EASTERN.test(told) ? 'an old samurai' : 'a knight'));
  // The first one in `to` who is not fighting. Being there is enough to settle the ending.
  const pet = to.find(one => !pair.includes(one));
  const isBridge = /bridge/.test(`${site} ${told}`);
  const isOwn = isBridge || isWild(site, told);
  const { name, colour } = weaponIn({ ...scene, what }, EASTERN.test(told) ? 'katana' : 'sword');
  const isFood = EATEN.test(name);
  // Going into the water needs a bridge and a word for where they fall. A plain fall on the bridge
  // without one is left to `slips`.
  const falls = isBridge && FALLS.test(told) && /\b(?:water|river|both|bridge)\b/i.test(told) && !LOSES.test(told);
  const slips =
    !falls && !LOSES.test(told) && /\b(?:slips?|slipped|trips?|falls?|fell|loses his balance)\b/i.test(told);
  // The order is the rule when several fit: somebody who slips while fencing with a baguette
  // slips, and does not eat it.
  const ends = pet ? 'pet' : falls ? 'falls' : LOSES.test(told) ? 'loses' : slips ? 'slips' : isFood ? 'eats' : 'none';
  const isBeaten = ends === 'loses' || ends === 'slips';
  // With no ending this is 2, past the other times used here, so `stops` and `later` stay at 0 and
  // the fight just goes on.
  const over = ends === 'none' ? 2 : ends === 'pet' ? 0.4 : 0.51;

  const tall = high * (isTall ? (falls ? 0.86 : 1.06) : 1.3);
  const foot = high * (isTall ? (falls ? 0.2 : isBridge ? 0.5 : 0.66) : falls ? 0.36 : 0.8);
  // Held at `over`, so the arms keep the pose of the last blow and the ending can start from it
  // without a jump.
  const { nth, back, meets } = blowAt(Math.min(time, over));
  const stops = from(over, over + 0.07);
  const later = from(over + 0.08, over + 0.2);
  // As the blow is held, `meets` would be held too, and its flash with it. This puts it out
  // shortly after the end.
  const clash = time < over + 0.05 ? meets : 0;
  const arm: Held = {
    drawing:
      name === 'sword'
        ? sword()
        : name === 'katana'
          ? place(katana(), { scale: 1.05 })
          : place(weapon(name, colour), { scale: isFood ? 1.2 : 1 }),
    turn: 0,
  };
  const push = 0.015 * tall * Math.sin(now * 2.3);
  const half = tall * (isTall ? 0.32 : 0.36);
  const scenery = isBridge ? bridge(scene, frame, foot) : undefined;
  // At most one of the two sceneries exists: the bridge goes first, and on other ground both are
  // undefined.
  const wild = isOwn && !scenery ? wildFor(frame, high * (isTall ? 0.3 : 0.24), foot, tall, 0.7) : undefined;

  // Odd blows meet higher than even ones, and the hands below follow the same `nth`, so blades and
  // sparks agree.
  const meet: Point = [push, foot - tall * (nth % 2 ? 0.83 : 0.74)];
  // The first stands on the left with `way` 1, the second on the right with -1. Distances times
  // `way` therefore mean towards the other one.
  const fighter = (one: Player, i: number) => {
    const way = i ? -1 : 1;
    const lost = isBeaten && i === 1 ? stops : 0;
    // On the mud, or on whatever else lay there.
    const sits = ends === 'slips' && i === 1 ? stops : 0;
    const kneels = ends === 'pet' ? later : 0;
    // The second goes over 0.04 after the first, and both take 0.21 to come down.
    const drops = ends === 'falls' ? from(over + 0.04 * i, 0.72 + 0.04 * i) : 0;
    // The beaten one gives ground while the winner comes on a little, and with a pet both move in.
    // The common sway dies away with `stops`.
    const x =
      -way *
        (half + tall * 0.05 * (isBeaten ? later * (i ? 1.4 : -0.6) : 0) - (ends === 'pet' ? 0.03 * tall * kneels : 0)) +
      push * (1 - stops);
    const strike: Point = [x + way * tall * 0.2, foot - tall * (nth % 2 ? 0.68 : 0.6)];
    const raised: Point = [x + way * tall * 0.05, foot - tall * 0.94];
    const grip: Point = [mix(strike[0], raised[0], back), mix(strike[1], raised[1], back)];
    const turn = mix(nth % 2 ? 34 : 46, -44, back);
    // What each of them does when it is over.
    const hold: Record<string, readonly [Point, number]> = {
      pet: [[x + way * tall * 0.16, foot - tall * 0.4], 150],
      loses: [[x + way * tall * 0.1, foot - tall * 0.62], 72],
      slips: [[x + way * tall * 0.1, foot - tall * 0.5], 96],
      eats: [[x + way * tall * 0.3, foot - tall * 0.82 + 8 * Math.sin(now * 11)], -82],
      falls: [[x + way * tall * 0.2, foot - tall * 0.9], 10],
    };
    // There is no entry for "none", which keeps the grip and the turn of the fight.
    const [goal, aim] = hold[ends] ?? [grip, turn];
    const hand: Point = [mix(grip[0], goal[0], stops), mix(grip[1], goal[1], stops)];
    const isBare = lost > 0.3 || (ends === 'pet' && later > 0.25);
    const wave = 10 * Math.sin(now * 9 + i);
    const pats: Point = [
      way * -tall * 0.1 + 10 * Math.sin(now * 5 + i),
      foot + 40 - tall * (0.3 + 0.02 * Math.sin(now * 5 + i)),
    ];
    // The first that fits wins. Sitting has to be asked before losing, because a slip sets both.
    // In a fall the hands are left open so that the spread arms of the pose can show.
    const hands: readonly [Point | undefined, Point | undefined] =
      sits > 0.3
        ? [
            [x - way * tall * 0.2, foot - 10],
            [x - way * tall * 0.28, foot + 10],
          ]
        : lost > 0.3
          ? [
              [x + way * tall * 0.2, foot - tall * (0.86 + 0.004 * wave)],
              [x - way * tall * 0.2, foot - tall * (0.84 - 0.004 * wave)],
            ]
          : kneels > 0.3
            ? [pats, undefined]
            : drops > 0.05
              ? [undefined, undefined]
              : [
                  hand,
                  ends === 'eats' && stops > 0.5 ? undefined : [hand[0] - way * tall * 0.03, hand[1] + tall * 0.05],
                ];
    // Below the water line by 0.7 of their height, so that only the upper part looks out, and
    // bobbing a little.
    const fallen = scenery ? scenery.water + tall * 0.7 + 9 * Math.sin(now * 3 + i) : foot;
    const face =
      lost > 0.3
        ? later > 0.6
          ? 'fear'
          : 'shocked'
        : ends === 'pet' && stops > 0.4
          ? later > 0.3
            ? 'love'
            : 'surprise'
          : ends === 'eats' && stops > 0.5
            ? now % 0.6 < 0.3
              ? 'love'
              : 'grin'
            : drops > 0.1
              ? drops < 1
                ? 'scream'
                : 'squeeze'
              : isBeaten && later > 0.5
                ? ends === 'slips'
                  ? 'laugh'
                  : 'proud'
                : clash > 0.2
                  ? 'shout'
                  : 'stern';
    // The fall is a small hop and then a drop with the square of `drops`. Halfway, a quarter of
    // the way down is done and the body is tilted by the full 70; it is upright again when it is
    // in the water.
    return standing(one, tall, {
      x: x + way * tall * 0.1 * Math.sin(Math.PI * drops),
      y: mix(foot, fallen, drops ** 2) - (drops < 1 ? tall * 0.12 * Math.sin(Math.PI * drops) : 0),
      flip: i === 1,
      isAloft: drops > 0,
      turn: drops < 1 ? way * 70 * Math.sin(Math.PI * drops) : 0,
      hands,
      holds:
        isBare || drops > 0.1
          ? undefined
          : [
              {
                drawing: ends === 'eats' && stops > 0.5 ? place(arm.drawing, { scale: 0.5 }) : arm.drawing,
                turn: mix(turn, aim, stops),
              },
              undefined,
            ],
      pose: {
        gaze: 1,
        face,
        nod: ends === 'pet' ? 18 * stops : 0,
        lean: mix(mix(13, -7, back), lost ? -8 : kneels ? 12 : 3, stops),
        legs:
          sits > 0.2
            ? [
                [88, 78],
                [74, 92],
              ]
            : kneels > 0.3
              ? KNEELING
              : drops > 0.1
                ? [
                    [30, -20],
                    [-30, -40],
                  ]
                : [
                    [mix(34, 16, back), 8],
                    [mix(-30, -16, back), -32],
                  ],
        arms:
          drops > 0.05
            ? [
                [140, 160],
                [-140, -160],
              ]
            : undefined,
        wind: 0.4,
        wave: now,
      },
    }).drawing;
  };

  // The sword that nobody has any more turns in the air, and sticks in the ground.
  const flies = isBeaten ? from(over, over + 0.24) : 0;
  const stuck: Point = [wide * 0.66, foot + 40];
  // Sideways evenly, downwards with the square, and with a hump of half a figure's height in the
  // middle, so that it is thrown up first.
  const lostAt: Point = [
    mix(meet[0] + tall * 0.1, stuck[0], flies),
    mix(meet[1], stuck[1] - tall * 0.34, flies ** 2) - tall * 0.5 * Math.sin(Math.PI * flies),
  ];
  // Turns from 46 to 900, which is two and a half rounds, and so ends upside down. After landing
  // it quivers by 3 at first, and is still after a ninth of `time`.
  const loose =
    flies > 0
      ? place(arm.drawing, {
          x: lostAt[0],
          y: lostAt[1],
          scale: tall / 396,
          turn:
            46 + 854 * flies + (flies >= 1 ? 3 * Math.sin(now * 30) * Math.max(0, 1 - (time - over - 0.24) * 9) : 0),
        })
      : '';
  // Appears at the same 0.25 of `later` at which the hands become bare, so the swords seem to be
  // put down and are not seen twice.
  const laid =
    ends === 'pet' && later > 0.25
      ? [-1, 1]
          .map(side => place(arm.drawing, { x: side * tall * 0.52, y: foot + 46, scale: tall / 470, turn: side * 82 }))
          .join('')
      : '';
  const animal = pet ? petted(pet, { x: wide * 1.3, y: foot + 56, tall, now, comes: from(0.26, 0.46), later }) : '';
  const bits = sparks(meet, clash, nth, isFood);
  const splash =
    ends === 'falls' && scenery
      ? [-1, 1]
          .map((side, i) => {
            // Starts just before each of them reaches the water, at 0.72 and at 0.76.
            const own = from(0.7 + 0.04 * i, 0.94);
            return own <= 0 || own >= 1
              ? ''
              : many(16, 4 + i, ({ between }) =>
                  disc(
                    side * half + between(-1, 1) * 190 * own,
                    scenery.water + 30 - between(160, 430) * Math.sin(Math.PI * own),
                    between(9, 24),
                    '#D8F0FF',
                    undefined,
                    { opacity: 1 - own },
                  ),
                );
          })
          .join('')
      : '';
  // Order matters for the next step: the second one is the loser, and turning the list round puts
  // the winner in front.
  const drawn = pair.map(fighter);
  // A blade that points at somebody is before them.
  const both = (isBeaten ? drawn.reverse() : drawn).join('');
  // The river goes over the fighters, which hides the legs of those who fell in. When they fall,
  // the shadows on the ground are left out.
  const shown = framedAs(
    frame,
    (scenery ? scenery.behind + (falls ? scenery.before : '') : (wild?.behind ?? '')) +
      (falls
        ? ''
        : [-1, 1]
            .map(side => disc(side * half, foot + 6, tall * 0.2, '#1A1430', tall * 0.028, { opacity: 0.35 }))
            .join('')) +
      (scenery && !falls ? scenery.before : '') +
      laid +
      both +
      loose +
      animal +
      bits +
      (clash > 0.4
        ? place(
            fill(
              'M0 -70L14 -18L64 -34L22 0L64 34L14 18L0 70L-14 18L-64 34L-22 0L-64 -34L-14 -18Z',
              isFood ? '#FFE9B8' : '#FFFFFF',
            ),
            { x: meet[0], y: meet[1], scale: clash * 1.3, turn: nth * 31 },
          )
        : '') +
      (scenery ? scenery.river : '') +
      splash +
      (wild ? wild.before + wild.air : ''),
    {
      push: 0.1,
      at: [0, foot - tall * 0.6],
      shake: clash > 0.6 ? 6 : 0,
      glow: isFood ? undefined : flare(meet[0], meet[1], 240, '#FFE9B0', 0.8 * clash),
    },
  );
  if (isOwn) return shown;
  // Moves the line of the feet to 70. With `foot` at 360 that is -290. Drawing, glow and view have
  // to move by the same amount, or the light and the camera would miss the fighters.
  const y = 70 - foot;
  return {
    ...shown,
    drawing: place(shown.drawing, { y }),
    glow: shown.glow && place(shown.glow, { y }),
    view: { ...shown.view, y },
    isWhole: false,
  };
}
