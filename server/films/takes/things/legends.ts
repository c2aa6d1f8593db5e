/*
 * Draws four creatures of legend as SVG strings and lists them with their measures, for own.ts to
 * merge into its table. Each has a function that runs once, when the module loads, and the table
 * keeps the finished string. The order of the parts is their depth, with the first at the back.
 * Leaves, bubbles and moss are scattered by many() from fixed seeds.
 */
import { shade } from '../../../../art/lib/colour';
import { table } from '../../../../kit/table';
import { disc, fill, line, many, rect, shine, times } from '../kit';
import type { Piece } from './own';

/** Beings of tales that are no animal with another coat: each has what one knows it by. */

const leaves = (x: number, y: number, wide: number, high: number, seed: number) =>
  many(46, seed, ({ between }, i) => {
    // The root spreads the leaves evenly over the oval: a draw of 0.25 becomes 0.5, and half the
    // reach holds just a quarter of the area. Without it they would crowd in the middle.
    const [a, far] = [between(0, 6.28), Math.sqrt(between(0, 1))];
    // `wide` and `high` are half measures, and reach only to the centres of the outermost leaves.
    // The treant's 46 around -222 puts centres between -268 and -176, and each leaf's own size
    // comes on top.
    return disc(
      x + Math.cos(a) * far * wide,
      y + Math.sin(a) * far * high,
      between(9, 17),
      ['#3E6E3A', '#55893F', '#6E9E4A', '#2E5A34'][i % 4]!,
      between(7, 13),
    );
  });

/** A tree that walks: bark, a beard of moss, and eyes with light in them. */
const treant = () => {
  const [bark, dark, moss] = ['#7A5636', '#54382A', '#7E9E4E'];
  // The same path twice, 21 wide and then 15, leaves a dark edge of 3 on either side.
  const arm = (d: string) => line(d, dark, 21) + line(d, bark, 15);
  // The trunk hides the left shoulder, while the right arm comes after trunk and leaves and so
  // reaches in front. The face has to follow the leaves, which can hang as low as the eyes. The
  // twigs start where the arms end, at -80 -66 and 92 -84, and must move with them.
  return (
    arm('M-34 -150C-70 -140 -84 -104 -80 -66') +
    line('M-80 -66l-14 22M-80 -66l2 26M-80 -66l16 20', bark, 6) +
    fill(
      'M-40 0C-34 -40 -46 -70 -40 -110C-36 -150 -30 -176 -26 -196H30C36 -170 40 -140 42 -106C46 -66 38 -36 50 0L66 2L34 4L18 -34L8 2H-12L-18 -34L-30 4H-62Z',
      bark,
    ) +
    fill('M-40 0C-34 -40 -46 -70 -40 -110C-36 -150 -30 -176 -26 -196H-8C-18 -140 -26 -70 -18 -34L-30 4H-62Z', dark, {
      opacity: 0.7,
    }) +
    times(6, i => line(`M${-14 + i * 9} ${-60 - (i % 3) * 18}q${i % 2 ? 5 : -5} -20 2 -42`, dark, 3)) +
    leaves(0, -222, 74, 46, 5) +
    arm('M36 -150C70 -146 84 -112 92 -84') +
    line('M92 -84l18 16M92 -84l4 24M92 -84l-10 22', bark, 6) +
    fill(
      'M-10 -168Q2 -178 14 -168L10 -158Q2 -154 -6 -158ZM24 -168Q34 -178 42 -166L38 -157Q32 -154 26 -158Z',
      '#2A1A14',
    ) +
    disc(3, -164, 4.6, '#FFE07A') +
    disc(33, -164, 4.4, '#FFE07A') +
    fill('M14 -158L26 -134L12 -132Z', dark) +
    fill('M-6 -126Q16 -136 38 -124C36 -98 28 -84 18 -66C8 -84 -4 -98 -6 -126Z', moss) +
    line('M4 -122Q18 -128 32 -120', '#2A1A14', 4) +
    many(9, 4, ({ between }) =>
      line(`M${between(0, 30)} ${between(-112, -92)}v${between(12, 22)}`, shade(moss, 0.24), 2.4),
    )
  );
};

/** Clear, round, and with something in it that it has eaten. */
const slime = () =>
  fill('M-70 0C-86 -16 -66 -40 -54 -62C-40 -92 -16 -100 4 -98C34 -98 50 -74 58 -52C66 -32 90 -14 72 0Z', '#58B86A') +
  fill('M-54 -8C-58 -30 -42 -52 -30 -68C-14 -88 20 -90 36 -62C48 -40 62 -26 54 -8Z', '#8EDC8A', { opacity: 0.6 }) +
  line('M-26 -22l38 -16', '#E6F4E0', 5, { opacity: 0.7 }) +
  disc(-28, -20, 6, '#E6F4E0', undefined, { opacity: 0.7 }) +
  many(7, 3, ({ between }) =>
    disc(between(-40, 40), between(-70, -12), between(2, 5), '#D8FFD0', undefined, { opacity: 0.6 }),
  ) +
  fill('M-34 -74C-26 -88 -8 -92 -2 -88C-14 -82 -24 -74 -28 -64Z', '#FFFFFF', { opacity: 0.75 }) +
  disc(12, -50, 9, '#14301E', 11) +
  disc(40, -46, 8, '#14301E', 10) +
  disc(15, -54, 3, '#FFFFFF') +
  disc(43, -50, 2.6, '#FFFFFF') +
  line('M18 -30Q28 -22 38 -29', '#14301E', 3.4);

/** Of stone, on its haunches, with wings. */
const gargoyle = () => {
  const [stone, dark, pale] = ['#8A8A98', '#5A5A6C', '#ACACB8'];
  // The plinth fills the lowest 16, so the body ends at -16 and the claws hang over the edge. The
  // wing comes before the body, which covers its root. The moss is last, but its range keeps it
  // off the eye and the mouth.
  return (
    rect(-58, -16, 116, 16, dark, 2) +
    fill(
      'M-20 -92C-60 -150 -96 -150 -112 -128C-96 -122 -92 -108 -96 -92C-80 -96 -70 -84 -70 -66C-56 -72 -42 -62 -36 -46Z',
      dark,
    ) +
    line(
      'M-24 -90C-60 -130 -90 -138 -110 -128M-30 -76C-60 -100 -80 -104 -95 -92M-34 -62C-50 -72 -60 -74 -70 -66',
      stone,
      3.4,
    ) +
    line('M-34 -22C-66 -14 -76 -34 -64 -44', stone, 7) +
    fill('M-44 -16C-52 -44 -40 -84 -10 -98C14 -106 34 -92 36 -70C36 -50 26 -34 26 -16Z', stone) +
    fill('M-44 -16C-52 -44 -40 -84 -10 -98C-22 -70 -26 -40 -16 -16Z', dark, { opacity: 0.55 }) +
    fill('M-30 -16C-38 -42 -10 -56 8 -40C18 -30 12 -20 20 -16Z', pale, { opacity: 0.7 }) +
    line('M26 -74C40 -62 42 -40 36 -20', stone, 13) +
    times(3, i => fill(`M${28 + i * 8} -18l4 8l4 -8Z`, pale)) +
    fill('M6 -100C2 -126 20 -140 40 -136C58 -134 72 -118 74 -106C66 -98 54 -94 44 -86C28 -80 10 -84 6 -100Z', stone) +
    fill(
      'M16 -130C4 -146 8 -160 18 -168C16 -152 24 -144 30 -138ZM36 -136C34 -152 42 -162 54 -164C48 -154 46 -146 48 -134Z',
      dark,
    ) +
    fill('M34 -120L54 -114L50 -108L36 -112Z', '#1C1A26') +
    disc(45, -112.5, 2.8, '#FFC04A') +
    line('M46 -96Q60 -98 72 -106', '#1C1A26', 3) +
    fill('M54 -98l3 8l4 -10ZM64 -102l3 7l3 -9Z', '#ECECF0') +
    many(10, 8, ({ between }) =>
      disc(between(-36, 24), between(-90, -24), between(2, 5), '#6E8A56', undefined, { opacity: 0.5 }),
    )
  );
};

/** A fox with nine tails, each with a light at its tip. */
const kitsune = () => {
  const [coat, dark, white] = ['#F0EAE0', '#D86A3A', '#FFFFFF'];
  // One tail, drawn upright from its root at 0, 0 to its tip at 0, -112, and only then turned into
  // its place in the fan.
  const tail = (i: number) => {
    // From -112 to 8 degrees for i from 0 to 8; 0 is straight up, and a minus leans left, away
    // from the head.
    const turn = -112 + i * 15;
    // Transforms apply from right to left: the tail turns about its root first and is then moved
    // to the rump. Swapped, it would swing about the drawing's 0, 0. For i = 7 the tip lands near
    // -44, -133, and its light of 16 still fits the height of 152.
    return `<g transform="translate(-30 -22) rotate(${turn})">${fill('M0 0C-16 -30 -20 -74 0 -112C20 -74 16 -30 0 0Z', i % 2 ? coat : shade(coat, 0.1))}${fill('M-10 -78C-8 -92 -4 -104 0 -112C4 -104 8 -92 10 -78C4 -84 -4 -84 -10 -78Z', dark)}${shine(0, -112, 16, '#8AD0FF', 0.8)}</g>`;
  };
  // The tails come first, so that the body hides the point where all nine meet.
  return (
    times(9, tail) +
    fill('M-42 0C-50 -30 -34 -58 -6 -72C16 -82 32 -66 32 -44C34 -24 28 -10 30 0Z', coat) +
    fill('M-42 0C-48 -26 -28 -42 -10 -32C4 -22 -2 -8 4 0Z', shade(coat, 0.12)) +
    fill('M12 -4L14 -50H30L28 0H10ZM-4 0L2 -30L14 -34L12 0Z', coat) +
    fill(
      'M4 -78L0 -112L20 -98H30L46 -114L46 -84C52 -78 64 -70 72 -64C62 -56 48 -54 38 -52C20 -48 2 -58 4 -78Z',
      white,
    ) +
    fill('M6 -84L4 -104L16 -96ZM36 -96L43 -106L43 -90Z', dark) +
    fill('M28 -80L42 -74L40 -70L30 -73Z', '#1A1418') +
    fill('M14 -84l10 -6l2 5ZM40 -86l8 2l-6 4Z', dark) +
    disc(71, -64, 3.2, '#1A1418') +
    fill('M6 -52Q20 -40 34 -50L26 -30Z', white)
  );
};

/**
 * `head` is set at the eyes: the treant's are at x 3 and 33 and y -164, hence 18 and 164. `tall`
 * replaces the height as its size, so it is 2.1 grown people and not 2.76.
 */
export const legends: Readonly<Record<string, Piece>> = table({
  treant: { wide: 230, high: 276, tall: 2.1, head: [18, 164], drawing: treant() },
  slime: { wide: 174, high: 104, tall: 0.55, head: [26, 50], drawing: slime() },
  gargoyle: { wide: 226, high: 170, tall: 1.1, head: [44, 112], drawing: gargoyle() },
  kitsune: { wide: 300, high: 152, tall: 0.95, head: [36, 76], drawing: kitsune() },
});
