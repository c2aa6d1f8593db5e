/*
 * Holds two tables keyed by outfit name, one of things lying in a portrait and one of headgear
 * drawn around a face, and turns their entries into SVG markup. A thing passes from its table
 * through a grasp, which supplies both drawing and measurements, into an item that the portrait
 * painter can place. Headgear is drawn in the head's own measure and scaled down afterwards. The
 * two lookups don't depend on each other, so one outfit may have an entry in both, as
 * 'plum-third/hana#space' has, and a name in neither table gives undefined or an empty list.
 */
import type { Face } from '../../heads/face';
import { hats } from '../../heads/hats';
import { drawDot, strokedPath } from '../../heads/visage/lines';
import { deepenColour } from '../../lib/colour';
import type { ThingName } from '../../things/drawings';
import { createKeepsakeGrasp } from '../keepsakes/holdingKeepsakes';
import { drawLitShape, WHITE_CLOTH_COLOUR } from './clothDrawing';
import type { Item } from './portraitMovement';

/**
 * Joins all entries of an outfit into one drawing, but takes name, place, turn and extent from the
 * first alone. For 'hollin-moor/ottoline#sports-day' the item is a spoon at 760, 1440 turned by
 * -20, and the egg is merely drawn along with it.
 */
export function createMementoItem(name: string): Item | undefined {
  const all = mementos[name];
  if (!all) return undefined;
  // An empty list would get past the check above and throw here, so an outfit without things must
  // have no key at all.
  const [[first, x, y, long, turn]] = all as [Memento];
  // A span without a foot is taken to reach as far below the origin as above it: with top at -300,
  // foot becomes 300 and half the height is 300.
  const { left, right, top, foot = -top } = createKeepsakeGrasp(first, long, [0, 0]).span;
  // Each thing is made at length 100 and then scaled, so its outlines grow with it: a length of
  // 760 gives scale(7.6). The extent above is measured at the real length instead, as it is not
  // scaled here. Later entries are painted over earlier ones.
  return {
    drawing: all
      .map(
        ([one, x, y, long, turn = 0]) =>
          `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${long / 100})">${createKeepsakeGrasp(one, 100, [0, 0]).drawing}</g>`,
      )
      .join(''),
    called: first,
    at: [x, y],
    turn,
    half: [(right - left) / 2, (foot - top) / 2],
  };
}

/**
 * Names come in painting order, the first being the one the item is called by.
 */
export const listMementos = (name: string): readonly ThingName[] => mementos[name]?.map(([one]) => one) ?? [];

/**
 * The result is undefined for outfits without headgear, which lets the caller go on without any.
 */
export const drawMementoOnHead = (name: string, face: Face) => {
  const hat = onHeads[name]?.(face);
  // Transforms apply from right to left: the point 500, 270 of the head's measure is moved to the
  // origin first, and then all is shrunk by 2.9. The painter shrinks removable hats by the same
  // numbers, so the two have to stay equal.
  return hat && `<g transform="scale(${1 / 2.9}) translate(-500 -270)">${hat}</g>`;
};

/**
 * Position is in thousandths of the picture's width, with y growing downwards, and turn is in
 * degrees, clockwise when positive. A missing turn draws as 0.
 */
type Memento = readonly [name: ThingName, x: number, y: number, long: number, turn?: number];

/**
 * Order within a list matters, since the first thing is the one measured and named and the rest
 * lie on top of it. In a cast portrait an entry here takes the place of whatever the person would
 * otherwise hold.
 */
const mementos: Record<string, readonly Memento[]> = {
  'borrowed-winters/caelan#ball': [['mask', 760, 1360, 680, 14]],
  'borrowed-winters/caelan#before-dawn': [['crown', 740, 1420, 630, -10]],
  'broken-sky/ruolan#quilt': [['tome', 720, 1440, 680, -8]],
  'broken-sky/ruolan#mender': [['star', 760, 1400, 610, 14]],
  'fallow-road/bernie#cup-final': [['whistle', 720, 1440, 510, 10]],
  'fallow-road/bernie#awards-night': [['trophy', 740, 1380, 780, 8]],
  'ferrywoman/morwenna#sunday': [['yarn', 730, 1420, 540]],
  'ferrywoman/morwenna#drowned': [['starfish', 250, 1420, 440, 20]],
  'flat-nine/agnes#church': [['spiderweb', 860, 160, 560, 20]],
  'hollin-moor/ottoline#sports-day': [
    ['spoon', 760, 1440, 760, -20],
    ['egg', 650, 1190, 320, -10],
  ],
  'hollin-moor/ottoline#founder': [['cake', 690, 1380, 580]],
  'house-count/edith#sunday': [['fence', 500, 1480, 1300]],
  'house-count/edith#six': [['sock', 740, 1400, 560, 12]],
  'interpreter/adaeze#parade': [['medal', 720, 1440, 490]],
  'interpreter/adaeze#october': [['mapleleaf', 740, 1380, 590, 24]],
  'kestrel-bridge/dax#ambulance': [['lollipop', 760, 1360, 730, 16]],
  'kestrel-bridge/dax#wedding': [['wiltedrose', 700, 1400, 680, 4]],
  'last-season/vivian#juliet': [['dagger', 740, 1380, 780, 200]],
  'last-season/vivian#stage-door': [['bouquet', 740, 1400, 730, 12]],
  'map-draws-back/zahra#ashore': [['bowl', 700, 1400, 620]],
  'ninth-log/maud#retirement': [['shovel', 790, 1340, 760, 14]],
  'old-iron/magpie#parade': [['paintbrush', 780, 1360, 780, 24]],
  'orrin-deep/ilse#lamp-night': [['paperlantern', 760, 1380, 680]],
  'orrin-deep/ilse#ninth-stair': [['rope', 740, 1420, 680]],
  'plum-third/hana#space': [['jar', 760, 1440, 510, 10]],
  'plum-third/hana#festival': [['hammer', 770, 1380, 680, 20]],
  'quiet-between/juno#gerald': [['chessking', 770, 1380, 730, 6]],
  'quiet-between/juno#arrival': [['planet', 700, 1400, 520, -10]],
  'quiet-fist/lian#seventh-door': [['door', 800, 1380, 780]],
  'room-zero/anselm#coat': [['glove', 760, 1400, 560, 14]],
  'room-zero/anselm#discharge': [['suitcase', 740, 1450, 630]],
  'saffron-clerk/nasrin#observatory': [['telescope', 620, 1360, 820]],
  'second-shadow/orsolya#fourth-war': [['earring', 760, 1380, 590]],
  'second-shadow/orsolya#river': [['oar', 800, 1200, 1100, 16]],
  'second-violin/julian#rehearsal': [['notes', 560, 800, 190, -10]],
  'second-violin/julian#boat': [['seagull', 240, 1380, 630]],
  'snow-line/irena#stage': [['handfan', 740, 1400, 680, -14]],
  'snow-line/irena#third-class': [['ticket', 740, 1400, 590, -14]],
  'thorn-ambassador/ashkir#winter': [['cup', 740, 1440, 590]],
  'tideglass/noor#birthday': [['daisy', 740, 1330, 820, 8]],
  'used-dragon/brisket#doom': [['goose', 790, 1440, 510]],
  'velvet-knives/sabine#getaway': [['key', 760, 1400, 560, 24]],
  'villain-probation/malgrath#apron': [['cupcake', 760, 1440, 510]],
  'wrong-window/theo#raincoat': [['paperboat', 740, 1450, 590, -6]],
  'wrong-window/theo#site': [['blueprint', 720, 1440, 730, -10]],
  'amayadori/asagiri#lantern': [['lantern', 720, 1310, 760]],
  'amayadori/asagiri#day-off': [['icecream', 760, 1380, 680, 10]],
  'lindenau/mathilda#sonntag': [['calendar', 740, 1420, 590, 8]],
  'lindenau/mathilda#turm': [['teapot', 740, 1440, 590]],
  'luciernaga/amparo#ensayo': [['chicken', 760, 1440, 590]],
  'tamarind-house/shirin#office': [['pencil', 780, 1360, 780, 24]],
  'tamarind-house/shirin#wedding': [['lotus', 740, 1420, 590]],
  'last-horse/nolwenn#salt': [['rake', 820, 1240, 1000, 12]],
  'last-horse/nolwenn#pardon': [['horseshoe', 690, 1400, 520, 14]],
  'school-of-losing/tavit#arena': [['sword', 800, 1300, 900, 14]],
  'school-of-losing/tavit#cook': [['cauldron', 730, 1460, 590]],
  'small-sun/oru#home': [['sun', 740, 1420, 520]],
  'milk-round/dilys#school': [['backpack', 720, 1420, 580]],
  'milk-round/dilys#scarecrow': [['raven', 240, 1380, 630]],
  'seven-minutes/emeric#council': [['owl', 250, 1400, 630]],
  'seven-minutes/emeric#cook': [['toast', 740, 1420, 560, 12]],
  'seven-minutes/perpetua#morning': [['alarmclock', 730, 1420, 590, 8]],
  'upper-marl/maris#concert': [['butterfly', 760, 1360, 540, -20]],
  'no-such-monday/keziah#sunday': [['bucket', 740, 1430, 610]],
  'no-such-monday/lusk#birthday': [['gift', 700, 1400, 500, 6]],
  'four-miles/bea#bank': [['handbag', 740, 1430, 630]],
  'four-miles/bea#sunday': [['basket', 700, 1420, 560]],
  'four-miles/ros#apron': [['fryingpan', 720, 1400, 760, 200]],
  'storm-called-mildred/mildred#landfall': [['house', 740, 1400, 590, 16]],
  'storm-called-mildred/mildred#garden': [['wateringcan', 640, 1430, 640]],
};

/**
 * Entries are functions because some need the face, for its trim or to dress it in several hats,
 * and because they use WINDOW, which is declared further down and can't be read while this table
 * is being built. Shapes are painted in the order they are joined, so shading follows the shell it
 * lies on. The stacked hats rise by 250 each: their offsets are -20, -270 and -520, and their
 * turns -6, 1 and 8 degrees.
 */
const onHeads: Record<string, (face: Face) => string> = {
  'tideglass/noor#dive': ({ trim = WHITE_CLOTH_COLOUR }) => {
    const bolts = Array.from({ length: 12 }, (_, i) => {
      // Twelve equal steps of 30 degrees, in radians: step 0 lands at 912, 450 and step 3 at 540,
      // 842.
      const turn = (i / 12) * Math.PI * 2;
      // These radii lie between those of the opening, 316 and 344, and those of the rim, 432 and
      // 456, so the dots sit on the rim.
      return drawDot(540 + Math.cos(turn) * 372, 450 + Math.sin(turn) * 392, 20, '#7A3A1A');
    });
    // The rim has to follow the shell and precede its dots, or it would cover them. The collar
    // comes later still and hides the lower edge of the shell.
    return (
      drawLitShape(`M40 940C-90 640 -60 -90 500 -100C1070 -90 1100 640 970 940Z${WINDOW}`, '#E08A3E') +
      drawLitShape('M40 940C-90 640 -60 -90 500 -100C260 -20 120 200 130 480C140 700 180 850 240 940Z', '#B8622A') +
      drawLitShape(`M540 -10A432 456 0 1 1 539 -10Z${WINDOW}`, '#F6B868') +
      bolts.join('') +
      drawLitShape('M-20 890C300 950 740 950 1030 890L1150 1130C800 1260 200 1260 -140 1130Z', '#7A3A1A') +
      strokedPath('M330 250C380 180 440 150 500 140', trim, 34)
    );
  },
  'plum-third/hana#space': () =>
    drawLitShape(`M60 940C-60 640 -60 -150 500 -160C1060 -150 1070 640 960 940Z${WINDOW}`, WHITE_CLOTH_COLOUR) +
    drawLitShape('M60 940C-60 640 -60 -150 500 -160C260 -60 130 200 140 480C150 700 190 850 250 940Z', '#C9D2DE') +
    drawLitShape(`M540 26A396 420 0 1 1 539 26Z${WINDOW}`, '#F2B632') +
    drawLitShape('M10 890C300 950 720 950 1010 890L1110 1110C800 1230 200 1230 -110 1110Z', '#7B2450') +
    strokedPath('M330 250C380 180 440 150 500 140', WHITE_CLOTH_COLOUR, 34),
  'wrong-window/theo#site': () =>
    drawLitShape('M216 300C190 40 320 -150 520 -154C720 -150 850 40 806 270C640 200 400 214 216 300Z', '#FFCF3A') +
    drawLitShape('M216 300C190 40 320 -150 520 -154C420 -60 360 90 368 240Z', '#E0A01E') +
    drawLitShape('M450 -150C470 -200 580 -200 600 -150L640 230H490Z', '#FFE58A') +
    drawLitShape(
      'M150 372C230 270 380 214 540 212C700 214 850 260 930 340C800 330 680 300 540 300C390 302 260 330 150 372Z',
      '#E0A01E',
    ),
  'quiet-fist/lian#new-year': face =>
    [
      hats.watchcap.before({ ...face, colour: '#2E5E6A' }),
      hats.newsboy.before({ ...face, colour: '#FFD07A', trim: '#E8A04A' }),
      hats.bowler.before({ ...face, colour: deepenColour('#5A0C18', 0.1) }),
    ]
      .map(
        (hat, i) => `<g transform="translate(${i * 26 - 10} ${i * -250 - 20}) rotate(${i * 7 - 6} 500 200)">${hat}</g>`,
      )
      .join(''),
};

/**
 * Appended to a larger outline, this ellipse cuts a hole through which the face is seen. It runs
 * anticlockwise while the outlines around it run clockwise, and that opposite direction is what
 * leaves it unfilled under the default fill rule. Its end is one unit beside its start because an
 * arc between identical points draws nothing.
 */
const WINDOW = 'M540 110A316 344 0 1 0 541 110Z';
