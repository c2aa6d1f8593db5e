import type { PortraitBelongings } from '../../art/covers/posters/portraitBelongings';
import type { PersonMovement } from '../../art/heads/personMovementTypes';
import type { Movable } from '../../art/lib/movableParts';
import { FRAMES_PER_SECOND } from '../artist/comics/webm';
import type { PictureMoment } from '../artist/moments';
import type { PartsMoment } from '../artist/movedPicture';
import { drawingForNoun } from '../artist/reading/wordMeanings';
import type { PicturePerson } from '../artist/studio';
import { translateToEnglish } from '../artist/translateToEnglish';
import { type NamedEntity, parseEnglishText } from '../language/grammar';
import { quotationsIn } from '../language/quotes';
import { isLooping } from './looping';
import { canMove, computeFramePositions } from './motions';
import {
  parseVideoEffects,
  removeUndrawableText,
  rewordPromptForDrawing,
  splitPromptIntoSteps,
  type VideoEffects,
} from './moves';
import { computePortraitPoses, findUnshowableEvents, isCloseViewSufficient } from './portraits';
import { hasDrawnAirEffect } from './portraits/airs';
import { findActingPeople, holdFrames } from './portraits/distantPeople';
import { canMoveAnyPart, removeShownByPicture } from './portraits/partMovements';
import { computePartPositions } from './portraits/parts';
import { stillPicturePromptsFor } from './stills';
import { titleIn } from './titles';

/** Facts about a picture that the built-in artist has drawn. */
export interface DrawnPictureFacts {
  /** People in the picture that can be moved. */
  had?: PortraitBelongings;
  people?: readonly Pick<PicturePerson, 'she'>[];
  names?: readonly string[];
  /** Other named parts that can move. */
  parts?: readonly Movable[];
  /** Drawn from a prompt, so the artist can draw it again with changes. */
  isDescribed?: boolean;
}

export interface VideoPlanRequest extends DrawnPictureFacts {
  prompt: string;
  seconds: number;
  isLoop?: boolean;
  isCameraFixed?: boolean;
  /** The picture was supplied, and the video begins with it unchanged. */
  isGiven: boolean;
  hasLast?: boolean;
}

export interface Plan {
  isLoop: boolean;
  moves: VideoEffects;
  /** People and things of the picture, for each frame. */
  moments?: readonly PictureMoment[];
  /** Indexes of the people who do this. */
  doers: readonly number[];
  /** Named parts of a cover or background, for each frame. */
  parts?: readonly PartsMoment[];
  /** The lights in the picture are switched off one by one. */
  areLampsOut: boolean;
  /** Text shown at the end. */
  title?: string;
}

/** Example: "One window after another goes dark". */
const GOES_OUT =
  /\b(?:windows?|lights?|lamps?|lanterns?|candles?)\b[^.;,]{0,30}\b(?:go(?:es)?|turns?|switch(?:es)?) (?:slowly )?(?:out|dark|off|black)\b/i;

/** Moving people need the whole picture; without them, the camera comes a little closer. */
const withRoom = ({ camera, stirs, ...moves }: VideoEffects, areGoing = true): VideoEffects => ({
  ...moves,
  camera: camera === 'drift' && areGoing ? 'still' : camera,
  stirs: areGoing ? stirs.filter(one => one === 'fire' || one === 'water') : stirs,
});

/** With these words the weather is outside, behind a window. */
const BEHIND_GLASS = /\b(?:windows?|outside)\b/i;

const alone = ({ around, ...moved }: PersonMovement): PersonMovement => {
  const left = around?.filter(({ thing }) => !thing);
  return { ...moved, ...(left?.length && { around: left }) };
};

const isGoing = ({ moved, shifts = [] }: PictureMoment) =>
  Boolean(shifts.length || moved.across || moved.thing || moved.around);

export function planFor({
  prompt,
  seconds,
  isCameraFixed,
  isGiven,
  hasLast,
  names = [],
  ...order
}: VideoPlanRequest): Plan {
  const wish = translateToEnglish(prompt);
  const { told: text, title } = titleIn(wish);
  const { had, people = [], parts = [], isDescribed } = order;
  const isLoop = order.isLoop || (isLooping(wish) && !hasLast);
  const length = { seconds, rate: FRAMES_PER_SECOND, isLoop, isStill: isCameraFixed };
  const moves = parseVideoEffects(text, isCameraFixed);
  const plan = { isLoop, moves, title, doers: findActingPeople(text, people as PicturePerson[]), areLampsOut: false };
  if (hasLast) return plan;
  if (parts.length && canMoveAnyPart(parts, text)) {
    const left = removeShownByPicture(parts, text);
    const { light, air } = parseVideoEffects(left);
    return {
      ...plan,
      parts: computePartPositions(parts, text, length),
      areLampsOut: !isLoop && GOES_OUT.test(left),
      moves: { ...withRoom(moves), light, air },
    };
  }
  const areLampsOut = !isLoop && GOES_OUT.test(wish);
  if (!had && !isDescribed) return { ...plan, areLampsOut };
  const read = parseEnglishText(text, names);
  // Whether a phrase such as "A queen" can mean the person in the picture.
  const isSomebody = ({ kind, noun }: NamedEntity) => kind === 'person' || drawingForNoun(noun) === 'person';
  const own = isGiven ? names : [...names, ...read.named.filter(isSomebody).map(({ noun }) => noun)];
  const all = had ? computePortraitPoses(text, length, { had, names: own }) : undefined;
  // A generated picture already contains all people in its prompt, so no further person has to enter.
  const played = isGiven ? all : all?.map(alone);
  const motions = isDescribed && !areLampsOut ? computeFramePositions(read, { ...length, isGiven }) : undefined;
  const moments = (played ?? motions ?? []).map(
    (_, i): PictureMoment => ({ moved: played?.[i] ?? {}, ...motions?.[i] }),
  );
  const isOwnAir =
    moves.air &&
    ((played && hasDrawnAirEffect(played, moves.air)) ||
      (/^(?:rain|snow)$/.test(moves.air) && BEHIND_GLASS.test(text)));
  return {
    ...plan,
    areLampsOut,
    ...(moments.length && { moments: isDescribed ? holdFrames(moments) : moments }),
    moves: { ...withRoom(moves, moments.some(isGoing)), ...(isOwnAir && { air: undefined }) },
  };
}

/** Camera angles, which the built-in artist can't draw: it has only one perspective. */
const ANGLE =
  /\b(?:(?:low|high|dutch|extreme)[- ]angles?|(?:seen |shot |filmed )?from (?:high |far )?(?:above|below|behind)|overhead|top[- ]down|bird['’]?s[- ]eye|first[- ]person|pov)\b/gi;

/** Requested camera angles, which no generated picture can show. */
export const anglesIn = (prompt: string) => translateToEnglish(prompt).match(ANGLE) ?? [];

/** One picture of a video from text. */
export interface Step {
  text: string;
  /** Prompts for the artist; the first one that can be drawn is used. */
  pictures: readonly string[];
  said: readonly { words: string; isMan: boolean }[];
}

const MAN = /\b(he|man|boy|king|prince|knight|wizard|father|his)\b/i;
/** Minimum seconds for each picture. */
const SHORTEST_S = 2.5;

/** Words such as "she says", which introduce speech for the soundtrack. */
const SPEAKING =
  /,?(?: and)? ?\b(?:he|she|they|it) (?:says?|whispers?|shouts?|asks?|answers?|calls?)\b(?=\s*(?:[.,;:!?]|$))/gi;

/** The steps of the video, in their order. */
export function stepsFor({ prompt, seconds, isLoop }: Pick<VideoPlanRequest, 'prompt' | 'seconds' | 'isLoop'>): Step[] {
  const { told: text } = titleIn(translateToEnglish(prompt));
  const max = isLoop ? 1 : Math.max(1, Math.floor(seconds / SHORTEST_S));
  return splitPromptIntoSteps(rewordPromptForDrawing(text), max).map(text => {
    const seen = removeUndrawableText(text).replace(SPEAKING, '');
    return {
      text,
      pictures: stillPicturePromptsFor(seen),
      said: quotationsIn(text).map(({ words }) => ({ words, isMan: MAN.test(text) })),
    };
  });
}

/** Actions that the picture can't show, in the user's words. */
export function undoneIn({
  prompt,
  isLoop,
  names = [],
  had,
  parts = [],
  isDescribed,
}: DrawnPictureFacts & Pick<VideoPlanRequest, 'prompt' | 'isLoop'>): {
  missing: string[];
  isAll: boolean;
} {
  // When the prompt asks for a loop, its words describe only the picture, so nothing can be missing.
  if (isLoop && isLooping(translateToEnglish(prompt))) return { missing: [], isAll: false };
  const { told: text } = titleIn(translateToEnglish(prompt));
  const { events, named } = parseEnglishText(text, names);
  const deeds = events.filter(({ by, isNot, verb }) => {
    const who = named[by[0] ?? -1];
    return who && !isNot && !STAYS.test(verb) && who.kind !== 'weather' && !VIEWER.test(who.noun);
  });
  const isStirred = (text: string) => {
    const { air, light, stirs, camera } = parseVideoEffects(text);
    return Boolean(air || light) || camera !== 'drift' || stirs.some(one => one !== 'breath');
  };
  const unplayed = had ? findUnshowableEvents(text, { had, names }).missed : undefined;
  const undone = deeds.filter(event => {
    if (canMoveAnyPart(parts, event.told)) return false;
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

/** Matches people or things that aren't in the picture yet: "A castle". */
const NEW = /^(?:an?|one|two|three|four|five|six|some|many|several|hundreds|dozens) /i;

/** Whether a picture already shows everything in the prompt, so that the video can begin with it. */
export function isShownBy({
  prompt,
  names = [],
  ...known
}: DrawnPictureFacts & Pick<VideoPlanRequest, 'prompt'>): boolean {
  const { told: text } = titleIn(translateToEnglish(prompt));
  if (undoneIn({ prompt, names, ...known }).missing.length) return false;
  const { had } = known;
  if (had && !had.isFar && names.length) return isCloseViewSufficient(text, { had, names });
  return parseEnglishText(text, names).named.every(one => one.kind === 'weather' || !NEW.test(one.told));
}
