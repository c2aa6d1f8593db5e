import type { Had } from '../../art/covers/posters/having';
import type { Moved } from '../../art/covers/posters/moved';
import type { Movable } from '../../art/lib/named';
import { FRAMES_A_SECOND } from '../../models/artist/comics/webm';
import type { Moment } from '../../models/artist/parts';
import type { Sitter } from '../../models/artist/studio';
import { quotationsIn } from '../../models/language/quotes';
import { inEnglish } from './abroad';
import { actsIn } from './director/acts';
import { isCreature } from './doers';
import { type DrawnPlan, drawnPlan } from './drawn';
import { namesIn } from './introducing';
import { isLooping } from './looping';
import { type Mime, mimesIn } from './mimes';
import { type Moves, movesIn, seenIn, stepsIn, toldInOrder } from './moves';
import { isPlayable, playedIn } from './portraits';
import { hasOwnAir } from './portraits/airs';
import { doersIn, onTwos } from './portraits/far';
import { isDoneBy, isMovedBy, restOf } from './portraits/happening';
import { doneBy } from './portraits/parts';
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
  /** The picture is a portrait in which anything can be moved, with this in it. */
  had?: Had;
  /** What in it can move by itself. */
  parts?: readonly Movable[];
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
  /** Which of several that is. */
  doers: readonly number[];
  /** How what can move in it is in each frame. */
  moments?: Moment[];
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

const RESTING = /^(?:stay|feel|speak)$/;

/** Weather, light, wind and water move in a picture itself, and the camera before it. */
export function isStirred(told: string) {
  const { stirs, air, light, camera } = movesIn(told);
  return stirs.length > 0 || Boolean(air || light) || camera !== 'drift';
}

/** Only a portrait knows somebody from all sides: nobody else acts who is in the picture that a film begins with. */
export const actedBefore = ({ hasFirst, had, before }: { hasFirst?: boolean; had?: Had; before?: string }) =>
  hasFirst && !(had && !had.isFar) ? '' : before;

/** What is done there that no picture shows by moving: all that somebody does, and things that are no weather. */
export function deedsIn(film: DrawnPlan) {
  const played = film.shots.flatMap(({ take, text }) => actsIn([take]).map(one => ({ ...one, text })));
  return played.flatMap(({ beat, cast, text }) => {
    if (!beat || beat.deed === 'stay') return [];
    const by = beat.by.flatMap(id => cast[id] ?? []);
    const isAlive = by.some(({ look, name }) => look !== undefined || isCreature(name));
    return isAlive || !(isStirred(text) || GOES_OUT.test(text))
      ? [
          {
            told: beat.told ?? text,
            by,
            isAlive,
            isResting: RESTING.test(beat.deed),
            isComposed: beat.deed === 'setpiece',
          },
        ]
      : [];
  });
}

/** Whoever is new is told of as "a dragon" or "two men". */
const NEW = /^(?:an?|one|two|three|four|five|six|some|many|several|hundreds|dozens) /i;

/** Whether all who do it come into the picture from elsewhere, and can: what is composed with a place of its own would take that of the picture. */
export const canComeIn = (one: ReturnType<typeof deedsIn>[0], prompt: string) =>
  !one.isComposed && isNewThere(one, prompt);

/** Whether all who do it come into the picture from elsewhere. */
export const isNewThere = ({ by }: Pick<ReturnType<typeof deedsIn>[0], 'by'>, prompt: string) =>
  by.every(({ told }) => NEW.test(told) && prompt.toLowerCase().includes(told.toLowerCase()));

/** "A castle in a storm": that is no picture of her. */
const isElsewhere = (order: Parameters<typeof drawnPlan>[0]) =>
  drawnPlan(order).shots.some(({ take }) => take.where.isNamed);

interface InPicture {
  told: string;
  deeds: ReturnType<typeof deedsIn>;
  isLoop: boolean;
  /** What is in a portrait, and what whoever sits there is called. */
  had?: Had;
  names?: readonly string[];
  parts?: readonly Movable[];
}

/** "… and a glass breaks": a thing that the picture doesn't have, beside what happens in it. */
export const besideIn = (parts: readonly Movable[], told: string, deeds: ReturnType<typeof deedsIn>) =>
  deeds.filter(one => !one.isAlive && isNewThere(one, told) && !isDoneBy(parts, told, [one.told]));

/** Whether all of it happens in a picture that is drawn anew for each frame. */
export function isInPicture({ told, deeds, isLoop, had, names, parts = [] }: InPicture) {
  if (had)
    return (
      isLoop ||
      had.isFar ||
      isPlayable(
        told,
        deeds.map(one => one.told),
        { had, names },
      )
    );
  const beside = besideIn(parts, told, deeds);
  const own = deeds.filter(one => !beside.includes(one)).map(one => one.told);
  return (own.length > 0 || !beside.length) && isDoneBy(parts, told, own);
}

/** Whoever moves needs the whole picture. */
const seatedBefore = ({ camera, stirs, ...moves }: Moves): Moves => ({
  ...moves,
  camera: camera === 'drift' ? 'still' : camera,
  stirs: stirs.filter(one => one === 'fire' || one === 'breath'),
});

/** The same, where the picture is, unless the wish leads somewhere else; what falls from the sky there has no take of its own. */
const inPicture = (
  film: DrawnPlan,
  { prompt, before, isKept }: Pick<Order, 'prompt' | 'before'> & { isKept: boolean },
  able: readonly { told: string }[],
): DrawnPlan => ({
  ...film,
  shots: film.shots
    .filter(({ take, text }) => take.acts || able.some(({ told }) => told === (take.beat?.told ?? text)))
    .map(shot => {
      const { isNamed, place = '' } = shot.take.where;
      const isElsewhere = isNamed && prompt.toLowerCase().includes(place) && !before.toLowerCase().includes(place);
      return { ...shot, take: { ...shot.take, isGiven: isKept || !isElsewhere, isKept } };
    }),
});

export function planFor({ prompt, hasLast, isCameraFixed, seconds, seed, before, sitters, ...order }: Order): Plan {
  const wish = inEnglish(prompt);
  const { told, title } = titleIn(wish);
  const isLoop = order.isLoop || (isLooping(wish) && !hasLast);
  const most = isLoop ? 1 : Math.max(1, Math.floor(seconds / SHORTEST_S));
  const acted =
    hasLast || isLoop
      ? undefined
      : drawnPlan({ prompt, seconds, seed, before: actedBefore({ ...order, before }), sitters });
  const deeds = acted ? deedsIn(acted) : [];
  const isOfReference =
    Boolean(order.hasOneReference) && deeds.every(one => one.isResting) && !isElsewhere({ prompt, seconds, seed });
  const hasFirst = order.hasFirst || isOfReference;
  const mimes = hasFirst && !hasLast ? mimesIn(told, { isLoop, deeds: deeds.map(one => one.told) }) : undefined;
  const { parts = [], had } = order;
  const names = namesIn(sitters ?? []);
  const isAlive = hasFirst && !hasLast && isInPicture({ told, deeds, isLoop, had, names, parts });
  const film = { seconds, rate: FRAMES_A_SECOND, isLoop, isStill: isCameraFixed };
  const moves = movesIn(told, isCameraFixed);
  const all = isAlive && had ? playedIn(told, film, { had, names }) : undefined;
  const played = all && had?.isFar ? onTwos(all) : all;
  // Others may come in.
  const isKept = order.hasFirst && !(had && !had.isFar);
  const able = !isKept ? deeds : deeds.filter(one => canComeIn(one, prompt));
  // Where nobody else has to come, whoever can do their part does it without the others.
  const isPartly = hasFirst && !hasLast && able.every(one => one.isResting) && isMovedBy(parts, told);
  const moments = (isAlive || isPartly) && !had ? doneBy(parts, told, film) : undefined;
  const left = moments && restOf(parts, told);
  const rest = left === undefined ? undefined : movesIn(left);
  const isActed = !played && !moments && !mimes?.length && able.some(one => !one.isResting);
  return {
    isLoop,
    isOfReference,
    shots: stepsIn(toldInOrder(told), hasLast ? Math.max(1, most - 1) : most).map(shotOf),
    acted: isActed && acted ? inPicture(acted, { prompt, before, isKept }, able) : hasFirst ? undefined : acted,
    mimes,
    played,
    doers: doersIn(told, sitters ?? []),
    moments,
    areLampsOut: hasFirst && !hasLast && !isLoop && GOES_OUT.test(left ?? wish),
    moves: moments
      ? { ...seatedBefore(moves), light: rest?.light, air: rest?.air }
      : played
        ? { ...seatedBefore(moves), ...(moves.air && hasOwnAir(played, moves.air) && { air: undefined }) }
        : moves,
    title,
  };
}
