import { resaid, rule } from './rules';

/** How people write who are in a hurry, or at home in another language: "his eyes is blue", "its full of socks". */

/** "She lets it fly up" is as it should be. */
const HELPED = '(?:lets?|makes?|sees?|watch(?:es)?|hears?|helps?|can|could|will|would|did|does)';
/** Who writes "he go inside" of one who was told of means that they do. */
const theirs = (verb: string) =>
  `(?<=(?<!\\b${HELPED} )\\b(?:he|she|it) )${verb}(?= (?:inside|into|in|out|up|down|to|the|an?|his|her|and|away|on|off|through|over|very|all)\\b)`;
const VERBS = 'come|see|open|find|take|run|look|fall|start|want|walk|jump|eat|drink|make|say|give|get|put|sit|stand';

const SLIPS = [
  rule('\\b(eyes|ears|wings|horns|teeth|hands|feet|legs|claws|antlers) (?:is|was)\\b', '$1 are'),
  rule(
    '(?<=^|[.,;!?] |\\b(?:and|but|because|cause|then|when|that|where) )its (?=(?:an?|the|full|just|only|not|so|really|very|all|empty|my|his|her|been|on fire|raining|snowing)\\b)',
    "it's ",
  ),
  rule(theirs(`(${VERBS})`), '$1s'),
  rule(theirs('go'), 'goes'),
  rule(theirs('fly'), 'flies'),
  rule('\\b(?:should|must|shall) be (?=\\p{L}{3,12}ing\\b)', 'is '),
  rule('(?<=[,;.] |\\band )(last|first|littlest|smallest) one(?= \\p{L})', 'the $1 one'),
  // "Mum and baby elephant": nobody is with them.
  rule(
    '\\b(?:an? |the )?(?:mum|mom|mummy|mommy|mama|mother|dad|daddy|papa|father) and (?:her |his |a |the )?(?:baby|little) (elephant|bear|fox|duck|penguin|lion|tiger|giraffe|hippo|whale|dolphin|cat|dog|horse|cow|sheep|pig|owl|rabbit|wolf|seal|otter|kangaroo|monkey|panda|koala|hedgehog|deer)\\b',
    'an adult $1 and a baby $1',
  ),
  rule(
    '\\b(?:an?|the) (otter|penguin|duck|bear|elephant|rabbit|hedgehog|lion|tiger|owl|cat|dog|pig|monkey|raccoon|panda|squirrel|badger|mole|beaver) family\\b',
    'some $1s',
  ),
  // "Two wolves, one white, one black"
  rule(
    '\\btwo (\\p{L}{2,12}(?<!ve))s,? one (\\p{L}{3,10})(?:,| and|, and)? one (\\p{L}{3,10}),?(?= \\p{L})',
    'a $2 $1 and a $3 $1 are',
  ),
  rule(
    '\\btwo wolves,? one (\\p{L}{3,10})(?:,| and|, and)? one (\\p{L}{3,10}),?(?= \\p{L})',
    'a $1 wolf and a $2 wolf are',
  ),
  // "Very sad, please beautiful"
  rule(
    ',? (?:very |so )?(?:please|pls) (?:very |make it )?(?:beautiful|nice|cute|funny|epic|realistic)(?=[.!,]|$)',
    '',
  ),
  rule(',? (?:very|so) (sad|slow|quiet)(?=[.!,]|$)', ' $1ly'),
  // "A teddy bear left behind on a bench": it went nowhere.
  rule(
    '(?<=\\p{L})(?: is| was)? (?:left behind|left alone|forgotten|abandoned) (?=(?:on|in|at|under|beside) )',
    ' sits ',
  ),
  // "One tiger what drinks water"
  rule('(?<=\\b(?:an?|one|the|my) (?:\\p{L}{2,12} )?\\p{L}{3,12}) what (?=\\p{L}{2,10}s(?!\\p{L}))', ' who '),
  // "A wolf who is howl to the moon"
  rule(
    '\\b(?:is|are) (howl|run|walk|sleep|sit|eat|drink|sing|dance|play|swim|jump|cook|read|wait|drive|climb|cry|laugh|bark|steal|chase|fall)(?=[ ,.!?]|$)',
    '$1s',
  ),
  // Nobody bears it there.
  rule('\\bteddy[- ]bear(?= (?:on|in|at|under|by|near|from)\\b)', 'teddy'),
  rule('(?<!\\b(?:howl|look|star|bark|gaz|sing|point|aim|wav)\\p{L}{0,5} )\\bat (?:the )?full moon\\b', 'at night'),
  // "A witch, purple hair, flying over the city"
  rule(
    '^((?:an? |the |my )?[\\p{L} -]{3,24}), ([\\p{L}-]{3,12} (?:hair|eyes|dress|coat|beard|hat|cloak|skin)), (?=\\p{L}{2,12}ing )',
    '$1 with $2 ',
  ),
  rule('\\bonly the lights? (?:of|from|in) the (\\p{L}{3,12})(?: is| are)? (?:on|open)\\b', 'only the $1 light on'),
  rule('\\b(lights?(?: (?:of|from|in) the \\p{L}{3,12})?) (is|are) open\\b', '$1 $2 on'),
  rule(
    '\\b(?:an?|the|his|her|their|my|old) (?:bundle|packet|stack|pile) of (?=(?:old )?(?:letters|papers|photos|photographs|envelopes|postcards)\\b)',
  ),
  // By what one knows them, and what they are called.
  rule('\\broman soldier(s?)\\b', 'roman legionary$1'),
];

export const withoutSlips = (wish: string): string => resaid(wish, SLIPS);
