/*
 * Three close views of a face or an eye that comes to light: a cover is taken off, shut eyes open,
 * a patch is lifted. The first two act out the figure before anything else, because they need to
 * know where its head has ended up to place the cover, the glow and the view. The third borrows a
 * finished picture of an eye and lays the patch over it.
 */
import { handWith } from '../../hands';
import { handOf, large } from '../../insert';
import { disc, fill, line, mix, place, rect, shine } from '../../kit';
import { closeTo, type Scene, type Shown } from '../../stage';
import { eye } from '../matter/still';

/** Who or what is under a mask, a helmet or a patch. */

/** It comes off, and one sees who it was all the time. */
export function unmasked(scene: Scene): Shown {
  const { by, what, from, time, players } = scene;
  const one = by[0]!;
  const off = from(0.15, 0.5);
  // What isn't a person is enlarged to a height of at least 420, so 210 is doubled, and what is
  // taller already keeps its size.
  const seen = one.act({
    pose: one.isPerson ? { gaze: 0.15, face: off > 0.7 ? 'sly' : 'calm' } : undefined,
    ...(one.isPerson ? {} : { scale: Math.max(1, 420 / one.tall) }),
  });
  const [x, y] = seen.head;
  const size = one.isPerson ? 150 * one.high : 190;
  // If nothing that can be drawn is named as the cover, a plain mask with two eyeholes and a mouth
  // stands in.
  const cover = what?.thing
    ? place(large(what, size, size * 1.25), { x: 0, y: size * 0.6 })
    : fill(
        `M${-size * 0.5} ${-size * 0.62}H${size * 0.5}V${size * 0.2}Q0 ${size * 0.9} ${-size * 0.5} ${size * 0.2}Z`,
        '#E8E0D4',
      ) +
      disc(-size * 0.2, -size * 0.12, size * 0.1, '#14101A', size * 0.06) +
      disc(size * 0.2, -size * 0.12, size * 0.1, '#14101A', size * 0.06) +
      line(`M${-size * 0.18} ${size * 0.3}H${size * 0.18}`, '#7A6A64', 4);
  // Somebody else takes it off if another person is there; otherwise it is one's own hand.
  const hand = players.find(other => other.isPerson && other !== one) ?? one;
  // Cover and hand are placed as one, so they move together: halfway they are 160 to the side, 30
  // up and turned by 17 degrees. From 0.98 on they are left out.
  return {
    drawing:
      seen.drawing +
      (off < 0.98
        ? place(cover + place(handWith(handOf(hand), 'pinch'), { x: size * 0.46, y: size * 0.1, scale: 0.36 }), {
            x: x + 320 * off,
            y: y - 30 * Math.sin(off * Math.PI),
            turn: 34 * off,
          })
        : ''),
    view: closeTo([x, y], mix(2.5, 3, time)),
    isNear: true,
    isAlone: true,
  };
}

/** A face with shut eyes, from near by: they open, and look at us. */
export function openingEyes(scene: Scene): Shown {
  const { by, from, time } = scene;
  const one = by[0]!;
  const open = from(0.4, 0.58);
  const seen = one.act({
    pose: { gaze: 0.1, face: open > 0.5 ? (scene.mood ?? 'calm') : 'shut', nod: 6 * (1 - open) },
  });
  const [x, y] = seen.head;
  // Dividing the zoom by the height lets a small face fill the picture as a large one does: for
  // 0.5 it starts at 8.2 instead of 4.1.
  return {
    drawing: seen.drawing,
    glow: shine(x, y, 240 * one.high * open, '#FFF0D0', 0.22),
    view: closeTo([x, y - 34 * one.high], mix(4.1, 4.9, time) / one.high),
    isNear: true,
    isAlone: true,
  };
}

/** The patch goes up, and there is an eye like any other. */
export function underPatch(scene: Scene): Shown {
  const up = scene.from(0.1, 0.45);
  // The eye gets the scene without its targets, its thing and the others, so that none of them can
  // find their way into its picture.
  const shown = eye({ ...scene, to: [], what: undefined, others: [] });
  const hand = handOf(scene.by[0] ?? {});
  const patch =
    fill('M-660 -420Q0 -560 660 -420Q720 120 300 380Q0 500 -300 380Q-720 120 -660 -420Z', '#16121C') +
    line('M-600 -370Q0 -500 600 -370Q650 100 270 330Q0 440 -270 330Q-650 100 -600 -370Z', '#4A4054', 9, {
      strokeDasharray: '30 20',
    }) +
    rect(-2200, -470, 4400, 60, '#16121C');
  // The drawing has to come after the spread, or the bare eye would replace the one with the patch
  // on it.
  return {
    ...shown,
    drawing:
      shown.drawing +
      (up < 0.99
        ? place(patch + place(handWith(hand, 'pinch'), { x: 330, y: 330, scale: 1.5, turn: 20 }), {
            y: -1250 * up,
            turn: -10 * up,
          })
        : ''),
  };
}
