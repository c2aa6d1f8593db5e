import { drawnAs } from '../drawing/reading';
import { people } from '../drawing/words';
import { filled } from '../language/filled';
import { isAlive } from './doers';
import { forms } from './verbs';

/** What people type in a hurry, put as it is written. */

const PARTS =
  'tail|nose|ears?|head|hat|paws?|foot|feet|toes?|hands?|arms?|legs?|back|shoulders?|lap|face|hair|plate|bed|door|house|car|mother|friends?|bike|wings?|mouth|pocket|room';
/** "Gets punched": by somebody. */
const SUFFERED: readonly (readonly [RegExp, string])[] = (
  [
    ['punched', 'punches'],
    ['slapped', 'slaps'],
    ['kicked', 'kicks'],
    ['stabbed', 'stabs'],
    ['kissed', 'kisses'],
    ['hugged', 'hugs'],
  ] as const
).map(([done, does]) => [
  new RegExp(
    `\\b((?:an?|the|my|his|her|one) (?:[\\p{L}-]{2,12} )?[\\p{L}-]{2,14}) (?:gets?|is) ${done}\\b(?! by)(?: (?:in|on) (?:the|his|her) (?:face|head|nose|stomach|belly|back|cheek|butt|shin))?`,
    'giu',
  ),
  `a man ${does} $1`,
]);
/** "The cats tail" */
const OWNED = new RegExp(`\\b((?:an?|the|my|his|her|their|our|its) (\\p{L}{2,14}))s (?=(?:${PARTS})\\b)`, 'giu');

/** "My dog Biscuit": nobody bakes him. */
const PET = /\b(my|our|his|her|their|the) (\p{L}{3,12}) (\p{Lu}\p{L}{2,12})\b/gu;
const called = (all: string, whose: string, noun: string, name: string) =>
  isAlive(drawnAs(noun) ?? '') && drawnAs(name.toLowerCase())
    ? `${/^(?:my|our|the)$/i.test(whose) ? 'a' : whose} ${noun}`
    : all;

const TYPED: readonly (readonly [RegExp, string])[] = [
  [/\bthru\b/gi, 'through'],
  [/(?<=\b(?:run|walk|jump|crash|danc|rid|driv)(?:s|es|ing|ning)?|\bfl(?:y|ies|ying)) threw\b/gi, ' through'],
  [/\bspag+h?et+i+\b/gi, 'spaghetti'],
  [/\b(?:an? )?time[- ]?lapse of (?=(?:an?|the|my) (?:[\w-]{2,12} )?[\w-]{2,12} grow)/gi, ''],
  [/(?<=\p{L}) (?:'n'?|n|&) (?=\p{L})/gu, ' and '],
  [/\b(?:an? )?bird['’]?s[- ]eye(?: view| shot)?(?: of| on| over)? /gi, 'from above: '],
  // Whoever stays in on such a day hears the rain.
  [
    /(^|[,.;] ?)(?:an? |on an? )?(?:(?:cozy|cosy|lazy|quiet|calm) )?rainy (?:day|night|evening|afternoon|morning)s?(?:,| -|:)? (?=(?:an?|the|two|my) )(?=[^.]{0,80}\b(?:read|knit|drink|sleep|nap|cook|bak|writ|draw|paint|cuddl|play|stud|sit)(?:s|es|ing|ting|e)?\b)/gi,
    '$1rain falls outside, ',
  ],
  // Years that only pass aren't done by anybody.
  [
    /(?:,| and| then|, and|, then) (?:(?:waits?|after) )?(?:for )?(?:many|some|several|a few|hundreds of|ten|twenty|fifty) (?:long )?(?:years|days|months|weeks|hours)(?: later| pass(?:es)?| go by)?(?=$|[,.;]| and )/gi,
    '',
  ],
  // Whoever is waited for isn't there.
  [/\b(wait(?:s|ing)?) for (?:him|her|them|someone|somebody|love)\b/gi, '$1'],
  [/\b(?:me|myself|you|yourself) as (?=an? )/gi, ''],
  [/\bseal(?:s|ing)? (?=(?:it|the|an?) ?(?:letter|envelope|scroll)?\b)/gi, 'closes '],
  // Whoever falls silent looks.
  [
    /\bstop(?:s|ping)? (?:talking|speaking|laughing|singing|whispering|arguing|chatting|eating|drinking)\b/gi,
    'looks up',
  ],
  [/\bto work(?= *(?:$|[,.;]| and | then ))/gi, 'to the office'],
  [/\bto school(?= *(?:$|[,.;]| and | then ))/gi, 'to the school'],
  // "My grandma and me": both do it.
  [/\b(my [\p{L}-]{2,14}) and (?:me|i|myself)\b/giu, '$1 and a person'],
  [/(?:,| but| and) (?:nobody|no one|no-one) \p{L}{2,12}[^,.;]{0,24}(?=$|[,.;])/giu, ''],
  // What doesn't happen isn't seen.
  [
    /(?:,| but| and|, but|, and) (?:he|she|it|they|nobody|no one|(?:the|an?|his|her) [\p{L}-]{2,14}) (?:(?:never|does(?:n['’]?t| not)|do(?:n['’]?t| not)|won['’]?t|can(?:['’]?t|not)) )\p{L}{2,14}(?: back| out| home| in| up)?(?=$|[,.;]| and )/giu,
    '',
  ],
  // Whoever learns to ride does so alone.
  [
    /\b((?:an?|the|his|her|my) [\p{L}-]{2,14}|\p{L}{3,10}) (?:shows?|teach(?:es)?|helps?) ((?:his|her|the|an?|my|their) (?:[\p{L}-]{2,14} )?[\p{L}-]{2,14}) (?:how )?to (ride|drive|skate|ski|surf) ([^,.;]{2,30})/giu,
    '$2 $3s $4 and $1 claps',
  ],
  // Whoever shows how it is done does it, too.
  [
    /\b(?:shows?|teach(?:es)?) ((?:his|her|the|an?|my|their) [\p{L}-]{2,14}(?: [\p{L}-]{2,14})?) how to fish\b/giu,
    'and $1 catch a fish',
  ],
  [
    /\b(?:shows?|teach(?:es)?) ((?:his|her|the|an?|my|their) (?:(?!how\b)[\p{L}-]{2,14} )?(?!how\b)[\p{L}-]{2,14}) (?:how )?to (?=\p{L}{3})/giu,
    'and $1 ',
  ],
  // Where a place ends is in it.
  [/ (?:at|in) the (?:very |far )?end(?= *(?:$|[,.;]| (?:and|while|then|as) ))/gi, ''],
  // Which birthday it is stands on no cake.
  [/\b\d{1,3}(?:st|nd|rd|th) (?=birthday|anniversary|wedding)/gi, ''],
  // "Gets down on one knee"
  [
    /\b(?:gets?|goes|drops?|going|getting|falls?|sinks?) (?:down )?(?:on|onto|to) (?:one|his|her|a|bended) knees?\b/gi,
    'kneels down',
  ],
  [/\btak(?:es|ing) a knee\b/gi, 'kneels down'],
  [/\b(?:church|bell) (?:tower|steeple)\b|\bsteeple\b/gi, 'church'],
  [
    /\bskip(s|ping)? (?:an? |some |flat )*(?:stones?|rocks?|pebbles?) (?:on|across|over|in|into) /gi,
    'throw$1 a pebble into ',
  ],
  // Water does that to them.
  [
    /\b((?:an?|the|my|his|her|their) (?:[\p{L}-]{2,12} )?[\p{L}-]{2,14}) gets? (?:all |soaking |completely |totally )?(?:wet|soaked|splashed)\b/giu,
    'water splashes $1',
  ],
  [/,? (?:and )?(?:all |soaking |dripping |completely |totally ){1,2}wet\b(?= *(?:$|[,.;]| and ))/gi, ''],
  // Somebody throws it.
  [
    /\b((?:an?|the|my|his|her) (?:[\p{L}-]{2,12} )?[\p{L}-]{2,14}) gets? (?:hit (?:by|with) )?(an?) (pie|cake|snowball|ball|egg|tomato|pillow|shoe|fish) (?:right )?in (?:the|his|her) (?:face|head)\b/giu,
    'a boy throws $2 $3 at $1',
  ],
  [
    /\b(?:scor(?:es?|ing)|shoots?|makes?) (?:an?|the|the winning|a last-minute) goal\b/gi,
    'kicks a ball into a soccergoal',
  ],
  [/\b(walks?|walking) the plank\b/gi, '$1 along the shipdeck'],
  // "Reads his daughter a bedtime story"
  [
    /\b(reads?|reading) ((?:his|her|the|an?|their|my) [\p{L}-]{2,14}|him|her|them) (?:an?|the|some) (?:[\p{L}-]{2,12} )?(?:story|stories|book|fairytale|fairy tale|tale|poem)\b/giu,
    '$1 a book to $2',
  ],
  // Whatever is made of light shines.
  [
    /\b(an?|the) ((?:[\p{L}-]{2,14} ){0,3}?[\p{L}-]{2,14}) made (?:out )?of (?:pure |golden |blue |white )?(?:light|fire|energy|magic|stars?)\b/giu,
    '$1 glowing $2',
  ],
];

const DETERMINED = /\b(?:an?|the|his|her|my|your|our|their|its|two|three|four|five|some|many)\b/i;
const SOMEBODY =
  /(^|[,;] |\band |[^s]s )((?:\p{L}{3,12}ing |sad |old |young |little |angry |evil |lonely )?)(\p{L}{3,14})(?=$|[,.; ])/giu;
/** "Prince kisses sleeping princess": as headlines are written. */
const articled = (wish: string) =>
  DETERMINED.test(wish)
    ? wish
    : wish.replace(SOMEBODY, (all, before: string, how: string, noun: string) =>
        people.has(noun.toLowerCase()) && !/[^s]s$/i.test(noun) && !KIN.test(noun)
          ? `${before}${/^[aeiou]/i.test(how || noun) ? 'an' : 'a'} ${how}${noun}`
          : all,
      );
const KIN = /^(?:mom|mum|dad|daddy|mommy|grandma|grandpa|granny|santa|police|people|children|everybody|he|she|they)$/i;

/** "My character elena", "my oc" */
const OWN_CHARACTER =
  /\bmy (?:[\p{L}&-]{2,10} )?(?:characters?|oc|persona|protagonist|player character|dungeon master)(?:,? (?:named|called))?(?: (\p{L}{3,14}))?\b/giu;
const named = (_: string, name = '') =>
  !name
    ? 'a person'
    : forms.has(name.toLowerCase()) || /^(?:and|who|with|in|on|at|from|as|is|has)$/i.test(name)
      ? `a person ${name}`
      : `${name[0]!.toUpperCase()}${name.slice(1)}`;

export const typed = (wish: string) =>
  [...TYPED, ...SUFFERED]
    .reduce((text, [words, plain]) => text.replace(words, (...found) => filled(plain, found)), articled(wish))
    .replace(OWN_CHARACTER, named)
    .replace(PET, called)
    .replace(OWNED, (all, owner: string, noun: string) =>
      isAlive(drawnAs(noun.toLowerCase()) ?? '') ? `${owner}'s ` : all,
    );
