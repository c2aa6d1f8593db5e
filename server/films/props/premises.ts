/*
 * Builds the table of house fronts while the module loads, one for each row of TRADES. A row gives
 * the name, the sign and the two colours; front paints the house with them and has signed set the
 * lettering, while the glowing panes are the same for each house and kept apart in lights. Both
 * pass through lowered, so that panes and walls stay in step. One in WIDE or HIGH is a hundred
 * units of the drawing.
 */
import { lettering } from '../../../art/lib/letters';
import type { Prop } from '.';

/** Houses in which people work, as they are seen from the street: inside, each is a room of its own. */
const TRADES: readonly (readonly [name: string, said: string, sign: string, wall: string, paint: string])[] = [
  ['bakeryhouse', 'baker(?:y|ies)|boulangerie|(?:cake|pastry) ?shop', 'BAKERY', '#D89A6A', '#7A3E2A'],
  ['cafehouse', 'caf[eé]|coffee ?(?:shop|house)|tea ?(?:shop|room|house)|bistro', 'CAFE', '#C8B89A', '#3E6A5A'],
  ['bookhouse', 'book ?(?:shop|store)', 'BOOKS', '#8A9AB4', '#3A4A7A'],
  ['toyhouse', 'toy ?(?:shop|store)', 'TOYS', '#E0B86A', '#A83E4A'],
  ['flowerhouse', 'flower ?(?:shop|store)|florist', 'FLOWERS', '#C8D0B0', '#4A7A4A'],
  ['dinerhouse', 'restaurant|diner|pizzeria', 'RESTAURANT', '#C88A7A', '#7A2A3A'],
  ['innhouse', 'inn|tavern|pub', 'INN', '#D8C09A', '#6A4A2E'],
  [
    'schoolhouse',
    'school(?= *(?:$|[,.;]| (?:and|at|in|on|with|by|while|from|as|during|where) ))',
    'SCHOOL',
    '#C87A5A',
    '#3A5A7A',
  ],
  ['shophouse', 'shop|store|grocery', 'SHOP', '#B4A4C0', '#5A3E7A'],
];

/** There is room for its smoke above it. */
const [WIDE, HIGH, SKY] = [3.4, 3.9, 60];

const pane = (x: number) =>
  `<path d="M${x} 118h44v40h-44Z" fill="#FFE6A8"/><path d="M${x + 22} 118v40" stroke-width="3"/>`;
const lights = `${pane(58)}${pane(148)}${pane(238)}<path d="M34 214H190V290H34Z" fill="#FFE29A"/><path d="M112 214V290" stroke-width="3"/><path d="M238 226H280V268H238Z" fill="#FFE29A"/>`;
/**
 * Sets the text around 170, 186, the middle of the painted strip. Short signs stop at 0.62; one
 * that is 300 wide shrinks to 150 / 300 = 0.5 and begins at 170 - 75 = 95.
 */
const signed = (text: string) => {
  const { drawing, width } = lettering(text, '#FFF4DC', { weight: 6.4 });
  const size = Math.min(0.62, 150 / width);
  return `<g stroke="none" transform="translate(${170 - (width * size) / 2} ${186 - 17 * size}) scale(${size})">${drawing}</g>`;
};
const front = (sign: string, wall: string, paint: string) =>
  `<path d="M236 66V8H272V88Z" fill="#A85A44"/><path d="M230 4H278V16H230Z" fill="#7E4636"/><path d="M22 108H318V328H22Z" fill="${wall}"/><path d="M2 110L52 34H288L338 110Z" fill="#8A4A3A"/><path d="M30 92H310M42 72H298M54 52H286" stroke="#6E3A2E" fill="none"/><path d="M53 160h54M143 160h54M233 160h54" stroke-width="4"/><path d="M26 168H314V204H26Z" fill="${paint}"/>${signed(sign)}<path d="M26 289H198V300H26Z" fill="#F0E2CA"/><path d="M226 214H292V328H226Z" fill="${paint}"/><circle cx="284" cy="280" r="4" fill="#F2D06A"/><path d="M218 320H300V329H218Z" fill="#A8A0A0"/>`;

/**
 * The doorstep ends at 329, and 329 + 60 = 389 just fits into the 390 that HIGH allows.
 */
const lowered = (drawing: string) => `<g transform="translate(0 ${SKY})">${drawing}</g>`;

/**
 * A name goes into its pattern as it stands, so it must be plain letters. Other words may come
 * before it, as in "old innhouse", but nothing after.
 */
export const premises: Readonly<Record<string, Prop>> = Object.fromEntries(
  TRADES.map(([name, , sign, wall, paint]) => [
    name,
    {
      told: new RegExp(`^(?:[\\w-]+ )*${name}$`),
      wide: WIDE,
      high: HIGH,
      drawing: lowered(front(sign, wall, paint)),
      lights: lowered(lights),
    },
  ]),
);
