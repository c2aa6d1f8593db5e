/** Houses along a street, as whoever walks there passes them. */

/** In grown people. */
export const [WIDE, HIGH] = [3, 3.5] as const;

const WALLS = ['#B8705A', '#D0B48A', '#8E98AC', '#C08A6A', '#A8A08E'];
const ALLEY = ['#7E5A4E', '#6E6A72', '#84644E', '#5E626E', '#74584E'];
const LIT = '#FFE09A';
const DARK = '#4A5672';

/**
 * Sixty short marks, five to a row and twelve rows. The places come from arithmetic and not from
 * chance, so a wall looks the same each time: i = 7 is in row 1, and (497 + 33) % 270 = 260 puts
 * it at x = 272, y = 52.
 */
const bricks = (tone: string) =>
  Array.from({ length: 60 }, (_, i) => {
    const row = Math.floor(i / 5);
    const x = 12 + ((i * 71 + row * 33) % 270);
    return `<path d="M${x} ${26 + row * 26}h16" stroke="${tone}" stroke-width="2"/>`;
  }).join('');
/**
 * The bars give only a stroke width; their colour has to come from the element around them.
 */
const pane = (x: number, y: number, isLit: boolean) =>
  `<path d="M${x} ${y}h40v54h-40Z" fill="${isLit ? LIT : DARK}"/><path d="M${x + 20} ${y}v54M${x} ${y + 27}h40" stroke-width="1.8"/><path d="M${x - 5} ${y + 54}h50v7h-50Z" fill="#D8D0C4"/>`;
const door = (x: number, colour: string) =>
  `<path d="M${x} 350V246Q${x} 236 ${x + 10} 236H${x + 46}Q${x + 56} 236 ${x + 56} 246V350Z" fill="${colour}"/><path d="M${x + 10} 250h36v34h-36ZM${x + 10} 296h36v40h-36Z" fill="none" stroke-width="1.6"/><circle cx="${x + 48}" cy="298" r="3" fill="#F2D06A"/>`;
/**
 * The awning is drawn after the window and hides its top edge; it reaches 10 units beyond either
 * side.
 */
const shop = (x: number, colour: string) =>
  `<path d="M${x} 350V248H${x + 130}V350Z" fill="${LIT}"/><path d="M${x + 65} 262V350M${x} 330H${x + 130}" stroke-width="2"/><path d="M${x - 10} 262L${x} 226H${x + 130}L${x + 140} 262Z" fill="${colour}"/>${[0, 1, 2, 3].map(i => `<path d="M${x - 5 + i * 37} 262L${x + 3 + i * 34} 226h16L${x + 14 + i * 37} 262Z" fill="#F6F0E4" stroke="none"/>`).join('')}`;
const bin = (x: number) =>
  `<path d="M${x} 350V300H${x + 54}V350Z" fill="#4E6A58"/><path d="M${x - 4} 300L${x + 4} 288H${x + 50}L${x + 58} 300Z" fill="#3E5648"/>`;
/**
 * The same line twice, broad and dark under narrow and light, which leaves a dark rim.
 */
const pipe = (x: number) =>
  `<path d="M${x} 0V340h16" fill="none" stroke="#3A3A46" stroke-width="9"/><path d="M${x} 0V340h16" fill="none" stroke="#8A8E9A" stroke-width="4"/>`;
/**
 * It takes no x: its platforms are fixed between 150 and 280.
 */
const ladder =
  '<path d="M150 96H280V104H150ZM150 196H280V204H150Z" fill="#3A3A46"/><path d="M156 96V70M178 96V70M200 96V70M222 96V70M244 96V70M274 96V70M150 70H280M156 196V170M178 196V170M222 196V170M274 196V170M150 170H280M170 196L256 104M190 196L276 104" stroke="#3A3A46" stroke-width="3.4" fill="none"/>';

const poster = (x: number, tone: string) =>
  `<path d="M${x} 214h30v40h-30Z" fill="${tone}"/><path d="M${x + 6} 222h18M${x + 6} 232h18M${x + 6} 242h10" stroke-width="2"/>`;
const barred = (x: number, isLit: boolean) =>
  `<path d="M${x} 196h46v44h-46Z" fill="${isLit ? LIT : DARK}"/><path d="M${x + 12} 196v44M${x + 23} 196v44M${x + 34} 196v44" stroke-width="2.4"/>`;
const crates = (x: number) =>
  `<path d="M${x} 350V316H${x + 40}V350ZM${x + 8} 316V286H${x + 44}V316Z" fill="#9A7244"/><path d="M${x} 333h40M${x + 8} 301h36" stroke-width="1.6"/>`;
/** What is to be seen at the backs of houses, from their feet up to somebody's head. */
const BACKS = [
  door(36, '#4A3A34') + bin(186) + barred(116, true) + poster(252, '#C8B48A'),
  barred(30, false) + pipe(104) + crates(126) + door(206, '#3E4A5A'),
  bin(20) + poster(92, '#B87A6A') + barred(146, true) + pipe(226),
  ladder + door(60, '#5A3E30') + crates(210),
  barred(210, true) + bin(110) + door(24, '#42503E') + pipe(188),
];

/** One of them; in an alley there are only their backs. */
export function frontOf(i: number, isAlley: boolean): string {
  // i must be a whole number from 0 up; a negative one would find no colour. Alleys repeat after
  // five houses, streets after ten, because their ground floors alternate.
  const wall = (isAlley ? ALLEY : WALLS)[i % 5]!;
  // Alleys get the upper row only, as BACKS fills the wall below. Each x is a multiple of five, so
  // a row is lit or dark as one: for i = 0 in a street, y = 130 gives 390 % 5 = 0, lit, and y = 34
  // gives 2, dark.
  const windows = [40, 130, 220]
    .flatMap(x => (isAlley ? [40] : [34, 130]).map(y => pane(x, y, (x + y * 3 + i * 7) % 5 < 2)))
    .join('');
  // Steps of three take the colours in the order 0, 3, 1, 4, 2.
  const colour = ['#A83E3A', '#2E6A7A', '#3E6A44', '#6A4A8A', '#B8743A'][(i * 3) % 5]!;
  const low = isAlley
    ? BACKS[i % 5]!
    : i % 2
      ? door(36, colour) + pane(130, 240, true) + pane(220, 240, false)
      : shop(30, colour) + door(214, '#5A3E30');
  // Later shapes cover earlier ones, so the ground strip comes last, over the feet of doors and
  // bins. A house is 300 by 350 units, a hundred for each one in WIDE and HIGH, and wall and
  // cornice run slightly past the sides.
  return `<path d="M-2 4H302V350H-2Z" fill="${wall}"/>${bricks(isAlley ? '#3E343A' : '#8A6A5A')}<path d="M-4 0H304V14H-4Z" fill="${isAlley ? '#4A4650' : '#E4DACB'}"/>${windows}${low}<path d="M-2 342H302V350H-2Z" fill="#6A6670"/>`;
}
