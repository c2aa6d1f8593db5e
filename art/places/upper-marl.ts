/*
 * Builds a hall with a loudspeaker, a wall of singing faces joined by cables, and a van arriving
 * at dusk, as SVG strings. A view receives the movement amounts and passes them to loudspeaker or
 * furnitureVan, or reads them directly for the faces. Those amounts set how far something moves,
 * while seconds drives the repeating shakes, waves and mouths. Order of joining is order of
 * painting, and no state survives a call, so an empty set of amounts gives the resting picture.
 */
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { busy, progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { box, circle } from '../lib/path';
import { group } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { createRoomCorner } from './kit/corner';
import { drawHill, drawSky, drawStars } from './kit/land';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawGroundShadow,
  drawLightShaft,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  fill,
  fillArea,
  rect,
  writing,
} from './kit/placeDrawing';
import { drawFloorboards } from './kit/rooms';
import { drawHouse } from './kit/town';

const RED = '#D8483A';
/**
 * Bound by position, so keep colours and names in step when adding one.
 */
const [INK, SUN, MUSTARD, GREEN, CREAM, PLUM] = ['#2A2030', '#F8C83A', '#C88A2A', '#4E7A52', '#FFF4D2', '#6A3A5A'];

/**
 * Made once when the module loads, since nothing in it depends on movement. Its coordinates are
 * those of the finished picture, and loudspeaker moves it as a whole.
 */
const horn =
  fill('M470 230C540 190 640 260 640 330C640 410 560 470 480 440Z', '#6E6E68') +
  fill('M560 250L250 170C150 240 130 500 230 610L560 420Z', '#A8A89A') +
  fill(circle(236, 390, 110, 226), '#C8C8B8') +
  fill(circle(236, 390, 84, 196), INK) +
  fill(circle(256, 390, 34, 76), '#6E6E68');
/**
 * Combines a rattle from sound, a swing and a fall for the horn, and sends out waves that do not
 * move with it.
 */
function loudspeaker({ sound = 0, swing = 0, drop = 0, seconds = 0 }: MovementProgress): string {
  // Four waves share one cycle, a quarter apart, so a new one leaves the horn while the others are
  // still spreading.
  const waves = [0, 1, 2, 3].map(i => {
    // How far a wave has travelled, from 0 up to 1, with a new start about every 1.1 seconds. At 0
    // seconds the four stand at 0, 0.25, 0.5 and 0.75.
    const far = (seconds * 0.9 + i / 4) % 1;
    // At far 0 the wave is 400 tall, from y 190 to 590 at x 190; by far 1 it would reach from -70
    // to 850 at x 0. Its opacity falls to 0 on the way, which hides the jump back to the start.
    return drawLine(
      `M${190 - 190 * far} ${390 - 200 - 260 * far}Q${70 - 330 * far} 390 ${190 - 190 * far} ${590 + 260 * far}`,
      '#FFFBE4',
      14,
      {
        opacity: sound * (1 - far),
      },
    );
  });
  // The pivot 470, 250 lies on the hanging rod, which ends at y 260, so the horn turns where it is
  // held. The fall is squared to gather speed: at drop 0.5 it is 375 down and turned by -30, at 1
  // it is 1500 down. The waves are added outside the transform and stay in place; below a sound of
  // 0.05 they are left out.
  return (
    transformAroundPoint(horn, [470, 250], {
      turn: 3 * sound * Math.sin(seconds * 31) + 14 * swing * Math.sin(seconds * 4) - 60 * drop,
      y: 1500 * drop ** 2,
      wide: 1 + 0.05 * sound * Math.sin(seconds * 23),
    }) + (sound > 0.05 ? waves.join('') : '')
  );
}

/**
 * Draws the van together with its men and lamps, and therefore reads the amounts of three marked
 * parts in the green view: the van, the men and the headlights. The men and lamps are inside the
 * van's string, so they travel and shake with it.
 */
function furnitureVan(now: MovementProgress): string {
  const {
    rumble = 0,
    leave = 0,
    come = 0,
    nod = 0,
    look = 0,
    blink = 0,
    wave = 0,
    dark = 0,
    flash = 0,
    seconds = 0,
  } = now;
  // The strongest cause of shaking is used, so honking while driving does not shake the van harder
  // than either would alone.
  const rolling = Math.max(rumble, busy(come), busy(leave));
  // Darkness is tested first, so a lamp that is out stays out even during a flash. The thresholds
  // make the lamps switch rather than fade.
  const lamps = dark > 0.4 ? '#4A3A3A' : flash > 0.5 ? '#FFFFFF' : '#FFF6D8';
  // The men are clipped to the window pane, whose numbers are repeated in the clip box, so resize
  // both together. Cups and sill come after them and stand in front. The middle one of the five
  // cups is red.
  const van = [
    rect(170, 120, 660, 860, '#7A3A34', 40) + rect(170, 120, 660, 130, '#8E4A40', 40),
    writing('STAY PUT', 500, 186, 54, CREAM, 7),
    rect(210, 290, 580, 300, INK, 30) + rect(228, 308, 544, 264, '#F2D08A', 20),
    group(
      { clip: box(228, 308, 544, 264, 20) },
      drawRepeatedly(4, i => {
        // Centres run from 298 to 703. With shoulders 62 to either side the row spans 236 to 765,
        // which fits the pane from 228 to 772.
        const x = 298 + i * 135;
        // A wave lifts the hat by up to 34 and a nod bobs it by 9 both ways; the head itself stays
        // still. Adding i to the sine shifts the timing, so the four hats do not move in unison.
        // Closed eyes keep 0.2 of their height and remain visible as lines. The second and fourth
        // men get a moustache.
        return (
          fill(`M${x - 62} 580V520C${x - 62} 480 ${x + 62} 480 ${x + 62} 520V580Z`, INK) +
          fill(`M${x - 12} 494H${x + 12}L${x} 540Z`, CREAM) +
          fill(circle(x, 434, 40, 48), ['#F0C8A4', '#D8A27E', '#F4D4B4', '#E2B48E'][i]!) +
          transformAroundPoint(rect(x - 62, 388, 124, 13, INK, 6) + rect(x - 40, 346, 80, 46, INK, 8), [x, 388], {
            y:
              -34 * progressOfMovementStage(wave, 0, 0.3) * Math.abs(Math.sin(seconds * 4 + i)) +
              9 * nod * Math.sin(seconds * 6 + i),
          }) +
          [-14, 14].map(dx => fill(circle(x + dx + 8 * look, 432, 5, 5 * Math.max(0.2, 1 - blink)), INK)).join('') +
          drawLine(`M${x - 15} 460H${x + 15}`, '#8A5A4A', 5) +
          (i % 2 ? fill(`M${x - 22} 452Q${x} 436 ${x + 22} 452Q${x} 462 ${x - 22} 452Z`, '#E8E2DC') : '')
        );
      }),
    ),
    drawRepeatedly(5, i => drawPlacedThing('cup', 262 + i * 118, 596, 50, { colour: i === 2 ? '#D8403A' : CREAM })),
    rect(210, 594, 580, 14, INK),
    rect(360, 660, 280, 150, '#5A2A28', 12) + drawRepeatedly(5, i => rect(376, 678 + i * 26, 248, 10, '#3E1A1E')),
    [270, 730].map(x => fill(circle(x, 740, 62), INK) + fill(circle(x, 740, 50), lamps)).join(''),
    rect(150, 860, 700, 70, '#C8C0B0', 16) + rect(410, 872, 180, 46, CREAM, 6) + writing('9PM', 500, 895, 28, INK, 6),
    [220, 660].map(x => rect(x, 930, 120, 110, INK, 20)).join(''),
  ].join('');
  // Sideways and upward shaking use the different rates 19 and 29, so the path does not become a
  // plain diagonal. Coming moves the van 300 down and widens it to 1.5, which reads as nearing;
  // leaving moves it 90 up and narrows it to 0.3.
  return transformAroundPoint(van, [500, 980], {
    x: 5 * rolling * Math.sin(seconds * 19),
    y: 7 * rolling * Math.sin(seconds * 29) + 300 * come - 90 * leave,
    wide: 1 + 0.5 * come - 0.7 * progressOfMovementStage(leave, 0, 1),
  });
}

export const upperMarlPlaces: StoryPlaces = {
  manner: {
    screen: 'dots',
    size: 10,
    angle: 22,
    rough: 0.4,
    shadow: '#3A2238',
    inks: [INK, '#8A5A3A', '#E8A83A', '#FAD87A', '#FFFBE4'],
    pull: 0.18,
  },
  views: {
    '': (now: MovementProgress = {}) => {
      // The corner object sets the perspective for the whole room. Walls, windows and chairs are
      // drawn through it, so changing its numbers moves them together, while the beam, rod and
      // loudspeaker use picture coordinates and stay put.
      const hall = createRoomCorner({
        x: 640,
        foot: 760,
        high: 900,
        eye: 300,
        turn: 34,
        far: 1250,
        left: '#F2CE6E',
        right: '#D8A848',
        floor: '#A86C3A',
      });
      const chairs = drawRepeatedly(20, i => {
        // Four rows of five places on the floor: i 17 is row 3, place 2, at 600, 430.
        const [a, b] = [90 + Math.floor(i / 5) * 170, 130 + (i % 5) * 150];
        // Place 17 is left empty, a gap in the last row. Elsewhere a chair is a back board, a seat
        // and two legs opposite the board. The 62 passed last for the seat equals the 62 given for
        // the legs, so change them together.
        return i === 17
          ? ''
          : hall.block(a, b, 14, 74, 130, '#7A4434') +
              hall.block(a, b, 74, 74, 16, i % 2 ? '#A85A3A' : '#8A4A38', 62) +
              [2, 60].map(back => hall.block(a + 60, b + back, 12, 12, 62, '#5E3428')).join('');
      });
      // The loudspeaker follows the chairs and the rod, so it covers both, also while it falls.
      return createPlaceDrawing(
        [
          hall.drawing(
            rect(-1000, -190, 1000, 190, GREEN) +
              rect(0, -190, 700, 190, '#3E6646') +
              drawRepeatedly(
                3,
                i => rect(70 + i * 230, -620, 150, 360, '#FFF6D8') + rect(141 + i * 230, -620, 8, 360, GREEN),
              ),
          ),
          chairs,
          drawLine('M-20 80H1020', '#6A4226', 60),
          drawLine('M470 90V260', INK, 22),
          markMovablePart('loudspeaker speaker horn megaphone hero voice', loudspeaker(now), {
            keeps: {
              sound: 'sound speak talk say sing shout scream cough play crackl blar announc call mov shak',
              swing: 'swing sway',
            },
            does: { drop: 'fall drop com explod break' },
          }),
        ],
        {
          dark: [
            drawEdgeShadow('foot', 700, 0.45),
            drawEdgeShadow('top', 200, 0.35),
            drawEdgeShadow('left', 160, 0.25),
          ],
          light: [drawLightShaft('760 120,960 60,640 1100,120 1200', CREAM, 0.5, 0.03)],
        },
      );
    },
    // Blinking and singing are read where the faces are drawn, not in the marked part that lists
    // their words, so renaming an amount means changing both places.
    exchange: (now: MovementProgress = {}) => {
      // Centre of a face, counted along rows of five: 13 is column 3, row 2, at 630, 530. Faces
      // and cables both use it, which keeps the plugs in the mouths. The const assertion keeps the
      // result a pair, so both values can be unpacked as numbers.
      const at = (i: number) => [150 + (i % 5) * 160, 210 + Math.floor(i / 5) * 160] as const;
      return createPlaceDrawing(
        [
          rect(0, 0, 1000, 1778, '#8A5A34'),
          drawRepeatedly(9, i => rect(i * 124, 0, 6, 1778, '#7A4C2A')),
          rect(50, 90, 860, 710, '#5A3624', 24) + rect(72, 112, 816, 666, '#3E2A24', 14),
          drawRepeatedly(20, i => {
            const [x, y] = at(i);
            // With five faces to a row and five colours, the result depends on the column alone,
            // so a column shares its hair colour. Skin goes by i % 3 and hairstyle by i % 4;
            // together the pattern repeats only after 60, so the twenty faces differ.
            const hair = [RED, INK, '#8A5A3A', '#E8E2D4', MUSTARD][(i * 7) % 5]!;
            // The hairstyles are functions so that just the chosen one is built. The mouth grows
            // from 15 to 29 at full singing, and the 1.3 step per face spreads the timing. Faces
            // 4, 10 and 16 frown, because there the curve's control point lies above its ends.
            return (
              fill(circle(x, y, 58), [CREAM, '#F2D2A8', '#E2B48E'][i % 3]!) +
              [
                () =>
                  fill(
                    `M${x - 58} ${y - 10}C${x - 60} ${y - 80} ${x + 60} ${y - 80} ${x + 58} ${y - 10}Q${x} ${y - 50} ${x - 58} ${y - 10}Z`,
                    hair,
                  ),
                () =>
                  drawRepeatedly(7, k =>
                    drawLine(`M${x - 42 + k * 14} ${y - 44 - Math.sin(((k + 1) / 8) * 3.14) * 14}v-24`, hair, 8),
                  ),
                () => fill(circle(x - 50, y - 36, 21) + circle(x + 50, y - 36, 21), hair),
                () => fill(`M${x - 44} ${y - 40}L${x} ${y - 96}L${x + 44} ${y - 40}Z`, hair),
              ][i % 4]!() +
              [-22, 22]
                .map(dx => fill(circle(x + dx, y - 14, 7, 7 * Math.max(0.15, 1 - (now.blink ?? 0))), INK))
                .join('') +
              fill(
                circle(x, y + 4, 15 + 14 * (now.sing ?? 0) * Math.abs(Math.sin((now.seconds ?? 0) * 7 + i * 1.3))),
                INK,
              ) +
              drawLine(
                i % 6 === 4
                  ? `M${x - 18} ${y + 38}Q${x} ${y + 24} ${x + 18} ${y + 38}`
                  : `M${x - 20} ${y + 28}Q${x} ${y + 46} ${x + 20} ${y + 28}`,
                RED,
                7,
              )
            );
          }),
          markMovablePart('face choir head hole child people everybody hero singer voice mouth', '', {
            keeps: { blink: 'blink wink', sing: 'sing talk speak shout say laugh scream mov chat call open' },
          }),
          (
            [
              [1, 13, SUN],
              [5, 9, RED],
              [12, 19, '#4AA0A8'],
            ] as const
          )
            .map(([from, to, colour]) => {
              // Both control points hang 260 below the faces, so the cable sags. From 5 to 9 the
              // ends are at y 374 and the lowest point is near 566.
              const [[x1, y1], [x2, y2]] = [at(from), at(to)];
              // The extra 4 matches the centre of the mouth. Plugs are painted after the cable,
              // and their radius of 20 covers a resting mouth of 15, while a fully open one of 29
              // shows around them.
              return (
                drawLine(`M${x1} ${y1 + 4}C${x1 + 30} ${y1 + 260} ${x2 - 40} ${y2 + 260} ${x2} ${y2 + 4}`, colour, 15) +
                [
                  [x1, y1],
                  [x2, y2],
                ]
                  .map(([x, y]) => fill(circle(x!, y! + 4, 20), colour) + fill(circle(x!, y! + 4, 9), INK))
                  .join('')
              );
            })
            .join(''),
          rect(0, 860, 1000, 60, '#C8844A') + rect(0, 920, 1000, 360, '#6A4228'),
          drawRepeatedly(
            4,
            i => rect(30 + i * 244, 950, 208, 300, '#5A3620', 8) + fill(circle(134 + i * 244, 1100, 13), MUSTARD),
          ),
          rect(0, 1280, 1000, 500, '#A8743E') + drawFloorboards(1280, '#8A5A30', { spread: 260 }),
          rect(486, 1280, 28, 300, INK) +
            fill('M380 1640L486 1540H514L620 1640L596 1656L500 1590L404 1656Z', INK) +
            rect(360, 1240, 280, 56, RED, 28) +
            rect(360, 1280, 280, 20, '#8A2A22', 10),
          drawPlacedThing('headphones', 250, 870, 170, { colour: RED }),
          rect(560, 740, 270, 122, '#C8C0B0', 12) +
            [630, 760].map(x => fill(circle(x, 800, 44), INK) + fill(circle(x, 800, 15), CREAM)).join('') +
            drawLine('M630 756H760', '#8A5A3A', 7),
          drawPlacedThing('broom', 880, 1640, 940, { turn: 8 }),
          drawGroundShadow(190, 1560, 150) + drawPlacedThing('bucket', 190, 1560, 290, { colour: GREEN }),
        ],
        { dark: [drawEdgeShadow('foot', 240, 0.3)], light: [drawShine(480, 420, 480, CREAM, 0.2)] },
      );
    },
    // The same amounts serve the van, its men and its headlights, because furnitureVan draws them
    // together. The two shines are fixed at 270 and 730, y 740, the lamp centres of the resting
    // van, so moving the lamps means moving these as well. The suitcases come last, in front of
    // the van, at alternating depths of 1500 and 1570.
    green: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          drawSky(['#4A3A6A', '#C86A4E', '#F8B84A'], 900),
          drawStars(30, 260, CREAM),
          drawHill(820, 90, '#4E5A4E', { seed: 4 }),
          [30, 850]
            .map((x, i) =>
              drawHouse(x, 880, 140, 130, CREAM, { roof: i ? PLUM : '#8A4A34', rows: [2, 1], part: 1, seed: i }),
            )
            .join(''),
          rect(0, 880, 1000, 900, '#4E6A48'),
          fillArea('250 880,750 880,1060 1778,-60 1778', '#B8935A'),
          markMovablePart('van truck lorry bus car vehicle hero', furnitureVan(now), {
            keeps: { rumble: 'honk shak rumbl rattl rock bounc danc' },
            does: { leave: 'leav away back reverse disappear', come: 'driv com mov go approach start arriv near run' },
          }),
          markMovablePart('man men driver people passenger they removal', '', {
            keeps: { blink: 'blink wink', nod: 'nod talk speak say sing laugh danc drink' },
            does: { look: 'look glanc turn watch star', wave: 'wav greet lift hat' },
          }),
          markMovablePart('headlight light lamp', '', {
            does: { dark: 'out off dark' },
            keeps: { flash: 'flash flicker blink glow shin' },
          }),
          drawRepeatedly(6, i =>
            drawPlacedThing('suitcase', 70 + i * 172, 1500 + (i % 2) * 70, 190, {
              colour: ['#D8583E', '#3E7A8A', MUSTARD, PLUM, GREEN, '#C8783E'][i],
            }),
          ),
        ],
        {
          dark: [drawEdgeShadow('foot', 280, 0.35)],
          light: [drawShine(270, 740, 260, '#FFF2C8', 0.6), drawShine(730, 740, 260, '#FFF2C8', 0.6)],
        },
      ),
  },
};
