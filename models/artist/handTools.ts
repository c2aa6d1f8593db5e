/*
 * Supplies the SVG markup of tools that a person holds. The drawings in `handy` are strings built
 * once, when the module loads; some are composed from shapes here, others wrap drawings of
 * ordinary things, turned or scaled to suit the hand. `drawHandTool` looks there first and has the
 * remaining names drawn as held things. Later shapes cover earlier ones, so an outlined line is a
 * wide ink line followed by a narrower coloured one: the razor's handle has 24 under 13, which
 * leaves 5.5 of ink on each side. The magic bolts are spread first, so an entry below with the
 * same name would replace one.
 */
import {
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedCircle,
  inkedShape,
  inkLine,
  repeatDrawing,
  transformDrawing,
} from '../../art/creatures/kinds/drawingKit';
import { drawHeldThing, drawThing } from '../../art/things/drawThing';
import { createGrasp, drawCrossedWeapon } from '../../art/things/holding';
import { tools } from './acts/tools';
import { magicBoltDrawings } from './magicBolts';

/** Each tool is drawn in thousandths of a person's height, with the hand at 0, 0. */
const handy = {
  ...magicBoltDrawings,
  razor: transformDrawing(
    inkLine('M0 6L58 -26', INK_COLOUR, 24) +
      inkLine('M0 6L58 -26', '#8A4A2E', 13) +
      inkedShape('M54 -48L76 -58L96 18L74 26Z', '#DDE4EE'),
    0,
    0,
  ),
  bandage:
    inkedShape('M-52 -44L48 -52L54 50L-46 58Z', '#FFFFFF') +
    inkLine('M-50 -18L50 -26M-48 10L52 2M-46 36L54 26', '#B8C0CC', 6) +
    flatShape('M-8 -22h18v16h16v18h-16v16h-18v-16h-16v-18h16Z', '#E0402E') +
    inkedCircle(-70, 44, 30, '#FFFFFF') +
    inkedCircle(-70, 44, 11, '#B8C0CC', false),
  syringe: transformDrawing(
    inkLine('M88 0H130', '#5A6478', 6) +
      inkedBox(0, -17, 90, 34, '#F4F8FC', 5) +
      flatShape('M30 -11H84V11H30Z', '#5AD0A0') +
      inkLine('M0 0H-42M-42 -22V22', INK_COLOUR, 10),
    -8,
    -4,
  ),
  stethoscope:
    inkLine('M10 4C70 60 40 150 -60 120C-140 90 -150 10 -140 -60', INK_COLOUR, 17) +
    inkLine('M10 4C70 60 40 150 -60 120C-140 90 -150 10 -140 -60', '#4A8AC8', 9) +
    inkedCircle(22, -4, 24, '#C8D2E0'),
  tape:
    inkLine('M10 0C30 90 -10 190 30 290', INK_COLOUR, 34) +
    inkLine('M10 0C30 90 -10 190 30 290', '#F6D24A', 24) +
    repeatDrawing(9, i => inkLine(`M${10 + Math.sin(i * 0.8) * 8} ${20 + i * 30}h14`, INK_COLOUR, 4)),
  brush:
    inkLine('M-6 14L60 -50', INK_COLOUR, 20) +
    inkLine('M-6 14L60 -50', '#8A4A2E', 11) +
    inkedCircle(68, -58, 17, '#F08AA8'),
  needle: inkedBox(-16, -30, 34, 74, '#3A4256', 8) + inkLine('M18 -8L66 -22', '#AEB8C8', 7),
  knitting:
    inkedShape('M-34 0L58 -8L66 150L-26 158Z', '#D8583E') +
    repeatDrawing(4, i => inkLine(`M${-30 + i * 2} ${34 + i * 32}L${60 + i * 2} ${26 + i * 32}`, '#F2C765', 9)) +
    inkLine('M-74 -46L78 26M84 -52L-62 24', INK_COLOUR, 15) +
    inkLine('M-74 -46L78 26M84 -52L-62 24', '#E8D8B8', 8),
  ringbox:
    inkedShape('M-32 -22H32V14H-32Z', '#8A1F34') +
    inkedShape('M-32 -22L-40 -58H24L32 -22Z', '#F4ECDC') +
    `<circle cx="-2" cy="-42" r="17" fill="none" stroke="${INK_COLOUR}" stroke-width="12"/><circle cx="-2" cy="-42" r="17" fill="none" stroke="#F2C23A" stroke-width="7"/>` +
    inkedShape('M-2 -82L14 -68L-2 -52L-18 -68Z', '#D8F4FF'),
  cuffs:
    inkLine('M-24 6H24', '#5A6478', 9) +
    [-46, 46]
      .map(
        x =>
          `<circle cx="${x}" cy="6" r="30" fill="none" stroke="${INK_COLOUR}" stroke-width="21"/><circle cx="${x}" cy="6" r="30" fill="none" stroke="#C8D2E0" stroke-width="11"/>`,
      )
      .join(''),
  crown:
    inkedShape('M-62 0L-74 -84L-34 -46L0 -104L34 -46L74 -84L62 0Z', '#F2C23A') +
    [-40, 0, 40].map((x, i) => inkedCircle(x, -18, 9, i % 2 ? '#D8342E' : '#4A8AE0', false)).join(''),
  camera: tools.camera.held,
  accolade: `<g transform="rotate(105) translate(0 -112) scale(0.7)">${drawThing({ name: 'sword' })}</g>`,
  gun: createGrasp({ name: 'gun' }).drawing,
  drench:
    drawHeldThing({ name: 'wine' }) +
    inkedShape(
      'M30 -70C90 -120 150 -60 210 -110C250 -130 300 -90 280 -60C310 -40 280 -6 240 -20C190 10 150 -20 110 -10C60 0 30 -30 30 -70Z',
      '#B01830',
    ) +
    inkedCircle(320, -110, 15, '#B01830') +
    inkedCircle(330, -20, 11, '#B01830') +
    inkedCircle(250, 30, 13, '#B01830'),
  blade: drawCrossedWeapon({ name: 'sword' }),
  dagger: `<g transform="rotate(78)">${drawHeldThing({ name: 'dagger' })}</g>`,
  snowball: inkedCircle(20, -26, 34, '#FFFFFF') + inkLine('M2 -14q14 16 34 6', '#B8CCE4', 6),
  teapot:
    inkLine('M150 -8C164 30 160 70 158 118', '#B8703A', 11) +
    transformDrawing(
      inkLine('M-30 -30C-70 -40 -70 50 -20 50', INK_COLOUR, 24) +
        inkLine('M-30 -30C-70 -40 -70 50 -20 50', '#F4F0FA', 12) +
        inkedShape('M70 20C110 10 100 -40 140 -50L150 -36C130 -10 130 40 70 56Z', '#F4F0FA') +
        inkedShape('M-34 -44H74C100 0 90 66 60 74H-20C-50 66 -60 0 -34 -44Z', '#F4F0FA') +
        inkedShape('M-24 -46C-10 -74 50 -74 64 -46Z', '#8AB8E8') +
        inkLine('M-36 14H82', '#8AB8E8', 12),
      26,
      0,
      0.9,
      20,
    ),
  pillow: transformDrawing(
    inkedShape(
      'M-120 -70C-60 -92 60 -92 120 -70C140 -30 140 30 120 70C60 92 -60 92 -120 70C-140 30 -140 -30 -120 -70Z',
      '#FFFFFF',
    ) + inkLine('M-100 -50C-70 -30 -70 30 -100 50M100 -50C70 -30 70 30 100 50', '#B8C4D8', 7),
    70,
    -70,
    0.95,
    -34,
  ),
} satisfies Record<string, string>;
/**
 * The keys come from `handy` itself, so a new drawing there becomes a valid name without a change
 * here. This relies on `satisfies`, which checks that the values are strings but keeps the exact
 * keys; a `Record<string, string>` annotation would turn the type into plain `string` and let
 * misspelt names through. The names written out here are the ones left to `drawHeldThing`, so a
 * name added to this list must be one that it accepts.
 */
export type HandToolName = keyof typeof handy | 'comb' | 'scissors' | 'spoon' | 'wine' | 'sword' | 'cup';

/**
 * An entry in `handy` wins over the general drawing of a thing with the same name. The `in` test
 * doesn't narrow the type of `name`, which is why both branches need a cast. Similar names can
 * give different drawings: "blade" is the crossed weapon made from a sword and "dagger" is a held
 * dagger turned by 78 degrees, while a name outside `handy`, such as "spoon", gets its held
 * drawing without any turn or addition here.
 */
export const drawHandTool = (name: HandToolName) =>
  name in handy
    ? handy[name as keyof typeof handy]
    : drawHeldThing({ name: name as Exclude<HandToolName, keyof typeof handy> });
