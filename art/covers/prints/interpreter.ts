/*
 * Draws two overlapping speech bubbles with a mouth in the area they share. For each side, bubble
 * returns its drawing and its bare circle outline; the cover uses the two outlines to paint the
 * overlap in the paper colour, then lays the mouth over it. A field of dots and fine specks goes
 * on top of everything.
 */
import { drawLettering } from '../../lib/letters';
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  drawFlungPieces,
  progressOfMovementStage,
  transformAroundPoint,
  warpPaths,
} from '../../lib/movementEffects';
import { circle } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { group, path, place, wrapInSvg } from '../../lib/svg';

const [PAPER, BLACK, RED] = ['#EDE6D8', '#141414', '#E2301C'];

/**
 * Odd rows shift by 20, half the column spacing. The radius grows from 2 to about 17 at the
 * bottom, still under 20, so dots in one row do not touch.
 */
const dots = () => {
  let all = '';
  for (let row = 0; row < 22; row++)
    for (let column = 0; column < 27; column++)
      all += circle(column * 40 - 20 + (row % 2) * 20, 1110 + row * 27, 2 + row * 0.72);
  return path(all, { fill: BLACK });
};
const specks = () => {
  const random = createDrawingRandom(2);
  let all = '';
  for (let i = 0; i < 240; i++)
    all += circle(random.between(0, 1000), random.between(0, 1100), random.between(0.8, 2.6));
  return path(all, { fill: PAPER, opacity: 0.55 });
};

function mouth({
  talk = 0,
  open = 0,
  shut = 0,
  smile = 0,
  kiss = 0,
  lick = 0,
  eat = 0,
  seconds = 0,
}: MovementProgress) {
  const spoken = talk * (0.55 + 0.45 * Math.sin(seconds * 13));
  // Opening movements compete through the maximum, while shut and kiss are subtracted afterwards.
  // The result may be negative: shut alone gives -0.42, which presses the lips together.
  const gape = Math.max(open, spoken * 0.7, arc(eat) * 1.5, smile * 0.25, lick * 0.35) - shut * 0.42 - kiss * 0.3;
  // Moves one point of the lips. The corners, 162 from the centre, have inner 0, so gape does not
  // part them, and the distance to y 516 fades the effect in so that points on the seam stay
  // together. With open at 1, the lowest point (500, 634) drops by 140 to 774, while the corner
  // (338, 520) keeps its height and moves in to about x 361. A full smile raises the corners by 60
  // and lowers the middle by 14, before its small gape is added.
  const to = (x: number, y: number): [number, number] => {
    const aside = (x - 500) / 162;
    const inner = 1 - Math.min(1, aside ** 2);
    const from = y < 516 ? -44 : 140;
    return [
      500 + (x - 500) * (1 - gape * 0.14 + smile * 0.2 - kiss * 0.42),
      y +
        gape * inner * from * Math.min(1, Math.abs(y - 516) / 14) -
        smile * (aside ** 2 * 74 - 14) +
        kiss * (520 - y) * 0.1,
    ];
  };
  const tongue = lick
    ? path(
        `M440 560C440 ${600 + lick * 150} 470 ${640 + lick * 150} 500 ${640 + lick * 150}C530 ${640 + lick * 150} 560 ${600 + lick * 150} 560 560Z`,
        { fill: '#F2786A', stroke: BLACK, strokeWidth: 6 },
      ) + path(`M500 590V${600 + lick * 120}`, { stroke: BLACK, strokeWidth: 5, strokeLinecap: 'round' })
    : '';
  // The tongue is left out of the warp because its path already lengthens with lick; it is added
  // afterwards so that it hangs over the lower lip.
  const lips = warpPaths(
    path(
      'M338 520C390 458 440 430 474 436C488 438 494 446 500 446C506 446 512 438 526 436C560 430 610 458 662 520C610 600 560 634 500 634C440 634 390 600 338 520Z',
      { fill: RED },
    ) +
      path(
        'M352 520C420 496 460 500 500 506C540 500 580 496 648 520C590 552 550 560 500 560C450 560 410 552 352 520Z',
        {
          fill: BLACK,
        },
      ) +
      path(
        'M412 508C450 500 480 504 500 508C520 504 550 500 588 508C570 524 540 528 500 528C460 528 430 524 412 508Z',
        {
          fill: PAPER,
          opacity: Math.max(0, 1 - shut * 2),
        },
      ) +
      path('M430 596C470 612 530 612 570 596', {
        fill: 'none',
        stroke: PAPER,
        strokeWidth: 9,
        strokeLinecap: 'round',
        opacity: 0.85,
      }),
    to,
  );
  return lips + tongue;
}

/**
 * The words fade in one after another, the third between 0.6 and 0.85 of told. The side of x 500
 * picks the list.
 */
const speech = (x: number, told: number, colour: string) =>
  told <= 0
    ? ''
    : (x < 500 ? ['HOLA', 'SALUT', 'CIAO'] : ['HELLO', 'HEY', 'BYE'])
        .map((word, i) => {
          const { drawing, width } = drawLettering(word, colour, { weight: 7 });
          const seen = { opacity: progressOfMovementStage(told, i * 0.3, i * 0.3 + 0.25) };
          return place(group(seen, drawing), { x: x - width * 0.7, y: 390 + i * 96, scale: 1.4 });
        })
        .join('');

function bubble(
  side: -1 | 1,
  { apart = 0, near = 0, eat = 0, say = 0, argue = 0, seconds = 0, ...now }: MovementProgress,
) {
  const [pop = 0, off = 0] = side < 0 ? [now.popLeft, now.offLeft] : [now.popRight, now.offRight];
  // The half-turn between the sides makes the bubbles bump in alternation: while one sine is
  // positive, the other is negative and cut to 0.
  const beat = argue * Math.max(0, Math.sin(seconds * 7 + (side < 0 ? 0 : Math.PI)));
  const [eaten, usual] = [progressOfMovementStage(eat, 0.2, 0.75), 500 + side * 155];
  // The resting centres are x 345 and 655. A near of 1 brings both to 500, and eaten pulls them
  // there too while the size falls to 0.
  const x = (usual + side * (apart * 250 - near * 155 + off * 700 - 26 * beat)) * (1 - eaten) + 500 * eaten;
  const [y, size] = [520 - off * 900, (1 + 0.1 * beat + 0.12 * progressOfMovementStage(pop, 0, 0.3)) * (1 - eaten)];
  const [colour, tail] = side < 0 ? [BLACK, 'M84 700L40 960L330 830Z'] : [RED, 'M916 700L960 960L670 830Z'];
  // Up to 0.3 of the pop the bubble only swells, then the outline becomes empty and flung pieces
  // use the remaining 0.7. The empty outline also tells the cover to leave out the overlap.
  const outline = pop < 0.3 ? circle(x, y, 326 * size) : '';
  // The circle is calculated at its final place because it also serves as a clip shape. Tail and
  // words are drawn at the resting place, so they need this matching shift and scale.
  const to = { x: x - usual, y: y - 520, wide: size, turn: side * (off * 24 + 6 * beat) };
  const drawing = outline
    ? path(outline, { fill: colour }) +
      transformAroundPoint(path(tail, { fill: colour }) + speech(usual + side * 130, say, PAPER), [usual, 520], to)
    : drawFlungPieces([x, y], (pop - 0.3) / 0.7, { count: 22, far: 460, up: 330, colours: [colour], size: 30 });
  return { outline, drawing };
}

export const drawInterpreterCover = (_time = 0, now: MovementProgress = {}) => {
  const [left, right] = [bubble(-1, now), bubble(1, now)];
  const { gone = 0 } = now;
  const does = {
    apart: 'apart separat split divid drift part',
    near: 'together join merg meet overlap touch hug closer unit',
    say: 'fill writ typ appear word translat',
  };
  // The right circle is painted again in the paper colour, clipped by the left one, so only the
  // shared area changes. At rest that area runs from x 329 to 671, just wider than the mouth.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: PAPER }),
    markMovablePart('bubble balloon speech black circle left', left.drawing, {
      does: { popLeft: 'pop burst explod break crack', offLeft: 'fly flies float leav rise away', ...does },
      keeps: { argue: 'argu fight bump talk speak shout shak say push wobbl mov' },
    }),
    markMovablePart('bubble balloon speech red circle right', right.drawing, {
      does: { popRight: 'pop burst explod break crack', offRight: 'fly flies float leav rise away', ...does },
      keeps: { argue: 'argu fight bump talk speak shout shak say push wobbl mov' },
    }),
    left.outline && right.outline && group({ clip: left.outline }, path(right.outline, { fill: PAPER })),
    markMovablePart(
      'mouth lip tongue teeth red face hero',
      gone < 1 ? transformAroundPoint(mouth(now), [500, 530], { wide: 1 - gone, opacity: 1 - gone }) : '',
      {
        does: {
          gone: 'gone vanish disappear fad leav shrink',
          eat: 'eat swallow devour gobbl',
          shut: 'clos shut silent quiet stop',
          smile: 'smil grin laugh happ',
          kiss: 'kiss pout blow smooch',
          lick: 'lick stick tongue',
          open: 'open scream shout yawn gasp wid',
        },
        keeps: { talk: 'talk speak say whisper sing chat mov tell chew mumbl mouth read translat interpret' },
      },
    ),
    dots(),
    specks(),
  );
};
