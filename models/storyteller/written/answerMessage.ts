/*
 * Writes the reply to a player's message in a story that consists only of the author's texts. The
 * parts of the message are handled in order, and each ends up as a narrated action, a ranked
 * answer or nothing. Narration collects in a buffer, while of all answers only the best one is
 * spoken, before or after the actions depending on where it arose. State such as the listener, a
 * newcomer and the outcome of a dice roll is carried from part to part, so the order of the steps
 * matters. Messages in other languages go to the general answerer.
 */
import { upperFirst } from '../../language/pronouns';
import { answerMessageParts, isActionOfPlayer } from '../answering';
import { answerRequestToCharacter, findRequestToCharacter } from '../answering/characterRequests';
import { findAddressedCharacter, isTrivialRemark } from '../answering/partsToAnswer';
import { bystanderReactions } from '../answering/playerActions';
import { answerStatement } from '../answering/statementAnswers';
import type { InterpretedMessagePart } from '../chosenOption';
import { getCharacterNameParts } from '../names';
import { changeNarrationToPastTense } from '../narrativePerson';
import {
  isDeadlyAction,
  isWholeActionNarrated,
  narrateActionPlainly,
  narrateAsDoneByCharacter,
  narratePlayerClause,
  reactionKindOfAction,
} from '../plainNarration';
import { createMinorCharacter, findLastMentionedCharacter, isPerson } from '../presentCharacters';
import { isStateOrSpeechVerb } from '../reading';
import type { ReplyInProgress, StoryContext } from '../replyInProgress';
import { textOfMessage } from '../turn';
import type { CompiledStory } from '.';
import { findActionResult, findHiddenThing } from './actionResults';
import type { CodexReader } from './codexReader';
import { isRiskyAction } from './diceRules';
import { createFactNarrator } from './factNarrator';
import {
  answerAsNarrator,
  answerQuestionFromAuthorTexts,
  findExampleDialogueLine,
  findReactionToTopic,
  type RankedReply,
  reactToToldSecret,
  replyFitRanks,
} from './questionAnswers';

type Role = ReplyInProgress['respondingCharacter'];

/**
 * Such a remark says how the words beside it are spoken. It gets no reply of its own unless it is
 * the whole message.
 */
const mannerOfSpeaking = /^i (?:lie|joke|admit|sigh|grin|smile|explain|add)$/;
/**
 * Short questions that belong to the sentence beside them, so that both get one answer: "The box? I sold it", "You
 * heard it, didn’t you?"
 */
const echo =
  /^(?:(?!any|who|what|where|when|why|how|which)(?:(?:the|an?|my|your|no|this|that) )?\p{L}+|(?:is|are|was|were|do|does|did|have|has|had|can|could|wo|would)(?:n't)? you)$/u;
/**
 * "Please tell me about the ship" has no question mark but is answered like a question.
 */
const requestToTell = /^(?:(?:just|please|now|so|then|ok) )*tell (?:me|us) (?=\p{L})/u;

/**
 * Prepares what depends on the story alone, and returns the function that runs for each message.
 * That function returns the outcome of the dice roll, or undefined if nothing was rolled.
 */
export function createMessageAnswerer(
  story: CompiledStory,
  codex: CodexReader,
): NonNullable<StoryContext['answerUserStoryMessage']> {
  const teller = createFactNarrator(story, codex);
  const { personOf } = teller;

  // Answers a statement, and ranks the answer by how closely it fits. Lines from the author's
  // texts come before general ones, and a bare nod gets the lowest rank, so that it is dropped
  // when the reply narrates an action.
  function remark(draftReply: ReplyInProgress): RankedReply {
    const { parsedPart, respondingCharacter, part } = draftReply;
    // A silent character reacts with a gesture. It counts as a real answer only if the player
    // spoke to that character; otherwise any better reply wins.
    if (respondingCharacter.isSilent)
      return {
        text: draftReply.pickUnusedLine(respondingCharacter.does) ?? '{Who} looks at you.',
        fit: part?.to || draftReply.addressedCharacter ? replyFitRanks.kind : replyFitRanks.anyRemark,
      };
    const typedText = part?.text ?? parsedPart.text;
    const person = personOf(respondingCharacter);
    const own =
      person &&
      (findReactionToTopic(draftReply, person, typedText) ?? findExampleDialogueLine(draftReply, person, typedText));
    // A reaction to the topic or a line from the example dialogue is preferred. Only without
    // either of them is the statement checked against the secrets.
    const text = own ? draftReply.use(own) : reactToToldSecret(draftReply, story, teller, typedText);
    if (text) return { text, fit: replyFitRanks.subject };
    if (/^(?:let's|we should|we could)\b/.test(typedText))
      return { text: '“All right,” says {who}.', fit: replyFitRanks.kind };
    const common = answerStatement(draftReply);
    return {
      text: common.text ?? '{Who} nods.',
      fit: common.isCommon || !common.text ? replyFitRanks.anyRemark : replyFitRanks.kind,
    };
  }

  return (draftReply, messageParts, roll) => {
    // The patterns below are English, so other languages can't be handled here.
    if (draftReply.foreignLanguage || draftReply.language !== 'en')
      return answerMessageParts(draftReply, messageParts, roll);
    // If the player puts actions between asterisks, the rest of the message is spoken.
    const isStarred = /\*[^*]+\*/.test(textOfMessage(draftReply.turn.messages.at(-1)));
    // Narration is formed in the present tense first. For a story told in the past it is converted
    // just before it enters the reply.
    const inTense = story.isPast ? changeNarrationToPastTense : (text: string) => text;
    // Sentences about finished actions wait here. Calling tell joins them into one paragraph and
    // empties the list, so nothing is told twice.
    const done: string[] = [];
    const replies: (RankedReply & { isFirst: boolean })[] = [];
    const tell = () => {
      if (done.length) draftReply.say(done.splice(0).join(' '));
    };
    // A character whom the player speaks to becomes present.
    for (const one of draftReply.messageParts) {
      if (!one.part.to) continue;
      draftReply.selectPart(one);
      // Joining has to happen before the listener is chosen, because a character who is still
      // absent can't be found as the one addressed.
      if (draftReply.absent && personOf(draftReply.absent)) draftReply.join(draftReply.absent);
    }
    // The listener is the character whom the player talks to, if there is one. The variable below
    // also falls back on whoever spoke last, and serves parts that address nobody.
    let listener = findAddressedCharacter(draftReply, draftReply.messageParts);
    let before = listener ?? lastSpeaker(draftReply);
    let guest: Role | undefined;
    // Has three states: undefined while nothing was rolled, true after success, and false after a
    // failure, which stops later actions and the search for hidden things.
    let hasRollSucceeded: boolean | undefined;
    let isDone = false;
    let hasResult = false;
    const deeds: InterpretedMessagePart[] = [];
    let reaction = '';

    const chooseListener = (one: InterpretedMessagePart) => {
      draftReply.selectPart(one, before, listener);
      const { part, parsedPart } = one;
      // Somebody who has just been brought in answers the parts that follow, unless such a part
      // names another person.
      if (guest && (!part.to || /^(?:him|her|them)$/.test(part.to))) draftReply.respondingCharacter = guest;
      // After an action with a character, the next question is for that character: "I sit down next to Priya. How are
      // you?"
      const near =
        part.isQuestion || part.isQuoted || !(parsedPart.actionKind || /^i \p{L}+ (?:to|at) /u.test(part.text))
          ? undefined
          : draftReply.findNamedCharacter();
      // Holds for actions only. A name inside a question or quoted speech may just be the topic
      // and must not change the listener.
      if (near && personOf(near)) {
        if (!draftReply.presentCharacters.includes(near)) draftReply.join(near);
        listener = near;
        before = near;
      } else if (part.to || (draftReply.isDoneToThem && !part.isQuoted)) before = draftReply.respondingCharacter;
    };

    const parts = messageParts.filter(
      one =>
        !isTrivialRemark(one, messageParts.length) &&
        (messageParts.length < 2 || !(one.part.isQuestion ? echo : mannerOfSpeaking).test(one.part.text)),
    );
    // Dice are in play if the author's texts contain a dice rule or the storyteller is able to
    // roll.
    const hasDice = story.dice !== undefined || draftReply.can('roll_dice');
    const isDared = ({ part }: InterpretedMessagePart) =>
      !part.isQuoted && !part.isQuestion && isRiskyAction(draftReply.storyContext.dice, part.text);
    // Only the last risky action of a message needs a dice roll.
    const risk = hasDice ? parts.findLast(isDared) : undefined;
    // A part goes to the first branch that fits: a newcomer, an obeyed command, the narrator's
    // answer, a question, a remark, or finally an action. The continue statements keep a part from
    // being answered twice.
    for (const one of parts) {
      const { part, parsedPart } = one;
      const newcomer =
        part.isQuoted || part.isQuestion ? undefined : findBroughtInCharacter(draftReply, part.text, story);
      // The player's sentence already tells the arrival, so nothing is added for it. The newcomer
      // just joins and becomes the listener.
      if (newcomer) {
        if (!draftReply.presentCharacters.includes(newcomer)) draftReply.join(newcomer);
        guest = newcomer;
        listener = newcomer;
        continue;
      }
      chooseListener(one);
      // Fills in names and adapts the tense where the sentence was made up here or is spoken. An
      // author's narrated sentence keeps its own tense. Whether an action came earlier is noted
      // now, since it decides later on which side of the narration the answer stands.
      const answer = (reply: RankedReply) =>
        replies.push({
          ...reply,
          text:
            reply.fit < replyFitRanks.subject || reply.text.startsWith('“')
              ? draftReply.fill(inTense(reply.text))
              : draftReply.fill(reply.text),
          isFirst: !isDone,
        });
      // Commands have to be checked before questions and actions, because "stand by the door"
      // would otherwise be read as something the player does or says.
      const obeyed = narrateObedience(draftReply, one);
      if (obeyed) {
        listener ??= draftReply.respondingCharacter;
        // If a character speaks while obeying a command, these words are the answer to the message.
        if (obeyed.includes('“') && !hasResult) answer({ text: obeyed, fit: replyFitRanks.subject });
        else if (!obeyed.includes('“')) done.push(draftReply.fill(inTense(obeyed)));
        // An obeyed command counts as a result like an action of the player, so generic nods are
        // dropped afterwards.
        hasResult ||= done.length > 0;
        isDone ||= hasResult;
        continue;
      }
      // Questions about what can be seen are answered by the narrator and not by a character. In a
      // message with asterisks this depends on the flag passed along.
      const seen = part.isQuestion ? answerAsNarrator(draftReply, story, teller, isStarred) : undefined;
      if (seen) {
        // The result of an action already tells what the player sees.
        if (!hasResult) answer(seen);
        continue;
      }
      if (part.isQuestion || /^i ask\b/.test(part.text) || requestToTell.test(part.text)) {
        answer(answerQuestionFromAuthorTexts(draftReply, story, teller));
        continue;
      }
      // Quoted, refused or merely supposed actions don't take place, so they get no narration.
      const plain = part.isQuoted || part.isRefused || part.isSupposed ? undefined : narrateAction(draftReply);
      // With a known kind of action the player must be the one acting, and in a message with
      // asterisks the narration must succeed too. Without a known kind, "i" with a verb is enough
      // if a full narration was found, as for "i ladle soup into a bowl".
      const isDeed = parsedPart.actionKind
        ? isActionOfPlayer(draftReply, part) && !part.isQuoted && !part.isRefused && (plain || !isStarred)
        : /^i \p{L}+/u.test(part.text) && plain;
      if (!isDeed) {
        // Beside quoted speech or an action, text without quotation marks is only what the player thinks.
        if (
          part.isQuoted ||
          part.to ||
          isStarred ||
          !messageParts.some(other => other.part.isQuoted || other.parsedPart.actionKind)
        )
          answer(remark(draftReply));
        continue;
      }
      // After a failed roll the player doesn't get to the next action.
      if (hasRollSucceeded === false) continue;
      // Reached only by actions that take place. Questions and remarks after a failed roll were
      // handled above and still get their answer.
      deeds.push(one);
      isDone = true;
      if (plain && one === risk) {
        // Tells the earlier actions first, so that they stand before the attempt and not after its
        // outcome.
        tell();
        // "You climb the shelf." becomes "You try to climb the shelf." The optional group avoids a
        // doubled "try to" if the narration already has it.
        const tried = plain.replace(/^You (?:try to )?/, 'You try to ');
        const [win, lose] = [`${tried} It works.`, `${tried} It does not work.`];
        // The label of the roll is the bare action, here "climb the shelf". Both outcomes are
        // passed along as complete texts.
        hasRollSucceeded = roll({ for: plain.replace(/^You |\.$/g, ''), dc: 10, win, lose });
        hasResult = true;
        // After a success the code goes on and looks for the result of the action; after a failure
        // there is none.
        if (!hasRollSucceeded) continue;
      } else if (
        plain &&
        isDeadlyAction(parsedPart) &&
        (draftReply.isDoneToThem || /\bevery(?:body|one)\b/.test(plain))
      ) {
        // Deadly actions fail, because only the author decides who dies.
        done.push(`${plain.replace(/^You (?:try to )?/, 'You try to ')} It does not work.`);
        hasResult = true;
        continue;
      } else if (plain) done.push(inTense(plain));
      // The result goes into the same buffer right behind the action, so both form one paragraph:
      // "You go up to the attic. This is the attic where the cat lives."
      const result = findActionResult(draftReply, story, codex, teller);
      if (result) done.push(result);
      hasResult ||= result !== undefined;
      // The bystander's reaction should come from the person in the conversation, unless the
      // action was done to somebody else.
      if (listener && !draftReply.isDoneToThem) draftReply.respondingCharacter = listener;
      // Later actions overwrite this, so just the reaction to the last one is left. It is spoken
      // only if nothing better turns up.
      reaction = draftReply.fill(inTense(react(draftReply, one)));
    }
    const found = hasRollSucceeded === false ? undefined : findHiddenThing(draftReply, story, deeds);
    if (found) done.push(found);
    // The best rank wins, and among equal ranks the later part does. With two answers of the same
    // rank, the reply responds to what the player said last.
    const [best] = replies
      // Generic reactions such as a nod are left out if the reply narrates an action.
      .filter(({ fit }) => fit > replyFitRanks.anyRemark || !isDone)
      .toSorted((a, b) => b.fit - a.fit || replies.indexOf(b) - replies.indexOf(a));
    // Tells later steps whether the message got a real answer or just a generic remark.
    if (best) draftReply.isAnswered = best.fit > replyFitRanks.anyRemark;
    // An answer given before the first action stands before its narration, a later one behind it.
    // This keeps the order of the player's message.
    if (best?.isFirst) draftReply.say(best.text);
    tell();
    if (best && !best.isFirst) draftReply.say(best.text);
    // A mere reaction is added only if the reply would otherwise consist of the narration alone,
    // and only if no part of the message was kept back from this function.
    if (!best && !found && !hasResult && messageParts.length === draftReply.messageParts.length)
      draftReply.say(reaction);
    // Makes sure that an action doesn't lead to an empty reply when no narration, result or
    // reaction was found.
    if (!draftReply.paragraphs.length && deeds.length) draftReply.say('It takes a moment, and then it is done.');
    return hasRollSucceeded;
  };
}

/**
 * Finds out who should answer if nobody is addressed. A last paragraph such as "“Halt,” says the
 * guard." yields the unnamed character "The guard", if the noun means a person. Otherwise it is
 * the last character mentioned, without the silent ones.
 */
function lastSpeaker({ presentCharacters, memory }: ReplyInProgress): Role | undefined {
  const lastParagraph = memory.newestReply.slice(memory.newestReply.lastIndexOf('\n') + 1);
  const [, noun = ''] = /^(?:“.* says the|The) (\p{L}+)/u.exec(lastParagraph) ?? [];
  if (isPerson(noun)) return createMinorCharacter({ name: `The ${noun}` });
  return findLastMentionedCharacter(
    presentCharacters.filter(role => !role.isSilent),
    memory.newestReply,
  );
}

const following = ['{Who} comes after you.', '{Who} follows you.', '{Who} is not far behind.'];

/**
 * Chooses a short reaction to an action that has no other consequence. It may return an empty
 * string, which means that silence fits better.
 */
function react(
  draftReply: ReplyInProgress,
  { parsedPart: { actionKind, clause, text } }: InterpretedMessagePart,
): string {
  // Feeding something named with "the" gets a direct consequence: with "the goose" as the object,
  // the line is "The goose eats."
  if (actionKind === 'feed' && clause?.object?.narratedText.startsWith('the '))
    return `${upperFirst(clause.object.narratedText)} eats.`;
  const kind =
    (actionKind && reactionKindOfAction(actionKind, draftReply.isDoneToThem, clause?.object !== undefined)) ??
    (draftReply.isDoneToThem ? 'held' : undefined);
  // After "I run off with Pip on my back", no character is left who could follow.
  if (kind === 'gone')
    return draftReply.findNamedCharacter() || /\b(?:him|her|them)\b/.test(text)
      ? ''
      : (draftReply.pickUnusedLine(following) ?? '');
  // Falls back from a line for this kind of action to one from the bystanders, and to nothing once
  // those are used up.
  return (kind && draftReply.chooseReactionLine(kind)) ?? draftReply.pickUnusedLine(bystanderReactions) ?? '';
}

/**
 * Turns the typed action into a "You" sentence, or returns undefined if no attempt covers all of
 * it. The replacements first reduce the text to what can be narrated: "i feel the wall" becomes "i
 * touch the wall", and endings like "for now" go.
 */
function narrateAction({ part, parsedPart, findNameSpelling }: ReplyInProgress): string | undefined {
  const typedText = (part?.text ?? parsedPart.text)
    .replace(/^i feel (?=(?:the|my|his|her|under|behind|inside|around)\b)/, 'i touch ')
    .replace(/,? (?:just in case|for now|too|then|please)$/, '')
    .replace(/\b(?:this|that) (?=\p{L}+$)/u, 'the ');
  // A word after "I" is a verb, even if no dictionary knows it: "I ladle broth into a bowl".
  const [, verb = ''] =
    /^i (?!(?:am|was|will|can|could|would|have|had|do|did|\p{L}+ed|\p{L}+ly)\b)(\p{L}+) \p{L}+ /u.exec(typedText) ?? [];
  // Borrows the grammar of a known verb. "i ladle soup into a bowl" is narrated as "You put soup
  // into a bowl.", and then the player's verb is put back. Verbs of state or speech are excluded,
  // because they don't take an object in this way.
  const unusual =
    verb && !isStateOrSpeechVerb(verb) && (!parsedPart.actionKind || parsedPart.actionKind === 'do')
      ? narratePlayerClause(typedText.replace(/^i \p{L}+/u, 'put'), findNameSpelling)?.replace(
          /^You put/,
          () => `You ${verb}`,
        )
      : undefined;
  // The attempts are tried in order, and a text that loses part of the action is refused. So is
  // "You give him.", which names the receiver but not the thing.
  return [narratePlayerClause(typedText, findNameSpelling), narrateActionPlainly(parsedPart, true), unusual].find(
    text =>
      text !== undefined &&
      isWholeActionNarrated(typedText, text) &&
      !/^You (?:give|offer|show|hand|feed|bring|send|lend|pass|tell) \S+\.$/.test(text),
  );
}

/**
 * Lets a character carry out a command such as "stand by the door". Returns undefined if the part
 * isn't a command or its addressee is absent, and a text with quotation marks if the character
 * replies in words. The caller relies on these marks to tell speech from narration.
 */
function narrateObedience(draftReply: ReplyInProgress, { part }: InterpretedMessagePart): string | undefined {
  const isForAll = /^(?:everybody|everyone|all of you|you (?:all|two|both))$/.test(part.to ?? '');
  // Absent characters don't obey commands.
  const isForNobody = part.to !== undefined && !draftReply.addressedCharacter && !isForAll;
  // A part that starts with "you" is a statement about the character, not a command. The endings
  // removed here would spoil the narration: "wait a moment" is shortened to "wait".
  const requestedAction =
    /^you\b/.test(part.text) || isForNobody
      ? undefined
      : findRequestToCharacter(draftReply, part)
          ?.replace(/,? (?:(?:for )?a (?:moment|second|minute|bit)|now|quick(?:ly)?)$/, '')
          .replace(/^come (\p{L}+) here$/u, 'come $1')
          .replace(/\b(?:this|that) (?=\p{L}+$)/u, 'the ');
  if (!requestedAction) return undefined;
  // A silent character shows one of its own habits instead of obeying or speaking.
  if (draftReply.respondingCharacter.isSilent)
    return draftReply.pickUnusedLine(draftReply.respondingCharacter.does) ?? '{Who} looks at you.';
  // What is asked for later, or concerns a greeting to somebody else, can't be shown in this
  // scene. The character promises it.
  if (/\b(?:tomorrow|later|on \p{L}+day)$|^say \p{L}+ to (?!me\b)/u.test(requestedAction))
    return '“I will,” says {who}.';
  // Commands with these verbs, with a negation or with a reference to the player don't work when
  // simply retold in the third person. They get their answer from the general function for
  // requests.
  const plain = /^(?:come|get|say|stop|don't|do not|never|no)\b|\b(?:me|us|my|your)\b/.test(requestedAction)
    ? undefined
    : (narratePlayerClause(requestedAction, draftReply.findNameSpelling) ??
      narrateActionPlainly(draftReply.parse(`i ${requestedAction}`), true));
  // The narration is made with "You" and then changed to the character: "You stand by the door."
  // becomes "Teo stands by the door."
  return plain
    ? narrateAsDoneByCharacter(plain, isForAll ? 'Everybody' : '{Who}')
    : answerRequestToCharacter(draftReply, requestedAction).text;
}

/**
 * Recognises a sentence in which the player brings somebody into the scene, such as "a guard comes
 * in" or "captain rask enters". The verb must end in "s", and "is", "was" and "has" are excluded
 * because they describe more often than they introduce.
 */
function findBroughtInCharacter(
  { storyContext }: ReplyInProgress,
  text: string,
  { facts }: CompiledStory,
): Role | undefined {
  const [, noun = '', name = ''] =
    /^(?:an? (?:\p{L}+ ){0,2}?(\p{L}+)|(?:captain |mr |mrs |miss )?(\p{L}+)) (?:\p{L}+ly )?(?!is\b|was\b|has\b)\p{L}+s\b/u.exec(
      text,
    ) ?? [];
  // A character of the story is preferred, so that part of a name is enough and no second person
  // with the same name is created.
  const known = name && storyContext.roles.find(role => getCharacterNameParts(role).includes(name));
  if (known) return known;
  // An unknown name is accepted only if the author's texts use it as a name. Otherwise any word
  // before a verb could become a character.
  if (name) return facts.isNamed(upperFirst(name)) ? createMinorCharacter({ name: upperFirst(name) }) : undefined;
  // Besides the known nouns for persons, the endings "er", "man" and "woman" count, which admits
  // words like "baker".
  return isPerson(noun) || /(?:er|man|woman)$/.test(noun) ? createMinorCharacter({ name: `The ${noun}` }) : undefined;
}
