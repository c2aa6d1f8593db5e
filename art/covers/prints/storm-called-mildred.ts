/*
 * Draws a girl in a blazer whose head is a cyclone on a weather map. drawStormCalledMildredCover
 * turns the movement values into a few shared quantities such as turn, step, breath and blast,
 * then builds head, satchel and body from them and nests those in one scaled figure. The spiral
 * arms and plaits come from band, and face slides a separate upright face into the head disc when
 * an expression is asked for. Flying, walking and sneezing each affect several layers at once,
 * which is why their progress is worked out before the layers are assembled.
 */
import { drawLettering } from '../../lib/letters';
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, busy, drawFlungPieces, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { type BrushPath, box, brushStrokePath, circle, smooth } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { drawSvgLine, group, path, place, wrapInSvg } from '../../lib/svg';

const [MAP, SEA, BLUE, DARK, WHITE, RED] = ['#FFD24A', '#F7B52E', '#5F7FB4', '#1F2C4C', '#FFFDF4', '#E0402E'];
/**
 * Centre and radius of the head before the figure is scaled. The cyclone, the face clip, the
 * isobars and the head's pivots depend on them.
 */
const [X, Y, R] = [500, 500, 268];

/**
 * Builds a spiral of 13 points with a width at each. Reach grows by a constant ratio, not a
 * constant step, so near must be above 0. For a plait it runs from about 150 to 466 and is about
 * 265 halfway, where even steps would give 308. Angles are in radians, and subtracting the sweep
 * winds the arm anticlockwise on its way out.
 */
const band = (turn: number, near: number, far: number, sweep: number, width: (part: number) => number): BrushPath =>
  Array.from({ length: 13 }, (_, i) => {
    const part = i / 12;
    const [angle, reach] = [turn - sweep * part, near * (far / near) ** part];
    return [X + Math.cos(angle) * reach, Y + Math.sin(angle) * reach, width(part)];
  });

function cyclone(): string {
  // The root starts at 0.56 of the radius, under the blue disc drawn later, so the plait seems to
  // grow from behind the head. Its width tapers from 168 to 8.
  const plait = (turn: number) =>
    brushStrokePath(band(turn + 0.5, R * 0.56, R * 1.74, 2.4, part => 160 * (1 - part) ** 0.66 + 8));
  // Twelve arms at 30 degree intervals cycle through three colours. They reach 1.12 times the
  // radius and are cut off by the clip, which gives the disc a clean edge. Each is 8 wide at the
  // ends and 74 in the middle.
  const bands = Array.from({ length: 12 }, (_, i) =>
    path(
      brushStrokePath(band((i * Math.PI) / 6, 66, R * 1.12, 2.3, part => 8 + 66 * Math.sin(part * Math.PI) ** 0.8)),
      {
        fill: [WHITE, '#9DB6DC', '#3E5A90'][i % 3]!,
      },
    ),
  );
  return group(
    {},
    path(plait(2.75) + plait(2.75 + Math.PI), { fill: BLUE }),
    [2.75, 2.75 + Math.PI]
      .map(turn =>
        path(brushStrokePath(band(turn - 0.12, R * 0.96, R * 1.66, 1.62, part => 20 * (1 - part) + 5)), {
          fill: WHITE,
        }),
      )
      .join(''),
    path(circle(X, Y, R), { fill: BLUE }),
    group({ clip: circle(X, Y, R) }, bands.join('')),
    path(circle(X, Y, 60), { fill: DARK }),
    path(circle(X + 6, Y + 8, 40), { fill: SEA }),
  );
}

const bow = group(
  {},
  path('M0 0C-40 -70 -120 -76 -122 -8C-120 56 -40 50 0 0ZM0 0C40 -70 120 -76 122 -8C120 56 40 50 0 0Z', { fill: RED }),
  path('M-14 10L-56 112L-16 92L0 124L8 14ZM10 10L60 96L26 92L18 122L-2 14Z', { fill: '#B8281C' }),
  path(circle(0, 0, 26), { fill: '#FF6A50' }),
);

/**
 * The hem runs to y 2000 so that it still falls below the canvas once the figure is scaled: 2000 *
 * 0.84 + 60 is 1740, against a height of 1667.
 */
const blazer = group(
  {},
  path('M424 660H576L590 850H410Z', { fill: '#A9BEDF' }),
  path('M424 700C460 740 540 740 576 700V740C540 776 460 776 424 740Z', { fill: '#7C98C4' }),
  path(
    'M120 2000C110 1260 130 1010 226 930C310 868 400 850 420 800H580C600 850 690 868 774 930C870 1010 890 1260 880 2000Z',
    {
      fill: DARK,
    },
  ),
  path('M404 786C460 826 540 826 596 786L628 866C550 906 450 906 372 866Z', { fill: WHITE }),
);

/**
 * Each entry is a function of step, since the caller passes opposite signs to the two legs. Only a
 * positive step lifts a leg, so they take turns.
 */
const legs = [360, 640].map(
  x => (step: number) =>
    transformAroundPoint(
      path(box(x - 40, 1900, 80, 330, 20), { fill: WHITE }) + path(box(x - 62, 2190, 124, 80, 36), { fill: RED }),
      [x, 1900],
      { y: -70 * Math.max(0, step) },
    ),
);

/**
 * The flap hinges at y 986. Its height factor falls from 1 to 0 at open 0.625, then goes negative,
 * which flips it upwards, reaching -0.6 when fully open. The dark interior is drawn before the
 * flap so that a closed flap covers it, and clouds come last, once open passes 0.5.
 */
const satchel = (open: number, seconds: number) => {
  const flap = group(
    {},
    path('M236 986H764V1180C764 1230 730 1250 690 1250H310C270 1250 236 1230 236 1180Z', { fill: '#D9843A' }),
    [370, 630]
      .map(
        x =>
          path(`M${x - 22} 1150h44v150h-44Z`, { fill: '#7A3A14' }) +
          drawSvgLine(`M${x - 32} 1218h64v52h-64Z`, 11, '#FFE08A'),
      )
      .join(''),
  );
  // Three clouds share a two second cycle, a third apart. Each rises 420 while growing from 0.4 to
  // 1.4 times its size.
  const clouds = [0, 1, 2].map(i => {
    const part = (seconds * 0.5 + i / 3) % 1;
    return place(CLOUD, {
      x: 500 + Math.sin(i * 2.2 + part * 3) * 200 * part,
      y: 1010 - 420 * part,
      scale: 0.4 + part,
    });
  });
  return (
    drawSvgLine('M300 906L330 1300M700 906L670 1300', 44, '#8A4A1E') +
    path(
      'M262 970H738C758 970 770 982 770 1002V1480C770 1520 750 1540 710 1540H290C250 1540 230 1520 230 1480V1002C230 982 242 970 262 970Z',
      { fill: '#B8652A' },
    ) +
    (open ? path('M262 990H738V1120H262Z', { fill: '#4A2410' }) : '') +
    transformAroundPoint(flap, [500, 986], { wide: 1, tall: 1 - 1.6 * open }) +
    (open > 0.5 ? clouds.join('') : '')
  );
};
const CLOUD = path(circle(-60, 0, 54) + circle(0, -34, 66) + circle(70, 0, 50) + box(-90, -10, 190, 60, 28), {
  fill: WHITE,
});

function face({
  turned = 0,
  smile = 0,
  rage = 0,
  cry = 0,
  blink = 0,
  talk = 0,
  seconds = 0,
}: MovementProgress): string {
  // Anger and crying pull against a smile. At 1 the mouth's ends sit at 580 and its control point
  // at 660, which curves upwards at the corners. At -1 they are 620 and 548, a frown.
  const glad = smile - rage - cry;
  // The floor of 0.06 leaves a closed eye as a thin slit instead of letting it vanish.
  const eye = (x: number) =>
    transformAroundPoint(
      path(circle(x, 470, 46, 58), { fill: WHITE }) + path(circle(x + 6, 480, 24, 32), { fill: DARK }),
      [x, 470],
      {
        wide: 1,
        tall: Math.max(0.06, 1 - blink),
      },
    );
  // Talking replaces the smile or frown with an open mouth whose height pulses with seconds.
  const mouth =
    talk > 0.05
      ? path(circle(500, 604, 46, 8 + 40 * talk * Math.abs(Math.sin(seconds * 8))), { fill: DARK })
      : drawSvgLine(`M430 ${600 - 20 * glad}Q500 ${604 + 56 * glad} 570 ${600 - 20 * glad}`, 15, DARK);
  const tears = [400, 600].map((x, i) => {
    const part = (seconds * 0.9 + i / 2) % 1;
    return path(`M${x} ${500 + 230 * part}q-26 44 0 56q26 -12 0 -56Z`, { fill: '#4AA8F0', opacity: cry });
  });
  const drawing =
    path(circle(X, Y, 216), { fill: '#CFE0F6' }) +
    eye(410) +
    eye(590) +
    mouth +
    path(circle(360, 560, 34, 22) + circle(640, 560, 34, 22), { fill: '#FF9A9A', opacity: 0.7 }) +
    (rage > 0.1 ? drawSvgLine('M340 380L450 430M660 380L550 430', 18, DARK) : '') +
    (cry ? tears.join('') : '');
  // The clip stays on the head while the drawing moves inside it. With turned at 0 the face is 536
  // to the left, wholly outside the disc, and at 1 it is centred.
  return group({ clip: circle(X, Y, R) }, transformAroundPoint(drawing, [X, Y], { x: -2 * R * (1 - turned) }));
}

/**
 * Tree and school both have their base at y 0, so a tree topples around its foot and the school
 * grows from the ground.
 */
const tree = path(box(-14, -90, 28, 90), { fill: '#8A4A1E' }) + path('M0 -330L96 -80H-96Z', { fill: '#2F8A5A' });
const school =
  path('M-190 -220H190V0H-190Z', { fill: RED }) +
  path('M-220 -220L0 -360L220 -220Z', { fill: DARK }) +
  path(`M-34 0V-110H34V0Z${[-150, 90].map(x => box(x, -160, 60, 70)).join('')}`, { fill: WHITE }) +
  path(circle(0, -266, 30), { fill: WHITE }) +
  drawSvgLine('M0 -360V-470', 10, DARK) +
  path('M0 -470L90 -440L0 -410Z', { fill: BLUE });

export const drawStormCalledMildredCover = (_ = 0, now: MovementProgress = {}) => {
  const {
    spin = 0,
    fly = 0,
    sneeze = 0,
    trees = 0,
    walk = 0,
    shy = 0,
    jump = 0,
    bows = 0,
    open = 0,
    seconds = 0,
  } = now;
  // Flying brings on the storm as well: by fly 0.3 raging is full, which adds turning and lets the
  // lightning flash. The face keeps using now.rage, so flying alone doesn't make it angry.
  const raging = Math.max(now.rage ?? 0, progressOfMovementStage(fly, 0, 0.3));
  // Any expression brings the face round within its first 0.3, so a smile is visible without a
  // separate request to turn.
  const faced = Math.max(
    ...['turned', 'smile', 'rage', 'cry', 'blink', 'talk'].map(so => progressOfMovementStage(now[so] ?? 0, 0, 0.3)),
  );
  // The generator is made afresh with the same seed on each call, so the isobars keep their wobble
  // between frames. Drawing other numbers from it before the loop would change their shapes.
  const random = createDrawingRandom(5);
  const isobars = Array.from({ length: 9 }, (_, i) => {
    const reach = 420 + i * 118;
    return drawSvgLine(
      smooth(
        Array.from({ length: 14 }, (_, k) => {
          const angle = (k / 14) * Math.PI * 2;
          const far = reach * (1 + 0.07 * Math.sin(angle * 3 + i * 0.5) + random.between(-0.012, 0.012));
          return [X + Math.cos(angle) * far, Y + Math.sin(angle) * far * 1.08];
        }),
      ),
      7,
      WHITE,
    );
  });
  // Breath builds until 0.5 and drains by 0.58, while blast starts at 0.5. The head therefore
  // leans back before it is thrown the other way.
  const [breath, blast] = [
    progressOfMovementStage(sneeze, 0, 0.5) * (1 - progressOfMovementStage(sneeze, 0.5, 0.58)),
    arc(progressOfMovementStage(sneeze, 0.5, 1)),
  ];
  // A complete spin adds 1080 degrees, three whole turns, so the cyclone ends in the position it
  // started from.
  const turn =
    1080 * spin ** 2 +
    900 * fly ** 2 +
    500 * raging ** 2 -
    24 * breath +
    40 * blast +
    11 * (now.sway ?? 0) * Math.sin(seconds * 5);
  const doff = progressOfMovementStage(now.doff ?? 0, 0.1, 1);
  // Gives the shared flight path of loose things: squared progress makes them leave slowly and
  // then speed up, and late delays the start. Calling off(1, 0).x yields that bare progress, which
  // bow_ uses to combine flying with falling.
  const off = (x: number, y: number, late = 0) => {
    const gone = progressOfMovementStage(fly, 0.25 + late, 0.85 + late) ** 2;
    return { x: x * gone, y: y * gone, turn: 500 * gone };
  };
  const step = busy(walk) * Math.sin(seconds * 7);
  const bow_ = (x: number, y: number, side: number) =>
    transformAroundPoint(place(bow, { x, y, turn: 38 }), [x, y], {
      x: side * 500 * Math.max(bows, off(1, 0).x),
      y: 1300 * bows ** 2 - 700 * off(1, 0).x,
      turn: side * 300 * Math.max(bows, off(1, 0).x),
    });
  // The inner transform spins the cyclone and bows about the centre. The face is added outside it
  // and so stays upright, while the outer transform tilts everything from near the chin.
  const head = transformAroundPoint(
    transformAroundPoint(cyclone() + bow_(262, 716, -1) + bow_(738, 284, 1), [X, Y], { turn }) +
      (faced ? face({ ...now, turned: faced }) : ''),
    [X, 760],
    { y: 60 * shy + 20 * breath, turn: -14 * shy - 10 * breath + 6 * step, wide: 1 + 0.06 * breath + 0.16 * blast },
  );
  // Spread order matters for the satchel: turn replaces the one from off, and when doff is above 0
  // its x and y replace the flight path. Spreading a doff of 0 adds nothing.
  const girl =
    (walk ? legs.map((leg, i) => leg(i ? step : -step)).join('') : '') +
    blazer +
    transformAroundPoint(satchel(open, seconds), [500, 1250], {
      ...off(-900, -1300, 0.1),
      turn: off(0, 0).turn + 5 * step + 70 * doff,
      ...(doff && { x: 260 * doff, y: 1500 * doff ** 2 }),
    }) +
    head;
  const far = progressOfMovementStage(walk, 0, 1);
  // This scaling puts the head's centre at 500, 480 on the canvas, the point used for the turning
  // isobars and the sneeze. Changing it means moving those too.
  const standing = place(girl, { x: 80, y: 60, scale: 0.84 });
  // The school comes before the girl so that she walks in front of it. Trees rise during the first
  // quarter of their movement, then fall outwards from the middle, each starting 0.05 after the
  // last, with the sixth down at 0.95. Lightning shows only while the sine is above 0.55, roughly
  // a third of each 0.7 second cycle.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: MAP }),
    transformAroundPoint(isobars.join(''), [500, 480], {
      turn: 200 * fly + 60 * spin ** 2,
      wide: 1 + fly + 0.2 * blast,
    }),
    transformAroundPoint(
      place(drawLettering('LOW', DARK, { weight: 7 }).drawing, { x: 842, y: 640, scale: 1.16 }),
      [900, 660],
      off(500, -900),
    ),
    far > 0 &&
      transformAroundPoint(place(school, { x: 760, y: 1090, scale: 0.9 }), [760, 1090], {
        wide: progressOfMovementStage(walk, 0, 0.3),
      }),
    markMovablePart(
      'storm girl mildred hero she hurricane cyclone head tornado child',
      transformAroundPoint(standing, [500, 640], {
        x: -190 * far + 8 * step,
        y: -14 * Math.abs(step) - 150 * Math.abs(Math.sin(seconds * 4)) * busy(jump) + 30 * far,
        turn: 2 * step + 3 * blast,
        wide: 1 - 0.6 * far,
      }),
      {
        keeps: { blink: 'blink wink', talk: 'talk speak say sing laugh' },
        does: {
          doff: 'tak remov drop throw',
          sneeze: 'sneez achoo cough blow',
          spin: 'spin rotat whirl twirl swirl danc faster',
          cry: 'cry cri weep sob sad',
          rage: 'angry rag furious mad scream shout roar yell',
          smile: 'smil happ grin',
          shy: 'shy blush nervous hid scared afraid',
          jump: 'jump hop skip',
          turned: 'turn look fac',
          walk: 'walk go school leav run march home',
        },
      },
    ),
    markMovablePart('hair wind plait braid', '', { keeps: { sway: 'blow wav flutter mov flow swing fl' } }),
    markMovablePart('everything all things', '', { does: { fly: 'fl away gone blow spin whirl' } }),
    markMovablePart('bow ribbon', '', { does: { bows: 'fall fl com off drop los open' } }),
    markMovablePart('bag satchel backpack schoolbag', '', { does: { open: 'open burst com' } }),
    trees > 0 &&
      [90, 260, 420, 620, 780, 930]
        .map((x, i) =>
          place(tree, {
            x,
            y: 1230 + (i % 2) * 70 + 420 * (1 - progressOfMovementStage(trees, 0, 0.25)),
            scale: 1.15,
            turn: (x < 500 ? -1 : 1) * 88 * progressOfMovementStage(trees, 0.4 + i * 0.05, 0.7 + i * 0.05) ** 2,
          }),
        )
        .join(''),
    markMovablePart('tree', '', { does: { trees: 'fall topple break fl blow bend' } }),
    drawFlungPieces([500, 480], progressOfMovementStage(sneeze, 0.5, 1), {
      colours: ['#9DB6DC', WHITE],
      far: 900,
      up: 500,
      count: 26,
      size: 20,
    }),
    raging > 0.3 &&
      Math.sin(seconds * 9) > 0.55 &&
      path('M640 -20L470 380H580L430 900L760 330H640L790 -20Z', { fill: WHITE }),
  );
};
