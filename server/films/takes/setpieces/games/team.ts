/*
 * Dresses players in a team's colour and draws the crowd behind a match. A team starts with the
 * people already named, is filled up with extras, and each of them goes through a cache that
 * builds a recoloured player once and then hands back the same one. That cache is the only state
 * here; the stand is worked out afresh from the clock and the joy it is given.
 */
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import { type Player, playerOf } from '../../stage';
import { extra } from '../kit';

/** Those who play in the same colours, and those who came to see them. */

const SHIRTS = ['#D8343E', '#2E6AC8', '#2E9A5A', '#E8A82E'] as const;
/** Not the colour of whoever stands in the goal. */
export const shirtFor = ({ look }: Player) =>
  SHIRTS.find(tone => !look?.described || apart(tone, look.described.colour) > 150)!;
/**
 * Sums the differences of red, green and blue between two six-digit hex colours, from 0 to 765.
 * '#D8343E' against '#2E6AC8' gives 170 + 54 + 138 = 362, well over the 150 that shirtFor asks
 * for.
 */
const apart = (a: string, b: string) =>
  [1, 3, 5].reduce(
    (sum, i) => sum + Math.abs(Number.parseInt(a.slice(i, i + 2), 16) - Number.parseInt(b.slice(i, i + 2), 16)),
    0,
  );

/**
 * Keyed by the described look as an object: an equal copy of it starts a new entry.
 */
const known = new WeakMap<object, Map<string, Player>>();
/** Whoever that is, in the shirt of the team. */
export function inShirt(one: Player, colour: string): Player {
  const face = one.look?.described;
  if (!face || face.machine) return one;
  const shirts = known.get(face) ?? new Map<string, Player>();
  known.set(face, shirts);
  // The whole player goes into the copy, but only the face and these three values tell copies
  // apart. Whatever else comes to change the drawing must join the key, or the copy made first is
  // returned.
  const key = `${colour} ${one.high} ${one.lit}`;
  if (!shirts.has(key)) {
    const wear = (face.wear ?? []).filter(worn => worn !== 'skirt');
    const described = { ...face, dress: 'jumper' as const, colour, trim: '#FFFFFF', wear };
    shirts.set(key, playerOf({ ...one, look: { ...one.look!, described, coat: colour } }));
  }
  return shirts.get(key)!;
}

const TEAM = [
  'a footballer',
  'a tall footballer',
  'a young footballer',
  'a blond footballer',
  'a dark footballer',
  'a small footballer',
];
/** So many of them: first those of whom the wish tells. */
export const teamOf = (told: readonly Player[], count: number, colour: string): readonly Player[] =>
  Array.from({ length: count }, (_, i) => inShirt(told[i] ?? extra(TEAM[i % TEAM.length]!), colour));

/** Row above row of people in two colours, who jump the higher, the more they cheer; 0, 0 is where the lowest stand. */
export const stand = (clock: number, joy: number, colour: string, half = 760) =>
  rect(-half, -330, half * 2, 340, '#1E2440') +
  [2, 1, 0]
    .map(row =>
      times(17, i => {
        // The middle row is shifted by half a place, so heads show between heads. Dividing by 16.5
        // puts its last person exactly at the right end.
        const x = mix(-half, half, (i + (row % 2) * 0.5) / 16.5);
        // At joy 0 a jump is at most 2.8 high; at joy 1 it reaches 64.8 and comes two and a half
        // times as fast.
        const jump = (14 + 40 * joy) * Math.abs(Math.sin(clock * (2 + 3 * joy) + i * 1.7 + row)) * (0.2 + joy);
        const y = -row * 92 - jump;
        const tone = (i + row) % 3 ? colour : '#F4F0EA';
        const skin = ['#E8B48A', '#8A5A3E', '#F2CFAE', '#C48A5E'][(i * 5 + row) % 4]!;
        const up = joy > 0.3;
        return (
          fill(
            `M${x - 40} 10V${y - 50}Q${x - 36} ${y - 84} ${x} ${y - 84}Q${x + 36} ${y - 84} ${x + 40} ${y - 50}V10Z`,
            tone,
          ) +
          (up
            ? line(
                `M${x - 32} ${y - 62}L${x - 54 + 8 * Math.sin(clock * 9 + i)} ${y - 150}M${x + 32} ${y - 62}L${x + 54 + 8 * Math.sin(clock * 9 + i)} ${y - 150}`,
                skin,
                15,
              )
            : '') +
          disc(x, y - 108, 27, skin, 30) +
          fill(
            `M${x - 28} ${y - 110}Q${x - 26} ${y - 144} ${x} ${y - 142}Q${x + 28} ${y - 144} ${x + 28} ${y - 110}Q${x} ${y - 128} ${x - 28} ${y - 110}Z`,
            ['#2E2226', '#7A4A2A', '#D8A24A', '#4A3A44'][(i + row * 2) % 4]!,
          ) +
          (up ? disc(x + 3, y - 96, 8, '#6A2030', 10) : line(`M${x - 6} ${y - 96}h14`, '#6A2030', 4))
        );
      }),
    )
    .join('') +
  many(joy > 0.3 ? 5 : 2, 5, ({ between }, i) => {
    // The middle of the cloth and its free end move in opposite directions with the wave, and the
    // white band uses the same numbers, so it stays in its place on the flag.
    const [x, wave] = [between(-0.9, 0.9) * half, 16 * Math.sin(clock * 6 + i)];
    return place(
      line('M0 0V-170', '#E8E0D0', 8) +
        fill(`M0 -170Q50 ${-190 + wave} 130 ${-168 - wave}V${-90 - wave}Q50 ${-112 + wave} 0 -92Z`, colour) +
        fill(`M0 -144Q50 ${-164 + wave} 130 ${-142 - wave}V${-116 - wave}Q50 ${-138 + wave} 0 -118Z`, '#FFFFFF'),
      { x, y: -190, turn: 12 * Math.sin(clock * 2.6 + i) },
    );
  }) +
  rect(-half, -14, half * 2, 62, '#F4F0EA') +
  times(9, i => rect(-half + i * half * 0.24, -4, half * 0.18, 40, i % 2 ? colour : '#2A3A6A', 6));
