/*
 * Draws a frosty throne wall with stairs and, separately, the onlookers. Both rely on `courtier`,
 * which draws one figure around its own origin and then places it. The throne shows it in full
 * colour as the queen, while the onlookers turn it into a flat silhouette and add moving eyes on
 * top.
 */
import { mix, shade } from '../lib/colour';
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import { DEEP, FROST, ICE, NIGHT, SNOW } from './borrowed-winters-outside';
import { drawFrontalStairs } from './kit/furnishing';
import { drawLine, drawManyRandomly, drawRepeatedly, fill, rect, verticalGradient } from './kit/placeDrawing';

const [STONE, FLOOR] = ['#4A78B4', '#5E92C8'];
export const ICE_GLASS_COLOUR = '#BFE6F2';

/**
 * All outer measures are multiples of `size`, counted from the centre and the foot, so one number
 * scales the throne. The second fill repeats the right half of the outline in a shaded colour and
 * must follow any change to the first.
 */
const throne = (x: number, foot: number, size: number, colour: string) =>
  fill(
    `M${x - size * 0.34} ${foot}V${foot - size * 0.9}L${x - size * 0.24} ${foot - size * 1.3}L${x - size * 0.12} ${foot - size}L${x} ${foot - size * 1.55}L${x + size * 0.12} ${foot - size}L${x + size * 0.24} ${foot - size * 1.3}L${x + size * 0.34} ${foot - size * 0.9}V${foot}Z`,
    colour,
  ) +
  fill(
    `M${x} ${foot - size * 1.55}L${x + size * 0.12} ${foot - size}L${x + size * 0.24} ${foot - size * 1.3}L${x + size * 0.34} ${foot - size * 0.9}V${foot}H${x}Z`,
    shade(colour, 0.2),
  ) +
  rect(x - size * 0.2, foot - size * 0.8, size * 0.4, size * 0.42, DEEP, 10) +
  rect(x - size * 0.34, foot - size * 0.4, size * 0.68, size * 0.12, shade(colour, 0.1));

export function drawThrone({ queen = 0 }: MovementProgress = {}) {
  // Fans the spikes from -80 to 80 degrees; nine of them stand 20 degrees apart. It needs a count
  // of at least 2, as 1 would divide by zero. The calls below go from long to short so that the
  // shorter rows stay visible in front.
  const spikes = (count: number, long: number, colour: string, seed: number) =>
    drawManyRandomly(count, seed, ({ between }, i) => {
      const turn = -80 + (160 * i) / (count - 1);
      const reach = long * between(0.72, 1);
      return `<g transform="translate(500 660) rotate(${turn})">${fill(`M-52 0L0 ${-reach}L52 0Z`, colour) + fill(`M0 0V${-reach}L52 0Z`, shade(colour, 0.2))}</g>`;
    });
  return (
    rect(0, 0, 1000, 1000, verticalGradient([NIGHT, '#24427E'], 0, 800)) +
    spikes(15, 800, '#2E5296', 3) +
    spikes(12, 620, mix(STONE, ICE_GLASS_COLOUR, 0.3), 8) +
    spikes(9, 430, ICE_GLASS_COLOUR, 5) +
    markMovablePart(
      'throne seat chair queen king',
      throne(500, 700, 330, '#24427E') +
        (fill(circle(500, 476, 46, 62), '#D8304A') +
          rect(434, 560, 132, 30, '#D8304A', 12) +
          (queen > 0 ? group({ opacity: queen }, courtier(500, 500, 0.62, 1)) : '')),
      { does: { queen: 'appear sit sits com tak' } },
    ) +
    rect(0, 690, 1000, 1088, STONE) +
    drawFrontalStairs(500, 1790, 1900, 1100, 9, FLOOR, 0.24) +
    drawFrontalStairs(500, 1790, 560, 1100, 9, '#D8304A', 0.24)
  );
}

/**
 * `i` must be 0 to 5, as it indexes the robe colours directly; its remainders choose headdress and
 * brow height. Figures right of 500 are mirrored, while the queen at exactly 500 is not.
 */
const courtier = (x: number, y: number, u: number, i: number) =>
  place(
    fill(
      'M-150 420C-150 150 -90 90 0 90C90 90 150 150 150 420Z',
      ['#3A64A8', '#6A5AA8', '#2E7A9A', '#8A5A9A', '#24427E', '#4A4A9A'][i]!,
    ) +
      drawRepeatedly(9, k => fill(circle(-88 + k * 22, 84 + Math.abs(4 - k) * -5, 22, 32), k % 2 ? SNOW : FROST)) +
      fill(circle(0, -30, 70, 88), '#D2DCF2') +
      [
        [0, -214, 46, 40],
        [0, -168, 64, 42],
        [0, -116, 80, 44],
      ]
        .map(([x, top, rx, ry], k) => fill(circle(x!, top!, rx!, ry!), k % 2 ? '#C2D6F0' : '#AEC6E8'))
        .join('') +
      drawLine('M-50 -176Q0 -156 50 -176M-64 -126Q0 -102 64 -126', ICE, 6) +
      fill(
        'M-80 -20C-92 -100 -50 -124 0 -124C50 -124 92 -100 80 -20C66 -74 40 -92 0 -92C-40 -92 -66 -74 -80 -20Z',
        SNOW,
      ) +
      [
        fill('M-6 -246C-50 -290 -30 -320 -10 -330C0 -300 10 -280 6 -246Z', '#C8404E'),
        fill('M-44 -246H44L30 -226H-30ZM-4 -250V-320L36 -262H6Z', '#8A5A4A'),
        fill(`${circle(0, -262, 26, 18)}M20 -268L44 -262L20 -256Z`, '#E8A24A'),
      ][i % 3]! +
      [-1, 1]
        .map(side =>
          drawRepeatedly(3, k => fill(circle(side * 86, -50 + k * 40, 24, 18), k % 2 ? '#9AB8E0' : '#C2D6F0')),
        )
        .join('') +
      [-24, 24]
        .map(
          dx =>
            fill(circle(dx, -34, 8), NIGHT) +
            drawLine(`M${dx - 14} -58Q${dx} -${68 + (i % 2) * 8} ${dx + 14} -58`, NIGHT, 5),
        )
        .join('') +
      fill('M-18 18Q-8 8 0 14Q8 8 18 18Q0 34 -18 18Z', '#3A64C8') +
      fill(circle(30, -4, 5), NIGHT),
    { x, y, scale: u, flip: x > 500 },
  );

export function drawOnlookers({ look = 0, shut = 0, bow = 0, seconds = 0 }: MovementProgress = {}) {
  // Replacing each six-digit fill and stroke colour gives the silhouette; values such as none
  // don't match and stay. The eyes are added outside the courtier's own transform, so their
  // offsets are multiplied by `u` here.
  const onlooker = (x: number, y: number, u: number, i: number, colour: string) => {
    const side = x < 500 ? 5 : -5;
    // At rest the pupils sit 5 towards the middle of the scene. As `look` grows this offset fades
    // and a sway of up to 8 either way takes over: at 0.5 it is 2.5 plus or minus 4.
    const [across, up] = [side + look * 8 * Math.sin(seconds * 1.7 + 0.5) - look * side, look * 4];
    return place(
      courtier(x, y, u, i).replaceAll(/(fill|stroke)="#[0-9A-F]{6}"/gi, `$1="${colour}"`) +
        [-26, 26]
          .map(
            dx =>
              fill(circle(x + dx * u, y - 34 * u, 15 * u, 10 * u * (1 - 0.9 * shut) * (1 + look * 0.5)), SNOW) +
              fill(circle(x + (dx + across) * u, y - (33 + up) * u, 6 * u, 6 * u * (1 - shut)), NIGHT),
          )
          .join(''),
      { y: bow * 90 * u },
    );
  };
  // Listed from back to front, since later figures cover earlier ones. The pairs mirror each other
  // around x 500, and the last number picks the row's colour. With eight entries and six variants,
  // the front pair reuses variants 0 and 1.
  const all = [
    [352, 850, 0.42, 0],
    [648, 850, 0.42, 0],
    [268, 990, 0.66, 1],
    [732, 990, 0.66, 1],
    [130, 1230, 1.06, 2],
    [870, 1230, 1.06, 2],
    [-6, 1640, 1.7, 3],
    [1006, 1640, 1.7, 3],
  ] as const;
  return markMovablePart(
    'eye courtier crowd people person figure face guest everybody everyone statue hero',
    all
      .map(([x, y, u, row], i) => onlooker(x, y, u, i % 6, ['#3E6CB0', '#2E5296', '#1E3672', '#0E1A3E'][row]!))
      .join(''),
    {
      does: { look: 'follow look watch star turn mov open', bow: 'bow kneel duck' },
      keeps: { shut: 'blink wink clos' },
    },
  );
}
