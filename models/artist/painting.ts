/*
 * Paints a sketch as a picture of the requested size. A plan first fixes the place, hour, palette
 * and light; then the background is painted once on a canvas of light values. What comes back is a
 * function that restores this background, adds figures, weather and text for one moment, and
 * develops the light into pixels. Its calls share one canvas, so one call should be finished
 * before the next begins. Sheets without a scene take a shorter way and give the same picture at
 * every moment.
 */
import sharp from 'sharp';
import type { CompositionType } from '@/types/media';
import { paintPortraitBackground, portraitHeadPosition } from '../../art/covers/figures';
import type { CastOutfitName } from '../../art/covers/posters';
import { paintCastBackground, paintCastPortrait } from '../../art/covers/posters/portrait';
import { storySettings } from '../../art/covers/storySettings';
import type { Face } from '../../art/heads/face';
import { paintPersonToWaist } from '../../art/heads/portrait';
import { mix } from '../../art/lib/colour';
import { FLAT_PRINT_SETTINGS } from '../../art/lib/flatPrint';
import {
  clamp,
  LightCanvas,
  lightToPixel,
  type PixelMask,
  pixelToLight,
  smoothstep,
  toLinearColour,
} from '../../art/lib/light';
import type { Lighting } from '../../art/lib/lighting';
import { paintAirParticles, paintFog } from '../../art/places/scenery';
import { type PlaceName, setting } from '../../art/places/scenes/places';
import { LAMPLIGHT_COLOURS, roomScenes as rooms } from '../../art/places/scenes/rooms';
import {
  addSnowToPalette,
  chooseScenePalette,
  type ScenePalette,
  scenePalettes,
  type TimeOfDayName,
  tintPalette,
} from '../../art/places/scenes/sceneSky';
import { paintNearbyPlants } from '../../art/places/scenes/vegetation';
import { drawThing } from '../../art/things/drawThing';
import { thingHeight, thingsThatCanMove, usualPositionOfThing } from '../../art/things/thingProperties';
import { arrangeVisibleUnits, paintArrangement } from './arranging';
import { isFullBodyPicture } from './arranging/isFullBodyPicture';
import { groundHeightOfScene } from './arranging/rows';
import { isWaterPlace, type PlacedUnit, type SceneContext } from './arranging/unit';
import { choosePlaceAndHour } from './choosePlaceAndHour';
import { applyCoverPrintStyle, applyInkColours, chooseInkColours } from './coverPrint';
import { animateWaterSurface, paintLightning, paintPlantField, paintReflection, paintSwarm } from './effects';
import { LIGHTNING_DURATION, LIGHTNING_START_TIMES } from './lightningTimes';
import { fitFiguresForVideo } from './looking/mainArea';
import { paintPosterBackground, paintViewerFromBehind } from './posters';
import type { Sketch } from './reading/sketch';
import { paintScenelessPicture, paintSpeechBalloon, paintTextLines } from './sheets';

export interface PictureFormat {
  width: number;
  height: number;
  composition: CompositionType;
  seed: number;
  /** Sample story whose setting is the background. */
  scene?: string;
  /** The picture is a portrait: its background has the colours of `scene`, but doesn't show the place. */
  isPortrait?: boolean;
  /** Cast member who is drawn as in their own portrait; only the requested details change. */
  sitter?: CastOutfitName;
  /**
   * Only has an effect on a person who is alone in a portrait and isn't a `sitter`.
   */
  looksLeft?: boolean;
  /**
   * Contents of an image file that serves as the background. `sitter` and `scene` take precedence
   * over it.
   */
  ground?: Buffer;
  /** The picture shows a scene of a story: people are drawn close to the viewer, in front of the place. */
  isTelling?: boolean;
  /**
   * With `isTelling`, and if the sketch has no people, the viewer is painted from behind.
   */
  hasPlayer?: boolean;
  /**
   * Used for videos: no particles drift through the air, fog is thinner in front, and the distance
   * is set apart from the figures.
   */
  isAirClear?: boolean;
}

/**
 * Number of pixels with which every picture is drawn before it is scaled to its final size. This saves time, and soft
 * shapes hardly lose quality.
 */
const PIXELS = 700_000;

/**
 * Weather without an entry, such as fog, brings no particles.
 */
const drifts: Partial<Record<string, string>> = {
  snow: '#FFFFFF',
  rain: '#DCEAFF',
  embers: '#FFA048',
  petals: '#FFC0D4',
  leaves: '#E0662E',
  fireflies: '#F4FF9A',
  dust: '#FFF0C8',
};

interface Plan {
  place: PlaceName;
  hour: TimeOfDayName;
  palette: ScenePalette;
  lit: Lighting;
  isClose: boolean;
}

/**
 * A `scene` must be a key of `storySettings`, because its light is read without a check. Without
 * one, the light comes from the palette or the lamps, and its side from the seed: odd is left,
 * even is right.
 */
export function planPainting(sketch: Sketch, frame: PictureFormat): Plan {
  const { composition, seed, scene } = frame;
  const isClose = composition === 'foreground' || composition === 'appearance';
  const { place, hour } = choosePlaceAndHour(sketch, frame);
  const light = sketch.weather === 'snow' ? addSnowToPalette(scenePalettes[hour]) : chooseScenePalette(hour, seed);
  // The order matters: `sketch.state` can override the flags above it, but not the fields below
  // it. `isHaunted` and `isFlooded` come after it so that a single thing can also set them for the
  // whole place.
  const palette = {
    ...(sketch.accent ? tintPalette(light, sketch.accent, sketch.isPlace ? 0.6 : undefined) : light),
    accent: sketch.accent,
    walls: sketch.walls,
    furniture: sketch.furniture,
    isRough: sketch.isRough,
    isFlat: sketch.isFlat,
    isFridgeOpen: sketch.isFridgeOpen,
    isCleared:
      sketch.act?.name === 'piano' ||
      sketch.things.some(({ name }) => /^(?:sofa|armchair|fireplace|train|piano|wardrobe)$/.test(name)),
    isRainy: sketch.weather === 'rain',
    isBare: sketch.isBare,
    isLush: sketch.isLush,
    hasAurora: sketch.hasAurora,
    isSnowy: sketch.weather === 'snow',
    hasPond: sketch.hasPond,
    isMoonlit: sketch.things.some(({ name }) => name === 'moon'),
    isBehindAll: sketch.before !== undefined,
    isAutumn: sketch.weather === 'leaves',
    ...sketch.state,
    isHaunted: sketch.state?.isHaunted || sketch.things.some(one => one.isHaunted),
    isFlooded: sketch.state?.isFlooded || sketch.things.some(one => one.isFlooded),
    wares: sketch.wares,
    land: sketch.land,
    outlook: sketch.outlook,
    town: sketch.town,
    sight: sketch.sight,
    orbs: orbsOf(sketch, place),
    free: sketch.people.length === 2 ? 0.5 : 0.8,
  };
  const isFilmNoir = sketch.look === 'grey' && hour === 'night';
  // The gain depends on the hour, but a lamplit place isn't darkened at night: the library gets
  // 0.8 there, other places 0.64. A grey look at night gets 1.15, so that figures stand out by
  // brightness alone.
  const lit: Lighting = scene
    ? storySettings[scene]!.lit
    : {
        key: LAMPLIT.has(place) ? LAMPLIGHT_COLOURS.key : palette.key,
        shadow: LAMPLIT.has(place) ? LAMPLIGHT_COLOURS.shadow : palette.shadow,
        from: seed % 2 ? 'left' : 'right',
        open: 0.95,
        rim: 0.15,
        gain:
          hour === 'grey'
            ? 0.68
            : hour === 'day'
              ? 0.74
              : hour === 'night' && !LAMPLIT.has(place) && !isFilmNoir
                ? 0.64
                : isFilmNoir
                  ? 1.15
                  : 0.8,
        even: 0.42,
        isSnowy: palette.isSnowy && !Object.hasOwn(rooms, place),
        isModelled: true,
      };
  return { place, hour, palette, lit, isClose };
}

/**
 * The first background that applies wins: sitter, portrait of a scene, scene, supplied image,
 * poster for a face, and last the planned place. Both portrait backgrounds return early and are
 * never softened.
 */
async function paintPlace(canvas: LightCanvas, plan: Plan, frame: PictureFormat, isSoft: boolean, face?: Face) {
  const { scene, ground, seed, isPortrait, sitter } = frame;
  if (sitter) return paintCastBackground(canvas, sitter);
  if (scene && isPortrait) return paintPortraitBackground(canvas, scene);
  if (scene) storySettings[scene]!.scene(canvas, canvas.depth, canvas.width > canvas.height ? 0.56 : 1);
  else if (ground) await paintPicture(canvas, ground);
  else if (face) paintPosterBackground(canvas, seed, face, plan.palette.accent);
  else setting(canvas, plan.place, plan.palette, seed);
  if (!isSoft || ground || face) return;
  for (let c = 0; c < 3; c++) {
    // The empty mask only supplies an array with one value per pixel, because `blur` works on a
    // single channel.
    const channel = canvas.mask(() => 0).map((_, i) => canvas.data[i * 3 + c]!);
    canvas.blur(channel, 0.022).forEach((value, i) => {
      canvas.data[i * 3 + c] = value * 0.86;
    });
  }
}

/**
 * Turns the pixels of an image back into light, so that the tone curve applied later doesn't
 * change their brightness a second time.
 */
async function paintPicture(canvas: LightCanvas, file: Buffer) {
  const { width, height, data } = canvas;
  const pixels = await sharp(file)
    .rotate()
    .resize(width, height, { fit: 'cover' })
    .flatten({ background: '#1A1628' })
    .toColourspace('srgb')
    .raw()
    .toBuffer();
  // The number of channels is derived from the buffer's length. If there are fewer than three, the
  // last one is used for the remaining colours.
  const channels = pixels.length / (width * height);
  for (let i = 0; i < width * height; i++)
    for (let c = 0; c < 3; c++) {
      // Contrast is reduced around 0.45: black becomes about 0.03 and white about 0.96. The result
      // must stay below 1, because the reversed curve gets very steep there.
      const value = clamp((pixels[i * channels + Math.min(c, channels - 1)]! / 255 - 0.45) / 1.08 + 0.45, 0, 0.97);
      data[i * 3 + c] = reverseToneCurve(value ** 2.2);
    }
}

/**
 * Solves y = (2.51x² + 0.03x) / (2.43x² + 0.59x + 0.14) for x with the quadratic formula and takes
 * the root that isn't negative. For y from 0 to 1, `a` stays positive, so the division is valid; y
 * = 0 gives 0.
 */
const reverseToneCurve = (y: number) => {
  const [a, b, c] = [2.51 - 2.43 * y, 0.03 - 0.59 * y, -0.14 * y];
  return (-b + Math.sqrt(Math.max(0, b * b - 4 * a * c))) / (2 * a);
};

/**
 * Buildings whose windows are lit at dusk and at night, unless they are ruined, overgrown or have
 * lamps of their own.
 */
const INHABITED = /^(?:house|cottage|cabin|treehouse|modernhouse|mansion|castle|church)$/;
const LAMPLIT = new Set<PlaceName>(['library']);
/**
 * Shares of the canvas depth, from the top. A place that isn't listed gets no reflection, even in
 * rain.
 */
const WET_GROUND_Y: Partial<Record<PlaceName, number>> = {
  neonstreet: 0.7,
  street: 0.62,
  alley: 0.62,
  cafefront: 0.66,
  gasstation: 0.66,
  halt: 0.66,
  storefront: 0.76,
};
/**
 * Saturation for each look. Sepia keeps a little colour and is tinted at the very end.
 */
const LOOKS = { grey: 0, sepia: 0.12 };

const SKYLESS = new Set<string>([
  ...Object.keys(rooms),
  'studio',
  'tabletop',
  'tableabove',
  'mossbed',
  'space',
  'clouds',
  'night',
]);
const SHADELESS = new Set<PlaceName>(['space', 'clouds', 'underwater', 'sea', 'lake', 'night', 'cave']);
/**
 * Tells whether a moon or sun belongs to the sky, so that it isn't arranged among the things. It
 * stays a thing if something is on it, if it is a seat or a hurdle, or if there are several. A
 * moon that is all the sketch contains, with no place, is the subject itself and stays too.
 */
const isInSky = (name: string, { things, people, sheet, seat, isPlace }: Sketch, place: PlaceName) =>
  things.filter(one => one.name === name).length < 2 &&
  !things.some(one => one.name === name && one.isHurdle) &&
  !things.some(({ on }) => on === name) &&
  seat !== name &&
  (name === 'moon' || name === 'sun') &&
  (things.length + people.length > 1 || isPlace) &&
  !sheet &&
  !SKYLESS.has(place);

/**
 * Number of moons and suns that the sky has to show. Undefined means that the count doesn't apply,
 * for example because one of them is held or the place has a sky of its own; 0 means that the
 * sketch has none. Above 1, they are all removed from the things, so that they aren't drawn twice.
 */
const orbsOf = ({ things, sheet, seat, before }: Sketch, place: PlaceName) => {
  const all = things.filter(one => isOrb(one.name));
  const isFree = all.every(one => !one.on && !one.isHurdle && !one.isHeld && one.name !== seat);
  return isFree && !sheet && !before && !SKYLESS.has(place) && !OWN_SKY.test(place) ? all.length : undefined;
};
const isOrb = (name: string) => name === 'moon' || name === 'sun';
const OWN_SKY = /^(?:mars|alienworld|moonscape|metropolis|inferno|cave|underwater|sunkencity)$/;

/**
 * Darkens towards the edges first: the mask is 0 near a point a little above the middle and 1 at a
 * distance of 0.85 picture widths. The second layer has no mask and covers everything evenly.
 */
function nightfall(canvas: LightCanvas) {
  canvas.paint(
    canvas.mask((x, y) => smoothstep(0.1, 0.85, Math.hypot(x - 0.5, y - canvas.depth * 0.42))),
    [0.012, 0.012, 0.035],
    0.82,
  );
  canvas.paint(null, [0.03, 0.025, 0.05], 0.3);
}

/**
 * Keeps the proportions and, at scale 1, never enlarges. For 1400 by 2000 and 700,000 pixels, the
 * part is the root of 0.25, which gives 700 by 1000. No side gets smaller than 16.
 */
function computeSizeInPixels({ width, height }: Pick<PictureFormat, 'width' | 'height'>, pixels: number, scale = 1) {
  const part = Math.min(1, Math.sqrt(pixels / (width * height))) * scale;
  return [width, height].map(side => Math.max(16, Math.round(side * part))) as [number, number];
}

/**
 * Matches whole words only, so `run` counts but `running` doesn't.
 */
const USES_LEGS =
  /\b(?:kneel|dub|propose|crouch|run|duel|fight|vanquish|punch|reunite|tug|shove|toss|shoulder|piggyback)\b/;
/**
 * Missing poses do no harm here, because `join` turns undefined into empty text.
 */
const areLegsImportant = ({ together, pose, people, seat }: Sketch) =>
  USES_LEGS.test([together, pose, ...people.map(one => one.pose)].join(' ')) ||
  Boolean(seat && thingsThatCanMove.has(seat));

/**
 * `isStaged` switches off both composing and cropping. `scale` changes the size of the working
 * canvas, not of the result.
 */
interface Painting {
  isCutOut?: boolean;
  isStaged?: boolean;
  scale?: number;
}

interface PaintedMoment {
  /** Draws the surroundings of the people: first behind, then in front of them. */
  around?: (canvas: LightCanvas, isBehind: boolean) => void;
  phase?: number;
  /** Progress of the whole video, from 0 to 1. Water moves, and lightning is only visible at some moments. */
  part?: number;
  /** `ground` is the vertical position of the ground, in picture widths. */
  move?: (one: PlacedUnit, ground: number) => PlacedUnit;
  /** Distance by which the background has passed, in picture widths. */
  passed?: number;
}

/**
 * Main colour of the sketch, from which the inks are chosen. The first person decides; without
 * people, it is the first six-digit fill in the drawing of the first thing, passing over
 * `#0A0613`. Undefined if there is neither.
 */
function colourOf({ people: [somebody], things: [thing] }: Sketch) {
  if (somebody) return somebody.beast ? somebody.skin : somebody.colour;
  return thing && / fill="(#(?!0A0613)[\dA-F]{6})"/i.exec(drawThing(thing))?.[1];
}

/** With `isCutOut`, the picture contains only the people and things, without a background. */
export const paintSketch = async (sketch: Sketch, frame: PictureFormat, how?: Painting) =>
  (await paintWithoutFigures(sketch, frame, how))();

/** Returns a function that adds the people and things. For a video, it is called once per frame. */
export async function paintWithoutFigures(
  sketch: Sketch,
  frame: PictureFormat,
  { isCutOut = false, isStaged = false, scale = 1 }: Painting = {},
): Promise<(moment?: PaintedMoment) => Promise<sharp.Sharp>> {
  const { width, height, composition, seed, ground, scene, isPortrait, sitter, looksLeft } = frame;
  const canvas = new LightCanvas(...computeSizeInPixels(frame, PIXELS, scale));
  const plan = planPainting(sketch, frame);
  const isBare = composition === 'background' && !isCutOut;
  const whole = !frame.isTelling && isFullBodyPicture(sketch, composition);
  // A mere background keeps only things with a height of at least 1.2 and no people. Otherwise,
  // things are dropped that the sky already shows, and things of the heavens in a room, unless
  // they are on something.
  const shown = isBare
    ? { ...sketch, people: [], things: sketch.things.filter(({ name }) => thingHeight(name) >= 1.2) }
    : {
        ...sketch,
        things: sketch.things.filter(
          (one, i) =>
            !((plan.palette.orbs ?? 0) > 1 && isOrb(one.name)) &&
            !(usualPositionOfThing(one.name) === 'heaven' && !one.on && Object.hasOwn(rooms, plan.place)) &&
            (!isInSky(one.name, sketch, plan.place) || sketch.things[i - 1]?.name === one.name),
        ),
      };
  if (/^(?:night|dusk)$/.test(plan.hour))
    shown.things = shown.things.map(one =>
      INHABITED.test(one.name) && !one.isRuined && !one.isOvergrown && !one.lamps ? { ...one, isLit: true } : one,
    );
  const isSoft = plan.isClose && !whole && shown.people.length > 0;
  // Nothing moves on a sheet, so it is developed once and the moment is ignored.
  if (sketch.sheet && !isCutOut && !ground && !scene) {
    paintScenelessPicture(canvas, sketch, seed);
    const saturation = sketch.look ? LOOKS[sketch.look] : 1.15;
    const flat = await canvas.develop({ vignette: 0, grain: 0, contrast: 1, saturation });
    return async () => flat.resize(width, height, { fit: 'fill', kernel: 'lanczos3' });
  }
  const isOurs = !isCutOut && !ground && !scene;
  // Without a place, the first person gets a poster background instead of scenery.
  const isPlain = !whole && (!sketch.place || sketch.place === 'studio');
  await paintPlace(canvas, plan, frame, isSoft, isPlain ? sketch.people[0] : undefined);
  if (ground || scene) relight(canvas, sketch);
  // Must be copied before printing: `findSky` compares it with a freshly painted place that hasn't
  // been printed either.
  const bare = frame.isAirClear && isOurs ? canvas.data.slice() : undefined;
  const isRoom = Object.hasOwn(rooms, plan.place);
  const isPrinted = !ground && !scene && !isCutOut && !isPlain;
  const well =
    isPrinted && chooseInkColours(plan.place === 'mars' ? 'dusk' : plan.hour, isRoom, seed, colourOf(sketch));
  const pull = frame.isAirClear && sketch.weather !== 'leaves' ? 0.25 : undefined;
  const { sky, middle } = plan.palette;
  const fog = sketch.weather === 'fog' ? mix(sky.at(-1)!, middle, frame.isAirClear ? 0.4 : 0) : undefined;
  // Kept as a function, because the separate sky of a video has to be printed in exactly the same
  // way as the place.
  const print = (background: LightCanvas) => {
    if (well) applyCoverPrintStyle(background, well, isRoom, seed, pull);
    if (frame.isAirClear) separateBackground(background, fog);
  };
  print(canvas);
  // Taken just before the lightning, so that the difference afterwards is the light of the bolts
  // alone. It can then be subtracted at moments without lightning; a still picture keeps the
  // bolts.
  const dark = sketch.isStormy ? canvas.data.slice() : undefined;
  if (sketch.isStormy) paintLightning(canvas, seed, sketch.isFarStorm);
  const bolts = dark && canvas.data.map((value, i) => value - dark[i]!);
  const wet = WET_GROUND_Y[plan.place];
  if ((sketch.isWet || sketch.weather === 'rain') && wet) paintReflection(canvas, canvas.depth * wet);
  // A dim picture is darkened so much that the night layer is skipped. Otherwise, that layer is
  // only for certain interiors.
  if (sketch.isDim) canvas.paint(null, [0, 0, 0], 0.86);
  else if (
    plan.hour === 'night' &&
    !/^(?:den|room|cafe|restaurant)$/.test(plan.place) &&
    !LAMPLIT.has(plan.place) &&
    (Object.hasOwn(rooms, plan.place) || /^(?:hall|throneroom)$/.test(plan.place))
  ) {
    nightfall(canvas);
  }
  if (sketch.field) paintPlantField(canvas, sketch.field, plan.lit, seed);
  if (sketch.swarm) paintSwarm(canvas, sketch.swarm, plan.lit, seed);
  const isAired = !Object.hasOwn(rooms, plan.place) || /^(?:embers|fireflies|dust)$/.test(sketch.weather ?? '');
  const drift = !frame.isAirClear && sketch.weather && isAired && drifts[sketch.weather];
  const count = plan.isClose ? 60 : 130;
  // These particles are behind the figures. A third as many follow in front of them, with another
  // seed so that the two layers don't coincide.
  if (drift) paintAirParticles(canvas, sketch.weather as 'snow', drift, { count, seed });
  const [first] = shown.people;
  // Such a person is painted directly to the waist, or as their own cast portrait, without being
  // arranged.
  const isAlone = isPortrait && first && shown.people.length === 1 && !shown.things.length && !whole;
  const scenery: SceneContext = {
    canvas,
    seed,
    ...plan,
    isTelling: frame.isTelling,
    isComposed: !isStaged,
    isCropped: !isStaged && !sketch.isWholly && !(frame.isAirClear && areLegsImportant(sketch)),
    isShadowed: isOurs && !SHADELESS.has(plan.place) && sketch.land?.heights !== 'gorge',
    isBacklit: plan.hour !== 'day' && plan.hour !== 'grey' && !SKYLESS.has(plan.place),
  };
  // People who fall in a video stand at first, and need more room then.
  const begun = frame.isAirClear ? { ...scenery, part: 0 } : scenery;
  // Close pictures with people aren't arranged in advance. For them, `paintArrangement` gets no
  // positions, `move` isn't called, and a speech balloon points to a fixed spot.
  const arranged = !isAlone && (whole || !shown.people.length) ? arrangeVisibleUnits(shown, begun) : undefined;
  const placed = arranged && frame.isAirClear ? fitFiguresForVideo(arranged, canvas.depth) : arranged;
  const isSeated = isAlone && sitter;
  const level = groundHeightOfScene(scenery);
  // Copied after everything that is the same at each moment. Whatever is painted later disappears
  // again when this is restored.
  const empty = canvas.data.slice();
  // Found at the first moment with a moving background and then kept, because it requires painting
  // the place again.
  let still: Sky | undefined;
  return async ({ around, phase, part, passed, move = (one: PlacedUnit) => one }: PaintedMoment = {}) => {
    canvas.data.set(empty);
    if (passed) {
      if (bare) still ??= findSky(plan, seed, canvas, bare, print);
      moveBackground(canvas, empty, passed, still, OPEN.has(plan.place));
    }
    // Layers painted after the bolts, such as the dark of night, can have made a pixel darker than
    // the light that is subtracted. The limit of 0 prevents negative light.
    if (part !== undefined && bolts && !LIGHTNING_START_TIMES.some(at => Math.abs(part - at) < LIGHTNING_DURATION))
      for (let i = 0; i < bolts.length; i++) canvas.data[i] = Math.max(0, canvas.data[i]! - bolts[i]!);
    if (part !== undefined && isWaterPlace(plan.place)) animateWaterSurface(canvas, part);
    around?.(canvas, true);
    // The mask shows where the figures are. It is needed for their inks and becomes the
    // transparency of a cut-out.
    const mask = isSeated
      ? paintCastPortrait(canvas, sitter, first)
      : isAlone
        ? paintPersonToWaist(
            canvas,
            first,
            { ...portraitHeadPosition(canvas.depth), flip: looksLeft },
            { ...plan.lit, rim: 1 },
          )
        : paintArrangement(
            shown,
            { ...scenery, phase, part },
            placed?.map(one => move(one, level)),
          );
    around?.(canvas, false);
    if (well) applyInkColours(canvas, well, 0.14, mask);
    if (frame.isTelling && frame.hasPlayer && !sketch.people.length) paintViewerFromBehind(canvas, seed);
    // Plants in front are left out as soon as `passed` is given, even if it is 0, so that they
    // don't vanish after the first frame.
    if (isOurs && !isSoft && passed === undefined && !(isPlain && sketch.people.length))
      paintNearbyPlants(canvas, plan.place, plan.palette, seed);
    // Returns before fog, particles, bloom and text, which have no place in a cut-out.
    if (isCutOut) return cutOut(canvas, mask, width, height);
    if (fog)
      paintFog(canvas, canvas.depth * 0.6, canvas.depth * 0.4, fog, {
        strength: frame.isAirClear ? 0.2 : shown.people.length ? 0.35 : 0.7,
      });
    if (drift) paintAirParticles(canvas, sketch.weather as 'snow', drift, { count: count / 3, seed: seed + 9 });
    const isPrint = !isAlone && !whole && shown.people.length > 0;
    if (!ground && !isSeated && !isPrint) canvas.bloom(isAlone ? 0.4 : 0.35);
    if (sketch.lines)
      paintTextLines(canvas, sketch.lines, { isLow: sketch.isTitledBelow || (shown.people.length > 0 && !whole) });
    if (sketch.speech) {
      const speaker = placed?.find(({ isPerson }) => isPerson);
      // The top of the speaker: the foot minus the scaled height, because y grows downwards.
      const head = speaker ? { x: speaker.x, y: speaker.foot - speaker.unit.high * speaker.scale } : { x: 0.5, y: 0.3 };
      paintSpeechBalloon(canvas, sketch.speech, head);
    }
    const saturation = sketch.look ? LOOKS[sketch.look] : sketch.isFaded ? 0.62 : 1.1;
    // The usual saturation of 1.1 becomes 1 for flat prints; a faded picture gets about 0.56
    // instead of 0.62.
    const settings =
      isSeated || isPrint
        ? { ...FLAT_PRINT_SETTINGS, saturation: saturation / 1.1, ...(frame.isAirClear && { contrast: 1.12 }) }
        : isAlone
          ? { saturation }
          : { grain: 0.006, saturation, vignette: ground ? 0.1 : 0.3 };
    const picture = (await canvas.develop(settings)).resize(width, height, { fit: 'fill', kernel: 'lanczos3' });
    return sketch.look === 'sepia' ? picture.tint('#C89A62') : picture;
  };
}

const BLUR = 0.0008;

/** In a video, the distance is a little blurred, and fog hides it, so that people and animals stand out. */
function separateBackground(canvas: LightCanvas, fog?: string) {
  // 1 in the upper 56% of the picture, falling to 0 at 84%. It sets both the share of the blur and
  // the density of the fog, which goes from 0.12 in front to 0.5 far away.
  const distance = canvas.mask((_, y) => 1 - smoothstep(0.56, 0.84, y / canvas.depth));
  for (let c = 0; c < 3; c++) {
    const channel = distance.map((_, i) => canvas.data[i * 3 + c]!);
    canvas.blur(channel, BLUR).forEach((value, i) => {
      canvas.data[i * 3 + c] = channel[i]! + (value - channel[i]!) * distance[i]!;
    });
  }
  if (fog)
    canvas.paint(
      distance.map(far => 0.12 + 0.38 * far),
      toLinearColour(fog),
    );
}

/** Here, nothing high stands on the ground, so the sky can pass by more slowly. */
const OPEN = new Set<PlaceName>(['desert', 'mars', 'moonscape']);

interface Sky {
  /** Pixel values from 0 to 255. */
  pixels: Float32Array;
  /** How much of the sky is visible through the place, from 0 to 1. */
  clear: PixelMask;
}

/** Paints the place again with a brighter sky: where that makes a difference to `bare`, the sky is visible. */
function findSky(
  { place, palette }: Plan,
  seed: number,
  { width, height }: LightCanvas,
  bare: Float32Array,
  print: (sky: LightCanvas) => void,
): Sky {
  // The hook copies the canvas once the sky is painted and then adds 1 to each value. Where the
  // place covers the sky, this addition is lost and the difference to `bare` is 0; where half of
  // it shows through, the difference is 0.5. The seed must be the same, or other details would
  // count as sky.
  const [sky, brighter] = [new LightCanvas(width, height), new LightCanvas(width, height)];
  const afterSky = ({ data }: LightCanvas) => {
    sky.data.set(data);
    for (let i = 0; i < data.length; i++) data[i]! += 1;
  };
  setting(brighter, place, { ...palette, afterSky }, seed);
  const clear = sky.mask(() => 0).map((_, i) => clamp(brighter.data[i * 3]! - bare[i * 3]!));
  print(sky);
  return { pixels: sky.data.map(lightToPixel), clear: sky.blur(clear, BLUR) };
}

/** The sky stands still. Beyond its edge, the background continues as in a mirror, so that there is no seam. */
function moveBackground(
  { width, depth, data }: LightCanvas,
  empty: LightCanvas['data'],
  passed: number,
  sky: Sky | undefined,
  isOpen: boolean,
) {
  for (let y = 0; y * width * 3 < data.length; y++) {
    // In open places, the upper half passes at 8% of the speed, and the full speed is reached at
    // 64% of the depth.
    const near = isOpen ? 0.08 + 0.92 * smoothstep(0.5, 0.64, y / width / depth) : 1;
    const by = Math.round(passed * near * width);
    for (let x = 0; x < width; x++) {
      // The second modulo makes negative distances positive. With a width of 100 and a shift of
      // 30, column 80 gives 110, which is mirrored to column 89.
      const at = (((x + by) % (2 * width)) + 2 * width) % (2 * width);
      const from = at < width ? at : 2 * width - 1 - at;
      const clear = sky?.clear[y * width + from] ?? 0;
      for (let c = 0; c < 3; c++) {
        const [to, own] = [(y * width + x) * 3 + c, (y * width + from) * 3 + c];
        // Takes away the sky that came along from the source column and adds the sky that belongs
        // here, by the share that is visible. This is done in pixel values, so the light is
        // converted there and back.
        const change = clear && clear * (sky!.pixels[to]! - sky!.pixels[own]!);
        data[to] = change ? pixelToLight(clamp(lightToPixel(empty[own]!) + change, 0, 253)) : empty[own]!;
      }
    }
  }
}

/**
 * Fits a supplied background to the sketch's hour. An accent multiplies its strongest channel by
 * 1.3 and an absent one by 0.55; the minimum of 0.01 avoids dividing by zero for black. Without an
 * hour or accent, nothing changes.
 */
function relight(canvas: LightCanvas, { hour, accent }: Sketch) {
  const tints: Record<TimeOfDayName, [string, number]> = {
    day: ['#FFFDF0', 1.25],
    dawn: ['#FFD2C0', 1.15],
    dusk: ['#FF9A6A', 1.2],
    night: ['#5A78E0', 0.75],
    grey: ['#A8B8CC', 0.9],
  };
  const [tint, power] = hour ? tints[hour] : ['#FFFFFF', 1];
  const colour = toLinearColour(tint, power);
  const tone = accent ? toLinearColour(accent) : null;
  const strongest = tone ? Math.max(...tone, 0.01) : 1;
  for (let i = 0; i < canvas.data.length; i++) {
    const own = tone ? 0.55 + 0.75 * (tone[i % 3]! / strongest) : 1;
    canvas.data[i] = canvas.data[i]! * colour[i % 3]! * own;
  }
}

/**
 * Colour and mask are joined at the working size and encoded first. In a single Sharp pipeline,
 * the resize would come before the joining, and the sizes of the channels wouldn't match.
 */
async function cutOut(canvas: LightCanvas, mask: PixelMask, width: number, height: number) {
  const raw = { width: canvas.width, height: canvas.height };
  const colour = await (await canvas.develop({ vignette: 0, grain: 0.004 })).raw().toBuffer();
  const alpha = Buffer.from(mask.map(value => Math.round(value * 255)));
  const whole = await sharp(colour, { raw: { ...raw, channels: 3 } })
    .joinChannel(alpha, { raw: { ...raw, channels: 1 } })
    .png()
    .toBuffer();
  return sharp(whole).resize(width, height, { fit: 'fill', kernel: 'lanczos3' });
}
