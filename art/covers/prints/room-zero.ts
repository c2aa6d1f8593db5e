/*
 * Draws a cover as one half of an ink shape, then repeats it flipped about x = 500 so the two
 * halves meet in the middle. The progress values in `now` set how the half wobbles, drips, sheds
 * strands, flaps or turns away; its ink parts go through a shared SVG filter that fuses them. Both
 * copies carry the same word table, so they move together, while the red drop between them has
 * movements of its own. With nothing in `now`, the defaults of 0 give the still picture.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { circle, type Point, parsePathPoints, polygon, smooth } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { path, wrapInSvg } from '../../lib/svg';
import { drawGlaringMonsterFace, wobbleInkOutline } from './blots';

const [INK, PAPER, RED] = ['#12151F', '#F4F3EF', '#C8102E'];

/**
 * Holds the left half alone: the second copy maps x to 1000 − x. The points at x = 500 (y 930 and
 * 1010) lie on the fold, so moving them left would open a gap between the two bodies.
 */
const profile = parsePathPoints(
  '120 420, 150 300, 240 226, 340 216, 412 256, 436 320, 438 374, 424 404, 452 452, 490 506 .4, 486 524, 440 532, 436 546, 466 566, 468 580, 446 592, 462 608, 456 628, 430 640, 434 676, 414 716, 340 722, 322 770, 350 830, 430 880, 500 930, 500 1010, 400 1040, 260 1030, 110 1010, 20 960, 16 860, 80 790, 170 750, 190 690, 150 600, 122 510',
);

/**
 * Builds one path string of scattered ellipses. The generator is created anew with 17 on each
 * call, so the scatter depends on nothing in `now`, and both halves ask for the same drops.
 */
function splashes(): string {
  const random = createDrawingRandom(17);
  let drops = '';
  for (let i = 0; i < 90; i++) {
    const turn = random.between(1.6, 4.9);
    // Squaring the random number crowds the drops near the inner radius: a draw of 0.5 adds 65 to
    // 290, not 130.
    const far = 290 + random.next() ** 2 * 260;
    const [x, y] = [330 + Math.cos(turn) * far * 0.8, 610 + Math.sin(turn) * far * 1.05];
    // Drops shrink with distance. At 290 they keep their full size, and at 550 the factor is 1 −
    // 260/360, about 0.28; those left with a radius of 1 or less are dropped below.
    const r = random.between(2, 20) * (1 - (far - 290) / 360);
    if (x < 496 && r > 1) drops += circle(x, y, r, r * random.between(0.8, 1.5));
  }
  return drops;
}
const arms: Point[][] = [
  parsePathPoints('210 260, 170 190, 190 120, 236 110, 250 180, 300 240'),
  parsePathPoints('300 240, 330 150, 380 96, 420 130, 390 190, 380 260'),
  parsePathPoints('130 500, 60 470, 26 410, 50 360, 96 400, 140 420'),
  parsePathPoints('60 1000, 40 1090, 80 1160, 130 1140, 150 1060, 180 1010'),
  parsePathPoints('400 1020, 420 1130, 460 1230, 500 1250, 500 960'),
];

/**
 * The order of the primitives matters, since one without `in` reads the result just before it.
 * Noise displaces the alpha, blur softens it, and slope 14 with intercept −6 hardens it again:
 * alpha below about 0.43 becomes 0 and above 0.5 becomes 1, so neighbouring blobs fuse with a
 * crisp edge. Because the source is alpha only, the fill colours of the filtered shapes do not
 * show; the floods and the wash colour them. Subtracting the eroded shape leaves a dark rim 3
 * units wide.
 */
const filters = (runs: number) =>
  '<filter id="run" x="-10%" y="-10%" width="120%" height="120%" color-interpolation-filters="sRGB">' +
  '<feTurbulence type="fractalNoise" baseFrequency="0.03" numOctaves="3" seed="8" result="n"/>' +
  `<feDisplacementMap in="SourceAlpha" in2="n" scale="${20 + runs}" xChannelSelector="R" yChannelSelector="G"/>` +
  '<feGaussianBlur stdDeviation="4"/><feComponentTransfer result="shape"><feFuncA type="linear" slope="14" intercept="-6"/></feComponentTransfer>' +
  '<feTurbulence type="fractalNoise" baseFrequency="0.008" numOctaves="5" seed="5"/>' +
  '<feColorMatrix values="0 0 0 0 0.07  0 0 0 0 0.085  0 0 0 0 0.13  2.2 0 0 0 -0.16" result="wash"/>' +
  '<feFlood flood-color="#3A4460"/><feComposite in2="shape" operator="in" result="thin"/>' +
  '<feComposite in="wash" in2="shape" operator="in" result="thick"/>' +
  '<feMorphology in="shape" operator="erode" radius="3" result="inner"/>' +
  '<feFlood flood-color="#0C0F18"/><feComposite in2="shape" operator="in"/><feComposite in2="inner" operator="out" result="edge"/>' +
  '<feMerge><feMergeNode in="thin"/><feMergeNode in="thick"/><feMergeNode in="edge"/></feMerge></filter>';

function drop({ fall = 0, grow = 0 }: MovementProgress): string {
  // The splash starts at 0.84, just before the fall ends at 0.85, so the drop starts to collapse
  // as it lands and never stands still at the bottom.
  const [gone, splash] = [progressOfMovementStage(fall, 0.15, 0.85) ** 1.6, progressOfMovementStage(fall, 0.84, 1)];
  const hangs = progressOfMovementStage(fall, 0, 0.25);
  // The main drop stretches from its top at y 262, so it seems to hang before it lets go. The
  // factor 1 − splash shrinks it to nothing while the puddle ellipses grow by the same `splash`;
  // `grow` is added outside that factor and so still enlarges it. The two small droplets finish
  // falling at 0.7, ahead of it, and fade out with the splash.
  return (
    transformAroundPoint(
      path(smooth(parsePathPoints('506 262, 522 300, 536 340, 520 366, 498 362, 486 336, 496 300')), { fill: RED }),
      [511, 262],
      {
        y: 940 * gone,
        tall: (1 + 0.35 * hangs + 0.3 * gone) * (1 - splash) + 1.4 * grow,
        wide: 1 - splash + 1.4 * grow,
      },
    ) +
    transformAroundPoint(path(`${circle(512, 402, 9, 12)}${circle(504, 434, 5, 7)}`, { fill: RED }), [511, 420], {
      y: 860 * progressOfMovementStage(fall, 0, 0.7) ** 1.5,
      opacity: 1 - splash,
    }) +
    (splash > 0
      ? path(
          [0, -74, 68, -120, 126, 40]
            .map((x, i) =>
              circle(
                511 + x * splash,
                1284 - (i % 3) * 16,
                [46, 15, 17, 8, 9, 12][i]! * splash,
                [20, 9, 10, 6, 6, 7][i]! * splash,
              ),
            )
            .join(''),
          { fill: RED },
        )
      : '')
  );
}

/**
 * The keys match the names read from `now`, so renaming one means changing both places. `kiss` and
 * `talk` are not read by the cover function itself; they can act only through the helpers that
 * receive `now` whole.
 */
const LOOKS = {
  does: {
    flit: 'fly fli flap flutter',
    flood: 'spread cover fill flood grow swallow everywhere',
    monster: 'monster beast demon devil creature dragon skull',
    moth: 'butterfly moth bat bird wing insect',
    blot: 'melt merg blot one become dissolv together join unit',
    eyes: 'look star watch',
    kiss: 'kiss lean touch closer near meet hug lov',
    away: 'away apart back turn separat split leav',
    drip: 'drip run drop fall down bleed',
  },
  keeps: {
    crawl: 'mov flow aliv swirl breath puls wobbl danc',
    talk: 'talk smil laugh speak say whisper argu scream shout sing open eat',
  },
};

export const drawRoomZeroCover = (_ = 0, now: MovementProgress = {}) => {
  const {
    flit = 0,
    flood = 0,
    eyes = 0,
    monster = 0,
    moth = 0,
    blot = 0,
    away = 0,
    drip = 0,
    crawl = 0,
    seconds = 0,
  } = now;
  // One shared value for the four big changes, complete when the largest of them reaches 0.6. It
  // thins the strands away and also hides the eyes as soon as it leaves 0.
  const changed = progressOfMovementStage(Math.max(monster, moth, blot, flood), 0, 0.6);
  // Added to the filter's base displacement of 20. Crawling alone at full strength swings the
  // scale between 4 and 36, so the ragged edge never goes fully smooth.
  const runs = crawl * 16 * Math.sin(seconds * 3) + 22 * arc(changed);
  const strands =
    changed < 1
      ? arms
          .map(arm => {
            // Averages the arm's points so each strand narrows about its own middle. The first arm
            // gives x = 1356 / 6 = 226 and y = 1100 / 6, about 183.
            const [x, y] = [0, 1].map(k => arm.reduce((sum, one) => sum + one[k]!, 0) / arm.length) as [number, number];
            return transformAroundPoint(path(smooth(arm), { fill: INK }), [x, y], { wide: 1 - changed });
          })
          .join('')
      : '';
  const streams = [92, 180, 268, 372, 452]
    .map((x, i) => {
      // Streams start 0.08 apart: the first runs over 0 to 0.6 of `drip`, the fifth over 0.32 to
      // 0.92. At full length the fifth reaches y 1400 before its rounded end.
      const long = progressOfMovementStage(drip, i * 0.08, 0.6 + i * 0.08) * [330, 480, 260, 540, 400][i]!;
      return long > 1 ? path(`M${x - 13} 960V${1000 + long}a15 18 0 0 0 30 0L${x + 13} 960Z`, { fill: INK }) : '';
    })
    .join('');
  // Strands, streams and splashes share the filtered group with the body so that they melt into
  // it. The eye and the monster face come after the group and stay sharp; they take the page
  // colour as a parameter because the two pages differ in tone.
  const half = (paper: string) =>
    `<g filter="url(#run)">${path(smooth(wobbleInkOutline(profile, now)), { fill: INK })}${strands}${streams}${path(splashes(), { fill: INK })}</g>${eyes && !changed ? path(circle(398, 446, 34, 17 * eyes), { fill: paper }) + path(circle(410, 446, 11, 13 * eyes), { fill: INK }) : ''}${monster > 0.7 ? path(drawGlaringMonsterFace(now), { fill: paper }) : ''}`;
  const gone = progressOfMovementStage(flit, 0.3, 1) ** 1.5;
  // The pivot x = 500 is the fold, which the mirroring leaves in place, so both halves beat like
  // wings on one hinge. A full beat narrows a half to 0.4 of its width, and by the end it has
  // shrunk to 0.14 and risen 440.
  const winged = (drawing: string) =>
    flit
      ? transformAroundPoint(drawing, [500, 640], {
          wide: (1 - 0.86 * gone) * (1 - 0.6 * Math.sin(seconds * 11) ** 2 * progressOfMovementStage(flit, 0, 0.15)),
          tall: 1 - 0.86 * gone,
          y: -440 * gone + 40 * arc(progressOfMovementStage(flit, 0, 0.3)),
        })
      : drawing;
  // Width goes from 1 through 0 to −1 about x = 262, inside the half, so the profile ends up
  // facing outwards. The small shift of −14 is mirrored too, which parts the halves.
  const turned = (drawing: string) =>
    away
      ? transformAroundPoint(drawing, [262, 640], {
          wide: 1 - 2 * progressOfMovementStage(away, 0, 1),
          tall: 1,
          x: -14 * away,
        })
      : drawing;
  // `turned` is applied inside `winged`, so a half first flips in its own place and then flaps
  // about the fold. The thin strip at x 499 to 501 is painted after both halves and covers their
  // seam.
  return wrapInSvg(
    1000,
    1667,
    filters(runs),
    path('M0 0H1000V1667H0Z', { fill: PAPER }),
    path(
      polygon([
        [500, 0],
        [1000, 0],
        [1000, 1667],
        [500, 1667],
      ]),
      { fill: '#E6E5E2' },
    ),
    markMovablePart(
      'face head man ink blot half halve hero people person profile figure',
      winged(turned(half(PAPER))),
      LOOKS,
    ) +
      markMovablePart(
        'face head man ink blot half halve hero people person profile figure @left',
        `<g transform="translate(1000 0) scale(-1 1)">${winged(turned(half('#E6E5E2')))}</g>`,
        LOOKS,
      ),
    path('M499 0H501V1667H499Z', { fill: '#B8B6B2', opacity: 0.8 }),
    markMovablePart('eye', '', { does: { eyes: 'open look star glow wid' }, keeps: { eyes: 'blink clos' } }),
    markMovablePart('drop blood red tear droplet', drop(now), {
      does: { fall: 'fall fell drip drop run land splash slid roll', grow: 'grow big spread' },
    }),
  );
};
