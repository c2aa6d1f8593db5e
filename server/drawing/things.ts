import type { Canvas, Mask } from '../../assets/src/world/light';
import { light } from '../../assets/src/world/light';
import { type Lit, place } from '../../assets/src/world/portrait';
import { dot } from '../../assets/src/world/scenery';
import { hold, type Thing } from '../../assets/src/world/things';

const ink = 'stroke="#0A0613" stroke-width="7" stroke-linejoin="round" stroke-linecap="round"';
const solid = (d: string, fill: string) => `<path d="${d}" fill="${fill}" ${ink}/>`;
const plain = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
const line = (d: string, colour = '#0A0613', width = 7) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
const ball = (x: number, y: number, r: number, fill: string, edge = true) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${edge ? ink : ''}/>`;

/** Things to look at: each around 0, 0 and about 300 high, in the colour that is asked for. */
const drawings = {
  sword: (c = '#DCE4F0') =>
    solid('M-17 -196L0 -240L17 -196L13 80H-13Z', c) +
    plain('M0 -226L11 -192L9 74H0Z', '#FFFFFF66') +
    solid('M-78 74C-50 92 50 92 78 74L84 104C50 116 -50 116 -84 104Z', '#D9A24A') +
    solid('M-13 108H13V176H-13Z', '#5A2E2A') +
    ball(0, 192, 21, '#D9A24A'),
  potion: (c = '#5AE0A0') =>
    solid(
      'M-30 -150H30V-56C82 -34 112 14 112 62C112 124 62 160 0 160C-62 160 -112 124 -112 62C-112 14 -82 -34 -30 -56Z',
      '#DCEEF8',
    ) +
    plain('M-98 44C-60 20 -30 66 8 44C46 24 70 50 98 42C108 108 60 148 0 148C-60 148 -108 108 -98 44Z', c) +
    ball(-32, 92, 11, '#FFFFFFAA', false) +
    ball(26, 74, 8, '#FFFFFFAA', false) +
    ball(6, 118, 6, '#FFFFFFAA', false) +
    solid('M-38 -150H38V-124H-38Z', '#DCEEF8') +
    solid('M-26 -196H26V-150H-26Z', '#A8703E') +
    line('M-78 28C-70 0 -52 -18 -36 -26', '#FFFFFF', 11),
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
    line('M-36 -118C-58 -152 -14 -170 -36 -206M24 -118C2 -152 46 -170 24 -206', '#FFFFFFAA', 13) +
    solid('M96 -40C170 -56 176 56 84 54L88 28C130 30 128 -20 94 -12Z', c) +
    solid('M-108 -80H108C108 40 78 104 0 104C-78 104 -108 40 -108 -80Z', c) +
    `<ellipse cx="0" cy="-80" rx="108" ry="24" fill="#8A5230" ${ink}/>` +
    solid('M-158 112C-90 138 90 138 158 112C130 156 -130 156 -158 112Z', c),
  bowl: (c = '#C83A34') =>
    line('M-50 -116C-72 -150 -28 -168 -50 -204M30 -116C8 -150 52 -168 30 -204', '#FFFFFFAA', 13) +
    line('M40 -60L150 -210M74 -56L186 -198', '#8A5A34', 13) +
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
    solid('M0 -196C40 -142 44 -112 22 -86C8 -74 -10 -74 -22 -86C-44 -112 -28 -146 0 -196Z', '#FFC04A') +
    plain('M2 -148C22 -116 18 -96 2 -88C-16 -94 -18 -118 2 -148Z', '#FFF6D8') +
    solid('M-112 126H112C104 162 -104 162 -112 126Z', '#B8863E'),
  apple: (c = '#D8342E') =>
    solid('M0 -84C-60 -124 -138 -78 -132 12C-126 100 -66 162 0 140C66 162 126 100 132 12C138 -78 60 -124 0 -84Z', c) +
    line('M-92 0C-92 -36 -76 -54 -58 -58', '#FFFFFFBB', 15) +
    line('M0 -84C-4 -126 10 -152 24 -166', '#4A2A18', 15) +
    solid('M14 -124C34 -172 92 -176 118 -152C94 -112 52 -104 14 -124Z', '#5AB04A'),
  cat: (c = '#E08A3E') =>
    line('M84 128C170 130 176 40 134 18', '#0A0613', 44) +
    line('M84 128C170 130 176 40 134 18', c, 30) +
    solid('M-66 -6C-100 60 -110 150 -84 168H92C112 120 86 20 58 -8Z', c) +
    solid(
      'M-100 -176L-40 -136C-14 -144 14 -144 40 -136L100 -176C112 -110 108 -66 88 -34C50 8 -50 8 -88 -34C-108 -66 -112 -110 -100 -176Z',
      c,
    ) +
    plain('M-30 18C-50 80 -46 140 -30 160H30C46 140 50 80 30 18C10 30 -10 30 -30 18Z', '#FFF2E0') +
    plain('M-84 -146L-54 -124L-78 -104ZM84 -146L54 -124L78 -104Z', '#F0A0A0') +
    `<ellipse cx="-40" cy="-74" rx="17" ry="21" fill="#F2F27A" ${ink}/><ellipse cx="40" cy="-74" rx="17" ry="21" fill="#F2F27A" ${ink}/>` +
    plain('M-44 -92H-36V-56H-44ZM36 -92H44V-56H36Z', '#0A0613') +
    solid('M-10 -44H10L0 -32Z', '#D86A7A') +
    line(
      'M0 -32C-4 -16 -20 -14 -28 -22M0 -32C4 -16 20 -14 28 -22M-62 -40L-116 -50M-62 -28L-114 -20M62 -40L116 -50M62 -28L114 -20',
      '#0A0613',
      5,
    ) +
    line('M-22 110V164M22 110V164', '#0A0613', 6),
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
    line('M0 -70V-136', '#FFFFFF', 15) +
    solid('M0 -190C22 -160 18 -140 0 -134C-18 -140 -22 -160 0 -190Z', '#FFC04A') +
    ball(-72, -50, 14, '#D8344E') +
    ball(70, -50, 14, '#D8344E'),
  owl: (c = '#8A6244') =>
    solid(
      'M-96 -160L-54 -128C-20 -142 20 -142 54 -128L96 -160C116 -90 124 20 96 96C70 160 -70 160 -96 96C-124 20 -116 -90 -96 -160Z',
      c,
    ) +
    solid('M-60 -4C-76 70 -44 130 0 134C44 130 76 70 60 -4Z', '#F2DDB8') +
    ball(-44, -62, 42, '#FFF2CC') +
    ball(44, -62, 42, '#FFF2CC') +
    ball(-38, -60, 19, '#1A1420', false) +
    ball(38, -60, 19, '#1A1420', false) +
    solid('M-15 -32H15L0 4Z', '#F2A03A') +
    line('M-30 40C-20 52 -10 52 0 40C10 52 20 52 30 40M-30 76C-20 88 -10 88 0 76C10 88 20 88 30 76', '#A87A4A', 7) +
    line('M-34 146V170M34 146V170', '#F2A03A', 13),
};

const glowing: Partial<Record<ThingName, string>> = {
  lantern: '#FFA040',
  candle: '#FFB860',
  box: '#5AF0FF',
  gem: '#9AE0FF',
  potion: '#8AFFC8',
};

export type ThingName = keyof typeof drawings | Exclude<Thing['thing'], 'bow'>;

/** Something in the picture, lit as everything there is; `colour` is its own. */
export function lay(
  canvas: Canvas,
  name: ThingName,
  spot: { x: number; y: number; size: number },
  lit: Lit,
  colour?: string,
): Mask {
  const glow = glowing[name];
  if (!(name in drawings)) return hold(canvas, { thing: name as Thing['thing'], ...spot, glow }, lit);
  const { x, y, size } = spot;
  if (glow) dot(canvas, x, y, size * 0.8, light(colour ?? glow), 0.5);
  const drawing = drawings[name as keyof typeof drawings](colour);
  const scale = (size * 1000) / 300;
  return place(canvas, `<g transform="translate(${x * 1000} ${y * 1000}) scale(${scale})">${drawing}</g>`, spot, {
    ...lit,
    open: 1,
  });
}
