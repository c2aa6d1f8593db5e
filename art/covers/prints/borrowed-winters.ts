/*
 * Draws a winter cover where a crown of snowy firs can shrink onto the head of a small red figure
 * beside a lake. One function works out where the figure stands, and both the figure and the crown
 * use it, so the crown lands on the head even while the figure moves. The cover then layers sky,
 * snow, lake, reflections, crown and figure, and moves the crown in front of the figure partway
 * through the taking. `time` drives the snowfall, and `now` drives the other movements.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  easeWithOvershoot,
  progressOfMovementStage,
  transformAroundPoint,
  warpPaths,
} from '../../lib/movementEffects';
import { circle, polygon, sparkPath } from '../../lib/path';
import { group, path, place, wrapInSvg } from '../../lib/svg';

export const [NIGHT, LAKE, ICE, SHADE, DEEP, RED, WHITE, GOLD] = [
  '#17408A',
  '#0E2C66',
  '#DDF0FF',
  '#8CC0EE',
  '#4A86CC',
  '#DC1630',
  '#FFFFFF',
  '#FFD25A',
];

/**
 * Stacks four tiers from the tip down, then reverses them so the lowest is painted first and upper
 * ones overlap it. For a height of 580 the top tier spans -580 to about -360, and the bottom one
 * ends near the foot at y 0.
 */
const fir = (high: number, wide: number) => {
  const tiers = Array.from({ length: 4 }, (_, i) => {
    const [top, low, half] = [-high + i * high * 0.2, -high * 0.62 + i * high * 0.205, wide * (0.46 + i * 0.18)];
    return {
      whole: polygon([
        [0, top],
        [half, low],
        [-half, low],
      ]),
      side: polygon([
        [0, top],
        [half, low],
        [half * 0.15, low],
      ]),
    };
  });
  return (
    tiers
      .reverse()
      .map(({ whole, side }) => path(whole, { fill: ICE }) + path(side, { fill: SHADE }))
      .join('') + path(circle(0, -high - 8, 13), { fill: GOLD })
  );
};

const BAND = 'M110 700C220 790 780 790 890 700L868 850C760 936 240 936 132 850Z';

const firs = (all: readonly (readonly number[])[], { sway = 0, grow = 0, fall = 0, seconds = 0 }: MovementProgress) =>
  all
    .map(([x, y, high, wide], i) => {
      // Dividing by position makes the sway travel across the row instead of moving all trees at
      // once.
      const wind = 5 * sway * Math.sin(seconds * 3 + x! / 120);
      // Trees topple in four staggered groups, the first from 0 to 0.5 and the last from 0.3 to
      // 0.8. They fall outwards from the centre line, turning about their own foot.
      const down = progressOfMovementStage(fall, 0.1 * (i % 4), 0.5 + 0.1 * (i % 4));
      const drawing = place(fir(high!, wide!), { x, y, turn: (x! - 500) / 24 });
      return transformAroundPoint(drawing, [x!, y!], {
        turn: wind + down * (x! < 500 ? -96 : 96),
        tall: 1 + 0.3 * easeWithOvershoot(grow) * (grow ? 1 : 0),
        wide: 1 + 0.1 * grow,
      });
    })
    .join('');

/**
 * The back row comes first, then the front row with the tallest fir last, and finally the band,
 * which hides the feet.
 */
const crownOf = (now: MovementProgress) =>
  group(
    {},
    path('M110 700C220 620 780 620 890 700C780 790 220 790 110 700Z', { fill: DEEP }),
    firs(
      [
        [236, 690, 230, 70],
        [764, 690, 230, 70],
        [372, 670, 300, 84],
        [628, 670, 300, 84],
      ],
      now,
    ),
    firs(
      [
        [150, 724, 330, 92],
        [850, 724, 330, 92],
        [290, 764, 430, 112],
        [710, 764, 430, 112],
        [500, 780, 580, 138],
      ],
      now,
    ),
    path(BAND, { fill: ICE }),
    path('M640 770C740 756 830 740 890 700L868 850C810 896 720 914 620 914Z', { fill: SHADE }),
    [
      [210, 816],
      [350, 842],
      [650, 842],
      [790, 816],
    ]
      .map(([x, y]) => path(`M${x} ${y! - 36}L${x! + 26} ${y}L${x} ${y! + 36}L${x! - 26} ${y}Z`, { fill: DEEP }))
      .join(''),
  );
/**
 * Evaluated while the module loads, so the helpers and colour constants it uses must be declared
 * above it.
 */
export const crownDrawing = crownOf({});

export const thiefDrawing = group(
  {},
  path(
    'M2 -100C9 -101 12 -93 10 -87L9 -84L24 -100L34 -118L38 -116L30 -96L14 -74L12 -56C22 -38 40 -16 62 0C30 6 -20 5 -34 0C-20 -14 -10 -36 -5 -55L-8 -70C-20 -62 -24 -54 -26 -44L-30 -45C-29 -60 -22 -72 -8 -80L-4 -86C-7 -94 -5 -100 2 -100Z',
    { fill: RED },
  ),
  path(
    'M2 -101C10 -102 13 -93 10 -87C6 -84 0 -84 -4 -87C-8 -94 -5 -101 2 -101ZM-5 -99C-10 -102 -10 -108 -5 -108C0 -108 2 -104 0 -100Z',
    { fill: '#2A0812' },
  ),
);

const posed = ({ dance = 0, wave = 0, run = 0, seconds = 0 }: MovementProgress) => {
  // `run` counts as motion strictly between its ends, so a finished run returns to the still pose.
  const going = run > 0 && run < 1 ? 1 : 0;
  if (!(dance || wave || going)) return thiefDrawing;
  const arm = wave * (0.12 + 0.4 * Math.sin(seconds * 9)) + dance * 0.35 * Math.sin(seconds * 5);
  return warpPaths(thiefDrawing, (x, y) => {
    // Zero above y -50 and one at the feet, so the hem swings while the upper body holds still.
    const skirt = Math.max(0, Math.min(1, (y + 50) / 50));
    // The arm turns about (11, -84). The angle grows with distance, half at x 16 and full from 21,
    // so the shoulder bends without tearing.
    const hand = x > 11 && y < -73 ? arm * Math.min(1, (x - 11) / 10) : 0;
    const [dx, dy] = [x - 11, y + 84];
    const [ax, ay] = hand
      ? [11 + dx * Math.cos(hand) - dy * Math.sin(hand), -84 + dx * Math.sin(hand) + dy * Math.cos(hand)]
      : [x, y];
    return [
      ax * (1 + 0.3 * dance * skirt) +
        skirt * (dance * 9 * Math.sin(seconds * 5 - 0.7) - 7 * going * Math.sin(seconds * 14)),
      ay - skirt * 5 * Math.max(dance, going) * Math.abs(Math.sin(seconds * 7 + x / 16)),
    ];
  });
};

function spot({ dance = 0, run = 0, hop = 0, mirror = 0, climb = 0, seconds = 0 }: MovementProgress) {
  // Besides `dance`, the middle of the `mirror` movement sets the figure dancing, and it settles
  // again before the end.
  const restless = Math.max(
    dance,
    progressOfMovementStage(mirror, 0.3, 0.5) * (1 - progressOfMovementStage(mirror, 0.9, 1)),
  );
  const stride = run > 0 && run < 1 ? 12 * Math.abs(Math.sin(seconds * 13)) : 0;
  const x = 488 + 90 * restless * Math.sin(seconds * 1.8) + 640 * run ** 1.4;
  const y = 902 - 24 * restless * Math.abs(Math.sin(seconds * 5)) - 70 * hop - stride - 500 * climb;
  return { x, y, restless };
}

const standing = (now: MovementProgress) => {
  const { run = 0, bow = 0, turn = 0, seconds = 0 } = now;
  const { x, y, restless } = spot(now);
  const whirl = restless > 0.02 ? Math.cos(seconds * 3.4 * restless) : Math.cos(turn * Math.PI);
  // The sign of `whirl` flips the figure to face the other way, and the width never drops below
  // 0.4, so it doesn't vanish edge-on. The fallback covers a sign of exactly 0.
  return transformAroundPoint(place(posed({ ...now, dance: restless }), { x, y, scale: 2.7 }), [x, y], {
    wide: Math.sign(whirl) * (0.4 + 0.6 * Math.abs(whirl)) || 0.4,
    tall: 1 - 0.22 * bow,
    turn: 6 * restless * Math.sin(seconds * 3.6) + 14 * bow + (run > 0 && run < 1 ? 8 : 0),
  });
};

const worn = (now: MovementProgress) => {
  const { take = 0, lift = 0, melt = 0, shake = 0, seconds = 0 } = now;
  const [small, up] = [progressOfMovementStage(take, 0.15, 0.75), arc(progressOfMovementStage(take, 0.15, 0.85))];
  const { x, y } = spot(now);
  // Ends at 1 - 0.895 = 0.105 of full size. The second factor is a brief pulse of up to 4 percent
  // at the start.
  const size = (1 - 0.895 * small) * (1 + 0.04 * arc(take * 6) * (take < 0.16 ? 1 : 0));
  // The offsets carry the pivot (500, 900) to the head: with the figure at (488, 902) it ends at
  // (495, 618). They depend on the figure's scale of 2.7 and must be adjusted with it.
  return transformAroundPoint(crownOf(now), [500, 900], {
    x: (x - 493) * small + 8 * shake * Math.sin(seconds * 34),
    y: (y - 1184) * small - 170 * up - 240 * lift - (lift ? 14 * Math.sin(seconds * 2) * lift : 0),
    wide: size * (1 + 0.1 * melt),
    tall: size * (1 - 0.86 * melt),
    turn: -6 * up,
  });
};

export const drawBorrowedWintersCover = (time = 0, now: MovementProgress = {}) => {
  const { glow = 0, take = 0, mirror = 0, seconds = 0 } = now;
  const flakes = Array.from({ length: 70 }, (_, i) => {
    // The fall speed is a whole number, so as `time` goes from 0 to 1 each flake drops exactly
    // 1000 or 2000 and the loop has no visible jump. Wrapping at 1000 happens behind the lake,
    // which covers everything from 900 down.
    const fall = 1 + (i % 2);
    const y = ((i * 569.8) % 1000) + time * 1000 * fall;
    return circle(((i * 754.9) % 1000) + Math.sin((time + i / 7) * Math.PI * 2) * 12, y % 1000, 4 + (i % 4) * 2);
  });
  const sparkles = Array.from({ length: 26 }, (_, i) => {
    const shine = glow * Math.max(0, Math.sin(seconds * 4 + i * 2.3));
    return sparkPath(130 + ((i * 331) % 740), 240 + ((i * 197) % 620), 54 * shine);
  });
  const usual = worn(now);
  const stands = standing(now);
  // Reflections map y to 1810 - y, mirroring about 905. The crown's reflection copies its
  // movements, but the figure's uses the still drawing, so it stays in place while she dances. The
  // two tests on `take` at 0.2 exclude each other, so the crown is painted once, first behind the
  // figure and later in front.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: NIGHT }),
    path(circle(500, 520, 430), { fill: '#2458AC' }),
    markMovablePart('snow snowflake', path(flakes.join(''), { fill: WHITE, opacity: 0.9 })),
    path('M0 900H1000V1667H0Z', { fill: LAKE }),
    group({ opacity: 0.3, transform: 'translate(0 1810) scale(1 -1)' }, usual),
    path('M0 900H1000V1667H0Z', { fill: LAKE, opacity: 0.3 }),
    markMovablePart(
      'reflection mirror shadow lake water',
      mirror > 0
        ? group(
            { opacity: 0.75 * progressOfMovementStage(mirror, 0, 0.25), transform: 'translate(0 1810) scale(1 -1)' },
            place(thiefDrawing, { x: 488, y: 902, scale: 2.7 }),
          )
        : '',
      { does: { mirror: 'mov wav danc appear turn look stay remain smil com do' } },
    ),
    take < 0.2 &&
      markMovablePart(
        'crown forest tree wood fir ice castle palace pine',
        usual + (glow ? path(sparkles.join(''), { fill: WHITE }) : ''),
        CROWN,
      ),
    markMovablePart('thief woman girl lady princess queen dress dancer hero', stands, {
      does: {
        take: 'steal tak took grab wear put pick carr crown',
        run: 'run escap flee leav walk go sneak away',
        bow: 'bow curts kneel',
        turn: 'turn look',
        climb: 'climb fly flies ris float',
      },
      keeps: { dance: 'danc spin whirl twirl sway skat pirouet mov sing', wave: 'wav greet', hop: 'jump hop' },
    }),
    take >= 0.2 && markMovablePart('crown forest tree wood fir ice castle palace pine', usual, CROWN),
  );
};

/**
 * Shared by both places the crown can be painted, so it answers to the same words before and after
 * the switch. It is read when the cover is drawn, not at load, which is why it can stand below
 * that function.
 */
const CROWN = {
  does: {
    melt: 'melt drip thaw',
    fall: 'fall break collaps tumbl topple',
    lift: 'ris lift float fly flies',
    glow: 'glow sparkl glitter shin light twinkl gleam',
    grow: 'grow',
    take: 'shrink small',
  },
  keeps: { sway: 'sway wav mov wind danc blow rustl', shake: 'shak trembl crack' },
};
