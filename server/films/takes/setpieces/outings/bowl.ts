/*
 * Shows a bowl of fruit from which hands pick one piece after another until only the hero is left,
 * sad, with rain at the window. Everything hangs on two clocks: each fruit's own slot in the
 * scene's time, and `sad`, which sets in as the last one goes and then drives face, tears, sky and
 * light together.
 */
import { beam } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { handWith } from '../../hands';
import { handOf } from '../../insert';
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { passerby } from '../kit';

/** All the others have been taken already. */

const FRUIT = ['apple', 'orange', 'pear', 'lemon'] as const;
/**
 * Matched with `FRUIT` by index, so both lists must stay equally long. The numbers are shares of
 * the bowl's radius, counted from a point 0.3 of it above the middle.
 */
const PLACES = [
  [-0.34, 0.02],
  [0.36, 0.04],
  [-0.1, -0.1],
  [0.16, 0.1],
] as const;

/** One after another is taken; a hand comes nearer once more, and takes the last of those, too. */
export function leftover(scene: Scene): Shown {
  const { time, seconds, what, from } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  // The smaller of the two limits wins, so the bowl fits both a wide and a tall canvas.
  const r = Math.min(wide * 0.84, high * 0.94);
  const y = high * (isTall ? 0.3 : 0.36);
  const sad = from(0.64, 0.76);
  const one = what?.thing ?? ({ name: 'banana' } as const);
  const taken = FRUIT.map((name, i) => {
    // The slots overlap a little: the first fruit is gone at 0.23, while the second hand sets out
    // at 0.2. The last fruit is gone at 0.65, just after `sad` begins at 0.64.
    const start = 0.06 + i * 0.14;
    const comes = within(time, start, start + 0.07);
    const goes = within(time, start + 0.08, start + 0.17);
    const [px, py] = [PLACES[i]![0] * r, y - r * 0.3 + PLACES[i]![1] * r];
    // Fruit and hand subtract the same lift, which is what makes the fruit look held.
    const lift = goes * high * 1.5;
    const hand =
      comes > 0 && goes < 1
        ? place(handWith(handOf(passerby(i)), 'pinch'), {
            x: px + 10,
            y: mix(-high * 1.3, py - r * 0.26, comes) - lift,
            turn: 180,
            scale: r / 240,
          })
        : '';
    return (goes < 1 ? place(propOf({ name }, r * 0.42), { x: px, y: py + r * 0.14 - lift }) : '') + hand;
  });
  // Bounce and sway fade out as `sad` rises, and what remains is a slight droop of 7 to the other
  // side.
  const hero = place(propOf({ ...one, face: sad > 0.4 ? 'sad' : 'happy' }, r * mix(0.84, 0.78, sad)), {
    x: 0,
    y: y + r * 0.02 - 14 * Math.abs(Math.sin(now * 5)) * (1 - sad),
    turn: 7 * Math.sin(now * 2) * (1 - sad) - 7 * sad,
  });
  const tear =
    sad > 0.5
      ? times(2, i => {
          // Half a cycle lies between the two tears. Each one fades as it falls, so its jump back
          // to the top isn't seen.
          const own = (now * 0.6 + i * 0.5) % 1;
          return disc(-r * 0.06 + i * r * 0.13, y - r * 0.4 + r * 0.4 * own, 9, '#8AD4F4', 14, { opacity: 1 - own });
        })
      : '';
  // The front of the bowl is painted after the hero and the fruit, so they sit in it and not
  // before it. The rain's remainders wrap each streak back to the top of the window, and its
  // opacity follows `sad`, so it doesn't start all at once.
  return {
    ...whole(
      rect(-1700, -1700, 3400, 3400, beam(['#F6E3C4', '#F0CFA4', '#D8A878'], 0, -high, 0, high)) +
        rect(-wide * 0.7, -high * 0.86, wide * 1.4, high * 0.7, '#FFFFFF', 14) +
        rect(-wide * 0.66, -high * 0.83, wide * 1.32, high * 0.64, sad > 0.4 ? '#8AA8C4' : '#BFE4F4', 8) +
        line(`M0 ${-high * 0.83}V${-high * 0.19}M${-wide * 0.66} ${-high * 0.5}H${wide * 0.66}`, '#FFFFFF', 14) +
        (sad > 0
          ? times(22, i =>
              line(
                `M${-wide * 0.6 + ((i * 97) % (wide * 1.2))} ${-high * 0.8 + ((i * 61 + now * 420) % (high * 0.54))}l-5 34`,
                '#E8F4FC',
                5,
                { opacity: 0.7 * sad },
              ),
            )
          : '') +
        rect(-1700, y + r * 0.1, 3400, 1500, beam(['#A86E44', '#6E4228'], 0, y, 0, high)) +
        disc(0, y + r * 0.5, r * 0.7, '#2A1610', r * 0.1, { opacity: 0.34 }) +
        disc(0, y, r, '#4A7AA8', r * 0.17) +
        disc(0, y, r * 0.93, '#2E5A86', r * 0.13) +
        hero +
        tear +
        taken.join('') +
        fill(
          `M${-r} ${y}Q${-r * 0.86} ${y + r * 0.5} ${-r * 0.3} ${y + r * 0.52}H${r * 0.3}Q${r * 0.86} ${y + r * 0.5} ${r} ${y}Q${r * 0.5} ${y + r * 0.16} 0 ${y + r * 0.16}Q${-r * 0.5} ${y + r * 0.16} ${-r} ${y}Z`,
          '#5A8EBE',
        ) +
        fill(
          `M${r * 0.2} ${y + r * 0.52}H${r * 0.3}Q${r * 0.86} ${y + r * 0.5} ${r} ${y}Q${r * 0.84} ${y + r * 0.08} ${r * 0.7} ${y + r * 0.11}Q${r * 0.6} ${y + r * 0.4} ${r * 0.2} ${y + r * 0.52}Z`,
          '#41709E',
        ) +
        times(7, i => disc((i - 3) * r * 0.22, y + r * (0.34 - 0.014 * (i - 3) ** 2), r * 0.036, '#F4EADC')),
      time,
      0.1,
      shine(0, -high * 0.4, wide * 0.8, '#FFF6DC', 0.24 * (1 - sad)),
    ),
    isLit: true,
  };
}
