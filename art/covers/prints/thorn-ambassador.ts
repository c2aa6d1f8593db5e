/*
 * Builds a 1000 by 1667 SVG cover as strings: a plant with walking roots, a thorny stem, a hammer
 * for a body and a rose on top. Small helpers draw inked shapes around their own origin, and the
 * cover function places them on the page. Movement amounts come in through `now`, are cut into
 * stages, and become shifts, turns and scales on those shapes. The plant is joined into one string
 * first, so a single outer transform can move it as a whole. Several movable parts are marked with
 * an empty drawing and carry just names and word lists that lead to movements already drawn in the
 * plant.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, busy, easeWithOvershoot, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { type BrushPath, box, brushStrokePath, circle, smooth } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { group, path, place, radialGradientFill, wrapInSvg } from '../../lib/svg';

const INK = '#1E1A16';
/**
 * Spine points are x, y and brush width, so a width of 0 or 1 at an end gives a tapered stroke.
 */
const pen = (...spine: BrushPath) => path(brushStrokePath(spine), { fill: INK });
const draw = (d: string, width = 6) =>
  path(d, { fill: 'none', stroke: INK, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });
/**
 * The colour is shifted by -7, 6 and has a faint wider edge, so it sits slightly off the ink
 * outline that callers draw over it.
 */
const wash = (d: string, colour: string, opacity = 0.8) =>
  place(path(d, { fill: colour, opacity }) + path(d, { fill: 'none', stroke: colour, strokeWidth: 5, opacity: 0.5 }), {
    x: -7,
    y: 6,
  });

/**
 * The stalk end is at 0, 0 and the tip at 0, -222, so turning or scaling a placed leaf pivots on
 * the point where it joins the plant.
 */
const LEAF = 'M0 0C-50 -30 -66 -96 -40 -150C-28 -178 -8 -204 0 -222C10 -200 30 -176 42 -148C66 -96 48 -30 0 0Z';
const leaf = (tone: string) =>
  group(
    {},
    wash(LEAF, tone),
    draw(LEAF, 6),
    pen([0, 6, 9], [2, -100, 6], [0, -210, 1]),
    draw('M0 -40L-34 -74M0 -40L36 -72M1 -84L-40 -122M1 -84L42 -120M1 -128L-28 -160M1 -128L30 -158', 3.5),
  );
const thorn = (flip = false) =>
  place(
    path('M0 -16C20 -12 40 -22 58 -40C46 -10 26 14 0 18Z', {
      fill: '#A8442E',
      stroke: INK,
      strokeWidth: 5,
      strokeLinejoin: 'round',
    }),
    { flip },
  );

/**
 * `open` scales the petals about the centre and `lost` sends them falling. The stamens and the
 * green middle ignore both, so they remain on the stalk when the petals have gone.
 */
function rose(open = 1, lost = 0): string {
  const petal = 'M0 0C-60 -30 -92 -96 -58 -138C-36 -160 -12 -150 0 -134C12 -150 40 -160 60 -136C90 -96 60 -30 0 0Z';
  const one = group(
    {},
    wash(petal, '#E2365A', 0.85),
    draw(petal, 6),
    draw('M0 -30L-22 -100M0 -30L0 -110M0 -30L24 -98', 3),
  );
  const petals = [0, 1, 2, 3, 4].map(i => {
    // Petals leave one after another: petal 0 falls while `lost` runs from 0 to 0.4, petal 4 from
    // 0.6 to 1, so the last one lands exactly at the end.
    const gone = progressOfMovementStage(lost, i * 0.15, i * 0.15 + 0.4);
    // Width stops shrinking at 0.3 while height follows `open` all the way, so a bud at 0.25 is
    // 0.3 wide and 0.25 tall. A fully open rose skips the extra transform.
    const still = place(
      open === 1 ? one : transformAroundPoint(one, [0, 0], { wide: Math.max(0.3, open), tall: open }),
      {
        turn: i * 72 + 10,
      },
    );
    // The fall wraps the petal after its own turn, so every petal drops along the rose's axes and
    // not outwards along its own. At `gone` 0 all three values are 0 and the petal stays in place.
    return transformAroundPoint(still, [0, 0], {
      x: 160 * Math.sin(gone * 7 + i) * gone,
      y: 1100 * gone ** 1.6,
      turn: 200 * gone,
    });
  });
  // 18 steps of 0.349 radians come to about 6.28, one full circle, so changing the count means
  // changing the angle too.
  const stamens = Array.from({ length: 18 }, (_, i) => {
    const [dx, dy] = [Math.cos(i * 0.349), Math.sin(i * 0.349)];
    return (
      draw(`M${dx * 16} ${dy * 16}L${dx * 40} ${dy * 40}`, 3.5) +
      path(circle(dx * 44, dy * 44, 6), { fill: '#F2B41E', stroke: INK, strokeWidth: 3 })
    );
  });
  return petals.join('') + stamens.join('') + path(circle(0, 0, 18), { fill: '#8AA83A', stroke: INK, strokeWidth: 5 });
}

function hammer(): string {
  const drum = 'M-190 -92C-206 -40 -206 40 -190 92H190C206 40 206 -40 190 -92Z';
  const band = (x: number) =>
    `M${x - 20} -104C${x - 34} -40 ${x - 34} 40 ${x - 20} 104H${x + 20}C${x + 8} 40 ${x + 8} -40 ${x + 20} -104Z`;
  // The generator is made inside the function from a fixed number and read in a fixed order. A
  // cracked hammer calls this function twice, and the grain has to match on both halves.
  const random = createDrawingRandom(9);
  // The 11 grain lines run from y -74 to 71, inside the drum's 92 either way, and stay between x
  // -120 and 120, where the metal bands begin.
  const grain = Array.from({ length: 11 }, (_, i) => {
    const y = -74 + i * 14.5;
    return pen(
      [-120 + random.between(0, 50), y, 0],
      [random.between(-30, 40), y + random.between(-6, 6), 4.5],
      [120 - random.between(0, 50), y, 0],
    );
  });
  return (
    wash(drum, '#A8622C', 0.9) +
    wash('M-190 20C-200 50 -198 70 -190 92H190C198 70 200 50 196 20Z', '#5E2E12', 0.6) +
    draw(drum, 8) +
    grain.join('') +
    [-140, 140].map(x => wash(band(x), '#E0A83A', 0.95) + draw(band(x), 7)).join('')
  );
}

/**
 * The top point lies behind the hammer, whose drum reaches down to about y 667 before its tilt
 * (540 + 92 * 1.38), so the stem's blunt end is covered.
 */
const STEM: BrushPath = [
  [512, 620, 50],
  [524, 760, 44],
  [500, 900, 38],
  [516, 1040, 42],
  [494, 1180, 46],
];
/**
 * `step` gives the swing of a main root, numbered 0 to 3 from left to right. The last two ways are
 * side shoots that start on a point of roots 0 and 3.
 */
function roots(step: (root: number) => number): string {
  const ways: BrushPath[] = [
    [
      [494, 1170, 40],
      [430, 1270, 24],
      [330, 1330, 13],
      [240, 1420, 2],
    ],
    [
      [494, 1170, 40],
      [470, 1300, 24],
      [440, 1420, 13],
      [380, 1560, 2],
    ],
    [
      [498, 1170, 40],
      [520, 1310, 26],
      [510, 1450, 14],
      [560, 1610, 2],
    ],
    [
      [500, 1170, 40],
      [580, 1270, 24],
      [680, 1320, 13],
      [770, 1440, 2],
    ],
    [
      [430, 1270, 12],
      [360, 1280, 7],
      [290, 1260, 1],
    ],
    [
      [580, 1270, 12],
      [640, 1390, 7],
      [640, 1500, 1],
    ],
  ];
  const lifted = (drawing: string, i: number) => {
    // Side shoots 4 and 5 borrow the swing of roots 0 and 3, the ones they grow from. With a swing
    // of their own they would come away from them.
    const now = step([0, 1, 2, 3, 0, 3][i]!);
    // A positive swing also shortens the root, like a lifted foot: a swing of 1 turns it 15 and
    // leaves it 0.84 tall, while -1 turns it back at full height.
    return transformAroundPoint(drawing, [496, 1170], { turn: 15 * now, tall: 1 - 0.16 * Math.max(0, now), wide: 1 });
  };
  // All ink shapes, 10 wider than the roots, go down before any brown one. Drawing root by root
  // would put ink lines across the places where they join.
  return (
    ways
      .map((way, i) => lifted(path(brushStrokePath(way.map(([x, y, w]) => [x, y, w + 10])), { fill: INK }), i))
      .join('') + ways.map((way, i) => lifted(path(brushStrokePath(way), { fill: '#B98A52' }), i)).join('')
  );
}

/**
 * Entries are x, y and size. Their order is also the order in which the flowers sprout.
 */
const EVERYWHERE = [
  [300, 560, 0.9],
  [470, 470, 0.7],
  [160, 250, 0.8],
  [850, 660, 0.9],
  [400, 900, 0.8],
  [640, 960, 0.7],
  [150, 900, 1],
  [880, 1010, 0.8],
  [380, 180, 0.7],
  [880, 150, 0.7],
  [240, 1190, 0.8],
  [700, 1230, 1],
  [480, 1290, 0.6],
] as const;

/**
 * Both clips share the same jagged middle edge, so the halves fit together without a gap. They are
 * in the hammer's own coordinates, because the clip is applied before the hammer is placed.
 */
const HALVES = ['M-400 -400H20L-30 -60L30 10L-20 90L10 400H-400Z', 'M400 -400H20L-30 -60L30 10L-20 90L10 400H400Z'];

const judge =
  path('M-420 470L-120 -10L70 110L-60 640Z', { fill: '#2A2430', stroke: INK, strokeWidth: 7 }) +
  path('M-136 6L-92 -52L96 72L62 136Z', { fill: '#FFFDF4', stroke: INK, strokeWidth: 6 }) +
  path('M-84 -40C-90 -120 -10 -170 60 -130C120 -100 120 -10 78 50Z', { fill: '#E9B48C', stroke: INK, strokeWidth: 6 }) +
  draw('M-40 -120Q10 -80 -20 -40M10 -136Q54 -90 26 -40M58 -120Q92 -80 64 -26', 6);
/**
 * The top face is at y 0, so one y value slides the block in: from 1680, just below the page, up
 * to 1180.
 */
const block =
  path(box(-190, 0, 380, 64, 20), { fill: '#A8622C', stroke: INK, strokeWidth: 7 }) +
  path('M-900 60H500V110H-900Z', { fill: '#7A4A22', stroke: INK, strokeWidth: 7 }) +
  path('M-900 110H500V700H-900Z', { fill: '#B98A52' });

export const drawThornAmbassadorCover = (_ = 0, now: MovementProgress = {}) => {
  const { bloom = 0, wilt = 0, grow = 0, walk = 0, dance = 0, bang = 0, flutter = 0, shed = 0, seconds = 0 } = now;
  // The first tenth of the movement leaves this at 0, and the hammer is drawn whole until then.
  const crack = progressOfMovementStage(now.crack ?? 0, 0.1, 1);
  const [walking, dancing] = [busy(walk), busy(dance)];
  // The rose first shrinks from 1 to 0.25, holds, then opens past its normal size to about 1.35.
  // The last factor keeps the third term at exactly 0 until 0.35, so with no bloom the sum is
  // exactly 1, the value `rose` compares against.
  const open =
    1 -
    0.75 * progressOfMovementStage(bloom, 0, 0.3) +
    1.1 * easeWithOvershoot(progressOfMovementStage(bloom, 0.35, 1)) * (bloom > 0.35 ? 1 : 0);
  const held = progressOfMovementStage(bang, 0, 0.2);
  // 1 is the raised position and 0 the strike. The sine repeats a blow about every 0.87 seconds,
  // and the last factor brings the hammer down for good as `bang` ends.
  const blow = Math.abs(Math.sin(seconds * 3.6)) ** 0.6 * (1 - progressOfMovementStage(bang, 0.92, 1));
  // Numbers the leaves in call order. The number sets the sway phase and the falling delay, so
  // reordering the `leaves` calls below changes which leaf drops first.
  let count = 0;
  const leaves = (tone: string, at: { x: number; y: number; turn: number; scale: number }) => {
    const i = count++;
    const gone = progressOfMovementStage(shed, i * 0.06, 0.5 + i * 0.06);
    return transformAroundPoint(place(leaf(tone), at), [at.x, at.y], {
      turn:
        14 * flutter * Math.sin(seconds * 6 + i) + 10 * (walking + dancing) * Math.sin(seconds * 7 + i) + 160 * gone,
      x: 120 * Math.sin(gone * 8 + i) * gone,
      y: 1500 * gone ** 1.7,
    });
  };
  // Neighbouring roots are 135 degrees apart in phase, so they don't step together. The swing is 0
  // when the plant neither walks nor dances.
  const step = (root: number) => (walking + dancing) * Math.sin(seconds * 7 + root * Math.PI * 0.75);
  // Painted from back to front: roots, stem, thorns, leaves, hammer, then the rose on its stalk.
  // Once `crack` is above 0 the hammer is drawn twice, each copy clipped to one half and thrown to
  // its own side. The rose is separate from the hammer, so it stays up when the hammer breaks, and
  // it droops around the foot of its stalk at 690, 400.
  const plant =
    roots(step) +
    path(brushStrokePath(STEM.map(([x, y, w]) => [x, y, w + 14])), { fill: INK }) +
    path(brushStrokePath(STEM), { fill: '#B98A52' }) +
    path(brushStrokePath(STEM.map(([x, y, w]) => [x + w * 0.24, y, w * 0.4])), { fill: '#7A4A22', opacity: 0.7 }) +
    place(thorn(), { x: 540, y: 800 }) +
    place(thorn(true), { x: 490, y: 900 }) +
    place(thorn(), { x: 530, y: 1060 }) +
    leaves('#5E9A3A', { x: 500, y: 860, turn: -74, scale: 1.25 }) +
    leaves('#7AB04A', { x: 534, y: 780, turn: 66, scale: 1.3 }) +
    leaves('#4E8A3E', { x: 520, y: 1030, turn: 84, scale: 1.1 }) +
    leaves('#5E9A3A', { x: 210, y: 470, turn: -52, scale: 1.05 }) +
    leaves('#7AB04A', { x: 330, y: 470, turn: -20, scale: 1.1 }) +
    leaves('#5E9A3A', { x: 752, y: 500, turn: 74, scale: 1.05 }) +
    (crack
      ? HALVES.map((clip, i) =>
          transformAroundPoint(
            place(group({ clip }, hammer()), { x: 500, y: 540, turn: -12, scale: 1.38 }),
            [i ? 650 : 350, 540],
            {
              x: (i ? 240 : -240) * crack,
              y: 1200 * crack ** 2,
              turn: (i ? 80 : -80) * crack,
            },
          ),
        ).join('')
      : place(hammer(), { x: 500, y: 540, turn: -12, scale: 1.38 })) +
    pen([690, 400, 16], [700, 350, 13], [690, 310, 12]) +
    leaves('#4E8A3E', { x: 640, y: 400, turn: -34, scale: 0.74 }) +
    transformAroundPoint(place(rose(open, wilt), { x: 690, y: 322, scale: 1.05 }), [690, 400], { turn: 24 * wilt });
  // The pivot is close to where the roots meet. While hitting, the turn is 76 at the strike and 14
  // when raised, because `blow` takes off up to 62. `held` fades this whole pose in during the
  // first fifth of `bang`.
  const acting = transformAroundPoint(plant, [500, 1160], {
    x: 120 * progressOfMovementStage(walk, 0, 1) - 260 * held,
    y:
      -170 * progressOfMovementStage(walk + dance, 0, 0.15) -
      34 * (walking + dancing) * Math.abs(Math.sin(seconds * 7)) +
      10 * held,
    turn: 4 * walking * Math.sin(seconds * 7) + 10 * dancing * Math.sin(seconds * 3.5) + held * (76 - 62 * blow),
    wide: 1 - 0.4 * held - 0.24 * progressOfMovementStage(walk + dance, 0, 0.15),
  });
  // The impact lines wait until the pose is fully reached, then show near the bottom of each
  // swing.
  const isHitting = held === 1 && blow < 0.3;
  // Later entries cover earlier ones: the block goes behind the plant and the judge in front. An
  // inactive layer is passed as false or an empty string.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: radialGradientFill(['#F8F0DA', '#F0E4C4', '#D9C698'], 500, 560, 1150) }),
    path(
      smooth([
        [160, 330],
        [420, 190],
        [760, 220],
        [890, 480],
        [800, 800],
        [520, 900],
        [230, 820],
        [110, 560],
      ]),
      { fill: '#A9C77A', opacity: 0.28, blur: 26 },
    ),
    held > 0 && place(block, { x: 650, y: 1180 + 500 * (1 - held) }),
    markMovablePart('plant briar hero branch stem tree ambassador it', acting, {
      does: {
        dance: 'danc jump hop spin twirl',
        walk: 'walk run step march go com leav mov wander',
        grow: 'grow sprout',
        bloom: 'bloom blossom open',
        wilt: 'wilt die wither',
      },
    }),
    held > 0 &&
      transformAroundPoint(place(judge, { x: 250, y: 1190 }), [250, 1190], {
        turn: 40 - 40 * blow,
        opacity: held,
        y: 400 * (1 - held),
      }),
    isHitting && draw('M420 1120L360 1060M560 1090L540 1010M820 1090L850 1010M900 1130L970 1080', 14),
    markMovablePart('hammer gavel judge court mallet', '', {
      does: {
        crack: 'break crack split shatter',
        bang: 'bang hit strik slam knock pound beat fall hammer com swing bring smash mov',
      },
    }),
    markMovablePart('rose flower blossom petal bud', '', {
      does: {
        grow: 'grow sprout everywhere appear spring burst com',
        bloom: 'open bloom blossom unfold bigger wak',
        wilt: 'wilt clos die wither drop fall los droop fad',
      },
    }),
    markMovablePart('root leg', '', { does: { walk: 'walk run step march mov start danc kick com crawl' } }),
    markMovablePart('leaf', '', {
      keeps: { flutter: 'flutter wav sway rustl mov shak trembl flap' },
      does: { shed: 'fall drop fl com' },
    }),
    grow > 0 &&
      EVERYWHERE.map(([x, y, size], i) => {
        // Flowers start 0.05 apart and take 0.3 each: the first grows from 0.05 to 0.35, the
        // thirteenth from 0.65 to 0.95. More entries in the list would run past the end of the
        // movement.
        const part = easeWithOvershoot(progressOfMovementStage(grow, 0.05 + i * 0.05, 0.35 + i * 0.05));
        return part > 0.01
          ? place(
              place(leaf('#5E9A3A'), { turn: 120, scale: 0.5 }) +
                place(leaf('#7AB04A'), { turn: -130, scale: 0.5 }) +
                rose(),
              {
                x,
                y,
                scale: size * part,
                turn: i * 40 + 30 * arc(part),
              },
            )
          : '';
      }).join(''),
  );
};
