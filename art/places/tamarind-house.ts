/*
 * Draws three blueprint-like scenes as SVG: a flooded view through open shutters, a kitchen with a
 * large valve wheel, and a tower block that walks through water on two legs. Each scene starts
 * from the same grid and carries a dimension line. The walking house is worked out in walker,
 * which turns the movement amounts into a body offset, places the feet separately, and then bends
 * each knee to join the two. The windows come from tower, which walker calls, so light and dark
 * reach them through the same MovementProgress.
 */
import { type CoverPoint, kneePosition } from '../covers/prints/tamarind-house';
import { mix } from '../lib/colour';
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { arc, busy, drawFlungPieces, progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { box, circle } from '../lib/path';
import { group } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawClouds } from './kit/land';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  fillArea,
  rect,
} from './kit/placeDrawing';
import { drawSkyline, near } from './kit/town';

const [INK, PRINT, PALE, WHITE, RED, GOLD] = ['#0E2A66', '#2A5CB4', '#8AB8F0', '#F6FAFF', '#FF5A46', '#FFD25A'];

const plan = () =>
  drawRepeatedly(21, i => rect(i * 50, 0, 2, 1778, '#3E70C4')) +
  drawRepeatedly(36, i => rect(0, i * 50, 1000, 2, '#3E70C4'));
/**
 * A dimension line with an upright tick at each end. The callers pass the edges of what is
 * measured, such as 290 and 770 for the tower's walls, so resizing that shape means changing the
 * call too.
 */
const measure = (x1: number, x2: number, y: number) =>
  drawLine(`M${x1} ${y}H${x2}M${x1} ${y - 14}V${y + 14}M${x2} ${y - 14}V${y + 14}`, WHITE, 4);

/**
 * Draws the block at its resting place; walker moves and tilts the finished result. Its left wall
 * at 290 and its bottom at 880 are relied on there for the shoulder and the turning point.
 */
const tower = ({ light = 0, dark = 0 }: MovementProgress) =>
  [
    rect(290, 190, 480, 690, '#3A70C8'),
    rect(274, 170, 512, 34, WHITE),
    rect(560, 100, 90, 74, '#6A9CE0'),
    drawRepeatedly(36, i => {
      // Four columns and nine rows, filled row by row: i = 5 is column 1, row 1, at 428, 298.
      const [x, y] = [316 + (i % 4) * 112, 226 + Math.floor(i / 4) * 72];
      // Windows whose index divides by 3 are lit at rest. The others light up once light passes
      // their threshold, (i % 9) / 10: at 0.5, window 4 is lit and window 7 is not. dark uses the
      // same thresholds and wins over light, so at 1 every window is out.
      return (
        rect(x, y, 78, 48, ((i * 5) % 3 && light <= (i % 9) / 10) || dark > (i % 9) / 10 ? '#1A3E86' : GOLD) +
        rect(x - 6, y + 48, 90, 7, WHITE)
      );
    }),
  ].join('');

/**
 * Feet are placed on the canvas on their own, not carried by the body, which lets a planted foot
 * stay put while the house moves over it.
 */
function walker(now: MovementProgress): string {
  const { walk = 0, away = 0, rise = 0, sit = 0, dance = 0, wave = 0, seconds = 0 } = now;
  // walk makes 4 steps and away makes 10. At 90 a step, that carries the body 360 or 900 to the
  // right.
  const [steps, dancing] = [4 * walk + 10 * away, busy(dance)];
  // Grows from 0 to 1 over the first half step, so that bobbing, swaying and foot lifting start
  // gently.
  const going = Math.min(1, steps * 2);
  const x = 90 * steps;
  // Height gained, later subtracted from y because y runs downwards. Rising or the first step
  // lifts the house by 90, and the dip of 40 is limited to the first quarter of rise. The last
  // term bobs by 20 in mid-step and is back at 0 on each whole step.
  const up =
    90 * Math.max(progressOfMovementStage(rise, 0.2, 1), Math.min(1, steps)) -
    40 * arc(rise * 4) * (rise < 0.25 ? 1 : 0) +
    190 * sit +
    20 * going * Math.abs(Math.sin(steps * Math.PI));
  // side says which way the knee points, -1 for left and 1 for right. The knee given here is for
  // the resting pose.
  const legs = [
    { hip: [400, 860], foot: [380, 1290], knee: [300, 1060], side: -1 },
    { hip: [660, 860], foot: [690, 1300], knee: [770, 1050], side: 1 },
  ] as const;
  const drawn = legs.map(({ hip, foot, knee, side }, i) => {
    // The second leg starts at once, while the first waits until one whole step is done, so they
    // take turns.
    const pace = Math.max(0, steps + i - 1);
    // A leg's cycle lasts two steps: it swings while part is below 1 and stands from 1 to 2. At
    // 3.5 steps the second leg has part 1.5 and is standing, while the first has 0.5 and is in
    // mid-swing.
    const [whole, part] = [Math.floor(pace / 2), pace % 2];
    // One stride of 180 per two steps matches the body's 90 per step, so the feet keep up with it.
    // In the dance, i times pi puts the legs in opposite phase and they lift in turn.
    const own: CoverPoint = [
      foot[0] + 180 * (whole + progressOfMovementStage(part, 0, 1)),
      foot[1] - 130 * arc(part) * going - 100 * dancing * Math.max(0, Math.sin(seconds * 6 + i * Math.PI)),
    ];
    const at: CoverPoint = [hip[0] + x, hip[1] - up];
    // At rest the knee set by hand is kept. Once the body moves or dances, the knee is worked out
    // from hip and foot with 225 and 250, close to the resting left leg's own lengths of about 224
    // and 244, so the change of method hardly shows.
    const bend: CoverPoint = x || up || dancing ? kneePosition(at, own, 225, 250, side) : knee;
    return (
      drawLine(`M${at.join(' ')}L${bend.join(' ')}L${own.join(' ')}`, '#8AB8F0', 74) +
      fill(circle(...bend, 62), RED) +
      fill(circle(...bend, 24), WHITE) +
      rect(own[0] - 80, own[1] - 20, 170, 50, '#8AB8F0', 14)
    );
  });
  // Turns around the shoulder on the left wall. It is drawn together with the tower below, so it
  // follows the body's shift and tilt.
  const arm = transformAroundPoint(drawLine('M290 700L130 780L60 900', '#8AB8F0', 44), [290, 700], {
    turn: 70 * progressOfMovementStage(wave, 0, 0.4) + 16 * wave * Math.sin(seconds * 9),
  });
  const turn = 2.4 * going * Math.sin(steps * Math.PI) + 5 * dancing * Math.sin(seconds * 6) + 6 * arc(rise);
  // The body gets the same x and up as the hips, which keeps the legs attached. It turns around
  // 530, 880, midway between the hips at the foot of the tower, and is painted after the legs to
  // cover their upper ends.
  return drawn.join('') + transformAroundPoint(tower(now) + arm, [530, 880], { x, y: -up, turn });
}

export const tamarindHousePlaces: StoryPlaces = {
  manner: {
    screen: 'lines',
    size: 7,
    angle: 45,
    rough: 0.4,
    shadow: '#0A1E54',
    inks: [INK, PRINT, PALE, WHITE],
    pull: 0.3,
    pen: '#E8F2FF',
    stray: 0.4,
  },
  views: {
    '': () => {
      const leaf = (way: number) => {
        // Mirrors a distance from the middle line: 290 becomes 210 for the left shutter and 790
        // for the right, the two sides of the window.
        const x = (part: number) => 500 + way * part;
        return (
          fillArea(`${x(290)} 70,${x(470)} -40,${x(470)} 1100,${x(290)} 860`, '#3A70C8') +
          fillArea(`${x(322)} 130,${x(436)} 70,${x(436)} 480,${x(322)} 470`, '#1E4A96') +
          fillArea(`${x(322)} 540,${x(436)} 560,${x(436)} 960,${x(322)} 820`, '#1E4A96') +
          fill(circle(x(306), 510, 17), GOLD)
        );
      };
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#2457AC'),
          plan(),
          rect(186, 46, 628, 900, WHITE) + rect(210, 70, 580, 900, '#A8D4FA'),
          group(
            { clip: box(210, 70, 580, 900) },
            fill(circle(500, 400, 168), GOLD),
            drawSkyline(590, 230, '#5A90DC', { count: 13 }),
            rect(200, 580, 600, 400, '#3E7ACC'),
            drawRepeatedly(7, r => rect(500 - 130 + r * 9, 600 + r * 26, 260 - r * 18, 11, GOLD, 5)),
          ),
          leaf(-1) + leaf(1),
          drawPlacedThing('rowboat', 500, 700, 190, { colour: RED }),
          drawRepeatedly(9, r => {
            // Each wave is 256 long, and five of them run past the right edge. Odd rows start 64
            // further left, a quarter of a wave, so the crests do not line up.
            const way = `M${-20 - (r % 2) * 64} ${690 + r * 100}${'q64 -44 128 0t128 0'.repeat(5)}`;
            // Each band is filled down to below the canvas, so it covers the lower part of the one
            // before, and the colour darkens to its full mix at r = 8. The boat comes before the
            // waves and sits in them; the umbrella and shoe come after and float on top.
            return fill(`${way}V1800H-200Z`, mix('#3A78CC', '#123A86', r / 8)) + drawLine(way, '#A8D0F8', 8);
          }),
          drawPlacedThing('umbrella', 230, 1130, 300, { colour: RED, turn: 108 }) +
            drawPlacedThing('shoe', 740, 1010, 120, { colour: GOLD, turn: -12 }),
          measure(210, 790, 26),
        ],
        { dark: [drawEdgeShadow('foot', 500, 0.5)], light: [drawShine(500, 400, 420, '#FFE9A8', 0.45)] },
      );
    },
    // Three bars at 0, 60 and 120 degrees make six spokes, all turning around 560, 420, the centre
    // of the rim and hub. A spin of 1 is one full turn and ends where it began. The water is
    // painted over the feet of the cupboards, and its first line is white to mark the surface.
    kitchen: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#2E62B8'),
          plan(),
          drawLine('M-20 150H300V420H430M690 420H830V-20M830 150H1020M560 560V740', '#8AB8F0', 44),
          markMovablePart('wheel valve hero', '', { does: { spin: 'turn spin rotat mov open clos go' } }),
          [0, 60, 120]
            .map(
              turn =>
                `<g transform="rotate(${turn + 360 * (now.spin ?? 0)} 560 420)">${rect(350, 400, 420, 40, RED, 12)}</g>`,
            )
            .join(''),
          drawLine('M350 420a210 210 0 1 0 420 0a210 210 0 1 0 -420 0', RED, 54),
          fill(circle(560, 420, 64), RED) + fill(circle(560, 420, 24), WHITE),
          measure(350, 770, 170),
          rect(-20, 740, 1040, 44, WHITE),
          rect(-20, 784, 1040, 520, '#2450A0'),
          drawRepeatedly(
            5,
            i => rect(24 + i * 200, 820, 176, 440, '#3A70C8', 6) + rect(170 + i * 200, 990, 14, 70, WHITE),
          ),
          drawPlacedThing('bread', 180, 744, 130),
          drawPlacedThing('teapot', 900, 744, 190, { colour: WHITE }),
          rect(-20, 1240, 1040, 560, '#1A3A8A'),
          drawRepeatedly(6, i =>
            drawLine(
              `M${-80 - (i % 2) * 60} ${1250 + i * 92}${'q30 -34 60 0t60 0'.repeat(10)}`,
              i ? '#5A8AE0' : WHITE,
              9,
            ),
          ),
          drawCreature('duck', 300, 1330, 200, now, { names: 'bird seagull gull goose', colour: WHITE }),
          drawPlacedThing('sock', 720, 1470, 190, { colour: RED, turn: 74 }),
        ],
        {
          dark: [drawEdgeShadow('foot', 260, 0.3), drawEdgeShadow('top', 160, 0.25)],
          light: [drawShine(560, 420, 360, '#FFD0C0', 0.35)],
        },
      ),
    // The windows and arm are already drawn inside walker, so the light and hand parts have empty
    // drawings and only link words to amounts. Splashes appear while walk or away is above 0. The
    // water comes after the house and is slightly see-through, so the feet still show beneath it.
    standing: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, PRINT),
          plan(),
          drawClouds(3, 140, 330, '#4A80D4', { size: 130 }),
          drawSkyline(900, 110, '#1E4A96', { count: 22 }),
          markMovablePart('house building tower hero block flat', walker(now), {
            does: {
              away: 'away leav off escap',
              rise: 'stand up rise get straighten',
              sit: 'sit down kneel sink',
              walk: 'walk step go wad march run com mov cross',
              dance: 'danc jump shak',
            },
            keeps: { wave: 'wav greet' },
          }),
          drawFlungPieces([530 + 560 * busy(now.walk ?? 0), 1200], ((now.seconds ?? 0) * 1.3) % 1, {
            colours: ['#7AB0F0', WHITE],
            count: now.walk || now.away ? 14 : 0,
            far: 260,
            up: 140,
            down: 200,
          }),
          markMovablePart('light window', '', { does: { dark: 'out off dark', light: 'on light glow go turn' } }),
          markMovablePart('hand arm', '', { keeps: { wave: 'wav mov' } }),
          fill(`M0 1180${'q42 -30 84 0t84 0'.repeat(7)}V1778H0Z`, '#1E5AA8', { opacity: 0.85 }),
          drawRepeatedly(7, r => drawLine(`M-20 ${1250 + r * 80}${'q42 -26 84 0t84 0'.repeat(7)}`, '#7AB0F0', 5)),
          measure(290, 770, 140),
          near.bank(1600, INK, 30),
        ],
        { dark: [drawEdgeShadow('foot', 340, 0.35)], light: [drawShine(530, 520, 420, '#FFE9A8', 0.25)] },
      ),
  },
};
