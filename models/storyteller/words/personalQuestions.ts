/** Fields of a character's description: what they want, and what keeps them from it. */
export type CharacterMotivationField = 'wants' | 'but';

/**
 * Shared beginning of the patterns below. String.raw keeps the backslashes, since in an ordinary
 * template \b would be a backspace. The \p{L} needs the u flag, so each RegExp built from this
 * must have it. Up to two words may stand before what follows: "what are you most proud of"
 * matches with "most" as the extra word. There is no i flag, so the text has to be in lower case
 * already.
 */
const you = String.raw`\bwhat (?:are|were|have) you (?:\p{L}+ ){0,2}?`;
/**
 * Allows one adjective at most, each with its own trailing space, so that both "your fear" and
 * "your biggest fear" match once a noun is appended.
 */
const your = String.raw`\byour (?:(?:biggest|greatest|worst|deepest|one|only|secret|own|main) )?`;

/**
 * Personal questions with beginnings of answers. The character's description completes them, but each must also work
 * alone, since some characters have none.
 */
export const personalQuestionAnswers: { pattern: RegExp; by: CharacterMotivationField; lines: readonly string[] }[] = [
  {
    pattern: new RegExp(
      String.raw`${you}proud(?:est)? of\b|\byour proudest\b|${your}(?:achievement|triumph|strength)\b|\bwhat makes you proud\b`,
      'u',
    ),
    by: 'but',
    lines: [
      '“What I’m generally told off for,” says {who}.',
      '“The part that nobody claps for,” says {who}.',
      '“Something that was never meant to show,” says {who}.',
    ],
  },
  {
    pattern: new RegExp(
      String.raw`${you}(?:sorry (?:for|about)|ashamed of|guilty (?:about|of)|embarrassed (?:about|by))\b|\bwhat do you (?:\p{L}+ )?regret\b|${your}(?:regrets?|mistake|weakness|shame|fault|flaw)\b`,
      'u',
    ),
    by: 'but',
    lines: [
      '“How long it took me to notice,” says {who}.',
      '“How long I’ve let it go on,” says {who}.',
      '“What I’d do again tomorrow,” says {who}.',
    ],
  },
  {
    pattern: new RegExp(
      String.raw`${you}(?:(?:afraid|scared|frightened|terrified) of|(?:worried|nervous|anxious) about)\b|\bwhat (?:do you (?:\p{L}+ )?(?:fear|dread)|(?:scares|frightens|terrifies|worries) you)\b|${your}(?:fears?|worry|nightmare)\b`,
      'u',
    ),
    by: 'wants',
    lines: [
      '“Being told that it’s too late,” says {who}.',
      '“Wanting something too much,” says {who}.',
      '“Running out of time,” says {who}.',
    ],
  },
  {
    pattern: new RegExp(
      String.raw`\bwhat (?:do|did) you (?:\p{L}+ )?(?:hope for|dream (?:of|about)|long for|wish for|look forward to)\b|${you}(?:hoping for|dreaming of|longing for|looking forward to)\b|${your}(?:dream|hope|wish)\b|\bwhat would make you happy\b|\bwhat (?:matters|means) (?:the )?most to you\b`,
      'u',
    ),
    by: 'wants',
    lines: [
      '“You’ll think that it’s small,” says {who}.',
      '“It’s not the sort of thing one says out loud,” says {who}.',
      '“The same as when I was ten,” says {who}. “It’s only got *nearer*.”',
    ],
  },
];

/**
 * Answers questions about what somebody else will do. The subject may have one to three words, as
 * in "what will the old king do". Without the lookahead, "you", "i" and "we" would pass as
 * one-word subjects, so "what will you do" would be answered as if it were about a third person.
 * The lookahead includes the space after the word, which is why "what would your sister say" still
 * matches. The lines don't name that person, so they fit whoever is meant.
 */
export const predictionQuestionAnswers = {
  pattern: /\bwhat (?:will|would|'ll) (?!(?:you|i|we) )(?:[\p{L}'-]+ ){1,3}(?:do|say|think)\b/u,
  lines: [
    '“What anybody would expect,” says {who}.',
    '“Nothing by halves,” says {who}.',
    '“That depends on who’s watching,” says {who}.',
  ],
};
