/*
 * Turns a description of a thing or animal into SVG text, measures that text, and paints it with
 * light on a canvas. Drawing goes in layers: plainOf makes the basic shape with its clothes,
 * wholeOf adds the changes to the whole thing, and drawThing removes or tints parts and adds a
 * face or a cut. Measuring draws the thing again, so a step that needs a box must ask for one
 * without itself, or the calls would never end. Painting starts from the same text, and the mask
 * it yields guides the later effects. Boxes are cached for the life of the module.
 */
import { Resvg } from '@resvg/resvg-js';
import { reduceOutlineWidth } from '../bodies/limbs';
import { animalAndThingDrawings } from '../creatures/kinds';
import type { AnimalGait } from '../creatures/kinds/anatomy';
import { drawAnimalWrappedAroundThing, findHeadAreaOfAnimalKind } from '../creatures/kinds/animalDrawings';
import { drawGrowingCrop } from '../creatures/kinds/crops';
import {
  FLAME_DRAWING,
  flatShape,
  INK_COLOUR,
  inkAttributes,
  inkedCircle,
  inkedShape,
  inkLine,
  namedPartPattern,
  transformDrawing,
} from '../creatures/kinds/drawingKit';
import { drawFierceEyes } from '../creatures/kinds/fierceEyes';
import { drawTentaclesAround } from '../creatures/kinds/tentacles';
import { drawThingFace, type ThingFaceMood } from '../creatures/kinds/thingFaces';
import { rollWheels } from '../creatures/kinds/vehicles';
import { fractalNoise, type LightCanvas, type PixelMask, smoothstep, toLinearColour } from '../lib/light';
import { type Lighting, paintLitDrawing } from '../lib/lighting';
import type { Rectangle } from '../lib/path';
import { drawDot } from '../places/scenery';
import { type ThingName, thingDrawings } from './drawings';
import {
  type AnimalAccessory,
  type AnimalHeadArea,
  drawAnimalAccessories,
  findAnimalHeadArea,
  nameOfMovingAnimal,
} from './dressing';
import { cast, isPolishedMaterial, type Material } from './materials';
import { paintCracks, paintThingState, paintTornHoles, type ThingState } from './states';
import {
  carriedUprightThings,
  handheldThings,
  thingHeight,
  thingsHeldAloft,
  usualPositionOfThing,
} from './thingProperties';

type Drawing = (colour?: string, gait?: AnimalGait, phase?: number, isYoung?: boolean) => string;
/**
 * A missing size counts as 1, so such a thing is drawn as an adult.
 */
const isYoung = ({ size = 1 }: Pick<DrawnThing, 'size'>) => size < 0.75;

/**
 * Used only for a running gait with a phase; without a phase the owl keeps its normal lookup.
 */
const FLYING: Partial<Record<ThingName, ThingName>> = { owl: 'tawny' };

/**
 * The box is the one to be wrapped, not the animal's own. Cats and dogs without a colour get their
 * usual coat, and only the sleep and lie gaits set the last flag.
 */
export const drawAnimalAroundThing = ({ name, colour, gait, isFierce = false }: DrawnThing, box: Rectangle) =>
  name === 'octopus'
    ? drawTentaclesAround(colour ?? '#8E3A62', box, isFierce)
    : drawAnimalWrappedAroundThing(
        nameOfMovingAnimal(name, 'run'),
        colour ?? COATS[name],
        box,
        gait === 'sleep' || gait === 'lie',
      );
/**
 * Having a head area under its running name is what counts as four-legged here, so an animal
 * without one is refused.
 */
const isOnFourLegs = (name: string) => findHeadAreaOfAnimalKind(nameOfMovingAnimal(name, 'run')) !== undefined;
export const canAnimalWrapAroundThing = (name: ThingName) => name === 'octopus' || isOnFourLegs(name);

/** Marks eyes, whose black and white must not be recoloured. */
const EYE_ATTRIBUTE = 'data-iris';
/**
 * Excluding angle brackets keeps a match inside one ellipse tag, so the fill of a neighbouring
 * shape cannot be caught.
 */
const IRISES = /(<ellipse data-iris="1"[^<>]*fill=)"#\w{6}"/g;

/**
 * Parts are removed before tinting, and the face is added after both, so tints do not reach it.
 * The cut comes last and clips everything, including the face.
 */
export const drawThing = (thing: DrawnThing) => {
  const { less = [], cut } = thing;
  let whole = wholeOf(thing);
  for (const part of less) whole = whole.replace(namedPartPattern(part), '');
  // In a part that holds marked eyes only the irises change. Elsewhere each six-digit fill and
  // stroke takes the tint, except ink, which stays so that outlines survive. Ink fills are
  // recoloured only when the part is the eyes themselves.
  for (const [part, colour] of Object.entries(thing.tints ?? {}))
    whole = whole.replace(namedPartPattern(part), drawing =>
      drawing.includes(EYE_ATTRIBUTE)
        ? drawing.replace(IRISES, (_, before: string) => `${before}"${colour}"`)
        : drawing.replace(/(fill|stroke)="(#[0-9A-F]{6})"/gi, (own, what: string, tone: string) =>
            tone === INK_COLOUR && !(part === 'eyes' && what === 'fill') ? own : `${what}="${colour}"`,
          ),
    );
  if (thing.face) {
    // The face must be left out here, since measuring draws the thing and would otherwise come
    // back to this line without end.
    const { x, y, width, height } = measureThing({ ...thing, face: undefined });
    whole += drawThingFace(x + width / 2, y + height * 0.54, Math.min(width, height) * 0.5, thing.face);
  }
  if (cut === undefined) return whole;
  // The cut edge dips in the middle like the rim of a cup seen from above. The curve reaches half
  // of its 46 control offset, so with cut at 0 the lowest point is 23.
  const half = measureThing({ ...thing, cut: undefined }).width * 0.34;
  return `<clipPath id="cut"><path d="M-600 ${cut}H${-half}Q0 ${cut + 46} ${half} ${cut}H600V600H-600Z"/></clipPath><g clip-path="url(#cut)">${whole}</g>`;
};

/**
 * Winds a snakelike body around a drawing in three turns. The rear strokes go under the drawing
 * and the front ones over it, which makes the body seem to pass behind. Each stroke is drawn
 * twice, with wide ink under a narrower colour, to give it an outline.
 */
function wound(drawing: string, { x, y, width, height }: Rectangle, colour: string) {
  const [middle, r, step] = [x + width / 2, Math.min(76, Math.max(40, width * 0.3)), height * 0.2];
  // Turns start at 84, 64 and 44 percent of the height, counted from the top, so turn 0 is the
  // lowest.
  const low = (i: number) => y + height * 0.84 - i * step;
  const turns = [0, 1, 2];
  const behind = turns.slice(1).map(i => `M${middle + r} ${low(i - 1) - step * 0.5}L${middle - r} ${low(i)}`);
  const before = turns.map(
    i => `M${middle - r} ${low(i)}Q${middle} ${low(i) + step * 0.3} ${middle + r} ${low(i) - step * 0.5}`,
  );
  const limb = (d: string[]) => inkLine(d.join(''), INK_COLOUR, 38) + inkLine(d.join(''), colour, 25);
  // The head sits just beyond the right end of the highest turn.
  const [hx, hy] = [middle + r + 16, low(2) - step * 0.5 - 16];
  return (
    limb(behind) +
    drawing +
    limb(before) +
    inkLine(`M${hx + 30} ${hy - 8}l24 -10m-10 4l12 8`, '#D8342E', 6) +
    `<ellipse cx="${hx}" cy="${hy}" rx="34" ry="22" fill="${colour}" transform="rotate(-20 ${hx} ${hy})" ${inkAttributes}/>` +
    inkedCircle(hx + 8, hy - 8, 5, INK_COLOUR, false)
  );
}

type Pattern = 'striped' | 'spotted' | 'rainbow';
const RAINBOW = ['#E8404E', '#F2942E', '#F2D23A', '#4AB85A', '#3A8AE0', '#8A5AD0'];
/**
 * Replaces only fills written exactly as the given colour, so shades and outlines stay plain. The
 * id joins pattern and colour, which keeps different patterns in one SVG apart. Stripes are 28
 * units wide, half of the repeating 56.
 */
function patterned(drawing: string, pattern: Pattern, colour: string) {
  const id = `${pattern}${colour.slice(1)}`;
  const paint = {
    striped: `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="56" y2="0" spreadMethod="repeat"><stop offset="0.5" stop-color="${colour}"/><stop offset="0.5" stop-color="#FFF8EC"/></linearGradient>`,
    spotted: `<pattern id="${id}" patternUnits="userSpaceOnUse" width="60" height="60"><path d="M0 0H60V60H0Z" fill="${colour}"/><circle cx="30" cy="30" r="14" fill="#FFF8EC"/></pattern>`,
    rainbow: `<linearGradient id="${id}" x1="0" y1="0" x2="0.4" y2="1">${RAINBOW.map((tone, i) => `<stop offset="${i / 5}" stop-color="${tone}"/>`).join('')}</linearGradient>`,
  }[pattern];
  return `<defs>${paint}</defs>${drawing.replaceAll(`fill="${colour}"`, () => `fill="url(#${id})"`)}`;
}
/**
 * Fills with exactly this colour become the rainbow, so mane drawings have to use it.
 */
const MANE = '#D89AF0';

const WINDOW = '#FFE49A';
/**
 * When laid looks for shining panes it tests for this strong yellow with almost no blue. Changing
 * the colour means changing that test as well.
 */
const LAMPLIGHT = '#FFCC00';
const UNLIT = '#2A3148';
const AWAKE = 4;
const lighted = (drawing: string, lamps: NonNullable<DrawnThing['lamps']>) => {
  // Splitting gives one piece more than there are windows, so this is the index of the last
  // window. With three windows it is 2, and the setting one then lights the third; with five or
  // more it lights the fifth.
  const last = drawing.split(WINDOW).length - 2;
  let window = 0;
  const isShining = (i: number) => lamps === 'all' || (lamps === 'one' && i === Math.min(AWAKE, last));
  return drawing.replaceAll(WINDOW, () => (isShining(window++) ? LAMPLIGHT : UNLIT));
};
/**
 * Smoke starts from these points in drawing units, and hasSmoke does nothing for a thing not
 * listed.
 */
const CHIMNEYS: Partial<Record<ThingName, [x: number, y: number]>> = {
  cabin: [77, -140],
  house: [88, -150],
  cottage: [97, -160],
};
/**
 * The five puffs rise in even steps while their drift grows with the square of i. The last is 84
 * to the right, 158 up and 43 in radius, and the most transparent.
 */
const smoke = (x: number, y: number) =>
  [0, 1, 2, 3, 4]
    .map(i =>
      inkedCircle(x + 4 + i * i * 5, y - 22 - i * 34, 15 + i * 7, `#FFFFFF${['D8', 'C8', 'B0', '90', '70'][i]}`, false),
    )
    .join('');

/**
 * Small things get flames in their SVG, while for large ones paintThing passes burning on to
 * paintThingState.
 */
const isLarge = ({ name }: DrawnThing) => thingHeight(name) >= 0.5;

/**
 * Adds a winding key behind the thing and a round pane with cogs in front. A drawing more than 1.1
 * times as wide as it is high counts as seen from the side, which moves the pane and key and turns
 * the key less.
 */
function wheels(whole: string, { name, gait }: DrawnThing) {
  const { x, y, width, height } = measureThing({ name, gait });
  const isSide = width > height * 1.1;
  const size = Math.min(width, height) / 300;
  const [px, py] = [x + width * (isSide ? 0.42 : 0.5), y + height * (isSide ? 0.52 : 0.7)];
  const brass = '#E0A83A';
  const cog = (cx: number, cy: number, r: number, tone: string) =>
    Array.from({ length: 8 }, (_, i) =>
      transformDrawing(
        flatShape(`M-${r * 0.2} -${r * 0.9}H${r * 0.2}V-${r * 1.25}H-${r * 0.2}Z`, tone),
        cx,
        cy,
        1,
        i * 45,
      ),
    ).join('') +
    inkedCircle(cx, cy, r, tone) +
    inkedCircle(cx, cy, r * 0.34, INK_COLOUR, false);
  const key = transformDrawing(
    inkLine('M0 40V-30', INK_COLOUR, 21) +
      inkLine('M0 40V-30', brass, 11) +
      `<path d="M0 -30C-70 -90 -70 10 0 -30C70 -90 70 10 0 -30Z" fill="none" stroke="${INK_COLOUR}" stroke-width="27"/><path d="M0 -30C-70 -90 -70 10 0 -30C70 -90 70 10 0 -30Z" fill="none" stroke="${brass}" stroke-width="15"/>`,
    isSide ? x + width * 0.34 : x + width * 0.02,
    isSide ? y + height * 0.28 : y + height * 0.6,
    size,
    isSide ? -14 : -70,
  );
  const pane =
    inkedCircle(0, 0, 44, brass) +
    inkedCircle(0, 0, 34, '#2A2434') +
    cog(-10, 6, 14, '#E8C25A') +
    cog(14, -12, 10, '#C8743A');
  // Six rivets at steps of 1.047 radians, about 60 degrees, go once round the rim.
  const rivets = [0, 1, 2, 3, 4, 5].map(i =>
    inkedCircle(Math.cos(i * 1.047) * 39, Math.sin(i * 1.047) * 39, 3.4, '#6A4428', false),
  );
  return key + whole + transformDrawing(pane + rivets.join(''), px, py, size * 1.1);
}

/**
 * Draws the emblem in gold and moves its centre to the middle of the flag or shield. The longer
 * side is fitted to the room: an emblem 200 by 300 on a flag is scaled by 0.4.
 */
function crest(name: ThingName, on: ThingName) {
  const { x, y, width, height } = measureThing({ name });
  const room = on === 'flag' ? 120 : on === 'roundshield' ? 176 : 170;
  const size = room / Math.max(width, height);
  const [cx, cy] = on === 'flag' ? [14, -96] : on === 'roundshield' ? [0, 0] : [0, -14];
  return transformDrawing(
    drawThing({ name, material: 'gold' }),
    cx - (x + width / 2) * size,
    cy - (y + height / 2) * size,
    size,
  );
}

function candles(count: number) {
  // At most 18 candles are drawn, and more than 7 are split into two rows. Nine give 4 at the back
  // and 5 in front, and the front row is drawn last so that it overlaps.
  const all = Math.min(count, 18);
  const back = all > 7 ? Math.floor(all / 2) : 0;
  const row = (many: number, y: number, wide: number) =>
    Array.from({ length: many }, (_, i) => {
      // A single candle stands in the middle, which also avoids dividing by zero.
      const x = many > 1 ? -wide + (i * wide * 2) / (many - 1) : 0;
      // Candles near the middle stand up to 12 units higher than the row's base, so each row
      // curves like the cake's far edge.
      const up = y - 12 * (1 - (x / 130) ** 2);
      return (
        inkLine(`M${x} ${up}V${up - 52}`, INK_COLOUR, 17) +
        inkLine(`M${x} ${up}V${up - 52}`, ['#FFFFFF', '#5AC8F0', '#FFE05A', '#F07AB0'][i % 4]!, 10) +
        inkedShape(
          `M${x} ${up - 100}C${x + 16} ${up - 78} ${x + 12} ${up - 62} ${x} ${up - 58}C${x - 12} ${up - 62} ${x - 16} ${up - 78} ${x} ${up - 100}Z`,
          '#FFC04A',
        )
      );
    }).join('');
  return row(back, -62, 84) + row(all - back, -48, 104);
}

const LIQUIDS: Partial<Record<ThingName, string>> = {
  wine: '#9A1426',
  goblet: '#7A1428',
  cup: '#6A3E22',
  milk: '#FBFAF6',
  beer: '#E8A83A',
  juice: '#F2842E',
  glass: '#A8D8F0',
  inkpot: '#1E2A52',
  bottle: '#4A7A4A',
  bucket: '#8AC4E8',
};
function puddle({ name, colour, ...thing }: DrawnThing) {
  // Clearing isSpilled stops the measuring from drawing another puddle and calling itself again.
  // The turn is kept, so the pool starts at the right edge of the thing as it lies.
  const { x, y, width, height } = measureThing({ ...thing, name, isSpilled: undefined });
  // A listed liquid wins over the thing's own colour, which usually describes the vessel.
  const tone = LIQUIDS[name] ?? colour ?? '#5AE0A0';
  const [mouth, low] = [x + width, y + height - 12];
  const pool = (by: number, dy: number) =>
    `M${mouth - 70 * by} ${low + dy}C${mouth - 20} ${low - 26 * by + dy} ${mouth + 70 * by} ${low - 30 * by + dy} ${mouth + 130 * by} ${low - 10 * by + dy}C${mouth + 210 * by} ${low + dy} ${mouth + 150 * by} ${low + 34 * by + dy} ${mouth + 60 * by} ${low + 26 * by + dy}C${mouth} ${low + 40 * by + dy} ${mouth - 90 * by} ${low + 26 * by + dy} ${mouth - 70 * by} ${low + dy}Z`;
  return inkedShape(pool(1, 0), tone) + flatShape(pool(0.5, -4), '#FFFFFF44');
}

/**
 * The order of these steps decides what each one affects. The plinth is added before the material,
 * so both are cast together, while smoke, flames and coils come later and keep their own colours.
 * Every measurement here passes just name and gait, which keeps it from running the same step
 * again.
 */
const wholeOf = ({ coils, pattern, hasRainbowMane, ...thing }: DrawnThing): string => {
  // A pattern finds its places by colour, so a thing without one needs a known colour before it is
  // drawn.
  const colour = thing.colour ?? (pattern ? '#E0503A' : undefined);
  let whole = plainOf({ ...thing, colour });
  if (thing.isPirate)
    whole =
      whole.replace(namedPartPattern('cloth'), cloth =>
        cloth.replaceAll('#F8EEDC', () => '#38323E').replaceAll('#C8B08A', () => '#524A5C'),
      ) + transformDrawing(thingDrawings.skull('#F4ECDC'), 12, -96, 0.26);
  if (thing.isGrowing) whole = drawGrowingCrop(thing.name, whole);
  if (thing.isFierce) whole = drawFierceEyes(whole);
  if (thing.isFat) whole = `<g transform="scale(1.3 1)">${whole}</g>`;
  if (thing.isStatue) whole = onPlinth(whole, measureThing({ name: thing.name, gait: thing.gait }));
  if (thing.material) whole = cast(whole, thing.material);
  if (thing.isMechanical) whole = wheels(whole, thing);
  if (pattern) whole = patterned(whole, pattern, colour!);
  if (hasRainbowMane) whole = patterned(whole, 'rainbow', MANE);
  if (thing.hasSmoke && CHIMNEYS[thing.name]) whole = smoke(...CHIMNEYS[thing.name]!) + whole;
  // Three flames go behind the thing and two smaller ones in front near its foot, all scaled to
  // its width.
  if (thing.isBurning && !isLarge(thing)) {
    const { x, y, width, height } = measureThing({ name: thing.name, gait: thing.gait });
    const flame = (at: number, up: number, size: number) =>
      transformDrawing(FLAME_DRAWING, x + width * at, y + height * up, (size * width) / 260);
    whole =
      flame(0.3, 0.3, 0.4) +
      flame(0.7, 0.32, 0.44) +
      flame(0.5, 0.16, 0.5) +
      whole +
      flame(0.24, 0.76, 0.22) +
      flame(0.76, 0.76, 0.24);
  }
  if (thing.emblem) whole = whole.replace(namedPartPattern('emblem'), () => crest(thing.emblem!, thing.name));
  if (thing.count && thing.name === 'cake')
    whole = whole.replace(namedPartPattern('candles'), () => candles(thing.count!));
  // Turning comes before the puddle so that the liquid stays level on the ground.
  if (thing.turn) whole = `<g transform="rotate(${thing.turn})">${whole}</g>`;
  if (thing.isSpilled) whole = puddle(thing) + whole;
  return coils ? wound(whole, measureThing({ name: thing.name, gait: thing.gait }), coils) : whole;
};

const onPlinth = (drawing: string, { x, y, width, height }: Rectangle) => {
  // The plinth starts 10 units above the lowest point of the thing, so no gap shows. The shaft is
  // drawn first, and the two slabs overlap its ends by 6 and 8 units.
  const [wide, low] = [width * 0.86, y + height - 10];
  const block = (by: number, from: number, high: number, tone: string) =>
    inkedShape(`M${x + width / 2 - (wide * by) / 2} ${low + from}h${wide * by}v${high}h${-wide * by}Z`, tone);
  return block(0.92, 20, 84, '#A8A8B0') + block(1, 0, 26, '#C8C8D0') + block(1.06, 96, 26, '#C8C8D0') + drawing;
};

const plainOf = ({ name: wanted, colour, gait, wear = [], phase, size, trim }: DrawnThing) => {
  // The flying replacement is tried first. In other cases the gait may select a different drawing
  // name for the animal.
  const name = (gait === 'run' && phase !== undefined && FLYING[wanted]) || nameOfMovingAnimal(wanted, gait);
  const drawing: string | Drawing = thingDrawings[name];
  // A replacement drawing needs the coat colour of the animal asked for, since its own default may
  // differ.
  const tone = colour ?? (name === wanted ? undefined : COATS[wanted]);
  // Clothes need a head position. The most specific source comes first, and the last resort is a
  // circle estimated from the measured box, so anything can wear something.
  const skull = wear.length
    ? (findHeadAreaOfAnimalKind(name, gait, isYoung({ size })) ??
      findAnimalHeadArea(name, gait) ??
      SWIMMERS[name] ??
      middleOf(measureThing({ name, gait })))
    : undefined;
  const still = typeof drawing === 'string' ? drawing : drawing(tone, gait, phase, isYoung({ size }));
  // A phase of 0 leaves wheels unturned. The car gets the negative phase, so its wheels turn the
  // other way.
  const dressed =
    (phase ? rollWheels(still, name === 'car' ? -phase : phase) : still) +
    (skull ? drawAnimalAccessories(wear, skull, trim) : '');
  // Running and walking animals are moved by their gait drawings. Skipping phase 0 changes
  // nothing, because breathing would then neither turn nor scale. Sleeping or lying animals
  // breathe without swaying.
  const isIdle = phase && !/^(?:run|walk)$/.test(gait ?? '') && findAnimalHeadArea(name, gait);
  const whole = isIdle ? breathing(dressed, phase, /^(?:sleep|lie)$/.test(gait ?? '') ? 0 : 5) : dressed;
  // Wings go behind the finished animal and are sized by its longer side.
  if (!wear.includes('wings')) return whole;
  const { x, y, width, height } = measureThing({ name, gait });
  return (
    transformDrawing(animalAndThingDrawings.wing(), x + width / 2, y + height * 0.45, Math.max(width, height) / 260) +
    whole
  );
};

/** Animals that stay where they are breathe and sway. */
const breathing = (drawing: string, phase: number, angle: number) => {
  // One phase cycle holds one sway and two breaths. At phase 0.125 the body is 2 percent narrower
  // and 4 percent taller. The pivot at y 150 keeps that level in place while the rest moves.
  const [sway, breath] = [Math.sin(2 * Math.PI * phase), Math.sin(4 * Math.PI * phase)];
  return `<g transform="translate(0 150) rotate(${angle * sway}) scale(${1 - 0.02 * breath} ${1 + 0.04 * breath}) translate(0 -150)">${drawing}</g>`;
};

/**
 * Head positions for swimmers, in drawing units, used when neither head lookup finds one.
 */
const SWIMMERS: Partial<Record<ThingName, AnimalHeadArea>> = {
  shark: { x: 108, y: -10, r: 76, isSide: true },
  whale: { x: 96, y: 24, r: 60, isSide: true },
  dolphin: { x: 80, y: 10, r: 44, isSide: true },
};
const middleOf = ({ x, y, width, height }: Rectangle) => ({
  x: x + width / 2,
  y: y + height * 0.38,
  r: Math.min(width, height) * 0.4,
});
const COATS: Partial<Record<ThingName, string>> = { cat: '#E08A3E', dog: '#C88A4E' };

/**
 * A thing listed here gets a halo even when it is not marked as lit. Its own colour, if given,
 * replaces the one in the table.
 */
const glowing: Partial<Record<ThingName, string>> = {
  lantern: '#FFA040',
  paperlantern: '#FF8A4A',
  candle: '#FFB860',
  box: '#5AF0FF',
  gem: '#9AE0FF',
  potion: '#8AFFC8',
  staff: '#9AE0FF',
  fireflyjar: '#FFE070',
  campfire: '#FF9A40',
  fireworks: '#FFB0E0',
  portal: '#B08AFF',
  crystalball: '#C0A0FF',
  jackolantern: '#FFB040',
  streetlamp: '#FFD890',
  lightning: '#FFF0A0',
  magicwand: '#FFF0A0',
  phoenix: '#FFA040',
};

const FRUIT = new Set<string>(
  'apple tomato lemon oranges egg pear peach cherry strawberry cookie ring key die banana carrot onion potato daisy rose tulip'.split(
    ' ',
  ),
);

/**
 * Returns a group whose origin is the point where the hand grips, so the caller can place it at
 * the hand. The longest side is scaled to a usual length, and the grip is then a fraction of the
 * height.
 */
export const drawHeldThing = (given: DrawnThing, isLarge = false, isInBoth = false) => {
  // The saucer is removed before measuring, so it affects neither size nor grip.
  const thing = given.name === 'cup' ? { ...given, less: [...(given.less ?? []), 'saucer'] } : given;
  const { x, y, width, height } = measureThing(thing);
  const isUp = (thingsHeldAloft.has(thing.name) && thing.name !== 'umbrella') || carriedUprightThings.has(thing.name);
  const isCello = thing.name === 'cello';
  const isWand = thing.name === 'magicwand';
  const isCane = thing.name === 'cane';
  // The first matching case wins, so a listed fruit stays at 150 even when held in both hands.
  const usual = FRUIT.has(thing.name)
    ? 150
    : isWand || thing.name === 'manikin'
      ? 230
      : isCello || isCane
        ? 620
        : isInBoth
          ? 230
          : isUp
            ? 330
            : handheldThings.has(thing.name)
              ? 400
              : thingHeight(thing.name) < 0.06
                ? 110
                : 190;
  // For a large drawing the real height can raise the length above the usual one. A height of 0.4
  // asks for 272, which beats 190 but is cut to 250 for two hands, and size then multiplies it.
  const scale =
    (isLarge
      ? Math.max(usual, Math.min(isInBoth ? 250 : 340, thingHeight(thing.name) * 680)) * Math.max(0.7, thing.size ?? 1)
      : usual) / Math.max(width, height);
  const grown = isInBoth && !isLarge ? 1 : isInBoth ? Math.min(1.5, Math.max(0.8, thing.size ?? 1)) : 1;
  const across = /^(?:electric)?guitar$/.test(thing.name) ? 'translate(0 30) rotate(58) ' : '';
  const high = height * scale * grown;
  // Two hands grip 200 units below the top, but no further than 80 percent down. A thing 400 high
  // is held at 0.5, and one 200 high at 0.8.
  const below = isInBoth ? Math.min(0.8, 200 / high) : 0;
  return `<g transform="${across}scale(${scale * grown}) translate(${-x - width * (isWand ? 0.16 : 0.5)} ${-y - height * (isInBoth ? below : isUp ? 0.9 : isCello ? 0.36 : isCane ? 0.1 : 0.6)})">${drawThing(thing)}</g>`;
};

export type RecolouredPartName = 'cloth' | 'antlers' | 'horn' | 'mane' | 'wings' | 'tail' | 'eyes';

export interface DrawnThing extends ThingState {
  face?: ThingFaceMood;
  trim?: string;
  name: ThingName;
  colour?: string;
  gait?: AnimalGait;
  wear?: AnimalAccessory[];
  /** Size relative to other things of the same kind. */
  size?: number;
  /**
   * The colour of the body wound around the thing; leaving it out means no coils.
   */
  coils?: string;
  pattern?: Pattern;
  hasRainbowMane?: boolean;
  isFat?: boolean;
  isGrowing?: boolean;
  isFierce?: boolean;
  /**
   * In degrees, clockwise, as in an SVG rotation.
   */
  turn?: number;
  isSpilled?: boolean;
  emblem?: ThingName;
  /**
   * Read only for a cake, as its number of candles; 0 leaves the cake's own candles in place.
   */
  count?: number;
  isPirate?: boolean;
  hasSmoke?: boolean;
  /** Parts to leave out, such as the straw of a drink. */
  less?: string[];
  tints?: Partial<Record<RecolouredPartName, string>>;
  isLit?: boolean;
  /**
   * Any value, even none, makes a tall thing go through the window colouring; none darkens all its
   * panes.
   */
  lamps?: 'none' | 'one' | 'all';
  glow?: string;
  isIcy?: boolean;
  material?: Material;
  isStatue?: boolean;
  isSmoky?: boolean;
  /** Height below which the thing is drawn; the rest is left out. This gives the front of a cup, for example. */
  cut?: number;
  /**
   * A position in the movement cycle, where 1 is a full round for breathing. Measuring ignores it.
   */
  phase?: number;
}
/**
 * Callers share the stored rectangles, so they must not change one they receive.
 */
const boxes = new Map<string, Rectangle>();

/** Clipped parts would be measured with their unclipped size. */
function removeClippedParts(drawing: string) {
  // Copies the text between clipped groups and skips each group to its matching end tag. The
  // search starts at the group's own opening tag, so depth becomes 1 first, and nested groups
  // raise it until their end tags bring it back to 0.
  let [rest, from] = ['', 0];
  for (let at = drawing.indexOf(ON_SKIN); at >= 0; at = drawing.indexOf(ON_SKIN, from)) {
    rest += drawing.slice(from, at);
    let depth = 0;
    GROUP.lastIndex = at;
    do depth += GROUP.exec(drawing)?.[0] === '</g>' ? -1 : 1;
    while (depth > 0 && GROUP.lastIndex);
    // If the tags run out, the search resets lastIndex to 0, and the rest of the drawing is
    // dropped.
    from = GROUP.lastIndex || drawing.length;
  }
  return rest + drawing.slice(from);
}
/**
 * Matches only clip ids that begin with h, so the group that drawThing makes for a cut is not
 * removed.
 */
const ON_SKIN = '<g clip-path="url(#h';
const GROUP = /<g\b|<\/g>/g;

/**
 * The drawing is placed on a square with its origin in the middle, and the box comes back in the
 * same units. There must be something visible to measure.
 */
export function measureDrawing(drawing: string): Rectangle {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="1000" height="1000" viewBox="-500 -500 1000 1000">${removeClippedParts(drawing)}</svg>`;
  const { x, y, width, height } = new Resvg(svg, { font: { loadSystemFonts: false } }).getBBox()!;
  return { x, y, width, height };
}

export function measureThing(thing: DrawnThing): Rectangle {
  const { name, gait, wear, less, coils, turn, isStatue, isFat, isSpilled, isGrowing, count } = thing;
  // A field that changes the outline has to be part of this key. Otherwise the first box measured
  // would answer for later things that differ in it.
  const key = `${name} ${gait} ${wear} ${less} ${coils} ${turn} ${isStatue} ${isFat} ${isSpilled} ${isGrowing} ${count} ${isYoung(thing)}`;
  const known = boxes.get(key);
  if (known) return known;
  // Without phase and cut the box stays the same through a whole movement, so a placed thing does
  // not jitter, and the front of a cup lines up with the full cup.
  const box = measureDrawing(drawThing({ ...thing, phase: undefined, cut: undefined }));
  boxes.set(key, box);
  return box;
}

/**
 * Places the drawing's own origin, not its centre, in units of which 1000 make the canvas width.
 */
interface Spot {
  x: number;
  y: number;
  scale: number;
  flip?: boolean;
}

/**
 * Solves for the origin that centres the box on x and puts its bottom at foot. With a box from y
 * -150 to 150, foot 1200 and scale 0.5, y becomes 1125.
 */
export function placeThingOnGround(thing: DrawnThing, x: number, foot: number, scale: number): Spot {
  const box = measureThing(thing);
  return { x: x - (box.x + box.width / 2) * scale, y: foot - (box.y + box.height) * scale, scale };
}

const spotted = (drawing: string, { x, y, scale, flip }: Spot) =>
  `<g transform="translate(${x} ${y}) scale(${flip ? -scale : scale} ${scale})">${drawing}</g>`;

/**
 * A strong magenta, so that the marked part can be recognised by colour after drawing.
 */
const MARK = '#FF00F0';
/**
 * Finds the pixels of one named part by drawing the thing again with that part in the marking
 * colour. A thing without such a part yields the whole mask, so the effect covers all of it.
 */
function partOf(
  canvas: LightCanvas,
  thing: DrawnThing,
  name: 'cloth' | 'glass',
  spot: Spot,
  whole: PixelMask,
): PixelMask {
  const drawing = drawThing(thing);
  const marked = drawing.replace(namedPartPattern(name), part =>
    part.replace(/(fill|stroke)="#[0-9A-F]{6,8}"/gi, (_, what: string) => `${what}="${MARK}"`),
  );
  if (marked === drawing) return whole;
  const { colour, mask } = canvas.drawing(spotted(marked, spot));
  return mask.map((value, i) =>
    colour[i * 3]! > 0.7 && colour[i * 3 + 1]! < 0.2 && colour[i * 3 + 2]! > 0.6 ? value : 0,
  );
}

export function paintThing(canvas: LightCanvas, thing: DrawnThing, spot: Spot, lit: Lighting): PixelMask {
  // The copy must be taken before anything is painted, because holes and missing pieces show what
  // was behind the thing. It is made only for the states that need it.
  const before = thing.isRuined || thing.isTorn || thing.isEaten ? canvas.data.slice() : undefined;
  const whole = laid(canvas, thing, spot, lit);
  const mask = thing.isTorn
    ? paintTornHoles(canvas, whole, partOf(canvas, thing, 'cloth', spot, whole), before!)
    : whole;
  // Cracks are painted below, limited to the glass, so the flag is cleared here. Snow settles only
  // on large things that are neither animals nor usually in the sky.
  const state = {
    ...thing,
    isCracked: false,
    isLaunched: thing.isLaunched && !/plane$/.test(thing.name),
    isBurning: thing.isBurning && isLarge(thing),
    isSnowy:
      lit.isSnowy && isLarge(thing) && !findAnimalHeadArea(thing.name) && usualPositionOfThing(thing.name) !== 'sky',
  };
  if (thing.isCracked) paintCracks(canvas, partOf(canvas, thing, 'glass', spot, mask));
  return paintThingState(canvas, mask, state, lit, { before });
}

function laid(canvas: LightCanvas, thing: DrawnThing, { x, y, scale, flip }: Spot, lit: Lighting): PixelMask {
  const { name, colour } = thing;
  const box = measureThing(thing);
  // Flipping mirrors around the origin, so the offset of the box centre changes sign. Dividing by
  // 1000 gives canvas fractions.
  const middle = {
    x: (x + (flip ? -1 : 1) * (box.x + box.width / 2) * scale) / 1000,
    y: (y + (box.y + box.height / 2) * scale) / 1000,
  };
  const size = (Math.max(box.width, box.height) * scale) / 1000;
  const glow = glowing[name];
  // Limits the halo of long thin things. A staff 40 by 400 gets 96 units instead of 400, before
  // scaling.
  const halo = Math.min(size, (Math.min(box.width, box.height) * 2.4 * scale) / 1000);
  if (glow) drawDot(canvas, middle.x, middle.y, halo * 0.7, toLinearColour(colour ?? glow), 0.5);
  const isHouse =
    Boolean(thing.isLit || thing.lamps || thing.isBurning) && (thingHeight(name) >= 1.3 || name === 'dollhouse');
  // Enlarged drawings get thinner outlines. Up to scale 0.5 the width is unchanged, at 1 it is
  // halved, and from 1.25 on it stays at 0.4.
  const plainDrawing = reduceOutlineWidth(drawThing(thing), Math.min(1, Math.max(0.4, 0.5 / scale)));
  const drawing = spotted(isHouse ? lighted(plainDrawing, thing.lamps ?? 'all') : plainDrawing, {
    x,
    y,
    scale,
    flip,
  });
  // The beam is painted before the tower and so lies behind it.
  if (name === 'lighthouse' && !thing.less?.includes('flame')) beam(canvas, { x, y, scale, flip });
  if (thing.isSmoky) return drifting(canvas, drawing, size);
  const mask = paintLitDrawing(canvas, drawing, { ...middle, size, edge: size * 0.8 }, { ...lit, open: 1 });
  if (thing.isIcy) frozen(canvas, mask, middle, size);
  if (thing.material && isPolishedMaterial(thing.material)) polished(canvas, mask, middle, size);
  if (isHouse) {
    const { colour: tones } = canvas.drawing(drawing);
    // Picks out the panes that lighted coloured as shining, then paints them brighter than white
    // level and spreads a blurred glow around them.
    const panes = mask.map((value, i) =>
      tones[i * 3]! > 0.8 && tones[i * 3 + 1]! > 0.4 && tones[i * 3 + 1]! < 0.72 && tones[i * 3 + 2]! < 0.04
        ? value
        : 0,
    );
    canvas.paint(panes, toLinearColour('#FFD25A', 1.5));
    canvas.shine(canvas.blur(panes, size * 0.05), toLinearColour('#FFB040'), 2.2);
  }
  if (!thing.isLit || isHouse) return mask;
  const tone = toLinearColour(
    thing.glow ?? (findAnimalHeadArea(name) ? (colour ?? '#9AD8FF') : '#FFB050'),
    thing.glow ? 1.6 : 1,
  );
  // The glow is strongest slightly below the centre and fades smoothly. Multiplying by the mask
  // keeps it on the thing, and the faint dot afterwards reaches past its edges.
  const near = canvas.mask((u, v) =>
    Math.exp(-((Math.hypot(u - middle.x, v - middle.y - size * 0.08) / (size * 0.42)) ** 2)),
  );
  canvas.shine(
    near.map((value, i) => value * mask[i]!),
    tone,
    0.8,
  );
  drawDot(canvas, middle.x, middle.y, size * 0.6, tone, 0.14);
  return mask;
}

/**
 * The light starts 128 drawing units above the origin and goes to one side only, to the left when
 * flipped. It widens with distance, fades out exponentially, and is zero behind the lamp.
 */
function beam(canvas: LightCanvas, { x, y, scale, flip }: Spot) {
  const [from, up, size] = [x / 1000, (y - 128 * scale) / 1000, scale / 3];
  const cone = canvas.mask((u, v) => {
    const out = (flip ? from - u : u - from) / size;
    if (out <= 0) return 0;
    return (
      Math.exp(-out * 0.62) *
      smoothstep(0.2, 0.1, Math.abs((v - up) / size + out * 0.05) / (out + 0.35)) *
      smoothstep(0, 0.2, out)
    );
  });
  canvas.shine(cone, toLinearColour('#FFEFB0'), 1.1);
}

function frozen(canvas: LightCanvas, mask: PixelMask, { x, y }: { x: number; y: number }, size: number) {
  // Slanted repeating bands with three strengths, 0.85, 0.1 and 0.34, look like cut faces of ice.
  // Coordinates are relative to the thing, so the pattern moves and scales with it.
  const facets = canvas.mask((u, v) => {
    const [across, down] = [(u - x) / size, (v - y) / size];
    const cut = Math.abs(((across * 3.1 + down * 4.7 + Math.sin(across * 9) * 0.35) % 1) + Math.sin(down * 11) * 0.12);
    return cut < 0.32 ? 0.85 : cut < 0.4 ? 0.1 : 0.34;
  });
  canvas.paint(
    facets.map((value, i) => value * mask[i]!),
    toLinearColour('#F4FCFF'),
    0.4,
  );
  canvas.shine(canvas.blur(mask, size * 0.05), toLinearColour('#8AD0FF'), 0.22);
}

function polished(canvas: LightCanvas, mask: PixelMask, { x, y }: { x: number; y: number }, size: number) {
  const bands = (from: number, to: number) =>
    canvas.mask((u, v) => {
      const at = (v - y) / size + (u - x) / size / 3 + Math.sin(((u - x) / size) * 7) * 0.03;
      // Taking the remainder twice keeps the value from 0 up to 1 above the centre too, where at
      // is negative: -0.3 becomes 0.7.
      const part = (((at * 2.6) % 1) + 1) % 1;
      return smoothstep(from, from + 0.05, part) * smoothstep(to, to - 0.1, part);
    });
  const on = (shape: PixelMask) => shape.map((value, i) => value * mask[i]!);
  // A faint dark band and a softer bright one alternate across the thing. Both are multiplied by
  // the mask, the bright one after its blur, so neither spills over the edge.
  canvas.paint(on(bands(0.1, 0.5)), toLinearColour('#2A1408'), 0.14);
  canvas.shine(on(canvas.blur(bands(0.66, 0.84), size * 0.03)), toLinearColour('#FFF4D8'), 0.3);
}

/**
 * Paints the thing as smoke: trailing wisps first, then a blurred grainy body, then the outlines.
 * The returned mask covers the thing itself and not its wisps.
 */
function drifting(canvas: LightCanvas, drawing: string, size: number): PixelMask {
  const { colour, mask } = canvas.drawing(drawing);
  const smoke = (by: number, seed: number) =>
    canvas.mask(
      (x, y) => 0.35 + smoothstep(0.3, 0.7, fractalNoise((x * by) / size, (y * by * 0.7) / size, seed, 4)) * 0.75,
    );
  const body = canvas.blur(mask, size * 0.018);
  const grain = smoke(7, 4);
  // The farthest wisp is painted first. Each is a copy shifted up and left, and subtracting 0.35,
  // the lowest value of the noise, leaves real gaps in it.
  for (const [i, up] of [0.16, 0.1, 0.05].entries()) {
    const wisp = canvas.blur(canvas.shift(mask, -size * up * 0.9, -size * up), size * 0.05);
    const torn = smoke(5, i + 8);
    canvas.paint(
      wisp.map((value, k) => value * (torn[k]! - 0.35)),
      toLinearColour('#A8AEBE'),
      0.55,
    );
  }
  canvas.paint(
    body.map((value, k) => value * (0.55 + grain[k]! * 0.5)),
    toLinearColour('#8A90A4'),
    0.9,
  );
  // Dark pixels of the original drawing are taken as its ink lines and painted again, since the
  // smoky body has covered them.
  const lines = mask.map((value, k) => (value > 0.5 && colour[k * 3]! + colour[k * 3 + 1]! < 0.06 ? 1 : 0));
  canvas.paint(canvas.blur(lines, size * 0.006), toLinearColour('#2A2E40'), 0.75);
  return mask;
}

export function paintContactShadow(canvas: LightCanvas, x: number, y: number, wide: number) {
  // A flat oval whose depth is 0.17 of its width, in canvas fractions. It is full within the inner
  // fifth and fades to nothing at the edge.
  canvas.paint(
    canvas.mask((u, v) => smoothstep(1, 0.2, Math.hypot((u - x) / wide, (v - y) / (wide * 0.17)))),
    [0.01, 0.008, 0.02],
    0.55,
  );
}
