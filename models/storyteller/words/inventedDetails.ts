/**
 * Invented answers to small personal questions; the first match counts. Each is specific, but can't contradict a story,
 * so questions about reasons, events and other people have none.
 */
export const inventedAnswersByQuestionPattern: readonly (readonly [RegExp, readonly string[]])[] = [
  [
    /\bhow (?:are|do|did|were|have) you\b.*\b(?:feel|feeling|felt|doing|been|holding up|keeping|coping)\W*$/,
    [
      '“Better than an hour ago,” says {who}. “I’ve stopped counting the other hours.”',
      '“Tired,” says {who}, “and rather glad to be asked.”',
      '“All right,” says {who}, and checks. “Yes. All right.”',
      '“A bit shaky,” says {who}. “It’s mostly in the knees.”',
    ],
  ],
  [
    /\b(?:what|when) (?:did|have) you (?:last )?(?:eat|eaten|ate|have for (?:breakfast|lunch|dinner|supper))\b/,
    [
      '“Bread,” says {who}. “Standing up. This morning.”',
      '“An apple,” says {who}, “some hours ago. I’ve still got the middle.”',
    ],
  ],
  [
    /\bhow (?:did|do|have) you (?:sleep|slept)\b/,
    [
      '“On and off,” says {who}. “Chiefly off.”',
      '“Badly,” says {who}, “and then too well.”',
      '“I lay down,” says {who}. “I did that much of it.”',
    ],
  ],
  [
    /\bhow long have you (?:been )?(?:waiting|waited|standing|sitting|stood|sat|up|awake)\b/,
    [
      '“It felt like a winter,” says {who}. “I dare say that it was twenty minutes.”',
      '“Long enough to have counted things,” says {who}. “Ask me how many of anything.”',
    ],
  ],
  [
    /\bwhere (?:are|were|do|did) you (?:\p{L}+ )?(?:from|born|grow up|come from)\b/u,
    [
      '“A place with one road,” says {who}. “You took it, or you stayed.”',
      '“Not far from water,” says {who}. “I notice it when there isn’t any.”',
    ],
  ],
  [/\bhow (?:am i|are we) doing\b/, ['“Better than I’d feared,” says {who}.']],
  [
    /\bwho taught you\b/,
    [
      '“My grandmother,” says {who}. “She’d have done it better.”',
      '“Somebody who was only passing,” says {who}. “I never got to thank them.”',
    ],
  ],
  [
    /\bfavou?rite colou?r\b|\bwhat colou?r do you\b/,
    [
      '“Green,” says {who}. “The dark one.”',
      '“Yellow,” says {who}. “I’ve never dared to wear it.”',
      '“Blue,” says {who}, “at about six in the evening.”',
    ],
  ],
  [
    /\bfavou?rite (?:food|meal|drink|cake|dish)\b/,
    [
      '“Bread,” says {who}, “while it still burns your fingers.”',
      '“Whatever somebody else has cooked,” says {who}.',
      '“Plums,” says {who}. “Other people’s.”',
    ],
  ],
  [
    /\bfavou?rite (?:song|music|tune|book|story|film|poem)\b/,
    ['“The one that my mother got wrong,” says {who}.', '“The short one,” says {who}.'],
  ],
  [
    /\byour favou?rite (?:thing|time|part)\b|\bwhat do you (?:like|love|enjoy)(?: (?:doing|most|best))?\W*$/,
    [
      '“The minute before anybody else is up,” says {who}.',
      '“Rain,” says {who}, “when I’m not in it.”',
      '“When something that’s been stuck for years just opens,” says {who}.',
    ],
  ],
  [
    /\bhow old are you\b|\byour age\b/,
    [
      '“Old enough to have been asked before,” says {who}.',
      '“I had to work it out, last time,” says {who}. “I was out by two.”',
    ],
  ],
  [
    /\bwhat (?:are|were) you (?:\p{L}+ ){0,2}?thinking(?: about)?\W*$/u,
    [
      '“That it’s gone quiet,” says {who}, “and that I rather liked it.”',
      '“About lunch,” says {who}. “I’m sorry. It’s the truth.”',
    ],
  ],
  [
    /\bwhat do you (?:\p{L}+ ){0,2}?(?:think|reckon)\W*$|\byour opinion\b/u,
    [
      '“I think that it’ll be all right,” says {who}, “and that it won’t be what we meant.”',
      '“I’ve seen worse,” says {who}. “I’ve *been* worse.”',
    ],
  ],
  [
    /\bwhat do you miss\b/,
    [
      '“Being told to come in,” says {who}, “when it got dark.”',
      '“The noise of other people,” says {who}, “in the next room.”',
    ],
  ],
  [
    /\bwhat (?:will|are|would) you .{0,80}\b(?:afterwards?|tomorrow|when (?:this|it)(?:'s| is) (?:all )?over)\W*$/,
    ['“Sleep,” says {who}. “And then see who’s still there.”', '“Go home the long way,” says {who}.'],
  ],
  [
    /\bwhy are you (?:so |still |always )?(?:scared|afraid|frightened|nervous|sad|crying|upset|angry|cross|tired|worried|shaking|quiet)\b/,
    [
      '“Wouldn’t you be?” says {who}. It is not said to be clever.',
      '“I’ve slept badly,” says {who}, “and thought too much.”',
    ],
  ],
];
