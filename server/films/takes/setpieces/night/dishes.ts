/*
 * Draws dishes being washed by moonlight, by the scene's first actor or by a ghost if there is
 * none. One scrubbing sine moves the plate, the sponge and a hand together, and the sink's centre
 * anchors tap, foam, bubbles and hands. With the ghost, plates also float over to the rack by
 * themselves. The washer's place in the drawing order depends on who it is.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { spook } from '../../spook';
import type { Scene, Shown } from '../../stage';
import { room } from './moonroom';
import { composed, squareOf } from './square';

/** Who does the dishes at night. */

const plate = (turn = 1) =>
  disc(0, 0, 62, '#FFFFFF', 62 * turn) + disc(0, 0, 44, '#D8E6F4', 44 * turn) + disc(0, 0, 38, '#F4F9FF', 38 * turn);

/** "A ghost does the dishes at 3 a.m.": whoever else does has to hold them. */
export function rinsing(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  const one = scene.by[0];
  // The later uses of one! rely on this, as they stand only in branches where an actor exists.
  const isGhost = !one;
  const scrub = Math.sin(now * 9);
  const [sx, sy] = [-10, 96];
  // The clock shows three: its long thin hand points straight up and its short thick one to the
  // right.
  const kitchen =
    room(now, scene.time) +
    rect(90, -360, 400, 190, '#6A5AA4', 10) +
    rect(102, -348, 180, 166, '#7E6EBC', 8) +
    rect(294, -348, 180, 166, '#7E6EBC', 8) +
    place(
      disc(0, 0, 58, '#E8C05A') +
        disc(0, 0, 47, '#FFFDF0') +
        times(12, i => place(line('M0 -40V-34', '#3A2E56', 4), { turn: i * 30 })) +
        line('M0 0V-32', '#3A2E56', 5) +
        line('M0 0H22', '#3A2E56', 7),
      { x: -60, y: -330 },
    );
  const sink =
    rect(-1400, 100, 2800, 34, '#C8D0E4', 6) +
    rect(-1400, 132, 2800, 330, beam(['#6A5AA4', '#40366E'], 0, 132, 0, 460)) +
    times(12, i => rect(-1180 + i * 196, 160, 176, 270, '#7E6EBC', 8) + disc(-1024 + i * 196, 290, 8, '#E8C05A')) +
    fill(`M${sx - 130} 100H${sx + 130}L${sx + 104} 196H${sx - 104}Z`, '#9AA8C4') +
    line(`M${sx} 100V-20Q${sx} -66 ${sx + 46} -60V-34`, '#DCE6F4', 17) +
    line(`M${sx + 46} -30V96`, '#9AD4F4', 10, { opacity: 0.8 });
  const foam = many(26, 4, ({ between }, i) =>
    disc(
      sx + between(-122, 122),
      98 + between(-20, 12) + 3 * Math.sin(now * 3 + i),
      between(12, 28),
      i % 3 ? '#FFFFFF' : '#D8ECFC',
      undefined,
      { opacity: 0.95 },
    ),
  );
  // Bubbles climb 460 while fading to 0, so each can begin again in the foam unseen.
  const bubbles = many(14, 7, ({ between }, i) => {
    const own = (now * between(0.16, 0.3) + between(0, 1)) % 1;
    return disc(
      sx + between(-150, 150) + 24 * Math.sin(now + i),
      70 - 460 * own,
      between(8, 20),
      '#BFE4FF',
      undefined,
      { opacity: 0.5 * (1 - own) },
    );
  });
  // They come out of the foam by themselves, dance, and stand in the rack.
  const floating = isGhost
    ? times(5, i => {
        // Five plates share one loop, a fifth apart. Each goes from x 30 to 330 along a half sine
        // that peaks at y -240, apart from a small sway, and the changing height of its discs
        // makes it seem to spin.
        const own = (now * 0.2 + i / 5) % 1;
        return place(plate(0.6 + 0.4 * Math.abs(Math.cos(now * 2 + i))), {
          x: mix(sx + 40, 330, own) + 20 * Math.sin(now * 2 + i),
          y: 60 - 300 * Math.sin(own * Math.PI),
          scale: 0.84,
          turn: 30 * Math.sin(now * 1.5 + i),
        });
      })
    : '';
  // The rack begins with 3 plates and ends with 7. The seventh stands at x 432, still inside the
  // rack's end at 460.
  const rack =
    rect(250, 84, 210, 16, '#8A98B4', 6) +
    times(3 + Math.floor(from(0.2, 1) * 4), i =>
      place(disc(0, -50, 15, '#FFFFFF', 52) + disc(4, -50, 10, '#D8E6F4', 44), { x: 276 + i * 26, y: 90 }),
    );
  const [gx, gy] = [-150, 150];
  const washed: Point = [sx + 4, sy - 70];
  // The ghost's hands are given relative to its own place and scale, hence the subtraction and the
  // division by 1.02: the first x is (-60 + 150) / 1.02, about 88. The actor's hands are given in
  // the picture's own coordinates, so the two lists cannot be swapped.
  const who = isGhost
    ? spook({
        x: gx,
        y: gy,
        scale: 1.02,
        now,
        mood: 'glad',
        eyes: [0.8, 0.7],
        lean: 3 + 2 * Math.sin(now * 2),
        hands: [
          [(sx - 50 - gx) / 1.02, -130],
          [(sx + 34 + 16 * scrub - gx) / 1.02, -170 + 8 * Math.cos(now * 9)],
        ],
      })
    : one!.draw({
        x: gx + 20,
        y: 360,
        scale: one!.isPerson ? 1.22 : Math.min(3, 460 / one!.tall),
        isAloft: true,
        hands: one!.isPerson
          ? [
              [sx + 20 + 16 * scrub, sy - 64],
              [sx - 50, sy - 50],
            ]
          : undefined,
        pose: { gaze: 0.7, nod: 12 + 2 * scrub, lean: 5, face: 'calm' },
      });
  // An actor is drawn before the sink and so stands behind the counter, while the ghost comes
  // after the foam and floats in front. Plate and sponge follow, on top of either.
  return composed(
    square,
    kitchen +
      (isGhost ? '' : who) +
      sink +
      rack +
      foam +
      (isGhost ? who : '') +
      place(plate(0.94), { x: washed[0], y: washed[1], turn: 8 * scrub }) +
      place(rect(-26, -12, 52, 24, '#F8D04A', 8), {
        x: washed[0] + 26 * scrub,
        y: washed[1] + 14 * Math.cos(now * 9),
      }) +
      floating +
      bubbles,
    {
      push: 0.07,
      at: [20, 0],
      up: 30,
      glow: shine(gx, -60, 380, '#C8DCFF', 0.35) + shine(60, -160, 420, '#FFE0B0', 0.2),
    },
  );
}
