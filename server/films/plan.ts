import { read } from '../drawing/reading';
import { quotationsIn } from '../language/quotes';
import { inEnglish } from './abroad';
import { areLampsLit, changeOf, orbOf } from './changes';
import { asFilmed, happeningIn, isLooping, plainly } from './manner';
import { type Mime, mimesIn } from './mimes';
import { isClose, isOnFace, type Moves, movesIn, seenIn, stepsIn, toldInOrder } from './moves';
import type { Play } from './play';
import { actedIn, areNewcomers } from './scenes';
import type { Script } from './scenes/script';
import { mostShotsIn, type Step } from './shots';
import { stagedFrom } from './staging';
import { goingIn } from './stances';
import type { Orb } from './sun';
import { titleIn } from './titles';
import { isDistant, isSlow } from './unturned';

/** What a film of given pictures is made after, as far as its words decide. */
export interface Order {
  prompt: string;
  seconds: number;
  isLoop?: boolean;
  isCameraFixed?: boolean;
  hasFirst: boolean;
  hasLast: boolean;
  /** There is one picture of whoever is to be seen, which may be what the wish speaks of. */
  hasOneReference?: boolean;
}

/** One picture of it: what it shows, how it moves and what is said there. */
export interface PlannedShot extends Step {
  seen: string;
  moves: Moves;
  said: { words: string; isMan: boolean }[];
  /** Where it is drawn alone, and not with all others on a stage. */
  staging: Staging;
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
  /** All of it is played on a stage, by whoever is in the pictures. */
  scripts?: Script[];
  /** Nobody in them does anything. */
  isByNewcomers: boolean;
  /** The wish speaks of what the only reference shows: the film begins with that. */
  isOfReference: boolean;
  /** All that people in the first of them do is done by their faces. */
  mimes?: Mime[];
  moves: Moves;
  /** Words to be read in the end. */
  title?: string;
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

function stagingOf(text: string): Staging {
  const { wish, playOf } = stagedFrom(text);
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
  staging: stagingOf(step.text),
  seen: seenIn(step.text),
  moves: movesIn(step.text),
  said: quotationsIn(step.text).map(({ words }) => ({ words, isMan: MAN.test(step.text) })),
});

/** Reads all that a wish says of its film: nothing of it is read again while the film is made. */
export function planFor({ prompt: own, hasLast, isCameraFixed, seconds, ...order }: Order): Plan {
  const wish = asFilmed(own);
  const happening = happeningIn(wish);
  const isOfReference = Boolean(order.hasOneReference) && isOfPicture(happening);
  const hasFirst = order.hasFirst || isOfReference;
  const prompt = toldInOrder(plainly(wish));
  const isLoop = order.isLoop || (isLooping(wish) && !hasLast);
  const most = isLoop ? 1 : mostShotsIn(seconds);
  const told = stepsIn(prompt, hasLast ? Math.max(1, most - 1) : most);
  // A land in another light is another picture of the same place.
  const change = told.length === 1 && !hasFirst && !hasLast && !isLoop ? changeOf(prompt) : undefined;
  // Where the sun rises it is one picture.
  const orb = change && orbOf(prompt);
  const pictures = orb ? change.slice(1) : change;
  const steps: readonly Step[] = pictures?.map(text => ({ text, isCut: true })) ?? told.map(text => ({ text }));
  const scripts = hasLast || isLoop ? undefined : actedIn(prompt, hasFirst ? 1 : most);
  const moves = movesIn(prompt, isCameraFixed);
  const isInSlowMotion = isSlow(inEnglish(wish));
  return {
    isLoop,
    most,
    shots: steps.map(shotOf),
    isChange: Boolean(change) && !orb,
    areLampsLit: change && areLampsLit(prompt),
    areLampsOut: hasFirst && !hasLast && !isLoop && GOES_OUT.test(wish),
    orb,
    scripts: (isDistant(wish) ? scripts?.map(asFarAway) : scripts)?.map(script => ({
      ...script,
      isLoop,
      isSlow: isInSlowMotion,
    })),
    isOfReference,
    isByNewcomers: !hasLast && !isLoop && areNewcomers(happening),
    mimes: hasFirst && !hasLast ? mimesIn(happening, { isLoop, scripts }) : undefined,
    moves: scripts?.some(isLampMoved) ? { ...moves, light: undefined } : moves,
    title: titleIn(wish).title,
    isClose: isClose(prompt) && !scripts?.some(script => script.isClose),
    isOnFace: isOnFace(prompt),
    isGoing: Boolean(goingIn(prompt)),
  };
}
