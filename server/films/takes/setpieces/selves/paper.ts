/*
 * Draws two scenes in which paper moves and nobody is seen, each built as one string of SVG from
 * the scene's time. Strings joined later are painted over earlier ones, and both functions rely on
 * that: the door hides the letter, a turning leaf hides the text. Values derived from `time` carry
 * the action once from start to end, while `now`, the same time in seconds, drives what flickers
 * or repeats. Words in the beat's text choose colours and extras.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, done, fill, flame, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';

/** Paper that moves, and nobody is there: a letter under the door, the pages of a book. */

/** From below one sees the light of the other room, two shoes that stop, and what they leave. */
export function underdoor(scene: Scene): Shown {
  const { time, seconds, beat, by } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const now = time * seconds;
  // Y of the floor line under the door. The door ends at gap - 40 and the light runs from gap - 42
  // to gap + 2, so it overlaps the door above, and the floor, painted later, overlaps it below. No
  // slit of background can show.
  const gap = high * 0.16;
  const comes = done(time, 0.3, 0.72);
  const leaves = done(time, 0.76, 0.96);
  const [w, isRed] = [wide * (isTall ? 1.3 : 0.8), /\bred\b/.test(told)];
  const tone = isRed
    ? ['#D8424A', '#A82A3A']
    : /\bblack\b/.test(told)
      ? ['#3A3444', '#221E2C']
      : ['#FFF4DC', '#E4CDA4'];
  // A first player named exactly by one of these four words gets the envelope drawn below, and so
  // does a scene without players. Any other first player is itself pushed under the door, and
  // `tone` then has no effect.
  const letter = by[0] && !/^(?:letter|envelope|note|message)$/.test(by[0].name) ? by[0] : undefined;
  // Starts 30 above the floor line, where the door still covers it, and slides down the picture
  // towards the viewer while `size` grows from 0.62 to 1.
  const y = mix(gap - 30, high * 0.66, comes);
  const size = mix(0.62, 1, comes);
  const envelope = letter
    ? letter.draw({ y: 60, scale: Math.min((w * 0.7) / letter.wide, (high * 0.5) / letter.tall), isAloft: true })
    : fill(`M${-w * 0.36} ${-high * 0.1}H${w * 0.36}L${w * 0.42} ${high * 0.17}H${-w * 0.42}Z`, tone[0]!) +
      line(`M${-w * 0.36} ${-high * 0.1}L0 ${high * 0.06}L${w * 0.36} ${-high * 0.1}`, tone[1]!, 7) +
      disc(0, high * 0.045, 34, '#C8323E', 26) +
      disc(-4, high * 0.04, 20, '#E05A5E', 14);
  // `leaves` lifts and fades a shoe together. The left one rises by 130 and the right one by 90,
  // so they step away unevenly instead of floating up as a pair.
  const shoe = (x: number) => {
    const up = -leaves * (x < 0 ? 130 : 90);
    return fill(
      `M${x - 62} ${gap + up}V${gap - 24 + up}Q${x - 58} ${gap - 62 + up} ${x} ${gap - 62 + up}Q${x + 58} ${gap - 62 + up} ${x + 62} ${gap - 24 + up}V${gap + up}Z`,
      '#1A1020',
      { opacity: 1 - leaves },
    );
  };
  const here = done(time, 0.04, 0.16);
  const panel = (x: number, y0: number, pw: number, ph: number) =>
    rect(x, y0, pw, ph, '#4A2A2E', 8) + rect(x + 12, y0 + 12, pw - 24, ph - 24, '#74464A', 6);
  // The order is the depth. The shoes come after the light and before the floor, and the paper
  // comes after both. While `comes` is below 0.5 a second piece of door is laid over the paper;
  // from 0.5 on just the thin lower edge is.
  const drawing =
    rect(-wide * 1.2, -high * 1.2, wide * 2.4, high * 2.4, '#3E2A3E') +
    rect(-w * 0.7, -high * 1.2, w * 1.4, high * 1.2 + gap - 40, '#5E363A') +
    panel(-w * 0.58, -high * 1.1, w * 0.52, high * 0.94) +
    panel(w * 0.06, -high * 1.1, w * 0.52, high * 0.94) +
    disc(w * 0.58, -high * 0.1, 24, '#E8B84A') +
    disc(w * 0.575, -high * 0.107, 12, '#FFE49A') +
    rect(-w * 0.8, -high * 1.2, w * 0.1, high * 1.2 + gap, '#2E1C2E') +
    rect(w * 0.7, -high * 1.2, w * 0.1, high * 1.2 + gap, '#2E1C2E') +
    // The light of the other side.
    rect(-w * 0.7, gap - 42, w * 1.4, 44, '#FFE09A') +
    `<g opacity="${here.toFixed(2)}">${shoe(-84)}${shoe(84)}</g>` +
    rect(-wide * 1.2, gap, wide * 2.4, high * 1.3, beam(['#8A5238', '#4E2A2A'], 0, gap, 0, high)) +
    times(7, i =>
      line(`M${(i - 3) * w * 0.16} ${gap}L${(i - 3) * w * 0.62} ${high * 1.1}`, '#3A1E22', 5, { opacity: 0.6 }),
    ) +
    fill(`M${-w * 0.7} ${gap}H${w * 0.7}L${w * 1.1} ${high * 0.8}H${-w * 1.1}Z`, '#FFD27A', {
      opacity: 0.24 + 0.03 * Math.sin(now * 3),
    }) +
    [-84, 84]
      .map(x =>
        fill(`M${x - 62} ${gap}H${x + 62}L${x * 2.1 + 100} ${high * 0.72}H${x * 2.1 - 100}Z`, '#1A0E1A', {
          opacity: 0.42 * here * (1 - leaves),
        }),
      )
      .join('') +
    (comes > 0
      ? `<g clip-path="url(#u)">${disc(0, y + high * 0.16 * size, w * 0.44 * size, '#1A0E1A', 16, { opacity: 0.4 })}${place(envelope, { y, scale: size, turn: -5 * comes })}</g>`.replace(
          ' clip-path="url(#u)"',
          '',
        )
      : '') +
    // What isn't through yet is behind the door.
    (comes < 0.5
      ? rect(-w * 0.7, gap - high * 0.34, w * 1.4, high * 0.34 - 42, '#5E363A') +
        rect(-w * 0.7, gap - 50, w * 1.4, 9, '#2E1C2E')
      : rect(-w * 0.7, gap - 50, w * 1.4, 9, '#2E1C2E'));
  return { ...whole(drawing, time, 0.07, shine(0, gap, w * 0.8, '#FFC86A', 0.35)), isLit: true };
}

/** One page after another goes over, as if somebody were looking for a word. */
export function pages(scene: Scene): Shown {
  const { time, seconds, beat } = scene;
  const { wide, high, isTall } = canvasOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const now = time * seconds;
  // The starred words match any ending, such as "magical" or "glowing"; "enchanted" and "wizard"
  // must stand as they are. A match changes the cover, adds the rising sparks and cools the light.
  const isMagic = /\b(?:magic\w*|spell\w*|glow\w*|enchanted|wizard|ghost\w*)\b/.test(told);
  // Width of one page, so the open book is about twice as wide. The spine is x = 0 and `h` follows
  // from `w`, which keeps the book's shape on either canvas.
  const w = wide * (isTall ? 0.86 : 0.56);
  const h = w * 0.86;
  // `dir` is -1 for the left page and 1 for the right. The eleven lines run outwards from 0.1 w
  // beside the spine and end at 0.86 w at most, inside the page. The block above them is a rect
  // and needs its left edge, hence the separate offset for the left page.
  const text = (x0: number, dir: number, seed: number) =>
    many(11, seed, ({ between }, i) =>
      line(`M${x0 + dir * w * 0.1} ${-h * 0.66 + i * h * 0.118}h${dir * w * between(0.55, 0.76)}`, '#8A6A50', 6, {
        opacity: 0.75,
      }),
    ) + rect(x0 + (dir > 0 ? w * 0.08 : -w * 0.3), -h * 0.82, w * 0.2, h * 0.11, '#B8423A', 3, { opacity: 0.8 });
  const page = (dir: number, tone: string) =>
    fill(
      `M0 ${-h * 0.9}Q${dir * w * 0.5} ${-h * 1.04} ${dir * w} ${-h * 0.92}V${h * 0.6}Q${dir * w * 0.5} ${h * 0.46} 0 ${h * 0.62}Z`,
      tone,
    );
  // Each begins before the last one lies.
  const turning = times(9, i => {
    // Progress of leaf i, each starting 0.092 after the one before and taking 0.17. Leaf 0 runs
    // from 0.08 to 0.25 and leaf 1 from 0.172, so two overlap, but leaf 2 waits until 0.264. The
    // last ends at 0.986, just before the scene does.
    const own = (time - 0.08 - i * 0.092) / 0.17;
    // A leaf outside its span isn't drawn; the still pages underneath stand for it before and
    // after.
    if (own <= 0 || own >= 1) return '';
    // Half a circle: the free edge goes from x = w over the spine to x = -w, and `up` is greatest
    // halfway, at 0.3 h. From there the leaf shows its other side, in a lighter tone.
    const a = own * Math.PI;
    const x = w * Math.cos(a);
    const up = h * 0.3 * Math.sin(a);
    // Pushes the middle of the leaf to the right, against its movement, so the paper looks limp.
    // Both ends of the turn have sine 0 and lie flat.
    const bend = w * 0.24 * Math.sin(a) * (own < 0.5 ? 1 : 0.4);
    return (
      fill(
        `M0 ${-h * 0.9}Q${x * 0.5 + bend} ${-h * 1.04 - up} ${x} ${-h * 0.92 - up}L${x} ${h * 0.6 - up}Q${x * 0.5 + bend} ${h * 0.46 - up * 0.9} 0 ${h * 0.62}Z`,
        own < 0.5 ? '#F4E2BE' : '#FFF4D8',
      ) + line(`M${x} ${-h * 0.92 - up}V${h * 0.6 - up}`, '#C8A878', 4)
    );
  });
  // Back to front: wall, shelves, table, candle, book, sparks. Within the book the text precedes
  // the turning leaves so that they cover it, and the spine line comes last to hide where they are
  // joined.
  const drawing =
    rect(-wide * 1.2, -high * 1.2, wide * 2.4, high * 2.4, beam(['#1E1630', '#3A2438', '#5A3230'], 0, -high, 0, high)) +
    times(5, i =>
      rect(
        -wide * 1.1 + i * wide * 0.46,
        -high * 1.05,
        wide * 0.4,
        high * 0.74,
        ['#3E2A4A', '#4A2E3E', '#34284A'][i % 3]!,
        6,
        { opacity: 0.6 },
      ),
    ) +
    rect(-wide * 1.2, -high * 0.08, wide * 2.4, high * 1.3, beam(['#9A5E3A', '#4E2A26'], 0, 0, 0, high)) +
    many(12, 4, ({ between }) =>
      line(`M${between(-1.2, 0.6) * wide} ${between(0, 1) * high}h${between(160, 460)}`, '#3A1E1E', 5, {
        opacity: 0.3,
      }),
    ) +
    place(
      rect(-24, -180, 48, 180, '#FBEBCB', 6) +
        rect(-44, -6, 88, 16, '#C8923E', 8) +
        place(flame((now * 1.5) % 1), { y: -184, scale: 0.85 }),
      { x: wide * (isTall ? 0.66 : 0.78), y: -high * 0.04, scale: isTall ? 1.9 : 1.4 },
    ) +
    place(
      disc(0, h * 0.66, w * 1.08, '#1A0E14', 30, { opacity: 0.4 }) +
        fill(
          `M${-w * 1.06} ${-h * 0.9}V${h * 0.66}Q${-w * 0.5} ${h * 0.56} 0 ${h * 0.7}Q${w * 0.5} ${h * 0.56} ${w * 1.06} ${h * 0.66}V${-h * 0.9}Z`,
          isMagic ? '#3A3A8A' : '#8A2E32',
        ) +
        times(4, k =>
          place(page(-1, k === 3 ? '#FFF4D8' : '#E4CDA0') + page(1, k === 3 ? '#FBEBC8' : '#DCC496'), {
            y: 16 - k * 5,
          }),
        ) +
        text(0, -1, 3) +
        text(0, 1, 8) +
        turning +
        line(`M0 ${-h * 0.9}V${h * 0.62}`, '#B89468', 5),
      { y: high * 0.24 },
    ) +
    (isMagic
      ? many(40, 6, ({ between }, i) => {
          // Each spark has its own speed and starting point and repeats every 2 to 5 seconds. Its
          // radius shrinks with 1 - own, so it has dwindled to nothing at the top when the
          // remainder jumps back to 0.
          const own = (now * between(0.2, 0.5) + between(0, 1)) % 1;
          return disc(
            between(-0.9, 0.9) * w * (0.4 + own),
            high * 0.2 - own * high,
            between(3, 9) * (1 - own),
            i % 2 ? '#FFE98A' : '#9AE4FF',
          );
        })
      : '');
  return {
    ...whole(drawing, time, 0.09, shine(wide * 0.7, -high * 0.3, wide * 1.1, isMagic ? '#8AB4FF' : '#FFB45A', 0.4)),
    isLit: true,
  };
}
