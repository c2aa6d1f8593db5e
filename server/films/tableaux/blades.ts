/*
 * Draws three fights as strings: a duel on a roof or on water, a leap that breaks the ground, and
 * a stand against a horde. The told text picks roles, weapons, weather and foes, and lists of
 * timed poses are handed to the actor code, which returns the figure for the given time. Moments
 * of impact are worked out first as strengths between 0 and 1, and the same strengths then drive
 * sparks, lightning, shaking and flashes, so the times of the hits and of the poses must agree.
 * The duel passes on to a second drawing when there are several foes. Layers are joined back to
 * front.
 */
import { place } from '../../../assets/src/lib/svg';
import { actor, type Beat, katana, performed, type Role, stride, sword, under } from './actor';
import { roleIn } from './casting';
import type { Player, Stage, Tableau } from './kit';
import {
  dark,
  disc,
  done,
  edges,
  fading,
  fill,
  line,
  many,
  mix,
  rect,
  seen,
  shine,
  sky,
  starlight,
  stormclouds,
  sway,
  times,
} from './kit';
import { falling, flakes } from './rain';
import { ANYBODY, KIN, WORN } from './words';

/** Whoever fights on a roof, alone against many, or comes down from one. */

const FIGHTER =
  /\b(?:ninjas?|samurai|shinobi|kunoichi|assassins?|swords?(?:men|man|women|woman)?|katanas?|warriors?|heroe?s?|ronin)\b/;

/** Who is named on either side of "vs" and "fights". */
function rivals(told: string): readonly [Role, Role, number] {
  // Splits the text at the fighting words: "a ninja fights a samurai" gives "a ninja " and " a
  // samurai". The groups must stay non-capturing, since split would otherwise put the captured
  // words among the parts.
  const [first = '', ...rest] = told.split(
    /\b(?:vs\.?|versus|against|fight(?:s|ing)?|battl(?:e|es|ing)|duel(?:s|ing)?)\b/,
  );
  // Takes the first later part that names a person, so a part such as " on a roof" is passed over.
  // With no such part it is empty, and the rivals then count as alike.
  const other =
    rest.find(part => FIGHTER.test(part) || /\b(?:girl|boy|man|woman|knight|rival|brother|sister)\b/.test(part)) ?? '';
  const areAlike = /\b(?:two|both|2)\b/.test(first) || !other;
  // A number counts just when a plural foe follows, with at most one word between, as in "five
  // masked bandits". Only the text after the first fighting word is searched, so the "two" of "two
  // ninjas fighting" doesn't make a crowd.
  const many =
    /\b(?:2|two|3|three|4|four|5|five|several|many|dozens?|some|group|bunch|10|ten|army)\b(?= (?:of )?(?:\w+ )?(?:ninjas|assassins|warriors|enemies|men|guys|guards|soldiers|bandits|opponents))/.exec(
      rest.join(' '),
    );
  // For "two ninjas fighting on a roof" both are described before the verb, so the second role is
  // read from the same words as the first.
  const foes = areAlike ? first : other;
  const one = roleIn(first, { scarf: '#E04A3E', hairdo: 'spiky', legs: '#2E2E4A' });
  const two = roleIn(foes, { coat: '#3A4A7A', scarf: '#4A8AE0', legs: '#26263E' });
  // Rivals read from the same words would look the same, so the second gets other colours.
  // Whatever number was told, several foes become 3, and the caller tests just whether it is above
  // 1.
  return [
    one,
    areAlike || many
      ? { ...two, coat: '#56304A', legs: '#3A2236', hatTone: '#2A1626', scarf: many ? undefined : '#F0F0F8' }
      : two,
    many ? 3 : 1,
  ];
}

/** A bolt that stands for a moment. */
const bolt = (x: number, strength: number) =>
  strength <= 0.02
    ? ''
    : line(`M${x} -460l-46 130l52 -8l-70 150l58 -10l-84 170`, '#FFFFFF', 11, { opacity: strength }) +
      line(`M${x + 6} -330l80 90l-14 60`, '#DCE8FF', 6, { opacity: strength }) +
      shine(x, -250, 620, '#C8D8FF', 0.6 * strength);

/** Where two blades meet. */
export const clash = (x: number, y: number, strength: number, seed = 3) =>
  strength <= 0.02
    ? ''
    : shine(x, y, 300, '#FFE8A0', strength) +
      many(26, seed, ({ between }) => {
        // The distance grows as the strength fades, so the sparks fly outwards: one with a range
        // of 200 is 50 away at full strength and 150 away at half.
        const [a, far] = [between(0, 6.28), between(30, 250) * (1.25 - strength)];
        // The stroke goes on along the same angle that placed its start, so each spark points away
        // from the meeting point.
        return line(
          `M${x + far * Math.cos(a)} ${y + far * Math.sin(a)}l${34 * Math.cos(a)} ${34 * Math.sin(a)}`,
          between(0, 1) < 0.5 ? '#FFF4C0' : '#FFB43A',
          7,
          { opacity: strength },
        );
      }) +
      place(fill('M0 -90L14 -14L90 0L14 14L0 90L-14 14L-90 0L-14 -14Z', '#FFFFFF', { opacity: strength }), {
        x,
        y,
        turn: 20,
      });

/** The ridge of a roof over a town by night, or water that carries whoever is light enough. */
function arena(time: number, told: string, strikes: number) {
  // The duel has the same test of its own, to choose between rings and shadows under the feet.
  // Change both together, or the fighters won't suit what they stand on.
  const isWater = /\bon (?:the |a )?(?:water|lake|river|sea)\b/.test(told);
  const isWet = isWater || /\brain\w*|\bstorm|\bthunder/.test(told);
  // A storm takes the moon away and puts clouds in its place. The stars depend on the sunset
  // instead, so they are drawn in a storm by night as well.
  const hasMoon = !/\blightning|\bthunder|\bstorm/.test(told);
  const isSunset = /\bsunset|\bevening|\bdusk/.test(told);
  const back =
    sky(isSunset ? ['#4A2E63', '#C8546A', '#FFA85A'] : ['#0C1030', '#262A5E', '#565088'], -450, 260) +
    (isSunset ? '' : starlight(90, 60, { time })) +
    (hasMoon
      ? shine(0, -90, 640, isSunset ? '#FFE0A0' : '#DCE0FF', 0.6) +
        disc(0, -90, 262, isSunset ? '#FFE2A0' : '#F6F0DC') +
        disc(-80, -150, 40, '#E4DCC8') +
        disc(90, -30, 56, '#E4DCC8') +
        disc(30, -200, 24, '#E4DCC8')
      : stormclouds(time)) +
    bolt(-420, strikes) +
    bolt(450, strikes * 0.8);
  // Water returns early with mountains and ripples, and so has no town, tiles or snow. The
  // remainders scatter the peaks without chance: mountain 1 rises to -161 and mountain 2 to -122.
  if (isWater)
    return (
      back +
      times(9, i =>
        fill(`M${-1200 + i * 290} 130L${-1040 + i * 290} ${-90 - ((i * 71) % 110)}L${-860 + i * 290} 130Z`, '#1A1E46'),
      ) +
      rect(-1300, 120, 2600, 1200, '#24386E') +
      times(26, i => {
        // Nine rows from 140 down to 460. The nearer a row is, the longer its strokes, from 60 up
        // to 188, which makes the water look flat and deep.
        const y = 140 + (i % 9) * 40;
        return line(
          `M${-900 + ((i * 223) % 1800) + 30 * sway(time, 2, i / 7)} ${y}h${60 + (i % 9) * 16}`,
          '#8AA8E0',
          6,
          { opacity: 0.45 },
        );
      }) +
      (isWet ? falling(190, 4, time) : '')
    );
  const snow = /\bsnow/.test(told) ? flakes(time, 120) : '';
  const tile = '#3E4A80';
  // The town comes first, then the slope that hides its feet, then the ridge, then the weather.
  // The ridge spans 336 to 372, and the fighters stand at 350, so their feet rest on it.
  return (
    back +
    times(14, i => {
      // The remainder gives uneven heights that are the same in each frame: house 3 has 159 % 110
      // = 49, so it is 139 high and its wall starts at y 91.
      const [x, high] = [-1000 + i * 156, 90 + ((i * 53) % 110)];
      return (
        rect(x, 230 - high, 130, 500, '#1C1E42') +
        fill(`M${x - 26} ${236 - high}L${x + 65} ${176 - high}L${x + 156} ${236 - high}Z`, '#15163A') +
        rect(x + 24, 262 - high, 24, 30, '#FFC46A', 2) +
        rect(x + 76, 262 - high, 24, 30, i % 3 ? '#FFC46A' : '#2A2C58', 2)
      );
    }) +
    // Tiles that come towards us from the ridge.
    fill('M-1300 350H1300V1300H-1300Z', tile) +
    times(37, i => line(`M${-900 + i * 50} 360L${-1980 + i * 110} 900`, '#2C3668', 8)) +
    times(5, i => line(`M-1300 ${400 + i * i * 9 + i * 20}H1300`, '#2C3668', 5 + i)) +
    rect(-1300, 336, 2600, 36, '#5E6CAA', 14) +
    rect(-1300, 334, 2600, 10, '#8C9AD8', 5) +
    snow +
    (isWet ? falling(190, 4, time) : '')
  );
}

/**
 * The resting pose between blows. These four poses are spread into beats, and whatever is written
 * after the spread replaces that part, so an own value for "held" must come later than the pose.
 */
const GUARD = {
  arms: [
    [58, 118],
    [70, 126],
  ],
  legs: [
    [34, 8],
    [-30, -44],
  ],
  held: [0, 18],
} as const;
/**
 * The pose for the moment of a blow. It is used in the beats at the times of the hits, where the
 * sparks appear.
 */
const STRIKE = {
  arms: [
    [40, 80],
    [98, 116],
  ],
  legs: [
    [52, 6],
    [-40, -52],
  ],
  held: [0, 42],
} as const;
const RAISED = {
  arms: [
    [60, 130],
    [208, 178],
  ],
  legs: [
    [30, 0],
    [-34, -50],
  ],
  held: [0, -40],
} as const;
/**
 * Knees drawn up, for whoever is in the air: the leaping rival, and the foes that are thrown off
 * the roof.
 */
const TUCKED = {
  arms: [
    [60, 110],
    [80, 120],
  ],
  legs: [
    [96, -20],
    [80, -40],
  ],
  held: [0, 60],
} as const;

/** Their blades meet, one leaps over the other, and they meet again. */
function roofduel(time: number, stage: Stage) {
  const { told } = stage;
  const [one, two, count] = rivals(told);
  // Several foes need other timing and other beats, so the rest of this function deals with
  // exactly one rival.
  if (count > 1) return against(time, stage, one, two);
  // These times are repeated in the beats of the left fighter. If one is moved here, the beat with
  // the same time must move too, or the sparks come before or after the blades meet.
  const hits = [0.17, 0.5, 0.78];
  // Zero before its blow, one at the blow, and back to zero 0.1 later. The blows lie further apart
  // than that, so at most one strength is above zero and the maximum picks the current one.
  const near = hits.map(at => (time >= at ? 1 - done(time, at, at + 0.1) : 0));
  const hit = Math.max(...near);
  // Lightning goes with the first and the last blow, not with the middle one, and stays away
  // altogether unless the text tells of a storm.
  const storm = /\blightning|\bthunder|\bstorm/.test(told) ? Math.max(near[0]!, near[2]!) : 0;
  const [ground, wide, scale] = [350, 190, 1.24];
  // The left fighter, whose beats also serve as the pattern for the right one. In a loop the last
  // beat goes back to x -430 and the guard, where the first one starts, so the repeat doesn't make
  // them jump from place to place.
  const left: Beat[] = [
    { at: 0, x: -430, y: ground, ...GUARD, lean: 12, face: 'angry', gaze: 0.7 },
    { at: 0.17, x: -wide, y: ground, ...STRIKE, lean: 14, face: 'shout', gaze: 0.8 },
    { at: 0.28, x: -wide - 26, y: ground, ...STRIKE, lean: 4, face: 'angry', gaze: 0.8 },
    { at: 0.36, x: -wide - 10, y: ground, ...RAISED, lean: -8, face: 'shout', gaze: 0.8 },
    { at: 0.5, x: -wide, y: ground, ...STRIKE, lean: 16, face: 'shout', gaze: 0.8 },
    { at: 0.64, x: -300, y: ground, ...GUARD, lean: 2, face: 'angry', gaze: 0.8 },
    { at: 0.78, x: -wide + 4, y: ground, ...STRIKE, lean: 14, face: 'shout', gaze: 0.8 },
    {
      at: 1,
      x: stage.isLoop ? -430 : -wide + 10,
      y: ground,
      ...(stage.isLoop ? GUARD : STRIKE),
      lean: 15,
      face: 'angry',
      gaze: 0.8,
    },
  ];
  // The other one comes over them, and lands where they came from.
  const right: Beat[] = left.map(beat => ({ ...beat, x: -beat.x! }));
  // Turns the mirrored beat at 0.36 into a leap: up by 210 to y 140, then down again at x 190 for
  // the blow at 0.5. It is found by its position, so a beat added earlier in the list would shift
  // it.
  right[3] = { ...right[3]!, x: 190, y: ground - 210, ...TUCKED, spin: -150 };
  right[4] = { ...right[4]!, spin: -360 };
  // A full turn looks like none, but the number has to stay at -360 to the end, or the fighter
  // would turn back on the way to the next beat. The slice shares its beats with the list, so this
  // changes the list itself; the left fighter has separate copies.
  for (const beat of right.slice(5)) beat.spin = -360;
  const items = [undefined, katana()] as const;
  const isWater = /\bon (?:the |a )?(?:water|lake|river|sea)\b/.test(told);
  const wave = time * 5;
  const a = performed(one, left, time, { items, wind: 0.8, wave, scale });
  const b = performed(two, right, time, { items, wind: 0.25, wave, scale, flip: true });
  // The two figures are used here just to count to two, and the index picks the side. A ring has
  // faded to nothing when it is widest, so its restart can't be seen.
  const rings = isWater
    ? [a, b]
        .map((_, i) =>
          times(3, k => {
            // Three rings follow one another a third apart: at time 0 their radii are 60, about
            // 117 and about 173.
            const own = (time * 3 + k / 3) % 1;
            return disc((i ? 1 : -1) * 190, ground + 10, 60 + 170 * own, 'none', 9 + 24 * own, {
              stroke: '#DCE8FF',
              strokeWidth: 5,
              opacity: 0.7 * (1 - own),
            });
          }),
        )
        .join('')
    : '';
  // The right fighter is drawn first, so the left one is in front where they overlap. The index of
  // the blow changes the seed, which gives the three clashes different sparks.
  const scene =
    arena(time, told, storm) +
    (isWater ? rings : under(-wide - 40, ground + 4, 110) + under(wide + 40, ground + 4, 110)) +
    b.drawing +
    a.drawing +
    clash(0, ground - 450, hit, 3 + near.indexOf(hit));
  const shake = hit > 0.4 ? 7 * sway(time, 43) * hit : 0;
  // Flash and edges lie outside the shaken group and stay still. The flash needs a strength above
  // 0.8 and is faint even at its peak, 0.28 * 0.4 = 0.112. In a loop the zoom is constant, so that
  // the end fits the start.
  return (
    place(
      seen(scene, stage.isLoop ? 1.08 : mix(1.04, 1.24, done(time, 0.5, 1)), 0, mix(0, -20, stage.isLoop ? 0 : time)),
      {
        x: shake,
        y: shake * 0.6,
      },
    ) +
    dark(hit > 0.8 ? 0.28 * (hit - 0.6) : 0, '#FFFFFF') +
    edges(0.5)
  );
}

/** One after the other, and none of them comes back. */
function against(time: number, stage: Stage, one: Role, foe: Role) {
  const { told } = stage;
  const ground = 350;
  // One time for each of the three foes, in the order in which they attack. Sides, spots and the
  // hero's beats follow the same order.
  const hits = [0.2, 0.44, 0.68];
  const near = hits.map(at => (time >= at ? 1 - done(time, at, at + 0.1) : 0));
  const hit = Math.max(...near);
  // The second foe comes from the left and is hit at 0.44, so the hero faces left from 0.32 to
  // 0.56 and then turns back for the third.
  const turnedLeft = time > 0.32 && time < 0.56;
  // No beat has an x, because the hero holds the middle and the foes come to them. At 0.68 the
  // raised pose gets its own blade angle, since the third foe comes from above. The last two beats
  // differ in the face alone, so the body rests from 0.86 on.
  const beats: Beat[] = [
    { at: 0, y: ground, ...GUARD, face: 'calm', gaze: 0.5 },
    { at: 0.12, y: ground, ...RAISED, face: 'angry', gaze: 0.8 },
    { at: 0.2, y: ground, ...STRIKE, lean: 14, face: 'shout', gaze: 0.8 },
    { at: 0.34, y: ground, ...RAISED, face: 'angry', gaze: 0.8 },
    { at: 0.44, y: ground, ...STRIKE, lean: 14, face: 'shout', gaze: 0.8 },
    { at: 0.6, y: ground, ...GUARD, lean: -6, face: 'angry', gaze: 0.4 },
    { at: 0.68, y: ground, ...RAISED, held: [0, 30], lean: 6, face: 'shout', gaze: 0.4 },
    {
      at: 0.86,
      y: ground,
      arms: [
        [30, 50],
        [-40, -30],
      ],
      legs: [
        [22, 4],
        [-24, -12],
      ],
      held: [0, 250],
      face: 'calm',
      gaze: 0.3,
    },
    {
      at: 1,
      y: ground,
      arms: [
        [30, 50],
        [-40, -30],
      ],
      legs: [
        [22, 4],
        [-24, -12],
      ],
      held: [0, 250],
      face: 'smirk',
      gaze: 0.3,
    },
  ];
  const items = [undefined, katana()] as const;
  const comes = (i: number) => {
    const [side, at] = [[1, -1, 1][i]!, hits[i]!];
    const isAbove = i === 2;
    const from = side * 470;
    // The times hang on the foe's own hit: for the first, at 0.2, they are 0, 0.04, 0.13, 0.2, 0.4
    // and 1.2. To keep them in order a hit must lie above 0.16 and below 1. The last beat comes
    // after the end of the film, so a foe is still falling when it ends.
    const track: Beat[] = [
      { at: 0, x: from + side * i * 60, y: ground, ...GUARD, face: 'angry', gaze: 0.8 },
      { at: at - 0.16, x: from, y: ground, ...GUARD, face: 'angry', gaze: 0.8 },
      { at: at - 0.07, x: side * 300, y: ground - (isAbove ? 260 : 40), ...RAISED, lean: 10, face: 'shout', gaze: 0.8 },
      { at, x: side * 230, y: ground - (isAbove ? 150 : 0), ...STRIKE, lean: 14, face: 'shout', gaze: 0.8 },
      { at: at + 0.2, x: side * 900, y: ground - 300, ...TUCKED, spin: side * 400, face: 'fear' },
      { at: 1.2, x: side * 1300, y: ground + 700, ...TUCKED, spin: side * 800, face: 'fear' },
    ];
    return performed(foe, track, time, { items, wind: 0.3, wave: time * 5 + i, scale: 1.14, flip: side > 0 }).drawing;
  };
  const hero = performed(one, beats, time, {
    items,
    wind: turnedLeft ? 0.2 : 0.9,
    wave: time * 5,
    flip: turnedLeft,
    scale: 1.26,
  });
  // The sparks go to the side of the foe being hit. The strength was taken from this very list, so
  // its index is found; with no blow it may point anywhere, as nothing is drawn then.
  const spot = [200, -200, 180][near.indexOf(hit)] ?? 0;
  // Besides the blows, a storm gets one more bolt at 0.88, just after the hero has come to rest,
  // and it is gone by 0.98.
  const scene =
    arena(
      time,
      told,
      /\blightning|\bthunder|\bstorm/.test(told) ? Math.max(hit, time > 0.88 ? 1 - done(time, 0.88, 0.98) : 0) : 0,
    ) +
    under(0, ground + 4, 130) +
    times(3, comes) +
    hero.drawing +
    clash(spot, ground - 410, hit, 5);
  const shake = hit > 0.4 ? 7 * sway(time, 43) * hit : 0;
  return (
    place(seen(scene, mix(1, 1.22, done(time, 0.74, 1)), 0, mix(0, 10, stage.isLoop ? 0 : time)), {
      x: shake,
      y: shake * 0.6,
    }) + edges(0.5)
  );
}

/**
 * The first pattern that fits wins, whatever the order in the text: "sword and hammer" gives the
 * hammer. The shafts run mostly upwards from the origin, as from -250 to 40 for the hammer, so the
 * heavy end is far from it.
 */
const WEAPONS: readonly (readonly [RegExp, string])[] = [
  [
    /\bhammer|\bmace/,
    rect(-9, -250, 18, 290, '#7A4A34', 6) +
      rect(-104, -330, 208, 116, '#8E9AB4', 14) +
      rect(-104, -330, 208, 34, '#C0CADC', 14) +
      rect(-118, -338, 40, 132, '#5E6A86', 10) +
      rect(78, -338, 40, 132, '#5E6A86', 10) +
      disc(0, -270, 22, '#F4C64A'),
  ],
  [
    /\baxe/,
    rect(-8, -250, 16, 290, '#7A4A34', 6) +
      fill(
        'M0 -290Q70 -320 120 -290Q150 -220 110 -150Q60 -180 0 -170ZM0 -290Q-70 -320 -120 -290Q-150 -220 -110 -150Q-60 -180 0 -170Z',
        '#C4CEDC',
      ),
  ],
  [/\bsword|\bblade|\bkatana/, place(sword('#EAF1F8', 210), { scale: 1.25 })],
  [/\bstaff|\bstick/, rect(-8, -220, 16, 330, '#9A6A44', 6) + disc(0, -226, 26, '#6AD8FF')],
];

/** From the roof, all of the way down, and into the ground. */
function smashes(time: number, stage: Stage) {
  const { told } = stage;
  const role = roleIn(told, {
    isHer: /\b(?:she|her|girl)\b/.test(told),
    coat: '#4A4E9A',
    scarf: '#E0463E',
    hairdo: 'spiky',
    legs: '#2A2A44',
  });
  const weapon = WEAPONS.find(([word]) => word.test(told))?.[1];
  // In a loop the action runs a tenth faster and is over at about 0.91. The final pose then holds
  // for the rest.
  const t = stage.isLoop ? Math.min(1, time * 1.1) : time;
  const [hit, ground] = [0.5, 350];
  // Progress of the destruction: 0 until the landing at 0.5, 0.5 at t 0.71 and 1 from 0.92 on.
  // Cracks, rocks, dust, ring and shaking all follow it, so they begin together.
  const struck = t >= hit ? Math.min(1, (t - hit) / 0.42) : 0;
  const top = -20;
  // Without a weapon the blow is made with an arm instead, so the pose differs. The same choice
  // moves the centre of the damage from x 250 to 110, nearer to the body.
  const heavy: Beat['arms'] = weapon
    ? [
        [60, 62],
        [66, 50],
      ]
    : [
        [-60, -100],
        [30, 8],
      ];
  const kneels: Beat['legs'] = [
    [84, -14],
    [-20, -96],
  ];
  // Used on the roof at the start and on the ground at the end. It has no time of its own, and for
  // the start x and y must come after the spread, or the hero would begin on the ground.
  const proud: Omit<Beat, 'at'> = {
    x: 40,
    y: ground,
    arms: [
      [34, 70],
      [-40, weapon ? -6 : 0],
    ],
    held: [0, weapon ? -62 : 0],
    lean: -3,
    face: 'smirk',
    gaze: 0.4,
    legs: [
      [18, 2],
      [-18, -8],
    ],
  };
  const over: Beat['arms'] = [
    [196, 170],
    [208, 176],
  ];
  // Crouch, leap, fall, blow, rise. The same kneeling pose at 0.5 and 0.78 keeps the hero down for
  // a while. The beat at 1.2 repeats the one at 0.94, so that the last pose holds to the end.
  const beats: Beat[] = [
    { ...proud, at: 0, x: -300, y: top },
    {
      at: 0.16,
      x: -290,
      y: top,
      arms: proud.arms,
      held: [0, -10],
      lean: 16,
      face: 'angry',
      gaze: 0.6,
      legs: [
        [70, -50],
        [30, -60],
      ],
    },
    {
      at: 0.32,
      x: -150,
      y: top - 20,
      arms: over,
      held: [0, -84],
      lean: -12,
      face: 'shout',
      gaze: 0.6,
      legs: [
        [70, -50],
        [-20, -90],
      ],
    },
    {
      at: 0.44,
      x: -10,
      y: 130,
      arms: over,
      held: [0, -64],
      lean: -2,
      face: 'shout',
      gaze: 0.6,
      legs: [
        [80, -40],
        [10, -70],
      ],
    },
    { at: hit, x: 40, y: ground, arms: heavy, held: [0, 116], lean: 34, face: 'shout', gaze: 0.8, legs: kneels },
    { at: 0.78, x: 40, y: ground, arms: heavy, held: [0, 116], lean: 32, face: 'angry', gaze: 0.8, legs: kneels },
    { ...proud, at: 0.94 },
    { ...proud, at: 1.2 },
  ];
  // The wave takes the plain time and not the quickened one, so it goes on while the body rests at
  // the end of a loop.
  const hero = performed(role, beats, t, {
    items: [undefined, weapon],
    wind: t < hit ? 0.3 : 0.6,
    wave: time * 5,
    scale: 0.98,
  });
  const cracks = many(15, 21, ({ between }, i) => {
    const turn = (i / 15) * 6.283;
    const spots = Array.from({ length: 6 }, (_, j) => {
      // The first point has radius 0 and no bend, so the cracks all start from one centre. The
      // others lie 164 apart when fully grown, and bend a little to either side.
      const [r, a] = [(j / 5) * 820 * done(struck, 0, 0.5), turn + (j ? between(-0.18, 0.18) : 0)];
      // Squeezes the circle so that the cracks lie flat on the ground, more so towards the back: a
      // full length of 820 becomes about 213 straight towards us but 82 straight away.
      return `${(Math.cos(a) * r).toFixed(1)} ${(Math.sin(a) * r * (Math.sin(a) < 0 ? 0.1 : 0.26)).toFixed(1)}`;
    });
    return (
      line(`M${spots.join('L')}`, '#171328', 17) + line(`M${spots.join('L')}`, '#FFD27A', 5, { opacity: 1 - struck })
    );
  });
  const isNight = !/\b(?:day|sunny|sunset)\b/.test(told);
  const houses = times(9, i => {
    const [x, high] = [-960 + i * 214, 330 + ((i * 97) % 190)];
    return (
      rect(x, 210 - high, 190, 900, i % 2 ? '#3A3260' : '#463A6C') +
      times(8, k =>
        rect(
          x + 24 + (k % 2) * 86,
          240 - high + Math.floor(k / 2) * 88,
          54,
          50,
          (k + i) % 3 ? '#2A2450' : '#FFC878',
          3,
        ),
      )
    );
  });
  // The rocks fly in an arc that reaches its height halfway. One with a height of 400 is 300 up
  // after a quarter of its flight. The quicker ones land sooner, and a rock that has landed is no
  // longer drawn.
  const rocks = many(26, 6, ({ between }, i) => {
    const [way, up] = [between(-1, 1), between(200, 640)];
    const own = Math.min(1, struck * between(1, 1.5));
    return struck > 0 && own < 1
      ? place(fill('M-22 -14L8 -24L26 4L6 22L-20 14Z', i % 2 ? '#5E5478' : '#7A6E94'), {
          x: 170 + way * (130 + 800 * own),
          y: ground - up * 4 * own * (1 - own),
          turn: way * 500 * own,
          scale: between(0.6, 1.9),
        })
      : '';
  });
  // The roof is drawn over houses and cracks and ends at about x -200, so the hero, at -300 to
  // start with, is past its edge by -150. Before the landing there is a shadow on the ground
  // below, and from then on the light, the ring and the dust.
  const scene =
    sky(isNight ? ['#12123A', '#3E2E6A', '#B05A78'] : ['#5AA8DC', '#C8E4EC', '#FCF0D0'], -450, 240) +
    disc(330, -270, 84, '#FFF2D0') +
    houses +
    rect(-1300, 290, 2600, 1200, '#5A5072') +
    rect(-1300, 282, 2600, 18, '#7A6E94') +
    (struck > 0 ? place(cracks, { x: weapon ? 250 : 110, y: ground + 10 }) : '') +
    // The roof that they jump from.
    rect(-1400, top, 1200, 1600, '#2C2550') +
    rect(-1400, top - 4, 1220, 26, '#6A5E94', 4) +
    times(4, i => rect(-620 + i * 110, 60, 62, 80, i % 2 ? '#FFC878' : '#3E3668', 3)) +
    times(4, i => rect(-620 + i * 110, 190, 62, 80, i % 2 ? '#3E3668' : '#FFC878', 3)) +
    (struck > 0
      ? shine(weapon ? 250 : 110, ground, 620, '#FFD890', 1 - struck) +
        disc(weapon ? 250 : 110, ground + 8, 900 * struck, 'none', 190 * struck, {
          stroke: '#FFFFFF',
          strokeWidth: 12,
          opacity: 1 - struck,
        })
      : under(mix(-100, 50, t / hit), ground + 6, 60 + 60 * t, 0.3 * done(t, 0.2, hit))) +
    hero.drawing +
    rocks +
    (struck > 0 && struck < 1
      ? many(18, 9, ({ between }) =>
          disc(
            (weapon ? 250 : 110) + between(-1, 1) * 700 * struck,
            ground + 20 - between(0, 130) * struck,
            between(40, 110) * (0.3 + struck),
            '#C8BCD4',
            undefined,
            { opacity: 0.55 * (1 - struck) },
          ),
        )
      : '');
  // Strongest right after the landing and gone once the destruction is half done.
  const shake = struck > 0 && struck < 0.5 ? 17 * sway(time, 31) * (0.5 - struck) * 2 : 0;
  // A stage narrower than 640 gets less of the zoom: at 320 this is 0.5, and a zoom of 1.14
  // becomes 1.07, which keeps more of the picture in sight.
  const fit = Math.min(1, stage.wide / 640);
  return (
    place(seen(scene, mix(1, mix(1, 1.14, done(t, 0.6, 1)), fit), 0, mix(-20, 20, done(t, 0.2, 0.6))), {
      x: shake,
      y: shake,
    }) +
    dark(t >= hit ? 0.7 * (1 - done(t, hit, hit + 0.06)) : 0, '#FFFFFF') +
    edges(0.5)
  );
}

/**
 * The base for all of the foes. The colours come after the spread so that they replace those of
 * the plain man.
 */
const ZOMBIE: Role = {
  ...roleIn('man'),
  skin: '#8CB47A',
  hair: '#3A4438',
  coat: '#5E5A6A',
  legs: '#3E3A4C',
  shoes: '#2A2634',
  eyes: '#C8283A',
};
/**
 * The last pattern fits any character, so it has to stay last. The horde relies on it when it uses
 * the result without checking. An entry needs to name just what differs from the zombie.
 */
const FOES: readonly (readonly [RegExp, Partial<Role>])[] = [
  [/\bzombies?|\bundead/, ZOMBIE],
  [/\borcs?\b|\bgoblins?/, { ...ZOMBIE, skin: '#6EA04E', hasTusks: true, coat: '#5A3E30', hairdo: 'bun' }],
  [/\bskeletons?/, { ...ZOMBIE, skin: '#ECE8DC', hair: '#ECE8DC', coat: '#4A4456', eyes: '#FF4A3A' }],
  [/./, { ...ZOMBIE, skin: '#D8A080', coat: '#3A3450', hat: 'helmet', hatTone: '#6A7288' }],
];

/** A hundred of them, and two friends. */
function horde(time: number, stage: Stage) {
  const { told, player } = stage;
  // Takes words for the foes out before the hero is read, so that "a boy fights skeletons" doesn't
  // describe the boy by his enemies. The plural "knights" goes, but a single "knight" stays, as
  // that may be the hero.
  const hero = roleIn(told.replace(/\b(?:skeletons?|knights|orcs?|goblins?)\b/g, ''), {
    coat: '#3A7AD0',
    isArmoured: true,
    hairdo: 'short',
    shoes: '#3A4468',
  });
  const foe = { ...ZOMBIE, ...FOES.find(([word]) => word.test(told))![1] };
  // The players below use the same pattern. Keep the two alike, or the drawing would ask for a pet
  // that was never set up. Plurals don't match, so "dogs" brings no pet.
  const pet = /\b(wolf|dog|cat|tiger|lion|fox|bear)\b/.exec(told)?.[1];
  const ground = 372;
  const fit = Math.min(1, stage.wide / 640);
  const leap = done(time, 0.46, 0.62);
  // Starts at 0.6, just before the leap ends at 0.62, so the chief begins to tip as the pet
  // reaches it.
  const topples = done(time, 0.6, 0.78);
  // Four blows between time 0 and 1. In the first half of each the sword is raised, in the second
  // it strikes.
  const swing = (time * 4) % 1;
  const strikes = swing > 0.5;
  // One at the start of a strike and zero a fifth of a swing later: at 0.6 it is 0.5. The sparks
  // need more than 0.3, so they end at 0.64.
  const cut = swing > 0.5 && swing < 0.7 ? 1 - (swing - 0.5) * 5 : 0;
  const groan = (i: number): Beat['arms'] => [
    [82 + 8 * sway(time, 3, i * 0.3), 92],
    [74 + 9 * sway(time, 3, i * 0.37), 96],
  ];
  // The inner group turns the figure to the left, and the outer one places and tilts it. The index
  // shifts steps, arms and nod so that no two neighbours move alike, and it also picks the coat,
  // which replaces the one from the list of foes.
  const shuffles = (i: number, x: number, y: number, size: number, tilt = 0) =>
    place(
      place(
        actor(
          { ...foe, coat: ['#5E5A6A', '#6A4A50', '#4A5E62', '#5A5444'][i % 4]! },
          {
            arms: groan(i),
            legs: stride(time * 2 + i * 0.29, 15),
            lean: 9,
            nod: 12 * Math.sin(i * 2.1),
            gaze: 0.7,
            face: i % 3 ? 'shout' : 'angry',
          },
        ).drawing,
        { flip: true },
      ),
      { x, y, scale: size, turn: tilt },
    );
  // Those in front go down, one with each blow.
  const row = times(5, i => {
    // Foe 0 falls from 0.125, foe 1 from 0.375, exactly when a strike begins, so a change to the
    // four swings must be made here too. The fifth would fall at 1.125, so it is still standing at
    // the end.
    const falls = done(time, 0.125 + i * 0.25, 0.2 + i * 0.25);
    // Whoever has fallen is dropped from the picture. Until then they are thrown back by up to 380
    // while rising and coming down in an arc, and the later ones arrive later.
    return falls >= 1
      ? ''
      : shuffles(
          i,
          mix(760, 250 * fit, Math.min(1, time * 1.6 + 0.45 - i * 0.24)) + 380 * falls,
          ground - 190 * Math.sin(falls * 3.14),
          0.82,
          110 * falls,
        );
  });
  const guard: Beat = {
    at: 0,
    x: -170 * fit,
    y: ground,
    ...(strikes ? STRIKE : RAISED),
    face: strikes ? 'shout' : 'angry',
    gaze: 0.8,
    lean: strikes ? 14 : -6,
  };
  // Both beats are the same, so the fixed time of 0.5 simply gives that pose. The movement comes
  // from the guard above, which switches between raised and striking.
  const us = performed(hero, [guard, { ...guard, at: 1 }], 0.5, {
    items: [undefined, sword('#DCEEFF', 190)],
    wind: 0.5,
    wave: time * 5,
  });
  // Drawn at the origin first and moved afterwards, so that the fall turns figure and size as one.
  // On a narrow stage it moves in by most of the shrinking, but not by all: a fit of 0.5 gives
  // 0.6.
  const chief = place(shuffles(9, 0, 0, 1.5), {
    x: (470 - 60 * time) * mix(fit, 1, 0.2) + 90 * topples,
    y: ground - 40 + 30 * topples,
    turn: 80 * topples,
  });
  // The order sets the depth: crowd, ground, chief, the row in front, the hero, and then the pet,
  // which leaps across in front of them. Mist and rain cover them all.
  const scene =
    sky(['#0E1430', '#26345E', '#4E6A78'], -450, 220) +
    disc(-330, -270, 110, '#F4F2D8') +
    shine(-330, -270, 460, '#DCE8FF', 0.5) +
    times(9, i =>
      line(`M${-980 + i * 240} 240q${16 - (i % 3) * 14} -190 0 -430m0 170l70 -90m-70 30l-60 -70`, '#151C38', 22),
    ) +
    rect(-1300, 180, 2600, 1200, '#2A3A4A') +
    // The rest of the hundred.
    times(34, i => {
      // Three rows of up to twelve, larger the nearer they are: sizes 0.3, 0.37 and 0.44. Later
      // rows are drawn over earlier ones. The remainder spreads them out evenly enough without
      // chance, as with number 10, which stands at -220.
      const [x, y, size] = [-250 + ((i * 113) % 1100), 196 + Math.floor(i / 12) * 24, 0.3 + Math.floor(i / 12) * 0.07];
      return place(
        disc(0, -168, 42, '#42564E') +
          fill('M-46 0L-40 -120Q0 -140 40 -120L46 0Z', i % 2 ? '#36465A' : '#2E3C4E') +
          line(`M-30 -100L-110 ${-110 + 9 * sway(time, 3, i / 5)}`, '#42564E', 20) +
          disc(-16, -172, 6, '#FF6A4A') +
          disc(8, -172, 6, '#FF6A4A'),
        { x: x - 40 * time + 5 * sway(time, 4, i / 6), y, scale: size * 1.5 },
      );
    }) +
    rect(-1300, 330, 2600, 900, '#34444A') +
    disc(460, ground + 4, 170, '#0A0814', 20, { opacity: 0.35 }) +
    chief +
    under(-170, ground + 4, 110) +
    row +
    us.drawing +
    (pet
      ? player('pet', {
          x: mix(-480, 330, leap) * fit + 90 * topples,
          y: mix(ground + 20, ground - 330, leap) - 170 * Math.sin(leap * 3.14) + 300 * topples,
          high: 400,
          look: 'run',
          step: leap > 0 ? 0.15 + 0.2 * leap : time * 9,
          turn: mix(-26 * Math.min(1, leap * 5), 12, leap) + 16 * topples,
        })
      : '') +
    (cut > 0.3 ? clash(110, ground - 250, cut, 8) : '') +
    times(7, i => disc(-900 + i * 300 + 60 * sway(time, 1, i / 7), 430, 280, '#A8C8C8', 30, { opacity: 0.12 })) +
    (/\brain|\bstorm/.test(told) ? falling(170, 4, time) : '');
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.14, stage.isLoop ? 0 : time), 20 * time, 10) + edges(0.55);
}

/**
 * Words that all three pictures share, put at the front of their lists, so a word added here
 * counts for each of them.
 */
const FOLK = `${ANYBODY} ${WORN} ${KIN} vs versus naruto oc character hero heroine warrior fighter ninja samurai shinobi kunoichi assassin ronin rival enemy brother sister`;

export const blades = {
  roofduel: {
    tells: [
      /\b(?:roofs?|rooftops?|roof-?tops?|on (?:the |a )?(?:water|lake|river)|(?:full )?moon|lightning|bridge|temple|ninjas?|samurai|kunoichi|shinobi|ronin|sunset|snow)\b/,
      /\b(?:fight\w*|duel\w*|battl\w*|clash\w*|vs\.?|versus|against|draws? their|fac(?:e|es|ing) each other|swords? (?:touch|meet|cross|hit)\w*)\b/,
      /\b(?:ninjas?|samurai|shinobi|kunoichi|assassins?|swords?(?:men|man|women|woman)?|katanas?|warriors?|heroe?s?|heroine|ronin|oc|rivals?|fighters?|vs\.?|versus)\b/,
    ],
    unless:
      /\b(?:dragons?|army|armies|monsters?|wol\w+|robots?|train|horses?|zombies?|orcs?|demons?|skeletons?|kiss\w*|guns?|wizards?|cats?|dogs?|magic|foxes|fox|ship|pirates?|knights?|hammer|spoons?|baguettes?|danc\w*|giant|jutsu|hand ?signs?|grandm\w+|granny)\b/,
    shows: `${FOLK} fight duel battle clash sword katana blade saber touch meet cross hit big spark fly roof rooftop top water lake river temple bridge full moon behind lightning thunder storm rain epic jump leap over against three bandit bandits there masked cloak cape scarf night city town strike each swordfight sunset attack opponent guard snow draw face stand opposite lone many knife neck stop fast end`,
    draw: roofduel,
  },
  smashes: {
    tells: [
      /\b(?:smash\w*|slam\w*|pound\w*|punch\w*|hits?|crash\w*|lands?|landing|strikes?)\b/,
      /\b(?:ground|street|floor|earth|pavement|landing|hammer)\b/,
      /\b(?:jump\w*|leap\w*|drops?|falls?|down|lands?|landing|dives?|from|fists?|superhero\w*|hero)\b/,
      /\b(?:hammer|fists?|axe|roof|sky|building|superhero\w*|hero|heroine|oc|sword|staff)\b/,
    ],
    unless:
      /\b(?:robots?|dragon|cat|dog|car|ship|spaceship|ufo|meteor\w*|two|vs|horse|thor|plane|parachut\w*|army|monster|fights?|ice|book|cake|pan|judge|nail|balloon|bread)\b/,
    shows: `${FOLK} superhero jump leap drop fall dive down land landing smash slam pound punch hit crash strike ground street floor earth pavement crack break shake roof sky building above hammer fist axe sword staff big huge giant pose dust rock shockwave city night epic crater everything tremble`,
    draw: fading(smashes),
  },
  horde: {
    tells: [
      /\b(?:fight\w*|battl\w*|attack\w*|vs\.?|against|surround\w*|defend\w*|slash\w*)\b/,
      /\b(?:zombies|undead|orcs|goblins|skeletons)\b/,
      /\b(?:boy|girl|man|woman|knight|hero|heroine|he|she|i|me|warrior|oc|his|her|my|guy|kid|prince|princess)\b/,
    ],
    unless:
      /\b(?:dragons?|car|gun|guns|shotgun|helicopter|school|mall|house|wizard|mage|magic|robot|horse|ship|chainsaw|plants|two|three|castle|bus|train|city)\b/,
    shows: `${FOLK} zombie undead orc goblin skeleton fight battle attack surround defend slash hundred thousand army horde crowd wolf dog cat tiger lion fox bear pet friend jump leap big biggest bigest one night moon graveyard forest sword blade armour armor knight blue together side alone against him rain`,
    // Sets up one pet or none; with none, the drawing doesn't ask for it. A colour counts if it
    // stands before the animal with at most one word between, as in "white furry dog", and not
    // before a tiger or a lion. Without a colour a wolf is gray and any other animal brown.
    players: (told): Readonly<Record<string, Player>> => {
      const pet = /\b(wolf|dog|cat|tiger|lion|fox|bear)\b/.exec(told)?.[1];
      const tone = /\b(black|white|gr[ae]y|brown|orange)\b(?= (?:\w+ )?(?:wolf|dog|cat|fox|bear))/.exec(told)?.[1];
      return pet
        ? {
            pet: {
              told: `a ${tone ?? (pet === 'wolf' ? 'gray' : 'brown')} ${pet}`,
              size: 0.6,
              looks: { run: { gait: 'run', count: 8 } },
            },
          }
        : {};
    },
    draw: fading(horde),
  },
} satisfies Record<string, Tableau>;
