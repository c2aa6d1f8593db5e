/*
 * Turns a prompt and facts about an already drawn picture into the data a video needs: camera and
 * effects, positions in each frame, a closing title and image prompts. `planVideo` works through
 * exclusive cases, from a video with a given last picture to one with movable parts, and only then
 * computes people frame by frame. `planVideoSegments` serves the step before, splitting a prompt
 * into pictures that can be drawn. `findUnshownActions` and, building on it,
 * `isPromptShownByPicture` judge whether an existing picture can show the text. These functions
 * translate the prompt to English and cut off the title before they parse anything.
 */
import type { PortraitBelongings } from '../../art/covers/posters/portraitBelongings';
import type { PersonMovement } from '../../art/heads/personMovementTypes';
import type { MovablePart } from '../../art/lib/movableParts';
import { FRAMES_PER_SECOND } from '../artist/comics/webm';
import type { PictureStateInVideo } from '../artist/moments';
import type { PicturePartsState } from '../artist/movedPicture';
import { findDrawingForNoun } from '../artist/reading/wordMeanings';
import type { PicturePerson } from '../artist/studio';
import { translateToEnglish } from '../artist/translateToEnglish';
import { type NamedEntity, parseEnglishText } from '../language/grammar';
import { findQuotations } from '../language/quotes';
import { thereAndBack } from './easing';
import { isLoopRequested } from './looping';
import { CATCHES_FIRE, canShowEventByMoving, computePositionsInEachFrame } from './motions';
import { computePortraitPoses, findUnshowableEvents, isCloseViewSufficient } from './portraits';
import { roundToVisibleDifference } from './portraits/clauses';
import { findActingPeople, holdPosesForSeveralFrames } from './portraits/distantPeople';
import { hasDrawnAirEffect } from './portraits/drawnAirEffects';
import { planGestures } from './portraits/gestures';
import { canMoveAnyPicturePart, removePromptPartsShownByPicture } from './portraits/partMovements';
import { computePositionsOfPictureParts } from './portraits/parts';
import { removeClausesAfterEmbrace, stillPicturePromptsFor } from './stills';
import { separateTitleFromPrompt } from './titles';
import {
  HEAD_CATCHES_FIRE,
  parseVideoEffects,
  removeUndrawableText,
  rewordPromptForDrawing,
  splitPromptIntoVideoSegments,
  type VideoEffects,
} from './videoEffects';

export interface DrawnPictureFacts {
  /** Things in a portrait that can move; undefined for other pictures. */
  had?: PortraitBelongings;
  /**
   * The order matters: `doers` and the gestures refer to people by their index in this list.
   */
  people?: readonly (Pick<PicturePerson, 'she'> & Pick<PicturePerson['face'], 'mouth'>)[];
  names?: readonly string[];
  parts?: readonly MovablePart[];
  /** The picture was drawn from a prompt, so the artist can draw it again with changes. */
  isDescribed?: boolean;
  isIndoors?: boolean;
}

export interface VideoPlanRequest extends DrawnPictureFacts {
  prompt: string;
  seconds: number;
  isLoop?: boolean;
  isCameraFixed?: boolean;
  /** The user supplied the picture, so the video begins with it unchanged. */
  isGiven: boolean;
  /**
   * The video ends with a given picture. This turns off loops that are only requested in the text,
   * and all positions in frames.
   */
  hasLast?: boolean;
}

export interface VideoPlan {
  isLoop: boolean;
  moves: VideoEffects;
  /** Positions of people and things in each frame. */
  moments?: readonly PictureStateInVideo[];
  /** Indexes of the people who move. */
  doers: readonly number[];
  /**
   * Set instead of `moments`, when the picture has parts that can do what the text says.
   */
  parts?: readonly PicturePartsState[];
  /** The lights in the picture are switched off one by one. */
  areLampsOut: boolean;
  /** Text that is visible at the end of the video. */
  title?: string;
}

/**
 * The noun must come before the verb, with at most 30 characters and no comma, semicolon or full
 * stop between them: "the windows of the old house go dark" matches, "turn off the lights"
 * doesn't.
 */
const LIGHTS_GO_OUT =
  /\b(?:windows?|lights?|lamps?|lanterns?|candles?)\b[^.;,]{0,30}\b(?:go(?:es)?|turns?|switch(?:es)?) (?:slowly )?(?:out|dark|off|black)\b/i;

/**
 * When something in the picture travels, a drifting camera stops and only fire and water keep
 * stirring: `drift` with breath and fire becomes `still` with fire. Other camera movements are
 * kept. If `areGoing` is false, the values come back as they were.
 */
const adaptCamera = ({ camera, stirs, ...moves }: VideoEffects, areGoing = true): VideoEffects => ({
  ...moves,
  camera: camera === 'drift' && areGoing ? 'still' : camera,
  stirs: areGoing ? stirs.filter(one => one === 'fire' || one === 'water') : stirs,
});

/**
 * Counts only movements that shift a person or add things. A change of face or tilt isn't enough,
 * so the camera may still drift over it.
 */
const isGoing = ({ moved }: PictureStateInVideo) => Boolean(moved.across || moved.thing || moved.around);

/** Arms and legs of people who stand together would pass through each other. */
const calm = ({ feel, mien, was, tilt, gaze, blown }: PersonMovement): PersonMovement => ({
  feel,
  mien,
  was,
  tilt,
  gaze,
  blown,
});

/** If the artist has drawn people with moods of their own, they don't all change to the moods of the text. */
const WITHOUT_MOOD = /^(?:happy|calm|thinking|$)/;

/**
 * Any window counts. "Outside" counts only if no place follows: "rain falls outside" matches,
 * "rain outside the house" doesn't.
 */
const BEHIND_GLASS =
  /\bwindows?\b|\b(?:rain|snow|storm)\w*(?: \w+)? outside\b(?! (?:an?|the|his|her|their|my|our|in)\b)/i;

/** A picture that was drawn from the prompt already contains all people and things, so nothing has to enter. */
const alone = ({ around, ...moved }: PersonMovement): PersonMovement => moved;

export function planVideo({
  prompt,
  seconds,
  isCameraFixed,
  isGiven,
  hasLast,
  names = [],
  ...order
}: VideoPlanRequest): VideoPlan {
  const wish = translateToEnglish(prompt);
  const { told: text, title } = separateTitleFromPrompt(wish);
  const { had, people = [], parts = [], isDescribed } = order;
  // An explicit `isLoop` wins even with a last picture; a wish for a loop in the text gives way to
  // it.
  const isLoop = order.isLoop || (isLoopRequested(wish) && !hasLast);
  const moves = parseVideoEffects(text, isCameraFixed);
  const isStill = moves.camera === 'still' || moves.camera === 'out';
  const length = { seconds, rate: FRAMES_PER_SECOND, isLoop, isStill };
  const plan = { isLoop, moves, title, doers: findActingPeople(text, people as PicturePerson[]), areLampsOut: false };
  if (hasLast) return plan;
  // Parts come before portraits and people: once any of them can move, neither `moments` nor
  // gestures are computed.
  if (parts.length && canMoveAnyPicturePart(parts, text)) {
    // Light, air and lamps are read from what remains of the text, so that something a part
    // already does isn't added again as an effect. The camera still comes from the whole text.
    const left = removePromptPartsShownByPicture(parts, text);
    const { light, air } = parseVideoEffects(left);
    return {
      ...plan,
      parts: computePositionsOfPictureParts(parts, text, length),
      areLampsOut: !isLoop && LIGHTS_GO_OUT.test(left),
      moves: { ...adaptCamera(moves), light, air },
    };
  }
  const areLampsOut = !isLoop && LIGHTS_GO_OUT.test(wish);
  // Without portrait belongings or a description there is nothing that could be posed, so only
  // camera and effects remain.
  if (!had && !isDescribed) return { ...plan, areLampsOut };
  const read = parseEnglishText(text, names);
  const canMeanPerson = ({ kind, noun }: NamedEntity) => kind === 'person' || findDrawingForNoun(noun) === 'person';
  // In a given picture only the supplied names are known. In a drawn one, nouns of the text that
  // mean a person, such as "knight", are names for its people too.
  const own = isGiven ? names : [...names, ...read.named.filter(canMeanPerson).map(({ noun }) => noun)];
  // One entry per frame. `motions` is computed from the same `length`, because both are read with
  // the same index below.
  const all = had ? computePortraitPoses(text, length, { had, names: own }) : undefined;
  const isAlone = people.length < 2;
  // Also treats a picture with no listed people as having one person. With two or more, only face,
  // head and wind movements survive; a given picture keeps everything.
  const played = isGiven ? all : all?.map(isAlone ? alone : calm);
  const motions = isDescribed ? computePositionsInEachFrame(read, { ...length, isGiven, isAlone }) : undefined;
  // A picture of the user must be unchanged at first.
  const gestures = isGiven ? undefined : motions && planGestures(text, read, people);
  // A missing mouth counts as no mood. One person with another mood is enough for the whole group
  // to keep its drawn faces.
  const hasOwnMoods = people.length > 1 && people.some(({ mouth = '' }) => !WITHOUT_MOOD.test(mouth));
  // Checked over the whole video, so that the order of precedence below doesn't flip between
  // frames. For groups it is false, because `calm` has removed these fields.
  const isHandling = played?.some(({ act, thing, brought, stride }) => act || thing || brought || stride);
  // Merges, for frame `i`, each person's gesture with the portrait's movement. Reading
  // `motions![i]` works because gestures exist only when motions do.
  const each = (i: number) =>
    gestures?.map(({ isAsked, at }, person) => {
      const { part = 0 } = motions![i]!;
      const gesture = at(isLoop ? thereAndBack(part) : part);
      // People who don't act in the text get only their gesture, not the movement computed for the
      // portrait.
      const shared = (plan.doers.includes(person) && played?.[i]) || {};
      // The fields are set to undefined after the spread, which removes the mood of the text but
      // leaves the gesture's own `mien`.
      const own = hasOwnMoods ? { ...shared, feel: undefined, mien: undefined, was: undefined } : shared;
      // Until the fire starts, what is on the head has size 0, and the movement from the text is
      // held back too.
      if (part < CATCHES_FIRE && HEAD_CATCHES_FIRE.test(text)) return { ...gesture, atop: { size: 0 } };
      // Both faces are combined, with the gesture winning field by field. If neither has one, it
      // stays undefined instead of becoming an empty object.
      const mien = own.mien || gesture.mien ? { ...own.mien, ...gesture.mien } : undefined;
      // A requested gesture, or one with nothing handled, overrides the calmed movement. Otherwise
      // the movement wins and the gesture loses its hands, which are busy with the thing. `mien`
      // comes last in both cases, so that neither spread replaces the merged face.
      return isAsked || !isHandling
        ? { ...calm(own), ...gesture, mien }
        : { ...gesture, hands: undefined, ...own, mien };
    });
  // Frames come from the portrait if there is one, otherwise from the motions. With neither, the
  // list is empty and `moments` is left out of the plan.
  const moments = (played ?? motions ?? []).map(
    (_, i): PictureStateInVideo => ({
      moved: played?.[i] ?? {},
      ...motions?.[i],
      ...(gestures && { each: roundToVisibleDifference(each(i)) }),
    }),
  );
  // The separate air effect is dropped if the portrait draws it already, or if rain or snow would
  // fall inside a room.
  const isOwnAir =
    moves.air &&
    ((played && hasDrawnAirEffect(played, moves.air)) ||
      (/^(?:rain|snow)$/.test(moves.air) && (order.isIndoors || BEHIND_GLASS.test(text))));
  // With `motions` the requested camera stays as it is. A portrait alone stops drifting only if
  // somebody moves in at least one frame.
  const { stirs, ...shown } = motions ? moves : adaptCamera(moves, moments.some(isGoing));
  return {
    ...plan,
    areLampsOut,
    ...(moments.length && { moments: isDescribed ? holdPosesForSeveralFrames(moments) : moments }),
    moves: {
      ...shown,
      // The artist moves water and hair itself, so that faces and houses stay straight.
      stirs: stirs.filter(one => one === 'fire' || (!motions && one === 'breath')),
      ...(isOwnAir && { air: undefined }),
    },
  };
}

/** The built-in artist can't draw camera angles such as "from above", because it has only one perspective. */
const ANGLE =
  /\b(?:(?:low|high|dutch|extreme)[- ]angles?|(?:seen |shot |filmed )?from (?:high |far )?(?:above|below|behind)|overhead|top[- ]down|bird['’]?s[- ]eye|first[- ]person|pov)\b/gi;

/** Returns the camera angles in a prompt, which the pictures will lack. */
export const findRequestedCameraAngles = (prompt: string) => translateToEnglish(prompt).match(ANGLE) ?? [];

export interface PlannedVideoSegment {
  text: string;
  /** Image prompts for the same picture; the first one that can be drawn is used. */
  pictures: readonly string[];
  /** Clauses that the pictures don't show. */
  missing: readonly string[];
  /**
   * Taken from the full text of the segment. `isMan` is decided once per segment, so all its
   * quotations share the value.
   */
  said: readonly { words: string; isMan: boolean }[];
}

const MAN = /\b(he|man|boy|king|prince|knight|wizard|father|his)\b/i;
const MIN_PICTURE_SECONDS = 3.3;

/**
 * Removes only phrases with nothing left after them: "She smiles and she whispers." becomes "She
 * smiles.", but "she says hello" stays.
 */
const WORDS_BEFORE_SPEECH =
  /,?(?: and)? ?\b(?:he|she|they|it) (?:says?|whispers?|shouts?|asks?|answers?|calls?)\b(?=\s*(?:[.,;:!?]|$))/gi;

export function planVideoSegments({
  prompt,
  seconds,
  isLoop,
}: Pick<VideoPlanRequest, 'prompt' | 'seconds' | 'isLoop'>): PlannedVideoSegment[] {
  const { told: text } = separateTitleFromPrompt(translateToEnglish(prompt));
  // At least one picture: 3 seconds give 1, and 10 seconds give 3, because 10 / 3.3 is 3.03. A
  // loop has just one, whatever its length.
  const max = isLoop ? 1 : Math.max(1, Math.floor(seconds / MIN_PICTURE_SECONDS));
  return splitPromptIntoVideoSegments(rewordPromptForDrawing(text), max).map(text => {
    // Only the image prompts lose this text; `text` and `said` keep the full wording of the
    // segment.
    const seen = removeUndrawableText(text).replace(WORDS_BEFORE_SPEECH, '');
    const { picture, missing } = removeClausesAfterEmbrace(seen);
    return {
      text,
      pictures: stillPicturePromptsFor(picture),
      missing,
      said: findQuotations(text).map(({ words }) => ({ words, isMan: MAN.test(text) })),
    };
  });
}

/**
 * Lists the clauses whose action the picture can't perform. `isAll` is true only if there was at
 * least one expected action and none of them can be shown, so a text without actions gives false.
 */
export function findUnshownActions({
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
  // Loops show only small movements of the picture, so no action is expected.
  if (isLoop && isLoopRequested(translateToEnglish(prompt))) return { missing: [], isAll: false };
  const { told: text } = separateTitleFromPrompt(translateToEnglish(prompt));
  const { events, named } = parseEnglishText(text, names);
  const deeds = events.filter(({ by, isNot, verb }) => {
    // Only the first subject counts. An event without one reads index -1, gets undefined and is
    // dropped, which makes the `!` on the subject below valid.
    const who = named[by[0] ?? -1];
    return who && !isNot && !STAYS.test(verb) && who.kind !== 'weather' && !VIEWER.test(who.noun);
  });
  // `drift` counts as no request and breath as too little, so a text needs another camera
  // movement, light, air, fire or water to pass.
  const isStirred = (text: string) => {
    const { air, light, stirs, camera } = parseVideoEffects(text);
    return Boolean(air || light) || camera !== 'drift' || stirs.some(one => one !== 'breath');
  };
  const unplayed = had ? findUnshowableEvents(text, { had, names }).missed : undefined;
  // The checks go from parts to described motions to portraits, and the first that can show the
  // event settles it.
  const undone = deeds.filter(event => {
    if (canMoveAnyPicturePart(parts, event.told)) return false;
    if (isDescribed && canShowEventByMoving(event)) return false;
    const who = named[event.by[0]!]!;
    const isPerson = who.kind === 'person';
    // In a portrait, only actions of people can be missing. The clauses may be cut differently, so
    // either may contain the other: "waves" and "the girl waves" are the same action.
    if (had) return isPerson && unplayed!.some(one => one.includes(event.told) || event.told.includes(one));
    // Without a portrait, a person's action that got this far is missing; a thing's action is
    // covered if its words cause an effect.
    return isPerson || !isStirred(`${who.told} ${event.told}`);
  });
  return { missing: undone.map(({ told: text }) => text), isAll: undone.length > 0 && undone.length === deeds.length };
}
const STAYS = /^(?:be|stay|remain|have|feel|seem|look|stand|sit|lie|wait)$/;
const VIEWER = /^(?:camera|viewer|shot|picture|video|we|you|I)$/;

/**
 * "A dog" introduces something the picture may lack, while "the dog" refers to something known.
 */
const WORDS_BEFORE_NEW_THINGS = /^(?:an?|one|two|three|four|five|six|some|many|several|hundreds|dozens) /i;

/**
 * `isLoop` isn't passed on, so even a looping prompt has its actions checked. Close portraits with
 * names have a test of their own; otherwise the text must introduce no new thing except weather. A
 * text that names nothing passes.
 */
export function isPromptShownByPicture({
  prompt,
  names = [],
  ...known
}: DrawnPictureFacts & Pick<VideoPlanRequest, 'prompt'>): boolean {
  const { told: text } = separateTitleFromPrompt(translateToEnglish(prompt));
  if (findUnshownActions({ prompt, names, ...known }).missing.length) return false;
  const { had } = known;
  if (had && !had.isFar && names.length) return isCloseViewSufficient(text, { had, names });
  return parseEnglishText(text, names).named.every(
    one => one.kind === 'weather' || !WORDS_BEFORE_NEW_THINGS.test(one.told),
  );
}
