/*
 * Builds the SVG text of a dial telephone with a finger coming out of the middle of its dial.
 * Movement amounts come in as a record and default to 0, and small helpers turn them into a bent
 * finger, a coiling cord, a dial angle or drifting smoke. Body, dial, finger and slime go through
 * one shared transform, so they shake, swell and disappear as a unit, while the handset has its
 * own. The order of the arguments at the end is the painting order.
 */
import { drawLettering } from '../../lib/letters';
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  drawFlungPieces,
  easeWithOvershoot,
  progressOfMovementStage,
  transformAroundPoint,
  warpPaths,
} from '../../lib/movementEffects';
import { circle, smooth } from '../../lib/path';
import { fill, gradientFillBetween, group, path, place, radialGradientFill, stop, wrapInSvg } from '../../lib/svg';

const [RED, DEEP, CREAM, BLACK, GREEN, SKIN] = ['#E6352E', '#A8161E', '#FBF3DC', '#14221A', '#C8F25A', '#CFE6B4'];
const line = (d: string, strokeWidth: number, stroke: string, opacity = 1) =>
  path(d, { fill: 'none', stroke, strokeWidth, strokeLinecap: 'round', opacity });
const [X, Y] = [500, 630];

/**
 * Angles are measured clockwise from straight up in steps of 45 degrees. i = 0 gives -157.5
 * degrees, so digit 1 sits at the lower left, about (391, 892), and digit 8 mirrors it at the
 * lower right. The digit is drawn at scale 2.2, so 1.1 times its width is the half that centres
 * it.
 */
const hole = (i: number) => {
  const at = ((i - 3.5) * 45 * Math.PI) / 180;
  const [x, y] = [X + Math.sin(at) * 284, Y - Math.cos(at) * 284];
  const digit = drawLettering(`${i + 1}`, CREAM, { weight: 6.6 });
  return (
    fill(circle(x, y + 7, 84), '#B08A3E') +
    fill(circle(x, y, 78), BLACK) +
    place(digit.drawing, { x: x - digit.width * 1.1, y: y - 37, scale: 2.2 })
  );
};

const finger = ({ beckon = 0, seconds = 0 }: MovementProgress) => {
  const shape = smooth([
    [-66, 180],
    [-60, 60],
    [-66, -20],
    [-50, -130],
    [-32, -226],
    [20, -268],
    [72, -236],
    [78, -160],
    [62, -60],
    [64, 20],
    [66, 180],
  ]);
  const drawing =
    path(shape, { fill: '#5E5030', opacity: 0.4, transform: 'translate(22 12)' }) +
    fill(shape, gradientFillBetween(['#8FB878', SKIN, '#E6F6CE'], -70, 0, 90, -40)) +
    fill(
      smooth([
        [-16, -170],
        [-12, -236],
        [26, -290],
        [60, -240],
        [54, -166],
        [18, -146],
      ]),
      '#D0282C',
    ) +
    line('M4 -180Q4 -226 22 -250', 9, '#FF9A8A') +
    line('M-34 -44Q4 -62 42 -40M-38 -20Q4 -36 44 -16M-34 2Q4 -8 40 6', 6, '#6E9A5E');
  if (!beckon) return drawing;
  const most = beckon * (0.3 + 0.3 * Math.sin(seconds * 8));
  return warpPaths(drawing, (x, y) => {
    // The bend grows from nothing at y 40 to full at y -90, so a point at y -25 gets half. Below y
    // 40 both the angle and far are 0 and points come back unchanged, which keeps the base of the
    // finger still while the tip curls.
    const far = Math.max(0, Math.min(1, (40 - y) / 130));
    const turn = most * far;
    return [
      x * Math.cos(turn) - (y - 20) * Math.sin(turn) * far,
      20 + (x * Math.sin(turn) + (y - 20) * Math.cos(turn)) * (1 - 0.1 * most * far),
    ];
  });
};

/**
 * The loops are 64 apart but 80 wide, so their outlines overlap into a coil. With curl at 0 the
 * seconds drop out and the cord hangs still.
 */
const cord = ({ curl = 0, seconds = 0 }: MovementProgress) =>
  Array.from({ length: 15 }, (_, i) =>
    circle(
      60 + i * 64,
      1450 + Math.sin(i * 0.5 + curl * seconds * 5) * 40 * (1 + curl),
      40 + 8 * curl * Math.sin(seconds * 7 + i),
      58,
    ),
  ).join('');

const dialled = (dial: number) => {
  // Besides giving the rest position, this keeps the digit index within 0 to 2: a dial of exactly
  // 1 would give 3, which is past the end of the list.
  if (dial <= 0 || dial >= 1) return 0;
  const [digit, part] = [Math.floor(dial * 3), (dial * 3) % 1];
  const far = [210, 130, 290][digit]!;
  const back = Math.max(0, (part - 0.42) / 0.58);
  // One run dials three digits, each winding up until 0.36, pausing until 0.42 and returning in
  // nine clicks with a short rest in each. For dial 0.5 the digit is 1 and part is 0.5, so far is
  // 130 and back about 0.14, which puts it in the second click.
  const clicked = (Math.floor(back * 9) + progressOfMovementStage((back * 9) % 1, 0.3, 0.9)) / 9;
  return far * progressOfMovementStage(part, 0, 0.36) * (1 - clicked);
};

const smoke = (x: number, y: number, { smoke = 0, seconds = 0 }: MovementProgress) =>
  Array.from({ length: 9 }, (_, i) => {
    // Nine puffs share one cycle at equal offsets. Opacity is 0 at both ends of the cycle, so the
    // jump from the top back to the source is not seen.
    const part = (seconds * 0.42 + i / 9) % 1;
    const size = (34 + 120 * part) * Math.min(1, smoke * 1.6);
    return path(circle(x + Math.sin(part * 6 + i) * (30 + 90 * part), y - part * 420, size), {
      fill: i % 2 ? GREEN : '#7AD02A',
      opacity: 0.75 * smoke * (1 - part) * Math.min(1, part * 6),
    });
  }).join('');

const HANDSET =
  'M60 84C60 36 120 20 200 34C400 62 600 62 800 34C880 20 940 36 940 84V196C940 230 918 246 884 246H764C730 246 714 236 708 212C696 176 304 176 292 212C286 236 270 246 236 246H116C82 246 60 230 60 196Z';
const handset = fill(HANDSET, DEEP) + line('M104 84C130 64 170 66 210 74C400 100 600 100 780 76', 15, '#E8564A', 0.9);

const SHAKES = 'ring shak vibrat buzz trembl rattl call jump danc mov';

export const drawFlatNineCover = (_time = 0, now: MovementProgress = {}) => {
  const { ring = 0, lift = 0, out = 0, back = 0, drip = 0, burst = 0, seconds = 0 } = now;
  const shiver = ring * Math.sin(seconds * 46);
  // burst has two phases. Up to 0.3 the phone swells to 1.14 times its width, and from there down
  // returns an empty string and blown starts to rise, so flying pieces take the place of the body.
  // At burst 0.65 blown is 0.5.
  const isWhole = burst < 0.3;
  const down = (drawing: string) =>
    isWhole
      ? transformAroundPoint(drawing, [500, 1330], {
          wide: 1 + 0.14 * progressOfMovementStage(burst, 0, 0.3),
          turn: 1.6 * shiver,
          y: 150 * progressOfMovementStage(lift, 0, 0.7),
        })
      : '';
  // The second factor holds this at exactly 0 while lift is 0, whatever the easing gives there, so
  // a resting handset stays on its cradle.
  const up = easeWithOvershoot(lift) * (lift ? 1 : 0);
  const rings = [0, 1, 2].map(i => {
    const part = (seconds * 1.5 + i / 3) % 1;
    return line(
      `M${60 - 90 * part} ${120 - 60 * part}Q${-20 - 130 * part} 260 ${40 - 90 * part} ${400 + 60 * part}M${940 + 90 * part} ${120 - 60 * part}Q${1020 + 130 * part} 260 ${960 + 90 * part} ${400 + 60 * part}`,
      13,
      CREAM,
      ring * arc(part),
    );
  });
  // Three drops fall during one run of drip. Each hangs for the first 30 percent of its turn and
  // then speeds up with the square, reaching almost 600 units down.
  const fallen = (drip * 3) % 1;
  const blown = Math.max(0, (burst - 0.3) / 0.7);
  // The finger must come after the black centre it rises from. Its clip joins that circle to a
  // strip above the dial's middle, so the finger can reach out over the upper rim but stays hidden
  // behind the lower one.
  return wrapInSvg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', radialGradientFill(['#8AD07A', '#3A9A5E', '#3E7052', '#10261C'], 500, 520, 1000)),
    fill('M0 1270H1000V1667H0Z', '#10261C'),
    markMovablePart('cord cable wire', line(cord(now), 15, '#7A1018'), {
      keeps: { curl: 'wiggl mov wav swing twist bounc coil snak danc pull' },
    }),
    markMovablePart(
      'phone telephone body',
      down(
        (lift ? fill('M250 300V236H330V300ZM670 300V236H750V300Z', DEEP) : '') +
          fill(
            'M150 290C200 230 800 230 850 290L984 1200C996 1290 960 1330 900 1330H100C40 1330 4 1290 16 1200Z',
            RED,
          ) +
          line('M168 318L52 1180', 16, '#FF8A72', 0.8),
      ),
      { does: { burst: 'explod burst blow break', lift: 'pick answer hang' }, keeps: { hum: 'hum', ring: SHAKES } },
    ),
    markMovablePart(
      'receiver handset earpiece',
      transformAroundPoint(handset, [500, 140], {
        y: 30 * up - 900 * blown - 16 * Math.abs(shiver) + 10 * up * Math.sin(seconds * 3),
        turn: -11 * up + 2.4 * shiver + 300 * blown,
        wide: 1 - 0.14 * up,
      }),
      {
        does: { lift: 'lift ris rais pick float fly flies hover tak com off answer hang go mov' },
        keeps: { hum: 'hum', ring: SHAKES },
      },
    ),
    markMovablePart(
      'dial number digit disc wheel hole',
      down(
        fill(circle(X, Y + 18, 396), DEEP) +
          fill(circle(X, Y, 388), gradientFillBetween([CREAM, '#E6DFC4'], 200, 260, 800, 1030)) +
          transformAroundPoint(Array.from({ length: 8 }, (_, i) => hole(i)).join(''), [X, Y], {
            turn: dialled(now.dial ?? 0),
          }),
      ),
      { does: { dial: 'turn dial rotat spin click whirl go mov roll call' } },
    ),
    down(
      fill(circle(X, Y, 230), radialGradientFill([stop(0.6, GREEN, 0.9), stop(1, '#7AD02A', 0)], X, Y, 230)) +
        fill(circle(X, Y, 146), BLACK),
    ),
    markMovablePart(
      'finger hand nail thumb woman creature',
      down(
        group(
          { clip: `${circle(X, Y, 146)}M300 -200H700V${Y}H300Z` },
          back < 1 &&
            transformAroundPoint(place(finger(now), { x: X - 6, y: Y + 4, scale: 1.2 }), [X, Y], {
              y: -110 * out + 340 * back,
              wide: 1 + 0.3 * out,
              turn: 7 * Math.sin(seconds * 3) * progressOfMovementStage(out, 0.3, 1),
            }),
        ),
      ),
      {
        does: {
          back: 'back hid disappear vanish retreat insid withdraw',
          dial: 'dial call turn press',
          out: 'com out ris grow emerg reach stretch long grab catch',
        },
        keeps: { beckon: 'beckon bend wag wiggl wav mov curl point tap danc scratch twitch' },
      },
    ),
    markMovablePart(
      'slime drop goo liquid drool blood',
      down(
        transformAroundPoint(
          fill('M414 742C414 742 388 806 388 830A26 26 0 0 0 440 830C440 806 414 742 414 742Z', GREEN),
          [414, 742],
          {
            y: drip < 1 ? 760 * Math.max(0, fallen - 0.3) ** 2 * 1.6 : 0,
            tall: 1 + 0.4 * arc(fallen * 2),
            wide: 1,
          },
        ),
      ),
      { does: { drip: 'drip drop fall run flow ooz com pour' } },
    ),
    markMovablePart(
      'smoke fog steam gas vapour',
      now.smoke ? smoke(250, 300, now) + smoke(770, 250, now) + smoke(X, Y + 130, now) : '',
      {
        does: { smoke: 'com ris pour drift puff out fill smok swirl float' },
      },
    ),
    blown > 0 &&
      fill(
        circle(X, Y, 700 * arc(blown * 1.2)),
        radialGradientFill(['#FFFBD0', GREEN, 'rgba(200,242,90,0)'], X, Y, 700),
      ) +
        drawFlungPieces([X, 800], blown, {
          count: 44,
          far: 620,
          up: 620,
          colours: [RED, CREAM, DEEP, BLACK],
          size: 34,
        }),
    ring > 0.05 && rings.join(''),
  );
};
