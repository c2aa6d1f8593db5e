/*
 * Draws food being carried in, flying in an arc and landing on somebody's head, with people
 * watching behind. The target is posed first, because the head it reports is where the flight ends
 * and where the mess sits. Running, flight and hit follow each other on ramps of scene time, and
 * with nobody else named the thrower is also the target and the food goes straight up and down.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, mix, type Point, place, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright, onlookers, passerby, seenAs, shown } from '../kit';

/** It flies, everybody sees it coming, and then somebody has it on their head. */

const TONES: readonly (readonly [RegExp, string])[] = [
  [/\b(?:cakes?|(?:ice ?)?creams?|pies?|custard)\b/i, '#FFF0F4'],
  [/\bpizza|spaghetti|ketchup|tomato\w*\b/i, '#E8543A'],
  [/\bdough|porridge|pancake\b/i, '#F4DDB0'],
  [/\b(?:soups?|curry|gravy)\b/i, '#E0903A'],
  [/\bmud|chocolate|pudding\b/i, '#6E4630'],
  [/\bpaint\b/i, '#4AA0F0'],
];

export function splat(scene: Scene): Shown {
  const { by, to, what, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const thrower = by[0]!;
  const target = to[0] ?? thrower;
  const isOwn = target === thrower;
  // The first match wins, so "chocolate cake" gets the pale tone of cake, not the brown of
  // chocolate. With an object given only its own words count, not the beat's. The fallback is that
  // same pale tone, which also earns a cherry on top.
  const tone = TONES.find(([words]) => words.test(what ? `${what.noun} ${what.told}` : told))?.[1] ?? '#FFF0F4';
  const trips = /\b(?:trips?|stumbles?|slips?|falls?)\b/i.test(told) && !isOwn;
  const start = isUpright(scene) ? -190 : -290;
  const there = isOwn ? 0 : isUpright(scene) ? 130 : 200;
  // The flight begins at 0.28, just when the run ends, and the hit starts at 0.49, a moment before
  // the flight is over, so the mess is there before the food disappears.
  const [runs, flies, hit] = [from(0.04, 0.28), from(0.28, 0.5), from(0.49, 0.53)];
  const slides = from(0.6, 0.95);
  const wipes = from(0.74, 0.82);
  const size = target.isPerson ? 1 : seenAs(target, 260, 460);
  const tall = target.tall * size;
  const food = what?.thing ?? { name: 'cake' as const };
  // Held between 110 and 190, so a tiny thing can still be seen and a huge one can be carried.
  // Nothing given means 110.
  const high = Math.min(190, Math.max(110, what?.tall ?? 0));
  // The order of the tests matters: hands go up to catch one's own throw only before the hit, then
  // fly apart, then wipe. Only a person gets the later two.
  const seen = target.act({
    x: there,
    y: 30,
    scale: size,
    flip: !isOwn,
    hands:
      isOwn && hit < 0.5
        ? [
            [there + 50, -tall * (flies > 0.3 ? 1 : 0.72)],
            [there - 50, -tall * (flies > 0.3 ? 1 : 0.72)],
          ]
        : target.isPerson && hit > 0.5
          ? wipes > 0.5
            ? [
                [there + (isOwn ? 46 : -46), 30 - tall * 0.82],
                [there + 90, -tall * 0.5],
              ]
            : [
                [there + 110, -tall * 0.62],
                [there - 110, -tall * 0.62],
              ]
          : undefined,
    pose: {
      face:
        hit > 0.5
          ? wipes > 0.5
            ? /\b(?:laugh|lick|smil|yum)\w*/i.test(told)
              ? 'laugh'
              : 'furious'
            : 'squeeze'
          : flies > 0.4
            ? 'shocked'
            : 'calm',
      gaze: hit > 0.5 ? 0.3 : 0.8,
      nod: flies > 0.2 && hit < 0.5 ? -12 : 0,
    },
  });
  const [hx, hy] = seen.head;
  const from0: Point = isOwn ? [there, -tall * 0.8] : [start + 130, -360];
  // A straight line from hand to head with a sine hump on it. Halfway the hump is at its full 260,
  // or 420 for a throw onto oneself, and it is 0 at both ends.
  const at: Point = isOwn
    ? [there, mix(from0[1], hy - 40, flies) - 420 * Math.sin(flies * Math.PI)]
    : [mix(from0[0], hx, flies), mix(from0[1], hy - 10, flies) - 260 * Math.sin(flies * Math.PI)];
  // Left empty when thrower and target are the same, or that one would be drawn twice. While
  // running, the hands follow start - 130 + 260 * runs, as the food does, and end near start +
  // 130, where the flight begins.
  const carries = isOwn
    ? ''
    : runs < 1
      ? going(
          thrower,
          {
            x: start - 260 + 260 * runs,
            y: 40,
            hands: [
              [start - 130 + 260 * runs, -330],
              [start - 150 + 260 * runs, -320],
            ],
          },
          clock * 300,
          false,
          { face: 'proud' },
        ).drawing
      : thrower.draw({
          x: start - (trips ? 50 * flies : 0),
          y: trips ? mix(40, 20, flies) : 40,
          turn: trips ? 82 * Math.min(1, flies * 1.3) : 0,
          isAloft: trips,
          hands: trips
            ? undefined
            : [
                [start + 96, -thrower.tall * 0.84],
                [start + 70, -thrower.tall * 0.8],
              ],
          pose: {
            face: hit > 0.5 ? 'guilty' : 'shocked',
            gaze: 0.8,
            ...(trips
              ? {
                  arms: [
                    [150, 160],
                    [120, 140],
                  ] as const,
                }
              : {}),
          },
        });
  // Each drip adds its own multiple of slides, from 40 to 90, so they run down at different
  // speeds. Scale grows from 0.3 to 1.05 during the hit, which makes it burst open on the head.
  const cream =
    hit > 0
      ? place(
          fill(
            `M-74 -26Q-92 -86 -34 -94Q0 -124 34 -94Q92 -86 74 -26Q66 ${4 + 40 * slides} 48 ${6 + 46 * slides}Q38 -6 26 ${14 + 70 * slides}Q10 ${24 + 90 * slides} 4 -4Q-12 ${20 + 60 * slides} -26 ${10 + 50 * slides}Q-38 -8 -52 ${6 + 56 * slides}Q-66 0 -74 -26Z`,
            tone,
          ) +
            fill(`M-30 -92Q0 -120 34 -94Q60 -84 66 -50Q20 -74 -30 -92Z`, shade(tone, -0.2)) +
            (tone === '#FFF0F4' ? disc(0, -112, 17, '#E02A44') : ''),
          { x: hx, y: hy - 4, scale: mix(0.3, 1.05, hit) * (target.isPerson ? Math.max(0.8, target.high) : 1) },
        ) +
        times(11, i => {
          const a = (i / 11) * 2 * Math.PI;
          // The drops are at their full 230 by 0.69 and have faded out by 0.74. Their fall is held
          // at 0 until 0.52, since a negative number raised to 1.4 would give NaN.
          const far = 230 * Math.min(1, (time - 0.49) * 5);
          return disc(
            hx + far * Math.cos(a),
            hy - 20 + far * 0.8 * Math.sin(a) + 300 * Math.max(0, time - 0.52) ** 1.4,
            14 - (i % 4) * 2,
            tone,
            undefined,
            { opacity: Math.max(0, 1 - (time - 0.49) * 4) },
          );
        })
      : '';
  // Gone once flies reaches 1, when the cream has taken its place. Before the throw it only rocks
  // by 3; in the air it turns through 200.
  const flying =
    flies < 1
      ? place(propOf(food, high), {
          x: runs < 1 && !isOwn ? start - 130 + 260 * runs : at[0],
          y: runs < 1 && !isOwn ? -330 : at[1] + (isOwn ? 0 : high * 0.4),
          turn: runs < 1 ? 3 * Math.sin(clock * 9) : 200 * flies,
        })
      : '';
  const xs = isUpright(scene) ? [-60, 285] : [-470, -60, 420, 540];
  return shown(
    scene,
    onlookers(scene, {
      xs,
      y: -96,
      scale: 0.8,
      how: hit > 0.3 ? (wipes > 0.3 ? 'laugh' : 'startle') : 'look',
      part: Math.max(0.2, hit),
      to: there,
      who: nth => passerby(nth + 2),
    }) +
      carries +
      seen.drawing +
      cream +
      flying,
    { left: isUpright(scene) ? -310 : -480, right: isUpright(scene) ? 310 : 480, top: -650, low: 70 },
  );
}
