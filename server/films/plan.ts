import { read } from '../drawing/reading';
import { quotationsIn } from '../language/quotes';
import { inEnglish } from './abroad';
import { areLampsLit, changeOf, orbOf } from './changes';
import { asFilmed, happeningIn, isLooping, mediumIn, plainly } from './manner';
import type { Medium } from './medium';
import { type Mime, mimesIn } from './mimes';
import { type Mood, settingIn, withMood } from './mood';
import { isClose, isOnFace, type Moves, movesIn, seenIn, stepsIn, toldInOrder } from './moves';
import type { Play } from './play';
import { actedIn, areNewcomers, scenesIn } from './scenes';
import type { Script } from './scenes/script';
import { mostShotsIn, type Step, shotsIn } from './shots';
import { stagedFrom } from './staging';
import { goingIn } from './stances';
import type { Orb } from './sun';
import { withPlayers } from './tableaux';
import type { Composed } from './tableaux/kit';
import { toldIn } from './takes/story';
import type { Take } from './takes/take';
import { titleIn } from './titles';
import { composedIn } from './trailers';
import { isDistant, isSlow } from './unturned';

/** What a film is made after, as far as its words decide. */
export interface Order {
  prompt: string;
  seconds: number;
  isLoop?: boolean;
  isCameraFixed?: boolean;
  hasFirst: boolean;
  hasLast: boolean;
  hasReferences: boolean;
  /** There is one of them, which may be what the wish speaks of. */
  hasOneReference?: boolean;
}

/** One picture of it: what it shows, how it moves and what is said there. */
export interface PlannedShot extends Step {
  seen: string;
  moves: Moves;
  said: { words: string; isMan: boolean }[];
  /** Where it is drawn alone, and not with all others on a stage. */
  staging?: Staging;
}

interface Staging {
  /** What has to be drawn. */
  wish: ReturnType<typeof stagedFrom>['wish'];
  /** What is played there. */
  play: Omit<Play, 'ground' | 'isOpen' | 'actors'>;
  /** Although nobody moves in the picture. */
  isPlayedAnyway: boolean;
}

export interface Plan {
  isLoop: boolean;
  /** Pictures at most. */
  most: number;
  shots: PlannedShot[];
  /** The pictures show the same before and after. */
  isChange: boolean;
  /** Its lights go on one by one. */
  areLampsLit?: boolean;
  /** Those of a given picture go out. */
  areLampsOut?: boolean;
  /** It rises there, or sets. */
  orb?: Orb;
  /** All of it is played on a stage; if `isGiven`, by whoever is in the pictures that were given. */
  scripts?: Script[];
  isGiven: boolean;
  /** Nobody in them does anything. */
  isByNewcomers: boolean;
  /** The wish speaks of what the only reference shows: the film begins with that. */
  isOfReference: boolean;
  /** All that people in the first of them do is done by their faces. */
  mimes?: Mime[];
  /** Its whole picture is composed; a trailer has several of these, one after the other. */
  composed?: readonly Composed[];
  /** Each thing that is done has a picture of its own. */
  takes?: readonly Take[];
  moves: Moves;
  /** Words to be read in the end. */
  title?: string;
  mood?: Mood;
  medium?: Medium;
  isClose: boolean;
  isOnFace: boolean;
  /** The camera goes along with somebody, or around them. */
  isGoing: boolean;
}

/** "The lantern glows", "he smiles": nobody and nothing new is named there, and no other place. */
const isOfPicture = (told: string) =>
  !/\b(?:an?|two|three|some|many|several) (?!(?:little|bit|tear|lot|slow|few|moment|while)\b)\p{L}{2}/iu.test(told) &&
  !(read(told).place && /\b(?:in|at|on|inside|through|into|to|under) (?:the|his|her) /i.test(told)) &&
  !actedIn(toldInOrder(plainly(told)), 1)?.some(script => !mimesIn(told, { isLoop: false, scripts: [script] }));

/** "One window after another goes dark" */
const GOES_OUT =
  /\b(?:windows?|lights?|lamps?|lanterns?|candles?)\b[^.;,]{0,30}\b(?:go(?:es)?|turns?|switch(?:es)?) (?:slowly )?(?:out|dark|off|black)\b/i;

/** A lamp that is lit changes what is near it, and not all of the picture. */
const isLampMoved = ({ beats }: Script) => beats.some(({ deed }) => /^(?:glow|kindle|snuff)$/.test(deed));

const MAN = /\b(he|man|boy|king|prince|knight|wizard|father|his)\b/i;
const NOTHING = new Uint8Array();

function stagingOf(text: string, felt: string): Staging {
  const { wish: plain, playOf } = stagedFrom(text);
  const wish = felt ? { ...plain, prompt: `${plain.prompt}, ${felt} style` } : plain;
  const { ground: _, isOpen, actors, ...play } = playOf(NOTHING, { ground: NOTHING, isOpen: true, actors: [] })!;
  return { wish, play, isPlayedAnyway: playOf(NOTHING) !== undefined };
}

/** Whoever is tiny in a huge desert is as large as others, and far away. */
const asFarAway = (script: Script): Script => ({
  ...script,
  isDistant: true,
  roles: script.roles.map(({ scale = 1, ...role }) =>
    scale < 1 ? { ...role, wide: role.wide / scale, high: role.high / scale } : { ...role, scale },
  ),
});

const shotOf = (step: Step): PlannedShot => ({
  ...step,
  seen: seenIn(step.text),
  moves: movesIn(step.text),
  said: quotationsIn(step.text).map(({ words }) => ({ words, isMan: MAN.test(step.text) })),
});

/**
 * Reads all that a wish says of its film: nothing of it is read again while the film is made. `filmed` is what happens, if
 * that is less than the wish tells.
 */
export function planFor({ hasLast, hasReferences, isCameraFixed, seconds, ...order }: Order, filmed?: string): Plan {
  const wish = asFilmed(order.prompt);
  const happening = happeningIn(wish);
  const isOfReference = Boolean(order.hasOneReference) && isOfPicture(happening);
  const hasFirst = order.hasFirst || isOfReference;
  const prompt = toldInOrder(plainly(filmed ?? wish));
  const isLoop = order.isLoop || (isLooping(wish) && !hasLast);
  const most = isLoop ? 1 : mostShotsIn(seconds);
  const isDrawn = !hasFirst && !hasLast && !hasReferences;
  const told: Step[] = isDrawn
    ? shotsIn(prompt, most)
    : stepsIn(prompt, hasLast ? Math.max(1, most - 1) : most).map(text => ({ text }));
  // A land in another light is another picture of the same place.
  const composed = isDrawn ? composedIn(order.prompt) : undefined;
  const change = !composed && told.length === 1 && !hasFirst && !hasLast && !isLoop ? changeOf(prompt) : undefined;
  // Where the sun rises it is one picture.
  const orb = change && orbOf(prompt);
  const pictures = orb ? change.slice(1) : change;
  const steps: readonly Step[] = pictures?.map(text => ({ text, isCut: true })) ?? told;
  const isGiven = !isDrawn && !hasLast && !isLoop;
  const takes = isDrawn && !isLoop && !composed && !change ? toldIn(prompt, seconds)?.takes : undefined;
  // What is told in takes needs no stage.
  const scripts =
    composed || takes
      ? undefined
      : isDrawn && !change
        ? scenesIn(prompt, most)
        : isGiven
          ? actedIn(prompt, hasFirst ? 1 : most)
          : undefined;
  const moves = movesIn(prompt, isCameraFixed);
  const isInSlowMotion = isSlow(inEnglish(wish));
  // What somebody has given keeps its colours.
  const { mood, felt } = isDrawn ? withMood(inEnglish(wish)) : { felt: '' };
  const medium = isDrawn ? mediumIn(wish).medium : undefined;
  return {
    isLoop,
    most,
    shots: steps.map(step => ({
      ...shotOf(step),
      ...(((!scripts && !takes) || isGiven) && { staging: stagingOf(step.text, felt) }),
    })),
    isChange: Boolean(change) && !orb,
    areLampsLit: change && areLampsLit(prompt),
    areLampsOut: hasFirst && !hasLast && !isLoop && GOES_OUT.test(wish),
    orb,
    scripts: (isDistant(wish) ? scripts?.map(asFarAway) : scripts)?.map(script => ({
      ...script,
      // Large eyes in a small face.
      ...(medium === 'anime' && {
        roles: script.roles.map(role => (role.name === 'person' ? { ...role, told: `${role.told}, anime` } : role)),
      }),
      setting: settingIn(mood, script.setting),
      isLoop,
      isSlow: isInSlowMotion,
    })),
    isGiven,
    isOfReference,
    composed: composed?.map(withPlayers),
    takes: takes?.map(take => ({ ...take, setting: settingIn(mood, take.setting) })),
    isByNewcomers: isGiven && areNewcomers(happening),
    mimes: hasFirst && !hasLast ? mimesIn(happening, { isLoop, scripts }) : undefined,
    moves: scripts?.some(isLampMoved) ? { ...moves, light: undefined } : moves,
    title: titleIn(wish).title,
    mood,
    medium,
    isClose: isClose(prompt) && !scripts?.some(script => script.isClose),
    isOnFace: isOnFace(prompt),
    isGoing: Boolean(goingIn(prompt)),
  };
}
