/*
 * Draws as SVG text what goes over or behind a figure that moves: badges, apron, cape, scarf,
 * tail, spines, tentacles and wings. Each exported function takes the face's data with a spot or
 * the measures of the body, and gives an empty string where nothing of its kind is worn, so that
 * results can simply be joined. Nothing is kept between calls. Whatever swings by itself follows
 * wave, of which a step of 1 is one full swing, so frames whose wave differs by a whole number
 * look the same.
 */
import { wingsOf } from '../../../art/bodies/wings';
import { type BadgeName, badges } from '../../../art/clothes/badges';
import type { Front, Sewn } from '../../../art/clothes/tailoring';
import { beastTail, kindOf } from '../../../art/creatures/beasts';
import type { Face } from '../../../art/heads/people';
import { shade } from '../../../art/lib/colour';
import { group, place } from '../../../art/lib/svg';
import { fill, line } from '../kit';
import type { Frame } from './frames';
import type { Spot } from './limbs';
import { plain } from './plain';

/** What is worn over clothes, or behind them. */

/** Those who are drawn for pictures are so much taller. */
const SMALLER = 0.4;

/** What is sewn on, pinned or hung, on somebody whose neck is at 0, 0, for a body that is so wide. */
function badgesOf(face: Face, wide: number, legs: number) {
  // With legs at 1 the hip is at -415 and the neck at -673; shorter legs bring both down, and the
  // trunk between them stays 258 high.
  const high = 415 * legs;
  const hip: [number, number] = [0, -high];
  const neck: [number, number] = [0, -high - 258];
  const low = hip[1] + 20;
  // The casts hide that just these fields are filled: a badge that reads another one of Front, or
  // more than at of Sewn, finds undefined.
  const front = { face, neck, hip, low, waist: 78 * wide, hips: 88 * wide, k: 1 } as unknown as Front;
  // Part 0 is at the neck and part 1 is 20 below the hip: with legs at 1, half way is -673 + 278 *
  // 0.5 = -534.
  const at = (part: number) => [8 + (hip[0] - neck[0]) * part, neck[1] + (low - neck[1]) * part];
  const sewn = (face.wear ?? [])
    .filter((one): one is BadgeName => one in badges)
    .map(one => badges[one](front, { at } as unknown as Sewn))
    .join('');
  // Moves the neck back to 0, 0, whatever the legs are.
  return sewn && `<g transform="translate(0 ${high + 258})">${plain(sewn)}</g>`;
}
/** The stethoscope of a doctor, the star of a sheriff, on a body that moves. */
export function decked(face: Face, { wide, legs }: Frame) {
  const sewn = badgesOf(face, wide, legs);
  return (sewn && place(sewn, { y: -104, scale: SMALLER })) + (face.wear?.includes('apron') ? apron(face, wide) : '');
}

const apron = ({ apron: tone = '#FBF8F2' }: Face, wide: number) =>
  line(`M${-24 * wide} -72L${-16 * wide} -108M${24 * wide} -72L${16 * wide} -108`, tone, 7) +
  fill(
    `M${-26 * wide} -76H${26 * wide}L${34 * wide} -18Q${44 * wide} 30 ${38 * wide} 74Q0 84 ${-38 * wide} 74Q${-44 * wide} 30 ${-34 * wide} -18Z`,
    tone,
  ) +
  line(`M${-34 * wide} -16H${34 * wide}`, shade(tone, 0.16), 6) +
  line(`M${-16 * wide} 14H${16 * wide}V32H${-16 * wide}Z`, shade(tone, 0.14), 3);

/** How far a point of cloth is blown, and the next after it. */
const flapping = (wind: number, wave: number) => (i: number) => 12 * wind * Math.sin((wave + i * 0.17) * 6.283);

export function capeOf(
  { cape, dress, colour }: Face,
  { x, y }: Spot,
  { wide, trunk, legs }: Frame,
  wind: number,
  wave: number,
) {
  // A cape's own colour goes before that of a cloak.
  const tone = cape ?? (dress === 'cloak' ? colour : undefined);
  if (!tone) return '';
  const flap = flapping(wind, wave);
  const [l, r] = [-42 * wide, 40 * wide];
  // It ends above the heels, however short their legs are.
  const long = Math.min(1, (118 * trunk + 172 * legs) / 268);
  // Squeezed in height alone and before it is placed, so the collar at 0 stays at the neck. With a
  // trunk of 1 and legs of 0.5 it is 204 / 268 = 0.761, and a hem at 250 ends at about 190.
  const cloth = (drawing: string) => (long < 1 ? `<g transform="scale(1 ${long.toFixed(3)})">${drawing}</g>` : drawing);
  return place(
    cloth(
      fill(
        `M-12 0Q${l + 4} 6 ${l} 24Q${-48 - 60 * wind} 110 ${-56 - 170 * wind + flap(0)} ${250 - 130 * wind + flap(1)}Q${-6 - 120 * wind} ${264 - 100 * wind + flap(2)} ${54 - 120 * wind + flap(3)} ${250 - 70 * wind}Q${46 - 20 * wind} 110 ${r} 24Q${r - 4} 6 12 0Z`,
        shade(tone, 0.12),
      ) +
        fill(
          `M${l + 12} 20Q${-24 - 90 * wind} 130 ${-26 - 130 * wind + flap(2)} ${256 - 120 * wind + flap(2)}L${8 - 120 * wind} ${260 - 108 * wind + flap(2)}Q${2 - 70 * wind} 130 -8 20Z`,
          shade(tone, 0.3),
        ),
    ),
    { x, y: y + 8 },
  );
}

/**
 * Wind carries the loose end to the left and up, while the loop and the points where the end is
 * fastened have no wind in them and stay at the neck.
 */
export function scarfOf({ wear, trim = '#D8342E' }: Face, { x, y }: Spot, wind: number, wave: number) {
  if (!wear?.includes('scarf')) return '';
  const flap = flapping(wind, wave);
  return (
    line(`M${x - 22} ${y}Q${x} ${y + 13} ${x + 22} ${y}`, trim, 20) +
    fill(
      `M${x - 16} ${y - 4}Q${x - 44 - 40 * wind} ${y + 20 - 40 * wind + flap(0)} ${x - 34 - 120 * wind} ${y + 90 - 100 * wind + flap(2)}L${x - 8 - 120 * wind} ${y + 96 - 90 * wind + flap(2)}Q${x - 16 - 20 * wind} ${y + 40 - 30 * wind + flap(1)} ${x} ${y + 8}Z`,
      shade(trim, 0.12),
    )
  );
}

/** What an animal in clothes has behind it: its tail, which is never quite still, and the spines of a hedgehog. */
export function furBehind({ beast, skin }: Face, { trunk, wide }: Frame, wave: number) {
  if (!beast) return '';
  const { spines, arms } = kindOf(beast);
  // Arms take the place of both tail and spines.
  if (arms) return tentacles(skin, wave);
  const prickly = spines && needles(wide, trunk, spines);
  const tail = plain(beastTail(beast, skin, [-8, -26], 0.4));
  return (prickly || '') + (tail && place(tail, { turn: 7 * Math.sin(wave * 6.283) }));
}

/** An octopus has arms to spare. */
const tentacles = (tone: string, wave: number) =>
  [-1, 1]
    .flatMap(side =>
      [0, 1, 2].map(i => {
        // Adding the side keeps left and right from moving as mirror images. Only the outer end
        // rises and sinks; the root stays on the body.
        const up = 16 * Math.sin(wave * 6.283 + i * 1.7 + side);
        const [x, y] = [side * (92 + 16 * i), -116 + 50 * i + up];
        return line(
          `M0 ${-74 + 22 * i}C${side * 60} ${-40 + 24 * i} ${x} ${y + 70} ${x} ${y}q${side * -4} -26 ${side * -26} -18`,
          shade(tone, i % 2 ? 0.08 : 0.18),
          17 - 2 * i,
        );
      }),
    )
    .join('');

/**
 * Two closed rings of spikes around an ellipse, the smaller one painted over the larger, which has
 * the stronger shade.
 */
const needles = (wide: number, trunk: number, tone: string) =>
  [1, 0.84]
    .map((size, row) => {
      const spikes = Array.from({ length: 21 }, (_, i) => {
        const at = (turn: number, r: number) =>
          `${(Math.cos(turn) * r * 52 * wide * size - 4).toFixed(1)} ${(Math.sin(turn) * r * 74 * trunk * size - 54 * trunk).toFixed(1)}`;
        // The second ring is turned by half a step, so that its spikes stand between those of the
        // first. A step is about 0.3, which puts each tip, 0.15 further on, midway between two
        // notches.
        const turn = ((i + row / 2) / 21) * 6.283;
        return `${i ? 'L' : 'M'}${at(turn, 0.84)}L${at(turn + 0.15, 1.12)}`;
      });
      return fill(`${spikes.join('')}Z`, shade(tone, row ? 0 : 0.2));
    })
    .join('');

export function wingsBehind(face: Face, { x, y }: Spot, wave: number) {
  if (!face.wear?.includes('wings')) return '';
  // Drawn around 0, 0, where the two wings meet: the broken one is cut off there and turned about
  // that point, and its bandage is turned by the same 64 to stay on it.
  const both = plain(wingsOf(face, 0, 0));
  // A broken one hangs down, with a bandage around it.
  const drawn = face.hasBrokenWing
    ? group({ clip: 'M-2000 -2000H0V2000H-2000Z' }, both) +
      place(group({ clip: 'M0 -2000H2000V2000H0Z' }, both), { turn: 64 }) +
      place(line('M150 -60L240 40M170 -90L260 10', '#FFFFFF', 44), { turn: 64 })
    : both;
  // The wings beat by growing and shrinking, between 0.188 and 0.212.
  return place(drawn, { x, y: y + 24, scale: 0.2 + 0.012 * Math.sin(wave * 6.283) });
}
