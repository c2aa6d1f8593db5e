/*
 * Draws a rainy cover in which a small station scene hangs inside one large raindrop above
 * puddles. The movement values in `now` go to small drawing functions, whose results are scaled
 * into the drop, clipped to its outline and then moved along with it. Landing squashes the drop
 * and throws up a splash, while popping replaces it and its contents with flying pieces. The
 * result depends on the arguments alone, with seeded randomness, so the same values can be drawn
 * again for any frame. Paint order matters throughout, from the sky at the back to the shading on
 * top.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  drawFlungPieces,
  easeWithOvershoot,
  progressOfMovementStage,
  transformAroundPoint,
} from '../../lib/movementEffects';
import { box, brushStrokePath, circle } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { gradientFillBetween, group, path, place, radialGradientFill, stop, wrapInSvg } from '../../lib/svg';

const [DEEP, INDIGO, PALE, LAMP] = ['#0E1F3D', '#1E3F6E', '#BFD8E0', '#FFD98A'];
/**
 * The same outline serves as fill, glow, clip and rim, so a change here keeps them all aligned.
 */
const DROP =
  'M500 150C520 260 600 370 680 470C770 580 800 660 790 740C776 880 650 970 500 970C350 970 224 880 210 740C200 660 230 580 320 470C400 370 480 260 500 150Z';

const flat = (d: string, fill: string) => path(d, { fill });

/**
 * The station pieces use their own coordinates, with the platform top at y 0 and heights negative.
 * This maps their origin to (500, 836), so the clock centre at (-2, -146) lands near (498, 700).
 */
const at = (drawing: string) => place(drawing, { x: 500, y: 836, scale: 0.93 });

const platform =
  flat('M-300 0H300V26H-300ZM-300 44H300V56H-300Z', '#5A3A2E') + flat('M-320 26H320V46H-320Z', '#F2B84A');

/**
 * The ribs start on a roof slope computed from the distance to the centre: x = -20 gives -258 at
 * the ridge, x = -200 gives about -221 near the eaves.
 */
const shelter =
  flat('M-190 -210H-172V0H-190ZM172 -210H190V0H172ZM-10 -210H6V-176H-10Z', '#3A2A2E') +
  flat('M-286 -196C-200 -206 -120 -262 0 -270C120 -262 200 -206 286 -196L276 -176H-276Z', '#23345A') +
  [-200, -140, -80, -20, 40, 100, 160]
    .map(x =>
      path(`M${x + 20} -${196 + 62 * (1 - Math.abs(x + 20) / 300)}L${x * 1.15 + 22} -178`, {
        stroke: '#5A78A8',
        strokeWidth: 5,
      }),
    )
    .join('');

/**
 * Over a full `run` one hand makes four whole turns while the other moves 120 degrees, keeping the
 * 12 to 1 ratio of a real clock.
 */
const clock = ({ run = 0 }: MovementProgress) => {
  const hand = (d: string, turn: number) =>
    transformAroundPoint(path(d, { stroke: '#3A2A2E', strokeWidth: 5, strokeLinecap: 'round' }), [-2, -146], { turn });
  return (
    path(circle(-2, -146, 32), { fill: '#FFFDF2', stroke: '#3A2A2E', strokeWidth: 7 }) +
    hand('M-2 -146V-168', 1440 * run) +
    hand('M-2 -146L14 -138', 120 * run)
  );
};

const bench =
  flat('M-150 -44H-60V-32H-150ZM-140 -32h9V0h-9ZM-78 -32h9V0h-9Z', '#7A4A2E') +
  flat('M-136 -44V-74H-98V-44Z', '#D8402E') +
  path('M-117 -74V-44M-136 -60H-98', { stroke: '#FFE9B0', strokeWidth: 5 }) +
  flat('M-86 -44C-86 -62 -62 -62 -62 -44L-54 -42H-92Z', '#23345A');

const COAT = '#1B2A4A';
const sleeve = (d: string, stroke: string) =>
  path(d, { fill: 'none', stroke, strokeWidth: 11, strokeLinecap: 'round', strokeLinejoin: 'round' });

/**
 * The transforms are nested, so the hat lifts relative to the head, the head nods on the body, and
 * the whole figure leans about its feet. The arm is left out at tiny `hail` values, where its
 * points would collapse at the shoulder and the round line caps would still paint a dot.
 */
const keeper = ({ hail = 0, salute = 0, nod = 0, hug = 0, seconds = 0 }: MovementProgress) =>
  transformAroundPoint(
    flat('M64 0V-70C60 -104 74 -116 92 -116C110 -116 124 -104 120 -70V0H96L92 -50L88 0Z', COAT) +
      transformAroundPoint(
        flat(circle(92, -134, 17), '#F2D2B0') +
          transformAroundPoint(flat('M74 -136C74 -158 110 -158 110 -136L118 -132H74Z', COAT), [92, -136], {
            y: -34 * salute,
            turn: 14 * salute,
          }),
        [92, -118],
        { turn: 12 * nod, y: 3 * nod },
      ) +
      (hail > 0.02
        ? sleeve(
            `M70 -96L${70 - 24 * hail} ${-96 - 14 * hail}L${70 - (26 + 9 * Math.sin(seconds * 10)) * hail} ${-96 - 58 * hail}`,
            COAT,
          )
        : ''),
    [92, 0],
    { x: 16 * hug, turn: 7 * hug },
  );

/**
 * `hug` moves this figure left by 18 while the keeper moves right by 16, so the distance between
 * their feet shrinks from 73 to 39. The two offsets belong together.
 */
const child = ({ hop = 0, hello = 0, hug = 0, seconds = 0 }: MovementProgress) =>
  transformAroundPoint(
    flat('M146 0V-46C146 -70 184 -70 184 -46V0Z', '#F2C21A') +
      flat(circle(165, -74, 13), '#F2D2B0') +
      flat('M148 -72C146 -96 184 -96 182 -72L188 -66H142Z', '#F2C21A') +
      (hello > 0.02
        ? sleeve(
            `M180 -48L${180 + 16 * hello} ${-48 - 12 * hello}L${180 + (18 + 8 * Math.sin(seconds * 11)) * hello} ${-48 - 44 * hello}`,
            '#F2C21A',
          )
        : ''),
    [165, 0],
    { y: -46 * hop, x: -18 * hug, turn: -8 * hug },
  );

const umbrella = ({ give = 0 }: MovementProgress) => {
  // The handover has three stages: hold out, pass over, open. At their ends x is 116, then 166,
  // and still 166 while opening, which is right above the child at 165.
  const [out, over, open] = [
    progressOfMovementStage(give, 0, 0.25),
    progressOfMovementStage(give, 0.25, 0.6),
    progressOfMovementStage(give, 0.6, 0.85),
  ];
  // The last factor pins the half width to exactly 8 while furled, whatever the easing returns at
  // 0.
  const wide = 8 + 64 * easeWithOvershoot(open) * (open ? 1 : 0);
  const top = -62 - 6 * open;
  const [x, y] = [70 + 46 * out + 50 * over, -50 - 46 * out + 30 * over - 30 * arc(over)];
  return give < 0.02
    ? ''
    : place(
        path(`M0 34V${top}M0 34Q0 46 9 42`, {
          fill: 'none',
          stroke: '#3A2A2E',
          strokeWidth: 5,
          strokeLinecap: 'round',
        }) +
          flat(
            `M${-wide} ${top + 34 + 4 * (1 - open)}C${-wide} ${top - 18} ${wide} ${top - 18} ${wide} ${top + 34 + 4 * (1 - open)}Q${wide * 0.66} ${top + 22} ${wide * 0.33} ${top + 34}Q0 ${top + 22} ${-wide * 0.33} ${top + 34}Q${-wide * 0.66} ${top + 22} ${-wide} ${top + 34 + 4 * (1 - open)}Z`,
            '#D8402E',
          ),
        { x, y, turn: 34 * (1 - over) * out },
      );
};

const train = ({ arrive = 0, depart = 0 }: MovementProgress) => {
  // Without `arrive` there is no train, so `depart` shows nothing on its own.
  if (!arrive) return '';
  // Starts at -900, where the right end of the train sits at about 500 - 570 * 0.93 = -30 on the
  // page, well outside the drop. Squaring `depart` makes it pull away slowly: halfway through it
  // has moved just 225.
  const x = -900 * (1 - progressOfMovementStage(arrive, 0, 1)) + 900 * depart ** 2;
  return place(
    flat(box(-330, -150, 660, 150, 22), '#8A2E3A') +
      flat('M-330 -60H330V-46H-330Z', '#FFE9B0') +
      flat([-290, -190, -90, 10, 110, 210].map(left => box(left, -126, 76, 54, 7)).join(''), '#FFF3C4'),
    { x },
  );
};

const rain = (
  from: number,
  to: number,
  count: number,
  seed: number,
  fallen: number,
  look: { fill: string; opacity: number },
) => {
  // Reseeding on every call gives each line the same place and shape in every frame. The draws
  // must keep their order and number per line, or the whole pattern changes.
  const random = createDrawingRandom(seed);
  let lines = '';
  for (let i = 0; i < count; i++) {
    const [x, start, long] = [random.between(-20, 1020), random.between(from, to), random.between(120, 420)];
    // A falling line wraps after the range plus 420, the greatest line length, and re-enters 420
    // above `from` so that it doesn't pop into view. With range 0 to 1400, start 1000 and fallen
    // 900, 1900 wraps to 80 and becomes -340.
    const y = fallen
      ? ((start - from + fallen) % (to - from + 420)) + from - (start - from + fallen >= to - from + 420 ? 420 : 0)
      : start;
    lines += brushStrokePath([
      [x, y, 0],
      [x - long * 0.03, y + long * 0.6, random.between(2, 5)],
      [x - long * 0.05, y + long, 0],
    ]);
  }
  return path(lines, look);
};

const PUDDLE = 1440;

/**
 * Returns a function instead of markup, so that every layer of the drop gets the identical
 * movement.
 */
function drop({ slide = 0, land = 0, swing = 0, seconds = 0 }: MovementProgress) {
  // Taking the larger value lets a landing follow a slide: the drop waits at 440 until the fall
  // has passed that depth, and doesn't jump back up.
  const down = Math.max(progressOfMovementStage(slide, 0, 1) * 440, progressOfMovementStage(land, 0, 0.5) ** 1.6 * 640);
  const hit = progressOfMovementStage(land, 0.42, 0.5);
  // The wobble starts from zero at 0.5, since the sine is zero there, and fades out towards 1. It
  // widens the drop as much as it shortens it, and the reverse.
  const wobble = land > 0.5 && land < 1 ? 0.1 * Math.sin((land - 0.5) * 40) * (1 - land) * 2 : 0;
  return (drawing: string) => {
    const moved = transformAroundPoint(drawing, [500, 970], {
      y: down,
      turn: 5 * swing * Math.sin(seconds * 3),
      wide: 1 - 0.06 * arc(down / 640) + 0.1 * hit + wobble,
      tall: 1 + 0.08 * arc(down / 640) - 0.12 * hit - wobble,
    });
    // At full depth the bottom is at 970 + 640 = 1610, so from the first contact everything below
    // 1480 is cut off and the drop appears sunk in the puddle. The clip sits outside the movement
    // and stays fixed on the page.
    return hit ? group({ clip: `M-200 -200H1200V${PUDDLE + 40}H-200Z` }, moved) : moved;
  };
}

export const drawAmayadoriCover = (_time = 0, now: MovementProgress = {}) => {
  const { land = 0, dark = 0, bright = 0, pop = 0, seconds = 0 } = now;
  const hung = drop(now);
  // Clipping has to happen before the drop's movement is applied. The other way round, the scene
  // would slide out from behind an outline that stands still.
  const inside = (drawing: string) => hung(group({ clip: DROP }, at(drawing)));
  const splash = (land - 0.44) / 0.5;
  const rings = [
    [500, 1440, 250],
    [180, 1530, 120],
    [850, 1560, 140],
  ].map(([x, y, r], k) =>
    [1, 0.66, 0.34]
      .map((part, i) => {
        // Rings ripple with a phase offset per ring and per puddle, and stay still when `seconds`
        // is 0. The splash enlarges the first puddle alone, the one under the drop. Heights are a
        // fifth of the widths, so radius 250 gives 50.
        const size =
          part * (1 + (seconds ? 0.09 * Math.sin(seconds * 4 - i * 1.4 + k) : 0) + (k ? 0 : 0.9 * arc(splash)));
        return path(circle(x!, y!, r! * size, r! * size * 0.2), {
          fill: 'none',
          stroke: PALE,
          strokeWidth: 5,
          opacity: 0.7,
        });
      })
      .join(''),
  );
  // During the first quarter of `pop` the drop swells by up to 12 percent. After that the pieces
  // fly, with the remaining 0.75 rescaled to run from 0 to 1.
  const isWhole = pop < 0.25;
  // Shared by both figures. The keys in `does` and `keeps` must match the names read from `now`;
  // `give`, for instance, is listed by man, child and umbrella and drives a single movement.
  const greets = 'wav greet hello';
  return wrapInSvg(
    1000,
    1667,
    flat('M0 0H1000V1667H0Z', gradientFillBetween([DEEP, INDIGO, '#3E6E96', '#24507A', DEEP], 0, 0, 0, 1667)),
    flat(
      'M0 1250C120 1200 200 1190 300 1220C420 1160 560 1150 660 1210C780 1170 900 1180 1000 1230V1667H0Z',
      '#16325A',
    ),
    flat('M0 1340C160 1290 280 1300 420 1330C600 1280 800 1290 1000 1350V1667H0Z', '#0F2648'),
    markMovablePart('rain', rain(-300, 1500, 190, 3, seconds * 1100, { fill: PALE, opacity: 0.55 })),
    isWhole && hung(path(DROP, { fill: LAMP, blur: 46, opacity: 0.5 * (1 - dark) + 0.4 * bright })),
    markMovablePart(
      'drop raindrop droplet teardrop bubble water',
      isWhole
        ? transformAroundPoint(
            hung(
              flat(DROP, radialGradientFill(['#FFF6D0', '#FFDE92', '#F2AE62', '#B8686A', '#4A4A86'], 500, 690, 440)),
            ),
            [500, 690],
            { wide: 1 + 0.12 * progressOfMovementStage(pop, 0, 0.25) },
          )
        : drawFlungPieces([500, 690], (pop - 0.25) / 0.75, {
            count: 40,
            far: 520,
            up: 360,
            colours: [PALE, '#FFF6DA', LAMP],
          }),
      {
        does: {
          pop: 'pop burst explod break',
          land: 'land splash fall drop hit drip',
          slide: 'slid roll glid com mov run go sink',
        },
        keeps: { swing: 'swing sway wobbl trembl shak danc' },
      },
    ),
    ...(isWhole
      ? [
          markMovablePart('train tram locomotive', inside(train(now)), {
            does: { depart: 'leav depart away', arrive: 'com arriv pull enter pass stop driv roll' },
          }),
          inside(platform),
          markMovablePart('station house building roof shelter', inside(shelter)),
          markMovablePart('clock time', inside(clock(now)), {
            does: { run: 'turn spin tick mov go run forward backward strik ring chim' },
          }),
          inside(bench),
          markMovablePart('man stationmaster conductor guard officer father person hero figure', inside(keeper(now)), {
            does: {
              give: 'giv gave hand offer pass lend hold open',
              hug: 'hug embrac kiss',
              salute: 'tak salut lift tip rais hat',
              nod: 'nod bow',
            },
            keeps: { hail: greets },
          }),
          markMovablePart('child kid girl boy daughter son person figure', inside(child(now)), {
            does: { give: 'get tak receiv hold open', hug: 'hug embrac' },
            keeps: { hop: 'jump hop danc splash play bounc', hello: greets },
          }),
          inside(sleeve('M116 -70L148 -44', COAT)),
          markMovablePart('umbrella parasol', inside(umbrella(now)), {
            does: { give: 'open giv hand com pass appear' },
          }),
          hung(
            group(
              { clip: DROP },
              flat('M180 890H820V990H180Z', '#2A3A66'),
              flat(box(180, 906, 640, 9) + box(180, 938, 640, 9), '#FFE2A0'),
              path('M490 140C470 300 330 420 262 560C210 680 220 800 300 890', {
                fill: 'none',
                stroke: '#FFFFFF',
                strokeWidth: 30,
                opacity: 0.35,
              }),
            ),
          ),
          markMovablePart(
            'light lamp inside glow',
            (dark > 0 ? hung(path(DROP, { fill: '#0A1530', opacity: 0.78 * dark })) : '') +
              (bright > 0
                ? hung(path(DROP, { fill: '#FFF3C4', opacity: 0.14 * bright * (0.8 + 0.2 * Math.sin(seconds * 5)) }))
                : ''),
            { does: { dark: 'out off dark', bright: 'on light lit glow shin bright flicker warm' } },
          ),
          hung(
            path(DROP, { fill: 'none', stroke: '#FFF6DA', strokeWidth: 9 }) +
              path('M300 560C262 620 246 690 254 752', {
                fill: 'none',
                stroke: '#FFFFFF',
                strokeWidth: 17,
                strokeLinecap: 'round',
              }) +
              path(circle(264, 800, 9), { fill: '#FFFFFF' }),
          ),
        ]
      : []),
    markMovablePart('rain', rain(0, 1400, 34, 8, seconds * 1500, { fill: '#FFFFFF', opacity: 0.8 })),
    rings.join(''),
    drawFlungPieces([500, PUDDLE], splash, {
      count: 46,
      far: 470,
      up: 430,
      colours: [PALE, '#FFFFFF', LAMP],
      size: 13,
    }),
    path('M0 0H1000V1667H0Z', { fill: gradientFillBetween([stop(0, DEEP, 0.3), stop(0.2, DEEP, 0)], 0, 0, 0, 1667) }),
  );
};
