/*
 * Draws three night-leaning adventure scenes: a power lit in an open palm, a creature rising
 * behind somebody who has found something, and wolves running through a forest. Each drawing
 * function first reads told with patterns to settle colours, props and people, then turns time
 * into a few progress values, and last joins drawing strings from back to front. The functions
 * keep nothing between calls, so a frame depends on the time and stage it is given. The exported
 * table ties each function to its word patterns and, for the wolves, to the cast it asks for by
 * name.
 */
import { shade } from '../../../assets/src/lib/colour';
import { place } from '../../../assets/src/lib/svg';
import { type Beat, type Face, flame, headOf, maneOf, type Pose, performed, sword, taper, under } from './actor';
import { roleIn } from './casting';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { ANYBODY, KIN, WORN } from './words';

/** Light in a hand, eyes behind somebody's back, a sword on a shoulder, and wolves. */

const isShe = (told: string) =>
  /\b(?:she|her|girl|woman|queen|princess|witch|lady|heroine|sorceress|sister)\b/.test(told);

/**
 * The first match wins, so order is meaning: things stand before bare colours, and "purple flames"
 * stay orange fire. The last pattern takes any text with a character in it, which lets palmmagic
 * use the result unchecked. Keep the g flag off these patterns, since test would then remember its
 * position from one call to the next.
 */
const ELEMENTS: readonly (readonly [RegExp, string, 'fire' | 'water' | 'ice' | 'bolt' | 'light' | 'leaf'])[] = [
  [/\b(?:ice|frost|snow\w*)\b/, '#9AE0FF', 'ice'],
  [/\b(?:water)\b/, '#4AA8FF', 'water'],
  [/\b(?:lightning|thunder|electric\w*|sparks?)\b/, '#A8B8FF', 'bolt'],
  [/\b(?:flower|plant|leaf|leaves|nature|vine)\b/, '#7AE07A', 'leaf'],
  [/\b(?:fire\w*|flames?|burning)\b/, '#FF9A3A', 'fire'],
  [/\bpurple\b/, '#B86AFF', 'light'],
  [/\bgreen\b/, '#6AF0A0', 'light'],
  [/\bred\b/, '#FF5A5A', 'light'],
  [/./, '#7AD8FF', 'light'],
];

/** It has never done that before. */
function palmmagic(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop this goes 0 at time 0, 1 at 0.5 and back to 0 at 1, so the light grows and dies
  // again and the ends meet. Outside a loop the light stays once lit.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // Takes out clothes, hair and eyes together with the word before them, so that "a girl with red
  // hair" does not get a red light.
  const plain = told.replace(/\b\w+ (?:hair|dress|cloak|robe|coat|eyes|jacket|cape)\b/g, '');
  const [, tone, kind] = ELEMENTS.find(([word]) => word.test(plain))!;
  // Words like "fire" or "magic" before another word are dropped here, so "fire princess" is read
  // as "princess" when the person is worked out. The power itself was already taken from plain.
  const role = roleIn(told.replace(/\b(?:fire|flames?|magic) /g, ''), {
    isHer: isShe(told),
    coat: '#4A3E7A',
    cloak: '#2E2A54',
  });
  // The stages follow each other: the fingers open from 0.1 to 0.26, the light starts at 0.28, and
  // its growth waits until 0.6.
  const [opens, burns] = [done(t, 0.1, 0.26), done(t, 0.28, 0.46)];
  const grows = done(t, 0.6, 0.86);
  // Zero until the light starts, 0.7 when it burns, 1.2 when fully grown. Below 0.01 the thing is
  // left out of the scene.
  const size = burns * (0.7 + 0.5 * grows);
  // Narrow stages pull the figure and the hand towards the middle without shrinking them. A width
  // of 480 gives 0.75, so the hand stands at x 207.5 instead of 270. Above 640 nothing changes.
  const fit = Math.min(1, stage.wide / 640);
  // The sleeve, forearm, glow, sparks and the power itself are all placed from this point, so they
  // rise together by 20 as the light grows.
  const hand = { x: 250 * fit + 20, y: 150 - 20 * grows };
  // Every kind is drawn round a centre some 90 above the origin, so one placement at the hand fits
  // them all. The flames go -1, 1, 0 so that the tall middle one is on top. For the bolt, the test
  // on i hides every third branch and moves on 30 times per unit of time, which makes it crackle.
  // The six ice spikes turn by 60 degrees in that unit, which lands each on its neighbour's place.
  const thing =
    kind === 'fire'
      ? [-1, 1, 0].map(i => place(flame(time, i * 0.3), { x: i * 34, y: 10, scale: i ? 0.66 : 1.1 })).join('')
      : kind === 'ice'
        ? times(6, i =>
            place(
              fill('M-9 0L-5 -84L0 -100L5 -84L9 0Z', '#DDF4FF') + line('M0 -50L24 -72M0 -50L-24 -72', '#FFFFFF', 7),
              { y: -90, turn: i * 60 + time * 60 },
            ),
          )
        : kind === 'water'
          ? disc(0, -90, 76, tone, 76 + 7 * sway(time, 5)) +
            disc(0, -90, 58, '#8AD0FF', 54, { opacity: 0.8 }) +
            disc(-24, -114, 15, '#FFFFFF', 11) +
            times(4, i =>
              disc(96 * Math.cos(time * 18 + i * 1.57), -90 + 40 * Math.sin(time * 18 + i * 1.57), 11, tone),
            )
          : kind === 'bolt'
            ? disc(0, -90, 46, '#FFFFFF') +
              times(7, i =>
                (Math.floor(time * 30) + i) % 3
                  ? place(line('M0 0L16 -40L-8 -56L12 -110', '#DCE4FF', 8), { y: -90, turn: i * 51 })
                  : '',
              )
            : kind === 'leaf'
              ? line('M0 10Q-14 -50 0 -110', '#3E9A4E', 11) +
                fill('M0 -40Q-60 -50 -80 -100Q-20 -96 0 -40ZM0 -60Q60 -66 78 -112Q20 -112 0 -60Z', '#5EC86A') +
                times(6, i => place(fill('M0 0Q-24 -36 0 -62Q24 -36 0 0Z', '#FF9AC8'), { y: -116, turn: i * 60 })) +
                disc(0, -116, 14, '#FFE27A')
              : disc(0, -90, 66, tone) +
                disc(0, -90, 44, '#FFFFFF') +
                times(3, i =>
                  place(line('M-96 0A96 34 0 0 1 96 0', '#FFFFFF', 6, { opacity: 0.8 }), {
                    y: -90,
                    turn: time * 500 + i * 60,
                  }),
                );
  // Calm until the light has caught, frightened while it is new, glad once it has begun to grow.
  // In a loop the same faces come back in reverse as t falls.
  const face: Face = burns < 0.4 ? 'calm' : grows < 0.2 ? 'fear' : 'glad';
  const isNight = !/\b(?:day|sunny|morning)\b/.test(told);
  // The glow on the face comes after the head and before the arm, so it tints the one and not the
  // other. The hand follows the power, so the palm hides its foot and the light seems to rise out
  // of it. Both pieces of the arm meet at the same point, 60 left of the hand and 130 below it;
  // move one end and the elbow comes apart.
  const scene =
    sky(isNight ? ['#0E0E28', '#22204A', '#3E3464'] : ['#4A7AA8', '#A8C8C8', '#F0E4C8'], -450, 320) +
    times(10, i => rect(-980 + i * 210, -900, 56 + (i % 3) * 18, 1800, isNight ? '#17163A' : '#5E8478')) +
    starlight(50, 0, { time }) +
    shine(hand.x, hand.y - 90, 900 * (0.5 + 0.5 * size), tone, 0.75 * burns) +
    place(
      maneOf(role, { wind: 0.16 * burns, wave: time * 3 }) +
        fill('M-50 110Q-230 140 -260 300L-310 900H310L260 300Q230 140 50 110Z', role.cloak ?? role.coat) +
        fill('M-50 110L0 210L50 110L130 150L90 900H-90L-130 150Z', role.coat) +
        rect(-28, 64, 56, 74, shade(role.skin, 0.12), 14) +
        headOf(role, { face, gaze: 0.7 * fit, nod: 6 }),
      { x: -160 * fit, y: -30, scale: 1.34 },
    ) +
    // The side of the face that it lights.
    shine(-90 * fit, -20, 210, tone, 0.4 * burns) +
    fill(taper({ x: 40 * fit, y: 460 }, { x: hand.x - 60, y: hand.y + 130 }, 84, 60), role.coat) +
    fill(taper({ x: hand.x - 60, y: hand.y + 130 }, { x: hand.x - 14, y: hand.y + 44 }, 40, 38), role.skin) +
    (size > 0.01 ? place(thing, { x: hand.x, y: hand.y - 6, scale: size * 1.15 }) : '') +
    place(
      // A palm, and fingers that open like a flower.
      [-1, 1, -0.4, 0.4]
        .map((side, i) =>
          place(
            line(
              `M0 0Q${side * 26} -40 ${side * mix(8, 44, opens)} ${mix(-50, -84, opens)}`,
              i < 2 ? role.skin : shade(role.skin, 0.12),
              27,
            ),
            { x: side * 46, y: 4 },
          ),
        )
        .join('') +
        fill('M-78 -14Q-70 56 0 62Q70 56 78 -14Q0 26 -78 -14Z', role.skin) +
        fill('M-60 -2Q0 30 60 -2Q50 20 0 26Q-50 20 -60 -2Z', tone, { opacity: 0.6 * burns }),
      { ...hand, turn: -4 },
    ) +
    many(46, 5, ({ between, next }) => {
      // Each spark has its own starting point in the cycle and runs through it twice per unit of
      // time. A whole number of rounds brings it back to its start at time 1.
      const own = (next() + time * 2) % 1;
      // Opacity follows a half sine, so a spark is invisible at the moment it jumps from the top
      // back to the palm. Halfway it is brightest, 60 + 210 = 270 above the hand.
      return disc(
        hand.x + between(-200, 200) * (0.4 + own),
        hand.y - 60 - 420 * own,
        between(3, 9) * (1 - own * 0.5),
        tone,
        undefined,
        { opacity: burns * Math.sin(own * 3.14) },
      );
    });
  return seen(scene, mix(1, 1.12, t), 20 * fit, 10) + edges(0.55);
}

/**
 * The first entry, a glowing box with a handle, applies when no finding or treasure word starts
 * within the first 500 characters; the others are reached once there is one. "diamond sword" is
 * kept out of the gem entry so that it falls through to the sword at the end. Some entry matches
 * for any text, even an empty one, because the first takes whatever has no such word.
 */
const FINDS: readonly (readonly [RegExp, string])[] = [
  [
    /^(?!.{0,500}\b(?:find|found|discover|look|pick|take|open|admir|sword|treasure|gold|diamond)\w*\b)/,
    line('M-26 -96Q0 -150 26 -96', '#3A3048', 7) +
      rect(-34, -100, 68, 90, '#FFE08A', 10) +
      rect(-42, -14, 84, 17, '#5A4A3A', 5),
  ],
  [
    /\b(?:diamond|crystal|gem|jewel|emerald|ruby)s?\b(?! sword)/,
    fill('M0 -120L64 -70L0 30L-64 -70Z', '#7AE8FF') +
      fill('M0 -120L64 -70L0 30L10 -70Z', '#3AB0E0') +
      line('M-64 -70H64', '#FFFFFF', 5),
  ],
  [
    /\b(?:gold|coins?|treasure|chest)\b/,
    rect(-70, -60, 140, 70, '#8A5A36', 8) +
      fill('M-70 -60Q0 -130 70 -60Z', '#FFD24A') +
      times(7, i => disc(-54 + i * 18, -66 - (i % 2) * 12, 13, '#F8CE52', 9)),
  ],
  [/\b(?:egg)\b/, fill('M0 -130Q70 -60 60 -10Q40 30 0 30Q-40 30 -60 -10Q-70 -60 0 -130Z', '#B08AF0')],
  [
    /\b(?:book|scroll)\b/,
    fill('M-80 0V-90Q-40 -106 0 -86Q40 -106 80 -90V0Q40 -14 0 4Q-40 -14 -80 0Z', '#F8EED0') +
      line('M0 -86V4', '#A8643A', 7),
  ],
  [/./, place(sword('#8AF0FF', 190), { y: 20, turn: 180, scale: 0.9 })],
];

/** He has found what he was looking for, and so has something else. */
function behindhim(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop this hovers between 0.5 and 0.7 while sway keeps within 1. The find is made and the
  // eyes are open by then, and the creature moves about partly risen without the scene starting
  // over.
  const t = stage.isLoop ? 0.6 + 0.1 * sway(time) : time;
  // Cuts the text from the first creature word to the end of its line, so the finder is not
  // described by the monster's words. The test for a woman still gets the whole text, because
  // "behind her" often comes after the creature.
  const role = roleIn(told.replace(/\b(?:monster|dragon|ghost|creature|creeper|zombie)\b.*/, ''), {
    coat: '#2E9AA8',
    legs: '#3A4A9A',
    isHer: isShe(told),
  });
  const thing = FINDS.find(([word]) => word.test(told))![1];
  // The find, the eyes and the rise take turns: eyes open at 0.4 to 0.48, and the body starts to
  // come up at 0.5.
  const [finds, opens, looms] = [done(t, 0.08, 0.3), done(t, 0.4, 0.48), done(t, 0.5, 0.9)];
  const knows = /\b(?:turns?|notic\w+|reali[sz]\w+|looks? back|sees it|screams?)\b/.test(told);
  // Stays 0 unless the text says that somebody notices, and in loops. The last two beats test it
  // as yes or no, so any value above 0 already swaps in the frightened pose, while the mark beside
  // the head also uses it as its size.
  const turns = knows && !stage.isLoop ? done(t, 0.84, 0.9) : 0;
  const isGhost = /\bghost|\bspirit/.test(told);
  const isGreen = /\b(?:creeper|zombie|goblin|slime|green|troll|orc)\b/.test(told);
  // A ghost wins over a green creature when both are named. It also loses the horns and teeth and
  // is drawn a quarter see-through.
  const skin = isGhost ? '#DCE8F8' : isGreen ? '#4E9A4E' : '#2A1E40';
  const eye = isGhost ? '#3A4A70' : isGreen ? '#101A10' : '#FF4A3A';
  // The finder's feet. The later beats, the shadow and the mark beside the head share them, so the
  // figure can be moved here; the first beat has its own x.
  const [x, ground] = [60, 410];
  const arms: Pose['arms'] = [
    [60, 110],
    [54, 112],
  ];
  // The beats at 0.2 and 0.82 differ just in face and lean, which holds the crouch over the find.
  // The one at 1.2 repeats the one at 0.9 and lies past the end, so the last pose has something to
  // hold on to. Change the two together.
  const beats: Beat[] = [
    {
      at: 0,
      x: -10,
      y: ground,
      arms: [
        [20, 20],
        [-20, 0],
      ],
      face: 'calm',
      gaze: 0.9,
    },
    {
      at: 0.2,
      x,
      y: ground,
      arms,
      face: 'glad',
      gaze: 0.9,
      lean: 10,
      legs: [
        [24, 4],
        [-24, -14],
      ],
    },
    {
      at: 0.82,
      x,
      y: ground,
      arms,
      face: 'cheer',
      gaze: 0.9,
      lean: 6,
      legs: [
        [24, 4],
        [-24, -14],
      ],
    },
    {
      at: 0.9,
      x,
      y: ground,
      arms: turns
        ? [
            [100, 150],
            [-60, -130],
          ]
        : arms,
      face: turns ? 'fear' : 'cheer',
      gaze: turns ? -1 : 0.9,
      lean: turns ? 8 : 6,
      legs: [
        [24, 4],
        [-24, -14],
      ],
    },
    {
      at: 1.2,
      x,
      y: ground,
      arms: turns
        ? [
            [100, 150],
            [-60, -130],
          ]
        : arms,
      face: turns ? 'fear' : 'cheer',
      gaze: turns ? -1 : 0.9,
      lean: turns ? 8 : 6,
      legs: [
        [24, 4],
        [-24, -14],
      ],
    },
  ];
  const one = performed(role, beats, t, { scale: 0.98, wind: 0.05, wave: time });
  const size = 0.8 + 0.36 * looms;
  // The curves of each eye meet in a flat line when opens is 0 and part to 44 above and 34 below
  // at 1, before being halved by the curve itself. The mouth waits until looms passes 0.2; its
  // lower edge then drops from 42 towards 90. Body, horns and arms fade in with the eyes, so
  // nothing stands there beforehand.
  const monster = place(
    fill(`M-190 700Q-220 60 -170 -90Q-120 -230 0 -236Q120 -230 170 -90Q220 60 190 700Z`, skin, {
      opacity: (isGhost ? 0.75 : 1) * opens,
    }) +
      (isGhost ? '' : fill('M-120 -180L-170 -290L-50 -226ZM120 -180L170 -290L50 -226Z', skin, { opacity: opens })) +
      [-1, 1]
        .map(
          side =>
            shine(side * 64, -110, 120, eye, isGhost || isGreen ? 0 : 0.7 * opens) +
            fill(
              `M${side * 64 - 38} -110Q${side * 64} ${-110 - 44 * opens} ${side * 64 + 38} -110Q${side * 64} ${-110 + 34 * opens} ${side * 64 - 38} -110Z`,
              eye,
            ) +
            (isGreen ? '' : disc(side * 64 + 9, -112, 6, '#FFFFFF', 6 * opens)),
        )
        .join('') +
      (looms > 0.2
        ? fill(
            `M-84 -30Q0 ${-10 + 20 * looms} 84 -30Q70 ${20 + 60 * looms} 0 ${30 + 60 * looms}Q-70 ${20 + 60 * looms} -84 -30Z`,
            '#140A18',
          ) + (isGhost ? '' : times(6, i => fill(`M${-66 + i * 24} -22l10 26l10 -24Z`, '#FFF8E4')))
        : '') +
      [-1, 1]
        .map(side =>
          line(
            `M${side * 150} 60Q${side * 250} ${mix(100, 0, looms)} ${side * 210 + 50} ${mix(190, 10, looms)}`,
            skin,
            58,
            { opacity: opens },
          ),
        )
        .join(''),
    { x: -330 + 90 * looms, y: 190 - 90 * looms + 5 * sway(time, 3), scale: size },
  );
  // The creature is drawn before the ground, which hides its lower body and makes it come up from
  // behind the ridge. The finder and the stones come after the ground and stand in front.
  const scene =
    sky(['#120F26', '#2A2244', '#4A3A5E'], -450, 330) +
    times(13, i =>
      fill(`M${-980 + i * 160} -900L${-900 + i * 160} ${-330 + ((i * 83) % 130)}L${-820 + i * 160} -900Z`, '#17122C'),
    ) +
    times(8, i => disc(-900 + i * 260, 300, 150, '#221B3A', 90)) +
    monster +
    fill('M-1300 390Q0 350 1300 390V1300H-1300Z', '#3A3050') +
    fill('M150 420L180 330L330 310L460 340L490 420Z', '#5E5478') +
    fill('M330 310L460 340L490 420H360Z', '#463C60') +
    shine(320, 230, 520, '#8AF0FF', 0.5 + 0.25 * sway(time, 2) * 0.3 + 0.3 * finds) +
    place(thing, { x: 320, y: 316 - 34 * finds + 5 * sway(time, 2), scale: 1.05 }) +
    under(x, ground + 4, 100) +
    one.drawing +
    many(30, 5, ({ between, next }) => {
      const own = (next() + time) % 1;
      return disc(320 + between(-170, 170), 340 - 380 * own, between(3, 7), '#DFFBFF', undefined, {
        opacity: Math.sin(own * 3.14),
      });
    }) +
    (turns > 0.4
      ? place(fill('M-13 -96H13L8 -26H-8Z', '#FFF4D8') + disc(0, 0, 11, '#FFF4D8'), {
          x: x + 100,
          y: -10,
          scale: turns,
        })
      : '');
  // Starts close, at 1.1 and shifted by 90 and 20, and settles to the plain view as looms reaches
  // 1, so the space behind the finder comes into view with the creature.
  return seen(scene, mix(1.1, 1, looms), mix(90, 0, looms), mix(20, 0, looms)) + edges(0.6);
}

/** They run all night, and nobody counts how far. */
function wolfpack(time: number, stage: Stage) {
  const { told, player } = stage;
  // Snow and night are what you get when the text says nothing about them; words such as "desert"
  // or "sunny" switch them off.
  const isSnowy = !/\b(?:desert|summer|grass|autumn)\b/.test(told);
  const isNight = !/\b(?:day|sunny|morning|sunset)\b/.test(told);
  // "a white wolf" runs alone, since one word may stand between the article and the animal. Any
  // mention of "wolves" or "pack" brings all four.
  const isAlone = /\b(?:a|lone|the|my) (?:\w+ )?wolf\b/.test(told) && !/\b(?:wolves|pack)\b/.test(told);
  const pines = (rounds: number, step: number, y: number, size: number, tone: string, snow: string) =>
    times(16, i => {
      const span = 16 * step;
      // The remainder is taken twice because % keeps a minus sign. With step 170, i = 0, rounds =
      // 1 and time 0.25 the tree is at -170, which becomes 2550 of 2720 and is drawn at 1190: it
      // has left on the left and returns on the right. In one unit of time the row moves by a
      // multiple of four trees, and size and height repeat every four, so the end looks like the
      // start.
      const x = ((((i - time * rounds * 4) * step) % span) + span) % span;
      return place(
        rect(-8, -20, 16, 30, '#3A2A34') +
          times(
            4,
            k =>
              fill(`M${-80 + k * 16} ${-k * 62 - 10}L0 ${-130 - k * 62}L${80 - k * 16} ${-k * 62 - 10}Z`, tone) +
              fill(
                `M${-34 + k * 7} ${-76 - k * 62}L0 ${-130 - k * 62}L${34 - k * 7} ${-76 - k * 62}L0 ${-86 - k * 62}Z`,
                snow,
              ),
          ),
        { x: x - span / 2, y: y + (i % 4) * 9, scale: size * (1 + (i % 4) * 0.1) },
      );
    });
  // Each row is x, y and height. They run from back to front, lower and larger each time, so the
  // nearest wolf is drawn over the others.
  const pack = isAlone
    ? [[0, 400, 900]]
    : [
        [-430, 300, 330],
        [360, 310, 350],
        [-20, 330, 430],
        [-230, 430, 620],
      ];
  // Far trees, ground, near trees, wolves and falling snow are laid over each other in that order.
  // The near row passes 2400 in the time the far one passes 680, which gives the depth. The shift
  // by i keeps the wolves from running in step.
  const scene =
    sky(isNight ? ['#0A1030', '#22386E', '#6A80B4'] : ['#7AA8D0', '#D8E4F0', '#FFF0DC'], -450, 240) +
    (isNight ? starlight(110, 40, { time }) : '') +
    disc(260, -240, 120, '#F8F4DC') +
    shine(260, -240, 520, '#E4ECFF', 0.6) +
    pines(1, 170, 240, 0.6, isNight ? '#223A6A' : '#7A9AA8', isNight ? '#7A90C0' : '#F4F8FF') +
    fill('M-1300 230Q-600 190 0 226T1300 216V1300H-1300Z', isSnowy ? (isNight ? '#A8BCE0' : '#F0F4FA') : '#5E7A5E') +
    pines(2, 300, 300, 1, isNight ? '#17284E' : '#5A7A88', isNight ? '#8AA0D0' : '#FFFFFF') +
    pack
      .map(
        ([x, y, high], i) =>
          under(x!, y! + 6, high! * 0.26, 0.22) +
          player('wolf', {
            x: x! + 22 * sway(time, 1, i / 4),
            y: y! - 9 * Math.abs(sway(time, 5, i / 4)),
            high: high!,
            look: 'run',
            step: time * 10 + i * 0.27,
          }) +
          (isSnowy
            ? times(6, k => {
                // Six puffs per wolf, evenly spaced in the cycle and set off by 0.2 from one wolf
                // to the next.
                const own = (time * 8 + k / 6 + i * 0.2) % 1;
                // A puff starts behind the body at radius 18, flies 170 back in a low arc and has
                // shrunk to 5 and faded out when it starts again.
                return disc(
                  x! - high! * 0.2 - 170 * own,
                  y! - 60 * Math.sin(own * 3.14),
                  13 * (1 - own) + 5,
                  '#FFFFFF',
                  undefined,
                  { opacity: 1 - own },
                );
              })
            : ''),
      )
      .join('') +
    (isSnowy
      ? many(90, 4, ({ between, next }, i) => {
          // Odd flakes cross twice and even ones three times per unit of time. Keep these whole
          // numbers, or the snow jumps when a loop closes.
          const own = (next() + time * (i % 2 ? 2 : 3)) % 1;
          return disc(1000 - 2000 * own, between(-480, 480) + 60 * own, between(4, 9), '#FFFFFF', undefined, {
            opacity: 0.85,
          });
        })
      : '');
  return seen(scene, 1.02) + edges(0.45);
}

/**
 * The people words shared by the first two scenes. The wolves do without them, as nobody else is
 * in their picture.
 */
const FOLK = `${ANYBODY} ${WORN} ${KIN} oc hero heroine young old elf witch wizard mage knight warrior`;

export const marvels = {
  palmmagic: {
    tells: [
      /\b(?:hands?|palms?|fingers?|fingertips)\b/,
      /\b(?:fire|flames?|magic\w*|light|ice|water|lightning|spell|power|glow\w*|orb|energy|snowflake|flower|sparks?)\b/,
      /\b(?:appear\w*|lights? up|lit up|holds?|holding|form\w*|conjur\w*|creat\w*|mak(?:e|es|ing)|glow\w*|ignit\w*|grow\w*|comes? out|open\w*|burns?|summon\w*|float\w*|dance\w*|magic\w*)\b/,
    ],
    unless:
      /\b(?:alien|planet|stone|sword|dragon|umbrella|candle|lantern|match|torch|phone|cigarette|egg|window|ring|two|couple|robot|kiss\w*|holds? (?:his|her|my) hand|holding hands|hand in hand|glass|cup|portal|grave|mirror|burned|letter|photo|book|key|door|fight\w*|signs?|mushroom|camera|gun|cake|firefl\w+|butterfly|snow falls|bird)\b/,
    shows: `${FOLK} palm finger fingertip fire flame magic light ice snow snowflake water lightning spell power glow orb ball energy flower plant spark appear form conjure create make ignite grow come out open burn summon float above over dance sorceress mage first time surprised dark night small little blue purple close`,
    draw: palmmagic,
  },
  behindhim: {
    tells: [
      /\b(?:find\w*|found|discover\w*|looks? at|picks? up|takes?|opens?|admir\w*|monster|creature|ghost|demon|creeper)\b/,
      /\bbehind (?:him|her|them|me)\b/,
      /\b(?:monster|creature|ghost|demon|creeper|zombie|something|beast|shadow|spirit|troll|orc|goblin|eyes)\b/,
    ],
    unless: /\b(?:mirror|car|kitchen|house|school|bus|dragon|two|street|camera|selfie|phone|fridge|shower|bed)\b/,
    shows: `${FOLK} minecraft steve player find discover look pick take open admire treasure gold coin chest sword diamond crystal gem jewel egg book scroll glow light shine monster creature ghost demon creeper zombie something beast shadow spirit troll orc goblin right behind know notice realise realize turn around slowly cave dungeon mine dark stand there`,
    draw: behindhim,
  },
  wolfpack: {
    tells: [
      /\b(?:wolf|wolves)\b/,
      /\b(?:run|runs|running|sprint\w*|rac(?:e|es|ing))\b/,
      /\b(?:forest|woods?|snow\w*|moon\w*|night|pack|mountains?|trees|winter|wild)\b/,
    ],
    unless:
      /\b(?:girl|boy|man|woman|he|deer|rabbit|sheep|chas\w*|hunt\w*|fight\w*|howl\w*|werewolf|rid(?:e|es|ing)|red riding|car|dog|zombies|then|train|horse)\b/,
    shows:
      'wolf wolves pack run sprint race through forest wood tree snow moon moonlight night mountain winter wild white grey gray black alpha leader lead fast together cold star fog breath under across beautiful wind',
    // Takes the colour right before the wolf, with at most one word between: "a white arctic wolf"
    // gives white. "grey" is turned into "gray", and no colour also ends as gray. The names wolf
    // and run are the ones wolfpack asks for.
    players: told => ({
      wolf: {
        told: `a ${/\b(white|black|gr[ae]y|brown)\b(?= (?:\w+ )?(?:wolf|wolves))/.exec(told)?.[1]?.replace('grey', 'gray') ?? 'gray'} wolf`,
        size: 0.8,
        looks: { run: { gait: 'run', count: 10 } },
      },
    }),
    draw: wolfpack,
  },
} satisfies Record<string, Tableau>;
