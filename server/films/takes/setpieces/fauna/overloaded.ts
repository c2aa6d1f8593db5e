/*
 * Plays a lift that one big passenger makes too full: it enters, the others are pressed to the
 * walls, the cabin sags, the doors try to close, and then the whole thing drops. Every stage is
 * keyed to the same scene time, so sag, warning lamp, doors, floor number, faces and speed lines
 * must keep their thresholds in step. Cabin and passengers sit in one group that moves, while the
 * building around them stays still and masks whatever sticks out beyond the doorway.
 */
import { disc, fill, line, mix, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { canvasOf, whole } from '../canvas';
import { clockOf, passerby } from '../kit';

/** It gets in, and then there is no room for anybody else; they are in there all the same, and down it goes. */
export function overloaded(scene: Scene): Shown {
  const { by, to, time, from } = scene;
  const clock = clockOf(scene);
  const { wide, high, isTall } = canvasOf(scene);
  // The big one is the first who is not a person, or whose noun ends in "folk"; with neither, the
  // first actor takes the part.
  const one = by.find(each => !each.isPerson || /folk$/.test(each.noun)) ?? by[0]!;
  const half = Math.min(wide * 0.84, high * 0.8);
  const [top, low] = [-high * (isTall ? 0.62 : 0.66), high * 0.8];
  const enters = from(0.02, 0.3);
  // The sag settles at 46 and the bounce on top of it dies out between 0.3 and 0.5: at time 0.4
  // its swing is half of 22, so 11 either way.
  const sinks = 46 * from(0.3, 0.36) + 22 * Math.sin(clock * 9) * (time > 0.3 && time < 0.5 ? 1 - (time - 0.3) * 5 : 0);
  const falls = from(0.66, 0.7);
  const shake = falls * 7 * Math.sin(clock * 50);
  // Passers-by are added before the cut, so the cabin is full even when nobody else was named: two
  // in an upright picture, four otherwise.
  const people = [...to.filter(each => each.isPerson), ...[0, 1, 2, 3].map(passerby)].slice(0, isTall ? 2 : 4);
  const squeezed = people
    .map((each, i) => {
      const side = i % 2 ? 1 : -1;
      // They begin near the middle and are driven outwards as the big one enters. With half at
      // 400, the first pair goes from 160 to 320 and the second pair only to 224, so they don't
      // hide each other.
      const x = side * mix(half * 0.4, half * (i > 1 ? 0.56 : 0.8), enters);
      return each.draw({
        x,
        y: low - high * 0.44 * enters,
        scale: (high * 1.06) / each.tall,
        flip: side > 0,
        pose: {
          face: falls > 0.4 ? 'scream' : enters > 0.6 ? 'squeeze' : 'surprise',
          gaze: 0.7,
          lean: enters > 0.6 ? -5 : 0,
          nod: enters > 0.6 ? -12 : 0,
          arms:
            enters > 0.6
              ? [
                  [120, 176],
                  [-120, -176],
                ]
              : [
                  [12, 5],
                  [-12, -3],
                ],
        },
      });
    })
    .join('');
  const tall = high * (isTall ? 1.66 : 1.7);
  // Growing from 0.72 to full size makes it seem to step in from the depth of the cabin. It is
  // painted after the others and covers them.
  const beast =
    sat(one, {
      x: 0,
      y: low + 20,
      high: tall * mix(0.72, 1, enters),
      clock,
      face: falls > 0.4 ? 'surprise' : time > 0.44 ? 'glad' : 'calm',
      eyes: [0.1, time > 0.34 && time < 0.6 ? -0.9 : 0],
      nod: 2 * Math.sin(clock * 2),
    }) ??
    one.draw({
      x: 0,
      y: low + 10,
      scale: Math.min(tall / one.tall, (half * 1.7) / one.wide) * mix(0.72, 1, enters),
      isAloft: true,
    });
  // One floor is lost for every 1/44 of the scene: at time 0.75 the sum is 3.96, so three floors
  // are gone and 5 is shown. From about 0.85 it is held at 0.
  const floor = time < 0.66 ? 8 : Math.max(0, 8 - Math.floor((time - 0.66) * 44));
  const isRed = time > 0.36;
  const metal = '#A8B2C2';
  const box =
    rect(-half, top, half * 2, low - top, '#D8B888') +
    times(5, i => rect(-half + 16 + i * (half * 0.4), top + 20, half * 0.36, low - top - 60, '#E4C89C', 8)) +
    rect(-half, low - high * 0.5, half * 2, 18, '#8A94A4') +
    shine(0, top + 40, half * 1.4, '#FFF6DC', 0.7);
  // This is the inner edge of each leaf, measured from the centre. With half at 400 the leaves
  // show 8 when open and 80 at their furthest, so they start to close and give up again and again.
  const doors = mix(half * 0.98, half * 0.8, Math.abs(Math.sin(clock * 2.6)) * (time > 0.4 && time < 0.66 ? 1 : 0));
  const frame =
    rect(-2000, -2000, 2000 - half, 4000, '#5A6478') +
    rect(half, -2000, 2000, 4000, '#5A6478') +
    rect(-2000, -2000, 4000, 2000 + top, '#5A6478') +
    rect(-2000, low, 4000, 2000, '#3A4254') +
    rect(-half - 30, top - 30, 30, low - top + 30, '#C8D0DC') +
    rect(half, top - 30, 30, low - top + 30, '#C8D0DC') +
    rect(-half - 30, top - 34, half * 2 + 60, 34, '#C8D0DC') +
    rect(-half, top, half - doors, low - top, metal) +
    rect(doors, top, half - doors, low - top, metal) +
    line(`M${-doors} ${top}V${low}M${doors} ${top}V${low}`, '#6A7486', 7);
  // The lamp goes beside the doorway if there is room within the picture, and otherwise to the
  // right of the number.
  const sign =
    rect(-150, top - 190, 300, 124, '#14161E', 14) +
    `<text x="${-60}" y="${top - 96}" text-anchor="middle" font-family="monospace" font-weight="bold" font-size="96" fill="#FF5A3A">${floor}</text>` +
    fill(`M40 ${top - 150}h70l-35 50Z`, isRed ? '#FF5A3A' : '#4A2A24') +
    disc(
      -half - 80 > -wide ? half + 70 : 210,
      top - 126,
      30,
      isRed && Math.sin(clock * 14) > 0 ? '#FF3A2E' : '#5A1A18',
    );
  // The clock is subtracted, so the streaks run upwards and the cabin seems to fall. A remainder
  // of a negative number is negative here, hence the second round: with high at 500 and clock at
  // 1, the first streak gives -900, then 100.
  const speed =
    falls > 0.3
      ? times(9, i =>
          line(
            `M${-half - 70 - (i % 3) * 60} ${-high + ((((i * 311 - clock * 1900) % (2 * high)) + 2 * high) % (2 * high))}v150M${half + 70 + (i % 3) * 60} ${-high + ((((i * 277 - clock * 1900) % (2 * high)) + 2 * high) % (2 * high))}v150`,
            '#FFFFFF',
            9,
            { opacity: 0.5 },
          ),
        )
      : '';
  return {
    ...whole(
      `<g transform="translate(${shake.toFixed(1)} ${(sinks - 20).toFixed(1)})">${box}${squeezed}${beast}</g>` +
        frame +
        sign +
        speed,
      time,
      0.05,
    ),
    isLit: true,
  };
}
