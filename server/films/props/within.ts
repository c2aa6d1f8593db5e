/*
 * Draws five small landscapes, each in a box 46 wide and 146 high, and makes a prop of each. Most
 * begin with ground, which lays a sky and a floor whose edge waves around a given height; nearer
 * things are then painted over it. The last step turns each key of DRAWINGS into the name and the
 * pattern of its prop, so a new land needs only a new drawing.
 */
import { times } from '../../../art/creatures/kinds/strokes';
import type { Prop } from '.';

/** Whole lands that are behind the door of something: nobody expects a forest in a locker. */

const ground = (sky: string, floor: string, from: number) =>
  `<path d="M0 0H46V146H0Z" fill="${sky}" stroke="none"/><path d="M0 ${from}Q12 ${from - 6} 24 ${from}T46 ${from - 3}V146H0Z" fill="${floor}" stroke="none"/>`;
/**
 * Two tiers, measured up from the foot. With foot 108 and size 9 the tip is at 81, the tiers meet
 * at 94.5, and the lowest branches reach 10.8 to each side.
 */
const fir = (x: number, foot: number, size: number, tone: string) =>
  `<path d="M${x} ${foot - 3 * size}L${x + size} ${foot - 1.5 * size}H${x + 0.5 * size}L${x + 1.2 * size} ${foot}H${x - 1.2 * size}L${x - 0.5 * size} ${foot - 1.5 * size}H${x - size}Z" fill="${tone}" stroke="none"/>`;

/**
 * Flakes and stars are strewn by remainders, not by chance, so they stay where they are from one
 * drawing to the next: flake 3 lies at 51 % 45 = 6 across and 87 down. In the wood the leaves must
 * come after the trunks, since they hide the tops of them.
 */
const DRAWINGS = {
  wood: `${ground('#CDEBC4', '#5C9A52', 112)}${times(5, i => `<path d="M${2 + i * 10} 20H${5 + i * 10}V116H${1 + i * 10}Z" fill="#8CB48A" stroke="none"/>`)}<path d="M5 0H12L14 128H2Z" fill="#6E4A34" stroke="none"/><path d="M33 0H41L45 138H30Z" fill="#5A3A2A" stroke="none"/>${times(7, i => `<circle cx="${i * 8 - 1}" cy="${8 + ((i * 7) % 11)}" r="12" fill="${i % 2 ? '#3E8A4C' : '#4EA05A'}" stroke="none"/>`)}<path d="M18 146Q26 128 21 114H25Q34 128 32 146Z" fill="#D8C898" stroke="none"/>${times(6, i => `<path d="M${3 + i * 8} 142q2 -9 5 -10q-1 6 -2 11Z" fill="#2F7A42" stroke="none"/>`)}`,
  snow: `${ground('#BCD4EC', '#F4F9FF', 104)}${fir(8, 112, 12, '#5E8A8C')}${fir(38, 116, 14, '#4A767C')}${fir(23, 108, 9, '#7AA2A8')}<path d="M22 132V92h3V132Z" fill="#33384A" stroke="none"/><path d="M19 92L21 82H26L28 92Z" fill="#FFE08A" stroke-width="1"/>${times(16, i => `<circle cx="${(i * 17) % 45}" cy="${(i * 29) % 130}" r="1.3" fill="#FFFFFF" stroke="none"/>`)}`,
  sea: `${ground('#A8DCF4', '#2E86B4', 78)}${times(6, i => `<path d="M0 ${90 + i * 9}q6 -5 12 0t12 0t12 0t12 0" fill="none" stroke="#BFE8F8" stroke-width="1.800"/>`)}<path d="M14 82H32L29 88H17Z" fill="#8A5230" stroke-width="1"/><path d="M23 80V54L34 76Z" fill="#FFFFFF" stroke-width="1"/><circle cx="36" cy="20" r="6" fill="#FFE27A" stroke="none"/>`,
  stars: `<path d="M0 0H46V146H0Z" fill="#1C1848" stroke="none"/><path d="M0 96Q20 60 46 40V74Q22 88 0 128Z" fill="#5A3E9A" stroke="none"/>${times(34, i => `<circle cx="${(i * 19) % 46}" cy="${(i * 37) % 146}" r="${0.6 + (i % 3) * 0.5}" fill="#FFF6D8" stroke="none"/>`)}<circle cx="29" cy="44" r="10" fill="#E89A5A" stroke="none"/><path d="M14 50Q29 40 44 38" fill="none" stroke="#FFDCA0" stroke-width="2.400"/>`,
  sand: `${ground('#FFD9A0', '#E8B25C', 88)}<path d="M0 108Q22 90 46 112V146H0Z" fill="#D89A48" stroke="none"/><circle cx="32" cy="30" r="8" fill="#FFF2B8" stroke="none"/><path d="M12 104V82q0 -4 3 -4t3 4V104ZM8 88v8h4M22 84v9h-4" fill="#4E9A5A" stroke="#3A7A46" stroke-width="1.600"/>`,
} as const;

/** How wide and high they are, in grown people: as the inside of a locker. */
const [WIDE, HIGH] = [0.46, 1.46];
/**
 * The key "snow" becomes "snowwithin". The pattern asks for a word boundary before it and the end
 * after it, and lets anything stand in front.
 */
export const within = Object.fromEntries(
  Object.entries(DRAWINGS).map(([land, drawing]): [string, Prop] => [
    `${land}within`,
    { told: new RegExp(`\\b${land}within$`), wide: WIDE, high: HIGH, drawing },
  ]),
);
