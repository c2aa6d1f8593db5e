/*
 * Draws a red telephone whose dial has eight numbered holes, and a finger that beckons from the
 * middle. The body, the receiver and the dial are layered from back to front, and holes, glow and
 * finger are all set out from one centre. The finger is clipped to the dark disc below the centre
 * and to a wide field above it, so it can rise past the rim while its lower end stays hidden.
 */
import { lettering } from '../../lib/letters';
import { named } from '../../lib/named';
import { circle, smooth } from '../../lib/path';
import { beam, group, lamp, path, place, stop, svg } from '../../lib/svg';

const [RED, DEEP, CREAM, BLACK, GREEN, SKIN] = ['#E6352E', '#A8161E', '#FBF3DC', '#14221A', '#C8F25A', '#CFE6B4'];
/**
 * The colour may also be a gradient made by beam or lamp, as on the dial and the backdrop.
 */
const fill = (d: string, colour: string) => path(d, { fill: colour });
/**
 * The fill is turned off because SVG would otherwise fill even an open curve with black.
 */
const line = (d: string, strokeWidth: number, stroke: string, opacity = 1) =>
  path(d, { fill: 'none', stroke, strokeWidth, strokeLinecap: 'round', opacity });
/**
 * The centre of the dial. Holes, discs, glow, clip and finger follow it; the body, the receiver
 * and the green drop do not, so they need moving by hand.
 */
const [X, Y] = [500, 630];

/** One of the eight holes that everybody's finger goes into. */
const hole = (i: number) => {
  // Steps of 45 degrees around the top: hole 0 lies at -157.5 and hole 7 at 157.5. The offset of
  // 3.5 keeps the ring symmetrical, with no hole straight up or straight down.
  const at = ((i - 3.5) * 45 * Math.PI) / 180;
  // Sine for x and a subtracted cosine for y make 0 point upwards and let angles grow clockwise.
  // Hole 0, which bears the digit 1, lands near 391, 892, at the lower left.
  const [x, y] = [X + Math.sin(at) * 284, Y - Math.cos(at) * 284];
  // The width is that of the unscaled digit. It is drawn at 2.2, so the shift to the left is 1.1
  // times the width, half of what is seen; change both factors together.
  const digit = lettering(`${i + 1}`, CREAM, { weight: 6.6 });
  return (
    fill(circle(x, y + 7, 84), '#B08A3E') +
    fill(circle(x, y, 78), BLACK) +
    place(digit.drawing, { x: x - digit.width * 1.1, y: y - 37, scale: 2.2 })
  );
};

/** She has done her nails. */
const finger = () => {
  // The finger points up, with its base at 180. Placed at 1.2 times its size the base comes to
  // 850, below the dark disc that ends at 776, so the clip hides the cut end.
  const shape = smooth([
    [-66, 180],
    [-60, 60],
    [-66, -20],
    [-50, -130],
    [-32, -226],
    [20, -268],
    [72, -236],
    [78, -160],
    [62, -60],
    [64, 20],
    [66, 180],
  ]);
  // The shadow must come first and the nail after the skin, since the nail reaches beyond the tip,
  // to -290 against -268.
  return (
    path(shape, { fill: '#5E5030', opacity: 0.4, transform: 'translate(22 12)' }) +
    fill(shape, beam(['#8FB878', SKIN, '#E6F6CE'], -70, 0, 90, -40)) +
    fill(
      smooth([
        [-16, -170],
        [-12, -236],
        [26, -290],
        [60, -240],
        [54, -166],
        [18, -146],
      ]),
      '#D0282C',
    ) +
    line('M4 -180Q4 -226 22 -250', 9, '#FF9A8A') +
    line('M-34 -44Q4 -62 42 -40M-38 -20Q4 -36 44 -16M-34 2Q4 -8 40 6', 6, '#6E9A5E')
  );
};

/**
 * Fifteen rings, 80 wide but 64 apart, overlap by 16. They are drawn as outlines, so the overlaps
 * show and read as the coils of a cord.
 */
const cord = Array.from({ length: 15 }, (_, i) => circle(60 + i * 64, 1450 + Math.sin(i * 0.5) * 40, 40, 58)).join('');

/** A telephone for eight flats. The ninth is in the middle of the dial, and would like you to come up. */
export const flatNine = () =>
  svg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', lamp(['#8AD07A', '#3A9A5E', '#3E7052', '#10261C'], 500, 520, 1000)),
    fill('M0 1270H1000V1667H0Z', '#10261C'),
    line(cord, 15, '#7A1018'),
    fill('M150 290C200 230 800 230 850 290L984 1200C996 1290 960 1330 900 1330H100C40 1330 4 1290 16 1200Z', RED),
    line('M168 318L52 1180', 16, '#FF8A72', 0.8),
    fill(
      'M60 84C60 36 120 20 200 34C400 62 600 62 800 34C880 20 940 36 940 84V196C940 230 918 246 884 246H764C730 246 714 236 708 212C696 176 304 176 292 212C286 236 270 246 236 246H116C82 246 60 230 60 196Z',
      DEEP,
    ),
    line('M104 84C130 64 170 66 210 74C400 100 600 100 780 76', 15, '#E8564A', 0.9),
    fill(circle(X, Y + 18, 396), DEEP),
    fill(circle(X, Y, 388), beam([CREAM, '#E6DFC4'], 200, 260, 800, 1030)),
    Array.from({ length: 8 }, (_, i) => hole(i)).join(''),
    fill(circle(X, Y, 230), lamp([stop(0.6, GREEN, 0.9), stop(1, '#7AD02A', 0)], X, Y, 230)),
    fill(circle(X, Y, 146), BLACK),
    // What comes out of there is wet.
    group(
      { clip: `${circle(X, Y, 146)}M300 0H700V${Y}H300Z` },
      named('finger hand', place(finger(), { x: X - 6, y: Y + 4, scale: 1.2 })),
    ),
    fill('M414 742C414 742 388 806 388 830A26 26 0 0 0 440 830C440 806 414 742 414 742Z', GREEN),
  );
