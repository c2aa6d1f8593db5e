import { resaid, rule, START } from './rules';

/** How people tell of those they love, and of evenings at home: here it is said by whom, and what they do. */

const PLACE = '(?=(?:in|on|at|under|by|beside|near|after|between|behind|before|during|inside|outside|with|to)\\b)';
const DO =
  'make|bake|cook|wait|sit|stand|read|write|dance|sleep|cry|look|eat|drink|hold|knit|sing|play|walk|run|wash|hug|kiss';

const SAYINGS = [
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
  // One knows that night by what they have on.
  rule(
    `${START}(?:(?:at|on|it(?:['’]s| is)) )?(?:the )?prom(?: night)?[,:.] (?:and )?she `,
    'At night, a young woman in a long ballgown ',
  ),
  rule(
    `${START}(?:(?:at|on|it(?:['’]s| is)) )?(?:the )?prom(?: night)?[,:.] (?:and )?he `,
    'At night, a young man in a tuxedo ',
  ),
  // "A old woman is make bread", "nobody come"
  rule(`(?<=\\b(?:he|she|it|\\p{L}{3,14})) is (${DO})(?= )`, ' does $1'),
  rule("(?<=\\b(?:he|she|it)) do(?: not|n[’']t)(?= \\p{L})", " doesn't"),
  rule('(?<=\\bthe (?:sun|light|rain|snow|wind|moon)) (come|shine|go)(?= (?:in|through|out|on|down|up)\\b)', ' $1s'),
  // Whom that doesn't trouble is there as before.
  rule(
    ',? (?:both|all)(?: of them)? (?:soaked|soaking wet|wet|drenched)(?: and)?(?: (?:neither|nobody|none)(?: of them)? (?:caring|cares|minds?|minding))?(?=[.,!]|$)',
    ' in the rain',
  ),
];

export const inLove = (wish: string): string => resaid(wish, SAYINGS);
