/*
 * Builds the SVG behind and in front of a portrait on a sheet 1000 wide and 1667 high. Backgrounds
 * first paint the whole sheet in ground and then lay a pattern over it in tone or mark, while
 * foregrounds leave the sheet unpainted and add near as their main colour. Some exports are
 * drawing functions themselves; others take an option such as a slant or radius and return one.
 */
import type { ThingName } from '../things/drawings';
import { drawThing } from '../things/drawThing';

interface Tones {
  ground: string;
  tone: string;
  mark: string;
}
export interface PortraitBackgroundColours extends Tones {
  near: string;
}

export type PortraitBackground = (tones: Tones) => string;

const sheet = (colour: string) => `<path d="M0 0H1000V1667H0Z" fill="${colour}"/>`;
/**
 * Shared centre of the disc, rays and rings. It lies above the sheet's own middle, which is at y
 * 833.
 */
const [X, Y] = [500, 610];
const steps = (count: number) => Array.from({ length: count }, (_, i) => i);

/**
 * The thing is drawn once, when the pattern is set up, and that string is reused for each tile.
 * Replacing its six-digit hex colours with tone flattens it to a single-colour motif.
 */
export const drawTilesBackground = (name: ThingName): PortraitBackground => {
  const drawing = drawThing({ name }).replaceAll(/<!--.*?-->/g, '');
  return ({ ground, tone }) =>
    sheet(ground) +
    steps(15)
      .map(i => {
        // Three tiles to a row, with odd rows shifted 200 to the left. Tile 4 is in row 1 at x
        // 370, y 540 and stands upright, as the middle column gets a turn of 0.
        const row = Math.floor(i / 3);
        const x = (i % 3) * 400 + (row % 2 ? -30 : 170);
        return `<g transform="translate(${x} ${row * 370 + 170}) rotate(${(i % 3) * 14 - 14}) scale(0.7)">${drawing.replaceAll(/#[\da-f]{6}/gi, tone)}</g>`;
      })
      .join('');
};

export const drawDiscBackground =
  (r = 400): PortraitBackground =>
  ({ ground, mark }) =>
    `${sheet(ground)}<circle cx="${X}" cy="${Y}" r="${r}" fill="${mark}"/>`;

export const drawRaysBackground: PortraitBackground = ({ ground, tone }) =>
  sheet(ground) +
  steps(14)
    .map(i => {
      // A ray fills the first half of its fourteenth of the circle and leaves the other half as
      // ground. The farthest sheet corner is about 1169 from the centre, so a reach of 1600 keeps
      // the outer edges out of sight.
      const at = (part: number) => {
        const turn = ((i + part) / 14) * Math.PI * 2;
        return `${X + Math.cos(turn) * 1600} ${Y + Math.sin(turn) * 1600}`;
      };
      return `<path d="M${X} ${Y}L${at(0)}L${at(0.5)}Z" fill="${tone}"/>`;
    })
    .join('');

/**
 * Stripes and gaps are both 100 wide. They start at x -700 and run from y -600 to 2300, far past
 * the sheet, so that a slant does not uncover bare corners.
 */
export const drawStripesBackground =
  (slant = 0): PortraitBackground =>
  ({ ground, tone }) =>
    `${sheet(ground)}<g transform="rotate(${slant} 500 833)">${steps(12)
      .map(i => `<path d="M${i * 200 - 700} -600H${i * 200 - 600}V2300H${i * 200 - 700}Z" fill="${tone}"/>`)
      .join('')}</g>`;

/**
 * The slant is added at the top and taken off at the bottom, so the dividing line still passes
 * through the middle: 100 gives 600 above and 400 below.
 */
export const drawTwoColourBackground =
  (slant = 0): PortraitBackground =>
  ({ ground, mark }) =>
    `${sheet(ground)}<path d="M${500 + slant} 0H1000V1667H${500 - slant}Z" fill="${mark}"/>`;

export const drawDotsBackground: PortraitBackground = ({ ground, tone }) =>
  sheet(ground) +
  steps(216)
    .map(i => {
      // Gives 18 rows of 12, with odd rows moved by half a step. Dots grow downwards from radius 6
      // to 46.8, and in the last row they are wider than the 90 between them and run together.
      const row = Math.floor(i / 12);
      return `<circle cx="${(i % 12) * 90 + (row % 2) * 45}" cy="${row * 95 + 30}" r="${6 + row * 2.4}" fill="${tone}"/>`;
    })
    .join('');

export const drawRingsBackground: PortraitBackground = ({ ground, tone }) =>
  sheet(ground) +
  steps(6)
    .map(
      i =>
        `<circle cx="${X}" cy="${Y}" r="${i * 190 + 230}" fill="none" stroke="${tone}" stroke-width="${70 - i * 6}"/>`,
    )
    .join('');

export const drawGridBackground: PortraitBackground = ({ ground, tone }) =>
  `${sheet(ground)}<path d="${steps(6)
    .map(i => `M${i * 200} 0V1667`)
    .join('')}${steps(9)
    .map(i => `M0 ${i * 200 + 20}H1000`)
    .join('')}" stroke="${tone}" stroke-width="12"/>`;

/**
 * Three squares to a row, shifted one square on odd rows: i = 4 lands at x 600, y 210. Eight rows
 * of 210 reach 1680, just past the sheet's foot.
 */
export const drawChequersBackground: PortraitBackground = ({ ground, tone }) =>
  `${sheet(ground)}<path d="${steps(24)
    .map(i => `M${((i % 3) * 2 + (Math.floor(i / 3) % 2)) * 200} ${Math.floor(i / 3) * 210}h200v210h-200Z`)
    .join('')}" fill="${tone}"/>`;

export const drawWindowBackground: PortraitBackground = ({ ground, tone, mark }) =>
  `${sheet(ground)}<path d="M130 150H870V1100H130Z" fill="${mark}"/><path d="M488 150h24v950h-24ZM130 508h740v24h-740ZM70 1100H930V1160H70Z" fill="${tone}"/>`;

export const drawStripesAndDiscBackground: PortraitBackground = ({ ground, tone, mark }) =>
  `${drawStripesBackground()({ ground, tone, mark })}<circle cx="${X}" cy="${Y}" r="430" fill="${mark}"/>`;

export const drawNightBackground =
  ([x, y, r]: readonly [number, number, number] = [700, 420, 250]): PortraitBackground =>
  ({ ground, tone, mark }) =>
    sheet(ground) +
    steps(22)
      .map(i => {
        // Fixed multipliers scatter the stars without random numbers, so the sky is the same on
        // each call. Star 2 gets 0.5098 and 0.1396, which is x 509.8, y 232.7.
        const [across, down] = [(i * 0.7549) % 1, (i * 0.5698) % 1];
        return `<circle cx="${across * 1000}" cy="${down * 1667}" r="${6 + (i % 3) * 3}" fill="${tone}"/>`;
      })
      .join('') +
    `<circle cx="${x}" cy="${y}" r="${r}" fill="${mark}"/>`;

export const drawWavesBackground =
  (from = 500): PortraitBackground =>
  ({ ground, tone }) =>
    sheet(ground) +
    steps(6)
      .map(i => {
        // Each band is filled down to 1700, so the next one has to be drawn later to cover its
        // lower part. The ten half waves of 125 span x -100 to 1150.
        const y = from + i * 210;
        return `<path d="M-100 ${y}${'q62 -70 125 0t125 0'.repeat(5)}V1700H-100Z" fill="${i % 2 ? ground : tone}"/>`;
      })
      .join('');

/**
 * Two hands of four fingers, 50 wide with gaps of 10. SKIN is a marker and not an SVG colour; it
 * needs replacing with a real one before the picture is shown.
 */
const fingers = (y: number) =>
  [180, 240, 300, 360, 640, 700, 760, 820]
    .map(
      x =>
        `<path d="M${x} ${y - 26}C${x} ${y - 56} ${x + 50} ${y - 56} ${x + 50} ${y - 26}V${y + 50}C${x + 50} ${y + 82} ${x} ${y + 82} ${x} ${y + 50}Z" fill="SKIN"/>`,
    )
    .join('');

export type PortraitForeground = (tones: PortraitBackgroundColours) => string;

/**
 * door and ledge have to be called once with their option to get a drawing function, while pocket,
 * pod and porthole are drawing functions already.
 */
export const portraitForegrounds = {
  // The chain is a dashed line: dashes of 2 with round caps on a width of 40 become links 42 long,
  // repeated every 56.
  door:
    (hasChain = false): PortraitForeground =>
    ({ near, ground, mark }) =>
      `<path d="M-20 -20H330V1700H-20Z" fill="${near}"/><path d="M60 130H250V720H60ZM60 850H250V1600H60Z" fill="${ground}" fill-opacity="0.3"/>` +
      (hasChain
        ? `<path d="M300 1010Q640 1240 1010 1060" fill="none" stroke="${mark}" stroke-width="40" stroke-dasharray="2 54" stroke-linecap="round"/><path d="M240 960H330V1060H240Z" fill="${mark}"/>`
        : `<circle cx="286" cy="800" r="34" fill="${mark}"/>`),
  ledge:
    (bitten?: 'pencil'): PortraitForeground =>
    ({ near, ground, mark }) =>
      (bitten
        ? `<path d="M290 662H690V702H290Z" fill="${mark}"/><path d="M690 662L770 682L690 702Z" fill="${near}"/><path d="M240 662H290V702H240Z" fill="${near}"/>`
        : '') +
      `<path d="M-20 930H1020V1700H-20Z" fill="${near}"/><path d="M-20 1010H1020V1030H-20Z" fill="${ground}" fill-opacity="0.4"/>` +
      fingers(950),
  pocket: ({ near, mark }: PortraitBackgroundColours) =>
    `<path d="M-20 860Q500 1000 1020 860V1700H-20Z" fill="${near}"/><path d="M-20 960Q500 1100 1020 960" fill="none" stroke="${mark}" stroke-width="13" stroke-dasharray="52 34"/><circle cx="500" cy="1240" r="64" fill="${mark}"/><path d="M480 1222h2M520 1222h2M480 1260h2M520 1260h2" stroke="${near}" stroke-width="18" stroke-linecap="round"/>${fingers(930)}`,
  // The even-odd rule turns the inner outline into a hole in the full-size shape, so the portrait
  // stays visible through it.
  pod: ({ near, mark }: PortraitBackgroundColours) =>
    `<path fill-rule="evenodd" d="M-20 -20H1020V1700H-20ZM500 70C260 70 110 230 110 470V1700H890V470C890 230 740 70 500 70Z" fill="${near}"/><path d="M110 1700V470C110 230 260 70 500 70C740 70 890 230 890 470V1700" fill="none" stroke="${mark}" stroke-width="22"/><path d="M200 560C200 380 280 240 430 180M200 690V640" fill="none" stroke="${mark}" stroke-width="30" stroke-linecap="round"/>`,
  // Uses the same cut-out rule for a round hole. The angle step 0.628 is close to a tenth of a
  // full turn, which spaces the ten rivets evenly on the rim.
  porthole: ({ near, mark }: PortraitBackgroundColours) =>
    `<path fill-rule="evenodd" d="M-20 -20H1020V1700H-20ZM500 150A470 470 0 1 0 500 1090A470 470 0 1 0 500 150Z" fill="${near}"/><circle cx="500" cy="620" r="470" fill="none" stroke="${mark}" stroke-width="48"/>` +
    steps(10)
      .map(
        i =>
          `<circle cx="${500 + Math.cos(i * 0.628) * 470}" cy="${620 + Math.sin(i * 0.628) * 470}" r="11" fill="${near}"/>`,
      )
      .join(''),
};
