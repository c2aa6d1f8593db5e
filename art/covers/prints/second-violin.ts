/*
 * Paints a 1000 by 1667 violin scene in which two mirrored black figures stand among wood grain,
 * strings and a bridge. The figure is assembled from fixed shapes when the module loads. Each call
 * then turns the progress numbers in `now` into string, figure and bow positions and stacks the
 * layers from back to front. Progress fields that are absent count as zero, and no position or
 * timer is stored here between calls.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, busy, drawHearts, notes, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { type BrushPath, box, brushStrokePath, circle } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { gradientFillBetween, group, path, place, radialGradientFill, stop, wrapInSvg } from '../../lib/svg';

const [BLACK, WOOD, GLOW, WINE] = ['#1A0A08', '#C2571A', '#F2A03A', '#5A0E18'];
const hole = (spine: BrushPath) => path(brushStrokePath(spine), { fill: BLACK });

const HEAD = path(circle(-112, -322, 43), { fill: BLACK });
const BODY = hole([
  [-128, -268, 18],
  [-146, -214, 54],
  [-176, -120, 60],
  [-216, 0, 42],
  [-226, 110, 50],
  [-200, 230, 34],
  [-176, 330, 22],
  [-196, 402, 13],
  [-236, 408, 6],
]);
const LEG = hole([
  [-232, 100, 40],
  [-244, 220, 30],
  [-276, 320, 18],
  [-318, 352, 12],
  [-342, 322, 5],
]);
const ARM = hole([
  [-142, -212, 26],
  [-118, -110, 24],
  [-62, -84, 17],
  [-8, -118, 15],
]);
/**
 * Two small triangles whose points face each other across the narrow middle of BODY.
 */
const NICKS = path('M-250 -20L-196 -6L-250 10ZM-160 -34L-206 -18L-160 -4Z', { fill: BLACK });

/**
 * Head, leg and arm turn about points close to where they join BODY, so a turned limb stays
 * attached. LEG starts at -232, 100 and turns about -230, 100, for example, so moving a shape
 * means moving its pivot too.
 */
const moving = (arm = 0, leg = 0, nod = 0) =>
  group(
    {},
    transformAroundPoint(HEAD, [-136, -250], { turn: nod }),
    BODY,
    transformAroundPoint(LEG, [-230, 100], { turn: leg }),
    transformAroundPoint(ARM, [-140, -206], { turn: arm }),
    NICKS,
  );
/**
 * The resting pose is built once and reused, both for figures that are not moving and for the
 * faint copy behind the left one.
 */
const figure = moving();

/**
 * Drawn around its own origin so that one place call can slide and tilt bow, hand and sleeve
 * together. The four fingers get shorter but stay centred on y 0: the last starts at -41 and is 82
 * tall.
 */
const bowing = group(
  {},
  path('M-760 6H170V18H-760Z', { fill: '#FFF6E2' }),
  path('M-770 14C-560 -40 -100 -34 190 -18V-2C-100 -18 -560 -22 -752 20Z', { fill: '#3A140A' }),
  path(box(96, -22, 76, 44, 8), { fill: BLACK }),
  path('M190 -56C270 -90 380 -80 470 -40L900 120V330L420 150C330 140 220 96 176 40Z', { fill: '#F0BE94' }),
  path('M360 -90L940 90V390L330 170Z', { fill: '#7A1426' }),
  path('M352 -94L392 -82L366 186L322 170Z', { fill: '#FFF6E2' }),
  [0, 1, 2, 3]
    .map(i => path(box(96 + i * 40, -50 + i * 3, 37, 100 - i * 6, 18), { fill: i % 2 ? '#F0BE94' : '#E8B084' }))
    .join(''),
);

function grain(): string {
  // The generator is created inside the call from a fixed number, so no half-used sequence carries
  // over from one frame to the next.
  const random = createDrawingRandom(6);
  let lines = '';
  for (let x = 20; x < 990; x += random.between(9, 22)) {
    // Nine points 215 apart run from y -20 to y 1700, past both ends of the canvas, so the ends of
    // a streak stay out of sight.
    const spine: BrushPath = Array.from({ length: 9 }, (_, i) => [
      x + random.between(-3, 3),
      i * 215 - 20,
      random.between(0.6, 4.4),
    ]);
    lines += path(brushStrokePath(spine), { fill: random.next() > 0.5 ? '#8A3208' : '#E88A34', opacity: 0.42 });
  }
  return lines;
}

/**
 * Adding inset to each x slides the curve sideways without changing its shape. The path is left
 * open so it can be stroked as a line or closed into a filled area.
 */
const edge = (inset: number) =>
  `M${-60 + inset} -20C${20 + inset} 60 ${60 + inset} 130 ${64 + inset} 196C${70 + inset} 236 ${100 + inset} 250 ${112 + inset} 236` +
  `C${60 + inset} 420 ${62 + inset} 720 ${104 + inset} 884C${84 + inset} 876 ${54 + inset} 900 ${40 + inset} 950C${-20 + inset} 1100 ${-60 + inset} 1250 ${-70 + inset} 1700`;

const PEOPLE = 'figure hero man person people couple lover dancer silhouette shadow hole hand head';
/**
 * The inner keys repeat the field names that the drawing function reads from `now`, so a rename
 * has to happen in both places.
 */
const ABLE = {
  keeps: { sway: 'sway rock', wave: 'wav' },
  does: {
    dance: 'danc waltz twirl whirl spin',
    kiss: 'kiss hug embrac cuddl touch love meet closer',
    nod: 'bow nod curts',
    play: 'play',
  },
};

export const drawSecondViolinCover = (_ = 0, now: MovementProgress = {}) => {
  const { play = 0, hum = 0, snap = 0, dance = 0, kiss = 0, wave = 0, nod = 0, sway = 0, seconds = 0 } = now;
  const playing = progressOfMovementStage(play, 0, 0.16);
  // Humming shakes the strings without bringing in the bow, because the bow depends on `playing`
  // alone.
  const trembling = Math.max(playing, progressOfMovementStage(hum, 0, 0.2));
  const dancing = busy(dance);
  // Both sides share one outline, the right one flipped and moved to x 1000. The 22 wide line at
  // inset 6 and the 7 wide line at 34 leave a strip of wood between them.
  const side = (flip: boolean) =>
    place(
      path(`${edge(0)}H-300V-20Z`, { fill: WINE }) +
        path(edge(6), { fill: 'none', stroke: '#3A0E08', strokeWidth: 22 }) +
        path(edge(34), { fill: 'none', stroke: '#2A0C06', strokeWidth: 7 }),
      { x: flip ? 1000 : 0, flip },
    );
  const strings = [-66, -22, 22, 66].map((x, i) => {
    // The strings spread towards the bottom: the first, at offset -66, runs from x 447.2 down to
    // 424.1.
    const [top, low] = [500 + x * 0.8, 500 + x * 1.15];
    // The windows start 0.2 apart and last 0.3, so the strings give way from left to right with
    // some overlap.
    const torn = progressOfMovementStage(snap, i * 0.2, i * 0.2 + 0.3);
    // A torn string returns early, so breaking takes precedence over trembling.
    if (torn) {
      // The upper end shrinks from y 760 to 340 as torn reaches 1, and neighbouring strings curl
      // to opposite sides.
      const [y, curl] = [760 - 420 * torn, 90 * torn * (i % 2 ? 1 : -1)];
      const ends =
        `M${top} 0C${top} ${y * 0.6} ${top + curl} ${y * 0.8} ${top + curl * 1.4} ${y}S${top - curl} ${y + 80} ${top + curl * 0.3} ${y - 30}` +
        `M${low} 1700V1260C${low} 1160 ${low - curl * 2} ${1000 + 160 * torn} ${low - curl * 3} ${900 + 330 * torn}`;
      return path(ends, { fill: 'none', stroke: '#F2DFC0', strokeWidth: 8 - i * 1.3, strokeLinecap: 'round' });
    }
    if (trembling) {
      const swing = 26 * trembling * Math.sin(seconds * 47 + i * 1.9);
      // Both ends stay fixed and only the control point moves, so the middle of the string travels
      // about half of `far`.
      const bow = (far: number, opacity: number) =>
        path(`M${top} 0Q${(top + low) / 2 + far} 700 ${low} 1700`, {
          fill: 'none',
          stroke: '#FFF4DC',
          strokeWidth: 8 - i * 1.3,
          opacity,
        });
      // One solid curve with two fainter ones, mirrored and wider, suggests a blur within a single
      // frame.
      return bow(swing, 1) + bow(-swing, 0.45) + bow(swing * 1.8, 0.25);
    }
    return (
      path(`M${top + 9} 0L${low + 11} 1700`, { fill: 'none', stroke: '#5A1E08', strokeWidth: 9, opacity: 0.5 }) +
      path(`M${top} 0L${low} 1700`, {
        fill: 'none',
        stroke: gradientFillBetween(['#FFFFFF', '#F2DFC0', '#A88A6A'], 0, 100, 0, 1500),
        strokeWidth: 8 - i * 1.3,
      })
    );
  });
  const dancer = (isRight: boolean) => {
    // Inside this function `side` is a sign and hides the outer function of the same name.
    const side = isRight ? -1 : 1;
    const round = Math.sin(dance * Math.PI * 5) * dancing;
    // With dancing at 0 the cosine is 1, which leaves the figure facing its usual way.
    const whirl = Math.cos(dance * Math.PI * 4 * dancing);
    const beat = Math.abs(Math.sin(seconds * 5)) * dancing;
    const drawing =
      dancing || wave || nod
        ? moving(
            -34 * dancing * beat - wave * (66 + 24 * Math.sin(seconds * 11)),
            22 * dancing * Math.sin(seconds * 5 + (isRight ? 2 : 0)),
            24 * nod,
          )
        : figure;
    // The pivot lies near the foot of BODY, so the figure leans from the ground instead of
    // spinning about its middle.
    const leaning = transformAroundPoint(drawing, [-200, 400], {
      x: 26 * arc(kiss * 0.5) * kiss - 70 * nod,
      y: -46 * beat,
      turn: 4.4 * progressOfMovementStage(kiss, 0, 0.55) + 13 * nod + 7 * round - 3 * sway,
    });
    // The width never drops below 0.45 in size, so a turning figure does not thin to a line: -0.2
    // becomes -0.45. An exact 0 counts as positive, since its sign would otherwise give zero
    // width.
    const own = Math.sign(whirl || 1) * Math.max(0.45, Math.abs(whirl));
    // As whirl goes from 1 to -1 the shift grows from 0 to 380, carrying the foot from -190 to
    // 190. With the other figure mirrored, the two swap places.
    const turned = dancing
      ? transformAroundPoint(leaning, [-190, 400], { x: 190 * (1 - whirl), wide: own, tall: 1 + 0.12 * side * round })
      : leaning;
    return place(turned, { x: 500, y: 590, flip: isRight });
  };
  const bridge =
    'M300 1420L330 1330C360 1270 420 1250 500 1248C580 1250 640 1270 670 1330L700 1420H600L584 1370C560 1340 440 1340 416 1370L400 1420Z';
  // Argument order is paint order: strings cross the figures and the bridge, and the bow comes
  // last. The faint figure copy is dropped during a dance or kiss because it would stay still
  // behind a moving figure. The bow starts 900 to the right and loses that offset as `playing`
  // rises to 1.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: radialGradientFill([GLOW, '#DC7A26', WOOD, '#7A2A0C'], 500, 500, 980) }),
    grain(),
    path('M0 0H1000V1667H0Z', {
      fill: radialGradientFill([stop(0, '#FFE2A0', 0.6), stop(1, '#FFE2A0', 0)], 500, 430, 420),
    }),
    side(false),
    side(true),
    markMovablePart(
      `${PEOPLE} @left`,
      (dancing || kiss ? '' : place(group({ opacity: 0.35 }, figure), { x: 510, y: 600 })) + dancer(false),
      ABLE,
    ),
    markMovablePart(PEOPLE, dancer(true), ABLE),
    drawHearts(500, 330, progressOfMovementStage(kiss, 0.55, 1)),
    path(bridge, { fill: '#4A1A08', blur: 10, opacity: 0.6 }),
    path(bridge, { fill: '#E8C088', stroke: '#5A2A10', strokeWidth: 6 }),
    markMovablePart('string', strings.join(''), {
      does: {
        snap: 'snap break tear burst rip cut',
        play: 'play',
        hum: 'vibrat trembl shak quiver mov hum sound sing',
      },
    }),
    markMovablePart('violin fiddle instrument music bow someone somebody violinist musician woman girl player', '', {
      does: { snap: 'snap break', play: 'play sound start sing mov com' },
    }),
    notes(500, 760, seconds, '#FFF1CC', playing),
    playing > 0 &&
      place(bowing, {
        x: 560 + 230 * Math.sin(seconds * 3.4) + 900 * (1 - playing),
        y: 1130 + 26 * Math.cos(seconds * 3.4),
        turn: -7 + 5 * Math.sin(seconds * 1.7),
      }),
  );
};
