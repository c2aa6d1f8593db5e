/*
 * Holds ready-made drawings as SVG text, put together once when the module loads. Each entry has a
 * pattern that must match the whole of what is told, a size in which one stands for a hundred
 * units, and the drawing itself. Whatever comes later in a drawing covers what came before, so the
 * order of its shapes is their depth. Rows of like things are worked out from a counter or a list
 * of places, and look the same each time.
 */
import { times } from '../../../art/creatures/kinds/strokes';
import type { Prop } from '.';

/** Things that stories of murder and of old times have: boards full of clues, scales for spices, mirrors as large as a face needs. */

const FACES = ['#E8C0A0', '#B07A54', '#F0D0B4', '#8A5A3C', '#D8A888', '#C89070'];
/**
 * Left edge, top edge and turn in degrees of each card on the evidenceboard. The list is walked
 * twice, for the cards and then for their pins, which sit at x + 14, y + 2: the first at 28, 14.
 * The red thread between them is written by hand with those same points, so a card that moves
 * needs its thread moved too. There are more cards than FACES, so the seventh has the first face
 * again.
 */
const PINNED = [
  [14, 12, -4],
  [52, 8, 3],
  [94, 14, -2],
  [138, 9, 5],
  [22, 52, 3],
  [68, 56, -5],
  [112, 50, 2],
  [150, 54, -3],
] as const;

/** A window of a train, with snow behind it. */
const CARRIAGE = (x: number) =>
  `<g transform="translate(${x} 0)"><path d="M12 22H98V96H12Z" fill="#C89A52"/><path d="M17 27H93V91H17Z" fill="#CFE0F0"/><path d="M17 72Q40 58 62 68T93 62V91H17Z" fill="#F6FAFF" stroke="none"/><path d="M30 74l8 -22l8 22ZM66 70l9 -26l9 26Z" fill="#5E7E8A" stroke="none"/><path d="M12 20Q30 26 28 66Q20 84 12 96ZM98 20Q80 26 82 66Q90 84 98 96Z" fill="#9A2E3A"/><path d="M8 16H102V24H8Z" fill="#D8B05A"/><path d="M110 40q8 -12 16 0l3 12h-22Z" fill="#FFE6A0"/><path d="M118 52V62" stroke="#D8B05A" stroke-width="3"/></g>`;

/**
 * Drawings made at another size are shrunk to fit: the evidenceboard is about 190 across, and 190
 * × 0.7 = 133 agrees with its width of 1.33. In the carriagewall the windows stand 135 apart, and
 * the lamp of the last ends at 409 + 129 = 538, just inside 540. The bags above them vary by
 * remainders: for i = 4 the top is 44 - 5 = 39 and the width 44. Checking with satisfies keeps the
 * names of the entries known to the compiler, which a plain Record type would lose.
 */
export const relics = {
  carriagewall: {
    told: /^(?:[\w-]+ )*carriagewall$/,
    wide: 5.4,
    high: 2.3,
    isBackdrop: true,
    drawing: `<path d="M0 0H540V230H0Z" fill="#6E3A24"/><path d="M0 62H540V70H0Z" fill="#D8B05A"/>${times(7, i => `<path d="M${14 + i * 76} 62V${44 - (i % 3) * 5}h${44 + (i % 2) * 12}V62Z" fill="${['#8A5A34', '#4A5E7A', '#7A2E3A'][i % 3]}"/>`)}<path d="M0 176H540V230H0Z" fill="#84482C"/><path d="M0 172H540V179H0Z" fill="#D8B05A"/>${times(8, i => `<path d="M${9 + i * 67} 186h52v38h-52Z" fill="#93552F"/>`)}<g transform="translate(0 74)">${[4, 139, 274, 409].map(CARRIAGE).join('')}</g>`,
  },
  wallmirror: {
    told: /^(?:[\w-]+ )*wallmirror$/,
    wide: 0.66,
    high: 0.92,
    drawing:
      '<path d="M2 9Q2 2 9 2H57Q64 2 64 9V83Q64 90 57 90H9Q2 90 2 83Z" fill="#C8963C" stroke-width="1.600"/><path d="M6 6H60V86H6Z" fill="#B4CBD4" stroke-width="1.200"/><path d="M6 64H60V86H6Z" fill="#9DB4BD" stroke="none"/><path d="M9 40L34 8H42L9 52ZM9 62L50 8H53L9 68Z" fill="#DCEBF0" stroke="none" opacity="0.5"/>',
  },
  nightwindow: {
    told: /^(?:[\w-]+ )*nightwindow$/,
    wide: 0.8,
    high: 0.96,
    drawing: `<path d="M2 2H78V94H2Z" fill="#E8E2D6"/><path d="M7 7H73V86H7Z" fill="#16203C"/><path d="M7 60Q24 50 40 58T73 54V86H7Z" fill="#0E1528" stroke="none"/><circle cx="60" cy="18" r="5" fill="#F4ECC8" stroke="none"/><path d="M0 88H80V95H0Z" fill="#F4F0E6"/>`,
  },
  evidenceboard: {
    told: /^(?:[\w-]+ )*evidenceboard$/,
    wide: 1.33,
    high: 0.75,
    drawing: `<g transform="scale(.7)"><path d="M2 2H188V104H2Z" fill="#8A5A34"/><path d="M7 7H183V99H7Z" fill="#D2A86C"/>${PINNED.map(
      ([x, y, turn], i) =>
        `<g transform="rotate(${turn} ${x + 14} ${y + 17})"><path d="M${x} ${y}h28v35h-28Z" fill="#FFFDF6" stroke-width="1.200"/><path d="M${x + 3} ${y + 3}h22v22h-22Z" fill="#6E7E94" stroke="none"/><circle cx="${x + 14}" cy="${y + 12}" r="5.500" fill="${FACES[i % FACES.length]}" stroke="none"/><path d="M${x + 5} ${y + 25}q9 -13 18 0Z" fill="#2E2A38" stroke="none"/><path d="M${x + 6} ${y + 30}h16" stroke-width="1.200"/></g>`,
    ).join(
      '',
    )}<path d="M28 14L66 10L126 52L152 11M36 54L66 10L82 58L152 11M36 54L82 58L126 52L164 56" fill="none" stroke="#D8282E" stroke-width="2"/>${PINNED.map(
      ([x, y]) => `<circle cx="${x + 14}" cy="${y + 2}" r="2.600" fill="#D8282E" stroke-width="0.800"/>`,
    ).join('')}</g>`,
  },
  saffronscale: {
    told: /^(?:[\w-]+ )*saffronscale$/,
    wide: 0.48,
    high: 0.46,
    top: 0.3,
    drawing: `<g transform="scale(.65)"><path d="M24 68H50L46 61H28Z" fill="#B8863A"/><path d="M35 14H39V62H35Z" fill="#D8A84A"/><circle cx="37" cy="11" r="4" fill="#F2D08A"/><path d="M8 15Q37 8 66 18" fill="none" stroke="#D8A84A" stroke-width="3.600"/><path d="M9 15L2 42M9 15L17 42M65 18L57 47M65 18L72 47" fill="none" stroke-width="0.900"/><path d="M0 42H19Q16 50 9.500 50T0 42Z" fill="#E8BC5E"/><path d="M55 47H74Q71 55 64.500 55T55 47Z" fill="#E8BC5E"/><path d="M2 42Q9 31 17 42Z" fill="#C8361E" stroke-width="0.800"/>${times(9, i => `<path d="M${4 + i * 1.4} ${41 - ((i * 7) % 6)}l3 -2" stroke="#F0702A" stroke-width="0.900"/>`)}<path d="M60 47V41H69V47Z" fill="#8A6A3A" stroke-width="0.900"/></g>`,
  },
} satisfies Readonly<Record<string, Prop>>;
