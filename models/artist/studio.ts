/*
 * Draws, changes, cuts out and judges pictures, and describes their contents for videos. `make`
 * hands a task to its function, and most of these first get a `Recipe` for the source, from the
 * path of a cast picture or from the note stored in the file. `sketchOf` replays the recipe's
 * texts into a `Sketch`, `frameOf` adds the format, and the painting modules turn both into
 * pixels. `draw` stores the extended recipe in the new file, so the next request can continue from
 * it; this works because the same recipe leads to the same sketch. Between calls, the module keeps
 * the note encryption and a few video renderers.
 */
import { randomBytes } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { getEnvironmentData } from 'node:worker_threads';
import sharp from 'sharp';
import type { CompositionType } from '@/types/media';
import { castOutfits } from '../../art/clothes/outfits';
import { isPersonFacingLeft, renderFaceSprite } from '../../art/covers/figures';
import {
  type CastOutfitName,
  castMemberOfOutfit,
  findCastFace,
  findCastPortraitLayout,
} from '../../art/covers/posters';
import { renderPosterFigure } from '../../art/covers/posters/figure';
import { player } from '../../art/covers/posters/players';
import { portrait, withPortraitMood } from '../../art/covers/posters/portrait';
import {
  findCastBelongings,
  findFaceAccessories,
  findPlayerBelongings,
  type PortraitBelongings,
} from '../../art/covers/posters/portraitBelongings';
import { storySettings } from '../../art/covers/storySettings';
import type { Face } from '../../art/heads/face';
import { type FaceName, faces } from '../../art/heads/faces';
import { findFeeling } from '../../art/heads/feelings';
import { faceMoods, type MoodName } from '../../art/heads/moods';
import type { PersonMovement } from '../../art/heads/personMovementTypes';
import { playerFaces } from '../../art/heads/players';
import { dice } from '../../art/lib/light';
import type { MovablePart } from '../../art/lib/movableParts';
import { storyOfCastMember } from '../../art/places/castStories';
import { findAnimalHeadArea } from '../../art/things/dressing';
import { handheldThings, thingHeight } from '../../art/things/thingProperties';
import type { MediaSourceFile } from '../../kit/mediaFiles';
import { findFirstPronoun } from '../language/pronouns';
import { type ActDefinition, actDefinitions } from './acts/acts';
import { isFullBodyPicture } from './arranging/isFullBodyPicture';
import { fitsInHand, type PlacedUnit } from './arranging/unit';
import { choosePlaceAndHour } from './choosePlaceAndHour';
import { enhancePrompt } from './enhancePrompt';
import { judgePrompt, type PromptVerdict, toDrawablePrompt } from './judging';
import { shortenEndlessWords } from './longWords';
import { findMainArea, isMainArea, type MainArea } from './looking/mainArea';
import { createVideoFrameRenderer, type PictureStateInVideo, type VideoFrameRenderer } from './moments';
import { listMovableParts, type PicturePartsState, renderPictureWithMovedParts } from './movedPicture';
import { type PictureFormat, paintSketch, paintWithoutFigures } from './painting';
import { createPromptNoteEncryption } from './promptNotes';
import { read } from './reading';
import { createRandomPerson } from './reading/faces';
import { isIndoors } from './reading/scenery';
import { createEmptySketch, hashPrompt, type Sketch, type SketchPerson, type SketchThing } from './reading/sketch';
import { removeBackground } from './removeBackground';
import { applyPictureRetouching, type PictureRetouching, parseArtStyle, parseRetouchingRequest } from './retouch';

export interface DrawingRequest {
  prompt: string;
  width: number;
  height: number;
  composition: CompositionType;
  sources: MediaSourceFile[];
  /** The prompt is a passage of a story. Such a passage describes only what happens, not the whole picture. */
  isTold?: boolean;
  /** The prompt describes a new illustration; `sources` only show how its people and places look. */
  isShown?: boolean;
  /** If no other person is in the picture, the user's character is shown from behind. */
  hasPlayer?: boolean;
  /** The prompt describes a person, even if it doesn't mention one, as in "tall, black hair". */
  isSomebody?: boolean;
  /** Random seed, so that the same prompt can give different pictures. */
  take: string;
  /** Resolution; 1 is normal. */
  quality?: number;
  /**
   * Runs a median filter over the drawing. Drafts and pictures without background skip it.
   */
  isPainted?: boolean;
  /** Leaves out rain, snow and other particles, because a video adds them as movement. */
  isAirClear?: boolean;
  /**
   * Paints at scale 0.3 and returns a small WebP a quarter as wide as requested, without a stored
   * recipe. A draft therefore can't be continued like a finished picture.
   */
  isDraft?: boolean;
}

/**
 * `about` describes how the person looks and `told` is the passage that sets their expression. A
 * cast member found in `source` takes precedence over `about`.
 */
export interface StagePersonRequest {
  source?: MediaSourceFile;
  isCutOut?: boolean;
  about: string;
  told: string;
}

/**
 * The `task` field selects the function in `make`, where whatever no earlier line matched ends in
 * `cutOut`.
 */
export type ArtistTask =
  | ({ task: 'draw' } & DrawingRequest)
  | ({ task: 'judge' } & Pick<DrawingRequest, 'prompt' | 'sources' | 'composition'>)
  | ({ task: 'act' } & StagePersonRequest)
  | { task: 'set'; source?: MediaSourceFile; told: string }
  | { task: 'who'; source: MediaSourceFile }
  | ({ task: 'moved' } & VideoFrameRequest)
  | { task: 'parts'; source: MediaSourceFile; moment: PicturePartsState; width: number }
  | { task: 'cutOut'; source: MediaSourceFile }
  | { task: 'enhance'; prompt: string };

export interface PicturePerson {
  she?: boolean;
  name?: string;
  face: SketchPerson;
  cast?: CastOutfitName;
  /** Things that the person has in their portrait. */
  had?: PortraitBelongings;
}

/**
 * A story cover or scene comes back with `story` and `parts` but no people; other pictures come
 * back with people and their setting.
 */
export interface PictureContents {
  people: PicturePerson[];
  setting: string;
  told: string;
  /** Things in the portrait that a video can move; undefined for other pictures. */
  had?: PortraitBelongings;
  parts?: MovablePart[];
  story?: { scene: string; cast: { name: string; path: string }[] };
  /**
   * Known for pictures drawn with `isAirClear`, because `draw` works it out just for those.
   */
  focus?: MainArea;
  isIndoors?: boolean;
}

/** `doers` are the indexes of the people who move. */
export interface VideoFrameRequest extends PictureStateInVideo {
  source: MediaSourceFile;
  doers?: readonly number[];
  width: number;
}

/** This data is stored in the picture's file, so that the picture can be drawn again with changes. */
interface Recipe {
  /**
   * Prompts in the order they were given. The first describes the picture and later ones change
   * it, so their order must be kept.
   */
  texts: string[];
  /**
   * The story passage, kept apart from `texts` because it affects the place, hour, weather and
   * first person's expression before the texts are read.
   */
  told?: string;
  seed: number;
  composition: CompositionType;
  /**
   * A key of `storySettings`. It provides the background until a text names a place.
   */
  scene?: string;
  /**
   * Entries have the form `face` or `face#outfit`.
   */
  cast?: CastOutfitName[];
  isCutOut?: boolean;
  isSomebody?: boolean;
  isPortrait?: boolean;
  isAirClear?: boolean;
  isTelling?: boolean;
  /** For videos: where the people and animals are. */
  focus?: MainArea;
  /** Data of the pictures from which this one was combined. */
  from?: Recipe[];
}

/**
 * Stored data may hold any string here. `Object.hasOwn` also turns down inherited names such as
 * `constructor`, which a plain lookup would find.
 */
function isCast(name: unknown): name is CastOutfitName {
  if (typeof name !== 'string') return false;
  const [person = '', outfit] = name.split('#');
  return Object.hasOwn(faces, person) && (!outfit || Object.hasOwn(castOutfits[person as FaceName] ?? {}, outfit));
}

/**
 * Environment data comes from the parent thread, so workers that are given the same secret share
 * it. The random fallback differs between workers and between starts.
 */
const notes = createPromptNoteEncryption((getEnvironmentData('secret') as Uint8Array | undefined) ?? randomBytes(32));

type Size = Pick<PictureFormat, 'width' | 'height'>;
/**
 * When a 41st text arrives, the oldest one is dropped.
 */
const LONGEST_RECIPE = 40;
const MAX_SOURCES = 3;

/** Extremely long words would block the artist. */
const shortenEndlessWordsIn = <T extends object>(task: T): T => {
  // Fields that are absent or not strings are left out of the result, so the spread below keeps
  // them as they were sent.
  const texts = Object.entries(task).filter(([name]) => ['prompt', 'told', 'about'].includes(name));
  const shorter = texts.flatMap(([name, text]) =>
    typeof text === 'string' ? [[name, shortenEndlessWords(text)]] : [],
  );
  return { ...task, ...Object.fromEntries(shorter) };
};

/**
 * Callers have to check the result: a refused 'cutOut' gives a verdict instead of bytes, and
 * 'who', 'moved' and 'parts' give null for pictures they can't handle.
 */
export async function make(sent: ArtistTask): Promise<Uint8Array | string | PromptVerdict | PictureContents | null> {
  const task = sent.task === 'enhance' ? sent : shortenEndlessWordsIn(sent);
  if (task.task === 'who') return peopledIn(task.source);
  if (task.task === 'moved') return renderVideoFrame(task);
  if (task.task === 'parts') return parted(task);
  if (task.task === 'enhance') return enhancePrompt(task.prompt);
  if (task.task === 'judge') return judgeDrawingRequest(task);
  if (task.task === 'act') return drawPersonWithoutBackground(task);
  if (task.task === 'set') return drawSceneBackground(task);
  return task.task === 'draw' ? draw(task) : cutOut(task.source);
}

async function peopledIn(source: MediaSourceFile): Promise<PictureContents | null> {
  const played = playerIn(source);
  if (played) {
    const face = playerFaces[played]!;
    return { people: [{ she: isWoman(face), face }], setting: '', told: '', had: findPlayerBelongings(played) };
  }
  // A stored recipe takes precedence. The path is searched for a story just when there is none.
  const recipe = await recipeOf(source);
  const story = recipe ? undefined : storyIn(source);
  if (story) return { people: [], setting: '', told: '', story, parts: listMovableParts(source.path) };
  if (!recipe) return null;
  // Without the portrait flag, `castOf` adds the look of the portrait layout and the `sitter`, so
  // the people can be placed in another picture.
  const sketch = sketchOf({ ...recipe, isPortrait: false });
  const { people, place, hour, weather } = sketch;
  // `isIndoors` uses the place that `choosePlaceAndHour` settles on, while `setting` lists what
  // the sketch itself holds and may be empty. Matching `cast` to people by index relies on
  // `sketchOf` putting cast members first, in their order.
  return {
    isIndoors: isIndoors(choosePlaceAndHour(sketch, recipe).place),
    people: people.map((one, i) => ({
      she: isWoman(one),
      face: one,
      cast: recipe.cast?.[i],
      name: recipe.cast?.[i] && castMemberOfOutfit(recipe.cast[i]).split('/')[1],
    })),
    setting: [place, hour, weather].filter(Boolean).join(', '),
    told: recipe.texts.join('. '),
    focus: recipe.focus,
    had: recipe.isPortrait && recipe.cast?.[0] ? findCastBelongings(recipe.cast[0]) : findMovableBelongings(recipe),
  };
}

/** Returns undefined if the picture can't be animated. */
function findMovableBelongings(recipe: Recipe): PortraitBelongings | undefined {
  const sketch = sketchOf(recipe);
  const [one] = sketch.people;
  if (!one || sketch.sheet || recipe.isCutOut || recipe.composition === 'background') return undefined;
  const { to, usually, isAlways }: Partial<ActDefinition> = sketch.act ? actDefinitions[sketch.act.name] : {};
  const usual = usually ? [{ name: usually }] : [];
  // If the act involves something held, the things named in the prompt count. The act's usual
  // thing replaces them if none are named or if `isAlways` is set.
  const used = to?.isHeld && sketch.act ? (sketch.act.things.length && !isAlways ? sketch.act.things : usual) : [];
  // Things in the hand count just for full-body pictures; otherwise the accessories of the face
  // are all that remains.
  const things = isFullBodyPicture(sketch, recipe.composition) ? [...used, ...sketch.things.filter(fitsInHand)] : [];
  return { ...findFaceAccessories(one), things: things.map(({ name }) => name), isFar: true };
}

function playerIn({ path }: MediaSourceFile): string | undefined {
  const [, story = ''] = /^faces\/([\w-]+)\/player\.webp$/.exec(path) ?? [];
  return Object.hasOwn(playerFaces, story) ? story : undefined;
}

/**
 * The first of `she` and `isShe` that is set decides, even if it is false. Lashes count when
 * neither is set.
 */
const isWoman = ({ she, isShe, lashes }: Sketch['people'][number]) => she ?? isShe ?? Boolean(lashes);

function storyIn({ path }: MediaSourceFile): PictureContents['story'] {
  const [, name = ''] = /^(?:covers|scenes|wide)\/([\w-]+)\.webp$/.exec(path) ?? [];
  // The hyphen marks the end of the story's name: `flat-nine-small` belongs to `flat-nine`, but
  // `flat-nineteen` would not.
  const slug = Object.keys(storySettings).find(one => name === one || name.startsWith(`${one}-`));
  const cast = Object.keys(faces).flatMap(face => {
    const [of, called = ''] = face.split('/');
    return of === slug && called !== 'player' ? { name: called, path: `faces/${face}.webp` } : [];
  });
  // Covers and wide pictures lead to the story's standard scene, while a scene picture stays its
  // own scene.
  return slug ? { scene: path.startsWith('scenes/') ? path : `scenes/${slug}.webp`, cast } : undefined;
}

async function parted({
  source,
  moment,
  width,
}: {
  source: MediaSourceFile;
  moment: PicturePartsState;
  width: number;
}) {
  const picture = await renderPictureWithMovedParts(source.path, moment, width);
  // `effort: 0` is the fastest WebP setting, at the cost of larger files.
  return picture ? picture.webp({ quality: 90, effort: 0 }).toBuffer() : null;
}

const MAX_CACHED_MOMENTS = 2;
/**
 * Holds promises, not finished renderers, so a second request that comes during the preparation
 * waits for the same one instead of starting over.
 */
const cachedMoments = new Map<string, Promise<VideoFrameRenderer | undefined>>();

function withPeople(
  source: MediaSourceFile,
  recipe: Recipe,
  { width, height }: Size,
  { doers, wide }: { doers: readonly number[]; wide: number },
) {
  // Different doers or widths need their own renderer. The height is left out because it follows
  // from the file's proportions.
  const key = `${source.path} ${wide} ${doers}`;
  const known = cachedMoments.get(key);
  if (known) return known;
  // Frames are never wider than the file. For a 720 × 1280 picture, a width of 360 gives 360 ×
  // 640, and a width of 1000 stays at 720 × 1280.
  const across = Math.min(width, wide);
  const sketch = sketchOf(recipe);
  const frame = frameOf(recipe, sketch, { width: across, height: Math.round((height * across) / width) });
  const moments = createVideoFrameRenderer(source.file, sketch, frame, doers);
  // A `Map` keeps insertion order, so the first key is the renderer that was added earliest,
  // however recently it was used.
  if (cachedMoments.size >= MAX_CACHED_MOMENTS) cachedMoments.delete(cachedMoments.keys().next().value!);
  cachedMoments.set(key, moments);
  return moments;
}

/** Returns null if the picture can't be drawn again. */
async function renderVideoFrame({
  source,
  doers = [0],
  width: wide,
  ...now
}: VideoFrameRequest): Promise<Uint8Array | null> {
  const played = playerIn(source);
  const recipe = played ? undefined : await recipeOf(source);
  const { isPortrait, cast: [name] = [] } = recipe ?? {};
  const { width, height } = await sharp(source.file).metadata();
  if (!width || !height) return null;
  // Players and cast portraits are drawn anew for each moment by their own functions. Other
  // pictures need a recipe from which `withPeople` can prepare a renderer.
  if (!played && !(isPortrait && name)) {
    const moments = recipe && (await withPeople(source, recipe, { width, height }, { doers, wide }));
    return moments ? moments(now) : null;
  }
  const { moved } = now;
  const draw = (moment: PersonMovement) =>
    played ? player(played, width, height, moment) : portrait(name!, width, height, moment);
  const picture = await draw(moved);
  const { was } = moved;
  if (!was) return picture.webp({ quality: 92, effort: 0 }).toBuffer();
  // The earlier expression is drawn with the same movement, so that the two pictures differ in the
  // face and blending them doesn't double the limbs.
  const before = await draw({ ...moved, feel: was.feel, mien: was.mien });
  // Both need the same three channels per pixel, because the blend below pairs bytes by index.
  const [old, next] = await Promise.all(
    [before, picture].map(one => one.flatten().removeAlpha().toColourspace('srgb').raw().toBuffer()),
  );
  // `part` is the share of the new expression. For bytes 100 and 200 and a part of 0.25, the
  // result is 125. Mapping a Buffer gives a Buffer again, so fractions are cut off.
  const mixed = old!.map((one, i) => one + (next![i]! - one) * was.part);
  return sharp(mixed, { raw: { width, height, channels: 3 } })
    .webp({ quality: 92, effort: 0 })
    .toBuffer();
}

/**
 * Used for backgrounds as well as for the animals and cast figures placed in front of them, so a
 * change affects both.
 */
const STAGE = { width: 720, height: 1280 };
/**
 * Weather from the passage is ignored in these places. They include some that aren't rooms but
 * where rain or snow makes no sense either.
 */
const INDOORS = new Set<string>(['room', 'library', 'hall', 'stage', 'cave', 'underwater', 'space', 'studio']);

/** The background shows the place that the passage names, or else the story's main place. */
async function drawSceneBackground({ source, told: text }: { source?: MediaSourceFile; told: string }) {
  const recipe = source && (await recipeOf(source));
  const { place, hour, weather: outside } = read(text);
  const weather = place && INDOORS.has(place) ? undefined : outside;
  // Neither the passage nor the recipe gives a place to paint, so the source itself serves as the
  // background.
  if (source && !recipe?.scene && !place) return readFile(source.file);
  // The seed comes from the passage, so the same passage gives the same background. A place it
  // names switches off the story's scene.
  const frame: PictureFormat = {
    ...STAGE,
    composition: 'background',
    seed: hashPrompt(text),
    scene: place ? undefined : recipe?.scene,
  };
  return (await paintSketch({ ...createEmptySketch(), place, hour, weather }, frame)).webp({ quality: 82 }).toBuffer();
}

/** A source that already has no background is returned unchanged, unless it shows a cast member. */
async function drawPersonWithoutBackground({ source, isCutOut, about, told: text }: StagePersonRequest) {
  const recipe = source && (await recipeOf(source));
  // A cast member is drawn again even if already cut out, because the passage may call for another
  // expression.
  if (source && isCutOut && !recipe?.cast?.length) return readFile(source.file);
  const name = recipe?.cast?.[0];
  // Seeding with the description makes the same words give the same invented person on every call.
  const random = dice(hashPrompt(about));
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
  const animal = name ? undefined : creatureIn(about);
  if (animal) {
    const frame: PictureFormat = { ...STAGE, composition: 'foreground', seed: hashPrompt(about) };
    return (await paintSketch({ ...createEmptySketch(), things: [animal] }, frame, { isCutOut: true, isStaged: true }))
      .webp({ quality: 88, alphaQuality: 90 })
      .toBuffer();
  }
  // A cast member comes first, then a person read from the description, and last a random one, for
  // whom "she" or "her" decides the sex.
  const face = name
    ? findCastFace(name)
    : (read(about).people[0] ?? createRandomPerson(pick, /\b(she|her)\b/i.test(about)));
  // The person is put into the sketch before the passage is read, so that its feelings apply to
  // them. If nobody is left after that, the unchanged face is used.
  const [moved = face] = read(text, { ...createEmptySketch(), people: [face] }).people;
  const felt = text && findFeeling(moved);
  // Cast figures accept just the moods listed in `faceMoods`; other feelings leave their mood
  // unset. Other faces take over mouth, eyes and brows directly.
  const cutOut = name
    ? renderPosterFigure(name, STAGE.width, STAGE.height, {
        mood: felt && felt in faceMoods ? (felt as MoodName) : undefined,
      })
    : await renderFaceSprite({ ...face, ...moodOf(moved) });
  return cutOut.webp({ quality: 88, alphaQuality: 90 }).toBuffer();
}

function planPicture(request: DrawingRequest, recipes: Recipe[], ground: Buffer | undefined) {
  const { prompt, take, isTold, isShown, hasPlayer } = request;
  const recipe = recipeFor(recipes, request, prompt + take);
  // A portrait's framing and scene would override the new surroundings, so both are dropped. This
  // changes the recipe that `draw` stores later, not just this one drawing.
  if (recipe.isPortrait && (isTold || isShown || ground))
    Object.assign(recipe, { isPortrait: false, scene: undefined });
  const sketch = sketchOf(recipe);
  const frame = { ...frameOf(recipe, sketch, request), ground, hasPlayer };
  return { recipe, sketch, frame };
}

async function draw(request: DrawingRequest) {
  const { prompt, sources, isDraft, isPainted, isTold, isShown, quality = 1 } = request;
  const { recipes, ground } = await readSourceRecipes(sources);
  // A photograph can only be changed as a whole; the artist can't add things to it.
  if (ground && !recipes.length && !isTold && !isShown) {
    const picture = await applyPictureRetouching(ground, parseRetouchingRequest(prompt), request);
    return isDraft ? rough(picture, request.width) : signed(picture, null);
  }
  // From here on, a photograph among the sources serves as the background for the drawn people.
  const { recipe, sketch, frame } = planPicture(request, recipes, ground);
  // `quality` multiplies the number of pixels, so each side grows by its square root: quality 4
  // doubles width and height. Drafts ignore it.
  const scale = isDraft ? 0.3 : Math.sqrt(quality);
  const paint = await paintWithoutFigures(sketch, frame, { isCutOut: recipe.isCutOut, scale });
  const placed: PlacedUnit[] = [];
  // Records where each unit is placed and returns it unchanged, so the drawing stays as it is.
  const note = (one: PlacedUnit) => {
    placed.push(one);
    return one;
  };
  // `placed` fills up during this call, so the main area can't be worked out earlier.
  let picture = await paint({ move: note });
  // People and animals that walk cross the whole picture.
  const isCrossed = placed.some(({ unit }) => unit.gait);
  if (frame.isAirClear)
    recipe.focus = isCrossed ? { left: 0, right: 1, top: 0, low: 1 } : findMainArea(placed, frame.height / frame.width);
  if (isPainted && !isDraft && !recipe.isCutOut) picture = sharp(await picture.png().toBuffer()).median(7);
  const finish = findRetouching(recipe);
  // Retouching comes after the median filter, so the filter doesn't soften it. Without any request
  // this extra encoding is skipped.
  if (!recipe.isCutOut && Object.keys(finish).length)
    picture = await applyPictureRetouching(await picture.png().toBuffer(), finish, request);
  // A recipe doesn't contain the photograph, so drawing from it again would lose the background.
  // Such a picture is stored without one and later counts as a photograph itself.
  return isDraft ? rough(picture, request.width) : signed(picture, ground ? null : recipe);
}

/**
 * The picture is encoded before it is resized, because within a single pipeline sharp resizes
 * before it composites, whatever the order of the calls.
 */
const rough = async (picture: sharp.Sharp, width: number) =>
  sharp(await picture.png().toBuffer())
    .resize(Math.round(width / 4))
    .webp({ quality: 50 })
    .toBuffer();

/**
 * Works out the recipe without drawing, so that `judgeDrawingRequest` can compare two recipes
 * cheaply. Passages go into `told` and other prompts are added to `texts`.
 */
function recipeFor(
  recipes: Recipe[],
  {
    prompt,
    composition,
    isTold,
    isSomebody,
    isAirClear,
    isShown,
  }: Pick<DrawingRequest, 'prompt' | 'composition' | 'isTold' | 'isSomebody' | 'isAirClear' | 'isShown'>,
  take: string,
): Recipe {
  const [first] = recipes;
  const own = isTold ? [] : [prompt];
  // An existing picture keeps its seed, so that what the prompt doesn't mention stays the same. A
  // bare cast portrait has no texts yet and gets its seed from the new prompt.
  const common = {
    told: isTold ? prompt : first?.told,
    seed: first?.texts.length || first?.from ? first.seed : hashPrompt(take),
    composition,
    isSomebody: isSomebody || first?.isSomebody,
    isAirClear,
    isTelling: isShown,
    // A picture without background stays without one, unless the prompt names a place.
    isCutOut: recipes.length > 0 && recipes.every(one => one.isCutOut) && !read(prompt).place,
  };
  // The texts of several pictures can't be replayed as one series, because each refers to its own
  // picture, so whole recipes are kept in `from`. Bare cast portraits have no texts and are merged
  // below by joining their `cast` lists, without duplicates and up to three.
  if (recipes.length > 1 && recipes.some(({ texts, from }) => texts.length || from))
    return {
      ...common,
      texts: own,
      from: recipes.slice(0, MAX_SOURCES),
      scene: recipes.find(({ scene, isPortrait }) => scene && !isPortrait)?.scene,
    };
  return {
    ...common,
    texts: [...recipes.flatMap(({ texts }) => texts), ...own].slice(-LONGEST_RECIPE),
    ...(recipes.length === 1 && { from: first!.from, isPortrait: first!.isPortrait }),
    scene: recipes.find(({ scene, isPortrait }) => scene && (!isPortrait || recipes.length === 1))?.scene,
    cast: [...new Set(recipes.flatMap(({ cast }) => cast ?? []))].slice(0, 3),
  };
}

/**
 * A place named in the texts overrides both the story's scene and the portrait framing, so "in a
 * forest" moves a portrait out of its usual setting.
 */
const frameOf = (
  { seed, composition, scene, isPortrait, isAirClear, isTelling, cast = [] }: Recipe,
  { place }: Sketch,
  { width, height }: Pick<PictureFormat, 'width' | 'height'>,
): PictureFormat => ({
  width,
  height,
  composition,
  seed,
  scene: place ? undefined : scene,
  isPortrait: isPortrait && !place,
  sitter: isPortrait && !place ? cast[0] : undefined,
  looksLeft: isPersonFacingLeft(cast[0] ?? ''),
  isAirClear,
  isTelling,
});

/** Later prompts override earlier ones. */
const findRetouching = ({ texts }: Recipe): PictureRetouching =>
  Object.assign({}, parseArtStyle(texts[0]), ...texts.slice(1).map(overallOf));

/**
 * Hour, weather and most looks are dropped because `sketchOf` already reads them from the same
 * text, and they would otherwise be applied twice.
 */
const overallOf = (text: string): PictureRetouching => {
  const { hour, weather, look, ...rest } = parseRetouchingRequest(text);
  return { ...rest, ...(look === 'inverted' && { look }) };
};

/**
 * Rebuilds the sketch in three steps: collect the people and things of the cast and of `from`,
 * apply the passage, then replay the texts one after another. The result depends on the recipe
 * alone, which both drawing again and judging rely on.
 */
function sketchOf({
  texts,
  told: text = '',
  seed,
  composition,
  scene,
  cast = [],
  from,
  isSomebody,
  isPortrait,
}: Recipe): Sketch {
  const parts = from?.map(one => sketchOf(one)) ?? [];
  const castOf = (name: CastOutfitName) => {
    const face = withPortraitMood(name, findCastFace(name));
    // In a portrait the face is enough. Elsewhere the member also needs the look of their portrait
    // and a `sitter` that names them.
    return isPortrait ? face : { ...face, look: { ...face.look, ...findCastPortraitLayout(name).look }, sitter: name };
  };
  // Cast members come before people from combined pictures, and anyone after the third is dropped.
  const known = [...cast.map(castOf), ...parts.flatMap(({ people }) => people)].slice(0, 3);
  // The passage is read with the first person alone, so its feelings go to them and the others
  // keep their expressions.
  const { place, hour, weather, people: moved } = read(text, { ...createEmptySketch(), people: known.slice(0, 1) });
  const people = known.map((face, i): Face => ({ ...face, ...(i === 0 && text && moodOf(moved[0]!)) }));
  const [first] = parts;
  const start: Sketch = {
    ...createEmptySketch(),
    place: scene ? undefined : (place ?? first?.place),
    hour: hour ?? first?.hour,
    weather: weather ?? first?.weather,
    people,
    things: parts.flatMap(({ things }) => things),
  };
  const isClose = composition === 'foreground' || composition === 'appearance';
  const saysNothing = ({ place, hour, weather, accent, look }: Sketch) => !(place || hour || weather || accent || look);
  // Each text gets its own seed, `seed + i`, so adding one at the end doesn't change how the
  // earlier ones are read.
  return texts.reduce((before, typed, i) => {
    const isNew = !i && !before.people.length && !before.things.length;
    const text = isNew ? toDrawablePrompt(typed, composition) : typed;
    const said = read(text, before, seed + i, true);
    // The steps below complete a first description. Changes, and pictures set in a story's scene,
    // need no invented person or place.
    if (i || scene) return said;
    // The prompt names no subject, so it describes a person, as in "tall, black hair, a leather jacket".
    const isUnnamed = isSomebody && !said.people.length && !creatureIn(text);
    // For example, "tall, black hair" with seed 7 is read again as "a man, tall, black hair",
    // because it has no pronoun and the seed is odd.
    const sketch = isUnnamed ? read(`${whoIn(text, seed)}, ${text}`, before, seed + i, true) : said;
    // If a person is expected, anything but a person or an animal leads to an invented one.
    // Otherwise this happens just in close views whose text names neither a subject nor a place,
    // hour, weather, accent or look.
    const isNobody = isSomebody
      ? !sketch.people.length && !creatureIn(text)
      : isClose && !hasSubject(sketch) && saysNothing(sketch);
    // Reading a description of one person can yield several. Extra people are kept if a word such
    // as "two" or "and" stands in the first 60 characters.
    const isOne =
      isSomebody && sketch.people.length > 1 && !/\b(?:two|twins?|couple|pair|both|and)\b/i.test(text.slice(0, 60));
    const alone = isOne ? { ...sketch, people: sketch.people.slice(0, 1), together: undefined } : sketch;
    const drawn = isNobody ? { ...sketch, people: [somebody(seed)] } : alone;
    // A single person who neither sits nor poses is shown close up, so things that belong to the
    // surroundings are removed.
    const whole =
      isSomebody && drawn.people.length === 1 && !sketch.seat && !sketch.pose
        ? { ...drawn, isNear: true, things: sketch.things.filter(isOnThem) }
        : drawn;
    // With further texts to come, the chosen place and hour are fixed now. Otherwise a change that
    // adds a person or thing could lead to another choice and replace the background.
    if (texts.length === 1) return whole;
    const { place, hour } = choosePlaceAndHour(whole, { composition, seed });
    return { ...whole, place: whole.place ?? place, hour: whole.hour ?? hour };
  }, start);
}

/**
 * Counts as on the person if it is small, can be held, or is marked as perched, slung or held.
 */
const isOnThem = (one: SketchThing) =>
  thingHeight(one.name) < 0.3 || handheldThings.has(one.name) || Boolean(one.isPerched || one.isSlung || one.isHeld);

const whoIn = (text: string, seed: number) =>
  ({ she: 'a woman', he: 'a man' })[findFirstPronoun(text) ?? (seed % 2 ? 'he' : 'she')];

/**
 * The same seed gives the same person. Even seeds give a woman, in line with `whoIn`.
 */
const somebody = (seed: number) => {
  const random = dice(seed);
  return createRandomPerson(list => list[Math.floor(random() * list.length)]!, seed % 2 === 0);
};

async function judgeDrawingRequest({
  prompt,
  sources,
  composition,
}: Pick<DrawingRequest, 'prompt' | 'sources' | 'composition'>): Promise<PromptVerdict> {
  // An unreadable source is ignored here. Drawing the picture will fail later, and the user then doesn't pay.
  const seenBefore = await readSourceRecipes(sources).catch(() => null);
  if (!seenBefore) return { leftOut: [] };
  const { recipes, ground } = seenBefore;
  if (!recipes.length) {
    const about = { composition, isPhotograph: Boolean(ground), photographs: sources.length };
    const verdict = judgePrompt(prompt, about);
    if (!verdict.refusal) return verdict;
    // The refusal stands, but the verdict also says whether the prompt names something to draw.
    const { isMainMissing, ...sketch } = read(prompt);
    return { ...verdict, hasSubject: !isMainMissing && hasSubject(sketch) };
  }
  // An empty prompt still adds a text, so both recipes have the same number of texts. The limit of
  // 40 and the fixing of place and hour then affect both alike, and differences come from the
  // prompt.
  const before = recipeFor(recipes, { prompt: '', composition }, '');
  const after = recipeFor(recipes, { prompt, composition }, '');
  const seen = (recipe: Recipe) => {
    // `missing` is left out because it can differ although the picture stays the same.
    const { missing, ...sketch } = sketchOf(recipe);
    return JSON.stringify([sketch, findRetouching(recipe)]);
  };
  // Combining several pictures is a change in itself, so "nothing would change" applies to a
  // single source.
  return judgePrompt(prompt, {
    isSame: sources.length === 1 && seen(before) === seen(after),
    missing: sketchOf(after).missing,
  });
}

function creatureIn(about: string) {
  // Takes the first sentence of at least two words. In "Rex. A small dog sleeps." that is the
  // second one.
  const lead = about.split(/[.!?\n]/).find(sentence => /\S\s+\S/.test(sentence.trim())) ?? about;
  const { people, things } = read(lead);
  const [first] = things;
  // "Her dog" is about a person who has a dog, so it doesn't count as an animal. "She is a cat"
  // does, because a pronoun followed by "is a" describes the animal itself.
  const isOfSomebody = /\b(?:s?he|they|her|his|their)\b(?!\s+(?:is|are|was)\s+an?\b)/i.test(lead);
  return things.length === 1 && !people.length && !isOfSomebody && findAnimalHeadArea(first!.name) ? first : undefined;
}

const hasSubject = ({ people, things }: Sketch) => people.length + things.length > 0;

const moodOf = ({ mouth, eyes, brows }: Face) => ({ mouth, eyes, brows });

/**
 * By default sharp writes no metadata from its input, so without a recipe the new file holds no
 * note from an earlier picture.
 */
async function signed(picture: sharp.Sharp, recipe: Recipe | null) {
  const note = recipe && notes.write(JSON.stringify(recipe));
  const marked = note ? picture.withExif({ IFD0: { ImageDescription: note } }) : picture;
  return marked.webp({ quality: 84, alphaQuality: 90 }).toBuffer();
}

/** The first source without data becomes the background. */
async function readSourceRecipes(sources: MediaSourceFile[]) {
  // Reads run in parallel, but the results keep the order of the sources. That matters because the
  // first recipe provides the seed and the passage.
  const found = await Promise.all(sources.map(async source => ({ source, recipe: await recipeOf(source) })));
  const strange = found.find(({ recipe }) => !recipe);
  return {
    recipes: found.flatMap(({ recipe }) => recipe ?? []),
    ground: strange && (await readFile(strange.source.file)),
  };
}

async function recipeOf({ path, file }: MediaSourceFile): Promise<Recipe | null> {
  // Cast pictures are recognised by their path and don't have to be opened.
  const [, kind, name = ''] = /^(faces|figures)\/([\w/-]+)\.webp$/.exec(path) ?? [];
  if (kind) {
    const face = Object.keys(faces).find(one => one === name || name.startsWith(`${one}-`)) as FaceName | undefined;
    // For a face `a/b` and a file `a/b-c`, the outfit is `c`. An unknown outfit falls back to the
    // face alone.
    const outfit = face && name.slice(face.length + 1);
    if (face)
      return {
        texts: [],
        seed: hashPrompt(name),
        composition: 'foreground',
        cast: [outfit && castOutfits[face]?.[outfit] ? `${face}#${outfit}` : face],
        ...(kind === 'figures' ? { isCutOut: true } : { scene: storyOfCastMember(face), isPortrait: true }),
      };
  }
  const { exif } = await sharp(file).metadata();
  const note = notes.read(exif);
  return note ? readRecipe(note) : null;
}

/** The data is validated and its length is limited, because other requests wait meanwhile. */
function readRecipe(note: string): Recipe | null {
  try {
    // One budget object is passed through all levels, so nesting can't multiply the limit. A
    // `null` in place of a recipe makes the destructuring throw, which rejects the whole note.
    return checked(JSON.parse(note), 0, { left: MAX_RECIPE_CHARACTERS });
  } catch {
    return null;
  }
}

/**
 * Level 0 is the picture itself, so up to five levels are read. Deeper ones are dropped without
 * rejecting the rest.
 */
const DEEPEST = 4;
/** Parsing 1000 characters of picture descriptions takes about a second. Each text counts as at least `SHORTEST` characters. */
const MAX_RECIPE_CHARACTERS = 8000;
/**
 * Keeps many tiny texts from getting around the limit: 8000 characters allow at most 80 texts,
 * even empty ones.
 */
const SHORTEST = 100;

/**
 * Builds a new object field by field, so unknown fields don't get through and wrong values become
 * defaults. Just bad `texts` or a bad seed reject a recipe.
 */
function checked(recipe: Recipe, depth: number, budget: { left: number }): Recipe | null {
  const {
    texts,
    told: text,
    seed,
    composition,
    scene,
    cast,
    isCutOut,
    isSomebody,
    isPortrait,
    isAirClear,
    isTelling,
    focus,
    from,
  } = recipe;
  if (!Array.isArray(texts) || !Number.isSafeInteger(seed)) return null;
  // A text that doesn't fit is skipped, not shortened. With 300 characters left, one of 250 is
  // accepted and leaves 50, and one of 80 then fails because it counts as 100.
  const fits = (text: unknown): text is string => {
    if (typeof text !== 'string') return false;
    const letters = Math.max(SHORTEST, text.length);
    if (letters > budget.left) return false;
    budget.left -= letters;
    return true;
  };
  // The order decides who gets the budget: the picture's own texts first, then the pictures in
  // `from`, and the passage last.
  const said = texts.slice(-LONGEST_RECIPE).filter(fits);
  const parts =
    Array.isArray(from) && depth < DEEPEST
      ? from.slice(0, MAX_SOURCES).flatMap(one => checked(one, depth + 1, budget) ?? [])
      : [];
  return {
    texts: said,
    told: fits(text) ? text : undefined,
    seed: Math.abs(seed),
    composition: composition === 'background' || composition === 'illustration' ? composition : 'foreground',
    scene: Object.hasOwn(storySettings, scene ?? '') ? scene : undefined,
    cast: Array.isArray(cast) ? cast.filter(isCast).slice(0, 3) : [],
    isCutOut: isCutOut === true,
    isSomebody: isSomebody === true,
    isPortrait: isPortrait === true,
    isAirClear: isAirClear === true,
    isTelling: isTelling === true,
    focus: isMainArea(focus) ? focus : undefined,
    ...(parts.length && { from: parts }),
  };
}

const NOTHING_STANDS_OUT = "I can't tell what stands out from the background here. Try a picture with a plainer one.";

async function cutOut(source: MediaSourceFile) {
  const recipe = await recipeOf(source);
  const sketch = recipe && sketchOf(recipe);
  // Covers and pictures without a usable recipe have their background removed from the pixels,
  // which can fail and then gives a refusal.
  if (!recipe || !sketch || !hasSubject(sketch) || source.path.startsWith('covers/'))
    return (await removeBackground(await readFile(source.file))) ?? { refusal: NOTHING_STANDS_OUT, leftOut: [] };
  const { width, height } = await sharp(source.file).metadata();
  // The picture is drawn again without its background instead. `isCutOut` is stored too, so later
  // changes keep it that way until a prompt names a place.
  const free = { ...recipe, isCutOut: true };
  return signed(await paintSketch(sketch, frameOf(free, sketch, { width, height }), { isCutOut: true }), free);
}
