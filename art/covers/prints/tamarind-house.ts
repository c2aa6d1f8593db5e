/*
 * Draws an apartment block walking through water on two mechanical legs, in the style of a
 * blueprint. gait converts the movement values into a body offset and a hip, knee and foot for
 * each leg, with kneePosition solving the joint between the moving ends. drawTamarindHouseCover
 * feeds those to leg and house, then hangs the knee note, splashes and debris on the same
 * positions so they follow the body. When the body hasn't moved, hand-set joints are used instead.
 * Windows, neighbours and washing react separately inside house.
 */
import { drawLettering } from '../../lib/letters';
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, busy, drawFlungPieces, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { box, circle } from '../../lib/path';
import { group, path, place, radialGradientFill, wrapInSvg } from '../../lib/svg';

const [PAPER, LINE, RED] = ['#1C56A8', '#EAF4FF', '#FF5A3C'];
/**
 * The styles below spread this one, so a change to the stroke here reaches the walls, joints and
 * panes too. The inked style uses the paper colour instead, for details on top of pale shapes.
 */
const drawn = { stroke: LINE, strokeWidth: 8, strokeLinejoin: 'round', strokeLinecap: 'round' };
const solid = { fill: '#2A6AC0', ...drawn };
const built = { ...drawn, fill: LINE };
const inked = { fill: 'none', stroke: PAPER, strokeWidth: 6, strokeLinecap: 'round' };
const thin = { fill: 'none', stroke: LINE, strokeWidth: 4, strokeLinecap: 'round' };
const steps = (count: number) => Array.from({ length: count }, (_, i) => i);

function leg(hip: readonly number[], knee: readonly number[], foot: readonly number[]) {
  // Draws the beam flat from 0 to its length and then rotates it onto the line between the two
  // points. From hip 548, 660 to knee 690, 830 it is about 221.5 long and turned about 50 degrees.
  const beam = ([ax, ay]: readonly number[], [bx, by]: readonly number[], wide: number) => {
    const far = Math.hypot(bx! - ax!, by! - ay!);
    const turn = (Math.atan2(by! - ay!, bx! - ax!) * 180) / Math.PI;
    return place(
      path(`M0 ${-wide}L${far} ${-wide * 0.8}V${wide * 0.8}L0 ${wide}Z`, built) +
        path(
          `M${far * 0.16} 0H${far * 0.84}M${far * 0.3} ${-wide * 0.5}V${wide * 0.5}M${far * 0.7} ${-wide * 0.5}V${wide * 0.5}`,
          inked,
        ),
      { x: ax, y: ay, turn },
    );
  };
  const [kx, ky] = knee as [number, number];
  const [fx, fy] = foot as [number, number];
  // The knee joint follows both beams and hides where they meet. Its six bolts are spaced by 1.047
  // radians, about 60 degrees.
  return (
    beam(hip, knee, 44) +
    beam(knee, foot, 36) +
    path(
      `M${fx - 64} ${fy + 44}Q${fx - 60} ${fy - 14} ${fx} ${fy - 20}L${fx + 120} ${fy + 10}Q${fx + 140} ${fy + 44} ${fx + 130} ${fy + 44}Z`,
      built,
    ) +
    path(circle(kx, ky, 54), solid) +
    path(circle(kx, ky, 17), { ...solid, fill: PAPER }) +
    steps(6)
      .map(i => path(circle(kx + Math.cos(i * 1.047) * 36, ky + Math.sin(i * 1.047) * 36, 4), { fill: LINE }))
      .join('')
  );
}

/**
 * Indexes of the windows lit in the still picture, counted row by row with four to a row.
 */
const awake = new Set([2, 7, 9, 12, 18, 21, 23, 28, 33]);
const washing = path('M250 -530l30 10l-8 64l-34 -8ZM300 -516l38 -2l2 50l-36 2Z', {
  ...solid,
  fill: PAPER,
  strokeWidth: 5,
});
/**
 * The clip ends at the window sill, so a neighbour with up at 0 sits 70 lower and out of sight,
 * then rises into view. Its top is 30 above the pane.
 */
const neighbour = (x: number, y: number, up: number, wave: number) =>
  group(
    { clip: `M${x} ${y - 30}h72v76h-72Z` },
    transformAroundPoint(
      path(
        `${circle(x + 36, y + 12, 15)}M${x + 12} ${y + 60}Q${x + 12} ${y + 28} ${x + 36} ${y + 28}T${x + 60} ${y + 60}Z`,
        {
          fill: '#0E2E6A',
        },
      ) + path(`M${x + 56} ${y + 40}L${x + 64 + wave * 6} ${y + 4}`, { ...inked, stroke: '#0E2E6A', strokeWidth: 9 }),
      [x, y],
      { y: 70 * (1 - up) },
    ),
  );
const house = ({ people = 0, light = 0, dark = 0, drop = 0, seconds = 0 }: MovementProgress) =>
  group(
    {},
    path('M-216 -700H216V0H-216Z', built),
    path('M-236 -700H236V-732H-236Z', built),
    path('M-176 -732V-806H-66V-732ZM66 -732V-806H176V-732Z', built),
    path('M-176 -770H-66M66 -770H176M0 -732V-850M-34 -826H34M-22 -800H22', thin),
    ...steps(36).map(i => {
      // Lays 36 windows out as nine rows of four. Window 7 is column 3 of row 1, at 110, -598.
      const [x, y] = [-184 + (i % 4) * 98, -672 + Math.floor(i / 4) * 74];
      // Since 7 and 36 share no factor, each window gets its own delay between 0 and about 0.78,
      // in an order that looks scattered. Window 7 gives 49 % 36 = 13, a delay of about 0.29.
      const late = ((i * 7) % 36) / 45;
      // Windows awake at rest go out once dark passes their delay, and the others come on through
      // light or people. The largest threshold is below 0.88, so a movement that reaches 1 affects
      // each window it applies to.
      const isLit = awake.has(i) ? dark <= late : light > late || people > 0.1 + late;
      const pane = isLit
        ? path(`M${x} ${y}h72v46h-72Z`, { fill: '#FFD84A', ...drawn, stroke: PAPER, strokeWidth: 6 })
        : path(`M${x} ${y}h72v46h-72ZM${x + 36} ${y}v46`, inked);
      const up = progressOfMovementStage(people, late * 0.6, late * 0.6 + 0.3);
      return pane + (up ? neighbour(x, y, up, Math.sin(seconds * 9 + i)) : '');
    }),
    path('M216 -560Q300 -500 372 -548', thin),
    transformAroundPoint(washing, [290, -500], { x: 60 * drop, y: 1000 * drop ** 2, turn: 130 * drop }),
    path('M372 -548V-610', thin),
  );

/**
 * Finds where a circle of radius thigh around the hip meets one of radius shin around the foot,
 * and side picks which of the two crossings is the knee. For the front leg at rest, along is about
 * 196 and aside about 103, which gives the knee 690, 830. Hip and foot must not coincide, because
 * the distance is a divisor.
 */
export function kneePosition(
  [hx, hy]: CoverPoint,
  [fx, fy]: CoverPoint,
  thigh: number,
  shin: number,
  side: 1 | -1,
): CoverPoint {
  const far = Math.hypot(fx - hx, fy - hy);
  // When the foot is out of reach, both bones lengthen in the same proportion so that the leg
  // stays joined. The 2 taken off starts this just before the leg is fully straight.
  const stretch = Math.max(1, far / (thigh + shin - 2));
  const [a, b] = [thigh * stretch, shin * stretch];
  const along = (a * a - b * b + far * far) / (2 * far);
  // A foot too close for the two lengths would make this difference negative, and the max prevents
  // a NaN from the square root.
  const aside = side * Math.sqrt(Math.max(0, a * a - along * along));
  const [ux, uy] = [(fx - hx) / far, (fy - hy) / far];
  return [hx + ux * along + uy * aside, hy + uy * along - ux * aside];
}
export type CoverPoint = readonly [number, number];
/**
 * The lengths are measured from the hand-set joints in drawTamarindHouseCover. If hips, feet or
 * knees change there, update them here, or the legs will jump when movement starts.
 */
const LEGS = [
  { hip: [548, 660], foot: [640, 1090], thigh: 221.5, shin: 264.8, side: 1 },
  { hip: [400, 670], foot: [330, 990], thigh: 178, shin: 184.4, side: -1 },
] as const;
const STEP = 100;

function gait({ walk = 0, away = 0, dance = 0, jump = 0, buckle = 0, seconds = 0 }: MovementProgress) {
  // Counts steps taken: three for a full walk, twelve for going away. The body moves STEP for each
  // of them.
  const count = 3 * walk + 12 * away;
  const [dancing, hop] = [busy(dance), Math.abs(Math.sin(seconds * 3.6)) * busy(jump)];
  const walking = Math.min(1, count * 2);
  // The body sinks between 0.2 and 0.7 of the buckle, then gets a small extra dip. The feet stay
  // near the ground, so the solved knees fold.
  const sunk = progressOfMovementStage(buckle, 0.2, 0.7) + 0.12 * arc(progressOfMovementStage(buckle, 0.7, 1));
  const at = {
    x: STEP * count + 90 * sunk + 30 * dancing * Math.sin(seconds * 5),
    y:
      250 * sunk -
      26 * walking * Math.abs(Math.sin(count * Math.PI)) -
      190 * hop +
      40 * dancing * Math.cos(seconds * 10),
    turn: 17 * sunk + 2.5 * Math.sin(count * Math.PI) + 6 * dancing * Math.sin(seconds * 5),
  };
  const legs = LEGS.map(({ hip, foot, thigh, shin, side }, i) => {
    // The back leg follows count directly and moves first, while the front leg waits one step.
    const pace = Math.max(0, count + (i ? 1 : 0) - (i ? 1 : 1));
    // A pace of 2 is one cycle: the foot travels during the first half and stands during the
    // second, covering 2 * STEP. At count 3 the front foot has moved 200, the back foot 400 and
    // the body 300, midway between them.
    const [whole, part] = [Math.floor(pace / 2), Math.min(1, pace % 2)];
    const lift = 120 * arc(part) * (pace ? 1 : 0) + 110 * dancing * Math.max(0, Math.sin(seconds * 5 + i * Math.PI));
    // The back foot starts on higher ground at y 990 and comes down by 90 during its first step,
    // into the range where splashes are drawn.
    const down = i ? 90 * progressOfMovementStage(count, 0.4, 1) : 0;
    const own: CoverPoint = [hip[0] + at.x, hip[1] + at.y];
    const stands: CoverPoint = [
      foot[0] + 2 * STEP * (whole + progressOfMovementStage(part, 0, 1)) + 60 * sunk * (i ? -1 : 1),
      foot[1] + down - lift - 190 * hop,
    ];
    return { hip: own, foot: stands, knee: kneePosition(own, stands, thigh, shin, side) };
  });
  return { at, legs };
}

const note = (text: string, x: number, y: number, scale: number, paint: string, turn = 0) =>
  place(drawLettering(text, paint, { weight: 6 }).drawing, { x, y, scale, turn });

const knees = group(
  {},
  path('M706 736C800 730 842 800 822 870C796 944 640 950 596 876C560 800 620 730 730 742', {
    fill: 'none',
    stroke: RED,
    strokeWidth: 15,
    strokeLinecap: 'round',
  }),
  path('M812 690Q800 716 776 738M776 738l4 -34M776 738l34 -4', {
    fill: 'none',
    stroke: RED,
    strokeWidth: 13,
    strokeLinecap: 'round',
    strokeLinejoin: 'round',
  }),
  note('KNEES!', 700, 606, 1.6, RED, -7),
);

export const drawTamarindHouseCover = (_ = 0, now: MovementProgress = {}) => {
  const { buckle = 0, topple = 0, seconds = 0 } = now;
  const tide = now.tide ?? 0;
  const { at, legs } = gait(now);
  // The body offset is exactly 0 without walking, jumping, dancing or buckling, even while seconds
  // runs on. That selects the hand-set legs, leaves out the splashes and keeps the small ground
  // marks.
  const isStill = at.x === 0 && at.y === 0;
  const [front, back] = isStill
    ? [leg([548, 660], [690, 830], [640, 1090]), leg([400, 670], [290, 810], [330, 990])]
    : legs.map(({ hip, knee, foot }) => leg(hip, knee, foot));
  const [knee, feet] = [legs[0]!.knee, legs.map(one => one.foot)];
  // One wave in the paths is 168 wide, and this offset runs from 0 up to 168 before it restarts,
  // so the water loops without a visible jump.
  const flow = (speed: number) => 84 * ((seconds * speed) % 2);
  // The note is drawn around the knee's resting place at 690, 830, so only the difference is
  // applied. It fades out as the house starts to topple.
  const noted = { x: knee[0] - 690, y: knee[1] - 830, opacity: 1 - progressOfMovementStage(topple, 0.1, 0.3) };
  const splashes = isStill
    ? ''
    : feet
        .map(([x, y]) =>
          y > 1060
            ? drawFlungPieces([x + 30, 1080], (seconds * 1.4) % 1, {
                colours: [LINE],
                far: 200,
                up: 120,
                down: 140,
                size: 8,
              })
            : '',
        )
        .join('');
  // The inner group works as a camera: a full walk carries the house 270 to the right at scale 0.9
  // while the group shifts 170 left, a net 100. Going away has no such shift, so the house leaves
  // the picture. Toppling rocks the house during the first 0.2, tips it left about a point near
  // its front foot, then sinks it from 0.6. Parts with empty artwork pass their movements to
  // house, gait or the tide drawing through now.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: radialGradientFill(['#2E72CE', PAPER, '#0E2E6A'], 480, 520, 1250) }),
    path(
      steps(21)
        .map(i => `M${i * 50} 0V1667`)
        .join('') +
        steps(34)
          .map(i => `M0 ${i * 50}H1000`)
          .join(''),
      { stroke: '#9AC4FF', strokeOpacity: 0.22, strokeWidth: 2 },
    ),
    group(
      { transform: `translate(${60 - 170 * progressOfMovementStage(now.walk ?? 0, 0.2, 1)} 104) scale(0.9)` },
      markMovablePart(
        'house building tower hero block flat',
        transformAroundPoint(
          `${front}${back}${place(house(now), { x: 470 + at.x, y: 700 + at.y, turn: -5 + at.turn, scale: 0.8 })}`,
          [660 + at.x, 1090],
          {
            turn: 5 * arc(topple * 5) * (topple < 0.2 ? 1 : 0) - 84 * progressOfMovementStage(topple, 0.1, 0.6) ** 2,
            y: 700 * progressOfMovementStage(topple, 0.6, 1),
          },
        ),

        {
          does: {
            topple: 'fall topple tumbl sink drown crash',
            buckle: 'buckl collaps giv break creak crack kneel sit trip stumbl limp',
            away: 'away leav escap off',
            walk: 'walk step go run march stride wad stand mov come wak',
            dance: 'danc shak wiggl',
            jump: 'jump hop leap',
          },
        },
      ),
      markMovablePart('knee leg joint', '', {
        does: { buckle: 'giv creak buckl break collaps crack fail fall com', walk: 'mov bend walk step' },
      }),
      markMovablePart('washing laundry clothes clothesline', '', { does: { drop: 'fall fl drop blow com' } }),
      markMovablePart('people person resident neighbour neighbor tenant inhabitant someone family', '', {
        does: { people: 'look lean wav appear watch come open shout wak' },
      }),
      markMovablePart('light window lamp', '', {
        does: { dark: 'out off dark', light: 'light on lit glow go turn com', people: 'open' },
      }),
      path('M116 96V1130M92 96H140M92 1130H140M116 96l-14 34M116 96l14 34M116 1130l-14 -34M116 1130l14 -34', thin),
      path(`M${-168 + flow(0.8)} 1090${'q42 -40 84 0t84 0'.repeat(9)}`, { ...drawn, fill: 'none', strokeWidth: 10 }),
      path(
        `M${-208 - flow(0.5)} 1150${'q42 -40 84 0t84 0'.repeat(9)}M${-168 + flow(0.6)} 1210${'q42 -40 84 0t84 0'.repeat(9)}`,
        thin,
      ),
      tide > 0 &&
        path(
          `M-1900 2600V1100H-400C-200 1090 -60 900 120 620C220 470 420 470 470 640C380 580 300 660 330 820C360 1000 560 1090 900 1100H2900V2600Z`,
          {
            ...solid,
            fill: '#2A6AC0',
            transform: `translate(${-900 + 2100 * tide} ${300 * (1 - arc(tide))})`,
          },
        ),
      markMovablePart('wave sea water river ocean', '', {
        does: { tide: 'hit crash com giant huge tsunami break', swell: 'mov wav roll flow ris com swell flow' },
      }),
      splashes,
      drawFlungPieces([200, 1090], progressOfMovementStage(topple, 0.5, 1), {
        colours: [LINE],
        far: 700,
        up: 420,
        count: 34,
      }),
      buckle > 0.25 &&
        drawFlungPieces(knee, progressOfMovementStage(buckle, 0.25, 1), {
          colours: [LINE, RED],
          far: 300,
          up: 200,
          shape: box(-10, -10, 20, 20, 4),
        }),
      isStill && path('M330 1046l-8 26M372 1040l2 30M290 1040l-14 22', { ...drawn, strokeWidth: 7 }),
      transformAroundPoint(knees, [750, 800], noted),
      note('FIG. 9', 760, 70, 1.3, LINE),
    ),
  );
};
