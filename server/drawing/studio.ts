import { readFile } from 'node:fs/promises';
import sharp from 'sharp';
import type { CompositionType } from '@/types/media';
import { covers } from '../../assets/src/world/covers';
import { type FaceName, faces } from '../../assets/src/world/faces';
import { sprite } from '../../assets/src/world/figures';
import { dice } from '../../assets/src/world/light';
import type { Face } from '../../assets/src/world/people';
import type { Source } from '../media/files';
import { cutOutOf } from './cutting';
import { enhanced } from './enhanced';
import { type Frame, paint } from './painting';
import { anybody, blank, hashOf, read, type Sketch } from './reading';

export interface Wish {
  prompt: string;
  width: number;
  height: number;
  composition: CompositionType;
  /** Pictures to begin with. The words change what they show. */
  sources: Source[];
  /** The prompt is a passage of a story, which only says what it is like there just now. */
  isTold?: boolean;
  /** Whatever else tells this picture from others of the same words. */
  take: string;
  /** 1 is the usual one. */
  quality?: number;
  /** Softer, with the marks of a brush. */
  isPainted?: boolean;
  /** Roughly, to be looked at meanwhile. */
  isDraft?: boolean;
}

/** Somebody for a stage: as they are known, or as they are described, and as the words leave them. */
export interface Part {
  source?: Source;
  /** The source shows them cut out already; a portrait only says who they are. */
  isCutOut?: boolean;
  about: string;
  told: string;
}

export type Task =
  | ({ task: 'draw' } & Wish)
  | ({ task: 'act' } & Part)
  | { task: 'set'; source?: Source; told: string }
  | { task: 'cutOut'; source: Source }
  | { task: 'enhance'; prompt: string };

/** What a picture was drawn from. It lies in the file, so the picture can be drawn anew with other hair. */
interface Recipe {
  texts: string[];
  told?: string;
  seed: number;
  composition: CompositionType;
  scene?: string;
  cast?: FaceName[];
  isCutOut?: boolean;
}

const MARK = 'veskara:';
const LONGEST_RECIPE = 40;

export async function make(task: Task): Promise<Uint8Array | string> {
  if (task.task === 'enhance') return enhanced(task.prompt);
  if (task.task === 'act') return act(task);
  if (task.task === 'set') return set(task);
  return task.task === 'draw' ? draw(task) : cutOut(task.source);
}

const STAGE = { width: 720, height: 1280 };
const INDOORS = new Set<string>(['room', 'library', 'hall', 'stage', 'cave', 'underwater', 'space', 'studio']);

/** Where a passage of a story plays: where it says, else where the story does, at the hour and in the weather it tells of. */
async function set({ source, told }: { source?: Source; told: string }) {
  const recipe = source && (await recipeOf(source));
  const { place, hour, weather: outside } = read(told);
  const weather = place && INDOORS.has(place) ? undefined : outside;
  if (source && !recipe?.scene && !place) return readFile(source.file);
  const frame: Frame = {
    ...STAGE,
    composition: 'background',
    seed: hashOf(told),
    scene: place ? undefined : recipe?.scene,
  };
  return (await paint({ ...blank(), place, hour, weather }, frame)).webp({ quality: 82 }).toBuffer();
}

/** Cut out, with room around them. Pictures that were not drawn here are people of their own, and stay as they are. */
async function act({ source, isCutOut, about, told }: Part) {
  const recipe = source && (await recipeOf(source));
  if (source && isCutOut && !recipe?.cast?.length) return readFile(source.file);
  const name = recipe?.cast?.[0];
  const random = dice(hashOf(about));
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]!;
  const face = name ? faces[name] : (read(about).people[0] ?? anybody(pick, /\b(she|her)\b/i.test(about)));
  const [moved = face] = read(told, { ...blank(), people: [face] }).people;
  const cutOut = await sprite({ ...face, ...moodOf(moved) }, { story: name?.split('/')[0] });
  return cutOut.webp({ quality: 88, alphaQuality: 90 }).toBuffer();
}

async function draw(wish: Wish) {
  const { prompt, composition, sources, take, isDraft, isPainted, isTold, quality = 1 } = wish;
  const { recipes, ground } = await known(sources);
  const [first] = recipes;
  const recipe: Recipe = {
    texts: [...recipes.flatMap(({ texts }) => texts), ...(isTold ? [] : [prompt])].slice(-LONGEST_RECIPE),
    told: isTold ? prompt : first?.told,
    seed: first?.texts.length ? first.seed : hashOf(prompt + take),
    composition,
    scene: recipes.find(({ scene }) => scene)?.scene,
    cast: [...new Set(recipes.flatMap(({ cast }) => cast ?? []))].slice(0, 3),
    // Whoever was freed of a background does not get one with another coat.
    isCutOut: recipes.length > 0 && recipes.every(one => one.isCutOut) && !read(prompt).place,
  };
  const sketch = sketchOf(recipe);
  const frame = { ...frameOf(recipe, sketch, wish), ground };
  const scale = isDraft ? 0.3 : Math.sqrt(quality);
  let picture = await paint(sketch, frame, { isCutOut: recipe.isCutOut, scale });
  if (isPainted && !isDraft && !recipe.isCutOut) picture = sharp(await picture.png().toBuffer()).median(7);
  if (isDraft)
    return picture
      .resize(Math.round(wish.width / 4))
      .webp({ quality: 50 })
      .toBuffer();
  return signed(picture, ground ? null : recipe);
}

const frameOf = (
  { seed, composition, scene }: Recipe,
  { place }: Sketch,
  { width, height }: Pick<Frame, 'width' | 'height'>,
): Frame => ({ width, height, composition, seed, scene: place ? undefined : scene });

function sketchOf({ texts, told = '', seed, composition, scene, cast = [] }: Recipe): Sketch {
  const speaker = cast.slice(0, 1).map(name => faces[name]);
  const { place, hour, weather, people: moved } = read(told, { ...blank(), people: speaker });
  const people = cast.map((name, i): Face => ({ ...faces[name], ...(i === 0 && moodOf(moved[0]!)) }));
  const start: Sketch = { ...blank(), place: scene ? undefined : place, hour, weather, people };
  const sketch = texts.reduce((before, text, i) => read(text, before, seed + i), start);
  const isClose = composition === 'foreground' || composition === 'appearance';
  if (!isClose || scene || sketch.place || hasSubject(sketch)) return sketch;
  // Nothing of it is known here, but such pictures are mostly asked for people.
  const random = dice(seed);
  return { ...sketch, people: [anybody(list => list[Math.floor(random() * list.length)]!, seed % 2 === 0)] };
}

const hasSubject = ({ people, things, outlines }: Sketch) => people.length + things.length + outlines.length > 0;

const moodOf = ({ mouth, eyes, brows }: Face) => ({ mouth, eyes, brows });

async function signed(picture: sharp.Sharp, recipe: Recipe | null) {
  const note = recipe && MARK + Buffer.from(JSON.stringify(recipe)).toString('base64');
  const marked = note ? picture.withExif({ IFD0: { ImageDescription: note } }) : picture;
  return marked.webp({ quality: 84, alphaQuality: 90 }).toBuffer();
}

/** What is known of pictures that were drawn here; the first of the others is what the new one is painted on. */
async function known(sources: Source[]) {
  const found = await Promise.all(sources.map(async source => ({ source, recipe: await recipeOf(source) })));
  const strange = found.find(({ recipe }) => !recipe);
  return {
    recipes: found.flatMap(({ recipe }) => recipe ?? []),
    ground: strange && (await readFile(strange.source.file)),
  };
}

async function recipeOf({ path, file }: Source): Promise<Recipe | null> {
  const [, kind, name = ''] = /^(covers|scenes|wide|faces|figures)\/([\w/-]+)\.webp$/.exec(path) ?? [];
  const plain = { texts: [], seed: hashOf(name) };
  if (kind === 'faces' || kind === 'figures') {
    const face = Object.keys(faces).find(one => one === name || name.startsWith(`${one}-`)) as FaceName | undefined;
    if (face) return { ...plain, composition: 'foreground', cast: [face], isCutOut: kind === 'figures' };
  } else if (kind) {
    const scene = Object.keys(covers).find(one => one === name || name.startsWith(`${one}-`));
    const { people = [], figures = [] } = covers[scene!] ?? {};
    const cast = kind === 'scenes' ? [] : [...people, ...figures.toReversed()].map(({ face }) => face);
    if (scene) return { ...plain, composition: kind === 'scenes' ? 'background' : 'illustration', scene, cast };
  }
  const { exif } = await sharp(file).metadata();
  const note = exif
    ?.toString('latin1')
    .split(MARK)[1]
    ?.match(/^[\w+/=]+/)?.[0];
  return note ? readRecipe(note) : null;
}

/** Pictures come from anywhere: what they say of themselves is taken only as far as it makes sense. */
function readRecipe(note: string): Recipe | null {
  try {
    const { texts, told, seed, composition, scene, cast, isCutOut } = JSON.parse(
      Buffer.from(note, 'base64').toString(),
    );
    if (!Array.isArray(texts) || !Number.isSafeInteger(seed)) return null;
    return {
      texts: texts.filter(text => typeof text === 'string').slice(-LONGEST_RECIPE),
      told: typeof told === 'string' ? told : undefined,
      seed: Math.abs(seed),
      composition: composition === 'background' || composition === 'illustration' ? composition : 'foreground',
      scene: Object.hasOwn(covers, scene) ? scene : undefined,
      cast: Array.isArray(cast) ? cast.filter(name => Object.hasOwn(faces, name)).slice(0, 3) : [],
      isCutOut: isCutOut === true,
    };
  } catch {
    return null;
  }
}

async function cutOut(source: Source) {
  const recipe = await recipeOf(source);
  const sketch = recipe && sketchOf(recipe);
  if (!recipe || !sketch || !hasSubject(sketch) || source.path.startsWith('covers/'))
    return cutOutOf(await readFile(source.file));
  const { width, height } = await sharp(source.file).metadata();
  const free = { ...recipe, isCutOut: true };
  return signed(await paint(sketch, frameOf(free, sketch, { width, height }), { isCutOut: true }), free);
}
