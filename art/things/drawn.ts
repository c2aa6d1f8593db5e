import { Resvg } from '@resvg/resvg-js';
import { finely } from '../bodies/limbs';
import { beastSkull, coilOf, type Gait, kinds } from '../creatures/kinds';
import { growing } from '../creatures/kinds/crops';
import { faceAt, type Mood } from '../creatures/kinds/faced';
import { glaring } from '../creatures/kinds/glare';
import { ball, FLAME, INK, line, moved, part, partNamed, plain, solid } from '../creatures/kinds/strokes';
import { gripping } from '../creatures/kinds/tentacles';
import { rolled, tyre } from '../creatures/kinds/vehicles';
import { type Lit, place } from '../heads/portrait';
import { type Canvas, fbm, light, type Mask, smoothstep } from '../lib/light';
import { dot } from '../places/scenery';
import { dressed, type Finery, type Skull, skullOf } from './dressing';
import { borne, handheld, raised, tallOf, whereOf } from './habits';
import { cast, isPolished, type Material } from './materials';
import { become, cracked, type State, torn } from './states';
import { drawings as carried } from './things';

const ink = `stroke="${INK}" stroke-width="7" stroke-linejoin="round" stroke-linecap="round"`;

/** Things to look at: each around 0, 0 and about 300 high, in the colour that is asked for. */

const own = {
  sword: (c = '#DCE4F0') =>
    solid('M-17 -196L0 -240L17 -196L13 80H-13Z', c) +
    plain('M0 -226L11 -192L9 74H0Z', '#FFFFFF66') +
    solid('M-78 74C-50 92 50 92 78 74L84 104C50 116 -50 116 -84 104Z', '#D9A24A') +
    solid('M-13 108H13V176H-13Z', '#5A2E2A') +
    ball(0, 192, 21, '#D9A24A'),
  rose: (c = '#D8344E') =>
    line('M6 10C14 80 -8 140 0 214', '#2E7A42', 15) +
    solid('M2 118C-40 70 -104 78 -124 110C-90 150 -40 150 2 118Z', '#4AA852') +
    solid('M0 156C34 104 96 102 118 128C90 172 40 180 0 156Z', '#3E9448') +
    solid('M-92 -92C-118 -20 -70 36 0 40C74 36 118 -22 92 -96C60 -74 30 -84 0 -116C-30 -84 -62 -74 -92 -92Z', c) +
    solid('M-70 -110C-72 -160 -20 -180 8 -164C54 -176 84 -140 70 -96C56 -44 -56 -44 -70 -110Z', c) +
    line(
      'M-44 -104C-44 -140 8 -150 28 -124C44 -98 6 -72 -12 -92C-22 -108 0 -122 12 -112M-84 -60C-40 -10 40 -10 86 -64',
      '#5A0F22',
      8,
    ),
  cup: (c = '#F4F0FA') =>
    part('steam', line('M-36 -118C-58 -152 -14 -170 -36 -206M24 -118C2 -152 46 -170 24 -206', '#FFFFFFAA', 13)) +
    solid('M96 -40C170 -56 176 56 84 54L88 28C130 30 128 -20 94 -12Z', c) +
    solid('M-108 -80H108C108 40 78 104 0 104C-78 104 -108 40 -108 -80Z', c) +
    part('drink', `<ellipse cx="0" cy="-80" rx="108" ry="24" fill="#8A5230" ${ink}/>`) +
    part(
      'saucer',
      solid('M-50 92H50L58 136H-58Z', c) + solid('M-158 112C-90 138 90 138 158 112C130 156 -130 156 -158 112Z', c),
    ),
  bowl: (c = '#C83A34') =>
    part('steam', line('M-50 -116C-72 -150 -28 -168 -50 -204M30 -116C8 -150 52 -168 30 -204', '#FFFFFFAA', 13)) +
    part('chopsticks', line('M40 -60L150 -210M74 -56L186 -198', '#8A5A34', 13)) +
    solid('M-150 -50H150C150 60 90 130 0 130C-90 130 -150 60 -150 -50Z', c) +
    `<ellipse cx="0" cy="-50" rx="150" ry="36" fill="#E8A850" ${ink}/>` +
    line('M-104 -50C-70 -78 -50 -24 -20 -50C10 -76 26 -26 52 -48M-84 -36C-56 -56 -30 -14 4 -34', '#FFF0C0', 10) +
    `<ellipse cx="84" cy="-54" rx="34" ry="17" fill="#FFFFFF" ${ink}/>` +
    ball(84, -54, 10, '#F2A03A', false) +
    solid('M-66 126H66V158H-66Z', c),
  key: (c = '#E8B84A') =>
    `<path fill-rule="evenodd" d="M0 -216C56 -216 92 -176 92 -128C92 -88 62 -58 22 -50V110H76V142H54V168H84V200H-22V-50C-62 -58 -92 -88 -92 -128C-92 -176 -56 -216 0 -216ZM0 -170C-30 -170 -46 -150 -46 -128C-46 -106 -28 -92 0 -92C28 -92 46 -106 46 -128C46 -150 30 -170 0 -170Z" fill="${c}" ${ink}/>`,
  gem: (c = '#5AC8F0') =>
    solid('M-88 -130H88L156 -46L0 166L-156 -46Z', c) +
    plain('M-88 -130L-156 -46H-62Z', '#FFFFFF88') +
    plain('M88 -130L156 -46H62Z', '#00000022') +
    plain('M-62 -46H62L0 166Z', '#FFFFFF44') +
    line('M-156 -46H156M-88 -130L-62 -46L0 166L62 -46L88 -130M-62 -46L0 -130L62 -46', '#0A0613', 5),
  candle: (c = '#F8ECD0') =>
    solid('M-50 -44C-30 -60 30 -60 50 -44V130H-50Z', c) +
    plain('M-50 -30C-44 30 -30 40 -28 0C-24 -30 -8 -22 -8 10C-4 30 8 20 6 -40Z', '#FFFFFFAA') +
    line('M0 -52V-84', '#0A0613', 8) +
    part(
      'flame',
      solid('M0 -196C40 -142 44 -112 22 -86C8 -74 -10 -74 -22 -86C-44 -112 -28 -146 0 -196Z', '#FFC04A') +
        plain('M2 -148C22 -116 18 -96 2 -88C-16 -94 -18 -118 2 -148Z', '#FFF6D8'),
    ) +
    solid('M-112 126H112C104 162 -104 162 -112 126Z', '#B8863E'),
  apple: (c = '#D8342E') =>
    solid('M0 -84C-60 -124 -138 -78 -132 12C-126 100 -66 162 0 140C66 162 126 100 132 12C138 -78 60 -124 0 -84Z', c) +
    line('M-92 0C-92 -36 -76 -54 -58 -58', '#FFFFFFBB', 15) +
    line('M0 -84C-4 -126 10 -152 24 -166', '#4A2A18', 15) +
    solid('M14 -124C34 -172 92 -176 118 -152C94 -112 52 -104 14 -124Z', '#5AB04A'),
  heart: (c = '#E8405E') =>
    solid(
      'M0 150C-150 50 -170 -30 -140 -86C-104 -146 -30 -132 0 -70C30 -132 104 -146 140 -86C170 -30 150 50 0 150Z',
      c,
    ) + line('M-112 -34C-112 -66 -92 -86 -68 -88', '#FFFFFFCC', 16),
  skull: (c = '#F0E8D8') =>
    solid(
      'M0 -170C-92 -170 -134 -106 -130 -36C-128 4 -108 26 -80 40V104C-50 124 50 124 80 104V40C108 26 128 4 130 -36C134 -106 92 -170 0 -170Z',
      c,
    ) +
    plain(
      'M-92 -28C-92 -66 -28 -70 -24 -30C-24 10 -88 12 -92 -28ZM92 -28C92 -66 28 -70 24 -30C24 10 88 12 92 -28ZM0 10L20 46H-20Z',
      '#1A1420',
    ) +
    line('M-40 74V112M-14 78V118M14 78V118M40 74V112', '#0A0613', 7),
  mushroom: (c = '#D8342E') =>
    solid('M-46 0C-40 70 -62 130 -74 158H74C62 130 40 70 46 0Z', '#F8ECD8') +
    solid('M0 -168C-110 -168 -168 -84 -164 -10C-110 26 110 26 164 -10C168 -84 110 -168 0 -168Z', c) +
    ball(-78, -58, 24, '#FFF6EC', false) +
    ball(14, -104, 30, '#FFF6EC', false) +
    ball(92, -46, 21, '#FFF6EC', false) +
    ball(4, -26, 17, '#FFF6EC', false),
  cake: (c = '#F07AB0') =>
    solid('M-130 -20H130V134C80 160 -80 160 -130 134Z', '#F2CE94') +
    solid(
      'M-134 -30C-134 -84 134 -84 134 -30V24C112 62 92 10 66 40C40 76 22 16 -6 42C-34 76 -52 18 -78 40C-100 60 -124 54 -134 20Z',
      c,
    ) +
    part(
      'candles',
      line('M0 -70V-136', '#FFFFFF', 15) + solid('M0 -190C22 -160 18 -140 0 -134C-18 -140 -22 -160 0 -190Z', '#FFC04A'),
    ) +
    ball(-72, -50, 14, '#D8344E') +
    ball(70, -50, 14, '#D8344E'),
  staff: (c = '#8AE0FF') =>
    solid('M-12 -120H12L9 236H-9Z', '#7A4E2E') +
    line('M-4 -40L6 -10M-4 60L5 90', '#3A2014', 5) +
    ball(0, -176, 40, c) +
    ball(-12, -190, 11, '#FFFFFFCC', false) +
    line('M-14 -116C-70 -130 -78 -196 -40 -232M14 -116C70 -130 78 -196 40 -232', '#0A0613', 30) +
    line('M-14 -116C-70 -130 -78 -196 -40 -232M14 -116C70 -130 78 -196 40 -232', '#7A4E2E', 17),
  balloon: (c = '#D8342E') =>
    line('M0 74C26 120 -26 160 4 236', '#F4F2F8', 6) +
    solid('M0 -200C84 -200 122 -134 116 -66C108 6 44 52 0 56C-44 52 -108 6 -116 -66C-122 -134 -84 -200 0 -200Z', c) +
    solid('M0 54L20 84H-20Z', c) +
    line('M-72 -84C-74 -124 -56 -150 -32 -162', '#FFFFFFCC', 15),
  umbrella: (c = '#D8342E') =>
    line('M0 -140V150C0 200 64 200 64 156', '#0A0613', 24) +
    line('M0 -140V150C0 200 64 200 64 156', '#C89A62', 12) +
    solid(
      'M0 -196C-120 -196 -196 -110 -196 -20C-160 -52 -104 -52 -66 -20C-34 -52 34 -52 66 -20C104 -52 160 -52 196 -20C196 -110 120 -196 0 -196Z',
      c,
    ) +
    line('M0 -196C-40 -150 -64 -80 -66 -22M0 -196C40 -150 64 -80 66 -22M0 -196V-220', '#0A0613', 7),
  /** An umbrella with a short handle, for those who are not tall. */
  canopy: (c = '#D8342E') =>
    line('M0 -140V56', INK, 24) +
    line('M0 -140V56', '#C89A62', 12) +
    solid(
      'M0 -196C-120 -196 -196 -110 -196 -20C-160 -52 -104 -52 -66 -20C-34 -52 34 -52 66 -20C104 -52 160 -52 196 -20C196 -110 120 -196 0 -196Z',
      c,
    ) +
    line('M0 -196C-40 -150 -64 -80 -66 -22M0 -196C40 -150 64 -80 66 -22M0 -196V-220', INK, 7),
  car: (c = '#D8342E') =>
    '<g transform="scale(0.82)">' +
    solid(
      'M-236 60C-244 -6 -204 -26 -132 -34C-92 -92 -40 -108 24 -106C84 -104 118 -76 148 -34C208 -26 240 -6 236 60Z',
      c,
    ) +
    solid('M-96 -36C-70 -72 -40 -82 -6 -82V-36ZM16 -82C62 -82 86 -66 108 -36H16Z', '#BFE4F4') +
    line('M4 -36V52M-84 6H-56M44 6H72', '#0A0613', 6) +
    ball(-218, 12, 14, '#FFE9A0') +
    tyre(-132, 62, 48) +
    tyre(138, 62, 48) +
    '</g>',
  burger: (c = '#D8934A') =>
    solid('M-150 36H150C154 116 116 132 0 132C-116 132 -154 116 -150 36Z', c) +
    solid('M-158 14H158C172 70 -172 70 -158 14Z', '#6A3A22') +
    solid('M-160 -6H160L120 30L86 4L40 40L-6 4L-60 36L-104 4Z', '#F2C23A') +
    solid(
      'M-172 -28C-130 -52 130 -52 172 -28C150 10 118 -14 90 0C60 16 30 -12 0 0C-30 16 -60 -12 -90 0C-118 12 -150 8 -172 -28Z',
      '#6AB84A',
    ) +
    solid('M-154 -36C-160 -130 -90 -170 0 -170C90 -170 160 -130 154 -36C100 -24 -100 -24 -154 -36Z', c) +
    line('M-70 -110L-56 -118M-16 -136L0 -138M50 -116L64 -108M-30 -90L-16 -94M20 -92L34 -88', '#FFF0C8', 9),
  /** Whole, and from above. */
  pizza: (c = '#F2C04A') =>
    ball(0, 0, 170, '#C8843E') +
    ball(0, 0, 144, '#C8402E', false) +
    part('cheese', ball(0, 0, 136, c, false)) +
    part(
      'salami',
      [0, 1, 2, 3, 4].map(i => ball(Math.cos(i * 1.26) * 84, Math.sin(i * 1.26) * 84, 27, '#A8282E')).join(''),
    ) +
    [0, 1, 2, 3, 4]
      .map(i =>
        moved(
          solid('M-12 0V24H12V0H30C30 -36 -30 -36 -30 0Z', '#F4E4CC'),
          Math.cos(i * 1.26 + 0.63) * 92,
          Math.sin(i * 1.26 + 0.63) * 92,
          0.9,
          i * 70,
        ),
      )
      .join('') +
    [0, 1, 2, 3]
      .map(i => {
        const [x, y] = [Math.cos(i * 1.57 + 0.3) * 40, Math.sin(i * 1.57 + 0.3) * 40];
        return ball(x, y, 14, '#2E3A2A') + ball(x, y, 5, '#C8402E', false);
      })
      .join(''),
  /** With its bow on the strings. */
  cello: () =>
    line('M0 190V262', INK, 9) +
    carried.violin +
    line('M-170 40L180 -10', INK, 15) +
    line('M-166 50L176 2', '#FFF2DC', 5),
  fish: (c = '#F2842E') =>
    solid('M96 0L190 -80C176 -30 176 30 190 80Z', c) +
    solid('M-30 -88C-10 -150 50 -150 70 -128L50 -70ZM-10 86C0 130 40 136 56 120L40 70Z', c) +
    solid('M-176 0C-120 -110 40 -120 120 0C40 120 -120 110 -176 0Z', c) +
    plain('M-150 14C-90 60 20 70 108 10C40 100 -100 96 -150 14Z', '#FFFFFF66') +
    line(
      'M-66 -58C-44 -20 -44 20 -66 58M-10 -30q16 12 0 26M34 -34q16 12 0 26M12 4q16 12 0 26M56 0q14 10 0 20',
      '#0A061355',
      6,
    ) +
    ball(-112, -18, 19, '#FFFFFF') +
    ball(-116, -18, 9, '#0A0613', false),
};

type Drawing = (colour?: string, gait?: Gait, phase?: number, isYoung?: boolean) => string;
/** Cubs and foals are built otherwise. */
const isYoung = ({ size = 1 }: Pick<Thing, 'size'>) => size < 0.75;

const all = { ...carried, ...own, ...kinds };
export type ThingName = Exclude<keyof typeof all, 'bow'>;
export const isDrawn = (name: string): name is ThingName => Object.hasOwn(all, name);

/** Sitting cats and dogs look at one; in motion or asleep they are seen from the side. */
const MOVING: Partial<Record<ThingName, ThingName>> = { cat: 'tomcat', dog: 'hound' };
/** Owls are seen from the side only while they move their wings. */
const FLYING: Partial<Record<ThingName, ThingName>> = { owl: 'tawny' };

/** An animal around something: what is seen of it behind that, and what before. */
export const aroundOf = ({ name, colour, gait, isFierce = false }: Thing, box: Box) =>
  name === 'octopus'
    ? gripping(colour ?? '#8E3A62', box, isFierce)
    : coilOf(MOVING[name] ?? name, colour ?? COATS[name], box, gait === 'sleep' || gait === 'lie');
export const isOnFourLegs = (name: string) => beastSkull(MOVING[name as ThingName] ?? name) !== undefined;
export const isLimber = (name: ThingName) => name === 'octopus' || isOnFourLegs(name);

/** Eyes with a colour of their own keep the black and the white in them. */
const IRIS = 'data-iris';
const IRISES = /(<ellipse data-iris="1"[^<>]*fill=)"#\w{6}"/g;

export const drawingOf = (thing: Thing) => {
  const { less = [], cut } = thing;
  let whole = wholeOf(thing);
  for (const part of less) whole = whole.replace(partNamed(part), '');
  for (const [part, colour] of Object.entries(thing.tints ?? {}))
    whole = whole.replace(partNamed(part), drawing =>
      drawing.includes(IRIS)
        ? drawing.replace(IRISES, (_, before: string) => `${before}"${colour}"`)
        : drawing.replace(/(fill|stroke)="(#[0-9A-F]{6})"/gi, (own, what: string, tone: string) =>
            tone === INK && !(part === 'eyes' && what === 'fill') ? own : `${what}="${colour}"`,
          ),
    );
  if (thing.face) {
    const { x, y, width, height } = boxOf({ ...thing, face: undefined });
    whole += faceAt(x + width / 2, y + height * 0.54, Math.min(width, height) * 0.5, thing.face);
  }
  if (cut === undefined) return whole;
  const half = boxOf({ ...thing, cut: undefined }).width * 0.34;
  return `<clipPath id="cut"><path d="M-600 ${cut}H${-half}Q0 ${cut + 46} ${half} ${cut}H600V600H-600Z"/></clipPath><g clip-path="url(#cut)">${whole}</g>`;
};

/** A snake that is wound around something: it passes behind, and comes before it again. */
function wound(drawing: string, { x, y, width, height }: Box, colour: string) {
  const [middle, r, step] = [x + width / 2, Math.min(76, Math.max(40, width * 0.3)), height * 0.2];
  const low = (i: number) => y + height * 0.84 - i * step;
  const turns = [0, 1, 2];
  const behind = turns.slice(1).map(i => `M${middle + r} ${low(i - 1) - step * 0.5}L${middle - r} ${low(i)}`);
  const before = turns.map(
    i => `M${middle - r} ${low(i)}Q${middle} ${low(i) + step * 0.3} ${middle + r} ${low(i) - step * 0.5}`,
  );
  const limb = (d: string[]) => line(d.join(''), INK, 38) + line(d.join(''), colour, 25);
  const [hx, hy] = [middle + r + 16, low(2) - step * 0.5 - 16];
  return (
    limb(behind) +
    drawing +
    limb(before) +
    line(`M${hx + 30} ${hy - 8}l24 -10m-10 4l12 8`, '#D8342E', 6) +
    `<ellipse cx="${hx}" cy="${hy}" rx="34" ry="22" fill="${colour}" transform="rotate(-20 ${hx} ${hy})" ${ink}/>` +
    ball(hx + 8, hy - 8, 5, INK, false)
  );
}

export type Pattern = 'striped' | 'spotted' | 'rainbow';
const RAINBOW = ['#E8404E', '#F2942E', '#F2D23A', '#4AB85A', '#3A8AE0', '#8A5AD0'];
/** What is painted in one colour gets a pattern instead. */
function patterned(drawing: string, pattern: Pattern, colour: string) {
  const id = `${pattern}${colour.slice(1)}`;
  const paint = {
    striped: `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="56" y2="0" spreadMethod="repeat"><stop offset="0.5" stop-color="${colour}"/><stop offset="0.5" stop-color="#FFF8EC"/></linearGradient>`,
    spotted: `<pattern id="${id}" patternUnits="userSpaceOnUse" width="60" height="60"><path d="M0 0H60V60H0Z" fill="${colour}"/><circle cx="30" cy="30" r="14" fill="#FFF8EC"/></pattern>`,
    rainbow: `<linearGradient id="${id}" x1="0" y1="0" x2="0.4" y2="1">${RAINBOW.map((tone, i) => `<stop offset="${i / 5}" stop-color="${tone}"/>`).join('')}</linearGradient>`,
  }[pattern];
  return `<defs>${paint}</defs>${drawing.replaceAll(`fill="${colour}"`, () => `fill="url(#${id})"`)}`;
}
const MANE = '#D89AF0';

const WINDOW = '#FFE49A';
const LAMPLIGHT = '#FFCC00';
const UNLIT = '#2A3148';
/** Behind which of its windows somebody is still awake. */
const AWAKE = 4;
const lighted = (drawing: string, lamps: NonNullable<Thing['lamps']>) => {
  const last = drawing.split(WINDOW).length - 2;
  let window = 0;
  const isShining = (i: number) => lamps === 'all' || (lamps === 'one' && i === Math.min(AWAKE, last));
  return drawing.replaceAll(WINDOW, () => (isShining(window++) ? LAMPLIGHT : UNLIT));
};
const CHIMNEYS: Partial<Record<ThingName, [x: number, y: number]>> = {
  cabin: [77, -140],
  house: [88, -150],
  cottage: [97, -160],
};
const smoke = (x: number, y: number) =>
  [0, 1, 2, 3, 4]
    .map(i =>
      ball(x + 4 + i * i * 5, y - 22 - i * 34, 15 + i * 7, `#FFFFFF${['D8', 'C8', 'B0', '90', '70'][i]}`, false),
    )
    .join('');

const isLarge = ({ name }: Thing) => tallOf(name) >= 0.5;

/** A key in its back, and a pane in its side through which one sees its wheels. */
function wheels(whole: string, { name, gait }: Thing) {
  const { x, y, width, height } = boxOf({ name, gait });
  const isSide = width > height * 1.1;
  const size = Math.min(width, height) / 300;
  const [px, py] = [x + width * (isSide ? 0.42 : 0.5), y + height * (isSide ? 0.52 : 0.7)];
  const brass = '#E0A83A';
  const cog = (cx: number, cy: number, r: number, tone: string) =>
    Array.from({ length: 8 }, (_, i) =>
      moved(plain(`M-${r * 0.2} -${r * 0.9}H${r * 0.2}V-${r * 1.25}H-${r * 0.2}Z`, tone), cx, cy, 1, i * 45),
    ).join('') +
    ball(cx, cy, r, tone) +
    ball(cx, cy, r * 0.34, INK, false);
  const key = moved(
    line('M0 40V-30', INK, 21) +
      line('M0 40V-30', brass, 11) +
      `<path d="M0 -30C-70 -90 -70 10 0 -30C70 -90 70 10 0 -30Z" fill="none" stroke="${INK}" stroke-width="27"/><path d="M0 -30C-70 -90 -70 10 0 -30C70 -90 70 10 0 -30Z" fill="none" stroke="${brass}" stroke-width="15"/>`,
    isSide ? x + width * 0.34 : x + width * 0.02,
    isSide ? y + height * 0.28 : y + height * 0.6,
    size,
    isSide ? -14 : -70,
  );
  const pane =
    ball(0, 0, 44, brass) + ball(0, 0, 34, '#2A2434') + cog(-10, 6, 14, '#E8C25A') + cog(14, -12, 10, '#C8743A');
  const rivets = [0, 1, 2, 3, 4, 5].map(i =>
    ball(Math.cos(i * 1.047) * 39, Math.sin(i * 1.047) * 39, 3.4, '#6A4428', false),
  );
  return key + whole + moved(pane + rivets.join(''), px, py, size * 1.1);
}

/** Something as it is painted on shields: in gold, as large as there is room. */
function crest(name: ThingName, on: ThingName) {
  const { x, y, width, height } = boxOf({ name });
  const room = on === 'flag' ? 120 : on === 'roundshield' ? 176 : 170;
  const size = room / Math.max(width, height);
  const [cx, cy] = on === 'flag' ? [14, -96] : on === 'roundshield' ? [0, 0] : [0, -14];
  return moved(drawingOf({ name, material: 'gold' }), cx - (x + width / 2) * size, cy - (y + height / 2) * size, size);
}

/** On a cake, in two rows where there are many. */
function candles(count: number) {
  const all = Math.min(count, 18);
  const back = all > 7 ? Math.floor(all / 2) : 0;
  const row = (many: number, y: number, wide: number) =>
    Array.from({ length: many }, (_, i) => {
      const x = many > 1 ? -wide + (i * wide * 2) / (many - 1) : 0;
      const up = y - 12 * (1 - (x / 130) ** 2);
      return (
        line(`M${x} ${up}V${up - 52}`, INK, 17) +
        line(`M${x} ${up}V${up - 52}`, ['#FFFFFF', '#5AC8F0', '#FFE05A', '#F07AB0'][i % 4]!, 10) +
        solid(
          `M${x} ${up - 100}C${x + 16} ${up - 78} ${x + 12} ${up - 62} ${x} ${up - 58}C${x - 12} ${up - 62} ${x - 16} ${up - 78} ${x} ${up - 100}Z`,
          '#FFC04A',
        )
      );
    }).join('');
  return row(back, -62, 84) + row(all - back, -48, 104);
}

const LIQUIDS: Partial<Record<ThingName, string>> = {
  wine: '#9A1426',
  goblet: '#7A1428',
  cup: '#6A3E22',
  milk: '#FBFAF6',
  beer: '#E8A83A',
  juice: '#F2842E',
  glass: '#A8D8F0',
  inkpot: '#1E2A52',
  bottle: '#4A7A4A',
  bucket: '#8AC4E8',
};
/** What has run out of it lies around its mouth, which is on the right. */
function puddle({ name, colour, ...thing }: Thing) {
  const { x, y, width, height } = boxOf({ ...thing, name, isSpilled: undefined });
  const tone = LIQUIDS[name] ?? colour ?? '#5AE0A0';
  const [mouth, low] = [x + width, y + height - 12];
  const pool = (by: number, dy: number) =>
    `M${mouth - 70 * by} ${low + dy}C${mouth - 20} ${low - 26 * by + dy} ${mouth + 70 * by} ${low - 30 * by + dy} ${mouth + 130 * by} ${low - 10 * by + dy}C${mouth + 210 * by} ${low + dy} ${mouth + 150 * by} ${low + 34 * by + dy} ${mouth + 60 * by} ${low + 26 * by + dy}C${mouth} ${low + 40 * by + dy} ${mouth - 90 * by} ${low + 26 * by + dy} ${mouth - 70 * by} ${low + dy}Z`;
  return solid(pool(1, 0), tone) + plain(pool(0.5, -4), '#FFFFFF44');
}

const wholeOf = ({ coils, pattern, hasRainbowMane, ...thing }: Thing): string => {
  const colour = thing.colour ?? (pattern ? '#E0503A' : undefined);
  let whole = plainOf({ ...thing, colour });
  if (thing.isPirate)
    whole =
      whole.replace(partNamed('cloth'), cloth =>
        cloth.replaceAll('#F8EEDC', () => '#38323E').replaceAll('#C8B08A', () => '#524A5C'),
      ) + moved(own.skull('#F4ECDC'), 12, -96, 0.26);
  if (thing.isGrowing) whole = growing(thing.name, whole);
  if (thing.isFierce) whole = glaring(whole);
  if (thing.isFat) whole = `<g transform="scale(1.3 1)">${whole}</g>`;
  if (thing.isStatue) whole = onPlinth(whole, boxOf({ name: thing.name, gait: thing.gait }));
  if (thing.material) whole = cast(whole, thing.material);
  if (thing.isMechanical) whole = wheels(whole, thing);
  if (pattern) whole = patterned(whole, pattern, colour!);
  if (hasRainbowMane) whole = patterned(whole, 'rainbow', MANE);
  if (thing.hasSmoke && CHIMNEYS[thing.name]) whole = smoke(...CHIMNEYS[thing.name]!) + whole;
  // What is larger burns as a whole, once it stands there.
  if (thing.isBurning && !isLarge(thing)) {
    const { x, y, width, height } = boxOf({ name: thing.name, gait: thing.gait });
    const flame = (at: number, up: number, size: number) =>
      moved(FLAME, x + width * at, y + height * up, (size * width) / 260);
    whole =
      flame(0.3, 0.3, 0.4) +
      flame(0.7, 0.32, 0.44) +
      flame(0.5, 0.16, 0.5) +
      whole +
      flame(0.24, 0.76, 0.22) +
      flame(0.76, 0.76, 0.24);
  }
  if (thing.emblem) whole = whole.replace(partNamed('emblem'), () => crest(thing.emblem!, thing.name));
  if (thing.count && thing.name === 'cake') whole = whole.replace(partNamed('candles'), () => candles(thing.count!));
  if (thing.turn) whole = `<g transform="rotate(${thing.turn})">${whole}</g>`;
  if (thing.isSpilled) whole = puddle(thing) + whole;
  return coils ? wound(whole, boxOf({ name: thing.name, gait: thing.gait }), coils) : whole;
};

/** What is carved stands on a block, somewhat wider than its feet. */
const onPlinth = (drawing: string, { x, y, width, height }: Box) => {
  const [wide, low] = [width * 0.86, y + height - 10];
  const block = (by: number, from: number, high: number, tone: string) =>
    solid(`M${x + width / 2 - (wide * by) / 2} ${low + from}h${wide * by}v${high}h${-wide * by}Z`, tone);
  return block(0.92, 20, 84, '#A8A8B0') + block(1, 0, 26, '#C8C8D0') + block(1.06, 96, 26, '#C8C8D0') + drawing;
};

const plainOf = ({ name: wanted, colour, gait, wear = [], phase, size, trim }: Thing) => {
  const name =
    (gait === 'run' && phase !== undefined && FLYING[wanted]) ||
    (gait && gait !== 'sit' && gait !== 'stand' && MOVING[wanted]) ||
    wanted;
  const drawing: string | Drawing = all[name];
  const tone = colour ?? (name === wanted ? undefined : COATS[wanted]);
  const skull = wear.length
    ? (beastSkull(name, gait, isYoung({ size })) ??
      skullOf(name, gait) ??
      SWIMMERS[name] ??
      middleOf(boxOf({ name, gait })))
    : undefined;
  const still = typeof drawing === 'string' ? drawing : drawing(tone, gait, phase, isYoung({ size }));
  // Cars are drawn looking to the left.
  const whole =
    (phase ? rolled(still, name === 'car' ? -phase : phase) : still) + (skull ? dressed(wear, skull, trim) : '');
  if (!wear.includes('wings')) return whole;
  const { x, y, width, height } = boxOf({ name, gait });
  return moved(kinds.wing(), x + width / 2, y + height * 0.45, Math.max(width, height) / 260) + whole;
};
/** Where they have their eyes who have no neck. */
const SWIMMERS: Partial<Record<ThingName, Skull>> = {
  shark: { x: 108, y: -10, r: 76, isSide: true },
  whale: { x: 96, y: 24, r: 60, isSide: true },
  dolphin: { x: 80, y: 10, r: 44, isSide: true },
};
/** Where sunglasses sit on an avocado. */
const middleOf = ({ x, y, width, height }: Box) => ({
  x: x + width / 2,
  y: y + height * 0.38,
  r: Math.min(width, height) * 0.4,
});
const COATS: Partial<Record<ThingName, string>> = { cat: '#E08A3E', dog: '#C88A4E' };

const glowing: Partial<Record<ThingName, string>> = {
  lantern: '#FFA040',
  paperlantern: '#FF8A4A',
  candle: '#FFB860',
  box: '#5AF0FF',
  gem: '#9AE0FF',
  potion: '#8AFFC8',
  staff: '#9AE0FF',
  fireflyjar: '#FFE070',
  campfire: '#FF9A40',
  fireworks: '#FFB0E0',
  portal: '#B08AFF',
  crystalball: '#C0A0FF',
  jackolantern: '#FFB040',
  streetlamp: '#FFD890',
  lightning: '#FFF0A0',
  magicwand: '#FFF0A0',
  phoenix: '#FFA040',
};

const FRUIT = new Set<string>(
  'apple tomato lemon oranges egg pear peach cherry strawberry cookie ring key die banana carrot onion potato daisy rose tulip'.split(
    ' ',
  ),
);

/** A thing in the hand of somebody who is 1000 high. */
export const heldIn = (given: Thing, isLarge = false, isInBoth = false) => {
  // Nobody drinks with the saucer in their hand.
  const thing = given.name === 'cup' ? { ...given, less: [...(given.less ?? []), 'saucer'] } : given;
  const { x, y, width, height } = boxOf(thing);
  const isUp = (raised.has(thing.name) && thing.name !== 'umbrella') || borne.has(thing.name);
  const isCello = thing.name === 'cello';
  const isWand = thing.name === 'magicwand';
  // One leans on it.
  const isCane = thing.name === 'cane';
  const usual = FRUIT.has(thing.name)
    ? 150
    : isWand || thing.name === 'manikin'
      ? 230
      : isCello || isCane
        ? 620
        : isInBoth
          ? 230
          : isUp
            ? 330
            : handheld.has(thing.name)
              ? 400
              : tallOf(thing.name) < 0.06
                ? 110
                : 190;
  const scale =
    (isLarge
      ? // What is in both arms ends below the face.
        Math.max(usual, Math.min(isInBoth ? 250 : 340, tallOf(thing.name) * 680)) * Math.max(0.7, thing.size ?? 1)
      : usual) / Math.max(width, height);
  const grown = isInBoth && !isLarge ? 1 : isInBoth ? Math.min(1.5, Math.max(0.8, thing.size ?? 1)) : 1;
  const across = /^(?:electric)?guitar$/.test(thing.name) ? 'translate(0 30) rotate(58) ' : '';
  // However large it is, it ends below the face.
  const high = height * scale * grown;
  const below = isInBoth ? Math.min(0.8, 200 / high) : 0;
  return `<g transform="${across}scale(${scale * grown}) translate(${-x - width * (isWand ? 0.16 : 0.5)} ${-y - height * (isInBoth ? below : isUp ? 0.9 : isCello ? 0.36 : isCane ? 0.1 : 0.6)})">${drawingOf(thing)}</g>`;
};

export type PartName = 'cloth' | 'antlers' | 'horn' | 'mane' | 'wings' | 'tail' | 'eyes';

export interface Thing extends State {
  /** A thing that looks at us, and how it feels. */
  face?: Mood;
  /** The colour of what an animal wears. */
  trim?: string;
  name: ThingName;
  colour?: string;
  gait?: Gait;
  /** What an animal wears. */
  wear?: Finery[];
  /** How large it is beside others of its kind. */
  size?: number;
  /** The colour of the snake around it. */
  coils?: string;
  pattern?: Pattern;
  hasRainbowMane?: boolean;
  /** Broader than others of its kind. */
  isFat?: boolean;
  /** A fruit that is still on its plant, a root in the soil. */
  isGrowing?: boolean;
  /** A beast that one is afraid of. */
  isFierce?: boolean;
  /** Degrees by which it has tipped over. */
  turn?: number;
  /** What was in it runs out of it. */
  isSpilled?: boolean;
  /** What is painted on a shield or a flag. */
  emblem?: ThingName;
  /** How many of its parts it has: the candles on a cake. */
  count?: number;
  /** A skull on black cloth. */
  isPirate?: boolean;
  /** Smoke rises from its chimney. */
  hasSmoke?: boolean;
  /** What it is drawn without: "no straw". */
  less?: string[];
  /** Parts of it that have a colour of their own: golden antlers, black wings. */
  tints?: Partial<Record<PartName, string>>;
  /** Light falls out of it, or of one of its windows. */
  isLit?: boolean;
  /** Behind how many of its windows somebody has lit one. */
  lamps?: 'none' | 'one' | 'all';
  /** The colour in which it glows. */
  glow?: string;
  /** Of ice or glass: light breaks in it. */
  isIcy?: boolean;
  /** What it is made of, where it is not what it usually is. */
  material?: Material;
  /** It stands on a plinth. */
  isStatue?: boolean;
  /** It has no firm outline, and drifts away at its edges. */
  isSmoky?: boolean;
  /** Only what is below this line is seen: the front of a cup, say. */
  cut?: number;
  /** How far it is with what it does again and again, from 0 to 1. */
  phase?: number;
}

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}
const boxes = new Map<string, Box>();

/** A drawing without what lies on skins: that ends where they do, but is measured as if it went on. */
function bare(drawing: string) {
  let [rest, from] = ['', 0];
  for (let at = drawing.indexOf(ON_SKIN); at >= 0; at = drawing.indexOf(ON_SKIN, from)) {
    rest += drawing.slice(from, at);
    let depth = 0;
    GROUP.lastIndex = at;
    do depth += GROUP.exec(drawing)?.[0] === '</g>' ? -1 : 1;
    while (depth > 0 && GROUP.lastIndex);
    from = GROUP.lastIndex || drawing.length;
  }
  return rest + drawing.slice(from);
}
const ON_SKIN = '<g clip-path="url(#h';
const GROUP = /<g\b|<\/g>/g;

export function extentOf(drawing: string): Box {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="1000" height="1000" viewBox="-500 -500 1000 1000">${bare(drawing)}</svg>`;
  const { x, y, width, height } = new Resvg(svg, { font: { loadSystemFonts: false } }).getBBox()!;
  return { x, y, width, height };
}

/** What a drawing takes up, in its own measure. */
export function boxOf(thing: Thing): Box {
  const { name, gait, wear, less, coils, turn, isStatue, isFat, isSpilled, isGrowing, count } = thing;
  const key = `${name} ${gait} ${wear} ${less} ${coils} ${turn} ${isStatue} ${isFat} ${isSpilled} ${isGrowing} ${count} ${isYoung(thing)}`;
  const known = boxes.get(key);
  if (known) return known;
  const box = extentOf(drawingOf({ ...thing, phase: undefined, cut: undefined }));
  boxes.set(key, box);
  return box;
}

/** Where a drawing's own 0, 0 comes to lie, in thousandths of the width, and how large it is. */
export interface Spot {
  x: number;
  y: number;
  scale: number;
  flip?: boolean;
}

/** Where a thing goes that stands at this spot, on the middle of its lower side. */
export function standing(thing: Thing, x: number, foot: number, scale: number): Spot {
  const box = boxOf(thing);
  return { x: x - (box.x + box.width / 2) * scale, y: foot - (box.y + box.height) * scale, scale };
}

const spotted = (drawing: string, { x, y, scale, flip }: Spot) =>
  `<g transform="translate(${x} ${y}) scale(${flip ? -scale : scale} ${scale})">${drawing}</g>`;

const MARK = '#FF00F0';
/** Where a part of a thing is that the wind can tear, or that breaks: its sails, its glass, or else all of it. */
function partOf(canvas: Canvas, thing: Thing, name: 'cloth' | 'glass', spot: Spot, whole: Mask): Mask {
  const drawing = drawingOf(thing);
  const marked = drawing.replace(partNamed(name), part =>
    part.replace(/(fill|stroke)="#[0-9A-F]{6,8}"/gi, (_, what: string) => `${what}="${MARK}"`),
  );
  if (marked === drawing) return whole;
  const { colour, mask } = canvas.drawing(spotted(marked, spot));
  return mask.map((value, i) =>
    colour[i * 3]! > 0.7 && colour[i * 3 + 1]! < 0.2 && colour[i * 3 + 2]! > 0.6 ? value : 0,
  );
}

/** Something in the picture, lit as everything there is, and as the years have left it. */
export function lay(canvas: Canvas, thing: Thing, spot: Spot, lit: Lit): Mask {
  const before = thing.isRuined || thing.isTorn || thing.isEaten ? canvas.data.slice() : undefined;
  const whole = laid(canvas, thing, spot, lit);
  const mask = thing.isTorn ? torn(canvas, whole, partOf(canvas, thing, 'cloth', spot, whole), before!) : whole;
  const state = {
    ...thing,
    isCracked: false,
    isBurning: thing.isBurning && isLarge(thing),
    isSnowy: lit.isSnowy && isLarge(thing) && !skullOf(thing.name) && whereOf(thing.name) !== 'sky',
  };
  if (thing.isCracked) cracked(canvas, partOf(canvas, thing, 'glass', spot, mask));
  return become(canvas, mask, state, lit, { before });
}

/** The same as it was when it was new. */
function laid(canvas: Canvas, thing: Thing, { x, y, scale, flip }: Spot, lit: Lit): Mask {
  const { name, colour } = thing;
  const box = boxOf(thing);
  const middle = {
    x: (x + (flip ? -1 : 1) * (box.x + box.width / 2) * scale) / 1000,
    y: (y + (box.y + box.height / 2) * scale) / 1000,
  };
  const size = (Math.max(box.width, box.height) * scale) / 1000;
  const glow = glowing[name];
  // The light of a staff is at its end, and doesn't hide whoever has it.
  const halo = Math.min(size, (Math.min(box.width, box.height) * 2.4 * scale) / 1000);
  if (glow) dot(canvas, middle.x, middle.y, halo * 0.7, light(colour ?? glow), 0.5);
  const isHouse =
    Boolean(thing.isLit || thing.lamps || thing.isBurning) && (tallOf(name) >= 1.3 || name === 'dollhouse');
  // However large it is, its lines are as thick as those of everybody else.
  const plainDrawing = finely(drawingOf(thing), Math.min(1, Math.max(0.4, 0.5 / scale)));
  const drawing = spotted(isHouse ? lighted(plainDrawing, thing.lamps ?? 'all') : plainDrawing, {
    x,
    y,
    scale,
    flip,
  });
  if (name === 'lighthouse' && !thing.less?.includes('flame')) beam(canvas, { x, y, scale, flip });
  if (thing.isSmoky) return drifting(canvas, drawing, size);
  const mask = place(canvas, drawing, { ...middle, size, edge: size * 0.8 }, { ...lit, open: 1 });
  if (thing.isIcy) frozen(canvas, mask, middle, size);
  if (thing.material && isPolished(thing.material)) polished(canvas, mask, middle, size);
  if (isHouse) {
    // Only the windows shine.
    const { colour: tones } = canvas.drawing(drawing);
    const panes = mask.map((value, i) =>
      tones[i * 3]! > 0.8 && tones[i * 3 + 1]! > 0.4 && tones[i * 3 + 1]! < 0.72 && tones[i * 3 + 2]! < 0.04
        ? value
        : 0,
    );
    canvas.paint(panes, light('#FFD25A', 1.5));
    canvas.shine(canvas.blur(panes, size * 0.05), light('#FFB040'), 2.2);
  }
  if (!thing.isLit || isHouse) return mask;
  const tone = light(thing.glow ?? (skullOf(name) ? (colour ?? '#9AD8FF') : '#FFB050'), thing.glow ? 1.6 : 1);
  const near = canvas.mask((u, v) =>
    Math.exp(-((Math.hypot(u - middle.x, v - middle.y - size * 0.08) / (size * 0.42)) ** 2)),
  );
  canvas.shine(
    near.map((value, i) => value * mask[i]!),
    tone,
    0.8,
  );
  dot(canvas, middle.x, middle.y, size * 0.6, tone, 0.14);
  return mask;
}

/** The light of a lighthouse, which is lost in the air. */
function beam(canvas: Canvas, { x, y, scale, flip }: Spot) {
  const [from, up, size] = [x / 1000, (y - 128 * scale) / 1000, scale / 3];
  const cone = canvas.mask((u, v) => {
    const out = (flip ? from - u : u - from) / size;
    if (out <= 0) return 0;
    return (
      Math.exp(-out * 0.62) *
      smoothstep(0.2, 0.1, Math.abs((v - up) / size + out * 0.05) / (out + 0.35)) *
      smoothstep(0, 0.2, out)
    );
  });
  canvas.shine(cone, light('#FFEFB0'), 1.1);
}

/** Facets that catch the light, and a ground that is seen through them. */
function frozen(canvas: Canvas, mask: Mask, { x, y }: { x: number; y: number }, size: number) {
  const facets = canvas.mask((u, v) => {
    const [across, down] = [(u - x) / size, (v - y) / size];
    const cut = Math.abs(((across * 3.1 + down * 4.7 + Math.sin(across * 9) * 0.35) % 1) + Math.sin(down * 11) * 0.12);
    return cut < 0.32 ? 0.85 : cut < 0.4 ? 0.1 : 0.34;
  });
  canvas.paint(
    facets.map((value, i) => value * mask[i]!),
    light('#F4FCFF'),
    0.4,
  );
  canvas.shine(canvas.blur(mask, size * 0.05), light('#8AD0FF'), 0.22);
}

/** Metal has bands of light where it mirrors the sky, and darker ones where it mirrors the ground. */
function polished(canvas: Canvas, mask: Mask, { x, y }: { x: number; y: number }, size: number) {
  const bands = (from: number, to: number) =>
    canvas.mask((u, v) => {
      const at = (v - y) / size + (u - x) / size / 3 + Math.sin(((u - x) / size) * 7) * 0.03;
      const part = (((at * 2.6) % 1) + 1) % 1;
      return smoothstep(from, from + 0.05, part) * smoothstep(to, to - 0.1, part);
    });
  const on = (shape: Mask) => shape.map((value, i) => value * mask[i]!);
  canvas.paint(on(bands(0.1, 0.5)), light('#2A1408'), 0.14);
  canvas.shine(on(canvas.blur(bands(0.66, 0.84), size * 0.03)), light('#FFF4D8'), 0.3);
}

/** A shape of smoke: darker where its lines are, with wisps that rise from it. */
function drifting(canvas: Canvas, drawing: string, size: number): Mask {
  const { colour, mask } = canvas.drawing(drawing);
  const smoke = (by: number, seed: number) =>
    canvas.mask((x, y) => 0.35 + smoothstep(0.3, 0.7, fbm((x * by) / size, (y * by * 0.7) / size, seed, 4)) * 0.75);
  const body = canvas.blur(mask, size * 0.018);
  const grain = smoke(7, 4);
  for (const [i, up] of [0.16, 0.1, 0.05].entries()) {
    const wisp = canvas.blur(canvas.shift(mask, -size * up * 0.9, -size * up), size * 0.05);
    const torn = smoke(5, i + 8);
    canvas.paint(
      wisp.map((value, k) => value * (torn[k]! - 0.35)),
      light('#A8AEBE'),
      0.55,
    );
  }
  canvas.paint(
    body.map((value, k) => value * (0.55 + grain[k]! * 0.5)),
    light('#8A90A4'),
    0.9,
  );
  const lines = mask.map((value, k) => (value > 0.5 && colour[k * 3]! + colour[k * 3 + 1]! < 0.06 ? 1 : 0));
  canvas.paint(canvas.blur(lines, size * 0.006), light('#2A2E40'), 0.75);
  return mask;
}

/** The shadow at the feet of what stands somewhere. */
export function shade(canvas: Canvas, x: number, y: number, wide: number) {
  canvas.paint(
    canvas.mask((u, v) => smoothstep(1, 0.2, Math.hypot((u - x) / wide, (v - y) / (wide * 0.17)))),
    [0.01, 0.008, 0.02],
    0.55,
  );
}
