/*
 * Paints a sun in a knitted hat and scarf on a cold night sky, with falling snow and icicles along
 * the top edge. Hat and scarf are fixed drawings made when the module loads. For each frame the
 * many progress values, which may overlap, are reduced to a few shared numbers such as mouth
 * opening, mood and cold, and these pose the face, clothes and body. The body is built around its
 * own origin and placed on the canvas last, so motions of the whole sun stay apart from motions of
 * its parts.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import {
  arc,
  busy,
  drawHearts,
  drawSnores,
  notes,
  progressOfMovementStage,
  transformAroundPoint,
} from '../../lib/movementEffects';
import { circle, type Point, polygon } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { drawSvgLine, fill, group, path, place, radialGradientFill, stop, wrapInSvg } from '../../lib/svg';

const [NIGHT, SUN, RAY, RED, WHITE, INK] = ['#15375C', '#FFB52E', '#F2842A', '#D8352C', '#FFF7E8', '#2A1A26'];

/**
 * Long and short rays alternate, and only the tips respond to `longer`. The bases lie at 262,
 * inside the disc of radius 270 that is painted afterwards, so no gap shows.
 */
const rays = (longer: number) =>
  Array.from({ length: 16 }, (_, i) => {
    const angle = (i / 16) * Math.PI * 2 + 0.1;
    const at = (turn: number, reach: number): Point => [Math.cos(angle + turn) * reach, Math.sin(angle + turn) * reach];
    return polygon([at(-0.14, 262), at(0, (i % 2 ? 356 : 392) * longer), at(0.14, 262)]);
  }).join('');

const knitted = (from: number, to: number, rows: number[], colour: string) =>
  rows
    .map(y => {
      let d = '';
      // A stitch is 26 wide in steps of 34, leaving gaps of 8. The last one starts before `to` but
      // may reach past it.
      for (let x = from; x < to; x += 34) d += `M${x} ${y}l13 20l13 -20`;
      return drawSvgLine(d, 7, colour);
    })
    .join('');

/**
 * HAT and SCARF serve both as fill and as clip, so their stripes can be drawn as oversized blocks
 * and cut to shape.
 */
const HAT = 'M-214 -150C-210 -330 -110 -420 0 -420C110 -420 210 -330 214 -150Z';
const BRIM = 'M-244 -176C-120 -226 120 -226 244 -176L236 -96C110 -144 -110 -144 -236 -96Z';
const SCARF = 'M-262 128C-140 226 140 226 262 128L246 222C130 322 -130 322 -246 222Z';

const ICE = '#BFE6F4';

/**
 * The checks run in order of precedence: a sneeze squeezes the eye whatever its openness, then
 * comes the round eye, then the closed line.
 */
function eye(x: number, open: number, { sleep, sneeze }: { sleep: number; sneeze: number }): string {
  const side = Math.sign(x);
  // The sign of x points the crease towards the middle of the face, which needs an eye position
  // other than 0.
  if (sneeze > 0.2) return drawSvgLine(`M${x + side * 30} -16L${x - side * 28} 10L${x + side * 30} 34`, 15, INK);
  if (open > 0.2)
    return fill(circle(x, 4, 25, 34 * open), INK) + fill(circle(x + 9, 4 - 13 * open, 8, 9 * open), WHITE);
  // At sleep 0 the control points sit at y -8 and the closed line arches up; at sleep 1 they sit
  // at 32 and it sags.
  const high = 22 - 40 * sleep;
  return drawSvgLine(`M${x - 30} 14C${x - 14} ${14 - high} ${x + 14} ${14 - high} ${x + 30} 14`, 15, INK);
}

/**
 * Laughing wins over an open mouth, and the zigzag line appears when neither exceeds 0.1.
 */
function mouth(glad: number, open: number, { laugh, chatter }: { laugh: number; chatter: number }): string {
  if (laugh > 0.1)
    return (
      fill(`M-78 66Q0 84 78 66Q70 ${66 + 108 * laugh} 0 ${66 + 108 * laugh}Q-70 ${66 + 108 * laugh} -78 66Z`, INK) +
      fill(circle(0, 60 + 84 * laugh, 34, 18 * laugh), RED)
    );
  if (open > 0.1) return fill(circle(0, 98, 26 + 24 * open, 10 + 50 * open), INK);
  const points = Array.from({ length: 13 }, (_, i) => {
    const x = (i - 6) * 9.6;
    // The heights repeat every four points as 92, 83, 74, 83, and chatter stretches the swing
    // around 83.
    const zigzag = 83 + (i % 2 ? 0 : i % 4 ? -9 : 9) * (1 + chatter);
    // The zigzag is blended into a curve by the size of glad. At 1 the middle is at 112 and the
    // ends near 76, a smile; at -1 the middle is at 72 and the ends near 108, a frown; at 0 the
    // zigzag stays.
    return `${x * (1 + 0.15 * glad)} ${zigzag + ((glad < 0 ? 108 - 36 * (1 - (x / 58) ** 2) : 76 + 36 * (1 - (x / 58) ** 2)) - zigzag) * Math.abs(glad)}`;
  });
  return drawSvgLine(`M${points.join('L')}`, 13, INK);
}

/**
 * The arm grows out of the sun's edge, because scaling and turning share the point where it
 * starts. Below 0.02 nothing is drawn.
 */
const mitten = (side: number, far: number, turn: number) =>
  far < 0.02
    ? ''
    : transformAroundPoint(
        drawSvgLine(`M${side * 236} 60Q${side * 330} 90 ${side * 372} 0`, 34, RAY) +
          fill(`M${side * 330} 6L${side * 414} 6L${side * 410} 40H${side * 334}Z`, WHITE) +
          fill(circle(side * 372, -46, 50, 62) + circle(side * 318, -24, 22, 30), RED),
        [side * 236, 60],
        { turn, wide: far },
      );

const hat = group(
  {},
  group(
    { clip: HAT },
    fill(HAT, RED),
    fill('M-260 -300H260V-240H-260ZM-260 -400H260V-352H-260Z', WHITE),
    knitted(-230, 230, [-334, -226], '#B82620'),
  ),
  fill(BRIM, WHITE),
  knitted(-222, 210, [-178, -150], '#E6D6BE'),
  fill(circle(0, -440, 66), WHITE),
  drawSvgLine('M-40 -470L-8 -448M30 -486L12 -452M52 -430L18 -434M-46 -420L-14 -430M6 -396L4 -424', 9, '#E6D6BE'),
);

/**
 * Kept apart from the scarf so that it can swing by itself; the scarf is painted over its upper
 * end.
 */
const scarfEnd = group(
  {},
  fill('M-190 226L-150 470L-42 452L-74 250Z', '#2E8A6A'),
  drawSvgLine('M-142 470l-6 44M-112 466l-2 44M-82 460l4 44M-54 456l8 42', 11, '#2E8A6A'),
  fill('M-182 300L-172 352L-60 336L-68 288ZM-164 396L-156 436L-44 420L-50 380Z', '#F4D35A'),
);
const scarf = group(
  {},
  fill(SCARF, '#37A37E'),
  group(
    { clip: SCARF },
    fill('M-200 80H-150V340H-200ZM-60 80H-10V340H-60ZM80 80H130V340H80ZM208 80H250V340H208Z', '#F4D35A'),
  ),
);

const tears = (cry: number, seconds: number) =>
  cry < 0.05
    ? ''
    : [-94, 94]
        .flatMap(x =>
          [0, 0.5].map(late => {
            // Two drops per eye run half a cycle apart, so one is halfway down when the other
            // starts.
            const part = (seconds * 0.7 + late) % 1;
            // Drops fall 330 and drift outwards by up to 30 percent of the eye's distance from the
            // middle.
            return path(`M${x * (1 + 0.3 * part)} ${34 + 330 * part}q-28 46 0 60q28 -14 0 -60Z`, {
              fill: '#5AB4E8',
              opacity: cry * Math.min(1, 4 * arc(part)),
            });
          }),
        )
        .join('');

/**
 * Nothing is drawn at or beyond either end of the range, so the spray leaves no trace before or
 * after the sneeze.
 */
const sprayed = (done: number) =>
  done <= 0 || done >= 1
    ? ''
    : path(
        Array.from({ length: 46 }, (_, i) => {
          // Directions and distances come from the index instead of a random source, so a fleck
          // keeps its path between frames. Angles from 0.25 to 2.89 radians fan downwards. The
          // power 0.6 makes the start fast: a quarter of the way through, flecks have covered
          // about 0.44 of their distance.
          const [angle, far] = [0.25 + ((i * 0.618) % 1) * 2.64, (0.3 + ((i * 0.37) % 0.7)) * 900 * done ** 0.6];
          return circle(Math.cos(angle) * far, 110 + Math.sin(angle) * far, 8 + (i % 4) * 5);
        }).join(''),
        { fill: WHITE, opacity: Math.min(1, 3 * (1 - done)) },
      );

function sun(now: MovementProgress) {
  const { warm = 0, smile = 0, laugh = 0, sneeze = 0, cry = 0, sleep = 0, wake = 0, blink = 0, wink = 0 } = now;
  const { shiver = 0, wave = 0, off = 0, fell = 0, dance = 0, spin = 0, sing = 0, yawn = 0, kiss = 0, bare = 0 } = now;
  const { burst = 0, frozen = 0, wind = 0, low = 0, high = 0, seconds = 0 } = now;
  // The breath builds over the first half of a sneeze and collapses by 0.56, while the outburst
  // already starts at 0.5, so the two run into each other without a pause.
  const [breath, out] = [
    progressOfMovementStage(sneeze, 0, 0.5) * (1 - progressOfMovementStage(sneeze, 0.5, 0.56)),
    arc(progressOfMovementStage(sneeze, 0.5, 0.85)),
  ];
  const [dancing, singing, laughing] = [busy(dance), busy(sing), progressOfMovementStage(laugh, 0, 0.25)];
  // Warmth and ice both damp the shivering, and either one at 1 stops it.
  const cold = shiver * (1 - warm) * (1 - frozen);
  const swollen = progressOfMovementStage(burst, 0, 0.5) * (1 - progressOfMovementStage(burst, 0.5, 0.56));
  // Without a wake or burst value this is 0, so the sun rests with closed eyes.
  const isOpen = Math.max(wake * (1 - sleep), progressOfMovementStage(burst, 0, 0.3));
  // A blink works against the current state: it shuts open eyes, but with closed eyes the
  // difference is 1 and they open. A yawn holds them shut through its middle part.
  const awake = (own: number) =>
    Math.abs(isOpen - own) * (1 - progressOfMovementStage(yawn, 0, 0.2) * (1 - progressOfMovementStage(yawn, 0.8, 1)));
  // The breath is scaled down but still passes the 0.2 limit in `eye`, so the eyes squeeze shut
  // before the outburst.
  const lids = { sleep, sneeze: Math.max(breath * 0.6, out) };
  const speaks = singing * (0.45 + 0.35 * Math.sin(seconds * 11));
  // The largest cause sets the mouth, so a yawn during a song does not open it further than either
  // would alone.
  const open = Math.max(breath * 0.5, out, speaks, arc(yawn), swollen * 0.7, 0.4 * arc(kiss));
  // Crying both cancels the cheer and pulls below zero: a smile of 1 with cry 0.5 gives 0, and a
  // full cry gives -1.
  const glad = Math.max(smile, warm, off, wave, dance, kiss, wink) * (1 - cry) - cry;
  const shines = Math.max(warm, 0.5 * laughing);
  // The wink reaches the eye at 94 alone, while a blink reaches both.
  const face = group(
    {},
    fill(circle(-150, 66, 46, 34) + circle(150, 66, 46, 34), '#FF8E5A'),
    eye(-94, awake(blink), lids),
    eye(94, awake(Math.max(blink, wink)), lids),
    mouth(glad, open, { laugh: laughing, chatter: 0.7 * cold * Math.sin(seconds * 40) }),
    tears(cry, seconds),
  );
  // Paint order matters here: the tuft of hair comes before the disc so that its root is covered,
  // and the ice goes over the clothes. The right mitten begins to appear before the hat moves at
  // 0.2, so the hat seems to be lifted by it. Powers above 1 on `fell` and `bare` make clothes
  // drop slowly at first and then faster.
  const body = group(
    {},
    shines > 0 &&
      path(circle(0, 0, 640), {
        fill: radialGradientFill([stop(0, SUN, 0.7), stop(1, SUN, 0)], 0, 0, 640),
        opacity: shines,
      }),
    transformAroundPoint(fill(rays(1 + 0.14 * shines + 0.3 * out - 0.1 * breath), RAY), [0, 0], {
      turn: 14 * shines * Math.sin(seconds),
    }),
    Math.max(off, fell) > 0 &&
      fill(
        'M-70 -250C-90 -320 -30 -340 -34 -392C20 -360 12 -320 22 -300C34 -320 40 -334 36 -352C84 -320 84 -280 66 -250Z',
        RAY,
      ),
    fill(circle(0, 0, 270), SUN),
    transformAroundPoint(face, [0, 0], { y: -26 * breath + 30 * out + 16 * sleep }),
    mitten(-1, progressOfMovementStage(wave, 0, 0.2), 16 * Math.sin(seconds * 9) * busy(wave)),
    mitten(1, progressOfMovementStage(off, 0, 0.25), 18 * arc(off)),
    transformAroundPoint(hat, [0, -150], {
      x: 306 * progressOfMovementStage(off, 0.2, 0.9) + 260 * fell,
      y:
        -150 * out -
        40 * laughing * Math.abs(Math.sin(seconds * 9)) * 0.5 -
        130 * arc(off) +
        140 * progressOfMovementStage(off, 0.4, 1) +
        1500 * fell ** 2.2,
      turn: 10 * out + 74 * progressOfMovementStage(off, 0.3, 1) + 150 * fell,
      wide: 1 - 0.46 * progressOfMovementStage(off, 0.2, 0.9),
    }),
    transformAroundPoint(scarfEnd, [-130, 250], {
      y: 1500 * bare ** 2,
      turn: 46 * out + 40 * arc(wind / 2) + 12 * wind * Math.sin(seconds * 6) + 7 * dancing * Math.sin(seconds * 5),
    }),
    transformAroundPoint(scarf, [0, 170], { y: 1500 * bare ** 2, turn: 14 * bare }),
    frozen > 0 &&
      path('M-330 -530H330Q380 -530 380 -480V480Q380 530 330 530H-330Q-380 530 -380 480V-480Q-380 -530 -330 -530Z', {
        fill: ICE,
        opacity: 0.5 * frozen,
      }) + path('M-320 -400L-200 -490M-320 -300L-110 -460', { stroke: WHITE, strokeWidth: 18, opacity: 0.8 * frozen }),
    notes(0, 60, seconds, WHITE, singing),
    drawHearts(0, 40, kiss),
    drawSnores(190, -120, seconds, WHITE, progressOfMovementStage(sleep, 0.5, 1)),
    sprayed(progressOfMovementStage(sneeze, 0.5, 0.9)),
  );
  const shaken = 9 * cold * Math.sin(seconds * 47) + 12 * swollen * Math.sin(seconds * 60);
  // The pivot matches the placing point, so spin and stretch act around the sun's centre. Each of
  // `low` and `high` is scaled down by the other, and both at 1 cancel out. At low 1 the centre
  // ends at y 2050, below the canvas.
  return transformAroundPoint(place(body, { x: 500, y: 600, turn: -5, scale: 1.04 }), [500, 600], {
    x: shaken + 50 * dancing * Math.sin(seconds * 5),
    y:
      1450 * low * (1 - high) -
      150 * high * (1 - low) -
      34 * breath +
      70 * out -
      70 * dancing * Math.abs(Math.sin(seconds * 5)) -
      16 * laughing * Math.abs(Math.sin(seconds * 9)),
    turn: 5 * breath - 6 * out + 9 * dancing * Math.sin(seconds * 5) + 360 * spin,
    wide: (1 + 0.03 * breath + 0.12 * out + 0.25 * swollen) * (1 - 0.55 * progressOfMovementStage(burst, 0.5, 0.56)),
  });
}

/**
 * Scaling is anchored at y 0, so icicles shrink upwards to 0.15 of their length. Drops fall while
 * melt lies between 0.05 and 1 and stop when it is complete.
 */
const icicles = (melt: number, seconds: number) =>
  transformAroundPoint(
    fill(
      'M0 0H1000V34C960 40 952 150 940 150C928 150 920 44 880 40C850 38 846 96 836 96C824 96 820 42 760 36L690 32C660 34 654 190 640 190C626 190 622 40 580 36H420C396 38 392 120 380 120C368 120 362 40 330 36L210 34C190 36 184 160 170 160C156 160 150 40 110 38C80 38 76 84 66 84C56 84 50 40 0 40Z',
      ICE,
    ),
    [500, 0],
    { wide: 1, tall: 1 - 0.85 * melt },
  ) +
  (melt > 0.05 && melt < 1
    ? [66, 170, 380, 640, 836, 940]
        .map((x, i) => {
          const part = (seconds * 0.9 + i * 0.37) % 1;
          // The x positions match the icicle tips, and the start height rises as the ice shortens.
          // Squaring part makes a drop speed up on its way down.
          return fill(`M${x} ${120 * (1 - melt) + 1500 * part ** 2}q-20 40 0 52q20 -12 0 -52Z`, ICE);
        })
        .join('')
    : '');

export const drawSmallSunCover = (time = 0, now: MovementProgress = {}) => {
  // Created anew in each call, so flakes do not depend on how many frames were drawn before.
  const random = createDrawingRandom(12);
  const { warm = 0, melt = 0, burst = 0, snowing = 0, seconds = 0 } = now;
  // A nonzero time moves the snow by that share of the canvas height, so time 1 lands where 0
  // began and a loop closes without a jump. Otherwise the snow falls 190 units per second.
  const fallen = time ? 1667 * time : 190 * seconds;
  const flake = () => {
    const [x, y, size] = [random.between(0, 1000), random.between(0, 1667), random.between(3, 10)];
    // The remainder brings a flake that leaves the bottom back in at the top.
    return circle(x, (y + fallen) % 1667, size);
  };
  const snow = Array.from({ length: 90 }, flake);
  // Drawn from the generator after the first 90, so starting a snowfall adds flakes without moving
  // those already there.
  const more = snowing ? Array.from({ length: 150 }, flake) : [];
  // Warmth brightens the sky and thins the snow, from opacity 0.85 down to 0.17. Hat and scarf
  // register their own words here, but their motion is drawn inside `sun`. The burst flash covers
  // the sun from 0.5 onwards, and the icicles stay on top, melting by whichever of melt and warm
  // is larger.
  return wrapInSvg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', NIGHT),
    fill(circle(500, 560, 470), '#1C4672'),
    warm > 0 && path('M0 0H1000V1667H0Z', { fill: '#3E9AD6', opacity: 0.75 * warm }),
    markMovablePart('snow snowflake', path(snow.join(''), { fill: WHITE, opacity: 0.85 * (1 - 0.8 * warm) }), {
      does: { snowing: 'fall snow com start swirl blow drift' },
    }),
    more.length > 0 && path(more.join(''), { fill: WHITE, opacity: snowing }),
    markMovablePart('sun star face hero', sun(now), {
      keeps: { shiver: 'shiver trembl shak chatter cold', blink: 'blink' },
      does: {
        sneeze: 'sneez cough achoo atchoo',
        laugh: 'laugh giggl chuckl',
        smile: 'smil grin happ cheer',
        cry: 'cry cri weep sob tear sad',
        sleep: 'sleep snor doz nap clos',
        yawn: 'yawn',
        wink: 'wink',
        wake: 'wak open look star peek',
        warm: 'warm shin glow melt hot heat bright thaw light',
        wave: 'wav greet hello hi bye',
        dance: 'danc jump hop bounc',
        spin: 'spin rotat roll twirl',
        sing: 'sing talk speak say scream shout hum',
        kiss: 'kiss love',
        burst: 'explo burst nova',
        frozen: 'freez froz',
        low: 'set sink down',
        high: 'ris up climb',
      },
    }),
    markMovablePart('hat cap beanie bobble pompom', '', {
      does: { fell: 'fall fell fl blow drop lose slip', off: 'tak remov lift tip rais com off' },
    }),
    markMovablePart('scarf', '', { does: { bare: 'tak remov fall off lose slip', wind: 'blow flutter wav fl mov' } }),
    burst > 0.5 &&
      path(circle(500, 600, 300 + 1500 * progressOfMovementStage(burst, 0.5, 0.66)), {
        fill: WHITE,
        opacity: 1 - progressOfMovementStage(burst, 0.66, 0.95),
      }),
    markMovablePart('ice icicle', icicles(Math.max(melt, warm), seconds), {
      does: { melt: 'melt drip thaw disappear' },
    }),
  );
};
