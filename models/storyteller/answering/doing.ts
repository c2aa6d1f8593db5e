import type { Common, Done, Roll } from '../../../world/story';
import { kindsOf } from '../../language/ancestry';
import { upperFirst } from '../../language/pronouns';
import { isGone, isNeeded } from '../facts';
import { knownGift, storyOfDeed } from '../knowing';
import { moveMeant } from '../moves';
import { calledName } from '../names';
import type { Page } from '../page';
import { asWritten, isDeadly, momentOf, plainDeed, staysThere, tellsAll } from '../plainly';
import { allMeanings, bareDeed, meaningIn, type Reading } from '../reading';
import { isHazard } from '../written/dice';
import { isBid, noticed } from './noticed';
import { type Answer, reaction } from './reactions';
import { said } from './saying';

/** What the dice decide when somebody dares it, what it is called on their card, and what comes of failing. */
export const dares: Partial<Record<Done, [string, string]>> = {
  climb: ['Get up there', 'You get halfway, and come down again faster.'],
  jump: ['Make the jump', 'You land short of it, on your hands and knees.'],
  steal: ['Take it unseen', '{Who} has seen your hand, and looks at it until you take it back.'],
  hide: ['Stay unseen', '{Who} looks straight at you.'],
  fight: ['Land the blow', '{Who} steps aside, and you hit the air.'],
  pretend: ['Be believed', '{Who} does not believe a word of it.'],
};

export type Dice = (roll: Roll) => boolean;

/** A deed that is told in the player's own words, for want of surer ones. */
export const written = ({ part, reading, spelled }: Page): string | undefined =>
  part && !part.to && !part.isQuoted ? asWritten(reading.deed ? bareDeed(part.text) : part.text, spelled) : undefined;

/** "I leave the room", "I jump out of the car" */
const leavingPlace =
  /^(?:i(?:'m| am)? )?(?:(?:just )?(?:leave|leaving|quit|exit|abandon)|(?:jump|leap|dive) (?:out of|off)) (?:the|this|that|his|her|your) (?:\p{L}+ )?(\p{L}+)(?: (?:now|immediately|quietly|at once|for good))?$/u;
const places =
  /^(?:room|building|vehicle|conveyance|dwelling|institution|establishment|settlement|municipality|facility|land)$/;
const isPlaceLeft = (text: string) => {
  const place = leavingPlace.exec(text)?.[1];
  return place !== undefined && kindsOf(place).some(kind => places.test(kind));
};

export const isLeaving = ({ deed, clause, text }: Reading) =>
  deed !== undefined &&
  (isPlaceLeft(text) || momentOf(deed, false, Boolean(clause?.object) && !/\bhome\b/.test(text)) === 'left');

/** Whoever goes home is told how they come back: the story isn't over. */
export const left = (page: Page, reading: Reading): Answer => {
  const plain = /\bhome\b/.test(reading.text) ? 'You go home.' : (plainDeed(reading) ?? 'You go.');
  return { text: `${plain} ${page.moment('left')}`, isAnswer: true, isSpoken: true };
};

/** Half a sentence: "You bite the painted", "You put in the goal", "You cut a small slice of". Better none. */
const halved =
  /^You (?:(?:put|hand|throw|lay|bring) (?:in|up|to|into|at|on|with)\b|look in the eye|hand your (?:eyes|face|head|mouth)\b)|\b(?:the|an?|my|your|his|its|their|of|and|or|with|for|from|than|as|like|every|no|some)\.$|\b(?:the|an?|your|his|her|their) \p{L}{3,}ed\.$|\bsaying (?:come|go|get|look|sit|stand)\.$/u;

/** What is told of one thing, for several. */
const agreeing = (line: string | undefined, thing: { isMany: boolean } | undefined) =>
  thing?.isMany ? line?.replace(/\b(of|on to|on|at|with|need|holds?|takes?) it\b/g, '$1 them') : line;

/** "It is damp" needs one thing that it is said of. */
const isOfThing = (line: string, moment: Common, thing: { isMany: boolean; isSomebody: boolean } | undefined) =>
  !/^(?:looked|taken|made|broken)$/.test(moment) ||
  (thing !== undefined && !thing.isMany && !thing.isSomebody) ||
  !/(?:^|[.!?] )It(?:’s)? (?!takes\b|was (?:you|a moment)\b)/.test(line);

/** Whom the story calls "Miss Marsh" is never merely Marsh. */
const withTitles = ({ here }: Page, line: string) =>
  here.reduce((told, role) => {
    const called = calledName(role);
    const [title = '', name] = called.split(' ');
    return name && /^(?:Mrs?|Miss|Dr|Lady|Lord|Master|General|Little|Old)$/.test(title) && !told.includes(called)
      ? told.replace(`the ${name}`, () => name).replace(name, () => called)
      : told;
  }, line);

/** "You light the thing": which? */
const pointless =
  /\b(?:the|that|this) (?:things?|stuff|ones?)\b(?! (?:under|underneath|behind|inside|below|beneath|above|in|on|by|with|who|that|which|from)\b)/;

/** Whoever is followed doesn't stay behind and watch. */
const followed = [
  '{Who} slows down a little, and doesn’t say why.',
  '{Who} looks round once, to see whether you’re still there.',
  '“Keep up,” says {who}, and goes slower.',
];

/** And whoever is hidden doesn't watch anybody go. */
const hidden = [
  '{Who} keeps as still as can be.',
  '“Can you see my feet?” says {who}.',
  '{Who} has stopped breathing, so as to help.',
];

/** Whoever is taken home is no longer here, where the story goes on: that is promised, and still to come. */
const takenAway =
  /^(?:take|bring|carry|walk|drive|lead|row|drag|fly|get) (?:[\p{L}’']+ ){1,4}?(?:home|away|out of here|back (?:home|to)|to (?:his|her|their|my) \p{L}+)\b/u;

/** Where the story can't follow, unless it goes there by itself. */
const elsewhere =
  /\b(?:downstairs|upstairs|outside|away|out (?:into|of|onto) the|(?:into|to) the (?:sea|water|river|woods?|forest|street|night|fog|snow|rain|hills|desert|pub|shops?|kitchen|garden|roof))\b/;

const ringing = /^(?:i )?call (?:for )?(?:the |an? )?(?:police|cops|ambulance|fire brigade|taxi|cab)\b/;

/** What comes of a deed: told plainly, and then what it does here. */
export function done(page: Page, named: Done, isFull: boolean, roll: Dice): Answer {
  // Nobody shouts for the police to join in.
  const deed = ringing.test(page.reading.text) ? 'phone' : named;
  const { clause } = page.reading;
  // "Help her close the shop" and "give up the baker" are told whole.
  const sure =
    page.telling.lore &&
    (deed === 'help' || /^(?:i )?(?:give up|let go of)\b/.test(page.part?.text ?? '')) &&
    written(page)
      ? undefined
      : plainDeed(page.reading, true);
  // Whatever is written is told as "it".
  const isWhole = (told: string) => deed === 'write' || tellsAll(page.part?.text ?? page.reading.text, told);
  const isSure = sure !== undefined && isWhole(sure);
  const asTyped = isSure ? undefined : written(page);
  const told = (isSure ? sure : undefined) ?? asTyped ?? plainDeed(page.reading);
  // "You put on a hat" is whole, and "you put in the goal" is not. Of half a sentence nothing is said back.
  const isHalf = (line: string) =>
    halved.test(clause?.particle ? line.replace(` ${clause.particle} `, () => ' ') : line);
  const whole = told && (isHalf(told) || pointless.test(told) || !isWhole(told)) ? undefined : told;
  const plain = whole && withTitles(page, whole);
  // The next scene may begin with just that.
  if (plain && page.follows?.startsWith(plain)) return { isAnswer: true };
  // Whoever leaves the tap running has given it to nobody.
  const isLeftSo = /^(?:i )?leave .{1,40} (?:\p{L}+ing|open|shut|on|off|alone|there|here|be)$/u.test(page.reading.text);
  // "Take my coat" is for whoever is spoken to.
  if (deed === 'give' && !clause?.to && !isLeftSo) page.isDoneToThem = true;
  const thing = clause?.object;
  // "I hold your claw" is done to whoever has it.
  if (thing?.told.startsWith('{who}’s ')) page.isDoneToThem = true;
  // "There is mud on it" is not said of people.
  const isOfOthers = thing?.isSomebody && !page.isDoneToThem;
  const made = isOfOthers || isLeftSo ? undefined : momentOf(deed, page.isDoneToThem, Boolean(thing));
  // "Drop to my knees" drops nothing, and leaves no pieces.
  // Whoever takes their hat off has taken nothing.
  const isOff = deed === 'take' && clause?.particle === 'off';
  // Nothing that is only held goes into a pocket, and neither does a staircase.
  const isLeftThere =
    made === 'taken' && (/^(?:hold|keep)$/.test(clause?.verb ?? '') || (thing && staysThere(thing.head)));
  const moment =
    made && ((asTyped && /^(?:made|taken|broken|eaten)$/.test(made)) || isOff || isLeftThere) ? 'played' : made;
  // Nobody admires washed feet.
  const isOwn =
    moment === 'made' &&
    /^your (?:\p{L}+ )?(?:hands?|face|feet|foot|hair|nose|eyes?|teeth|shoes|boots|mouth)$/u.test(thing?.told ?? '');
  if (thing && isGone(page, thing))
    return {
      text: `{Thing} ${thing.isMany ? 'are' : 'is'} gone.`.replace('{Thing}', () => upperFirst(thing.told)),
      isAnswer: true,
    };
  // What a plot that somebody has written needs again, nobody can tell.
  if (
    !page.telling.lore &&
    plain &&
    moment &&
    /^(?:broken|given|eaten)$/.test(moment) &&
    deed !== 'taste' &&
    isNeeded(page, thing)
  )
    return {
      text: `${plain.replace('You ', 'You try to ')} ${agreeing(page.moment('needed'), thing)}`,
      isAnswer: true,
    };
  // Whoever sets a house on fire is not told what it looks like.
  const reacted = page.telling.lore?.reacts(page);
  const own = (moment === 'given' ? knownGift(page) : undefined) ?? (reacted ? undefined : storyOfDeed(page));
  // Whoever goes out to the pear tree has not left the story.
  const isGoing = !page.telling.lore || /\b(?:home|away|leave|quit|escape)\b/.test(page.reading.text);
  if (!own && isGoing && isLeaving(page.reading)) return left(page, page.reading);
  if (own) {
    page.use(own);
    page.isAnswered = true;
    const isTold = !plain || own.startsWith('You ');
    return { text: isTold ? own : `${plain} ${own}`, isAnswer: true, isSpoken: own.includes('“') };
  }
  const meant = reacted || !page.part ? undefined : moveMeant(page, page.part);
  if (meant) {
    page.isAnswered = true;
    return { text: page.use(meant), isAnswer: true, isSpoken: true };
  }
  // What can't be told was no deed, or none that was understood.
  if (!plain)
    return told && isFull
      ? { text: noticed(page, deed, false) ?? (made && reaction(page, made)), isAnswer: true, isSpoken: true }
      : said(page);
  if (page.isDoneToThem && !page.who.isSilent && isDeadly(page.reading))
    return {
      text: `${plain.replace('You ', 'You try to ')} ${reaction(page, 'hurt')}`,
      isAnswer: true,
      isSpoken: true,
    };
  if (!page.telling.lore && thing?.isSomebody && takenAway.test(bareDeed(page.part?.text ?? '')))
    return {
      text: `${(written(page) ?? plain).replace('You ', 'You promise to ')} ${reaction(page, 'kind')}`,
      isAnswer: true,
      isSpoken: true,
    };
  page.hasGone ||= /^(?:go|swim|leave)$/.test(deed) && elsewhere.test(page.reading.text);
  // "I take the hat and put it on" was told whole.
  const isToldOf = allMeanings(page.foreseen).has([...meaningIn(page.reading.verb ?? '').words][0] ?? '');
  if (isToldOf && !page.part?.isFirst && /\b(?:it|them)\b/.test(page.part?.text ?? '')) return {};
  const dared = dare(page, deed, plain, roll);
  if (dared !== undefined) return { dared, isAnswer: true };
  const isSeen = isFull && !page.leadsOn;
  const isFitting = (line: string) => moment === undefined || isOfThing(line, moment, thing ?? clause?.place);
  const line =
    reacted ??
    (page.isDoneToThem && !page.who.isSilent
      ? page.fresh(deed === 'follow' ? followed : deed === 'hide' && thing?.isSomebody ? hidden : undefined)
      : undefined) ??
    (isSeen && moment && !isOwn && !isBid(page) ? agreeing(reaction(page, moment, isFitting), thing) : undefined) ??
    (isSeen && !page.telling.lore ? noticed(page, deed) : undefined);
  const isAround = deed === 'look' && !page.reading.noun && !thing && !clause?.place && !clause?.to;
  const find = isAround ? page.fresh(page.telling.tale.finds) : undefined;
  return {
    text: [plain, find ?? line].filter(Boolean).join(' '),
    isAnswer: Boolean(line),
    isSpoken: Boolean(line?.includes('“')),
  };
}

/** Something dared succeeds or fails, where dice are thrown; what has failed once in a scene is closed. */
function dare(page: Page, deed: Done, plain: string, roll: Dice): boolean | undefined {
  const { dice } = page.telling;
  // What its author has dice thrown for, and whatever the player wants to throw for, once.
  const isThrown = dice && !page.steps.some(step => 'call' in step && step.call.name === 'roll_dice');
  if (dice && !isThrown) return undefined;
  const isMeant = isThrown && (dice.isAsked || isHazard(dice, page.part?.text ?? ''));
  const own: [string, string] | undefined = isMeant
    ? [upperFirst(plain.replace(/^You |\.$/g, '')), `${plain.replace('You ', 'You try to ')} It does not work.`]
    : undefined;
  const [label, lose] = own ?? dares[deed] ?? [];
  // Nobody falls off the back seat of a car.
  const isInto =
    deed === 'climb' && /^(?:into|in|inside|out of|under)$/.test(page.reading.clause?.place?.preposition ?? '');
  const isAimed = !isInto && (deed !== 'fight' || page.isDoneToThem);
  if (!label || !lose || !isAimed || !page.can('roll_dice')) return undefined;
  const moment = momentOf(deed, page.isDoneToThem, Boolean(page.reading.clause?.object));
  const win = [plain, moment && reaction(page, moment)].filter(Boolean).join(' ');
  return roll({ for: label, dc: 8, win, lose });
}
