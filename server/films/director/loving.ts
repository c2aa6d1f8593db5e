import { resaid, rule, START } from './rules';

/** How people tell of those they love, and of evenings at home: here it is said by whom, and what they do. */

const PLACE = '(?=(?:in|on|at|under|by|beside|near|after|between|behind|before|during|inside|outside|with|to)\\b)';
const DO =
  'make|bake|cook|wait|sit|stand|read|write|dance|sleep|cry|look|eat|drink|hold|knit|sing|play|walk|run|wash|hug|kiss';

const TRIES_ON =
  " (?:puts|tries|is trying|is putting) on (?:(?:her|his|an?|the|my|their)(?: late| dead| old)? (?:\\p{L}+['’]s? )?)((?:old |white |new |red |blue |black )?(?:wedding |evening |ball )?(?:dress|gown|suit|tuxedo|uniform)),? and (?=[^.!?]{0,60}\\bmirror\\b)";

const SAYINGS = [
  rule(`${START}(?:the )?(?:moment|second)s? (?:right |just )?before (?=(?:an?|the|our|their) (?:\\p{L}+ )?kiss)`),
  // "I'm the tall one with the beard": of two, one sees which.
  rule(
    "\\b(I['’]m|I am|s?he['’]s|s?he is) the ([\\p{L}-]{3,12}) (?:one|guy|girl|man|woman|person|dude)(?! of\\b)(?=[ ,.!]|$)",
    '$1 $2',
  ),
  rule("\\b(I|s?he)(?:['’]m| am|['’]s| is) the (?:one|guy|girl|man|woman|person|dude) with (?:the )?", '$1 has a '),
  // "Kissing in the rain", "getting engaged in Paris": there are two.
  rule(`${START}(?:us )?kissing (?:each other )?${PLACE}`, 'A man and a woman kiss '),
  rule(`${START}(?:us )?hugging (?:each other )?${PLACE}`, 'A man and a woman hug '),
  rule(`${START}(hug|kiss)(?:g?ing) (?=(?:my|our) )`, 'I $1 '),
  rule('\\b(?:gets?|got|getting|are getting) engaged(?= |[,.!]|$)', 'propose to each other'),
  rule('\\bslow[- ]danc(ing|es?|ed)(?: slowly)?\\b', 'danc$1 slowly'),
  // "Slow dance on an ice rink", "first kiss in the rain": there are always two.
  rule(
    `${START}(?:an? |the |our |their )?(?:last |first |slow )*dance(?: slowly)? ${PLACE}`,
    'A couple dances slowly ',
  ),
  rule(
    `${START}(?:an? |the |our |their )?(?:very )?(?:first|last|stolen|secret|goodbye) kiss ${PLACE}`,
    'A young man and a young woman kiss ',
  ),
  rule(`${START}(?:an? |the |our |their )?(?:long |big |warm |tight |last )*hug ${PLACE}`, 'A man and a woman hug '),
  // Of these there are always two, and one sees which.
  rule("\\b(my|our|her|his|their|the) grandparents(?!['’])", '$1 old grandmother and grandfather'),
  rule("\\b(my|our|her|his|their) parents(?!['’])", '$1 mother and father'),
  rule(
    '\\b(?:an?|the|his|her)(?: whole| entire| giant| huge| big)* (?:tub|bucket|carton|pint) of (ice ?cream|chocolate ice ?cream|popcorn)',
    '$1',
  ),
  rule(
    "(?<=^|[.!?] )(?:she (?:says|said) yes[.!, ]*)?(?:(?:my|our|the|an?) )?(?:[\\p{L}-]{2,12}['’]s? )?engagement(?: party)? ",
    'A young man proposes to a young woman and she says yes ',
  ),
  rule('\\b(sets?|lays?|setting|laying) the table for (?:two|2)', 'puts two plates on the table'),
  // Why somebody does it isn't seen.
  rule(
    "(?<=\\p{L}),? because (?:he|she|they|it)(?: (?:just|really|still|always|never))? (?:can(?:['’]t|not)|could(?:n['’]t)?|does ?n['’]t|is|are|was|loves?|likes?|misses|wants?|thinks?|knows?|forgot|has)(?: [\\p{L}'’-]+){1,8}(?=[.!]|$)",
    '',
  ),
  rule('\\b(my|his|a) gf\\b', '$1 girlfriend'),
  rule('\\b(my|her|a) bf\\b', '$1 boyfriend'),
  // "Old woman feed pigeons": whoever learns the language leaves that out.
  rule(
    '^((?:old|young|little|tired|small) )?(man|woman|girl|boy|lady|nurse|grandma|grandmother|grandpa|grandfather|couple|soldier) (feed|take|bake|make|read|hold|write|sit|wait|burn|dance|knit|sleep|eat|drink|come|run|open|play|sing|hang|give|put) (?=(?:an?|the|his|her|their|in|on|at|by|with|under|\\p{L}+) )',
    'The $1$2 $3s ',
  ),
  // "She opens the door and he's standing there after ten years": he has come home.
  rule(
    "\\bopens the (?:front )?door,? and (he|she)(?:['’]s| is)(?: standing| waiting)? there (?=after\\b)",
    'opens the door, and $1 comes home ',
  ),
  // "A couple in their seventies"
  rule(
    '\\b(?:an? )?(couple|man|woman|lady|gentleman|people|friends) in (?:their|his|her) (?:[6-9]0|sixtie|seventie|eightie|ninetie)s\\b',
    'an old $1',
  ),
  rule(`${START}(?:two )?grandparents(?!['’])`, 'an old grandmother and a grandfather'),
  // These don't go away.
  rule(',? (?:and )?(?:autumn|fall|golden) leaves(?=[,.!]|$)', ' in autumn'),
  // Of these none swims.
  rule('\\bwax seals?\\b', 'wax'),
  // "A man and a woman they dance"
  rule('\\b((?:an?|the|my) \\p{L}{2,14} and (?:an?|the|my) \\p{L}{2,14}),? they (?=\\p{L}{3})', '$1 '),
  // "Happy 40th birthday Martin! Cake with candles and he blows them out": he does, and there are forty.
  rule(
    '\\bcakes?(?: with (?:\\p{L}+ )?candles?)?,? and (he|she|they|everybody|we|i) (blows?) (?:them|it|the candles) out',
    '$1 $2 out the candles on a birthday cake',
  ),
  rule(
    '^(?:happy|merry) (\\d+(?:th|st|nd|rd) birthday)(?:,? (?:dear |my |to )?(?!and\\b)\\p{L}{2,14}){0,2}[!.,:]+ (?=\\p{L})([^]+?)[.!]*$',
    '$2 on the $1',
  ),
  rule('^(?:happy|merry) birthday(?:,? (?:dear |my |to )?(?!and\\b)\\p{L}{2,14}){0,2}[!.,:]+ (?=\\p{L})', ''),
  rule('\\bbirthday (presents?|gifts?|cards?|letters?)\\b', '$1'),
  // One knows that night by what they have on.
  rule(
    `${START}(?:(?:at|on|it(?:['’]s| is)) )?(?:the )?prom(?: night)?[,:.] (?:and )?she `,
    'At night, a young woman in a long ballgown ',
  ),
  rule(
    `${START}(?:(?:at|on|it(?:['’]s| is)) )?(?:the )?prom(?: night)?[,:.] (?:and )?he `,
    'At night, a young man in a tuxedo ',
  ),
  // What somebody tries on they wear from the beginning.
  rule(`(?<=^|[.!?] )she${TRIES_ON}`, 'A young woman in a $1 '),
  rule(`(?<=^|[.!?] )he${TRIES_ON}`, 'A young man in a $1 '),
  rule(`(?<=\\p{L})${TRIES_ON}`, ' in a $1 '),
  // Sons who come home from a war are grown up, and one sees where they were.
  rule(
    '\\b(?:(the|her|his|their|my|an?) )?(son|father|dad|husband|brother|grandson|boy)(?= (?:comes?|returns?|came|is coming|gets|arrives)(?: back)?(?: home)?(?: again)? (?:from|after) (?:the |a )?(?:war|front|army))',
    '$1 young soldier',
  ),
  // "A old woman is make bread", "nobody come"
  rule(`(?<=\\b(?:he|she|it|\\p{L}{3,14})) is (${DO})(?= )`, ' does $1'),
  rule("(?<=\\b(?:he|she|it)) do(?: not|n[’']t)(?= \\p{L})", " doesn't"),
  // … but "they watch the sun go down".
  rule(
    '(?<=\\bthe (?:sun|light|rain|snow|wind|moon))(?<!\\b(?:watch|watches|watching|see|sees|seeing|let|lets|make|makes|feel|feels|hear|hears) the \\p{L}+) (come|shine)(?= (?:in|through|out|on|down|up)\\b)',
    ' $1s',
  ),
  // Whom that doesn't trouble is there as before.
  rule(
    ',? (?:both|all)(?: of them)? (?:soaked|soaking wet|wet|drenched)(?: and)?(?: (?:neither|nobody|none)(?: of them)? (?:caring|cares|minds?|minding))?(?=[.,!]|$)',
    ' in the rain',
  ),
];

/** "A couple has their first dance, the groom is tall and the bride wears glasses": those are the two. */
const asTheTwo = (wish: string) =>
  /\bbride\b/i.test(wish) && /\bgroom\b/i.test(wish)
    ? wish.replace(
        /\b(?:an?|the) (?:young |happy )?couple (?:(?:having|has|have) (?:their|a) (?:first |slow )?dance|dances?|dancing)\b/i,
        'A groom dances with a bride',
      )
    : wish;

const TWO =
  /\b(?:two (?=(?:young |old |elderly )?(?:people|lovers|strangers|friends)\b)|an? (?=(?:young |old |elderly |happy )?couple\b))(young |old |elderly )?(?:happy )?\p{L}+/iu;
const HE = /\bhe(?:['’]s| is| has| wears) \p{L}/iu;
const SHE = /\bshe(?:['’]s| is| has| wears) \p{L}/iu;
/** "Two people are dancing. He's tall, she has red hair": one knows which is which. */
export const asHeAndShe = (wish: string): string =>
  HE.test(wish) && SHE.test(wish)
    ? wish.replace(
        TWO,
        (_, age = '') =>
          `${/^[eo]/.test(age) ? 'an' : 'a'} ${age}man and ${/^[eo]/.test(age) ? 'an' : 'a'} ${age}woman`,
      )
    : wish;

export const inLove = (wish: string): string => resaid(asTheTwo(wish), SAYINGS);
