/*
 * Keeps SVG drawings of objects in units of their own and puts one on a canvas, with or without
 * somebody holding it. hold scales, tilts and moves the chosen drawing, works out where its grip
 * points land in the picture, and has forearms run an arm from each fist to a sleeve. The layers
 * go on from back to front: arms, a wide glow, the thing, a small glow, then the fists. The mask
 * that comes back joins arms, thing and fists, but not the glow.
 */
import type { Turn } from '../bodies/turns';
import type { FaceName } from '../heads/faces';
import type { Face } from '../heads/people';
import { type Lit, place } from '../heads/portrait';
import { type Canvas, light, type Mask } from '../lib/light';
import { dot } from '../places/scenery';

/**
 * The outline is measured in the drawing's units, so it grows with the thing: at a scale of 0.5
 * the 7 becomes 3.5 in the picture.
 */
const ink = 'stroke="#0A0613" stroke-width="7" stroke-linejoin="round" stroke-linecap="round"';
const solid = (d: string, fill: string) => `<path d="${d}" fill="${fill}" ${ink}/>`;
/**
 * Has to answer one self-closing tag: the chart swaps the first '/>' in this text for a dash
 * pattern, and a tag put before the path would take the dashes instead.
 */
const line = (d: string, colour = '#0A0613', width = 5) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** What people on covers carry before them: each around 0, 0 and about 300 high. */
export const drawings = {
  lantern:
    line('M0 -300V-168', '#0A0613', 20) +
    line('M0 -300V-168', '#A8784A', 10) +
    line('M-52 -120C-60 -190 60 -190 52 -120', '#0A0613', 20) +
    line('M-52 -120C-60 -190 60 -190 52 -120', '#A8784A', 10) +
    solid('M-78 -96L-40 -140H40L78 -96Z', '#8A5A34') +
    solid('M-62 -94H62L72 96H-72Z', '#FFE7A8') +
    solid('M0 -52C34 -8 40 26 26 54C14 74 -14 74 -26 54C-40 22 -18 -6 0 -52Z', '#FFFFFF') +
    line('M-24 -92L-28 94M24 -92L28 94', '#6A4226', 9) +
    solid('M-84 94H84L70 132H-70Z', '#8A5A34'),
  violin:
    solid('M-15 -260H15V-60H-15Z', '#2A1A18') +
    solid('M-20 -296C-26 -320 26 -320 20 -296L15 -250H-15Z', '#6A2E18') +
    line('M-40 -282H40M-38 -264H38', '#0A0613', 9) +
    solid(
      'M0 -92C58 -96 92 -62 86 -22C82 4 58 8 58 30C58 54 104 60 106 112C108 172 60 200 0 200C-60 200 -108 172 -106 112C-104 60 -58 54 -58 30C-58 8 -82 4 -86 -22C-92 -62 -58 -96 0 -92Z',
      '#C8642A',
    ) +
    line('M-44 12C-28 30 -52 62 -36 84M44 12C28 30 52 62 36 84', '#2A1208', 8) +
    solid('M-34 52H34L28 68H-28Z', '#F0D8A8') +
    solid('M-14 104H14L22 186H-22Z', '#2A1A18') +
    line('M-8 -250L-10 110M0 -250V110M8 -250L10 110', '#FFF2DC', 2.5),
  bow:
    line('M-6 -330L-6 330', '#5A2A18', 11) +
    line('M12 -316L12 316', '#FFF6E4', 5) +
    solid('M-14 250H20V300H-14Z', '#2A1A18'),
  turnip:
    solid('M-8 -60C-60 -110 -110 -120 -120 -190C-60 -190 -20 -150 -4 -80Z', '#5ABF5A') +
    solid('M8 -60C40 -130 100 -150 134 -210C140 -140 80 -90 12 -56Z', '#4AA852') +
    solid('M-2 -60C-34 -130 -20 -200 4 -244C34 -190 34 -120 6 -60Z', '#7AD86A') +
    solid(
      'M0 -70C84 -76 132 -34 128 26C124 84 62 110 26 128C12 140 8 176 0 214C-10 176 -14 140 -28 128C-64 110 -124 84 -128 26C-132 -34 -84 -76 0 -70Z',
      '#FFF6F2',
    ) +
    `<path d="M0 -66C82 -72 126 -34 124 16C70 40 -70 40 -124 16C-126 -34 -82 -72 0 -66Z" fill="#C85AA8"/>` +
    line('M-84 58C-70 74 -52 84 -36 90M60 82C74 76 84 68 92 58', '#B88AA8', 6),
  chart:
    solid(
      'M-300 -130C-180 -170 -60 -90 60 -130C160 -160 230 -140 300 -110L280 140C200 110 120 130 40 150C-80 180 -180 110 -290 150Z',
      '#F2DCA8',
    ) +
    solid('M-330 -140C-300 -170 -270 -150 -280 -110L-262 150C-270 180 -310 180 -318 150Z', '#D8B87A') +
    solid('M280 -130C300 -150 336 -130 330 -96L316 140C300 170 262 160 268 130Z', '#D8B87A') +
    `<path d="M60 -60C100 -90 170 -76 190 -30C204 10 160 60 110 54C60 50 30 -20 60 -60Z" fill="#C8A060" stroke="#5A3A20" stroke-width="6"/>` +
    line('M-220 70C-160 20 -120 60 -70 20C-30 -10 0 0 34 0', '#C83A2E', 8).replace(
      '/>',
      ' stroke-dasharray="18 18"/>',
    ) +
    line('M108 -24L140 10M140 -24L108 10', '#C83A2E', 11) +
    line('M-210 -70C-190 -90 -170 -50 -150 -70M-130 -40C-110 -60 -90 -20 -70 -40', '#5A7A8A', 6),
  box:
    solid('M-150 -60L0 -110L150 -60L0 -4Z', '#5A6A8A') +
    solid('M-150 -60L0 -4V150L-150 84Z', '#3A4460') +
    solid('M150 -60L0 -4V150L150 84Z', '#2A3048') +
    line('M-150 -30L0 28L150 -30', '#8AFBFF', 12) +
    line('M-104 22L-48 44M-104 50L-48 72', '#8AFBFF', 8) +
    `<circle cx="72" cy="62" r="20" fill="#D8FFFF"/>`,
  letter:
    solid('M-190 -120L170 -150L196 130L-168 158Z', '#FFFBEE') +
    solid('M-60 -160L40 -168L44 -128L-56 -120Z', '#F2DCA0') +
    line('M-140 -66L130 -88M-136 -18L90 -36M-132 30L134 8', '#3A3A5A', 13) +
    `<path d="M20 120C-24 92 -34 60 -8 52C6 48 16 58 19 68C22 56 34 46 48 50C72 58 58 94 20 120Z" fill="#E0455A"/>`,
  radio:
    line('M70 -96L170 -236', '#0A0613', 9) +
    solid(
      'M-170 -96C-170 -116 -156 -124 -140 -124H140C156 -124 170 -116 170 -96V100C170 116 158 126 140 126H-140C-158 126 -170 116 -170 100Z',
      '#3A9A8A',
    ) +
    solid('M-146 -96H30V98H-146Z', '#F2DCA8') +
    line('M-126 -70H10M-126 -42H10M-126 -14H10M-126 14H10M-126 42H10M-126 70H10', '#8A6A3A', 8) +
    `<circle cx="98" cy="-48" r="40" fill="#FFF6DC" ${ink}/><circle cx="98" cy="54" r="28" fill="#C8503A" ${ink}/>` +
    line('M98 -48L118 -74', '#C8503A', 8),
  logbook:
    solid('M-180 -104L0 -76L180 -104V110L0 142L-180 110Z', '#5A2E22') +
    solid('M-164 -120C-110 -130 -40 -120 0 -92V122C-40 98 -110 90 -164 98Z', '#F6EBD0') +
    solid('M164 -120C110 -130 40 -120 0 -92V122C40 98 110 90 164 98Z', '#EBDCB8') +
    line(
      'M-138 -84C-100 -90 -60 -82 -28 -66M-138 -50C-100 -56 -60 -48 -28 -32M-138 -16C-100 -22 -60 -14 -28 2M-138 18C-100 12 -60 20 -28 36',
      '#4A5A7A',
      7,
    ) +
    line('M28 -66C60 -82 100 -90 138 -84M28 -32C60 -48 84 -54 104 -54', '#4A5A7A', 7),
  sprout:
    solid('M-84 20H84L62 150H-62Z', '#D88A5A') +
    solid('M-98 -8H98V34H-98Z', '#E8A070') +
    line('M0 -8C-4 -70 6 -110 0 -150', '#3A8A4A', 13) +
    solid('M0 -110C-20 -180 -90 -190 -130 -170C-120 -120 -60 -90 0 -110Z', '#6AD87A') +
    solid('M2 -140C20 -220 90 -236 134 -210C124 -150 62 -118 2 -140Z', '#8AF29A'),
  diamond:
    solid('M-90 -60L-50 -110H50L90 -60L0 90Z', '#FFE8F4') +
    solid('M-90 -60H90L0 90Z', '#F2C8E0') +
    solid('M-36 -60L0 90L36 -60L20 -110H-20Z', '#FFFFFF'),
  loaf:
    solid('M-170 60C-190 -40 -120 -100 0 -100C120 -100 190 -40 170 60C120 90 -120 90 -170 60Z', '#D88A3A') +
    line('M-90 -50C-70 -20 -70 10 -86 40M-10 -66C8 -30 8 10 -8 50M70 -54C90 -20 90 10 72 44', '#7A3A14', 12),
  microphone:
    line('M0 300C0 180 -8 60 0 0', '#1A1A20', 20) +
    solid('M-46 -150C-46 -206 46 -206 46 -150V-40C46 8 -46 8 -46 -40Z', '#B8BCC8') +
    line('M-42 -140H42M-44 -112H44M-44 -84H44M-44 -56H44M-14 -186V-10M14 -186V-10', '#3A3E4C', 5) +
    solid('M-50 -34H50V-14H-50Z', '#E0303A'),
};

export interface Thing {
  thing: keyof typeof drawings;
  x: number;
  /**
   * Multiplied by the same 1000 as x, so it too counts in widths of the picture, not in heights.
   */
  y: number;
  /** Its height in widths of the picture. */
  size: number;
  /**
   * Degrees around the drawing's 0, 0, clockwise when positive, as y runs downwards.
   */
  tilt?: number;
  /** The colour it shines in. */
  glow?: string;
  /** In whose hands the thing is. */
  held?: FaceName;
}

/** Where hands take a thing that is not carried by its middle. */
const grips: Partial<Record<keyof typeof drawings, [number, number][]>> = {
  lantern: [[0, -292]],
  chart: [[-284, 40]],
  letter: [
    [-176, 70],
    [184, 40],
  ],
  radio: [
    [-168, 50],
    [168, 50],
  ],
  sprout: [
    [-74, 90],
    [74, 90],
  ],
};

/**
 * Drawn around the grip in the units of the thing, 88 wide, so that it goes through the same scale
 * and tilt and stays on the handle. The three short lines part four fingers.
 */
const fist = (skin: string, [x, y]: [number, number]) =>
  solid(
    `M${x - 44} ${y - 22}C${x - 44} ${y - 44} ${x + 44} ${y - 44} ${x + 44} ${y - 22}L${x + 38} ${y + 44}C${x + 20} ${y + 60} ${x - 20} ${y + 60} ${x - 38} ${y + 44}Z`,
    skin,
  ) + line(`M${x - 20} ${y - 36}V${y + 6}M${x} ${y - 38}V${y + 8}M${x + 20} ${y - 36}V${y + 6}`, '#0A0613', 5);

/** Who carries a thing, and where they are in the picture. */
export interface Carrier {
  face: Face;
  x: number;
  y: number;
  size: number;
  flip?: boolean;
  turn?: Turn;
}

/** Forearms from the sleeves that hang at somebody's sides to where their hands are; the ends melt into the sleeves. */
function forearms({ face, x, y, size, flip, turn }: Carrier, fists: [number, number][]) {
  const scale = (size * 1000) / 560;
  // Sleeves sit at 70 and 880 across a portrait whose middle is 500; a side view has only the one
  // at 400. With x 0.5 and scale 1 they land at 70 and 880, flipped at 930 and 120.
  const sides = (turn === 'side' ? [400] : [70, 880]).map(
    across => x * 1000 + (flip ? -1 : 1) * (across - 500) * scale,
  );
  return fists
    .map(([fx, fy], i) => {
      // Only the distance across counts, so two fists may get the same sleeve. toSorted works on a
      // copy, which keeps the order of sides for the next fist.
      const ex = sides.toSorted((a, b) => Math.abs(a - fx) - Math.abs(b - fx))[0]!;
      // A raised arm comes from the shoulder.
      const isRaised = fy < y * 1000 + 500 * scale;
      // At y 0.2 and scale 0.5 the border for a raised arm is 200 + 250 = 450: a fist at 400 gets
      // its arm from 560, one at 500 from 720.
      const ey = y * 1000 + (isRaised ? 720 : 1040) * scale;
      // The gradient runs from fist to sleeve and is clear at 95 percent of the way, so the arm
      // shows no cut end. Its id carries index and width because all strokes stand in one drawing,
      // where equal ids would make them share a gradient.
      const fading = (colour: string, wide: number) =>
        `<linearGradient id="arm${i}${wide}" gradientUnits="userSpaceOnUse" x1="${fx}" y1="${fy}" x2="${ex}" y2="${ey}"><stop offset="${isRaised ? 0.75 : 0.55}" stop-color="${colour}"/><stop offset="0.95" stop-color="${colour}" stop-opacity="0"/></linearGradient>` +
        `<path d="M${fx} ${fy}Q${(fx + ex) / 2 + (ex - fx) * 0.2} ${(fy + ey) / 2} ${ex} ${ey}" fill="none" stroke="url(#arm${i}${wide})" stroke-width="${wide * scale}" stroke-linecap="round"/>`;
      // The dark stroke goes first; the narrower one over it leaves (172 - 150) / 2 = 11 units,
      // times scale, as an outline on either side.
      return fading('#0A0613', 172) + fading(face.colour, 150);
    })
    .join('');
}

export function hold(canvas: Canvas, { thing, x, y, size, tilt = 0, glow }: Thing, lit: Lit, carrier?: Carrier): Mask {
  const scale = (size * 1000) / 300;
  // SVG applies these from right to left: scale, then tilt, then the move.
  const around = (drawing: string) =>
    `<g transform="translate(${x * 1000} ${y * 1000}) rotate(${tilt}) scale(${scale})">${drawing}</g>`;
  // A thing without an entry in grips is held by one fist a little below its middle.
  const at = grips[thing] ?? [[0, 60]];
  const [cos, sin] = [Math.cos((tilt * Math.PI) / 180) * scale, Math.sin((tilt * Math.PI) / 180) * scale];
  // Repeats by hand the transform of around, as the arms are drawn outside it; change both
  // together. The lantern's grip 0, -292 at x 0.5, y 0.6, size 0.15 and no tilt lands at 500, 600
  // - 146 = 454.
  const fists = at.map(([a, b]): [number, number] => [x * 1000 + a * cos - b * sin, y * 1000 + a * sin + b * cos]);
  const arms = carrier && place(canvas, forearms(carrier, fists), carrier, { ...lit, rim: 0 });
  if (glow) dot(canvas, x, y, size * 0.75, light(glow), 0.55);
  // A glowing thing replaces open and key in a copy, so the fists below still get the caller's lit
  // unchanged.
  const mask = place(canvas, around(drawings[thing]), { x, y, size }, glow ? { ...lit, open: 1, key: '#FFFFFF' } : lit);
  if (glow) dot(canvas, x, y, size * 0.28, light(glow), 0.7);
  if (!arms) return mask;
  // Takes the grips as they stand, not fists: around moves them, and fists have been moved
  // already.
  const closed = place(canvas, around(at.map(grip => fist(carrier.face.skin, grip)).join('')), { x, y, size }, lit);
  // The strongest of the three wins, so overlaps do not add up. The masks must be equally long, as
  // a missing entry would turn the value into NaN.
  return mask.map((value, i) => Math.max(value, arms[i]!, closed[i]!));
}
