import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { upperFirst } from '../../language/pronouns';
import { guessCharacterGender, narrationNameOf } from '../names';
import {
  isWholeActionNarrated,
  narrateActionPlainly,
  narrateAsDoneByCharacter,
  narratePlayerClause,
} from '../plainNarration';
import { baseFormOf, isIdiomWithoutAction, isVerb, type MessagePart } from '../reading';
import type { ReplyInProgress } from '../replyInProgress';
import { findStoryAnswer } from '../storyAnswers';
import { type MessagePartAnswer, spoken } from './reactions';

const towards = /(?<!\bof )\b(?:me|us)\b/;

/** Writing something, or acting on one's own things, is no request to a character. */
const ownDeed = /^(?:(?:write|scribble|scrawl|paint|carve|scratch|type) |\p{L}+ my )/u;

const reason = / (?:because|since|so that|so|that|who|and see) .*/;

const asking =
  /^(?:can|could|will|would|why don't (?=you (?:just |all |both )?(?:sit|come|go|stay|rest|lie|take (?:an?|my|this|it|off)|have (?:an?|some)|try|help|join|wait|stop|ask|call|ring|write|dance|sing|put|let|get|give (?:me|him|her|them|it a)|show|start|hold|hug|kiss|talk to)\b)) ?you (?:please )?(?!get (?:in(?:to)? trouble|hurt|lonely|old|ill|sick|caught|tired|cold|bored|married|fired|wet|angry|scared)\b|go (?:to (?:prison|jail|hell|war)|another way|a different way|round|around|somewhere else)\b|(?:outlive|survive|die|win|lose|regret|fail|change|grow|still|always|even|last|fall)\b|like|mind|rather|prefer|want|care|have\b|ever\b|really\b|(?:miss|love|remember|forget|hate|need|forgive|trust|marry) (?:me|us|him|her|them)\b)(.+)$|^(?:i want you to|i need you to|(?:i )?dare you to|you should(?: (?:both|all))?|you have to|you (?=(?:go|come|drive|stay|sit|stand|take|wait|help|ring|phone|hold|fetch|carry|push|pull|watch|read|steer|row|write|open|bring|lead|guard|run|check|start)\b)(?!.* (?:funny|well|nicely|strangely|beautifully|like that|too much|a lot)$)) ?(.+)$/;

/** Players can request an action indirectly: "Ask him to sing" makes him sing. */
const asksOf =
  /^(?:i )?(?:ask|tell|beg|order|command|invite|urge|get) (?!me\b|us\b)(?:(?!what|who|where|when|why|how|which|if|whether)[\p{L}'-]+ ){1,3}?to (?=\p{L}{2,}(?: |$))(?!the\b|an?\b|my\b|his\b|her\b|him\b|them\b)(.+)$/u;

/**
 * Players can give a command indirectly: "tell the boy not to look" makes him stop, and "tell Dax go home" makes Dax
 * go.
 */
const tellsOf =
  /^(?:i )?(?:tell|ask|beg|order|warn) (?:(?:the|my|his|her) )?(?!me\b|us\b)[\p{L}'-]+ (?:(not) to (?=\p{L})|(?=(?:go|get|come|sit|stop|wait|run|leave|drive|hurry|keep|hide|put|give|stay|be quiet)\b))(.+)$/u;

const commandWithoutVerb =
  /^(?:off|down|out|away|back|up|in|inside|outside|into|under|behind)(?= (?:of|from|off|to|here|there|the|that|this|it|with you)\b|$)/;

const idiom =
  /^(?:just |please )?(?:spit it out|get on with it|cut it out|get over it|get a grip|give (?:me|us) a break|take it easy|do tell)$/;

const anyCharacterPattern = /^(?:somebody|someone|one of you|everybody|everyone|all of you) (?=\p{L}+(?: |$))/u;

/** The next words show that a character is addressed: "Move, you're in the way", "sit down and tell me". */
const isExplained = ({ messageParts }: ReplyInProgress, place: number, sentence: number) =>
  messageParts
    .slice(place + 1)
    .some(
      ({ part }) =>
        part.sentence === sentence &&
        !part.isQuestion &&
        !part.isQuoted &&
        /^you(?:'re|'ve|'ll|'d)\b|^(?:i|we)(?:'ll| will) (?:\p{L}{1,16} ){1,2}you\b|^(?:tell|show|give|help|answer|talk to|listen to|look at) (?:me|us)\b/u.test(
          part.text,
        ),
    );

const findCausedAction = (text: string): string | undefined => {
  const requestedAction = /^(?:i )?make (?:him|her|them|everyone|everybody|\p{L}+) (\p{L}+(?: .*)?)$/u.exec(text)?.[1];
  const [verb = ''] = requestedAction?.split(' ') ?? [];
  return /^(?:laugh|smile|stop|dance|sing|sit|wait|cry|eat|drink|leave|go|sleep|jump|listen|look|blush|run|talk|help|apologise)$/.test(
    verb,
  )
    ? requestedAction
    : undefined;
};

const keepingOff =
  /^(?:get|stay|keep|stand|back|step) (?:away|off|back|out|down) (?:from |of )?(?:me|him|her|them|it|us|that|those|there|my|the way)\b/;

/** Returns undefined if the text is no request. */
export function findRequestToCharacter(draftReply: ReplyInProgress, part: MessagePart): string | undefined {
  const { text, isQuestion, isQuoted, isFirst, to, sentence } = part;
  if (idiom.test(text)) return undefined;
  const [, request, order] = asking.exec(text) ?? [];
  const [, isNot, reportedOrder] = tellsOf.exec(text) ?? [];
  if (reportedOrder) return isNot ? `don't ${reportedOrder}` : reportedOrder;
  const requestedAction = (request ?? order ?? asksOf.exec(text)?.[1] ?? findCausedAction(text))?.replace(
    / please$/,
    '',
  );
  if (/^(?:hold|take|squeeze) my hands?$/.test(text)) return text;
  // A question about an ability is no request: "Can you swim?"
  if (request && isQuestion && !requestedAction?.includes(' ') && !text.startsWith("why don't")) return undefined;
  if (requestedAction)
    return /^(?:tell|explain|say|remember|see|hear|feel|be|imagine)\b/.test(requestedAction)
      ? undefined
      : requestedAction;
  if (coming.test(text) || /^(?:show|teach) (?:me|us) how\b/.test(text)) return text;
  if (isQuestion || isIdiomWithoutAction(text)) return undefined;
  const inviting =
    /^(?:i )?(?:ask|invite|call|let|wave) (?!me\b|us\b)(?:[\p{L}'-]+ ){1,3}(in|inside|over|up|out|back|closer)$/u.exec(
      text,
    )?.[1];
  // "Let the winter out" invites no character.
  if (inviting && !/^(?:i )?(?:\p{L}+ it|let (?:the|an?|some|my|this|that))\b/u.test(text)) return `come ${inviting}`;
  const bare = text.replace(/^please |,? please$/g, '');
  if (staying.test(bare) || /^let (?:it|that|this|me|us)\b/.test(bare)) return undefined;
  if (forbidding.test(bare) || bare.startsWith('promise ') || (to !== undefined && uttering.test(bare))) return bare;
  if (
    /^(?:i|i'm|i'll|we|let's|let me|take my|have my|hold my|wear my)\b/.test(bare) ||
    (to === undefined && ownDeed.test(bare)) ||
    // "Sorry Finn, and take over from him" is no command to Finn.
    (draftReply.addressedCharacter &&
      new RegExp(
        `\\b(?:from|for|with|beside) ${escapeRegExp(guessCharacterGender(draftReply.addressedCharacter) ?? 'them')}\\b`,
      ).test(bare)) ||
    // Taking a character along is the player's own action: "Take Ilse with me".
    (to === undefined && /^(?:take|bring|drag|carry|lead|pull) .+ with me$/.test(bare)) ||
    /^tell me (?:about|what|why|who|how|where)/.test(bare)
  )
    return undefined;
  if (to !== undefined && commandWithoutVerb.test(bare)) return `get ${bare}`;
  const command = bare.replace(anyCharacterPattern, '');
  const [verb = ''] = command.split(' ');
  if (!isVerb(verb) || baseFormOf(verb) !== verb) return undefined;
  if (command !== bare) return /^(?:know|want|need|think|like|love|hate|is|die)$/.test(verb) ? undefined : command;
  const parsedPart = draftReply.parse(`i ${bare}`);
  // A command before the first "I" is for others: "Sit down, I get a towel". After an "I" it is the player's own
  // action.
  const place = draftReply.indexOfPart(part);
  const own = draftReply.messageParts.findIndex(
    ({ part, parsedPart: { actionKind } }) => actionKind && part.sentence === sentence && /^i\b/.test(part.text),
  );
  const isOthers = isFirst && place < own;
  // In "Get up, your poor knee" the word "your" shows that a character is addressed.
  const isPosture =
    /^(?:get up|stand up|sit down|calm down|wake up|lie down|slow down|hurry up|cheer up|go on|stay|wait)$/.test(
      bare,
    ) &&
    (draftReply.messageParts.some(({ part }) => /\byour?\b/.test(part.text)) ||
      /^(?:calm|hurry|cheer|slow)/.test(bare));
  const isOrder =
    isOthers ||
    (/(?:^please | please$)/.test(text) && !/^i\b/.test(bare)) ||
    /^stop \p{L}+ing\b/u.test(bare) ||
    /\byourself$/.test(bare) ||
    // "Your" shows that a command is for a character: "Show her your teeth".
    /^(?:show|use|put on|drop|raise|lift|keep|mind|watch|open|close|shut|hold out|give (?:him|her|them|me)) (?:(?:him|her|them|me) )?your\b/.test(
      bare,
    ) ||
    isPosture ||
    isExplained(draftReply, place, sentence) ||
    /^(?:get|come) (?:out|up|down|in|back|off)\b.*, (?:quick|quickly|hurry|fast)\b/.test(bare) ||
    // In "Breathe out through your nose and think of rain" both commands are for the same character.
    (!isFirst && place > 0 && isContinuedCommand(draftReply, place, sentence)) ||
    /^(?:stay|wait|stop|hide|sit tight) (?:right )?(?:there|put|where you are)$/.test(bare) ||
    /^leave .* (?:alone|be)$/.test(bare) ||
    keepingOff.test(bare) ||
    draftReply.parsedPart.talk === 'order' ||
    ((to !== undefined || isQuoted) && !/^(?:thank|love|yes|no|look at)\b/.test(bare)) ||
    isMoreToThem(draftReply, place, bare) ||
    (/\byour(?:self)?\b/.test(bare) &&
      !/\b(?:i|my|me)\b/.test(bare) &&
      /^(?:go|get|come|take|put|sit|lie|call|ring|tell|eat|drink|mind|watch|keep|wrap|have|let|run|stay|pull|breathe|rest|use|count|move|lift|bend|follow|trust|stretch)\b/.test(
        bare,
      )) ||
    towards.test(bare.replace(reason, ''));
  return (parsedPart.verb && parsedPart.actionKind && isOrder) || coming.test(bare) ? bare : undefined;
}

/** Staying with another character is the player's own action: "I stay with her, hand on her arm". */
const staying = /^(?:stay|wait|sit|remain|keep) (?:here )?(?:with|by|beside|next to|near) (?!me\b|us\b)/;

/** In "Tilly, come here. Look at the ball" both commands are for Tilly. */
function isMoreToThem({ messageParts }: ReplyInProgress, place: number, bare: string): boolean {
  const before = messageParts[place - 1]?.part;
  return (
    before?.to !== undefined &&
    !before.isQuestion &&
    /^(?:come|go|get|sit|stand|stop|wait|listen|look|give|hold|put|take|don't)\b/.test(before.text) &&
    /^(?:sit|stand|stay|wait|listen|look|breathe|run|jump|pretend|imagine|think|try|push|pull|hold|keep|go|get)\b/.test(
      bare,
    ) &&
    !/\b(?:my|him|her|them)\b/.test(bare)
  );
}

function isContinuedCommand(draftReply: ReplyInProgress, place: number, sentence: number): boolean {
  const before = draftReply.messageParts[place - 1]!.part;
  return (
    before.sentence === sentence &&
    !before.isQuestion &&
    !/^(?:i|we)\b/.test(before.text) &&
    !/\b(?:i|my|me)\b/.test(draftReply.messageParts[place]!.part.text) &&
    findRequestToCharacter(draftReply, before) !== undefined
  );
}

/** "Don't go" is a command; "don't know" isn't. */
const forbidding =
  /^no \p{L}+ing\b|^(?:nobody|no one) (?:move|touch|leave|go|speak|eat|drink|open|sit|breathe|panic|look|laugh|shoot|run)\b|^(?:don't|do not|never(?! (?:said|went|had|met|knew|saw|been|got|did|was|were|thought|heard|told|\p{L}{3,}ed)\b)) (?!be\b|worry|cry|panic|know|care|think|want|like|need|feel|mind|understand|remember|believe|trust|get it|have|even|really|see)\p{L}+/u;

/** "Come" is a command to others; for their own movement players write "go". */
const coming =
  /^come ((?:on )?(?:here|back|in|inside|down|up|out|over|closer|along|home|on|on in|back here|over here|back over here|back in|with (?:me|us)|to me|(?:and )?sit (?:by|with|next to|beside|down with) me|and help(?: me)?|help(?: me)?))$/;

const uttering = /^say (hello|hi|sorry|thank you|thanks|goodbye|good night|good morning|please|cheese|yes|no)\b/;

export const helpingCharacterReactions = [
  '{Who} takes the other end.',
  '{Who} helps, and does the awkward bit.',
  '“On three,” says {who}, and means it.',
];

const attempts = [
  '“I can try,” says {who}.',
  '“Not by myself,” says {who}. “We might.”',
  '“I’ll need a hand,” says {who}, and looks at yours.',
];

/** Characters lead the player to a place only if the story goes there next: "Take me there". */
const guiding =
  /^(?:take|bring|lead|drive|carry|row|fly|get|guide|walk) (?:me|us) (?:there|home|back|away|up|down|out|in|over|to|into)\b|^show (?:me|us) (?:the way|there)\b/;

const later = [
  '“Not yet,” says {who}. “There’s this, first.”',
  '“I will,” says {who}. “Not this minute.”',
  '“It won’t run away,” says {who}. “We’re wanted here.”',
  '“Soon,” says {who}, and stays where you both are.',
];

const invited = /^(?:i )?(?:ask|invite|call|let|wave) the ((?:\p{L}+ )?\p{L}+) (?:in|inside)$/u;

export function answerRequestToCharacter(draftReply: ReplyInProgress, requestedAction: string): MessagePartAnswer {
  draftReply.respondingCharacter = draftReply.addressedCharacter ?? draftReply.respondingCharacter;
  // If the next scene brings the character in, the reply must not do it first.
  const name = narrationNameOf(draftReply.respondingCharacter);
  if (
    /^(?:come|get) (?:back )?in\b/.test(requestedAction) &&
    [`let ${name} in`, `${name} comes in`, 'They come in'].some(phrase => draftReply.followingText?.includes(phrase))
  )
    return {};
  // In "Ask the old lady in" the old lady may be about to enter by herself in the next scene.
  const guest =
    draftReply.isDoneToThem || draftReply.addressedCharacter
      ? undefined
      : invited.exec(draftReply.part?.text ?? '')?.[1];
  if (guest) return draftReply.followingText?.includes(guest) ? {} : { text: `The ${guest} comes in.`, isAnswer: true };
  const [, way] = coming.exec(requestedAction.replace(/,? please$/, '')) ?? [];
  if (way) {
    const there = way
      .replace(/\bme\b/, 'you')
      .replace(/^(?:back )?(?:over )?here$/, 'over to you')
      .replace(/^on$/, 'along')
      .replace(/^(?:and )?help(?: you)?$/, 'to help');
    return spoken(`{Who} comes ${there.replace(/^(?:and )?sit /, 'and sits ')}.`);
  }
  const word = uttering.exec(requestedAction)?.[1];
  if (word) return spoken(`“${upperFirst(word)},” says {who}.`);
  if (/^(?:nobody|no one)\b/.test(requestedAction)) return spoken('Nobody does.');
  if (/^(?:don't|do not|never|no)\b/.test(requestedAction)) return spoken('“I won’t,” says {who}.');
  const storyAnswer = findStoryAnswer(draftReply);
  if (storyAnswer) return spoken(storyAnswer);
  if (requestedAction.startsWith('promise ')) return spoken('“I promise,” says {who}.');
  if (/^stop\b(?!.* and )/.test(requestedAction)) return spoken('{Who} stops.');
  if (guiding.test(requestedAction))
    return spoken(draftReply.upcomingScene ? '“This way,” says {who}.' : draftReply.pickUnusedLineOrFirst(later));
  if (/^(?:show|teach) (?:me|us) how\b/.test(requestedAction)) return spoken('“Like this,” says {who}, and shows you.');
  // Solving the story's main problem can't be done by a simple request.
  if (/^(?:fix|mend|repair|heal|cure|save|stop(?! \p{L}+ing)|win|undo|solve) /u.test(requestedAction))
    return spoken(draftReply.pickUnusedLineOrFirst(attempts));
  const isForAll =
    /\b(?:everyone|everybody|them all|all of (?:you|them)|you all|you lot|guys|girls|boys|ladies|both of you|you two)\b/.test(
      `${draftReply.part?.to} ${draftReply.part?.text}`,
    );
  // A command without an object, such as "Sit down", can be narrated in the player's own words.
  const parsedPart = draftReply.parse(`i ${requestedAction}`);
  const does =
    parsedPart.clause?.object || /^\S+ (?:me|us) |\b(?:your?|if|when|it|them)\b|\b(?:that|this)$/.test(requestedAction)
      ? undefined
      : (narratePlayerClause(requestedAction, draftReply.findNameSpelling) ?? narrateActionPlainly(parsedPart));
  const [, several] =
    /^(?:i )?(?:tell|ask|order|beg|warn) (the (?:\p{L}+ )?\p{L}+(?:[^s]s|men|women))\b/u.exec(
      draftReply.part?.text ?? '',
    ) ?? [];
  if (does && isWholeActionNarrated(requestedAction, does))
    return spoken(
      several && draftReply.respondingCharacter.key === 'other'
        ? does.replace(/^You/, () => upperFirst(several))
        : narrateAsDoneByCharacter(does.replace(/ here\.$/, '.'), isForAll ? 'Everybody' : '{Who}'),
    );
  return isForAll ? spoken('Everybody does.') : { ...spoken(draftReply.chooseReactionLine('bidden')), isCommon: true };
}
