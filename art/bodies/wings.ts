/*
 * Draws a pair of wings in one of four styles as SVG. drawWings picks the style and its colour,
 * builds a single wing whose x grows away from the body, and places it twice, once mirrored.
 * Within a wing, later shapes cover earlier ones, so the order of the pieces decides what overlaps
 * what.
 */
import type { WingKind } from '../heads/face';
import { mix } from '../lib/colour';
import { outlinedShape } from '../lib/outline';
import { tubePath } from './limbs';

function feathered(colour: string) {
  type Place = readonly [x: number, y: number];
  const [elbow, wrist]: [Place, Place] = [
    [250, -250],
    [500, -390],
  ];
  // Walks the bent arm from (40, 140) through the elbow at 0.5 to the wrist at 1; a part of 0.25
  // gives (145, -55), half-way to the elbow.
  const on = (part: number): Place =>
    part < 0.5
      ? [40 + (elbow[0] - 40) * part * 2, 140 + (elbow[1] - 140) * part * 2]
      : [elbow[0] + (wrist[0] - elbow[0]) * (part * 2 - 1), elbow[1] + (wrist[1] - elbow[1]) * (part * 2 - 1)];
  const row = (
    count: number,
    long: readonly [number, number],
    turn: readonly [number, number],
    wide: number,
    tone: string,
  ) =>
    Array.from({ length: count }, (_, i) => {
      // Dividing by count - 1 puts the first and last feathers at the ends of the arm, so count
      // must be at least 2.
      const part = i / (count - 1);
      const [px, py] = on(part);
      // The angle is in degrees with y pointing down, so 90 hangs straight down and 0 points
      // outwards. In the longest row the middle feather, at part 0.5, starts at the elbow, turns
      // 53 degrees and is 265 long.
      const way = ((turn[0] + (turn[1] - turn[0]) * part) * Math.PI) / 180;
      const far = long[0] + (long[1] - long[0]) * part;
      const [dx, dy] = [Math.cos(way) * far, Math.sin(way) * far];
      return outlinedShape(
        tubePath([px, py, wide * 0.7], [px + dx * 0.6, py + dy * 0.6, wide], [px + dx, py + dy, wide * 0.5]),
        tone,
      );
    }).join('');
  // Long feathers go first and shorter rows over them; the arm comes last and hides the quills.
  return (
    row(11, [150, 380], [96, 10], 44, mix(colour, '#5A4A7A', 0.14)) +
    row(10, [100, 230], [92, 4], 40, mix(colour, '#5A4A7A', 0.06)) +
    row(9, [56, 110], [88, -10], 36, colour) +
    outlinedShape(
      tubePath([40, 140, 30], [...elbow, 44], [...wrist, 30], [wrist[0] + 50, wrist[1] - 10, 12]),
      mix(colour, '#FFFFFF', 0.12),
    )
  );
}

function leather(colour: string) {
  const bone = mix(colour, '#FFFFFF', 0.12);
  // These are also the corners of the membrane path below, so the two must change together or the
  // finger bones miss its points.
  const tips = [
    [690, -60],
    [560, 170],
    [390, 300],
  ] as const;
  return (
    outlinedShape(
      'M30 120C120 10 200 -190 296 -372C440 -352 610 -232 690 -60Q570 -30 560 170Q440 110 390 300Q230 210 60 330Z',
      colour,
    ) +
    tips
      .map(([x, y]) =>
        outlinedShape(tubePath([300, -350, 17], [(300 + x) / 2 + 26, (y - 350) / 2 - 16, 11], [x, y, 4]), bone),
      )
      .join('') +
    outlinedShape(tubePath([36, 150, 26], [170, -90, 22], [300, -356, 20], [322, -420, 4]), bone)
  );
}

function gauze(colour: string) {
  const vein = mix(colour, '#5A4A8A', 0.3);
  // The fill is translucent while the rim stays opaque, so the lower lobe shows through where the
  // upper one crosses it.
  const lobe = (d: string, veins: string) =>
    `<path d="${d}" fill="${colour}" fill-opacity="0.72"/><path d="${d}" fill="none" stroke="${vein}" stroke-width="11"/>` +
    `<path d="${veins}" fill="none" stroke="${vein}" stroke-opacity="0.7" stroke-width="7" stroke-linecap="round"/>`;
  return (
    lobe(
      'M40 170C180 130 440 190 420 340C390 480 140 340 40 190Z',
      'M60 184C180 200 300 250 380 340M60 186C160 240 240 300 280 384',
    ) +
    lobe(
      'M36 140C90 -130 420 -450 570 -330C660 -220 360 110 40 160Z',
      'M50 140C180 -60 350 -230 530 -290M60 146C230 30 400 -100 540 -190M120 90C150 -40 270 -230 400 -330',
    )
  );
}

function butterfly(colour: string) {
  // The edge colour fills a full-size shape first; a smaller coloured shape on top leaves it
  // visible as a border, which carries the pale spots.
  const [edge, pale] = [mix(colour, '#1A1024', 0.78), mix(colour, '#FFF2C8', 0.55)];
  const spots = (list: readonly (readonly [number, number, number])[]) =>
    list.map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#FFF8E8"/>`).join('');
  return (
    outlinedShape('M30 190C160 150 400 210 440 330C460 450 370 520 290 480C200 430 90 320 30 210Z', edge) +
    `<path d="M60 216C170 190 340 240 372 336C386 410 340 446 290 422C210 384 120 300 60 216Z" fill="${mix(colour, '#FFFFFF', 0.12)}"/>` +
    `<path d="M90 226C170 226 270 280 300 350" fill="none" stroke="${edge}" stroke-width="9"/>` +
    spots([
      [408, 350, 13],
      [392, 420, 14],
      [336, 470, 12],
    ]) +
    outlinedShape('M26 170C60 -60 330 -420 560 -380C680 -340 640 -120 560 20C480 150 240 230 30 196Z', edge) +
    `<path d="M60 160C110 -40 330 -330 500 -316C580 -280 560 -120 490 -10C410 100 220 176 60 168Z" fill="${colour}"/>` +
    `<path d="M84 140C170 0 300 -150 420 -220C400 -120 300 60 110 150Z" fill="${pale}" fill-opacity="0.6"/>` +
    `<path d="M70 156C200 30 330 -150 470 -270M74 160C230 90 390 -20 500 -110M70 164C200 140 330 110 420 60" fill="none" stroke="${edge}" stroke-width="10" stroke-linecap="round"/>` +
    spots([
      [566, -330, 17],
      [600, -240, 15],
      [592, -140, 16],
      [556, -40, 14],
      [490, 56, 12],
    ])
  );
}

export function drawWings(face: { wingColour?: string; wingKind?: WingKind }, x: number, y: number) {
  const { wingColour, wingKind } = face;
  const wing =
    wingKind === 'leather'
      ? leather(wingColour ?? '#3A1A24')
      : wingKind === 'butterfly'
        ? butterfly(wingColour ?? '#F2842E')
        : wingKind === 'gauze'
          ? gauze(wingColour ?? '#CFEFFF')
          : feathered(wingColour ?? '#FBFAFE');
  // The mirroring happens before the move, so both wings meet at the same (x, y) and need just one
  // drawing. A missing wingKind ends in feathers, and each style has its own fallback colour.
  return [-1, 1].map(side => `<g transform="translate(${x} ${y}) scale(${side} 1)">${wing}</g>`).join('');
}
