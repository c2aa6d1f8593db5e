/*
 * Turns a free-text chat message into at most one command by testing regular expressions in a
 * fixed order. The message is normalised first, then checked for pure praise, then run through the
 * ordered list of signs, where the first match wins. What was asked last and whether the message
 * also describes a persona can then redirect that match or discard it. Nothing is kept between
 * calls, so the result depends on the three arguments alone.
 */
import type { AssistantQuestionName } from './words/phrases';

export type AssistantCommand =
  | 'undo'
  | 'polish'
  | 'scene'
  | 'portrait'
  | 'again'
  | 'invent'
  | 'sheet'
  | 'cost'
  | 'who'
  | 'thanks'
  | 'hello'
  | 'yes'
  | 'no';

/**
 * The order decides between overlapping patterns. "no idea" also fits 'no', but 'invent' comes
 * earlier; "no thanks" gives 'no' because 'thanks' comes later; "help me write a scene" gives
 * 'scene', not 'who'. The patterns contain only lower-case letters and straight apostrophes, so
 * they need the normalised text from detectAssistantCommand.
 */
const signs: [AssistantCommand, RegExp][] = [
  [
    'undo',
    /\b(?:undo|revert|put (?:it|that|everything) back|change (?:it|that) back|take (?:it|that) back|the old one)\b/,
  ],
  ['polish', /\b(?:polish|proofread|refine|tidy|improve|fix (?:my|the) (?:text|spelling|grammar|typos))\b/],
  [
    'scene',
    /\b(?:write|make|draft|add|give|do|want|need|new|another)\b.{0,40}\b(?:scene|scenario|opening|first page|beginning)\b|^(?:an? |the )?(?:opening )?scene\b/,
  ],
  [
    'portrait',
    /\b(?:draw|paint|make|generate|create|give|want|need|new|another)\b.{0,40}\b(?:portrait|picture|image|avatar|face)\b|^(?:draw|paint) (?:me|her|him|them|it)\b|^(?:an? |the )?portrait\b/,
  ],
  [
    'sheet',
    /\b(?:fill|set|do|roll|change|write)\b.{0,30}\b(?:stats|sheet|inventory|skills)\b|^(?:the )?(?:stats|sheet)\b/,
  ],
  [
    'again',
    /\b(?:start over|someone else|somebody else|another (?:one|persona|character)|a different (?:one|persona|character)|from scratch)\b/,
  ],
  [
    'invent',
    /\b(?:surprise me|you (?:choose|decide|pick)|your choice|up to you|whatever|anything|don't (?:know|care|mind)|no idea|idk|random)\b|\b(?:build|make|create|write|give)\b.{0,20}\b(?:persona|character)\b/,
  ],
  ['cost', /\b(?:how much|what (?:does|do|will) (?:it|this|you) cost|the price|is (?:it|this) free)\b/],
  ['who', /\b(?:who are you|what are you|what can you do|how does this work|help me)\b|^help\b/],
  ['yes', /^(?:yes|yeah|yep|yup|sure|ok|okay|please|do it|go on|go ahead|of course|why not)\b/],
  ['no', /^(?:no|nope|nah|not now|skip|next|later|neither|none|nothing)\b/],
  ['thanks', /\b(?:thanks?|thank you|perfect|love (?:it|her|him|them)|great|wonderful|amazing|brilliant|awesome)\b/],
  ['hello', /^(?:hi|hello|hey|good (?:morning|evening|day))\b/],
];

/**
 * These words count as praise even when they are said about the persona, as in "she is perfect".
 * The lookbehind leaves out "a good job", which may be part of a description. There is no g flag,
 * because a global expression would remember its position between calls of test().
 */
const PRAISE =
  /\b(?:thanks?|thx|nice|great|perfect|lovely|wonderful|amazing|brilliant|awesome|excellent|fantastic|superb|well done|(?<!\ba )good (?:job|work)|(?:i|we) (?:\w+ )?(?:love|like) (?:it|this|that|her|him|them))\b/;
/**
 * These words may praise or describe. On their own they count as praise only if IS_TOLD finds no
 * subject with a verb: "very cute" passes, "she's cute" does not.
 */
const PRAISE_OR_DESCRIPTION = /\b(?:good|cool|fine|beautiful|cute|neat)\b/;
const IS_TOLD = /\b(?:she|he|they|i)(?:'s|'re|'m| is| are| am)\b/;
/**
 * Filler that may surround praise without adding content. It has the g flag to remove each
 * occurrence, so use it with replace() and not with test(), which would carry a position over to
 * the next call.
 */
const AROUND =
  /\b(?:(?:she|he|they|it|that|this|you|i)(?:'s|'re|'m)?|is|are|am|looks?|sounds?|her|him|them|so|very|much|really|just|all|absolutely|already|pretty|and|oh|ah|wow|yes|yeah|ok|okay|now|too|a lot|for|to|me|love|like|one)\b/g;

/**
 * Removes praise and filler and accepts the message only if no letter is left. "wow, she looks
 * amazing" leaves nothing and is praise; "an amazing swimmer" leaves "an swimmer" and is not.
 * Punctuation, digits and emoji don't count as content.
 */
function isPraise(text: string) {
  if (!PRAISE.test(text) && (IS_TOLD.test(text) || !PRAISE_OR_DESCRIPTION.test(text))) return false;
  const others = text.replace(new RegExp(PRAISE, 'g'), '').replace(new RegExp(PRAISE_OR_DESCRIPTION, 'g'), '');
  return !/\p{L}/u.test(others.replace(AROUND, ''));
}

/**
 * Questions that offer to make something. Agreeing to one of them is the same as asking for the
 * thing itself.
 */
const offers: (AssistantQuestionName | undefined)[] = ['scene', 'portrait'];

/**
 * Finds the command in a message. `isTelling` means that the message also describes a persona; then words such as "yes"
 * are no command.
 */
export function detectAssistantCommand(
  message: string,
  asked: AssistantQuestionName | undefined,
  isTelling: boolean,
): AssistantCommand | undefined {
  // Curly apostrophes become straight ones so that "don’t know" fits the pattern "don't know".
  // Only the first 500 characters are searched for a command.
  const text = message.toLowerCase().replace(/[’‘]/g, "'").trim().slice(0, 500);
  // This comes before the check of isTelling, so a message that is nothing but praise gives
  // 'thanks' even then.
  if (isPraise(text)) return 'thanks';
  const wish = signs.find(([, words]) => words.test(text))?.[0];
  const isShort = text.split(/\s+/).length <= 4;
  const isSmall = wish && /^(?:yes|no|thanks|hello|who|cost)$/.test(wish);
  // In a description, words such as "anything" or "great" are usually part of a sentence about the
  // persona. Larger wishes, such as 'scene' or 'undo', still count.
  if (isTelling && (isSmall || wish === 'invent')) return undefined;
  // This comes before the length check below, so a long "yes, ..." still accepts an offered scene
  // or portrait. With `asked` undefined, nothing is on offer and the wish passes through.
  if ((wish === 'yes' || wish === 'invent') && offers.includes(asked)) return asked as 'scene' | 'portrait';
  // If the last question can't be answered with yes or no, "yes" only means that the conversation should continue.
  return isSmall && !isShort && (wish === 'yes' || wish === 'no') ? undefined : wish;
}
