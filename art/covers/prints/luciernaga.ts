/*
 * Draws a night cover with a large firefly whose abdomen is a lit circus tent, holding a tightrope
 * artist and a spectator. Two clocks drive it: `time` is a looping phase for the idle glow,
 * wingbeat and twinkling, while `seconds` feeds the faster wobbles of movements in progress. The
 * cover function derives one brightness and one wing effort from all movements and hands them
 * down. The flight path is computed separately and applied to both the insect and the halo behind
 * it, so they travel together. Nothing is stored between calls.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { circle } from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { gradientFillBetween, group, path, place, radialGradientFill, wrapInSvg } from '../../lib/svg';

const INK = '#140A26';
const line = { stroke: INK, strokeWidth: 11, strokeLinejoin: 'round' };
/**
 * Heights of the roof tip, the roof edge and the ground line. The figures inside use literal
 * coordinates, such as 1010 for the ground, so changing these means changing those as well.
 */
const [PEAK, EAVES, FOOT] = [418, 860, 1010];

/**
 * Describes one roof seam, with `part` running from -1 at the left edge to 1 at the right. `d` is
 * only a curve fragment and needs a preceding move to the peak. For part 1 it ends at (830, 860)
 * with its control point at (570, 668), which makes the roof sag inwards.
 */
const roofAt = (part: number) => {
  const x = 500 + part * 330;
  return { x, d: `Q${500 + part * 70} ${PEAK + 250} ${x} ${EAVES}` };
};

function inside({ leap = 0, cross = 0, slip = 0, cheer = 0, visit = 0, seconds = 0 }: MovementProgress) {
  // The walker goes 56 units right in the first half and 56 left in the second, so a finished
  // crossing ends in the middle again.
  const along = 56 * arc(progressOfMovementStage(cross, 0, 0.5)) - 56 * arc(progressOfMovementStage(cross, 0.5, 1));
  const wobble = cross > 0.02 && cross < 0.98 ? 9 * Math.sin(seconds * 7) : 0;
  // The pivot is the walker's foot on the rope. A slip drops with the square of its progress, up
  // to 116 units, while `leap` lifts and adds a full somersault.
  const artist = transformAroundPoint(
    path('M497 886L490 852L500 826L512 852L505 886ZM462 842L540 850L540 855L462 847Z', { fill: INK }) +
      path(circle(501, 815, 11), { fill: INK }),
    [501, 886],
    {
      x: along + 30 * progressOfMovementStage(slip, 0.2, 0.5),
      y: -64 * leap + 116 * progressOfMovementStage(slip, 0.3, 0.9) ** 2,
      turn: wobble + 360 * progressOfMovementStage(leap, 0, 1) + 90 * progressOfMovementStage(slip, 0, 0.8),
      wide: 1 + 0.25 * leap,
    },
  );
  // The hands stay between 2 and 18 units from the middle, so clapping arms never cross.
  const [hop, clap] = [18 * cheer * Math.abs(Math.sin(seconds * 8)), 10 + 8 * Math.sin(seconds * 16)];
  const arms = `M489 972L${500 - clap} 924M511 972L${500 + clap} 924`;
  // The rope comes first so the artist stands on top of it. Its middle lies halfway between the
  // ends and the control point: y 885 at rest, close to the feet at 886, and 893 under full load.
  // The factor `1 - leap` takes the extra sag away at the top of a jump.
  return (
    path(`M428 880Q500 ${890 + 16 * (1 - leap) * progressOfMovementStage(leap + cross, 0, 0.2)} 572 880`, {
      fill: 'none',
      stroke: INK,
      strokeWidth: 5,
    }) +
    artist +
    transformAroundPoint(
      path('M484 1010L488 968Q500 952 512 968L516 1010Z', { fill: INK }) +
        path(circle(500, 948, 11), { fill: INK }) +
        (cheer > 0.05 ? path(arms, { stroke: INK, strokeWidth: 6, strokeLinecap: 'round' }) : ''),
      [500, 1010],
      {
        y: 96 * visit - hop,
        x: -70 * visit,
        wide: 1 + 0.9 * visit,
        turn: visit < 0.98 ? 9 * arc(visit) * Math.sin(seconds * 9) : 0,
      },
    )
  );
}

/**
 * Paints the tent from back to front: outlined silhouette, ten stripes, glow, doorway, figures,
 * and last a dark sheet. The sheet lies over the figures too, so they go dark with the lamp. The
 * same silhouette path is written out three times, and the copies must match or glow and shadow
 * will miss the edge.
 */
function tent(glow: number, shine: number, now: MovementProgress) {
  const parts = Array.from({ length: 10 }, (_, i) => {
    // The two seams bounding stripe `i`, 66 units apart. Neighbouring stripes share a seam, so no
    // gaps show.
    const [a, b] = [roofAt(i / 5 - 1), roofAt((i + 1) / 5 - 1)];
    const isRed = i % 2 === 0;
    // The left seam drawn upwards. `roofAt` only runs down from the peak, so the same control
    // point is repeated here with the end points swapped.
    const back = `Q${500 + (i / 5 - 1) * 70} ${PEAK + 250} 500 ${PEAK}`;
    // Roof stripe, wall panel and scalloped flap. The walls are shifted 12 units inwards, and the
    // last panel ends 12 short instead, so together they run from 182 to 818, as the silhouette
    // does.
    return (
      path(`M500 ${PEAK}${b.d}L${a.x} ${EAVES}${back}Z`, { fill: isRed ? '#E8302E' : '#FFF6C0' }) +
      path(`M${a.x + 12} ${EAVES}H${b.x + (i > 8 ? -12 : 12)}V${FOOT}H${a.x + 12}Z`, {
        fill: isRed ? '#B81E2E' : '#F8E08A',
      }) +
      path(`M${a.x} ${EAVES - 4}H${b.x}V${EAVES + 26}Q${(a.x + b.x) / 2} ${EAVES + 78} ${a.x} ${EAVES + 26}Z`, {
        fill: isRed ? '#FFF6C0' : '#E8302E',
        ...line,
        strokeWidth: 7,
      })
    );
  });
  return group(
    shine > 0.1 ? { halo: '#E8FF5A', haloSize: (46 + glow * 26) * shine } : {},
    path(`M500 ${PEAK}${roofAt(1).d}L818 ${FOOT}H182L170 ${EAVES}Q430 ${PEAK + 250} 500 ${PEAK}Z`, {
      fill: '#FFF6C0',
      ...line,
      strokeWidth: 20,
    }),
    ...parts,
    path(`M500 ${PEAK}${roofAt(1).d}L818 ${FOOT}H182L170 ${EAVES}Q430 ${PEAK + 250} 500 ${PEAK}Z`, {
      fill: radialGradientFill(['rgba(250,255,120,0.75)', 'rgba(250,255,120,0)'], 500, 900, 330 + glow * 90),
    }),
    path('M500 740C570 800 590 900 590 1010H410C410 900 430 800 500 740Z', { fill: '#FFFFD8', ...line }),
    inside(now),
    shine < 1 &&
      path(`M500 ${PEAK}${roofAt(1).d}L818 ${FOOT}H182L170 ${EAVES}Q430 ${PEAK + 250} 500 ${PEAK}Z`, {
        fill: '#0C0826',
        opacity: 0.72 * (1 - shine),
      }),
  );
}

/**
 * Drawn from its hinge at the origin out to the right. The left wing is the same shape mirrored by
 * `side`.
 */
const wing = (turn: number) =>
  place(
    path('M0 0C120 -110 330 -160 436 -60C470 20 330 110 180 96C90 86 20 50 0 0Z', {
      fill: gradientFillBetween(['#8AF0E0', '#5A7AE8'], 0, 0, 430, 0),
      fillOpacity: 0.5,
      stroke: '#D8FFF4',
      strokeWidth: 6,
    }) +
      path('M10 0C150 -40 300 -70 420 -40M20 10C150 20 260 40 350 60', {
        fill: 'none',
        stroke: '#D8FFF4',
        strokeWidth: 4,
      }),
    { turn },
  );
const shield = path('M0 0C40 -120 200 -240 340 -214C390 -130 270 20 96 60C40 66 4 40 0 0Z', {
  fill: gradientFillBetween(['#F2A02E', '#8A1E3A', '#3A1040'], 340, -214, 0, 40),
  ...line,
});
const feeler = 'M440 296C380 210 330 190 262 204M560 296C620 210 670 190 738 204';
/**
 * The same line twice, 18 wide in ink and then 8 in orange, leaves a 5 unit ink edge on both
 * sides.
 */
const feelers = [
  [INK, 18],
  ['#F2A02E', 8],
]
  .map(([stroke, strokeWidth]) => path(feeler, { fill: 'none', stroke, strokeWidth, strokeLinecap: 'round' }))
  .join('');
const gleam = path('M70 -50C130 -130 220 -180 300 -176', {
  fill: 'none',
  stroke: '#FFE2A0',
  strokeWidth: 12,
  strokeLinecap: 'round',
});

/**
 * Gives the insect's offset, tilt and size from its place of rest. Flying off begins with a dip,
 * since the real departure waits until `leave` passes 0.2, and ends 330 right, 440 up and at 0.07
 * of its size.
 */
function course({ leave = 0, circle = 0, land = 0, bob = 0, seconds = 0 }: MovementProgress) {
  const gone = Math.max(0, (leave - 0.2) / 0.8);
  // A whole turn brings sine and cosine back to their start, so circling ends where it began.
  // Halfway round the insect is 220 units higher.
  const turn = circle * Math.PI * 2;
  return {
    x: 330 * gone ** 1.5 - 150 * arc(gone) + 250 * Math.sin(turn),
    y:
      80 * arc(progressOfMovementStage(leave, 0, 0.3)) -
      440 * gone -
      100 * arc(gone) -
      110 * (1 - Math.cos(turn)) +
      350 * land -
      70 * bob,
    turn: 24 * arc(gone) + 20 * Math.sin(turn) + 7 * bob * Math.sin(seconds * 5),
    wide: (1 - 0.93 * gone) * (1 - 0.3 * arc(circle)) * (1 - 0.26 * land),
  };
}

/**
 * The lamp's words lead to `dim`, `shine` and `flash`, the same values the cover function reads
 * for the light of the whole insect.
 */
const tailed = (names: string) =>
  markMovablePart(names, '', {
    does: { dim: 'out off dark dim fad die extinguish', shine: 'bright glow shin light lit' },
    keeps: { flash: 'on blink flash flicker puls twinkl' },
  });

export const drawLuciernagaCover = (time = 0.25, now: MovementProgress = {}) => {
  // `circle` is renamed because the imported function of that name is needed further down.
  const { leave = 0, circle: round = 0, land = 0, flap = 0, fold = 0, dim = 0, flash = 0, shut = 0, seconds = 0 } = now;
  const { wiggle = 0 } = now;
  // A generator with a fixed seed is made on each call, so the background lights keep their places
  // from frame to frame.
  const random = createDrawingRandom(31);
  // Brightness of the lamp, not the `shine` movement, which goes into `glow` on the next line.
  // Dimming and flashing multiply, and a full flash still leaves 5 percent of the light.
  const shine = (1 - dim) * (1 - 0.95 * flash);
  const glow = Math.sin(time * Math.PI * 2) + 1.6 * (now.shine ?? 0);
  // The strongest movement alone sets the effort, so flapping while circling does not overdrive
  // the wings.
  const effort = Math.max(flap, arc(leave) * 1.3, arc(round), arc(land), now.bob ?? 0);
  // The idle beat makes eight whole cycles per unit of `time`, so the loop closes without a jump.
  // Effort adds up to 34 degrees for a full `flap`, more when leaving.
  const beat = Math.sin(time * Math.PI * 16) * 7 + effort * 34 * Math.sin(seconds * 24);
  // The thin wing is painted first and lies under its case. At full `fold` the wing rests at 74
  // degrees whatever the beat.
  const side = (flip: boolean) =>
    group(
      { transform: `translate(${flip ? 462 : 538} 400) scale(${flip ? -1 : 1} 1)` },
      wing((16 + beat) * (1 - fold) + 74 * fold),
      place(shield + gleam, { turn: -8 + beat * 0.3 - 14 * effort + 62 * fold }),
    );
  // The halo uses the same `course` and pivot as the insect further down; if either differed, the
  // light would drift away from the body. Inside the insect, the wings come before the tent and
  // the head comes after it. Closing the eyes reduces their second radius from 27 to 3, which
  // leaves a slit.
  return wrapInSvg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', {
      fill: gradientFillBetween(['#1A0E4A', '#2E1A6E', '#0E2A4A', '#061420'], 0, 0, 0, 1500),
    }),
    transformAroundPoint(
      path(circle(500, 820, 620), {
        fill: radialGradientFill(['rgba(214,255,90,0.5)', 'rgba(214,255,90,0)'], 500, 820, 520 + glow * 80),
      }),
      [500, 560],
      { ...course(now), opacity: shine },
    ),
    ...Array.from({ length: 54 }, () => {
      // Four values are drawn per light in a fixed order. Another draw in here would move all the
      // lights after the first.
      const [x, y, size, at] = [random.between(0, 1000), random.between(0, 1600), random.between(3, 9), random.next()];
      // `at` shifts each light within the cycle so they do not pulse together, and `time` 0 and 1
      // still look the same.
      const seen = 0.5 + 0.5 * Math.sin((time + at) * Math.PI * 2);
      return path(circle(x, y, size), { fill: '#E8FF7A', opacity: 0.2 + seen * 0.8 });
    }),
    markMovablePart(
      'firefly beetle insect bug tent circus fly hero lightning',
      transformAroundPoint(
        group(
          { transform: 'translate(20 105) scale(0.96)' },
          side(true),
          side(false),
          tent(glow, shine, now),
          transformAroundPoint(feelers, [500, 300], { turn: 7 * wiggle * Math.sin(seconds * 14) }),
          path('M392 470C360 380 400 300 500 292C600 300 640 380 608 470C560 500 440 500 392 470Z', {
            fill: gradientFillBetween(['#E8402E', '#6A1236'], 0, 290, 0, 480),
            ...line,
          }),
          path('M430 320C420 250 450 214 500 212C550 214 580 250 570 320Q500 346 430 320Z', { fill: INK, ...line }),
          ...[446, 554].map(x =>
            path(circle(x, 274, 27, 27 - 24 * shut), { fill: '#E8FF7A', ...line, strokeWidth: 8 }),
          ),
          path('M500 340V470', { stroke: INK, strokeWidth: 7 }),
        ),
        [500, 560],
        course(now),
      ),
      {
        does: {
          leave: 'fly fli flew flown leav soar lift tak escap travel depart away rais ris zoom start',
          dim: 'dark dim extinguish out',
          circle: 'circl around round loop spin',
          land: 'land down settl descend com crash fall fell drop',
          fold: 'fold clos hid',
          shine: 'glow shin light lit bright',
        },
        keeps: {
          flap: 'flap beat flutter buzz hum wing',
          flash: 'blink flash flicker puls',
          bob: 'danc hover bob float jump hop',
        },
      },
    ),
    markMovablePart('wing shell wingcase', '', {
      does: { fold: 'fold clos' },
      keeps: { flap: 'flap beat flutter mov open spread buzz vibrat' },
    }),
    tailed('light lamp glow lantern'),
    markMovablePart('antenna antennae feeler', '', { does: { wiggle: 'wiggl mov twitch shak wav swing' } }),
    markMovablePart('eye', '', { keeps: { shut: 'blink wink open look mov roll' }, does: { shut: 'clos shut' } }),
    markMovablePart('acrobat dancer artist tightrope ropewalker performer walker rope wire', '', {
      does: { slip: 'fall fell slip drop', cross: 'walk cross balanc danc wobbl mov run go' },
      keeps: { leap: 'jump leap flip somersault hop bounc trick' },
    }),
    markMovablePart('child kid spectator audience crowd boy girl person people man visitor', '', {
      does: { visit: 'com leav walk exit run go' },
      keeps: { cheer: 'clap cheer applau jump wav danc look laugh watch gasp scream shout' },
    }),
  );
};
