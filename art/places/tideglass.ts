/*
 * Builds three underwater scenes as SVG strings: a control room with a radar, a round window with
 * an eye behind it, and an eye below a station under ice. Movement amounts go into the view, which
 * passes them to an eye function or, for the radar, reads the spin itself. Strings are painted in
 * order, and clip groups confine moving shapes to the radar disc, the window or the eyeball.
 * Nothing is remembered between calls, so a frame depends on the amounts and seconds given to it.
 */
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { arc, progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { circle } from '../lib/path';
import { group } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawGround, drawSky } from './kit/land';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLightShaft,
  drawLine,
  drawManyRandomly,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  rect,
} from './kit/placeDrawing';
import { near } from './kit/town';

/**
 * Bound by position, so the order of the list matters. The glowing things, such as the radar beam
 * and the lurking eye, share CYAN.
 */
const [INK, DEEP, TEAL, CYAN, PALE, AMBER] = ['#04141E', '#0A3444', '#1E7A8A', '#3AE0F0', '#CFFBFF', '#FFB84A'];

/**
 * The number of lights follows the area: 880 by 170 gives 57 and 170 by 110 gives 7. The ranges
 * leave room for the light itself, so with a largest width of 26 its right edge stays at least 8
 * inside the panel. That needs w above 44 and h above 34, or the ranges turn round. The dull
 * colour fills two of the five slots in the list.
 */
const panel = (x: number, y: number, w: number, h: number, seed: number) =>
  rect(x, y, w, h, '#12485A', 10) +
  drawManyRandomly(Math.floor((w * h) / 2600), seed, ({ between, pick }) =>
    rect(
      x + between(10, w - 34),
      y + between(10, h - 24),
      between(10, 26),
      12,
      pick([CYAN, AMBER, '#2A6A7A', '#2A6A7A', '#FF6A5A']),
      4,
    ),
  );
/**
 * The water is larger than the window it is seen through. The viewport clips it to a circle
 * reaching from y 168 to 952, so specks placed outside that are cut off.
 */
const deep = () =>
  drawSky([TEAL, DEEP, INK], 1300) +
  drawManyRandomly(50, 5, ({ between }) =>
    fill(circle(between(0, 1000), between(0, 1300), between(2, 8)), CYAN, { opacity: 0.5 }),
  );

/**
 * An eye whose corners stay fixed at y 1570 while its edges move, so it seems to rise from the
 * dark ground. It has no use for seconds: its pose follows from the amounts alone.
 */
function lurking({ blink = 0, shut = 0, look = 0, wide = 0 }: MovementProgress): string {
  // The widening movement brings its own blink. The first factor closes the eye during the first
  // 0.12 of wide, and the second takes that closing back between 0.2 and 0.8, so the eye ends
  // open. Taking the largest amount keeps a blink and a shut from adding up.
  const open =
    1 -
    Math.max(
      blink,
      shut,
      0.96 * progressOfMovementStage(wide, 0, 0.12) * (1 - progressOfMovementStage(wide, 0.2, 0.8)),
    );
  // Growth starts at 0.3, while the eye is still reopening, so it appears to open into its larger
  // size.
  const more = progressOfMovementStage(wide, 0.3, 1);
  // Only the control points move, so the eye becomes taller and not wider. The upper control point
  // goes from 1340 to 1210, which lifts the middle of the upper edge from 1455 to 1390, since a
  // curve of this kind covers half the distance to its control point.
  const ball = `M60 1570Q480 ${1340 - 130 * more} 940 1570Q480 ${1760 + 50 * more} 60 1570Z`;
  // Looking shifts the pupil 14 to the right and 74 up, and the dark slit widens from 34 to 56 as
  // the eye grows.
  const pupil = group(
    { transform: `translate(${14 * look} ${-74 * look})` },
    fill(circle(500, 1556, 150, 106), '#0E4A5C') +
      fill(circle(500, 1556, 34 + 22 * more, 100), INK) +
      fill(circle(440, 1510, 22), '#FFFFFF'),
  );
  // Both control points rise by the same 130 as the eyeball's upper one, so the lid keeps its
  // thickness and stays on the edge. Change the three together.
  const lid = fill(`M40 1570Q480 ${1290 - 130 * more} 960 1570Q480 ${1400 - 130 * more} 40 1570Z`, '#0A2C38');
  // At look 1 the top of the iris reaches 1556 - 106 - 74 = 1376, above the resting eyeball's edge
  // near 1455, so it has to be clipped. At rest the clip group is left out.
  const eye = fill(ball, CYAN) + (look || more ? group({ clip: ball }, pupil) : pupil);
  // A fully open eye needs no transforms. Otherwise the eye flattens towards its middle line, to
  // no less than 0.03, while the lid sinks by up to 60 and is squashed to 0.3 of its height, so
  // both meet near 1570.
  return open === 1
    ? eye + lid
    : transformAroundPoint(eye, [500, 1570], { wide: 1, tall: Math.max(0.03, open) }) +
        transformAroundPoint(lid, [500, 1570], { y: 60 * (1 - open), wide: 1, tall: 1 - 0.7 * (1 - open) });
}

/**
 * The eye seen through the window. Unlike lurking it uses seconds, to sweep the gaze from side to
 * side while look is above 0.
 */
function outside({ blink = 0, shut = 0, look = 0, wide = 0, away = 0, seconds = 0 }: MovementProgress): string {
  // Closing during the first 0.3 of wide comes before the stretching below, which starts at 0.3,
  // so the eye blinks and then opens larger.
  const open = 1 - Math.max(blink, shut, 0.96 * arc(progressOfMovementStage(wide, 0, 0.3)));
  // Twenty-four rays at 15 degrees complete the circle. The slit doubles its width at wide 1 while
  // keeping its height.
  const pupil =
    fill(circle(500, 560, 170), TEAL) +
    drawRepeatedly(24, i => `<g transform="rotate(${i * 15} 500 560)">${rect(497, 396, 6, 84, CYAN)}</g>`) +
    transformAroundPoint(fill('M500 400C550 500 550 620 500 720C450 620 450 500 500 400Z', INK), [500, 560], {
      wide: 1 + wide,
      tall: 1,
    });
  // The sweep reaches 130 to either side, and the 0.6 offset means that at 0 seconds the pupil
  // already sits about 73 to the side, so a still frame also shows a glance. The shade comes last
  // and repeats the eyeball's upper curve, so it falls across the pupil too.
  const eye =
    fill('M100 560C240 330 760 330 900 560C760 790 240 790 100 560Z', '#0E5A6A') +
    transformAroundPoint(pupil, [500, 560], { x: 130 * look * Math.sin(seconds * 1.6 + 0.6) }) +
    fill('M100 560C240 330 760 330 900 560C760 420 240 420 100 560Z', INK, { opacity: 0.5 });
  // Squaring away gives a slow start: halfway the eye has moved 275, at the end 1100. That takes
  // even the widened eye, whose right edge is at 996, past the window's left edge at 108.
  return transformAroundPoint(eye, [500, 560], {
    x: -1100 * away ** 2,
    wide: 1 + 0.24 * progressOfMovementStage(wide, 0.3, 1),
    tall: Math.max(0.03, open) * (1 + 0.4 * progressOfMovementStage(wide, 0.3, 1)),
  });
}

/**
 * In the first view a full spin is 720, two whole turns, so the beam ends where it began. It is
 * drawn inside the radar's clip group, apart from the marked part that lists its words. The five
 * traces become thinner and fainter, from 13 wide to 5. The key formula lights one amber key in
 * each of the three rows.
 */
export const tideglassPlaces: StoryPlaces = {
  manner: {
    screen: 'dots',
    size: 5,
    angle: 45,
    rough: 0.34,
    shadow: '#020A12',
    inks: [INK, '#0E4A5C', '#2AA8B8', '#9AF0F2', '#FFFFFF'],
    pull: 0.3,
  },
  views: {
    '': (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#0E3846'),
          drawRepeatedly(7, i => rect(i * 160 - 10, 0, 10, 1100, '#0A2C38')),
          fill(circle(500, 430, 390), '#1E5A6A'),
          fill(circle(500, 430, 352), '#04181F'),
          drawRepeatedly(
            20,
            i => `<g transform="rotate(${i * 18} 500 430)">${rect(495, 48, 10, i % 5 ? 18 : 34, PALE)}</g>`,
          ),
          [110, 210, 310]
            .map(r => drawLine(`M${500 - r} 430a${r} ${r} 0 1 0 ${r * 2} 0a${r} ${r} 0 1 0 ${-r * 2} 0`, TEAL, 4))
            .join(''),
          group(
            { clip: circle(500, 430, 346) },
            transformAroundPoint(fill('M500 430L860 150A460 460 0 0 0 560 -20Z', CYAN, { opacity: 0.4 }), [500, 430], {
              turn: 720 * (now.spin ?? 0),
            }),
            drawRepeatedly(5, i =>
              drawLine(
                `M${90 + i * 16} ${300 + i * 10}C${250 + i * 10} ${130 + i * 26} ${470 - i * 8} ${190 + i * 18} ${560 - i * 12} ${360 + i * 8}C${620 - i * 14} ${470 + i * 4} ${720 - i * 16} ${420 + i * 12} ${790 - i * 18} ${520 - i * 2}`,
                i ? CYAN : PALE,
                13 - i * 2,
                { opacity: 1 - i * 0.18 },
              ),
            ),
          ),
          markMovablePart('radar sonar screen beam scanner hero', '', {
            does: { spin: 'spin turn rotat scan mov sweep go start' },
          }),
          fill(circle(500, 430, 13), AMBER),
          fill('M-20 900L90 830H910L1020 900V1160H-20Z', '#164A5A'),
          panel(60, 890, 880, 170, 5),
          rect(-20, 1150, 1040, 640, '#061C26'),
          drawRepeatedly(3, r =>
            drawRepeatedly(9, i =>
              rect(70 + i * 98 - r * 14, 1190 + r * 74, 80, 52, (i * 5 + r * 3) % 11 ? '#12485A' : AMBER, 10),
            ),
          ),
          drawPlacedThing('cup', 860, 1180, 130, { colour: '#FF6A5A' }),
          fill('M310 1800V1400C310 1290 690 1290 690 1400V1800Z', '#2A7A8A') +
            fill('M340 1800V1420C340 1330 660 1330 660 1420V1800Z', '#3A96A4') +
            drawRepeatedly(3, i => drawLine(`M360 ${1480 + i * 90}H640`, '#2A7A8A', 8)) +
            rect(210, 1560, 110, 50, '#164A5A', 20) +
            rect(680, 1560, 110, 50, '#164A5A', 20) +
            fill(
              'M330 1390C420 1330 600 1330 676 1400L700 1640C640 1600 560 1690 500 1640C440 1600 380 1670 316 1620Z',
              AMBER,
            ) +
            drawLine('M420 1400L410 1560M580 1400L596 1570', '#D88A2A', 9),
        ],
        {
          dark: [drawEdgeShadow('foot', 320, 0.4), drawEdgeShadow('left', 200, 0.4), drawEdgeShadow('right', 200, 0.4)],
          light: [drawShine(500, 430, 520, CYAN, 0.45)],
        },
      ),
    // Water and eye share one clip, so the eye slips behind the rim when it swims away. The bolts
    // are spaced 0.3927 apart, a sixteenth of a full circle in radians, at radius 417, about
    // midway between the opening at 392 and the frame's edge at 440.
    viewport: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#16505E'),
          drawRepeatedly(4, i => rect(0, 130 + i * 420, 1000, 10, '#0E3C4A')),
          fill(circle(500, 560, 440), '#0A2E3A'),
          group({ clip: circle(500, 560, 392) }, deep(), outside(now)),
          markMovablePart('eye hero creature monster fish', '', {
            keeps: { blink: 'blink wink' },
            does: {
              away: 'swim leav disappear away dive',
              shut: 'clos shut sleep',
              look: 'look glanc watch turn see mov',
              wide: 'open wak widen star com near',
            },
          }),
          drawRepeatedly(16, i =>
            fill(circle(500 + Math.cos(i * 0.3927) * 417, 560 + Math.sin(i * 0.3927) * 417, 15), '#4E9AA8'),
          ),
          drawGround(1180, ['#12404E', INK]),
          near.rail(1230, '#3E8A9A', { gap: 170, thick: 26, low: 1560 }),
          panel(40, 1040, 170, 110, 4),
          drawPlacedThing('flashlight', 800, 1230, 90),
          drawLine('M900 0V1040', '#2E7A8A', 30),
          rect(870, 1000, 60, 84, AMBER, 10),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 480, 0.55),
            drawEdgeShadow('top', 200, 0.35),
            drawEdgeShadow('left', 160, 0.3),
            drawEdgeShadow('right', 160, 0.3),
          ],
          light: [drawShine(500, 560, 420, CYAN, 0.45)],
        },
      ),
    // The ground ridges are painted after the station to cover the feet of its legs, and the eye
    // after the ridges so that it shows in the dark foreground. The amber shine is centred at y
    // 1046, the height of the station's windows, so move them together.
    ice: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#9AF0F2', '#2AA8B8', DEEP, INK], 1500),
          drawManyRandomly(13, 3, ({ between }, i) => {
            // Icicles start 84 apart, from -30 to 978, so the row runs off both sides. w is
            // measured from the middle to one side, at 60 to 130, so neighbours overlap.
            const [x, w] = [i * 84 - 30, between(60, 130)];
            const h = between(90, 360);
            // The darker shape repeats the right side of the first, from the middle line to the
            // same edge, so both need the same x, w and h to line up.
            return (
              fill(`M${x - w} -10H${x + w}L${x + w * 0.4} ${h * 0.6}L${x} ${h}L${x - w * 0.5} ${h * 0.5}Z`, '#D8FBFF') +
              fill(`M${x} -10H${x + w}L${x + w * 0.4} ${h * 0.6}L${x} ${h}Z`, '#8ADCE6')
            );
          }),
          markMovablePart(
            'station house building ship submarine',
            [
              fill('M330 980C330 760 700 760 700 980Z', '#2E7A8A') +
                rect(250, 970, 540, 150, '#1E5A6A', 30) +
                rect(760, 1000, 250, 90, '#1E5A6A') +
                [330, 440, 550, 660].map(x => fill(circle(x, 1046, 32), AMBER)).join('') +
                [300, 700].map(x => drawLine(`M${x} 1110L${x < 500 ? x - 70 : x + 70} 1360`, '#164A5A', 26)).join('') +
                rect(500, 690, 12, 90, '#4E9AA8') +
                fill(circle(506, 684, 15), '#FF6A5A'),
            ].join(''),
          ),
          fill('M-20 1380C200 1300 420 1400 620 1350C800 1310 900 1360 1020 1330V1800H-20Z', '#06202C'),
          fill('M-60 1500C160 1340 380 1560 560 1440C700 1360 860 1480 1060 1400V1800H-60Z', INK),
          markMovablePart('eye hero creature monster fish', lurking(now), {
            keeps: { blink: 'blink wink' },
            does: {
              shut: 'clos shut sleep',
              look: 'look glanc star watch turn see mov follow',
              wide: 'open wak widen',
            },
          }),
          drawManyRandomly(26, 9, ({ between }) =>
            fill(circle(between(300, 760), between(420, 960), between(5, 17)), PALE, { opacity: 0.5 }),
          ),
        ],
        {
          dark: [drawEdgeShadow('foot', 200, 0.35)],
          light: [
            drawLightShaft('300 0,560 0,820 1100,160 1100', PALE, 0.4, 0),
            drawShine(500, 1046, 330, AMBER, 0.45),
          ],
        },
      ),
  },
};
