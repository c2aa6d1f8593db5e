/*
 * Draws a beard as SVG in two parts, one for the jaw and one for the lip, either of which may be
 * empty. The skull says where chin, cheeks and lip lie, and the kind of beard sets the tone and
 * how far it hangs. Jaw outline and lip are worked out first; then returns sort the kinds into
 * those of the lip alone, the goatee with a patch of its own, and the rest on the full outline.
 */
import type { Face } from '../../../art/heads/people';
import type { Look } from '../../../art/heads/visage/look';
import { mix, shade } from '../../../art/lib/colour';
import { type Point, smooth } from '../../../art/lib/path';
import { fill, line } from '../kit';
import type { Skull } from './skull';

/** Beards: what lies on the jaw under the mouth, and what lies over the lip. */
export function beardOf({ hairColour, skin }: Face, { beard }: Look, skull: Skull): { jaw: string; lip: string } {
  if (!beard) return { jaw: '', lip: '' };
  const tone = beard === 'stubble' ? mix(skin, hairColour, 0.32) : mix(hairColour, '#2A1A18', 0.06);
  // Added whole to the two lowest points and by 0.3 to their neighbours: with 62 for long, the
  // chin drops from 6 to 68, but the point left of it only from 3 to 21.6.
  const low = LOW[beard] ?? 0;
  const { isAside, at } = skull;
  const chin = isAside ? 26 : at(0, -6) * 1.1;
  const near = isAside ? 0 : at(-64, -42);
  const far = isAside ? 33 : at(64, -42);
  const jaw: Point[] = [
    [near, -46, 0.4],
    [near + (isAside ? 2 : -1.6), -24],
    [chin - 21, 3 + low * 0.3],
    [chin - 8, 6 + low],
    [chin + 5, 5 + low],
    [chin + (isAside ? 9 : 15), -2 + low * 0.3],
    [far + (isAside ? 0 : 0.4), -16],
    [far - 0.4, isAside ? -12 : -42, 0.4],
    // Around the cheeks, and up to the lip.
    [isAside ? 30 : at(40, -24), isAside ? -25 : -25],
    [isAside ? 22 : at(0, -24), -24.5],
    [isAside ? 14 : at(-40, -24), -25],
  ];
  const x = isAside ? 33 : at(0, -21) * 1.04;
  // Seen aside, the middle of the lip is not halfway: 33 lies between 18 and 36.5.
  const [l, r] = isAside ? [18, 36.5] : [x - 11, x + 10];
  const lip =
    beard === 'stubble' || beard === 'goatee'
      ? ''
      : beard === 'handlebar'
        ? line(`M${l - 5} -25Q${l - 2} -16 ${x} -22Q${r + 2} -16 ${r + 5} -25`, tone, 4)
        : beard === 'walrus'
          ? fill(`M${l - 2} -10Q${l} -26 ${x} -25Q${r} -26 ${r + 2} -10Q${x} -17 ${l - 2} -10Z`, tone)
          : fill(
              `M${l - 1} -15Q${l + 2} -25 ${x} -24Q${r - 2} -25 ${r + 1} -15Q${x} -20.4 ${l - 1} -15Z`,
              shade(tone, 0.1),
            );
  if (beard === 'moustache' || beard === 'handlebar' || beard === 'walrus') return { jaw: '', lip };
  if (beard === 'goatee')
    return {
      jaw: fill(
        `M${chin - 8} -10Q${chin} -13 ${chin + 7} -10Q${chin + 7} 6 ${chin} 9Q${chin - 7} 6 ${chin - 8} -10Z`,
        tone,
      ),
      lip: line(`M${l + 1} -17Q${x} -24 ${r - 1} -17`, tone, 3),
    };
  return { jaw: fill(smooth(jaw), tone, beard === 'stubble' ? { opacity: 0.6 } : {}), lip };
}

const LOW: Partial<Record<NonNullable<Look['beard']>, number>> = { full: 6, long: 62, braided: 44, stubble: -5 };
