/*
 * Draws someone walking with a lantern through a dark forest while a many-legged body slides
 * closer behind. A few progress values set the story: the beast comes, its eyes open, and the
 * walker hears it and stands still. The figure is made before the picture is joined, because the
 * lantern and its light hang from the hand position that act returns. The beast is laid between
 * two rows of trees, which is what hides it in part.
 */
import { beam } from '../../../../../art/lib/svg';
import { held } from '../../holding';
import { disc, fill, line, many, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { mist } from './mist';
import { composed, squareOf } from './square';

/** What moves between the trees. */

const paperLantern =
  line('M0 0V26', '#2A1A1E', 5) +
  rect(-24, 24, 48, 12, '#3A1A1E', 4) +
  fill('M-26 36Q-64 74 -26 116H26Q64 74 26 36Z', '#E8302E') +
  fill('M-10 36Q-24 74 -10 116H10Q24 74 10 36Z', '#FF8A5A') +
  rect(-24, 114, 48, 11, '#3A1A1E', 4) +
  line('M0 126V150', '#E8B04A', 5);

/** "A girl with a red lantern in a dark forest, and something moves between the trees behind her." */
export function stalked(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  // The scene must have at least one performer, since everything about the walker is read from it.
  const one = scene.by[0]!;
  // Decides between the paper lantern drawn here and a held prop, and swaps the colours of light
  // and eyes, so the eyes differ from the lantern's glow.
  const isRed = /\bred\b/i.test(told);
  const tone = isRed ? '#FF5A3A' : '#FFB85A';
  const comes = from(0.2, 0.74);
  // The factor 0.1 is a blink: it lasts about 0.2 of now and comes back roughly every 2.7.
  const opens = from(0.56, 0.64) * (Math.sin(now * 2.3) > 0.97 ? 0.1 : 1);
  const hears = from(0.7, 0.76);
  // Here w is half the width of the trunk. The roots spread to 2.6 times that, and the two
  // branches start at fixed heights whatever low is.
  const trunk = (x: number, w: number, colour: string, low: number) =>
    fill(
      `M${x - w} -1400L${x - w * 0.9} ${low - 60}Q${x - w * 1.5} ${low} ${x - w * 2.6} ${low + 16}H${x + w * 2.6}Q${x + w * 1.5} ${low} ${x + w * 0.9} ${low - 60}L${x + w} -1400Z`,
      colour,
    ) +
    line(
      `M${x} ${-330}Q${x + w * 3} ${-400} ${x + w * 6} ${-520}M${x} -190Q${x - w * 3} -260 ${x - w * 5} -350`,
      colour,
      w * 0.6,
    );
  // Spreads the trunks from -900 to 900 with both ends included, so count must be at least 2 or
  // the division has a zero below. Seven trunks stand 300 apart, thirteen stand 150 apart.
  const row = (count: number, seed: number, w: number, colour: string, low: number) =>
    many(count, seed, ({ between }, i) =>
      trunk(-900 + (i * 1800) / (count - 1) + between(-40, 40), w * between(0.8, 1.2), colour, low),
    );
  // A body that is higher than the trees let one see, and far too many legs.
  const bx = mix(430, 130, comes);
  // Ten legs in five pairs, even ones left and odd ones right. For i = 7 the pair is 3, so the
  // knee is 258 to the right of bx and the foot 422, give or take the step. Math.max lets a foot
  // rise but never sink below 236.
  const legs = times(10, i => {
    const side = i % 2 ? 1 : -1;
    const nth = Math.floor(i / 2);
    const step = Math.sin(now * 3.4 + i * 1.9);
    const knee: Point = [bx + side * (120 + nth * 46), -330 - nth * 16 + 16 * step];
    const foot: Point = [bx + side * (170 + nth * 84) + 30 * step, 236 - Math.max(0, step) * 50];
    return line(`M${bx + side * 50} -210L${knee[0]} ${knee[1]}L${foot[0]} ${foot[1]}`, '#0A0C1A', 20 - nth);
  });
  // Two rows of four, the outer eyes 9 higher than the inner ones. Only the height is multiplied
  // by opens, so they open like slits.
  const eyes = times(8, i => {
    const [ex, ey] = [bx - 66 + (i % 4) * 44, -236 + Math.floor(i / 4) * 36 + Math.abs((i % 4) - 1.5) * -9];
    return disc(ex, ey, 12 - (i % 3) * 2, isRed ? '#FFE08A' : '#FF5A3A', (12 - (i % 3) * 2) * opens);
  });
  const beast = legs + disc(bx, -210, 130, '#0A0C1A', 96) + disc(bx + 90, -262, 140, '#0A0C1A', 116) + eyes;
  // Brings different bodies to a like size. A person of high 1.3 gets 0.8; anyone else is fitted
  // to 330 tall, but enlarged at most threefold.
  const size = one.isPerson ? 1.04 / Math.max(0.72, one.high) : Math.min(3, 330 / one.tall);
  const tall = one.tall * size;
  const x = -150 + 26 * Math.sin(now * 0.4);
  const y = 376;
  const step = now * 1.5;
  const lantern: Point = [x + 104, y - tall * 0.5];
  // Bobbing fades as hears rises, and the leg swing is dropped at 0.2, so the walker stops before
  // the frightened face appears at 0.3. A person gets a hand on the lantern, and the held prop
  // only when the lantern isn't red; otherwise both would be drawn.
  const girl = one.act({
    x,
    y: y - 4 * Math.abs(Math.sin(step * 3.1)) * (1 - hears),
    scale: size,
    holds: one.isPerson && !isRed ? [{ ...held({ name: 'lantern' }, { size: 1.5 }), turn: 0 }, undefined] : undefined,
    hands: one.isPerson ? [lantern, undefined] : undefined,
    pose: {
      face: hears > 0.3 ? 'fear' : 'worry',
      gaze: hears > 0.3 ? 0.95 : 0.7 * Math.sin(now * 1.6),
      lean: -5 * hears,
      wind: 0.2,
      wave: now,
      legs:
        hears > 0.2
          ? undefined
          : [
              [9 * Math.sin(step * 3.1), 0],
              [-9 * Math.sin(step * 3.1), -8],
            ],
    },
  });
  // The beast goes after the far row and before the near one, so trunks pass in front of it. The
  // red lantern is placed after the walker, at the returned far hand, and the glow uses the same
  // point to stay with it.
  return composed(
    square,
    rect(-1400, -1400, 2800, 1700, beam(['#080C22', '#1A2A4E', '#3A5A6E'], 0, -800, 0, 240)) +
      starlight(40, -300, { time: scene.time, top: -800, wide: 800 }) +
      row(13, 4, 17, '#2A4460', 190) +
      rect(-1400, 190, 2800, 1300, '#22384E') +
      mist(now, 190, '#5A7A8E', 0.24) +
      (comes > 0 ? beast : '') +
      row(7, 9, 36, '#142238', 262) +
      rect(-1400, 258, 2800, 1300, beam(['#182A3C', '#0A1020'], 0, 258, 0, 700)) +
      mist(now * 1.4, 280, '#4A6A7E', 0.16, 8) +
      shine(lantern[0], lantern[1] + 60, 480, isRed ? '#C83A2A' : '#C8802E', 0.6) +
      girl.drawing +
      (isRed ? place(paperLantern, { x: girl.far[0], y: girl.far[1], turn: 5 * Math.sin(now * 2.4) }) : '') +
      trunk(-560, 66, '#060A16', 560) +
      trunk(560, 74, '#060A16', 580) +
      times(12, i =>
        fill(
          `M${-620 + i * 110} 620Q${-600 + i * 110 + 10 * Math.sin(now + i)} ${470 + (i % 3) * 30} ${-570 + i * 110} 620Z`,
          '#060A16',
        ),
      ),
    {
      push: 0.05,
      near: 1 + 0.1 * from(0.6, 0.9),
      at: [0, 0],
      up: 10,
      glow:
        shine(girl.far[0], girl.far[1] + 70, 330, tone, 0.7 + 0.08 * Math.sin(now * 11)) +
        shine(bx, -220, 200, isRed ? '#FFE08A' : '#FF5A3A', 0.3 * opens),
    },
  );
}
