/*
 * Draws two facing houses on a rainy night with letters hanging on a line between their lit
 * windows, as one SVG string computed from named progress numbers. The same house drawing serves
 * both sides, mirrored on the right, and takes the window's contents as a string that it clips to
 * the glass. A single curve function sets where letters hang and where the two people walk,
 * keeping them in line. During the meeting the people leave the windows and are drawn on the line
 * instead, so they never appear twice.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, drawHearts, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { box, circle } from '../../lib/path';
import { drawSvgLine, fill, group, path, place, wrapInSvg } from '../../lib/svg';

export const [NIGHT, WALL, BRICK, LIGHT, PAPER, INK, RED] = [
  '#1B2148',
  '#2B336B',
  '#39427F',
  '#FFCF5C',
  '#FFF8E8',
  '#171A33',
  '#E2443A',
];

/**
 * The contents are clipped to the window and then covered by bars and sill, so a caller can slide
 * things in from below the glass without their showing on the wall. People for it must be drawn in
 * house coordinates, centred near x 150 with the body ending around y 760.
 */
export const drawHouse = (lit: string) =>
  group(
    {},
    fill('M-40 0H300V1667H-40Z', WALL),
    ...Array.from({ length: 30 }, (_, i) => fill(box(((i * 83) % 260) - 10, 30 + i * 56, 44, 14, 3), BRICK)),
    ...[80, 890, 1250].map(y => fill(`M50 ${y}H230V${y + 230}H50Z`, INK)),
    fill('M36 430H244V760H36Z', PAPER),
    fill('M52 446H228V744H52Z', LIGHT),
    group({ clip: 'M52 446H228V744H52Z' }, lit),
    drawSvgLine('M140 446V744M52 590H228', 9, PAPER),
    fill('M20 756H260V782H20Z', PAPER),
  );

export const theoDrawing = group(
  {},
  fill('M76 760C76 690 110 672 150 672C196 672 222 696 222 760Z', '#2F8F83'),
  fill(circle(152, 624, 40, 48), '#E9B48C'),
  fill('M108 612C96 548 150 552 162 560C200 552 210 592 196 620C186 596 130 596 108 612Z', '#7A3B22'),
  drawSvgLine(circle(140, 630, 13) + circle(170, 630, 13), 5, INK),
);
export const playerSilhouetteDrawing = fill(
  'M70 760C70 690 104 676 140 676C180 676 212 692 212 760ZM96 626C96 560 186 560 186 626C186 690 96 690 96 626Z',
  INK,
);

const seen = group(
  {},
  fill('M92 660C70 560 100 540 141 540C184 540 214 566 192 664C186 700 96 700 92 660Z', '#C8502E'),
  fill('M70 760C70 690 104 676 140 676C180 676 212 692 212 760Z', '#F0A83A'),
  fill(circle(141, 626, 40, 48), '#B97A54'),
  fill('M98 616C92 560 190 556 186 618C160 600 130 596 98 616Z', '#C8502E'),
  fill(circle(126, 630, 6, 8) + circle(158, 630, 6, 8), INK),
  drawSvgLine('M124 652Q142 666 160 652', 5, INK),
);

/**
 * The arm starts 210 lower and the letter 130 lower, so they rise into view from under the window
 * edge. Skin and sleeve are passed in because an unrevealed neighbour needs a dark arm to match
 * the silhouette.
 */
function acted(
  who: string,
  skin: string,
  sleeve: string,
  { wave = 0, read = 0, blush = 0, nod = 0, seconds = 0 }: MovementProgress,
) {
  const up = progressOfMovementStage(wave, 0, 0.3);
  return (
    transformAroundPoint(
      who +
        (blush > 0 ? path(circle(122, 650, 13, 9) + circle(180, 650, 13, 9), { fill: '#FF5A6A', opacity: blush }) : ''),
      [150, 760],
      { turn: 3 * nod * Math.sin(seconds * 6), y: 8 * read },
    ) +
    (up
      ? transformAroundPoint(
          drawSvgLine('M106 744L78 660', 26, sleeve) +
            drawSvgLine('M78 660L80 572', 18, skin) +
            fill(circle(80, 554, 17, 20), skin),
          [100, 744],
          { turn: 12 * Math.sin(seconds * 9), y: 210 * (1 - up) },
        )
      : '') +
    (read
      ? transformAroundPoint(
          place(letter(true), { x: 146, y: 728, scale: 0.95 }) +
            fill(circle(112, 742, 13) + circle(180, 742, 13), skin),
          [146, 728],
          {
            y: 130 * (1 - progressOfMovementStage(read, 0, 0.4)),
          },
        )
      : '')
  );
}

/**
 * Shifts a window figure so that x 146 becomes 0 and its base at 760 lands at -120, just
 * overlapping the tops of the legs at -130. The feet then end near y 0, and step swings them in
 * opposite directions.
 */
const afoot = (who: string, step: number) =>
  place(
    drawSvgLine(`M-16 -130L${-16 + 26 * step} -6M16 -130L${16 - 26 * step} -6`, 22, INK) +
      place(who, { x: -146, y: -880 }),
    { scale: 0.94 },
  );

export const letter = (isHeart: boolean) =>
  fill('M-30 -40H30V40H-30Z', PAPER) +
  (isHeart
    ? fill('M0 26C-40 -2 -28 -34 -4 -24L0 -18L4 -24C28 -34 40 -2 0 26Z', RED)
    : drawSvgLine('M-17 -16H17M-17 0H17M-17 16H6', 6, '#6A7096'));

/**
 * A parabola that is 640 at x 290 and 710 and sags to 890 at 500. The drawn line repeats this
 * shape with its own control point: its middle is (600 + 2 * 1106 + 600) / 4 = 853, a little above
 * the letter centres. Change them together.
 */
const hang = (x: number) => 640 + 250 * (1 - ((x - 500) / 210) ** 2);

export const drawWrongWindowCover = (_ = 0, now: MovementProgress = {}) => {
  const { send = 0, shed = 0, reveal = 0, meet = 0, off = 0, beat = 0, seconds = 0 } = now;
  const { wave = 0, waveBack = 0, read = 0, readBack = 0, blush = 0, nod = 0, nodBack = 0 } = now;
  // Rises to 1 soon after sending starts and falls back near its end, so the resting layout blends
  // into the moving one.
  const sliding = Math.min(1, 9 * arc(send));
  const sheets = [302, 346, 404, 698, 654, 596, 500].map((home, i) => {
    // The span is 420 and a full send adds 840, so each letter crosses twice and ends at home. A
    // letter from 404 is at 614 when send is 0.25 and back at 404 at 0.5.
    const x = 290 + ((home - 290 + 840 * send) % 420);
    // This is the derivative of hang turned into degrees, so it must change with that curve. It
    // tilts each letter along the line.
    const slope = (Math.atan((-500 * (x - 500)) / 210 ** 2) * 180) / Math.PI;
    // While sliding, letters shrink to nothing over the last 60 units at either end, which hides
    // the jump from 710 back to 290. At x 302 the factor is 12 / 60 = 0.2; at rest it stays 1.
    const edge = 1 - sliding * (1 - Math.min(1, Math.min(x - 290, 710 - x) / 60));
    // Each letter lets go 0.07 after the one before. The last, the heart, falls from 0.42 to 0.92,
    // so the line is empty before shed ends.
    const gone = progressOfMovementStage(shed, i * 0.07, 0.5 + i * 0.07);
    return transformAroundPoint(
      place(letter(i === 6), {
        x,
        y: hang(x),
        turn: slope,
        scale: (i === 6 ? 2.2 - 0.7 * sliding : 1.45) * edge * (1 + (i === 6 ? 0.22 * beat : 0)),
      }),
      [x, hang(x)],
      { x: 140 * Math.sin(gone * 9 + i) * gone, y: 1300 * gone ** 1.5, turn: 300 * gone * (i % 2 ? 1 : -1) },
    );
  });
  const rain = Array.from({ length: 46 }, (_, i) => `M${(i * 137) % 1000} ${(i * 211) % 1667}l-12 46`).join('');
  const isOut = meet > 0.12;
  // Meeting also reveals the neighbour, and does so before 0.12, so the figure who steps outside
  // is already the one seen in the window.
  const shown = Math.max(reveal, progressOfMovementStage(meet, 0, 0.12));
  const other = shown > 0.5 ? seen : playerSilhouetteDrawing;
  const dark = (far: number) => (far ? path('M0 400H300V800H0Z', { fill: '#0E1128', opacity: 0.94 * far }) : '');
  // The right window goes dark just before the silhouette is swapped past 0.5, covering the
  // change.
  const flicker = reveal > 0.3 && reveal < 0.5 ? 0.9 : 0;
  const walk = progressOfMovementStage(meet, 0.12, 0.8);
  const step = walk > 0 && walk < 1 ? Math.sin(seconds * 9) : 0;
  const across = (side: 1 | -1, who: string) => {
    // The two walk from 290 and 710 to 442 and 558, stopping 116 apart. They lean together from
    // 0.85, when the hearts begin.
    const x = 500 - side * (210 - 152 * walk);
    return place(afoot(who, step), {
      x,
      y: hang(x) - 30 - 12 * Math.abs(step),
      turn: side * 5 * progressOfMovementStage(meet, 0.85, 1),
      flip: side < 0,
    });
  };
  return wrapInSvg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', NIGHT),
    fill(circle(500, 250, 110), '#F4E9C8'),
    fill(circle(546, 222, 96), NIGHT),
    path(rain, { fill: 'none', stroke: '#7F8CD0', strokeWidth: 4, strokeLinecap: 'round', opacity: 0.5 }),
    place(
      drawHouse(
        (isOut ? '' : acted(theoDrawing, '#E9B48C', '#2F8F83', { wave, read, blush, nod, seconds })) + dark(off),
      ),
      {
        x: -52,
        y: -250,
        scale: 1.38,
      },
    ),
    place(
      drawHouse(
        (isOut
          ? ''
          : acted(other, shown > 0.5 ? '#B97A54' : INK, shown > 0.5 ? '#F0A83A' : INK, {
              wave: waveBack,
              read: readBack,
              nod: nodBack,
              seconds,
            })) + dark(Math.max(off, flicker)),
      ),
      { x: 1052, y: -250, scale: 1.38, flip: true },
    ),
    drawSvgLine(`M290 ${hang(290) - 40}Q500 ${hang(500) + 216} 710 ${hang(710) - 40}`, 6, '#AEB6E6'),
    markMovablePart('letter paper heart page note bridge', sheets.join(''), {
      keeps: { beat: 'beat puls throb glow' },
      does: {
        shed: 'fall drop fl blow com rain off',
        send: 'slid mov go cross travel pass swap run glid deliver',
      },
    }),
    isOut && across(1, theoDrawing) + across(-1, seen),
    drawHearts(500, 560, Math.max(progressOfMovementStage(meet, 0.85, 1), 0)),
    markMovablePart('man theo boy guy glasses he left writer', '', {
      keeps: { nod: 'nod laugh talk speak say sing danc' },
      does: {
        ...TOGETHER,
        blush: 'blush smil red happ',
        wave: 'wav greet hello',
        read: 'read open get tak look',
        send: 'send throw writ pull',
      },
    }),
    markMovablePart('shadow silhouette stranger figure neighbour neighbor woman girl right person', '', {
      keeps: { nodBack: 'nod laugh talk speak say sing danc' },
      does: {
        ...TOGETHER,
        waveBack: 'wav greet hello',
        readBack: 'read get',
        reveal: 'turn light reveal show see fac look switch appear smil tak',
      },
    }),
    markMovablePart('both couple hero lover both neighbours people', '', {
      does: { ...TOGETHER, wave: 'wav greet', waveBack: 'wav' },
    }),
    markMovablePart('light lamp window', '', { does: { off: 'out off dark', reveal: 'on turn go com open' } }),
  );
};

/**
 * Shared by both people and the couple, so the same words start the meeting from any of them. It
 * may stand last because it is read only when the cover function runs, after the module has
 * loaded.
 */
const TOGETHER = { meet: 'meet kiss hug climb walk cross danc jump step embrac love marr date' };
