/*
 * Builds the SVG text of a speed limit sign, a constable, a barge with its driver and a duck
 * beside layered water. Each figure has a function that draws its pose in local coordinates, and
 * further helpers place it in the scene from the movement amounts, which default to 0. The chase
 * calculation is shared by constable, signs and water, so the scenery slides in step with the
 * runner. Still versions of some figures are exported for use elsewhere, drawn once when the
 * module loads.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, drawFlungPieces, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { type BrushPath, brushStrokePath, circle, smooth } from '../../lib/path';
import { fill, group, path, place, wrapInSvg } from '../../lib/svg';

export const [SUN, RED, DEEP, WATER, WHITE] = ['#FFC21A', '#E4281C', '#0E2A3A', '#1B8A94', '#FFF8E6'];

const limb = (spine: BrushPath) => fill(brushStrokePath(spine), DEEP);

const running = (step: number) =>
  [0, 0.5].map(own => {
    const swing = Math.sin((step + own) * 2 * Math.PI);
    // Only the positive half of the cosine counts, so a foot leaves the ground just while it
    // swings forward. At step 0 the first leg has swing 0 and lift 1, with its foot raised at
    // (-26, -38); at 0.25 it is planted ahead at (52, -4).
    const lift = Math.max(0, Math.cos((step + own) * 2 * Math.PI));
    return limb([
      [0, -96, 26],
      [26 * swing + 10 * lift, -50 - 14 * lift, 20],
      [52 * swing - 26 * lift, -4 - 34 * lift, 14],
    ]);
  });

const officer = ({ run = 0, wave = 0, whistle = 0, seconds = 0 }: MovementProgress) => {
  const isRunning = run > 0 && run < 1;
  const swing = isRunning ? 26 * Math.sin(seconds * 15) : 0;
  // A whistle raises the arm by only a fifth of a full wave. The white shape in the hand repeats
  // the arm's offsets for swing, height and shake, so the two sets of numbers must change together
  // or it drifts off the hand.
  const high = Math.max(wave, whistle * 0.2);
  return group(
    {},
    isRunning
      ? running(seconds * 2.4).join('')
      : limb([
          [0, -96, 26],
          [-16, -50, 20],
          [-34, -4, 14],
        ]) +
          limb([
            [2, -96, 26],
            [22, -50, 20],
            [30, -4, 14],
          ]) +
          fill('M-42 2h28v-9h-20ZM22 2h30q-2 -10 -22 -12Z', DEEP),
    fill('M-20 -160Q0 -172 20 -160L24 -84H-22Z', DEEP),
    limb([
      [14, -150, 16],
      [40, -124 - 40 * high + swing * 0.4, 13],
      [64 - 8 * high + swing, -142 - 74 * high + 14 * high * Math.sin(seconds * 10), 10],
    ]),
    transformAroundPoint(fill('M54 -152h32v-16h-32Z', WHITE), [64, -146], {
      x: swing - 8 * high,
      y: -74 * high + 14 * high * Math.sin(seconds * 10),
    }),
    fill(circle(3, -182, 15), DEEP),
    fill('M-18 -188C-16 -232 22 -232 24 -188L34 -184H-26Z', DEEP),
    fill(circle(5, -204, 4), SUN),
  );
};
export const constableDrawing = officer({});

const driver = ({ hello = 0, seconds = 0 }: MovementProgress) =>
  group(
    {},
    fill('M-30 0C-34 -70 -22 -92 0 -92C24 -92 34 -66 30 0Z', RED),
    limb([
      [-10, -76, 18],
      [-46, -56, 15],
      [-70, -46, 11],
    ]),
    hello > 0.02 &&
      limb([
        [14, -80, 18],
        [14 + 34 * hello, -80 - 30 * hello, 15],
        [14 + 44 * hello + 14 * Math.sin(seconds * 10), -80 - 84 * hello, 11],
      ]),
    fill(circle(2, -106, 19), WHITE),
    fill('M-30 -110C-20 -146 22 -146 32 -110Q0 -122 -30 -110Z', RED),
  );

const barge = (now: MovementProgress) => {
  const { smoke = 0, seconds = 0 } = now;
  return group(
    {},
    smoke > 0.02 &&
      [0, 1, 2, 3]
        .map(i => {
          // The puffs start above the funnel at x 314, a quarter of a cycle apart, and have faded
          // to nothing by the time each one starts again.
          const part = (seconds * 0.6 + i / 4) % 1;
          return path(circle(314 - 190 * part, -220 - 170 * part, 16 + 46 * part), {
            fill: WHITE,
            opacity: 0.9 * smoke * (1 - part),
          });
        })
        .join(''),
    fill('M0 -74C60 -60 120 -58 180 -58H790C850 -60 890 -76 920 -96L896 0H40C16 0 4 -40 0 -74Z', DEEP),
    fill(
      'M10 -52C70 -40 120 -38 180 -38H800C850 -40 880 -50 908 -64L904 -48C870 -34 840 -26 800 -26H180C110 -26 60 -28 16 -36Z',
      RED,
    ),
    fill('M230 -58V-132H720L748 -58Z', DEEP),
    fill('M216 -142H736V-128H216Z', RED),
    [280, 370, 460, 550, 640].map(x => fill(circle(x, -94, 20), SUN)).join(''),
    fill('M300 -142v-58h28v58ZM292 -206h44v12h-44Z', DEEP),
    place(
      group(
        {},
        fill('M-52 0C-70 -50 -40 -78 -12 -84L-22 -108H22L12 -84C40 -78 70 -50 52 0Z', WHITE),
        fill(
          'M-16 -90h32v12h-32ZM0 -86C-30 -112 -52 -100 -44 -84C-40 -72 -20 -76 0 -84C20 -76 40 -72 44 -84C52 -100 30 -112 0 -86Z',
          RED,
        ),
      ),
      { x: 664, y: -142, scale: 1.05 },
    ),
  );
};
export const boatDrawing = barge({}) + place(driver({}), { x: 130, y: -56 });

const bird = ({ flap = 0, dive = 0, quack = 0, seconds = 0 }: MovementProgress) => {
  const beat = flap * Math.sin(seconds * 22);
  const open = quack * Math.abs(Math.sin(seconds * 9));
  return group(
    { transform: `rotate(${150 * arc(dive)} 0 -10)` },
    fill(
      'M-44 -10C-50 -28 -40 -32 -30 -26C-8 -34 10 -30 18 -22C16 -44 20 -60 38 -60C54 -60 56 -46 52 -38L72 -32L50 -28C48 4 -30 6 -44 -10Z',
      WHITE,
    ),
    flap > 0.02 &&
      path(`M-20 -20Q-30 ${-20 - 60 * beat} -62 ${-26 - 74 * beat}Q-20 ${-30 - 40 * beat} 16 -18Z`, {
        fill: WHITE,
        stroke: DEEP,
        strokeWidth: 4,
      }),
    fill(circle(40, -47, 4), DEEP),
    fill('M52 -42L76 -36L52 -28Z', RED),
    open > 0.05 && fill(`M52 -32L74 ${-28 + 14 * open}L50 -26Z`, RED),
  );
};
export const duckDrawing = bird({});

/**
 * Crests repeat every 180 units because neighbouring points, 90 apart, alternate by 9 up and down.
 * The line runs from -300 to 1320 plus shift, and the tides keep shift between -130 and 190, so
 * both ends stay outside the 1000 wide picture.
 */
const wave = (y: number, shift: number, colour: string) =>
  fill(
    `${smooth(
      Array.from({ length: 19 }, (_, i): [number, number] => [i * 90 - 300 + shift, y + (i % 2 ? 9 : -9)]),
      { closed: false },
    )}L1400 1700L-400 1700Z`,
    colour,
  );

const limit = (digit: string) =>
  group(
    {},
    fill(circle(500, 474, 276), DEEP),
    fill(circle(500, 466, 270), WHITE),
    path(circle(500, 466, 232), { fill: 'none', stroke: RED, strokeWidth: 62 }),
    digit,
  );
/**
 * The inner triangle is traced the opposite way round from the outline, which leaves it open under
 * SVG's default nonzero fill rule.
 */
const FOUR = fill('M520 300H584V512H628V572H584V640H512V572H372V512ZM512 404L440 512H512Z', DEEP);
const FORTY =
  place(FOUR, { x: 176, y: 182, scale: 0.58 }) +
  path(circle(608, 454, 54, 82), { fill: 'none', stroke: DEEP, strokeWidth: 44 });
const post = fill('M484 700h32v260h-32Z', DEEP);
export const speedLimitSignDrawing = group({}, post, limit(FOUR));

const SCENE = 1400;

/**
 * The run has two parts. Up to 0.34 the figure slides from x 886 to 86 without running, nearly in
 * step with the scenery, as if being overtaken. After that she runs and gains 640, ending at 726.
 * The scenery has then moved 830 + 420 = 1250, so the second sign stands 150 to the right of where
 * the first one began.
 */
function chased(run: number) {
  const [past, near] = [progressOfMovementStage(run, 0, 0.34), Math.max(0, (run - 0.34) / 0.66)];
  return {
    x: 886 - 800 * past + 640 * near,
    behind: run ? (830 * past + 420 * near) % SCENE : 0,
    isRunning: near > 0 && near < 1,
  };
}

function constableAt(now: MovementProgress) {
  const { run = 0, board = 0, fall = 0, jump = 0 } = now;
  const { x, isRunning } = chased(run);
  const [over, down] = [progressOfMovementStage(board, 0.15, 0.8), progressOfMovementStage(fall, 0.1, 0.7)];
  // Boarding blends x towards 560, so she lands at the same spot however far the run has come. The
  // fall is squared to gather speed and ends 330 lower.
  const [toX, toY] = [x + (560 - x) * over - 90 * down, 930 + 22 * over + 330 * down ** 2];
  // officer only asks whether run lies strictly between 0 and 1, so a fixed 0.5 turns the running
  // legs on for the chase alone.
  const drawing = place(officer({ ...now, run: isRunning ? 0.5 : 0 }), { x: toX, y: toY, scale: 1.2 });
  return (
    transformAroundPoint(drawing, [toX, toY - 100], {
      y: -230 * arc(over) - 150 * arc(down * 1.2) * (down < 0.84 ? 1 : 0) - 90 * jump,
      turn: -100 * down + 360 * over * 0,
    }) + drawFlungPieces([toX, 1040], (fall - 0.5) / 0.4, { count: 20, far: 200, up: 260, colours: [WHITE, WATER] })
  );
}

const duckAt = (now: MovementProgress) => {
  const { fly = 0, away = 0, dive = 0, seconds = 0 } = now;
  // Flying forces the wings to beat whatever flap says. Getting away does so until 0.77, roughly
  // where away * 1.3 reaches 1.
  const flap = Math.max(now.flap ?? 0, fly > 0 && fly < 1 ? 1 : 0, arc(away * 1.3) * (away < 0.77 ? 1 : 0));
  const to = {
    x: -840 * fly ** 1.2 + 300 * progressOfMovementStage(away, 0.1, 1),
    y: -960 * fly ** 1.3 - 110 * arc(away) + 90 * arc(dive),
    turn: seconds ? 4 * Math.sin(seconds * 2.5) : 0,
  };
  // The bird is drawn facing right but flies off to the left, so a negative width mirrors it once
  // fly passes 0.04.
  return transformAroundPoint(place(bird({ ...now, flap }), { x: 880, y: 1102, scale: 1.05 }), [880, 1102], {
    ...to,
    wide: (fly > 0.04 ? -1 : 1) * (1 + 1.2 * arc(fly)),
    tall: 1 + 1.2 * arc(fly),
  });
};

export const drawFourMilesCover = (_time = 0, now: MovementProgress = {}) => {
  const { go = 0, sink = 0, run = 0, spin = 0, fell = 0, soar = 0, seconds = 0 } = now;
  const bob = Math.sin(seconds * 2.5);
  const { behind } = chased(run);
  // The scenery offset is wrapped to between -90 and 90. That is one wavelength, so the wrap
  // causes no visible jump, and the wave never slides far enough to show an end. For behind 100
  // the wrapped value is -80, which looks the same.
  const tide = (y: number, shift: number, colour: string) =>
    wave(y, shift + (seconds ? 40 * Math.sin(seconds * 1.3 + shift) - (((behind + 90) % 180) - 90) : 0), colour);
  const aboard = (drawing: string) =>
    transformAroundPoint(place(drawing, { x: 24, y: 1066, scale: 0.8 }), [400, 1066], {
      x: 1120 * go + 500 * soar ** 2,
      y: 5 * bob + 330 * sink - 1100 * soar ** 1.6,
      turn: 0.6 * bob + 16 * sink - 18 * soar,
    });
  // The digits change at spin 0.5, where cos(2.5π) is 0 and the plate is edge-on at its minimum
  // width of 0.03, so the swap is hidden.
  const isForty = spin > 0.5;
  const plate = transformAroundPoint(limit(isForty ? FORTY : FOUR), [500, 470], {
    wide: spin > 0 && spin < 1 ? Math.max(0.03, Math.abs(Math.cos(spin * 5 * Math.PI))) : 1,
    tall: 1,
  });
  const signs = [0, ...(behind ? [SCENE] : [])].map(x =>
    transformAroundPoint(post + plate, [500, 950], { x: x - behind, turn: 84 * fell ** 2 }),
  );
  // Painting order does the hiding. The constable comes before the railing and the water, so a
  // fall takes her behind both. The barge floats between the tides at 1040 and 1064, and the duck
  // sits just before the one at 1110, which covers their lower edges.
  return wrapInSvg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', SUN),
    fill('M0 930C200 880 360 900 520 880C700 858 860 890 1000 862V1100H0Z', '#F59A12'),
    markMovablePart('sign four number speed limit', signs.join(''), {
      does: { fell: 'fall drop tip topple break', spin: 'spin turn chang rotat becom whirl' },
    }),
    markMovablePart('constable policewoman officer policeman police cop woman man lady hero', constableAt(now), {
      does: {
        board: 'jump board climb hop leap',
        fall: 'fall slip trip splash',
        run: 'run chas follow hurr rac catch sprint walk go pursu',
      },
      keeps: { wave: 'wav greet stop halt shout whistl wag' },
    }),
    fill('M0 928H1000V962H0Z', WHITE),
    tide(1040, 0, WATER),
    markMovablePart('boat ship barge thing', aboard(barge(now)), {
      does: {
        sink: 'sink drown',
        smoke: 'smok steam puff',
        soar: 'fly flies lift soar jump',
        go: 'go sail driv pass leav mov com travel float drift chug row speed escap rac start',
      },
    }),
    markMovablePart('driver captain sailor boatman thief skipper', aboard(place(driver(now), { x: 130, y: -56 })), {
      does: { go: 'driv sail escap leav steer flee go' },
      keeps: { hello: 'wav greet laugh shout' },
    }),
    tide(1064, 45, '#15727E'),
    markMovablePart('duck bird goose', duckAt(now), {
      does: {
        fly: 'fly flies off take tak',
        dive: 'div under plung',
        away: 'get out way swim mov dodg flee escap hurr leav run avoid jump',
      },
      keeps: { flap: 'flap wav beat flutter danc com bob', quack: 'quack talk speak shout say' },
    }),
    tide(1110, 10, '#105A68'),
    tide(1240, 60, '#0D4858'),
    tide(1400, 20, '#0B3848'),
    tide(1560, 50, DEEP),
    [
      [1196, 150, RED],
      [1252, 250, WHITE],
      [1316, 190, RED],
      [1384, 210, WHITE],
      [1450, 120, RED],
      [1520, 70, WHITE],
    ]
      .map(([y, half, colour], i) => {
        // Rows mix numbers with a colour string, so TypeScript types each element as either, hence
        // the conversions. The streaks fade as the sign falls.
        const x = 500 + (seconds ? 16 * Math.sin(seconds * 2 + i) : 0);
        return path(
          brushStrokePath([
            [x - Number(half), Number(y), 0],
            [x, Number(y) + 5, 17],
            [x + Number(half), Number(y), 0],
          ]),
          { fill: `${colour}`, opacity: 0.75 * (1 - fell) },
        );
      })
      .join(''),
  );
};
