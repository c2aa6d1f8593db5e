import { light, mix, rgb, shade } from '../../../../art/lib/colour';
import { place } from '../../../../art/lib/svg';
import { type Box, isDrawn, type Thing } from '../../../../art/things/drawn';
import { tallOf } from '../../../../art/things/habits';
import { cast } from '../../../../art/things/materials';
import { hashOf } from '../../../../models/artist/reading';
import { flame, line, shine, times } from '../kit';
import { isOwn } from './own';

/** What has become of a thing, laid over the drawing of it as it was. */
export function become(thing: Thing, { drawing, box }: Drawn): Drawn {
  let whole = drawing;
  const isOurs = isDrawn(thing.name) && !isOwn(thing.name);
  if (!isOurs && thing.material) whole = cast(whole, thing.material);
  else if (!isOurs && thing.colour) whole = recoloured(whole, thing.colour);
  if (thing.lamps) {
    const next = windowsOf(thing.lamps);
    whole = whole.replaceAll(PANE, () => next());
  }
  if (thing.isAged) whole = aged(whole);
  if (thing.isCracked) whole = cracked(whole, box);
  if (thing.isBloody) whole = spotted(whole, 'bloody', '0.56 0.04 0.08', 0.5);
  else if (thing.isRusty) whole = spotted(whole, 'rusty', '0.55 0.29 0.14', 0.54);
  else if (thing.isMossy) whole = spotted(whole, 'mossy', '0.34 0.53 0.2', 0.52);
  // The artist sets fire only to what is small.
  if (thing.isBurning && (!isOurs || tallOf(thing.name) >= 0.5)) whole += flames(box);
  if (thing.isLit && thing.glow) whole = lit(whole, box, thing.glow);
  return { drawing: whole, box };
}

/** The glass of all windows that the artist draws. */
const PANE = '#FFE49A';
/** Behind which of them somebody is awake. */
function windowsOf(lamps: NonNullable<Thing['lamps']>) {
  let nth = 0;
  return () => (lamps === 'all' || (lamps === 'one' && nth++ === 1) ? '#FFD24A' : '#2E3450');
}

export interface Drawn {
  drawing: string;
  box: Box;
}

/** What lies on it in spots: blood, rust or moss. */
const spotted = (drawing: string, name: string, tone: string, much: number) =>
  `<filter id="${name}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB"><feTurbulence type="fractalNoise" baseFrequency="0.014" numOctaves="2" seed="4"/><feColorMatrix values="0 0 0 0 ${tone.replace(/ /g, ' 0 0 0 0 ')} 26 0 0 0 ${-26 * (1 - much)}"/><feComposite in2="SourceAlpha" operator="in" result="spots"/><feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="spots"/></feMerge></filter><g filter="url(#${name})">${drawing}</g>`;

const COLOUR = /#([\dA-F]{6})(?=["])/gi;

/** Its colours have gone, and what was white is yellow. */
const aged = (drawing: string) => drawing.replace(COLOUR, colour => mix(colour, '#8A7458', 0.42).toUpperCase());

/** Through all of it, and only there. */
function cracked(drawing: string, { x, y, width, height }: Box) {
  const [cx, cy, size] = [x + width * 0.46, y + height * 0.42, Math.max(width, height)];
  const rays = times(7, i => {
    const a = i * 0.9 + 0.3;
    const at = (r: number, by: number) =>
      `${(cx + Math.cos(a + by) * r * size).toFixed(1)} ${(cy + Math.sin(a + by) * r * size).toFixed(1)}`;
    return line(`M${cx} ${cy}L${at(0.14, 0.2)}L${at(0.28, -0.1)}L${at(0.6, 0.08)}`, '#1C1622', size * 0.014);
  });
  const id = `whole${hashOf(drawing)}`;
  return `${drawing}<mask id="${id}" style="mask-type:alpha">${drawing}</mask><g mask="url(#${id})">${rays}</g>`;
}

const flames = ({ x, y, width, height }: Box) => {
  const count = Math.max(3, Math.min(7, Math.round((width / height) * 4)));
  const size = Math.min(height, width) / 220;
  return Array.from({ length: count }, (_, i) =>
    place(flame(0.1 + i * 0.3), {
      x: x + width * (0.12 + (0.76 * i) / (count - 1)),
      // Some are in front, and some come out farther above.
      y: y + height * (0.98 - 0.36 * ((i * 2) % 3) * 0.5),
      scale: size * (0.34 + 0.12 * (i % 2)),
    }),
  ).join('');
};

const lit = (drawing: string, { x, y, width, height }: Box, colour: string) =>
  shine(x + width / 2, y + height / 2, Math.max(width, height) * 0.95, colour, 0.8) +
  drawing.replace(COLOUR, tone => mix(tone, colour, 0.22).toUpperCase());

/** How far round the wheel of colours, and how far from grey. */
function hueOf(colour: string) {
  const [r, g, b] = rgb(colour) as [number, number, number];
  const [most, least] = [Math.max(r, g, b), Math.min(r, g, b)];
  const far = most - least;
  if (!far) return { hue: 0, far, bright: most / 255 };
  const hue = most === r ? ((g - b) / far + 6) % 6 : most === g ? (b - r) / far + 2 : (r - g) / far + 4;
  return { hue, far: far / 255, bright: (r * 0.3 + g * 0.59 + b * 0.11) / 255 };
}

/** What is in its main colour gets another one, and stays as light or dark beside that as it was. */
function recoloured(drawing: string, colour: string) {
  const much = new Map<number, number>();
  const tones = [...drawing.matchAll(COLOUR)].map(([tone]) => hueOf(tone));
  for (const { hue, far } of tones) {
    const sort = Math.round(hue) % 6;
    if (far > 0.12) much.set(sort, (much.get(sort) ?? 0) + far);
  }
  const main = [...much].sort((a, b) => b[1] - a[1])[0]?.[0];
  const own = tones.filter(({ hue, far }) =>
    main === undefined ? far <= 0.12 : far > 0.12 && Math.round(hue) % 6 === main,
  );
  const middle = own.reduce((sum, { bright }) => sum + bright, 0) / (own.length || 1);
  return drawing.replace(COLOUR, tone => {
    const { hue, far, bright } = hueOf(tone);
    if (main === undefined ? far > 0.12 : far <= 0.12 || Math.round(hue) % 6 !== main) return tone;
    const by = bright - middle;
    return (by > 0 ? light(colour, Math.min(0.8, by * 1.4)) : shade(colour, Math.min(0.8, -by * 1.4))).toUpperCase();
  });
}
