import type { Cover } from './covers';
import { type Canvas, clamp, fbm, light, mix, smoothstep } from './light';
import { clouds, dot, orb, ridge, silhouette, stars, water } from './scenery';
import { shape } from './shapes';

const lit = { key: '#FFE8C0', shadow: '#3A4A96', from: 'left', open: 0.95 } as const;

/** Printed figures, each 100 wide and 140 high. */
const figures: Record<string, string> = {
  1: 'M20 26L58 2H66V122C66 130 72 132 88 132V140H18V132C38 132 44 130 44 122V32L24 36Z',
  2: 'M10 40C10 14 28 0 54 0C80 0 96 14 96 38C96 66 62 84 36 116H74C86 116 88 110 90 98H98L94 140H6V130C36 96 72 70 72 38C72 20 64 9 50 9C40 9 33 13 32 20C40 22 44 28 44 36C44 46 37 52 28 52C17 52 10 48 10 40Z',
  4: 'M62 0H78V90H98V106H78V122C78 130 82 132 94 132V140H42V132C54 132 57 130 57 122V106H2V94ZM57 90V28L16 90Z',
  5: 'M20 0C36 6 60 6 84 0L80 22C62 26 44 26 32 22L30 56C38 50 48 46 58 46C82 46 96 66 96 90C96 120 76 140 46 140C24 140 10 130 10 114C10 104 17 97 27 97C36 97 42 103 42 111C42 117 39 122 34 124C37 129 42 131 48 131C64 131 74 114 74 92C74 70 66 58 52 58C42 58 34 62 28 70H20Z',
  6: 'M84 0L86 9C56 18 38 38 33 62C40 53 50 49 60 49C82 49 96 68 96 92C96 120 78 140 52 140C24 140 8 118 8 84C8 40 38 8 84 0ZM54 60C42 60 34 67 32 78V90C32 114 40 131 53 131C66 131 74 116 74 94C74 73 66 60 54 60Z',
  7: 'M8 0H97V14C72 50 58 90 56 140H30C34 96 52 58 78 24H34C24 24 20 28 17 42H8Z',
  8: 'M52 0C76 0 90 14 90 34C90 50 78 60 66 66C84 73 97 84 97 104C97 126 78 140 51 140C24 140 6 126 6 104C6 86 18 75 34 69C20 61 12 50 12 35C12 14 28 0 52 0ZM51 9C39 9 32 18 32 31C32 47 42 55 58 62C66 56 70 46 70 34C70 18 63 9 51 9ZM42 74C32 80 27 90 27 103C27 120 36 131 51 131C66 131 75 122 75 109C75 90 62 83 42 74Z',
  9: 'M16 140L14 131C44 122 62 102 67 78C60 87 50 91 40 91C18 91 4 72 4 48C4 20 22 0 48 0C76 0 92 22 92 56C92 100 62 132 16 140ZM46 80C58 80 66 73 68 62V50C68 26 60 9 47 9C34 9 26 24 26 46C26 67 34 80 46 80Z',
};
const printed = (text: string, x: number, y: number, size: number) =>
  [...text]
    .map(
      (digit, i) =>
        `<path fill-rule="evenodd" transform="translate(${x + i * size * 0.78} ${y}) scale(${size / 140})" d="${figures[digit]}"/>`,
    )
    .join('');

/** How far inside the torn place a point is: above 0 there is no paper. */
const torn = (x: number, y: number, h: number) => {
  const [across, down] = [Math.abs(x - 0.5) / 0.43, Math.abs(y - h * 0.345) / (h * 0.163)];
  const rough = (fbm(x * 7, y * 7, 12, 5) - 0.5) * 0.34 + (fbm(x * 46, y * 46, 5, 2) - 0.5) * 0.05;
  return 1 - (across ** 4 + down ** 4) ** 0.25 + rough;
};

/** A leaf of an almanac. The days between the second and the fourteenth have been torn out of it. */
function leaf(c: Canvas, h: number) {
  const paper = c.mask((x, y) => smoothstep(0.008, -0.004, torn(x, y, h)));
  // What is behind the leaf lies in its shadow.
  c.paint(
    c.mask((x, y) => smoothstep(0.16, 0, torn(x - 0.012, y - 0.02, h)) * 0.75),
    light('#05081E'),
  );
  c.paint(paper, (x, y) => {
    const stain = fbm(x * 3, y * 3, 21, 4);
    const edge = smoothstep(-0.07, 0, torn(x, y, h));
    const worn = clamp(Math.hypot((x - 0.5) * 1.2, (y - h * 0.3) * 0.6) ** 2.2);
    // Towards its foot the leaf hangs in the dark, where the title stands.
    const dusk = smoothstep(h * 0.6, h * 0.78, y) * 0.94;
    const tone = mix(
      mix(light('#FFF0CC'), light('#D89A5A'), clamp(worn * 0.75 + (stain - 0.45) * 0.5)),
      light('#FFFCF0', 1.25),
      edge * 0.9,
    );
    return mix(tone, light('#2A1210'), dusk);
  });
  const ink = c.shape(
    `${printed('1', 236, h * 1000 * 0.032, 200)}${printed('2', 606, h * 1000 * 0.032, 200)}` +
      ['14', '15', '16'].map((day, i) => printed(day, 74 + i * 306, h * 1000 * 0.535, 158)).join('') +
      ['17', '18', '19'].map((day, i) => printed(day, 74 + i * 306, h * 1000 * 0.67, 158)).join('') +
      `<path d="M40 ${h * 1000 * 0.018}H960v5H40ZM40 ${h * 1000 * 0.645}H960v4H40Z"/>`,
  );
  c.paint(
    ink.map((value, i) => value * paper[i]!),
    (x, y) => mix(light('#1A0A0A'), light('#5A2A1E'), smoothstep(0.5, 0.85, fbm(x * 60, y * 60, 8, 2)) * 0.5),
  );
}

/** The harbour, the gallows on its quay, and a ship on which it is still last week. */
function harbour(c: Canvas, h: number, u: number) {
  const sea = h * 0.425;
  c.paint(null, (_, y) => {
    const at = clamp(y / sea);
    return at < 0.6
      ? mix(light('#0A1446'), light('#2450A8'), at / 0.6)
      : mix(light('#2450A8'), light('#7AB0E8'), (at - 0.6) / 0.4);
  });
  stars(c, { to: sea, count: 300, seed: 14, strength: 1.4 });
  clouds(c, '#8AB8F0', { seed: 8, from: h * 0.2, to: sea, cover: 0.4, strength: 0.35 });
  orb(c, 0.3, h * 0.27, 0.062 * u, '#FFF4D0', { craters: 0.2, glow: 0.6 });
  ridge(c, sea + 0.004, '#14265E', { height: 0.05 * u, seed: 9, sharp: 0 });
  silhouette(c, shape('ship', 0.27, sea + 0.006, 0.2 * u), '#0C1436', {
    rim: '#FFE8B0',
    from: [0.3, -1],
    width: 0.004,
  });
  dot(c, 0.27, sea - 0.026 * u, 0.006 * u, light('#FFC860'), 2.4);
  water(c, sea, '#122A6A', { ripple: 0.7, mirror: 0.8 });
  // Two posts, a beam, nine steps, and a rail.
  const [x, y, s] = [792, (sea + 0.03 * u) * 1000, u];
  let gallows = `<path d="M${x - 130 * s} ${y}H1020V3000H${x - 130 * s}Z"/>`;
  gallows += `<path d="M${x - 60 * s} ${y - 62 * s}H${x + 70 * s}v9H${x - 60 * s}ZM${x - 54 * s} ${y - 60 * s}h7V${y}h-7ZM${x + 56 * s} ${y - 250 * s}h11V${y}h-11ZM${x - 30 * s} ${y - 250 * s}H${x + 67 * s}v11H${x - 30 * s}ZM${x + 20 * s} ${y - 240 * s}l40 44l-7 6l-42 -46Z"/>`;
  gallows += `<path d="M${x - 60 * s} ${y - 100 * s}H${x + 50 * s}v6H${x - 60 * s}ZM${x - 58 * s} ${y - 98 * s}h5v40h-5ZM${x - 6 * s} ${y - 98 * s}h5v40h-5Z"/>`;
  for (let i = 0; i < 9; i++)
    gallows += `<path d="M${x - (60 + i * 7) * s} ${y - (62 - i * 7) * s}h${-9 * s}v8h${9 * s}Z"/>`;
  silhouette(c, gallows, '#0A0E28', { rim: '#FFE8B0', from: [-1, -0.6], width: 0.004 });
}

const apple =
  '<g transform="translate(6 -34)" stroke="#0A0613" stroke-width="7" stroke-linejoin="round"><path d="M0 -36C26 -58 62 -40 56 0C52 36 24 56 0 44C-24 56 -52 36 -56 0C-62 -40 -26 -58 0 -36Z" fill="#E8342E"/><path d="M2 -36C0 -56 8 -70 20 -78" fill="none"/><path d="M56 -14C40 -16 34 -6 42 4C32 8 34 24 48 26L62 6Z" fill="#FFF2D0"/></g>';

export const noSuchMondayCover: Cover = {
  scene: harbour,
  behind: (c, h) => leaf(c, h),
  figures: [{ face: 'no-such-monday/keziah', x: 0.475, foot: 0.6, tall: 0.6, pose: 'sit', held: apple }],
  lit,
  air: ['dust', '#FFF4D8', { count: 40 }],
};
