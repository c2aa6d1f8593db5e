/*
 * Builds the scene drawings for a story about a second-hand dragon, as strings of SVG joined in
 * painting order, so whatever comes later covers what came before. A view receives the movement
 * progress and redraws its scene from it; nothing is remembered between calls. The dragon, the
 * sign and the fire have helpers that turn progress numbers into offsets, turns and stretches, and
 * the views place the results among fixed scenery. The movement names listed with the movable
 * parts are the same keys the helpers read, so a rename has to happen in both places.
 */
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { busy, drawFlames, progressOfMovementStage, transformAroundPoint } from '../lib/movementEffects';
import { circle } from '../lib/path';
import { group, place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawClouds, drawGrassBlades, drawGround, drawHill, drawSky } from './kit/land';
import {
  createPlaceDrawing,
  drawEdgeShadow,
  drawLightShaft,
  drawLine,
  drawPlacedThing,
  drawRepeatedly,
  drawShine,
  drawStandingThing,
  fill,
  fillArea,
  rect,
} from './kit/placeDrawing';
import { drawDoor, drawFloorboards } from './kit/rooms';
import { drawBunting, drawMasonry } from './kit/town';

/**
 * The names are bound by position, so a colour inserted in the middle shifts the ones after it.
 */
const [INK, GRASS, SKY, BRICK, CREAM, GOLD] = ['#2A3A34', '#7AB04A', '#8AD0E8', '#D8684A', '#FFF8E2', '#F8C84A'];

/**
 * Backdrop of the first view; the view keyed "lane" paints its own sky instead. The colours in
 * hour go straight to the sky, and the greener, lower hill comes last so that it overlaps the
 * paler one.
 */
const lane = (hour: string[]) =>
  drawSky(hour, 800) +
  drawClouds(4, 170, 460, '#FFFFFF', { size: 150, opacity: 0.9 }) +
  drawHill(800, 130, '#9AC86A', { seed: 3 }) +
  drawHill(880, 80, GRASS, { seed: 8 });
/**
 * The cord is outside the transform, so it stays on the dragon while the board falls. Squaring
 * drop makes the fall start slowly and speed up: at 0.5 the board is 225 lower and turned by 30,
 * at 1 it is 900 lower and turned by 60. The three bars get shorter as they go down, with widths
 * 140, 104 and 68.
 */
const sign = (drop: number) =>
  drawLine('M800 560Q770 600 700 590Q660 610 640 640', INK, 7) +
  transformAroundPoint(
    place(
      fill('M-96 -40L-60 -90H110V90H-96Z', GOLD) +
        fill(circle(-58, -48, 11), INK) +
        drawRepeatedly(3, i => rect(-60, -16 + i * 32, 140 - i * 36, 14, INK, 6)),
      { x: 620, y: 720, turn: 10 },
    ),
    [620, 660],
    { y: 900 * drop ** 2, turn: 60 * drop },
  );

/**
 * Draws dragon, sign and flames as one string and moves that string once, so the sign and the fire
 * follow the body through walking, recoil and flight.
 */
function forSale(now: MovementProgress): string {
  // Missing movements count as 0, so an empty progress gives the dragon standing still with its
  // sign on.
  const { call = 0, nod = 0, breath = 0, fly = 0, lie = 0, sit = 0, walk = 0, drop = 0, seconds = 0 } = now;
  // Position within the step cycle, from 0 up to but not including 1, at 1.6 cycles a second.
  // After one second 1.6 wraps to 0.6.
  const phase = (seconds * 1.6) % 1;
  // Both ends are excluded: a walk that has reached 1 goes back to the standing pose, although the
  // dragon keeps the 180 it has moved.
  const isGoing = (walk > 0 && walk < 1) || (fly > 0 && fly < 1);
  // The first match wins, so the order is a ranking: lying beats sitting, then howling, running,
  // walking and grazing. With lie at 0.5 and walk at 0.5 the dragon lies, yet still shifts by 90.
  // Poses switch at a threshold and do not blend. If nothing matches, gait stays undefined and no
  // pose is passed on.
  const gait =
    lie > 0.4
      ? 'lie'
      : sit > 0.4
        ? 'sit'
        : call > 0.3
          ? 'howl'
          : fly > 0
            ? 'run'
            : isGoing
              ? 'walk'
              : nod > 0.3
                ? 'graze'
                : undefined;
  // The running pose begins as soon as fly is above 0, but the lift is measured from 0.12, which
  // leaves a short run-up on the ground. The power of 1.4 softens the take-off: a stage progress
  // of 0.5 becomes about 0.38.
  const up = progressOfMovementStage(fly, 0.12, 1) ** 1.4;
  // Two ramps multiplied: the fire swells over the first fifth of the breath, holds, and dies down
  // over the last twentieth. It is back at 0 when the breath is done, which removes the flames and
  // undoes the recoil.
  const blown = progressOfMovementStage(breath, 0, 0.2) * (1 - progressOfMovementStage(breath, 0.95, 1));
  // The sign has fixed coordinates that suit the standing neck, so it is left out for lying,
  // sitting, howling and grazing. Breathing fire pushes the dragon up to 240 to the left, away
  // from the flames on its right. In flight the bobbing is multiplied by up, so it starts from
  // nothing at take-off, and at full height the figure is 430 to the right, about 900 higher and
  // half as wide.
  return transformAroundPoint(
    drawStandingThing('dragon', 480, 1000, 640, { colour: GRASS, as: gait && { gait, phase } }) +
      (gait && gait !== 'walk' && gait !== 'run' ? '' : sign(drop)) +
      (blown ? place(drawFlames(seconds, 4.4 * blown), { x: 930, y: 520, turn: 14 }) : ''),
    [480, 700],
    {
      x: -240 * blown + 180 * walk + 430 * up,
      y: -900 * up - 40 * up * Math.sin(seconds * 9),
      turn: -8 * up,
      wide: 1 - 0.5 * up,
    },
  );
}

/**
 * The smaller dragon of the lane view, which leaves to the left where forSale flies off to the
 * right. Dragon and flames again share one transform, so the fire stays at the mouth.
 */
function onTower({ roar = 0, burn = 0, gone = 0, nap = 0, seconds = 0 }: MovementProgress): string {
  // Same swell, hold and fade as the breath in forSale, so a finished burn leaves neither flames
  // nor recoil behind.
  const blown = progressOfMovementStage(burn, 0, 0.2) * (1 - progressOfMovementStage(burn, 0.95, 1));
  // Leaving outranks roaring, and roaring outranks sleeping.
  const gait = gone > 0 ? 'run' : roar > 0.3 ? 'howl' : nap > 0.4 ? 'lie' : undefined;
  // The dragon is flipped from the first moment of leaving. Because of the power of 1.5 it moves
  // sideways slowly at first while rising evenly: at gone 0.5 it is about 318 to the left and 210
  // higher.
  return transformAroundPoint(
    drawStandingThing('dragon', 690, 500, 330, {
      colour: '#5AAE4A',
      flip: gone > 0,
      as: gait && { gait, phase: (seconds * 1.8) % 1 },
    }) + (blown ? place(drawFlames(seconds, 2.6 * blown), { x: 905, y: 256, turn: 168, flip: true }) : ''),
    [690, 400],
    { x: -130 * blown - 900 * gone ** 1.5, y: -420 * gone, turn: 8 * gone },
  );
}

/**
 * Three shapes from the outer red to the pale core, painted in that order so the core stays
 * visible. They share a bottom edge at y 1000, the height blaze uses as its fixed point.
 */
const flame =
  fill(
    'M270 1000C210 760 350 720 350 520C440 610 440 690 480 430C580 560 560 650 640 540C640 720 800 780 730 1000Z',
    '#F2603A',
  ) +
  fill(
    'M330 1000C290 820 410 790 420 650C490 720 490 770 520 590C590 700 580 760 630 690C650 820 720 860 680 1000Z',
    '#FFA83A',
  ) +
  fill('M410 1000C380 880 460 860 480 760C530 840 570 830 560 780C620 860 640 920 600 1000Z', '#FFF0B0');
/**
 * Stretching around the foot at y 1000 keeps the fire on its hearth while the tips rise and sink.
 * A full flare with no flicker at second 0 gives 1.16 times the width and 1.34 times the height.
 * Going out shrinks the height towards 0; the floor of 0.02 keeps the scale positive, and past
 * 0.95 the remaining sliver is made invisible.
 */
const blaze = ({ flicker = 0, out = 0, flare = 0, seconds = 0 }: MovementProgress) =>
  transformAroundPoint(flame, [500, 1000], {
    wide: 1 + 0.16 * flare + 0.05 * flicker * Math.sin(seconds * 13),
    tall: Math.max(
      0.02,
      (1 + 0.34 * flare + 0.13 * flicker * Math.sin(seconds * 9) + 0.05 * Math.sin(seconds * 23) * flare) * (1 - out),
    ),
    opacity: out > 0.95 ? 0 : 1,
  });

/**
 * Some movable parts just tie words to a movement that is drawn elsewhere: the sign's drop and the
 * wing's fly both reach the picture through forSale, which gets the same progress. In the first
 * view the fence and the grass follow the donkey in the list, so it stands behind them.
 */
export const usedDragonPlaces: StoryPlaces = {
  manner: {
    screen: 'brush',
    rough: 0.3,
    shadow: '#2E4A5A',
    inks: [INK, '#5E8A5A', '#E8B05A', '#FFE8A8', '#FFFFFF'],
    pull: 0.08,
    stray: 1.6,
  },
  views: {
    '': (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          lane([SKY, '#C8ECF0', CREAM]),
          rect(20, 560, 260, 260, BRICK),
          fill('M-10 570L150 430L310 570Z', '#A8483A'),
          drawDoor(110, 820, 90, 150, '#7A4A34', { kind: 'planks' }),
          drawBunting(-20, 190, 520, 150, [BRICK, GOLD, '#3E8AB0', CREAM], 44),
          drawBunting(500, 150, 1020, 210, [GOLD, '#3E8AB0', CREAM, BRICK], 44),
          drawGround(815, ['#E2C890', '#A88A5A']),
          markMovablePart('dragon hero monster lizard', forSale(now), {
            keeps: { call: 'roar growl speak talk say sing', nod: 'nod shak sniff' },
            does: {
              breath: 'fire breath spit burn flam blow',
              fly: 'fl soar escap leav away wing',
              lie: 'sleep lie lies lay rest',
              sit: 'sit',
              walk: 'walk run go step march com danc jump',
            },
          }),
          markMovablePart('sign tag price label', '', { does: { drop: 'fall drop fl rip tear com' } }),
          markMovablePart('wing', '', { does: { fly: 'flap spread beat open' } }),
          drawCreature('donkey', 180, 1180, 190, now, { names: 'pony horse mule' }),
          drawRepeatedly(11, i => rect(-20 + i * 100, 1120, 26, 220, CREAM)),
          rect(-10, 1160, 1020, 24, CREAM) + rect(-10, 1250, 1020, 24, CREAM),
          drawGrassBlades(1790, 330, '#5E8A3E', { count: 80 }),
        ],
        {
          dark: [drawEdgeShadow('foot', 560, 0.45)],
          light: [drawLightShaft('0 0,300 0,760 1400,200 1500', '#FFFBE2', 0.3, 0)],
        },
      ),
    // Progress is read here without defaults, hence the "?? 0" wherever a movement enters a sum;
    // an undefined value would turn the whole coordinate into NaN.
    lane: (now: MovementProgress = {}) => {
      // Draws one goose at scale u with its feet near foot. The number i shifts the timing so that
      // neighbours don't move in step, and its parity picks the plumage and the leaving speed.
      // Leaving adds at least 900 + x, which carries even the goose at x 110 beyond the right edge
      // at 1000. Head and neck turn around their base at 70, -130: honking jerks them one way and
      // pecking tips them 70 the other way.
      const goose = (x: number, foot: number, u: number, i: number) =>
        place(
          drawLine('M-30 -20V60M26 -20V60', '#F08A2A', 15) +
            fill('M-66 60H-10L-30 44ZM-10 60H46L26 44Z', '#F08A2A') +
            fill(
              'M-170 -150C-110 -60 -60 -190 60 -170C150 -150 140 -10 10 -10C-90 -10 -150 -60 -170 -150Z',
              i % 2 ? '#F2ECDC' : '#FFFFFF',
            ) +
            fill('M-130 -110C-70 -150 20 -150 50 -110C30 -50 -70 -40 -130 -110Z', '#D8D2C0') +
            transformAroundPoint(
              fill(
                'M40 -130C70 -240 50 -310 70 -360C90 -410 160 -400 160 -350C160 -310 120 -310 120 -270C124 -210 130 -120 90 -80Z',
                i % 2 ? '#F2ECDC' : '#FFFFFF',
              ) +
                fill('M150 -376L226 -346L154 -326Z', '#F08A2A') +
                fill(circle(122, -362, 9), INK) +
                drawLine('M98 -388L140 -378', INK, 9),
              [70, -130],
              {
                turn: -14 * (now.honk ?? 0) * Math.abs(Math.sin((now.seconds ?? 0) * 7 + i)) + 70 * (now.peck ?? 0),
                tall: 1 + 0.16 * (now.honk ?? 0),
                wide: 1,
              },
            ),
          {
            x: x + (900 + x) * (now.leave ?? 0) ** 1.5 * (i % 2 ? 1 : 1.1) + 160 * (now.walk ?? 0) * u,
            y:
              foot -
              26 *
                u *
                Math.max(busy(now.walk ?? 0), busy(now.leave ?? 0)) *
                Math.abs(Math.sin((now.seconds ?? 0) * 9 + i)) -
              90 * u * (now.flap ?? 0) * Math.abs(Math.sin((now.seconds ?? 0) * 6 + i)) -
              1500 * (now.soar ?? 0) ** 2,
            scale: u,
            turn: 4 * busy(now.walk ?? 0) * Math.sin((now.seconds ?? 0) * 9 + i),
          },
        );
      // The castle walls end at y 890 and the grass starts at 880, so the grass has to come after
      // them to hide their lower edges. The same order puts the dragon behind the meadow and the
      // geese in front of it. The row of five grows from scale 0.42 to 0.54, and the two large
      // geese follow as the foreground.
      return createPlaceDrawing(
        [
          drawSky([SKY, '#C8ECE8', CREAM], 900),
          drawClouds(3, 120, 300, '#FFFFFF', { size: 110 }),
          drawHill(820, 90, '#A8CC6A', { seed: 6 }),
          rect(600, 560, 340, 330, '#D8CDB0') + fill('M570 564L770 430L970 564Z', BRICK),
          rect(610, 500, 130, 390, '#E8DEC2') + fill('M590 506L675 340L760 506Z', BRICK),
          fill(circle(675, 570, 34), INK) + rect(640, 690, 70, 200, '#6A4A3A', 34),
          [800, 880].map(x => rect(x - 20, 640, 40, 110, '#5A7A9A', 20)).join(''),
          markMovablePart('dragon monster lizard', onTower(now), {
            keeps: { roar: 'roar growl speak talk sing laugh' },
            does: {
              burn: 'fire breath spit burn flam',
              gone: 'fl soar leav away escap jump',
              nap: 'sleep lie lay rest',
            },
          }),
          rect(0, 880, 1000, 900, GRASS),
          fill('M-20 1010C300 960 700 980 1020 1040V1800H-20Z', '#E2C890'),
          markMovablePart(
            'goose geese bird duck swan hero they',
            drawRepeatedly(5, i => goose(110 + i * 176, 1010 + i * 10, 0.42 + i * 0.03, i)) +
              goose(250, 1560, 1.35, 1) +
              goose(790, 1600, 1.42, 0),
            {
              keeps: {
                honk: 'honk quack hiss call speak talk shout sing look say mov nod',
                flap: 'flap jump danc hop beat',
                peck: 'peck eat pick bit graz',
              },
              does: {
                soar: 'fl soar take',
                leave: 'run leav away escap flee',
                walk: 'walk march com go waddl cross step',
              },
            },
          ),
          drawGrassBlades(1790, 150, '#5E8E3A', { count: 40 }),
          drawPlacedThing('hedgehog', 520, 1500, 70),
        ],
        { dark: [drawEdgeShadow('foot', 260, 0.25)] },
      );
    },
    // The fire is painted before the rounded bars of the grate, which cover its foot. While hatch
    // is under 0.3 the bag trembles; after that the sine is held at 12, leaving a tilt of about
    // -1.6, and the small dragon starts rising from 1400 to 1150. It is painted before the bag, so
    // it seems to come out from behind the rim, and the clip at y 1130 cuts off what would show
    // below.
    pub: (now: MovementProgress = {}) =>
      createPlaceDrawing(
        [
          rect(0, 0, 1000, 1120, '#4A2A2A'),
          drawRepeatedly(5, i => rect(i * 240 - 30, 0, 56, 150, '#2A161C')) + rect(0, 96, 1000, 60, '#3A1E20'),
          fill('M170 -20H830V250H900V1060H100V250H170Z', '#8A4A3A'),
          drawMasonry(190, 156, 620, 90, '#9A5640', { high: 30, wide: 80 }),
          rect(80, 236, 840, 62, '#5E3424', 6) + rect(80, 236, 840, 14, '#B87A4A', 6),
          fill('M230 1060V500C230 330 770 330 770 500V1060Z', '#1E0C12'),
          markMovablePart('fire flame fireplace chimney hero', blaze(now), {
            keeps: { flicker: 'flicker danc burn crackl mov' },
            does: { out: 'out die extinguish', flare: 'grow blaz flar ris bigger roar explod' },
          }),
          rect(280, 960, 440, 56, '#3A1A1A', 26) + rect(330, 920, 350, 56, '#5A2A20', 26),
          drawPlacedThing('beer', 200, 240, 110) +
            drawPlacedThing('clock', 500, 240, 120) +
            drawPlacedThing('candle', 800, 240, 110),
          rect(0, 1060, 1000, 730, '#3A2020') + drawFloorboards(1060, '#2A1418', { spread: 360 }),
          fillArea('230 1060,770 1060,1100 1790,-100 1790', '#F2803A', { opacity: 0.3 }),
          fill('M330 1370H670L760 1790H240Z', '#1A0A10', { opacity: 0.55, blur: 10 }),
          markMovablePart(
            'handbag bag purse hero suitcase',
            (now.hatch
              ? group(
                  { clip: 'M0 0H1000V1130H0Z' },
                  drawStandingThing('dragon', 520, 1400 - 250 * progressOfMovementStage(now.hatch, 0.3, 1), 300, {
                    colour: GRASS,
                    as: { gait: 'howl' },
                  }),
                )
              : '') +
              transformAroundPoint(drawStandingThing('handbag', 500, 1390, 420, { colour: '#8A2440' }), [500, 1390], {
                turn:
                  3 * Math.sin(40 * Math.min(0.3, now.hatch ?? 0)) +
                  4 * (now.shake ?? 0) * Math.sin((now.seconds ?? 0) * 17),
              }),
            { keeps: { shake: 'shak mov wiggl trembl jump rattl' }, does: { hatch: 'open com pop burst' } },
          ),
          markMovablePart('dragon baby animal something egg', '', {
            does: { hatch: 'com pop appear look jump out peek' },
          }),
          fill('M-20 1560L1020 1500V1800H-20Z', '#1A0A12') + drawLine('M-20 1560L1020 1500', '#E8804A', 9),
          drawPlacedThing('beer', 850, 1560, 330) + drawPlacedThing('beer', 150, 1600, 330, { flip: true }),
        ],
        {
          inks: [INK, '#7A3A2E', '#E8904A', '#FFD88A', '#FFFBEA'],
          dark: [
            drawEdgeShadow('foot', 420, 0.5),
            drawEdgeShadow('left', 240, 0.35),
            drawEdgeShadow('right', 240, 0.35),
            drawEdgeShadow('top', 130, 0.4),
          ],
          light: [drawShine(500, 760, 720, '#FFA04A', 0.6)],
          lift: 300,
        },
      ),
  },
};
