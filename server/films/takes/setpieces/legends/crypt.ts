import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, shown } from '../kit';
import { bat } from './bats';

/** Who sleeps by day, and gets up when it is dark. */

const [WOOD, DARK, SILK] = ['#6A3E2A', '#43241C', '#B01E38'];

/** The lid slides, somebody sits up, and one sees their teeth. */
export function rising(scene: Scene): Shown {
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  const isUp = isUpright(scene);
  const one = by[0]!;
  const [slides, rises, sees] = [from(0.04, 0.28), from(0.26, 0.56), from(0.6, 0.68)];
  const size = 620 / one.tall;
  const hip: Point = [-30, -150];
  const body = one.act({
    x: hip[0],
    y: hip[1],
    scale: size,
    turn: -86 * (1 - rises),
    isAloft: true,
    pose: {
      isAloft: true,
      face: sees > 0.4 ? 'wicked' : 'shut',
      gaze: sees > 0.4 ? 0.4 : 0,
      legs: [
        [88 * rises, 0],
        [86 * rises, 0],
      ],
      // His arms are crossed as long as he sleeps.
      arms:
        sees > 0.4
          ? [
              [mix(30, 108, sees), mix(-110, 60, sees)],
              [mix(-30, -108, sees), mix(110, -60, sees)],
            ]
          : [
              [34, -118],
              [-34, 118],
            ],
      wind: 0.2 * sees,
      wave: clock,
    },
  });
  const [left, right, edge] = [-470, 430, -190];
  const inside =
    fill(`M${left + 30} ${edge - 44}H${right - 60}L${right} ${edge}H${left}Z`, DARK) +
    fill(`M${left + 50} ${edge - 36}H${right - 76}L${right - 30} ${edge}H${left + 20}Z`, SILK);
  const front =
    fill(`M${left} ${edge}H${right}L${right - 40} 60H${left + 40}Z`, WOOD) +
    fill(`M${left} ${edge}H${right}L${right - 6} ${edge + 30}H${left + 6}Z`, '#8A5638') +
    fill(`M${left + 40} 60L${left + 34} 34H${right - 34}L${right - 40} 60Z`, DARK) +
    rect(-14, edge + 56, 28, 128, '#D8A83E', 4) +
    rect(-50, edge + 88, 100, 28, '#D8A83E', 4) +
    times(2, i => line(`M${i ? 190 : -290} ${edge + 110}q40 40 80 0`, '#D8A83E', 12));
  // It leans against the far side at last.
  const lid = place(
    fill('M-450 -30H430L396 26H-416Z', '#7E4A32') +
      fill('M-416 26H396L392 48H-412Z', DARK) +
      rect(-60, -12, 160, 18, '#D8A83E', 4),
    { x: -20 + 330 * slides, y: edge - 36 + 50 * slides ** 2, turn: 15 * slides },
  );
  const bats = times(7, i => {
    const own = Math.max(0, from(0.5, 1) * 1.3 - i * 0.05);
    return own > 0
      ? place(bat(clock * 5 + i), {
          x: (i - 3) * 40 + (i % 2 ? -1 : 1) * 460 * own * (0.5 + (i % 3) * 0.3),
          y: -330 - 480 * own - (i % 3) * 70,
          scale: 0.6 + 0.7 * own,
        })
      : '';
  });
  const fog = times(7, i =>
    disc(-620 + i * 210 + 30 * Math.sin(clock * 0.7 + i), 90, 190, '#C8C4E8', 44, { opacity: 0.3 }),
  );
  const guests = to.slice(0, 2).map((other, i) =>
    other.draw({
      x: (isUp ? 330 : 590) + i * 130,
      y: 90,
      flip: true,
      scale: Math.min(0.9, 440 / other.tall),
      pose: { face: sees > 0.3 ? 'scream' : 'worry', lean: -8 * sees, gaze: 0.9 },
    }),
  );
  const isOpen = slides > 0.5;
  return shown(
    scene,
    rect(-3000, -3000, 6000, 6000, '#140A2A', 0, { opacity: 0.3 }) +
      bats +
      inside +
      (isOpen ? lid : '') +
      (slides > 0.25 ? body.drawing : '') +
      front +
      (isOpen ? '' : lid) +
      fog +
      guests.join(''),
    isUp ? { left: -400, right: 330, top: -700, low: 130 } : { left: -660, right: 640, top: -660, low: 130 },
    { glow: shine(hip[0], -420, 460, '#E84A5A', 0.3 * sees) },
  );
}
