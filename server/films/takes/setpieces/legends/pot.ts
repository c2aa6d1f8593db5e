/*
 * Draws a cauldron and what can come out of it: steam, a flood, and a blob that walks. Nothing
 * here reads the scene; callers pass the clock, the amounts and the colours, and so decide the
 * timing. Pot, steam and flood are measured from the same rim and fit together around one origin,
 * while the walker is drawn around the ground between its own feet.
 */
import { group } from '../../../../../art/lib/svg';
import { disc, fill, flame, line, place, rect, times } from '../../kit';

/** A cauldron, what is in it, and what comes of that. */

export type Brew = readonly [deep: string, light: string];

/**
 * The height of the pot's mouth, with up being negative. Belly, bubbles, steam and flood start
 * from it, so they move together if it changes.
 */
export const RIM = -280;
const [LOW, HALF] = [-30, 210];

/** With its fire below; what is in it can be seen over its rim. */
export function pot(clock: number, [deep, light]: Brew, brew: string, wild: number) {
  const iron = '#2E2A3A';
  // Steps of 0.23 keep neighbouring flames out of time with each other, and the squared sine holds
  // their scale between 0.7 and 0.95.
  const fire = times(7, i =>
    place(flame((clock * 1.3 + i * 0.23) % 1), {
      x: -150 + i * 50,
      y: 26 + (i % 2) * 10,
      scale: 0.7 + 0.25 * Math.sin(i * 2.1) ** 2,
    }),
  );
  const logs = [-120, -30, 60].map((x, i) => rect(x, 14 + (i % 2) * 8, 110, 22, i % 2 ? '#6A4028' : '#7E4E30', 11));
  const belly = `M${-HALF} ${RIM}C${-HALF - 60} ${RIM + 130} ${-HALF + 10} ${LOW} 0 ${LOW}C${HALF - 10} ${LOW} ${HALF + 60} ${RIM + 130} ${HALF} ${RIM}Z`;
  const bubbles = times(9, i => {
    // More wild means faster, larger and higher bubbles. The radius is 0 at both ends of a life,
    // which hides the restart. The clock must not be negative, or the sine below could drop under
    // 0 and its fractional power would be NaN.
    const own = (clock * (0.7 + wild * 0.7) + i * 0.29) % 1;
    const x = HALF * 0.78 * Math.sin(i * 2.4);
    const r = (10 + 13 * Math.abs(Math.sin(i * 1.7))) * (1 + wild) * Math.sin(Math.PI * own) ** 0.6;
    return (
      disc(x, RIM - 4 - 20 * own * (1 + wild), r, light) + disc(x - r * 0.3, RIM - 8 - 20 * own, r * 0.26, '#FFFFFF')
    );
  });
  // Whatever is to stand in the pot has to be painted after behind and before the front half,
  // whose iron then covers its lower part. The brew passed in lies on the liquid, under the
  // bubbles.
  return {
    behind: disc(0, RIM, HALF, '#191622', 46) + disc(0, RIM + 4, HALF * 0.92, deep, 37) + brew + bubbles,
    before:
      logs.join('') +
      rect(-150, LOW - 40, 26, 84, iron, 8) +
      rect(124, LOW - 40, 26, 84, iron, 8) +
      fire +
      fill(`${belly}M${-HALF} ${RIM}A${HALF} 46 0 0 0 ${HALF} ${RIM}Z`, iron) +
      fill(
        `M${HALF * 0.5} ${RIM + 60}C${HALF * 0.86} ${RIM + 120} ${HALF * 0.6} ${LOW - 50} ${HALF * 0.2} ${LOW - 16}C${HALF * 0.9} ${LOW - 30} ${HALF + 34} ${RIM + 130} ${HALF * 0.94} ${RIM + 40}Z`,
        '#4A4460',
      ) +
      fill(
        `M${-HALF - 16} ${RIM - 4}A${HALF + 16} 52 0 0 0 ${HALF + 16} ${RIM - 4}L${HALF} ${RIM}A${HALF} 40 0 0 1 ${-HALF} ${RIM}Z`,
        '#56506E',
      ) +
      line(`M${-HALF - 8} ${RIM + 60}q-46 14 -16 66`, '#56506E', 13) +
      line(`M${HALF + 8} ${RIM + 60}q46 14 16 66`, '#56506E', 13),
    /** Where a belly like that is hidden by what runs down. */
    belly,
  };
}

/** One cloud, however many puffs it is made of. */
export const steam = (clock: number, part: number, colour: string, size = 1) =>
  [1, 0.62]
    .map((inner, nth) =>
      group(
        { opacity: Math.min(0.9, (nth ? 0.3 : 0.42) * part) },
        times(13, i => {
          // A puff lives for five clock units and shrinks to nothing over the last fifth, so it
          // doesn't vanish at full size. The opacity belongs to the group, so puffs that cross
          // don't look denser there.
          const own = (clock * 0.2 + i / 13) % 1;
          return disc(
            110 * Math.sin(i * 2.6) * (0.3 + own) + 40 * Math.sin(clock * 0.8 + own * 6) - nth * 16,
            RIM - 10 - 520 * own - nth * 14,
            (40 + 74 * Math.sin(Math.PI * own ** 0.8)) * size * inner * Math.min(1, 5 * (1 - own)),
            nth ? '#FFFFFF' : colour,
          );
        }),
      ),
    )
    .join('');

/** It runs down on all sides, and out over the floor. */
export function flood(part: number, clock: number, [deep, light]: Brew) {
  // Needed because the crown of blobs has a size of its own and would sit on the rim even with
  // part at 0.
  if (part <= 0) return '';
  const sheet = (tone: string, far: number, nth: number) => {
    // Seven tongues of 67 run from -234 to 235, just past the rim on both sides. Their length
    // varies between 0.55 and 1 of far times part, with a wobble of 8, and nth shifts the pattern
    // so that the light sheet doesn't repeat the deep one.
    const tongues = times(7, i => {
      const [left, wide] = [-HALF - 24 + i * 67, 67];
      const long = far * part * (0.55 + 0.45 * Math.sin(i * 2.3 + nth * 2) ** 2) + 8 * Math.sin(clock * 4 + i);
      return `C${left + 4} ${RIM + long * 1.32} ${left + wide * 0.86} ${RIM + long * 1.32} ${left + wide} ${RIM + long * 0.5}`;
    });
    return fill(`M${-HALF - 24} ${RIM - 20}V${RIM + far * part * 0.5}${tongues}V${RIM - 20}Z`, tone);
  };
  const crown = (tone: string, up: number) =>
    times(10, i =>
      disc(
        -212 + i * 47,
        RIM - 6 - up * part * (1 + 0.5 * Math.sin(clock * 4 + i * 2)),
        34 + 16 * Math.sin(i * 3) ** 2,
        tone,
      ),
    );
  // The pool waits until part is 0.4, so that the brew runs down the pot first; 1.66 then
  // stretches the remaining 0.6 to about 1.
  const wide = Math.max(0, part - 0.4) * 1.66;
  const pool = disc(0, 34, 470 * wide, deep, 50 * wide) + disc(-60, 26, 330 * wide, light, 24 * wide);
  return pool + sheet(deep, 330, 0) + sheet(light, 210, 1) + crown(deep, 34) + crown(light, 12);
}

/** It has had enough of the pot: two legs, two eyes, and it goes. */
export function walker(clock: number, [deep, light]: Brew) {
  // One swing drives it all: the legs move in opposite directions, from 8 to 60 either side of the
  // middle, and the top of the body bobs by 9.
  const step = Math.sin(clock * 10);
  return (
    line(`M-34 -40L${-34 + 26 * step} 0h20`, deep, 15) +
    line(`M34 -40L${34 - 26 * step} 0h20`, deep, 15) +
    fill(
      `M-96 -50C-116 -150 -70 -${206 + 9 * step} 0 -${214 + 9 * step}C74 -${206 + 9 * step} 116 -140 96 -50C70 -20 -70 -20 -96 -50Z`,
      deep,
    ) +
    fill('M-70 -120C-66 -176 -34 -196 0 -198C-40 -180 -50 -150 -50 -112Z', light) +
    disc(14, -142, 21, '#FFFFFF') +
    disc(64, -142, 19, '#FFFFFF') +
    disc(23, -140, 9, '#241C2C') +
    disc(71, -140, 9, '#241C2C') +
    line('M26 -96q20 15 42 -2', '#241C2C', 7)
  );
}
