/*
 * Builds the SVG text of a boy whose head holds a slot, with a large coin carrying three candles
 * above it. The movement amounts, 0 unless given, pass to helpers for eyes, mouth, flames, breath
 * and confetti. Blowing is one amount read by several of them at staggered ranges, so cheeks,
 * lips, breath and flames follow in sequence without keeping any state. Head, slot and coin share
 * one transform and nod together, while the body stays still.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { box, circle, sparkPath } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { gradientFillBetween, group, path, place, radialGradientFill, wrapInSvg } from '../../lib/svg';

const [BOARD, CHALK, SKIN, HAIR, GOLD, WOOD] = ['#3A1F78', '#FFFBFF', '#F0D6E8', '#FF8448', '#FFD24A', '#C8843E'];
const fill = (d: string, colour: string, opacity = 1) => path(d, { fill: colour, opacity });
const chalk = (d: string, stroke = CHALK, strokeWidth = 17, opacity = 1) =>
  path(d, { fill: 'none', stroke, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round', opacity });

const dust = (count: number, to: number) => {
  // The generator is made anew from the same number on each call, so no random state carries over
  // from one drawing to the next.
  const random = createDrawingRandom(13);
  return Array.from({ length: count }, () =>
    circle(random.between(60, 940), random.between(60, to), random.between(1, 4.4)),
  ).join('');
};

const PLUM = '#4A1A5A';

const body = group(
  {},
  fill('M430 900H570V980L840 1040C900 1056 920 1110 924 1420H76C80 1110 100 1056 160 1040L430 980Z', '#4A1AA8'),
  fill('M430 900H570V962L500 1090L430 962Z', SKIN),
  fill('M430 962L500 1084L446 1150L352 990ZM570 962L500 1084L554 1150L648 990Z', CHALK),
  fill('M466 1076H534L552 1130L580 1420H420L448 1130Z', GOLD),
  fill('M441 1190L563 1262L567 1310L436 1232ZM432 1310L574 1394V1420H520L428 1364Z', '#D8442E'),
);

/**
 * The eyes are closed at rest, so a blink works both ways. With usual at 1 a full blink gives 0
 * and shuts them; with usual at 0 the same blink gives 1 and opens them.
 */
const lidsOf = ({ open = 0, blink = 0, blow = 0, up = 0 }: MovementProgress) => {
  const usual = Math.max(open, up, progressOfMovementStage(blow, 0, 0.2));
  return usual > 0.5 ? usual * (1 - blink) : Math.max(usual, blink);
};

const eye = (x: number, now: MovementProgress) => {
  const open = lidsOf(now);
  if (open < 0.04) return chalk(`M${x - 60} 660Q${x} 704 ${x + 60} 660`, PLUM, 17);
  const top = 704 - 104 * open;
  // This outline is both the white of the eye and the clip for the iris, so the iris stays within
  // the lids however far they are open.
  const white = `M${x - 60} 660Q${x} ${top - 20} ${x + 60} 660Q${x} 744 ${x - 60} 660Z`;
  const high = Math.max(now.up ?? 0, arc((now.blow ?? 0) * 1.2));
  return (
    fill(white, CHALK) +
    group(
      { clip: white },
      fill(circle(x, 662 - 20 * high, 33), '#5A3AC8') +
        fill(circle(x, 662 - 20 * high, 18), PLUM) +
        fill(circle(x - 10, 650 - 20 * high, 8), CHALK),
    ) +
    chalk(`M${x - 62} 662Q${x} ${top - 22} ${x + 62} 662`, PLUM, 15)
  );
};

const mouth = ({ smile = 0, blow = 0, talk = 0, sing = 0, cry = 0, eat = 0, seconds = 0 }: MovementProgress) => {
  // The mouth shapes are tried in order: blowing, then talking, singing or eating, then smiling,
  // then a plain line that turns down with cry. The first one past 0.05 wins, so a smile gives way
  // to speech.
  const puff = progressOfMovementStage(blow, 0.15, 0.35) * (1 - progressOfMovementStage(blow, 0.8, 1));
  if (puff > 0.05)
    return (
      fill(circle(500, 816, 34 - 8 * puff, 8 + 18 * puff), '#7A2A5A') +
      chalk(circle(500, 816, 34 - 8 * puff, 8 + 18 * puff), '#E07A9A', 9)
    );
  // The wobble factor runs from 0.1 to 1. At full talk the result therefore never drops below
  // 0.05, and the mouth doesn't flick back to another shape between syllables. Singing moves at
  // less than half the speed.
  const said =
    Math.max(talk, sing, eat > 0 && eat < 1 ? 0.6 : 0) * (0.55 + 0.45 * Math.sin(seconds * (sing > talk ? 6 : 13)));
  if (said > 0.05)
    return (
      fill(
        `M436 800Q500 790 564 800Q556 ${812 + 74 * said} 500 ${816 + 78 * said}Q444 ${812 + 74 * said} 436 800Z`,
        '#7A2A5A',
      ) + fill(circle(500, 812 + 56 * said, 26, 12 * said), '#F28AA0')
    );
  if (smile > 0.05)
    return (
      fill(
        `M${430 - 26 * smile} ${806 - 18 * smile}C460 ${842 - 30 * smile} 540 ${842 - 30 * smile} ${570 + 26 * smile} ${806 - 18 * smile}C${560 + 20 * smile} ${842 + 62 * smile} ${440 - 20 * smile} ${842 + 62 * smile} ${430 - 26 * smile} ${806 - 18 * smile}Z`,
        '#7A2A5A',
      ) +
      fill(
        `M${440 - 16 * smile} ${812 - 12 * smile}C470 ${836 - 24 * smile} 530 ${836 - 24 * smile} ${560 + 16 * smile} ${812 - 12 * smile}L548 ${822 + 4 * smile}Q500 ${838 + 4 * smile} 452 ${822 + 4 * smile}Z`,
        CHALK,
      )
    );
  return chalk(
    `M430 ${806 + 30 * cry}C460 ${842 - 50 * cry} 540 ${842 - 50 * cry} 570 ${806 + 30 * cry}`,
    '#7A2A5A',
    17,
  );
};

const head = (now: MovementProgress) => {
  const { blow = 0, cry = 0, smile = 0, seconds = 0 } = now;
  // The cheeks fill early in the blow and are flat again by about 0.39, where blow * 2.6 reaches
  // 1.
  const full = arc(blow * 2.6) * (blow < 0.39 ? 1 : 0);
  return group(
    {},
    fill(`${circle(246, 640, 50, 66)}${circle(754, 640, 50, 66)}`, SKIN),
    fill('M250 500C240 780 340 930 500 930C660 930 760 780 750 500C740 300 260 300 250 500Z', SKIN),
    full > 0.02 && fill(`${circle(330, 780, 60 + 34 * full)}${circle(670, 780, 60 + 34 * full)}`, SKIN),
    fill(
      'M222 640C190 500 210 330 330 300H670C790 330 810 500 778 640C730 560 728 500 700 470C600 500 420 500 350 440C320 500 250 540 222 640Z',
      HAIR,
    ),
    fill(
      `${circle(330, 760 - 10 * smile, 52 + 12 * full, 34 + 16 * full)}${circle(670, 760 - 10 * smile, 52 + 12 * full, 34 + 16 * full)}`,
      '#F28AA0',
      0.7,
    ),
    eye(390, now) + eye(610, now),
    mouth(now),
    cry > 0.1 &&
      [390, 610]
        .flatMap(x => [0, 0.5].map(at => ({ x, part: (seconds / 1.3 + at + x / 900) % 1 })))
        .map(({ x, part }) => fill(circle(x, 710 + 210 * part, 13, 18), '#8AC8FF', cry))
        .join(''),
  );
};

const flame = (x: number, i: number, { blow = 0, out = 0, glow = 0, seconds = 0 }: MovementProgress) => {
  // Either blowing or going out can end a flame, whichever is further along. Candles go one after
  // another: under blow the first dies between 0.42 and 0.54 and the third between 0.58 and 0.70,
  // after the breath has set off at 0.25.
  const gone = Math.max(
    progressOfMovementStage(blow, 0.42 + i * 0.08, 0.54 + i * 0.08),
    progressOfMovementStage(out, i * 0.25, i * 0.25 + 0.3),
  );
  const size = (1 - gone) * (1 + 0.5 * glow);
  const lean = 46 * arc((blow - 0.32) / 0.3) + (seconds ? 5 * Math.sin(seconds * 11 + i * 2) : 0);
  const fire = fill(`M${x} -92C${x + 24} -62 ${x + 14} -42 ${x} -42C${x - 14} -42 ${x - 24} -62 ${x} -92Z`, HAIR);
  // This is false until the flame is more than half gone, so the return falls back to an empty
  // string; otherwise the word false would be joined into the SVG text.
  const smoke =
    gone > 0.5 &&
    [0, 1, 2]
      .map(k => {
        const part = (seconds * 0.6 + k / 3) % 1;
        return fill(circle(x + 14 * Math.sin(part * 7 + i), -50 - 130 * part, 6 + 13 * part), CHALK, 0.55 * (1 - part));
      })
      .join('');
  return (
    (glow
      ? fill(
          circle(x, -66, 60),
          radialGradientFill(['rgba(255,240,170,0.9)', 'rgba(255,200,80,0)'], x, -66, 60),
          glow * (1 - gone),
        )
      : '') +
    (size > 0.03
      ? transformAroundPoint(fire, [x, -42], {
          wide: size,
          turn: lean,
          tall: size * (seconds ? 1 + 0.08 * Math.sin(seconds * 17 + i) : 1),
        })
      : '') +
    (smoke || '')
  );
};

/**
 * eat is taken out and the other amounts go on to the flames. Bites come at 0.2, 0.45 and 0.7,
 * each replacing a candle with an ellipse in the colour of the coin's inner disc, which makes the
 * cake beneath look eaten away.
 */
const fee = ({ eat = 0, ...now }: MovementProgress) =>
  group(
    {},
    fill(circle(0, 0, 216), GOLD) + fill(circle(0, 0, 186), '#FFE9A8'),
    fill('M-92 40C-92 10 92 10 92 40V104H-92Z', '#F28AA0') +
      fill('M-92 40C-92 10 92 10 92 40C70 74 46 40 22 66S-30 44 -52 66S-84 60 -92 40Z', CHALK),
    [-48, 0, 48]
      .map((x, i) =>
        eat > 0.2 + i * 0.25
          ? fill(circle(x - 10, 30, 62, 80), '#FFE9A8')
          : fill(box(x - 8, -34, 16, 56, 5), BOARD) + flame(x, i, now),
      )
      .join(''),
  );

const breath = ({ blow = 0 }: MovementProgress) => {
  // The breath lasts from blow 0.25 to 0.65. The gap of 1400 is longer than the curve, so a single
  // dash of 190 is seen, and the falling offset pushes it along: at blow 0.45 part is 0.5 and the
  // dash has moved 450.
  const part = (blow - 0.25) / 0.4;
  if (part <= 0 || part >= 1) return '';
  return [-1, 1]
    .map(side =>
      [0, 46]
        .map(off =>
          path(
            `M${500 + side * 60} ${830 + off / 3}C${500 + side * (330 + off)} 880 ${500 + side * (400 + off)} 380 ${500 + side * (110 + off / 2)} ${170 + off}`,
            {
              fill: 'none',
              stroke: CHALK,
              strokeWidth: 11,
              strokeLinecap: 'round',
              strokeDasharray: '190 1400',
              strokeDashoffset: -part * 900,
              opacity: 0.85 * arc(part),
            },
          ),
        )
        .join(''),
    )
    .join('');
};

const confetti = ({ party = 0, seconds = 0 }: MovementProgress) =>
  party <= 0
    ? ''
    : Array.from({ length: 90 }, (_, i) => {
        const speed = 330 + ((i * 67) % 240);
        // Pieces start above the picture, and the remainder keeps a negative y negative, so they
        // enter from the top. For i = 1, after 2 seconds at speed 397 with party 1, y is -1727 +
        // 794 + 900 = -33, just short of the edge. Later they wrap at 1900, below the bottom.
        const y = ((i * 173) % 1900) - 1900 + seconds * speed + party * 900;
        const x = ((i * 389) % 1000) + 30 * Math.sin(seconds * 3 + i);
        const colour = [GOLD, '#FF5A8A', '#5AD8E8', CHALK, HAIR][i % 5]!;
        const piece = i % 3 ? box(-14, -8, 28, 16, 3) : sparkPath(0, 0, 34);
        // Two in three pieces are strips that seem to tumble as the cosine flattens them, with 0.1
        // standing in for a height of exactly 0.
        return place(
          transformAroundPoint(fill(piece, colour), [0, 0], { tall: i % 3 ? Math.cos(seconds * 7 + i) || 0.1 : 1 }),
          {
            x,
            y: y % 1900,
            turn: seconds * 150 + i * 40,
          },
        );
      }).join('');

export const drawHollinMoorCover = (_time = 0, now: MovementProgress = {}) => {
  const { nod = 0, shake = 0, drop = 0, pop = 0, twinkle = 0, party = 0, seconds = 0 } = now;
  // The pivot at (500, 930) is the base of the neck, so the head tilts there and stays joined to
  // the still body.
  const at = (drawing: string) =>
    transformAroundPoint(drawing, [500, 930], {
      turn: 9 * shake * Math.sin(seconds * 8),
      y: 26 * nod,
      tall: 1 - 0.04 * nod,
    });
  const stars = [
    [120, 330, 44],
    [884, 410, 34],
    [206, 128, 24],
    [820, 110, 20],
  ].map(([x, y, size], i) =>
    fill(sparkPath(x!, y!, size! * (1 + 0.7 * twinkle * Math.sin(seconds * 6 + i * 1.7) + 0.4 * party)), GOLD),
  );
  // The coin is clipped at y 310, level with the slot. A full drop moves its centre from 234 to
  // 544, which puts its top at 328, so it has gone completely into the head. The clip sits inside
  // the head's transform and tilts with it. The table is painted after the body to cover its lower
  // edge, and the confetti comes last, in front of everything.
  return wrapInSvg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', radialGradientFill(['#7A4AD8', BOARD, '#1E0E46'], 500, 230, 900)),
    fill(dust(90, 1380), CHALK, 0.35),
    markMovablePart('star confetti sparkle balloon party streamer', stars.join(''), {
      does: { party: 'com fall rain drop down fly flies appear party celebrat confetti pour burst pop' },
      keeps: { twinkle: 'twinkl sparkl shin blink glow glitter danc flicker mov' },
    }),
    markMovablePart('boy man pupil student kid child face eye mouth hero head son', body + at(head(now)), {
      does: {
        blow: 'blow puff extinguish',
        eat: 'eat bit chew swallow',
        open: 'open wak star look see light glow',
        smile: 'smil grin laugh cheer',
        cry: 'cry cries weep tear sad',
      },
      keeps: {
        blink: 'blink wink',
        talk: 'talk speak say tell whisper shout count',
        sing: 'sing sang',
        nod: 'nod',
        shake: 'shak',
      },
    }),
    at(fill(box(262, 288, 476, 44, 22), '#24104E')),
    at(
      group(
        { clip: 'M0 -1000H1000V310H0Z' },
        markMovablePart(
          'coin pie fee candle cake flame fire birthday light money',
          transformAroundPoint(place(fee(now), { x: 500, y: 234, turn: -7 }), [500, 234], {
            y: 310 * drop ** 1.5 - 60 * arc(drop * 3) * (drop < 0.33 ? 1 : 0) - 900 * pop ** 2,
            wide: pop ? Math.cos(pop * 16) : 1,
            tall: 1,
          }),
          {
            does: {
              blow: 'blow puff extinguish',
              drop: 'drop fall sink insert slid into swallow',
              pop: 'pop jump fly flies ris leav com',
              out: 'out off die',
              glow: 'light lit burn glow shin flicker bright warm',
            },
          },
        ),
      ),
    ),
    breath(now),
    fill('M0 1400H1000V1460H0Z', '#E0A05A') +
      fill('M0 1460H1000V1667H0Z', gradientFillBetween([WOOD, '#A8862E'], 0, 1460, 0, 1667)),
    confetti(now),
  );
};
