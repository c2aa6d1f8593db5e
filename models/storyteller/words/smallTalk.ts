/**
 * What people who have only just met ask each other, and a mere yes or no is no answer to. The first row that fits answers;
 * like the small truths these commit nobody to anything that a story could prove wrong.
 */
export const smallTalk: [RegExp, string[]][] = [
  [
    /\b(?:is|are|was|does) (?:it|this|that|he|she|they|everything|everybody|everyone|the \p{L}{2,20}|this place|it all) (?:always|usually|normally|often|ever)\b/u,
    [
      '“Always,” says {who}. “One gets used to it. I’m told that it’s worse when one *has*.”',
      '“This?” says {who}. “This is one of the better days.”',
      '“Only when somebody’s come to see,” says {who}.',
      '“Not on Sundays,” says {who}, and thinks. “No. On Sundays, too.”',
      '“It was when I came,” says {who}. “I thought that it was on my account.”',
      '“Ever since I can remember,” says {who}, “and nobody’s ever said sorry for it.”',
    ],
  ],
  [
    /\b(?:are|do) you (?:always|usually|normally|often|ever) (?:this|so|like|that)\b/,
    [
      '“Only with people I’ve just met,” says {who}. “You should see me with the others.”',
      '“You’ve caught me on a good day,” says {who}.',
      '“I’ve been told that it wears off,” says {who}. “Nobody’s ever stayed to see.”',
      '“No,” says {who}. “I’m making an effort.”',
    ],
  ],
  [
    /\bdid you (?:choose|pick|make|buy|sew|knit|paint|build|decorate|design|do|get|dress|find) (?:it|this|that|them|those|these|all|yourself|your|the)\b/,
    [
      '“It chose *me*,” says {who}. “I was standing too near.”',
      '“I did,” says {who}. “You’re the first who’s asked. I’d quite given up.”',
      '“It was this, or the other one,” says {who}. “You haven’t seen the other one.”',
      '“I had help,” says {who}. “I’d rather not say whose. They’re still proud of it.”',
    ],
  ],
  [
    /\b(?:do|did) you (?:two |all )?(?:really |actually |even |already )?know (?:him|her|them|each other|one another)\b/,
    [
      '“As well as one ever does,” says {who}. “It’s mostly the footsteps.”',
      '“Yes,” says {who}. “We’ve stopped being polite about it.”',
      '“Well enough to know when to keep out of the way,” says {who}.',
      '“I know what’s said,” says {who}. “I’ve said some of it.”',
    ],
  ],
  [
    /\bdo you (?:actually |really |even )?(?:like|enjoy) (?:it here|this|it|this place|living here|working here|your (?:job|work))\b/,
    [
      '“I like the corners,” says {who}. “Nobody ever stands in them.”',
      '“I like it best just before anybody comes,” says {who}. “No offence.”',
      '“On the whole,” says {who}. “It’s the whole that takes getting used to.”',
    ],
  ],
  [
    /\bhave you been (?:here|waiting|standing|sitting|there) long\b|\bdo you come here often\b/,
    [
      '“Long enough to have a favourite bit of the floor,” says {who}.',
      '“It only *looks* long,” says {who}. “I was bored for some of it.”',
      '“Oftener than I’d planned,” says {who}. “One never plans it.”',
    ],
  ],
  [
    /\bhave we met\b|\bdo i know you\b|\bhaven't we met\b/,
    [
      '“I’d have remembered,” says {who}. “I think that *you* would, too.”',
      '“Not so that anybody introduced us,” says {who}.',
      '“We have now,” says {who}.',
    ],
  ],
];
