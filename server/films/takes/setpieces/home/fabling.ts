/*
 * Draws a storyteller in an armchair beside a fireplace, up to four listeners, and a glowing
 * figure that rises out of the flames. The words told pick the figure, and the progress of the
 * scene lifts and enlarges it while the listeners' faces follow. Scary words add a fright late in
 * the scene, shared by teller and listeners. The parts are joined as one drawing from back to
 * front and handed to near, which fits the camera to the box given.
 */
import { disc, fill, flame, line, mix, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, seenAs } from '../kit';
import { near } from './furnishings';

/** By the fire somebody tells how it was; and whoever listens sees it there. */

const SHIP =
  'M-120 0Q-110 60 -60 66H70Q120 50 130 -6L-120 0ZM-4 -10V-190H6V-10ZM10 -180Q100 -110 96 -24H10ZM-10 -160Q-80 -100 -84 -24H-10Z';
const DRAGON =
  'M-150 40Q-120 -30 -50 -20Q-40 -70 0 -90Q-20 -120 8 -128L60 -116Q70 -100 40 -90Q30 -50 20 -24Q70 -10 90 30Q110 70 160 40Q130 110 70 84Q40 70 10 76L0 110H-22L-26 74Q-70 70 -84 56L-90 104H-112L-106 50Q-130 40 -150 40ZM-30 -24Q-100 -150 -170 -140Q-130 -110 -140 -80Q-110 -86 -104 -54Q-80 -60 -60 -20Z';
const KNIGHT =
  'M-30 100V20Q-60 0 -44 -60Q-30 -96 0 -96Q30 -96 44 -60Q60 0 30 20V100ZM-20 -100Q-26 -150 0 -154Q26 -150 20 -100ZM60 60L120 -150L132 -144L74 64Z';
const GHOST =
  'M-70 100Q-90 -130 0 -140Q90 -130 70 100L44 74L22 100L0 74L-22 100L-44 74ZM-30 -60A12 18 0 1 0 -29 -60ZM30 -60A12 18 0 1 0 31 -60Z';
/**
 * The first row that matches wins, so the order counts: a haunted ship becomes SHIP, not GHOST.
 * The last row takes any character at all and has to stay last.
 */
const TALES: readonly (readonly [RegExp, string])[] = [
  [/\b(?:ships?|sea|pirates?|sailor\w*|fisher\w*|voyages?)\b/i, SHIP],
  [/\b(?:ghosts?|scary|horror|creepy|haunted)\b/i, GHOST],
  [/\b(?:knights?|war|battle\w*|heroe?s?|kings?)\b/i, KNIGHT],
  [/./, DRAGON],
];

export function fabling(scene: Scene): Shown {
  const { by, to, from } = scene;
  const told = scene.beat.told ?? '';
  const clock = clockOf(scene);
  // There must be at least one person in by, since nobody is made up here to tell the tale.
  const teller = by[0]!;
  const kids = to.slice(0, 4);
  const rises = from(0.26, 0.5);
  // Without a scary word this stays 0, and every scream below is switched off with it.
  const startles = /\b(?:scary|ghosts?|horror)\b/i.test(told) ? from(0.7, 0.76) : 0;
  const fire = isUpright(scene) ? 20 : 40;
  const x = isUpright(scene) ? -190 : -330;
  // One swing for both hands and the lean, so that the body goes along with the gesture.
  const wave = Math.sin(clock * 2.6);
  const tall = teller.tall;
  // Hands are points in the picture, not offsets from the body, hence x and the height of the seat
  // in each. With tall 400 and wave at 1 the first hand is at x + 156, y -326. The lips change
  // shape seven times per unit of the clock, which looks like talking.
  const tells = teller.draw({
    x,
    y: -150,
    isAloft: true,
    hands: [
      [x + 130 + 26 * wave, -150 - tall * (0.34 + 0.1 * wave)],
      [x - 20 - 20 * wave, -150 - tall * (0.3 - 0.06 * wave)],
    ],
    pose: {
      isAloft: true,
      legs: postures.sit().legs,
      face: startles > 0.4 ? 'scream' : Math.sin(clock * 1.1) > 0.3 ? 'surprise' : 'glad',
      gaze: 0.9,
      lean: 5 + 3 * wave,
      miming: Math.floor(clock * 7) % 2 ? { lips: 'grin' } : { lips: 'round' },
    },
  });
  // Built around the teller's x and joined in before the teller, who would otherwise be hidden by
  // the cushions.
  const armchair =
    rect(x - 110, -410, 150, 420, '#8E2F3C', 44) +
    rect(x - 96, -176, 220, 120, '#B0404E', 22) +
    rect(x - 60, -236, 190, 44, '#7A2834', 20) +
    rect(x - 90, -20, 22, 60, '#4A3028') +
    rect(x + 96, -60, 22, 100, '#4A3028');
  const listening = kids.map((one, i) => {
    // One listener gets the spacing of two and so doesn't drift off to the far side. Four in a
    // wide picture are 125 apart, at 60, 185, 310 and 435.
    const step = (isUpright(scene) ? 330 : 500) / Math.max(2, kids.length);
    const px = (isUpright(scene) ? 10 : 60) + i * step;
    const size = one.isPerson ? 1 : seenAs(one, 190, 300);
    // People sit by turns 56 higher and lower, so neighbours hide less of each other, and they hop
    // up by 8 in the fright. Whoever is not a person gets a size from seenAs, one common height
    // and no hands to throw up.
    return one.draw({
      x: px,
      y: one.isPerson ? 40 + (i % 2) * 56 - 8 * startles : 90,
      scale: size,
      flip: true,
      isAloft: true,
      hands:
        one.isPerson && startles > 0.4
          ? [
              [px - 50, -90 - one.tall * 0.3],
              [px + 50, -90 - one.tall * 0.3],
            ]
          : undefined,
      pose: {
        isAloft: true,
        legs: [
          [76, -34],
          [60, -52],
        ],
        arms: [
          [40, 90],
          [10, 70],
        ],
        face: startles > 0.4 ? 'scream' : rises > 0.5 ? 'surprise' : 'glad',
        gaze: 0.7,
        nod: -9 * rises,
      },
    });
  });
  const shape = TALES.find(([words]) => words.test(told.replace(/\bfire\w*/gi, '')))![1];
  // Nothing is drawn until the rise has begun. Halfway up the figure is at about y -460 with scale
  // 0.57, and the slow sines keep it floating after it has arrived. The sparks are placed inside
  // the same group, so they grow and sway along with it.
  const tale =
    rises > 0.02
      ? place(
          disc(0, -20, 190, '#FFB04A', 150, { opacity: 0.28 }) +
            fill(shape, '#FFF0B8', { opacity: 0.86 }) +
            times(8, i => disc(150 * Math.cos(i + clock), -20 + 120 * Math.sin(i * 1.7 + clock), 6, '#FFE9A0')),
          {
            x: fire + 26 * Math.sin(clock * 0.9),
            y: mix(-300, -620, rises) + 14 * Math.sin(clock * 1.7),
            scale: mix(0.2, 0.94, rises),
            turn: 4 * Math.sin(clock * 1.3),
          },
        )
      : '';
  const wide = isUpright(scene) ? 310 : 500;
  // The half-transparent dark sheet comes first and dims only what lies behind this drawing. The
  // tale follows the hearth and precedes chair and people, so it hangs before the chimney but
  // hides nobody. Its glow grows with rises and is nothing before that.
  return near(
    scene,
    rect(-3000, -3000, 6000, 6000, '#120C24', 0, { opacity: 0.5 }) +
      rect(fire - 170, -400, 340, 400, '#7A4638', 6) +
      times(6, row =>
        times(4, i =>
          rect(fire - 166 + i * 86 - (row % 2) * 0, -394 + row * 64, 80, 58, (row + i) % 2 ? '#8E5444' : '#965C4A', 4),
        ),
      ) +
      rect(fire - 200, -436, 400, 44, '#4E3226', 8) +
      fill(`M${fire - 110} 0V-210Q${fire} -300 ${fire + 110} -210V0Z`, '#160A0E') +
      line(`M${fire - 76} -10L${fire + 70} -28M${fire - 66} -30L${fire + 78} -8`, '#5A3A28', 24) +
      times(4, i => place(flame(clock * 0.8, i * 0.23), { x: fire - 54 + i * 36, y: -14, scale: 0.86 })) +
      tale +
      armchair +
      tells +
      listening.join(''),
    { left: -wide, right: wide, top: -800, low: 110 },
    {
      glow:
        shine(fire, -120, 560, '#FF9A3A', 0.36 + 0.05 * Math.sin(clock * 9)) +
        shine(fire, -600, 260 * rises, '#FFD88A', 0.3 * rises),
    },
  );
}
