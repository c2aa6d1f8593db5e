/*
 * Draws three scenes between people: a proposal with its answer, a reunion that ends in a whirl,
 * and a dance with or without a player. Each function cuts the scene into overlapping or
 * successive stretches with `from`, and lets those values move the bodies, faces and hands, so a
 * picture depends on its scene alone and nothing is kept between calls. The parts are strings
 * joined from back to front, so their order decides who covers whom. `shown` then adds the view,
 * from a box that is narrower in an upright picture.
 */
import { disc, fill, line, mix, type Point, place, shine, times } from '../kit';
import { postures } from '../postures';
import { type Player, propOf, type Scene, type Shown } from '../stage';
import { answering, clockOf, confetti, going, isUpright, onlookers, passerby, seenAs, shown } from './kit';

/** Proposals, and those who have missed each other. */

const hearts = (clock: number, x: number, y: number, part: number) =>
  part <= 0
    ? ''
    : times(4, i => {
        // The four run a quarter of the cycle apart: at clock 0 they stand at 0, 0.25, 0.5 and
        // 0.75. Each has faded to nothing just as it wraps round, so its leap back to the bottom
        // isn't seen.
        const own = (clock * 0.42 + i / 4) % 1;
        return place(
          fill('M0 14C-34 -10 -18 -36 0 -18C18 -36 34 -10 0 14Z', '#FF5A78', { opacity: (1 - own) * part }),
          {
            x: x + (i - 1.5) * 96 + 20 * Math.sin(own * 8),
            y: y - 280 * own,
            scale: 1.2 + own * 0.6,
          },
        );
      });

/**
 * One match turns the whole second half: tears, no hearts or confetti, startled onlookers, and the
 * other one running off. Whatever doesn't match counts as a yes.
 */
const REFUSES =
  /\b(?:says? no|refus\w*|runs? (?:away|off)|walks? (?:away|off)|leaves|slaps?|turns? (?:him|her) down|laughs? at)\b/;

/** On one knee with a ring; and then the answer. */
export function proposing(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const [one, other] = [by[0]!, to[0]!];
  const no = REFUSES.test(told);
  const wide = isUpright(scene) ? 130 : 160;
  const kneels = from(0.1, 0.26);
  const asks = from(0.26, 0.36);
  const answer = from(0.54, 0.64);
  // Hands, ring and glow all take their place from this point, so they stay together when it is
  // moved. For a giver with `high` 1 it is at -10, -300, or at 20, -300 in an upright picture.
  const ring: Point = [-wide + 150, -300 * one.high];
  const left = one.draw({
    x: -wide,
    y: 30,
    hands: asks > 0.1 ? [ring, [ring[0] - 30, ring[1] + 14]] : undefined,
    pose: {
      legs: kneels > 0.05 ? postures.kneel(0, kneels).legs : undefined,
      face: answer > 0.3 ? (no ? 'crying' : 'laugh') : 'love',
      gaze: 0.9,
      nod: -12 * kneels,
      wept: no ? answer * 2 : 0,
    },
  });
  // Stays 0 after a yes, so the running branch below can't be entered. After a no it starts at
  // 0.68, once the answer has been given in full at 0.64.
  const away = no ? from(0.68, 1) : 0;
  // A small animal is enlarged to be seen beside people: one that is 100 tall and 100 wide gets
  // 2.8. The 460 caps large ones, so that 600 by 600 shrinks to about 0.77. `head` has to use the
  // same size, or the hands and hearts would miss it.
  const size = other.isPerson ? 1 : seenAs(other, 280, 460);
  const head = -other.tall * size * 0.86;
  const glad = !no && answer > 0.1;
  // The runner starts from the same x, y and scale as the one who stood there, so the change of
  // drawing brings no jump. Only the flip is dropped, which turns them away from the ring. At the
  // end they are 620 further on, past the right edge of the box.
  const right =
    away > 0.02
      ? going(other, { x: wide + 620 * away, y: 30, scale: size }, clock * 420, true, { face: 'scream' }).drawing
      : other.draw({
          x: wide,
          y: 30 - (glad ? 34 * Math.abs(Math.sin(clock * 5)) : 0),
          scale: size,
          flip: true,
          // Both hands at her face, and then in the air.
          hands:
            other.isPerson && asks > 0.4 && answer < 0.2
              ? [
                  [wide - 44, head + 26],
                  [wide + 30, head + 30],
                ]
              : undefined,
          pose: glad
            ? { ...postures.up(clock, answer), face: 'cheer' }
            : { face: answer > 0.2 ? 'disgust' : asks > 0.3 ? 'shocked' : 'glad', gaze: 0.8, nod: 10 },
        });
  const sparkle =
    asks > 0.3 && away < 0.1
      ? place(propOf({ name: 'ring' }, 92), { x: ring[0] + 16, y: ring[1] - 4 }) +
        line(
          `M${ring[0] + 16} ${ring[1] - 130}v-30M${ring[0] - 34} ${ring[1] - 104}l-20 -20M${ring[0] + 66} ${ring[1] - 104}l20 -20`,
          '#FFFFFF',
          7,
          { opacity: 0.5 + 0.5 * Math.sin(clock * 8) },
        )
      : '';
  return shown(
    scene,
    onlookers(scene, {
      xs: isUpright(scene) ? [-300, 310] : [-500, -370, 390, 520],
      y: -70,
      scale: 0.84,
      how: answer > 0.2 ? (no ? 'startle' : 'cheer') : 'look',
      part: Math.max(0.2, answer),
    }) +
      left +
      right +
      sparkle +
      hearts(clock, 0, head, glad ? answer : 0) +
      confetti(clock, glad ? answer : 0),
    { left: isUpright(scene) ? -360 : -540, right: isUpright(scene) ? 360 : 540, top: -650, low: 70 },
    { glow: shine(ring[0] + 16, ring[1] - 60, 190, '#FFF4C8', 0.5 * asks) },
  );
}

/** One waits, the other comes running, and then nobody's feet are on the ground. */
export function reuniting(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const clock = clockOf(scene);
  const [comes, waits] = [by[0]!, to[0]!];
  const runs = from(0.12, 0.46);
  const jump = from(0.44, 0.54);
  // Before this the two are still closing in, and neither the whirl nor the change of sides may
  // begin. The flowers fall and the hearts rise from the same moment.
  const holds = jump >= 0.98;
  const whirl = holds ? Math.sin((clock - 2.6) * 3.4) : 0;
  const size = comes.isPerson ? 1 : seenAs(comes, 210, 460);
  // Measured after scaling. Beside somebody 520 tall, whoever is under 416 counts as small and is
  // lifted by about 177 instead of 70, up to the other's arms.
  const small = comes.tall * size < waits.tall * 0.8;
  const edge = isUpright(scene) ? 560 : 760;
  const loot = what?.thing;
  const drop = loot && holds;
  const arm: Point = [70, -waits.tall * 0.66];
  const flip = holds && whirl < 0;
  // Both bodies and their hands multiply their x by this, so the pair is mirrored as one. With -1
  // the one who waited moves from -50 to 50, and the first hand from 84 to -84; a place left out
  // here would tear the embrace apart.
  const way = flip ? -1 : 1;
  const left = (one: Player) =>
    one.draw({
      x: -50 * way,
      y: 30,
      flip,
      hands: one.isPerson
        ? jump > 0.1
          ? [
              [way * arm[0] * 1.2, arm[1]],
              [way * arm[0], arm[1] + 50],
            ]
          : runs > 0.1
            ? [
                [150, -one.tall * 0.78],
                [70, -one.tall * 0.76],
              ]
            : undefined
        : undefined,
      holds: undefined,
      pose: { face: holds ? 'laugh' : runs > 0.1 ? 'cheer' : 'calm', gaze: 0.9, lean: holds ? -7 : 3 * runs },
    });
  // The run ends at 190 and the leap starts from 180, so the two drawings meet. The sine adds an
  // arc of 60 at mid-leap and is back at 0 on landing, where only the lift remains.
  const right =
    jump <= 0.02
      ? going(comes, { x: mix(edge, 190, runs), y: 30, scale: size, flip: true }, clock * 520, true, {
          face: 'cheer',
          arms: [
            [110, 100],
            [80, 96],
          ],
        }).drawing
      : comes.draw({
          x: way * mix(180, small ? 66 : 56, jump),
          y: 30 - (small ? waits.tall * 0.34 : 70) * jump - 60 * Math.sin(jump * Math.PI),
          scale: size,
          flip: !flip,
          isAloft: true,
          turn: -way * (comes.isPerson ? 9 + 8 * Math.abs(whirl) : 34 * jump),
          hands: comes.isPerson
            ? [
                [-way * 50, -waits.tall * 0.82],
                [-way * 70, -waits.tall * 0.76],
              ]
            : undefined,
          pose: {
            legs: [
              [-10, -74],
              [-24, -92],
            ],
            face: 'laugh',
            gaze: 0.9,
            wind: 0.4,
          },
        });
  const flowers = loot
    ? place(propOf(loot, 120), drop ? { x: -200, y: 60, turn: 80 } : { x: 60, y: -waits.tall * 0.5 })
    : '';
  return shown(
    scene,
    onlookers(scene, {
      xs: isUpright(scene) ? [-310, 320] : [-500, -370, 400, 530],
      y: -80,
      scale: 0.82,
      how: holds ? 'clap' : 'look',
      part: from(0.54, 0.62),
    }) +
      left(waits) +
      right +
      flowers +
      hearts(clock, 0, -waits.tall, holds ? 1 : 0),
    { left: isUpright(scene) ? -360 : -540, right: isUpright(scene) ? 360 : 540, top: -700, low: 80 },
  );
}

/** Somebody plays, most pass by, and one can't keep still. */
export function dancing(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const dancers = by.slice(0, 4);
  const wet = /\brain\w*|\bpuddles?\b/.test(told);
  const beats = clock * 2.1;
  const [player] = to;
  // Scales sway, hop and turn, so the dancers grow into it from standing still. With nobody
  // playing it is 1, and they dance from the first frame.
  const begin = player ? from(0.3, 0.42) : 1;
  const dance = (one: Player, i: number) => {
    const room = player ? 150 : dancers.length > 2 ? 190 : 240;
    // Centres the row, and moves it right to leave room for a player: two dancers alone stand at
    // -120 and 120, three with a player at 0, 150 and 300.
    const x = (player ? 150 : 0) + (i - (dancers.length - 1) / 2) * room;
    // Half a beat is a quarter of the sway, so when one dancer is furthest out the next is in the
    // middle. The hop uses the cosine of the same value: highest in the middle, feet down at
    // either side.
    const own = beats + i * 0.5;
    const side = Math.sin(own * Math.PI);
    const up = 30 * Math.abs(Math.cos(own * Math.PI)) * begin;
    const size = one.isPerson ? 1 : seenAs(one, 260, 460);
    return one.draw({
      x: x + 46 * side * begin,
      y: 40 - up,
      scale: size,
      flip: Math.floor(own / 2) % 2 === 1 && begin > 0.5,
      turn: one.isPerson ? 0 : 12 * side * begin,
      pose:
        begin < 0.3
          ? { gaze: -0.8, face: 'surprise' }
          : {
              arms: [
                [110 + 40 * side, 150 + 24 * side],
                [-110 + 40 * side, -150 + 24 * side],
              ],
              legs:
                side > 0
                  ? [
                      [44, -34],
                      [-8, -4],
                    ]
                  : [
                      [8, 2],
                      [-40, -78],
                    ],
              lean: 9 * side,
              face: 'laugh',
              nod: 6 * side,
              wind: 0.3,
            },
    });
  };
  const music = player
    ? times(5, i => {
        const own = (clock * 0.42 + i / 5) % 1;
        return place(
          line('M0 0V-34L20 -42V-8', '#FFFFFF', 6, { opacity: 1 - own }) +
            disc(-7, 0, 9, '#FFFFFF', 7, { opacity: 1 - own }) +
            disc(13, -8, 9, '#FFFFFF', 7, { opacity: 1 - own }),
          { x: -150 + 260 * own + 20 * i, y: -430 - 240 * own, scale: 1.2 },
        );
      })
    : '';
  // One value moves the bowing hand, the bow, the head and the instrument, so they can't drift
  // apart.
  const bow = Math.sin(clock * 6);
  const plays = player
    ? player.draw({
        x: isUpright(scene) ? -190 : -230,
        y: 20,
        hands: [
          [(isUpright(scene) ? -190 : -230) + 118, -player.tall * 0.74],
          [(isUpright(scene) ? -190 : -230) + 60 + 26 * bow, -player.tall * 0.68 - 10 * bow],
        ],
        pose: { nod: 9 + 4 * bow, lean: 3 * bow, face: 'shut' },
      }) +
      place(place(propOf(scene.what?.thing ?? { name: 'violin' }, 250), { y: 125 }), {
        x: (isUpright(scene) ? -190 : -230) + 66,
        y: -player.tall * 0.72,
        turn: 68 + 2 * bow,
      }) +
      line(
        `M${(isUpright(scene) ? -190 : -230) + 20 + 40 * bow} ${-player.tall * 0.62}L${(isUpright(scene) ? -190 : -230) + 140 + 40 * bow} ${-player.tall * 0.84}`,
        '#F4E6D0',
        7,
      ) +
      disc(isUpright(scene) ? -60 : -90, 84, 60, '#2A2C38', 15) +
      disc(isUpright(scene) ? -60 : -90, 80, 34, '#F0B43A', 8)
    : '';
  // They walk from -900 to 1000 and start again. At time 0 they are at -900 and 0, so the street
  // isn't empty at the beginning.
  const strangers = player
    ? times(
        2,
        i =>
          going(
            passerby(i + 4),
            { x: -900 + ((time * 1500 + i * 900) % 1900), y: -100, scale: 0.8 },
            clock * 260 + i * 90,
          ).drawing,
      )
    : '';
  const splash = wet
    ? times(8, i => disc(-160 + i * 46, 50 - 60 * Math.abs(Math.sin(beats * 3 + i)), 8, '#BFE6FA'))
    : '';
  // The puddle lies over the player's things but under the dancers, and the drops go in front of
  // their feet.
  return shown(
    scene,
    strangers +
      plays +
      (wet ? disc(0, 50, 300, '#8ECBEA', 34, { opacity: 0.6 }) : '') +
      dancers.map(dance).join('') +
      splash +
      music,
    {
      left: isUpright(scene) ? -340 : -500,
      right: isUpright(scene) ? 340 : 500,
      top: -690,
      low: 90,
    },
  );
}
