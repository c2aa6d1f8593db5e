/*
 * Draws a hut on two legs, or a hut or castle on an animal's back, in front of a landscape that
 * slides past. The words of the scene choose the carrier, the walking, the sea and the light, and
 * one distance, passed, then moves all layers at different speeds. The house is built around its
 * own floor and placed afterwards, so legs, back and house must agree on the height of that floor.
 * Colours go through the tone of the sky, except for lights and a few details.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { type Frame, framedAs, frameOf } from '../adventure/frame';
import { named } from '../props';
import { heaven, skyFor } from '../sky/heaven';

/** Houses that don't stay where they are. */

/** Its floor is at 0, 0, and it is some 430 high. */
function hut(now: number, tone: (colour: string) => string, isLit: boolean) {
  const smoke = times(9, i => {
    const own = (now * 0.26 + i / 9) % 1;
    return disc(104 + 150 * own + 16 * Math.sin(now + i), -470 - 330 * own, 20 + 46 * own, '#E6E2EE', undefined, {
      opacity: 0.7 * (1 - own),
    });
  });
  // The lit pane isn't toned, so it stays bright when the night darkens everything around it.
  const window = (x: number) =>
    rect(x - 36, -186, 72, 82, tone('#5A3A2E'), 6) +
    rect(x - 28, -178, 56, 66, isLit ? '#FFD873' : tone('#BFE0F0'), 4) +
    line(`M${x} -178v66M${x - 28} -146h56`, tone('#5A3A2E'), 6);
  return (
    smoke +
    rect(78, -440, 52, 130, tone('#8A5A4A'), 5) +
    rect(70, -452, 68, 24, tone('#6A4238'), 5) +
    rect(-170, -250, 340, 250, tone('#A8754A')) +
    times(6, i => line(`M-170 ${-38 - i * 40}H170`, tone('#8A5A38'), 5)) +
    fill('M-230 -230L-20 -440H40L230 -230Z', tone('#5E7A4A')) +
    fill('M20 -440H40L230 -230H110Z', tone('#465E3A')) +
    times(9, i => disc(-190 + i * 47, -236, 26, tone(i % 2 ? '#5E7A4A' : '#6E8C56'), 15)) +
    rect(-42, -150, 84, 150, tone('#6A4230'), 8) +
    disc(24, -72, 6, '#F2C04A') +
    window(-106) +
    window(106)
  );
}

/** A thigh, a shank and three toes. */
const leg = (hip: number, low: number, foot: number, side: number, lift: number) => {
  // The knee goes up half as far as the foot: at a low of 258 it is at 99, and with the foot
  // lifted by 70 at 64. With a side of 1 it is 130 to the right of the hip, so both knees bend the
  // same way.
  const knee = [hip + side * 70 + 60, mix(hip, low, 0) * 0 + (low - lift) * 0.5 - 30] as const;
  const [fx, fy] = [foot, low - lift];
  return (
    line(`M${hip} -10L${knee[0]} ${knee[1]}`, '#E8B04A', 46) +
    line(`M${knee[0]} ${knee[1]}L${fx} ${fy - 14}`, '#D8963A', 27) +
    times(3, i => line(`M${fx} ${fy - 14}l${-40 + i * 48} 14`, '#D8963A', 17)) +
    line(`M${fx} ${fy - 14}l-34 4`, '#D8963A', 14)
  );
};

/**
 * Two rows of trees, the far one at 0.35 of the distance and the near one at 0.7, which gives the
 * depth.
 */
const wood = ({ wide, high, now }: Frame, ground: number, passed: number, tone: (colour: string) => string) =>
  [0, 1]
    .map(row => {
      const step = row ? 330 : 210;
      const shift = (passed * (row ? 0.7 : 0.35)) % step;
      // Counts the trees that have gone by, so that each keeps its height when shift starts again
      // at 0. In the far row 600 passed make 210, one whole step: tree 1, until then drawn at i =
      // 1, is now drawn at i = 0 in the same spot.
      const first = Math.floor((passed * (row ? 0.7 : 0.35)) / step);
      return times(Math.ceil((2.6 * wide) / step) + 2, i => {
        const nth = first + i;
        const up = high * (row ? 1.1 : 0.8) * (0.74 + 0.26 * Math.abs(Math.sin(nth * 2.3)));
        const x = -wide * 1.3 + i * step - shift;
        const colour = tone(row ? '#2E6048' : '#5A8A7A');
        return (
          rect(x - up * 0.03, ground - up * 0.3, up * 0.06, up * 0.34, tone('#4A342E')) +
          times(3, n =>
            fill(
              `M${x - up * (0.2 - n * 0.045)} ${ground - up * (0.16 + n * 0.22)}L${x + 5 * Math.sin(now + nth)} ${ground - up * (0.52 + n * 0.22)}L${x + up * (0.2 - n * 0.045)} ${ground - up * (0.16 + n * 0.22)}Z`,
              colour,
            ),
          )
        );
      });
    })
    .join('');

/** With a tower at each side, and flags. */
const keep = (now: number, tone: (colour: string) => string) =>
  [-150, 150]
    .map(
      x =>
        rect(x - 52, -330, 104, 330, tone('#B8B0C6')) +
        fill(`M${x - 70} -326L${x} -450L${x + 70} -326Z`, tone('#C04A5A')) +
        fill(`M${x} -450v-60l${54 + 10 * Math.sin(now * 5)} 16l-54 22`, tone('#F2C04A')) +
        rect(x - 14, -250, 28, 56, '#FFD873', 14),
    )
    .join('') +
  rect(-104, -220, 208, 220, tone('#CEC6DA')) +
  times(4, i => rect(-104 + i * 58, -250, 34, 34, tone('#CEC6DA'))) +
  fill('M-40 0V-90Q0 -140 40 -90V0Z', tone('#5A3A44'));

export function legged(scene: Scene): Shown {
  const { to, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const { tone, hour } = skyFor(scene);
  const ground = high * (isTall ? 0.42 : 0.5);
  const foot = high * (isTall ? 0.7 : 0.86);
  // Somebody in the scene carries the house before any word is looked at; a turtle in the text is
  // enough to get one. Without either it has legs of its own.
  const carrier = to[0] ?? (/\b(?:turtle|tortoise)/i.test(told) ? named('turtle') : undefined);
  const isLit = hour === 'night' || /\b(?:night|dark|evening|lights?)\b/i.test(told);
  const k = isTall ? 1.42 : 1.06;
  // A carrier always walks. The legs need a word for it, and a word such as "sit" overrules that,
  // so the house then gets up, turns and settles on the spot.
  const walks =
    carrier !== undefined ||
    (/\b(?:walk\w*|runs?|running|wander\w*|strolls?|travel\w*|march\w*|goes|moves?)\b/i.test(told) &&
      !/\bsits?\b/i.test(told));
  const passed = walks ? now * (carrier ? 90 : 300) : 0;
  // Only a carrier can be at sea, because the house on legs needs ground for its feet and its
  // nest.
  const isSea = carrier !== undefined && /\b(?:sea|ocean|swim\w*|water|waves?|lake)\b/i.test(told);
  let house: string;
  if (carrier) {
    const size = (wide * (isTall ? 1.75 : 1.25)) / carrier.wide;
    const bob = 7 * Math.sin(now * 2.6);
    const back = carrier.tall * size;
    // The floor lies at 0.87 of the carrier's height, a little sunk into its back: with 400 it is
    // 348 above the foot line. The house takes the whole bob and the carrier 0.3 of it, so it
    // rocks up there.
    house =
      place(/\bcastle\b/i.test(told) ? keep(now, tone) : hut(now, tone, isLit), {
        x: -14,
        y: foot - back * 0.87 + bob,
        scale: k * (/\b(?:tiny|little|small)\b/i.test(told) ? 0.74 : 0.9),
        turn: 1.6 * Math.sin(now * 2.6 + 0.6),
      }) + carrier.draw({ x: 0, y: foot + bob * 0.3, scale: size, as: { gait: 'walk', phase: (now * 0.42) % 1 } });
  } else {
    // Up, once around, and down again, with a shake as hens do it.
    const sits = /\b(?:sits?|settles?|lies?)\b/i.test(told);
    const up = walks ? 1 : from(0.06, 0.26) * (sits ? 1 - from(0.7, 0.84) : 1);
    const round = walks ? 0 : from(0.32, 0.62);
    const settle = sits ? from(0.8, 0.84) * (1 - from(0.88, 0.93)) : 0;
    // The turn is faked by squeezing the hut sideways: 1 is the front, -1 is half way round and
    // mirrored. Near a quarter turn the width would shrink to nothing, so the markup below holds
    // it at 0.12 or more.
    const face = Math.cos(round * Math.PI * 2);
    const step = now * 1.15;
    // How far the floor is above the feet: 258 when it stands, 8 when it sits.
    const low = 250 * up + 8;
    const rise = low + (walks || (round > 0 && round < 1) ? 16 * Math.abs(Math.sin(step * 6.283)) : 0);
    // The feet are half a cycle apart. The sine lifts a foot only during its positive half, so one
    // is on the ground while the other swings; on the spot the stride is 0.4 as long.
    const feet = [0, 1].map(i => {
      const own = Math.sin((step + i * 0.5) * 6.283);
      const goes = walks || (round > 0.02 && round < 0.98);
      return leg(
        i ? 62 : -62,
        low,
        (i ? 80 : -80) + (goes ? 66 * Math.cos((step + i * 0.5) * 6.283) * (walks ? 1 : 0.4) : 0),
        1,
        goes ? Math.max(0, own) * 70 : 0,
      );
    });
    // Moving everything up by low * k puts the feet on the foot line at any scale: 258 * 1.06 =
    // 273.5 up, and the feet are as far down again. The inner place lifts only the hut, so the
    // bounce and the shake leave the feet where they are. Straw appears below an up of 0.3.
    house =
      place(
        (up > 0.05 ? feet.join('') : '') +
          place(
            (Math.abs(face) < 0.98 && face < 0 ? rect(-170, -250, 340, 250, tone('#8A5E3C')) : '') +
              `<g transform="scale(${(Math.abs(face) < 0.12 ? 0.12 * Math.sign(face || 1) : face).toFixed(3)} 1)">${hut(now, tone, isLit)}</g>`,
            { y: low - rise, turn: 7 * Math.sin(now * 26) * settle + 2.4 * Math.sin(step * 6.283) * up },
          ),
        { x: 0, y: foot - low * k, scale: k },
      ) + (up < 0.3 ? times(9, i => disc(-300 + i * 74, foot + 6, 50, tone(i % 2 ? '#B8A45A' : '#D0BC72'), 26)) : '');
  }
  // From back to front: sky, trees, ground or water, shadow, house, and then waves or bushes
  // before it. The bushes move at 1.5 times the distance, faster than the trees. Their remainder
  // is taken twice because % keeps the minus sign: with a wide of 500 and 100 passed, the first is
  // at -150, which becomes 1250 and, less 700, 550, so it comes in again on the right.
  return framedAs(
    frame,
    heaven(scene, ground) +
      (isSea ? '' : wood(frame, ground + 20, passed, tone)) +
      rect(
        -wide * 1.3,
        ground,
        wide * 2.6,
        high * 2,
        beam(isSea ? [tone('#4AA8CC'), tone('#1E5A8E')] : [tone('#5E9458'), tone('#2E5A44')], 0, ground, 0, high),
      ) +
      disc(0, foot + 10, wide * 0.6, '#14203A', 40, { opacity: 0.3 }) +
      house +
      (isSea
        ? fill(
            `M${-wide * 1.3} ${high * 1.4}V${foot - 50}${times(20, i => `q40 ${(i % 2 ? 22 : -22) * Math.cos(now * 2)} 80 0`)}V${high * 1.4}Z`,
            tone('#2E7EB0'),
            { opacity: 0.9 },
          )
        : '') +
      (isSea
        ? ''
        : times(9, i =>
            disc(
              ((((i * 260 - passed * 1.5) % (wide * 2.8)) + wide * 2.8) % (wide * 2.8)) - wide * 1.4,
              high * 1.06,
              110,
              tone(i % 2 ? '#1E4638' : '#28543E'),
              80,
            ),
          )),
    { push: 0.08, at: [0, foot - 330], glow: isLit ? shine(0, foot - 430 * k * 0.7, 330, '#FFC86A', 0.45) : undefined },
  );
}
