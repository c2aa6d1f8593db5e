/*
 * Draws one shot of a motorbike ride and picks what is in it from the words of the beat. Regular
 * expressions over that text set flags for a sidecar, fire, fruit, drones, police, a chase or a
 * wave, and the flags switch pieces of drawing on or leave an empty string in their place. The
 * bike stays near the middle and hops a little, while pursuers and stall shift against it so that
 * the road seems to run past. The pieces are SVG strings joined at the end, so their order there
 * is the order of painting.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, flame, line, mix, place, rect, shine, times } from '../../kit';
import { mounted, saddleOf } from '../../mounts';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { inRole } from '../beasts/roles';
import { clockOf, extra, isUpright, puffs, rush, seenAs, shown } from '../kit';
import { drone } from './cars';
import { fruit, stall } from './hunt';

/** Somebody on a motorbike, as large as they feel; and whatever they leave behind. */

const BIKER = 'a young woman in a leather jacket';
const LAW = /\b(?:police\w*|cops?|sheriffs?|officers?)\b/i;
/**
 * The first pattern that matches wins, so the order counts: a black and yellow bike comes out
 * dark, since that row is tried first.
 */
const TONES: readonly (readonly [RegExp, string])[] = [
  [/\b(?:black|dark)\b/i, '#3A3A4E'],
  [/\b(?:blue)\b/i, '#3E7AD0'],
  [/\b(?:green)\b/i, '#3E9A62'],
  [/\b(?:yellow|gold\w*)\b/i, '#F2B82E'],
  [/\b(?:pink)\b/i, '#F07AB0'],
];

/**
 * Glasses are added only to a look that already has a description; anybody else comes back as the
 * same object. The nested copies leave the player passed in unchanged.
 */
const withShades = (one: Player, told: string): Player =>
  one.look?.described && /\b(?:sunglasses|shades)\b/i.test(told)
    ? playerOf({ ...one, look: { ...one.look, described: { ...one.look.described, glasses: 2 } } })
    : one;

/** Beside the bike, with a wheel of its own and a small window. */
const sidecar = (tone: string, spin: number) =>
  fill('M-150 -70Q-160 -170 -60 -170H40Q170 -160 196 -60Q150 -20 -60 -24Q-140 -28 -150 -70Z', tone) +
  fill('M-150 -70Q-158 -120 -130 -146Q40 -120 190 -84L196 -60Q150 -20 -60 -24Q-140 -28 -150 -70Z', shade(tone, 0.2)) +
  fill('M40 -170Q70 -232 96 -236Q112 -190 104 -156Z', '#DFF4FF', { opacity: 0.7 }) +
  line('M-120 -92Q40 -84 172 -66', '#FFE9B0', 8) +
  disc(0, -30, 58, '#26222E') +
  disc(0, -30, 34, '#C8CCD8') +
  times(5, i => place(rect(-4, -32, 8, 32, '#7A8094'), { y: -30, turn: spin * 360 + i * 72 }));

export function motorride(scene: Scene): Shown {
  const { by, to, from, isNight } = scene;
  const told = scene.beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const tone = TONES.find(([word]) => word.test(told))?.[1] ?? '#D8403E';
  // A mount that the rider brings is taken as it is, so the colour from the text then reaches the
  // sidecar but not the bike. Without one, the motorcycle is copied and given that colour.
  const mount = by[0]?.mount ?? { ...thingFor('motorcycle')!.thing, colour: tone };
  const rider = { ...withShades(inRole(by[0], BIKER), told), mount };
  const hasSide = /\bside ?cars?\b/i.test(told);
  const [burns, fruits, drones] = [
    /\b(?:flames?|fire|burning|explo\w+)\b/i.test(told),
    /\b(?:market|oranges?|fruits?|stalls?|lemons?|apples?|melons?|vegetables?)\b/i.test(told),
    /\bdrones?\b/i.test(told),
  ];
  const law = LAW.test(told);
  const rival = scene.what?.thing;
  const overtakes = /\b(?:overtak\w+|pass(?:es|ing)?|faster than|outruns?|leaves? behind)\b/i.test(told);
  // More than two don't fit on one: the others have their own.
  const gang =
    to.length > 1 && !hasSide && /\b(?:gangs?|bikers|motor ?bikes|motor ?cycles|harleys)\b/i.test(told) ? to : [];
  const chased =
    law ||
    gang.length > 0 ||
    rival !== undefined ||
    /\b(?:chas\w+|pursu\w+|followed|escap\w+|flee\w*|race|races|racing)\b/i.test(told);
  const waves = /\bwav(?:es?|ing)\b/i.test(told) || overtakes;
  // There is room for one person behind the rider, and nobody sits there when a gang rides along
  // or there is a sidecar.
  const pals = gang.length || hasSide ? [] : to.filter(one => one.isPerson).slice(0, 1);
  // The sidecar prefers the first who isn't a person, and falls back to the first of all. With a
  // girl and a dog in the list, the dog gets it.
  const pet = to.find(one => !one.isPerson) ?? (hasSide ? to[0] : undefined);
  const x = mix(-40, isTall ? 96 : 150, from(0, 0.6)) + 14 * Math.sin(clock * 1.7);
  // The minus and the absolute value keep this between -7 and 0. As y grows downwards, the bike
  // only jumps up from the road and never sinks into it.
  const hop = -7 * Math.abs(Math.sin(clock * 9));
  const size = isTall ? 0.98 : 1.12;
  const greets = waves ? from(0.42, 0.5) : 0;
  const laughs = /\b(?:laugh\w*|scream\w*|happy|fun|lol)\b/i.test(told) || waves;
  const { hip } = saddleOf(mount);
  const cheers = from(0.4, 0.5);
  // Placed in the bike's own coordinates, 84 behind the hip of the saddle, because passenger and
  // driver later go into one group and share its hop, tilt and scale. One arm holds on while the
  // other goes up with the cheering.
  const behind = pals.map(one =>
    one.draw({
      x: hip[0] - 84,
      y: hip[1] - 6,
      scale: 0.92,
      isAloft: true,
      pose: {
        isAloft: true,
        legs: [
          [62, -8],
          [50, -22],
        ],
        face: 'laugh',
        gaze: 0.7,
        wind: 0.9,
        wave: clock * 1.8,
        arms: [
          [64, 84],
          [mix(-40, -140, cheers), mix(40, -168 + 12 * Math.sin(clock * 8), cheers)],
        ],
      },
    }),
  );
  // Who has fallen behind stays in the picture, and is cross.
  const others =
    chased && !drones
      ? [0, 1].map(i => {
          const car = law ? 'policecar' : 'motorcycle';
          // A rival named by the scene is there once, so the second place stays empty.
          if (rival && i) return '';
          // Overtaking carries a pursuer from ahead of the bike to behind it: in an upright
          // picture the first goes from 380 to -240, and the second keeps 330 further back.
          // Otherwise they hang behind and sway by 40. Once below zero, an overtaken face turns
          // from furious to shocked, unless it belongs to a gang, which grins throughout.
          const at = overtakes
            ? mix(isTall ? 380 : 600, isTall ? -240 : -420, from(0.08, 0.56)) - i * 330
            : (isTall ? -250 : -440) - i * 260 + 40 * Math.sin(clock * 1.3 + i);
          return place(
            mounted(
              {
                ...(gang[i] ? inRole(gang[i], BIKER) : extra(law ? 'a policeman' : 'a biker with a helmet')),
                mount: rival ?? thingFor(car)!.thing,
              },
              {},
              clock * 2,
              true,
              { face: gang.length ? 'grin' : overtakes && at < 0 ? 'shocked' : 'furious', gaze: 0.9 },
            ),
            { x: at, y: -96 - i * 12, scale: law || rival ? 0.62 : 0.8 },
          );
        })
      : [];
  const siren = law
    ? shine(
        overtakes ? mix(380, -240, from(0.08, 0.56)) : -250,
        -330,
        260,
        (clock * 5) % 1 < 0.5 ? '#FF3A4A' : '#4A8AFF',
        0.8,
      )
    : '';
  const fire = burns
    ? times(11, i => {
        const own = (clock * 0.9 + i / 11) % 1;
        // Each flame sits 46 further back and has 0.26 more base size than the one before, from
        // 0.9 at the bike to 3.5 at the end. The sine then scales that by 0.65 to 1.05, and the
        // offset of i / 11 makes the flicker run along the trail instead of beating everywhere at
        // once.
        return place(flame((clock * 0.8 + i * 0.27) % 1), {
          x: x - 190 - i * 46,
          y: 40 + (i % 2) * 16,
          scale: (0.9 + i * 0.26) * (0.85 + 0.2 * Math.sin(own * 6.28)),
        });
      })
    : '';
  const knock = fruits ? from(0.26, 0.9) : 0;
  // Arms are spread in only once the greeting has begun. Before that, false spreads to nothing,
  // and the pose says nothing about arms.
  const driver = mounted(rider, {}, clock * 2, true, {
    face: laughs ? 'laugh' : chased || drones ? 'stern' : 'grin',
    gaze: greets > 0.3 ? 0.2 : 0.8,
    wind: 1,
    wave: clock * 1.8,
    ...(greets > 0 && {
      arms: [
        [70, 80],
        [mix(-30, -150, greets), mix(40, -172 + 20 * Math.sin(clock * 9), greets)],
      ],
    }),
  });
  const tub = hasSide
    ? place(
        (pet
          ? pet.draw({
              x: -16,
              y: pet.isPerson ? 40 : -126,
              scale: pet.isPerson ? 0.7 : seenAs(pet, 230, 280),
              isAloft: true,
              pose: { face: 'laugh', gaze: 0.8, wind: 1, isAloft: true },
            })
          : '') + sidecar(tone, clock * 2),
        { x: x + 40, y: 96 + hop * 1.4, scale: 1.08, turn: 1.5 * Math.sin(clock * 7) },
      )
    : '';
  // The stall starts 520 ahead of the bike, moves to 120 behind it and then 500 further. The
  // second move begins where the first ends, at 0.3, so there is no jump. The tub is joined after
  // the driver and therefore covers part of the bike.
  return shown(
    { ...scene, others: [] },
    fire +
      others.join('') +
      (fruits ? stall(from(0.2, 0.6), x + mix(520, -120, from(0, 0.3)) - 500 * from(0.3, 0.9), -30, 1) : '') +
      (drones
        ? times(3, i =>
            drone(
              x - 300 + i * 210 + 30 * Math.sin(clock * 2 + i),
              -560 - 60 * (i % 2) + 20 * Math.sin(clock * 3 + i),
              1.3,
              clock,
            ),
          )
        : '') +
      rush(clock, x - 190, 10, 0.9, 420) +
      puffs(clock, x - 250, 34, 0.9, { colour: burns ? '#5A4A56' : '#E4DCE0', far: 260, size: 44, count: 7 }) +
      place(behind.join('') + driver, { x, y: 46 + hop, scale: size, turn: -2.4 * Math.abs(Math.sin(clock * 1.7)) }) +
      tub +
      (fruits
        ? fruit(clock, (clock * 0.5) % 1, x + 40, -40, 0.9) +
          (knock > 0.3 ? fruit(clock + 1, (clock * 0.5 + 0.5) % 1, x - 180, -60, 0.8) : '')
        : ''),
    { left: isTall ? -390 : -640, right: isTall ? 390 : 640, top: -600, low: 130 },
    {
      passed: clock * 1150,
      glow:
        siren +
        (burns ? shine(x - 420, -160, 620, '#FF9A3A', 0.7) : '') +
        (isNight ? shine(x + 260, -190, 360, '#FFF4C8', 0.7) : ''),
    },
  );
}
