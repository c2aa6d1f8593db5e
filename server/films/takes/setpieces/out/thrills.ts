/*
 * Draws a roller coaster train that climbs slowly, hangs at the top for a moment and then plunges.
 * One number, at, is the place of the first car along the rail, and cars, track, posts, camera and
 * the background's drift all follow from it. railAt and slopeAt turn such a place into height and
 * tilt. The track layer is moved back by the camera's point, so the train stays in view, while
 * fair and clouds move by smaller shares of the way and so look far off.
 */
import { light, shade } from '../../../../../art/lib/colour';
import { within } from '../../../easing';
import { disc, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { puff } from '../../ways';
import { canvasOf, whole } from '../canvas';
import { passerby } from '../kit';
import { cloudIn, heaven, skyFor } from '../sky/heaven';

/** Up slowly, down fast, and to the very top. */

const [LONG, HIGH] = [1500, 620];

/**
 * A cosine wave with y growing downwards: the crest is at x = 0 with -620, the bottoms are at 1500
 * either way with +620, and the next crest comes at 3000. The ride ends at 2500, on its way up
 * again.
 */
const railAt = (x: number) => -HIGH * Math.cos((Math.PI * x) / LONG);

/**
 * The angle of railAt's derivative in degrees, so the two must change together. It is level at a
 * crest and steepest half way down, at x = 750, with about 52 degrees.
 */
const slopeAt = (x: number) => (Math.atan((HIGH * Math.PI * Math.sin((Math.PI * x) / LONG)) / LONG) * 180) / Math.PI;

const LOSES = /\b(?:teeth|dentures|false teeth)\b/i;
const TONES = ['#E8485E', '#F7B83E', '#3EA8C8', '#8A5AD8'];

export function coasting(scene: Scene): Shown {
  const { by, to, time, seconds, isNight, beat } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const { tone } = skyFor(scene);
  const named = [...by, ...to].slice(0, 4);
  // Passers-by fill the seats up to three: one named rider gets two of them, three or four named
  // riders get none.
  const riders = [...named, ...[3, 4, 1].map(passerby)].slice(0, Math.max(3, named.length));
  const size = Math.min((high * 0.92) / 430, (wide * 1.5) / 640);
  // For a moment it hangs there, and one sees how deep it is.
  const at =
    time < 0.4
      ? mix(-820, -40, within(time, 0, 0.4) ** 0.9)
      : time < 0.5
        ? mix(-40, 60, within(time, 0.4, 0.5))
        : mix(60, 2500, within(time, 0.5, 1) ** 1.35);
  const plunges = within(time, 0.5, 0.56);
  const gap = 300;
  const world = (x: number): Point => [x * size, railAt(x) * size];
  // The camera looks half a gap behind the first car, so that the ones after it stay in the
  // picture too.
  const [cx, cy] = world(at - gap * 0.5);
  const track = (shift: number, width: number, colour: string) =>
    line(
      Array.from({ length: 46 }, (_, i) => {
        const x = at - 1900 + i * 90;
        const [px, py] = world(x);
        return `${i ? 'L' : 'M'}${px.toFixed(0)} ${(py + shift * size).toFixed(0)}`;
      }).join(''),
      colour,
      width * size,
    );
  const posts = times(16, i => {
    // Rounded to steps of 240, so the posts stand still in the world while the train passes. At
    // 100 and at 130 the first one is at -1680 both times; without the rounding they would all
    // ride along.
    const x = Math.round((at - 1800) / 240) * 240 + i * 240;
    const [px, py] = world(x);
    return (
      line(`M${px} ${py + 20}V${HIGH * 2.6 * size}`, tone('#E8E0F0', 0.2), 17 * size) +
      line(
        `M${px} ${py + 260}L${px + 240 * size} ${py + 620}M${px + 240 * size} ${py + 260}L${px} ${py + 620}`,
        tone('#C8BCD8', 0.3),
        7 * size,
      )
    );
  });
  const cars = riders.map((one, i) => {
    const x = at - i * gap;
    // A car takes height and tilt from its own x, so the train bends over the crest instead of
    // tipping as one stiff piece.
    const [px, py] = world(x);
    const colour = TONES[i % 4]!;
    const tall = Math.min(1, 470 / one.tall);
    const shake = plunges ? 5 * Math.sin(now * 34 + i) : 2 * Math.sin(now * 18);
    const person = one.draw({
      x: -6,
      y: one.isPerson ? -66 : -40,
      scale: one.isPerson ? tall : Math.min(1.2, 250 / one.tall),
      isAloft: true,
      pose: {
        isAloft: true,
        legs: [
          [88, 40],
          [84, 30],
        ],
        arms:
          plunges > 0.3
            ? [
                [150 + shake, 168 + shake],
                [-150 + shake, -168 + shake],
              ]
            : [
                [56, 96],
                [40, 90],
              ],
        lean: plunges > 0.3 ? -13 : 4,
        gaze: 0.8,
        face: plunges > 0.3 ? (i % 2 ? 'cheer' : 'scream') : i % 2 ? 'glad' : 'fear',
        wind: plunges > 0.3 ? 1 : 0.1,
        wave: now * 2,
      },
    });
    // What doesn't hold on stays behind.
    const lost =
      i === 0 && plunges > 0.3 && LOSES.test(beat.told ?? '')
        ? place(
            fill('M-34 -10Q0 -30 34 -10L28 6Q0 -6 -28 6Z', '#F08A9A') +
              times(6, k => rect(-25 + k * 9, -8, 7, 14, '#FFFFFF', 2)) +
              fill('M-30 14Q0 26 30 14L34 26Q0 44 -34 26Z', '#F08A9A') +
              times(6, k => rect(-23 + k * 8, 10, 6, 12, '#FFFFFF', 2)),
            {
              x: 40 - 420 * within(time, 0.52, 1),
              y: -440 - 130 * Math.sin(within(time, 0.52, 1) * Math.PI),
              turn: -500 * within(time, 0.52, 1),
              scale: 1.7,
            },
          )
        : '';
    // The rider comes before the body of the car, which hides the legs. What gets lost is placed
    // inside the car too, so its way back is measured from the car and not from the ground.
    return place(
      lost +
        person +
        fill(
          'M-140 -130Q-150 0 -120 8H120Q176 0 170 -70Q150 -100 96 -96Q40 -96 20 -60Q-40 -60 -92 -64L-104 -130Z',
          colour,
        ) +
        fill('M-128 -20H160Q150 6 120 8H-120Q-130 6 -128 -20Z', shade(colour, 0.24)) +
        disc(132, -56, 16, isNight ? '#FFF4B8' : light(colour, 0.5)) +
        [-84, 84].map(wx => disc(wx, 14, 21, '#2A2C38') + disc(wx, 14, 8, '#C8CCD8')).join(''),
      { x: px, y: py - 34 * size + shake, turn: slopeAt(x), scale: size },
    );
  });
  const fair = many(9, 7, ({ between }, i) => {
    // The second remainder lifts negative numbers, so x stays from -2100 up to 2100 however far
    // the train has gone. With i = 0 and at = 1000, -400 becomes 3800 and x is 1700.
    const x = ((((i * 620 - at * 0.4) % 4200) + 4200) % 4200) - 2100;
    const top = between(0.5, 1) * 260;
    return i % 3 === 0
      ? fill(
          `M${x - 150} 0L${x - 110} ${-top * 0.5}L${x} ${-top}L${x + 110} ${-top * 0.5}L${x + 150} 0Z`,
          tone(TONES[i % 4]!, 0.3),
        ) +
          fill(
            `M${x - 40} 0L${x - 30} ${-top * 0.5}L${x} ${-top}L${x + 30} ${-top * 0.5}L${x + 40} 0Z`,
            tone('#FFF4E0', 0.3),
          )
      : disc(x, -top * 0.6, 110, tone('#4E9A5E', 0.3), 100) +
          rect(x - 12, -top * 0.5, 24, top * 0.5, tone('#6A4A34', 0.3));
  });
  const streaks =
    plunges > 0.3
      ? times(9, i =>
          line(
            `M${-wide + ((i * 331 + now * 2400) % (wide * 2.2))} ${-high * 0.9 + i * high * 0.21}l${-130} ${-150}`,
            '#FFFFFF',
            6,
            { opacity: 0.4 },
          ),
        )
      : '';
  const drawing =
    heaven(scene, high * 0.6) +
    many(6, 3, ({ between }, i) =>
      puff(
        ((((i * 480 - at * 0.2) % 2800) + 2800) % 2800) - 1400,
        between(-0.9, -0.1) * high - cy * 0.1,
        between(70, 130),
        cloudIn(scene, 0.4),
        1,
      ),
    ) +
    place(fair + rect(-2600, 0, 5200, 1800, tone('#7AB86A', 0.2)), { y: high * (isTall ? 0.8 : 0.86) - cy * 0.34 }) +
    place(posts + track(26, 12, tone('#8A3A5A')) + track(0, 22, '#F4EEF8') + cars.reverse().join(''), {
      x: -cx,
      y: -cy + high * 0.16,
    }) +
    streaks;
  return whole(drawing, time, 0.04);
}
