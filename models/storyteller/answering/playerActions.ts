import type { CommonActionKind, DiceCheck, PlayerActionKind } from '../../../world/story';
import { hypernymsOfNoun } from '../../language/hypernyms';
import { upperFirst } from '../../language/pronouns';
import { narrationNameOf } from '../names';
import {
  isDeadlyAction,
  isImmovableThing,
  isWholeActionNarrated,
  narrateActionPlainly,
  narratePlayerClause,
  reactionKindOfAction,
} from '../plainNarration';
import { findPhraseMeaning, meaningsOfAllWords, type ParsedMessage, removeActionSubject } from '../reading';
import type { ReplyInProgress } from '../replyInProgress';
import { findGiftReaction, findStoryLineForAction } from '../storyAnswers';
import { isThingDestroyed, isThingNeededLater } from '../thingsUsedByPlayer';
import { findReactionLine, type MessagePartAnswer } from './reactions';
import { answerStatement } from './statementAnswers';

/** "I offer him three quid for the dragon" is an offer: nothing changes hands yet. */
const isPriceOffer =
  /\b(?:offer|bid|give|pay) (?:\S+ ){1,5}?(?:quid|pounds?|pence|euros?|dollars?|bucks|coins?|gold|silver|money|crowns?) for (?!him\b|her\b|them\b|me\b)\p{L}/u;

const triedDoor = /^(?:i )?try (?:to open )?(?:the|his|her) (?:\p{L}+ )?(?:door|handle|gate|hatch|lid|drawer|window)$/u;

/** Actions that need a dice roll: the label on the dice card, and the text for a failure. */
export const diceCheckTextsByAction: Partial<Record<PlayerActionKind, [string, string]>> = {
  climb: ['Get up there', 'You get halfway, and come down again faster.'],
  jump: ['Make the jump', 'You land short of it, on your hands and knees.'],
  steal: ['Take it unseen', '{Who} has seen your hand, and looks at it until you take it back.'],
  hide: ['Stay unseen', '{Who} looks straight at you.'],
  fight: ['Land the blow', '{Who} steps aside.'],
  pretend: ['Be believed', '{Who} does not believe a word of it.'],
};

export type DiceCheckRoller = (roll: DiceCheck) => boolean;

export const narrateInPlayersWords = ({ part, parsedPart, findNameSpelling }: ReplyInProgress): string | undefined =>
  part && (!part.to || part.text.startsWith('i ')) && !part.isQuoted
    ? narratePlayerClause(parsedPart.actionKind ? removeActionSubject(part.text) : part.text, findNameSpelling)
    : undefined;

const leavingPlace =
  /^(?:i(?:'m| am)? )?(?:(?:just )?(?:leave|leaving|quit|exit|abandon)|(?:jump|leap|dive) (?:out of|off)) (?:the|this|that|his|her|your) (?:\p{L}+ )?(\p{L}+)(?: (?:now|immediately|quietly|at once|for good))?$/u;
const places =
  /^(?:room|building|vehicle|conveyance|dwelling|institution|establishment|settlement|municipality|facility|land)$/;
const isPlaceLeft = (text: string) => {
  const place = leavingPlace.exec(text)?.[1];
  return place !== undefined && hypernymsOfNoun(place).some(kind => places.test(kind));
};

export const isPlayerLeaving = ({ actionKind, clause, text }: ParsedMessage) =>
  actionKind !== undefined &&
  (isPlaceLeft(text) ||
    reactionKindOfAction(actionKind, false, Boolean(clause?.object) && !/\bhome\b/.test(text)) === 'left');

/** A player who goes home is brought back, because the story isn't over. */
export const left = (draftReply: ReplyInProgress, parsedPart: ParsedMessage): MessagePartAnswer => {
  const plain = /\bhome\b/.test(parsedPart.text) ? 'You go home.' : (narrateActionPlainly(parsedPart) ?? 'You go.');
  return { text: `${plain} ${draftReply.chooseReactionLine('left')}`, isAnswer: true, isSpoken: true };
};

/** Incomplete sentences, such as "You bite the painted" or "You cut a small slice of", are not shown. */
const incompleteSentencePattern =
  /^You (?:(?:put|hand|throw|lay|bring) (?:in|up|to|into|at|on|with)\b|look in the eye|hand your (?:eyes|face|head|mouth)\b)|\b(?:the|an?|my|your|his|its|their|of|and|or|with|for|from|than|as|like|every|no|some)\.$|\b(?:the|an?|your|his|her|their) \p{L}{3,}ed\.$|\bsaying (?:come|go|get|look|sit|stand)\.$/u;

const adjustToPlural = (line: string | undefined, thing: { isMany: boolean } | undefined) =>
  thing?.isMany ? line?.replace(/\b(of|on to|on|at|with|need|holds?|takes?) it\b/g, '$1 them') : line;

/** Whether "it" in a line has exactly one thing that it can refer to: "It is damp". */
const isOfThing = (
  line: string,
  reactionKind: CommonActionKind,
  thing: { isMany: boolean; isSomebody: boolean } | undefined,
) =>
  !/^(?:looked|taken|made|broken)$/.test(reactionKind) ||
  (thing !== undefined && !thing.isMany && !thing.isSomebody) ||
  !/(?:^|[.!?] )It(?:’s)? (?!takes\b|was (?:you|a moment)\b)/.test(line);

/** Restores titles: a character called "Miss Marsh" in the story is never just "Marsh". */
const restoreTitles = ({ presentCharacters }: ReplyInProgress, line: string) =>
  presentCharacters.reduce((narratedLine, role) => {
    const narrationName = narrationNameOf(role);
    const [title = '', name] = narrationName.split(' ');
    return name &&
      /^(?:Mrs?|Miss|Dr|Lady|Lord|Master|General|Little|Old)$/.test(title) &&
      !narratedLine.includes(narrationName)
      ? narratedLine.replace(`the ${name}`, () => name).replace(name, () => narrationName)
      : narratedLine;
  }, line);

const linesWithoutObject =
  /\bwhatever\b|\b(?:the|that|this) (?:things?|stuff|(?:\p{L}+ )?ones?)\b(?! (?:under|underneath|behind|inside|below|beneath|above|in|on|by|with|who|that|which|from)\b)/u;

const reactionsToApproach = ['{Who} turns to you.', '{Who} looks up.'];
const reactionsToTaking = ['{Who} lets go of it.', '{Who} lets you have it.'];

const defaultReactions: Partial<Record<PlayerActionKind, readonly string[]>> = {
  follow: [
    '{Who} slows down a little, and doesn’t say why.',
    '{Who} looks round once, to see whether you’re still there.',
    '“Keep up,” says {who}, and goes slower.',
  ],
  go: reactionsToApproach,
  sit: reactionsToApproach,
  take: reactionsToTaking,
  steal: reactionsToTaking,
};

const reactionsToShownThing = ['{Who} looks at it for a long time.', '{Who} bends over it.'];

const reactionsToBeingHidden = [
  '{Who} keeps as still as can be.',
  '“Can you see my feet?” says {who}.',
  '{Who} has stopped breathing, so as to help.',
];

const reactionsTo = (actionKind: PlayerActionKind, clause: ParsedMessage['clause']) => {
  if (clause?.object?.isSomebody) return actionKind === 'hide' ? reactionsToBeingHidden : undefined;
  return clause?.verb === 'show' ? reactionsToShownThing : defaultReactions[actionKind];
};

const defaultResults: Partial<Record<PlayerActionKind, readonly string[]>> = {
  open: ['It opens without a sound.', 'It sticks a little, and then it opens.'],
  close: ['It stays shut.', 'It closes with a click.'],
  put: ['It stays where you put it.', 'It looks as if it had always been there.'],
  tie: ['It holds.', 'You pull at it once, and it holds.'],
  cover: ['It fits.', 'It just fits.'],
};
const searchResults = ['Nothing, as far as you can see.', 'You find nothing new.'];
const searchPattern =
  /\b(?:look|search|hunt|feel)\b.* for\b|\b(?:see|check|find out) (?:if|whether)\b|^(?:i )?(?:search|go through)\b/;

export const bystanderReactions = ['{Who} watches.'];

const phoneCallPattern = /^(?:i )?call (?:for )?(?:the |an? )?(?:police|cops|ambulance|fire brigade|taxi|cab)\b/;

/** Narrates an action, then its effect in the scene. */
export function done(
  draftReply: ReplyInProgress,
  named: PlayerActionKind,
  isFull: boolean,
  roll: DiceCheckRoller,
): MessagePartAnswer {
  // "Call the police" means a phone call, not a shout.
  const actionKind = phoneCallPattern.test(draftReply.parsedPart.text) ? 'phone' : named;
  const { clause } = draftReply.parsedPart;
  const strictNarration = narrateActionPlainly(draftReply.parsedPart, true);
  // The narration of something that the player writes never repeats the written text, but still counts as complete.
  const isWhole = (narratedLine: string) =>
    actionKind === 'write' || isWholeActionNarrated(draftReply.part?.text ?? draftReply.parsedPart.text, narratedLine);
  const isSure = strictNarration !== undefined && isWhole(strictNarration);
  const playerWording = isSure ? undefined : narrateInPlayersWords(draftReply);
  const narratedLine =
    (isSure ? strictNarration : undefined) ?? playerWording ?? narrateActionPlainly(draftReply.parsedPart);
  // "You put on a hat" is complete, "you put in the goal" isn't. Incomplete sentences are never repeated to the player.
  const isHalf = (line: string) =>
    incompleteSentencePattern.test(clause?.particle ? line.replace(` ${clause.particle} `, () => ' ') : line);
  const completeLine =
    narratedLine && (isHalf(narratedLine) || linesWithoutObject.test(narratedLine) || !isWhole(narratedLine))
      ? undefined
      : narratedLine;
  const before = draftReply.messageParts[draftReply.indexOfPart() - 1];
  const { object, place, to } = before?.parsedPart.clause ?? {};
  const isAfterLine = draftReply.lastPrewrittenLine !== '' && before?.part.sentence === draftReply.part?.sentence;
  const isNamed =
    isAfterLine && actionKind !== 'write' && object && !object.isSomebody && object.narratedText.includes(' ');
  const plain =
    completeLine &&
    restoreTitles(
      draftReply,
      isNamed
        ? completeLine.replace(/^(You \p{L}{1,30}) (?:it|them)\b/u, (_, start) => `${start} ${object.narratedText}`)
        : completeLine,
    );
  // The next scene may begin with the same sentence.
  if (plain && draftReply.followingText?.startsWith(plain)) return { isAnswer: true };
  // "Leave the tap running" doesn't give the tap to a character.
  const isLeftSo = /^(?:i )?leave .{1,40} (?:\p{L}+ing|open|shut|on|off|alone|there|here|be)$/u.test(
    draftReply.parsedPart.text,
  );
  // Without a named receiver, the current listener gets the thing: "Take my coat".
  if (actionKind === 'give' && !clause?.to && !isLeftSo) draftReply.isDoneToThem = true;
  const thing = clause?.object;
  // In "I saddle the mare and give her an apple" the mare gets the apple.
  if (
    /^(?:him|her|it)$/.test(clause?.to?.narratedText ?? thing?.narratedText ?? '') &&
    [object, place, to].some(one => one && hypernymsOfNoun(one.head).includes('animal'))
  )
    draftReply.isDoneToThem = false;
  // "I hold your claw" affects the owner of the claw.
  if (thing?.narratedText.startsWith('{who}’s ')) draftReply.isDoneToThem = true;
  // Sentences about things don't fit people: "There is mud on it".
  const isOfOthers = thing?.isSomebody && !draftReply.isDoneToThem;
  const made =
    isOfOthers || isLeftSo ? undefined : reactionKindOfAction(actionKind, draftReply.isDoneToThem, Boolean(thing));
  // "Drop to my knees" drops no object, and taking off a hat doesn't pick one up.
  const isOff = actionKind === 'take' && clause?.particle === 'off';
  // Things that are only held, or can't be moved (a staircase), aren't taken.
  const isLeftThere =
    made === 'taken' && (/^(?:hold|keep)$/.test(clause?.verb ?? '') || (thing && isImmovableThing(thing.head)));
  // Counting things or looking at a character isn't a search, so it has no result.
  const isMereLook = made === 'looked' && (actionKind === 'count' || draftReply.isDoneToThem);
  const isOther =
    isOff ||
    isLeftThere ||
    isMereLook ||
    (made === 'gone' && thing !== undefined) ||
    isPriceOffer.test(draftReply.parsedPart.text);
  const reactionKind =
    (playerWording && /^(?:made|taken|broken|eaten)$/.test(made ?? '')) || isOther ? undefined : made;
  // Washing one's own face creates nothing that a character could admire.
  const isOwn =
    reactionKind === 'made' &&
    /^your (?:\p{L}+ )?(?:hands?|face|feet|foot|hair|nose|eyes?|teeth|shoes|boots|mouth)$/u.test(
      thing?.narratedText ?? '',
    );
  if (thing && isThingDestroyed(draftReply, thing))
    return {
      text: `{Thing} ${thing.isMany ? 'are' : 'is'} gone.`.replace('{Thing}', () => upperFirst(thing.narratedText)),
      isAnswer: true,
    };
  if (plain && reactionKind && /^(?:broken|given)$/.test(reactionKind) && isThingNeededLater(draftReply, thing))
    return {
      text: `${plain.replace('You ', 'You try to ')} ${adjustToPlural(draftReply.chooseReactionLine('needed'), thing)}`,
      isAnswer: true,
    };
  const own =
    (reactionKind === 'given' ? findGiftReaction(draftReply) : undefined) ?? findStoryLineForAction(draftReply);
  // In "I go out and look at the knees" the player doesn't leave the scene.
  const isLast = draftReply.indexOfPart() === draftReply.messageParts.length - 1;
  if (!own && isLast && isPlayerLeaving(draftReply.parsedPart)) return left(draftReply, draftReply.parsedPart);
  if (own) {
    draftReply.lastPrewrittenLine = draftReply.use(own);
    draftReply.isAnswered = true;
    const isTold = !plain || own.startsWith('You ');
    return { text: isTold ? own : `${plain} ${own}`, isAnswer: true, isSpoken: own.includes('“') };
  }
  // Without a narration the action was probably misunderstood.
  if (!plain) {
    if (narratedLine && draftReply.messageParts.length > 1) return {};
    const surprisedQuestion = narratedLine && draftReply.pickUnusedLine(['“What are you doing?” says {who}.']);
    return surprisedQuestion ? { text: surprisedQuestion, isSpoken: true } : answerStatement(draftReply);
  }
  if (draftReply.isDoneToThem && !draftReply.respondingCharacter.isSilent && isDeadlyAction(draftReply.parsedPart))
    return {
      text: `${plain.replace('You ', 'You try to ')} ${findReactionLine(draftReply, 'hurt')}`,
      isAnswer: true,
      isSpoken: true,
    };
  // The character is still present afterwards, so "You take him home" becomes "You promise to take him home".
  if (thing?.isSomebody && /^You (?:take|bring|carry|walk|drive|lead|row) .* (?:home|away)\b/.test(plain))
    return { text: plain.replace('You ', 'You promise to '), isAnswer: true };
  const isToldOf =
    meaningsOfAllWords(draftReply.lastPrewrittenLine).has(
      [...findPhraseMeaning(draftReply.parsedPart.verb ?? '').words][0] ?? '',
    ) ||
    (draftReply.isDoneToThem &&
      draftReply.lastPrewrittenLine.includes(narrationNameOf(draftReply.respondingCharacter)));
  if (isAfterLine && isToldOf && /\b(?:it|them)\b/.test(draftReply.part?.text ?? '')) return {};
  const hasRollSucceeded = rollForAction(draftReply, actionKind, plain, roll);
  if (hasRollSucceeded !== undefined) return { hasRollSucceeded, isAnswer: true };
  const isSeen = (isFull || isLast || draftReply.isDoneToThem) && !draftReply.leadsToNextScene;
  // A character can't ask a question if the next scene follows at once, because the player couldn't answer.
  const isInTime = (line: string) => !draftReply.followingText || !line.includes('?');
  const isFitting = (line: string) =>
    isInTime(line) && (reactionKind === undefined || isOfThing(line, reactionKind, thing ?? clause?.place));
  const line =
    (draftReply.isDoneToThem && !draftReply.respondingCharacter.isSilent
      ? draftReply.pickUnusedLine(reactionsTo(actionKind, clause))
      : undefined) ??
    (isLast && reactionKind === 'looked' && searchPattern.test(draftReply.parsedPart.text)
      ? draftReply.pickUnusedLine(searchResults)
      : undefined) ??
    (isSeen && reactionKind && !isOwn
      ? adjustToPlural(findReactionLine(draftReply, reactionKind, isFitting), thing)
      : undefined) ??
    (actionKind === 'phone'
      ? 'Nobody answers.'
      : triedDoor.test(draftReply.parsedPart.text)
        ? 'It doesn’t open.'
        : undefined) ??
    (draftReply.parsedPart.verb === 'knock' && !thing ? '“Yes?” says {who}.' : undefined) ??
    ((isFull || isLast) && !draftReply.leadsToNextScene && thing && !thing.isSomebody
      ? ((thing.isMany || isImmovableThing(thing.head)
          ? undefined
          : draftReply.pickUnusedLine(defaultResults[actionKind])) ??
        (draftReply.respondingCharacter.isSilent ? undefined : draftReply.pickUnusedLine(bystanderReactions)))
      : undefined);
  const isAround =
    actionKind === 'look' &&
    !draftReply.parsedPart.noun &&
    !thing &&
    !clause?.place &&
    !clause?.to &&
    !/ (?:if|whether|like) /.test(draftReply.parsedPart.text);
  const find = isAround ? draftReply.pickUnusedLine(draftReply.storyContext.storyContent.finds) : undefined;
  return {
    text: [plain, find ?? line].filter(Boolean).join(' '),
    isAnswer: Boolean(line),
    isSpoken: Boolean(line?.includes('“')),
  };
}

/** An action that failed can't be repeated in the same scene. */
function rollForAction(
  draftReply: ReplyInProgress,
  actionKind: PlayerActionKind,
  plain: string,
  roll: DiceCheckRoller,
): boolean | undefined {
  const [label, failure] = diceCheckTextsByAction[actionKind] ?? [];
  // Climbing down, into or out of something can't end in a fall.
  const isInto = /\bclimb (?:back )?(?:down|in|into|inside|out|under)\b/.test(draftReply.parsedPart.text);
  const isAimed = !isInto && (actionKind !== 'fight' || draftReply.isDoneToThem);
  if (!label || !isAimed || !draftReply.can('roll_dice')) return undefined;
  const reactionKind = reactionKindOfAction(
    actionKind,
    draftReply.isDoneToThem,
    Boolean(draftReply.parsedPart.clause?.object),
  );
  const win = [plain, reactionKind && findReactionLine(draftReply, reactionKind)].filter(Boolean).join(' ');
  return roll({ for: label, dc: 8, win, lose: `${plain.replace('You ', 'You try to ')} ${failure}` });
}
