/*
 * Gives the responding character one line in reaction to a player's confession or promise, and
 * tells whether another part of the message only adds detail to a confession. The text of the
 * current part is matched against two patterns, and the one that fits decides which pool of lines
 * is used. The pool is put in an order seeded by the storyline, and the first line still unused is
 * returned.
 */
import { shuffleBySeed } from '../inventedAnswers';
import { baseFormOf, type MessagePart } from '../reading';
import type { ReplyInProgress } from '../replyInProgress';

/**
 * Expects lower-case text and must match it to the end: "i broke it" is a confession, "i broke the
 * vase" is not.
 */
export const confessionPattern =
  /^(?:i (?:have to |must |want to )?(?:confess|admit)\b.*|(?:it|that|this)(?:'s| was| is) (?:all |only |really |always )*me\b.*|(?:the|those|these|all the|your|his|her) \p{L}+ (?:is|are|was|were) (?:all |really |always )*mine|i (?:lied|cheated|betrayed|deceived)\b.*|i(?:'ve| have)? (?:made (?:an?|some|the) (?:\p{L}{1,12} )?(?:mistakes?|mess|error)|messed (?:it |this |that )?up|got (?:it|that|this) (?:all )?wrong)\b.*|i(?:'ve| have) (?:been lying|lied)\b.*|i (?:did|stole|took|wrote|broke|killed|burnt|burned|sold) (?:it|them|him|her|that|those|your \p{L}+)(?: all| myself)?)$/u;

/** "I'll see to the gas" is a promise; "I'll kill you" is a threat. */
export const promisePattern =
  /^(?:i|we) (?:promise|swear|give you my word)\b|^(?:i|we)(?:'ll| will) (?:sort|see to|look after|take care|fix|mend|find|help|save|protect|bring|get (?:you|him|her|them|it)|make sure|come back|write|visit|remember|stay|always|keep|pay|buy|talk to|speak to|tell (?:him|her|them|your))\b/;

const confessed = [
  '“*You?*” says {who}. Nothing else comes, for a while.',
  '{Who} looks at you as if you had only now come in.',
  '“Why tell me *now?*” says {who}, when there is a voice to say it with.',
  '{Who} begins three sentences. None of them is the right one.',
];

const promised = [
  '“You’d do that?” says {who}.',
  '“I’ll hold you to it,” says {who}, a little lighter for it.',
  '“Thank you,” says {who}. It takes two goes.',
  '“I’d like that,” says {who}. “I’d like it more than I’m showing.”',
];

/** In "It was me. I broke it" nothing gets broken now. */
export const isPartOfConfession = ({ messageParts }: ReplyInProgress, { text }: MessagePart): boolean => {
  // An inflected verb marks the deed as past: "i broke it" can belong to a confession, "i break
  // it" can't. The confession itself may stand before or after it.
  const verb = /^i (\p{L}+)/u.exec(text)?.[1] ?? '';
  return (
    verb !== '' &&
    baseFormOf(verb) !== verb &&
    messageParts.some(({ part }) =>
      /^(?:it|that|this)(?:'s| was| is) (?:\p{L}+ )?(?:me|my (?:fault|doing))\b|^i (?:have to |must |want to )?(?:confess|admit)\b/u.test(
        part.text,
      ),
    )
  );
};

export function reactToConfessionOrPromise({
  part,
  respondingCharacter,
  turn,
  pickUnusedLine,
}: ReplyInProgress): string | undefined {
  const text = part?.text ?? '';
  const lines = confessionPattern.test(text) ? confessed : promisePattern.test(text) ? promised : undefined;
  // Most of these lines quote speech, so a silent character gets none.
  if (!lines || respondingCharacter.isSilent || part?.isRefused) return undefined;
  // Lines are offered one at a time so that the seeded order decides which is taken. Once all are
  // used, the result is undefined.
  return shuffleBySeed(lines, turn.storylineId).find(line => pickUnusedLine([line]) !== undefined);
}
