/*
 * Builds eleven shop and office back walls as SVG strings once, when the module loads. Each
 * half-wall is drawn in a box 300 wide, between the sign's lower edge at 34 and the floor at 160,
 * either by hand or through shelves. WALLS ties such a drawing to a name, a sign text and a
 * colour, and the last step turns each row into a Prop: the half is set down twice with a gap
 * between, the sign goes across both, and the whole is scaled. As everything is a constant that
 * runs at load, colour lists and helpers must stand above the drawings that use them.
 */
import { times } from '../../../art/creatures/kinds/strokes';
import { lettering } from '../../../art/lib/letters';
import type { Prop } from '.';

/** What stands along the back wall of a room nobody has drawn, and makes it a launderette, a vet's or a morgue. */

/** In hundredths of a grown person: the whole of it, and where its sign ends. */
const [WIDE, HIGH, HEAD] = [300, 160, 34];

/** Farther off, everything is smaller. */
const SIZE = 0.68;
/** Between its halves is the window of the room: whoever speaks of rain sees it there. */
const GAP = 64;
/**
 * 300 + 64 + 300 = 664 before scaling; the second half therefore starts at 364.
 */
const WHOLE = 2 * WIDE + GAP;

const sign = (text: string, paint: string) => {
  const { drawing, width } = lettering(text, '#FFF8E8', { weight: 6.4 });
  // Letters are never larger than 0.6 and never run wider than 260. Lettering 400 wide keeps 0.6
  // and takes up 240; lettering 520 wide shrinks to 0.5 and takes up 260.
  const size = Math.min(0.6, 260 / width);
  // The band runs from 4 to 34, so its middle is 19. Taking off 17 times the size puts the point
  // 17 units down the lettering at that height whatever the scale: at 0.5 the letters start at
  // 10.5.
  return `<path d="M4 4H${WHOLE - 4}V${HEAD}H4Z" fill="${paint}"/><g stroke="none" transform="translate(${(WHOLE - width * size) / 2} ${19 - 17 * size}) scale(${size})">${drawing}</g>`;
};
const shelves = (rows: number, wood: string, standing: (row: number) => string) => {
  // The 4 left over keeps the lowest board, which reaches 3 below its line, inside the wall. Four
  // rows are 30.5 apart and the last lies at 156; three rows are about 40.7 apart.
  const step = (HIGH - HEAD - 4) / rows;
  // In each row y is 0 at the shelf and things stand upwards in negative y from -2, the upper edge
  // of the board. The board is drawn after them, so it covers their feet.
  return `<path d="M8 ${HEAD}H${WIDE - 8}V${HIGH}H8Z" fill="#F2EEE6"/>${times(rows, row => `<g transform="translate(0 ${HEAD + step * (row + 1)})">${standing(row)}<path d="M8 -2H${WIDE - 8}V3H8Z" fill="${wood}"/></g>`)}`;
};

const WASHERS = `${times(4, i => `<g transform="translate(${10 + i * 71} 0)"><path d="M0 ${HEAD + 2}H67V82H0Z" fill="#DCE4EC"/><circle cx="33" cy="59" r="17" fill="#8AA4B8"/><circle cx="33" cy="59" r="12" fill="${i % 2 ? '#F2C8B0' : '#5E7890'}"/><path d="M0 84H67V158H0Z" fill="#FBFCFE"/><path d="M5 89H28V96H5Z" fill="#A8D4E6" stroke-width="1"/><circle cx="56" cy="93" r="4" fill="#8A94A8" stroke-width="1"/><circle cx="33" cy="126" r="24" fill="#A8B4C4"/><circle cx="33" cy="126" r="18" fill="#7CC0DC"/><path d="M17 ${128 + (i % 2) * 3}q8 -8 16 0t16 -1" stroke="#FFFFFF" stroke-width="4" fill="none"/></g>`)}`;

const BOTTLES = ['#C8603E', '#4E9A74', '#5A8AC0', '#E8B84A', '#A86AA8', '#F4F6FA'];
const MEDICINES = shelves(4, '#B8C8C4', row =>
  times(15, i => {
    // Six colours and a step of five make the row run backwards through the list: 0, 5, 4 and so
    // on, shifted by two on each shelf. The last x is 273.6, so a bottle 13 wide still ends before
    // 292.
    const [x, tone] = [16 + i * 18.4, BOTTLES[(i * 5 + row * 2) % BOTTLES.length]];
    return (i + row) % 3
      ? `<path d="M${x} -2V-15q0 -4 3 -4v-4h5v4q3 0 3 4V-2Z" fill="${tone}" stroke-width="1"/><path d="M${x} -11h11v5h-11Z" fill="#FFFFFF" stroke="none"/>`
      : `<path d="M${x} -2V-16h13V-2Z" fill="#FFFFFF" stroke-width="1"/><path d="M${x} -9h13v4h-13Z" fill="${tone}" stroke="none"/>`;
  }),
);

/**
 * Each is drawn around its own feet, with x 0 in the middle, and without a face: the kennels put
 * the same eyes and nose on whichever they pick, so a new one needs its head around y -16.
 */
const PETS = [
  '<path d="M-14 0Q-16 -16 -12 -24L-9 -32L-3 -27H3L9 -32L12 -24Q16 -16 14 0Z" fill="#E8A04A"/>',
  '<path d="M-15 0Q-14 -18 -10 -26Q0 -32 10 -26Q14 -18 15 0Z" fill="#B07E54"/><path d="M-10 -26Q-18 -22 -16 -10L-9 -15ZM10 -26Q18 -22 16 -10L9 -15Z" fill="#7A5234"/>',
  '<path d="M-13 0Q-13 -16 -9 -21L-10 -38Q-5 -42 -3 -23H3Q5 -42 10 -38L9 -21Q13 -16 13 0Z" fill="#F2F0F4"/>',
];
const KENNELS = times(6, i => {
  const [x, y] = [8 + (i % 3) * 95, HEAD + 2 + Math.floor(i / 3) * 62];
  // The extra 1 in the lower row keeps a pet from sitting beneath its like: the upper row picks 0,
  // 2, 1 and the lower 1, 0, 2. Bars come last, to lie in front.
  return `<g transform="translate(${x} ${y})"><path d="M0 0H93V59H0Z" fill="#5E7484"/><g transform="translate(46 55)">${PETS[(i * 2 + (i > 2 ? 1 : 0)) % 3]}<circle cx="-5" cy="-16" r="1.800" fill="#20182C"/><circle cx="5" cy="-16" r="1.800" fill="#20182C"/><path d="M-2 -10H2L0 -8Z" fill="#20182C" stroke-width="1"/></g>${times(7, bar => `<path d="M${11 + bar * 12} 2V57" stroke="#D4DEE6" stroke-width="2" fill="none"/>`)}</g>`;
});

const FOLDERS = ['#C85A4A', '#4A7EA8', '#5E9A6A', '#E0A84A', '#8A6AA0'];
/**
 * Every seventh place holds a low stack instead of a folder, and the place moves with the row: 6
 * and 13 on the first shelf, 3, 10 and 17 on the second.
 */
const FILES = shelves(3, '#A87E54', row =>
  times(20, i =>
    (i + row * 3) % 7 === 6
      ? `<path d="M${14 + i * 13.6} -2v-6h12v6ZM${15 + i * 13.6} -8v-6h11v6Z" fill="#FFFDF4" stroke-width="1"/>`
      : `<path d="M${14 + i * 13.6} -2V-32H${26 + i * 13.6}V-2Z" fill="${FOLDERS[(i + row * 2) % FOLDERS.length]}" stroke-width="1"/><path d="M${17 + i * 13.6} -26h6v9h-6Z" fill="#FFFFFF" stroke="none"/>`,
  ),
);
const PARCELS = shelves(3, '#A87E54', row =>
  times(9, i => {
    // Heights are 14, 19, 24 or 29; on the first shelf the second parcel gets 14 + 3 * 5 = 29.
    // Every third place is a white piece of fixed height, which ignores this.
    const [x, high] = [14 + i * 31, 14 + ((i * 7 + row * 5) % 4) * 5];
    return (i + row) % 3
      ? `<path d="M${x} -2v-${high}h26v${high}Z" fill="#D0A06A"/><path d="M${x + 11} -2v-${high}h4v${high}Z" fill="#F0D8A8" stroke="none"/>`
      : `<path d="M${x} -2v-16h26v16Z" fill="#FFFFFF"/><path d="M${x} -18l13 9l13 -9" fill="none" stroke-width="1.400"/>`;
  }),
);
const NOTICES = `<path d="M8 ${HEAD}H${WIDE - 8}V${HIGH}H8Z" fill="#5A6E8A"/><path d="M22 ${HEAD + 8}H196V136H22Z" fill="#C89A62"/>${times(4, i => `<g transform="translate(${30 + i * 41} ${50 + (i % 2) * 12})"><path d="M0 0H34V50H0Z" fill="#FFF8E4"/><circle cx="17" cy="19" r="9" fill="#E0B08A" stroke-width="1"/><path d="M5 42Q6 29 17 29T29 42Z" fill="${FOLDERS[i]}" stroke-width="1"/></g>`)}<path d="M212 ${HEAD + 8}H284V${HIGH}H212Z" fill="#2C3444"/>${times(6, i => `<path d="M${218 + i * 12} ${HEAD + 8}V${HIGH}" stroke="#C4CCD8" stroke-width="4" fill="none"/>`)}`;
const DRAWERS = `<path d="M6 ${HEAD}H${WIDE - 6}V${HIGH}H6Z" fill="#8A9AA8"/>${times(12, i => `<g transform="translate(${10 + (i % 4) * 71} ${HEAD + 4 + Math.floor(i / 4) * 41})"><path d="M0 0H67V37H0Z" fill="#C8D4DC"/><path d="M22 17H45V23H22Z" fill="#5E6E7C" stroke-width="1"/><path d="M6 5H20V12H6Z" fill="#FFFFFF" stroke-width="1"/></g>`)}`;
const MACHINES = times(5, i => {
  // One colour for each of the five; a sixth machine would find none and also pass the right edge.
  const tone = FOLDERS[i];
  return `<g transform="translate(${8 + i * 57} 0)"><path d="M4 ${HEAD + 3}H50V90L54 98V158H0V98L4 90Z" fill="${tone}"/><path d="M9 54H45V86H9Z" fill="#141A34"/><path d="M14 ${62 + (i % 3) * 5}h8v6h-8ZM${30 - (i % 2) * 5} 74h6v6h-6Z" fill="#7CF2C8" stroke="none"/><path d="M36 60h4v4h-4Z" fill="#FFD84A" stroke="none"/><path d="M14 98V91" stroke-width="3"/><circle cx="14" cy="90" r="3.500" fill="#E8404A" stroke-width="1"/><circle cx="32" cy="95" r="3" fill="#FFE07A" stroke-width="1"/><circle cx="41" cy="95" r="3" fill="#7AD0FF" stroke-width="1"/><path d="M17 118H37V136H17Z" fill="#20182C"/></g>`;
});
const MIRRORS = `<path d="M8 ${HEAD}H${WIDE - 8}V${HIGH}H8Z" fill="#F0DCE0"/>${times(3, i => `<g transform="translate(${18 + i * 92} 0)"><path d="M6 42H74V104H6Z" fill="#C8E6F2" stroke="#C89A4A" stroke-width="4"/><path d="M18 92L46 52M34 94L58 60" stroke="#FFFFFF" stroke-width="4" fill="none"/><path d="M0 108H80V114H0Z" fill="#A87E54"/>${times(4, n => `<path d="M${10 + n * 16} 108v-10h6v10Z" fill="${BOTTLES[(n + i) % 5]}" stroke-width="1"/>`)}<path d="M22 158V130Q22 118 40 118T58 130V158Z" fill="#B83E4E"/></g>`)}`;
const PINS = `<path d="M6 ${HEAD}H${WIDE - 6}V${HIGH}H6Z" fill="#D8A868"/>${times(3, i => `<g transform="translate(${12 + i * 93} 0)"><path d="M0 ${HEAD + 4}H88V108H0Z" fill="#20182C"/>${times(4, n => `<path d="M${13 + n * 20} 108q-7 -16 -1 -27q-4 -11 3 -12q7 1 3 12q6 11 -1 27Z" fill="#FFFFFF"/><path d="M${12 + n * 20} 82h7" stroke="#D83A3A" stroke-width="2.400"/>`)}<path d="M2 108H86L88 158H0Z" fill="#F0C88A"/><path d="M30 108L28 158M58 108L60 158" fill="none" stroke="#C8965A"/></g>`)}`;

const LOST = shelves(3, '#8A6038', row =>
  times(11, i => {
    // Here x is the middle of a thing, not its left edge, since the shapes reach up to 11 to both
    // sides.
    const [x, tone] = [22 + i * 25, FOLDERS[(i * 3 + row) % FOLDERS.length]];
    return [
      `<path d="M${x} -4V-30M${x - 11} -22Q${x} -42 ${x + 11} -22Q${x + 5} -27 ${x} -22Q${x - 5} -27 ${x - 11} -22Z" fill="${tone}"/>`,
      `<path d="M${x - 9} -2V-17H${x + 9}V-2ZM${x - 4} -17v-5h8v5" fill="${tone}"/>`,
      `<path d="M${x - 11} -2h22q0 -5 -5 -5q0 -9 -6 -9t-6 9q-5 0 -5 5Z" fill="${tone}"/>`,
      `<path d="M${x - 7} -2V-15l3 -9l3 8l2 -9l3 8l3 -5V-2Z" fill="${tone}" stroke-width="1.200"/>`,
    ][(i + row * 2) % 4]!;
  }),
);

const WALLS: readonly (readonly [name: string, text: string, paint: string, drawing: string])[] = [
  ['laundrywall', 'LAUNDERETTE', '#3A7EA8', WASHERS],
  ['lostwall', 'LOST PROPERTY', '#2E4A6E', LOST],
  ['pharmacywall', 'PHARMACY', '#2E8A5A', MEDICINES],
  ['vetwall', 'VET', '#4A8A7A', KENNELS],
  ['taxwall', 'TAX OFFICE', '#6A4A3A', FILES],
  ['postwall', 'POST OFFICE', '#B8383E', PARCELS],
  ['policewall', 'POLICE', '#2A4A8A', NOTICES],
  ['morguewall', 'MORGUE', '#4A5A68', DRAWERS],
  ['arcadewall', 'ARCADE', '#5A3AA0', MACHINES],
  ['salonwall', 'HAIR SALON', '#A84A6A', MIRRORS],
  ['bowlingwall', 'BOWLING', '#A03A4A', PINS],
];

/**
 * The name serves as key and, unescaped, as the end of the pattern, so it has to be plain letters
 * and unique: a repeated one would replace the earlier wall. Sizes come out as 664 * 0.68 / 100,
 * about 4.52 wide, and 1.088 high.
 */
export const fittings: Readonly<Record<string, Prop>> = Object.fromEntries(
  WALLS.map(([name, text, paint, drawing]) => [
    name,
    {
      told: new RegExp(`^(?:[\\w-]+ )*${name}$`),
      wide: (WHOLE * SIZE) / 100,
      high: (HIGH * SIZE) / 100,
      isBackdrop: true,
      drawing: `<g transform="scale(${SIZE})" stroke-width="1.800">${drawing}<g transform="translate(${WIDE + GAP} 0)">${drawing}</g>${sign(text, paint)}</g>`,
    },
  ]),
);
