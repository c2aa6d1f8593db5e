import { drawingOf, type ThingName } from '../../../server/drawing/things';

/** What stands behind somebody who is portrayed, 1000 wide and 1667 high: printed, like the covers. */
const sheet = (colour: string) => `<path d="M0 0H1000V1667H0Z" fill="${colour}"/>`;
const [X, Y] = [500, 610];
const INK = '#0A0613';
const steps = (count: number) => Array.from({ length: count }, (_, i) => i);

/** A wallpaper of things. */
export const tiles = (name: ThingName, colour: string, glow = '#FFFFFF') =>
  sheet(colour) +
  `<circle cx="${X}" cy="${Y}" r="560" fill="${glow}" fill-opacity="0.2"/>` +
  steps(24)
    .map(i => {
      const row = Math.floor(i / 4);
      const x = (i % 4) * 310 + (row % 2 ? -60 : 95);
      return `<g transform="translate(${x} ${row * 290 + 110}) rotate(${(i % 3) * 14 - 14}) scale(0.58)" opacity="0.8">${drawingOf({ name })}</g>`;
    })
    .join('');

export const disc = (colour: string, inner: string, r = 400) =>
  `${sheet(colour)}<circle cx="${X}" cy="${Y}" r="${r}" fill="${inner}"/>`;

export const rays = (colour: string, other: string, count = 14) =>
  sheet(colour) +
  steps(count)
    .map(i => {
      const at = (part: number) => {
        const turn = ((i + part) / count) * Math.PI * 2;
        return `${X + Math.cos(turn) * 1600} ${Y + Math.sin(turn) * 1600}`;
      };
      return `<path d="M${X} ${Y}L${at(0)}L${at(0.5)}Z" fill="${other}"/>`;
    })
    .join('');

export const stripes = (colour: string, other: string, slant = 0) =>
  `${sheet(colour)}<g transform="rotate(${slant} 500 833)">${steps(12)
    .map(i => `<path d="M${i * 200 - 700} -600H${i * 200 - 600}V2300H${i * 200 - 700}Z" fill="${other}"/>`)
    .join('')}</g>`;

/** Two halves that are at odds. */
export const halves = (colour: string, other: string, slant = 0) =>
  `${sheet(colour)}<path d="M${500 + slant} 0H1000V1667H${500 - slant}Z" fill="${other}"/>`;

/** Dots that grow towards the floor. */
export const dots = (colour: string, other: string) =>
  sheet(colour) +
  steps(216)
    .map(i => {
      const row = Math.floor(i / 12);
      return `<circle cx="${(i % 12) * 90 + (row % 2) * 45}" cy="${row * 95 + 30}" r="${6 + row * 2.4}" fill="${other}"/>`;
    })
    .join('');

/** Rings that spread, as from a sound or a drop. */
export const rings = (colour: string, other: string) =>
  sheet(colour) +
  steps(9)
    .map(
      i =>
        `<circle cx="${X}" cy="${Y}" r="${i * 130 + 190}" fill="none" stroke="${other}" stroke-opacity="${0.95 - i * 0.09}" stroke-width="34"/>`,
    )
    .join('');

/** Paper with lines: a plan, a net, a chart. */
export const grid = (colour: string, other: string, more = '') =>
  `${sheet(colour)}<path d="${steps(10)
    .map(i => `M${i * 125 - 40} 0V1667`)
    .join('')}${steps(14)
    .map(i => `M0 ${i * 125 + 20}H1000`)
    .join('')}" stroke="${other}" stroke-width="7"/>${more}`;

export const chequers = (colour: string, other: string) =>
  `${sheet(colour)}<path d="${steps(40)
    .map(i => `M${((i % 4) * 2 + (Math.floor(i / 4) % 2)) * 167 - 84} ${Math.floor(i / 4) * 167}h167v167h-167Z`)
    .join('')}" fill="${other}"/>`;

/** A window with a lamp behind it, in a wall. */
export const pane = (wall: string, light: string) =>
  sheet(wall) +
  `<path d="M130 150H870V1100H130Z" fill="${light}" stroke="${INK}" stroke-width="26"/>` +
  `<path d="M500 150V1100M130 520H870" stroke="${INK}" stroke-width="24"/><path d="M70 1100H930V1170H70Z" fill="${INK}"/>`;

/** A cone of light on a curtain. */
export const spot = (cloth: string, fold: string, light = '#FFF0C8') =>
  stripes(cloth, fold) +
  `<path d="M330 -40H670L1060 1700H-60Z" fill="${light}" fill-opacity="0.22"/><circle cx="${X}" cy="${Y}" r="420" fill="${light}" fill-opacity="0.6"/>`;

export const night = (colour: string, moon: string, [x, y, r]: readonly [number, number, number] = [700, 420, 250]) =>
  sheet(colour) +
  steps(60)
    .map(i => {
      const [across, down] = [(i * 0.7549) % 1, (i * 0.5698) % 1];
      return `<circle cx="${across * 1000}" cy="${down * 1667}" r="${3 + (i % 4) * 2}" fill="${moon}"/>`;
    })
    .join('') +
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${moon}"/>`;

/** Bands of water, and what floats or sinks. */
export const waves = (colour: string, other: string, from = 500) =>
  sheet(colour) +
  steps(9)
    .map(i => {
      const y = from + i * 140;
      return `<path d="M-100 ${y}${'q62 -70 125 0t125 0'.repeat(5)}V1700H-100Z" fill="${i % 2 ? colour : other}"/>`;
    })
    .join('');

/** The fingers of somebody who looks over an edge, in their colour. */
const fingers = (y: number) =>
  [180, 236, 292, 348, 640, 696, 752, 808]
    .map(
      x =>
        `<path d="M${x} ${y - 26}C${x} ${y - 56} ${x + 50} ${y - 56} ${x + 50} ${y - 26}V${y + 50}C${x + 50} ${y + 82} ${x} ${y + 82} ${x} ${y + 50}Z" fill="SKIN" stroke="${INK}" stroke-width="13"/>`,
    )
    .join('');

/** What stands before them. */
export const fronts = {
  /** A door that is not quite open, and its chain. */
  door: (colour: string, hasChain = false) =>
    `<path d="M-20 -20H330V1700H-20Z" fill="${colour}" stroke="${INK}" stroke-width="22"/><path d="M50 130H250V720H50ZM50 850H250V1600H50Z" fill="none" stroke="${INK}" stroke-opacity="0.6" stroke-width="14"/>` +
    (hasChain
      ? `<path d="M300 1010Q640 1240 1010 1060" fill="none" stroke="${INK}" stroke-width="60" stroke-dasharray="2 54" stroke-linecap="round"/><path d="M300 1010Q640 1240 1010 1060" fill="none" stroke="#E8C25A" stroke-width="34" stroke-dasharray="2 54" stroke-linecap="round"/><path d="M240 960H330V1060H240Z" fill="#E8C25A" stroke="${INK}" stroke-width="12"/>`
      : `<circle cx="286" cy="800" r="36" fill="#E8C25A" stroke="${INK}" stroke-width="12"/>`),
  /** A wall or a table that is too high for them; a pencil is between their teeth. */
  ledge: (colour: string, bitten?: 'pencil') =>
    (bitten
      ? `<g stroke="${INK}" stroke-width="13" stroke-linejoin="round"><path d="M290 662H690V702H290Z" fill="#F2B83A"/><path d="M690 662L770 682L690 702Z" fill="#F6E0C0"/><path d="M240 662H290V702H240Z" fill="#E87A9A"/></g>`
      : '') +
    `<path d="M-20 930H1020V1700H-20Z" fill="${colour}" stroke="${INK}" stroke-width="18"/><path d="M-20 930H1020V1000H-20Z" fill="#FFFFFF" fill-opacity="0.16"/><path d="M-20 1180H1020M-20 1420H1020" stroke="${INK}" stroke-opacity="0.4" stroke-width="12"/>` +
    fingers(950),
  /** Somebody else's. */
  pocket: (cloth: string) =>
    `<path d="M-20 860Q500 1000 1020 860V1700H-20Z" fill="${cloth}" stroke="${INK}" stroke-width="18"/><path d="M-20 960Q500 1100 1020 960" fill="none" stroke="#FFFFFF" stroke-opacity="0.75" stroke-width="13" stroke-dasharray="52 34"/><circle cx="500" cy="1240" r="64" fill="#F2D88A" stroke="${INK}" stroke-width="14"/><path d="M480 1222h2M520 1222h2M480 1260h2M520 1260h2" stroke="${INK}" stroke-width="18" stroke-linecap="round"/>` +
    fingers(930),
  /** The lid over whoever sleeps for ninety years. */
  pod: () =>
    `<path fill-rule="evenodd" d="M-20 -20H1020V1700H-20ZM500 70C260 70 110 230 110 470V1700H890V470C890 230 740 70 500 70Z" fill="#3A3A7A"/><path d="M110 1700V470C110 230 260 70 500 70C740 70 890 230 890 470V1700" fill="#D8E8FF" fill-opacity="0.03" stroke="${INK}" stroke-width="40"/><path d="M110 1700V470C110 230 260 70 500 70C740 70 890 230 890 470V1700" fill="none" stroke="#C8D0F2" stroke-width="17"/><path d="M200 560C200 380 280 240 430 180M200 690V640" fill="none" stroke="#FFFFFF" stroke-opacity="0.75" stroke-width="34" stroke-linecap="round"/>`,
  porthole: (colour: string) =>
    `<path fill-rule="evenodd" d="M-20 -20H1020V1700H-20ZM500 150A470 470 0 1 0 500 1090A470 470 0 1 0 500 150Z" fill="${colour}"/><circle cx="500" cy="620" r="470" fill="none" stroke="${INK}" stroke-width="70"/><circle cx="500" cy="620" r="470" fill="none" stroke="#C8A05A" stroke-width="44"/>` +
    steps(10)
      .map(
        i =>
          `<circle cx="${500 + Math.cos(i * 0.628) * 470}" cy="${620 + Math.sin(i * 0.628) * 470}" r="13" fill="${INK}"/>`,
      )
      .join(''),
};
