/*
 * Draws a boat riding the water beside a kerb while the street slides past, with a child running
 * along if by holds somebody. The boat just bobs about its place; ran, a distance taken from now,
 * moves houses, paving, ripples and leaves through passing, at different speeds. Most sizes hang
 * on the frame's wide and high, so one layout serves tall and wide pictures. The text decides the
 * rain and the colour of the boots.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { flare, framedAs, frameOf, tallAs } from '../adventure/frame';
import { going } from '../kit';

/** A small boat on a long voyage: along the kerb, past the leaves, and somebody in boots comes along. */

const BOAT = (now: number) =>
  place(
    fill('M-130 -60L-84 0H84L130 -60Z', '#FFFFFF') +
      fill('M0 -60L-84 0H84Z', '#DCE4F0') +
      fill('M-130 -60L0 -170L130 -60Z', '#F4F7FC') +
      fill('M0 -170L130 -60H0Z', '#D0DAE8') +
      fill('M-130 -60L-50 -60L-84 0ZM130 -60L50 -60L84 0Z', '#FFFFFF') +
      line('M-130 -60L0 -90L130 -60', '#B4C0D4', 4),
    { turn: 7 * Math.sin(now * 3.1) },
  );

/**
 * One other word may stand between the colour and the boots, as in "red rubber boots". The first
 * row that matches wins.
 */
const BOOTS: readonly (readonly [RegExp, string])[] = [
  [/\bred (?:\w+ )?(?:boots|wellies|wellingtons)/i, '#E0403E'],
  [/\bblue (?:\w+ )?(?:boots|wellies|wellingtons)/i, '#3E7AD0'],
  [/\bgreen (?:\w+ )?(?:boots|wellies|wellingtons)/i, '#3E9A62'],
];
/** In the rain one has boots. */
function shod(one: Player, told: string): Player {
  // Without a described look there is no footwear to change, and the player goes back as they
  // came. Otherwise playerOf gets a copied look, so the scene's own player keeps their shoes.
  // Boots are yellow unless the text names another colour for them.
  const face = one.look?.described;
  const colour = BOOTS.find(([word]) => word.test(told))?.[1] ?? '#FFC92E';
  return face
    ? playerOf({ ...one, look: { ...one.look!, described: { ...face, footwear: { kind: 'wellington', colour } } } })
    : one;
}

export function guttered(scene: Scene): Shown {
  const { by, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const child = by[0] ? shod(by[0], told) : undefined;
  // The test for "after" has to win: "after the rain" contains rain but means a dry sky.
  const rains =
    !/\bafter (?:the |a )?(?:rain|storm|shower)\b/i.test(told) && /\b(?:rain\w*|storm\w*|pour\w*|wet)\b/i.test(told);
  // The distance covered so far; whatever passes takes it times its own speed.
  const ran = now * 420;
  const kerb = high * 0.34;
  const foot = kerb - 10;
  const tall = high * (isTall ? 0.94 : 1.06);
  // Without a child the boat sits nearer the middle, at 0.1 of wide instead of 0.34. The two waves
  // rock it by 40 sideways and 10 up and down.
  const [bx, by2] = [wide * (child ? 0.34 : 0.1) + 40 * Math.sin(now * 1.1), high * 0.66 + 10 * Math.sin(now * 3.4)];
  // 600 is the height the boat is measured for; a frame 900 high makes it half as large again.
  const size = (isTall ? 1.06 : 1.1) * (high / 600);
  const passing = (count: number, step: number, speed: number, draw: (x: number, i: number) => string) =>
    times(count, i => {
      // The things sit on a belt of this length, and one that leaves on the left comes back on the
      // right. Adding all before the second remainder is needed because % keeps a minus sign: with
      // step 100 and count 10, thing 0 moved by 30 goes from -30 to 970, and then to 470 once the
      // belt is centred.
      const all = step * count;
      return draw(((((i * step - ran * speed) % all) + all) % all) - all / 2, i);
    });
  // Late in the scene the child gains another 30 on the boat.
  const catches = from(0.7, 0.9);
  const runner = child
    ? going(
        child,
        { x: mix(-wide * 0.62, -wide * 0.3, from(0, 0.6)) + catches * 30, y: foot, scale: tallAs(child, tall) },
        ran,
        true,
        {
          face: 'laugh',
          gaze: 0.9,
          nod: 14,
          arms: [
            [74 + 10 * Math.sin(now * 9), 96],
            [-40 + 30 * Math.sin(now * 9), -20],
          ],
        },
      ).drawing
    : '';
  const splashes = child
    ? times(6, i => {
        // Six drops, a sixth of a loop apart. The sine is 0 at both ends, so a drop leaves the
        // ground, rises 90 and lands again, drifting 60 to the left, the way the street moves.
        const own = (now * 2.2 + i / 6) % 1;
        return disc(
          -wide * 0.34 + (i - 3) * 34 - 60 * own,
          foot - 90 * Math.sin(own * Math.PI),
          11 * (1 - own * 0.5),
          '#D8F0FC',
          undefined,
          { opacity: 0.9 },
        );
      })
    : '';
  // Painted from back to front, so order is depth: sky, houses, pavement, child, kerb, water,
  // street, leaves, boat, rain. Houses pass at 0.3, paving at 1 and ripples at 1.4, which makes
  // the houses look far off. i stays with its thing through the wrap, so colour and height don't
  // change on the way.
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(rains ? ['#5A7088', '#8AA0B0', '#C0CCD0'] : ['#5AA0D0', '#BFE4F0', '#FFF0D0'], 0, -high, 0, kerb),
    ) +
    passing(
      7,
      wide * 0.62,
      0.3,
      (x, i) =>
        rect(
          x - wide * 0.28,
          -high * (0.72 + 0.12 * (i % 3)),
          wide * 0.58,
          high * 1.3,
          ['#B87A6A', '#8A94A8', '#C8A878', '#7E9A94'][i % 4]!,
        ) +
        times(4, n =>
          rect(
            x - wide * 0.2 + (n % 2) * wide * 0.26,
            -high * 0.56 + Math.floor(n / 2) * high * 0.34,
            wide * 0.14,
            high * 0.2,
            n % 3 ? '#FFE2A0' : '#5A6A84',
            6,
          ),
        ),
    ) +
    rect(-wide * 1.3, kerb - high * 0.16, wide * 2.6, high * 0.24, '#B4AEB8') +
    passing(12, wide * 0.34, 1, x => line(`M${x} ${kerb - high * 0.16}L${x - 40} ${kerb + 20}`, '#8E8898', 5)) +
    runner +
    splashes +
    rect(-wide * 1.3, kerb + 20, wide * 2.6, 60, beam(['#DCD6E0', '#8E8898'], 0, kerb + 20, 0, kerb + 80)) +
    passing(9, wide * 0.46, 1, x => rect(x, kerb + 20, 8, 60, '#7A7488')) +
    // All that fell on the street goes here.
    fill(
      `M${-wide * 1.3} ${kerb + 74}H${wide * 1.3}V${high * 0.86}${times(9, i => `Q${wide * (1.16 - i * 0.3)} ${high * 0.86 + 16 * Math.sin(now * 4 + i)} ${wide * (1.02 - i * 0.3)} ${high * 0.86}`)}L${-wide * 1.4} ${high * 0.86}Z`,
      beam(['#4A7A98', '#7AB4CC'], 0, kerb, 0, high * 0.86),
    ) +
    passing(14, wide * 0.26, 1.4, (x, i) =>
      line(`M${x} ${kerb + 110 + ((i * 53) % 5) * high * 0.07}q40 -13 90 0t90 0`, '#DFF4FC', 7, { opacity: 0.8 }),
    ) +
    rect(-wide * 1.3, high * 0.88, wide * 2.6, high, '#4E5262') +
    passing(8, wide * 0.5, 1.1, (x, i) =>
      place(fill('M0 -26Q30 -10 12 20Q-16 26 -22 4Q-20 -18 0 -26Z', ['#E8843A', '#D8503E', '#E8B43E'][i % 3]!), {
        x,
        y: kerb + 150 + (i % 3) * 60,
        turn: i * 50 + now * 60,
        scale: 1.2,
      }),
    ) +
    line(`M${bx - 150 * size} ${by2 + 6}q-60 24 -150 30M${bx - 140 * size} ${by2 - 8}q-80 -8 -150 -4`, '#FFFFFF', 8, {
      opacity: 0.7,
    }) +
    place(BOAT(now), { x: bx, y: by2, scale: size }) +
    `<ellipse cx="${bx.toFixed(0)}" cy="${(by2 + 6).toFixed(0)}" rx="${(110 * size).toFixed(0)}" ry="10" fill="#DFF4FC" opacity="0.8"/>` +
    (rains
      ? many(70, 3, ({ between }) => {
          // A streak falls from 1.1 of high above the middle to 1.2 below it, then begins again at
          // the top.
          const fall = (now * 2 + between(0, 1)) % 1;
          return line(`M${between(-1.2, 1.2) * wide} ${-high * 1.1 + fall * high * 2.3}l-14 60`, '#E4F2FC', 4, {
            opacity: 0.55,
          });
        }) +
        many(16, 8, ({ between }) => {
          // Rings widen from nothing to 40 by 9 as they fade. Their y stays between kerb + 100 and
          // 0.84 of high, inside the water, which ends at about 0.86.
          const own = (now * 1.4 + between(0, 1)) % 1;
          return `<ellipse cx="${(between(-1, 1) * wide).toFixed(0)}" cy="${between(kerb + 100, high * 0.84).toFixed(0)}" rx="${(40 * own).toFixed(0)}" ry="${(9 * own).toFixed(0)}" fill="none" stroke="#FFFFFF" stroke-width="4" opacity="${(0.8 * (1 - own)).toFixed(2)}"/>`;
        })
      : '');
  // The push and the glow take the boat's own bx and by2, so both follow it as it bobs.
  return framedAs(frame, drawing, { push: 0.08, at: [bx, by2], glow: flare(bx, by2 - 60, 260, '#FFFFFF', 0.24) });
}
