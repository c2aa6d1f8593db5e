/*
 * Draws someone taking fresh baking out of an oven and holding it up while it steams. The told
 * words choose a brick or a white oven, the goods on the tray and whether the loaf has a face. The
 * tray's position leads: hands or paws, bread, hearts and the second glow are all derived from it,
 * so a change to its path carries them along. The stages run in order: out of the oven, the
 * smelling, then the pride that lets the hearts appear.
 */
import { disc, fill, flame, line, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, isUpright, loveHeart } from '../kit';
import { goods } from './baking';
import { near, steam } from './furnishings';

/** Out of the fire and into the light, and everybody smells it: bread, a pie, a hundred croissants. */

/** Of bricks, as in a village, or of white iron, as at home; its fire is seen through the open mouth. */
function oven(clock: number, isBrick: boolean) {
  // Built once for both ovens, around the same origin. The remainder makes the flames uneven
  // without chance: their scales are 0.5, 0.64, 0.78, 0.5 and 0.64.
  const fire =
    fill('M-112 -84V-190Q0 -300 112 -190V-84Z', '#2A1210') +
    fill('M-96 -86V-180Q0 -276 96 -180V-86Z', '#C8501E') +
    times(5, i => place(flame(clock * 0.8, i * 0.23), { x: -72 + i * 36, y: -88, scale: 0.5 + 0.14 * ((i * 7) % 3) }));
  // Odd rows are shifted by 36 for the bond. A brick is left out when its middle lies too far from
  // the centre, and from row 6 on that limit shrinks to follow the dome: 186 up to row 5, then 152
  // and 118.
  return isBrick
    ? fill('M-220 20V-300Q-200 -470 0 -480Q200 -470 220 -300V20Z', '#A8624A') +
        times(8, row =>
          times(6, i =>
            Math.abs(-190 + i * 76 - (row % 2) * 36) < 186 - Math.max(0, row - 5) * 34
              ? rect(-222 + i * 76 - (row % 2) * 36, -16 - row * 54, 70, 46, (row + i) % 3 ? '#BC7658' : '#9A5440', 5)
              : '',
          ),
        ) +
        fill('M-136 -70V-196Q0 -330 136 -196V-70H112V-190Q0 -300 -112 -190V-70Z', '#E0C4A4') +
        fire +
        rect(-150, -92, 300, 26, '#D8BC9C', 6) +
        rect(-60, -1400, 120, 930, '#8E5040')
    : rect(-190, -400, 380, 420, '#F2EEE4', 18) +
        rect(-200, -418, 400, 26, '#4A4A56', 8) +
        times(5, i => disc(-130 + i * 65, -358, 16, '#C8443A')) +
        rect(-150, -316, 300, 260, '#3A3844', 14) +
        place(fire, { y: 14, scale: 1.06 }) +
        fill('M-150 -56H150L172 0H-172Z', '#D8D4CC') +
        rect(-174, -4, 348, 18, '#B8B4AC', 6);
}

export function ovenfresh(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const isTall = isUpright(scene);
  const isBrick = /\b(?:stone|brick|village|baker\w*|wood\w*|pizza)\b/i.test(told);
  const out = from(0.16, 0.4);
  const smells = from(0.46, 0.58);
  const proud = from(0.76, 0.86);
  const hearth = isTall ? 150 : 270;
  const x = isTall ? -96 : -130;
  // An animal counts as 520 high, the same figure that is passed to sat below, so chest and tray
  // fit its drawn size.
  const high = one.isPerson ? one.tall : 520;
  const top = 30 - high;
  const start: Point = [hearth - 60, -110];
  const chest: Point = [x + 62, top + high * mix(0.5, 0.44, smells)];
  // From the mouth of the oven to the chest in an arc: halfway it is 50 above the straight line,
  // and at both ends the sine is 0.
  const tray: Point = [mix(start[0], chest[0], out), mix(start[1], chest[1], out) - 50 * Math.sin(out * Math.PI)];
  const hands: [Point, Point] = [
    [tray[0] + 62, tray[1] + 16],
    [tray[0] - 74, tray[1] + 20],
  ];
  const face = proud > 0.4 ? 'laugh' : smells > 0.3 ? 'tender' : 'glad';
  // Gets the two hand positions in swapped order as paws. When this gives nothing, as it does for
  // a person, the ordinary figure drawn below is used instead.
  const beast = one.isPerson
    ? undefined
    : sat(one, { x, y: 30, high: 520, clock, face, gaze: 0.7, nod: 6 * smells, paws: [hands[1], hands[0]] });
  const seen = one.act({
    x,
    y: 30,
    hands,
    pose: {
      lean: mix(16, mix(3, -3, proud), out),
      nod: mix(10, mix(0, 12, smells) * (1 - proud), out) + 2 * Math.sin(clock * 2),
      gaze: 0.7,
      face,
      miming: smells > 0.4 && proud < 0.3 ? { lids: 'shut' } : undefined,
    },
  });
  // The first of the others who isn't the baker; without one the place stays empty. A person is
  // scaled down to a height of 0.72 at most, so 0.9 gives a scale of 0.8.
  const kid = to.find(each => each !== one);
  const helper = kid
    ? kid.isPerson
      ? kid.draw({
          x: isTall ? 190 : 360,
          y: 66,
          scale: Math.min(1, 0.72 / kid.high),
          flip: true,
          pose: { face: smells > 0.3 ? 'cheer' : 'glad', gaze: 0.9, nod: -10 },
        })
      : (sat(kid, { x: isTall ? 190 : 340, y: 76, high: 230, clock, flip: true, face: 'glad', gaze: 0.8, nod: -10 }) ??
        '')
    : '';
  // "And the loaf yawns": it has slept in there.
  const isAwake =
    /\b(?:yawns?|yawning|wakes? up|stretch\w*|says?|smiles? at|sings?)\b/i.test(told) &&
    /\b(?:loaf|bread|cake|pie|bun|it) (?:yawn|wake|stretch|say|smile|sing)/i.test(told);
  // Both patterns have to match, and the second wants the verb right after the loaf, so a baker
  // who smiles at the bread doesn't wake it. The half sine opens the mouth and closes it again
  // within 0.5 to 0.9.
  const yawn = isAwake ? Math.sin(Math.min(1, from(0.5, 0.9)) * Math.PI) : 0;
  const waking = isAwake
    ? line(
        `M-52 ${-58 - 6 * yawn}q14 ${yawn > 0.3 ? 10 : -12} 28 0M24 ${-58 - 6 * yawn}q14 ${yawn > 0.3 ? 10 : -12} 28 0`,
        '#4A2A1A',
        8,
      ) +
      disc(0, -26, 12 + 9 * yawn, '#5E2A1E', 6 + 22 * yawn) +
      disc(-58, -34, 13, '#F0907A', 9, { opacity: 0.7 }) +
      disc(58, -34, 13, '#F0907A', 9, { opacity: 0.7 })
    : '';
  const bread = place(
    rect(-128, -4, 256, 16, isBrick ? '#A87448' : '#8A8E9C', 8) +
      place(goods(told) + waking, { scale: 1 + 0.05 * yawn }) +
      steam(clock, 0, -104, 1.1),
    { x: tray[0], y: tray[1], scale: 0.96, turn: 2 * Math.sin(clock * 2) },
  );
  const hearts = times(3, i => {
    const own = (clock * 0.4 + i / 3) % 1;
    return loveHeart(own, { x: tray[0] - 60 + i * 60, y: tray[1] - 170 - 200 * own, scale: 0.9 }, proud);
  });
  // The bread comes after the baker so that the tray lies in front of body and hands.
  return near(
    scene,
    place(oven(clock, isBrick), { x: hearth, y: 0 }) + helper + (beast ?? seen.drawing) + bread + hearts,
    { left: isTall ? -262 : -420, right: isTall ? 300 : 520, top: -640, low: 80 },
    {
      glow:
        shine(hearth, -150, 460, '#FFA64A', 0.42 + 0.05 * Math.sin(clock * 9)) +
        shine(tray[0], tray[1] - 40, 200, '#FFE6A8', 0.3 * out),
    },
  );
}
