/*
 * Draws a fist gripping a broom before a row of nested gates, with leaves falling around it.
 * Progress values for sweeping, spinning, fighting, punching and the rest are first turned into
 * one pose for the arm and one for the broom. The broom takes its own pose and then the arm's, so
 * both follow the same arm while the broom can still spin or drop by itself. Leaves, flames and
 * impact rays are computed separately and layered around them. Nothing is remembered between
 * calls.
 */
import { type MovementProgress, markMovablePart } from '../../lib/movableParts';
import { arc, drawFlames, progressOfMovementStage, transformAroundPoint } from '../../lib/movementEffects';
import { box, smooth } from '../../lib/path';
import { fill, gradientFillBetween, group, path, place, wrapInSvg } from '../../lib/svg';

const [X, INK, STRAW, SKIN, DEEP, RED] = [500, '#4A0812', '#FFC83A', '#FFD9AE', '#E09A68', '#D8282E'];
const line = (d: string, strokeWidth: number, stroke = INK) =>
  path(d, { fill: 'none', stroke, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round' });

/**
 * wide is half the gate's width, measured from the page's centre line, and both sides mirror
 * around it. The posts run to 1700, below the page's bottom edge at 1667, so no foot shows. For
 * 470 and 60 they stand at x 30 and 970 with the eaves at y 134.
 */
const gate = (wide: number, top: number) => {
  const [eaves, post] = [wide + 44, top + 74];
  return `M${X - wide} 1700V${post}L${X - eaves} ${post}Q${X - eaves - 10} ${top + 20} ${X - eaves - 34} ${top - 12}Q${X} ${top + 44} ${X + eaves + 34} ${top - 12}Q${X + eaves + 10} ${top + 20} ${X + eaves} ${post}L${X + wide} ${post}V1700Z`;
};
/**
 * Ordered from the outermost gate to the innermost. The index also sets size and height, and the
 * last one, 7, gets the gradient, so adding a colour means adjusting that test.
 */
const doors = ['#74101E', '#8A1826', '#C22A2A', '#DE442C', '#F2703A', '#FF8E3A', '#FFB85A', '#FFF0B8'];

/**
 * The origin is the point the broom turns around, on the handle below the bristles. whisk cuts the
 * handle at about y -150 in these same coordinates.
 */
const broom = group(
  {},
  fill(box(-17, -310, 34, 1010, 17), '#9A5224') + fill(box(-17, -310, 13, 1010, 6), '#C47C3E'),
  fill(
    'M-40 -300C-44 -380 -112 -470 -136 -680L-96 -664L-64 -690L-30 -668L0 -694L30 -668L64 -690L96 -664L136 -680C112 -470 44 -380 40 -300Z',
    STRAW,
  ),
  [-92, -52, -18, 18, 52, 92].map(x => line(`M${x * 0.3} -330Q${x * 0.5} -460 ${x} -630`, 9, '#E8A04A')).join(''),
  fill(`${box(-62, -396, 124, 30, 12)}${box(-50, -336, 100, 30, 12)}`, RED),
);

/**
 * Sleeve and palm come first, fingers next and the thumb last, so the closed thumb lies across the
 * fingers. As the hand opens, each finger's top rises by 190 and its height grows by the same,
 * which leaves the lower end at 118. The fingers fan from -10.5 to 10.5 while the thumb swings
 * aside.
 */
const fist = (open: number) =>
  group(
    {},
    fill('M-150 330H150L330 1100H-330Z', '#7A1424') + fill(box(-172, 300, 344, 74, 30), STRAW),
    fill(
      smooth([
        [-196, -60],
        [-186, 120],
        [-128, 230],
        [-118, 330, 0],
        [118, 330, 0],
        [130, 230],
        [196, 110],
        [196, -60],
      ]),
      DEEP,
    ),
    [0, 1, 2, 3]
      .map(i =>
        place(
          fill(box(-49, -118 - 190 * open, 98, 236 + 190 * open, 46), SKIN) + line('M-20 -74Q0 -88 20 -74', 8, DEEP),
          {
            x: -153 + i * 102,
            y: [-66, -84, -80, -56][i],
            turn: (i - 1.5) * 7 * open,
          },
        ),
      )
      .join(''),
    place(
      fill(box(-30, -10, 300, 112, 54), DEEP) +
        fill(box(-30, -22, 300, 108, 54), SKIN) +
        fill(box(178, -4, 78, 52, 26), '#FFF0DC'),
      { x: -176 + 330 * open, y: 70 + 40 * open, turn: -5 - 46 * open },
    ),
  );

const leaf = fill('M0 -60C40 -40 50 10 0 66C-50 10 -40 -40 0 -60ZM-3 50L0 100L5 50Z', '#E8342A');

function swept({ sweep = 0, fly = 0, seconds = 0 }: MovementProgress): string {
  if (!sweep && !fly) return '';
  return Array.from({ length: 20 }, (_, i) => {
    // Leaves take off one after another, 0.02 apart, so they rise as a trail rather than a block.
    const up = progressOfMovementStage(fly, i * 0.02, 0.6 + i * 0.02);
    const round = i * 2.4 + up * 7;
    const [x, y] = [620 + ((i * 137) % 360), 1010 + ((i * 71) % 290)];
    // The push follows the broom's own rhythm of seconds * 4 but lags by 0.6, so the leaves seem
    // to be dragged along. It fades as a leaf lifts off.
    const push = 46 * sweep * (1 - up) * Math.sin(seconds * 4 - 0.6);
    // Multiplying the distance to the goal by up moves a leaf from its heap to an absolute place.
    // Leaf 3 starts at y 1223 and ends near 351, which is 60 + 291, give or take the flutter.
    return transformAroundPoint(place(leaf, { x, y, turn: i * 50, scale: 0.8 }), [x, y], {
      x: push + (500 + (150 + (i % 5) * 74) * Math.sin(round) - x) * up,
      y: -12 * Math.abs(push / 20) - (y - 60 - ((i * 97) % 1250)) * up + 24 * up * Math.sin(seconds * 3 + i),
      turn: push + 400 * up + 40 * up * Math.sin(seconds * 2 + i),
      opacity: Math.max(progressOfMovementStage(sweep, 0, 0.12), up),
    });
  }).join('');
}

/**
 * Twelve rays, 30 degrees apart, move outwards while lengthening and thinning: halfway they reach
 * from 300 to 450 with width 11. Nothing is drawn at exactly 0 or 1, so an idle or finished blow
 * leaves no mark.
 */
const shock = (x: number, y: number, done: number) =>
  done > 0 && done < 1
    ? path(
        Array.from({ length: 12 }, (_, i) => {
          const [cos, sin] = [Math.cos(i * 0.5236), Math.sin(i * 0.5236)];
          const [from, to] = [170 + 260 * done, 240 + 420 * done];
          return `M${x + cos * from} ${y + sin * from}L${x + cos * to} ${y + sin * to}`;
        }).join(''),
        { stroke: '#FFFFFF', strokeWidth: 22 * (1 - done), strokeLinecap: 'round' },
      )
    : '';

function form(now: MovementProgress) {
  const { sweep = 0, spin = 0, fight = 0, punch = 0, shake = 0, bow = 0, open = 0, seconds = 0 } = now;
  // The low sweeping pose is released early in a spin or fight, so those movements begin from the
  // upright broom even if sweep is still set.
  const low =
    progressOfMovementStage(sweep, 0, 0.25) *
    (1 - progressOfMovementStage(spin, 0, 0.3)) *
    (1 - progressOfMovementStage(fight, 0, 0.2));
  const [first, last] = [
    arc(progressOfMovementStage(fight, 0.42, 0.62)),
    arc(progressOfMovementStage(fight, 0.68, 0.92)),
  ];
  // Taking the largest keeps simultaneous blows from stacking beyond the strength of one.
  const blow = Math.max(first, last, arc(progressOfMovementStage(punch, 0.3, 0.9)));
  // The wind-up pulls the arm back and overlaps the start of the strike, so the two blend.
  const back = arc(progressOfMovementStage(punch, 0, 0.4)) + arc(progressOfMovementStage(fight, 0.3, 0.5));
  // A spin is 1080 degrees and a fight's twirl 720, both whole turns, so the broom ends at its
  // starting angle. The twirl is over at 0.4, just before the first blow at 0.42. Squaring open
  // makes the dropped broom start slowly: at 0.5 it has fallen 375 of its 1500 units.
  return {
    blow,
    arm: {
      x: 60 * low + 90 * last - 70 * first,
      y: 90 * back - 50 * blow,
      turn:
        19 * arc(bow) + 5 * low * Math.sin(seconds * 4) + 8 * shake * Math.sin(seconds * 9) - 13 * first + 15 * last,
      wide: 1 - 0.1 * back + 0.24 * blow,
    },
    broom: {
      turn:
        low * (88 + 22 * Math.sin(seconds * 4)) +
        1080 * progressOfMovementStage(spin, 0.1, 1) +
        720 * progressOfMovementStage(fight, 0.02, 0.4) -
        70 * first +
        62 * last +
        200 * open ** 2,
      y: 1500 * open ** 2,
    },
  };
}

function whisk({ burn = 0, snap = 0, seconds = 0 }: MovementProgress): string {
  const fire =
    burn > 0
      ? [-90, -30, 30, 90].map((x, i) =>
          place(drawFlames(seconds + i, 2.6 * progressOfMovementStage(burn, i * 0.1, 0.6 + i * 0.1)), {
            x,
            y: -470 - (i % 2) * 120,
            turn: -90,
          }),
        )
      : [];
  // Flames are joined to the broom before the cut, so each half carries its own share when it
  // snaps.
  const all = broom + fire.join('');
  const gone = progressOfMovementStage(snap, 0.2, 1);
  // The two clips share one jagged edge, so the halves fit without a gap until they separate. The
  // lower half stays in the hand, while the upper flies off: at gone 0.5 it has moved 390 across
  // and 190 down.
  return gone
    ? group({ clip: 'M-900 -150L-20 -150L0 -176L20 -146H900V900H-900Z' }, all) +
        transformAroundPoint(group({ clip: 'M-900 -1900H900V-146H20L0 -176L-20 -150H-900Z' }, all), [0, -400], {
          x: 330 * gone + 900 * gone ** 2,
          y: 760 * gone ** 2,
          turn: 120 * gone,
        })
    : all;
}

export const drawQuietFistCover = (time = 0.3, now: MovementProgress = {}) => {
  const { fly = 0, shed = 0, enter = 0, fight = 0, punch = 0, open = 0 } = now;
  const round = Math.sin(time * Math.PI * 2);
  const falling = [
    [120, 0.1, 40],
    [870, 0.2, -30],
    [250, 0.62, 100],
    [760, 0.86, 10],
  ].map(([x, from, turn]) => {
    // The remainder wraps each leaf back to the top. y runs from -110 to 1780, beyond both page
    // edges, so the jump is out of sight. The first leaf at time 0.3 has t 0.4 and y 646.
    const t = (from! + time + 1.4 * shed) % 1;
    return place(leaf, {
      x: x! + Math.sin((t + from!) * Math.PI * 2) * 46,
      y: -110 + t * 1890 - 300 * fly * Math.sin(t * 3),
      turn: turn! + round * 26 + 300 * fly,
    });
  });
  const { arm, broom: held, blow } = form(now);
  // Broom and fist must both pass through this with the same low pivot, or the hand would slide
  // off the handle.
  const moved = (drawing: string) => transformAroundPoint(drawing, [440, 1500], arm);
  const leaves = {
    does: {
      shed: 'fall fell drop rain drift',
      fly: 'fly fli flew up swirl whirl blow ris danc spin float lift scatter explod',
    },
  };
  // The fist is painted after the broom, so the fingers close over the handle. Two falling leaves
  // go behind both and two in front, for depth. While entering, inner gates widen more than outer
  // ones, by 2.42 against 1.3 at the end, as if walking through. Each burst of rays is timed to
  // its blow in form.
  return wrapInSvg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', '#5A0C18'),
    markMovablePart(
      'door gate temple hall corridor yard light',
      doors
        .map((colour, i) =>
          transformAroundPoint(
            fill(
              gate(470 - i * 44, 60 + i * 52),
              i === 7 ? gradientFillBetween([colour, '#FFD07A'], 0, 400, 0, 1300) : colour,
            ),
            [X, 900],
            { wide: 1 + enter * (0.3 + i * 0.16) },
          ),
        )
        .join(''),
      { does: { enter: 'open go enter mov widen com walk grow glow shin' } },
    ),
    markMovablePart('leaf', falling.slice(0, 2).join(''), leaves),
    shock(440, 650, progressOfMovementStage(punch, 0.45, 0.9)) +
      shock(300, 560, progressOfMovementStage(fight, 0.5, 0.75)) +
      shock(640, 560, progressOfMovementStage(fight, 0.78, 1)),
    markMovablePart(
      'broom broomstick stick besom staff',
      moved(
        transformAroundPoint(
          place(whisk(now), { x: 446, y: 650, turn: 44 + round * 3, scale: 0.94 }),
          [446, 650],
          held,
        ),
      ),
      {
        does: {
          fight: 'kung fight attack strik hit swing swung',
          spin: 'spin spun turn rotat twirl whirl round circl',
          burn: 'fire burn flam ignit',
          open: 'throw toss away fall fell drop',
          snap: 'break broke snap crack split smash',
          sweep: 'sweep swept brush clean mov',
        },
      },
    ),
    swept(now),
    markMovablePart(
      'fist hand arm master hero monk man warrior fighter sweeper woman person finger somebody someone teacher',
      moved(place(fist(open), { x: 440, y: 710, scale: 1.02 + 0.04 * blow })),
      {
        does: {
          sweep: 'sweep swept brush clean',
          spin: 'spin spun turn rotat twirl whirl',
          punch: 'punch com closer approach near box smash knock break',
          open: 'open releas drop go loos throw toss',
          bow: 'bow nod',
          fight: 'kung fight attack strik hit defend train practic jump kick swing do does',
        },
        keeps: { shake: 'shak wav mov trembl danc' },
      },
    ),
    markMovablePart('leaf', falling.slice(2).join(''), leaves),
  );
};
