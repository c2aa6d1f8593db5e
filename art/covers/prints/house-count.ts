/*
 * Builds the animated cover with the house, its hands and the girl as one SVG string from the
 * current movement progress. Small helpers each draw one part in house coordinates, and
 * drawHouseCountCover places them with a shared function, so house, hands, chimney and girl sway,
 * walk off and rise together. The chalk squares and the counted number stay in page coordinates.
 * Later arguments of wrapInSvg lie on top, so the order of the parts decides what hides what.
 */
import { drawLettering } from '../../lib/letters';
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { easeWithOvershoot, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { type BrushPath, box, brushStrokePath, circle, parseBrushPath } from '../../lib/path';
import { group, path, place, wrapInSvg } from '../../lib/svg';
import { drawGirlAtHouse } from './house-count-girl';

export const [OCHRE, HOUSE, ROOF, BONE, SHADE, LIGHT, RED] = [
  '#D9A420',
  '#1E1424',
  '#3A2440',
  '#F4EBD8',
  '#C8B898',
  '#FFE680',
  '#D4202A',
];

/**
 * The origin is at the wrist, with the fingers pointing up. A larger gap pushes the two outer
 * fingers aside, the tips by the full gap and the joints by 0.7 of it, which opens a slit to look
 * through.
 */
function hand(gap: number): string {
  const bone = (d: string, wide: number, colour: string) =>
    path(d, { fill: 'none', stroke: colour, strokeWidth: wide, strokeLinecap: 'round', strokeLinejoin: 'round' });
  const fingers = [
    'M-58 -110L-84 -214L-92 -290',
    'M-18 -120L-30 -250L-34 -336',
    `M24 -120L${24 + gap * 0.7} -240L${22 + gap} -326`,
    `M62 -100L${74 + gap * 0.7} -196L${80 + gap} -262`,
  ].join('');
  const thumb = 'M-50 -40L-122 -106L-144 -168';
  const palm = 'M-84 -116C-86 -60 -60 -10 -44 30H46C66 -10 92 -60 86 -116C50 -150 -50 -150 -84 -116Z';
  // The wide dark strokes must come before the narrower pale ones: 60 under 42 leaves a dark edge
  // of 9 on both sides of a finger.
  return (
    bone(fingers, 60, HOUSE) +
    bone(thumb, 62, HOUSE) +
    bone(fingers, 42, BONE) +
    bone(thumb, 44, BONE) +
    path(palm, { fill: BONE }) +
    bone('M-46 -104V-60M-10 -112V-60M28 -108V-60', 8, SHADE)
  );
}

/**
 * Index 0 is the nearest and largest square. These are page coordinates, and the stops in the
 * girl's file have to land on them after the house scaling: her stop at y 1262 becomes 1262 * 0.8
 * + 6, about 1016, inside the square that runs from 980 to 1052. Change one table or the scaling
 * and the other must follow.
 */
const SQUARES: readonly (readonly [y: number, high: number, wide: number])[] = [
  [1306, 156, 296],
  [1172, 116, 246],
  [1066, 90, 208],
  [980, 72, 176],
];

/**
 * Built once when the module loads. The factor 0.009 is half the lettering scale of 0.018, which
 * centres a number on x 500 whatever its width.
 */
const hopscotch = ['1', '2', '3', '4'].map((number, i) => {
  const [y, high, wide] = SQUARES[i]!;
  const { drawing, width } = drawLettering(number, i === 3 ? RED : BONE, { weight: 7 });
  return (
    path(
      `M${500 - wide / 2} ${y + high}L${500 - wide / 2 + 12} ${y}H${500 + wide / 2 - 12}L${500 + wide / 2} ${y + high}Z`,
      { fill: 'none', stroke: BONE, strokeWidth: 8, strokeLinejoin: 'round' },
    ) + place(drawing, { x: 500 - width * high * 0.009, y: y + high * 0.2, scale: high * 0.018 })
  );
});

/**
 * Both strokes need the same number of points, because points are paired by index. A part above 1
 * is allowed and carries the points beyond the target.
 */
const mix = (from: BrushPath, to: BrushPath, part: number): BrushPath =>
  from.map((point, i) => point.map((value, k) => value + (to[i]![k]! - value) * part) as BrushPath[0]);

/**
 * At rest the hands lie over the two windows; away or wave carries them to the page edges at x 0
 * and 1000. The arm strokes are mixed with the same value as the hand positions, so wrists and
 * arms stay joined. While neither movement runs, off is set to 0 without relying on the easing.
 */
function hands({ away = 0, peek = 0, wave = 0, clap = 0, seconds = 0 }: MovementProgress): string {
  const gone = Math.max(easeWithOvershoot(away), wave);
  const off = away || wave ? gone : 0;
  const swing = wave * 16 * Math.sin(seconds * 9);
  const left = mix(
    parseBrushPath('200 1010 120, 84 990 104, 110 890 92, 300 860 84'),
    parseBrushPath('200 1010 120, 90 1030 104, 6 960 92, 0 850 84'),
    off,
  );
  const right = mix(
    parseBrushPath('800 1010 120, 916 990 104, 890 890 92, 700 860 84'),
    parseBrushPath('800 1010 120, 910 1030 104, 994 960 92, 1000 850 84'),
    off,
  );
  return (
    path(brushStrokePath(left) + brushStrokePath(right), { fill: HOUSE }) +
    place(hand(6 + 72 * peek + 20 * off), {
      x: 322 - 322 * off + 120 * clap,
      y: 850 - 16 * off,
      turn: 6 - 16 * off + swing,
    }) +
    place(hand(78 - 40 * off), {
      x: 690 + 310 * off - 130 * clap,
      y: 850 - 16 * off,
      turn: -4 + 14 * off - swing,
      flip: true,
    })
  );
}

/**
 * The right pupil is drawn at all times, since the right hand rests with its fingers spread; the
 * left one appears only when some movement uncovers or uses it. As at goes from 0 to 1, the pupils
 * move from (316, 640) and (636, 582) to (340, 690) and (660, 690), level and centred in their
 * windows.
 */
function eyes({ away = 0, peek = 0, wave = 0, shut = 0, look = 0, stare = 0 }: MovementProgress): string {
  const seen = Math.max(away, peek, wave, look, stare);
  const at = Math.max(away, wave, stare);
  // A lid reaches down to y 804 when fully shut, just past the window's bottom at 800, and is
  // clipped to the window shape. Below the threshold it is an empty string, which also skips the
  // clipping group.
  const lid = (x: number) =>
    shut > 0.02 ? path(`M${x - 122} 480H${x + 122}V${490 + 314 * shut}H${x - 122}Z`, { fill: ROOF }) : '';
  const pupil = (x: number, y: number) =>
    path(circle(x, y, 38 + 10 * at), { fill: HOUSE }) + path(circle(x - 10, y - 10, 10), { fill: LIGHT });
  const window = (x: number) => `M${x - 118} 800V610a118 118 0 0 1 236 0V800Z`;
  return (
    [340, 660].map(x => path(window(x), { fill: LIGHT })).join('') +
    (seen > 0.02 ? pupil(340 - 24 * (1 - at) + 60 * look, 640 + 50 * at) : '') +
    pupil(636 + 24 * at + 50 * look, 582 + 108 * at) +
    [340, 660].map(x => lid(x) && group({ clip: window(x) }, lid(x))).join('')
  );
}

function door({ count = 0, talk = 0, smile = 0, gape = 0, eat = 0, seconds = 0 }: MovementProgress): string {
  // The mouth is timed to the girl's file: she is drawn in between 0.3 and 0.7 of eat, so it opens
  // before that and closes only from 0.7 on.
  const open = Math.max(gape, progressOfMovementStage(eat, 0, 0.35) * (1 - progressOfMovementStage(eat, 0.7, 0.85)));
  // Counting makes 62 / 2π, or nearly ten, swings over the whole movement, about one for each
  // number shown by counted.
  const said = Math.max(
    count > 0 && count < 1 ? 0.5 + 0.5 * Math.sin(count * 62) : 0,
    talk * (0.5 + 0.5 * Math.sin(seconds * 12)),
  );
  const usual = path(box(430, 930, 140, 220, 70), { fill: LIGHT });
  return (
    (smile < 1
      ? transformAroundPoint(usual, [500, 1150], { tall: 1 - 0.35 * said, wide: 1 + 0.3 * said, opacity: 1 - smile })
      : '') +
    (open > 0
      ? path(box(430 - 60 * open, 930 - 20 * open, 140 + 120 * open, 230 + 20 * open, 70), { fill: '#6B1226' }) +
        path(`M${440 - 50 * open} 1150C${450 - 50 * open} 1060 ${550 + 50 * open} 1060 ${560 + 50 * open} 1150Z`, {
          fill: RED,
        }) +
        path([0, 1, 2, 3].map(i => `M${410 + i * 46} ${918}h42l-21 ${46 * open}Z`).join(''), { fill: BONE })
      : '') +
    (smile > 0
      ? path(
          `M340 ${950 - 30 * smile}Q500 1030 660 ${950 - 30 * smile}Q${610} 1130 500 1134Q${390} 1130 340 ${950 - 30 * smile}Z`,
          { fill: LIGHT, opacity: smile },
        )
      : '')
  );
}

const chimney = path('M610 240V70h-14V40h124v30h-14V330Z', { fill: HOUSE });
const smoke = ({ smoke = 0, seconds = 0 }: MovementProgress) =>
  smoke > 0.02
    ? [0, 1, 2, 3, 4]
        .map(i => {
          // Five puffs share one cycle, a fifth apart. A puff has faded to nothing when its part
          // reaches 1, so its jump back to the chimney is not seen.
          const part = (seconds * 0.45 + i / 5) % 1;
          return path(circle(658 + 130 * part ** 2 + 20 * Math.sin(part * 8), 30 - 330 * part, 24 + 60 * part), {
            fill: BONE,
            opacity: smoke * 0.8 * (1 - part),
          });
        })
        .join('')
    : '';

const walls = (now: MovementProgress) =>
  path('M180 1140V430H820V1140Z', { fill: HOUSE }) +
  path('M120 450L500 110L880 450Z', { fill: ROOF }) +
  path(circle(500, 330, 46), { fill: LIGHT }) +
  path('M500 284V376M454 330H546', { stroke: ROOF, strokeWidth: 9 }) +
  eyes(now);

export const houseDrawing = group({}, drawGirlAtHouse({}), chimney, walls({}), hands({}), door({}));

/**
 * Repeats the outline of the chalk square with the same index, so the two shapes have to be
 * changed together.
 */
const lit = (i: number, far: number) => {
  const [y, high, wide] = SQUARES[i]!;
  return path(
    `M${500 - wide / 2} ${y + high}L${512 - wide / 2} ${y}H${488 + wide / 2}L${500 + wide / 2} ${y + high}Z`,
    { fill: LIGHT, opacity: 0.55 * far },
  );
};

/**
 * Shows 1 to 10, each popping up to size during the first third of its turn. At count 0.35 the
 * number is 1 + floor(3.5) = 4 and beat is already 1. A count of 1 needs both special cases: the
 * sum would give 11, and the remainder would be 0, restarting the pop.
 */
const counted = (count: number) => {
  if (count <= 0) return '';
  const number = Math.min(10, 1 + Math.floor(count * 10));
  const { drawing, width } = drawLettering(`${number}`, HOUSE, { weight: 7.4, hasStars: false });
  const beat = Math.min(1, ((count * 10) % 1) * 3);
  return transformAroundPoint(place(drawing, { x: 150 - width * 2, y: 130, scale: 4 }), [150, 200], {
    wide: count === 1 ? 1 : easeWithOvershoot(beat),
  });
};

export const drawHouseCountCover = (_time = 0, now: MovementProgress = {}) => {
  const { count = 0, dance = 0, play = 0, down = 0, off = 0, rise = 0, glow = 0, seconds = 0 } = now;
  // The pivot at y 918 is the foot of the walls after scaling, 1140 * 0.8 + 6, so leaning and
  // stretching leave the house standing on its base. An off of 1 shifts by 1100, more than the
  // page width.
  const at = (drawing: string) => {
    const own = place(drawing, { x: 100, y: 6, scale: 0.8 });
    const beat = dance * Math.sin(seconds * 7);
    const step = off > 0 && off < 1 ? Math.sin(seconds * 8) : 0;
    return transformAroundPoint(own, [500, 918], {
      x: 1100 * off,
      turn: 4 * beat + 5 * step,
      tall: 1 + 0.05 * Math.abs(beat),
      y: -34 * (dance * Math.abs(beat) + Math.abs(step)) - 1200 * rise ** 1.7,
    });
  };
  // The girl is normally drawn before the house and so stands behind it. These movements bring her
  // out in front, and she is then added after the hands instead.
  const isDown = Math.max(play, down, now.eat ?? 0, now.leave ?? 0) > 0;
  const small = markMovablePart('girl child kid daughter doll person sister she', at(drawGirlAtHouse(now)), {
    does: {
      play: 'play hopscotch',
      hide: 'hid behind',
      peek: 'peek look peep',
      leave: 'run escap flee leav away',
      down: 'down off fall slid climb com',
    },
    keeps: { hello: 'wav greet hello', hop: 'jump hop bounc danc skip' },
  });
  const does = {
    peek: 'peek peep spread spy cheat',
    away: 'tak away remov lower drop uncover reveal show open surpris boo put see',
    clap: 'clap cover',
  };
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: OCHRE }),
    path('M0 908H1000V1667H0Z', { fill: '#6B2A3A' }),
    markMovablePart(
      'number hopscotch square chalk',
      hopscotch
        .map((square, i) => square + (glow ? lit(i, progressOfMovementStage(glow, i * 0.22, i * 0.22 + 0.2)) : ''))
        .join(''),
      { does: { glow: 'light lit glow shin count appear flash' } },
    ),
    isDown ? '' : small,
    markMovablePart('chimney smoke', at(smoke(now) + chimney), { does: { smoke: 'smok com puff ris go' } }),
    markMovablePart('house building monster eye window face door mouth home hero', at(walls(now) + door(now)), {
      does: {
        count: 'count',
        off: 'walk run leav go',
        rise: 'fly flies ris lift',
        smile: 'smil grin laugh happ',
        eat: 'eat swallow bit devour gobbl',
        gape: 'mouth door scream roar yawn',
        ...does,
        stare: 'look star watch turn wak',
      },
      keeps: {
        shut: 'blink wink',
        wave: 'wav greet',
        talk: 'talk speak say sing tell whisper',
        dance: 'danc jump hop shak wobbl bounc mov sway',
      },
    }),
    markMovablePart('hand finger arm', at(hands(now)), { does, keeps: { shut: 'blink', wave: 'wav greet wiggl mov' } }),
    isDown ? small : '',
    counted(count),
  );
};
