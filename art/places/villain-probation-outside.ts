/*
 * Holds five outdoor views of a story, with the palette and shopfront pieces they share. Calling a
 * view with the current movement amounts returns a finished drawing, made by passing an ordered
 * list of shapes to createPlaceDrawing. Order in that list is depth: what comes later covers what
 * came before. Movable shapes go through markMovablePart, whose movement keys are the same names
 * the drawing code reads from now.
 */
import { type MovementProgress, markMovablePart } from '../lib/movableParts';
import { arc, busy, transformAroundPoint } from '../lib/movementEffects';
import { circle } from '../lib/path';
import { place } from '../lib/svg';
import type { StoryPlaces } from './kit';
import { drawCreature } from './kit/creature';
import { drawClouds, drawGround, drawHorizontalBands, drawPeaks, drawRain, drawSky, drawSnowflakes } from './kit/land';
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
  rect,
} from './kit/placeDrawing';
import { drawDoor, drawFloorboards, drawWindow } from './kit/rooms';
import { drawSnowman } from './kit/snowman';
import { drawHouse, drawMasonry, drawSkyline, drawTerracedHouses, near } from './kit/town';
import { addSplashMovement, drawBathingVillain, drawBillowingCurtain, drawBubbles } from './villain-probation-bath';
import { drawFiguresInMist } from './villain-probation-mist';

/**
 * Shared palette, unpacked by position, so the names and the colours must stay in the same order.
 * Other drawings of the same story import it too, and a changed value recolours them all.
 */
export const [INK, PINK, ROSE, CREAM, TEAL, CRUST] = ['#3A1A34', '#FFB8CE', '#E8608A', '#FFF6E8', '#4AA8A0', '#D89A52'];

/**
 * Eight stripes of width w / 8 hang from y. The lower edge shifts by (i - 3.5) * 3, from -10.5 on
 * the first stripe to 10.5 on the last, so the cloth flares evenly to both sides. Each stripe ends
 * in a rounded scallop about its own width. Odd stripes take a and even ones b. With w 660 a
 * stripe is 82.5 wide.
 */
export const drawAwning = (x: number, y: number, w: number, a = ROSE, b = CREAM) =>
  drawRepeatedly(8, i =>
    fill(`M${x + (i * w) / 8} ${y}h${w / 8}l${(i - 3.5) * 3} 90q${-w / 16} 50 ${-w / 8} 0Z`, i % 2 ? a : b),
  );
/**
 * Shopfront at fixed coordinates, shared by the dawn and snow views, which pass different wall and
 * glass colours. The awning has to come last: it starts at y 640 and hangs 90 or more, over the
 * top of the display window that begins at 650. The snow strips and the glow centred on 370, 800
 * in those views are placed by these numbers, so moving the window or roof here means moving them
 * as well.
 */
const front = (wall: string, glass: string) =>
  rect(140, 330, 720, 660, wall) +
  rect(120, 300, 760, 44, CREAM) +
  [200, 430, 660].map(x => drawWindow(x, 380, 120, 130, glass, { frame: CREAM })).join('') +
  rect(180, 560, 640, 74, INK, 6) +
  drawPlacedThing('cupcake', 240, 628, 60) +
  drawRepeatedly(4, i => rect(300 + i * 112, 584, 90, 24, PINK, 8)) +
  rect(190, 650, 360, 300, '#FFE9B0') +
  drawPlacedThing('bread', 280, 940, 90) +
  drawPlacedThing('pie', 430, 940, 90) +
  rect(190, 800, 360, 10, CREAM) +
  drawPlacedThing('croissant', 260, 800, 70) +
  drawPlacedThing('cupcake', 370, 800, 90) +
  drawPlacedThing('donut', 480, 800, 70) +
  drawDoor(610, 990, 170, 330, TEAL, { kind: 'glass', frame: CREAM }) +
  drawAwning(170, 640, 660);

/**
 * Every view defaults now to an empty object, so it can be drawn with no movement at all. Inside,
 * a missing amount falls back to 0 through ?? or through the helper that receives now.
 */
export const bakeryExteriorPlaces: StoryPlaces['views'] = {
  // The long shadow on the ground is pivoted at y 1778, the bottom edge, so it stretches and
  // shrinks from its foot. Its height factor is 1 + 0.5 * grow - leave: grow at 1 gives 1.5, and
  // leave at 1 with no grow flattens it to 0. The raised arm exists only while wave is above 0.05
  // and swings up to 10 degrees about the shoulder at 640, 1560. It sits inside the outer
  // transform, so it nods and stretches with the body.
  dawn: (now: MovementProgress = {}) =>
    createPlaceDrawing(
      [
        drawSky(['#8A8AD0', '#F8B0B8', '#FFE2B0'], 900),
        drawClouds(3, 130, 280, CREAM, { size: 120, opacity: 0.8 }),
        drawHouse(-80, 990, 220, 560, '#A8B8E0', { rows: [2, 3], top: 'flat', door: null }),
        drawHouse(860, 990, 240, 500, '#F2C88A', { rows: [2, 3], top: 'flat', door: null }),
        front('#F290AC', '#FFE9B0'),
        drawGround(985, ['#D8B8C8', '#7A5A8A']),
        rect(0, 985, 1000, 26, CREAM),
        drawPlacedThing('bicycle', 260, 1210, 200, { colour: TEAL }),
        drawPlacedThing('sign', 800, 1240, 230, { colour: CREAM }),
        drawCreature('dove', 170, 1400, 90, now, { names: 'bird pigeon' }),
        drawCreature('dove', 860, 1430, 96, now, { names: 'bird pigeon', flip: true }),
        rect(-10, 1480, 1020, 16, '#B898B8'),
        markMovablePart(
          'shadow hero villain monster man demon devil',
          transformAroundPoint(
            fill(
              'M250 1800L350 1500C300 1490 290 1440 340 1400C290 1330 300 1250 350 1220C350 1290 380 1310 424 1320C470 1290 530 1290 576 1320C620 1310 650 1290 650 1220C700 1250 710 1330 660 1400C710 1440 700 1490 650 1500L750 1800Z',
              '#6A4A86',
              { opacity: 0.75 },
            ) +
              ((now.wave ?? 0) > 0.05
                ? transformAroundPoint(
                    drawLine('M640 1560L800 1420L830 1250', '#6A4A86', 60, { opacity: 0.75 }),
                    [640, 1560],
                    {
                      turn: 10 * Math.sin((now.seconds ?? 0) * 8),
                    },
                  )
                : ''),
            [500, 1778],
            {
              turn: 4 * (now.nod ?? 0) * Math.sin((now.seconds ?? 0) * 4),
              tall: 1 + 0.5 * (now.grow ?? 0) - (now.leave ?? 0),
              wide: 1,
            },
          ),
          {
            keeps: { nod: 'nod mov danc look talk shak', wave: 'wav greet' },
            does: { grow: 'grow bigger longer com near ris', leave: 'leav disappear away vanish shrink' },
          },
        ),
      ],
      { dark: [drawEdgeShadow('foot', 260, 0.25)], light: [drawShine(370, 800, 380, '#FFE9A8', 0.6)] },
    ),
  // The tub and its foam are drawn before the bather, and the duck and loose bubbles after, which
  // sets who covers whom. Foam balls vary by index without randomness: the first is at y 1262 with
  // radius 70, the second at 1242 with 60, the third at 1262 with 50. The duck sways up to 26
  // either side of x 250 while play is under way. Bubbles take the strongest of play, foam and 0.8
  // of dive, so overlapping movements do not add up. The foam key belongs to the bubble part, but
  // drawBubbles is what shows it.
  dusk: (now: MovementProgress = {}) =>
    createPlaceDrawing(
      [
        drawSky(['#5A3A8A', '#E8688A', '#FFC88A'], 700),
        drawSkyline(700, 260, '#8A4A7A', { lit: '#FFE2A0', count: 12 }),
        drawMasonry(-10, 640, 1020, 420, '#A85A7A', { high: 56, wide: 130 }),
        rect(-10, 610, 1020, 42, CREAM),
        drawCreature('tomcat', 890, 614, 190, now, { names: 'cat kitten', colour: INK }),
        drawLine('M-20 190Q480 250 1020 170', CREAM, 8),
        drawPlacedThing('shirt', 110, 440, 230, { colour: PINK }),
        drawPlacedThing('shirt', 800, 420, 210, { colour: TEAL }),
        markMovablePart('cloak cape robe curtain', drawBillowingCurtain(now), {
          keeps: { flutter: 'flutter wav mov blow flap sway swing' },
          does: { off: 'fl blown fall drop away' },
        }),
        [300, 470, 640].map(x => rect(x, 186, 16, 60, CRUST, 6)).join(''),
        drawGround(1050, ['#B8889A', '#5A3A6A']),
        drawFloorboards(1050, '#9A6A8A', { spread: 340 }),
        drawGroundShadow(500, 1560, 420, 0.35),
        fill('M170 1290H830L770 1540Q500 1600 230 1540Z', TEAL) + rect(150, 1266, 700, 46, CREAM, 20),
        [230, 330, 440, 560, 670, 770]
          .map((x, i) => fill(circle(x, 1262 - (i % 2) * 20, 70 - (i % 3) * 10), '#FFFFFF'))
          .join(''),
        markMovablePart('villain lord hero man knight helmet head demon devil monster', drawBathingVillain(now), {
          keeps: { nod: 'sing nod laugh talk speak say hum look smil turn' },
          does: {
            play: 'play push squeez bath wash catch tak touch poke',
            dive: 'div sink disappear under hid',
            rise: 'stand get out ris',
          },
        }),
        drawCreature(
          'duck',
          250 + 26 * Math.sin(6 * (now.seconds ?? 0)) * busy(now.play ?? 0),
          1256,
          130,
          addSplashMovement(now),
          {
            names: 'rubber duckling toy',
            colour: '#FFC83A',
          },
        ),
        drawBubbles(Math.max(busy(now.play ?? 0), busy(now.foam ?? 0), 0.8 * arc(now.dive ?? 0)), now.seconds),
        markMovablePart('bubble foam bath water tub soap', '', {
          does: { foam: 'ris float fly fl com overflow splash mov bubbl pop fill foam' },
        }),
      ],
      {
        dark: [drawEdgeShadow('foot', 280, 0.3), drawEdgeShadow('top', 160, 0.2)],
        light: [drawLightShaft('0 300,0 560,1000 900,1000 500', '#FFD8A0', 0.25, 0.1)],
      },
    ),
  // The giant figure follows straight after the sky, so the mist bands, the houses and the
  // pavement cover its lower part and it seems to stand behind the street. A second set of bands
  // goes on at the end to veil the foreground; its own seed is passed so that it need not repeat
  // the first set. The hat is drawn around a local origin and then scaled by 2.3, which makes its
  // 224 wide brim about 515 wide.
  mist: (now: MovementProgress = {}) =>
    createPlaceDrawing(
      [
        drawSky(['#D8B8DC', '#F2D2E2', CREAM], 1000),
        markMovablePart('giant villain lord face hero monster demon ghost horn eye head', drawFiguresInMist(now), {
          keeps: { blink: 'blink wink', talk: 'talk speak say sing laugh roar shout' },
          does: {
            leave: 'leav away disappear vanish fade hid walk',
            near: 'com approach closer grow bigger near',
            smile: 'smil grin happ',
            glare: 'angry glar glow star mad rag',
            look: 'look glanc watch turn',
          },
        }),
        drawHorizontalBands(560, 960, 7, '#FFF4FA', { opacity: 0.6 }),
        drawTerracedHouses(1040, 150, ['#C8A0C0', '#B890B8', '#D8B0CC'], {
          roof: '#9A78A8',
          wide: 150,
          glass: '#8A6A9A',
          lit: '#FFE2A0',
          part: 0.3,
          trim: '#E8D2E2',
        }),
        rect(0, 1040, 1000, 740, '#C8AECB') + rect(0, 1040, 1000, 16, CREAM),
        drawPlacedThing('van', 300, 1230, 210, { colour: TEAL }),
        drawRepeatedly(
          4,
          i => rect(560 + i * 50, 1130, 34, 80, '#FFFFFF', 10) + rect(566 + i * 50, 1116, 22, 18, ROSE, 4),
        ) + rect(546, 1180, 220, 60, CRUST, 6),
        drawRepeatedly(4, i => {
          // Perspective for the stepping marks: y grows with i squared and u scales the size, so
          // marks get larger and further apart towards the viewer. The first is at y 1290 with u
          // 0.5, the second at 1384 with 0.84, the third at 1546 with 1.18.
          const [y, u] = [1290 + i * i * 34 + i * 60, 0.5 + i * 0.34];
          // The lower edge is wider than the upper, 34 * u against 26 * u on each side of x 500.
          // For the first mark that is 17 against 13, over a height of 30.
          return fill(`M${500 - 26 * u} ${y}H${500 + 26 * u}L${500 + 34 * u} ${y + 60 * u}H${500 - 34 * u}Z`, CREAM);
        }),
        drawGroundShadow(640, 1560, 300, 0.25),
        place(
          fill('M-64 0C-70 -60 -60 -96 -40 -92C-20 -84 20 -84 40 -92C60 -96 70 -60 64 0Z', INK) +
            rect(-112, -8, 224, 20, INK, 10) +
            rect(-65, -30, 130, 22, ROSE),
          { x: 640, y: 1540, turn: 5, scale: 2.3 },
        ),
        drawHorizontalBands(1060, 1640, 6, '#FFF4FA', { opacity: 0.45, seed: 9 }),
      ],
      { dark: [drawEdgeShadow('foot', 300, 0.25)] },
    ),
  // Same houses and shopfront positions as at dawn, in colder colours. Snow is laid on as separate
  // strips after the front: one over the cornice at y 284, one over the awning top at 626, and one
  // across the foot of the wall at 968. Drawn earlier they would be hidden by the building. The
  // snowman receives now for its movement and an extra shape in ink as its last argument.
  snow: (now: MovementProgress = {}) =>
    createPlaceDrawing(
      [
        drawSky(['#4A4A8E', '#A89AD0', '#E8D2E4'], 900),
        drawHouse(-80, 990, 220, 560, '#7A80B8', { rows: [2, 3], top: 'flat', door: null }),
        drawHouse(860, 990, 240, 500, '#A88AB8', { rows: [2, 3], top: 'flat', door: null }),
        front('#C8688E', '#FFE29A'),
        rect(110, 284, 780, 34, '#FFFFFF', 14),
        rect(166, 626, 670, 26, '#FFFFFF', 12),
        drawGround(975, ['#F6F0FA', '#A8A0D0']),
        rect(0, 968, 1000, 40, '#FFFFFF', 18),
        drawSnowman(
          210,
          1290,
          300,
          now,
          fill('M132 1010q-50 -40 -36 -96q20 44 70 60ZM290 1010q50 -40 36 -96q-20 44 -70 60Z', INK),
        ),
        drawPlacedThing('sled', 800, 1270, 110, { colour: TEAL }),
        drawSnowflakes(190, '#FFFFFF', { size: 16 }),
      ],
      {
        dark: [drawEdgeShadow('top', 240, 0.35), drawEdgeShadow('foot', 320, 0.25)],
        light: [drawShine(370, 800, 420, '#FFE29A', 0.7)],
      },
    ),
  // The bolt comes before the peaks and the tower, so it strikes behind them. Its top starts at x
  // 760 and moves 370 left as strike reaches 1, ending at 390, right above the highest spire. Once
  // strike passes 0.7 a pale sheet covers the full 1000 by 1778 sky; it sits in the same marked
  // part, before the bolt, and so does not wash out the tower or the flags.
  storm: (now: MovementProgress = {}) =>
    createPlaceDrawing(
      [
        drawSky(['#24103A', '#6A2A6A', '#E0587A'], 950),
        drawClouds(7, 120, 480, '#3A1A52', { size: 190, seed: 4 }),
        markMovablePart(
          'lightning bolt thunder storm hero',
          ((now.strike ?? 0) > 0.7 ? rect(0, 0, 1000, 1778, '#FFE9F4', 0, { opacity: 0.55 }) : '') +
            transformAroundPoint(
              fill('M760 100L700 330L760 330L660 620L820 290L750 290L830 100Z', '#FFE9C8'),
              [760, 100],
              {
                x: -370 * (now.strike ?? 0),
                wide: 1 + 0.3 * (now.strike ?? 0),
              },
            ),
          { keeps: { strike: 'strik flash flicker thunder hit crash' } },
        ),
        drawPeaks(980, 420, '#4A2260', { seed: 4, count: 5 }),
        fill(
          'M250 1000L290 440L240 330L300 370L320 240L360 350L390 190L430 350L460 240L480 370L540 330L490 440L530 1000Z',
          '#1E0C2A',
        ),
        drawRepeatedly(4, i => rect(372, 470 + i * 110, 36, 66, i ? '#FF7A8A' : '#FFE27A', 18)),
        fill(
          'M1000 1010C820 980 700 1060 540 1060C460 1120 520 1300 300 1400C180 1460 140 1600 60 1778H420C460 1560 620 1460 680 1300C740 1180 860 1140 1000 1150Z',
          '#7A3A6A',
        ),
        near.bank(1500, '#180A24', 60),
        [
          [160, 1480],
          [860, 1560],
        ]
          .map(
            ([x, y]) =>
              rect(x!, y! - 330, 15, 380, INK) +
              fill(`M${x! + 15} ${y! - 326}h190l-50 70l50 70h-190Z`, ROSE) +
              drawPlacedThing('cupcake', x! + 80, y! - 212, 80, { colour: CREAM }),
          )
          .join(''),
        drawRain(80, '#F8C8D8', { opacity: 0.35, slant: 0.4 }),
      ],
      {
        dark: [drawEdgeShadow('foot', 360, 0.4), drawEdgeShadow('top', 200, 0.3)],
        light: [drawShine(750, 330, 420, '#FFD8E8', 0.45), drawShine(390, 560, 200, '#FFE27A', 0.5)],
      },
    ),
};
