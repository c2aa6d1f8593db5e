/*
 * Draws animals and monsters as strings of SVG shapes and puts them in a table under their names.
 * The shapes are joined with +, so whatever comes later in a sum is painted over what came before,
 * and the order of the terms is the depth of the picture. The ground is at y 0 and heights are
 * negative. The beast takes its colours as arguments and serves three entries, while the doll
 * comes from its own module. The drawings are made while the module loads, so a lookup finds a
 * finished string.
 */
import { shade } from '../../../../art/lib/colour';
import { table } from '../../../../kit/table';
import { disc, fill, line, many, rect, times } from '../kit';
import { dollWith } from './doll';
import type { Piece } from './own';

/** Animals and monsters that had the face of a button: from one side, with fur, weight and small eyes. */

/** Along a back, a chest or a tail: tufts that hang the same way. */
const fur = (
  count: number,
  seed: number,
  [x, y, wide, high]: readonly [number, number, number, number],
  tone: string,
) =>
  many(count, seed, ({ between }) => {
    // The tuft starts somewhere in the box whose upper left corner is x, y, but hangs out of it.
    // With size 10 its tip lies 19 below the start and 2 to the left. On the beast's back the box
    // ends at -150 + 130 = -20, so the lowest tip comes to -1, just above the ground. A taller box
    // there would push fur into the floor.
    const [px, py, size] = [x + between(0, wide), y + between(0, high), between(5, 10)];
    return fill(
      `M${px} ${py}q${size * 0.5} ${size} ${-size * 0.2} ${size * 1.9}q${-size * 0.7} ${-size * 0.7} ${-size * 0.5} ${-size * 1.7}Z`,
      tone,
      { opacity: 0.85 },
    );
  });

/** Broad, hunched, with long arms; horns, if it has any. */
const beast = (coat: string, face: string, horns: string) => {
  const dark = shade(coat, 0.26);
  const body =
    'M-62 0C-78 -40 -84 -96 -64 -140C-52 -176 -18 -196 20 -192C58 -196 84 -172 88 -138C104 -104 96 -44 74 0L52 4C48 -16 40 -26 26 -28H-10C-24 -24 -30 -12 -34 4Z';
  // The far arm comes first so that the body hides its shoulder, and the near arm comes after the
  // fur so that no tufts lie on it. An empty string for the horns is falsy and leaves them out.
  // Their tips reach y -226, which is why the horned monster is 230 high and the other two are
  // 198.
  return (
    fill('M-60 -128C-94 -100 -104 -50 -94 -10C-90 4 -70 6 -66 -8C-64 -48 -52 -76 -40 -98Z', dark) +
    fill(body, coat) +
    fur(30, 5, [-62, -150, 60, 130], dark) +
    fur(12, 8, [0, -110, 60, 60], shade(coat, 0.14)) +
    fill('M72 -132C106 -104 114 -54 102 -14C96 0 78 0 76 -14C78 -50 66 -76 50 -96Z', shade(coat, 0.1)) +
    times(3, i => fill(`M${80 + i * 9} -12l5 16l6 -15Z`, '#EDE2CC')) +
    times(3, i => fill(`M${-92 + i * 9} -8l5 15l6 -14Z`, '#D8CCB4')) +
    fill('M30 -176C52 -192 96 -184 106 -156C116 -130 100 -108 76 -106C48 -104 26 -120 24 -146Z', coat) +
    fill('M64 -152C84 -160 108 -150 108 -134C108 -116 92 -110 78 -112C64 -114 56 -140 64 -152Z', face) +
    (horns
      ? fill('M40 -172C30 -194 34 -214 50 -226C50 -206 56 -194 66 -184Z', horns) +
        fill('M80 -182C84 -202 98 -214 114 -216C106 -202 104 -190 102 -174Z', horns)
      : '') +
    fill('M58 -150L84 -142L82 -138L60 -142Z', dark) +
    disc(76, -136, 4.6, '#FFF0B0', 4) +
    disc(77.5, -136, 2.1, '#161018', 2.8) +
    disc(103, -132, 4.4, '#1C1418', 3.4) +
    line('M78 -118Q92 -112 104 -119', '#2A1A1E', 2.6) +
    fill('M84 -117l3 -8l4 7ZM97 -117l2 -7l4 6Z', '#FFF8E4')
  );
};

const monkey = () => {
  const [coat, face] = ['#8A5A3C', '#E4B48C'];
  const dark = shade(coat, 0.24);
  return (
    line('M-30 -12C-70 -6 -78 -44 -58 -56C-44 -62 -38 -46 -50 -42', dark, 7) +
    fill('M-36 0C-46 -30 -38 -66 -14 -78C8 -86 26 -70 26 -46C28 -24 22 -8 14 0Z', coat) +
    fur(14, 6, [-36, -70, 36, 56], dark) +
    fill('M6 -2C-8 -22 2 -40 20 -36C34 -32 38 -14 34 0H4Z', shade(coat, 0.1)) +
    fill('M26 -6Q44 -8 50 0H24Z', face) +
    line('M12 -58C22 -44 32 -34 42 -34', dark, 9) +
    disc(44, -34, 6, face) +
    disc(8, -88, 24, coat) +
    disc(-12, -90, 9, coat) +
    disc(-12, -90, 5, face) +
    fill('M8 -102C22 -110 36 -98 34 -84C36 -72 24 -66 14 -70C6 -76 4 -94 8 -102Z', face) +
    disc(20, -91, 3, '#1C1418', 3.8) +
    disc(33, -84, 2, '#7A4A34', 1.6) +
    line('M20 -76Q28 -72 34 -77', '#7A4A34', 2)
  );
};

const frog = () => {
  const [coat, dark, belly] = ['#5E9A4A', '#3E7238', '#D8DCA0'];
  // The seven spots follow the curve of the back: x goes from -38 to 10 in steps of 8, and the
  // sine lifts the fourth to about -36 while the first is at -31.
  return (
    fill('M-46 0C-58 -10 -52 -30 -34 -36C-16 -46 8 -46 20 -36L14 0Z', coat) +
    fill('M-50 0C-62 -14 -44 -40 -20 -30C-4 -22 -4 -8 -14 -4H-2C4 -2 2 0 -2 0Z', dark) +
    fill('M6 -32C18 -30 24 -14 18 0H34C38 -2 34 -5 28 -5C30 -16 28 -26 22 -34Z', dark) +
    fill('M-2 -38C4 -56 26 -58 40 -50C56 -44 58 -34 46 -30C32 -24 10 -24 -2 -38Z', coat) +
    fill('M8 -29C22 -22 40 -26 50 -32C44 -20 26 -12 14 -16Z', belly) +
    line('M12 -31Q32 -26 54 -38', dark, 1.8) +
    disc(24, -55, 8, coat) +
    disc(25, -55, 5, '#E8C85A') +
    fill('M21 -55Q25 -57.500 29 -55Q25 -52.500 21 -55Z', '#14120E') +
    times(7, i => disc(-38 + i * 8, -31 - 5 * Math.sin(i * 0.6), 2.4, dark, 1.7, { opacity: 0.7 }))
  );
};

const octopus = () => {
  const [coat, dark, pale] = ['#A8506A', '#7A3450', '#E8B0A8'];
  // The same path is drawn twice, so the suckers follow the arm wherever it bends. At width 13 the
  // pale line is about 2 wide, and its dashes of 1 with gaps of 6 read as dots.
  const arm = (d: string, wide: number, tone: string) =>
    line(d, tone, wide) + line(d, pale, wide * 0.16, { strokeDasharray: '1 6' });
  return (
    arm('M-20 -40C-60 -34 -70 -4 -98 -10C-108 -14 -104 -28 -94 -24', 13, dark) +
    arm('M24 -40C62 -40 66 -6 96 -14C108 -18 104 -34 92 -30', 13, dark) +
    arm('M-12 -36C-36 -24 -34 -2 -62 -3', 14, coat) +
    arm('M14 -36C34 -22 34 -2 60 -4C70 -6 68 -16 60 -15', 14, coat) +
    arm('M-4 -34C-14 -18 -8 -4 -26 -3', 14, coat) +
    arm('M4 -34C10 -18 10 -4 26 -3', 14, coat) +
    fill('M-34 -44C-50 -80 -44 -130 -6 -134C34 -138 50 -96 34 -50C28 -32 -26 -30 -34 -44Z', coat) +
    fill('M-34 -44C-50 -80 -44 -130 -6 -134C-30 -112 -30 -66 -14 -38C-24 -36 -32 -38 -34 -44Z', dark, {
      opacity: 0.55,
    }) +
    many(9, 6, ({ between }) =>
      disc(between(-20, 28), between(-122, -74), between(2, 5), pale, undefined, { opacity: 0.35 }),
    ) +
    disc(-13, -56, 7.5, '#F0D890', 6) +
    disc(20, -56, 7.5, '#F0D890', 6) +
    rect(-18, -57.5, 10, 3, '#14101A', 1.5) +
    rect(15, -57.5, 10, 3, '#14101A', 1.5)
  );
};

/**
 * The second number of a head counts upwards, against the y of the drawings: the doll's 82 belongs
 * to a head drawn at y -82. Move a head in its drawing and this pair has to follow.
 */
export const creatures: Readonly<Record<string, Piece>> = table({
  monster: { wide: 216, high: 230, tall: 1.75, head: [84, 150], drawing: beast('#5E6E8C', '#8E9AB4', '#D8C49A') },
  troll: { wide: 216, high: 198, tall: 1.9, head: [84, 150], drawing: beast('#6E7E54', '#98A872', '') },
  yeti: { wide: 216, high: 198, tall: 1.9, head: [84, 150], drawing: beast('#E4ECF2', '#A8BCCC', '') },
  frog: { wide: 118, high: 66, tall: 0.16, head: [34, 46], drawing: frog() },
  octopus: { wide: 216, high: 136, tall: 0.5, head: [2, 80], drawing: octopus() },
  doll: { wide: 78, high: 110, tall: 0.36, head: [0, 82], drawing: dollWith() },
  monkey: { wide: 132, high: 114, tall: 0.5, head: [18, 88], drawing: monkey() },
});
