import { type Canvas, light, type Mask, smoothstep } from '../lib/light';
import { silhouette } from '../places/scenery';

/** Upright, the title of the story stands on the snow. A wide picture has none, and the windows fill it. */
const footOf = (h: number) => (h < 1 ? 0.68 : 0.46);

/** The top and the foot of the windows, in widths of the picture; upright, there is less room beside each other. */
const reach = (h: number): [top: number, foot: number] => [
  h * footOf(h) - (h < 1 ? h * 0.42 : Math.min(h * 0.27, 0.36)),
  h * footOf(h),
];
const panes = [180, 500, 820];

const arm = (d: string) =>
  `<path d="${d}" fill="none" stroke="#000" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>`;
const bust =
  '<path d="M-31 2C-33 -24 -28 -36 -10 -41L-8 -48H8L10 -41C28 -36 33 -24 31 2Z"/><ellipse cx="0" cy="-58" rx="12.5" ry="15"/>';

/** Everybody who did it, some 100 high: with a knife, a pistol, and a bottle. Two of them wear the hat. */
const culprits = [
  `${bust}<path d="M-12 -62L-24 -59C-22 -66 -14 -70 -12 -74C-8 -80 10 -80 12 -70L14 -58Z"/>${arm('M24 -28L36 -42L31 -64')}<path d="M28 -66H36L34 -72L36 -98C30 -92 28 -84 29 -72Z"/>`,
  `${bust}<path d="M-14 -50C-24 -70 -12 -76 0 -76C14 -76 24 -68 15 -48Z"/><path d="M-36 -66C-24 -74 -18 -90 0 -90C18 -90 24 -74 36 -66C18 -62 -18 -62 -36 -66Z"/><path d="M14 -84C22 -100 34 -100 38 -92C32 -92 24 -86 16 -80Z"/>${arm('M-24 -28L-37 -40L-34 -60')}<path d="M-38 -58H-31V-66L-34 -68V-88H-40V-66Z"/>`,
  `${bust}<path d="M-20 -66H20V-70H13C13 -84 8 -86 0 -86C-8 -86 -13 -84 -13 -70H-20Z"/>${arm('M24 -28L37 -40L33 -60')}<path d="M26 -58V-74C26 -78 30 -80 30 -84V-94H36V-84C36 -80 40 -78 40 -74V-58Z"/>`,
];

/** The lamps inside, and whoever stands before them. */
export function confessions(c: Canvas, h: number) {
  const [top, foot] = reach(h);
  c.paint(
    c.mask((_, y) => (y > top - 0.02 * h && y < foot + 0.02 * h ? 1 : 0)),
    (x, y) =>
      light(
        '#FFB248',
        0.5 +
          1.1 * Math.exp(-((((x * 3.125 + 0.94) % 1) - 0.5) ** 2) * 7 - (((y - top) / (foot - top) - 0.4) * 1.4) ** 2),
      ),
  );
  const size = (foot - top) * 8.6;
  for (const [i, drawing] of culprits.entries())
    silhouette(c, `<g transform="translate(${panes[i]} ${foot * 1000 + 3}) scale(${size})">${drawing}</g>`, '#1A0A16');
}

/** The side of the carriage, in a drift. */
export function carriage(c: Canvas, h: number) {
  const [top, foot] = reach(h).map(y => y * 1000) as [number, number];
  const [rail, snow] = [foot + h * 180, footOf(h) + 0.14];
  const bend = (foot - top) * 0.12;
  const pane = (x: number) =>
    `M${x - 136} ${foot}V${top + bend}C${x - 136} ${top - bend * 0.3} ${x + 136} ${top - bend * 0.3} ${x + 136} ${top + bend}V${foot}Z`;
  const roof = top - h * 66;
  const side = `<path fill-rule="evenodd" d="M-20 ${roof + 14}C300 ${roof - 14} 700 ${roof - 14} 1020 ${roof + 14}V${rail}H-20Z${panes.map(pane).join('')}"/>`;
  silhouette(c, side, '#4A141C', { rim: '#FFD89A', from: [0, -1], strength: 0.9 });
  silhouette(c, `<path d="M-20 ${foot + h * 34}H1020v10H-20ZM-20 ${top - h * 26}H1020v7H-20Z"/>`, '#E8B85A');
  silhouette(c, `<path d="M-20 ${rail}H1020v46H-20Z"/>`, '#0A0810');
  const drift = (y: number, deep: number) => {
    const at = (part: number) => h * part * 1000;
    return `<path d="M-20 ${at(y)}C200 ${at(y - 0.02)} 300 ${at(y + 0.014)} 480 ${at(y - 0.004)}C700 ${at(y - 0.024)} 800 ${at(y + 0.012)} 1020 ${at(y - 0.008)}V${at(y + deep)}C800 ${at(y + deep + 0.014)} 300 ${at(y + deep - 0.01)} -20 ${at(y + deep)}Z"/>`;
  };
  silhouette(c, drift(roof / h / 1000, 0.02), '#F2F6FF');
  const ground = drift(snow, 0.6);
  silhouette(c, ground, '#B8C6EC', { rim: '#FFFFFF' });
  onSnow(c, h, snow, c.shape(ground));
}

/** The windows fall on the snow, and everybody in them, twice as long; far away both fade. */
function onSnow(c: Canvas, h: number, edge: number, snow: Mask) {
  const [top, foot] = reach(h);
  const [near, far] = [h * (edge + 0.004), h * 0.98];
  const size = (foot - top) * 8.6;
  const fading = c.mask((_, y) => smoothstep(far, near + (far - near) * 0.45, y));
  const onGround = (drawing: string, softness: number) =>
    c.blur(c.shape(drawing), softness).map((seen, i) => seen * fading[i]! * snow[i]!);
  for (const [i, drawing] of culprits.entries()) {
    const x = panes[i]!;
    const away = 500 + (x - 500) * 1.2;
    const pane = `<path d="M${x - 130} ${near * 1000}H${x + 130}L${away + 175} ${far * 1000}H${away - 175}Z"/>`;
    c.paint(onGround(pane, 0.008), light('#FFCF85', 1.25), 0.9);
    const laid = `translate(${x} ${near * 1000 - 12}) skewX(${(away - x) * 0.2}) scale(${size * 1.12} ${-size * 1.75})`;
    c.paint(onGround(`<g transform="${laid}">${drawing}</g>`, 0.005), light('#3E4C8A'), 0.95);
  }
}
