/*
 * Builds one picture of a moonlit theft for the moment the scene stands at. The shares taken from
 * `from` set the order: the thief walks in, reaches up, the light comes on, and only then does the
 * thief start. Everything hangs on `goal`, `at` and `hand`, so table, jar or fridge, arm and loot
 * stay together when the frame changes shape. Darkness is a sheet laid between the furniture and
 * the thief, and `near` gets the layers with the frame and the glow.
 */
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, going, isUpright, seenAs } from '../kit';
import { near, openFridge } from './furnishings';

/** On tiptoe to what they shouldn't have; and then the light goes on, and somebody has been there all the time. */

const jar = (isOpen: number) =>
  fill('M-70 0Q-86 -110 -52 -132H52Q86 -110 70 0Z', '#BFE0EE', { opacity: 0.9 }) +
  times(
    7,
    i =>
      disc(-40 + (i % 4) * 27, -22 - Math.floor(i / 4) * 44, 24, '#C88A4A') +
      disc(-46 + (i % 4) * 27, -28 - Math.floor(i / 4) * 44, 5, '#5A3220'),
  ) +
  place(rect(-60, -24, 120, 24, '#D8483C', 10) + disc(0, -30, 13, '#D8483C'), {
    x: 90 * isOpen,
    y: -132 + 120 * isOpen,
    turn: 60 * isOpen,
  });

export function caught(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const [thief, guard] = [by[0]!, to[0]];
  const isFridge = /\bfridge|refrigerator\b/i.test(told);
  // The walk ends at 0.36, just where the reaching begins, so the arm never stretches while the
  // legs still go.
  const [creeps, reaches] = [from(0.02, 0.36), from(0.36, 0.48)];
  const light = from(0.55, 0.575);
  const after = from(0.58, 0.64);
  const goal = isUpright(scene) ? -40 : -60;
  const at: Point = [goal + 116, -258];
  const size = thief.isPerson ? 1 : seenAs(thief, 220, 360);
  const food = what?.thing;
  // Without a named food, or at the fridge, the loot is a disc in the colours of those in the jar.
  const loot = (x: number, y: number, high: number) =>
    food && !isFridge
      ? place(propOf(food, high), { x, y })
      : disc(x, y - 18, 22, '#C88A4A') + disc(x - 6, y - 24, 5, '#5A3220');
  // Follows the reach, then jumps to the face once `after` passes 0.3. In a wide frame it goes
  // from (-20, -200) to (56, -318); a thief 500 tall then has it at y -320.
  const hand: Point =
    after > 0.3
      ? [goal + 30, 40 - thief.tall * 0.72]
      : [mix(goal + 40, at[0], reaches), mix(-200, at[1] - 60, reaches)];
  // Both drawings meet at x `goal - 30` and y 40, so the change from walking to standing doesn't
  // show. The start is a hop of at most 30, and only a person gets hands to place.
  const sneaks =
    creeps < 1
      ? going(thief, { x: mix(-560, goal - 30, creeps), y: 40, scale: size }, creeps * 560, false, {
          face: 'sly',
          gaze: Math.sin(clock * 3) > 0 ? 0.9 : -0.6,
          lean: 13,
          arms: [
            [50, 120],
            [30, 110],
          ],
        }).drawing
      : thief.draw({
          x: goal - 30,
          y: 40 - (light > 0 && after < 0.6 ? 30 * Math.sin(after * Math.PI) : 0),
          scale: size,
          hands: thief.isPerson ? [hand, [goal - 80, -thief.tall * 0.5]] : undefined,
          pose: {
            face: light > 0.5 ? 'guilty' : 'grin',
            gaze: light > 0.5 ? 0.6 : 0.9,
            nod: 0,
            lean: light > 0.5 ? -4 : 6,
          },
        });
  const x = isUpright(scene) ? 196 : 300;
  // With nobody in `to` this stays empty, and the eyes in the dark are left out too.
  const waits = guard
    ? guard.draw({
        x,
        y: 10,
        scale: guard.isPerson ? 1 : seenAs(guard, 240, 400),
        flip: true,
        pose: {
          ...postures.folded(),
          face: /\b(?:laugh\w*|also|too|wink\w*)\b/i.test(told) ? 'laugh' : after > 0.7 ? 'smirk' : 'stern',
          gaze: 0.9,
          nod: 5,
        },
      })
    : '';
  const table =
    rect(at[0] - 110, -262, 220, 26, '#A8703E', 8) +
    rect(at[0] - 90, -240, 26, 280, '#7A4E30') +
    rect(at[0] + 64, -240, 26, 280, '#7A4E30');
  const wide = isUpright(scene) ? 300 : 460;
  // Painted after table and guard but before the thief, so it hides the first two and leaves the
  // third visible. It thins from 0.72 to nothing as the light comes.
  const dark = rect(-3000, -3000, 6000, 6000, '#080C28', 0, { opacity: 0.72 * (1 - light) });
  return near(
    scene,
    (isFridge ? place(openFridge(), { x: at[0] + 20, y: -20 }) : table + place(jar(reaches), { x: at[0], y: -260 })) +
      waits +
      dark +
      // In the dark one sees the thief, and two eyes.
      (light < 0.5 && guard
        ? [-1, 1].map(side => disc(x - 12 + side * 13, 10 - guard.tall * 0.87, 7, '#FFF6C8', 5)).join('')
        : '') +
      sneaks +
      (reaches > 0.8 ? loot(after > 0.3 && thief.isPerson ? hand[0] + 14 : hand[0] + 6, hand[1] + 20, 74) : '') +
      (light > 0.5
        ? line('M40 -820V-730', '#4A4656', 8) +
          fill('M-40 -700Q-20 -740 40 -740Q100 -740 120 -700Z', '#E8A83A') +
          disc(40, -694, 24, '#FFFBE0')
        : ''),
    { left: -wide, right: wide, top: -720, low: 90 },
    {
      glow:
        light > 0.5
          ? shine(40, -640, 560, '#FFF0B0', 0.4)
          : isFridge
            ? shine(at[0], -300, 380, '#EAF4FF', 0.35 * creeps)
            : '',
    },
  );
}
