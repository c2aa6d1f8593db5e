import type { Moved } from '../../assets/src/world/posters/moved';
import { FRAMES_A_SECOND } from '../comics/webm';
import type { Shown, Sitter } from '../drawing/studio';
import { quotationsIn } from '../language/quotes';
import { inEnglish } from './abroad';
import { actsIn } from './director/acts';
import { isCreature } from './doers';
import { type DrawnPlan, drawnPlan } from './drawn';
import { isLooping } from './looping';
import { type Mime, mimesIn } from './mimes';
import { type Moves, movesIn, seenIn, stepsIn, toldInOrder } from './moves';
import { isPlayable, playedIn } from './portraits';
import { titleIn } from './titles';

/** A film of pictures that somebody has given, as far as its words decide. */

export interface Order {
  prompt: string;
  seconds: number;
  seed: number;
  isLoop?: boolean;
  isCameraFixed?: boolean;
  hasFirst: boolean;
  hasLast: boolean;
  /** There is one picture of whoever is to be seen, which may be what the wish speaks of. */
  hasOneReference?: boolean;
  /** What is known of the pictures, as a text that comes before the wish, and how people look there. */
  before: string;
  sitters?: readonly Sitter[];
  /** The picture is a portrait in which anything can be moved. */
  isPortrait?: boolean;
}

/** One picture of it: what it shows, how it moves and what is said there. */
export interface PlannedShot {
  text: string;
  seen: string;
  moves: Moves;
  said: { words: string; isMan: boolean }[];
}

export interface Plan {
  isLoop: boolean;
  shots: PlannedShot[];
  /** The wish speaks of what the only reference shows: the film begins with that. */
  isOfReference: boolean;
  /** What somebody does is filmed after the picture, wherever that is. */
  acted?: DrawnPlan;
  /** All that people in the first picture do is done by their faces. */
  mimes?: Mime[];
  /** How whoever sits for the portrait is in each frame. */
  played?: Moved[];
  /** The lights of the picture go out. */
  areLampsOut: boolean;
  moves: Moves;
  /** Words to be read in the end. */
  title?: string;
}

/** "One window after another goes dark" */
const GOES_OUT =
  /\b(?:windows?|lights?|lamps?|lanterns?|candles?)\b[^.;,]{0,30}\b(?:go(?:es)?|turns?|switch(?:es)?) (?:slowly )?(?:out|dark|off|black)\b/i;

const MAN = /\b(he|man|boy|king|prince|knight|wizard|father|his)\b/i;
/** So long each picture is seen. */
const SHORTEST_S = 2.5;

const shotOf = (text: string): PlannedShot => ({
  text,
  seen: seenIn(text),
  moves: movesIn(text),
  said: quotationsIn(text).map(({ words }) => ({ words, isMan: MAN.test(text) })),
});

/** Who is in the pictures, and where: whoever reads the wish knows then who "she" is. */
export const introduced = (shown: readonly (Shown | null)[]) =>
  shown
    .flatMap(one => {
      if (!one) return [];
      const people = one.told
        ? []
        : one.people.map(({ she, name }) => [name, she ? 'a woman' : 'a man'].filter(Boolean).join(', '));
      return [one.told, ...people, one.setting && `In the ${one.setting}`].filter(Boolean);
    })
    .join('. ');

const RESTING = /^(?:stay|feel|speak)$/;

/** Weather, light, wind and water move in a picture itself, and the camera before it. */
export function isStirred(told: string) {
  const { stirs, air, light, camera } = movesIn(told);
  return stirs.length > 0 || Boolean(air || light) || camera !== 'drift';
}

/** What is done there that no picture shows by moving: all that somebody does, and things that are no weather. */
export function deedsIn(film: DrawnPlan) {
  const played = film.shots.flatMap(({ take, text }) => actsIn([take]).map(one => ({ ...one, text })));
  return played.flatMap(({ beat, cast, text }) => {
    if (!beat || beat.deed === 'stay') return [];
    const by = beat.by.flatMap(id => cast[id] ?? []);
    const isAlive = by.some(({ look, name }) => look !== undefined || isCreature(name));
    return isAlive || !isStirred(text)
      ? [{ told: beat.told ?? text, by, isAlive, isResting: RESTING.test(beat.deed) }]
      : [];
  });
}

/** "A castle in a storm": that is no picture of her. */
const isElsewhere = (order: Parameters<typeof drawnPlan>[0]) =>
  drawnPlan(order).shots.some(({ take }) => take.where.isNamed);

/** Whoever moves needs the whole picture. */
const seatedBefore = ({ camera, stirs, ...moves }: Moves): Moves => ({
  ...moves,
  camera: camera === 'drift' ? 'still' : camera,
  stirs: stirs.filter(one => one === 'fire' || one === 'breath'),
});

export function planFor({ prompt, hasLast, isCameraFixed, seconds, seed, before, sitters, ...order }: Order): Plan {
  const wish = inEnglish(prompt);
  const { told, title } = titleIn(wish);
  const isLoop = order.isLoop || (isLooping(wish) && !hasLast);
  const most = isLoop ? 1 : Math.max(1, Math.floor(seconds / SHORTEST_S));
  const acted = hasLast || isLoop ? undefined : drawnPlan({ prompt, seconds, seed, before, sitters });
  const deeds = acted ? deedsIn(acted) : [];
  const isOfReference =
    Boolean(order.hasOneReference) && deeds.every(one => one.isResting) && !isElsewhere({ prompt, seconds, seed });
  const hasFirst = order.hasFirst || isOfReference;
  const mimes = hasFirst && !hasLast ? mimesIn(told, { isLoop, deeds: deeds.map(one => one.told) }) : undefined;
  const isPlayed =
    hasFirst &&
    !hasLast &&
    order.isPortrait &&
    (isLoop ||
      isPlayable(
        told,
        deeds.map(one => one.told),
      ));
  const played = isPlayed ? playedIn(told, { seconds, rate: FRAMES_A_SECOND, isLoop }) : undefined;
  const isActed = !played && !mimes?.length && deeds.some(one => !one.isResting);
  return {
    isLoop,
    isOfReference,
    shots: stepsIn(toldInOrder(told), hasLast ? Math.max(1, most - 1) : most).map(shotOf),
    acted: isActed || !hasFirst ? acted : undefined,
    mimes,
    played,
    areLampsOut: hasFirst && !hasLast && !isLoop && GOES_OUT.test(wish),
    moves: played ? seatedBefore(movesIn(told, isCameraFixed)) : movesIn(told, isCameraFixed),
    title,
  };
}
