/*
 * Turns a gesture of the player into a sentence about it and, where there is room, a remark from a
 * character. A recognised gesture is first put into plain words; without such a sentence the whole
 * attempt is given up and the caller tries its other answers. Then the character who is meant
 * becomes the responding one on the shared draft, and a reaction is picked from the table by the
 * kind of gesture. The result tells the caller whether a character reacted, which affects how
 * later parts of the message are answered.
 */
import { getNamePartsAndAliases, guessCharacterGender } from '../names';
import { narrateActionPlainly } from '../plainNarration';
import { findGesture, type PlayerGesture } from '../reading';
import type { ReplyInProgress } from '../replyInProgress';
import { findMentionedCharacter } from '../speakers';
import { narrateInPlayersWords } from './playerActions';
import type { MessagePartAnswer } from './reactions';

/**
 * Reactions to gestures. They must also fit characters that are only a voice, and must not assume more than the gesture
 * shows.
 */
const answers: Record<PlayerGesture, readonly string[]> = {
  gaze: [
    '“You’ve a way of looking at people,” says {who}. “Was there a question in it?”',
    '“Go on,” says {who}, without blinking. “Say it. You’ve got as far as the *looking*.”',
    '“I’m still here,” says {who}. “I’d say, if I were going anywhere.”',
  ],
  away: [
    '{Who} waits until you look up again. “There you are,” says {who}.',
    '“I’m over *here*,” says {who}, not unkindly.',
    '“Was it something I said?” says {who}. “It generally is.”',
  ],
  glance: [
    '“I saw that,” says {who}. “I’m not saying that I mind.”',
    '“What?” says {who}. “Go on. That one had *words* in it.”',
    '“I know,” says {who}. “I was thinking the same.”',
  ],
  face: [
    '“You might as well say it aloud,” says {who}. “Your face has.”',
    '“What’s *that* for?” says {who}.',
    '“You don’t believe me,” says {who}, who sounds rather pleased about it.',
  ],
  straight: [
    '“How do you *do* that?” says {who}. “I can never keep it up.”',
    '“Very good,” says {who}. “I nearly believed it.”',
    '“You’re taking it very well,” says {who}. “It makes one nervous.”',
  ],
  throat: [
    '“Yes?” says {who}.',
    '“Is that a cold,” says {who}, “or a speech?”',
    '“We’re listening,” says {who}. It has gone rather quiet.',
  ],
  held: [
    '“You can let it out now,” says {who}, after a while.',
    '“Breathe,” says {who}. “I can’t do it *for* you.”',
    '“Did you hear something?” says {who}, very low.',
  ],
  breath: [
    '“Better?” says {who}.',
    '“Take another,” says {who}. “They’re free.”',
    '“That was a long one,” says {who}. “What’s it for?”',
  ],
  pause: [
    '“There’s no hurry,” says {who}, who is counting.',
    '“No, do,” says {who}. “I’d want to think about it, too.”',
    '{Who} waits. It is very nearly patient. “And?” says {who}.',
  ],
  silence: [
    '“You’re very quiet,” says {who}. “I’d like to know what about.”',
    '“That’s probably wise,” says {who}. “I wish that I’d thought of it.”',
    '{Who} leaves room for an answer. None comes. “I see,” says {who}.',
  ],
  still: [
    '“You can move, you know,” says {who}. “I think.”',
    '“That’s very good,” says {who}. “I’d have taken you for a *hatstand*.”',
    '“What is it?” says {who}. “What did you see?”',
  ],
  hand: [
    '“Go on,” says {who}. “I’d put mine up, too, if I knew anything.”',
    '{Who} stops at once. “What?” says {who}, much more quietly.',
    '“You needn’t ask,” says {who}. “Nobody else does.”',
  ],
  hands: [
    '“You can put those down,” says {who}. “Nobody’s asked for them.”',
    '“It isn’t that sort of day,” says {who}. “Not yet.”',
    '“I’m not armed,” says {who}. “I’ve got a *pencil*, somewhere.”',
  ],
  forward: [
    '“That’s near enough,” says {who}, and doesn’t altogether sound it.',
    '“Yes?” says {who}. “You look like somebody with something to say.”',
    '“Mind how you go,” says {who}. “But do go.”',
  ],
  back: [
    '“I don’t bite,” says {who}.',
    '“Was that for my sake, or for yours?” says {who}.',
    '“That’s what I did, too,” says {who}, “the first time.”',
  ],
  firm: [
    '“I see that you’re staying,” says {who}.',
    '“So it’s like that,” says {who}, and has to think again.',
    '“You’ve made up your mind, then,” says {who}. “I only wish that I knew what to.”',
  ],
  nod: [
    '“Good,” says {who}. “Then there are two of us.”',
    '“Is that a yes?” says {who}. “I’ll take it as one.”',
    '“I thought that you’d understand,” says {who}.',
  ],
  no: [
    '“No?” says {who}. “Then what?”',
    '“You might think it over,” says {who}. “I can wait. I’m only bad at it.”',
    '“Well, that’s plain enough,” says {who}.',
  ],
  smile: [
    '“What is it?” says {who}, who has begun to smile as well.',
    '“That’s better,” says {who}. “I wasn’t sure that you did.”',
    '“I’m glad that somebody’s enjoying it,” says {who}.',
  ],
  shrug: [
    '“Is that *I don’t know*,” says {who}, “or *I don’t mind*?”',
    '“No,” says {who}. “I don’t know, either.”',
    '“You’ll have to do better than shoulders,” says {who}.',
  ],
  sigh: [
    '“As bad as that?” says {who}.',
    '“I know,” says {who}. “I’ve done several of those today.”',
    '“Have it out,” says {who}. “It’s no use to anybody in there.”',
  ],
  nerves: [
    '“You’re making *me* nervous,” says {who}, “and I was already.”',
    '“Don’t,” says {who}. “I’ve only just stopped.”',
    '“Is it as bad as that?” says {who}. “You’d say?”',
  ],
  puzzled: [
    '“No,” says {who}. “I don’t know, either.”',
    '“Does that help?” says {who}, who is about to try it.',
    '“Take your time,” says {who}. “It’s somewhere in there.”',
  ],
  hush: [
    '{Who} stops in the middle of a breath. “What?” says {who}, without any voice.',
    '“Why are we being quiet?” says {who}, being quiet.',
    '“Not a word,” says {who}, which is three.',
  ],
  cold: [
    '“Are you cold,” says {who}, “or is it something you saw?”',
    '“I know,” says {who}. “It got me, too.”',
    '“Come nearer,” says {who}. “There’s less draught in the middle.”',
  ],
  greeting: [
    '“How do you do,” says {who}. It comes out rather formally, and makes you both feel better.',
    '“I’d shake it,” says {who}, “but I’d have to put something down.”',
    '“Is that for me?” says {who}. “People generally want something *in* it.”',
  ],
  wave: [
    '“Hello,” says {who}, and looks the better for it.',
    '{Who} looks round, to see who that was for. “Oh,” says {who}. “*Hello.*”',
    '“Hello yourself,” says {who}.',
  ],
  stumble: [
    '“Mind the floor,” says {who}. “It’s further down than it looks.”',
    '“Are you all right?” says {who}. “You went *sideways*.”',
    '“It does that to everybody once,” says {who}.',
  ],
  yawn: [
    '“Am I keeping you up?” says {who}.',
    '{Who} does one as well, and is cross about it. “They’re *catching*,” says {who}.',
    '“I’ll try to be more interesting,” says {who}.',
  ],
  temper: [
    '“There it goes,” says {who}. “I’d been wondering where you kept it.”',
    '“That’s better out,” says {who}, from a little further off.',
    '“You’ll want it back later,” says {who}. “I’ll keep an eye out.”',
  ],
  turn: [
    '“Good,” says {who}. “One of us had to.”',
    '“I’d wondered when you would,” says {who}.',
    '“It suits you,” says {who}, after a moment’s thought.',
  ],
  bow: [
    '“There was no need for that,” says {who}, who seems to have liked it.',
    '“Very nicely done,” says {who}. “Who taught you?”',
    '“You may get up,” says {who}. “I never know how long one ought to leave it.”',
  ],
};

/**
 * Finds who the gesture is aimed at. A name counts for more than a pronoun, and without either the
 * current responding character stays.
 */
function findGestureTarget(draftReply: ReplyInProgress, text: string): ReplyInProgress['respondingCharacter'] {
  const { respondingCharacter, presentCharacters } = draftReply;
  // Whatever follows "as" or "like" is a comparison, not a target: "i freeze like the king" leaves
  // only "i" and "freeze". Splitting at everything but letters also frees a name from its ending,
  // so that "king's" still yields "king".
  const words = text.split(/ (?:as|like) /)[0]!.split(/[^\p{L}]+/u);
  // If several present characters are named, the first in the order of presentCharacters wins, not
  // the first in the text.
  const named = presentCharacters.find(role => getNamePartsAndAliases(role).some(name => words.includes(name)));
  if (named) return named;
  // Where both kinds of pronoun occur, "him" or "his" wins over "her", whatever their order in the
  // sentence.
  const gender = words.some(word => /^(?:him|his)$/.test(word)) ? 'him' : words.includes('her') ? 'her' : undefined;
  // A pronoun that fits the responding character changes nothing. Otherwise somebody mentioned who
  // fits it is looked for, and if there is nobody, the responding character reacts after all.
  return gender && guessCharacterGender(respondingCharacter) !== gender
    ? (findMentionedCharacter(draftReply, gender) ?? respondingCharacter)
    : respondingCharacter;
}

/**
 * Rewrites gestures such as "i brush myself down" as "You brush yourself down." It takes one or
 * two words before "myself" and up to two after it; longer sentences give undefined, so that the
 * next way of telling it gets its turn.
 */
const isOnlyAboutPlayer = (text: string) =>
  /^i (?:\p{L}{1,12} ){1,2}myself(?: \p{L}{1,12}){0,2}$/u.test(text)
    ? `You ${text.slice(2).replace('myself', 'yourself')}.`
    : undefined;

/**
 * Both "nod slowly" and "i nod slowly" become "You nod slowly." The pattern needs two words, but
 * "i" may be one of them: "i nod" gives "You nod.", while "nod" alone gives undefined.
 */
const isShortCommand = (text: string) =>
  /^(?:i )?\p{L}+ \p{L}+$/u.test(text) ? `You ${text.replace(/^i /, '')}.` : undefined;

/**
 * The caller passes isFull only for the last part to be answered, and only while no earlier part
 * has counted as an answer. Undefined means that the part is not handled here and the draft's
 * responding character is unchanged.
 */
export function narrateGesture(draftReply: ReplyInProgress, isFull: boolean): MessagePartAnswer | undefined {
  const { part, messageParts } = draftReply;
  // Gestures that are quoted, refused or only supposed don't take place, so they must not be
  // narrated.
  const gesture = part && !part.isQuoted && !part.isRefused && !part.isSupposed ? findGesture(part.text) : undefined;
  if (!gesture) return undefined;
  // The first wording that succeeds is used. The short command comes last because it looks only at
  // the number of words and would accept nearly any pair.
  const plain =
    isOnlyAboutPlayer(part!.text) ??
    narrateInPlayersWords(draftReply) ??
    narrateActionPlainly(draftReply.parsedPart) ??
    isShortCommand(part!.text);
  // This has to come before the responding character is replaced, since the caller goes on with
  // the same draft and would otherwise answer as somebody else.
  if (!plain) return undefined;
  // The change outlasts this call: answerPart checks afterwards whether this character is silent,
  // and answerMessageParts may keep them as the one last spoken of.
  draftReply.respondingCharacter = findGestureTarget(draftReply, part!.text);
  // If the player also says something, the words are answered instead of the gesture.
  const place = draftReply.indexOfPart();
  const isBeside = messageParts.some(
    (one, i) => i !== place && (one.part.isQuestion || one.part.isQuoted || !one.parsedPart.actionKind),
  );
  // Even when a remark is allowed, the line stays undefined if no unused one is found, and then
  // only the plain sentence is told.
  const line =
    isBeside || !isFull || draftReply.leadsToNextScene || draftReply.scene?.isQuiet
      ? undefined
      : draftReply.pickUnusedLine(answers[gesture]);
  return { text: [plain, line].filter(Boolean).join(' '), isAnswer: line !== undefined, isSpoken: line !== undefined };
}
