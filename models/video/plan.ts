import type { Had } from '../../art/covers/posters/having';
import type { Moved } from '../../art/heads/moving';
import type { Movable } from '../../art/lib/named';
import { inEnglish } from '../artist/abroad';
import { FRAMES_A_SECOND } from '../artist/comics/webm';
import type { PictureMoment } from '../artist/moments';
import type { Moment } from '../artist/parts';
import { drawnAs } from '../artist/reading/naming';
import type { Sitter } from '../artist/studio';
import { type Named, toldIn } from '../language/grammar';
import { quotationsIn } from '../language/quotes';
import { isLooping } from './looping';
import { canMove, motionsIn } from './motions';
import { type Moves, movesIn, seenIn, stepsIn, toldInOrder } from './moves';
import { isNear, missedIn, playedIn } from './portraits';
import { hasOwnAir } from './portraits/airs';
import { doersIn, onTwos } from './portraits/far';
import { isMovedBy, restOf } from './portraits/happening';
import { doneBy } from './portraits/parts';
import { stillsOf } from './stills';
import { titleIn } from './titles';

/** How a picture moves, as far as the words of a request decide. */

/** What is known of a picture that was drawn here. */
export interface Known {
  /** Who is there, as far as they can be moved. */
  had?: Had;
  people?: readonly Pick<Sitter, 'she'>[];
  names?: readonly string[];
  /** What else has a name in it and can move. */
  parts?: readonly Movable[];
  /** It was drawn from a description, and can be drawn again a moment later. */
  isDescribed?: boolean;
}

export interface Order extends Known {
  prompt: string;
  seconds: number;
  isLoop?: boolean;
  isCameraFixed?: boolean;
  /** The picture was given, and the video begins with it as it is. */
  isGiven: boolean;
  hasLast?: boolean;
}

export interface Plan {
  isLoop: boolean;
  moves: Moves;
  /** How the people and things of the picture are in each frame. */
  moments?: readonly PictureMoment[];
  /** Which of the people that is. */
  doers: readonly number[];
  /** How the named parts of a cover or a place are in each frame. */
  parts?: readonly Moment[];
  /** The lights of the picture go out. */
  areLampsOut: boolean;
  /** Words to be read in the end. */
  title?: string;
}

/** "One window after another goes dark" */
const GOES_OUT =
  /\b(?:windows?|lights?|lamps?|lanterns?|candles?)\b[^.;,]{0,30}\b(?:go(?:es)?|turns?|switch(?:es)?) (?:slowly )?(?:out|dark|off|black)\b/i;

/** Whoever moves needs the whole picture; where everybody stays in their place, the camera comes a little closer. */
const withRoom = ({ camera, stirs, ...moves }: Moves, areGoing = true): Moves => ({
  ...moves,
  camera: camera === 'drift' && areGoing ? 'still' : camera,
  stirs: areGoing ? stirs.filter(one => one === 'fire' || one === 'water') : stirs,
});

/** It falls outside, and not where one sees it from. */
const BEHIND_GLASS = /\b(?:windows?|outside)\b/i;

const alone = ({ around, ...moved }: Moved): Moved => {
  const left = around?.filter(({ thing }) => !thing);
  return { ...moved, ...(left?.length && { around: left }) };
};

const isGoing = ({ moved, shifts = [] }: PictureMoment) =>
  Boolean(shifts.length || moved.across || moved.thing || moved.around);

export function planFor({ prompt, seconds, isCameraFixed, isGiven, hasLast, names = [], ...order }: Order): Plan {
  const wish = inEnglish(prompt);
  const { told, title } = titleIn(wish);
  const { had, people = [], parts = [], isDescribed } = order;
  const isLoop = order.isLoop || (isLooping(wish) && !hasLast);
  const length = { seconds, rate: FRAMES_A_SECOND, isLoop, isStill: isCameraFixed };
  const moves = movesIn(told, isCameraFixed);
  const plan = { isLoop, moves, title, doers: doersIn(told, people as Sitter[]), areLampsOut: false };
  if (hasLast) return plan;
  if (parts.length && isMovedBy(parts, told)) {
    const left = restOf(parts, told);
    const { light, air } = movesIn(left);
    return {
      ...plan,
      parts: doneBy(parts, told, length),
      areLampsOut: !isLoop && GOES_OUT.test(left),
      moves: { ...withRoom(moves), light, air },
    };
  }
  const areLampsOut = !isLoop && GOES_OUT.test(wish);
  if (!had && !isDescribed) return { ...plan, areLampsOut };
  const read = toldIn(told, names);
  // "A queen" is whom the picture shows that was drawn for these words.
  const isSomebody = ({ kind, noun }: Named) => kind === 'person' || drawnAs(noun) === 'person';
  const own = isGiven ? names : [...names, ...read.named.filter(isSomebody).map(({ noun }) => noun)];
  const all = had ? playedIn(told, length, { had, names: own }) : undefined;
  // Everybody who is told of is in a picture that was drawn for these words: nobody else comes.
  const played = isGiven ? all : all?.map(alone);
  const motions = isDescribed && !areLampsOut ? motionsIn(read, { ...length, isGiven }) : undefined;
  const moments = (played ?? motions ?? []).map(
    (_, i): PictureMoment => ({ moved: played?.[i] ?? {}, ...motions?.[i] }),
  );
  const isOwnAir =
    moves.air &&
    ((played && hasOwnAir(played, moves.air)) || (/^(?:rain|snow)$/.test(moves.air) && BEHIND_GLASS.test(told)));
  return {
    ...plan,
    areLampsOut,
    ...(moments.length && { moments: isDescribed ? onTwos(moments) : moments }),
    moves: { ...withRoom(moves, moments.some(isGoing)), ...(isOwnAir && { air: undefined }) },
  };
}

/** The artist sees everything from the same height. */
const ANGLE =
  /\b(?:(?:low|high|dutch|extreme)[- ]angles?|(?:seen |shot |filmed )?from (?:high |far )?(?:above|below|behind)|overhead|top[- ]down|bird['’]?s[- ]eye|first[- ]person|pov)\b/gi;

/** From where it is to be seen, which no drawn picture takes account of. */
export const anglesIn = (prompt: string) => inEnglish(prompt).match(ANGLE) ?? [];

/** One picture of a video of words. */
export interface Step {
  text: string;
  /** What the artist is asked for, the first of these that can be drawn. */
  pictures: readonly string[];
  said: readonly { words: string; isMan: boolean }[];
}

const MAN = /\b(he|man|boy|king|prince|knight|wizard|father|his)\b/i;
/** So long each picture is seen. */
const SHORTEST_S = 2.5;

/** "She says": what is said is heard. */
const SPEAKING =
  /,?(?: and)? ?\b(?:he|she|they|it) (?:says?|whispers?|shouts?|asks?|answers?|calls?)\b(?=\s*(?:[.,;:!?]|$))/gi;

/** What is to be seen, one after the other. */
export function stepsFor({ prompt, seconds, isLoop }: Pick<Order, 'prompt' | 'seconds' | 'isLoop'>): Step[] {
  const { told } = titleIn(inEnglish(prompt));
  const max = isLoop ? 1 : Math.max(1, Math.floor(seconds / SHORTEST_S));
  return stepsIn(toldInOrder(told), max).map(text => {
    const seen = seenIn(text).replace(SPEAKING, '');
    return {
      text,
      pictures: stillsOf(seen),
      said: quotationsIn(text).map(({ words }) => ({ words, isMan: MAN.test(text) })),
    };
  });
}

/** What happens there and isn't shown by the picture in which it is told, in the words of the request. */
export function undoneIn({
  prompt,
  isLoop,
  names = [],
  had,
  parts = [],
  isDescribed,
}: Known & Pick<Order, 'prompt' | 'isLoop'>): {
  missing: string[];
  isAll: boolean;
} {
  // "…, in a seamless loop": the words for loops tell first what the picture shows, and nothing of that has to happen.
  if (isLoop && isLooping(inEnglish(prompt))) return { missing: [], isAll: false };
  const { told } = titleIn(inEnglish(prompt));
  const { events, named } = toldIn(told, names);
  const deeds = events.filter(({ by, isNot, verb }) => {
    const who = named[by[0] ?? -1];
    return who && !isNot && !STAYS.test(verb) && who.kind !== 'weather' && !VIEWER.test(who.noun);
  });
  const isStirred = (text: string) => {
    const { air, light, stirs, camera } = movesIn(text);
    return Boolean(air || light) || camera !== 'drift' || stirs.some(one => one !== 'breath');
  };
  const unplayed = had ? missedIn(told, { had, names }).missed : undefined;
  const undone = deeds.filter(event => {
    if (isMovedBy(parts, event.told)) return false;
    if (isDescribed && canMove(event)) return false;
    const who = named[event.by[0]!]!;
    const isPerson = who.kind === 'person';
    if (had) return isPerson && unplayed!.some(one => one.includes(event.told) || event.told.includes(one));
    return isPerson || !isStirred(`${who.told} ${event.told}`);
  });
  return { missing: undone.map(({ told: text }) => text), isAll: undone.length > 0 && undone.length === deeds.length };
}
const STAYS = /^(?:be|stay|remain|have|feel|seem|look|stand|sit|lie|wait)$/;
const VIEWER = /^(?:camera|viewer|shot|picture|video|we|you|I)$/;

/** "A castle": who or what a picture hasn't shown yet. */
const NEW = /^(?:an?|one|two|three|four|five|six|some|many|several|hundreds|dozens) /i;

/** Whether a picture shows already what a request speaks of, so that the video can begin with it. */
export function isShownBy({ prompt, names = [], ...known }: Known & Pick<Order, 'prompt'>): boolean {
  const { told } = titleIn(inEnglish(prompt));
  if (undoneIn({ prompt, names, ...known }).missing.length) return false;
  const { had } = known;
  if (had && !had.isFar && names.length) return isNear(told, { had, names });
  return toldIn(told, names).named.every(one => one.kind === 'weather' || !NEW.test(one.told));
}
