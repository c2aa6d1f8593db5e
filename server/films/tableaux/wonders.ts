/*
 * Turns a told sentence into an animated SVG scene: a knight and a dragon, a hand on a dragon's
 * nose, a hatching egg, a ride on a broom, a mermaid or a unicorn. Each scene takes a time and a
 * stage, picks its variations from the told words by regular expression, and joins drawing strings
 * back to front, so a later string covers an earlier one. The scenes keep no state between frames,
 * so whatever moves is worked out afresh from the time. Figures are posed first, because their
 * hand positions then decide where fire, shields, sparks or a dragon's nose go. The table at the
 * end ties each scene to the words that call for it.
 */
import { shade } from '../../../assets/src/lib/colour';
import { place } from '../../../assets/src/lib/svg';
import { actor, type Beat, type Face, headOf, maneOf, type Pose, performed, sword, taper, under } from './actor';
import { clash } from './blades';
import { roleIn } from './casting';
import type { Stage, Tableau } from './kit';
import {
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
  sway,
  times,
} from './kit';
import { TONES } from './pair';
import { HATS } from './wardrobe';
import { ANYBODY, KIN, WORN } from './words';
import { breath, type Look, type Snout, scalesOf, wyrmBody, wyrmHead } from './wyrm';

/** Knights, witches, mermaids and unicorns: what people have told of for as long as they tell. */

export const NOT_HER = /\b(?:boy|man|guy|he|his|him|prince|king|knight|father|wizard)\b/;
/**
 * The creature and the one word before it are cut out before the role is read, so its colour does
 * not end up on the hero: "a knight and a red dragon" is read as "a knight and a ". Only one word
 * goes, so "big red dragon" leaves "big" behind. The hero is a woman if any female word is told or
 * no male word is, judged on the uncut text. The usual values are spread last and can override
 * even that.
 */
export const heroIn = (told: string, usual = {}) =>
  roleIn(told.replace(/\b(?:\w+ )?(?:dragon|wyvern|unicorn)\b/g, ''), {
    isHer: /\b(?:girl|woman|she|her|princess|queen|witch|lady|heroine)\b/.test(told) || !NOT_HER.test(told),
    ...usual,
  });

/** A dragon from its shoulder up, on the right, whose head is where it is told to be. */
function neighbour(
  told: string,
  head: { x: number; y: number; turn: number },
  snout: Snout,
  size = 1.2,
  usual = 'red',
) {
  // The spine runs from far below the picture up to the head. Its first four points are fixed, the
  // last two hang on the head, and the one between is averaged from both, so the neck bends after
  // a moving head while the shoulder stays put. The last two offsets grow with the size because
  // the head is scaled by it too. The head is added after the body and covers the end of the neck.
  const scales = scalesOf(told, usual);
  return (
    wyrmBody(
      [
        [620, 1600, 380],
        [620, 900, 340],
        [610, 520, 300],
        [600, 250, 230],
        [mix(head.x + 330, 560, 0.5), mix(head.y + 60, 20, 0.5), 190],
        [head.x + 130 * size, head.y + 6, 150],
        [head.x + 36 * size, head.y, 124],
      ],
      scales,
      -1,
    ) + place(wyrmHead(scales, snout), { ...head, scale: size, flip: true })
  );
}

/**
 * Shared backdrop of sky, light, trunks with crowns, ground and grass. The blades are rooted at
 * fixed points and only their tips and bends sway, each a ninth of a phase after the one before,
 * so wind seems to run through them.
 */
export const woods = (time: number, isNight: boolean) =>
  sky(isNight ? ['#0E1838', '#24406A', '#5A7A94'] : ['#6AB09A', '#BCE0B4', '#FFF4CC'], -450, 260) +
  (isNight
    ? disc(-330, -280, 80, '#FFF6DC') + shine(-330, -280, 380, '#FFF6DC', 0.5)
    : shine(-260, -300, 620, '#FFFBD8', 0.9)) +
  times(12, i => {
    // Trunks stand 176 apart plus an uneven shift below 70, so they look scattered yet never
    // change order. Trunk 2 gets -960 + 352 + 36 = -572. The shift comes from the index alone, so
    // the trees hold still from frame to frame.
    const x = -960 + i * 176 + ((i * 53) % 70);
    return (
      rect(x, -900, 44 + (i % 3) * 16, 1150, isNight ? '#1A2C4E' : i % 2 ? '#5E8A6A' : '#4E7A60') +
      disc(x + 20, -440, 190, isNight ? '#1E3458' : '#6EA86A', 130)
    );
  }) +
  fill('M-1300 220Q0 170 1300 220V1300H-1300Z', isNight ? '#24405A' : '#86BC62') +
  many(40, 6, ({ between }, i) =>
    line(
      `M${between(-900, 900)} ${between(300, 460)}q${8 * sway(time, 1, i / 9)} -26 ${10 * sway(time, 1, i / 9)} -52`,
      isNight ? '#1A3048' : '#5E9446',
      8,
    ),
  );

/** Fire comes first, and then whoever has waited behind a shield. */
function slays(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop the story runs forward and then backward along a cosine: time 0 gives 0, 0.5 gives 1
  // and 1 gives 0 again, so the last frame meets the first. Otherwise the story time is the plain
  // time.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const fit = Math.min(1, stage.wide / 680);
  const role = heroIn(told, { coat: '#8A98B0', isArmoured: true, legs: '#5E6A84', shoes: '#4A5468', cloak: '#3A6AB0' });
  // The fire is a rise multiplied by a fall: it grows from 0.22 to 0.28, holds, and is gone by
  // 0.56. The breath drawn in is never taken back, so once the fire ends the head returns to its
  // raised place.
  const [inhales, fire] = [done(t, 0.06, 0.2), done(t, 0.22, 0.28) * (1 - done(t, 0.5, 0.56))];
  // The flash of the blow starts at full strength just after 0.73 and fades until 0.88, while the
  // hurt climbs to 1 by 0.78 and stays. Both start with the beat at 0.73 that brings the sword
  // down, so the three numbers have to move together.
  const hit = t > 0.73 ? 1 - done(t, 0.73, 0.88) : 0;
  const hurt = done(t, 0.73, 0.78);
  const ground = 410;
  const shield: Pose['arms'] = [
    [66, 100],
    [-50, -10],
  ];
  // The beats follow the fire. The knight is braced by 0.22, when it starts, is pushed back 22 by
  // 0.56, when it dies, then leaps at 0.66 and strikes at 0.73. The last beat repeats the one at
  // 0.9 and lies past the end of the story, so the cheer is held until the story time reaches 1.
  const beats: Beat[] = [
    {
      at: 0,
      x: -350,
      y: ground,
      arms: shield,
      face: 'angry',
      gaze: 0.9,
      held: [0, -30],
      legs: [
        [30, 4],
        [-30, -20],
      ],
    },
    {
      at: 0.22,
      x: -350,
      y: ground,
      arms: [
        [78, 112],
        [-50, -10],
      ],
      face: 'angry',
      gaze: 0.9,
      held: [0, -30],
      lean: 6,
      legs: [
        [46, 4],
        [-40, -50],
      ],
    },
    {
      at: 0.56,
      x: -372,
      y: ground,
      arms: [
        [78, 112],
        [-50, -10],
      ],
      face: 'squeeze',
      gaze: 0.9,
      held: [0, -30],
      lean: 12,
      legs: [
        [56, 0],
        [-46, -60],
      ],
    },
    {
      at: 0.66,
      x: -230,
      y: ground - 60,
      arms: [
        [40, 70],
        [206, 178],
      ],
      face: 'shout',
      gaze: 0.9,
      held: [0, -40],
      lean: 4,
      legs: [
        [70, -30],
        [-40, -90],
      ],
    },
    {
      at: 0.73,
      x: -40,
      y: ground - 30,
      arms: [
        [40, 70],
        [110, 112],
      ],
      face: 'shout',
      gaze: 0.9,
      held: [0, 62],
      lean: 18,
      legs: [
        [60, 0],
        [-40, -60],
      ],
    },
    {
      at: 0.9,
      x: -170,
      y: ground,
      arms: [
        [40, 70],
        [206, 178],
      ],
      face: 'cheer',
      gaze: 0.5,
      held: [0, 4],
      legs: [
        [24, 4],
        [-24, -10],
      ],
    },
    {
      at: 1.2,
      x: -170,
      y: ground,
      arms: [
        [40, 70],
        [206, 178],
      ],
      face: 'cheer',
      gaze: 0.5,
      held: [0, 4],
      legs: [
        [24, 4],
        [-24, -10],
      ],
    },
  ];
  // The result carries the drawing and also where both hands are. The far hand places the shield
  // and the end of the flame, the near one the clash, so they follow the pose without numbers of
  // their own.
  const knight = performed(role, beats, t, {
    items: [undefined, sword('#EAF4FF', 200)],
    wind: 0.3 + 0.5 * fire,
    wave: time * 5,
    scale: 1.04,
  });
  // The movements are layered: drawing breath lifts the head, fire brings it down and forward, and
  // the blow adds a shift on top. At 0.8 this gives x = 330 + 60 = 390 and y = -170 - 90 = -260.
  // The retreat of 330 would finish only at 1.1, so the dragon is still leaving when the story
  // ends.
  const head = {
    x: mix(mix(250, 330, inhales), 320, fire) + 60 * hurt + 330 * done(t, 0.86, 1.1),
    y: mix(mix(-70, -170, inhales), -70, fire) - 90 * hurt,
    turn: mix(mix(-6, 14, inhales), -16, fire) + 20 * hurt,
  };
  // The hurt stays at 1 after the blow, so the story time has to part the first pain from the fear
  // that follows at 0.86.
  const look: Look = hurt > 0.5 ? (t < 0.86 ? 'squeeze' : 'fear') : 'angry';
  // A fixed step from the head to its mouth, which fits the default size of 1.2 used here. At full
  // fire the head is at (320, -70) and the flame starts at (84, -8). Another size, or a different
  // turn of the head while it breathes, needs another step.
  const mouth = { x: head.x - 236, y: head.y + 62 };
  // The order does the hiding here. The flame is drawn over the dragon but under the knight, and
  // the shield comes after both, so the fire seems to stop against it. The ground is either a
  // gorge with a bridge or two plain slopes.
  const scene =
    sky(['#3A2450', '#A84A5A', '#F8A060', '#FFDC9A'], -450, 230) +
    disc(-60, -60, 120, '#FFF0C4') +
    shine(-60, -60, 620, '#FFE0A0', 0.8) +
    times(8, i =>
      fill(
        `M${-1240 + i * 330} 270L${-1050 + i * 330} ${20 - ((i * 91) % 170)}L${-840 + i * 330} 270Z`,
        i % 2 ? '#6A3A58' : '#7E4460',
      ),
    ) +
    place(
      fill(
        'M-170 0V-170H-200V-220H-160V-196H-110V-220H-60V-196H-20V-300H-50V-350H-10V-326H30V-350H80V-300H50V-196H100V-220H150V-196H190V-220H216V-170H190V0Z',
        '#4E2C4C',
      ),
      { x: -520, y: 250, scale: 0.9 },
    ) +
    (/\bbridge\b/.test(told)
      ? // A gorge, and stone across it.
        fill('M-1300 240L-760 250L-640 900H-1300ZM1300 240L780 250L660 900H1300Z', '#5A3446') +
        fill('M-760 250L-640 900H660L780 250Q0 300 -760 250Z', '#24182E') +
        rect(-1300, 400, 2600, 26, '#A8949C') +
        fill(
          `M-1300 424H1300V900H1180${times(5, i => `Q${1000 - i * 480} 380 ${820 - i * 480} 900H${700 - i * 480}`)}H-1300Z`,
          '#84707C',
        ) +
        times(14, i => rect(-1240 + i * 190, 330, 34, 76, '#94808C', 5)) +
        rect(-1300, 320, 2600, 22, '#A8949C', 6)
      : fill('M-1300 240Q0 210 1300 240V1300H-1300Z', '#5A3446') +
        fill('M-1300 340Q0 300 1300 340V1300H-1300Z', '#472838')) +
    place(
      neighbour(told, head, {
        look,
        jaws: Math.max(fire, 0.3 * inhales, 0.4 * hurt * (1 - done(t, 0.86, 0.9))),
        gaze: [0.8, 0.3],
      }),
      { x: 0 },
    ) +
    under(-250, ground + 4, 120) +
    breath(mouth, { x: knight.far.x + 60, y: knight.far.y }, time, fire) +
    knight.drawing +
    place(
      fill('M-56 -76Q0 -96 56 -76Q60 30 0 92Q-60 30 -56 -76Z', '#C4CEDC') +
        fill('M-44 -66Q0 -82 44 -66Q48 22 0 74Q-48 22 -44 -66Z', '#3A6AB0') +
        line('M0 -74V70M-44 -22H44', '#F4C64A', 13),
      { x: knight.far.x + 14, y: knight.far.y, turn: 4 },
    ) +
    clash(knight.near.x + 190, knight.near.y - 60, hit, 6) +
    many(60, 7, ({ between, next }) => {
      // Each ember starts at its own point of the climb and makes it twice per unit of time, a
      // whole number, so a loop closes. Its opacity is 0 at both ends of the climb, which hides
      // the jump from the top back to the bottom.
      const own = (next() + time * 2) % 1;
      return disc(between(-800, 800), 430 - 840 * own, between(3, 8), '#FFC06A', undefined, {
        opacity: (0.3 + 0.7 * fire) * Math.sin(own * 3.14),
      });
    });
  // The picture trembles only while the fire is more than half up. The same value serves both
  // directions, so it shakes along a diagonal.
  const shake = fire > 0.5 ? 4 * sway(time, 41) : 0;
  // A narrow stage shrinks the scene by only 0.7 of what is lacking: at a width of 340 the fit is
  // 0.5, the scale 0.65 and the shift down 15. The edges are added outside the shaking group and
  // stay still.
  return (
    place(seen(place(scene, { scale: mix(1, fit, 0.7), y: 30 * (1 - fit) }), 1.02, 10, 0), { x: shake, y: shake }) +
    edges(0.5)
  );
}

/** Nobody has ever done this, and both know it. */
function befriends(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const fit = Math.min(1, stage.wide / 680);
  const isNight = /\b(?:night|moon|stars|dark)\b/.test(told);
  const role = heroIn(told);
  // Three steps that do not overlap: the hand goes out, the dragon comes, and the touch follows
  // from 0.6. The beats of the child and the looks of the dragon are set against these times.
  const [reaches, comes, touches] = [done(t, 0.1, 0.3), done(t, 0.32, 0.6), done(t, 0.6, 0.66)];
  // A flinch made of a rise and a fall, worth at most 0.5. It starts while the hand is still going
  // out and fades as the approach begins. At 0.28 it moves the head 35 to the right and 25 up.
  const backs = 0.5 * done(t, 0.16, 0.24) * (1 - done(t, 0.32, 0.4));
  const ground = 420;
  // The child has to be posed before the dragon's head is placed, because the head is aimed at the
  // near hand. From 0.3 on the feet do not move, and from 0.6 the arms do not either, so the nose
  // has a steady place to arrive at.
  const child = performed(
    role,
    [
      {
        at: 0,
        x: -330,
        y: ground,
        arms: [
          [20, 10],
          [-20, -10],
        ],
        face: 'calm',
        gaze: 0.9,
      },
      {
        at: 0.3,
        x: -300,
        y: ground,
        arms: [
          [30, 20],
          [92, 96],
        ],
        face: 'calm',
        gaze: 0.9,
        legs: [
          [26, 4],
          [-24, -14],
        ],
        lean: 4,
      },
      {
        at: 0.6,
        x: -300,
        y: ground,
        arms: [
          [30, 20],
          [94, 98],
        ],
        face: 'shut',
        gaze: 0.6,
        legs: [
          [26, 4],
          [-24, -14],
        ],
        lean: 4,
        nod: 6,
      },
      {
        at: 0.76,
        x: -300,
        y: ground,
        arms: [
          [30, 20],
          [94, 98],
        ],
        face: 'shut',
        gaze: 0.6,
        legs: [
          [26, 4],
          [-24, -14],
        ],
        lean: 5,
        nod: 6,
      },
      {
        at: 0.9,
        x: -300,
        y: ground,
        arms: [
          [30, 20],
          [94, 98],
        ],
        face: 'glad',
        gaze: 0.9,
        legs: [
          [26, 4],
          [-24, -14],
        ],
        lean: 5,
        nod: -4,
      },
      {
        at: 1.2,
        x: -300,
        y: ground,
        arms: [
          [30, 20],
          [94, 98],
        ],
        face: 'glad',
        gaze: 0.9,
        legs: [
          [26, 4],
          [-24, -14],
        ],
        lean: 5,
        nod: -4,
      },
    ],
    t,
    { scale: 1.16, wind: 0.1, wave: time * 2 },
  );
  // The size and the offset of 312 from the hand to the head belong together. A larger head with
  // the same offset would push its nose past the hand.
  const size = 1.3;
  // Its nose comes to the hand that waits.
  const head = {
    x: mix(330, child.near.x + 312, comes) + 70 * backs,
    y: mix(-120, child.near.y + 34, comes) - 50 * backs + 4 * sway(time, 2),
    turn: mix(4, 0, comes),
  };
  // The latest stage is asked about first because the earlier ramps stay at 1 once they are done.
  // Read from the end, the dragon goes from angry to fear, to open eyes, to shut eyes at the
  // touch, and is glad after 0.86.
  const look: Look =
    touches > 0.5 ? (t > 0.86 ? 'glad' : 'shut') : comes > 0.1 ? 'open' : reaches > 0.2 ? 'fear' : 'angry';
  const scene =
    woods(time, isNight) +
    under(-300, ground + 4, 110) +
    neighbour(told, head, { look, gaze: [0.9, 0.4] }, size, 'black') +
    child.drawing +
    shine(child.near.x + 12, child.near.y, 240, '#FFF4C0', 0.7 * touches) +
    (touches > 0
      ? many(26, 5, ({ between }, i) => {
          // The sparks are drawn only once the touch has begun, so the story time is past 0.6 and
          // the remainder cannot be negative. At the end the largest value is 0.4 * 1.7 + 0.3 =
          // 0.98, below 1, so the burst spreads once and never starts over.
          const own = ((t - 0.6) * 1.7 + between(0, 0.3)) % 1;
          const a = between(0, 6.28);
          return disc(
            child.near.x + 320 * own * Math.cos(a),
            child.near.y + 240 * own * Math.sin(a) - 90 * own,
            between(4, 9),
            i % 2 ? '#FFF0A0' : '#FFFFFF',
            undefined,
            { opacity: 1 - own },
          );
        })
      : '');
  // The view moves in while the dragon approaches and stops zooming at 0.8, but drifts on until
  // the end.
  return (
    seen(
      place(scene, { scale: mix(1, fit, 0.7), y: 30 * (1 - fit) }),
      mix(1, 1.18, done(t, 0.3, 0.8)),
      mix(0, -40, t),
      mix(0, 40, t),
    ) + edges(0.4)
  );
}

/** It is warm, and something knocks. */
function eggkeeper(time: number, stage: Stage) {
  const { told } = stage;
  // A loop stays at the moment just after hatching instead of playing the story. At 0.78 the shell
  // is open and its cap gone, the face cheers and the little one does not lick yet. Only what
  // reads the plain time still moves, such as the grass and the tilt of the keeper's head.
  const t = stage.isLoop ? 0.78 : time;
  const role = heroIn(told);
  // The colour has to stand right before the egg or with one word between, so "a blue dragon egg"
  // gives blue while the colour of a coat elsewhere is passed over. With no such colour, blue is
  // handed on.
  const scales = scalesOf(
    told,
    /\b(red|blue|purple|golden|white|black|pink)\b(?= (?:\w+ )?egg)/.exec(told)?.[1] ?? 'blue',
  );
  const { tone } = scales;
  const dim = shade(tone, 0.22);
  // The cracks are finished at 0.5 and the shell opens at 0.54, so the closed shell shows its full
  // crack for a moment.
  const [cracks, out] = [done(t, 0.2, 0.5), done(t, 0.54, 0.72)];
  // A fast shake multiplied by a slower wave whose negative half is cut to 0, so the egg rocks in
  // bursts with rests between, by at most 6 either way. It stops when the shell opens.
  const rocks = t < 0.54 ? 6 * Math.sin(time * 60) * Math.max(0, Math.sin(time * 26)) : 0;
  // Hatching is tested before the cracks, which are still at 1 by then. Asked the other way round,
  // the fear would never give way to a cheer.
  const face: Face = out > 0.4 ? (t > 0.82 ? 'laugh' : 'cheer') : cracks > 0.2 ? 'fear' : 'glad';
  // One zigzag serves the lower shell, the cap and the bright line, which is why the halves fit
  // exactly. It has to start with a move and stay open, because both shells append their own curve
  // from its end at (130, -10) back to its start at (-130, 6).
  const crack = 'M-130 6L-86 -26L-50 24L-10 -24L26 20L66 -20L98 16L130 -10';
  // The negative half of the sway is cut off because this value opens the jaws, which would
  // otherwise be given a negative opening.
  const licks = t > 0.84 ? Math.max(0, sway(time, 9)) : 0;
  // Sleeve, hand and finger lines are drawn once for the left side and mirrored for the right, so
  // both stay alike. The hands are added last of all and lie over the egg.
  const hand = (side: number) =>
    place(
      fill(taper({ x: -196, y: 214 }, { x: -282, y: 370 }, 60, 54), shade(role.coat, 0.1)) +
        fill(taper({ x: -282, y: 370 }, { x: -170, y: 206 }, 54, 42), shade(role.coat, 0.1)) +
        fill('M-190 150Q-150 120 -100 170Q-70 200 -40 206Q-50 240 -110 236Q-170 230 -200 200Z', role.skin) +
        times(3, i => line(`M${-112 + i * 22} ${186 + i * 9}l34 ${9 - i * 3}`, shade(role.skin, 0.2), 5)),
      { flip: side > 0 },
    );
  const isCave = /\b(?:cave|night|dark)\b/.test(told);
  // The little one is drawn before the lower shell and so rises from inside it, while the cap
  // comes after both. Halfway out, the cap is 145 to the side, about 242 up, turned by 60 and at
  // 0.85 of its size; once the hatching is complete it is no longer drawn. The bright crack shows
  // only while the shell is shut and thickens up to 10.
  const scene =
    woods(time, isCave) +
    place(
      fill('M-50 110Q-210 140 -240 300L-290 900H290L240 300Q210 140 50 110Z', role.coat) +
        fill('M50 110Q210 140 240 300L290 900H150Q190 310 50 110Z', '#0A0820', { opacity: 0.14 }),
      { y: 0 },
    ) +
    place(maneOf(role) + rect(-26, 70, 52, 60, shade(role.skin, 0.12), 14) + headOf(role, { face, gaze: 0 }), {
      y: -80 - 10 * out,
      scale: 1.26,
      turn: 4 * sway(time, 1),
    }) +
    shine(0, 230, 420, '#FFF0B0', 0.4 + 0.5 * cracks) +
    place(
      (out > 0
        ? place(
            fill('M-60 120Q-80 10 -40 -20H40Q80 10 60 120Z', tone) +
              place(wyrmHead(scales, { look: t > 0.8 ? 'glad' : 'open', gaze: [0.2, -0.5], jaws: 0.25 * licks }), {
                x: -34,
                y: -60,
                scale: 0.84,
                turn: -16,
              }),
            { y: mix(120, -10, out), scale: mix(0.7, 1, out) },
          )
        : '') +
        fill(`${crack}Q138 170 0 178Q-138 170 -130 6Z`, tone) +
        fill('M98 16L130 -10Q138 170 0 178Q90 130 98 16Z', dim) +
        disc(-60, 80, 20, dim, 24) +
        disc(20, 110, 24, dim, 26) +
        (out < 1
          ? place(
              fill(`${crack}Q110 -190 0 -196Q-110 -190 -130 6Z`, tone) +
                fill('M50 -172Q112 -120 130 -10L98 16L70 -10Q90 -100 50 -172Z', dim) +
                disc(-50, -80, 20, dim, 24) +
                disc(20, -120, 16, dim, 20),
              {
                x: 290 * out,
                y: -260 * Math.sin(out * 2.4),
                turn: 120 * out,
                scale: 1 - 0.3 * out,
              },
            )
          : '') +
        (cracks > 0 && out === 0 ? line(crack, '#FFF8D0', 10 * cracks) : ''),
      { y: 230, turn: rocks },
    ) +
    hand(-1) +
    hand(1);
  return seen(scene, mix(1, 1.1, t), 0, mix(10, 20, t)) + edges(0.4);
}

/** One goes home, and takes the long way. */
function broomride(time: number, stage: Stage) {
  const { told } = stage;
  // The word witch is put in front of what was told, so the role is read as a witch's even from "a
  // girl on a broom". A male word makes the rider a man.
  const named = roleIn(`witch ${told}`, { isHer: !/\b(?:wizard|boy|man|he)\b/.test(told) });
  // It is harder than it had looked.
  const isShaky = /\b(?:wobbl\w*|first|learn\w*|los(?:es|ing)|shak\w*|clumsy)\b/.test(told);
  // How far the hat has flown: 0 until 0.46, 0.5 at 0.71, and 1 at 0.96. It is not capped above,
  // so whatever uses it has to check for 1 itself. In a loop it stays 0, as a lost hat could not
  // come back.
  const loses = isShaky && !stage.isLoop ? Math.max(0, (time - 0.46) / 0.5) : 0;
  // The rider loses the hat in the same frame in which the loose one appears, so there are never
  // two. The full role is kept apart, unchanged.
  const role = loses > 0 ? { ...named, hat: undefined } : named;
  // A cat rides along by default. A dog, an owl or the word alone keeps it away, but a cat that is
  // told of wins over those.
  const hasCat = /\bcat\b|\bkitten\b/.test(told) || !/\b(?:dog|owl|alone)\b/.test(told);
  const isDay = /\b(?:day|sunset|sunny|morning)\b/.test(told);
  const t = stage.isLoop ? 0.5 : time;
  const x = mix(-150, 60, t) * Math.min(1, stage.wide / 600);
  // The ride bobs, more widely if it is shaky, and climbs 50 over the film. A loop leaves the
  // climb out, because its end has to meet its beginning.
  const y = 90 + (isShaky ? 60 * sway(time, 2) : 34 * sway(time, 1)) - 50 * t * (stage.isLoop ? 0 : 1);
  // The rider's own place is relative to the broom. Rider, broom and cat are put into one group
  // later, so a single turn tilts all three together.
  const rider = actor(role, {
    isAloft: true,
    legs: [
      [74, 10],
      [64, -20],
    ],
    arms: [
      [66, 60],
      [50, 70],
    ],
    lean: 16,
    face: isShaky ? 'fear' : /\blaugh\w*|\bcackl\w*/.test(told) ? 'laugh' : 'glad',
    gaze: 0.5,
    nod: -10,
    wind: 0.9,
    wave: time * 6,
  });
  const cat =
    line(`M-30 -20Q-80 -60 ${-60 + 12 * sway(time, 3)} -104`, '#1E1A2A', 15) +
    fill('M-36 6Q-44 -56 0 -64Q44 -56 36 6Z', '#1E1A2A') +
    fill('M-34 -70L-32 -112L-6 -88ZM34 -70L32 -112L6 -88Z', '#1E1A2A') +
    disc(0, -72, 37, '#1E1A2A', 31) +
    disc(-12, -74, 8, '#F4E04A', 9) +
    disc(14, -74, 8, '#F4E04A', 9) +
    disc(-12, -74, 3, '#1E1A2A', 8) +
    disc(14, -74, 3, '#1E1A2A', 8);
  const broom =
    line('M-170 20L250 -16', '#8A5A3A', 17) +
    fill('M-160 4L-330 -34Q-350 20 -336 76L-156 36Z', '#D8A04A') +
    times(5, i => line(`M-170 ${10 + i * 5}L-334 ${-22 + i * 23}`, '#A87434', 6)) +
    rect(-176, 0, 22, 40, '#A83A4A', 5);
  // Twelve roofs, 260 apart, pass by in a ring of 3120. One unit of time moves them three places,
  // and their heights repeat every three, so each ends where one of equal height began and a loop
  // shows no jump.
  const roofs = times(12, i => {
    const step = 260;
    // The remainder keeps the sign of a negative number, so the ring's length is added and the
    // remainder taken again. For the first roof at 0.5 this is -390, then 2730, which puts its
    // wall at 1170 on the right instead of losing it on the left.
    const at = ((((i - time * 3) * step) % (12 * step)) + 12 * step) % (12 * step);
    const high = 90 + (i % 3) * 40;
    return (
      rect(at - 1560, 470 - high, 170, 400, '#14142E') +
      fill(`M${at - 1590} ${474 - high}L${at - 1475} ${380 - high}L${at - 1360} ${474 - high}Z`, '#0E0E24') +
      rect(at - 1530, 500 - high, 26, 32, '#FFC46A', 2) +
      rect(at - 1450, 500 - high, 26, 32, '#FFC46A', 2)
    );
  });
  // The clouds cover 480 in the time the roofs cover 780, which makes them look farther away. The
  // 4800 added to them keeps the sum positive before the remainder is taken. The loose hat comes
  // last and flies in front of everything, backward and in an arc.
  const scene =
    sky(isDay ? ['#4A3A7A', '#D8708A', '#FFC08A'] : ['#0C0E30', '#2A2A66', '#6A5A94'], -450, 330) +
    starlight(130, 200, { time }) +
    disc(60, -60, 300, '#F8F0D4') +
    shine(60, -60, 760, '#FFF2D0', 0.5) +
    disc(-50, -140, 46, '#E8DEC0') +
    disc(170, 30, 64, '#E8DEC0') +
    times(5, i =>
      disc(-900 + ((i * 480 - time * 480 + 4800) % 2400) - 300, 200 + (i % 2) * 40, 250, '#8A84C0', 44, {
        opacity: 0.3,
      }),
    ) +
    roofs +
    many(34, 5, ({ between, next }) => {
      // Sparks are born behind the broom, then fall back by 460, spread and fade as they age. They
      // are placed from the rider's current position, so the whole trail shifts with every bob.
      const own = (next() + time * 3) % 1;
      return place(
        fill('M0 -15L4 -4L15 0L4 4L0 15L-4 4L-15 0L-4 -4Z', own < 0.5 ? '#FFE98A' : '#C8A8FF', { opacity: 1 - own }),
        { x: x - 300 - 460 * own, y: y + 40 + between(-60, 80) * (0.4 + own), scale: between(0.6, 1.6) },
      );
    }) +
    place(broom + place(rider.drawing, { x: 20, y: -6 }) + (hasCat ? place(cat, { x: -110, y: 6, scale: 0.92 }) : ''), {
      x,
      y,
      turn: -7 + (isShaky ? 17 * sway(time, 3) : 4 * sway(time, 1, 0.2)),
      scale: 1.12 * Math.min(1, stage.wide / 600),
    }) +
    (loses > 0 && loses < 1
      ? place(HATS.wizard(shade(named.coat, 0.2)), {
          x: x + 20 - 620 * loses,
          y: y - 190 - 130 * Math.sin(loses * 3.14) + 260 * loses,
          turn: -400 * loses,
          scale: 0.6,
        })
      : '');
  return seen(scene, stage.isLoop ? 1.02 : mix(1, 1.1, stage.isLoop ? 0 : time)) + edges(0.5);
}

/** Where she lives, light comes only from above. */
function swims(time: number, { told, isLoop, wide }: Stage) {
  const role = roleIn(told, { isHer: !/\b(?:merman|he|boy|man)\b/.test(told), hair: '#D8504A', coat: '#8A5AC8' });
  // The colour counts only before tail or fin, with at most one word between: "a green shiny tail"
  // is green, but green hair does not dye the tail. A colour with no entry in the tones falls back
  // to the fixed one.
  const fin =
    TONES[/\b(red|blue|green|purple|pink|golden|silver) (?:\w+ )?(?:tail|fin)/.exec(told)?.[1] ?? ''] ?? '#2EC8B0';
  const glows = /\bglow\w*|\bshin\w*|\blight/.test(told);
  const hasWreck = /\b(?:ship|wreck|sunken)\b/.test(told);
  const t = isLoop ? 0.5 : time;
  const wave = sway(time, 3);
  // She rises from lower left to upper right. On a narrow stage only the sideways path shrinks,
  // and in a loop she hovers at the middle, about (-20, 85) on a wide one.
  const at = { x: mix(-150, 110, t) * Math.min(1, wide / 640), y: mix(210, -40, t) + 16 * sway(time, 1) };
  // The leg angles drive the tail here. The second of each pair swings wider than the first, 26
  // against 10, so the beat grows towards the tip.
  const one = actor(role, {
    isAloft: true,
    tail: fin,
    arms: [
      [150, 168],
      [206, 188],
    ],
    legs: [
      [10 * wave, 26 * wave],
      [12 * wave, 34 * wave],
    ],
    face: 'glad',
    gaze: 0.3,
    wind: 0.1,
    wave: time * 3,
  }).drawing;
  // The shafts of light start 170 apart at the top and end 250 apart at the bottom, so they fan
  // out. The wreck is drawn before the sea floor, which buries its lower part.
  const scene =
    sky(['#7AD0E8', '#2E8AC0', '#123E7A', '#0A1E4A'], -450, 420) +
    times(7, i =>
      fill(`M${-460 + i * 170} -900L${-760 + i * 250} 900H${-600 + i * 250}L${-390 + i * 170} -900Z`, '#FFFFFF', {
        opacity: 0.09 + 0.04 * sway(time, 1, i / 7),
      }),
    ) +
    (hasWreck
      ? place(
          fill('M-330 -40L-260 -60L-240 30H220L330 -90Q300 110 180 150H-190Q-310 110 -330 -40Z', '#2E5E8E') +
            line('M-110 20L-150 -260M80 20L60 -190M-210 -200L-80 -230', '#2E5E8E', 19) +
            times(4, i => disc(-130 + i * 90, 70, 17, '#0E2246')),
          { x: 380, y: 270, turn: 13, scale: 0.95 },
        )
      : '') +
    fill('M-1300 420Q-500 330 0 400T1300 390V1300H-1300Z', '#0E2A54') +
    times(17, i => {
      // The root stays at its place while the middle is pulled one way and the tip the other by
      // the same amount, which bends each weed into an S.
      const x = -900 + i * 112;
      const bend = 24 * sway(time, 1, i / 5);
      return line(
        `M${x} 470Q${x + bend} 360 ${x - bend} ${300 - ((i * 53) % 130)}`,
        ['#2E7A6A', '#C85A7A', '#3E9A8A', '#E0904A'][i % 4]!,
        13 + (i % 3) * 5,
      );
    }) +
    times(7, i => {
      // The fish are spread evenly over one crossing, a seventh apart. Odd ones start on the right
      // and swim left, as the shape is drawn; even ones start on the left and have to be flipped
      // to swim head first.
      const own = (time + i / 7) % 1;
      const side = i % 2 ? 1 : -1;
      return place(fill('M-30 0Q0 -20 26 0L44 -14V14L26 0Q0 20 -30 0Z', ['#FFD24A', '#FF8A6A', '#8AE0FF'][i % 3]!), {
        x: side * (900 - 1800 * own),
        y: -230 + i * 90,
        flip: side < 0,
        scale: 1.1,
      });
    }) +
    (glows ? shine(at.x - 30, at.y + 110, 420, fin, 0.8) : shine(at.x, at.y, 380, '#BCE8FF', 0.35)) +
    place(one, { ...at, turn: 24 + 4 * wave, scale: 1.34 * Math.min(1, wide / 560) }) +
    many(40, 5, ({ between, next }) => {
      // Bubbles start from where she is now and rise 560. They are rings without a fill and are
      // invisible at both ends of the climb, so starting again does not show.
      const own = (next() + time * 2) % 1;
      return disc(at.x + between(-120, 120) - 30, at.y + 120 - 560 * own, between(4, 13), 'none', undefined, {
        stroke: '#FFFFFF',
        strokeWidth: 3,
        opacity: 0.8 * Math.sin(own * 3.14),
      });
    });
  return seen(scene, isLoop ? 1.02 : mix(1, 1.1, isLoop ? 0 : time)) + edges(0.45);
}

/** For a moment the sea lets go of her. */
function mermaid(time: number, stage: Stage) {
  // Words of the deep are looked for first and hand the whole scene over, so "sits on a coral
  // reef" is shown under water and never reaches the rock below.
  const { told } = stage;
  if (/\b(?:swim\w*|underwater|under water|sunken|deep|surface|wreck|coral|reef)\b/.test(told))
    return swims(time, stage);
  const isNight = !/\b(?:day|sun\w*|morning|beach)\b/.test(told);
  // She leaps unless she is told to sit, sing, comb her hair or be on a rock.
  const leaps = !/\b(?:sits?|sitting|sing\w*|comb\w*|rock)\b/.test(told);
  const role = roleIn(told, { isHer: !/\b(?:merman|he|boy|man)\b/.test(told), hair: '#D8504A', coat: '#8A5AC8' });
  const fin =
    TONES[/\b(red|blue|green|purple|pink|golden|silver) (?:\w+ )?(?:tail|fin)/.exec(told)?.[1] ?? ''] ?? '#2EA89A';
  const t = time;
  // The leap fills the time from 0.16 to 0.78 and is held at 0 before and at 1 after, so she waits
  // below the surface at either end.
  const part = Math.max(0, Math.min(1, (t - 0.16) / 0.62));
  const sea = 170;
  // Half a sine wave lifts her out and brings her back. On a wide stage she starts at (-330, 340),
  // is at (0, -140) halfway and ends at (330, 340). The nearer water begins around 300 and is
  // drawn over her, so both ends of the leap are hidden.
  const out = leaps ? Math.sin(part * Math.PI) : 1;
  const at = leaps
    ? { x: mix(-330, 330, part) * Math.min(1, stage.wide / 640), y: sea + 170 - 480 * out }
    : { x: 10, y: 92 };
  const pose: Pose = leaps
    ? {
        arms: [
          [160, 174],
          [204, 186],
        ],
        legs: [
          [-10, -30],
          [mix(10, -20, part), mix(40, -60, part)],
        ],
        face: part > 0.3 ? 'cheer' : 'shut',
        gaze: 0.4,
        lean: 0,
      }
    : {
        arms: [
          [30, 70],
          [-50, 40 + 12 * sway(time, 2)],
        ],
        legs: [
          [60, 40],
          [70, 34 + 12 * sway(time, 1)],
        ],
        face: /\bsing\w*/.test(told) ? (sway(time, 3) > 0 ? 'cheer' : 'shut') : 'glad',
        gaze: 0.3,
      };
  const one = actor(role, { ...pose, isAloft: true, tail: fin, wind: leaps ? 0.5 : 0.2, wave: time * 4 }).drawing;
  // A splash lasts 0.26 from its start and is empty outside that time. The drops follow 4 * own *
  // (1 - own), which is 0 at both ends and 1 in the middle, so a drop thrown straight up reaches
  // between 200 and 460; those thrown widest get half of that. A ring spreads and fades beneath
  // them.
  const splash = (x: number, from: number) => {
    const own = (t - from) / 0.26;
    return own <= 0 || own >= 1
      ? ''
      : many(44, 7, ({ between }) => {
          const way = between(-1, 1);
          return disc(
            x + way * 240 * own,
            sea + 20 - between(200, 460) * 4 * own * (1 - own) * (1 - 0.5 * Math.abs(way)),
            between(6, 17) * (1 - 0.4 * own),
            '#E8FAFF',
            undefined,
            { opacity: 1 - own * 0.5 },
          );
        }) + disc(x, sea + 30, 260 * own, 'none', 34 * own, { stroke: '#E8FAFF', strokeWidth: 8, opacity: 1 - own });
  };
  // The same factor is applied to the path of the leap above. The two have to stay equal, or the
  // splashes would not be where she leaves and enters the water.
  const fit = Math.min(1, stage.wide / 640);
  // The leaping figure lies between the far sea and the first band of waves, the sitting one on
  // the rock in front of that band. Each band is 14 waves of 200, so 2800 in all, which is enough
  // to cover the 2600 from edge to edge.
  const scene =
    sky(isNight ? ['#0E1440', '#2E3E86', '#7A7AB8'] : ['#4AA0D8', '#BCE4EC', '#FFF0CC'], -450, sea) +
    (isNight ? starlight(110, 60, { time }) : '') +
    disc(0, -110, 190, isNight ? '#F8F2DC' : '#FFFBE0') +
    shine(0, -110, 620, isNight ? '#E4E8FF' : '#FFF6C8', 0.6) +
    rect(-1300, sea, 2600, 1200, isNight ? '#1E3A78' : '#2E94B0') +
    times(26, i =>
      line(
        `M${-60 - ((i * 37) % 130) + 14 * sway(time, 2, i / 7)} ${sea + 12 + i * 13}h${120 + ((i * 53) % 170)}`,
        isNight ? '#DCE4FF' : '#FFFFFF',
        6,
        { opacity: 0.35 },
      ),
    ) +
    (leaps ? place(one, { ...at, turn: mix(30, 150, part), scale: 1.2 * fit }) : '') +
    fill(
      `M-1300 ${sea + 130}${times(14, i => `q50 ${-26 + 9 * sway(time, 2, i / 4)} 100 0t100 0`)}V1300H-1300Z`,
      isNight ? '#17306A' : '#2784A4',
    ) +
    (leaps
      ? splash(-330 * fit, 0.14) + splash(330 * fit, 0.74)
      : fill('M-330 470L-280 300L-170 220L60 196L210 250L290 340L340 470Z', '#5A5A7E') +
        fill('M60 196L210 250L290 340L340 470H170L120 300Z', '#444468') +
        place(one, { x: -10, y: 176, scale: 1.24 })) +
    fill(
      `M-1300 ${sea + 240}${times(14, i => `q50 ${26 + 9 * sway(time, 2, i / 4)} 100 0t100 0`)}V1300H-1300Z`,
      isNight ? '#122858' : '#1F7492',
    );
  return seen(scene, mix(1, 1.08, stage.isLoop ? 0 : time), 0, 0) + edges(0.45);
}

/** It has been seen three times in a thousand years. */
function unicorn(time: number, stage: Stage) {
  const { told, player } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const hasFriend = /\b(?:girl|boy|princess|prince|woman|man|child|kid|she|he|elf|witch|me)\b/.test(told);
  const isNight = !/\b(?:day|sun\w*|morning|meadow|rainbow)\b/.test(told);
  const role = heroIn(told);
  const fit = Math.min(1, stage.wide / 640);
  const comes = done(t, 0, 0.5);
  // With a friend the unicorn stops at 150 and leaves room on the left; alone it goes on to 20,
  // near the middle. It has arrived by 0.5, before the hand starts to glow at 0.6.
  const x = mix(640, hasFriend ? 150 : 20, comes);
  const touch = hasFriend ? done(t, 0.6, 0.72) : 0;
  const ground = 400;
  // The pose exists only if somebody is told of, so each use of it has to sit behind a check. The
  // hand is fully out at 0.72, just when the glow of the touch is complete.
  const friend = hasFriend
    ? performed(
        role,
        [
          {
            at: 0,
            x: -250,
            y: ground,
            arms: [
              [20, 10],
              [-20, -10],
            ],
            face: 'calm',
            gaze: 0.9,
          },
          {
            at: 0.3,
            x: -250,
            y: ground,
            arms: [
              [60, 120],
              [-20, -10],
            ],
            face: 'fear',
            gaze: 0.9,
          },
          {
            at: 0.56,
            x: -240,
            y: ground,
            arms: [
              [30, 20],
              [60, 80],
            ],
            face: 'glad',
            gaze: 0.9,
          },
          {
            at: 0.72,
            x: -220,
            y: ground,
            arms: [
              [30, 20],
              [96, 104],
            ],
            face: 'glad',
            gaze: 0.9,
            lean: 6,
            legs: [
              [24, 4],
              [-24, -14],
            ],
          },
          {
            at: 1.2,
            x: -220,
            y: ground,
            arms: [
              [30, 20],
              [96, 104],
            ],
            face: 'cheer',
            gaze: 0.9,
            lean: 6,
            legs: [
              [24, 4],
              [-24, -14],
            ],
          },
        ],
        t,
        { scale: 1.06, wind: 0.1, wave: time * 2 },
      )
    : undefined;
  // The unicorn is a player asked for by name. It walks until it has arrived and then stands, and
  // its steps follow the story time, so in a loop they run backward as it withdraws. The friend is
  // drawn after it, so the reaching hand lies on top.
  const scene =
    woods(time, isNight) +
    shine(x, 120, 620, '#FFF0FF', 0.6) +
    times(6, i => disc(-900 + i * 340 + 60 * sway(time, 1, i / 6), 300, 320, '#FFFFFF', 44, { opacity: 0.25 })) +
    under(x, ground + 10, 190, 0.25) +
    player('unicorn', {
      x,
      y: ground + 10,
      high: hasFriend ? 620 : 760,
      look: comes < 1 ? 'walk' : 'stand',
      step: t * 7,
      flip: true,
    }) +
    (friend
      ? under(-230, ground + 4, 90) + friend.drawing + shine(friend.near.x, friend.near.y, 220, '#FFF4C0', 0.7 * touch)
      : '') +
    many(46, 5, ({ between, next }, i) => {
      // Each sparkle rises once per unit of time from its own starting point, and is invisible at
      // both ends of its way. The sparkles are spread around the unicorn's current place and
      // travel along with it.
      const own = (next() + time) % 1;
      return place(
        fill('M0 -15L4 -4L15 0L4 4L0 15L-4 4L-15 0L-4 -4Z', ['#FFF0A8', '#FFB8E0', '#B8E0FF'][i % 3]!, {
          opacity: Math.sin(own * 3.14),
        }),
        { x: x + between(-420, 420), y: 420 - 700 * own, scale: between(0.6, 1.5) },
      );
    });
  return (
    seen(
      place(scene, { scale: mix(1, fit, 0.7), y: 40 * (1 - fit) }),
      mix(1, 1.14, t),
      mix(0, hasFriend ? -20 : 20, t),
      20,
    ) + edges(0.45)
  );
}

/**
 * One string of words parted by spaces, put in front of the list of every scene below. A word
 * added here therefore counts for all six.
 */
export const FOLK = `${ANYBODY} ${WORN} ${KIN} vs versus hero heroine young elf witch wizard mage knight warrior viking`;
/**
 * Shared by two scenes. It has no global flag, so a test leaves no position behind that could
 * upset the next one.
 */
const DRAGON = /\b(?:dragons?|wyvern)\b/;

/**
 * Each entry joins the patterns that call for a scene, those that rule it out, the words it can
 * show and the function that draws it. A new branch on a told word in a drawing function usually
 * needs that word in the list too. The closing type check verifies every entry but keeps the exact
 * keys. The mermaid's function is wrapped once, which covers her underwater scene as well.
 */
export const wonders = {
  dragonslayer: {
    tells: [
      DRAGON,
      /\b(?:fight\w*|battl\w*|slay\w*|kill\w*|attack\w*|vs\.?|versus|against|fac(?:e|es|ing)|defeat\w*|shield)\b/,
      /\b(?:knight|hero|heroine|warrior|girl|boy|prince|princess|man|woman|viking|he|she|me|i|oc|samurai)\b/,
    ],
    unless:
      /\b(?:two dragons|dragons fight|rid(?:e|es|ing)|army|goose|geese|egg|wizard|mage|ninja|signs?|village|cat|robot|ship|cake|sleep\w*|gold|ice|his dragon|her dragon|my dragon|wolf)\b/,
    shows: `${FOLK} dragon wyvern castle front fight battle slay kill attack face defeat shield bridge gorge sword fire flame breathe breath spit block hide behind armour armor strike hit mountain ruin epic big huge giant win brave sunset red green black roar cape cloak samurai princess save`,
    draw: slays,
  },
  dragontouch: {
    tells: [
      DRAGON,
      /\b(?:touch\w*|pets?|pat(?:s|ting)?|strok\w*|hand|meets?|meeting|befriend\w*|friends?|nose|trust\w*|tam(?:e|es|ing))\b/,
      /\b(?:girl|boy|child|kid|man|woman|he|she|princess|prince|knight|viking|me|i|elf|hero|heroine)\b/,
    ],
    unless:
      /\b(?:goose|rid(?:e|es|ing)|fl(?:y|ies|ying)|fight\w*|attack\w*|egg|castle|gold|fire|sleep\w*|asleep|salesman|sells?|kettle|witch|old lady|cake|neck|signs?)\b/,
    shows: `${FOLK} dragon wyvern touch pet pat stroke hand meet befriend friend nose snout trust tame reach put lay first time forest wood black big huge wild gentle gently scared afraid close eye slow become baby viking look each other`,
    draw: befriends,
  },
  eggkeeper: {
    tells: [
      /\beggs?\b/,
      /\b(?:dragon|magic\w*|hatch\w*)\b/,
      /\b(?:girl|boy|child|kid|man|woman|he|she|princess|prince|her|his|my|me|witch|elf|i)\b/,
    ],
    unless:
      /\b(?:chick\w*|hen|easter|pan|breakfast|steals?|thief|snake|spider|frie[sd]|cook\w*|eats?|penguin|dinosaur|three|dozens|volcano|nest)\b/,
    shows: `${FOLK} egg dragon hatch crack break open hold arm lap hand baby little tiny cute come pop out look smile laugh magic magical find forest cave glow shell blue red purple golden first time move shake warm`,
    draw: eggkeeper,
  },
  broomride: {
    tells: [
      /\b(?:witch\w*|wizard|girl|boy|she|he)\b/,
      /\bbroom\w*\b|\bwitch\w*\b[^.,]{0,20}\bfl(?:y|ies|ying|ys)\b/,
      /\b(?:fl(?:y|ies|ying|ys)|rid(?:e|es|ing)|moon|sky|over|through|on (?:a|her|his|the))\b/,
    ],
    unless:
      /\b(?:sweep\w*|falls?|crash\w*|fight\w*|match|race|quidditch|two|three|learn\w*|dog|owl|dragon|rain|storm)\b/,
    shows: `${FOLK} witch broom broomstick fly ride moon full night star sky over through past town village city roof cat kitten black halloween laugh cackle flight young wobble chimney lose cloud hat magic magical sunset house forest with`,
    draw: broomride,
  },
  mermaid: {
    tells: [/\b(?:mermaids?|merman|siren)\b/],
    unless:
      /\b(?:sailor|prince|boat|shark|fight\w*|two|kiss\w*|aquarium|tank|bath\w*|pirate|legs|city|castle|cave|hair dryer|fisherman|net|friends|dolphins?)\b/,
    shows: `${FOLK} mermaid merman siren underwater under surface up sunken ship wreck coral reef fish glow deep jump leap sit rock sing song comb out of water sea ocean wave moon moonlight night star sunset tail fin green blue purple red swim splash dive long beautiful look beach stone cliff`,
    draw: fading(mermaid),
  },
  unicorn: {
    tells: [/\bunicorns?\b/],
    unless:
      /\b(?:fl(?:y|ies|ying)|wings|two|fight\w*|city|beach|cloud|poop|dragon|rid(?:e|es|ing)|office|sea|herd|robot|jump\w*|gallop\w*|runs?|drinks?|sleep\w*|baby)\b/,
    shows: `${FOLK} unicorn horn mane white silver golden pink forest wood tree glade clearing meadow lake mist fog night moon star magic magical glow sparkle light step walk come out stand look touch stroke pet meet see find hand nose appear enchanted beautiful fairy tale lost`,
    // The key and the two look names are the ones the drawing function asks for, so renaming them
    // here means renaming them there.
    players: () => ({
      unicorn: {
        told: 'a white unicorn',
        size: 0.8,
        looks: { walk: { gait: 'walk', count: 8 }, stand: { gait: 'stand' } },
      },
    }),
    draw: unicorn,
  },
} satisfies Record<string, Tableau>;
