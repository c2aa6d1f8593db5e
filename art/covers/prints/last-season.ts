/*
 * Builds a 1000 by 1667 theatre cover: a woman's profile whose locks of hair carry lines of
 * lettering, in front of a curtain that can open and close. drawLastSeasonCover passes the same
 * progress values to the profile and the hair, which pick out the fields they need. Letters are
 * laid along each lock, and a word that no longer fits breaks loose at the tip. One seeded
 * generator is handed from lock to lock, so the order of the locks and the number of draws decide
 * how those loose letters scatter.
 */
import { drawLettering } from '../../lib/letters';
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, progressOfMovementStage, transformAroundPoint, warpPaths } from '../../lib/movementEffects';
import {
  type BrushPath,
  brushStrokePath,
  circle,
  parseBrushPath,
  parsePathPoints,
  smooth,
  smoothBrushPath,
} from '../../lib/path';
import { createDrawingRandom, type DrawingRandom } from '../../lib/random';
import { group, path, place, radialGradientFill, wrapInSvg } from '../../lib/svg';

const [RED, WINE, SKIN, BLUSH, PAPER, STRAW, INK, GOLD] = [
  '#C4162E',
  '#8A0A20',
  '#F6CDB0',
  '#E89A86',
  '#FFF6E0',
  '#E8D9B8',
  '#3A1018',
  '#F2B632',
];

const LEAR = [
  'BLOW WINDS AND CRACK YOUR CHEEKS RAGE BLOW',
  'YOU CATARACTS AND HURRICANOES SPOUT',
  'I AM A VERY FOOLISH FOND OLD MAN',
  'NOTHING WILL COME OF NOTHING SPEAK AGAIN',
  'WHO IS IT THAT CAN TELL ME WHO I AM',
  'PRAY DO NOT MOCK ME',
];

/**
 * Each path runs from the root at the head to the tip, and later locks are painted over earlier
 * ones. There are eight locks for six texts, so the last two repeat the first two texts.
 */
const LOCKS: BrushPath[] = [
  parseBrushPath('560 720 70, 650 790 74, 720 890 62, 740 980 40'),
  parseBrushPath('580 660 74, 700 720 78, 790 810 66, 840 910 44'),
  parseBrushPath('580 590 76, 720 620 80, 830 700 68, 890 790 46'),
  parseBrushPath('570 520 78, 720 520 82, 840 570 70, 910 650 46'),
  parseBrushPath('540 450 78, 700 420 82, 830 450 70, 910 510 46'),
  parseBrushPath('500 390 76, 650 330 80, 790 330 70, 890 370 46'),
  parseBrushPath('440 350 70, 570 260 76, 710 220 66, 830 230 44'),
  parseBrushPath('376 344 50, 470 230 62, 600 156 56, 720 130 38'),
];

const SIZE = 0.66;
const letterOf = (letter: string) =>
  letter === ' ' ? { drawing: '', width: 9 } : drawLettering(letter, INK, { weight: 6.4 });
const stepOf = (letter: string) => (letterOf(letter).width + 9) * SIZE;

const blown = (line: BrushPath, { blow = 0, seconds = 0 }: MovementProgress): BrushPath =>
  line.map(([x, y, wide]) => {
    // Points with x up to 540 do not move, so the roots stay on the head, and the pull grows
    // towards the tips. With blow 1, x 740 gives 0.5: a lift of 13 with a swing of up to 23 around
    // it.
    const far = (blow * Math.max(0, x - 540)) / 400;
    return [
      x + far * 16 * Math.cos(seconds * 5 - x / 90),
      y + far * 46 * Math.sin(seconds * 6 - x / 80) - far * 26,
      wide,
    ];
  });

/**
 * Sends one letter off, where turn is its place in the queue from 0 to 1. It starts at turn * 0.6
 * and takes 0.4 of away, so 0 leaves at once and 1 is done just as away reaches 1. The drawing is
 * moved around 0 0, so callers place the result afterwards, not before.
 */
const leftAt = (drawing: string, away: number, turn: number) => {
  const part = progressOfMovementStage(away, turn * 0.6, turn * 0.6 + 0.4);
  const at = {
    x: part * 1100,
    y: -part * (260 + 300 * ((turn * 7) % 1)) + 120 * arc(part * 2),
    turn: part * 300 * (turn - 0.4),
  };
  return part < 1 ? transformAroundPoint(drawing, [0, 0], { ...at, wide: 1 + part }) : '';
};

function words(lock: BrushPath, text: string, lost: DrawingRandom, now: MovementProgress): string {
  const line = smoothBrushPath(lock, 40);
  // Room is measured on the still line and only positions and angles come from the blown one.
  // Otherwise wind could change which word breaks loose, and with it the number of draws taken
  // from lost.
  const seen = now.blow ? blown(line, now) : line;
  const { away = 0 } = now;
  const long = (i: number) => Math.hypot(line[i + 1]![0] - line[i]![0], line[i + 1]![1] - line[i]![1]);
  const end = line.length - 8;
  const turnAt = (i: number) =>
    (Math.atan2(seen[i + 1]![1] - seen[i]![1], seen[i + 1]![0] - seen[i]![0]) * 180) / Math.PI;
  let [k, pieces] = [14, ''];
  for (const word of text.split(' ')) {
    const needed = [...word].reduce((sum, letter) => sum + stepOf(letter), 0);
    let room = 0;
    for (let i = k; i < end; i++) room += long(i);
    // The first word too long for the rest of the lock ends the text: leaving draws its first
    // letters and the words after it are dropped.
    if (needed > room) return pieces + leaving(word, seen[end]!, turnAt(end), lost, away);
    for (const letter of `${word} `) {
      const [x, y] = seen[k]!;
      const drawing = place(letterOf(letter).drawing, { y: -17 * SIZE, scale: SIZE });
      // Letters near the tip have a large k and so a small turn, which makes them fly before those
      // at the root.
      pieces += place(leftAt(drawing, away, 1 - k / line.length), { x, y, turn: turnAt(k) });
      for (let far = stepOf(letter); far > 0 && k < end; k++) far -= long(k);
    }
  }
  return pieces;
}

/**
 * Strings up to four letters out beyond the tip, 70 apart, growing in scale from 0.95 to 1.43.
 * Their places in the queue run from 0.12 down to 0, so the outermost goes first.
 */
const leaving = (word: string, [x, y]: readonly number[], turn: number, lost: DrawingRandom, away: number) =>
  [...word.slice(0, 4)]
    .map((letter, i) => {
      const far = 44 + i * 70;
      return place(leftAt(drawLettering(letter, PAPER, { weight: 7 }).drawing, away, 0.12 - i * 0.04), {
        x: x! + Math.cos((turn * Math.PI) / 180) * far,
        y: y! + Math.sin((turn * Math.PI) / 180) * far - 16 + lost.between(-12, 12),
        scale: 0.95 + i * 0.16,
        turn: turn + lost.between(-34, 34),
      });
    })
    .join('');

const FACE = smooth(
  parsePathPoints(
    '420 300, 356 344, 332 404, 342 436 .6, 316 486, 268 548 .5, 284 572 .6, 326 578 .5, 304 606 .7, 322 622 .3, 308 646 .7, 330 668 .6, 316 716, 346 762, 430 776, 452 860, 420 1010, 700 1010, 640 860, 640 700, 660 520, 600 360',
  ),
);

const robe = () => {
  const tails = parsePathPoints(
    '380 1040, 480 1084, 590 1074, 690 1034, 336 1106, 430 1146, 540 1156, 650 1132, 740 1086',
  ).map(([x, y]) => `M${x} ${y}l-9 36h18Z`);
  return (
    path('M170 1667C190 1300 300 1090 420 1000H660C800 1090 900 1300 920 1667Z', { fill: INK }) +
    path(
      smooth(
        parsePathPoints(
          '410 930, 520 970, 650 930, 740 1010, 800 1110, 660 1180, 520 1200, 370 1170, 270 1090, 340 1000',
        ),
      ),
      { fill: PAPER },
    ) +
    path(tails.join(''), { fill: INK })
  );
};

const line = { fill: 'none', stroke: INK, strokeWidth: 11, strokeLinecap: 'round' };

/**
 * An open of 1 puts the control points of the lid at 426, and 0 puts them at 500. The iris is
 * clipped to the white, so the falling lid hides it; at 0.05 or less only a thick closed line and
 * the brow are left.
 */
const eye = (open: number) => {
  const lid = 500 - 74 * open;
  const white = `M350 482C372 ${lid} 410 ${lid} 438 476C410 502 376 502 350 482Z`;
  return (
    (open > 0.05
      ? path(white, { fill: PAPER }) +
        group(
          { clip: white },
          path(circle(382, 474, 19, 23), { fill: '#2A6A8A' }),
          path(circle(378, 474, 9, 13), { fill: INK }),
        ) +
        path(`M346 484C372 ${lid} 410 ${lid} 440 474`, line)
      : '') +
    path(open > 0.05 ? 'M354 484C376 502 410 502 436 478' : 'M352 478C376 502 410 502 436 476', {
      ...line,
      strokeWidth: open > 0.05 ? 5 : 11,
    }) +
    transformAroundPoint(path('M340 410C372 380 420 380 452 408', line), [396, 400], { y: -14 * open })
  );
};

const note = 'M0 0C-4 -10 -26 -8 -26 6C-26 18 -4 18 0 4V-54L30 -44V-58L0 -70Z';

const profile = (now: MovementProgress) => {
  const { open: woken = 0, turn = 0, blink = 0, talk = 0, sing = 0, smile = 0, cry = 0, seconds = 0 } = now;
  const wide = Math.max(talk * (0.5 + 0.5 * Math.sin(seconds * 14)), sing * (0.75 + 0.25 * Math.sin(seconds * 6)));
  // Weights by place how far a point follows the jaw or the smile: the jaw moves nothing above y
  // 616 or beyond x 520. Face and lips are both bent by it, which keeps them joined.
  const jaw = (x: number, y: number): [number, number] => {
    const fall =
      progressOfMovementStage(y, 616, 634) *
      (1 - progressOfMovementStage(y, 770, 900)) *
      (1 - progressOfMovementStage(x, 380, 520));
    const corner =
      smile *
      progressOfMovementStage(x, 330, 374) *
      (1 - progressOfMovementStage(x, 380, 430)) *
      progressOfMovementStage(y, 590, 610) *
      (1 - progressOfMovementStage(y, 650, 690));
    return [x + fall * wide * 14 + corner * 14, y + fall * wide * 52 - corner * 26];
  };
  const open = Math.max(woken, turn);
  // A blink closes an open eye but opens a shut one: 0.3 gives 0.7 when open is 1, and 0.3 when
  // open is 0.
  const lids = blink && open ? open * (1 - blink) : blink && !open ? blink : open;
  return (
    warpPaths(path(FACE, { fill: SKIN }), jaw) +
    path(circle(424, 606 - smile * 10, 54 + smile * 8, 42), { fill: BLUSH, opacity: 0.7 }) +
    (wide > 0.04 ? path(`M326 614L382 616L340 ${628 + wide * 52}Z`, { fill: INK }) : '') +
    warpPaths(
      path(
        smooth(
          parsePathPoints('328 580 .4, 300 602 .6, 322 620 .3, 306 640 .7, 332 656, 356 640, 378 616 .3, 354 598'),
        ),
        {
          fill: RED,
        },
      ) + (wide > 0.04 ? '' : path('M320 620L374 616', { stroke: WINE, strokeWidth: 6 })),
      jaw,
    ) +
    eye(lids) +
    [0, 1, 2]
      .map(i => {
        // Three copies run a third of a loop apart, each loop lasting 1.6 seconds, so tears and
        // notes keep coming.
        const part = (seconds / 1.6 + i / 3) % 1;
        return (
          (cry > 0.1
            ? path(circle(392 - part * 20, 510 + part * 330, 11, 17), { fill: '#9AD4F0', opacity: cry })
            : '') +
          (sing > 0.05
            ? place(path(note, { fill: GOLD, opacity: Math.min(1, sing * 3) * arc(part) }), {
                x: 270 - part * 190,
                y: 610 - part * 380 + 30 * Math.sin(part * 9 + i),
                scale: 0.9 + part,
                turn: -12,
              })
            : '')
        );
      })
      .join('')
  );
};

const locks = (lost: DrawingRandom, now: MovementProgress) =>
  LOCKS.map((lock, i) => {
    // Locks leave in four staggered groups, the last from 0.39 to 0.89, so all are gone before
    // bald reaches 1.
    const part = progressOfMovementStage(now.bald ?? 0, (i % 4) * 0.13, 0.5 + (i % 4) * 0.13);
    // Built even for a lock that has already left, because words may draw from the shared
    // generator; skipping it would shift the loose letters of the locks that follow.
    const strip =
      path(brushStrokePath(now.blow ? blown(smoothBrushPath(lock), now) : lock), { fill: i % 2 ? PAPER : STRAW }) +
      words(lock, LEAR[i % LEAR.length]!, lost, now);
    return part < 1
      ? transformAroundPoint(strip, [600, 500], { x: part * 900, y: -part * 300 + 160 * arc(part), turn: part * 50 })
      : '';
  }).join('');

const CAP = parsePathPoints(
  '372 330, 450 250, 580 260, 680 360, 720 520, 700 680, 620 760, 560 740, 540 620, 500 500, 440 400',
);

const stageBehind = group(
  {},
  path('M0 0H1000V1667H0Z', { fill: radialGradientFill(['#5A78B8', '#2A3A78', '#141838'], 500, 420, 900) }),
  path(circle(190, 210, 96), { fill: PAPER }),
  path('M840 60L760 300L830 290L740 560L930 240L850 252L920 60Z', { fill: GOLD }),
  path('M-40 0L330 1667H-40ZM1040 0L670 1667H1040Z', { fill: PAPER, opacity: 0.12 }),
);

/**
 * Here long is the opacity of the darker folds, not a length.
 */
const drapery = (long: number) =>
  path('M0 0H1000V1667H0Z', { fill: RED }) +
  path(Array.from({ length: 9 }, (_, i) => `M${i * 120 - 20} 0h54V1667h-54Z`).join(''), { fill: WINE, opacity: long });

/**
 * Each half is squeezed towards its own side edge; open 1 leaves 22% of 500, or 110. The clips
 * overlap by 1 so that no gap shows in the middle when closed.
 */
const halves = (open: number, shade: number) =>
  [0, 1]
    .map(side =>
      transformAroundPoint(
        group({ clip: side ? 'M500 0H1001V1667H500Z' : 'M-1 0H501V1667H-1Z' }, drapery(shade)),
        [side * 1000, 0],
        {
          wide: 1 - 0.78 * open,
          tall: 1,
        },
      ),
    )
    .join('');

export const drawLastSeasonCover = (_time = 0, now: MovementProgress = {}) => {
  const { part = 0, fall = 0, bald = 0, bow = 0, turn = 0 } = now;
  // Head and hair go through the same shift and pivot, so they bow and turn together. The robe
  // gets the shift alone and is painted later, over the foot of the neck.
  const at = (drawing: string) =>
    transformAroundPoint(place(drawing, { x: -64 }), [470, 1000], {
      turn: -13 * bow,
      y: 40 * bow,
      wide: 1 - 0.1 * turn,
      tall: 1,
    });
  // The curtain for fall comes last, over everything: just above 0 its open value is near 1.28,
  // which leaves almost no width, and at 1 it is closed. When bald is set, the skin cap goes under
  // the straw one, which would otherwise fade away to the background.
  return wrapInSvg(
    1000,
    1667,
    markMovablePart('curtain stage background', part ? stageBehind + halves(part, 0.35) : drapery(0.35), {
      does: { part: 'open part draw lift ris rais pull', fall: 'clos fall drop shut com' },
    }),
    markMovablePart('woman queen actress lady girl singer hero eye face mouth lip', at(profile(now)), {
      does: {
        bald: 'bald los',
        open: 'open wak look star',
        smile: 'smil grin laugh happ',
        cry: 'cry cries weep tear sob',
        bow: 'bow nod',
        turn: 'turn',
      },
      keeps: {
        blink: 'blink wink flutter',
        sing: 'sing sang',
        talk: 'talk speak say shout scream recit whisper perform act mov tell',
      },
    }),
    markMovablePart(
      'hair word letter lock line text writing wig',
      at(
        (bald ? path(smooth(CAP), { fill: SKIN }) : '') +
          path(smooth(CAP), { fill: STRAW, opacity: 1 - progressOfMovementStage(bald, 0.5, 0.9) }) +
          locks(createDrawingRandom(4), now) +
          path(circle(552, 700, 22), { fill: GOLD }),
      ),
      {
        does: {
          bald: 'bald los shav cut off',
          away: 'fly flies flew leav away fall scatter vanish disappear escap com go peel',
        },
        keeps: { blow: 'blow wav sway flutter wind mov flow float danc' },
      },
    ),
    markMovablePart('robe dress coat cloak', place(robe(), { x: -64 })),
    fall > 0 && halves(1.28 * (1 - fall), 0.5),
  );
};
