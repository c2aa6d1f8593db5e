/*
 * Reads a prompt as a series of events that a portrait can show and computes the person's pose for
 * each frame. Parsed events are resolved to roles and matched with movements, and clauses that
 * this leaves over are searched for known phrases. The resulting courses, in the order of the
 * text, share the length of the video, and each one starts from the pose that the previous ones
 * left. The same reading also answers which clauses can't be shown, while a separate, stricter
 * test on the parsed text decides whether a close view is enough.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import type { PortraitAddition } from '../../../art/covers/posters/portraitAdditions';
import type { PortraitBelongings } from '../../../art/covers/posters/portraitBelongings';
import type { PersonMovement } from '../../../art/heads/personMovementTypes';
import { parseEnglishText } from '../../language/grammar';
import { easeInOut, progressWithin } from '../easing';
import { parseVideoEffects } from '../videoEffects';
import { type PortraitVideoSettings, roundToVisibleDifference, splitPromptIntoClauses } from './clauses';
import { isVisibleFromDistance, walkingMovement } from './distantPeople';
import {
  airEffectMovement,
  belongingMovementForEvent,
  entranceMovement,
  hairAndGlassesMovement,
  movementForPaintingOverScreen,
  weatherMovement,
} from './eventMovements';
import { findMovementFunctionForThing, handled } from './handling';
import { clothingRemovalMovement, movementsForVerbsWithoutObject } from './movementsForVerbsWithoutObject';
import { portraitActions } from './portraitActions';
import {
  interpolatePoses,
  joinMovements,
  keepLastingPoseChanges,
  listMovementSteps,
  moveAndHold,
  moveAndReturn,
  type PoseMovement,
} from './poseMovements';
import { findEntityRoleInPortrait, type PortraitPerson, type ResolvedEvent, resolveEventRoles } from './roles';

export interface PortraitContent {
  had?: PortraitBelongings;
  names?: readonly string[];
  /** The portrait was drawn for this video, so its first frame can differ from the original portrait. */
  isDrawn?: boolean;
}

/**
 * Stands in where no belongings are given, so that the code below can read `things` and the flags
 * without checks.
 */
const NOTHING: PortraitBelongings = {
  things: [],
  isHatted: false,
  isPatched: false,
  hasGlasses: false,
  isBearded: false,
};

/**
 * Moments of the video, as shares of its length: start of the movement, end of the movement, and the moment at which a
 * loop begins to return to its first frame.
 */
const [FIRST, LAST, CLOSING] = [0.07, 0.97, 0.82];
/**
 * Blinks are placed by share of the video, but `BLINK_S` is in seconds, so a blink lasts equally
 * long in short and long videos.
 */
const BLINKS = [0.3, 0.66];
const BLINK_S = 0.3;

const PUT_OUT =
  /\b(?:blow|puff|put|snuff)\w* (?:it |the (?:\w+ )?\w+ )?out\b|\bextinguish|\b(?:candle|flame|light|lamp|lantern)\b[^.,;]{0,16}\b(?:goes|went|go|blown) out\b|\bblows? out\b/i;

/**
 * Compares in both directions because a clause can be longer or shorter than the event found in
 * it. An empty text is contained in every other and therefore matches.
 */
const isEitherInOther = (one: string, other: string) => {
  const [a, b] = [one.toLowerCase(), other.toLowerCase()];
  return a.includes(b) || b.includes(a);
};

/**
 * `told` is more than a label: it tells which clauses are already covered and gives the event its
 * place in the order.
 */
interface Played {
  told: string;
  course: PoseMovement;
}

/**
 * Fallback that works on the words alone. A light that goes out by itself needs no movement, so
 * the person holds still and just the lasting change remains. Otherwise the first matching phrase
 * decides.
 */
function findMovementWithoutObject(clause: string): PoseMovement | undefined {
  const isOut = PUT_OUT.test(clause);
  if (isOut) return /\b(?:blow|puff|snuff)/i.test(clause) ? blownOut : { ...moveAndHold({}), leaves: { isOut } };
  return portraitActions.find(([said]) => said.test(clause))?.[1](clause);
}

const blownOut: PoseMovement = {
  ...moveAndReturn({ mien: { lips: 'round' }, near: 1.06, lean: 4 }),
  leaves: { isOut: true },
  // Smoke rises from 0.9 seconds, after the breath, until 3.4 seconds, and its own clock starts at
  // zero.
  around: since =>
    since < 0.9 || since > 3.4 ? [] : [{ air: 'steam', by: 'thing', y: -40, size: 0.5, since: since - 0.9 }],
};

/**
 * A row may decline by returning undefined although its verb matches, and then the next rows are
 * tried.
 */
function firstOf(rows: typeof movementsForVerbsWithoutObject, one: ResolvedEvent): PoseMovement | undefined {
  for (const [verbs, does] of rows) {
    const course = verbs.test(one.event.verb) ? does(one) : undefined;
    if (course) return course;
  }
  return undefined;
}

const SHOWN_AS_WEATHER = /^(?:leave|fall|snow|rain|drift|float|swirl|blow)$/;

/**
 * Chooses the movement for one event by a series of tests from special to general. The two empty
 * results differ: `moveAndHold({})` claims the event and keeps the person still, so that "doesn't
 * laugh" isn't searched again for "laugh", while undefined leaves the clause to the fallback in
 * `readIn`.
 */
function played(one: ResolvedEvent, sitter: PortraitPerson): PoseMovement | undefined {
  const { event, by, what } = one;
  const { told: text, verb, isNot, phase } = event;
  // Negated events and those that stop are not shown. "Can't stop laughing" is both, so the person laughs.
  if (isNot !== (phase === 'stop')) return isNot ? moveAndHold({}) : undefined;
  if (PUT_OUT.test(text)) {
    // Handles a thing that must first be brought into the picture. For others, undefined leads to
    // the fallback, which blows at what is already there.
    const moves = what?.is === 'other' ? findMovementFunctionForThing(what) : undefined;
    if (!moves) return undefined;
    // Used in all three stages, so the thing stays in place while the face changes.
    const lit = moves({ held: 1, y: -160 });
    const blows = joinMovements(
      [0, 0.3, lit],
      [0.36, 0.5, { ...lit, mien: { lips: 'round' }, near: 1.05, lean: 3 }],
      [0.66, 0.9, { ...lit, feel: 'grin', near: 1, lean: 0 }],
    );
    // A portrait drawn for the video can start with the thing already in hand, and `begins`
    // supplies that pose.
    return { ...blows, begins: lit, leaves: { isOut: true } };
  }
  // Falling snow or leaves aren't something the person does, so the pose stays still. Sentences
  // with "he" or "she", the person's own things, and wind or storm go on, because they may need a
  // real movement.
  if (
    SHOWN_AS_WEATHER.test(verb) &&
    !/^s?he\b/i.test(text) &&
    by.is !== 'thing' &&
    by.is !== 'atop' &&
    parseVideoEffects(text).air &&
    !/^(?:wind|storm)/.test('noun' in by ? by.noun : '')
  )
    return moveAndHold({});
  // Walking is tried for people seen from afar, and before the tests for things, so it takes
  // precedence over what they handle on the way.
  const way = sitter.had.isFar && by.is === 'self' ? walkingMovement(event) : undefined;
  if (way) return way;
  const nature = 'noun' in by ? weatherMovement(by.noun, one) : undefined;
  if (nature) return nature;
  const dressed = clothingRemovalMovement(one);
  if (dressed) return dressed;
  if (by.is === 'thing' || by.is === 'atop') return belongingMovementForEvent(by, one);
  if (by.is === 'part') return hairAndGlassesMovement(by.noun, one);
  if (by.is === 'other') return airEffectMovement(by.noun, text) ?? entranceMovement(by, one);
  if (by.is === 'nobody') return airEffectMovement(by.noun, text);
  if (by.is !== 'self') return undefined;
  // Chewing gum is in the mouth, so it isn't held in a hand.
  if (/\bgum\b/i.test(text)) return findMovementWithoutObject(text);
  // From specific to general: painting over the screen, then using a thing, then verbs that need
  // no object.
  const own =
    movementForPaintingOverScreen(one) ?? handled(one, sitter) ?? firstOf(movementsForVerbsWithoutObject, one);
  // Looks at the object first and then at the prepositional phrases, so the first living being in
  // that order is the one that enters.
  const company = [what, ...one.where.map(({ role }) => role)].find(role => role?.is === 'other' && role.isAlive);
  if (company?.is !== 'other') return own;
  // An animal that isn't in the picture must enter first, as in "stops a duck".
  const comes = entranceMovement(company, {
    ...one,
    event: { ...event, verb: 'come', told: company.noun, particle: undefined },
    where: [],
    what: undefined,
  });
  // The animal's name is replaced by "it", so that the phrases are matched by the action and not
  // by the name. Escaping keeps special characters in the name from changing the pattern.
  const does =
    own ?? findMovementWithoutObject(text.replace(new RegExp(`\\b${escapeRegExp(company.noun)}\\w*`, 'i'), 'it'));
  // Both halves are required: if the animal can't enter or the person has nothing to do, the event
  // isn't shown at all.
  return (
    does &&
    comes && {
      ...does,
      // Both movements can add things around the person, and a plain spread would lose one of the
      // two lists.
      around: (...at) => [...(does.around?.(...at) ?? []), ...(comes.around?.(...at) ?? [])],
    }
  );
}

const MAX_WORDS_WITHOUT_EVENT = 4;
/**
 * A short clause such as "falling snow" can be a mere mention of something visible. In longer ones
 * a single word says too little, so they are skipped.
 */
const seenIn = (clause: string) => {
  const words = clause.toLowerCase().split(' ');
  return words.length > MAX_WORDS_WITHOUT_EVENT ? undefined : words.flatMap(word => airEffectMovement(word) ?? [])[0];
};

function findShowableEvents(text: string, sat: PortraitContent): readonly Played[] {
  const all = readIn(text, sat);
  return sat.had?.isFar ? all.filter(({ course }) => isVisibleFromDistance(course)) : all;
}

/**
 * Works in two passes: events from the parser first, then the clauses that no shown event covers.
 * An event without a movement leaves its clause open for the second pass.
 */
function readIn(text: string, { had = NOTHING, names = [] }: PortraitContent): readonly Played[] {
  const read = parseEnglishText(text, names);
  const sitter = { had, names };
  const events = read.events.flatMap(event => {
    const course = played(resolveEventRoles(event, read, sitter), sitter);
    return course ? [{ told: event.told, course }] : [];
  });
  const left = splitPromptIntoClauses(text).flatMap(clause => {
    if (events.some(one => isEitherInOther(one.told, clause))) return [];
    // The parser has found an event in this clause, but not its subject, so the clause names no visible thing.
    const isDone = read.events.some(event => isEitherInOther(event.told, clause));
    const course = (isDone ? undefined : seenIn(clause)) ?? findMovementWithoutObject(clause);
    return course ? [{ told: clause, course }] : [];
  });
  // Restores the order of the text, because the two passes are joined one after the other. A text
  // that isn't found literally gives −1 and comes first, and equal positions keep their order,
  // with parsed events before clauses.
  const at = (one: Played) => text.indexOf(one.told);
  return [...events, ...left].toSorted((a, b) => at(a) - at(b));
}

const CLOSE_VIEW_ACTIONS =
  /^(?:drink|sip|slurp|gulp|eat|bite|nibble|munch|chew|taste|lick|swallow|smell|sniff|kiss|blow|puff|smoke|breathe|exhale|play|strum|read|knit|write|raise|lift|hold|show|offer|present|wave|salute|nod|shake|laugh|giggle|chuckle|cackle|smile|grin|smirk|beam|cry|weep|sob|sneeze|cough|yawn|sigh|sing|hum|shout|scream|yell|roar|whisper|say|speak|talk|tell|mutter|ask|answer|wink|blink|look|glance|stare|gaze|peer|see|notice|hear|listen|turn|tilt|lean|roll|close|shut|open|squint|think|ponder|frown|scowl|glare|growl|snarl|pout|glow|put|wear|take|remove|adjust|fix|sleep|snore|doze|spin|twirl|juggle|point|thank|greet|pray|swear|tremble|shiver|shudder|sweat|blush|rub|scratch|stroke|brush|touch|cover|hug|fan|stick|gasp|cheer|toast|vanish|fade|pet|feed|light|throw|toss|apologi[sz]e|get|become|be|seem|feel|start|stop|keep|try|hiccup|burp|whistle|recite|introduce)$/;
const MOVES_BY_ITSELF =
  /^(?:fall|slide|slip|fly|blow|move|wave|flow|shake|tremble|glow|shine|sparkle|light|land|sit|come|steal|snatch|bite|peck|lick|float|flutter|circle|swim|pop|appear|drop|roll|run|open|close|flicker|burn|twitch|turn|go|show|melt|spin)$/;
/** Maximum number of events and of words in prompts for a close view; longer ones need a wider picture. */
const [MAX_EVENTS, MAX_WORDS] = [3, 22];
/** Maximum height of an animal or thing that fits beside a face, relative to an adult. */
const COMPANY_HIGH = 0.6;

/**
 * Answers true only if every test passes, so a doubtful prompt gets the wider picture. The text
 * must be short, each named thing must have a place in a close view, and each event must be
 * visible there.
 */
export function isCloseViewSufficient(text: string, { had = NOTHING, names = [] }: PortraitContent, place = '') {
  const read = parseEnglishText(text, names);
  const sitter = { had, names };
  if (read.events.length > MAX_EVENTS || text.split(/\s+/).length > MAX_WORDS) return false;
  const bonds = [...read.events.flatMap(({ where }) => where), ...read.named.flatMap(one => one.bonds)];
  // In parsed events `by` and `what` are lists of ids, unlike the roles of the same names in
  // resolved events. Ids from prepositional phrases and bonds count as used too.
  const used = new Set([...read.events.flatMap(({ by, what }) => [...by, ...what]), ...bonds.map(({ id }) => id)]);
  const isThere = read.named.every(one => {
    const role = findEntityRoleInPortrait(one, sitter);
    // Something outside the portrait must take part in the text and be lower than 0.6 of an adult.
    // A cat that is merely named but not used fails.
    if (role.is === 'other') return used.has(one.id) && role.high < COMPANY_HIGH;
    if (role.is !== 'nobody') return true;
    const isPlace = one.kind === 'place' || place.includes(one.noun) || airEffectMovement(one.noun) !== undefined;
    return isPlace || /^(?:weather|time|idea)$/.test(one.kind);
  });
  // At least one event must belong to the person, their things or their surroundings. If others do
  // everything, a portrait would miss the point.
  const isTheirs = read.events.some(event => resolveEventRoles(event, read, sitter).by.is !== 'other');
  return (
    isThere &&
    (isTheirs || !read.events.length) &&
    read.events.every(event => {
      const { by, what } = resolveEventRoles(event, read, sitter);
      // A thing that is thrown at the camera is visible from close by, but one that is thrown into a sink is not.
      if (/^(?:throw|toss)$/.test(event.verb)) return /\b(?:camera|viewer|me|us|you)\b/i.test(event.told);
      // Without "off", taking is visible here as a sip or bite, but not as picking something up
      // elsewhere.
      if (event.verb === 'take' && event.particle !== 'off')
        return /\b(?:sip|bite|lick|gulp|swig|sniff)\b/i.test(event.told);
      if (event.verb === 'give') return /\bthumbs?\b/i.test(event.told);
      if (by.is === 'self')
        return CLOSE_VIEW_ACTIONS.test(event.verb) && !(what?.is === 'other' && what.high >= COMPANY_HIGH);
      // Events whose subject has no role in the picture don't count against the close view, since
      // there is nothing to miss.
      return by.is !== 'nobody' ? MOVES_BY_ITSELF.test(event.verb) : true;
    })
  );
}

const ACTION_OF_KNOWN_SUBJECT = /^(?:s?he|they|it|his|her|their|its) [\w' ]/i;

/**
 * A clause counts as shown by a movement, by an effect in the air or light, or by a camera setting
 * other than "drift". `missed` lists just the clauses that begin with a pronoun, and `isAll` is
 * also true for a text without clauses.
 */
export function findUnshowableEvents(text: string, sat: PortraitContent = {}) {
  const clauses = splitPromptIntoClauses(text);
  const all = findShowableEvents(text, sat);
  const isShown = (clause: string) => {
    const { camera, air, light } = parseVideoEffects(clause);
    return all.some(one => isEitherInOther(one.told, clause)) || Boolean(air || light) || camera !== 'drift';
  };
  return {
    missed: clauses.filter(one => ACTION_OF_KNOWN_SUBJECT.test(one) && !isShown(one)),
    isAll: !clauses.some(isShown),
  };
}

export function computePortraitPoses(
  text: string,
  { seconds, rate, isLoop }: PortraitVideoSettings,
  sat: PortraitContent = {},
): PersonMovement[] {
  const courses = findShowableEvents(text, sat).map(one => one.course);
  // Movements that only happen around the person need no time of their own.
  const steps = courses.filter(one => one.way(1) > 0 || one.way(0.5) > 0).length || 1;
  // With three steps each gets 0.9 / 3 = 0.3 of the video, so they start at 0.07, 0.37 and 0.67.
  // The fallback of one step above prevents a division by zero.
  const share = (LAST - FIRST) / steps;
  const count = Math.max(2, Math.round(seconds * rate));
  // If the portrait already exists, the first frame must match it, so the starting poses are used
  // only for one drawn for this video. Later courses override earlier ones.
  const begun: PersonMovement = sat.isDrawn ? Object.assign({}, ...courses.map(one => one.begins)) : {};
  return Array.from({ length: count }, (_, frame) => {
    const part = frame / count;
    // Strength of everything in a loop: 1 until 0.82 of the video, then falling to 0 at 0.97, so
    // the last frames match the first.
    const open = isLoop ? 1 - easeInOut(progressWithin(part, CLOSING, LAST)) : 1;
    const around: PortraitAddition[] = [];
    let step = 0;
    // Folds the courses in order, each starting from the pose of the one before. The sequence
    // therefore matters, and `step` must advance inside this callback.
    const now = courses.reduce<PersonMovement>((before, course) => {
      const { way, leaves, around: others, isLasting } = course;
      // A course without a movement of its own shares the slot of the next one. After the last
      // step the index is capped, so such a course runs with the last movement and not beyond the
      // end.
      const from = FIRST + Math.min(step, steps - 1) * share;
      if (way(1) > 0 || way(0.5) > 0) step++;
      const own = progressWithin(part, from, from + share);
      const next = listMovementSteps(course).reduce((then, { to, way: go, span: [start, till] = [0, 1] }) => {
        // Here `begun` is a moment, unlike the pose of the same name outside. `to` receives the
        // seconds since this moment, never a negative number.
        const begun = from + start * share;
        const done = progressWithin(part, begun, from + till * share);
        return interpolatePoses(then, to(Math.max(0, part - begun) * seconds), done && go(done) * open);
      }, before);
      // Additions end with their step unless the course is lasting, as with music that continues
      // under the next event.
      if (others && part > from && (isLasting || own < 1)) {
        const since = (part - from) * seconds;
        around.push(
          ...others(since, own && way(own) * open, own).map(one => ({ ...one, opacity: (one.opacity ?? 1) * open })),
        );
      }
      // A lasting change appears halfway through its step, when the gesture hides the switch. In a
      // loop it is dropped again once `open` falls to 0.5, so the video returns to the original
      // look.
      return own * open > 0.5 && leaves ? keepLastingPoseChanges(next, leaves) : next;
    }, begun);
    // Distance from the middle of a blink, divided by half its length: 0 is closed and 1 is the
    // edge. At 0.06 seconds from the middle this is 0.4, and the eyes are open by 0.4 ** 1.5,
    // about 0.25.
    const blink = BLINKS.map(at => Math.abs((part - at) * seconds) / (BLINK_S / 2)).find(one => one < 1);
    // An expression already sets the face, and `mien` from a blink would replace it, so blinks are
    // left out then. The opening frames also stay without one.
    const isBlinking = blink !== undefined && !now.feel && !now.mien && part > FIRST;
    // A person or thing that has entered stays in the picture; if later events mention it again, it is drawn only once.
    const present = around.filter(
      ({ thing }) => !thing || around.find(one => one.thing?.name === thing.name)?.thing === thing,
    );
    return roundToVisibleDifference({
      ...now,
      ...(isBlinking && { mien: { open: blink ** 1.5 } }),
      ...(present.length && { around: present }),
    });
  });
}
