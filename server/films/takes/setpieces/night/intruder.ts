/*
 * Draws one moment of somebody coming into a dark study, switching on the lamp and finding the
 * chair taken. The light jumps in steps on the scene's own time, while walking, reaching,
 * recoiling and the sitter's turn run as smooth shares beside it. The sitter is there from the
 * start, under a dark sheet that the lamp takes away. So the spans depend on each other: the reach
 * must end where the light comes on, and the shock must come after it.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { curl } from '../adventure/frame';
import { extra, going } from '../kit';
import { composed, squareOf } from './square';
import { mixed, study } from './study';

/** Somebody was there first. */

/** "He switches on the lamp, and somebody is already sitting in his chair." */
export function intruder(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  // The scene has to bring at least one who acts; without one the drawing below fails.
  const one = scene.by[0]!;
  // Whoever the scene is aimed at sits in the chair, or else the first other person in it, or else
  // a stock figure, so the chair is not left empty.
  const other = scene.to[0] ?? scene.others.find(each => each.isPerson) ?? extra('a man in a black suit');
  const isSmiling = /\bsmil\w*|\bgrin\w*/i.test(told);
  const [comes, reaches, sees] = [from(0, 0.22), from(0.22, 0.32), from(0.37, 0.43)];
  // Dark until the reach ends at 0.32, one short step at 0.6, then full light. It jumps on
  // purpose: a slow fade would not look like a switch.
  const lit = scene.time < 0.32 ? 0 : scene.time < 0.34 ? 0.6 : 1;
  const turns = from(0.48, 0.6);
  // Walks up to -252, then shrinks back to -274 at the sight.
  const x = mix(-640, -252, comes) - 22 * sees;
  const lampAt: Point = [-78, 10];
  const chair = (part: number) =>
    fill('M-118 300V-110Q-118 -232 0 -240Q118 -232 118 -110V300Z', part ? '#7A3430' : '#5A2824') +
    times(6, i => disc(-60 + (i % 3) * 60, -150 + Math.floor(i / 3) * 90, 7, '#4A1E1C')) +
    line('M-104 -100Q-104 -218 0 -226Q104 -218 104 -100', '#9A4A42', 7);
  // The sitter turns round at half of turns and changes face only a little later, at 0.6, so the
  // look comes after the turn. A thing instead of a person is fitted to the chair: one 660 tall is
  // drawn at half size, a tiny one at three times its size at most.
  const sitter = other.isPerson
    ? other.draw({
        x: 116,
        y: 372,
        scale: 1.1,
        flip: turns > 0.5,
        isAloft: true,
        hands: [
          [78, 92],
          [150, 92],
        ],
        pose: {
          face: turns > 0.6 ? (isSmiling ? 'wicked' : 'smirk') : 'stern',
          gaze: turns > 0.5 ? 0.7 : 0.2,
          nod: 2 * Math.sin(now * 1.3),
        },
      })
    : other.draw({
        x: 116,
        y: 110,
        scale: Math.min(3, 330 / Math.max(other.tall, other.wide)),
        flip: true,
        isAloft: true,
      });
  const desk =
    rect(-170, 82, 600, 30, '#8A5A3E', 8) +
    rect(-146, 110, 552, 282, beam(['#6E4430', '#4A2C24'], 0, 110, 0, 390)) +
    rect(-126, 134, 160, 80, '#7E5038', 6) +
    rect(226, 134, 160, 80, '#7E5038', 6) +
    rect(-66, 168, 40, 9, '#D8B060', 4) +
    rect(286, 168, 40, 9, '#D8B060', 4) +
    rect(190, 66, 130, 18, '#F0E8D4', 3) +
    rect(206, 54, 110, 14, '#D8CCB0', 3);
  const lamp =
    rect(lampAt[0] - 34, 70, 68, 14, '#C8A24A', 6) +
    line(`M${lampAt[0]} 72Q${lampAt[0] - 10} 10 ${lampAt[0] + 6} -14`, '#C8A24A', 9) +
    fill(
      `M${lampAt[0] - 66} 6Q${lampAt[0] - 56} -46 ${lampAt[0] + 6} -48Q${lampAt[0] + 68} -46 ${lampAt[0] + 78} 6Z`,
      '#2E8A5E',
    ) +
    (lit ? rect(lampAt[0] - 60, 4, 132, 10, '#FFF4C8', 5) : '');
  // A walking figure until they have arrived, then a standing one with hands of its own. The first
  // hand goes out to the lamp and is drawn back as sees grows, because the reach is multiplied by
  // what is left of it; the other flies up once sees passes 0.4.
  const person =
    comes < 1
      ? going(one, { x, y: 366, scale: 1.2 }, now * 330).drawing
      : one.draw({
          x,
          y: 366,
          scale: one.isPerson ? 1.2 : Math.min(3, 400 / one.tall),
          hands: one.isPerson
            ? [mixed([x + 70, 90], [lampAt[0] - 20, 40], reaches * (1 - sees)), sees > 0.4 ? [x + 84, -60] : undefined]
            : undefined,
          pose: { face: sees > 0.4 ? 'shocked' : 'stern', gaze: 0.95, lean: mix(7 * reaches, -9, sees) },
        });
  const stripes = times(8, i =>
    fill(`M-180 ${-250 + i * 50}L520 ${40 + i * 74}v26L-180 ${-232 + i * 50}Z`, '#FFD8A0', { opacity: 0.05 }),
  );
  // The dark sheet lies over everything, at opacity 0.6 without light, 0.24 in the short step and
  // 0 in full light. The desk comes after the sitter, to hide their legs.
  const drawing =
    study(now) +
    place(chair(lit), { x: 116, y: 20 }) +
    sitter +
    (/\b(?:smok\w*|cigar\w*)\b/i.test(told) ? curl(70, -40, now, lit, 1.1) : '') +
    desk +
    lamp +
    (lit ? fill('M-138 12H-6L300 500H-420Z', '#FFE8A8', { opacity: 0.14 * lit }) : '') +
    stripes +
    person +
    rect(-1600, -1600, 3200, 3200, '#06050F', 0, { opacity: 0.6 * (1 - lit) });
  // Both glows are multiplied by lit, so none of them gives the sitter away in the dark.
  return composed(square, drawing, {
    push: 0.04,
    near: 1 + 0.16 * from(0.58, 0.8),
    at: [-30, -20],
    up: 20,
    glow: shine(lampAt[0], 20, 480, '#FFD890', 0.62 * lit) + shine(130, -90, 240, '#FFD890', 0.25 * lit),
  });
}
