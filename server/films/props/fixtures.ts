/*
 * Holds a table of ready-drawn props, each with the pattern of words that calls for it, its size
 * in grown people and its SVG in hundredths of one. The strings are put together once at load,
 * from fixed paths, from the small lists above the table and from repeated pieces whose places are
 * reckoned from their index. Nothing here moves or is looked up: the table is spread into the
 * larger one of the props index, which does the matching. What is written later in a string is
 * painted over what came before, so the order inside each drawing matters.
 */
import { times } from '../../../art/creatures/kinds/strokes';
import type { Prop } from '.';

/** Things that move by themselves, or out of which something does, as they are drawn for the stage. */

/** Where the houses of a flying city stand, how wide and how high they are, and their colour. */
const TOWERS = [
  [24, 74, 34, '#7C8AB4'],
  [54, 44, 30, '#9A86B8'],
  [80, 84, 38, '#C89474'],
  [112, 22, 32, '#6E9AAC'],
  [140, 60, 40, '#B47E70'],
  [176, 34, 30, '#8A94C0'],
  [202, 70, 36, '#C8A47E'],
  [234, 52, 30, '#7E9E94'],
  [260, 88, 32, '#A88AA8'],
] as const;

/**
 * Four pieces for the clothesline, placed in its own coordinates, 310 wide. The line hangs from 26
 * at the posts to 35 in the middle, and the pieces start at 32 to 34 and are painted over it. The
 * second is moved 8 to the right, so that it spans 98 to 178 and stays clear of its neighbours,
 * which end at 92 and begin at 186; without the move it would overlap the first.
 */
const WASHING = [
  '<path d="M34 34H92V116Q62 122 34 114Z" fill="#F8FAFF"/>',
  '<path d="M104 34L118 32H142L156 34L170 58L156 66L152 58V110H108V58L104 66L90 58Z" fill="#8CC0E8" transform="translate(8 0)"/>',
  '<path d="M186 34H236V108Q212 116 186 110Z" fill="#F6D8DC"/>',
  '<path d="M246 34H276V104H264L261 62L258 104H246Z" fill="#6E86B0"/>',
] as const;

/** It reaches out to the right, and its sleeve ends with the drawing. */
const arm = (skin: string, sleeve: string) =>
  `<path d="M30 22Q70 20 92 22Q104 12 116 11Q121 13 117 18L110 24L140 21Q147 22 141 27L120 30L146 31Q149 35 143 37L119 37L139 42Q141 47 134 46L113 43L125 50Q125 55 118 53L98 46Q64 46 30 46Z" fill="${skin}"/><path d="M-2 12Q24 12 42 18L40 50Q20 54 -2 54Z" fill="${sleeve}"/><path d="M34 17V51" stroke-width="1.600" fill="none"/>`;

/**
 * Keys are the names by which a prop is found again, so they must not clash with those of the
 * other tables. The right hand is the left one mirrored: x becomes 150 - x, which brings the
 * sleeve to the right edge and the fingertips to about 1, so 150 has to follow the width of 1.5.
 * In the flying city the number of windows depends on the roof: a roof at 22 gives floor(96 / 12)
 * * 2 = 16, one at 88 gives 4, and the last row ends above the ground. Its rock and lawn come
 * after the houses and hide their feet.
 */
export const fixtures = {
  locker: {
    told: /^(?:[\w-]+ )*lockers?$/,
    wide: 0.52,
    high: 1.4,
    drawing: `<path d="M2 2H50V138H2Z" fill="#4A6478"/><path d="M6 9H46V136H6Z" fill="#6E96B4"/>${times(4, i => `<path d="M15 ${20 + i * 7}H37" stroke="#3E5668" stroke-width="2.600"/>`)}<path d="M38 70V84" stroke="#E4ECF2" stroke-width="4"/>`,
  },
  clothesline: {
    told: /^(?:[\w-]+ )*(?:(?:washing|clothes|laundry) ?lines?|clotheslines?)$/,
    wide: 3.1,
    high: 1.8,
    drawing: `<path d="M10 20H16V178H10ZM294 20H300V178H294Z" fill="#8A5632"/><path d="M13 26Q155 44 297 26" stroke="#E8E0D0" stroke-width="2.400" fill="none"/>${WASHING.join('')}`,
  },
  foundring: {
    told: /^(?:[\w-]+ )*foundring$/,
    wide: 0.2,
    high: 0.26,
    drawing:
      '<circle cx="10" cy="17" r="6.500" fill="none" stroke="#7A4E10" stroke-width="4"/><circle cx="10" cy="17" r="6.500" fill="none" stroke="#FFD04A" stroke-width="2.600"/><path d="M5 5L7.500 1.500H12.500L15 5L10 11Z" fill="#C8F4FF" stroke="#2A6A8A" stroke-width="0.9"/>',
  },
  reachinghand: {
    told: /^(?:[\w-]+ )*reachinghand$/,
    wide: 0.5,
    high: 1,
    drawing:
      '<path d="M16 98V56Q8 46 5 34Q5 29 9 30L17 41V12Q18 7 21 12L23 34L25 6Q27 2 30 6V34L34 10Q36 6 39 11L37 37L42 22Q45 19 46 24Q44 46 36 58V98Z" fill="#FFFFFF" stroke-width="1.800"/><path d="M20 50Q26 46 33 50" fill="none" stroke="#B8A09C" stroke-width="1.400"/>',
  },
  lefthand: { told: /^(?:[\w-]+ )*lefthand$/, wide: 1.5, high: 0.62, drawing: arm('#E8B48C', '#5A6E9A') },
  righthand: {
    told: /^(?:[\w-]+ )*righthand$/,
    wide: 1.5,
    high: 0.62,
    drawing: `<g transform="translate(150 0) scale(-1 1)">${arm('#B07A54', '#8A4A5A')}</g>`,
  },
  switchboard: {
    told: /^(?:[\w-]+ )*(?:switchboard|control ?panel|fuse ?box)s?$/,
    wide: 1.5,
    high: 1.5,
    drawing: `<path d="M8 4H142V112H8Z" fill="#7A4E30"/><path d="M16 12H134V104H16Z" fill="#2C2A34"/>${times(9, i => `<circle cx="${27 + i * 12}" cy="26" r="4" fill="${i === 8 ? '#FFE07A' : '#C8604A'}" stroke-width="1.200"/>`)}${times(27, i => `<circle cx="${27 + (i % 9) * 12}" cy="${48 + Math.floor(i / 9) * 18}" r="3" fill="#0E0C14" stroke="#C8A45A" stroke-width="1.600"/>`)}<path d="M39 48Q60 118 87 66M63 66Q90 122 111 84" fill="none" stroke="#D8483E" stroke-width="2.600"/><path d="M2 112H148V124H2Z" fill="#A06C42"/><path d="M14 124H24V148H14ZM126 124H136V148H126Z" fill="#7A4E30"/>`,
  },
  skycity: {
    told: /^(?:[\w-]+ )*skycity$/,
    wide: 3.2,
    high: 2.7,
    top: 0.56,
    drawing: `${TOWERS.map(
      ([x, y, wide, tone]) =>
        `<path d="M${x} ${y}h${wide}V130h-${wide}Z" fill="${tone}" stroke-width="1.400"/>${times(Math.floor((118 - y) / 12) * 2, i => `<rect x="${x + 6 + (i % 2) * (wide / 2 - 1)}" y="${y + 7 + Math.floor(i / 2) * 12}" width="5" height="6" fill="#FFE48A" stroke="none"/>`)}`,
    ).join(
      '',
    )}<path d="M6 128Q160 116 314 128Q300 168 262 176Q236 214 190 208Q160 236 128 206Q84 212 62 178Q22 168 6 128Z" fill="#7E5E48"/><path d="M6 128Q160 116 314 128Q306 142 280 138Q230 150 190 140Q130 152 90 140Q40 148 6 128Z" fill="#6EA85A"/>${times(9, i => `<path d="M${50 + i * 27} ${172 + 26 * Math.sin((Math.PI * (i + 1)) / 10)}q${i % 2 ? 8 : -8} 22 ${i % 3 ? -3 : 4} 42" fill="none" stroke="#5A3E2C" stroke-width="3"/>`)}`,
  },
  smokeskull: {
    told: /^(?:[\w-]+ )*smokeskull$/,
    wide: 0.7,
    high: 0.8,
    drawing:
      '<g stroke="none" fill="#E8EAF0" fill-opacity="0.5"><circle cx="35" cy="32" r="27"/><circle cx="20" cy="36" r="16"/><circle cx="50" cy="36" r="16"/><path d="M22 50H48L46 68Q35 74 24 68Z"/><path d="M30 70Q20 76 34 79Q26 74 36 70Z"/></g><g stroke="none" fill="#14101C" fill-opacity="0.85"><ellipse cx="24" cy="35" rx="8" ry="9.500"/><ellipse cx="46" cy="35" rx="8" ry="9.500"/><path d="M35 44L39 53H31Z"/></g><path d="M29 58V69M35 58V71M41 58V69" stroke="#14101C" stroke-opacity="0.7" stroke-width="1.800" fill="none"/>',
  },
  underwatershape: {
    told: /^(?:[\w-]+ )*underwatershape$/,
    wide: 2.2,
    high: 0.4,
    drawing:
      '<path d="M8 22Q60 4 130 10T212 20Q160 36 96 34T8 22Z" fill="#050B18" fill-opacity="0.72" stroke="none"/><path d="M4 20Q70 -2 150 5T216 18M30 33Q90 42 190 30" fill="none" stroke="#BFE0F4" stroke-opacity="0.7" stroke-width="1.800"/>',
  },
} satisfies Readonly<Record<string, Prop>>;
