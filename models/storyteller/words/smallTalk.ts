/** Patterns with their lines, separated by "|". The first match counts. */
type Lines = readonly (readonly [RegExp, string])[];

/**
 * Small talk that needs more than yes or no. Only for stories whose facts are known: elsewhere "I did" could be a
 * confession.
 */
export const chat: Lines = [
  [
    /\b(?:is|are|was|does) (?:it|this|that|he|she|they|everything|everybody|everyone|the \p{L}{2,20}|this place|it all) (?:always|usually|normally|often|ever)\b/u,
    'Always. One gets used to it. I’m told that it’s worse when one *has*.|This? This is one of the better days.|Only when somebody’s come to see.|“Not on Sundays,” says {who}, and thinks. “No. On Sundays, too.”|It was when I came. I thought that it was on my account.|“Ever since I can remember,” says {who}, “and nobody’s ever said sorry for it.”',
  ],
  [
    /\b(?:are|do) you (?:always|usually|normally|often|ever) (?:this|so|like|that)\b/,
    'Only with people I’ve just met. You should see me with the others.|You’ve caught me on a good day.|I’ve been told that it wears off. Nobody’s ever stayed to see.|No. I’m making an effort.',
  ],
  [
    /\bdid you (?:choose|pick|make|buy|sew|knit|paint|build|decorate|design|do|get|dress|find) (?:it|this|that|them|those|these|all|yourself|your|the)\b/,
    'It chose *me*. I was standing too near.|I did. You’re the first who’s asked. I’d quite given up.|It was this, or the other one. You haven’t seen the other one.|I had help. I’d rather not say whose. They’re still proud of it.',
  ],
  [
    /\b(?:do|did) you (?:two |all )?(?:really |actually |even |already )?know (?:him|her|them|each other|one another)\b/,
    'As well as one ever does. It’s mostly the footsteps.|Yes. We’ve stopped being polite about it.|Well enough to know when to keep out of the way.|I know what’s said. I’ve said some of it.',
  ],
  [
    /\bdo you (?:actually |really |even )?(?:like|enjoy) (?:it here|this|it|this place|living here|working here|your (?:job|work))\b/,
    'I like the corners. Nobody ever stands in them.|I like it best just before anybody comes. No offence.|On the whole. It’s the whole that takes getting used to.',
  ],
  [
    /\bhave you been (?:here|waiting|standing|sitting|there) long\b|\bdo you come here often\b/,
    'Long enough to have a favourite bit of the floor.|It only *looks* long. I was bored for some of it.|Oftener than I’d planned. One never plans it.',
  ],
  [
    /\bhave we met\b|\bdo i know you\b|\bhaven't we met\b/,
    'I’d have remembered. I think that *you* would, too.|Not so that anybody introduced us.|We have now.',
  ],
];

/**
 * Turns one row of the table above into finished lines. The "|" is purely a separator and can't be
 * escaped, so no line may contain it. A line with “ is taken to bring its own speaker and stays as
 * it is, like “Not on Sundays,” says {who}, and thinks. Any other line is pure speech and gets
 * one. Only the curly quotation mark counts.
 */
export const splitSmallTalkRowIntoLines = (row: string): string[] =>
  row.split('|').map(line => (line.includes('“') ? line : withSpeaker(line)));

/**
 * Puts the speaker after the first sentence, so that a longer remark has its pause early and not
 * at the end.
 */
function withSpeaker(said: string): string {
  // The lazy match stops at the first end mark that is followed by a space or by the end of the
  // text: "Always. One gets used to it." gives "Always." and "One gets used to it." With a single
  // sentence, the second group is undefined and rest becomes empty. Text without an end mark
  // doesn't match at all; the empty array then lets the defaults apply, and the whole text counts
  // as the first sentence.
  const [, first = said, rest = ''] = /^(.+?[.!?…])(?: ([\s\S]+))?$/.exec(said) ?? [];
  // Only a full stop turns into a comma before the speaker; other end marks stay. "We have now."
  // becomes “We have now,” says {who}. and "This? This is one of the better days." becomes “This?”
  // says {who}. “This is one of the better days.” Without a rest, no second pair of quotation
  // marks is added.
  return `“${first.replace(/\.$/, ',')}” says {who}.${rest ? ` “${rest}”` : ''}`;
}
