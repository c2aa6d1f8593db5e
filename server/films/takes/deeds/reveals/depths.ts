/*
 * Looks straight up a well, with rings of stone around a disc of sky and a head that comes in over
 * the rim. The picture is stacked from the outside inwards, since each smaller disc covers the
 * middle of the one before, and dust and a dark curve go over it at the end.
 */
import { shade } from '../../../../../art/lib/colour';
import { circle } from '../../../../../art/lib/path';
import { group, place } from '../../../../../art/lib/svg';
import { disc, fill, many, mix, rect, shine, sway, times } from '../../kit';
import type { Scene, Shown } from '../../stage';

/** From the bottom of a well: a round of sky, and somebody who looks down into the dark, where one is oneself. */
export function overEdge(scene: Scene): Shown {
  const { by, time, seconds, from, isNight } = scene;
  const one = by[0]!;
  const now = time * seconds;
  const sky = isNight ? '#33487E' : '#BFE2EE';
  const [r, up] = [250, from(0.08, 0.5)];
  const seen = one.act({
    isAloft: true,
    pose: { nod: 14, gaze: 0.1, face: time > 0.7 ? 'shocked' : 'puzzled', wind: 0.2 },
  });
  // Dividing by the height makes a small person appear as large as a tall one: a height of 0.5
  // gives a scale of 3.
  const size = 1.5 / one.high;
  const rings = [980, 780, 610, 470, 360].map((ring, i) => {
    const tone = shade('#6E6A80', 0.78 - i * 0.14);
    const count = 15;
    return (
      disc(0, 0, ring, tone) +
      times(count, j => {
        // Fifteen joints stand 24 degrees apart, and odd rings are turned by half of that, 12, so
        // that the joints don't line up from ring to ring.
        const turn = (360 / count) * (j + (i % 2) / 2);
        return place(rect(-5, -ring, 10, ring * 0.3, shade(tone, 0.35)), { turn });
      }) +
      disc(0, 0, ring * 0.79, shade(tone, 0.35))
    );
  });
  // Taking off the head's own place, scaled, centres the face on the sky. It starts at 425, below
  // the round of radius 250 that clips it, and rises to 40.
  return {
    drawing:
      rect(-3000, -3000, 6000, 6000, '#07060E') +
      rings.join('') +
      disc(0, 0, r + 18, '#8E8AA0') +
      disc(0, 0, r, sky) +
      group(
        { clip: circle(0, 0, r) },
        many(isNight ? 22 : 0, 5, ({ between }) => disc(between(-r, r), between(-r, r), between(1.5, 4), '#FFFFFF')) +
          place(seen.drawing, {
            x: -seen.head[0] * size,
            y: mix(r * 1.7, 40, up) - seen.head[1] * size + 4 * sway(now, 0.5),
            scale: size,
          }),
      ) +
      many(16, 3, ({ between }) => {
        // Each speck has its own start and begins again every four seconds. It has faded to
        // nothing by then, so the jump back doesn't show.
        const age = (now * 0.25 + between(0, 1)) % 1;
        return disc(between(-r, r) * (1 + age), between(-r, r) * (1 + age), 2 + 5 * age, '#FFF6DC', undefined, {
          opacity: 0.5 * (1 - age),
        });
      }) +
      fill('M-3000 520Q0 380 3000 520V3000H-3000Z', '#05040A', { opacity: 0.6 }),
    glow: shine(0, 0, r * 2.1, sky, 0.35),
    view: { x: 0, y: 0, zoom: mix(1.25, 1.05, time), isExact: true },
    isWhole: true,
    isAlone: true,
  };
}
